import { signal } from '@angular/core';
import { FormControl } from '@angular/forms';
import type { Subscription } from 'rxjs';
import { FORM_ANSWER_DEBOUNCE_MS } from 'app/core/area-constants';
import { readNumber } from 'app/core/formats/amounts';
import { CalendarDate } from 'app/core/formats/calendar-date';
import { findChoice, getValueNormalized } from 'app/core/formats/string-utils';
import type { FastAnswer, FastQuestion } from '../../api/fast-records';
import { AnswerValue, answerText, getAnswers } from '../../rules/fast-answers';
import { FAST_TRUE_FALSE_VALUES, FAST_YES_NO_VALUES } from '../../rules/fast-constants';
import { AnswerCheck, checksOf } from '../../rules/question-checks';
import { QuestionInputType, asksForFiles } from '../../rules/question-input-type';

const { Text, BigText, Alphanumeric, Email, Number, SingleChoice, SingleChoiceList, MultipleChoice, NotEditable, Empty } =
  QuestionInputType;

/** Question types with a typed answer, which is debounced. */
const TYPED: string[] = [Text, BigText, Alphanumeric, Email, Number];
const ONE_OF_CHOICES: string[] = [SingleChoice, SingleChoiceList];
const TOLD: string[] = [NotEditable, Empty];
/** Questions that are answered with one of two fixed words, or not at all. */
const FIXED_CHOICES: Partial<Record<string, string[]>> = {
  [QuestionInputType.YesNo]: Object.values(FAST_YES_NO_VALUES),
  [QuestionInputType.TrueFalse]: Object.values(FAST_TRUE_FALSE_VALUES),
};

/**
 * A question on the page. The field keeps the customer's answer as it was typed, unless the answer is no longer offered or the rules
 * service returns a different one.
 */
export class AskedFormQuestion {
  readonly control = new FormControl<AnswerValue>('', { nonNullable: true });
  readonly question = signal<FastQuestion>(undefined!);
  readonly checks = signal<AnswerCheck[]>([]);

  /** Resolves when the chosen files have been checked: with false if one of them was refused. */
  settle = (): Promise<boolean> => Promise.resolve(true);

  private isUnsent = false;
  private known: AnswerValue;
  private readonly changes: Subscription;
  private pause?: ReturnType<typeof setTimeout>;

  constructor(
    question: FastQuestion,
    /** Files that the customer chose when the question was asked before. */
    files: readonly File[],
    private readonly give: (value: AnswerValue) => void,
    /** Called when the answer on the page changes, even if it isn't valid yet. */
    private readonly tellChange: () => void,
  ) {
    this.known = asksForFiles(question) ? (files.length ? files : '') : heldValue(question);
    this.control.setValue(this.known);
    if (TOLD.includes(question.typeReponse)) this.control.disable();
    this.changes = this.control.valueChanges.subscribe((value) => this.hear(value));
    // The rules service may no longer know the names of the files, so the answer is handed over again.
    if (files.length && answerText(question) !== getAnswers(question, files)[0].libelle) this.handOverAfter(0);
  }

  /** Whether the question in a changed form can keep this field, as it still needs the same kind of answer. */
  asksLike({ typeReponse }: FastQuestion): boolean {
    return typeReponse === this.question().typeReponse;
  }

  take(question: FastQuestion, limitInMo: number): void {
    this.question.set(question);
    this.checks.set(checksOf(question, limitInMo));
    this.control.setValidators(this.checks().flatMap(({ rule }) => rule ?? []));
    const { value } = this.control;
    // The field must show what will be sent, so it takes over an answer that the rules service has changed. If only the spelling differs,
    // the customer's text stays.
    const isOwn =
      this.control.enabled &&
      (this.isUnsent || asksForFiles(question) || isSameAnswer(question, getAnswers(question, value)) || !canShow(question));
    const held = isOwn ? value : heldValue(question);
    const offered = stillOffered(question, held);
    if (String(offered) === String(value)) return this.control.updateValueAndValidity();
    this.known = held;
    this.control.setValue(offered);
  }

  /**
   * Hands over the answer without waiting for the debounce. An invalid answer isn't handed over, except a changed list of files: otherwise,
   * removed files would still be sent.
   */
  handOver(): void {
    clearTimeout(this.pause);
    if (!this.isUnsent || !(this.control.valid || asksForFiles(this.question()))) return;
    this.isUnsent = false;
    this.give(this.control.value);
  }

  /** Called when the question or its page is gone. An answer that wasn't handed over yet is dropped. */
  end(): void {
    clearTimeout(this.pause);
    this.changes.unsubscribe();
  }

  private hear(value: AnswerValue | null): void {
    if (value === this.known) return;
    // A list resets its value when its choices change. The answer is restored only in the control, not in the list: if the choice is
    // missing there, the list would reset it again and again.
    if (value === null) return this.control.setValue(this.known, { emitModelToViewChange: false });
    this.known = value;
    this.handOverAfter(TYPED.includes(this.question().typeReponse) ? FORM_ANSWER_DEBOUNCE_MS : 0);
    // Must come last: it can lead to `take()`, which must know by then that the answer hasn't been sent.
    this.tellChange();
  }

  private handOverAfter(pause: number): void {
    this.isUnsent = true;
    clearTimeout(this.pause);
    this.pause = setTimeout(() => this.handOver(), pause);
  }
}

function heldValue(question: FastQuestion): AnswerValue {
  const answers = question.reponsesSelectionnees ?? [];
  if (question.typeReponse === MultipleChoice) return answers.flatMap(({ idReponse }) => idReponse ?? []);
  if (question.typeReponse === Number) return answerText(question);
  const text = String(answers[0]?.libelle ?? '');
  if (question.typeReponse === QuestionInputType.Date) return CalendarDate.read(text)?.toString() ?? text;
  return stillOffered(question, text) || text;
}

/** Returns the answer in a form that can be compared: without accents and spaces, in capitals, and numbers without extra zeros. */
const plain = (question: FastQuestion): string => {
  const text = getValueNormalized(answerText(question)).replace(/\s/g, '');
  return question.typeReponse === Number ? String(readNumber(text)) : text;
};
/** Whether the field can show the answer of the rules service. An answer that the field can't show must not replace the customer's. */
const canShow = (question: FastQuestion): boolean => {
  const held = String(stillOffered(question, heldValue(question)));
  return !answerText(question) || (question.typeReponse === QuestionInputType.Date ? !!CalendarDate.read(held) : !!held);
};
const isSameAnswer = (question: FastQuestion, reponsesSelectionnees: FastAnswer[]): boolean =>
  plain(question) === plain({ ...question, reponsesSelectionnees });

function stillOffered({ typeReponse, reponses }: FastQuestion, value: AnswerValue): AnswerValue {
  if (typeReponse === MultipleChoice) {
    const offered = ([...value] as string[]).filter((id) => reponses?.some(({ idReponse }) => idReponse === id));
    return offered.length === value.length ? value : offered;
  }
  const isOneOf = ONE_OF_CHOICES.includes(typeReponse);
  const choices = FIXED_CHOICES[typeReponse] ?? (isOneOf ? (reponses ?? []).map(({ libelle }) => String(libelle ?? '')) : undefined);
  return choices ? (findChoice(choices, String(value)) ?? '') : value;
}
