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

/** What a field holds: a text, or one for each choice or file. */
export type FieldValue = string | readonly string[] | null;

/** One way of asking. */
export interface AnswerKind {
  /** The field of a form that answers the question. */
  field?: Partial<FormField>;
  /** What the customer sees in place of that field; a kind with neither shows nothing. */
  control?: Type<AnswerControl>;
  /** In place of the answers that the engine proposes. It may name one of them that holds until the customer gives another. */
  choices?: readonly string[];
  /** The answers are files, which are sent with the section. */
  takesFiles?: 'one' | 'several';
  /** Begins questions that can be answered several times; its text names the link that adds a copy. */
  opensBlock?: boolean;
  /** There is nothing to answer, so nothing can be missing. */
  isTold?: boolean;
  /** Rules beside that of a required answer, each with its error, and the translation key of its message. A control may set one without a rule. */
  checks?: readonly { error: string; rule?: ValidatorFn; message: string }[];
  /** Members of the question that the answer fills, beside the list of answers. */
  fills?: readonly (keyof ClaimsPathQuestion)[];
  /**
   * When the answer goes to the engine, which may ask other questions then: with each change, once it is complete,
   * or when the field is left. Otherwise it waits for the next post.
   */
  posted?: 'changed' | 'complete' | 'left';
  /** From the field to the engine: null for no answer, undefined for what is none yet and leaves the earlier one. */
  encode?: (value: FieldValue) => AnswerValue;
  /** Converts the engine's answers to the field's value. */
  decode?: (answers: string[]) => FieldValue;
  /** Writes an answer of the engine as a customer would type it. */
  tidy?: (answer: string) => string;
  /** What "Continuer" sends in place of what the customer has given; undefined leaves that. */
  encodeAtEnd?: (question: ClaimsPathQuestion, documents: readonly UploadedClaimDocument[]) => AnswerValue;
  recap?: RecapRule;
}

/** How the summary of the declaration shows an answer. */
export interface RecapRule {
  /** Among the answers unless told otherwise; a heading stands without an answer too. */
  place?: 'heading' | 'garage' | 'files';
  /** The place has its title also without an answer. */
  keepsTitle?: boolean;
  /** The answer as the customer reads it. */
  read?: (answer: string) => string | undefined;
}

/** The section around a question, as far as the question's field needs it. */
export abstract class Survey {
  /** Name of the section, for analytics. */
  abstract readonly title: Signal<string>;
  /** Sends all answers; the question shows that it waits, or the whole screen does. Tells whether the reply is on screen. */
  abstract post(by?: AskedClaimQuestion, coversScreen?: boolean): Promise<boolean>;
  /** The questions after this one, whose answers it fills in. */
  abstract after(question: AskedClaimQuestion, count: number): AskedClaimQuestion[];
  abstract removeBlock(heading: AskedClaimQuestion): void;
}

const textsOf = (question: ClaimsPathQuestion) => getSelectedResponses(question).map(({ libelle }) => String(libelle));

/** What can be chosen, each text once. */
const choicesOf = ({ choices }: AnswerKind, { reponses }: ClaimsPathQuestion): readonly string[] =>
  choices ?? Array.from(new Set((reponses ?? []).map(({ libelle }) => String(libelle))));

const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);

/** These members alone. */
const pick = (question: ClaimsPathQuestion, names: readonly (keyof ClaimsPathQuestion)[]): Partial<ClaimsPathQuestion> =>
  Object.fromEntries(names.map((name) => [name, question[name]]));

/** A question on screen. Its field writes into the held document, and stays the same while the engine goes on asking. */
export class AskedClaimQuestion {
  readonly control = new FormControl<FieldValue>('');
  readonly errors: FormErrorsConfig;
  readonly value: Signal<FieldValue>;
  readonly words: Signal<ClaimsPathQuestion>;
  readonly isValid: Signal<boolean>;

  /** The error of an answer that its control refuses. */
  problem?: string;
  /** The answer has changed since the last post. */
  isUnsent = false;

  private readonly currentValue = signal<FieldValue>('');
  private readonly currentValidity = signal(true);
  private readonly currentWords = signal<ClaimsPathQuestion>(undefined!, { equal: isSame });
  /** The answer that the field and the document agree upon. */
  private known?: string[];
  private isReading = false;

  constructor(
    /** Its place in the held document. */
    private held: ClaimsPathQuestion,
    readonly kind: AnswerKind,
    readonly isNeeded: boolean,
    private readonly survey: Survey,
    translate: Translator,
  ) {
    const { checks = [], isTold } = kind;
    const isRequired = isNeeded && !isTold;
    this.value = this.currentValue;
    this.isValid = this.currentValidity;
    this.words = this.currentWords;
    const hasNoProblem: ValidatorFn = () => (this.problem ? { [this.problem]: true } : null);
    const rules = checks.flatMap(({ rule }) => rule ?? []);
    this.control.setValidators([...(isRequired ? [Validators.required] : []), hasNoProblem, ...rules]);
    const messages = [...checks, ...(isRequired ? [{ error: 'required', message: 'claims.form.error.required' }] : [])];
    this.errors = {
      errors: Object.fromEntries(messages.map(({ error, message }, priority) => [error, { errorMessage: translate(message), priority }])),
      showOnlyFirstError: true,
    };
    this.control.statusChanges.subscribe(() => this.currentValidity.set(this.control.valid));
    this.control.valueChanges.subscribe((value) => {
      this.currentValue.set(value);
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

  /** Whether the same field can ask this, too. */
  asksLike({ typeReponse }: ClaimsPathQuestion, isNeeded: boolean): boolean {
    return typeReponse === this.held.typeReponse && isNeeded === this.isNeeded;
  }

  /** The engine has replied: what has been typed since the post stays, and so does what the engine leaves as it was. */
  take(question: ClaimsPathQuestion): void {
    if (this.isUnsent) this.copyAnswerTo(question);
    this.held = question;
    // What a question says, without its answer.
    this.currentWords.set({ ...question, ...Object.fromEntries(this.answerMembers.map((name) => [name, undefined])) });
    const named = textsOf(question);
    const answers = this.shown(named);
    // Unlike radio buttons, checkboxes don't report that a selected choice has disappeared.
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

  /** An answer that fills more than the list of answers; with a problem, it can't be sent. */
  answer(value: FieldValue, members: Partial<ClaimsPathQuestion>, problem?: string): void {
    Object.assign(this.held, members);
    this.isUnsent = true;
    this.problem = problem;
    this.control.setValue(value);
  }

  /** The customer goes on to something else. */
  leave(): void {
    if (this.isUnsent && this.kind.posted === 'left') void this.survey.post();
  }

  /** As "Continuer" sends it. */
  finish(documents: readonly UploadedClaimDocument[]): void {
    const texts = this.shown(textsOf(this.held));
    const answer = this.kind.encodeAtEnd?.(this.held, documents);
    this.held.reponsesSelectionnees = toSelectedResponses(this.held, answer === undefined ? texts : answer);
    this.known = textsOf(this.held);
  }

  /**
   * Returns the answers as the field shows them, without those that aren't among its choices. The field would clear those, and if the engine
   * sent them again each time, the requests would never end.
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

/** Fields whose question explains itself without a tooltip. */
const WITHOUT_HELP = ['longText', 'date', 'hour', 'choices'];

/** What analytics hear: each choice, and of other fields that they are used. */
function counted(kind: FormField['kind'], page_title: string, label: string): Pick<FormField, 'tracking' | 'trackParams'> {
  if (kind === 'choice') return { tracking: 'claims.declare.click.radio', trackParams: { page_title, radio_label: label } };
  if (kind !== 'choices') return { tracking: 'claims.declare.focus', trackParams: { page_title, input_label: label } };
  return { tracking: 'claims.declare.click.checkbox', trackParams: (checkbox_label) => ({ page_title, checkbox_label }) };
}

/** What all fields have: the question, and the section that it belongs to. */
@Directive()
export abstract class AnswerControl {
  protected readonly modals = inject(ModalService);
  protected readonly survey = inject(Survey);

  readonly asked = input.required<AskedClaimQuestion>();

  protected readonly words = computed(() => this.asked().words());
  protected readonly mark = computed(() => (this.asked().isNeeded ? '*' : ''));
  /** The field of a form that asks this. */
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
