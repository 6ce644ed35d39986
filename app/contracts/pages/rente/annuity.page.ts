/*
 * Takes the annuity number from the route, reads the annuity and its detail from the store, and
 * builds the card, the warnings and the two tabs of the contract frame from them. All of this
 * happens once, in the field initialisers, so a later change in the store doesn't show on a page
 * that exists already. Entering the page is the one step that repeats: it writes the page's number
 * to the store.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, inject } from '@angular/core';
import { ActivatedRoute } from '@angular/router';
import { Store } from '@ngxs/store';
import { CONTRACT_DETAIL_ROUTE, CONTRACT_DOCUMENTS_ROUTE } from 'app/core/area-constants';
import { translator } from 'app/core/i18n/translator';
import { RemarkComponent } from 'app/shell/blocks/remark/remark.component';
import { SCREEN_IMPORTS } from 'app/shell/screen-imports';
import { isSuspendedAnnuity } from '../../rules/annuity-amounts';
import { getBadgeTitleAndColorForAnnuity } from '../../rules/contract-helper';
import { ContractTabId, ContractTabRow } from '../../rules/contract-tabs';
import { ContractSetAnnuityNumber } from '../../state/contract.actions';
import { annuityByNumber, annuityDetail } from '../../state/contract.selectors';
import { numberIn } from '../../state/contract-from-route';
import { ContractFrameComponent } from '../../widgets/contract-frame/contract-frame.component';

/** Shows an annuity that the customer receives. */
@Component({
  selector: 'ecl-annuity-contract-page',
  imports: [SCREEN_IMPORTS, ContractFrameComponent, RemarkComponent],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styleUrl: './annuity.page.scss',
  template: `
    <ecl-contract-frame [card]="card" [tabs]="tabs">
      @if (isSuspended) {
        <ecl-remark kind="failure" text="contract.annuity.redbox.negative.notification" />
      }
      @if (detail?.reduitRente) {
        <lx-notifications-box
          [text]="'contract.annuity.pendix.' + (detail?.servicePendixOff ? 'outside.hours' : 'ko') | translate"
          [boxColor]="detail?.servicePendixOff ? 'var(--color-white)' : 'var(--color-accent-alert-error-surface)'"
          icon="ios-close-circle-outline"
        />
      }
    </ecl-contract-frame>
  `,
})
export class AnnuityContractPage {
  private readonly store = inject(Store);
  private readonly text = translator();
  /**
   * Must stay above the fields that use it, as initialisers run from top to bottom: the two
   * lookups and, through `pageView`, the tabs.
   */
  private readonly number = numberIn(inject(ActivatedRoute).snapshot, 'annuityNumber');
  private readonly annuity = this.store.selectSnapshot(annuityByNumber(this.number));

  protected readonly detail = this.store.selectSnapshot(annuityDetail(this.number));
  protected readonly isSuspended = isSuspendedAnnuity(this.detail);
  /**
   * Undefined when the store has no annuity with this number, so the frame then gets no card.
   */
  protected readonly card = this.annuity && {
    overline: this.text('annuity.card.subtitle'),
    title: this.text('annuity.card.title'),
    numberLabel: 'contract.annuity',
    number: this.annuity.idRente,
    badge: getBadgeTitleAndColorForAnnuity(this.annuity),
  };

  protected readonly tabs: ContractTabRow[] = [
    {
      namedId: ContractTabId.CONTRACT,
      route: CONTRACT_DETAIL_ROUTE,
      label: 'contract.tab.annuity',
      tracking: 'contract.annuity.contract',
      pageView: this.pageView('mon_contrat'),
    },
    {
      namedId: ContractTabId.DOCUMENTS,
      route: CONTRACT_DOCUMENTS_ROUTE,
      label: 'contract.tab.documents',
      tracking: 'contract.annuity.documents',
      pageView: this.pageView('mes_documents'),
    },
  ];

  /** Stores which annuity is open. Runs on each visit, also after going back from the page of another annuity. */
  ionViewWillEnter(): void {
    // The number comes from this page instance, not from the current route, so going back to a
    // kept page stores the right one again.
    this.store.dispatch(new ContractSetAnnuityNumber(this.number));
  }

  /**
   * Builds the analytics data of a tab. For example, `mes_documents` gives the page name
   * `rentier_mes_documents` and the third category `mes_documents`.
   */
  private pageView(tab: string) {
    return { contract_id: this.number, page_name: `rentier_${tab}`, page_cat1: 'mes_contrats', page_cat2: 'rentier', page_cat3: tab };
  }
}
