/*
 * Feeds `recapRows` a small questionnaire for each case and checks the rows it returns. `question`
 * builds one question, and `payloadOf` nests it in the second section, beside a first section
 * whose own answer must never turn up.
 */
import type { ClaimsPathPayload } from '../../api/claims-path-records';
import { recapRows } from './recap-rows';

/**
 * The type doubles as the label, so a row can be traced to its question. `own` is spread last and
 * can replace any default, as the case with one answer object instead of an array does.
 */
const question = (typeReponse: string, answers: string[], own: object = {}) => ({
  typeReponse,
  libelleRecap: typeReponse,
  aRecapituler: true,
  reponsesSelectionnees: answers.map((libelle) => ({ libelle })),
  ...own,
});

/**
 * The empty objects stand for levels without children or questions, which the walk through the
 * sections has to get past.
 */
const payloadOf = (...questions: object[]) =>
  ({
    questionnaire: {
      rubriques: [
        { rubriques: [{ rubriques: [{ questions: [question('choix_unique', ['Accident'])] }] }] },
        { rubriques: [{}, { rubriques: [{}, { questions }] }] },
      ],
    },
  }) as unknown as ClaimsPathPayload;

describe('the summary of a declaration', () => {
  it.each([
    [question('saisir_une_date', ['2026-11-30']), ['30/11/2026'], 'answers'],
    [question('choisir_un_assureur', ['01|02|Assurances du Port']), ['Assurances du Port'], 'answers'],
    [question('saisir_un_decimal', ['120.50']), ['120,50'], 'answers'],
    [question('choix_multiple', ['Avant', 'Toit']), ['Avant', 'Toit'], 'answers'],
    [question('saisir_une_chaine', [], { reponsesSelectionnees: { libelle: 'seul' } }), ['seul'], 'answers'],
    [question('reponse_garage', ['Garage du Port']), ['Garage du Port'], 'garage'],
    [question('fichier_multiple', ['a.jpg|https://a', 'b.jpg|https://b']), ['a.jpg', 'b.jpg'], 'files'],
    [question('cacher', []), [], 'heading'],
    [question('saisir_un_decimal', [], { idQParent: 'CACHE_OBJET_2' }), [], 'answers'],
  ])('shows an answer in the form that the customer knows: %j', (asked, texts, place) => {
    // The array must hold exactly one row, so this fails as well if 'Accident' from the first
    // section slips in.
    expect(recapRows(payloadOf(asked))).toEqual([expect.objectContaining({ label: asked.typeReponse, texts, place })]);
  });

  it('leaves out unanswered questions and those not meant for the summary', () => {
    const unanswered = ['saisir_une_chaine', 'fichier_multiple'].map((kind) => question(kind, []));
    expect(recapRows(payloadOf(...unanswered, question('oui_non', ['Oui'], { aRecapituler: false })))).toEqual([]);
  });
});
