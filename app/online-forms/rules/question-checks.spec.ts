/*
 * Runs the rules from `checksOf` on real form controls and compares the names of the errors they
 * leave. Small builders make a question with just the property under test, and `errorsOf` turns
 * question and answer into a text that is empty when the answer is accepted.
 */
import { FormControl } from '@angular/forms';
import type { FastQuestion } from '../api/fast-records';
import { checksOf } from './question-checks';

const question = (more: Partial<FastQuestion>): FastQuestion => ({
  idQuestion: 'q',
  typeReponse: 'saisir_une_chaine',
  libelle: 'Question',
  reponses: [],
  reponsesSelectionnees: [],
  ...more,
});
const bound = (typeControle: string, valeur: string) => question({ controlesReponse: [{ typeControle, valeur, messageKO: 'Non' }] });
const ofKind = (typeReponse: string) => question({ typeReponse });
/**
 * Overrides `size` on the empty file, so that 30 MB needn't be allocated.
 */
const file = (size: number) => Object.defineProperty(new File([], 'a.pdf'), 'size', { value: size });
const MO = 1048576;

const errorsOf = (asked: FastQuestion, value: unknown, limit?: number) => {
  // Checks without a rule are dropped, so an unknown type or a broken expression accepts anything.
  const rules = checksOf(asked, limit).flatMap(({ rule }) => rule ?? []);
  return Object.keys(new FormControl(value, rules).errors ?? {}).join();
};

describe('the checks of an answer', () => {
  // Each row lists accepted answers, then refused ones. For `a|b`, `ac` and `cb` would pass if the
  // expression weren't grouped before `^` and `$` are added. `0x10` is refused although `Number`
  // would read it as 16.
  it.each<[FastQuestion, right: unknown[], wrong: unknown[]]>([
    [question({ obligatoire: true }), ['a', ' ', ['a']], ['', null, []]],
    [ofKind('email'), ['', 'a+b@c-d.fr', ' a@b.fr '], ['a@b.c', 'é@b.fr', 'a b@c.fr']],
    [ofKind('alphanumerique'), ['', 'A1', 'A1 '], ['a 1', 'é', ' ']],
    [question({ typeReponse: 'alphanumerique', attribut: 'numContrat' }), ['448/310 2'], []],
    [question({ typeReponse: 'alphanumerique', attribut: 'numcontrat' }), ['C1'], ['C/1']],
    [question({ typeReponse: 'alphanumerique', attribut: 'numsinistre' }), ['S1'], ['S/1']],
    [ofKind('saisir_une_date'), ['', '29/02/2024'], ['31/02/2024', '00/00/2024', '1/02/2024', '01-02-2024', '12//']],
    [bound('Egal', '[0-9]{5}'), ['', '75001', '75001 '], ['750011']],
    [bound('Egal', 'FR76( 3000)+'), ['FR76\u00a03000\u202f\u00a03000'], ['FR7630003000']],
    [bound('Egal', 'a|b'), ['a', 'b'], ['ac', 'cb']],
    [bound('Egal', '('), ['anything'], []],
    [bound('PasEgal', 'non'), ['', 'Non'], ['non', 'non ']],
    [bound('Sup', '0'), ['', null, '0.5', ' 12 ', '1e2'], ['0', '12,5', '0x10', '5 €']],
    [bound('SupEgal', '2'), ['', '2'], ['1.9']],
    [bound('Inf', '5'), ['', '-3'], ['5', '4,5']],
    [bound('InfEgal', '5'), ['', '5'], ['5.1']],
    [bound('Taille', '3'), ['', 'abc'], ['ab']],
    [bound('TailleMax', '10'), ['', '123456789'], ['1234567890']],
    [bound('TailleMin', '3'), ['', '1234'], ['123']],
    [bound('Autre', '3'), ['anything'], []],
  ])('accept only the right values for %o', (asked, right, wrong) => {
    // Unknown types and broken expressions are logged on purpose.
    vi.spyOn(console, 'error').mockReturnValue();
    // Filtering makes a failure name the wrongly judged answers.
    expect(right.filter((value) => errorsOf(asked, value))).toEqual([]);
    expect(wrong.filter((value) => !errorsOf(asked, value))).toEqual([]);
  });

  // A limit of 0 or undefined falls back to the default of 30.
  it.each([
    [5 * MO, 5, ''],
    [5 * MO + 1, 5, 'maxFileSize'],
    [30 * MO, 0, ''],
    [30 * MO + 1, undefined, 'maxFileSize'],
  ])('compare a file of %i bytes with a limit of %s Mo', (size, limit, errors) => {
    // The big file comes second, so checking only the first would fail.
    expect(errorsOf(ofKind('fichier'), [file(1), file(size)], limit)).toBe(errors);
    expect(errorsOf(ofKind('fichier'), '', limit)).toBe('');
  });
});
