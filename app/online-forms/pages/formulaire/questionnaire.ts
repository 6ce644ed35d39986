import { Injectable, OnDestroy, computed, inject, signal } from '@angular/core';
import { FormControl, FormRecord } from '@angular/forms';
import { Store } from '@ngxs/store';
import { EMPTY, Observable, catchError, concat, concatMap, from, ignoreElements, of, shareReplay } from 'rxjs';
import type { FastQuestion, FastRubric } from '../../api/fast-records';
import type { AnswerValue } from '../../rules/fast-answers';
import { FAST_BRANCH_RUBRIC_ID } from '../../rules/fast-constants';
import { FormQuestionChanged, FormQuestionUpdateFormAnswer } from '../../state/fast.actions';
import type { FastCurrentForm } from '../../state/fast.selectors';
import { AskedFormQuestion } from './asked-question';

export interface AskedRubric {
  id: string;
  title?: string;
  questions: AskedFormQuestion[];
}

/** The questions on the page. Their fields and the typed answers are kept when the rules service changes the form. */
@Injectable()
export class FormQuestionnaire implements OnDestroy {
  private readonly store = inject(Store);

  readonly form = new FormRecord<FormControl<AnswerValue>>({});
  readonly rubrics = signal<AskedRubric[]>([]);
  readonly questions = computed(() => this.rubrics().flatMap(({ questions }) => questions));

  private asked = new Map<string, AskedFormQuestion>();
  private evaluation$: Observable<unknown> = EMPTY;
  private isSummedUp = false;

  /** Updates the questions when the rules service has changed the form, or when there is another form or none. */
  take(held: FastCurrentForm | undefined, limitInMo: number): void {
    const before = this.asked;
    this.isSummedUp = !!held?.isSummedUp;
    this.asked = new Map();
    const ask = (question: FastQuestion): AskedFormQuestion => {
      const known = this.asked.get(question.idQuestion) ?? before.get(question.idQuestion);
      const files = held?.filesToUpload[question.idQuestion]?.files ?? [];
      const asked = known?.asksLike(question)
        ? known
        : new AskedFormQuestion(
            question,
            files,
            (value) => this.give(asked, value),
            () => this.tellChange(),
          );
      this.asked.set(question.idQuestion, asked);
      asked.take(question, limitInMo);
      return asked;
    };
    this.rubrics.set(shownRubrics(held?.form.questionnaire.rubriques, ask));
    for (const [id, question] of before) {
      if (this.asked.get(id) === question) continue;
      question.end();
      if (!this.asked.has(id)) this.form.removeControl(id);
    }
    for (const [id, { control }] of this.asked) if (this.form.controls[id] !== control) this.form.setControl(id, control);
  }

  /** Hands over the latest answers and waits for the rules service. Then emits false if a file was refused, otherwise true. */
  settle(): Observable<boolean> {
    const asked = Array.from(this.asked.values());
    return from(Promise.all(asked.map((question) => question.settle()))).pipe(
      concatMap((areWhole) => {
        this.handOver();
        return concat(this.evaluation$.pipe(ignoreElements()), of(areWhole.every(Boolean)));
      }),
    );
  }

  /** Hands over the answers that still wait for their debounce, for example when the customer leaves the page. */
  handOver(): void {
    for (const question of this.asked.values()) question.handOver();
  }

  ngOnDestroy(): void {
    this.handOver();
    for (const question of this.asked.values()) question.end();
  }

  private tellChange(): void {
    if (this.isSummedUp) this.store.dispatch(new FormQuestionChanged());
  }

  private give(asked: AskedFormQuestion, value: AnswerValue): void {
    const action = new FormQuestionUpdateFormAnswer({ question: asked.question(), value });
    this.evaluation$ = this.store.dispatch(action).pipe(
      catchError(() => EMPTY),
      shareReplay(1),
    );
  }
}

/**
 * Returns all sections with questions in one list, each before its subsections. Leaves out the one that asks for the branch and the form.
 */
const shownRubrics = (rubrics: FastRubric[] | null | undefined, ask: (question: FastQuestion) => AskedFormQuestion): AskedRubric[] =>
  (rubrics ?? []).flatMap(({ idRubrique, titre, questions, rubriques }) => [
    ...(questions?.length && idRubrique !== FAST_BRANCH_RUBRIC_ID ? [{ id: idRubrique, title: titre, questions: questions.map(ask) }] : []),
    ...shownRubrics(rubriques, ask),
  ]);
