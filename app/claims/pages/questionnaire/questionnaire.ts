import { Injectable, computed, inject, signal } from '@angular/core';
import { Store } from '@ngxs/store';
import type { ClaimsPathPayload, ClaimsPathQuestion, ClaimsPathRubric } from 'app/claims/api/claims-path-records';
import {
  fillInsuredInPayload,
  getActiveRubricIndex,
  getDriversInformations,
  getSelectedResponses,
  getTargetRubric,
  questionsOf,
  setPreviousMode,
} from 'app/claims/rules/claims-path';
import { GetNextOdmRubric, HoldClaimAnswers } from 'app/claims/state/claims.actions';
import { ClaimsState } from 'app/claims/state/claims.state';
import { ANSWER_KINDS } from 'app/claims/widgets/answers/answer-kinds';
import { AskedClaimQuestion, Survey } from 'app/claims/widgets/answers/asked-question';
import { ChosenFilesService } from 'app/claims/widgets/answers/chosen-files.service';
import { jsonDeepCopy } from 'app/core/formats/string-utils';
import { translator } from 'app/core/i18n/translator';
import { afterClick } from 'app/design-system/pointer';
import { copyBlock, highestBlock, mustBeAnswered } from './blocks';

/** From the section on whose identifier holds this, the engine knows the vehicle's drivers. */
const DRIVERS_RUBRIC = 'ACC_AUTO_R3';

interface Post {
  /** The question that shows that it waits. */
  by?: AskedClaimQuestion;
  coversScreen?: boolean;
  /** The customer has finished the section. */
  isFinished?: boolean;
  /** Asks for the section before. */
  isBack?: boolean;
}

/** What the page does with each reply, and with a post that has failed. */
export interface QuestionnairePage {
  takeReply(reply: ClaimsPathPayload): void;
  takeFailure(): void;
}

/**
 * The questions of a declaration, between the screen and the engine. One document holds all answers: the fields write into it, each post
 * sends a copy, and the latest reply takes its place together with what was typed meanwhile.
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
  /** Blocks that have come or gone since the last post. */
  private readonly added = new Set<string>();
  private readonly removed = new Set<string>();
  /** Defaults that were given as answers already: the engine hears of each once. */
  private readonly preset = new Set<string>();
  private isPresetting = false;
  /** Another one for each "Continuer"; none once the customer has left the section. */
  private finishing?: object;

  readonly attachments = this.files.attachments;
  readonly rubric = signal<ClaimsPathRubric | undefined>(undefined);
  readonly questions = signal<readonly AskedClaimQuestion[]>([]);
  /** Those that the customer sees. */
  readonly shown = computed(() => this.questions().filter(({ kind }) => kind.field ?? kind.control));
  readonly waiting = signal<AskedClaimQuestion | undefined>(undefined);
  readonly title = computed(() => this.rubric()?.titre ?? '');
  readonly canContinue = computed(() => !this.waiting() && this.questions().every(({ isValid }) => isValid()));
  readonly takesFiles = computed(() => this.questions().some(({ kind }) => kind.takesFiles));
  /** Names the link that adds a block, where there are any. */
  readonly blockName = computed(
    () =>
      this.questions()
        .findLast(({ kind }) => kind.opensBlock)
        ?.words().libelle,
  );

  /** The document as it stands; the summary writes into it, too. */
  get document(): ClaimsPathPayload | undefined {
    return this.held;
  }

  get isAtFirstRubric(): boolean {
    return !this.held || getActiveRubricIndex(this.held) <= 0;
  }

  /** Goes on with the declaration that the state holds. */
  start(page: QuestionnairePage): void {
    const response = this.store.selectSnapshot(ClaimsState.getCurrentODMResponse);
    this.page = page;
    const { customer, family } = this.store.selectSnapshot(ClaimsState.currentDeclaration) ?? {};
    // They may have been corrected since the event was chosen.
    this.held = response && fillInsuredInPayload(jsonDeepCopy(response), customer, family);
    this.questions.set([]);
    this.rubric.set(undefined);
    void this.exchange({ coversScreen: true });
  }

  /** What was typed and not sent yet outlives the page. */
  keep(): void {
    if (this.held) this.store.dispatch(new HoldClaimAnswers(this.held));
  }

  async post(by?: AskedClaimQuestion, coversScreen = false): Promise<boolean> {
    return !this.isPresetting && this.exchange({ by, coversScreen });
  }

  /** Whoever leaves the section sends nothing more of it. */
  giveUpFinishing(): void {
    this.finishing = undefined;
  }

  back(): void {
    this.giveUpFinishing();
    void this.exchange({ isBack: true, coversScreen: true });
  }

  /**
   * Sends the files, then all answers of the section. Fails with the files: nothing else is sent then, nor when one was refused or the
   * customer has left the section meanwhile.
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
    for (const { idQuestion } of copies) {
      this.added.add(idQuestion);
      this.removed.delete(idQuestion);
    }
    questions.push(...copies);
    this.show(questions);
    for (const question of this.questions()) question.isUnsent ||= this.added.has(question.id);
  }

  removeBlock(heading: AskedClaimQuestion): void {
    const rubric = this.rubric()!;
    const isGone = ({ idQParent }: ClaimsPathQuestion) => idQParent === heading.question.idQParent;
    for (const { idQuestion } of rubric.questions.filter(isGone)) this.removed.add(idQuestion);
    this.blockCount--;
    rubric.questions = rubric.questions.filter((question) => !isGone(question));
    this.show(rubric.questions);
  }

  /** The promise tells of the latest post only: nobody learns what became of one that was overtaken. */
  private exchange({ by, coversScreen, isFinished, isBack }: Post): Promise<boolean> {
    if (!this.held) {
      this.page.takeFailure();
      return Promise.resolve(false);
    }
    const unsent = this.questions().filter(({ isUnsent }) => isUnsent);
    const payload = this.payload(isFinished ?? (unsent.length ? false : undefined), isBack);
    for (const question of unsent) question.isUnsent = false;
    this.added.clear();
    this.removed.clear();
    if (by) this.waiting.set(by);
    const number = ++this.latestPost;
    return new Promise((resolve) => {
      const end = (hasReply: boolean) => {
        const reply = this.store.selectSnapshot(ClaimsState.getCurrentODMResponse);
        // Without one, the declaration was given up meanwhile.
        if (number !== this.latestPost || !reply) return;
        this.waiting.set(undefined);
        if (hasReply) this.take(reply);
        else {
          for (const question of unsent) question.isUnsent = true;
          this.page.takeFailure();
        }
        resolve(hasReply);
      };
      // Questions that come or go must not take a click away from its target.
      this.store
        .dispatch(new GetNextOdmRubric(payload, coversScreen))
        .subscribe({ complete: () => afterClick(() => end(true)), error: () => end(false) });
    });
  }

  /** A copy of the document. What it asks of the engine stays out of the held one: after a failure, the next post may ask something else. */
  private payload(isComplete: boolean | undefined, isBack = false): ClaimsPathPayload {
    const payload = jsonDeepCopy(this.held!);
    const rubric = getTargetRubric(payload);
    if (rubric && isComplete !== undefined) rubric.complete = isComplete;
    if (isBack) setPreviousMode(payload);
    return payload;
  }

  private take(reply: ClaimsPathPayload): void {
    const document = jsonDeepCopy(reply);
    const rubric = getTargetRubric(document);
    if (rubric) rubric.questions ??= [];
    this.keepWhatIsNew(document, rubric);
    this.held = document;
    const declaration = this.store.selectSnapshot(ClaimsState.currentDeclaration);
    if (declaration && rubric?.idRubrique.includes(DRIVERS_RUBRIC)) {
      document.parcoursIndemnisation.conducteurs = getDriversInformations(declaration);
    }
    this.rubric.set(rubric);
    this.show(rubric?.questions ?? []);
    this.page.takeReply(document);
  }

  /** The customer goes on while a post is running: the reply knows nothing of that. */
  private keepWhatIsNew({ questionnaire }: ClaimsPathPayload, rubric: ClaimsPathRubric | undefined): void {
    const former = this.rubric();
    if (rubric && former && rubric.idRubrique === former.idRubrique) {
      const isThere = new Set(rubric.questions.map(({ idQuestion }) => idQuestion));
      const added = former.questions.filter(({ idQuestion }) => this.added.has(idQuestion) && !isThere.has(idQuestion));
      rubric.questions = [...rubric.questions, ...added].filter(({ idQuestion }) => !this.removed.has(idQuestion));
    }
    const changed = this.questions().filter(({ isUnsent }) => isUnsent);
    if (!changed.length) return;
    const known = new Map(questionsOf(questionnaire.rubriques).map((question) => [question.idQuestion, question]));
    for (const question of changed) {
      const place = known.get(question.id);
      if (place) question.copyAnswerTo(place);
    }
  }

  /** The fields of questions that stay are kept, with their focus and their messages. */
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
