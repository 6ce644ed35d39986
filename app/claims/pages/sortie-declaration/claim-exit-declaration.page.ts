/*
 * Chooses the picture, texts, cards and button for a declaration that ended early, and reports the
 * page view. Two inputs decide: the `errorType` query parameter and the claims engine's last reply
 * in the store. With an `errorType` the reply is ignored, so `generic` and `cards` stay empty and
 * fixed texts are shown. Otherwise the reply may describe a generic exit with its own messages,
 * and without one the standard description appears.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, inject } from '@angular/core';
import { ActivatedRoute } from '@angular/router';
import { Navigate } from '@ngxs/router-plugin';
import { Store } from '@ngxs/store';
import { genericExit, outcomeCards } from 'app/claims/rules/outcome';
import { ClaimsState } from 'app/claims/state/claims.state';
import { ClaimFrameComponent } from 'app/claims/widgets/claim-frame/claim-frame.component';
import { claimPageView } from 'app/claims/widgets/claim-frame/claim-page-view';
import { OutcomeCardsComponent } from 'app/claims/widgets/outcome-cards/outcome-cards.component';
import { CLAIMS_ROUTE, HOME_ROUTE } from 'app/core/app-constants';
import { CLAIM_CONTACT_ROUTE, CLAIM_INSURED_INFO_PATH } from 'app/core/area-constants';
import { WindowService } from 'app/core/device/window.service';
import { SafeHtmlPipe } from 'app/core/formats/safe-html.pipe';
import { ResultBlockComponent } from 'app/shell/blocks/result-block/result-block.component';
import { SCREEN_IMPORTS } from 'app/shell/screen-imports';

/**
 * Paths are lists of segments without the leading slash, which `open` adds.
 */
const CONTACT = {
  text: 'claims.declaration.exit.button',
  tracking: 'claim.declaration.auto.exit.contact',
  path: [CLAIMS_ROUTE, CLAIM_CONTACT_ROUTE],
};
const CLOSE = { text: 'claims.declaration.close.button', tracking: 'claim.declaration.auto.exit.close', path: [HOME_ROUTE] };

/** Analytics values for the reason why the page is shown: the name of the reason, and two spellings of the page's URL. */
const WITHOUT_DECLARATION = { name: 'sans_decla', url: 'sortie-declaration', uri: 'exit-sans-decla' };
/**
 * Used when `errorType` is set, `WITHOUT_DECLARATION` in the other case.
 */
const NOT_MIGRATED = { name: 'rs_non_migre', url: 'sortie-rs-non-migre', uri: 'exit-rs-non-mig' };

/** Last page of a declaration that ends without the usual confirmation: tells the customer what to do next. */
@Component({
  selector: 'ecl-claim-exit-declaration',
  imports: [ClaimFrameComponent, OutcomeCardsComponent, ResultBlockComponent, SafeHtmlPipe, SCREEN_IMPORTS],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styleUrl: '../outcome.scss',
  template: `
    <ecl-claim-frame
      backTracking="claim.declaration.auto.exit.back"
      [backTrackingParams]="{ event: declaration.event, page: pageName }"
      [hasCancel]="false"
      (goBack)="back($event)"
    >
      <ecl-result-block
        [picture]="generic()?.isDeclared ? 'green-rocket.svg' : 'icons/notFound.png'"
        [heading]="generic() ? undefined : 'claims.declaration.exit.title'"
        [texts]="generic() || errorType ? [] : ['claims.declaration.exit.description']"
        [buttonText]="button()?.text"
        [buttonTracking]="button()?.tracking"
        (buttonClicked)="open(button()!.path)"
      >
        @for (message of generic()?.messages; track $index) {
          <h1 [innerHTML]="message | safeHtml"></h1>
        }
        @if (errorType) {
          <ul>
            <li>{{ 'claims.declaration.exit.text1' | translate }}</li>
            <li [innerHTML]="'claims.declaration.exit.text2' | translate | safeHtml"></li>
          </ul>
        }
        <ecl-outcome-cards [cards]="cards()" tracking="claim.declaration.auto.exit.piec" />
      </ecl-result-block>
    </ecl-claim-frame>
  `,
})
export class ClaimExitDeclarationPage {
  private readonly store = inject(Store);
  private readonly held = this.store.selectSignal(ClaimsState.getCurrentODMResponse);

  /** Set if the declaration ended before any question was asked: the claims engine's last answer then belongs to another declaration. */
  protected readonly errorType = inject(ActivatedRoute).snapshot.queryParamMap.get('errorType');
  /**
   * Everything below reads the reply through this signal instead of `held`; that keeps an earlier
   * declaration's messages and cards off the page. An empty `errorType` in the URL counts as none.
   */
  private readonly response = computed(() => (this.errorType ? undefined : this.held()));
  protected readonly generic = computed(() => this.response() && genericExit(this.response()!));

  /**
   * A snapshot, so later changes in the store don't reach it. The empty object lets the
   * constructor take the fields apart when no declaration is held.
   */
  protected readonly declaration = this.store.selectSnapshot(ClaimsState.currentDeclaration) ?? {};
  protected readonly cards = computed(() => (this.response() ? outcomeCards(this.response()!) : []));

  /**
   * In a generic exit, contact wins over close if both flags are set, and with neither there's no
   * button. Without a generic exit there's always one: close after an `errorType`, contact
   * otherwise.
   */
  protected readonly button = computed(() => {
    const generic = this.generic();
    if (generic) return generic.hasContact ? CONTACT : generic.hasButton ? CLOSE : undefined;
    return this.errorType ? CLOSE : CONTACT;
  });

  /**
   * Relies on `errorType` above and is needed by `pageName` below, so the order of these fields
   * matters. With an `errorType` the page name ends in `sortie_rs_non_migre`, without one in
   * `sortie_sans_decla`.
   */
  private readonly reason = this.errorType ? NOT_MIGRATED : WITHOUT_DECLARATION;
  protected readonly pageName = `declaration_sinistre_longue_vue_sortie_${this.reason.name}`;

  constructor() {
    const { family = '', event = '' } = this.declaration;
    // The event is reported only without an `errorType`. Family "F" and event "E" give
    // `?famille=F&evenement=E&page_title=…`, and with an `errorType` the middle part is gone. A
    // missing family or event leaves its value blank.
    const query = `?famille=${family}${this.errorType ? '' : `&evenement=${event}`}&page_title=${this.pageName}`;
    const address = `/${CLAIMS_ROUTE}/declaration-sinistre/`;
    claimPageView()(`longue_vue_sortie_${this.reason.name}`, 'exit', {
      page_url: `${inject(WindowService).window.location.origin}${address}${this.reason.url}${query}`,
      page_uri: `${address}${this.reason.uri}${query}`,
    });
  }

  /**
   * The arrow on small screens returns to the declaration, unless the claim is declared already. The link on large screens always leads to
   * the home page.
   */
  protected back(by: string): void {
    // After an `errorType` there's no generic exit, so the claim counts as not declared and the
    // arrow leads back to the declaration. The path constant is split because the router takes one
    // segment per array item.
    this.open(by === 'arrow' && !this.generic()?.isDeclared ? [CLAIMS_ROUTE, ...CLAIM_INSURED_INFO_PATH.split('/')] : [HOME_ROUTE]);
  }

  /**
   * The leading slash makes the path absolute, whatever page is open.
   */
  protected open(path: string[]): void {
    this.store.dispatch(new Navigate(['/', ...path]));
  }
}
