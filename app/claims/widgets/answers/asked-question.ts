import { Directive, Signal, Type, computed, inject, input, signal } from '@angular/core';
import { FormControl, ValidatorFn, Validators } from '@angular/forms';
import { TranslateService } from '@ngx-translate/core';
import type { ClaimsPathQuestion } from 'app/claims/api/claims-path-records';
import type { UploadedClaimDocument } from 'app/claims/rules/claim-declaration';
import { AnswerValue, PlaceOfAddress, fillAddress, getSelectedResponses, toSelectedResponses } from 'app/claims/rules/claims-path';
import type { FormErrorsConfig } from 'app/design-system/form-errors-config';

/** What a field holds: a text, or one for each choice or file. */
export type FieldValue = string | readonly string[] | null;

export interface TextField {
  type?: 'text' | 'email' | 'number';
  /** Keyboard of a phone. */
  inputMode?: 'text' | 'email' | 'numeric' | 'decimal';
  mask?: string | Record<string, unknown>;
  maxlength?: number;
  /** Translation key or example. */
  placeholder?: string;
}

/** One way of asking. */
export interface AnswerKind {
  /** What the customer sees; nothing when not set. */
  control?: Type<AnswerControl>;
  /** What can be typed into a text field. */
  field?: TextField;
  /** There is nothing to answer, so nothing can be missing. */
  isTold?: boolean;
  /** Rules beside that of a required answer, each with its error, and the translation key of its message. */
  checks?: readonly { error: string; rule: ValidatorFn; message: string }[];
  /**
   * When the answer goes to the engine, which may ask other questions then: with each change, once it is complete,
   * or when the field is left. Otherwise it waits for the next post.
   */
  posted?: 'changed' | 'complete' | 'left';
  /** From the field to the engine: null for no answer, undefined for what is none yet and leaves the earlier one. */
  encode?: (value: FieldValue) => AnswerValue;
  /** And back, from the texts of the answers. */
  decode?: (answers: string[]) => FieldValue;
  /** What "Continuer" sends in place of what the customer has given; undefined leaves that. */
  encodeAtEnd?: (question: ClaimsPathQuestion, documents: readonly UploadedClaimDocument[]) => AnswerValue;
  recap?: RecapRule;
}

/** How the summary of the declaration shows an answer. */
export interface RecapRule {
  /** Among the answers unless told otherwise; a heading stands without an answer too. */
  place?: 'heading' | 'garage' | 'files';
  /** The answer as the customer reads it. */
  read?: (answer: string) => string | undefined;
}

/** The section around a question, as far as the question's field needs it. */
export abstract class Survey {
  /** Name of the section, for analytics. */
  abstract readonly title: Signal<string>;
  /** Sends all answers; the question shows that it waits, or the whole screen does. Tells whether the reply is on screen. */
  abstract post(by?: AskedQuestion, coversScreen?: boolean): Promise<boolean>;
  /** The questions after this one, whose answers it fills in. */
  abstract after(question: AskedQuestion, count: number): AskedQuestion[];
  abstract removeBlock(heading: AskedQuestion): void;
}

const textsOf = (question: ClaimsPathQuestion) => getSelectedResponses(question).map(({ libelle }) => String(libelle));

const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);

/** What a question says, without its answer. */
const wordsOf = (question: ClaimsPathQuestion): ClaimsPathQuestion => ({
  ...question,
  reponsesSelectionnees: undefined,
  ...{ ad3: undefined, ad4: undefined, codePostal: undefined, localite: undefined },
});

/** A question on screen. Its field writes into the held document, and stays the same while the engine goes on asking. */
export class AskedQuestion {
  readonly control = new FormControl<FieldValue>('');
  readonly errors: FormErrorsConfig;
  readonly value: Signal<FieldValue>;
  readonly words: Signal<ClaimsPathQuestion>;
  readonly isValid: Signal<boolean>;
  /** An address was typed that nobody knows. */
  readonly isUnknownPlace = signal(false);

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
    private readonly survey: Survey,
    translate: TranslateService,
  ) {
    const { checks = [], isTold } = kind;
    const isRequired = !!held.obligatoire && !isTold;
    this.value = this.currentValue;
    this.isValid = this.currentValidity;
    this.words = this.currentWords;
    const isKnownPlace: ValidatorFn = () => (this.isUnknownPlace() ? { address: true } : null);
    this.control.setValidators([...(isRequired ? [Validators.required] : []), isKnownPlace, ...checks.map(({ rule }) => rule)]);
    const messages = [...(isRequired ? [{ error: 'required', message: 'claims.form.error.required' }] : []), ...checks];
    this.errors = {
      errors: Object.fromEntries(
        messages.map(({ error, message }, priority) => [error, { errorMessage: translate.instant(message) as string, priority }]),
      ),
      showOnlyFirstError: true,
    };
    this.control.statusChanges.subscribe(() => this.currentValidity.set(this.control.valid));
    this.control.valueChanges.subscribe((value) => {
      this.currentValue.set(value);
      if (!this.isReading) this.write(value);
    });
    this.take(held);
  }

  get id(): string {
    return this.held.idQuestion;
  }

  get question(): ClaimsPathQuestion {
    return this.held;
  }

  /** Whether the same field can ask this, too. */
  asksLike({ typeReponse, obligatoire }: ClaimsPathQuestion): boolean {
    return typeReponse === this.held.typeReponse && !!obligatoire === !!this.held.obligatoire;
  }

  /** The engine has replied: what has been typed since the post stays, and so does what the engine leaves as it was. */
  take(question: ClaimsPathQuestion): void {
    if (this.isUnsent) this.copyAnswerTo(question);
    this.held = question;
    this.currentWords.set(wordsOf(question));
    const answers = textsOf(question);
    if (isSame(answers, this.known)) return;
    this.known = answers;
    this.isUnknownPlace.set(false);
    this.isReading = true;
    this.control.setValue(this.kind.decode ? this.kind.decode(answers) : (answers[0] ?? ''));
    this.isReading = false;
  }

  copyAnswerTo(question: ClaimsPathQuestion): void {
    const { reponsesSelectionnees, ad3, ad4, codePostal, localite } = this.held;
    Object.assign(question, { reponsesSelectionnees, ad3, ad4, codePostal, localite });
  }

  /** The answer is an address; without a place, one that can't be sent. */
  locate(text: string, place?: PlaceOfAddress): void {
    fillAddress(this.held, place);
    this.isUnsent = true;
    this.isUnknownPlace.set(!!text && !place);
    this.control.setValue(text);
  }

  /** The customer goes on to something else. */
  leave(): void {
    if (this.isUnsent && this.kind.posted === 'left') void this.survey.post();
  }

  /** As "Continuer" sends it. */
  finish(documents: readonly UploadedClaimDocument[]): void {
    const texts = textsOf(this.held);
    const answer = this.kind.encodeAtEnd?.(this.held, documents);
    this.held.reponsesSelectionnees = toSelectedResponses(this.held, answer === undefined ? texts : answer);
    this.known = textsOf(this.held);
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

/** What all fields have: the question, and the section that it belongs to. */
@Directive()
export abstract class AnswerControl {
  protected readonly survey = inject(Survey);

  readonly asked = input.required<AskedQuestion>();

  protected readonly words = computed(() => this.asked().words());
  protected readonly mark = computed(() => (this.words().obligatoire ? '*' : ''));
  protected readonly trackParams = computed(() => ({ page_title: this.survey.title(), input_label: this.words().libelle }));
}
