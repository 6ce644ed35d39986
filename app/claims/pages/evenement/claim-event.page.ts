/*
 * Requests the first questions of the claims engine each time the page is entered and derives the
 * list of events from the response in the store. Answers to single-choice questions become events,
 * while other questions can appear below them as text or as a link to the contact page. Choosing
 * an event either opens an online form or writes the answer into a copy of the response, which
 * goes to the store with the current declaration for the next step.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, inject, signal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { ActivatedRoute, RouterLink } from '@angular/router';
import { Navigate } from '@ngxs/router-plugin';
import { Store } from '@ngxs/store';
import type { ClaimsPathAnswer, ClaimsPathPayload } from 'app/claims/api/claims-path-records';
import { getIcon } from 'app/claims/rules/claims-helper';
import * as ClaimsPath from 'app/claims/rules/claims-path';
import { GetInitOdmRubric, SendEventGetOdmResponseAndGoToNextStep } from 'app/claims/state/claims.actions';
import { ClaimsState } from 'app/claims/state/claims.state';
import { ClaimFrameComponent } from 'app/claims/widgets/claim-frame/claim-frame.component';
import { claimPageView } from 'app/claims/widgets/claim-frame/claim-page-view';
import { CLAIMS_ROUTE } from 'app/core/app-constants';
import { CLAIM_CONTACT_ROUTE, CLAIM_EVENT_PATH, CLAIM_INSURED_INFO_PATH } from 'app/core/area-constants';
import { WindowService } from 'app/core/device/window.service';
import { openForm } from 'app/online-forms/rules/open-form';
import { SCREEN_IMPORTS } from 'app/shell/screen-imports';

/** Codes of the events that are declared with an online form. */
const LEGAL_PROTECTION_EVENTS = ['PJMRH', 'PJAUTO'];

/**
 * Joins an answer to its question, as the flat list of events no longer shows which question an
 * answer came from.
 */
interface ClaimEvent {
  answer: ClaimsPathAnswer;
  /** Index of the question that offers the event. */
  at: number;
}

/** Page on which the customer chooses what has happened, among the events that the claims engine offers for the contract. */
@Component({
  selector: 'ecl-claim-events',
  imports: [ClaimFrameComponent, RouterLink, SCREEN_IMPORTS],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styleUrl: './claim-event.page.scss',
  template: `
    <ecl-claim-frame heading="claims.sinister.type" [error]="error()" (goBack)="back()">
      <ul class="sheet rows">
        @for (event of events(); track event.answer.idReponse) {
          <li>
            <lx-list-item-black-title-1
              trackEventClick="claims.declare.events.event"
              [trackParams]="{ page_title: 'selectionnez_type_sinistre', event_name: event.answer.libelle }"
              [componentText]="$any(event.answer.libelle)"
              [subtitle1]="event.answer.infos ?? ''"
              [iconLeft]="getIcon(event.answer.infosBulle)"
              [iconLeftActive]="true"
              [iconActive]="true"
              icon="ios-arrow-forward"
              [pointer]="true"
              [padding]="true"
              (click)="openEvent(event)"
            />
          </li>
        }
      </ul>
      @for (question of questions(); track question.idQuestion) {
        @if (question.typeReponse === 'non_modifiable') {
          <p>{{ question.libelle }}</p>
        } @else if (question.typeReponse === 'lien') {
          <p>
            <a [routerLink]="contactPage">{{ question.libelle }}</a>
          </p>
        }
      }
    </ecl-claim-frame>
  `,
})
export class ClaimEventPage {
  private readonly store = inject(Store);
  private readonly query = inject(ActivatedRoute).snapshot.queryParamMap;
  private readonly family = this.query.get('famille') ?? '';
  private readonly contractNumber = this.query.get('contrat') ?? '';
  private readonly tellPage = claimPageView();
  /**
   * Created here because `takeUntilDestroyed` without an argument needs an injection context,
   * which `ionViewWillEnter` doesn't have. The same operator serves each visit.
   */
  private readonly whileOpen = takeUntilDestroyed<unknown>();
  private readonly window = inject(WindowService).window;

  private readonly response = this.store.selectSignal(ClaimsState.getInitODMResponse);
  /**
   * Gives an empty list while there is no response, no target rubric or no questions in it, so the
   * template and the check after loading need no case for undefined.
   */
  protected readonly questions = computed(() => {
    const response = this.response();
    return (response && ClaimsPath.getTargetRubric(response)?.questions) ?? [];
  });
  /**
   * `at` counts all questions, not just those with a choice. If a text comes first and then a
   * choice between A and B, both events get 1, the position that `fillTargetRubric` needs in the
   * unfiltered list.
   */
  protected readonly events = computed((): ClaimEvent[] =>
    this.questions().flatMap(({ typeReponse, reponses }, at) =>
      typeReponse === 'choix_unique' ? (reponses ?? []).map((answer) => ({ answer, at })) : [],
    ),
  );
  protected readonly error = signal<string | undefined>(undefined);

  protected readonly contactPage = ['/', CLAIMS_ROUTE, CLAIM_CONTACT_ROUTE];
  /**
   * A template can only use members of its class, so the imported function is made one.
   */
  protected readonly getIcon = getIcon;

  /** Loads the events on each visit: before coming back, the customer may have changed data that the engine uses. */
  ionViewWillEnter(): void {
    // Called without a response, even if the store still has one from an earlier visit, so the
    // form path reported on entering doesn't depend on earlier answers.
    this.tell();
    this.error.set(undefined);
    const fail = () => this.error.set('app.error.default.technical.message');
    // A dispatch that succeeds but leaves no questions shows the same message as one that fails,
    // as the page would otherwise stay empty without a reason.
    this.store
      .dispatch(new GetInitOdmRubric(ClaimsPath.initODMPayload(this.family)))
      .pipe(this.whileOpen)
      .subscribe({ next: () => this.questions().length || fail(), error: fail });
  }

  /** Sends the page view when the page opens, and again when the customer goes on with the declaration or back. */
  private tell(response?: ClaimsPathPayload): void {
    const page_uri = `/${CLAIMS_ROUTE}/${CLAIM_EVENT_PATH}?famille=${this.family}`;
    const page_url = this.window.location.origin + page_uri;
    const adpi_form_path = ClaimsPath.getClaimsQuizType(response);
    this.tellPage('evenement', 4, { page_url, page_uri, form_name: 'declaration_sinistre_evenement', adpi_form_path });
  }

  protected openEvent({ answer, at }: ClaimEvent): void {
    // `fillTargetRubric` is called for its effect on the object it gets, so it works on a deep
    // copy; objects in the store must change through actions only. The response can't be undefined
    // here, since events exist only when there is one.
    const response = structuredClone(this.response()!);
    const { idReponse: code, libelle } = answer;
    if (LEGAL_PROTECTION_EVENTS.includes(code)) {
      const { numeroContratAssure } = response.parcoursIndemnisation;
      this.store.dispatch(
        openForm('protection juridique', 'déclaration de sinistre protection juridique', numeroContratAssure, { allowBack: true }),
      );
      // These events leave the declaration here: no page view is sent, no answer is filled in and
      // the engine's next step isn't requested.
      return;
    }
    // Must come before the answer is filled in, so that the page view describes the response as
    // the engine gave it.
    this.tell(response);
    // The copy receives the label of the answer, whereas the action below takes its code.
    ClaimsPath.fillTargetRubric(response, libelle, at, true);
    const declaration = this.store.selectSnapshot(ClaimsState.currentDeclaration)!;
    this.store.dispatch(new SendEventGetOdmResponseAndGoToNextStep(declaration, response, this.family, code, this.contractNumber));
  }

  protected back(): void {
    this.tell(this.response());
    // The declaration is kept, so the customer loses nothing by going back.
    const page = ['/', CLAIMS_ROUTE, ...CLAIM_INSURED_INFO_PATH.split('/')];
    // The family and contract go back under the same parameter names by which this page reads
    // them.
    this.store.dispatch(new Navigate(page, { famille: this.family, contrat: this.contractNumber }));
  }
}
