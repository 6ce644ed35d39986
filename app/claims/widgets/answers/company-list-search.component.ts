import { Component, computed, inject, signal } from '@angular/core';
import { Store } from '@ngxs/store';
import type { InsuranceCompany } from 'app/claims/api/claim-records';
import { insurerName, joinParts } from 'app/claims/rules/joined-texts';
import { GetInsuranceCompanyList } from 'app/claims/state/claims.actions';
import { ClaimsState } from 'app/claims/state/claims.state';
import type { FormField } from 'app/shell/blocks/form-fields/form-field';
import { FormFieldComponent } from 'app/shell/blocks/form-fields/form-field.component';
import { AnswerControl } from './asked-question';

const answerOf = ({ Acamciec, Gtaciec, Acamnoml }: InsuranceCompany) => joinParts([Acamciec, Gtaciec, Acamnoml]);

/** The insurer of somebody else, chosen by its name. */
@Component({
  selector: 'ecl-company-list-search',
  imports: [FormFieldComponent],
  template: `<ecl-form-field [field]="search()" />`,
})
export class CompanyListSearchComponent extends AnswerControl {
  private readonly store = inject(Store);
  private readonly all = this.store.selectSignal(ClaimsState.getCompanyList);
  /** Since a company was chosen last. */
  private readonly typed = signal<string | undefined>(undefined);
  private isLoading = false;

  /** The field holds the whole answer: it is sent as it is, whether the list has come or not. */
  private readonly name = computed(() => insurerName(String(this.asked().value() ?? '')) ?? '');
  private readonly companies = computed(() => {
    const start = this.typed()?.trim().toLowerCase();
    const names = this.all().map(({ Acamnoml = '' }) => Acamnoml);
    return start ? names.filter((name) => name.toLowerCase().startsWith(start)) : [];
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
    this.load();
  }

  private filter(text: string): void {
    // The choice is told as well.
    if (text && text === this.name()) return;
    this.typed.set(text);
    // What is typed over a chosen name is no answer, and what is only searched for leaves the question as it was.
    if (this.name() || this.asked().problem) this.asked().answer('', {}, text && 'company');
    if (!this.all().length) this.load();
  }

  private choose(name: string): void {
    const company = this.all().find(({ Acamnoml }) => Acamnoml === name);
    if (!company) return;
    this.typed.set(undefined);
    this.asked().answer(answerOf(company), {});
  }

  private load(): void {
    if (this.isLoading) return;
    this.isLoading = true;
    const end = () => (this.isLoading = false);
    this.store.dispatch(new GetInsuranceCompanyList()).subscribe({ complete: end, error: end });
  }
}
