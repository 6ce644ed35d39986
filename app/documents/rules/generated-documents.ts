import type { WzSavingsContractDetails } from 'app/contracts/api/savings-records';
import { CalendarDate } from 'app/core/formats/calendar-date';
import type { AnnuityDocument, AttestationDocument, ContractDocuments, EditicDocument } from '../api/document-records';
import { DocumentType } from './document-types';

/** A document as lists show it. */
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

/** A file is found by its contract, too: what names none can't be opened. */
const ofType = (documents: EditicDocument[] | undefined, type: DocumentType) =>
  (documents ?? []).filter(({ numeroContrat, typeDocument }) => numeroContrat && typeDocument === type);

/** Letters and certificates that have been written. */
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

/** Certificates that are written when the customer asks. */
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

/** An answer about one contract may name others. */
export function documentsOfContract(all: ContractDocuments, number: string): ContractDocuments {
  const own = <Given extends { numeroContrat?: string }>(documents: Given[] = []) =>
    documents.filter(({ numeroContrat }) => numeroContrat === number);
  return {
    documentsAttestations: own(all.documentsAttestations),
    documentsCotisations: own(all.documentsCotisations),
    documentsAutres: own(all.documentsAutres),
  };
}

/** The documents of all contracts, for each that has any. */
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

/** Of a savings contract: changes of the last three years, statements of this year and the last, the three latest tax forms. */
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
