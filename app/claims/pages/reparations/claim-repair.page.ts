/*
 * Shows the page about windscreen repair and switches its content on one yes-or-no answer. The
 * answer lives in the `isRepaired` signal, which starts as false and changes only through
 * `answer`. Opening the page reports one page view, built from the query parameters of the URL.
 * The two ways out are separate: closing goes to the home page through the store, going back is
 * left to `WayBackService`.
 */
import { NgTemplateOutlet } from '@angular/common';
import { CUSTOM_ELEMENTS_SCHEMA, Component, inject, signal } from '@angular/core';
import { ActivatedRoute, RouterLink } from '@angular/router';
import { Navigate } from '@ngxs/router-plugin';
import { Store } from '@ngxs/store';
import { CLAIMS_WINDSCREEN_PARTNERS } from 'app/claims/rules/windscreen-partners';
import { ClaimFrameComponent } from 'app/claims/widgets/claim-frame/claim-frame.component';
import { claimPageView, trackedAddress } from 'app/claims/widgets/claim-frame/claim-page-view';
import { WindscreenLineComponent } from 'app/claims/widgets/windscreen-line/windscreen-line.component';
import { CLAIMS_ROUTE, HOME_ROUTE } from 'app/core/app-constants';
import { CLAIM_CONTACT_ROUTE, CLAIM_REPAIRS_PATH } from 'app/core/area-constants';
import { SectionComponent } from 'app/shell/blocks/section/section.component';
import { SCREEN_IMPORTS } from 'app/shell/screen-imports';
import { WayBackService } from 'app/shell/way-back.service';

const PAGE = 'auto_bdg_reparation';
const [YES, NO] = ['Oui', 'Non'];

/** Tells how to have a broken windscreen repaired or, if that is done already, how the repair is paid. */
@Component({
  selector: 'ecl-claim-auto-repair',
  imports: [ClaimFrameComponent, NgTemplateOutlet, RouterLink, SCREEN_IMPORTS, SectionComponent, WindscreenLineComponent],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styleUrl: './claim-repair.page.scss',
  templateUrl: './claim-repair.page.html',
})
export class ClaimAutoRepairPage {
  private readonly store = inject(Store);
  private readonly wayBack = inject(WayBackService);

  /**
   * "Non" is preselected to agree with the initial false of `isRepaired`; change both together.
   * The ids are the positions, 0 for "Oui" and 1 for "Non".
   */
  protected readonly answers = [YES, NO].map((text, id) => ({ id, text, value: text, checked: text === NO }));
  protected readonly isRepaired = signal(false);
  protected readonly partners = CLAIMS_WINDSCREEN_PARTNERS;
  protected readonly contactPage = ['/', CLAIMS_ROUTE, CLAIM_CONTACT_ROUTE];

  constructor() {
    // Read once from the snapshot. Either parameter can be absent from the URL and is then passed
    // on as undefined.
    const { famille, evenement } = inject(ActivatedRoute).snapshot.queryParams as { famille?: string; evenement?: string };
    claimPageView()(PAGE, 5, { page_uri: trackedAddress(CLAIM_REPAIRS_PATH, PAGE, famille, evenement) });
  }

  /**
   * Anything other than "Oui", a missing value included, counts as not repaired.
   */
  protected answer({ value }: { value?: unknown }): void {
    this.isRepaired.set(value === YES);
  }

  protected close(): void {
    this.store.dispatch(new Navigate(['/', HOME_ROUTE]));
  }

  protected back(): void {
    this.wayBack.goBack();
  }
}
