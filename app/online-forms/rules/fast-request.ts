/*
 * Fills a form with what is known about the customer, and turns an answered form into the request
 * to be sent. Both directions recognise questions by their `attribut`. Filling in returns a
 * changed form, while building the request copies the section tree and also reads the answers for
 * contact details and the reference, which take precedence over the stored customer data.
 */
import type { UserInfo } from 'app/authentication/api/user-info';
import type { ContractSummary } from 'app/contracts/api/contract-detail-records';
import type { OrboxUpload } from 'app/core/files/orbox-api.service';
import { phoneAtHome } from 'app/core/formats/string-utils';
import type { EaiClient, EaiField, EaiRequest, EaiRubric } from 'app/core/requests/eai-request';
import type { ClientReferent, Intermediary } from 'app/customer/api/customer-records';
import type { FastForm, FastQuestion, FastRubric } from '../api/fast-records';
import { FAST_CONTRACT_REFERENCE_TYPE, FAST_REFERENCE_TYPE_PRIORITIES } from './fast-constants';
import { mapQuestions } from './fast-helper';

/** Questions that the app can answer for the customer, by their `attribut`. */
export const FastQuestionAttribute = {
  Civility: 'civilite',
  LastName: 'nom',
  FirstName: 'prenom',
  ContractNumber: 'numContrat',
  CorporateName: 'raisonSociale',
  Phone: 'tel',
  Email: 'email',
  AnnuitantNumber: 'NumRentier',
} as const;

/** The customer, and the contract or annuitant that the request is about. */
export interface FastCustomer {
  /**
   * Without a user, the e-mail address and phone number of the client can only come from the
   * answers.
   */
  user: UserInfo | undefined;
  customer: ClientReferent;
  /** Number of the contract or of the annuitant. */
  contractId: string;
}

/** Returns the known answer to a question with this attribute. `civilityOf` converts a civility code to a text, such as "Madame". */
export function getDefaultValueFromAttribute(
  attribute: string | null | undefined,
  { user, customer, contractId }: FastCustomer,
  civilityOf: (code: string) => string,
): string | null | undefined {
  const { civiliteCient, nom, prenom, raisonSociale } = customer.infosGeneralesClient ?? {};
  const { Civility, LastName, FirstName, ContractNumber, CorporateName, Phone, Email, AnnuitantNumber } = FastQuestionAttribute;
  // Compares the exact case: `numContrat` gets an answer, `numcontrat` doesn't.
  switch (attribute) {
    case Civility:
      return civiliteCient && civilityOf(civiliteCient);
    case LastName:
      return nom;
    case FirstName:
      return prenom;
    case CorporateName:
      return raisonSociale;
    case Phone:
      // Falls back to the number as stored if the conversion gives nothing.
      return phoneAtHome(user?.telephoneMobile) || user?.telephoneMobile;
    case Email:
      return user?.email;
    case ContractNumber:
    case AnnuitantNumber:
      // Both questions get the same number, since `contractId` holds whichever of the two the
      // request is about.
      return contractId;
    default:
      return undefined;
  }
}

/** Returns the form with the answers that the app already knows. */
export const preFillForm = (form: FastForm, who: FastCustomer, civilityOf: (code: string) => string): FastForm =>
  mapQuestions(form, (question) => {
    // A known value replaces an existing answer. A missing or blank one leaves the question as it
    // is, so no empty answer is added.
    const libelle = getDefaultValueFromAttribute(question.attribut, who, civilityOf)?.trim();
    return libelle ? { ...question, reponsesSelectionnees: [{ libelle }] } : question;
  });

/**
 * The literal type `true` makes the compiler reject a document that isn't marked with `toDelete`.
 */
export type UploadedFastDocument = OrboxUpload & { typeDocument?: string; toDelete: true };

interface FastRequest extends FastCustomer {
  form: FastForm;
  documents: UploadedFastDocument[];
  intermediary: Intermediary | undefined;
  contract: ContractSummary['contract'] | undefined;
}

/**
 * Builds the client from several spreads, of which later ones win, so `answeredClient` has to stay
 * last to override the stored data. Only the first top-level section of the form is sent. Without
 * one, the request has an empty `rubrique` and no answers.
 */
export function buildFastRequest({ form, documents, user, customer, contractId, intermediary, contract }: FastRequest): EaiRequest {
  const { nom, prenom, dateNaissance, raisonSociale, idRce, civiliteCient, reseau } = customer.infosGeneralesClient ?? {};
  const [root] = form.questionnaire.rubriques ?? [];
  return {
    orboxPieces: documents,
    client: {
      ...known({ nom, prenom, dateNaissance, raisonSociale, idRce, civilite: civiliteCient }),
      ...known({ mail: user?.email, tel: user?.telephoneMobile }),
      ...known({ codeProduit: contract?.codeProduit, codeSystemeOrigine: contract?.systemeOrigine }),
      ...answeredClient(root ? questionsByDepth(root) : [], contractId),
    },
    intermediaire: {
      prenom: '',
      ...known({
        nom: intermediary?.bureau?.nom,
        mail: intermediary?.email,
        tel: intermediary?.bureau?.telephone1,
        reseau: intermediary?.reseau?.libelle || reseau?.libelle,
        codeCompagnie: contract?.codeCie,
        codePortefeuille: contract?.codePtf,
      }),
    },
    options: { odm: true, recapitulatif: { generation: true } },
    codeOrigine: 'eci',
    type: 'FAST',
    rubrique: root ? eaiRubric(root) : ({} as EaiRubric),
  };
}

type Known<Values> = { [Name in keyof Values]?: NonNullable<Values[Name]> };

/**
 * Drops only null and undefined. Empty texts, 0 and false are kept.
 */
const known = <Values extends object>(values: Values): Known<Values> =>
  Object.fromEntries(Object.entries(values).filter(([, value]) => value !== undefined && value !== null)) as Known<Values>;

/**
 * Keeps one entry per selected answer, with an empty text for an answer without a title, so the
 * positions stay the same.
 */
const valuesOf = ({ reponsesSelectionnees }: FastQuestion): string[] => (reponsesSelectionnees ?? []).map(({ libelle }) => libelle ?? '');

const eaiField = (question: FastQuestion): EaiField => ({
  id: question.idQuestion,
  libelle: question.libelle,
  type: question.typeReponse,
  obligatoire: !!question.obligatoire,
  valeur: valuesOf(question),
  cle: question.attribut,
  sousType: question.typeFichier,
});

/**
 * Calls itself for subsections, which keeps their nesting and order. Empty or missing lists add no
 * property at all, because spreading a falsy value adds nothing.
 */
const eaiRubric = ({ idRubrique, titre, rubriques, questions }: FastRubric): EaiRubric => ({
  id: idRubrique,
  libelle: titre,
  ...(rubriques?.length && { rubriques: rubriques.map(eaiRubric) }),
  ...(questions?.length && { champs: questions.map(eaiField) }),
});

/** Returns all questions. Those of subsections come before the section's own. */
const questionsByDepth = ({ rubriques = [], questions = [] }: FastRubric): FastQuestion[] => [
  ...(rubriques ?? []).flatMap(questionsByDepth),
  ...(questions ?? []),
];

/**
 * Returns the contact details and the reference that the answers contain. The reference with the highest priority is used, or the last one
 * of the same priority.
 */
function answeredClient(questions: FastQuestion[], contractId: string): EaiClient {
  const client: EaiClient = contractId ? { reference: contractId, typeReference: FAST_CONTRACT_REFERENCE_TYPE } : {};
  // Starts at 1 with a contract, so an annuitant (0) can't replace it. Without one it starts at
  // -1, below all priorities, and any answered reference is accepted.
  let reached = FAST_REFERENCE_TYPE_PRIORITIES.find(({ reference }) => reference === client.typeReference)?.priority ?? -1;
  for (const question of questions) {
    // Only the first answer of a question counts.
    const [value] = valuesOf(question);
    const named = FAST_REFERENCE_TYPE_PRIORITIES.find(({ attribut }) => attribut === question.attribut?.toLowerCase());
    // `>=` lets a later question of the same priority win: of the contracts "C2" and "C3", the
    // second is used. An empty value never replaces a reference.
    if (named && value && named.priority >= reached) {
      Object.assign(client, { reference: value, typeReference: named.reference });
      reached = named.priority;
    }
    // A customer who clears the field doesn't want to be contacted that way.
    if (question.attribut === FastQuestionAttribute.Email) client.mail = value || undefined;
    // The property is set even if it is undefined, so the spread in `buildFastRequest` overwrites
    // the stored number. If the form has no such question, the stored number remains.
    if (question.attribut === FastQuestionAttribute.Phone) client.tel = value || undefined;
  }
  return client;
}
