/*
 * Lists the funds of a retirement contract from the store, 20 on a page, with a search bar above
 * them. `funds` reduces the store's list to entries with a label and a code, and the suggestions,
 * the number of pages and the visible rows derive from it. The search sets `chosen`, which takes
 * precedence over the page and hides the pagination; clearing it brings back the page that was
 * open before. A retry after a failed load goes through `load`.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, inject, signal } from '@angular/core';
import { Store } from '@ngxs/store';
import { OutsideService } from 'app/core/platform/outside.service';
import { start } from 'app/core/state/start';
import { SectionComponent } from 'app/shell/blocks/section/section.component';
import { StateBoxComponent } from 'app/shell/blocks/state-box/state-box.component';
import { SCREEN_IMPORTS } from 'app/shell/screen-imports';
import { ContractPageGetRetirementFundsDetails } from '../../state/contract.actions';
import { retirementFundsDetail, retirementFundsStatus } from '../../state/contract.selectors';
import { PaginationComponent } from '../../widgets/pagination/pagination.component';
import { retirementFromRoute } from './retirement-from-route';

const PER_PAGE = 20;

/** Lists the funds that the customer may choose, each with its fact sheet. */
@Component({
  selector: 'ecl-retirement-funds-section',
  imports: [SCREEN_IMPORTS, PaginationComponent, SectionComponent, StateBoxComponent],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styles: `
    p {
      margin-bottom: 0.8rem;
    }

    lx-search-bar {
      display: block;
      margin-bottom: 1.6rem;
    }
  `,
  template: `
    <ecl-section heading="contract.retirement.funds.title" />
    <p>{{ 'contract.retirement.funds.search.title' | translate }}</p>
    <lx-search-bar
      [eclTrackEventFocus]="retirement.family() + '.funds.search.focus'"
      [productsName]="suggestions()"
      [text]="'contract.retirement.funds.search.placeholder' | translate"
      [iconLeftActive]="true"
      (textUpdate)="$event.detail || chosen.set(undefined)"
      (filtersIn)="choose($event.detail)"
      (clearSearch)="chosen.set(undefined)"
    />
    <ecl-state-box
      [status]="status()"
      [isEmpty]="!funds().length"
      emptyText="contract.retirement.funds.noFunds"
      errorText="contract.retirement.funds.serviceError"
      retryText="app.error.retry"
      (retry)="load()"
    >
      <ecl-section>
        @for (fund of shown(); track fund.isin) {
          <lx-list-item-black-title-2
            [trackEventClick]="retirement.family() + '.funds.pdf.open'"
            [trackParams]="{ fund_name: fund.label }"
            [componentText]="fund.label"
            [subtitle]="'contract.retirement.funds.isinCode.label' | translate: { isin: fund.isin }"
            [iconLeftActive]="true"
            icon="./assets/img/icons/g07-pdf-document.svg"
            [iconRightActive]="true"
            icon-2="./assets/img/icons/f12-download-arrow.svg"
            [padding]="true"
            (checkEvent)="outside.openFactsheet(fund.isin)"
          />
        }
      </ecl-section>
      @if (pages() > 1 && !chosen()) {
        <ecl-pagination [pagesNumber]="pages()" [(currentPage)]="page" [trackIdEvent]="retirement.family() + '.pagination.funds'" />
      }
    </ecl-state-box>
  `,
})
export class RetirementFundsSectionComponent {
  private readonly store = inject(Store);
  protected readonly outside = inject(OutsideService);

  protected readonly retirement = retirementFromRoute();
  private readonly number = this.retirement.number;
  private readonly list = this.store.selectSignal(retirementFundsDetail(this.number));
  private readonly loadStatus = this.store.selectSignal(retirementFundsStatus(this.number));

  /** Nothing is loaded for an ended or reduced contract, or one without online actions, so "none" counts as loaded. */
  protected readonly status = computed(() => (this.loadStatus() === 'none' ? 'loaded' : this.loadStatus()));
  /** Leaves out the euro fund, which has no ISIN code and no fact sheet. */
  protected readonly funds = computed(() =>
    (this.list()?.listeFonds ?? []).flatMap(({ libelle: label, codeIsin: isin }) => (label && isin ? [{ label, isin }] : [])),
  );
  /**
   * Offers the label and the ISIN code of a fund as separate suggestions, so 3 funds give 6
   * entries. `choose` accepts either.
   */
  protected readonly suggestions = computed(() => this.funds().flatMap(({ label, isin }) => [label, isin]));
  /**
   * Undefined means that no fund is chosen and the pages are shown. The template resets it when
   * the search text becomes empty or is cleared.
   */
  protected readonly chosen = signal<{ label: string; isin: string } | undefined>(undefined);
  /**
   * Counts from 1, unlike the index in `slice`. The pagination writes to it through the two-way
   * binding.
   */
  protected readonly page = signal(1);
  /**
   * Rounds up, so that the remaining funds get a page of their own: 41 funds give 3 pages, and no
   * funds give 0.
   */
  protected readonly pages = computed(() => Math.ceil(this.funds().length / PER_PAGE));
  /**
   * A chosen fund is the only row. Otherwise page 2 takes the entries 20 to 39, as `slice` leaves
   * out its end index, and a last page with fewer than 20 funds just ends earlier.
   */
  protected readonly shown = computed(() => {
    const chosen = this.chosen();
    return chosen ? [chosen] : this.funds().slice((this.page() - 1) * PER_PAGE, this.page() * PER_PAGE);
  });

  /**
   * Looks for an exact match with a label or a code and takes the first one. Text that matches no
   * fund leaves the earlier choice as it is.
   */
  protected choose(text: string): void {
    const found = this.funds().find(({ label, isin }) => label === text || isin === text);
    if (found) this.chosen.set(found);
  }

  protected load(): void {
    start(this.store, new ContractPageGetRetirementFundsDetails({ contractNumber: this.number }));
  }
}
