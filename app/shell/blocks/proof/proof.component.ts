import { Component, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { CalendarDate } from 'app/core/formats/calendar-date';

/** What makes the end of a request a proof, on paper too: its contract, if it is about one, and its day. */
@Component({
  selector: 'ecl-proof',
  imports: [TranslatePipe],
  styles: `
    :host {
      display: block;
      margin-top: 0.8rem;
      color: var(--color-grey-800);
      font-size: var(--typescale-medium-description-font-size);
      line-height: var(--typescale-medium-description-line-height);
    }
  `,
  template: `
    @if (contract(); as contract) {
      <p>{{ 'app.proof.contract' | translate: { name: contract.libelle1Contrat ?? '', number: contract.numero } }}</p>
    }
    <p>{{ 'app.proof.date' | translate: { date } }}</p>
  `,
})
export class ProofComponent {
  readonly contract = input<{ libelle1Contrat?: string; numero: string }>();

  protected readonly date = CalendarDate.today().format('DD MMMM YYYY');
}
