import { CalendarDate } from 'app/core/formats/calendar-date';
import { getAddressNormalized } from 'app/core/formats/string-utils';
import { asItCame } from 'app/core/http/in-form';
import type { ClientReferent } from 'app/customer/api/customer-records';
import type {
  ClaimDriver,
  ClaimsPathAnswer,
  ClaimsPathElement,
  ClaimsPathInfo,
  ClaimsPathPayload,
  ClaimsPathQuestion,
  ClaimsPathRubric,
} from '../api/claims-path-records';
import type { ClaimDeclaration, ClaimDeclarationCustomer } from './claim-declaration';
import { CLAIMS_FAMILY_AUTO, CLAIMS_FAMILY_MRH } from './claim-families';

/** What a declaration begins with: the engine answers with the events to choose from. */
export const initODMPayload = (family: string): ClaimsPathPayload => ({
  __DecisionID__: '1',
  parcoursIndemnisation: { elements: [{ typeElement: 'TYPEPRODUIT', valeurElement: family }], garanties: [] },
  questionnaire: { complet: false, compteurAppel: 0, modePrecedent: false, niveauAffichage: 3, rubriques: [] },
});

/** The engine's answer, when it is one: what anything else replies must not pass for a declared claim. */
export function readPayload(answer: ClaimsPathPayload | null): ClaimsPathPayload {
  const { parcoursIndemnisation, questionnaire } = answer ?? {};
  if (!parcoursIndemnisation || !Array.isArray(questionnaire?.rubriques)) throw new Error('The answer is no declaration');
  return { ...answer!, parcoursIndemnisation: { ...parcoursIndemnisation, elements: parcoursIndemnisation.elements ?? [] } };
}

const withInfo = (payload: ClaimsPathPayload, info: Partial<ClaimsPathInfo>): ClaimsPathPayload => ({
  ...payload,
  parcoursIndemnisation: { ...payload.parcoursIndemnisation, ...info },
});

const yesNo = (value: boolean | undefined) => (value ? 'OUI' : 'NON');

/** A copy of the payload that tells what the claim is about. */
export function fillContractInfosInPayload(payload: ClaimsPathPayload, declaration: ClaimDeclaration, family: string): ClaimsPathPayload {
  const { product, vehicle } = asItCame(declaration);
  const { customer } = declaration;
  return withInfo(payload, {
    ciecodc: product?.codeCie,
    catdetx: product?.csd,
    numeroContratAssure: product?.numero,
    ...contactOf(customer),
    // The engine's day is that of UTC.
    dateDuJour: new Date().toISOString().slice(0, 10),
    ...occupancyOf(customer, family),
    ...(family === CLAIMS_FAMILY_AUTO && { bienAssure: vehicle?.type, immatriculationAssure: vehicle?.immatriculation }),
  });
}

const contactOf = (customer: ClaimDeclarationCustomer | undefined): Partial<ClaimsPathInfo> => ({
  emailAssure: customer?.email,
  telephoneAssure: customer?.phone,
  majEmail: yesNo(customer?.majEmail),
  majTelephone: yesNo(customer?.majTelephone),
});

const occupancyOf = (customer: ClaimDeclarationCustomer | undefined, family: string | undefined): Partial<ClaimsPathInfo> =>
  family === CLAIMS_FAMILY_MRH
    ? {
        qualiteAssure: customer?.quality,
        locationMeuble: customer?.rentFurnished?.toUpperCase(),
        locataireEnPlace: customer?.occupantInPlace?.toUpperCase(),
        congeDonne: customer?.holiday?.toUpperCase(),
        dateConge: customer?.holidayDate,
      }
    : {};

/** A copy of the payload that tells how to reach the customer, and how they live in their home. */
export const fillInsuredInPayload = (
  payload: ClaimsPathPayload,
  customer: ClaimDeclarationCustomer | undefined,
  family: string | undefined,
): ClaimsPathPayload => withInfo(payload, { ...contactOf(customer), ...occupancyOf(customer, family) });

/** The customer with the contact data confirmed at the end: what differed from the profile before still does. */
export const withContact = (customer: ClaimDeclarationCustomer | undefined, email: string, phone: string): ClaimDeclarationCustomer => ({
  ...customer,
  email,
  phone,
  majEmail: !!customer?.majEmail || email !== customer?.email,
  majTelephone: !!customer?.majTelephone || phone !== customer?.phone,
});

/** A copy of the payload with which the customer confirms the declaration. */
export const fillConfirmationInPayload = (payload: ClaimsPathPayload, customer: ClaimDeclarationCustomer): ClaimsPathPayload =>
  withInfo(payload, { ...contactOf(customer), dateValidationAssure: CalendarDate.today().format('YYYY-MM-DD') });

/** A copy of the payload that tells who is insured. */
export function fillCustomerInfosInPayload(payload: ClaimsPathPayload, customer: ClientReferent): ClaimsPathPayload {
  const { infosGeneralesClient: general, adresse } = asItCame(customer);
  return withInfo(payload, {
    raisonSociale: general?.raisonSociale,
    nomAssure: general?.nom,
    prenomAssure: general?.prenom,
    civiliteAssure: general?.civiliteCient,
    adresseAssure: {
      complementAdresse1: adresse?.complementAdresse1,
      complementAdresse2: adresse?.complementAdresse2,
      adresseData: adresse?.adresseData,
      codePostal: adresse?.codePostal,
      lieuDitBp: adresse?.lieuDitBp,
      pays: adresse?.pays,
      ville: adresse?.ville,
    },
  });
}

export const getDriversInformations = ({ vehicle }: ClaimDeclaration): ClaimDriver[] | undefined =>
  asItCame(vehicle)?.conducteurs?.map(({ nom, personneMorale, prenom, type }) => ({ nom, personneMorale, prenom, type }));

// The sections

const getActiveRubric = (rubrics: ClaimsPathRubric[] | undefined) => rubrics?.find(({ actif }) => actif);

/** The sections among which the engine asks one. */
const getActiveBranch = ({ questionnaire }: ClaimsPathPayload) => getActiveRubric(getActiveRubric(questionnaire.rubriques)?.rubriques);

/** The section that the engine asks: a part of the document itself, so that answers written into it are sent. */
export const getTargetRubric = (payload: ClaimsPathPayload): ClaimsPathRubric | undefined =>
  getActiveRubric(getActiveBranch(payload)?.rubriques);

/** Its place in its branch, from 0; -1 without one. */
export const getActiveRubricIndex = (payload: ClaimsPathPayload): number =>
  getActiveBranch(payload)?.rubriques.findIndex(({ actif }) => actif) ?? -1;

/** All questions below the sections, in the order in which they are asked. The engine may leave empty lists out. */
export const questionsOf = (rubrics: readonly ClaimsPathRubric[] = []): ClaimsPathQuestion[] =>
  rubrics.flatMap(({ questions, rubriques }) => [...(questions ?? []), ...questionsOf(rubriques ?? [])]);

export type AnswerValue = ClaimsPathAnswer['libelle'] | readonly (ClaimsPathAnswer['libelle'] | null | undefined)[] | null | undefined;

/** Answers in the engine's form: one for each value, none for an empty one. */
export const toSelectedResponses = ({ idQuestion }: Pick<ClaimsPathQuestion, 'idQuestion'>, value: AnswerValue): ClaimsPathAnswer[] =>
  [value === '' ? null : value]
    .flat()
    .filter((libelle) => libelle !== null && libelle !== undefined)
    .map((libelle) => ({ idReponse: idQuestion, libelle }));

/**
 * Writes what the customer answers to the question at this place of the section, into the document itself.
 * `isComplete` tells the engine to go on to the next section.
 */
export function fillTargetRubric(payload: ClaimsPathPayload, value: AnswerValue, at: number, isComplete: boolean): void {
  const rubric = getTargetRubric(payload)!;
  const question = rubric.questions[at];
  question.reponsesSelectionnees = toSelectedResponses(question, value);
  rubric.complete = isComplete;
  payload.questionnaire.modePrecedent = false;
}

/** Has the next post ask for the section before; any answer written meanwhile takes that back. */
export function setPreviousMode(payload: ClaimsPathPayload): void {
  payload.questionnaire.modePrecedent = true;
}

/** A copy to go on with. Only the post that asks for the section before does: the engine may return its mark as it came. */
export function withoutPreviousMode(payload: ClaimsPathPayload): ClaimsPathPayload {
  const { questionnaire, ...rest } = structuredClone(payload);
  return { ...rest, questionnaire: { ...questionnaire, modePrecedent: false } };
}

/** The engine sends a list, a single answer, or none. One without a text is none. */
export const getSelectedResponses = ({ reponsesSelectionnees }: Pick<ClaimsPathQuestion, 'reponsesSelectionnees'>): ClaimsPathAnswer[] =>
  [reponsesSelectionnees ?? []].flat().filter(({ libelle }) => String(libelle ?? ''));

/** An address as the postal reference writes it. */
export type PlaceOfAddress = Pick<ClaimsPathQuestion, 'ad3' | 'ad4' | 'codePostal' | 'localite'>;

export const getFormattedAddresList = (places: readonly PlaceOfAddress[]): string[] =>
  places.map(({ ad3, codePostal, localite }) => `${ad3} ${codePostal} ${localite}`);

/** The place that the text names among those that were suggested. */
export const findPlace = <Place extends PlaceOfAddress>(places: readonly Place[], text: string): Place | undefined =>
  places[getFormattedAddresList(places).findIndex((name) => getAddressNormalized(name) === getAddressNormalized(text))];

/** Where a chosen address lies, or that nobody knows. */
export const addressOf = ({ ad3 = null, ad4 = null, codePostal = null, localite = null }: PlaceOfAddress = {}): PlaceOfAddress => ({
  ...{ ad3, ad4, codePostal, localite },
});

// What the engine's elements mean

type Elements = readonly ClaimsPathElement[];

const has = (elements: Elements, name: string, value: string) =>
  elements.some(({ typeElement, valeurElement }) => typeElement === name && valeurElement === value);

/** The declaration ends on the engine's own page, now or once it is confirmed. */
export const hasClaimsNowExitStepElement = (elements: Elements): boolean => has(elements, 'ETAPE_SORTIE_GENERIQUE', 'MAINTENANT');
export const hasClaimsEndExitStepElement = (elements: Elements): boolean => has(elements, 'ETAPE_SORTIE_GENERIQUE', 'FIN');
export const hasClaimsGenericExitStepElement = (elements: Elements): boolean =>
  hasClaimsNowExitStepElement(elements) || hasClaimsEndExitStepElement(elements);

/** Nothing needs to be declared. */
export const hasNoDeclarationElement = (elements: Elements): boolean => has(elements, 'SANS_DECLA', 'OUI');

/** A vehicle's broken glass: the customer goes on to a partner, with the green card alone in the light case. */
export const isBDGAutoFull = (elements: Elements, family: string): boolean =>
  family === CLAIMS_FAMILY_AUTO && has(elements, 'AUTO_CPT_BDG', 'OUI');
export const isBDGAutoLight = (elements: Elements, eventCode: string): boolean =>
  eventCode === 'BDGAUTO' && has(elements, 'AUTO_ALG_BDG', 'OUI');

/** "ALLEGE" for a short questionnaire. */
export const getClaimsQuizType = (payload: ClaimsPathPayload | undefined): string | undefined =>
  payload?.parcoursIndemnisation?.elements?.find(({ typeElement }) => typeElement === 'QUESTIONNAIRE')?.valeurElement;

const QUICK_QUESTIONNAIRE_EVENTS = [
  ...['VPAUTO', 'VOLAUTO', 'VIAUTO'],
  ...['BDGMRH', 'DDEMRH', 'DEMRH', 'IMRH', 'ENMRH', 'RVMRH', 'VOLMRH'],
];

/** Before a short questionnaire, customers learn how long it takes and what to have at hand. */
export const isDurationAndDocsPageNeeded = (payload: ClaimsPathPayload, eventCode: string): boolean =>
  getClaimsQuizType(payload) === 'ALLEGE' && QUICK_QUESTIONNAIRE_EVENTS.includes(eventCode);

/** Cards for the last page. */
export const getRichGenericElementList = ({ parcoursIndemnisation }: ClaimsPathPayload): ClaimsPathElement[] =>
  parcoursIndemnisation.elements.filter(({ typeElement }) => typeElement.includes('PARAMS_SORTIE_GENERIQUE_RICHE'));
