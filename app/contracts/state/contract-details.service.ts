import { Injectable } from '@angular/core';
import { euroText, twoDecimals } from 'app/core/formats/amounts';
import { CalendarDate, getCurrentYearDueDate } from 'app/core/formats/calendar-date';
import { phoneLink } from 'app/core/formats/string-utils';
import { textOr, translator } from 'app/core/i18n/translator';
import type { Annuity, Contract } from 'app/customer/api/customer-records';
import { TextRun, buildListItemWithUrl } from 'app/design-system/list-item-helper';
import type { ContractGuarantee, ContractSummary } from '../api/contract-detail-records';
import { MONTHLY_PERIODICITIES } from '../rules/contract-codes';
import { familyOf, isIRDContractMigratedToFUE } from '../rules/contract-helper';
import { ManageItem, formItem } from '../rules/manage-item';
import { AUTO_AND_HABITATION_FAMILIES, ProductFamily, RETIREMENT_FAMILY, SAVINGS_FAMILIES } from '../rules/product-family';

const DIRECT_DEBITS = ['PRELEVEMENT', 'PRELEVEMENT_SIEGE', 'PRELEVEMENT_AGENT', 'PRELEVEMENT_AUTOMATIQUE', 'PRELEVEMENT_O'];
const DEBIT_TEXTS: Partial<Record<string, string>> = {
  ANNUEL: 'annual',
  ANNUEL_A: 'annual',
  TRIMESTRIEL: 'trimestriel',
  TRIMESTRIEL_T: 'trimestriel',
  QUADRIMESTRIEL: 'quarterly',
  SEMESTRIEL: 'binannual',
  SEMESTRIEL_S: 'binannual',
};

/** Phone assistance by family: the ends of the translation keys for the title, the number and the sentence before it. */
const ASSISTANCE: Partial<Record<string, { title?: string; phone: string; sentence?: string }>> = {
  'protection-juridique': { title: 'title.juridique', phone: 'JURIDIQUE_PHONE', sentence: 'contact.text' },
  'protection-juridique-pro': { title: 'title.juridique', phone: 'JURIDIQUE_PRO_PHONE', sentence: 'contact.withoutHolidays.text' },
  dependance: { phone: 'DEPENDANCE_PHONE' },
  'accidents-vie': { phone: 'ACCIDENT_PHONE' },
  'protection-numerique': { phone: 'GPN_PHONE', sentence: 'contact.gpn.text' },
};

/** Returns texts and links that several contract pages share. */
@Injectable({ providedIn: 'root' })
export class ContractDetailsService {
  private readonly text = translator();

  /** Returns the text for the payment method, or "-" if it's unknown. */
  getPaymentMethodLabel({ periodicite = '', jourPrelevement }: Contract, method: string | undefined): string {
    if (!method) return '-';
    if (!DIRECT_DEBITS.includes(method)) return textOr(this.text, `contract.payment.${method}`, '-');
    if (!MONTHLY_PERIODICITIES.includes(periodicite)) return this.text(`contract.payment.debit.${DEBIT_TEXTS[periodicite] ?? 'unique'}`);
    return jourPrelevement
      ? this.text('contract.payment.debit.auto.monthly', { dayOfMonth: jourPrelevement })
      : this.text('contract.payment.debit.auto');
  }

  /** Returns the monthly part of a yearly premium: "20,29 € /mois". */
  monthlyAmount(yearly: number): string {
    return `${twoDecimals(yearly / 12)}\u00a0${this.text('contract.payment.perMonth')}`;
  }

  /** Returns the yearly due date, such as "01 juillet", or "-" if there is none. */
  getDueDate(contract: Contract, summary?: ContractSummary): string {
    const family = familyOf(contract);
    const { dateEcheancePrincipale } = contract;
    if (AUTO_AND_HABITATION_FAMILIES.includes(family) && dateEcheancePrincipale) return getCurrentYearDueDate(dateEcheancePrincipale);
    return [...SAVINGS_FAMILIES, ...RETIREMENT_FAMILY].includes(family) ? '-' : getCurrentYearDueDate(summary?.dateEcheance);
  }

  /** Returns the start date, or "-" if there is none. In a text, the date becomes "DD/MM/YYYY". */
  getEffectiveDate(contract: Contract, summary?: ContractSummary): CalendarDate | '-' {
    const own = AUTO_AND_HABITATION_FAMILIES.includes(familyOf(contract)) ? contract.dateEffet : undefined;
    return CalendarDate.read(own || summary?.dateEffet) ?? '-';
  }

  /** Returns the value of a feature of an insured home. */
  getResidenceValByType({ type, valeur, listValeur }: ContractGuarantee, contract: Contract): string | string[] | undefined {
    switch (type) {
      case 'CHAINE':
        return valeur ? this.text(valeur) : undefined;
      case 'EURO':
        if (!valeur) return undefined;
        return isIRDContractMigratedToFUE(contract) && valeur === '0.0' ? '-' : euroText(valeur);
      case 'INTEGER':
        return valeur;
      case 'BOOLEAN':
        return this.text(`mrh.maResidence.${valeur === 'true' ? 'oui' : 'non'}`);
      default:
        return listValeur;
    }
  }

  /** Returns the title of the assistance row for a family, and its sentence with the phone number. */
  handleAssistanceTitle(family: string): { title: string; items: TextRun[] } {
    const { title = 'title', phone, sentence = 'assistance.text' } = ASSISTANCE[family] ?? {};
    const number = phone ? this.text(`contract.assistance.${phone}`) : '';
    return {
      title: this.text(`contract.assistance.${title}`),
      items: [
        buildListItemWithUrl(this.text(`contract.${sentence}`), '', false),
        buildListItemWithUrl(number, number && phoneLink(number), !!number),
      ],
    };
  }

  /** Returns the links to online forms about a contract. `titles` are translation keys. */
  getFormsItems(titles: readonly string[] | undefined, contract: Contract): ManageItem[] {
    return this.formItems(titles, familyOf(contract), contract.numero);
  }

  getFormsItemsForAnnuity(titles: readonly string[] | undefined, annuity: Annuity): ManageItem[] {
    return this.formItems(titles, ProductFamily.RENTES, annuity.idRentier);
  }

  private formItems(titles: readonly string[] = [], family: string, number: string | undefined): ManageItem[] {
    return titles.map((title) => formItem(family, this.text(title), number));
  }
}
