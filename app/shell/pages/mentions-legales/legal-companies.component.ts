/*
 * Goes through the same list of companies three times, for their details, their directors and
 * their names as publishers, so the three sections can't disagree. Both legal texts import it.
 */
import { Component, input } from '@angular/core';
import { COMPANIES, SUPERVISOR } from './companies';

/** The publishers: the insurer's companies, their supervisor and their directors. */
@Component({
  selector: 'ecl-legal-companies',
  styleUrl: './legal-content.scss',
  template: `
    @if (showContactTitle()) {
      <h3>Coordonnées</h3>
    }
    @for (company of companies; track company.name) {
      <p>
        <strong>{{ company.name }}</strong>
        @for (line of company.lines; track line) {
          <br />{{ line }}
        }
      </p>
    }
    <p>{{ supervisor }}</p>
    <h3>Directeurs de la publication</h3>
    <p>
      @for (company of companies; track company.name) {
        {{ company.director }}<br />
      }
    </p>
    <h3>Éditeurs</h3>
    <p>
      @for (company of companies; track company.name) {
        {{ company.name }}<br />
      }
    </p>
  `,
})
export class LegalCompaniesComponent {
  /**
   * Off by default; a text that wants the heading above the company details has to ask for it.
   */
  readonly showContactTitle = input(false);

  protected readonly companies = COMPANIES;
  protected readonly supervisor = SUPERVISOR;
}
