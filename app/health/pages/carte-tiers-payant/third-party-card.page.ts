/*
 * Spreads the cards of the state into slides, one for each holder on a card, and derives the
 * details, rates and notes from the current slide. `currentCardId` is the one piece of local
 * state: it selects the slide, and setting it refreshes everything computed from `current`. Events
 * from the slides arrive in `headerActionButton`, which either runs an action on the current slide
 * or moves to another one. Until the cards are loaded, the computed lists are empty.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, inject, signal } from '@angular/core';
import { Store } from '@ngxs/store';
import { DeviceService } from 'app/core/device/device.service';
import { textOr, translator } from 'app/core/i18n/translator';
import { ModalService } from 'app/core/modals/modal.service';
import { later } from 'app/core/platform/later';
import { start } from 'app/core/state/start';
import { TrackingService } from 'app/core/tracking/tracking.service';
import { InfoLinesComponent, type InfoLine } from 'app/shell/blocks/info-lines/info-lines.component';
import { SectionComponent } from 'app/shell/blocks/section/section.component';
import { StateBoxComponent } from 'app/shell/blocks/state-box/state-box.component';
import { SCREEN_IMPORTS } from 'app/shell/screen-imports';
import { DownloadThirdPartyCards, GetThirdPartyCards, ShareThirdPartyCards } from '../../state/health.actions';
import { HealthState } from '../../state/health.state';
import { type CardSlide, cardDate, cardSlides, careRates } from './card-slides';

const TEXTS = 'health.thirdPartyCard';

/** Actions for a card, by their names in the analytics. */
const ACTIONS = {
  sendTPCard: { icon: 'g10-share-circle', label: 'send' },
  downloadTPCard: { icon: 'f12-download-arrow-circle', label: 'download' },
  showTPCardQRCode: { icon: 'qr-code-circle', label: 'showQRCode' },
} as const;
type CardAction = keyof typeof ACTIONS;

/**
 * The dynamic import lets the modal load apart from the page. `prefetch` and `open` are given this
 * same loader.
 */
const loadCode = later(() => import('../../modals/data-matrix.modal').then((m) => m.DataMatrixModalComponent));

/** Shows the cards that customers present to health professionals, so that the insurer pays the professionals directly. */
@Component({
  selector: 'ecl-third-party-card-page',
  imports: [InfoLinesComponent, SCREEN_IMPORTS, SectionComponent, StateBoxComponent],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styleUrl: './third-party-card.page.scss',
  templateUrl: './third-party-card.page.html',
})
export class ThirdPartyCardPage {
  private readonly device = inject(DeviceService);
  private readonly modals = inject(ModalService);
  private readonly store = inject(Store);
  private readonly tracking = inject(TrackingService);
  private readonly text = translator();

  private readonly cards = this.store.selectSignal(HealthState.thirdPartyCards);
  protected readonly status = this.store.selectSignal(HealthState.thirdPartyCardsStatus);
  /**
   * Slides and cards are counted differently. With two holders on card 0 and one on card 1, slides
   * 0 and 1 have `place` 0, and slide 2 has `place` 1.
   */
  private readonly slides = computed(() => cardSlides(this.cards() ?? []));

  /**
   * Here `id` is an index in `slides`, the same count as in `currentCardId`. `surname` carries the
   * date of birth, and `alt` is the key in `ACTIONS` by which `headerActionButton` recognises the
   * action. Missing personal data become empty strings.
   */
  protected readonly people = computed(() =>
    this.slides().map((slide, id) => {
      const { prenom, nom, dateNaissance, numINSEE } = slide.holder.beneficiaire ?? {};
      return {
        id,
        name: [prenom, nom].filter(Boolean).join(' '),
        surname: cardDate(dateNaissance),
        text: numINSEE ?? '',
        agentIcons: this.actionsOf(slide).map((alt) => ({
          id,
          alt,
          icon: `assets/img/icons/${ACTIONS[alt].icon}.svg`,
          showIcon: true,
          label: this.text(`${TEXTS}.headerAction.${ACTIONS[alt].label}`),
        })),
      };
    }),
  );

  protected readonly currentCardId = signal(0);
  /**
   * The cast keeps `undefined` in the type, as there is no slide before the cards arrive or if no
   * card has a holder.
   */
  private readonly current = computed(() => this.slides()[this.currentCardId()] as CardSlide | undefined);
  protected readonly lines = computed((): InfoLine[] => {
    const { card } = this.current() ?? {};
    const line = (name: string, value = ''): InfoLine => ({ label: `${TEXTS}.cardDetail.${name}`, value });
    if (!card) return [];
    const { entete, dateDebut, dateFin, numCarte } = card;
    // The label in front of the member number is cut off: "N°Adhérent 123" becomes "123". A text
    // without it stays as it is, and a missing one gives an empty value.
    return [
      { ...line('validityStartDate', cardDate(dateDebut)), beside: line('validityEndDate', cardDate(dateFin)) },
      line('cardNumber', numCarte),
      line('remoteTransmission', this.text(`${TEXTS}.cardDetail.remoteTransmissionValue`)),
      { ...line('memberNumber', entete?.ligneCartouche42?.replace('N°Adhérent ', '')), beside: line('amc', entete?.numeroAMC) },
      line('typeConv', entete?.typeConv),
    ];
  });
  /**
   * `key` serves to find the label and is then left out. For a column named "ABC*", the key ends
   * in "ABC", while the acronym keeps its star.
   */
  protected readonly rates = computed(() =>
    (this.current() ? careRates(this.current()!.holder) : []).map(({ key, ...rate }) => ({ ...rate, label: textOr(this.text, key) })),
  );
  /**
   * Lines that are null or blank are dropped after trimming.
   */
  protected readonly notes = computed(() =>
    (this.current()?.card.entete?.lignesFinEdition ?? []).map((text) => text?.trim()).filter(Boolean),
  );

  constructor() {
    this.load();
    // Loads the code of the modal in advance, as there may be no connection in a pharmacy.
    this.modals.prefetch(loadCode);
  }

  protected load(): void {
    start(this.store, new GetThirdPartyCards());
  }

  /** Called when a slide is shown or tapped, or when one of its actions is tapped. */
  protected headerActionButton({ alt, id }: { alt?: string; id?: number }): void {
    // `alt` is checked first, because an action's icon also carries the `id` of its slide.
    // Otherwise, a tap on an action would count as a move.
    if (alt) {
      this.run(alt as CardAction);
      this.tracking.sendTrackEvent(`thirdPartyCard.quickActions.${alt}`);
    } else if (id !== undefined) {
      // The direction must be worked out before the signal changes. Going from slide 0 to slide 1
      // is "next", and going back is "previous".
      this.tracking.sendTrackEvent(`thirdPartyCard.arrow.${id > this.currentCardId() ? 'next' : 'previous'}`);
      this.currentCardId.set(id);
    }
  }

  /**
   * Downloading is offered everywhere, sharing only in the app. Showing the code needs a card that
   * has one, and either the app or the mobile site.
   */
  private actionsOf({ card }: CardSlide): CardAction[] {
    const isApp = this.device.isApp();
    return [
      ...(isApp ? (['sendTPCard'] as const) : []),
      'downloadTPCard',
      ...(card.entete?.dataMatrix && (isApp || this.device.isMobileWeb()) ? (['showTPCardQRCode'] as const) : []),
    ];
  }

  /**
   * Needs a current slide. The share and download actions get the index of the card, not of the
   * slide, so two holders of one card lead to the same `id`.
   */
  private run(action: CardAction): void {
    const { card, place: id } = this.current()!;
    if (action === 'sendTPCard') this.store.dispatch(new ShareThirdPartyCards({ id }));
    else if (action === 'downloadTPCard') this.store.dispatch(new DownloadThirdPartyCards({ id }));
    else void this.modals.open(loadCode, { dataText: card.entete?.dataMatrix ?? '' });
  }
}
