/*
 * Computes the final amounts of the deposit once, when the page opens, and shows them in one
 * section per kind of fund. The field initialisers depend on each other: the fund lists feed the
 * summary, which feeds the sections, and the consents feed the form. Going on needs a valid form
 * and at least one share that can be sent; excluded funds are shown but dropped from the deposit.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, inject } from '@angular/core';
import { FormControl, FormGroup, ReactiveFormsModule, Validators } from '@angular/forms';
import { Store } from '@ngxs/store';
import { shortNumber } from 'app/core/formats/amounts';
import { ShowStickyBox } from 'app/core/feedback/sticky-box.actions';
import { translator } from 'app/core/i18n/translator';
import { OutsideService } from 'app/core/platform/outside.service';
import { DesignSystemModule } from 'app/design-system/design-system.module';
import { buildListItemWithUrl } from 'app/design-system/list-item-helper';
import type { DepositFundAllocation } from 'app/individual-retirement/api/deposit-records';
import { shareOf, summaryOf } from 'app/individual-retirement/rules/deposit-split';
import { SCREEN_IMPORTS } from 'app/shell/screen-imports';
import { DebitedAccountComponent } from '../debited-account.component';
import { depositStep } from '../deposit-step';

/**
 * Only the value true passes, so an unticked box keeps the form invalid.
 */
const isTicked = Validators.requiredTrue;

/** Shows the deposit as it will be sent, with the statements to which the customer must agree. */
@Component({
  selector: 'ecl-exceptional-deposit-step4',
  imports: [DebitedAccountComponent, DesignSystemModule, ReactiveFormsModule, SCREEN_IMPORTS],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styleUrl: './summary.page.scss',
  templateUrl: './summary.page.html',
})
export class ExceptionalDepositStep4Page {
  private readonly store = inject(Store);
  private readonly text = translator();
  private readonly step = depositStep('etape_4_recapitulatif');
  protected readonly outside = inject(OutsideService);

  private readonly funds = this.step.facade.repartitionFondsUc();
  /**
   * Compares object references, so what isn't among the other funds counts as a euro line.
   */
  private readonly euros = this.step.deposit.repartitionFonds.filter((fund) => !this.funds.includes(fund));
  /**
   * Adds amounts and marks excluded funds. With 1000 € on funds of 20, 20 and 10 %, an excluded
   * one of 10 % and 40 % in euros, the amounts are 233.33, 233.34, 133.33, 0 and 400.
   */
  private readonly summary = summaryOf(this.step.deposit.montantBrut, this.funds, this.euros);

  /**
   * Must come after summary, funds and euros, which describe() reads at once.
   */
  protected readonly sections = this.describe();
  /**
   * The no-break space keeps the amount and the euro sign on one line.
   */
  protected readonly total = `${shortNumber(this.step.deposit.montantBrut)}\u00a0€`;

  /**
   * Without such funds there is nothing to tick: the form has no controls, which Angular treats as
   * valid.
   */
  protected readonly consents = this.step.facade.hasFundUC()
    ? [this.consent('received', 'optin1'), this.consent('informed', 'optin2')]
    : [];
  /**
   * Each control is stored under the name of its consent.
   */
  protected readonly form = new FormGroup(Object.fromEntries(this.consents.map(({ name, control }) => [name, control])));

  protected goToNextStep(): void {
    if (this.form.invalid) return;
    const { contractNumber, deposit, facade } = this.step;
    // Excluded funds stay visible in the sections but aren't sent.
    const open = this.summary.funds.filter(({ exclusion }) => !exclusion);
    const repartitionFonds = [...this.summary.euros, ...open];
    // The share of excluded funds must go to other funds, but not to the euro fund. If there are none, the deposit can't be sent.
    const hasNoFund = shareOf(this.funds) > 0 && !open.length;
    // With 40 % in an excluded fund and 60 % in euros, no open fund can take the 40 %, so the
    // disclaimer is shown. The second test stops a split whose shares add up to 0.
    if (hasNoFund || !shareOf(repartitionFonds)) {
      const reason = hasNoFund ? 'disclaimer' : 'unknown_split';
      this.store.dispatch(new ShowStickyBox({ text: `individual.retirement.step3.${reason}` }));
      return;
    }
    // Replaces the split with the recomputed shares before navigating.
    facade.updateCurrentDeposit$({ ...deposit, repartitionFonds }, contractNumber, true);
    facade.navigateToStep4$(contractNumber);
  }

  /**
   * Returns the sections of the summary, for the euro fund and for the other funds, if they have a share. The share of a section includes
   * its excluded funds.
   */
  private describe() {
    // Section shares come from the lists before exclusion, the lines from the summary. In the
    // example above, the second section shows 60 %.
    const { euros, funds } = this.summary;
    return [
      { title: 'individual.retirement.step3.euros_found', share: shareOf(this.euros), lines: euros },
      { title: 'individual.retirement.step3.count_unit', share: shareOf(this.funds), lines: funds },
    ]
      .filter(({ share }) => share)
      .map(({ title, share, lines }) => ({ title, share: `${shortNumber(share)}%`, lines: lines.map((line) => this.line(line)) }));
  }

  /**
   * A missing amount or percentage is shown as 0.
   */
  private line({ codeISINFonds: isin, exclusion, montantInvesti = 0, nomFonds: name, pourcentageRepartition = 0 }: DepositFundAllocation) {
    const value = shortNumber(montantInvesti);
    const amount = this.text('individual.retirement.step3.amount_invested', { value });
    return { name, isin, isExcluded: !!exclusion, share: `${shortNumber(pourcentageRepartition)}%`, amount };
  }

  /**
   * The box starts unticked. The name serves both as the form key and as the end of the
   * translation key.
   */
  private consent(name: 'received' | 'informed', event: string) {
    const text = this.text(`individual.retirement.step3.checkbox.${name}`);
    return {
      name,
      control: new FormControl(false, { nonNullable: true, validators: [isTicked] }),
      text: [buildListItemWithUrl(text, '', false)],
      tracking: `exceptional-deposit.step4.${event}.check`,
    };
  }
}
