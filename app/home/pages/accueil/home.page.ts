/*
 * Brings together the blocks of the home page: it selects their data from the store and dispatches
 * the actions that load them. Loading happens at two moments. The constructor waits for the
 * contracts and then asks for what depends on them, while each entry into the page refreshes
 * requests and documents. On the phone, an entry also starts a wait for a quiet moment to ask for
 * a rating. Taps become further actions, and results come back through the store's signals, not as
 * return values.
 */
import { NgTemplateOutlet } from '@angular/common';
import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, effect, inject } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { IonContent } from '@ionic/angular';
import { Store } from '@ngxs/store';
import { filter, interval, scan, take, takeUntil } from 'rxjs';
import { UserState } from 'app/authentication/state/user.state';
import { ContractListComponent } from 'app/contracts/widgets/contract-list/contract-list.component';
import { HOME_DOCUMENTS_COUNT } from 'app/core/area-constants';
import { DeviceService } from 'app/core/device/device.service';
import { StatusBarService } from 'app/core/device/status-bar.service';
import { isCustomerBusy } from 'app/core/modals/is-customer-busy';
import { ModalService } from 'app/core/modals/modal.service';
import { MarketingCloudService } from 'app/core/notifications/marketing-cloud.service';
import { later } from 'app/core/platform/later';
import { customerDataCleared } from 'app/core/state/clear-customer-data';
import { start } from 'app/core/state/start';
import { TrackingService } from 'app/core/tracking/tracking.service';
import { AuthenticationGuardGetGlobalCustomerView } from 'app/customer/state/customer-info.actions';
import { CustomerInfoState } from 'app/customer/state/customer-info.state';
import * as ProfileActions from 'app/customer/state/customer-profile.actions';
import type { GeneratedDocument } from 'app/documents/rules/generated-documents';
import * as DocumentActions from 'app/documents/state/documents.actions';
import { DocumentState } from 'app/documents/state/documents.state';
import { NavigateToHealthContractReimbursement } from 'app/health/state/health.actions';
import { HealthState } from 'app/health/state/health.state';
import { HomePageGetFastTracking } from 'app/online-forms/state/fast-tracking.actions';
import { FastTrackingState } from 'app/online-forms/state/fast-tracking.state';
import { FastTrackingComponent } from 'app/online-forms/widgets/fast-tracking/fast-tracking.component';
import { ResponsiveContentComponent } from 'app/shell/blocks/responsive-content/responsive-content.component';
import { StateBoxComponent } from 'app/shell/blocks/state-box/state-box.component';
import { MenuFacadeService } from 'app/shell/menus/menu.facade';
import { clearHeader } from 'app/shell/navigation-header/clear-header';
import { NavigationHeaderComponent } from 'app/shell/navigation-header/navigation-header.component';
import { PageLayoutComponent } from 'app/shell/page-layout/page-layout.component';
import { SCREEN_IMPORTS } from 'app/shell/screen-imports';
import { HomeDocumentsListComponent } from './home-documents-list.component';
import { HomeHeaderComponent } from './home-header.component';
import { HomeReimboursementListComponent } from './home-reimbursement-list.component';

/**
 * Must be reached without interruption: at one check every 250 ms, that takes 12 calm checks in a
 * row.
 */
const EVALUATION_WAIT_MS = 3000;
/**
 * Also the amount that each calm check adds to the total, so timer and sum stay in step.
 */
const BUSY_CHECK_MS = 250;

/** Home page: the latest requests, payments and documents, the contracts and quick actions. Blocks without content are hidden. */
@Component({
  selector: 'ecl-home-page',
  imports: [
    ContractListComponent,
    FastTrackingComponent,
    HomeDocumentsListComponent,
    HomeHeaderComponent,
    HomeReimboursementListComponent,
    IonContent,
    NavigationHeaderComponent,
    NgTemplateOutlet,
    PageLayoutComponent,
    ResponsiveContentComponent,
    SCREEN_IMPORTS,
    StateBoxComponent,
  ],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styleUrl: './home.page.scss',
  templateUrl: './home.page.html',
})
export class HomePage {
  private readonly device = inject(DeviceService);
  private readonly marketing = inject(MarketingCloudService);
  private readonly modals = inject(ModalService);
  private readonly store = inject(Store);
  private readonly tracking = inject(TrackingService);
  /**
   * Ends the wait for the rating when the customer's data are cleared. The wait isn't bound to the
   * life of this page, as it may go on while another page is open.
   */
  private readonly customerLeaves$ = customerDataCleared();
  protected readonly menu = inject(MenuFacadeService);

  protected readonly header = clearHeader();

  private readonly viewStatus = this.store.selectSignal(CustomerInfoState.viewStatus);
  /**
   * A failed load counts as finished, so the page doesn't stay in its waiting state after an
   * error.
   */
  protected readonly isCustomerAwaited = computed(() => this.viewStatus() === 'loading');

  protected readonly requests = this.store.selectSignal(FastTrackingState.fastDetails);
  protected readonly requestsStatus = this.store.selectSignal(FastTrackingState.status);

  protected readonly reimbursements = this.store.selectSignal(HealthState.reimbursements);
  private readonly reimbursementsByContract = this.store.selectSignal(HealthState.reimbursementsByContract);
  /**
   * One contract that is still loading is enough. Without any entry the result is false.
   */
  protected readonly areReimbursementsAwaited = computed(() =>
    Object.values(this.reimbursementsByContract()).some(({ isLoading }) => isLoading),
  );

  protected readonly numberOfDocuments = HOME_DOCUMENTS_COUNT;
  protected readonly documents = this.store.selectSignal(DocumentState.allGeneratedDocuments);
  protected readonly documentsStatus = this.store.selectSignal(DocumentState.allDocumentsStatus);

  constructor() {
    void inject(StatusBarService).setDefaultStatusBar();
    this.loadAboutContracts();
    // A request may end after the customer has come back to this page.
    const areRequestsOutdated = this.store.selectSignal(FastTrackingState.isOutdated);
    // Runs once at the start and then when the flag changes. A flag that stays true doesn't cause
    // another request; it has to become false and true again.
    effect(() => {
      if (areRequestsOutdated()) start(this.store, new HomePageGetFastTracking());
    });
  }

  /**
   * Ionic keeps this page alive. Each time it is shown, it loads the requests that the customer has sent since, and the data that have
   * failed to load before.
   */
  ionViewWillEnter(): void {
    // Comes on every entry, so several waits for the rating can run side by side.
    if (this.device.isApp()) this.greetOnPhone();
    // Payments are requested here only while the store holds none. The other actions are passed on
    // at each entry, whatever has been loaded already.
    start(
      this.store,
      new ProfileActions.HomePageGetPropositions(),
      ...(this.reimbursements().length ? [] : [new ProfileActions.HomePageGetReimbursementList()]),
      new DocumentActions.DocumentListGetAllDocuments(),
      new DocumentActions.DocumentStateGetAllAnnuityDocument(),
      new HomePageGetFastTracking(),
    );
  }

  /**
   * Only reports to the analytics which request was opened; it changes no state.
   */
  protected tellRequest(title: string): void {
    this.tracking.sendTrackEvent('home.fast.tracking.open.fast', { nom_de_la_demande: title });
  }

  protected reimbursementClick(contractNumber: string): void {
    this.store.dispatch(new NavigateToHealthContractReimbursement({ contractNumber }));
  }

  /**
   * Annuity documents and contract documents are downloaded by different actions, and isAnnuity
   * decides between them. The id and the label are renamed to fit the payload of both. A missing
   * number becomes an empty text: a contract document with id 7 and no contract number is
   * requested with contractNumber '' and documentId 7.
   */
  protected openDocument({ id: documentId, label: documentLabel, ...document }: GeneratedDocument): void {
    const { annuityNumber = '', contractNumber = '', isAnnuity } = document;
    this.store.dispatch(
      isAnnuity
        ? new DocumentActions.DocumentStateDownloadAnnuityDocument({ annuityNumber, documentId, documentLabel })
        : new DocumentActions.HomePageDownloadEditicDocument({ contractNumber, documentId, documentLabel }),
    );
  }

  /**
   * The scan adds up calm time and falls back to 0 at each busy check. If the customer is busy
   * only at the fifth check, the sum restarts there and reaches 3000 at the seventeenth, after
   * 4250 ms. The last filter stands behind take(1) on purpose of order: whether ratings are
   * activated is read once, at the calm moment, and if they aren't, this wait ends without a
   * question instead of checking on.
   */
  private greetOnPhone(): void {
    this.marketing.trackEvent('Vu_Home_Connecte');
    // Asks for a rating once the customer hasn't been busy for a while, even on another page, but not after a logout. If the page is entered
    // several times meanwhile, asks only once.
    interval(BUSY_CHECK_MS)
      .pipe(
        // After the end of the session, the login page may be open.
        scan((calm) => (isCustomerBusy() || !this.store.selectSnapshot(UserState.isLogged) ? 0 : calm + BUSY_CHECK_MS), 0),
        filter((calm) => calm >= EVALUATION_WAIT_MS),
        take(1),
        takeUntil(this.customerLeaves$),
        filter(() => this.store.selectSnapshot(UserState.appEvaluationActivated)),
      )
      .subscribe(() => {
        // The modal's code is imported only from here, after the wait has succeeded.
        const evaluation = later(() => import('../../modals/app-evaluation.modal').then((m) => m.AppEvaluationModal));
        void this.modals.open(evaluation, {}, { isUnasked: true });
      });
  }

  /**
   * Waits for the contracts, which arrive late after a login or a reload, then loads their details. Details that are already loaded aren't
   * requested again.
   */
  private loadAboutContracts(): void {
    // An empty list of contracts passes the filter too, since only a missing one is falsy. After
    // the first list, later changes of the contracts don't repeat these requests.
    // takeUntilDestroyed() has no argument and therefore needs an injection context, so this
    // method must be called during construction.
    this.store
      .select(CustomerInfoState.contracts)
      .pipe(filter(Boolean), take(1), takeUntilDestroyed())
      .subscribe(() =>
        start(
          this.store,
          new ProfileActions.HomePageGetHabitationDetails(),
          new ProfileActions.HomePageGetRetirementContractDetails(),
          new ProfileActions.HomePageGetPropositions(),
          new ProfileActions.HomePageGetReimbursementList(),
        ),
      );
    // Comes after the subscription, which has already handled contracts that were in the store.
    // Only if there are none is the customer view requested, and its arrival then triggers the
    // subscription above.
    if (!this.store.selectSnapshot(CustomerInfoState.contracts)) start(this.store, new AuthenticationGuardGetGlobalCustomerView());
  }
}
