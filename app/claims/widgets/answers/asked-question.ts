import { Directive, Signal, Type, computed, inject, input, signal } from '@angular/core';
import { FormControl, ValidatorFn, Validators } from '@angular/forms';
import type { ClaimsPathQuestion } from 'app/claims/api/claims-path-records';
import type { UploadedClaimDocument } from 'app/claims/rules/claim-declaration';
import { AnswerValue, getSelectedResponses, toSelectedResponses } from 'app/claims/rules/claims-path';
import { findChoice } from 'app/core/formats/string-utils';
import type { Translator } from 'app/core/i18n/translator';
import { ModalService } from 'app/core/modals/modal.service';
import { later } from 'app/core/platform/later';
import type { FormErrorsConfig } from 'app/design-system/form-errors-config';
import type { FormField } from 'app/shell/blocks/form-fields/form-field';

/** Value of a field: a text, or a list with one text for each choice or file. */
export type FieldValue = string | readonly string[] | null;

/** How questions of one type are asked and answered. */
export interface AnswerKind {
  /** Settings of the form field for the answer. */
  field?: Partial<FormField>;
  /**
   * Component that shows the question in place of the default field. A question whose type has neither `field` nor `control` isn't shown.
   */
  control?: Type<AnswerControl>;
  /** Fixed choices, in place of those that the claims engine offers. The engine may name one of them as the default answer. */
  choices?: readonly string[];
  /** Set if the answers are files, which are uploaded when the section is sent. */
  takesFiles?: 'one' | 'several';
  /** Whether the question begins a block that can be repeated. The link that adds a copy shows the question's text. */
  opensBlock?: boolean;
  /** Whether the question has no answer of its own, so that none can be missing. */
  isTold?: boolean;
  /**
   * Validation rules besides the one for required answers, each with its error and the translation key of its message. An error without a
   * rule is reported by the question's component.
   */
  checks?: readonly { error: string; rule?: ValidatorFn; message: string }[];
  /** Members of the question that the answer fills besides the list of answers, such as the postcode of an address. */
  fills?: readonly (keyof ClaimsPathQuestion)[];
  /**
   * When the answer is sent to the engine, which may then ask other questions: on each change, once the answer is complete, or when the
   * field loses the focus. By default, it's sent with the next request.
   */
  posted?: 'changed' | 'complete' | 'left';
  /**
   * Converts the field's value to the engine's answer: null for no answer, undefined to keep the earlier one while the value is incomplete.
   */
  encode?: (value: FieldValue) => AnswerValue;
  /** Converts the engine's answers to the field's value. */
  decode?: (answers: string[]) => FieldValue;
  /**
   * Brings an answer into its usual format, such as pairs of digits for a phone number. Used for the engine's answers, and for all answers
   * when the section is sent.
   */
  tidy?: (answer: string) => string;
  /** Returns what "Continuer" sends in place of the customer's answer, or undefined to send that answer. */
  encodeAtEnd?: (question: ClaimsPathQuestion, documents: readonly UploadedClaimDocument[]) => AnswerValue;
  recap?: RecapRule;
}

/** How the summary of the declaration shows an answer. */
export interface RecapRule {
  /** Part of the summary that shows the answer; by default, the list of answers. A heading is shown even without an answer. */
  place?: 'heading' | 'garage' | 'files';
  /** Whether the part of the summary named in `place` shows its title even without an answer. */
  keepsTitle?: boolean;
  /** Returns the answer as the customer reads it. */
  read?: (answer: string) => string | undefined;
}

/** What the field of a question uses of the questionnaire around it. */
export abstract class Survey {
  /** Name of the section, for analytics. */
  abstract readonly title: Signal<string>;
  /**
   * Sends all answers. Meanwhile, the question `by` shows a loader or, with `coversScreen`, the whole screen does. Resolves to whether the
   * engine has replied, but never if another request follows meanwhile.
   */
  abstract post(by?: AskedClaimQuestion, coversScreen?: boolean): Promise<boolean>;
  /** Returns the `count` questions that follow `question`, whose component fills in their answers. */
  abstract after(question: AskedClaimQuestion, count: number): AskedClaimQuestion[];
  abstract removeBlock(heading: AskedClaimQuestion): void;
}

const textsOf = (question: ClaimsPathQuestion) => getSelectedResponses(question).map(({ libelle }) => String(libelle));

/** Returns the choices of a question without duplicates. */
const choicesOf = ({ choices }: AnswerKind, { reponses }: ClaimsPathQuestion): readonly string[] =>
  choices ?? Array.from(new Set((reponses ?? []).map(({ libelle }) => String(libelle))));

const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);

/** Returns a copy with only these members. */
const pick = (question: ClaimsPathQuestion, names: readonly (keyof ClaimsPathQuestion)[]): Partial<ClaimsPathQuestion> =>
  Object.fromEntries(names.map((name) => [name, question[name]]));

/**
 * A question of the current section. Its field writes the answer into the document that is sent to the engine, and is kept while the engine
 * goes on asking the question.
 */
export class AskedClaimQuestion {
  readonly control = new FormControl<FieldValue>('');
  readonly errors: FormErrorsConfig;
  readonly value = signal<FieldValue>('');
  readonly words = signal<ClaimsPathQuestion>(undefined!, { equal: isSame });
  readonly isValid = signal(true);

  /** Name of the error that the question's component reports, such as "address" for a text that isn't a known address. */
  problem?: string;
  /** Whether the answer still has to be sent to the engine. */
  isUnsent = false;

  /** The answer that was last read from the document or written into it. */
  private known?: string[];
  private isReading = false;

  constructor(
    /** The question in the document that is sent to the engine. The answer is written into it. */
    private held: ClaimsPathQuestion,
    readonly kind: AnswerKind,
    readonly isNeeded: boolean,
    private readonly survey: Survey,
    translate: Translator,
  ) {
    const { checks = [], isTold } = kind;
    const isRequired = isNeeded && !isTold;
    const hasNoProblem: ValidatorFn = () => (this.problem ? { [this.problem]: true } : null);
    const rules = checks.flatMap(({ rule }) => rule ?? []);
    this.control.setValidators([...(isRequired ? [Validators.required] : []), hasNoProblem, ...rules]);
    const messages = [...checks, ...(isRequired ? [{ error: 'required', message: 'claims.form.error.required' }] : [])];
    this.errors = {
      errors: Object.fromEntries(messages.map(({ error, message }, priority) => [error, { errorMessage: translate(message), priority }])),
      showOnlyFirstError: true,
    };
    this.control.statusChanges.subscribe(() => this.isValid.set(this.control.valid));
    this.control.valueChanges.subscribe((value) => {
      this.value.set(value);
      if (!this.isReading) this.write(value);
    });
    this.take(held);
  }

  private get answerMembers(): readonly (keyof ClaimsPathQuestion)[] {
    return ['reponsesSelectionnees', ...(this.kind.fills ?? [])];
  }

  get id(): string {
    return this.held.idQuestion;
  }

  get question(): ClaimsPathQuestion {
    return this.held;
  }

  /** Returns whether this field also fits the question as the engine asks it now. */
  asksLike({ typeReponse }: ClaimsPathQuestion, isNeeded: boolean): boolean {
    return typeReponse === this.held.typeReponse && isNeeded === this.isNeeded;
  }

  /**
   * Takes over the engine's reply. What was typed since the request is kept, and the field is left alone if its answer is still the same.
   */
  take(question: ClaimsPathQuestion): void {
    if (this.isUnsent) this.copyAnswerTo(question);
    this.held = question;
    // Leaves out the answer, so that `words` changes only with the question's texts.
    this.words.set({ ...question, ...Object.fromEntries(this.answerMembers.map((name) => [name, undefined])) });
    const named = textsOf(question);
    const answers = this.shown(named);
    // If a selected choice has disappeared, the checkboxes must be set again. Radio buttons notice it themselves.
    const isWhole = this.kind.field?.kind !== 'choices' || isSame(answers, named);
    if (isWhole && isSame(named, this.known)) return;
    this.known = answers;
    if (!isSame(answers, named)) question.reponsesSelectionnees = toSelectedResponses(question, answers);
    this.problem = undefined;
    this.isReading = true;
    this.control.setValue(this.kind.decode ? this.kind.decode(answers) : (answers[0] ?? ''));
    this.isReading = false;
  }

  copyAnswerTo(question: ClaimsPathQuestion): void {
    Object.assign(question, pick(this.held, this.answerMembers));
  }

  /** Sets the answer, and the other members of the question that it fills. `problem` is the name of the error if the answer is invalid. */
  answer(value: FieldValue, members: Partial<ClaimsPathQuestion>, problem?: string): void {
    Object.assign(this.held, members);
    this.isUnsent = true;
    this.problem = problem;
    this.control.setValue(value);
  }

  /** Called when the field loses the focus. */
  leave(): void {
    if (this.isUnsent && this.kind.posted === 'left') void this.survey.post();
  }

  /** Writes the final answer into the document after a press of "Continuer". */
  finish(documents: readonly UploadedClaimDocument[]): void {
    const texts = this.shown(textsOf(this.held));
    const answer = this.kind.encodeAtEnd?.(this.held, documents);
    this.held.reponsesSelectionnees = toSelectedResponses(this.held, answer === undefined ? texts : answer);
    this.known = textsOf(this.held);
  }

  /**
   * Returns the answers as the field shows them, without those that aren't among its choices. The field would clear these answers, and if
   * the engine returned them each time, the requests would never end.
   */
  private shown(answers: readonly string[]): string[] {
    const { field, tidy = String } = this.kind;
    if (!field?.kind?.startsWith('choice')) return answers.map((answer) => tidy(answer));
    const choices = choicesOf(this.kind, this.held);
    const named = answers.map((answer) => findChoice(choices, answer));
    return choices.filter((choice) => named.includes(choice));
  }

  private write(value: FieldValue): void {
    const answer = this.kind.encode ? this.kind.encode(value) : value;
    if (answer === undefined) return;
    const responses = toSelectedResponses(this.held, answer);
    const texts = responses.map(({ libelle }) => String(libelle));
    if (isSame(texts, this.known)) return;
    this.known = texts;
    this.held.reponsesSelectionnees = responses;
    this.isUnsent = true;
    const { posted } = this.kind;
    if (posted === 'changed' || (posted === 'complete' && responses.length)) void this.survey.post(this);
  }
}

/** Kinds of fields that never show a tooltip. */
const WITHOUT_HELP = ['longText', 'date', 'hour', 'choices'];

/** Returns what analytics receive: each choice or, for other fields, only that they are used. */
function counted(kind: FormField['kind'], page_title: string, label: string): Pick<FormField, 'tracking' | 'trackParams'> {
  if (kind === 'choice') return { tracking: 'claims.declare.click.radio', trackParams: { page_title, radio_label: label } };
  if (kind !== 'choices') return { tracking: 'claims.declare.focus', trackParams: { page_title, input_label: label } };
  return { tracking: 'claims.declare.click.checkbox', trackParams: (checkbox_label) => ({ page_title, checkbox_label }) };
}

/** Base class of the components that answer a question. */
@Directive()
export abstract class AnswerControl {
  protected readonly modals = inject(ModalService);
  protected readonly survey = inject(Survey);

  readonly asked = input.required<AskedClaimQuestion>();

  protected readonly words = computed(() => this.asked().words());
  protected readonly mark = computed(() => (this.asked().isNeeded ? '*' : ''));
  /** Settings of the form field for this question. */
  protected readonly field = computed((): FormField => {
    const { control, errors, kind: answerKind } = this.asked();
    const { field = {} } = answerKind;
    const { kind = 'text' } = field;
    const { infos, infosBulle, libelle: label, texteObservation } = this.words();
    return {
      ...field,
      control,
      errors,
      label,
      mark: this.mark(),
      placeholder: texteObservation ?? field.placeholder,
      subtitle: infos ?? '',
      help: (!WITHOUT_HELP.includes(kind) && infosBulle) || '',
      openHelp: (text) => this.openHelp(text),
      choices: choicesOf(answerKind, this.words()).map((text) => ({ text })),
      ...counted(kind, this.survey.title(), label),
    };
  });

  private openHelp(tooltipText: string): void {
    void this.modals.open(
      later(() => import('./claim-form-tooltip.modal').then((m) => m.ClaimFormTooltipModal)),
      { tooltipText },
    );
  }
}
