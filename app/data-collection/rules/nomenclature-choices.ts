import type { LcbftNomenclature } from '../api/customer-file';
import * as Codes from './data-collection-codes';

export type Nomenclatures = Partial<Record<string, LcbftNomenclature>>;

interface Choice {
  text: string;
  value: string;
}

const { LcbftNomenclatureName, ProfessionalSituation } = Codes;

const asChoice = ({ code, libelle }: LcbftNomenclature['elements'][number]): Choice => ({ text: libelle, value: code });

/** Returns the entries of a code list, sorted by code. */
export const entriesOf = (lists: Nomenclatures, name: Codes.LcbftNomenclatureName): LcbftNomenclature['elements'] =>
  [...(lists[name]?.elements ?? [])].sort((one, other) => (one.code < other.code ? -1 : 1));

/** Returns the choices of a code list. Those of `CODE_NAF` also show the code. */
export const choicesOf = (lists: Nomenclatures, name: Codes.LcbftNomenclatureName): Choice[] =>
  entriesOf(lists, name).map(({ code, libelle }) =>
    asChoice({ code, libelle: name === LcbftNomenclatureName.CODE_NAF ? `${code} - ${libelle}` : libelle }),
  );

/** Returns the text for a code, or the code itself if the list has no text for it. */
export const labelOf = (lists: Nomenclatures, name: Codes.LcbftNomenclatureName, code: string): string =>
  lists[name]?.elements.find((entry) => entry.code === code)?.libelle || code;

/** Returns the countries sorted by name, with France first. */
export const countries = (lists: Nomenclatures): Choice[] =>
  choicesOf(lists, LcbftNomenclatureName.COUNTRY).sort((one, other) => {
    if (one.value === 'FR' || other.value === 'FR') return one.value === 'FR' ? -1 : 1;
    return one.text < other.text ? -1 : 1;
  });

/**
 * Returns the first-level occupational categories for customers who work, are retired or have no activity. An unknown situation doesn't
 * limit the choice.
 */
export function firstLevelCategories(lists: Nomenclatures, situation: string | null): Choice[] {
  const isRetired = (code: string) => code.startsWith(Codes.RETIRED_CSP_PREFIX);
  const hasNoActivity = (code: string) => code.startsWith(Codes.NO_ACTIVITY_CSP_PREFIX);
  const isOffered: Partial<Record<string, (code: string) => boolean>> = {
    [ProfessionalSituation.RETIRED]: isRetired,
    [ProfessionalSituation.NO_ACTIVITY]: hasNoActivity,
    [ProfessionalSituation.IN_ACTIVITY]: (code) => !isRetired(code) && !hasNoActivity(code),
  };
  return entriesOf(lists, LcbftNomenclatureName.PCS_NIV_2)
    .filter(({ code }) => !Codes.EXCLUDED_CSP_LEVEL2_CODES.includes(code) && (isOffered[situation ?? '']?.(code) ?? true))
    .map(asChoice);
}

/**
 * Returns the second-level occupational categories that belong to a first-level one. Their codes have a third part and an empty fourth one.
 */
export const secondLevelCategories = (lists: Nomenclatures, firstLevel: string | null): Choice[] =>
  entriesOf(lists, LcbftNomenclatureName.CSP)
    .filter(({ code }) => {
      const [, first, second, third] = code.split(';');
      return first === firstLevel && second && third === '';
    })
    .map(asChoice);
