/*
 * Turns the guarantees in the contract's detail into rows grouped under two headings, premises
 * first and activity second. The rules siteGuarantees and activityGuarantees choose and group the
 * guarantees; `parts` translates the group titles and rowOf makes each guarantee a row. The state
 * box follows the loading status of the route and calls its `load` for a retry. One accordion
 * group surrounds both parts, so their rows share it.
 */
import { Component, computed, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Store } from '@ngxs/store';
import { translator } from 'app/core/i18n/translator';
import { NavigateContactPage } from 'app/home/state/help-navigation.actions';
import { AccordionGroupDirective } from 'app/shell/blocks/accordion/accordion.directives';
import { StateBoxComponent } from 'app/shell/blocks/state-box/state-box.component';
import { GoodsProGuarantee, GuaranteeGroup, activityGuarantees, siteGuarantees } from '../../rules/goods-pro-guarantees';
import { getIconByKey } from '../../rules/guarantee-icons';
import { contractDetailsFromRoute } from '../../state/contract-from-route';
import { GoodsProContractPageGetContractDetails } from '../../state/contract.actions';
import { GuaranteeRow, GuaranteeRowsComponent } from '../../widgets/guarantees/guarantee-rows.component';

/** Stands for an empty line in an explanation. */
const EMPTY_LINE = 'texte.vide';

/** Shows the guarantees of each of the company's premises, then those of the business itself. Only one guarantee is open at a time. */
@Component({
  selector: 'ecl-goods-pro-guarantees-section',
  imports: [AccordionGroupDirective, GuaranteeRowsComponent, StateBoxComponent, TranslatePipe],
  styleUrl: './goods-pro-guarantees.section.scss',
  template: `
    <ecl-state-box [status]="route.status()" retryText="app.error.retry" (retry)="route.load()">
      <div eclAccordionGroup>
        @for (part of parts(); track part.title) {
          <h2>{{ part.title | translate }}</h2>
          @if (part.note) {
            <p>{{ part.note }}</p>
          }
          @for (group of part.groups; track $index) {
            <h3>{{ group.title }}</h3>
            <ecl-guarantee-rows [rows]="group.rows" />
          }
        }
      </div>
    </ecl-state-box>
  `,
})
export class GoodsProGuaranteesSectionComponent {
  private readonly store = inject(Store);
  private readonly text = translator();

  protected readonly route = contractDetailsFromRoute(GoodsProContractPageGetContractDetails);
  /**
   * Empty until the detail is there, then two parts. The part titles stay keys, which the template
   * translates and also uses to track the parts, so they must differ from each other.
   */
  protected readonly parts = computed(() => {
    const detail = this.route.detail();
    if (!detail) return [];
    // Because rowOf reads the contract signal while this runs, `parts` is also recomputed when the
    // contract changes, not just when the detail does.
    const rowsOf = ({ title, guarantees }: GuaranteeGroup) => ({ title: this.text(title), rows: guarantees.map((one) => this.rowOf(one)) });
    return [
      { title: 'contract.mrc.mySites.label', groups: siteGuarantees(detail, this.text).map(rowsOf) },
      {
        title: 'contract.mrc.myActivity.label',
        note: detail.monActivite?.activitePrincipale,
        groups: activityGuarantees(detail, this.text).map(rowsOf),
      },
    ];
  });

  /**
   * An `extra` guarantee gets neither an icon nor the contact link. The icon is looked up by the
   * untranslated label, so it does not depend on the language.
   */
  private rowOf({ label, isActive, tooltip, value, extra }: GoodsProGuarantee): GuaranteeRow {
    // Used both as the visible title and as the name sent to analytics.
    const title = this.text(label);
    // Without a tooltip marked as displayed, the heading, paragraphs and amounts all stay empty,
    // even if the guarantee has a value. With one, the labels ['a', 'texte.vide', 'b'] give three
    // paragraphs, of which the middle one is empty.
    const isExplained = !!tooltip?.displayed;
    // The state of the contract overrides that of the guarantee: if `actif` is false, a guarantee
    // with `isActive` true is still shown as inactive, with the warning.
    const isEnded = !this.route.contract()?.actif;
    return {
      title,
      icon: extra ? undefined : getIconByKey(label),
      isActive: isActive && !isEnded,
      warning: isEnded ? 'contract.guarantee.ended' : undefined,
      heading: isExplained ? this.text(tooltip.title ?? '') : '',
      paragraphs: isExplained ? (tooltip.labels ?? []).map((line) => (line === EMPTY_LINE ? '' : this.text(line))) : [],
      amounts: isExplained && value ? [value] : [],
      help: extra
        ? undefined
        : {
            label: 'mrc.page.guarantees.contact',
            icon: 'g01-ask-question',
            open: () => this.store.dispatch(new NavigateContactPage(true)),
          },
      trackParams: { guarantee_name: title },
    };
  }
}
