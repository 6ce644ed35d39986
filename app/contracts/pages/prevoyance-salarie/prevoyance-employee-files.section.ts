/*
 * Loads page 1 of the employee's claim files on creation and shows them through a paged list
 * backed by the store. An effect watches the same list and leaves for the home page once a loaded
 * page turns out to be empty. Opening a file first sends a tracking event, then navigates to the
 * file's own page. Contract number, list and selector are fixed at creation, so they all concern
 * one contract.
 */
import { Component, effect, inject } from '@angular/core';
import { Navigate } from '@ngxs/router-plugin';
import { Store } from '@ngxs/store';
import { HOME_ROUTE } from 'app/core/app-constants';
import { CONTRACT_FILE_ROUTE } from 'app/core/area-constants';
import { TRACK_EVENT_DIRECTIVES } from 'app/core/tracking/track-event.directives';
import { TrackingService } from 'app/core/tracking/tracking.service';
import { RemarkComponent } from 'app/shell/blocks/remark/remark.component';
import { SectionComponent } from 'app/shell/blocks/section/section.component';
import { StateBoxComponent } from 'app/shell/blocks/state-box/state-box.component';
import type { PrevoyanceFile } from '../../api/provident-records';
import { contractPath } from '../../rules/contract-path';
import { ProductFamily } from '../../rules/product-family';
import { isOngoing } from '../../rules/provident-lines';
import { contractFromRoute } from '../../state/contract-from-route';
import { LoadPrevoyanceEmployeeFilesPage } from '../../state/prevoyance.actions';
import { PrevoyanceState } from '../../state/prevoyance.state';
import { pagedList } from '../../widgets/provident/paged-list';
import { ProvidentFilesComponent } from '../../widgets/provident/provident-files.component';

/** Lists the employee's claim files. The surrounding page loads them, too, to know whether there are any. */
@Component({
  selector: 'ecl-prevoyance-employee-files-section',
  imports: [ProvidentFilesComponent, SectionComponent, StateBoxComponent, TRACK_EVENT_DIRECTIVES, RemarkComponent],
  template: `
    <ecl-section heading="contract.prevoyance.files.title">
      <ecl-remark
        icon="g23-esclamation-mark-circle"
        text="contract.prevoyance.employee.files.information"
        trackEventClick="contracts.prevoyance.employee.files.link"
      />
    </ecl-section>
    <ecl-state-box [status]="list.status()" retryText="app.error.retry" (retry)="list.open({ page: 1 })">
      <ecl-provident-files [files]="list.page()?.dossiers ?? []" (opened)="navigateToFile($event)" />
    </ecl-state-box>
  `,
})
export class PrevoyanceEmployeeFilesSectionComponent {
  private readonly store = inject(Store);
  private readonly tracking = inject(TrackingService);
  private readonly number = contractFromRoute().number;

  /**
   * The action and the selector share the contract number, so the page that is loaded is the one
   * that is read back.
   */
  protected readonly list = pagedList(
    ({ page }) => new LoadPrevoyanceEmployeeFilesPage({ adhesionNumber: this.number, page }),
    PrevoyanceState.currentFilesPage(this.number),
  );

  constructor() {
    this.list.open({ page: 1 });
    // Redirects to the home page if there are no files. The tab isn't offered then, so only an old URL leads here.
    effect(() => {
      // The first test matters: before a page has arrived, the second one is true as well, and the
      // user would be sent away while the files are still loading. A page without `dossiers`
      // counts as empty, like one with an empty list.
      if (this.list.page() && !this.list.page()?.dossiers?.length) this.store.dispatch(new Navigate(['/', HOME_ROUTE]));
    });
  }

  protected navigateToFile(file: PrevoyanceFile): void {
    // Picks the end of the event's name: an ongoing file sends
    // `contracts.prevoyance.employee.file.opened`, another one
    // `contracts.prevoyance.employee.file.closed`.
    const state = isOngoing(file) ? 'opened' : 'closed';
    this.tracking.sendTrackEvent(`contracts.prevoyance.employee.file.${state}`, { guarantee_label: file.familleDeGarantie });
    const path = contractPath(ProductFamily.PREVOYANCE_SALARIE, this.number, CONTRACT_FILE_ROUTE, file.numeroDossier);
    this.store.dispatch(new Navigate(['/', ...path]));
  }
}
