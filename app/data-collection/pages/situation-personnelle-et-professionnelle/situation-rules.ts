/*
 * Describes, as plain data, when each dependent question of the step is asked and what makes its
 * answer acceptable. Small predicates read the current answers, and each rule names in "follows"
 * at least the answers its predicate reads. Nothing here touches a form: conditionalFields applies
 * the rules to one, and the page reads the same list to choose its rows and to drop stale answers.
 * A predicate that starts to read another answer needs that field in "follows" as well.
 */
import { minValue } from 'app/core/formats/amounts';
import { existingDateValidator, notInFutureValidator } from 'app/core/formats/date-utils';
import { isSiretValid } from 'app/core/formats/string-utils';
import type { LcbftSituationModel } from 'app/data-collection/rules/collection-form';
import {
  INCOME_BRACKET_WITH_COMPLEMENT,
  INCOME_COMPLEMENT_THRESHOLD,
  ProfessionalSituation,
  YesNoAnswer,
} from 'app/data-collection/rules/data-collection-codes';
import type { FieldRule } from 'app/data-collection/widgets/conditional-fields';
import type { AbstractControl } from '@angular/forms';

type Situation = LcbftSituationModel;

/**
 * A status outside the known codes, such as 'EN_CONGE', is neither in activity nor ended, so none
 * of the questions tied to those two cases is asked.
 */
const isInActivity = ({ professionalSituation }: Situation) => professionalSituation === ProfessionalSituation.IN_ACTIVITY;
const hasEnded = ({ professionalSituation }: Situation) =>
  professionalSituation === ProfessionalSituation.RETIRED || professionalSituation === ProfessionalSituation.NO_ACTIVITY;
/**
 * One "yes" is enough, whatever the status.
 */
const isSelfEmployed = ({ nonEmployee, formerNonEmployee }: Situation) => [nonEmployee, formerNonEmployee].includes(YesNoAnswer.YES);

/**
 * An empty value fails as well, and so does a number typed with spaces.
 */
const hasFourteenDigits = ({ value }: AbstractControl<string | null>) => (/^\d{14}$/.test(value ?? '') ? null : { pattern: true });
const isSiret = ({ value }: AbstractControl<string | null>) => (isSiretValid(value ?? '') ? null : { format: true });

/** Returns the rules for the questions that depend on other answers. */
export const situationRules = (): FieldRule<Situation>[] => [
  {
    field: 'professionalCategoryNiv2',
    // Any status will do, even an unknown code. With isEmptied, a change of a followed answer
    // clears this one although the question is still asked.
    isAsked: ({ professionalSituation }) => !!professionalSituation,
    follows: ['professionalSituation'],
    isEmptied: true,
  },
  {
    field: 'professionalCategoryNiv3',
    isAsked: ({ professionalCategoryNiv2 }) => !!professionalCategoryNiv2,
    follows: ['professionalSituation', 'professionalCategoryNiv2'],
    isEmptied: true,
  },
  { field: 'nonEmployee', isAsked: isInActivity, follows: ['professionalSituation'], isEmptied: true },
  {
    field: 'startDateOfInactivity',
    isAsked: hasEnded,
    validators: [existingDateValidator, notInFutureValidator('maxDate')],
    follows: ['professionalSituation'],
  },
  { field: 'formerNonEmployee', isAsked: hasEnded, follows: ['professionalSituation'], isEmptied: true },
  { field: 'nafCode', isAsked: isSelfEmployed, follows: ['nonEmployee', 'formerNonEmployee'] },
  {
    field: 'siretNumber',
    // A retired self-employed person is still asked for the activity code and the business name,
    // but not for this number.
    isAsked: (answers) => isInActivity(answers) && isSelfEmployed(answers),
    validators: [hasFourteenDigits, isSiret],
    follows: ['professionalSituation', 'formerNonEmployee', 'nonEmployee'],
  },
  { field: 'socialReason', isAsked: isSelfEmployed, follows: ['nonEmployee', 'formerNonEmployee'] },
  {
    field: 'complementIncome',
    // The amount must exceed the threshold, while the minimum itself is accepted, hence the added
    // 1: 300 000 fails and 300 001 passes.
    isAsked: ({ annualIncomeBracket }) => annualIncomeBracket === INCOME_BRACKET_WITH_COMPLEMENT,
    validators: [minValue(INCOME_COMPLEMENT_THRESHOLD + 1)],
    follows: ['annualIncomeBracket'],
  },
];
