/*
 * Shows one claim, chosen by the `claimId` in the route, which is read once when the page is
 * created. Everything on display comes from store signals selected with that id. The effect in the
 * constructor waits until the claim itself is in the store, then requests its details and contact;
 * the signals and what is computed from them follow the store.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, effect, inject, untracked } from '@angular/core';
import { ActivatedRoute } from '@angular/router';
import { Store } from '@ngxs/store';
import { buildClaimStep } from 'app/claims/rules/claims-helper';
import { GetClaimContactInformation, GetClaimDetailsForDetailPage, OpenClaimPdf } from 'app/claims/state/claims.actions';
import * as ClaimsSelectors from 'app/claims/state/claims.selectors';
import { ClaimsState } from 'app/claims/state/claims.state';
import { ClaimQuestionsComponent } from 'app/claims/widgets/claim-questions/claim-questions.component';
import { ClaimTitleComponent } from 'app/claims/widgets/claim-title/claim-title.component';
import { translator } from 'app/core/i18n/translator';
import { SectionComponent } from 'app/shell/blocks/section/section.component';
import { SCREEN_IMPORTS } from 'app/shell/screen-imports';

/** Shows the progress of a claim and the contact for questions about it. */
@Component({
  selector: 'ecl-claim-detail',
  imports: [ClaimQuestionsComponent, ClaimTitleComponent, SCREEN_IMPORTS, SectionComponent],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styles: `
    .steps {
      display: block;
      padding: 1.6rem;
    }
    lx-suggestion-card::part(highligthed) {
      color: var(--color-brand-primary-01);
    }
  `,
  templateUrl: './claim-detail.page.html',
})
export class ClaimDetailPage {
  private readonly store = inject(Store);
  private readonly text = translator();
  private readonly id = inject(ActivatedRoute).snapshot.paramMap.get('claimId') ?? '';
  private readonly detail = this.store.selectSignal(ClaimsSelectors.claimDetailById(this.id));

  protected readonly claim = this.store.selectSignal(ClaimsSelectors.claimById(this.id));
  protected readonly contact = this.store.selectSignal(ClaimsState.getClaimContact);
  protected readonly isContactComing = this.store.selectSignal(ClaimsState.isContactComing);
  protected readonly injury = this.store.selectSignal(ClaimsSelectors.getCorporalClaimMessageData(this.id));
  /**
   * Until the details are in the store, the steps are built from an empty object, so
   * `buildClaimStep` has to cope with missing fields.
   */
  protected readonly steps = computed(() => buildClaimStep(this.detail() ?? {}));

  /** Code of the guide for the claim. Only some guarantees have a guide. */
  protected readonly guide = computed(() => {
    const code = this.detail()?.extra?.typeGarantie;
    const key = `claims.detail.typeGarantie.${code}`;
    // A text equal to its key counts as missing, so a code without a text of its own gives
    // undefined, just as a missing code does.
    return code && this.text(key) !== key ? code : undefined;
  });

  constructor() {
    // The effect depends on the number alone, so a new claim object with the same contract number
    // doesn't dispatch again.
    const number = computed(() => this.claim()?.contrat.numero);
    effect(() => {
      if (!number()) return;
      // Read untracked for the same reason. The assertion holds because a number can only come
      // from a claim that is there.
      const claim = untracked(this.claim)!;
      const { numero, codeCie = '' } = claim.contrat;
      this.store.dispatch([
        new GetClaimDetailsForDetailPage(claim),
        new GetClaimContactInformation({ contractNumber: numero, companyCode: codeCie }),
      ]);
    });
  }

  protected openGuide(code: string): void {
    this.store.dispatch(new OpenClaimPdf(code));
  }
}
