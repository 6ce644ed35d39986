import type { Translator } from 'app/core/i18n/translator';
import type { InfoLine } from 'app/shell/blocks/info-lines/info-lines.component';
import type { PrevoyanceFile, PrevoyancePayment } from '../api/provident-records';
import { PrevoyanceFileStatus, PrevoyanceFilterType, PrevoyanceGuarantyFamily } from './provident-codes';

const FAMILIES: readonly string[] = Object.values(PrevoyanceGuarantyFamily);
const TEXTS = 'contract.prevoyance.payments';

/** Returns the files sorted by guarantee, with unknown guarantees first. Files with the same guarantee keep their order. */
export const orderedFiles = (files: readonly PrevoyanceFile[] = []): PrevoyanceFile[] =>
  [...files].sort((one, other) => FAMILIES.indexOf(one.familleDeGarantie ?? '') - FAMILIES.indexOf(other.familleDeGarantie ?? ''));

export const isOngoing = ({ situationDuDossier }: PrevoyanceFile): boolean => situationDuDossier === PrevoyanceFileStatus.ONGOING;

export const isDeathPayment = ({ familleDeGarantie }: PrevoyancePayment): boolean => familleDeGarantie === PrevoyanceGuarantyFamily.DEATH;

/**
 * Returns whether the back end has a receipt for the payment. The pages also hide the receipts of payments after a death or to the
 * employer.
 */
export const hasReceipt = ({ codeReglementDetail }: PrevoyancePayment): boolean => !!codeReglementDetail && codeReglementDetail !== '-';

/**
 * Returns the lines about a payment of a company's contract: recipient and amount (not after a death), then the figures from which it was
 * calculated. Amounts are shown as received.
 */
export function paymentLines(payment: PrevoyancePayment, translate: Translator): { benefit: InfoLine[]; basis: InfoLine[] } {
  const isDeath = isDeathPayment(payment);
  const monthly = payment.familleDeGarantie === PrevoyanceGuarantyFamily.INVALIDITY;
  const amount = (form: string, value: string | undefined) => (value ? translate(`${TEXTS}.${form}`, { amount: value }) : '-');
  const regular = (value: string | undefined) => amount(monthly ? 'monthly' : 'daily', value);
  const { periodeReferenceDebut: start, periodeReferenceFin: end } = payment;

  const period = { label: `${TEXTS}.referenceTimeframe`, value: start && end ? translate(`${TEXTS}.period`, { start, end }) : '-' };
  const event = { label: `${TEXTS}.eventDate`, value: payment.dateDeSurvenance || '-' };
  if (isDeath) {
    return { benefit: [], basis: [{ label: `${TEXTS}.referenceAmount`, value: amount('yearly', payment.montantBrut) }, period, event] };
  }
  return {
    benefit: [
      {
        label: `${TEXTS}.recipient`,
        value: payment.nomPrenomDestinataire || '-',
        beside: { label: `${TEXTS}.paymentMedium`, value: payment.modeDePaiement },
      },
      { label: `${TEXTS}.baseBenefits`, value: regular(payment.montantDeBase) },
    ],
    basis: [
      { label: `${TEXTS}.referenceSalary`, value: amount('yearly', payment.montantNet) },
      period,
      { ...event, beside: { label: `${TEXTS}.revaluation`, value: amount('amount.format', payment.revalorisation) } },
      {
        label: `${TEXTS}.amount`,
        value: regular(payment.montantSS),
        beside: { label: `${TEXTS}.income`, value: regular(payment.montantTiers) },
      },
    ],
  };
}

/** Returns the text of the active filter, such as "Affilié: Martin Anne". `list` is the prefix of the translation keys. */
export function filterLabel(
  list: string,
  { filterType, filterValue }: { filterType?: string; filterValue?: string },
  translate: Translator,
): string {
  if (!filterType || !filterValue) return '';
  const [first, second = ''] = filterValue.split('||');
  const named = filterType === PrevoyanceFilterType.GUARANTY ? translate(`${list}.filter.guaranty.${first}`) : first;
  return translate(`${list}.filter.tag.${filterType}`, { first: named, second }).trim();
}
