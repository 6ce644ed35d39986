import {
  CUSTOM_ELEMENTS_SCHEMA,
  Component,
  ElementRef,
  Injector,
  afterNextRender,
  computed,
  inject,
  signal,
  viewChild,
} from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { Title } from '@angular/platform-browser';
import { Router, TitleStrategy } from '@angular/router';
import { Navigate } from '@ngxs/router-plugin';
import { Actions, Store, ofActionDispatched } from '@ngxs/store';
import type { ClaimsPathPayload } from 'app/claims/api/claims-path-records';
import { getActiveRubricIndex, setPreviousMode } from 'app/claims/rules/claims-path';
import { CLAIMS_RUBRIC_STEPS } from 'app/claims/rules/rubric-steps';
import { NavigateToClaimsEventsPage } from 'app/claims/state/claims-navigation.actions';
import { SendEventGetOdmResponseAndGoToNextStep } from 'app/claims/state/claims.actions';
import { Survey } from 'app/claims/widgets/answers/asked-question';
import { ClaimFrameComponent } from 'app/claims/widgets/claim-frame/claim-frame.component';
import { claimPageView } from 'app/claims/widgets/claim-frame/claim-page-view';
import { HOME_ROUTE } from 'app/core/app-constants';
import { DeviceService } from 'app/core/device/device.service';
import { WindowService } from 'app/core/device/window.service';
import { ShowStickyBox } from 'app/core/feedback/sticky-box.actions';
import { translator } from 'app/core/i18n/translator';
import { GIVING_UP } from 'app/core/state/navigate-action';
import { AttachmentsComponent } from 'app/shell/attachments/attachments.component';
import { loadFields } from 'app/shell/blocks/form-fields/load-fields';
import { SCREEN_IMPORTS } from 'app/shell/screen-imports';
import { ClaimRecapComponent } from './claim-recap.component';
import { ClaimQuestionnaire, type QuestionnairePage } from './questionnaire';
import { surveySteps } from './survey-steps';
import { SurveyQuestionComponent } from './survey-question.component';
import { type DeclarationAddress, type SurveyView, exitsOf, partnerOf, viewOf } from './ways-out';

const TECHNICAL_ERROR = 'app.error.default.technical.message';

/** Number of steps in the declaration before its questions. */
const CLAIMS_FORM_STEP_OFFSET = 4;

/** Translation keys of the errors shown in place of the questions. */
const ERRORS: Partial<Record<View, string>> = {
  unavailable: 'claims.form.questions.error',
  'not opened': TECHNICAL_ERROR,
  'files not sent': TECHNICAL_ERROR,
};

type View = SurveyView | 'not opened' | 'files not sent';

/** Shows the claims engine's questions about a claim, section by section, then their summary. */
@Component({
  selector: 'ecl-claim-survey-form',
  imports: [AttachmentsComponent, ClaimFrameComponent, ClaimRecapComponent, SCREEN_IMPORTS, SurveyQuestionComponent],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  providers: [ClaimQuestionnaire, { provide: Survey, useExisting: ClaimQuestionnaire }],
  host: { '(document:visibilitychange)': 'keepAnswers()' },
  styleUrl: './claim-survey-form.page.scss',
  templateUrl: './claim-survey-form.page.html',
})
export class ClaimSurveyFormPage implements QuestionnairePage {
  private readonly device = inject(DeviceService);
  private readonly element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  private readonly injector = inject(Injector);
  private readonly router = inject(Router);
  private readonly store = inject(Store);
  private readonly tellPage = claimPageView();
  private readonly text = translator();
  private readonly title = inject(Title);
  private readonly titles = inject(TitleStrategy);
  private readonly window = inject(WindowService).window;

  protected readonly questionnaire = inject(ClaimQuestionnaire);
  protected readonly view = signal<View | undefined>(undefined);
  protected readonly error = computed(() => ERRORS[this.view()!]);
  /** The last section that has a step of its own. Sections without one belong to the same step. */
  private readonly stepRubric = signal<string | undefined>(undefined);
  protected readonly steps = computed(() =>
    surveySteps(this.stepRubric(), this.view() === 'recap').map((step) => ({ ...step, text: this.text(step.text) })),
  );

  private readonly recap = viewChild(ClaimRecapComponent);
  private shownSection?: string;
  private isOnScreen = true;
  private isOutdated = false;

  constructor() {
    inject(Actions)
      .pipe(ofActionDispatched(SendEventGetOdmResponseAndGoToNextStep), takeUntilDestroyed())
      .subscribe(() => (this.isOutdated = true));
    loadFields();
    this.questionnaire.start(this);
  }

  private get address(): DeclarationAddress {
    const { queryParamMap } = this.router.parseUrl(this.router.url);
    const read = (name: string) => queryParamMap.get(name) ?? '';
    return { familyType: read('famille'), eventCode: read('evenement'), contractNumber: read('contrat') };
  }

  /**
   * Called each time the page is shown, as Ionic keeps it alive under others. Starts again if the customer has chosen the event again or a
   * request has ended meanwhile.
   */
  ionViewWillEnter(): void {
    this.isOnScreen = true;
    if (!this.isOutdated) return;
    this.isOutdated = false;
    this.view.set(undefined);
    this.questionnaire.start(this);
  }

  ionViewWillLeave(): void {
    this.keepAnswers();
    this.questionnaire.giveUpFinishing();
    this.isOnScreen = false;
  }

  /** Stores the answers, as a phone may end an app in the background. */
  protected keepAnswers(): void {
    if (!this.isOnScreen) return;
    this.recap()?.keepContact();
    this.questionnaire.keep();
  }

  takeReply(reply: ClaimsPathPayload, isAfterSection = false): void {
    // A reply can open another page, which must not happen once the customer has left this one.
    if (!this.isOnScreen) return void (this.isOutdated = true);
    const partner = partnerOf(reply);
    if (partner) return this.leaveFor(partner);
    const view = viewOf(reply, this.questionnaire.questions().length > 0);
    const isNew = isAfterSection || this.shownSection !== this.questionnaire.rubric()?.idRubrique || this.view() !== view;
    if (isNew) this.change(view);
    this.shownSection = this.questionnaire.rubric()?.idRubrique;
    this.tellSection(reply);
    const exits = exitsOf(reply, this.address);
    if (exits.length) this.store.dispatch(exits);
  }

  takeFailure(): void {
    if (!this.isOnScreen) return void (this.isOutdated = true);
    if (this.view()) this.store.dispatch(new ShowStickyBox({ text: TECHNICAL_ERROR }, { timerOn: true, timer: 2500 }));
    else this.view.set('not opened');
  }

  protected async next(event: Event): Promise<void> {
    event.preventDefault();
    if (!this.questionnaire.canContinue()) return;
    // If the files can't be sent, the chosen files and the answers are kept.
    await this.questionnaire.finish().catch(() => this.change('files not sent'));
  }

  /**
   * Adds a block of questions. After a press by keyboard, which has no click count, the focus moves to the block's heading, as the button is
   * now below the new fields. In a field, another press on Enter would send the section.
   */
  protected addBlock({ detail }: MouseEvent): void {
    this.questionnaire.addBlock();
    const headings = this.element.getElementsByTagName('ecl-claim-block-heading');
    if (!detail) afterNextRender(() => headings[headings.length - 1].querySelector('h2')!.focus(), { injector: this.injector });
  }

  protected back(): void {
    if (this.goBackInside()) return;
    const { familyType, contractNumber } = this.address;
    this.store.dispatch(new NavigateToClaimsEventsPage(familyType, contractNumber));
  }

  /** Goes back to the previous section or view within the page. Returns false if there is none. */
  goBackInside(): boolean {
    const view = this.view();
    if (view === 'files not sent') this.change('form');
    else if (view === 'recap' || (view === 'form' && !this.questionnaire.isAtFirstRubric)) this.questionnaire.back();
    else return false;
    return true;
  }

  private change(view: View): void {
    this.view.set(view);
    this.showSection();
  }

  /** Scrolls to the top of the new section, moves the focus to its heading and adds the heading's text to the document title. */
  private showSection(): void {
    const show = () => {
      void this.element.querySelector('ion-content')?.scrollToTop();
      this.titles.updateTitle(this.router.routerState.snapshot);
      const heading = this.element.querySelector<HTMLElement>('ion-content h1');
      if (!heading) return;
      heading.tabIndex = -1;
      heading.focus({ preventScroll: true });
      this.title.setTitle(`${heading.textContent.trim()} – ${this.title.getTitle()}`);
    };
    afterNextRender(show, { injector: this.injector });
  }

  private tellSection(reply: ClaimsPathPayload): void {
    const id = this.questionnaire.rubric()?.idRubrique;
    if (!id) return;
    const step = CLAIMS_RUBRIC_STEPS.get(id);
    if (step) this.stepRubric.set(id);
    const { location } = this.window;
    const { familyType, eventCode } = this.address;
    this.tellPage(id, (step?.stepOrder ?? getActiveRubricIndex(reply) + 1) + CLAIMS_FORM_STEP_OFFSET, {
      page_url: `${location.href}&page=${id}`,
      page_uri: `${location.pathname}?famille=${familyType}&evenement=${eventCode}&page=${id}`,
    });
  }

  /**
   * Opens the site on which a partner or expert continues the declaration. Going back doesn't return to the questions. If the customer
   * opens them again, they start at the previous section, so that answers can be changed.
   */
  private leaveFor(address: string): void {
    setPreviousMode(this.questionnaire.document!);
    const { location } = this.window;
    const isApp = this.device.isApp();
    if (this.device.isAndroid()) {
      const opened = this.window.open(address, '_blank');
      if (opened) opened.opener = null;
      // Browsers block the new window if the engine's answer took too long after the click.
      else if (!isApp) return location.replace(address);
    } else if (isApp) location.assign(address);
    else return location.replace(address);
    this.store.dispatch(new Navigate(['/', HOME_ROUTE], undefined, { replaceUrl: true, ...GIVING_UP }));
  }
}
