/*
 * Reads the family, event and contract from the query when the page is created and derives from
 * them what to show. The family and event decide between a single card about the duration and
 * three cards about documents, and that choice also changes the tracking name of the next button.
 * Going on passes all three values to the survey form; going back passes the family and contract.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, inject } from '@angular/core';
import { ActivatedRoute } from '@angular/router';
import { Store } from '@ngxs/store';
import { CLAIMS_FAMILY_MRH } from 'app/claims/rules/claim-families';
import { isDocumentNeeded } from 'app/claims/rules/claims-helper';
import { NavigateToClaimsEventsPage, NavigateToClaimsSurveyFormPage } from 'app/claims/state/claims-navigation.actions';
import { ClaimFrameComponent } from 'app/claims/widgets/claim-frame/claim-frame.component';
import { claimPageView } from 'app/claims/widgets/claim-frame/claim-page-view';
import { TrackingService } from 'app/core/tracking/tracking.service';
import { SCREEN_IMPORTS } from 'app/shell/screen-imports';

const TEXTS = 'claims.duration-and-docs';
const EVENTS = 'claims.duration-and-docs-needed';

/** Page before the questions: tells how long they take and, for most events, which documents are useful. */
@Component({
  selector: 'ecl-claim-duration-and-docs',
  imports: [ClaimFrameComponent, SCREEN_IMPORTS],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styles: `
    ul {
      display: grid;
      gap: 1.6rem;
      margin-bottom: 2.4rem;
      list-style: none;
    }
    lx-suggestion-card::part(bold) {
      font-family: var(--font-family-bold);
    }
  `,
  template: `
    <ecl-claim-frame heading="claims.declaration.title" [hasClause]="false" (goBack)="back()" (cancelClicked)="track('cancel')">
      <ul>
        @for (card of cards; track card.description) {
          <li>
            <lx-suggestion-card
              [icon]="card.icon"
              [description]="card.description | translate"
              [alert]="card.alert && (card.alert | translate)"
              [isEllipsisActive]="false"
              [isEllipsisActiveOnDescription]="false"
              [noWidthLimit]="true"
              [whiteBackground]="true"
              [padding]="true"
              [pointer]="false"
            />
          </li>
        }
      </ul>
      <lx-primary-button [eclAction]="texts + '.next-button'" (buttonClicked)="navigateToSurveyForm()" />
    </ecl-claim-frame>
  `,
})
export class ClaimDurationAndDocsPage {
  private readonly store = inject(Store);
  private readonly tracking = inject(TrackingService);
  private readonly query = inject(ActivatedRoute).snapshot.queryParamMap;
  private readonly familyType = this.query.get('famille') ?? '';
  private readonly eventCode = this.query.get('evenement') ?? '';
  private readonly contractNumber = this.query.get('contrat') ?? '';
  /**
   * The call reaches the imported function, not this field of the same name, as members are only
   * reachable through `this`. It has to stay below the two fields it reads.
   */
  private readonly isDocumentNeeded = isDocumentNeeded(this.familyType, this.eventCode);
  private readonly isMrh = this.familyType === CLAIMS_FAMILY_MRH;

  protected readonly texts = TEXTS;
  /**
   * Field initializers run from top to bottom, so `isMrh` must be set before `documentCards()`
   * reads it. `card` may be declared after the class, because it is first called when a page is
   * created, by which time the module has been evaluated.
   */
  protected readonly cards = this.isDocumentNeeded ? this.documentCards() : [card('g73-clock', 'text1', 'text2')];

  constructor() {
    // Any family other than the MRH one, even an empty one, is reported as
    // `declaration_sinistre_auto-moto`.
    claimPageView()('duree_doc_necessaires', '4bis', {
      contract_id: this.contractNumber,
      product_name: this.familyType,
      product_category: this.eventCode,
      form_name: `declaration_sinistre_${this.isMrh ? 'habitation' : 'auto-moto'}`,
    });
  }

  private documentCards() {
    const family = this.isMrh ? 'mrh' : 'auto';
    // For the MRH family the first card gets the description `claims.duration-and-docs.mrh.text3`
    // and the alert `claims.duration-and-docs.mrh.text4`. The other two have neither icon nor
    // alert. The descriptions must differ, as the template tracks the cards by them.
    return [card('f02-open-claims', `${family}.text3`, `${family}.text4`), card('', `${family}.text5`), card('', `${family}.text6`)];
  }

  protected navigateToSurveyForm(): void {
    this.track(this.isDocumentNeeded ? 'duration-and-docs-next' : 'only-duration-next');
    this.store.dispatch(new NavigateToClaimsSurveyFormPage(this.familyType, this.eventCode, this.contractNumber));
  }

  protected back(): void {
    this.track('back');
    // The event code isn't passed on, since the event is what the customer chooses there.
    this.store.dispatch(new NavigateToClaimsEventsPage(this.familyType, this.contractNumber));
  }

  protected track(what: string): void {
    this.tracking.sendTrackEvent(`${EVENTS}.${what}`, { familyType: this.familyType });
  }
}

/**
 * Puts the prefix of the page's texts before both keys. An empty alert stays empty instead of
 * turning into a bare prefix, so the template has nothing to translate for it.
 */
const card = (icon: string, description: string, alert = '') => ({
  icon,
  description: `${TEXTS}.${description}`,
  alert: alert && `${TEXTS}.${alert}`,
});
