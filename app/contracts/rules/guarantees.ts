/*
 * Builds the list of a contract's guarantees and the texts that go with them. guaranteesOf chooses
 * the source by contract type: one of two home records or the vehicle. Each source is brought into
 * the same form, with a flag for whether the guarantee is in force, and the flag then decides the
 * order. The text functions work on a single guarantee or excess and don't depend on the list.
 * Everything is computed from the arguments, with no shared state.
 */
import { euroText, plainNumber } from 'app/core/formats/amounts';
import { CalendarDate } from 'app/core/formats/calendar-date';
import { capitalize } from 'app/core/formats/string-utils';
import type { Translator } from 'app/core/i18n/translator';
import type { CasavelDetail, ContractDetail, ContractGuarantee, GuaranteeFranchise, PavraDetail } from '../api/contract-detail-records';
import * as codes from './contract-codes';
import type { TypedVehicle } from './contract-helper';
import { ProductFamily } from './product-family';

/**
 * The sections of a contract are optional, so a missing list is allowed and counts as empty.
 */
type Guarantees = ContractGuarantee[] | null | undefined;

export interface ListedGuarantee extends ContractGuarantee {
  /** Whether the guarantee is included in the contract. */
  isActive: boolean;
}

/** Returns the guarantees, with those in force first. The list is empty for a contract type without guarantees. */
export function guaranteesOf(
  contractType: string,
  { detailContratCasavel: casavel, detailContratFuePavra: pavra }: ContractDetail,
  vehicle: TypedVehicle | undefined,
  translate: Translator,
): ListedGuarantee[] {
  const isHome = contractType === codes.HOME_CONTRACT_KIND_HABITATION || contractType === codes.HOME_CONTRACT_KIND_DOMICILE;
  // A source adds nothing if its record is missing. The older home product also needs `garanties`;
  // without it, its excesses aren't listed either.
  const all = [
    ...(isHome && pavra ? pavraGuarantees(pavra) : []),
    ...(contractType === codes.HOME_CONTRACT_KIND_CASAVEL && casavel?.garanties ? casavelGuarantees(casavel) : []),
    ...(contractType === ProductFamily.AUTO_MOTO && vehicle ? vehicleGuarantees(vehicle, translate) : []),
  ];
  // Filtering twice keeps the order of the groups within each half: -fire, +water, +person becomes
  // +water, +person, -fire.
  return [...all.filter(({ isActive }) => isActive), ...all.filter(({ isActive }) => !isActive)];
}

/**
 * Joins the lists in the given order and copies each guarantee, so the contract's own records stay
 * unchanged.
 */
const listed = (lists: Guarantees[], isTakenOut: (guarantee: ContractGuarantee) => boolean): ListedGuarantee[] =>
  lists.flatMap((list) => list ?? []).map((guarantee) => ({ ...guarantee, isActive: isTakenOut(guarantee) }));

/**
 * Only a BOOLEAN with the value false, as a boolean or as text, is refused. Amounts, texts and
 * missing values count as in force.
 */
const isNotRefused = ({ type, valeur }: ContractGuarantee) => type !== 'BOOLEAN' || String(valeur) !== 'false';

/**
 * The order of the lists is the order on display. Excesses and the mode of compensation are in
 * force whatever their value.
 */
function pavraGuarantees({ garanties, modeIndemnisation, extensionsGaranties: more }: PavraDetail): ListedGuarantee[] {
  return [
    ...listed([garanties?.garantiesDeMesBiens, garanties?.garantiesPersonnelles, garanties?.services], isNotRefused),
    ...listed([modeIndemnisation?.franchises, modeIndemnisation?.modeIndemnisationMobilier], () => true),
    ...listed(
      [
        more?.garantiesComplementaires,
        more?.garantiesMesBiens,
        more?.garantiesPersonnelles,
        more?.garantiesScolaires,
        more?.garantiesSpecifiques,
        more?.packsPros,
        more?.services,
      ],
      isNotRefused,
    ),
  ];
}

function casavelGuarantees({ garanties = [], franchises, valeurNeuf }: CasavelDetail): ListedGuarantee[] {
  // Sorts by group, not by the order received. A guarantee whose code is in none of the groups
  // isn't listed.
  const among = (group: readonly string[]) => garanties.filter(({ codeGarantie = '' }) => group.includes(codeGarantie));
  // A missing `souscrite` counts as not taken out.
  const isTakenOut = ({ souscrite }: ContractGuarantee) => souscrite === true;
  // If `valeurNeuf` exists, it decides for all excesses; their own flag counts only without it.
  return [
    ...listed(
      [
        among(codes.CASAVEL_GOODS_GUARANTEE_CODES),
        among(codes.CASAVEL_PERSONAL_GUARANTEE_CODES),
        among(codes.CASAVEL_SERVICE_GUARANTEE_CODES),
        valeurNeuf && [valeurNeuf],
      ],
      isTakenOut,
    ),
    ...listed([franchises], (excess) => isTakenOut(valeurNeuf ?? excess)),
  ];
}

function vehicleGuarantees(vehicle: TypedVehicle, translate: Translator): ListedGuarantee[] {
  const { garanties, garantiesService, garantiesConfort } = vehicle;
  return [...listed([garanties, garantiesService, garantiesConfort], isNotRefused), ...belongings(vehicle, translate)];
}

/** Returns the accessories and contents that are insured along with the vehicle. */
function belongings(vehicle: TypedVehicle, translate: Translator): ListedGuarantee[] {
  // Serves both as the text for "no limit" and as the mark by which `limited` recognises a
  // refusal.
  const none = capitalize(translate('auto.util.non'));
  const line = (libelle: string, labels: string[], isActive = true): ListedGuarantee => ({
    libelle,
    extra: true,
    isActive,
    tooltip: { displayed: true, labels },
  });
  // The limit becomes the last line of the tooltip. Without one, or if it equals `none`, the line
  // isn't in force.
  const limited = (title: string, texts: string[], limit: string | undefined) =>
    line(translate(title), [...texts.map((text) => translate(text)), limit || none], !!limit && limit !== none);
  // The amounts 0, '0' and null all give undefined, hence "not insured"; 2000 gives "2000 €",
  // followed by the note if there is one.
  const upTo = (amount: string | number | null | undefined, note?: string | null) =>
    Number(amount) !== 0 && amount ? [euroText(amount), note].filter(Boolean).join(' ') : undefined;
  // Unlike `upTo`, this keeps an EURO value of '0'. The key 'auto.util.non' becomes the same text
  // as `none`, so that line isn't in force.
  const written = ({ type, valeur }: Pick<ContractGuarantee, 'type' | 'valeur'> = {}) =>
    valeur && (type === 'EURO' ? euroText(valeur) : capitalize(translate(valeur)));

  switch (vehicle.type) {
    case codes.VEHICLE_TYPE_FOUR_WHEELS: {
      // Must come first: for this product no belongings are listed, even if amounts are present.
      if (vehicle.contrat === 'NEW_AUTO') return [];
      const texts = 'auto_tooltip_4r_informations';
      const interior = 'auto.vehicule.amenagementInterieur4Roues';
      return [
        limited(vehicle.libelleAmenagementInterieur || interior, [interior, `${texts}_4_texte`], upTo(vehicle.montantAmenagementInterieur)),
        ...(vehicle.typeOndravaFcOuHorsSerie
          ? [
              limited(`${texts}_accessories_title`, [], upTo(vehicle.montantAccessoire)),
              limited('auto_tooltip_caravane_3_title', [], upTo(vehicle.montantContenu)),
              limited('auto_tooltip_caravane_4_title', [], upTo(vehicle.montantAuvent)),
            ]
          : [
              limited(`${texts}_2_title`, [`${texts}_2_texte`], upTo(vehicle.montantAccessoire)),
              limited(`${texts}_3_title`, [`${texts}_3_texte`], upTo(vehicle.montantContenu, vehicle.libelleContenu)),
            ]),
      ];
    }
    case codes.VEHICLE_TYPE_TWO_WHEELS:
      return [
        limited('auto_tooltip_2r_2_title', ['auto_tooltip_2r_2_texte'], written(vehicle.montantAccessoiresPerso)),
        limited('auto_tooltip_2r_3_title', ['auto_tooltip_2r_3_texte'], written(vehicle.montantAccessoireSecurite)),
      ];
    // No amounts are read for other vehicles, so these four lines are always in force.
    default:
      return [1, 2, 3, 4].map((at) => line(`auto_tooltip_caravane_${at}_title`, ['auto_tooltip_caravane_1_texte']));
  }
}

/**
 * Drops whatever is falsy, so callers can write each part as `condition && text` without stray
 * spaces. A number 0 is dropped too.
 */
const joined = (texts: (string | number | false | null | undefined)[]): string => texts.filter(Boolean).join(' ');

/** Returns the limit of a vehicle's guarantee: an amount, a text or an end date. */
export function vehicleValueText({ type, valeur, preTextValeur }: ContractGuarantee, vehicleType: string, translate: Translator): string {
  return joined([
    preTextValeur && translate(preTextValeur),
    type === 'CHAINE' && valeur && translate(valeur),
    type === 'EURO' && valeur && euroText(valeur),
    type === 'DATE' && vehicleType === codes.VEHICLE_TYPE_FOUR_WHEELS && CalendarDate.read(valeur)?.format('MM/YYYY'),
  ]);
}

/**
 * The older home product has its own fields and ignores `type`. For the others, LIST is handled
 * before the check of `valeur`, as its content is in `listValeur`. Other types, such as BOOLEAN,
 * give an empty text.
 */
export function homeValueText(
  { type, valeur, listValeur, extraValeur, clause, montant }: ContractGuarantee,
  contractType: string,
  translate: Translator,
): string {
  if (contractType === codes.HOME_CONTRACT_KIND_CASAVEL) return joined([extraValeur, clause, montant]);
  if (type === 'LIST') return (listValeur ?? []).join(',');
  if (!valeur) return '';
  if (type === 'CHAINE') return translate(valeur);
  if (type === 'EURO') return euroText(valeur);
  return type === 'INTEGER' ? valeur : '';
}

/** Returns the amount that the customer pays of a claim for a vehicle: "Franchise de 75 €", "10 % des dommages (Min 150 € - Max 800 €)". */
export function excessText(excess: GuaranteeFranchise | null | undefined, vehicleType: string, translate: Translator): string {
  if (!excess) return '';
  const { type, valeur, preTextValeur, postTextValeur, postValeur, bonusFidelite } = excess;
  const isCar = vehicleType === codes.VEHICLE_TYPE_FOUR_WHEELS;
  const isTwoWheeler = vehicleType === codes.VEHICLE_TYPE_TWO_WHEELS;
  // The number 0 counts as set; a plain truth test would drop an excess of 0.
  const isSet = valeur !== undefined && valeur !== null && valeur !== '';
  // The order of the parts is the order of reading: "150 €", "au lieu de", "300 €". A car's
  // percentage is written only if no text or second amount surrounds it, and without conversion,
  // as it is already in percent.
  return joined([
    (isCar || isTwoWheeler) && preTextValeur && translate(preTextValeur),
    type === 'CHAINE' && isSet && translate(String(valeur)),
    type === 'EURO' && isSet && euroText(valeur),
    type === 'POURCENTAGE' && isSet && !isCar && shareOfDamage(excess, translate),
    isCar && postTextValeur && translate(postTextValeur),
    isCar && postTextValeur && postValeur && euroText(postValeur),
    bonusFidelite && translate(String(bonusFidelite)),
    type === 'POURCENTAGE' &&
      isSet &&
      isCar &&
      !preTextValeur &&
      !postTextValeur &&
      !postValeur &&
      `${valeur} ${translate('auto.util.percent')}`,
  ]);
}

/**
 * Here the value is a fraction: 0.125 gives "12.5 %". The limits are shown only if both are
 * present and not 0.
 */
function shareOfDamage({ valeur, minMontant: min, maxMontant: max }: GuaranteeFranchise, translate: Translator): string {
  const percentage = plainNumber(100 * Number(valeur));
  if (!min || !max) return `${percentage} ${translate('auto.util.percent')}`;
  const [ofDamageFrom, to, end] = [1, 2, 3].map((part) => translate(`auto.remorque.franchise.pourcentage${part}`));
  // The second and third texts follow the amounts directly, because they bring their own spacing:
  // " - Max" and ")".
  return `${percentage} ${ofDamageFrom} ${euroText(min)}${to} ${euroText(max)}${end}`;
}
