/*
 * Fixed French text, written in the template instead of being looked up by translation keys; only
 * the mail address, the postal address and the link come from `PUBLIC_PAGES`. The component has no
 * inputs and no state of its own. `HealthRequestPage` sets the class as the `notice` of the
 * `documents` step, for reimbursements and quotations alike, so the wording has to suit both.
 */
import { Component } from '@angular/core';
import { PUBLIC_PAGES } from 'app/shell/page-layout/public-pages';

/** Tells the customer how the health data in a request are used. */
@Component({
  selector: 'ecl-health-data-protection-clause',
  styles: `
    :host {
      display: grid;
      gap: 0.8rem;
      margin-top: 2.4rem;
      color: var(--color-grey-800);
      font-size: 1.4rem;
      line-height: 2rem;
    }
  `,
  template: `
    <h2>Protection des données personnelles</h2>
    <p>Les données que vous nous confiez sont recueillies par Orvantis Vie, responsable de leur traitement.</p>
    <p>Elles servent à traiter votre demande de prise en charge.</p>
    <p>
      Elles peuvent aussi servir au recouvrement, à l'exercice des recours, à la gestion des réclamations et des contentieux, à l'évaluation
      et au suivi des risques, ainsi qu'à des études statistiques et actuarielles. Leur traitement repose sur votre consentement.
    </p>
    <p><strong>En fournissant ces données, vous acceptez leur traitement.</strong></p>
    <p>Vous pouvez retirer votre consentement à tout moment pour l'avenir.</p>
    <p>
      Vous pouvez exercer vos droits, après avoir justifié de votre identité, en écrivant à
      <a [href]="'mailto:' + pages.dataProtectionMail">{{ pages.dataProtectionMail }}</a> ou à {{ pages.dataProtectionAddress }}.
    </p>
    <p>L'exercice de certains de ces droits peut rendre impossible l'exécution de votre contrat.</p>
    <p>
      Pour en savoir plus, consultez votre contrat et la page
      <a target="_blank" rel="noopener noreferrer" [href]="pages.personalData">Information sur la protection des données personnelles</a>.
    </p>
  `,
})
export class HealthDataProtectionClauseComponent {
  /**
   * A template can read members of its class but not the imports of the module, so the constant
   * needs this field.
   */
  protected readonly pages = PUBLIC_PAGES;
}
