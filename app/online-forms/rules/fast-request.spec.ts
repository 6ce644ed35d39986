/*
 * Checks both directions between customer data and a form: known data filled in as answers, and
 * answers turned into a request. Small builders create forms with one nested section, and the same
 * customer serves as the starting point throughout, so that the expected values can be traced back
 * to either the customer or an answer.
 */
import type { FastForm, FastQuestion } from '../api/fast-records';
import { buildFastRequest, preFillForm } from './fast-request';

/**
 * Each text becomes a selected answer. Without texts the question is unanswered, which differs
 * from an answer with an empty text.
 */
const field = (attribut: string | null, ...texts: string[]): FastQuestion => ({
  idQuestion: `${attribut}`,
  typeReponse: 'saisir_une_chaine',
  libelle: 'Question',
  attribut,
  reponses: [],
  reponsesSelectionnees: texts.map((libelle) => ({ libelle })),
});
const formOf = (...questions: FastQuestion[]): FastForm => ({
  questionnaire: { rubriques: [{ idRubrique: 'R1', questions: [], rubriques: [{ idRubrique: 'R1F1', questions }] }] },
});

/**
 * `as never` lets a user with just two fields pass the type check. The phone number is null to
 * show that such values are left out of the request.
 */
const who = {
  user: { email: 'lea@a.example', telephoneMobile: null } as never,
  customer: { infosGeneralesClient: { nom: 'Roy', civiliteCient: '02', reseau: { code: 'A', libelle: 'Agents' } } },
  contractId: 'C/1',
};
const request = (form: FastForm, contractId = 'C/1') =>
  buildFastRequest({ ...who, contractId, form, documents: [], intermediary: undefined, contract: undefined });

describe('what a request refers to', () => {
  // The contract has priority 1, so a claim (2) or a ticket (4) replaces it, while an annuitant
  // (0) is used only if there is no contract. Attributes are compared in lower case here, so
  // `numTicket` and `numticket` are the same.
  it.each<[string, FastQuestion[], contract: string, reference?: string, type?: string]>([
    ['the contract for which the form was opened', [], 'C/1', 'C/1', 'CONTRAT'],
    ['nothing', [], ''],
    ['a claim', [field('numsinistre', 'S1')], 'C/1', 'S1', 'SINISTRE'],
    ['the contract, if the number of the claim is empty', [field('numsinistre', ''), field('numsinistre')], 'C/1', 'C/1', 'CONTRAT'],
    ['a ticket before a contract, in any order', [field('numTicket', 'T1'), field('numContrat', 'C2')], 'C/1', 'T1', 'TICKET'],
    ['the last of two contracts', [field('numContrat', 'C2'), field('numContrat', 'C3')], 'C/1', 'C3', 'CONTRAT'],
    ['the contract before an annuitant', [field('NumRentier', 'R1')], 'C/1', 'C/1', 'CONTRAT'],
    ['an annuitant', [field('NumRentier', 'R1')], '', 'R1', 'RENTIER'],
  ])('%s', (_, questions, contractId, reference, typeReference) => {
    const { client } = request(formOf(...questions), contractId);
    expect([client.reference, client.typeReference]).toEqual([reference, typeReference]);
  });
});

it('a request contains the contact details from the answers, the network and all questions', () => {
  const sent = request(formOf(field('email', 'new@a.example'), field(null, 'a', 'b')));
  // The e-mail address from the answers replaces the one of the user.
  expect(sent.client).toEqual({ nom: 'Roy', civilite: '02', mail: 'new@a.example', reference: 'C/1', typeReference: 'CONTRAT' });
  expect(sent.intermediaire).toEqual({ prenom: '', reseau: 'Agents' });
  expect(sent.rubrique.rubriques![0].champs!.map(({ valeur }) => valeur)).toEqual([['new@a.example'], ['a', 'b']]);
  // An emptied field removes the address, although the user has one.
  expect(request(formOf(field('email', ''))).client.mail).toBeUndefined();
});

it('a form opens with the known data of the customer, and keeps its other answers', () => {
  // "X" is overwritten because the last name is known, and "Léa" stays because the first name
  // isn't. `numcontrat` stays empty, as filling in compares attributes in their exact case, unlike
  // the search for the reference.
  const form = formOf(field('nom', 'X'), field('civilite'), field('prenom', 'Léa'), field('numcontrat'), field('NumRentier'));
  const filled = preFillForm(form, who, (code) => `title ${code}`);
  const [, inner] = [filled, filled.questionnaire.rubriques![0].rubriques![0]];
  expect(inner.questions!.map(({ reponsesSelectionnees }) => reponsesSelectionnees?.[0]?.libelle)).toEqual([
    'Roy',
    'title 02',
    'Léa',
    undefined,
    'C/1',
  ]);
});

// French numbers are expected in their national form and foreign ones as stored. A number of
// blanks is trimmed to nothing, so the question stays unanswered.
it.each([
  ['+33 (0)6 39 98 12 04', '0639981204'],
  ['+32 470 12 34 56', '+32 470 12 34 56'],
  ['  ', undefined],
])('the stored mobile number %j is filled in as %j', (telephoneMobile, answer) => {
  const filled = preFillForm(formOf(field('tel')), { ...who, user: { telephoneMobile } }, String);
  expect(filled.questionnaire.rubriques![0].rubriques![0].questions![0].reponsesSelectionnees).toEqual(answer ? [{ libelle: answer }] : []);
});
