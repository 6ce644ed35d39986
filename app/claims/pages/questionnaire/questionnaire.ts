import { Injectable, computed, inject, signal } from '@angular/core';
import { Store } from '@ngxs/store';
import type { ClaimsPathPayload, ClaimsPathQuestion, ClaimsPathRubric } from 'app/claims/api/claims-path-records';
import { getActiveRubricIndex, getSelectedResponses, getTargetRubric, questionsOf, setPreviousMode } from 'app/claims/rules/claims-path';
import { GetNextOdmRubric, HoldClaimAnswers } from 'app/claims/state/claims.actions';
import { ClaimsState } from 'app/claims/state/claims.state';
import { ANSWER_KINDS } from 'app/claims/widgets/answers/answer-kinds';
import { AskedClaimQuestion, Survey } from 'app/claims/widgets/answers/asked-question';
import { ChosenFilesService } from 'app/claims/widgets/answers/chosen-files.service';
import { jsonDeepCopy } from 'app/core/formats/string-utils';
import { translator } from 'app/core/i18n/translator';
import { afterClick } from 'app/design-system/pointer';
import { copyBlock, highestBlock, mustBeAnswered } from './blocks';

interface Post {
  /** Question that shows a loader until the reply arrives. */
  by?: AskedClaimQuestion;
  coversScreen?: boolean;
  /** Whether the customer has finished the section. */
  isFinished?: boolean;
  /** Whether the previous section is requested. */
  isBack?: boolean;
}

/** How the page handles replies and failed requests. */
export interface QuestionnairePage {
  /** `isAfterSection`: whether the customer has just finished a section. The engine may ask for the same one again. */
  takeReply(reply: ClaimsPathPayload, isAfterSection?: boolean): void;
  takeFailure(): void;
}

/**
 * Connects the questions on screen with the engine. One document holds all answers: the fields write into it, and each request sends a
 * copy. The latest reply replaces the document, but what was typed meanwhile is kept.
 */
@Injectable()
export class ClaimQuestionnaire extends Survey {
  private readonly files = inject(ChosenFilesService);
  private readonly store = inject(Store);
  private readonly text = translator();

  private page!: QuestionnairePage;
  private held?: ClaimsPathPayload;
  private latestPost = 0;
  private blockCount = 1;
  /**
   * One function for each block that was added or removed since the last request. The reply to that request lacks these changes, so they
   * are applied to it.
   */
  private changes: ((questions: ClaimsPathQuestion[]) => ClaimsPathQuestion[])[] = [];
  /** Questions whose default answer was already set: it's sent to the engine only once. */
  private readonly preset = new Set<string>();
  private isPresetting = false;
  /** A new object for each press of "Continuer"; undefined once the customer has left the section. */
  private finishing?: object;

  readonly attachments = this.files.attachments;
  readonly rubric = signal<ClaimsPathRubric | undefined>(undefined);
  readonly questions = signal<readonly AskedClaimQuestion[]>([]);
  /** The questions that show something to the customer. */
  readonly shown = computed(() => this.questions().filter(({ kind }) => kind.field ?? kind.control));
  readonly waiting = signal<AskedClaimQuestion | undefined>(undefined);
  readonly title = computed(() => this.rubric()?.titre ?? '');
  readonly canContinue = computed(() => !this.waiting() && this.questions().every(({ isValid }) => isValid()));
  readonly takesFiles = computed(() => this.questions().some(({ kind }) => kind.takesFiles));
  /** Text of the link that adds a block; undefined if no block can be repeated. */
  readonly blockName = computed(
    () =>
      this.questions()
        .findLast(({ kind }) => kind.opensBlock)
        ?.words().libelle,
  );

  /** The current document, which the page and the summary use. */
  get document(): ClaimsPathPayload | undefined {
    return this.held;
  }

  get isAtFirstRubric(): boolean {
    return !this.held || getActiveRubricIndex(this.held) <= 0;
  }

  /** Continues the stored declaration. */
  start(page: QuestionnairePage): void {
    const response = this.store.selectSnapshot(ClaimsState.getCurrentODMResponse);
    this.page = page;
    this.held = response && jsonDeepCopy(response);
    this.questions.set([]);
    this.rubric.set(undefined);
    void this.exchange({ coversScreen: true });
  }

  /** Stores answers that aren't sent yet, and which files were removed, so that nothing has changed when the page opens again. */
  keep(): void {
    if (this.held) this.store.dispatch(new HoldClaimAnswers(this.held, this.attachments.files()));
  }

  async post(by?: AskedClaimQuestion, coversScreen = false): Promise<boolean> {
    return !this.isPresetting && this.exchange({ by, coversScreen });
  }

  /** Called when the customer leaves the section: `finish` then sends nothing more. */
  giveUpFinishing(): void {
    this.finishing = undefined;
  }

  back(): void {
    this.giveUpFinishing();
    void this.exchange({ isBack: true, coversScreen: true });
  }

  /**
   * Sends the files, then all answers of the section. Rejects if the files can't be sent. The answers aren't sent then, nor if a file was
   * refused or the customer has left the section meanwhile.
   */
  async finish(): Promise<void> {
    const finishing = (this.finishing = {});
    const isGivenUp = () => this.finishing !== finishing;
    const failed = (error: unknown) => {
      if (!isGivenUp()) throw error;
    };
    const documents = this.takesFiles() ? await this.files.send(isGivenUp).catch(failed) : [];
    if (!documents || isGivenUp()) return;
    for (const question of this.questions()) question.finish(documents);
    void this.exchange({ isFinished: true, coversScreen: true });
  }

  after(question: AskedClaimQuestion, count: number): AskedClaimQuestion[] {
    const all = this.questions();
    const next = all.indexOf(question) + 1;
    return all.slice(next, next + count);
  }

  addBlock(): void {
    const { questions } = this.rubric()!;
    this.blockCount = Math.max(this.blockCount, highestBlock(questions)) + 1;
    const copies = copyBlock(questions, this.blockCount);
    this.change((asked) => [...asked, ...copies]);
  }

  removeBlock(heading: AskedClaimQuestion): void {
    const { idQParent: removed } = heading.question;
    this.blockCount--;
    this.change((asked) => asked.filter(({ idQParent }) => idQParent !== removed));
  }

  private change(change: (questions: ClaimsPathQuestion[]) => ClaimsPathQuestion[]): void {
    const rubric = this.rubric()!;
    this.changes.push(change);
    rubric.questions = change(rubric.questions);
    this.show(rubric.questions);
  }

  /**
   * Sends the answers to the engine and shows the reply. Resolves to whether there was a reply. The promise never settles if another
   * request has followed or the declaration was cancelled.
   */
  private exchange({ by, coversScreen, isFinished, isBack }: Post): Promise<boolean> {
    if (!this.held) {
      this.page.takeFailure();
      return Promise.resolve(false);
    }
    const unsent = this.questions().filter(({ isUnsent }) => isUnsent);
    const payload = this.payload(isFinished ?? (unsent.length || this.changes.length ? false : undefined), isBack);
    for (const question of unsent) question.isUnsent = false;
    const { changes } = this;
    this.changes = [];
    if (by) this.waiting.set(by);
    const number = ++this.latestPost;
    return new Promise((resolve) => {
      const end = (hasReply: boolean) => {
        const reply = this.store.selectSnapshot(ClaimsState.getCurrentODMResponse);
        // Without a reply in the state, the declaration was cancelled meanwhile.
        if (number !== this.latestPost || !reply) return;
        this.waiting.set(undefined);
        if (hasReply) this.take(reply, isFinished);
        else {
          for (const question of unsent) question.isUnsent = true;
          this.changes.unshift(...changes);
          this.page.takeFailure();
        }
        resolve(hasReply);
      };
      // Waits for a click in progress: questions that appear or disappear would move its target.
      this.store
        .dispatch(new GetNextOdmRubric(payload, coversScreen))
        .subscribe({ complete: () => afterClick(() => end(true)), error: () => end(false) });
    });
  }

  /**
   * Returns a copy of the document for a request. Flags for the engine are set only in the copy: after a failure, the next request may ask
   * for something else.
   */
  private payload(isComplete: boolean | undefined, isBack = false): ClaimsPathPayload {
    const payload = jsonDeepCopy(this.held!);
    const rubric = getTargetRubric(payload);
    if (rubric && isComplete !== undefined) rubric.complete = isComplete;
    if (isBack) setPreviousMode(payload);
    return payload;
  }

  private take(reply: ClaimsPathPayload, isAfterSection?: boolean): void {
    const document = jsonDeepCopy(reply);
    const rubric = getTargetRubric(document);
    if (rubric) rubric.questions ??= [];
    this.keepWhatIsNew(document, rubric);
    this.held = document;
    this.rubric.set(rubric);
    this.show(rubric?.questions ?? []);
    this.page.takeReply(document, isAfterSection);
  }

  /** Adds to the reply what the customer has changed while the request was running. */
  private keepWhatIsNew({ questionnaire }: ClaimsPathPayload, rubric: ClaimsPathRubric | undefined): void {
    if (rubric && rubric.idRubrique === this.rubric()?.idRubrique) {
      rubric.questions = this.changes.reduce((questions, change) => change(questions), rubric.questions);
    }
    const changed = this.questions().filter(({ isUnsent }) => isUnsent);
    if (!changed.length) return;
    const known = new Map(questionsOf(questionnaire.rubriques).map((question) => [question.idQuestion, question]));
    for (const question of changed) {
      const place = known.get(question.id);
      if (place) question.copyAnswerTo(place);
    }
  }

  /** Shows the questions. Those that are already on screen keep their fields, with focus and error messages. */
  private show(questions: readonly ClaimsPathQuestion[]): void {
    const shown = new Map(this.questions().map((question) => [question.id, question]));
    const asked = questions.map((question) => {
      const same = shown.get(question.idQuestion);
      const isNeeded = mustBeAnswered(question, questions);
      if (!same?.asksLike(question, isNeeded)) {
        return new AskedClaimQuestion(question, ANSWER_KINDS[question.typeReponse] ?? {}, isNeeded, this, this.text);
      }
      same.take(question);
      return same;
    });
    this.questions.set(asked);
    this.giveDefaults(asked);
  }

  private giveDefaults(asked: readonly AskedClaimQuestion[]): void {
    const open = asked.filter(
      ({ id, kind, question }) =>
        kind.choices?.includes(question.reponseParDefaut ?? '') && !getSelectedResponses(question).length && !this.preset.has(id),
    );
    if (!open.length) return;
    this.isPresetting = true;
    for (const { id, control, question } of open) {
      this.preset.add(id);
      control.setValue(question.reponseParDefaut!);
    }
    this.isPresetting = false;
    void this.post(open[0]);
  }
}
