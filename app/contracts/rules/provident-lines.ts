import type { Translator } from 'app/core/i18n/translator';
import type { InfoLine } from 'app/shell/blocks/info-lines/info-lines.component';
import type { PrevoyanceFile, PrevoyancePayment } from '../api/provident-records';
import { PrevoyanceFileStatus, PrevoyanceFilterType, PrevoyanceGuarantyFamily } from './provident-codes';

const FAMILIES: readonly string[] = Object.values(PrevoyanceGuarantyFamily);
const TEXTS = 'contract.prevoyance.payments';

/** By family of guarantees, those of other families first; files of one family keep their order. */
export const orderedFiles = (files: readonly PrevoyanceFile[] = []): PrevoyanceFile[] =>
  [...files].sort((one, other) => FAMILIES.indexOf(one.familleDeGarantie ?? '') - FAMILIES.indexOf(other.familleDeGarantie ?? ''));

export const isOngoing = ({ situationDuDossier }: PrevoyanceFile): boolean => situationDuDossier === PrevoyanceFileStatus.ONGOING;

export const isDeathPayment = ({ familleDeGarantie }: PrevoyancePayment): boolean => familleDeGarantie === PrevoyanceGuarantyFamily.DEATH;

/** Deaths and payments to the employer have none. */
export const hasReceipt = ({ codeReglementDetail }: PrevoyancePayment): boolean => !!codeReglementDetail && codeReglementDetail !== '-';

/** To whom a company's payment went and how much, and below what that was computed from. Amounts stand as they were sent. */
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

/** What a list is filtered by: "Affilié: Martin Anne". `list`: where its texts stand. */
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
