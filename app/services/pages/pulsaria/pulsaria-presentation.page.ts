/*
 * Shows where a customer stands in the wellness programme and switches between a view for members
 * and one for everybody else. The constructor dispatches the request, the answer and its load
 * status come back through two store signals, and the status text, the icon and the activation
 * button are computed from them. The status code decides the view: 1, 2 and 3 count as activated,
 * a missing or other code does not. The retry event of the state box calls the same method as the
 * constructor.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, inject } from '@angular/core';
import { Store } from '@ngxs/store';
import { TranslatePipe } from '@ngx-translate/core';
import { EnvironmentService } from 'app/core/environment/environment.service';
import { ModalService } from 'app/core/modals/modal.service';
import { later } from 'app/core/platform/later';
import { start } from 'app/core/state/start';
import { TRACK_EVENT_DIRECTIVES } from 'app/core/tracking/track-event.directives';
import { StateBoxComponent } from 'app/shell/blocks/state-box/state-box.component';
import { PulsariaStatus, isPulsariaAffiliateStatusActivated } from '../../rules/pulsaria-status';
import { PROGRAMME_TERMS_PATH } from '../../rules/service-media';
import { GetPulsariaUserInfo } from '../../state/services.actions';
import { ServicesState } from '../../state/services.state';
import { type ServiceAccess, ServiceFrameComponent } from '../../widgets/service-frame/service-frame.component';
import { PulsariaActivatedPresentationComponent } from './pulsaria-activated-presentation.component';
import { PulsariaInactivatedPresentationComponent } from './pulsaria-inactivated-presentation.component';

const STATUS = 'services.pulsaria.page.status';

/** The text for each status. Any other status is shown as "not activated". */
const STATUS_TEXTS = new Map<number, string>([
  [PulsariaStatus.Active, `${STATUS}.activated`],
  [PulsariaStatus.CancellationInProgress, `${STATUS}.cancellationInProgress`],
  [PulsariaStatus.ActivationInProgress, `${STATUS}.activationInProgress`],
]);

/** Page about the wellness programme, for members and for customers who may join. */
@Component({
  selector: 'ecl-pulsaria-presentation-page',
  imports: [
    PulsariaActivatedPresentationComponent,
    PulsariaInactivatedPresentationComponent,
    ServiceFrameComponent,
    StateBoxComponent,
    TRACK_EVENT_DIRECTIVES,
    TranslatePipe,
  ],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styleUrl: './pulsaria-presentation.page.scss',
  template: `
    <ecl-service-frame picture="z04-health" [access]="access()">
      <h1 heroLogo><img src="assets/img/pulsaria/logo_orvantis_pulsaria_white.svg" alt="Orvantis Pulsaria" /></h1>
      @if (userInfo()) {
        <p heroStatus class="status">
          @if (hasCheck()) {
            <img src="assets/img/icons/check-circle-g.svg" alt="" />
          } @else {
            <lx-ionicon name="md-information-circle-outline" size="2.4rem" />
          }
          {{ statusText() | translate }}
        </p>
      }
      <ecl-state-box errorText="services.pulsaria.page.error" retryText="app.error.retry" [status]="loadStatus()" (retry)="load()">
        @if (isActivated()) {
          <ecl-pulsaria-activated-presentation [pulsariaUserInfo]="userInfo()" />
        } @else {
          <ecl-pulsaria-inactivated-presentation />
        }
        <div class="links">
          <a target="_blank" rel="noopener" trackEventClick="services.pulsaria.presentation.termsOfService" [href]="terms">{{
            'services.pulsaria.page.bottomLink.termsOfService' | translate
          }}</a>
          <button type="button" trackEventClick="services.pulsaria.presentation.legalNotice" (click)="openLegalNoticeModal()">
            {{ 'services.pulsaria.page.bottomLink.legalNotice' | translate }}
          </button>
        </div>
      </ecl-state-box>
    </ecl-service-frame>
  `,
})
export class PulsariaPresentationPage {
  private readonly environment = inject(EnvironmentService).environment;
  private readonly modals = inject(ModalService);
  private readonly store = inject(Store);

  /**
   * Field initialisers run from top to bottom, so `environment` has to stay above this line, just
   * as `store` has to stay above the signals that follow.
   */
  protected readonly terms = `${this.environment.orvantisDocumentDatabase}/${PROGRAMME_TERMS_PATH}`;
  /**
   * Undefined until an answer is stored. The template leaves out the status line in that case, so
   * a customer is not called "not activated" before the answer is known.
   */
  protected readonly userInfo = this.store.selectSignal(ServicesState.pulsariaUserInfo);
  protected readonly loadStatus = this.store.selectSignal(ServicesState.pulsariaStatus);
  protected readonly isActivated = computed(() => isPulsariaAffiliateStatusActivated(this.userInfo()?.codeStatut));
  /**
   * Narrower than `isActivated`: codes 1 and 2 get the check icon, while code 3 shows the
   * activated view with the information icon, because the activation is still running.
   */
  protected readonly hasCheck = computed(() => this.isActivated() && this.userInfo()?.codeStatut !== PulsariaStatus.ActivationInProgress);
  /**
   * 0 is not a key of `STATUS_TEXTS`, so a missing code takes the same way as an unknown one: code
   * 2 gives the text for a running cancellation, undefined or 7 gives "inactivated".
   */
  protected readonly statusText = computed(() => STATUS_TEXTS.get(this.userInfo()?.codeStatut ?? 0) ?? `${STATUS}.inactivated`);
  /**
   * Both conditions are needed. `isActivated` is also false while `userInfo` is undefined, so
   * without the first test the button to join would be offered to members during the load.
   */
  protected readonly access = computed<ServiceAccess | undefined>(() =>
    this.userInfo() && !this.isActivated()
      ? {
          text: 'services.pulsaria.page.inactivated.activationButton',
          address: `${this.environment.pulsariaWebsite}/fr/fr/inscription`,
          tracking: 'services.pulsaria.presentation.inactivated.activationButton',
        }
      : undefined,
  );

  constructor() {
    this.load();
  }

  protected load(): void {
    start(this.store, new GetPulsariaUserInfo());
  }

  protected openLegalNoticeModal(): void {
    // The import stands inside a function and not at the top of the file, which keeps the modal
    // out of this page's static imports. `void` drops the result, as nothing here waits for the
    // modal to close.
    void this.modals.open(later(() => import('../../modals/pulsaria-legal-notice.modal').then((m) => m.PulsariaLegalNoticeModal)));
  }
}
