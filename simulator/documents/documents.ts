/*
 * Finds the documents of a contract and joins them for a whole customer. documentsOf prefers a
 * recording, adapted to the customer's children and claims, and otherwise falls back to a list
 * made from the contract itself. everyDocumentOf runs this for each contract and merges the lists
 * by kind, while annuities have statements of their own that don't pass through here.
 */
import { contract as fullContract, plain } from '../customers/contracts.ts';
import type { Customer } from '../customers/customers.ts';
import { RETOURS } from '../http/answer.ts';
import { isRecorded, recordingAbout, type Subject } from '../recorded/recorded.ts';

export interface GeneratedDocument {
  libelleDocument: string;
  numeroContrat: string;
  /**
   * A number here, but a string in the statements of annuities.
   */
  numeroCourrier: number;
  /** DDMMYYYY */
  dateGeneration: string;
  /** "ATTESTATION", "COTISATION" or "AUTRES". */
  typeDocument: string;
}

interface Documents {
  retours: typeof RETOURS;
  documentsAttestations: {
    numeroContrat: string;
    /**
     * generated() takes these as documents that can be opened, but not the certificates in the
     * next list.
     */
    listDocumentEditique: GeneratedDocument[];
    listDocumentAttestation: { libelleDocument: string }[];
  }[];
  documentsCotisations: GeneratedDocument[];
  documentsAutres: GeneratedDocument[];
  documentsFormulaires: GeneratedDocument[];
}

/** Returns the documents of a contract for which no recording can be used: only the yearly payment notice, if there is a premium. */
function fewDocuments([, inShort]: Subject): Documents {
  const { categorieFamille, cotisation, dateEcheancePrincipale, libelle1Contrat } = fullContract(inShort);
  // The due date has the month first. For 0915 the notice gets number 30600915 and the date 1509
  // with last year's year.
  const [, month, day] = /^(..)(..)/.exec(dateEcheancePrincipale)!;
  const notice = {
    categorieDocument: categorieFamille.dematFiliere,
    libelleDocument: `Avis d’échéance ${libelle1Contrat.toLowerCase()}`,
    numeroContrat: inShort.numero,
    numeroCourrier: 30600000 + Number(`${month}${day}`),
    dateGeneration: `${day}${month}${new Date().getFullYear() - 1}`,
    ordreAffichage: null,
    typeDocument: 'COTISATION',
  };
  // A premium of null or 0 gives no notice, but the contract keeps its entry with empty lists.
  return {
    retours: RETOURS,
    documentsAttestations: [{ numeroContrat: inShort.numero, listDocumentEditique: [], listDocumentAttestation: [] }],
    documentsCotisations: cotisation ? [notice] : [],
    documentsAutres: [],
    documentsFormulaires: [],
  };
}

const FOLDER = 'documents/documents-by-contract-number';

/** Returns the recorded documents, with a school certificate for each child at most, and letters about claims only if there are any. */
function recordedDocuments(subject: Subject): Documents | undefined {
  // The claims are read from the contract in short, where the key is missing if there are none.
  // The full record has an empty list by default, which would count as present in the filter
  // below.
  const [{ clientReferent }, { listSinistre }] = subject;
  const recorded = recordingAbout(FOLDER, subject) as Documents | undefined;
  if (!recorded) return undefined;
  const { nbEnfants = 0 } = clientReferent.infosGeneralesClient.situationPerso ?? {};
  const documentsAttestations = recorded.documentsAttestations.map((documents) => {
    const all = documents.listDocumentAttestation;
    // These are the school certificates beyond the number of children: with three certificates and
    // one child, the last two. Without situationPerso the number is 0, so none stays.
    const superfluous = all.filter(({ libelleDocument }) => libelleDocument.includes('scolaire')).slice(nbEnfants);
    // Certificates are compared as objects, not by label, so the ones to keep survive even if
    // their labels are equal.
    return { ...documents, listDocumentAttestation: all.filter((certificate) => !superfluous.includes(certificate)) };
  });
  const documentsAutres = recorded.documentsAutres.filter(({ libelleDocument }) => listSinistre || !libelleDocument.includes('sinistre'));
  return { ...recorded, documentsAttestations, documentsAutres };
}

export function documentsOf(subject: Subject): Documents {
  const [, inShort] = subject;
  // An active contract may use whatever recordingAbout finds; an ended one needs a recording under
  // its own number.
  const hasDocuments = fullContract(inShort).actif || isRecorded(`${FOLDER}/${plain(inShort.numero)}`);
  // Either a false condition or a missing recording leads to fewDocuments, so callers always get a
  // complete set of lists.
  return (hasDocuments && recordedDocuments(subject)) || fewDocuments(subject);
}

/**
 * Forms are left empty here, even if a contract's recording has some.
 */
export function everyDocumentOf(customer: Customer): Documents {
  const all = customer.contrats.map((contract) => documentsOf([customer, contract]));
  return {
    retours: RETOURS,
    documentsAttestations: all.flatMap(({ documentsAttestations }) => documentsAttestations),
    documentsCotisations: all.flatMap(({ documentsCotisations }) => documentsCotisations),
    documentsAutres: all.flatMap(({ documentsAutres }) => documentsAutres),
    documentsFormulaires: [],
  };
}

/** Returns the generated documents, each of which can be opened. */
export const generated = ({ documentsAttestations, documentsCotisations, documentsAutres }: Documents): GeneratedDocument[] => [
  ...documentsAttestations.flatMap(({ listDocumentEditique }) => listDocumentEditique),
  ...documentsCotisations,
  ...documentsAutres,
];

/** Returns the yearly statements of the annuities that are being paid. */
export const annuityDocumentsOf = ({ rentes = [] }: Customer) =>
  rentes
    .filter(({ statutCode }) => statutCode === '03' || statutCode === '07')
    .map(({ idRente }, index) => ({
      categorieDocument: '27315',
      libelleDocument: 'Attestation de paiement de rente 2025',
      numeroRente: idRente,
      numeroCourrier: String(70215834 + 77 * index),
      dateGeneration: `${26 + index}012026`,
      typeDocument: 'AUTRES',
      ressourceParent: 'rente',
    }));
