/*
 * Builds the label and value rows that describe a business contract, its activity, its holder and
 * its premises. The functions are pure: the caller passes in the records, the translator and the
 * address, and gets a new array back. Labels are mostly translation keys, while values are
 * finished text. Missing data becomes '-' in some rows and stays undefined in others, so the two
 * cases must be kept apart when a row is changed. The result of explainedBy is passed to
 * activityLines and siteLines, which lets their rows open an explanation without knowing how it is
 * displayed.
 */
import type { Contract, GeneralCustomerData } from 'app/customer/api/customer-records';
import { UserProfileType } from 'app/home/rules/network-types';
import { euro } from 'app/core/formats/amounts';
import type { Translator } from 'app/core/i18n/translator';
import { InfoLine, whenSet } from 'app/shell/blocks/info-lines/info-lines.component';
import type { ContractDetail, GoodsProSite } from '../../api/contract-detail-records';
import { datesLine } from '../../rules/dates-line';
import { ExplainedFigure, GOODS_PRO_EXPLANATIONS } from '../../rules/goods-pro-explanations';

/**
 * Undefined stands for a detail that is not available; the functions that take it fall back to an
 * empty object before they read its fields.
 */
type Detail = ContractDetail | undefined;

const ACTIVITY = 'contract.mrc.myActivity';
const SITES = 'contract.mrc.mySites';
/**
 * Must equal the `libelle` of a site's guarantee exactly, because siteLines uses it to find the
 * fire guarantee. It is not used as a label.
 */
const FIRE_GUARANTEE = 'atelio.site.garantie.incendie.evenement.assimile';

/** Creates a line that opens an explanation when it is tapped. */
export type Explained = (figure: ExplainedFigure, value: string | undefined) => InfoLine;

/**
 * Takes the opening action first, so a component binds its dialog once and reuses the result for
 * many rows. Label and tracking come from the same table entry, and the closure remembers the
 * figure until the row is tapped.
 */
export const explainedBy =
  (open: (figure: ExplainedFigure) => void): Explained =>
  (figure, value) => {
    const { title: label, tracking } = GOODS_PRO_EXPLANATIONS[figure];
    return { label, value, tracking, explain: () => open(figure) };
  };

/** Returns the lines about the contract itself. `payment` is the text about the payment method. */
export function contractLines(contract: Contract, detail: Detail, payment: string, translate: Translator): InfoLine[] {
  const { informationGenerale: general, monActivite } = detail ?? {};
  // The test below is for truthiness, so a premium of 0 gives '-' just like a missing one, while
  // 480 gives the translated text with euro(480) as its amount.
  const premium = general?.contract.cotisationTTC;
  return [
    { label: 'contract.contractNumber', value: contract.numero },
    { label: 'contract.label', value: contract.categorieFamille?.libelleProduitTranscode },
    datesLine(general?.dateEffet, general?.dateEcheance),
    {
      label: 'contract.annual.cotisation',
      value: premium ? translate('contract.payment.perYear', { amount: euro(premium) }) : '-',
    },
    { label: 'contract.mrc.core.business.label', value: monActivite?.activitePrincipale || '-' },
    { label: 'contract.payment', value: payment },
  ];
}

/**
 * Both rows are returned even without a detail, with '-' as their value. A workforce of 12 becomes
 * "12" followed by the translated unit; 0 counts as missing.
 */
export function activityLines(detail: Detail, explained: Explained, translate: Translator): InfoLine[] {
  const { chiffreAffaireGlobalHT: turnover, effectifGlobal: workforce } = detail?.monActivite ?? {};
  return [
    explained('ca-global-ht', turnover ? euro(turnover) : '-'),
    explained('work-force', workforce ? `${workforce} ${translate(`${ACTIVITY}.workforce.unit`)}` : '-'),
  ];
}

/**
 * Rows without a value are dropped here, so the result can be an empty array, for instance when
 * there is no detail.
 */
export function furtherActivityLines(detail: Detail, translate: Translator): InfoLine[] {
  const { activiteSecondaire1, activiteSecondaire2, margeBruteHT } = detail?.monActivite ?? {};
  // The number is part of the translated text, so these two labels are already translated, while
  // the margin's label is still a key.
  const further = (number: string) => translate(`${ACTIVITY}.complementary.activity`, { number });
  return [
    { label: further('1'), value: activiteSecondaire1 },
    { label: further('2'), value: activiteSecondaire2 },
    { label: `${ACTIVITY}.gross.margin.ht`, value: whenSet(margeBruteHT, euro) },
  ].filter(({ value }) => value);
}

/** Returns the lines about the contract holder. `legalForms` contains the names of legal forms by code. */
export function holderLines(
  { profil, prenom, nom, raisonSociale, situationPro }: GeneralCustomerData,
  legalForms: ReadonlyMap<string, string>,
  address: string,
): InfoLine[] {
  // A row that does not apply keeps its place in the array with an undefined value; '-' is kept
  // for rows that apply but lack data.
  const line = (name: string, value: string | undefined) => ({ label: `${ACTIVITY}.information.${name}`, value });
  // The profile decides which rows get a value: PART and PRO fill the subscriber, PE fills the
  // company and the legal form. With another profile, those three stay undefined and the address
  // remains.
  const isPerson = profil === UserProfileType.PART || profil === UserProfileType.PRO;
  const isSmallCompany = profil === UserProfileType.PE;
  // For PE, a code that `legalForms` does not contain gives '-', whereas no code at all gives
  // undefined.
  const form = situationPro?.formeJuridique;
  return [
    line('subscriber', isPerson ? [prenom, nom].filter(Boolean).join(' ') : undefined),
    line('company', isSmallCompany ? raisonSociale || '-' : undefined),
    line('legalForm', isSmallCompany && form ? legalForms.get(form) || '-' : undefined),
    { label: 'contract.mrc.address.label', value: address },
  ];
}

export function siteLines(site: GoodsProSite, explained: Explained, translate: Translator): InfoLine[] {
  const { adresseComplete, superficie, valeurMarchandisesPrecieuses, local, protectionVol, fondsDeCommerce, garanties } = site;
  // The first guarantee with the matching label supplies the amount. If none matches, or its value
  // is empty, the row shows '-'.
  const fire = garanties?.find(({ libelle }) => libelle === FIRE_GUARANTEE)?.valeur;
  // The site's values are themselves translation keys, so they are translated rather than shown as
  // they are.
  const named = (key: string | null | undefined) => (key ? translate(key) : '-');
  // Each entry is either the end of a translation key or a falsy value that the filter below
  // removes. With the first and third flags set, the row shows two translated texts separated by a
  // space; with none set, it shows '-'.
  const particularities = [
    site.stockageProduitsDangereux && 'storage.dangerous.products',
    site.grandeChambreFrigorifique && 'refrigeration.chamber',
    site.stockEmballageQuiCouteCher && 'expensive.stock.packaging',
  ];
  return [
    { label: 'contract.mrc.address.label', value: adresseComplete },
    { label: `${SITES}.area.label`, value: superficie ? translate(`${SITES}.area`, { area: superficie }) : '-' },
    explained('fire-guarantee', fire ? euro(Number(fire)) : '-'),
    explained('precious-goods', whenSet(valeurMarchandisesPrecieuses, euro)),
    explained('occupant-quality', named(local)),
    explained('theft-protection', named(protectionVol)),
    explained('trade-background', named(fondsDeCommerce)),
    {
      label: `${SITES}.particularity`,
      value:
        particularities
          .filter(Boolean)
          .map((name) => translate(`${SITES}.${name}`))
          .join(' ') || '-',
    },
  ];
}
