/*
 * Turns the annuities and contracts in the store into cards of one common shape and shows them in
 * an active and an inactive group. The groups are computed from store signals, so they follow
 * changes to customer data, proposals and the `displayActions` input. Each card carries its own
 * functions for opening it and for its quick action, so the template needs no distinction between
 * annuities and contracts. Clicks send an analytics event first and then run the card's function,
 * which goes through the facade or dispatches a store action.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, inject, input } from '@angular/core';
import { ActivatedRoute } from '@angular/router';
import { TranslatePipe } from '@ngx-translate/core';
import { Navigate } from '@ngxs/router-plugin';
import { Store } from '@ngxs/store';
import { GREY_CONTENT_COLOR, HEALTH_ROUTE } from 'app/core/app-constants';
import { HEALTH_REIMBURSEMENT_REQUEST_ROUTE, HEALTH_STEP_1_ROUTE } from 'app/core/area-constants';
import { CalendarDate } from 'app/core/formats/calendar-date';
import { translator } from 'app/core/i18n/translator';
import { start } from 'app/core/state/start';
import type { TrackParams } from 'app/core/tracking/track-records';
import { TrackingService } from 'app/core/tracking/tracking.service';
import type { Annuity, Contract } from 'app/customer/api/customer-records';
import type { Proposition } from 'app/customer/api/proposition-records';
import { AuthenticationGuardGetGlobalCustomerView } from 'app/customer/state/customer-info.actions';
import * as CustomerInfoSelectors from 'app/customer/state/customer-info.selectors';
import { CustomerInfoState } from 'app/customer/state/customer-info.state';
import { ContractListComponentNavigateToTellavo } from 'app/customer/state/customer-profile.actions';
import { openForm } from 'app/online-forms/rules/open-form';
import { StateBoxComponent } from 'app/shell/blocks/state-box/state-box.component';
import { getActiveProposition } from '../../rules/active-proposition';
import * as ContractHelper from '../../rules/contract-helper';
import { ProductFamily } from '../../rules/product-family';
import { ContractFacade } from '../../state/contract.facade';
import * as ContractSelectors from '../../state/contract.selectors';

/**
 * What the template needs to draw a card and react to clicks, with texts already translated except
 * for the titles of the badge and the quick action, which are still translation keys.
 */
interface Card {
  id: string;
  icon: string;
  title?: string;
  overline: string;
  details: string;
  address?: string;
  badge: ContractHelper.Badge;
  notification?: string;
  quickAction?: { title: string; run: () => void };
  /**
   * Arguments for `sendTrackEvent`, spread in this order.
   */
  tracking: [key: string, params?: TrackParams];
  open: () => void;
}

/**
 * Label of the button for both pets and health contracts, although the two lead to different
 * places.
 */
const REIMBURSEMENT = 'home.healthcontract.action';

/** Lists the customer's annuities and contracts, active ones first. A click on a card opens its page. */
@Component({
  selector: 'ecl-contracts-list',
  imports: [StateBoxComponent, TranslatePipe],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styleUrl: './contract-list.component.scss',
  host: { '[class.full-width]': 'fullWidth()' },
  template: `
    @if (!groups().length && viewStatus() === 'failed') {
      <ecl-state-box status="failed" retryText="app.error.retry" (retry)="loadAgain()" />
    } @else if (!groups().length && viewStatus() !== 'loaded') {
      <lx-skeleton-loader detail-type="policy" [padding]="true" />
      <lx-skeleton-loader detail-type="policy" [padding]="true" />
    } @else {
      @for (group of groups(); track group.title) {
        @if (displayCategories()) {
          <h2>{{ group.title | translate }}</h2>
        }
        <ul>
          @for (card of group.cards; track card.id) {
            <li>
              <lx-contract-card-first-level
                [icon]="card.icon"
                [componentText]="card.title"
                [numberPolicy]="card.overline"
                [details]="card.details"
                [text1]="card.address"
                [badgeActive]="displayBadges()"
                [badgetitle]="card.badge.title | translate"
                [colorbadge]="card.badge.color === 'gray' ? grey : card.badge.color"
                [notificationText]="card.notification"
                [isNotificationPositive]="false"
                [quickAction]="!!card.quickAction"
                [quickActionTitle]="card.quickAction && (card.quickAction.title | translate)"
                icon-right="ios-arrow-forward"
                [padding]="true"
                [margin]="false"
                (selectedIcon)="open(card)"
                (selectedArrow)="open(card)"
                (selectedBadge)="open(card)"
                (cardEvent)="open(card)"
                (selectedQuickAction)="act(card)"
              />
            </li>
          }
        </ul>
      } @empty {
        <ecl-state-box status="loaded" [isEmpty]="true" [emptyText]="['contract.errors.noContracts', 'contract.errors.moreInfo']" />
      }
    }
  `,
})
export class ContractListComponent {
  private readonly facade = inject(ContractFacade);
  private readonly store = inject(Store);
  private readonly tracking = inject(TrackingService);
  private readonly text = translator();
  /** Prefix of the cards' analytics keys: "contracts" or "home". */
  private readonly eventBaseTrackId = inject(ActivatedRoute).snapshot.data['eventBaseTrackId'] as string;

  /** Shows a heading for each group. */
  readonly displayCategories = input(true);
  /** Shows a button for the main action of a contract. */
  readonly displayActions = input(false);
  /**
   * The badge is worked out for each card in any case; this only decides whether it's shown.
   */
  readonly displayBadges = input(false);
  /** Gives each card a full row, on large screens too. */
  readonly fullWidth = input(false);

  /**
   * Matters only while there are no groups: cards that are already there stay visible during a
   * reload, or if it fails.
   */
  protected readonly viewStatus = this.store.selectSignal(CustomerInfoState.viewStatus);
  /**
   * Replaces the badge colour 'gray' in the template; other colours are passed on as they are.
   */
  protected readonly grey = GREY_CONTENT_COLOR;

  private readonly propositions = this.store.selectSignal(CustomerInfoSelectors.propositions);
  private readonly activeAnnuities = this.store.selectSignal(CustomerInfoSelectors.activeAnnuities);
  private readonly activeContracts = this.store.selectSignal(ContractSelectors.activeContracts);
  private readonly inactiveAnnuities = this.store.selectSignal(CustomerInfoSelectors.inactiveAnnuities);
  private readonly inactiveContracts = this.store.selectSignal(ContractSelectors.inactiveContracts);

  /**
   * Empty groups are dropped, so their headings disappear too. With two active contracts and
   * nothing inactive, one group is left; with no cards at all, the list is empty and the template
   * chooses between the error, the placeholders and the message that there are no contracts.
   */
  protected readonly groups = computed(() =>
    [
      { title: 'contract.family.active', cards: this.cards(this.activeAnnuities(), this.activeContracts()) },
      { title: 'contract.family.inactive', cards: this.cards(this.inactiveAnnuities(), this.inactiveContracts()) },
    ].filter(({ cards }) => cards.length),
  );

  protected loadAgain(): void {
    start(this.store, new AuthenticationGuardGetGlobalCustomerView());
  }

  /**
   * The `open` called here is the card's function from the parameter, not this method, so there is
   * no recursion. The event is sent before the page changes.
   */
  protected open({ tracking, open }: Card): void {
    this.tracking.sendTrackEvent(...tracking);
    open();
  }

  /**
   * Sends the same event as opening the card. The two reimbursement actions then send one of their
   * own, so such a click is counted twice under different keys; opening a proposal adds none here.
   */
  protected act({ quickAction, tracking }: Card): void {
    this.tracking.sendTrackEvent(...tracking);
    quickAction?.run();
  }

  /**
   * Annuities come before contracts within a group, and both keep the order in which the store
   * returns them.
   */
  private cards(annuities: Annuity[], contracts: Contract[]): Card[] {
    return [...annuities.map((annuity) => this.annuityCard(annuity)), ...contracts.map((contract) => this.contractCard(contract))];
  }

  /**
   * The prefix in `id` keeps an annuity and a contract with the same number apart, because the
   * template tracks cards by this value.
   */
  private annuityCard(annuity: Annuity): Card {
    return {
      id: `annuity ${annuity.idRente}`,
      icon: 'products/d23-growing',
      title: this.text('annuity.card.title'),
      overline: this.text('annuity.card.subtitle'),
      details: this.text('annuity.number', { numero: annuity.idRente }),
      badge: ContractHelper.getBadgeTitleAndColorForAnnuity(annuity),
      tracking: [`${this.eventBaseTrackId}.annuity`, { product_name: this.text('annuity.card.title'), product_category: 'rentes' }],
      open: () => this.facade.annuitiesListOpenAnnuity(annuity),
    };
  }

  /**
   * Missing and empty values of `libelle1Contrat` both fall back to the translated default. The
   * address appears only on inactive contracts. A proposal adds a notification with its expiry
   * date, or "-" if no date can be read. The analytics key is fixed for `PREVOYANCE_SALARIE`; for
   * other families it starts with the route's prefix, such as "home.contract".
   */
  private contractCard(contract: Contract): Card {
    const family = ContractHelper.familyOf(contract);
    const proposition = this.propositionOf(contract);
    return {
      id: `contract ${contract.numero}`,
      icon: `products/${ContractHelper.getIconByFamily(family)}`,
      title: contract.libelle2Contrat,
      overline: contract.libelle1Contrat?.toUpperCase() || this.text('contract.libelle1Contract'),
      details: this.text(ContractHelper.getContractDetail(family), { numero: contract.numero }),
      address: ContractHelper.isActiveContract(contract) ? undefined : contract.address,
      badge: ContractHelper.getBadgeTitleAndColorForSummaryAndRetirement(contract),
      notification:
        proposition &&
        this.text('contract.savings.arbitration', { dateExpiration: String(CalendarDate.read(proposition.dateExpiration) ?? '-') }),
      quickAction: this.displayActions() ? this.quickAction(contract, proposition) : undefined,
      tracking: [
        family === ProductFamily.PREVOYANCE_SALARIE ? 'contracts.prevoyance.employee.home' : `${this.eventBaseTrackId}.contract`,
        { product_name: contract.categorieFamille?.libelleProduitTranscode, product_category: family },
      ],
      open: () => this.facade.contractsListOpenContract(contract),
    };
  }

  /** Returns the adviser's proposal for the savings while it waits for the customer's decision. */
  private propositionOf(contract: Contract): Proposition | undefined {
    // Both conditions must hold before the proposals are looked up by contract number. A contract
    // without an entry there simply has no proposal.
    const isActiveSavings = ContractHelper.familyOf(contract) === ProductFamily.EPARGNE && ContractHelper.isActiveContract(contract);
    return isActiveSavings ? getActiveProposition(this.propositions()[contract.numero]?.propositions) : undefined;
  }

  /**
   * The order sets the priority: a waiting proposal comes first, then the pets form, then the
   * health request. A contract that fits none of them gets no button. The returned `run` functions
   * do nothing until the customer clicks.
   */
  private quickAction(contract: Contract, proposition?: Proposition): Card['quickAction'] {
    if (proposition) return { title: 'home.savingcontract.action', run: () => this.openProposition(contract, proposition) };
    if (ContractHelper.isPetsDetailsEligible(contract) && ContractHelper.isActiveContract(contract)) {
      return { title: REIMBURSEMENT, run: () => this.requestPetsReimbursement(contract) };
    }
    // Unlike for pets, no separate check for an active contract is made here; the helper alone
    // decides.
    if (!ContractHelper.isHealthContractWithReimbursementCta(contract)) return undefined;
    return { title: REIMBURSEMENT, run: () => this.requestHealthReimbursement(contract) };
  }

  /**
   * The company and portfolio codes become empty strings if they are undefined; a null would be
   * passed on unchanged.
   */
  private openProposition({ numero, codeCie = '', codePtf = '' }: Contract, { idProposition }: Proposition): void {
    this.store.dispatch(
      new ContractListComponentNavigateToTellavo({
        numeroContract: numero,
        numeroArbitrage: idProposition,
        codeCompagnie: codeCie,
        codePortefeuille: codePtf,
      }),
    );
  }

  private requestPetsReimbursement(contract: Contract): void {
    // The translated title serves twice: as the action's name in analytics and as the title given
    // to the form.
    const title = this.text('forms.pets.reimbursementRequest');
    this.tracking.sendTrackEvent(`${this.eventBaseTrackId}.requestReimbursement.pets`, { quick_action_name: title });
    this.store.dispatch(openForm(ContractHelper.familyOf(contract), title, contract.numero));
  }

  private requestHealthReimbursement({ numero }: Contract): void {
    this.tracking.sendTrackEvent(`${this.eventBaseTrackId}.requestReimbursement`);
    // The number is an array element of its own, so the router encodes a slash in it instead of
    // splitting it into two segments: "12/A" becomes "12%2FA".
    this.store.dispatch(new Navigate(['/', HEALTH_ROUTE, HEALTH_REIMBURSEMENT_REQUEST_ROUTE, numero, HEALTH_STEP_1_ROUTE]));
  }
}
