import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Store } from '@ngxs/store';
import type { InsuranceCompany } from 'app/claims/api/claim-records';
import { insurerName, joinParts } from 'app/claims/rules/joined-texts';
import { GetInsuranceCompanyList } from 'app/claims/state/claims.actions';
import { ClaimsState } from 'app/claims/state/claims.state';
import { TrackEventFocusDirective } from 'app/core/tracking/track-event.directives';
import { AnswerControl } from './asked-question';

const answerOf = ({ Acamciec, Gtaciec, Acamnoml }: InsuranceCompany) => joinParts([Acamciec, Gtaciec, Acamnoml]);

/** The insurer of somebody else, chosen by its name. */
@Component({
  selector: 'ecl-company-list-search',
  imports: [TrackEventFocusDirective, TranslatePipe],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styleUrl: './search-answer.scss',
  template: `
    <p class="label">{{ words().libelle }} {{ mark() }}</p>
    <lx-search-bar
      eclTrackEventFocus="claims.declare.focus"
      [trackParams]="trackParams()"
      [iconLeftActive]="true"
      [skipAutomaticFiltering]="true"
      [text]="'claims.insurance.company.placeholder' | translate"
      [productsName]="companies()"
      [ngModelVar]="name()"
      (textUpdate)="filter($any($event.detail).value)"
      (filtersIn)="choose($event.detail)"
      (clearSearch)="asked().control.setValue('')"
    />
  `,
})
export class CompanyListSearchComponent extends AnswerControl {
  private readonly store = inject(Store);
  private readonly all = this.store.selectSignal(ClaimsState.getCompanyList);
  private readonly typed = signal('');
  private isLoading = false;

  /** The field holds the whole answer: it is sent as it is, whether the list has come or not. */
  protected readonly name = computed(() => insurerName(String(this.asked().value() ?? '')) ?? '');
  protected readonly companies = computed(() => {
    const start = this.typed().toLowerCase();
    const names = this.all().map(({ Acamnoml = '' }) => Acamnoml);
    return start ? names.filter((name) => name.toLowerCase().startsWith(start)) : [];
  });

  constructor() {
    super();
    this.load();
  }

  protected filter(text: string): void {
    if (text !== this.name()) this.typed.set(text);
    if (!this.all().length) this.load();
  }

  protected choose(name: string): void {
    const company = this.all().find(({ Acamnoml }) => Acamnoml === name);
    if (company) this.asked().control.setValue(answerOf(company));
  }

  private load(): void {
    if (this.isLoading) return;
    this.isLoading = true;
    const end = () => (this.isLoading = false);
    this.store.dispatch(new GetInsuranceCompanyList()).subscribe({ complete: end, error: end });
  }
}
