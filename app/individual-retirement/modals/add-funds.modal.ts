/*
 * Offers the funds of a contract, less those that the opener excludes, and returns the ones that
 * the customer ticks. The inputs feed `allFunds`, `filteredFunds` holds the rows on screen, and
 * `ticked` keeps the ISIN codes apart from the rows. A search narrows the rows but leaves the
 * ticked funds among them, and clearing it brings all offered funds back. Confirming closes the
 * modal with the ticked funds, closing it otherwise returns none.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, OnInit, computed, inject, input, signal } from '@angular/core';
import { IonModalToken } from '@ionic/angular';
import type { RetirementFund } from 'app/contracts/api/retirement-records';
import { OutsideService } from 'app/core/platform/outside.service';
import { TrackingService } from 'app/core/tracking/tracking.service';
import { ModalComponent } from 'app/shell/frames/modal/modal.component';
import { SCREEN_IMPORTS } from 'app/shell/screen-imports';
import { depositPageView } from '../rules/deposit-codes';

const EVENTS = 'exceptional-deposit.modal.add-fund';

/** Lets the customer tick funds of the contract. Closes with the ticked funds as `selectedFunds`. */
@Component({
  selector: 'ecl-exceptional-deposit-add-funds-modal',
  imports: [ModalComponent, SCREEN_IMPORTS],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styleUrl: './add-funds.modal.scss',
  template: `
    <ecl-modal [title]="'individual.retirement.exceptional.deposit.step2.addFunds.title' | translate" (closeButtonClicked)="dismiss()">
      <lx-search-bar
        [productsName]="fundsNames()"
        [text]="'contract.retirement.funds.search.placeholder' | translate"
        [iconLeftActive]="true"
        (textUpdate)="$event.detail || onClearSearch()"
        (filtersIn)="onFiltersIn($event.detail)"
        (clearSearch)="onClearSearch()"
      />
      <div class="rows">
        @for (fund of filteredFunds(); track fund.codeIsin) {
          <lx-circular-checkbox
            icon="g07-pdf-document"
            [iconAction]="'individual.retirement.step2bis.factsheet' | translate: { name: fund.libelle }"
            [text]="fund.libelle"
            [subtitle]="fund.codeIsin!"
            [checked]="ticked().has(fund.codeIsin!)"
            (booleanCheck)="tick(fund.codeIsin!, $event.detail)"
            (onTap)="openFundPDF(fund)"
          />
        } @empty {
          <p>{{ 'contract.retirement.funds.noFunds' | translate }}</p>
        }
      </div>
      <lx-primary-button
        eclAction="individual.retirement.step2.add.funds.validate"
        tracking="exceptional-deposit.modal.add-fund.validate"
        (buttonClicked)="updateSelectedFundsAndDismiss()"
      />
    </ecl-modal>
  `,
})
export class ExceptionalDepositAddFundsModal implements OnInit {
  private readonly dialog = inject(IonModalToken);
  private readonly outside = inject(OutsideService);
  private readonly tracking = inject(TrackingService);

  /** Funds that aren't offered, identified by their ISIN codes. */
  readonly fundsToExclude = input<readonly RetirementFund[]>([]);
  /** All funds of the contract. */
  readonly exceptionalDepositFundsList = input<readonly RetirementFund[]>([]);

  private readonly allFunds = computed(() => {
    // Starts with the excluded codes and grows during the filter, so that one set handles both
    // exclusions and duplicates.
    const known = new Set(this.fundsToExclude().map(({ codeIsin }) => codeIsin));
    return this.exceptionalDepositFundsList().filter(({ codeIsin, libelle }) => {
      const isOffered = !!codeIsin && !!libelle && !known.has(codeIsin);
      // Comes after the test, or no fund would pass. With A excluded and the list A, B, B, only
      // the first B is offered. The template tracks its rows by ISIN code, so a code must not
      // appear twice.
      known.add(codeIsin);
      return isOffered;
    });
  });
  /**
   * Holds both the name and the code of each fund, as `onFiltersIn` accepts either of them.
   */
  protected readonly fundsNames = computed(() => this.allFunds().flatMap(({ codeIsin, libelle }) => [libelle!, codeIsin!]));
  protected readonly filteredFunds = signal<readonly RetirementFund[]>([]);
  /** ISIN codes of the ticked funds. */
  protected readonly ticked = signal<ReadonlySet<string>>(new Set());
  /**
   * Reads the rows on screen, not `allFunds`. This misses no ticked fund only because
   * `onFiltersIn` keeps the ticked ones among the rows.
   */
  private readonly selectedFunds = computed(() => this.filteredFunds().filter(({ codeIsin }) => this.ticked().has(codeIsin!)));

  ngOnInit(): void {
    this.tracking.sendTrackRouteForData(depositPageView('ajouter_un_fonds'));
    // Fills the rows here and not in the field's initializer, which runs before the inputs are
    // set.
    this.onClearSearch();
  }

  protected tick(isin: string, isTicked: boolean): void {
    const others = [...this.ticked()].filter((each) => each !== isin);
    // Sets a new set, as a signal compares by reference and wouldn't report a change made inside
    // the old one.
    this.ticked.set(new Set(isTicked ? [...others, isin] : others));
  }

  /** Shows only the fund that was found and the funds that are already ticked. */
  protected onFiltersIn(text: string): void {
    const found = this.allFunds().find(({ codeIsin, libelle }) => libelle === text || codeIsin === text);
    const selected = this.selectedFunds();
    // Without an exact match, the rows stay as they are. A fund that is already ticked isn't added
    // twice: with B ticked, finding A shows A and B, and finding B shows B alone.
    if (found) this.filteredFunds.set(selected.includes(found) ? selected : [found, ...selected]);
  }

  protected onClearSearch(): void {
    this.filteredFunds.set(this.allFunds());
  }

  protected openFundPDF({ codeIsin, libelle }: RetirementFund): void {
    this.tracking.sendTrackEvent(`${EVENTS}.pdf.fund.download`, { fundName: libelle });
    this.outside.openFactsheet(codeIsin!);
  }

  protected updateSelectedFundsAndDismiss(): void {
    void this.dialog.dismiss({ selectedFunds: this.selectedFunds() });
  }

  protected dismiss(): void {
    this.tracking.sendTrackEvent(`${EVENTS}.close`);
    // Passes no data, so the opener gets no `selectedFunds` even if some funds are ticked.
    void this.dialog.dismiss(undefined, 'close');
  }
}
