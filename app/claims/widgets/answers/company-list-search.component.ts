import { Component, computed, inject, signal } from '@angular/core';
import { Store } from '@ngxs/store';
import type { InsuranceCompany } from 'app/claims/api/claim-records';
import { insurerName, joinParts } from 'app/claims/rules/joined-texts';
import { GetInsuranceCompanyList } from 'app/claims/state/claims.actions';
import { ClaimsState } from 'app/claims/state/claims.state';
import { getAddressNormalized } from 'app/core/formats/string-utils';
import type { FormField } from 'app/shell/blocks/form-fields/form-field';
import { FormFieldComponent } from 'app/shell/blocks/form-fields/form-field.component';
import { AnswerControl } from './asked-question';

/** Returns a name as it is compared: phones add accents by themselves, which the names in the list may lack. */
const comparable = (name?: string): string => getAddressNormalized(name).trim();

const answerOf = ({ Acamciec, Gtaciec, Acamnoml }: InsuranceCompany) => joinParts([Acamciec, Gtaciec, Acamnoml]);

/** Field for the insurer of another person involved in the claim, searched by name. */
@Component({
  selector: 'ecl-company-list-search',
  imports: [FormFieldComponent],
  template: `<ecl-form-field [field]="search()" />`,
})
export class CompanyListSearchComponent extends AnswerControl {
  private readonly store = inject(Store);
  private readonly all = this.store.selectSignal(ClaimsState.getCompanyList);
  private readonly status = this.store.selectSignal(ClaimsState.companyListStatus);
  /** Text typed since a company was last chosen. */
  private readonly typed = signal<string | undefined>(undefined);

  /** The chosen company's name. It is read from the answer, so that it's shown even before the list has loaded. */
  private readonly name = computed(() => insurerName(String(this.asked().value() ?? '')) ?? '');
  private readonly companies = computed(() => {
    const start = comparable(this.typed());
    const names = this.all().map(({ Acamnoml = '' }) => Acamnoml);
    return start ? names.filter((name) => comparable(name).startsWith(start)) : [];
  });
  protected readonly search = computed((): FormField => ({
    ...this.field(),
    search: {
      text: this.typed() ?? this.name(),
      suggestions: this.companies(),
      type: (text) => this.filter(text),
      choose: (name) => this.choose(name),
    },
  }));

  constructor() {
    super();
    this.store.dispatch(new GetInsuranceCompanyList());
  }

  private filter(text: string): void {
    // The field also reports the name of a chosen company as typed text.
    if (text && text === this.name()) return;
    this.typed.set(text);
    // If the customer changes a chosen name, the answer is deleted, and any text left is an error. If no name was chosen before, the
    // question just stays unanswered.
    if (this.name() || this.asked().problem) this.asked().answer('', {}, text && 'company');
    if (!this.all().length && this.status() !== 'loading') this.store.dispatch(new GetInsuranceCompanyList());
  }

  private choose(name: string): void {
    const company = this.all().find(({ Acamnoml }) => Acamnoml === name);
    if (!company) return;
    this.typed.set(undefined);
    this.asked().answer(answerOf(company), {});
  }
}
