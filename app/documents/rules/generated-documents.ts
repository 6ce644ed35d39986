import type { WzSavingsContractDetails } from 'app/contracts/api/savings-records';
import { CalendarDate } from 'app/core/formats/calendar-date';
import type { AnnuityDocument, AttestationDocument, ContractDocuments, EditicDocument } from '../api/document-records';
import { DocumentType } from './document-types';

/** A document that already exists, with the data that lists show. */
export interface GeneratedDocument {
  id: string | number;
  label: string;
  /** "DDMMYYYY" */
  date: string;
  type?: DocumentType;
  contractNumber?: string;
  annuityNumber?: string;
  isAnnuity?: boolean;
}

const dayOf = (text: string | null | undefined) => Number(CalendarDate.read(text) ?? -Infinity);

const shown = (document: EditicDocument): GeneratedDocument => ({
  id: document.numeroCourrier ?? '',
  label: document.libelleDocument ?? '',
  date: document.dateGeneration ?? '',
  type: document.typeDocument,
  contractNumber: document.numeroContrat,
});

const newestFirst = (documents: GeneratedDocument[]) => documents.sort((one, other) => dayOf(other.date) - dayOf(one.date));

/** Returns the documents of a type. Leaves out those without a contract number, as their files can't be requested. */
const ofType = (documents: EditicDocument[] | undefined, type: DocumentType) =>
  (documents ?? []).filter(({ numeroContrat, typeDocument }) => numeroContrat && typeDocument === type);

/** Returns the letters and certificates that already exist, the newest first. */
export function generatedDocuments({
  documentsAttestations,
  documentsCotisations,
  documentsAutres,
}: ContractDocuments): GeneratedDocument[] {
  const certificates = documentsAttestations?.flatMap(({ numeroContrat, listDocumentEditique = [] }) =>
    listDocumentEditique.map((document) => ({ numeroContrat, ...document })),
  );
  return newestFirst(
    [
      ...ofType(certificates, DocumentType.ATTESTATION),
      ...ofType(documentsCotisations, DocumentType.COTISATION),
      ...ofType(documentsAutres, DocumentType.AUTRES),
    ].map(shown),
  );
}

/** Returns the certificates that are created when the customer requests them. */
export const documentsOnTheFly = ({ documentsAttestations }: ContractDocuments): AttestationDocument[] =>
  (documentsAttestations ?? [])
    .flatMap(({ listDocumentAttestation }) => listDocumentAttestation ?? [])
    .filter(({ typeDocument }) => typeDocument === DocumentType.ATTESTATION);

export const withAnnuityDocuments = (documents: GeneratedDocument[], annuityDocuments: AnnuityDocument[] = []): GeneratedDocument[] =>
  newestFirst([
    ...documents,
    ...annuityDocuments.map(({ numeroCourrier, libelleDocument = '', dateGeneration = '', typeDocument, numeroRente }) => ({
      id: numeroCourrier,
      label: libelleDocument,
      date: dateGeneration,
      type: typeDocument,
      annuityNumber: numeroRente,
      isAnnuity: true,
    })),
  ]);

/** Returns the documents of one contract, without the forms. The back end's answer for a contract may also contain documents of others. */
export function documentsOfContract(all: ContractDocuments, number: string): ContractDocuments {
  const own = <Given extends { numeroContrat?: string }>(documents: Given[] = []) =>
    documents.filter(({ numeroContrat }) => numeroContrat === number);
  return {
    documentsAttestations: own(all.documentsAttestations),
    documentsCotisations: own(all.documentsCotisations),
    documentsAutres: own(all.documentsAutres),
  };
}

/** Returns the documents of each contract in the lists, by contract number. */
export function byContract(all: ContractDocuments): Record<string, ContractDocuments> {
  const lists = [all.documentsAttestations, all.documentsCotisations, all.documentsAutres, all.documentsFormulaires];
  const numbers = lists.flatMap((documents) => (documents ?? []).flatMap(({ numeroContrat }) => numeroContrat ?? []));
  return Object.fromEntries([...new Set(numbers)].map((number) => [number, documentsOfContract(all, number)]));
}

type Savings = WzSavingsContractDetails['contrat'];
export type SavingsDocument = Partial<
  NonNullable<Savings['listeAvenants']>[number] &
    NonNullable<Savings['listeEtatsSituation']>[number] &
    NonNullable<Savings['listeIFU']>[number]
>;

const savingsDay = ({ dateEnvoi, dateEtatSituation, dateIFU }: SavingsDocument) => dayOf(dateEnvoi ?? dateEtatSituation ?? dateIFU);
const latestFirst = (one: SavingsDocument, other: SavingsDocument) => savingsDay(other) - savingsDay(one);

/**
 * Returns the documents of a savings contract: amendments of the last three years, statements of this year and last year, and the three
 * latest tax forms.
 */
export function savingsDocuments({ listeAvenants, listeEtatsSituation, listeIFU }: Partial<Savings>): SavingsDocument[] {
  const threeYearsAgo = Number(CalendarDate.today().plus({ years: -3 }));
  const lastYear = new Date().getFullYear() - 1;
  const taxForms: SavingsDocument[] = [...(listeIFU ?? [])].sort(latestFirst).slice(0, 3);
  return [
    ...(listeAvenants ?? []).filter(({ dateEnvoi }) => dayOf(dateEnvoi) > threeYearsAgo),
    ...(listeEtatsSituation ?? []).filter(
      ({ dateEtatSituation }) => Number(CalendarDate.read(dateEtatSituation)?.format('YYYY')) >= lastYear,
    ),
    ...taxForms,
  ].sort(latestFirst);
}
