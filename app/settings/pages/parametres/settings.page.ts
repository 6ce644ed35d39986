/*
 * Gathers the customer's data, the reference tables and the load statuses from the store, and
 * computes from them the accordion sections with IDs section-0 to section-3. The paperless and
 * bank sections are components of their own and continue with section-4 and section-5. On each
 * entry, the page requests its data through load(), then asks the paperless section to load its
 * choices. A tap on a row ends in edit(), which finds the action to dispatch by the row's ID.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, ElementRef, computed, inject, viewChild } from '@angular/core';
import type { ViewWillEnter } from '@ionic/angular';
import { Navigate } from '@ngxs/router-plugin';
import { Store } from '@ngxs/store';
import { AuthenticationState } from 'app/authentication/state/authentication.state';
import * as AppConstants from 'app/core/app-constants';
import * as AreaConstants from 'app/core/area-constants';
import { DeviceService } from 'app/core/device/device.service';
import { translator } from 'app/core/i18n/translator';
import { ModalService } from 'app/core/modals/modal.service';
import { later } from 'app/core/platform/later';
import { start } from 'app/core/state/start';
import * as CustomerInfoSelectors from 'app/customer/state/customer-info.selectors';
import { CustomerInfoState } from 'app/customer/state/customer-info.state';
import * as ProfileActions from 'app/customer/state/customer-profile.actions';
import { SettingsPageGetReferences } from 'app/customer/state/references.actions';
import { ReferencesState } from 'app/customer/state/references.state';
import { UserProfileType } from 'app/home/rules/network-types';
import { AccordionRowComponent } from 'app/shell/blocks/accordion/accordion-row.component';
import { AccordionGroupDirective } from 'app/shell/blocks/accordion/accordion.directives';
import { StateBoxComponent } from 'app/shell/blocks/state-box/state-box.component';
import { SCREEN_IMPORTS } from 'app/shell/screen-imports';
import { CREDENTIALS_ROW, ProfileRow, contactRows, personalRows, professionalRows } from '../../rules/profile-rows';
import * as Navigation from '../../state/settings-navigation.actions';
import { SettingsFacade } from '../../state/settings.facade';
import { AppSettingsSectionComponent } from './app-settings-section.component';
import { BankSectionComponent } from './bank-section.component';
import { PaperlessSectionComponent } from './paperless-section.component';
import { ProfileRowsComponent } from './profile-rows.component';

/**
 * Builds an absolute route from its parts: open('a', 'b') navigates to ['/', 'a', 'b']. The
 * undefined stands for the query parameters, so that the router state with allowBack lands in the
 * third argument.
 */
const open = (...path: string[]) => new Navigate(['/', ...path], undefined, { state: { allowBack: true } });

/** Actions that open the page to change a detail, by the ID of its row. */
const EDIT_PAGES: Partial<Record<string, object>> = {
  maritalStatus: new Navigation.NavigateToUpdateMaritalStatusPage(),
  childrenCount: new Navigation.NavigateToUpdateChildrenCountPage(),
  housingQuality: new Navigation.NavigateToUpdateHousingQualityPage(),
  profession: new Navigation.NavigateToUpdateProfessionPage(),
  homeIncome: new Navigation.NavigateToUpdateHomeIncomePage(),
  address: open(AppConstants.SETTINGS_ROUTE, AreaConstants.UPDATE_ADDRESS_ROUTE),
  phone: open(AppConstants.SETTINGS_ROUTE, AreaConstants.UPDATE_LANDLINE_ROUTE),
  mobilePhone: open(AppConstants.LOGIN_ROUTE, AppConstants.MOBILE_COLLECTION_ROUTE),
  email: open(AppConstants.LOGIN_ROUTE, AppConstants.EMAIL_COLLECTION_ROUTE),
  channelPreference: open(AppConstants.SETTINGS_ROUTE, AreaConstants.CONTACT_PREFERENCES_ROUTE),
  credentials: open(AppConstants.LOGIN_ROUTE, AppConstants.CHANGE_PASSWORD_ROUTE),
};

/** Page with the customer's details and settings. Most of them can be changed from here. */
@Component({
  selector: 'ecl-settings-page',
  imports: [
    AccordionGroupDirective,
    AccordionRowComponent,
    AppSettingsSectionComponent,
    BankSectionComponent,
    PaperlessSectionComponent,
    ProfileRowsComponent,
    SCREEN_IMPORTS,
    StateBoxComponent,
  ],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styleUrl: './settings.page.scss',
  templateUrl: './settings.page.html',
})
export class SettingsPage implements ViewWillEnter {
  /**
   * Needed to find the ion-content of this page, and not one of another page that is still in the
   * document.
   */
  private readonly element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  private readonly modals = inject(ModalService);
  private readonly store = inject(Store);
  private readonly text = translator();
  protected readonly facade = inject(SettingsFacade);
  protected readonly isApp = inject(DeviceService).isApp();

  private readonly customer = this.store.selectSignal(CustomerInfoState.customerInfo);
  private readonly user = this.store.selectSignal(AuthenticationState.userInfo);
  /**
   * The personal and professional rows both depend on these tables. As sections is computed, the
   * rows are built again when a table arrives.
   */
  private readonly tables = this.store.selectSignal(ReferencesState.tables);
  private readonly address = this.store.selectSignal(CustomerInfoSelectors.address);
  private readonly contact = this.store.selectSignal(CustomerInfoSelectors.contactInformation);
  /**
   * Passed to the personal and contact rows. If it is false, the contact section also gets an
   * alert. The professional rows don't depend on it.
   */
  protected readonly canEdit = this.store.selectSignal(CustomerInfoSelectors.modificationInfosPerso);

  /**
   * A required query throws if it is read while the section isn't rendered. The section therefore
   * has to be in the template whenever the page is entered, and hides itself if it has nothing to
   * show.
   */
  private readonly paperless = viewChild.required(PaperlessSectionComponent);

  protected readonly name = computed(() => {
    // Reads the customer directly and not through general, so the name is also known for customers
    // with the status 'DELEGUEE'.
    const { profil, prenom, nom, raisonSociale } = this.customer().infosGeneralesClient ?? {};
    const isCalledByName = profil === UserProfileType.PART || profil === UserProfileType.PRO;
    // Either part of a person's name may be missing: with only a nom of 'X', the template gives '
    // X' and trim() removes the space. For other profiles the company name is used, or an empty
    // text, so the result is never undefined.
    return isCalledByName ? `${prenom ?? ''} ${nom ?? ''}`.trim() : (raisonSociale ?? '');
  });

  /** The customer's general data. Empty for customers whose contracts aren't managed by the insurer itself, as their data are unknown. */
  private readonly general = computed(() => {
    const user = this.user();
    // Also empty until the user is known, so no data appear before the status has been checked.
    // The fallback is an object, so the row functions needn't deal with a missing value.
    return (user && user.statutGestion !== 'DELEGUEE' && this.customer().infosGeneralesClient) || {};
  });

  /**
   * One status for all tables named here. If it is 'failed', the personal section is marked as
   * failed but still gets its rows.
   */
  private readonly personalStatus = this.store.selectSignal(
    ReferencesState.status('maritalStatus', 'housingQuality', 'profession', 'profession2', 'homeIncome'),
  );
  private readonly professionalStatus = this.store.selectSignal(ReferencesState.status('companyActivity', 'legalForm', 'turnover'));
  /**
   * The contact section draws on two requests, for the address and for the contact information. It
   * is marked as failed as soon as one of them has failed.
   */
  private readonly addressStatus = this.store.selectSignal(CustomerInfoSelectors.profileStatus('address'));
  private readonly contactStatus = this.store.selectSignal(CustomerInfoSelectors.profileStatus('contactInformation'));
  /**
   * Only used to decide whether to scroll on entry. The bank section reads the same status itself.
   */
  private readonly bankStatus = this.store.selectSignal(CustomerInfoSelectors.profileStatus('bankDetails'));

  /** Each section keeps its ID, even if others are missing. */
  protected readonly sections = computed(() =>
    [
      {
        id: 'section-0',
        title: 'settings.customerData.personal.title',
        icon: 'e09-new-neutral-user',
        tracking: 'settings.customer-data.personal.accordeon',
        hasFailed: this.personalStatus() === 'failed',
        rows: personalRows(this.general(), this.tables(), this.canEdit()),
      },
      {
        id: 'section-1',
        title: 'settings.customerData.professional.title',
        icon: 'e16-factory',
        tracking: 'settings.customer-data.professional.accordeon',
        hasFailed: this.professionalStatus() === 'failed',
        rows: professionalRows(this.general(), this.tables()),
      },
      {
        id: 'section-2',
        title: 'profile.section.contact.information.title',
        icon: 'products/f39-i-d',
        tracking: 'settings.contact.information.accordeon',
        hasFailed: [this.addressStatus(), this.contactStatus()].includes('failed'),
        rows: contactRows(this.contact() ?? {}, this.address(), this.canEdit(), this.text),
        hasAlert: !this.canEdit(),
      },
      {
        id: 'section-3',
        title: 'profile.section.credentials.title',
        icon: 'f01-adjust-contract',
        tracking: 'settings.credentials.accordeon',
        rows: [CREDENTIALS_ROW],
      },
    ].filter(({ rows }) => rows.length),
  );

  /** Also runs when the customer comes back to the page: loads what has changed elsewhere or has failed. */
  ionViewWillEnter(): void {
    // After a change of bank account, the open section is loaded anew. Its height changes meanwhile, so the page can't stay where it was.
    if (this.bankStatus() === 'none') void this.element.querySelector('ion-content')?.scrollToTop();
    // Has to come after the check above, as it requests the bank details and the status may then
    // no longer be 'none'.
    this.load();
    // Kept apart from load(), as the section itself knows whether it has lines and thus needs the
    // request.
    this.paperless().load();
  }

  /** Only requests what isn't loaded yet. A failed request only leaves its own rows empty. */
  protected load(): void {
    // The choices for paperless documents aren't among these requests, so calling load() alone
    // doesn't fetch them.
    start(
      this.store,
      new ProfileActions.CustomerInfoStateGetBankDetails(),
      new SettingsPageGetReferences(),
      new ProfileActions.SettingsPageGetContactInformation(),
      new ProfileActions.SettingsPageGetAddress(),
    );
  }

  protected edit({ id }: ProfileRow): void {
    const contact = this.contact();
    // Every row but the mobile number opens its page directly. The "!" hides a missing entry from
    // the compiler, so the ID of each editable row must be in EDIT_PAGES.
    if (id !== 'mobilePhone' || contact?.isEligibleModificationMobile) this.store.dispatch(EDIT_PAGES[id]!);
    else if (contact) void this.openModificationEligibilityModal();
  }

  private async openModificationEligibilityModal(): Promise<void> {
    // The import stands inside a function, so the modal's code isn't requested when the page
    // itself is loaded. The await lasts until the modal has returned its role.
    const { role } = await this.modals.open(
      later(() => import('app/shell/modals/settings-info.modal').then((m) => m.SettingsInfoModal)),
      {
        modalTitle: 'settings.modal.auth.renf.title',
        modalText: 'settings.modal.auth.renf.content',
        buttonText: 'settings.modal.auth.renf.button',
        modalTrackEventName: 'settings.mobile.section.edit.popup',
      },
    );
    // Only the role 'close' keeps the customer on this page. Any other result leads on to the
    // intermediary page.
    if (role !== 'close') this.facade.goToIntermediaryPage();
  }
}
