/*
 * Checks which documents the list functions keep and in which order. One set of documents serves
 * the first two tests, and ids stand for whole documents in the expectations; the savings test has
 * its own data and a fixed date.
 */
import type { ContractDocuments, EditicDocument } from '../api/document-records';
import type { DocumentType } from './document-types';
import { byContract, documentsOfContract, generatedDocuments, savingsDocuments, withAnnuityDocuments } from './generated-documents';

const document = (numeroCourrier: number, dateGeneration: string, typeDocument: DocumentType, numeroContrat = 'A'): EditicDocument => ({
  numeroCourrier,
  dateGeneration,
  typeDocument,
  numeroContrat,
  libelleDocument: `n° ${numeroCourrier}`,
});

describe('lists of documents', () => {
  // Includes documents that the lists must drop: 2 has an excluded type, 7 is a form and 8 has no
  // contract number.
  const all: ContractDocuments = {
    documentsAttestations: [
      { numeroContrat: 'A', listDocumentEditique: [document(1, '01022026', 'ATTESTATION'), document(2, '01052026', 'EXCLUS')] },
      { numeroContrat: 'B', listDocumentEditique: [document(3, '01052026', 'ATTESTATION', 'B')] },
    ],
    documentsCotisations: [document(4, '31122025', 'COTISATION'), document(5, '02012026', 'COTISATION')],
    documentsAutres: [document(6, '02012026', 'AUTRES'), { ...document(8, '02012026', 'AUTRES'), numeroContrat: undefined }],
    documentsFormulaires: [document(7, '01052026', 'FORMULAIRES')],
  };
  const ids = (documents: { id: string | number }[]) => documents.map(({ id }) => id);

  it('contain the generated documents of a contract, the newest first', () => {
    // 1 is from February 2026, 5 and 6 from 2 January, 4 from December 2025. 5 and 6 share a date,
    // so they keep the order in which the lists are joined: contributions before others.
    expect(ids(generatedDocuments(documentsOfContract(all, 'A')))).toEqual([1, 5, 6, 4]);
    expect(ids(generatedDocuments(documentsOfContract({}, 'A')))).toEqual([]);
    expect(byContract(all)).toEqual({ A: documentsOfContract(all, 'A'), B: documentsOfContract(all, 'B') });
  });

  it('include the documents of annuities', () => {
    const annuity = [{ numeroRente: 'R1', numeroCourrier: '9', dateGeneration: '15012026' }];
    // The annuity document of 15 January falls between 1 (1 February) and 5 (2 January). Document
    // 3 appears because no contract is selected here.
    expect(ids(withAnnuityDocuments(generatedDocuments(all), annuity))).toEqual([3, 1, '9', 5, 6, 4]);
  });

  it('leave out old documents of savings contracts', () => {
    // With today at 15 June 2026, an amendment of 15 June 2023 is just too old and one of 16 June
    // 2023 stays. Statements count from 2025.
    vi.useFakeTimers({ now: new Date('2026-06-15T12:00'), toFake: ['Date'] });
    const found = savingsDocuments({
      listeAvenants: [{ dateEnvoi: '16062023' }, { dateEnvoi: '15062023' }],
      listeEtatsSituation: [{ dateEtatSituation: '31122024' }, { dateEtatSituation: '1012025' }],
      listeIFU: ['2021', '2025', '2023', '2022', '2024'].map((year) => ({ dateIFU: `0102${year}` })),
    });
    // Restored before the expectation, so that a failing one doesn't leave the fake date to later
    // tests.
    vi.useRealTimers();
    expect(found.map((each) => each.dateEnvoi ?? each.dateEtatSituation ?? each.dateIFU)).toEqual([
      '01022025',
      // A date that is sent as a number has no leading zero.
      '1012025',
      '01022024',
      '16062023',
      '01022023',
    ]);
  });
});
