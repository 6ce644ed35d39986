import { CalendarDate } from 'app/core/formats/calendar-date';
import { getAddressNormalized, phoneAtHome } from 'app/core/formats/string-utils';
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

/** Returns the first document of a declaration, to which the claims engine answers with the events to choose from. */
export const initODMPayload = (family: string): ClaimsPathPayload => ({
  __DecisionID__: '1',
  parcoursIndemnisation: { elements: [{ typeElement: 'TYPEPRODUIT', valeurElement: family }], garanties: [] },
  questionnaire: { complet: false, compteurAppel: 0, modePrecedent: false, niveauAffichage: 3, rubriques: [] },
});

/** Returns the engine's answer. Throws if it has another form, as such an answer must not count as a declared claim. */
export function readPayload(answer: ClaimsPathPayload | null): ClaimsPathPayload {
  const { parcoursIndemnisation, questionnaire } = answer ?? {};
  if (!parcoursIndemnisation || !Array.isArray(questionnaire?.rubriques)) throw new Error('The answer is no declaration');
  return { ...answer!, parcoursIndemnisation: { ...parcoursIndemnisation, elements: parcoursIndemnisation.elements ?? [] } };
}

const withInfo = (payload: ClaimsPathPayload, info: Partial<ClaimsPathInfo>): ClaimsPathPayload => ({
  ...payload,
  parcoursIndemnisation: { ...payload.parcoursIndemnisation, ...info },
});

/** Part of a section's identifier. From this section on, the claims engine also receives the vehicle's drivers. */
const DRIVERS_RUBRIC = 'ACC_AUTO_R3';

const yesNo = (value: boolean | undefined) => (value ? 'OUI' : 'NON');

/**
 * Returns a copy of the payload with all that the app knows about the contract and the customer. Done for each request, as these data may
 * have changed since the last one.
 */
export function fillDeclarationInPayload(
  payload: ClaimsPathPayload,
  declaration: ClaimDeclaration,
  profile: ClientReferent,
): ClaimsPathPayload {
  const filled = fillCustomerInfosInPayload(fillContractInfosInPayload(payload, declaration, declaration.family ?? ''), profile);
  const hasDrivers = getTargetRubric(payload)?.idRubrique?.includes(DRIVERS_RUBRIC);
  return hasDrivers ? withInfo(filled, { conducteurs: getDriversInformations(declaration) }) : filled;
}

/** Returns a copy of the payload with the contract, the contact details, and the data about the home or vehicle. */
export function fillContractInfosInPayload(payload: ClaimsPathPayload, declaration: ClaimDeclaration, family: string): ClaimsPathPayload {
  const { product, vehicle } = asItCame(declaration);
  const { customer } = declaration;
  return withInfo(payload, {
    ciecodc: product?.codeCie,
    catdetx: product?.csd,
    numeroContratAssure: product?.numero,
    emailAssure: customer?.email,
    telephoneAssure: customer?.phone,
    majEmail: yesNo(customer?.majEmail),
    majTelephone: yesNo(customer?.majTelephone),
    // The engine expects the date in UTC.
    dateDuJour: new Date().toISOString().slice(0, 10),
    ...(family === CLAIMS_FAMILY_MRH && {
      qualiteAssure: customer?.quality,
      locationMeuble: customer?.rentFurnished?.toUpperCase(),
      locataireEnPlace: customer?.occupantInPlace?.toUpperCase(),
      congeDonne: customer?.holiday?.toUpperCase(),
      dateConge: customer?.holidayDate,
    }),
    ...(family === CLAIMS_FAMILY_AUTO && vehicle && { bienAssure: vehicle.type, immatriculationAssure: vehicle.immatriculation }),
  });
}

/** Returns the customer's e-mail address and the phone number to call first, without spaces. */
export function contactOfProfile({ contactPerso }: ClientReferent): { email: string; phone: string } {
  const { mail, telPortable, telFixe } = contactPerso ?? {};
  return { email: mail ?? '', phone: phoneAtHome(telPortable) || phoneAtHome(telFixe) };
}

/** Returns the customer with the contact details of the profile, except for those that were changed in the declaration. */
export function followProfile(customer: ClaimDeclarationCustomer, profile: ClientReferent): ClaimDeclarationCustomer {
  const { email, phone } = contactOfProfile(profile);
  return { ...customer, ...(email && !customer.majEmail && { email }), ...(phone && !customer.majTelephone && { phone }) };
}

/** Returns the customer with these contact details. They count as changed if they differ from the profile. */
export function withContact(
  customer: ClaimDeclarationCustomer,
  { email, phone }: { email: string; phone: string },
  profile: ClientReferent,
): ClaimDeclarationCustomer {
  const known = contactOfProfile(profile);
  return {
    ...customer,
    email,
    phone,
    majEmail: email !== known.email,
    majTelephone: phone !== known.phone,
  };
}

/** Returns a copy of the payload with which the customer confirms the declaration. */
export const fillConfirmationInPayload = (payload: ClaimsPathPayload): ClaimsPathPayload =>
  withInfo(payload, { dateValidationAssure: CalendarDate.today().format('YYYY-MM-DD') });

/** Returns a copy of the payload with the name and address of the insured. */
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

const getDriversInformations = ({ vehicle }: ClaimDeclaration): ClaimDriver[] | undefined =>
  asItCame(vehicle)?.conducteurs?.map(({ nom, personneMorale, prenom, type }) => ({ nom, personneMorale, prenom, type }));

// The sections

const getActiveRubric = (rubrics: ClaimsPathRubric[] | undefined) => rubrics?.find(({ actif }) => actif);

/** Returns the branch that contains the section being asked. */
const getActiveBranch = ({ questionnaire }: ClaimsPathPayload) => getActiveRubric(getActiveRubric(questionnaire.rubriques)?.rubriques);

/** Returns the section that the engine is asking. It's part of the document itself, so answers written into it are sent. */
export const getTargetRubric = (payload: ClaimsPathPayload): ClaimsPathRubric | undefined =>
  getActiveRubric(getActiveBranch(payload)?.rubriques);

/** Returns the index of the active section in its branch, or -1 if there is none. */
export const getActiveRubricIndex = (payload: ClaimsPathPayload): number =>
  getActiveBranch(payload)?.rubriques.findIndex(({ actif }) => actif) ?? -1;

/**
 * Returns all questions in these sections and in those inside them, in the order in which they are asked. The engine may leave out empty
 * lists.
 */
export const questionsOf = (rubrics: readonly ClaimsPathRubric[] = []): ClaimsPathQuestion[] =>
  rubrics.flatMap(({ questions, rubriques }) => [...(questions ?? []), ...questionsOf(rubriques ?? [])]);

export type AnswerValue = ClaimsPathAnswer['libelle'] | readonly (ClaimsPathAnswer['libelle'] | null | undefined)[] | null | undefined;

/** Converts a value to the engine's form: one answer for each value, none for an empty one. */
export const toSelectedResponses = ({ idQuestion }: Pick<ClaimsPathQuestion, 'idQuestion'>, value: AnswerValue): ClaimsPathAnswer[] =>
  [value === '' ? null : value]
    .flat()
    .filter((libelle) => libelle !== null && libelle !== undefined)
    .map((libelle) => ({ idReponse: idQuestion, libelle }));

/**
 * Writes an answer into the document itself. `at` is the index of the question. `isComplete` tells the engine to go on to the next section.
 */
export function fillTargetRubric(payload: ClaimsPathPayload, value: AnswerValue, at: number, isComplete: boolean): void {
  const rubric = getTargetRubric(payload)!;
  const question = rubric.questions[at];
  question.reponsesSelectionnees = toSelectedResponses(question, value);
  rubric.complete = isComplete;
  payload.questionnaire.modePrecedent = false;
}

/** Makes the next request ask for the previous section. `fillTargetRubric` resets this. */
export function setPreviousMode(payload: ClaimsPathPayload): void {
  payload.questionnaire.modePrecedent = true;
}

/**
 * Returns a copy without the flag that asks for the previous section. The flag is meant for a single request, but the engine may send it
 * back unchanged.
 */
export function withoutPreviousMode(payload: ClaimsPathPayload): ClaimsPathPayload {
  const { questionnaire, ...rest } = structuredClone(payload);
  return { ...rest, questionnaire: { ...questionnaire, modePrecedent: false } };
}

/** Returns the selected answers. The engine sends a list, a single answer or none; answers without a text are left out. */
export const getSelectedResponses = ({ reponsesSelectionnees }: Pick<ClaimsPathQuestion, 'reponsesSelectionnees'>): ClaimsPathAnswer[] =>
  [reponsesSelectionnees ?? []].flat().filter(({ libelle }) => String(libelle ?? ''));

/** Parts of an address, as the postal reference spells them. */
export type PlaceOfAddress = Pick<ClaimsPathQuestion, 'ad3' | 'ad4' | 'codePostal' | 'localite'>;

const nameOf = ({ ad3, codePostal, localite }: PlaceOfAddress): string => `${ad3} ${codePostal} ${localite}`;
/** With the complement, such as a village. */
const fullNameOf = (place: PlaceOfAddress): string => nameOf(place.ad4 ? { ...place, ad3: `${place.ad3} ${place.ad4}` } : place);

/** Returns the texts of the suggested places. The complement is only there if two texts would be the same. */
export function getFormattedAddresList(places: readonly PlaceOfAddress[]): string[] {
  const names = places.map(nameOf);
  const isUnique = (name: string) => names.indexOf(name) === names.lastIndexOf(name);
  return places.map((place, at) => (isUnique(names[at]) ? names[at] : fullNameOf(place)));
}

/**
 * Returns the suggested place that matches the text, or undefined. The text may have a complement that the suggestions don't need any more,
 * if the customer comes back to it.
 */
export function findPlace<Place extends PlaceOfAddress>(places: readonly Place[], text: string): Place | undefined {
  const isMeant = (name: string) => getAddressNormalized(name).trim() === getAddressNormalized(text).trim();
  const names = getFormattedAddresList(places);
  return places.find((place, at) => isMeant(names[at]) || isMeant(fullNameOf(place)));
}

/** Returns the parts of a chosen address, with null for those that are unknown. */
export const addressOf = ({ ad3 = null, ad4 = null, codePostal = null, localite = null }: PlaceOfAddress = {}): PlaceOfAddress => ({
  ...{ ad3, ad4, codePostal, localite },
});

// Meaning of the engine's elements

type Elements = readonly ClaimsPathElement[];

const has = (elements: Elements, name: string, value: string) =>
  elements.some(({ typeElement, valeurElement }) => typeElement === name && valeurElement === value);

/**
 * These functions tell whether the declaration ends on a page with the engine's own texts: at once, after the claim is declared, or in
 * either way.
 */
export const hasClaimsNowExitStepElement = (elements: Elements): boolean => has(elements, 'ETAPE_SORTIE_GENERIQUE', 'MAINTENANT');
export const hasClaimsEndExitStepElement = (elements: Elements): boolean => has(elements, 'ETAPE_SORTIE_GENERIQUE', 'FIN');
export const hasClaimsGenericExitStepElement = (elements: Elements): boolean =>
  hasClaimsNowExitStepElement(elements) || hasClaimsEndExitStepElement(elements);

/** Whether the event needs no declaration. */
export const hasNoDeclarationElement = (elements: Elements): boolean => has(elements, 'SANS_DECLA', 'OUI');

/**
 * Broken glass of a vehicle. The full case ends on the page with the repair partners; the light case opens the green card page in place of
 * the questions.
 */
export const isBDGAutoFull = (elements: Elements, family: string): boolean =>
  family === CLAIMS_FAMILY_AUTO && has(elements, 'AUTO_CPT_BDG', 'OUI');
export const isBDGAutoLight = (elements: Elements, eventCode: string): boolean =>
  eventCode === 'BDGAUTO' && has(elements, 'AUTO_ALG_BDG', 'OUI');

/** Returns whether the event ends without a declaration, on a page that opens in place of the questions. */
export const endsWithoutDeclaration = ({ parcoursIndemnisation: { elements } }: ClaimsPathPayload, eventCode: string): boolean =>
  hasNoDeclarationElement(elements) || hasClaimsNowExitStepElement(elements) || isBDGAutoLight(elements, eventCode);

/** Returns the type of the questionnaire, "ALLEGE" for a short one. */
export const getClaimsQuizType = (payload: ClaimsPathPayload | undefined): string | undefined =>
  payload?.parcoursIndemnisation?.elements?.find(({ typeElement }) => typeElement === 'QUESTIONNAIRE')?.valeurElement;

const QUICK_QUESTIONNAIRE_EVENTS = [
  ...['VPAUTO', 'VOLAUTO', 'VIAUTO'],
  ...['BDGMRH', 'DDEMRH', 'DEMRH', 'IMRH', 'ENMRH', 'RVMRH', 'VOLMRH'],
];

/** Returns whether a page before the questions tells how long they take. Only the short questionnaires of some events have this page. */
export const isDurationAndDocsPageNeeded = (payload: ClaimsPathPayload, eventCode: string): boolean =>
  getClaimsQuizType(payload) === 'ALLEGE' && QUICK_QUESTIONNAIRE_EVENTS.includes(eventCode);

/** Returns the elements for the cards on the last page. */
export const getRichGenericElementList = ({ parcoursIndemnisation }: ClaimsPathPayload): ClaimsPathElement[] =>
  parcoursIndemnisation.elements.filter(({ typeElement }) => typeElement.includes('PARAMS_SORTIE_GENERIQUE_RICHE'));
