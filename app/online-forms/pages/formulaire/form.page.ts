import { CUSTOM_ELEMENTS_SCHEMA, Component, ElementRef, Injector, afterNextRender, computed, inject } from '@angular/core';
import { takeUntilDestroyed, toSignal } from '@angular/core/rxjs-interop';
import { ActivatedRoute } from '@angular/router';
import { Store } from '@ngxs/store';
import { concatMap, endWith, ignoreElements, map } from 'rxjs';
import { ANSWER_TIMEOUT_MS, ONLINE_REQUEST_ROUTE } from 'app/core/app-constants';
import { showingLoader } from 'app/core/state/with-loader';
import { TrackingService } from 'app/core/tracking/tracking.service';
import { loadFields } from 'app/shell/blocks/form-fields/load-fields';
import { StateBoxComponent } from 'app/shell/blocks/state-box/state-box.component';
import { SCREEN_IMPORTS } from 'app/shell/screen-imports';
import { WayBackService } from 'app/shell/way-back.service';
import { BYTES_PER_MO } from '../../rules/fast-constants';
import { isFormOf } from '../../rules/fast-helper';
import { openForm } from '../../rules/open-form';
import { FormPageEvaluateForm, FormPageGoToRecapitulatif, FormPageSendForm, FormResolverLoadForm } from '../../state/fast.actions';
import * as FastSelectors from '../../state/fast.selectors';
import { FormQuestionComponent } from './form-question.component';
import { FormQuestionnaire } from './questionnaire';

/** Page of an online form. Shows the questions of the rules service, then opens the summary or sends the request. */
@Component({
  selector: 'ecl-fast-form-page',
  imports: [FormQuestionComponent, SCREEN_IMPORTS, StateBoxComponent],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  providers: [FormQuestionnaire],
  host: { '(click)': 'openForms($event)' },
  styleUrl: './form.page.scss',
  templateUrl: './form.page.html',
})
export class FormPage {
  private readonly element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  private readonly injector = inject(Injector);
  private readonly store = inject(Store);
  private readonly tracking = inject(TrackingService);
  private readonly withLoader = showingLoader();
  private readonly params = inject(ActivatedRoute).snapshot.params as { branchId: string; formId: string; contractId?: string };
  protected readonly questionnaire = inject(FormQuestionnaire);
  protected readonly wayBack = inject(WayBackService);

  protected readonly formsUrl = `/${ONLINE_REQUEST_ROUTE}`;
  /** The form of this page, or `undefined` while the state holds another one: Ionic keeps this page alive while another form is open. */
  private readonly held$ = this.store
    .select(FastSelectors.currentForm)
    .pipe(map((form) => (form && isFormOf(this.params, form) ? form : undefined)));
  protected readonly held = toSignal(this.held$);
  protected readonly status = this.store.selectSignal(FastSelectors.formStatus);
  protected readonly hasSummary = this.store.selectSignal(FastSelectors.presenceRecap);
  protected readonly maxSize = this.store.selectSignal(FastSelectors.currentFormAttachmentSizeLimit);

  private readonly validity = toSignal(this.questionnaire.form.statusChanges);
  private readonly files = this.store.selectSignal(FastSelectors.filesToUploads);
  private readonly size = computed(() =>
    this.files()
      .flatMap(({ files }) => files)
      .reduce((total, { size }) => total + size, 0),
  );
  protected readonly errors = computed(() => [
    ...(this.validity() === 'INVALID' ? ['fast.form.error.notCorrectlyFilled'] : []),
    ...(this.size() > this.maxSize() * BYTES_PER_MO ? ['fast.form.error.globalMaxFileSize'] : []),
  ]);

  constructor() {
    loadFields();
    this.held$.pipe(takeUntilDestroyed()).subscribe((form) => this.questionnaire.take(form, this.maxSize()));
  }

  ionViewWillEnter(): void {
    const { branchId, formId } = this.params;
    this.tracking.sendTrackRouteForData({
      page_name: formId,
      page_cat1: 'demande_en_ligne',
      page_cat2: branchId,
      page_cat3: 'formulaire',
      form_type: 'fast',
      form_name: formId,
      form_step: 2,
    });
  }

  /** Hands over the answers now, as the customer may open the form again before this page is destroyed. */
  ionViewWillLeave(): void {
    this.questionnaire.handOver();
  }

  protected load(): void {
    this.store.dispatch(new FormResolverLoadForm({ contractId: '', ...this.params }));
  }

  /** Opens the link to the list of forms within the app, as the browser would reload the app. */
  protected openForms(click: Event): void {
    if (!(click.target as Element).matches('.not-found a')) return;
    click.preventDefault();
    this.store.dispatch(openForm());
  }

  /**
   * Opens the summary or sends the request. Waits for the rules service first: if the last answer brings a new question, shows it instead.
   * If the service fails, the request goes on without it.
   */
  protected finish(): void {
    const known = this.questionnaire.questions();
    const evaluated = (isWhole: boolean) => this.store.dispatch(new FormPageEvaluateForm()).pipe(ignoreElements(), endWith(isWhole));
    const isWhole$ = this.questionnaire.settle().pipe(concatMap(evaluated));
    // Several evaluations can follow each other, each with its own time limit.
    this.withLoader(isWhole$, { timeoutMs: 3 * ANSWER_TIMEOUT_MS }).subscribe((isWhole) => {
      const next = this.questionnaire.questions().findIndex((question) => !known.includes(question));
      if (next >= 0) return this.show(next);
      // The page already shows what is wrong, such as a refused file.
      if (!isWhole || this.errors().length) return;
      this.store.dispatch(this.hasSummary() ? new FormPageGoToRecapitulatif() : new FormPageSendForm());
    });
  }

  private show(at: number): void {
    const scroll = () => {
      const question = this.element.querySelectorAll<HTMLElement>('ecl-form-question')[at];
      question.tabIndex = -1;
      question.focus({ preventScroll: true });
      question.scrollIntoView({ block: 'center' });
    };
    afterNextRender(scroll, { injector: this.injector });
  }
}
