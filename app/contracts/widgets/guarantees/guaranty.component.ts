import { Component, computed, inject, input } from '@angular/core';
import { Store } from '@ngxs/store';
import { translator } from 'app/core/i18n/translator';
import { NavigateContactPage } from 'app/home/state/help-navigation.actions';
import { openForm } from 'app/online-forms/rules/open-form';
import { AccordionGroupDirective } from 'app/shell/blocks/accordion/accordion.directives';
import type { ContractDetail } from '../../api/contract-detail-records';
import { HOME_CONTRACT_KIND_CASAVEL } from '../../rules/contract-codes';
import type { TypedVehicle } from '../../rules/contract-helper';
import { getFormByKey, getIconByKey } from '../../rules/guarantee-icons';
import { ListedGuarantee, excessText, guaranteesOf, homeValueText, vehicleValueText } from '../../rules/guarantees';
import { GuaranteeRow, GuaranteeRowsComponent } from './guarantee-rows.component';

/** A line of an explanation that stays empty. */
const EMPTY_LINE = 'texte.vide';

/** The guarantees of a vehicle or of a home. */
@Component({
  selector: 'ecl-guaranty',
  imports: [AccordionGroupDirective, GuaranteeRowsComponent],
  template: `<ecl-guarantee-rows eclAccordionGroup [rows]="rows()" />`,
})
export class GuarantyComponent {
  private readonly store = inject(Store);
  private readonly text = translator();

  /** "auto-moto" for a vehicle; the kind of a home contract: "HABITATION", "DOMICILE", "CASAVEL". */
  readonly contractType = input.required<string>();
  readonly detail = input.required<ContractDetail>();
  readonly vehicle = input<TypedVehicle>();
  /** Of a home contract: the online requests of this family change its guarantees. */
  readonly productFamily = input<string>();
  /** The contract has ended: none of its guarantees is in force. */
  readonly isEnded = input(false);

  protected readonly rows = computed(() =>
    guaranteesOf(this.contractType(), this.detail(), this.vehicle(), this.text).map((guarantee) => this.rowOf(guarantee)),
  );

  private rowOf(guarantee: ListedGuarantee): GuaranteeRow {
    const { libelle = '', tooltip, infoBulle } = guarantee;
    const isCasavel = this.contractType() === HOME_CONTRACT_KIND_CASAVEL;
    const isExplained = !isCasavel && !!tooltip?.displayed;
    const title = this.text(libelle) || '-';
    return {
      title,
      icon: getIconByKey(libelle),
      isActive: guarantee.isActive && !this.isEnded(),
      // The explanation tells what the guarantee covers.
      warning: this.isEnded() ? 'contract.guarantee.ended' : undefined,
      heading: isExplained ? this.text(tooltip.title ?? '') : '',
      paragraphs: isExplained ? (tooltip.labels ?? []).map((label) => (label === EMPTY_LINE ? '' : this.text(label))) : [],
      markup: isCasavel && infoBulle?.code ? this.text(infoBulle.code) : '',
      amounts: this.amountsOf(guarantee).filter(Boolean),
      help: guarantee.extra ? undefined : this.helpFor(libelle),
      trackParams: { garanty_name: title },
    };
  }

  private amountsOf(guarantee: ListedGuarantee): string[] {
    const vehicle = this.vehicle();
    return vehicle
      ? [vehicleValueText(guarantee, vehicle.type, this.text), excessText(guarantee.franchise, vehicle.type, this.text)]
      : [homeValueText(guarantee, this.contractType(), this.text)];
  }

  /** The online request that changes the guarantee, else the customer's contacts. */
  private helpFor(libelle: string): GuaranteeRow['help'] {
    const form = getFormByKey(libelle);
    if (!form)
      return {
        label: 'mrh.page.garanties.contact',
        icon: 'g01-ask-question',
        open: () => this.store.dispatch(new NavigateContactPage(true)),
      };
    const { numero } = this.detail().informationGenerale.contract;
    return { label: form, open: () => this.store.dispatch(openForm(this.productFamily(), this.text(form), numero)) };
  }
}
