import { Directive, Signal, Type, computed, inject, input, signal } from '@angular/core';
import { FormControl, ValidatorFn, Validators } from '@angular/forms';
import { TranslateService } from '@ngx-translate/core';
import type { ClaimsPathQuestion } from 'app/claims/api/claims-path-records';
import type { UploadedClaimDocument } from 'app/claims/rules/claim-declaration';
import { AnswerValue, getSelectedResponses, toSelectedResponses } from 'app/claims/rules/claims-path';
import type { FormErrorsConfig } from 'app/design-system/form-errors-config';

/** What a field holds: a text, or one for each choice or file. */
export type FieldValue = string | readonly string[] | null;

/** One way of asking. */
export interface AnswerKind {
  /** What the customer sees; nothing when not set. */
  control?: Type<AnswerControl>;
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
  /** What "Continuer" sends in place of what the customer has given. */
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
  /** Sends all answers; the question shows that it waits for the reply. Tells whether the reply has come and is the latest. */
  abstract post(by?: AskedQuestion): Promise<boolean>;
  /** The questions after this one, whose answers it fills in. */
  abstract after(question: AskedQuestion, count: number): AskedQuestion[];
  abstract removeBlock(heading: AskedQuestion): void;
}

const textsOf = (question: ClaimsPathQuestion) => getSelectedResponses(question).map(({ libelle }) => String(libelle));

const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);

/** What a question says, without its answer. */
type Words = Omit<ClaimsPathQuestion, 'reponsesSelectionnees' | 'ad3' | 'ad4' | 'codePostal' | 'localite'>;

function wordsOf({ reponsesSelectionnees, ad3, ad4, codePostal, localite, ...words }: ClaimsPathQuestion): Words {
  return words;
}

/** A question on screen. Its field writes into the held document, and stays the same while the engine goes on asking. */
export class AskedQuestion {
  readonly control = new FormControl<FieldValue>('');
  readonly errors: FormErrorsConfig;
  readonly isWaiting = signal(false);
  readonly words: Signal<Words>;

  /** The answer has changed since the last post. */
  isUnsent = false;

  private readonly currentWords = signal<Words>(undefined!, { equal: isSame });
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
    this.words = this.currentWords;
    this.control.setValidators([...(isRequired ? [Validators.required] : []), ...checks.map(({ rule }) => rule)]);
    const messages = [...(isRequired ? [{ error: 'required', message: 'claims.form.error.required' }] : []), ...checks];
    this.errors = {
      errors: Object.fromEntries(
        messages.map(({ error, message }, priority) => [error, { errorMessage: translate.instant(message) as string, priority }]),
      ),
      showOnlyFirstError: true,
    };
    this.take(held);
    this.control.valueChanges.subscribe((value) => this.write(value));
  }

  get id(): string {
    return this.held.idQuestion;
  }

  get question(): ClaimsPathQuestion {
    return this.held;
  }

  /** The engine has replied: what has been typed since the post stays, and so does what the engine leaves as it was. */
  take(question: ClaimsPathQuestion): void {
    if (this.isUnsent) this.copyAnswerTo(question);
    this.held = question;
    this.currentWords.set(wordsOf(question));
    const answers = textsOf(question);
    if (isSame(answers, this.known)) return;
    this.known = answers;
    this.isReading = true;
    this.control.setValue(this.kind.decode ? this.kind.decode(answers) : (answers[0] ?? ''));
    this.isReading = false;
  }

  copyAnswerTo(question: ClaimsPathQuestion): void {
    const { reponsesSelectionnees, ad3, ad4, codePostal, localite } = this.held;
    Object.assign(question, { reponsesSelectionnees, ad3, ad4, codePostal, localite });
  }

  /** The customer goes on to something else. */
  leave(): void {
    if (this.isUnsent && this.kind.posted === 'left') void this.survey.post();
  }

  /** As "Continuer" sends it. */
  finish(documents: readonly UploadedClaimDocument[]): void {
    const { encodeAtEnd } = this.kind;
    this.held.reponsesSelectionnees = toSelectedResponses(
      this.held,
      encodeAtEnd ? encodeAtEnd(this.held, documents) : textsOf(this.held),
    );
    this.known = textsOf(this.held);
  }

  private write(value: FieldValue): void {
    const answer = this.kind.encode ? this.kind.encode(value) : value;
    if (this.isReading || answer === undefined) return;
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
