/*
 * Feeds a web component with a title, quick action buttons and carousel cards, all computed from
 * the customer data in the store, so they follow each change of that data. Clicks come back as
 * custom events that carry an id or a card. Quick actions are looked up by id in one table that
 * holds both their condition and their effect. Carousel cards go through a switch that opens a
 * page of the app, a partner's area or an outside address. Both kinds of click are also sent to
 * the analytics.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, inject, input } from '@angular/core';
import { Navigate } from '@ngxs/router-plugin';
import { Store } from '@ngxs/store';
import * as ContractHelper from 'app/contracts/rules/contract-helper';
import { isCyberPreventionEligible } from 'app/contracts/rules/service-eligibility';
import * as ContractSelectors from 'app/contracts/state/contract.selectors';
import { PartnerSitesService } from 'app/contracts/state/partner-sites.service';
import * as AppConstants from 'app/core/app-constants';
import * as AreaConstants from 'app/core/area-constants';
import { EnvironmentService } from 'app/core/environment/environment.service';
import { translator } from 'app/core/i18n/translator';
import { ModalService } from 'app/core/modals/modal.service';
import { later } from 'app/core/platform/later';
import { OutsideService } from 'app/core/platform/outside.service';
import { TrackingService } from 'app/core/tracking/tracking.service';
import * as CustomerInfoSelectors from 'app/customer/state/customer-info.selectors';
import { CustomerInfoState } from 'app/customer/state/customer-info.state';
import { HomeCarouselCard, HomeCarouselCardId as CardId, homeCarousel } from '../../rules/home-carousel';

/**
 * Takes the file name without folder and extension: 'g12-phone' gives
 * assets/img/icons/g12-phone.svg.
 */
const icon = (name: string) => `assets/img/icons/${name}.svg`;

/** Header of the home page, with a greeting, a carousel of services and quick actions. */
@Component({
  selector: 'ecl-home-header',
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styleUrl: './home-header.component.scss',
  template: `
    <lx-hero-header-3
      [titleHeader]="title()"
      [ctas]="quickActions()"
      [cardInput]="carouselCards()"
      [isLazyLoadingActive]="isAwaited()"
      [isCardAnimationPresent]="isAwaited() || carouselCards().length > 0"
      [isCtaAnimationPresent]="isAwaited() || quickActions().length > 0"
      (clickedCta)="onQuickActionClicked($event)"
      (cardEvent)="onCarouselClicked($event)"
      (linkEvent)="onCarouselClicked($event, true)"
    />
  `,
})
export class HomeHeaderComponent {
  private readonly environment = inject(EnvironmentService).environment;
  private readonly modals = inject(ModalService);
  private readonly outside = inject(OutsideService);
  private readonly partnerSites = inject(PartnerSitesService);
  private readonly store = inject(Store);
  private readonly tracking = inject(TrackingService);
  private readonly text = translator();

  /**
   * Shared by the title, the condition for the assistance and the carousel, so a new customer view
   * updates all three.
   */
  private readonly view = this.store.selectSignal(CustomerInfoState.visionClient);
  private readonly activeContracts = this.store.selectSignal(ContractSelectors.activeContracts);
  private readonly isEmergencyEligible = this.store.selectSignal(ContractSelectors.isEmergencyEligible);
  private readonly isSenior = this.store.selectSignal(CustomerInfoSelectors.isSenior);
  private readonly annuities = this.store.selectSignal(CustomerInfoSelectors.annuities);

  /** Whether the customer's data are still loading. */
  readonly isAwaited = input(false);

  /**
   * PART and PRO customers get the greeting with their first name, the others their company name.
   * Without general information the profile is an empty text and the title ends up empty. The trim
   * removes the space that stays behind the greeting if the first name is missing.
   */
  protected readonly title = computed(() => {
    const { profil = '', prenom, raisonSociale } = this.view().clientReferent.infosGeneralesClient ?? {};
    const title = ['PART', 'PRO'].includes(profil) ? `${this.text('home.greeting')} ${prenom ?? ''}` : raisonSociale;
    return (title ?? '').trim().toLocaleUpperCase('fr');
  });

  /**
   * The ids link a button to its action: the web component receives them and returns one on a
   * click, so they must stay unique. The conditions are functions, not values, because the signals
   * in them must be read inside the computed quickActions to keep the buttons up to date.
   */
  private readonly allActions = [
    {
      id: 1,
      icon: icon('f03-report-damage'),
      label: 'home.quickAction.openClaim',
      isOffered: () => this.activeContracts().some(ContractHelper.isClaimsDeclarationEligible),
      // The import sits inside functions that start with run, so the modal's code isn't requested
      // while the header is being built.
      run: () => this.modals.open(later(() => import('app/claims/modals/contracts-family.modal').then((m) => m.ContractsFamilyModal))),
    },
    {
      id: 2,
      icon: icon('g12-phone'),
      label: 'home.quickAction.assistance',
      // One of the two conditions is enough, so a customer without emergency cover can still get
      // this button through the cyber prevention service.
      isOffered: () => this.isEmergencyEligible() || isCyberPreventionEligible(this.view()),
      run: () => this.modals.open(later(() => import('../../modals/emergency.modal').then((m) => m.EmergencyModal))),
    },
    {
      id: 3,
      icon: icon('b11-medical-guide'),
      label: 'home.quickAction.thirdPartyCard',
      isOffered: () => this.activeContracts().some(ContractHelper.isHealthContractUnderDirectManagement),
      run: () => this.store.dispatch(new Navigate(['/', AppConstants.HEALTH_ROUTE, AreaConstants.THIRD_PARTY_CARD_ROUTE])),
    },
  ];

  /**
   * Passes on plain data only: the functions stay here and the label key becomes a translated
   * text. The order of the table is the order of the buttons.
   */
  protected readonly quickActions = computed(() =>
    this.allActions.filter(({ isOffered }) => isOffered()).map(({ id, icon, label }) => ({ id, icon, text: this.text(label) })),
  );

  /**
   * The second argument is true for seniors and also for customers who aren't seniors but have at
   * least one annuity.
   */
  protected readonly carouselCards = computed(() =>
    homeCarousel(this.view(), this.isSenior() || this.annuities().length > 0, (key) => this.text(key)),
  );

  /**
   * The id is compared strictly, so the event must carry the number 2, not the text '2'. An
   * unknown id is ignored and leaves no trace in the analytics.
   */
  protected onQuickActionClicked({ detail }: CustomEvent<unknown>): void {
    const action = this.allActions.find(({ id }) => id === detail);
    if (!action) return;
    this.tracking.sendTrackEvent('home.quickactions', { label: this.text(action.label) });
    void action.run();
  }

  /**
   * The same handler serves both carousel events. The template passes true for a click on the link
   * within a card, and the default false stands for the card itself.
   */
  protected onCarouselClicked({ detail }: CustomEvent<object>, isLink = false): void {
    const { id, title } = detail as HomeCarouselCard;
    this.openService(id, isLink);
    this.tracking.sendTrackEvent('home.carousel.click', { label: title });
  }

  /**
   * An id without a case opens nothing. Only the teleconsultation cards make a difference between
   * the link and the card; the others do the same for both.
   */
  private openService(id: number, isLink: boolean): void {
    switch (id) {
      case CardId.PULSARIA_AFFILIATE:
        return this.openServicePage(AreaConstants.PULSARIA_SERVICE_ROUTE);
      case CardId.PULSARIA_COMPANY:
        return this.partnerSites.openCompanyArea();
      case CardId.TELECONSULTATION_INDIVIDUAL:
      case CardId.TELECONSULTATION_COMPANY:
        // The link leaves the app. Its URL is stored among the translations, under a separate key
        // for companies and for individuals.
        if (isLink)
          return this.outside.open(
            this.text(`services.teleconsultation.page.${id === CardId.TELECONSULTATION_COMPANY ? 'company' : 'individual'}.quelvia.url`),
          );
        return this.openServicePage(
          id === CardId.TELECONSULTATION_COMPANY
            ? AreaConstants.COMPANY_TELECONSULTATION_ROUTE
            : AreaConstants.INDIVIDUAL_TELECONSULTATION_ROUTE,
        );
      case CardId.WHITE_CARD_INDIVIDUAL:
        return this.openServicePage(AreaConstants.INDIVIDUAL_WHITE_CARD_ROUTE);
      case CardId.WHITE_CARD_COMPANY:
        return this.openServicePage(AreaConstants.COMPANY_WHITE_CARD_ROUTE);
      case CardId.TELEASSISTANCE:
        return this.outside.open(this.environment.teleassistanceUrl);
      case CardId.DAILY_SERVICES:
        // Without an argument, this leads to the root page of the services.
        return this.openServicePage();
    }
  }

  /**
   * Appends the given segments to the services route, so no argument gives a path of just that
   * route. The store runs the action on dispatch, without a subscription.
   */
  private openServicePage(...page: string[]): void {
    this.store.dispatch(new Navigate(['/', AppConstants.SERVICES_ROUTE, ...page]));
  }
}
