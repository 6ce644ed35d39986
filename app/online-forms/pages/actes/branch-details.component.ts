/*
 * Lists the forms of one branch from the store and opens the one that the customer picks. The
 * component doesn't request the forms when it is created: its parent does so, and the result
 * arrives here through selectors that depend on the branch's code. Only a retry after a failure
 * dispatches the loading from here. A chosen form goes to the store as a navigation action, and
 * the choice is then tracked.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, inject, input } from '@angular/core';
import { Store } from '@ngxs/store';
import { WindowService } from 'app/core/device/window.service';
import { TrackingService } from 'app/core/tracking/tracking.service';
import { SectionComponent } from 'app/shell/blocks/section/section.component';
import { StateBoxComponent } from 'app/shell/blocks/state-box/state-box.component';
import type { FastAnswer } from '../../api/fast-records';
import { openForm } from '../../rules/open-form';
import { FormsPageLoadFormsForBranch } from '../../state/fast.actions';
import * as FastSelectors from '../../state/fast.selectors';

/** The forms of a branch, grouped under their headings. */
@Component({
  selector: 'ecl-branch-details',
  imports: [SectionComponent, StateBoxComponent],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styles: ':host { display: block; }',
  template: `
    <ecl-state-box retryText="app.error.retry" [status]="status()" (retry)="load()">
      @for (group of groups(); track group.title) {
        <ecl-section [heading]="group.title">
          @for (form of group.forms; track form.idReponse) {
            <lx-list-item-black-title-1
              icon="ios-arrow-forward"
              icon-one="g55-info-circle"
              icon-two="g55-info-circle"
              [componentText]="form.libelle"
              [iconActive]="true"
              [pointer]="true"
              [padding]="true"
              [tooltipActive]="!!form.infosBulle"
              [tooltipText]="form.infosBulle"
              (checkEvent)="goToForm(form)"
            />
          }
        </ecl-section>
      }
    </ecl-state-box>
  `,
})
export class BranchDetailsComponent {
  private readonly store = inject(Store);
  private readonly tracking = inject(TrackingService);
  private readonly window = inject(WindowService).window;

  /**
   * Angular throws if a required input is read before it is bound. The values derived from it are
   * therefore computed, as these run only when they are read.
   */
  readonly branch = input.required<FastAnswer>();

  private readonly code = computed(() => this.branch().idReponse ?? '');
  /**
   * The selector depends on the code, so this signal contains another signal, and `groups` calls
   * twice: `held()` gives the store's signal for the current branch, and the second call its
   * value. Thus the list follows both a change of branch and a change in the store. `load$` and
   * `status` work in the same way.
   */
  private readonly held = computed(() => this.store.selectSignal(FastSelectors.branchById(this.code())));
  private readonly load$ = computed(() => this.store.selectSignal(FastSelectors.branchStatus(this.code())));
  protected readonly groups = computed(() => this.held()());
  protected readonly status = computed(() => this.load$()());

  protected load(): void {
    this.store.dispatch(new FormsPageLoadFormsForBranch(this.code()));
  }

  /** If the customer comes from a contract's page, the navigation state contains the contract's number. */
  protected goToForm({ libelle = '' }: FastAnswer): void {
    // `history.state` is `null` if the entry was created without a state, so an empty object
    // stands in and `contractId` stays undefined.
    const { contractId } = (this.window.history.state ?? {}) as { contractId?: string };
    // The form is identified by the labels of the branch and of the form, not by their
    // `idReponse`.
    this.store.dispatch(openForm(this.branch().libelle, libelle, contractId, { allowBack: true }));
    this.tracking.sendTrackEvent('fast.form.chooseForm', { form_name: libelle });
  }
}
