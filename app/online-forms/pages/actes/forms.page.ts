/*
 * Shows the branches of insurance as an accordion, or directly the forms of one branch if the URL
 * names a product family that matches it. Each time the page is shown, it requests the branches,
 * which come back through the store's signals. The forms of a branch are requested separately: by
 * a click on its row or, for a product family, by an effect as soon as its branch is found.
 * `BranchDetailsComponent` then displays them.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, effect, inject, untracked } from '@angular/core';
import { ActivatedRoute } from '@angular/router';
import { Store } from '@ngxs/store';
import { translator } from 'app/core/i18n/translator';
import { TrackingService } from 'app/core/tracking/tracking.service';
import { AccordionRowComponent } from 'app/shell/blocks/accordion/accordion-row.component';
import { AccordionGroupDirective } from 'app/shell/blocks/accordion/accordion.directives';
import { StateBoxComponent } from 'app/shell/blocks/state-box/state-box.component';
import { SCREEN_IMPORTS } from 'app/shell/screen-imports';
import { convertFamilyProductToBranchId } from '../../rules/fast-helper';
import { FormsPageLoadBranches, FormsPageLoadFormsForBranch } from '../../state/fast.actions';
import * as FastSelectors from '../../state/fast.selectors';
import { BranchDetailsComponent } from './branch-details.component';

/** Page with all online forms by branch, or with those of one product family, such as "/demande-en-ligne/auto-moto". */
@Component({
  selector: 'ecl-forms-page',
  imports: [AccordionGroupDirective, AccordionRowComponent, BranchDetailsComponent, SCREEN_IMPORTS, StateBoxComponent],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styleUrl: './forms.page.scss',
  template: `
    <ecl-screen width="list" [heading]="title()">
      <ecl-state-box
        errorText="forms.branch.load.serviceError"
        retryText="app.error.retry"
        [status]="status()"
        [skeletons]="1"
        (retry)="loadBranches()"
      >
        @if (branchOfFamily(); as branch) {
          <ecl-branch-details [branch]="branch" />
        } @else if (branches().length) {
          <div class="sheet rows" eclAccordionGroup>
            @for (branch of branches(); track branch.idReponse) {
              <ecl-accordion-row
                [blockId]="'branch-' + $index"
                [title]="branch.libelle ?? ''"
                [icon]="'fast/' + branch.idReponse"
                (click)="loadForms(branch.idReponse)"
              >
                <ecl-branch-details [branch]="branch" />
              </ecl-accordion-row>
            }
          </div>
        }
      </ecl-state-box>
    </ecl-screen>
  `,
})
export class FormsPage {
  private readonly store = inject(Store);
  private readonly tracking = inject(TrackingService);
  private readonly text = translator();
  /**
   * Read once, when the page is created. This is the word in the URL, which the tracking sends as
   * it is, while the lookup needs the code derived from it. Without a branch in the URL, it is an
   * empty string.
   */
  private readonly branchId = (inject(ActivatedRoute).snapshot.params['branchId'] as string | undefined) ?? '';

  private readonly familyCode = convertFamilyProductToBranchId(this.branchId);
  protected readonly branches = this.store.selectSignal(FastSelectors.branches);
  protected readonly status = this.store.selectSignal(FastSelectors.branchesStatus);
  /**
   * Undefined until the branches are loaded, and also afterwards if none has the family's code. In
   * the latter case, the template falls back to the accordion with all branches.
   */
  protected readonly branchOfFamily = computed(() => this.branches().find(({ idReponse }) => idReponse === this.familyCode));
  /**
   * With a family in the URL, there is no heading until the branches are loaded, as the general
   * title would otherwise appear first and then be replaced by the branch's. Once they are loaded,
   * a family without a matching branch gets the general title too.
   */
  protected readonly title = computed((): string | undefined => {
    if (this.familyCode && this.status() !== 'loaded') return undefined;
    const branch = this.branchOfFamily()?.libelle;
    return branch ? this.text('forms.otherActs', { branch }) : 'forms.title';
  });

  constructor() {
    // The branch is known only after the branches have arrived, so its forms can't be requested
    // directly in the constructor. The effect runs again whenever the lookup yields another
    // object, for example after the branches were cleared and loaded anew.
    effect(() => {
      const branch = this.branchOfFamily();
      // Without `untracked`, any signal read while the action is dispatched would become a
      // dependency of this effect, and its changes would request the forms again.
      if (branch) untracked(() => this.loadForms(branch.idReponse));
    });
  }

  /** Also loads the branches when the page is shown again, as the end of a request clears them. */
  ionViewWillEnter(): void {
    // Ionic can keep a page alive and show it again without calling the constructor, so the
    // request belongs in this hook, which runs at each display. The tracking below is repeated for
    // the same reason.
    this.loadBranches();
    this.tracking.sendTrackRouteForData({
      page_name: 'Choix formulaire',
      page_cat1: 'demande_en_ligne',
      page_cat2: this.branchId,
      page_cat3: 'choix_formulaire',
      form_type: 'fast',
      form_name: 'Choix formulaire',
      form_step: 1,
    });
  }

  protected loadBranches(): void {
    this.store.dispatch(new FormsPageLoadBranches());
  }

  /**
   * Called at each click on an accordion row, whether it opens or closes, and by the effect.
   * `idReponse` is optional, so a branch without one is requested with an empty code, the same
   * fallback as in `BranchDetailsComponent`.
   */
  protected loadForms(code = ''): void {
    this.store.dispatch(new FormsPageLoadFormsForBranch(code));
  }
}
