import { Injectable, inject } from '@angular/core';
import { Navigate } from '@ngxs/router-plugin';
import { Action, State, StateContext, Store } from '@ngxs/store';
import {
  EMPTY,
  Observable,
  Subject,
  catchError,
  concat,
  concatMap,
  defaultIfEmpty,
  defer,
  finalize,
  forkJoin,
  map,
  takeUntil,
  tap,
  timeout,
} from 'rxjs';
import { AuthenticationState } from 'app/authentication/state/authentication.state';
import * as ContractSelectors from 'app/contracts/state/contract.selectors';
import { ANSWER_TIMEOUT_MS, CANCEL_CONTRACT_ROUTE, HOME_ROUTE, ONLINE_REQUEST_ROUTE } from 'app/core/app-constants';
import { ONLINE_REQUEST_CONFIRMATION_ROUTE, ONLINE_REQUEST_SUMMARY_ROUTE } from 'app/core/area-constants';
import { ShowStickyBox } from 'app/core/feedback/sticky-box.actions';
import { OrboxApiService } from 'app/core/files/orbox-api.service';
import { textOr, translator } from 'app/core/i18n/translator';
import { ModalService } from 'app/core/modals/modal.service';
import { EaiApiService } from 'app/core/requests/eai-api.service';
import type { EaiRequest } from 'app/core/requests/eai-request';
import { ClearCustomerData } from 'app/core/state/clear-customer-data';
import { loading } from 'app/core/state/loading';
import { GIVING_UP } from 'app/core/state/navigate-action';
import { failureReporter } from 'app/core/state/report-failure';
import { sending } from 'app/core/state/sending';
import { UnknownOutcomeService } from 'app/core/state/unknown-outcome.service';
import { CustomerStorageService } from 'app/core/storage/customer-storage.service';
import * as CustomerInfoSelectors from 'app/customer/state/customer-info.selectors';
import { CustomerInfoState } from 'app/customer/state/customer-info.state';
import { ReturnFromRequest } from 'app/shell/way-back.actions';
import { FastApiService } from '../api/fast-api.service';
import type { FastForm, FastQuestion } from '../api/fast-records';
import { addAnswersToForm, getAnswers } from '../rules/fast-answers';
import { FAST_BRANCH_QUESTION_ID, FAST_DEFAULT_ATTACHMENT_SIZE_LIMIT_MO, FAST_FORM_QUESTION_ID } from '../rules/fast-constants';
import { createFastURL, extractBranches, searchAttachmentLimitSizeInMo, searchBranch, searchQuestionAnswer } from '../rules/fast-helper';
import { FastCustomer, UploadedFastDocument, buildFastRequest, preFillForm } from '../rules/fast-request';
import { openForm } from '../rules/open-form';
import { asksForFiles } from '../rules/question-input-type';
import { ClearFastTracking } from './fast-tracking.actions';
import * as Actions from './fast.actions';
import { FAST, FastCurrentForm, FastFileToUpload, FastStateModel, filesToUploads } from './fast.selectors';

/**
 * Storage key for the URL of the form in which the customer has entered something. The answers themselves are not stored, so a reload loses
 * them.
 */
const ANSWERED_FORM = 'answeredForm';

type Context = StateContext<FastStateModel>;

const defaults: FastStateModel = {
  formsByBranch: {},
  formStatus: 'none',
  currentFormAttachmentSizeLimit: FAST_DEFAULT_ATTACHMENT_SIZE_LIMIT_MO,
};

/** State of the available online forms and of the one that the customer fills in. */
@State<FastStateModel>({ name: FAST, defaults })
@Injectable()
export class FastState {
  private readonly api = inject(FastApiService);
  private readonly documents = inject(OrboxApiService);
  private readonly modals = inject(ModalService);
  private readonly requests = inject(EaiApiService);
  private readonly store = inject(Store);
  private readonly text = translator();
  private readonly unknownOutcome = inject(UnknownOutcomeService);
  private readonly load = loading<FastStateModel>('fast.state');
  private readonly reportFailure = failureReporter('fast.state');
  private readonly sendRequest = sending('fast.state', 'fast.form.send.outcome');
  /** Emits when another form is opened, a newer answer is given or the request ends: earlier replies must be ignored then. */
  private readonly overtaken$ = new Subject<void>();
  private readonly storage = inject(CustomerStorageService);

  @Action([ClearCustomerData, Actions.FastStateClearFastState, Actions.FormConfirmationPageClearFastState])
  clearState({ setState }: Context, action: object) {
    this.overtaken$.next();
    setState(defaults);
    const isBackAtForm = action instanceof ClearCustomerData && action.isLogin;
    if (!isBackAtForm) this.storage.removeItem(ANSWERED_FORM);
  }

  // The available forms

  @Action(Actions.FormsPageLoadBranches)
  loadBranches(context: Context) {
    const isHeld = (form: FastForm) => extractBranches(form).length > 0;
    return this.load(context, 'defaultForm', () => this.evaluate({ questionnaire: {} }), { isHeld });
  }

  @Action(Actions.FormsPageLoadFormsForBranch)
  loadFormsForBranch(context: Context, { branchId }: Actions.FormsPageLoadFormsForBranch) {
    const { defaultForm } = context.getState();
    const branch = defaultForm && searchBranch(extractBranches(defaultForm), branchId);
    if (!branch?.idReponse) return EMPTY;
    const withBranch = addAnswersToForm(defaultForm!, FAST_BRANCH_QUESTION_ID, [branch]);
    return this.load(context, ['formsByBranch', branch.idReponse], () => this.evaluate(withBranch), { failureText: true });
  }

  @Action(Actions.FileInputGetIvoDocumentDownloadUrls)
  getIvoDocumentDownloadUrls(context: Context) {
    const request = () => this.api.getIvoDocumentDownloadLinks().pipe(map(({ data }) => data));
    return this.load(context, 'ivoDocuments', request, { isHeld: ({ length }) => length > 0 });
  }

  // The current form

  /**
   * Loads the form of a URL. If the branch has no form with this title, the status is "notFound". If the form is missing for another
   * reason, it is "failed".
   */
  @Action(Actions.FormResolverLoadForm)
  loadForm(context: Context, { payload }: Actions.FormResolverLoadForm) {
    this.overtaken$.next();
    const wasAnswered = this.storage.getItem(ANSWERED_FORM) === createFastURL(payload.branchId, payload.formId, payload.contractId);
    // Whether answers were lost because the session has expired or the page was reloaded.
    const isLost = wasAnswered && !context.getState().currentForm;
    if (!isLost) this.storage.removeItem(ANSWERED_FORM);
    context.patchState({ currentForm: undefined, formStatus: 'loading' });
    return concat(
      this.loadBranches(context),
      defer(() => this.loadFormsForBranch(context, new Actions.FormsPageLoadFormsForBranch(payload.branchId))),
      defer(() => this.openForm(context, payload)),
      defer(() => {
        if (!isLost || context.getState().formStatus !== 'shown') return EMPTY;
        this.storage.removeItem(ANSWERED_FORM);
        // If the form was just being sent, another message says so.
        return this.unknownOutcome.isShown ? EMPTY : context.dispatch(new ShowStickyBox({ text: 'fast.form.answers.lost' }));
      }),
    ).pipe(
      tap({ complete: () => context.getState().formStatus === 'loading' && context.patchState({ formStatus: 'failed' }) }),
      takeUntil(this.overtaken$),
    );
  }

  private openForm(context: Context, { branchId, formId, contractId }: Actions.FormResolverLoadForm['payload']): Observable<unknown> {
    const { defaultForm, formsByBranch } = context.getState();
    const branch = defaultForm && searchBranch(extractBranches(defaultForm), branchId);
    const forms = branch && formsByBranch[branch.idReponse!];
    if (!forms) return EMPTY;
    const answer = searchQuestionAnswer(forms, FAST_FORM_QUESTION_ID, formId);
    if (!answer) {
      context.patchState({ formStatus: 'notFound' });
      return EMPTY;
    }
    return this.evaluate(addAnswersToForm(forms, FAST_FORM_QUESTION_ID, [answer])).pipe(
      timeout(ANSWER_TIMEOUT_MS),
      tap((empty) => {
        const form = preFillForm(empty, this.customerOf(contractId), (code) => textOr(this.text, `visionClient.civility.${code}`));
        context.patchState({
          currentForm: {
            form,
            title: answer.libelle ?? '',
            subtitle: answer.infos ?? undefined,
            contractId,
            formContext: { branchId, formId },
            filesToUpload: {},
          },
          currentFormAttachmentSizeLimit: searchAttachmentLimitSizeInMo(form, branch.idReponse!),
          formStatus: 'shown',
        });
      }),
      catchError(this.reportFailure('form', 'The form cannot be loaded')),
    );
  }

  /**
   * Stores the answer at once, then asks the rules service for the next questions. A newer answer cancels the evaluation of the previous
   * one.
   */
  @Action(Actions.FormQuestionUpdateFormAnswer)
  updateFormAnswer(context: Context, { payload: { question, value } }: Actions.FormQuestionUpdateFormAnswer) {
    const held = context.getState().currentForm;
    if (!held || held.isSent) return undefined;
    const { branchId, formId } = held.formContext;
    this.storage.setItem(ANSWERED_FORM, createFastURL(branchId, formId, held.contractId));
    const form = addAnswersToForm(held.form, question.idQuestion, getAnswers(question, value));
    const filesToUpload = asksForFiles(question)
      ? { ...held.filesToUpload, [question.idQuestion]: { question, files: (value || []) as readonly File[] } }
      : held.filesToUpload;
    return this.evaluateAnswers(context, { ...held, form, filesToUpload, isSummedUp: false });
  }

  /** Asks the rules service again if it hasn't evaluated the last answer, which may bring new questions. */
  @Action(Actions.FormPageEvaluateForm)
  evaluateForm(context: Context) {
    const held = context.getState().currentForm;
    return held?.isOutdated ? this.evaluateAnswers(context, held) : undefined;
  }

  private evaluateAnswers({ patchState }: Context, held: FastCurrentForm): Observable<unknown> {
    this.overtaken$.next();
    patchState({ currentForm: { ...held, isOutdated: true } });
    return this.evaluate(held.form).pipe(
      timeout(ANSWER_TIMEOUT_MS),
      takeUntil(this.overtaken$),
      tap((form) => patchState({ currentForm: { ...held, form, isOutdated: false } })),
      catchError((error: unknown) => {
        console.error('[FastState] Error during form update', error);
        return EMPTY;
      }),
    );
  }

  /** The browser's "forward" button must not open a summary of outdated answers. */
  @Action(Actions.FormQuestionChanged)
  forgetSummary({ getState, patchState }: Context) {
    const { currentForm } = getState();
    if (currentForm?.isSummedUp) patchState({ currentForm: { ...currentForm, isSummedUp: false } });
  }

  /** The URL of the summary tells to which form it belongs. */
  @Action(Actions.FormPageGoToRecapitulatif)
  goToRecapitulatif({ dispatch, getState, patchState }: Context) {
    const { currentForm } = getState();
    if (!currentForm) return;
    const { formContext, contractId } = currentForm;
    patchState({ currentForm: { ...currentForm, isSummedUp: true } });
    const query = { ...formContext, ...(contractId && { contractId }) };
    return dispatch(new Navigate(['/', ONLINE_REQUEST_ROUTE, ONLINE_REQUEST_SUMMARY_ROUTE], query));
  }

  /** Opens the form again, with the current answers. */
  @Action(Actions.FormRecapitulatifEditForm)
  editForm({ getState, dispatch }: Context) {
    const { formContext, contractId } = getState().currentForm ?? {};
    return formContext && dispatch(openForm(formContext.branchId, formContext.formId, contractId));
  }

  @Action(Actions.FormRecapitulatifCancel)
  async cancelRecapitulatif({ dispatch }: Context) {
    const { role } = await this.modals.openText(
      {
        title: 'forms.form.cancel.modal.title',
        buttons: [
          {
            text: 'forms.form.cancel.modal.confirmButton',
            role: 'cancel',
            tracking: 'recapitulatif.popin.cancel.contract.confirm',
          },
        ],
        closeTracking: 'recapitulatif.popin.cancel.contract.croix',
      },
      { closesOnTapBeside: false },
    );
    if (role !== 'cancel') return;
    const forms = new Navigate(['/', CANCEL_CONTRACT_ROUTE], undefined, GIVING_UP);
    dispatch([new ReturnFromRequest(CANCEL_CONTRACT_ROUTE, forms), new Actions.FastStateClearFastState()]);
  }

  @Action(Actions.FormConfirmationPageGoToHomePage)
  goToHomePage({ dispatch }: Context) {
    return dispatch(new Navigate(['/', HOME_ROUTE]));
  }

  // Sending

  /** Sends the form as it is now, whatever the customer opens or changes before the request ends. */
  @Action([Actions.FormPageSendForm, Actions.FormRecapitulatifSendForm])
  sendForm(context: Context): Observable<unknown> | undefined {
    const { currentForm } = context.getState();
    // If the customer goes back just as the answer comes, the confirmation doesn't open, and the form can be submitted again.
    if (!currentForm || currentForm.isSent) return undefined;
    const { formContext, contractId } = currentForm;
    const complete = this.requestFor(currentForm);
    const uploads$ = this.uploadDocuments(this.store.selectSnapshot(filesToUploads));
    const outdateRequests = () => void context.dispatch(new ClearFastTracking());
    const options = {
      sent: formContext,
      about: createFastURL(formContext.branchId, formContext.formId, contractId),
    };
    return this.sendRequest
      .after(uploads$, (documents) => this.requests.request(complete(documents)), options)
      .pipe(
        // If nothing was confirmed, a message has referred to the list of requests: the outcome is unknown, or the request wasn't repeated.
        tap({ complete: () => context.getState().currentForm?.isSent || outdateRequests() }),
        // After a success, the list is outdated only once the confirmation has opened. Otherwise, an open home page would load it at
        // once, and the back end may need some seconds to list the request.
        concatMap(() => context.dispatch(this.confirm(context, currentForm)).pipe(finalize(outdateRequests))),
        catchError(this.reportFailure('request', 'The request cannot be sent', 'fast.form.send.error')),
      );
  }

  /**
   * Returns the action that opens the confirmation. If the customer has opened another form or discarded this one meanwhile, the action
   * only shows a message.
   */
  private confirm({ getState, patchState }: Context, sent: FastCurrentForm): object {
    if (getState().currentForm?.formContext !== sent.formContext) {
      return new ShowStickyBox({ text: 'fast.form.confirmation.text' }, { green: true });
    }
    // Later changes were not sent. The replies to them must not replace the form that was sent.
    this.overtaken$.next();
    patchState({ currentForm: { ...sent, isSent: true } });
    return new Navigate(['/', ONLINE_REQUEST_ROUTE, ONLINE_REQUEST_CONFIRMATION_ROUTE]);
  }

  private uploadDocuments(answers: FastFileToUpload[]): Observable<UploadedFastDocument[]> {
    const upload = (file: File, { typeFichier }: FastQuestion): Observable<UploadedFastDocument> =>
      this.documents.upload(file).pipe(map((sent) => ({ ...sent, typeDocument: typeFichier, toDelete: true })));
    return forkJoin(answers.flatMap(({ question, files }) => files.map((file) => upload(file, question)))).pipe(defaultIfEmpty([]));
  }

  /** Collects the data of the request now. The files are added when they are uploaded. */
  private requestFor({ form, contractId }: FastCurrentForm): (documents: UploadedFastDocument[]) => EaiRequest {
    const who = this.customerOf(contractId);
    const { codeIntermediaire } = who.customer.infosGeneralesClient ?? {};
    const read = this.store.selectSnapshot.bind(this.store);
    const intermediary = codeIntermediaire ? read(CustomerInfoSelectors.intermediary(codeIntermediaire)) : undefined;
    const contract = contractId ? read(ContractSelectors.contractSummary(contractId))?.contract : undefined;
    return (documents) => buildFastRequest({ ...who, form, documents, intermediary, contract });
  }

  private customerOf(contractId: string): FastCustomer {
    const user = this.store.selectSnapshot(AuthenticationState.userInfo);
    return { user, customer: this.store.selectSnapshot(CustomerInfoState.customerInfo), contractId };
  }

  private evaluate(form: FastForm): Observable<FastForm> {
    const reseau = this.store.selectSnapshot(AuthenticationState.userInfo)?.reseau ?? '';
    return this.api.callFast(form, { canal: 'eci', reseau, premium: 'false', appareil: 'desktop' });
  }
}
