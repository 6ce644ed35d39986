/*
 * Checks how forms are addressed and searched: URLs, branches, answers by title, and size limits
 * for attachments. The tests share one small form whose sections differ in just the details that
 * the search rules depend on, so a change to its IDs or their order can alter several results.
 */
import { ProductFamily } from 'app/contracts/rules/product-family';
import type { FastForm, FastRubric } from '../api/fast-records';
import { answeredRubrics } from './fast-answers';
import { FAST_BRANCH_QUESTION_ID } from './fast-constants';
import {
  convertFamilyProductToBranchId,
  createFastURL,
  extractBranches,
  extractForms,
  isFileTooBig,
  searchAttachmentLimitSizeInMo,
  searchBranch,
  searchQuestionAnswer,
} from './fast-helper';
import { FAST_FORMS_BY_PRODUCT_FAMILY } from './form-tables';

/**
 * Splits each label at its first space into an ID and a title: "B06 Multirisque Habitation"
 * becomes `B06` and "Multirisque Habitation".
 */
const question = (idQuestion: string, ...labels: string[]) => ({
  idQuestion,
  typeReponse: 'choix_unique',
  libelle: '',
  reponsesSelectionnees: [],
  reponses: labels.map((label) => ({ idReponse: label.split(' ')[0], libelle: label.split(' ').slice(1).join(' ') })),
});
const rubric = (idRubrique: string, rest: Partial<FastRubric> = {}): FastRubric => ({ idRubrique, ...rest });

/**
 * The pages sit on the third level, because the helpers reach them through the first section and
 * its first subsection. The page with the branch question comes first, as `answeredRubrics` skips
 * that one.
 */
const form: FastForm = {
  questionnaire: {
    rubriques: [
      rubric('R1', {
        rubriques: [
          rubric('R1F1', {
            rubriques: [
              rubric('R1F1P1', {
                questions: [question(FAST_BRANCH_QUESTION_ID, 'B05 Automobile', 'B06 Multirisque Habitation', 'B15 Rentes et pensions')],
              }),
              rubric('B05', { questions: [question('title', 'old Résiliation'), question('title', 'second Résiliation')] }),
              rubric('B05A145', { limiteTaillePj: 5 }),
              rubric('B05A14', { limiteTaillePj: 10, questions: [question('title', 'new Résiliation')] }),
              rubric('B06A14', { limiteTaillePj: 0, questions: null, rubriques: null }),
            ],
          }),
        ],
      }),
    ],
  },
};

describe('online forms', () => {
  // The first missing segment ends the path, even if later ones are given. Branch and form are put
  // in lower case, but the contract number keeps its case.
  it.each([
    [[], 'demande-en-ligne'],
    [['Habitation'], 'demande-en-ligne/habitation'],
    [['habitation', 'Résiliation - MRH', 'AB/1 2'], 'demande-en-ligne/habitation/r%C3%A9siliation%20-%20mrh/AB%2F1%202'],
    [['habitation', undefined, '12'], 'demande-en-ligne/habitation'],
    [[undefined, 'Résiliation', '12'], 'demande-en-ligne'],
  ])('%j has the URL %s', (given, url) => expect(createFastURL(...given)).toBe(url));

  // Product families are matched in their exact case, codes and titles in any case. "Habitation"
  // is thus neither a family nor the full title of a branch. "constructor" would find an inherited
  // property if the families were looked up in a plain object.
  it.each([
    ['habitation', 'B06'],
    ['habitation-multirisques-immeuble', 'B06'],
    ['b06', 'B06'],
    ['multirisque habitation', 'B06'],
    ['rentes', 'B15'],
    ['Habitation', undefined],
    ['caravaning', undefined],
    ['constructor', undefined],
  ])('finds the branch for "%s" in a URL: %s', (text, id) => {
    expect(searchBranch(extractBranches(form), text)?.idReponse).toBe(id);
  });

  it('have a branch for each product family that offers some', () => {
    const offers = Object.entries(FAST_FORMS_BY_PRODUCT_FAMILY).filter(([, forms]) => Object.keys(forms ?? {}).length);
    const families = Object.values(ProductFamily).filter((family) => offers.some(([key]) => key.startsWith(family)));
    expect(families.filter((family) => !convertFamilyProductToBranchId(family))).toEqual([]);
  });

  it('finds an answer by its title, in the last section with the question', () => {
    // "old" and "second" are in an earlier section, so the later section with "new" wins. Case is
    // ignored, but accents count.
    expect(searchQuestionAnswer(form, 'title', 'RÉSILIATION')?.idReponse).toBe('new');
    expect(searchQuestionAnswer(form, 'title', 'Resiliation')).toBeUndefined();
    expect(extractForms(form)).toEqual([]);
    // The sections after the first have questions but no selected answers, so none of them
    // remains.
    expect(answeredRubrics(form)).toEqual([]);
  });

  it('reads the size limit for attachments', () => {
    // `B05A145` has seven characters and is passed over, so `B05A14` gives 10. The limit 0 of
    // `B06A14` counts as not set and gives the default of 30.
    expect(['B05', 'B06'].map((branch) => searchAttachmentLimitSizeInMo(form, branch))).toEqual([10, 30]);
    expect(searchAttachmentLimitSizeInMo({ questionnaire: {} }, 'B05')).toBe(30);
    // 30 × 1048576 is 31457280: a file of exactly this size is still accepted, one more byte is
    // not.
    expect([31457280, 31457281].map((size) => isFileTooBig({ size }, 30))).toEqual([false, true]);
  });
});
