/*
 * Fills the collapsible `ecl-notice` with a fixed French text and keeps no state of its own:
 * whether it is open is held by the notice. The first paragraph is always visible, while those
 * marked `more` are projected only when it is open. The attribute must stay on direct children of
 * `ecl-notice`, as Angular's content selection doesn't look deeper. The heading is shown as it is,
 * but the two labels are translation keys. The stylesheet is shared with the footer's notice, so a
 * change there affects both.
 */
import { Component } from '@angular/core';
import { NoticeComponent } from '../notice/notice.component';
import { PUBLIC_PAGES } from './public-pages';

/** The notice on data protection under a form that asks for contact details. */
@Component({
  selector: 'ecl-data-legals',
  imports: [NoticeComponent],
  styleUrl: './data-legals.component.scss',
  host: { class: 'boxed' },
  template: `
    <ecl-notice [heading]="'Protection des données personnelles'" moreLabel="claims.detail.readmore" lessLabel="legal.showLess">
      <p>
        Les données que vous renseignez sont traitées par Orvantis Vie et Orvantis Iard, responsables du traitement selon le contrat que
        vous avez souscrit.
      </p>
      <p more>
        Avec votre accord, elles servent à vous proposer des offres commerciales et à établir votre profil pour les adapter à vos besoins.
        Elles servent aussi à préparer, à votre demande, la conclusion d'un contrat.
      </p>
      <p more>
        Elles servent aussi, au titre de l'intérêt légitime d'Orvantis, à lutter contre la fraude et à établir des statistiques, et, au
        titre de ses obligations légales, à lutter contre le blanchiment d'argent et le financement du terrorisme.
      </p>
      <p more>
        <strong
          >Pour en savoir plus, consultez notre
          <a target="_blank" rel="noopener noreferrer" [href]="pages.personalData">page sur les données personnelles</a>.</strong
        >
      </p>
      <p more>
        Vous pouvez accéder à vos données, les rectifier, les effacer, en limiter le traitement, vous y opposer ou en demander la
        portabilité, en écrivant à <a [href]="'mailto:' + pages.dataProtectionMail">{{ pages.dataProtectionMail }}</a> ou à
        {{ pages.dataProtectionAddress }}. Vous pouvez aussi adresser une réclamation à la Commission nationale de l'informatique et des
        libertés (CNIL).
      </p>
    </ecl-notice>
  `,
})
export class DataLegalsComponent {
  /**
   * Templates can't read imported constants, so the class exposes this one. The mail address
   * serves as both link target and visible text, which keeps the two the same.
   */
  protected readonly pages = PUBLIC_PAGES;
}
