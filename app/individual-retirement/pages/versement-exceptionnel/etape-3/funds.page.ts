/*
 * Turns the percentages typed for each fund into the deposit's split. Adding a fund creates a form
 * control and a row; typing feeds the form's values through a chain of computed signals to the
 * percentages, the rest still to be given, and the euro amounts. Lists of funds, percentages,
 * shares and amounts are matched by position, so they must keep the same order. Once the rest is
 * exactly zero, the next step writes the new split to the store and then navigates.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, inject, signal } from '@angular/core';
import { takeUntilDestroyed, toObservable, toSignal } from '@angular/core/rxjs-interop';
import { FormControl, FormRecord, ReactiveFormsModule } from '@angular/forms';
import { debounceTime, filter } from 'rxjs';
import type { RetirementFund } from 'app/contracts/api/retirement-records';
import { ContractFacade } from 'app/contracts/state/contract.facade';
import { maxValue, minValue, parseAmount, plainNumber, shortNumber } from 'app/core/formats/amounts';
import { translator } from 'app/core/i18n/translator';
import { ModalService } from 'app/core/modals/modal.service';
import { later } from 'app/core/platform/later';
import { OutsideService } from 'app/core/platform/outside.service';
import { TrackingService } from 'app/core/tracking/tracking.service';
import type { DepositFundAllocation } from 'app/individual-retirement/api/deposit-records';
import { EXCLUDED_REAL_ESTATE_ISINS, PERCENTAGE_MAX, PERCENTAGE_MIN } from 'app/individual-retirement/rules/deposit-codes';
import { amountsOf, isFundImmo, leftOf, sentShare, spread } from 'app/individual-retirement/rules/deposit-split';
import { FormFieldsComponent } from 'app/shell/blocks/form-fields/form-fields.component';
import { SCREEN_IMPORTS } from 'app/shell/screen-imports';
import { depositStep } from '../deposit-step';
import { percentageField } from '../percentage-field';

/**
 * Prefix of the tracking events sent from this page.
 */
const EVENTS = 'exceptional-deposit.step3';
/**
 * A change of the leftover restarts this wait, so toldLeftover stays undefined until the first
 * pause of this length.
 */
const TYPING_PAUSE_MS = 1000;

/** Asks how to split the part that doesn't go to the euro fund between the contract's other funds. */
@Component({
  selector: 'ecl-exceptional-deposit-step3',
  imports: [FormFieldsComponent, ReactiveFormsModule, SCREEN_IMPORTS],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styleUrl: './funds.page.scss',
  templateUrl: './funds.page.html',
})
export class ExceptionalDepositStep3Page {
  private readonly modals = inject(ModalService);
  private readonly outside = inject(OutsideService);
  private readonly tracking = inject(TrackingService);
  private readonly text = translator();
  private readonly step = depositStep('etape_3_choix_fonds');
  /**
   * The funds other than the euro fund, as they were when the page opened. The submit button replaces them in the store, but a second tap
   * on it still needs the original ones.
   */
  private readonly others = this.step.facade.repartitionFondsUc();
  /**
   * Passed to the modal as the funds to choose from.
   */
  private readonly contractFunds = inject(ContractFacade).retirementFundsDetailSnapshot(this.step.contractNumber);

  /** Percentage of the whole deposit that goes to the funds other than the euro fund. */
  private readonly share = this.step.facade.selectRepartitionUc();
  /**
   * The amount that this page splits: with a share of 40, a deposit of 1000 € leaves 400 € here.
   */
  protected readonly usableAmount = shortNumber(amountsOf(this.step.deposit.montantBrut, [this.share])[0]);

  /**
   * Sets the order that percentages, shares and amounts follow.
   */
  private readonly funds = signal<DepositFundAllocation[]>([]);
  /** Percentages by the funds' numbers, as two funds may have the same name. */
  protected readonly form = new FormRecord<FormControl<string>>({});
  /**
   * Subscribes before the constructor adds the first controls, so their values arrive here too.
   * Until then, the record is empty.
   */
  private readonly typed = toSignal(this.form.valueChanges, { initialValue: {} });

  private readonly percentages = computed(() => {
    const typed = this.typed() as Record<string, string | undefined>;
    return this.funds().map(({ numeroFonds }) => parseAmount(typed[numeroFonds!]));
  });
  /**
   * Percentage still to be given out. 60 and 50 leave -10.
   */
  private readonly left = computed(() => leftOf(this.percentages()));
  /**
   * Only a negative rest counts as exceeded; a rest of 0 is what the customer must reach.
   */
  protected readonly isExceeded = computed(() => this.left() < 0);
  /**
   * Stays at 0 when the percentages exceed 100, as isExceeded tells that case apart.
   */
  protected readonly leftover = computed(() => shortNumber(Math.max(0, this.left())));
  /** Read by screen readers once the customer has stopped typing. */
  protected readonly toldLeftover = toSignal(toObservable(this.leftover).pipe(debounceTime(TYPING_PAUSE_MS)));
  /**
   * The comparison with exactly 0 works because leftOf doesn't pass on floating-point residue:
   * decimals that add up to 100 give 0 itself.
   */
  protected readonly isComplete = computed(() => this.left() === 0);

  /**
   * Typing rebuilds the rows with new amounts, but each row gets the existing control of its fund,
   * so the typed text is kept.
   */
  protected readonly rows = computed(() => {
    const amounts = amountsOf(this.step.deposit.montantBrut, this.shares());
    return this.funds().map((fund, at) => ({
      fund,
      fields: [
        percentageField(this.text, this.form.controls[fund.numeroFonds!], amounts[at], {
          label: 'individual.retirement.exceptional_deposit.step_2_bis.title',
          tracking: `${EVENTS}.focus.input-uc-fund`,
          trackParams: { fundName: fund.nomFonds },
        }),
      ],
    }));
  });

  constructor() {
    // Real-estate funds get no row here. goToNextStep puts them back into the split from the same
    // list.
    this.add(this.others.filter((fund) => !isFundImmo(fund)));
    // A change of the shares withdraws the customer's agreement to the earlier ones.
    const { contractNumber, deposit, facade } = this.step;
    // Subscribed after the first funds were added, so opening the page doesn't touch the store.
    // The filter also ignores changes that leave all fields empty, such as adding a fund before
    // anything is typed. The update leaves out the third argument, which the summary page sets to
    // true.
    this.form.valueChanges
      .pipe(
        filter((shares) => Object.values(shares).some(Boolean)),
        takeUntilDestroyed(),
      )
      .subscribe(() => facade.updateCurrentDeposit$(deposit, contractNumber));
  }

  protected async addFunds(): Promise<void> {
    this.tracking.sendTrackEvent(`${EVENTS}.add.fund`);
    // Funds that already have a row are excluded by ISIN, so that the modal doesn't offer them
    // twice.
    const listed = this.funds().map(({ codeISINFonds }) => codeISINFonds);
    const { data } = await this.modals.open(
      later(() => import('app/individual-retirement/modals/add-funds.modal').then((m) => m.ExceptionalDepositAddFundsModal)),
      {
        fundsToExclude: [...EXCLUDED_REAL_ESTATE_ISINS, ...listed].map((codeIsin) => ({ codeIsin })),
        exceptionalDepositFundsList: this.contractFunds,
      },
    );
    // If the modal closes without data, the list is empty and no row is added.
    const { selectedFunds = [] } = (data ?? {}) as { selectedFunds?: RetirementFund[] };
    this.add(
      selectedFunds.map(({ libelle, codeIsin, codeFamille, numeroFonds }) => ({
        codeISINFonds: codeIsin,
        nomFonds: libelle,
        codeFamille,
        numeroFonds,
      })),
    );
  }

  /**
   * Removing a fund also removes its percentage: from 60 and 40, dropping the second leaves a rest
   * of 40. The modal can offer the fund again.
   */
  protected removeFund({ numeroFonds }: DepositFundAllocation): void {
    this.tracking.sendTrackEvent(`${EVENTS}.remove.fund`);
    // The row goes before its control, so that rows never looks up a control that is gone.
    this.funds.update((funds) => funds.filter((fund) => fund.numeroFonds !== numeroFonds));
    this.form.removeControl(String(numeroFonds));
  }

  protected openFundPDF({ codeISINFonds, nomFonds }: DepositFundAllocation): void {
    this.tracking.sendTrackEvent(`${EVENTS}.pdf.fund.download`, { fundName: nomFonds });
    this.outside.openFactsheet(codeISINFonds!);
  }

  protected openFundUcInfoModal(): void {
    this.tracking.sendTrackEvent(`${EVENTS}.fund-uc.modal.open`);
    void this.modals.openText({
      title: 'exceptional.deposit.uc.fund.info.modal.title',
      paragraphs: [1, 2, 3].map((part) => `exceptional.deposit.uc.fund.info.modal.info_${part}`),
      buttons: [
        {
          text: 'exceptional.deposit.uc.fund.info.modal.validate',
          role: 'close',
          tracking: 'exceptional.deposit.uc.fund.info.modal.validate',
        },
      ],
    });
  }

  protected goToNextStep(): void {
    if (!this.isComplete()) return;
    const { contractNumber, deposit, facade } = this.step;
    const shares = this.shares();
    // Pairs each fund with its unrounded share by position.
    const funds = this.funds().map((fund, at) => ({ ...fund, pourcentageRepartition: shares[at] }));
    // Used twice: as a test, where a share that rounds to 0 is falsy, and below as the value to
    // store.
    const sent = (fund: DepositFundAllocation) => sentShare(deposit.montantBrut, fund.pourcentageRepartition);
    // Leaves out shares that round to 0 %. If all do, the first fund with a share gets everything.
    const chosen = funds.some(sent) ? funds.filter(sent) : funds.filter(({ pourcentageRepartition }) => pourcentageRepartition).slice(0, 1);
    // Built from real-estate funds, then the chosen funds, then the lines that aren't in others,
    // such as the euro fund. The last filter compares object references, not fund numbers, so it
    // needs the same objects in both lists.
    const repartitionFonds = [
      ...this.others.filter(isFundImmo),
      ...spread(this.share, chosen).map((fund) => ({ ...fund, pourcentageRepartition: sent(fund) })),
      ...deposit.repartitionFonds.filter((fund) => !this.others.includes(fund)),
    ];
    // The split must be in the store before the next page opens.
    facade.updateCurrentDeposit$({ ...deposit, repartitionFonds }, contractNumber);
    facade.navigateToStep3$(contractNumber);
  }

  /** Returns the funds' percentages of the whole deposit. They aren't rounded, so that they add up. */
  private shares(): number[] {
    // The customer splits the share, not the deposit: 50 typed with a share of 40 makes 20 % of
    // the deposit, or 200 € of 1000 €.
    return this.percentages().map((percentage) => plainNumber((percentage * this.share) / 100));
  }

  /**
   * Creates an empty control for each fund before the funds signal changes, because rows reads the
   * control of each listed fund.
   */
  private add(funds: DepositFundAllocation[]): void {
    const validators = [minValue(PERCENTAGE_MIN), maxValue(PERCENTAGE_MAX)];
    for (const { numeroFonds } of funds) {
      this.form.addControl(String(numeroFonds), new FormControl('', { nonNullable: true, validators }));
    }
    this.funds.update((held) => [...held, ...funds]);
  }
}
