/*
 * Builds the contact page around one selected index. The customer view and a query parameter give
 * the list of contact cards, the index picks the current card, and from it follow the address
 * lines, the office and its map. The address text is the key to the map data: an effect requests
 * the coordinates for it, and the store keeps centre and status per address. Contact actions
 * either navigate within the app or hand a phone or mail link to the system.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, effect, inject, signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { ActivatedRoute } from '@angular/router';
import { TranslateService } from '@ngx-translate/core';
import { Store } from '@ngxs/store';
import { translator } from 'app/core/i18n/translator';
import { DeviceService } from 'app/core/device/device.service';
import { WindowService } from 'app/core/device/window.service';
import { EnvironmentService } from 'app/core/environment/environment.service';
import { apiUrl } from 'app/core/http/api-url';
import { formatPhoneNumber } from 'app/core/formats/string-utils';
import { OutsideService } from 'app/core/platform/outside.service';
import { TrackingService } from 'app/core/tracking/tracking.service';
import { CustomerInfoState } from 'app/customer/state/customer-info.state';
import { CallbackRequestPageGetBankHolidays } from 'app/customer/state/shared.actions';
import { SharedState } from 'app/customer/state/shared.state';
import { ResponsiveContentComponent } from 'app/shell/blocks/responsive-content/responsive-content.component';
import { SectionComponent } from 'app/shell/blocks/section/section.component';
import { SCREEN_IMPORTS } from 'app/shell/screen-imports';
import { ContactCard, contactCards } from '../../rules/contact-cards';
import { ABOUT_GOODS } from '../../rules/about-goods';
import { LoadContactMap } from '../../state/contact.actions';
import { ContactState } from '../../state/contact.state';
import { NavigateIntermediaryCallbackRequestPage } from '../../state/help-navigation.actions';
import { OfficeMapComponent } from './office-map.component';

/**
 * These names do more than type the code: they are the keys of ACTIONS, the start of the icon file
 * names, the ids in the click events and the last part of the analytics event. Renaming one
 * changes all of these.
 */
type ContactAction = 'call' | 'callback' | 'message';

/**
 * The order of the entries is the order of the icons beside a contact. An empty phone number or
 * e-mail address counts as missing, so its icon isn't offered.
 */
const ACTIONS: Record<ContactAction, { label: string; isOffered: (card: ContactCard) => boolean }> = {
  call: { label: 'intermediary.callIntermerdiary', isOffered: ({ phone }) => !!phone },
  callback: { label: 'intermediary.callback', isOffered: ({ hasCallback }) => hasCallback },
  message: { label: 'intermediary.sendMailIntermerdiary', isOffered: ({ email }) => !!email },
};

/** Shows the customer's contacts: the ways to get in touch, the office and its opening hours. */
@Component({
  selector: 'ecl-intermediary-page',
  imports: [OfficeMapComponent, ResponsiveContentComponent, SCREEN_IMPORTS, SectionComponent],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styleUrl: './intermediary.page.scss',
  templateUrl: './intermediary.page.html',
})
export class IntermediaryPage {
  private readonly environment = inject(EnvironmentService).environment;
  private readonly device = inject(DeviceService);
  private readonly outside = inject(OutsideService);
  private readonly store = inject(Store);
  private readonly tracking = inject(TrackingService);
  private readonly text = translator();
  private readonly window = inject(WindowService).window;

  private readonly view = this.store.selectSignal(CustomerInfoState.visionClient);
  private readonly mapCenters = this.store.selectSignal(ContactState.mapCenters);
  /**
   * The signal holds a function that returns the status for a given address.
   */
  private readonly mapStatus = this.store.selectSignal(ContactState.mapStatus);
  private readonly holidays = this.store.selectSignal(SharedState.bankHolidays);
  private readonly holidaysStatus = this.store.selectSignal(SharedState.bankHolidaysStatus);
  /** Index of the selected contact. The carousel keeps the index if the order of the contacts changes. */
  protected readonly place = signal(0);

  protected readonly formatPhone = formatPhoneNumber;
  /**
   * Read once when the page is built, so the translations must be loaded by then. The week is a
   * list in the translation file, which is why it is fetched with instant() and cast.
   */
  protected readonly texts = {
    title: this.text('intermediary.horaire').toUpperCase(),
    address: this.text('intermediary.adresse').toUpperCase(),
    open: this.text('intermediary.open'),
    closed: this.text('intermediary.closed'),
    week: inject(TranslateService).instant('intermediary.week') as string[],
  };

  /**
   * Undefined until the first parameters arrive, hence the optional access in cards.
   */
  private readonly query = toSignal(inject(ActivatedRoute).queryParams);
  private readonly cards = computed(() => contactCards(this.view(), this.text, this.query()?.['sujet'] === ABOUT_GOODS.sujet));
  /**
   * The outer id is the contact's position in cards, the inner one the name of an action. A
   * contact with a phone number but neither callback nor e-mail gets a single icon,
   * assets/img/icons/call-circle.svg.
   */
  protected readonly people = computed(() =>
    this.cards().map((card, id) => ({
      id,
      urlImage: card.urlImage,
      name: card.name,
      agentIcons: Object.entries(ACTIONS)
        .filter(([, { isOffered }]) => isOffered(card))
        .map(([id, { label }]) => ({
          id,
          icon: `assets/img/icons/${id}-circle.svg`,
          label: this.text(label),
          showIcon: true,
        })),
    })),
  );
  /**
   * If the list has become shorter than the selected index, the last contact is used: index 2 with
   * two contacts gives the one at index 1.
   */
  protected readonly card = computed(() => this.cards()[this.place()] ?? this.cards().at(-1));
  /**
   * Keeps the order of the fields in the address object and drops empty ones, so that joining the
   * lines leaves no stray commas.
   */
  protected readonly lines = computed(() => Object.values(this.card()?.address ?? {}).filter((line): line is string => !!line));
  /** Address of the office. Empty if customers can't visit it. */
  protected readonly office = computed(() => (this.card()?.displayLocation ? this.lines().join(', ') : ''));
  /**
   * Undefined as long as the store has no coordinates for this address.
   */
  protected readonly mapCenter = computed(() => this.mapCenters()[this.office()]);
  /**
   * Looks at the current address only, so a failure for one office doesn't affect the map of
   * another.
   */
  protected readonly hasNoMap = computed(() => this.mapStatus()(this.office()) === 'failed');

  protected readonly bankHolidays = computed(() => this.holidays().map((day) => day.format('YYYY-MM-DD')));
  /**
   * Whether the public holidays, on which an office is closed, are still loading. If they fail to load, only the opening hours tell whether
   * the office is open.
   */
  protected readonly areHolidaysAwaited = computed(() => this.holidaysStatus() === 'loading');

  protected readonly mapStyle = apiUrl(this.environment.mapStyleUrl, '?access_token={token}', { token: this.environment.mapAccessToken });

  constructor() {
    this.store.dispatch(new CallbackRequestPageGetBankHolidays());
    // Runs again when the address text changes. Switching between two contacts with the same
    // office gives an equal text and causes no new request, and a contact without an office to
    // visit is skipped.
    effect(() => {
      if (this.office()) this.store.dispatch(new LoadContactMap(this.office()));
    });
  }

  /**
   * Runs an action beside the contact's picture. Only these actions are sent to the analytics, not taps on the rows with the phone number
   * and the e-mail address.
   */
  protected act({ detail }: CustomEvent<unknown>): void {
    // The event returns the id that people gave to the icon, which is the name of the action.
    const { id } = detail as { id: ContactAction };
    this.open(id);
    this.tracking.sendTrackEvent(`contacts.${id}`);
  }

  /**
   * Callers must pass an action that ACTIONS offers for the current card, as the phone number or
   * e-mail address goes into the link unchecked. Only the callback stays within the app.
   */
  protected open(action: ContactAction): void {
    const { phone, email } = this.card();
    if (action === 'callback') this.store.dispatch(new NavigateIntermediaryCallbackRequestPage());
    else this.outside.open(action === 'call' ? `tel:${phone}` : `mailto:${email}`);
  }

  /** Opens the directions to the office, in the phone's map app or on a web page. */
  protected openDirections(): void {
    // The address holds commas and spaces, which must be encoded to fit into a URL: ', ' becomes
    // '%2C%20'.
    const destination = encodeURIComponent(this.office());
    if (!this.device.isApp()) {
      // With noopener, the new tab gets no reference back to this window.
      this.window.open(`${this.environment.mapDirectionsUrl}?api=1&destination=${destination}`, '_blank', 'noopener');
    } else this.outside.open(this.device.isIos() ? `maps://?daddr=${destination}` : `geo:0,0?q=${destination}`);
  }
}
