import type { ClientReferent, Contract } from 'app/contracts/api/customer-records';
import type { ClaimDriver, ClaimsPathElement, ClaimsPathInfo, ClaimsPathPayload } from '../api/claims-path-records';
import { CLAIMS_FAMILY_AUTO, CLAIMS_FAMILY_MRH } from './claim-families';

/** The claim that the customer is declaring. */
export interface ClaimDeclaration {
  product?: Contract;
  customer?: {
    email?: string;
    /** Digits only. */
    phone?: string;
    majEmail?: boolean;
    majTelephone?: boolean;
    /** How the customer lives in the home. */
    quality?: string;
    /** These three are "Oui" or "Non". */
    rentFurnished?: string;
    occupantInPlace?: string;
    holiday?: string;
    /** "YYYY-MM-DD" */
    holidayDate?: string;
  };
  vehicle?: { type?: string; immatriculation?: string; conducteurs?: ClaimDriver[] };
}

const withInfo = (payload: ClaimsPathPayload, info: Partial<ClaimsPathInfo>): ClaimsPathPayload => ({
  ...payload,
  parcoursIndemnisation: { ...payload.parcoursIndemnisation, ...info },
});

const yesNo = (value: boolean | undefined) => (value ? 'OUI' : 'NON');

/** A copy of the payload that tells what the claim is about. */
export function fillContractInfosInPayload(payload: ClaimsPathPayload, declaration: ClaimDeclaration, family: string): ClaimsPathPayload {
  const { product, customer, vehicle } = declaration;
  return withInfo(payload, {
    ciecodc: product?.codeCie,
    catdetx: product?.csd,
    numeroContratAssure: product?.numero,
    emailAssure: customer?.email,
    telephoneAssure: customer?.phone,
    majEmail: yesNo(customer?.majEmail),
    majTelephone: yesNo(customer?.majTelephone),
    dateDuJour: new Date().toISOString().slice(0, 10),
    ...(family === CLAIMS_FAMILY_MRH && {
      qualiteAssure: customer?.quality,
      locationMeuble: customer?.rentFurnished?.toUpperCase(),
      locataireEnPlace: customer?.occupantInPlace?.toUpperCase(),
      congeDonne: customer?.holiday?.toUpperCase(),
      dateConge: customer?.holidayDate,
    }),
    ...(family === CLAIMS_FAMILY_AUTO && { bienAssure: vehicle?.type, immatriculationAssure: vehicle?.immatriculation }),
  });
}

/** A copy of the payload that tells who is insured. */
export function fillCustomerInfosInPayload(payload: ClaimsPathPayload, customer: ClientReferent): ClaimsPathPayload {
  const { infosGeneralesClient: general, adresse } = customer;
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
  vehicle?.conducteurs?.map(({ nom, personneMorale, prenom, type }) => ({ nom, personneMorale, prenom, type }));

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

/** Cards for the last page. */
export const getRichGenericElementList = ({ parcoursIndemnisation }: ClaimsPathPayload): ClaimsPathElement[] =>
  parcoursIndemnisation.elements.filter(({ typeElement }) => typeElement.includes('PARAMS_SORTIE_GENERIQUE_RICHE'));
