/*
 * Holds the data protection text directly in the template, in French, while the labels that open
 * and close the notice are given as keys. The first paragraph is the plain content of the notice;
 * the paragraphs after it carry the more attribute, so a new paragraph needs it too if it belongs
 * with them. The component has no inputs and keeps no state of its own.
 */
import { Component } from '@angular/core';
import { NoticeComponent } from 'app/shell/notice/notice.component';
import { PUBLIC_PAGES } from 'app/shell/page-layout/public-pages';

/** Explains how the data given with a claim are used. */
@Component({
  selector: 'ecl-data-protection-clause',
  imports: [NoticeComponent],
  styleUrl: './data-protection-clause.component.scss',
  template: `
    <ecl-notice heading="Protection de vos données personnelles" moreLabel="claims.detail.readmore" lessLabel="legal.showLess">
      <p>
        Le traitement de vos données a pour finalité l'exécution du contrat ou des mesures précontractuelles, pour lesquelles il est
        nécessaire, y compris le profilage, dans votre espace client Orvantis. Il sert aussi au respect des obligations réglementaires et à
        la lutte contre la fraude.
      </p>
      <p more>Le responsable de traitement étant&nbsp;:</p>
      <p more>
        Orvantis Vie pour l'épargne patrimoniale, l'assurance collective, la retraite, la prévoyance, la santé individuelle et les
        obsèques&nbsp;;
      </p>
      <p more>
        Orvantis Iard pour l'assurance automobile, l'habitation, la navigation de plaisance, la responsabilité civile et l'assurance des
        professionnels.
      </p>
      <p more>
        Conformément à la réglementation, vous pouvez connaître les informations que nous détenons sur vous et, si besoin, les faire
        corriger, les faire effacer ou en faire limiter l'usage, notamment lorsqu'elles ne sont plus nécessaires. Vous pouvez recevoir dans
        un format structuré les données que vous nous avez fournies, et vous opposer à l'utilisation de vos données personnelles, notamment
        à des fins de prospection commerciale. Il suffit d'en faire la demande, avec un justificatif d'identité, à
        <a [href]="'mailto:' + pages.dataProtectionMail">{{ pages.dataProtectionMail }}</a> ou à {{ pages.dataProtectionAddress }}.
      </p>
      <p more>
        Pour plus d'informations, nous vous invitons à consulter la page&nbsp;:
        <a target="_blank" rel="noopener noreferrer" [href]="pages.personalData">Information sur la protection des données personnelles.</a>
      </p>
    </ecl-notice>
  `,
})
export class ClaimsDataProtectionClauseComponent {
  /**
   * The template can't read an imported constant directly, hence this member. The e-mail address
   * is used twice, in the mailto: link and as the visible text, so both follow one value. The
   * postal address and the link to the page on personal data come from the same constant.
   */
  protected readonly pages = PUBLIC_PAGES;
}
