import { euroText } from 'app/core/formats/amounts';
import type { Translator } from 'app/core/i18n/translator';
import type { ContractDetail, ContractGuarantee, GoodsProGuaranteeGroup, GuaranteeTooltip } from '../api/contract-detail-records';

/** A guarantee of a business, as a line of the list. */
export interface GoodsProGuarantee {
  /** Translation key, which also selects the icon. */
  label: string;
  isActive: boolean;
  tooltip?: GuaranteeTooltip | null;
  /** The limit of the cover, the insured persons, or the part of a claim that the customer pays. */
  value: string;
  /** Hides the icon and the link for questions about the guarantee. */
  extra?: boolean;
}

/** Guarantees under a title: the address of the premises, or the translation key of a theme. */
export interface GuaranteeGroup {
  title: string;
  guarantees: GoodsProGuarantee[];
}

const activeFirst = (all: GoodsProGuarantee[]) => [...all.filter(({ isActive }) => isActive), ...all.filter(({ isActive }) => !isActive)];

const euros = (amount: unknown): string => (amount === undefined || amount === null || amount === '' ? '' : euroText(amount as string));

function valueOf({ type, valeur, listValeur }: ContractGuarantee, translate: Translator): string {
  switch (type) {
    case 'CHAINE':
      return valeur ? translate(valeur) : '';
    case 'EURO':
      return euros(valeur);
    case 'INTEGER':
      return valeur ?? '';
    case 'LIST':
      return (listValeur ?? []).join(',');
    default:
      return '';
  }
}

/** Returns the guarantees of all premises that have an address. */
export function siteGuarantees({ mesLocaux }: ContractDetail, translate: Translator): GuaranteeGroup[] {
  return (mesLocaux?.sites ?? []).flatMap(({ adresseComplete, garanties }) => {
    const guarantees = (garanties ?? []).map((guarantee): GoodsProGuarantee => ({
      label: guarantee.libelle ?? '',
      isActive: guarantee.type !== 'BOOLEAN' || guarantee.valeur !== 'false',
      tooltip: guarantee.tooltip,
      value: valueOf(guarantee, translate),
      extra: guarantee.extra,
    }));
    return adresseComplete ? [{ title: adresseComplete, guarantees: activeFirst(guarantees) }] : [];
  });
}

/**
 * Names of the members with the value and the explanation of each guarantee. If the second name is missing, it is the first one plus
 * "Tooltip".
 */
const SUSTAINABILITY = [
  ['valeurPerteExploitation'],
  ['fraisSupplementaire', 'fraisSupplementairesTooltip'],
  ['perteValeurVenaleDuFondsCommerce'],
  ['accidentsPersonnesCles', 'afficherAccidentsPersonnesClesTooltip'],
];
const LEGAL = [
  ['responsabiliteCivileExploitation'],
  ['defenseAmiableEtJudiciaire'],
  ['protectionJuridiqueEtendu'],
  ['responsabiliteCivileEtProfessionnelle', 'afficherResponsabiliteCivileEtProTooltip'],
  ['exclusionRCObjetsConfies'],
  ['exclusionRCApresLivraisonOuTravaux'],
  ['piscineSalleDeSport'],
  ['responsabiliteCivileHotelier'],
];
const SUPPORT = [['surcroitActivite'], ['venteEnToutLieu'], ['marchandisesTransportes']];

/** Functions that return the value shown with a guarantee's explanation, by the name of the guarantee's member. */
const VALUES: Record<string, (group: GoodsProGuaranteeGroup, translate: Translator) => string> = {
  valeurPerteExploitation: ({ valeurPerteExploitation: value, dureePerteExploitation: months }, translate) =>
    value && months ? `${euros(value)} - ${months as number} ${translate('atelio.operating.loss.duration.unit')}` : '',
  fraisSupplementaire: ({ fraisSupplementaire }) => euros(fraisSupplementaire),
  perteValeurVenaleDuFondsCommerce: ({ perteValeurVenaleDuFondsCommerce }) => euros(perteValeurVenaleDuFondsCommerce),
  accidentsPersonnesCles: ({ accidentsPersonnesCles }, translate) =>
    names(accidentsPersonnesCles) || translate('mrc.page.guarantees.nobody.insured'),
  responsabiliteCivileEtProfessionnelle: ({ responsabiliteCivileEtProfessionnelle: insured }, translate) =>
    names(insured)
      ? `${translate('mrc.page.guarantees.insured.person')} ${names(insured)}`
      : translate('mrc.page.guarantees.nobody.insured'),
};

const names = (list: unknown): string => (Array.isArray(list) ? list.join(',') : '');

/** Returns whether the guarantee is included: 0 is an insured amount, but an empty list insures nobody. */
const isTakenOut = (value: unknown): boolean => value === 0 || (Array.isArray(value) ? value.length > 0 : !!value);

function guaranteesOf(group: GoodsProGuaranteeGroup | null | undefined, rows: string[][], translate: Translator): GoodsProGuarantee[] {
  if (!group) return [];
  return activeFirst(
    rows.flatMap(([name, tooltipName = `${name}Tooltip`]) => {
      const tooltip = group[tooltipName] as GuaranteeTooltip | null | undefined;
      const label = (name === 'surcroitActivite' && (group['libelleSurcroit'] as string | undefined)) || tooltip?.id;
      const value = VALUES[name]?.(group, translate) ?? '';
      return label ? [{ label, isActive: isTakenOut(group[name]), tooltip, value }] : [];
    }),
  );
}

const EXCESS = 'mrc.page.guarantees.general.franchise';
const GENERAL_EXCESS: GuaranteeTooltip = {
  displayed: true,
  title: `${EXCESS}.tooltip.title`,
  labels: Array.from({ length: 14 }, (_, at) => `${EXCESS}.texte${at + 1}`),
};
const TECHNICAL_EXCESSES = {
  franchisesTechniqueIncendies: 'fire',
  franchisesTechniqueDDE: 'dde',
  franchisesTechniqueBDG: 'bdg',
  franchisesTechniqueVol: 'theft',
  franchisesTechniqueMateriel: 'materials',
  franchisesTechniqueRC: 'rc',
} as const;

/** Returns the excesses, which are the amounts that the customer pays of a claim. */
function excesses({ mesLocaux }: ContractDetail): GoodsProGuarantee[] {
  const held = mesLocaux?.mesFranchises;
  if (!held) return [];
  const line = (label: string, amount: unknown, tooltip: GuaranteeTooltip): GoodsProGuarantee => ({
    label,
    isActive: isTakenOut(amount),
    tooltip,
    value: euros(amount),
  });
  const technical = Object.entries(TECHNICAL_EXCESSES).flatMap(([field, name]) => {
    const [amount, label] = [held[field as keyof typeof TECHNICAL_EXCESSES], `mrc.page.guarantees.${name}.technical.franchise`];
    return amount === null || amount === undefined
      ? []
      : [line(label, amount, { displayed: true, title: `${label}.tooltip.title`, labels: [] })];
  });
  return [line(EXCESS, held.franchisesGenerales, GENERAL_EXCESS), ...technical];
}

/** Returns the guarantees of the business itself by theme, or none without a main activity. */
export function activityGuarantees(detail: ContractDetail, translate: Translator): GuaranteeGroup[] {
  const activity = detail.monActivite;
  if (!activity?.activitePrincipale) return [];
  const theme = (name: string, guarantees: GoodsProGuarantee[]) => ({ title: `mrc.page.guarantees.${name}`, guarantees });
  return [
    theme('sustainability.of.activity', guaranteesOf(activity.perenniteActivite, SUSTAINABILITY, translate)),
    theme('legal.tranquility', guaranteesOf(activity.tranquiliteJuridique, LEGAL, translate)),
    theme('support.myactivity', guaranteesOf(activity.accompagnementActivite, SUPPORT, translate)),
    theme('general.franchise.label', excesses(detail)),
  ];
}
