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

/** Stands for an empty line in an explanation. */
const EMPTY_LINE = 'texte.vide';

/** Shows the guarantees of a vehicle or a home. */
@Component({
  selector: 'ecl-guaranty',
  imports: [AccordionGroupDirective, GuaranteeRowsComponent],
  template: `<ecl-guarantee-rows eclAccordionGroup [rows]="rows()" />`,
})
export class GuarantyComponent {
  private readonly store = inject(Store);
  private readonly text = translator();

  /** "auto-moto" for a vehicle, or the type of a home contract: "HABITATION", "DOMICILE", "CASAVEL". */
  readonly contractType = input.required<string>();
  readonly detail = input.required<ContractDetail>();
  readonly vehicle = input<TypedVehicle>();
  /** Product family of a home contract, used to find the online forms that change its guarantees. */
  readonly productFamily = input<string>();
  /** Whether the contract has ended, so that none of its guarantees is in force. */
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
      // Needed because the explanation still says what the guarantee covers.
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

  /** Returns the link to the online form that changes the guarantee, or else to the contact page. */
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
