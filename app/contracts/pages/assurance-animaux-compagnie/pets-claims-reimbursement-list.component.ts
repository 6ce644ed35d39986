/*
 * Loads the claims and reimbursements of the contract in the route, pairs them through paidClaims
 * and shows the result as accordion rows. load() runs at construction and again on retry; it
 * dispatches to the store, then takes a snapshot into a local signal. From there sections turns
 * the claims into display texts by way of shown(), and status tells the state box whether to show
 * progress, content or an error. A movement that leaves the customer a cost opens a dialog with
 * its details.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, DestroyRef, computed, inject, input, signal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { Store } from '@ngxs/store';
import { euro } from 'app/core/formats/amounts';
import { shortDate } from 'app/core/formats/calendar-date';
import { translator } from 'app/core/i18n/translator';
import { ModalService } from 'app/core/modals/modal.service';
import { later } from 'app/core/platform/later';
import { TRACK_EVENT_DIRECTIVES } from 'app/core/tracking/track-event.directives';
import { AccordionRowComponent } from 'app/shell/blocks/accordion/accordion-row.component';
import { AccordionGroupDirective } from 'app/shell/blocks/accordion/accordion.directives';
import { SectionComponent } from 'app/shell/blocks/section/section.component';
import { StateBoxComponent } from 'app/shell/blocks/state-box/state-box.component';
import type { PetsContractDetail } from '../../api/contract-detail-records';
import type { ReimbursementMovement } from '../../api/pets-claim-records';
import { PaidClaim, paidClaims } from '../../rules/pet-reimbursements';
import { contractFromRoute } from '../../state/contract-from-route';
import { FetchPetsReimbursementList } from '../../state/pets-claims.actions';
import { PetsClaimsState } from '../../state/pets-claims.state';

const TEXTS = 'pets.claims.reimbursement';

/** Lists what the contract has reimbursed for the animal, by claim, with the open claim first. */
@Component({
  selector: 'ecl-pets-claims-reimbursement-list',
  imports: [AccordionGroupDirective, AccordionRowComponent, SectionComponent, StateBoxComponent, TRACK_EVENT_DIRECTIVES],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  template: `
    <ecl-state-box
      [status]="status()"
      [isEmpty]="!sections().length"
      emptyText="pets.claims.reimbursements.list.empty"
      retryText="app.error.retry"
      (retry)="load()"
    >
      @for (section of sections(); track section.heading) {
        <ecl-section [heading]="section.heading" eclAccordionGroup [accordionAllowMultipleOpen]="true">
          @for (claim of section.claims; track claim.id) {
            <ecl-accordion-row
              [blockId]="claim.id"
              [title]="claim.title"
              [subtitle]="claim.period"
              [startsOpen]="section.isCurrent"
              [tracking]="'contracts.pets.' + (section.isCurrent ? 'current' : 'old') + '.reimbursement.detailAccordeon'"
            >
              <div class="rows">
                @for (payment of claim.payments; track $index) {
                  <lx-list-item-black-title-1
                    color-bg="grey"
                    [componentText]="payment.date"
                    [subtitle1]="payment.account"
                    [textRight]="payment.amount"
                    [iconLeftActive]="true"
                    icon-left="products/b02-health-insurance"
                    [iconRight]="false"
                    [padding]="true"
                  />
                  @for (movement of payment.movements; track $index) {
                    <lx-list-item-6
                      trackEventClick="contracts.pets.reimbursement.detailModal"
                      color-bg="grey"
                      [componentText]="movement.guarantee"
                      [subtitle]="movement.expense"
                      [value]="movement.amount"
                      [isLeftMarginPresent]="true"
                      [iconRightActive]="movement.isShared"
                      icon-right="ios-information-circle-outline"
                      [padding]="true"
                      (checkEvent)="movement.isShared && openDetailsModal(movement.record, claim.victim)"
                    />
                  }
                }
              </div>
            </ecl-accordion-row>
          }
        </ecl-section>
      }
    </ecl-state-box>
  `,
  // Aligns the texts with those of the row above, which has an icon.
  styles: `
    lx-list-item-6 {
      --lx-list-item-6-text-margin-left: 4.7rem;
    }
  `,
})
export class PetsClaimsReimbursementListComponent {
  /**
   * Passed explicitly to takeUntilDestroyed because load() also runs from the retry event, outside
   * an injection context, where the operator could not find it by itself.
   */
  private readonly destroyed = inject(DestroyRef);
  private readonly modals = inject(ModalService);
  private readonly store = inject(Store);
  private readonly text = translator();
  /**
   * Read once, so the instance stays with the contract it was created for, and a retry asks for
   * the same one.
   */
  private readonly number = contractFromRoute().number;

  /**
   * May arrive after the claims do. Only the heading depends on it, and sections recomputes when
   * it is set.
   */
  readonly detail = input<PetsContractDetail>();

  /**
   * A copy of the loaded claims. The store only holds those of the contract that was opened last, and the customer may come back to this
   * page from another contract.
   */
  private readonly claims = signal<ReturnType<typeof paidClaims>>({ past: [] });

  /**
   * Moves from 'loading' to 'loaded' or 'failed'; a retry takes it back to 'loading'.
   */
  protected readonly status = signal<'loading' | 'loaded' | 'failed'>('loading');
  /**
   * Yields at most two sections, the open claim and then the past ones, and leaves out a section
   * without claims. With no open claim and two past ones there is a single section holding two
   * rows; with neither, the list is empty and the state box gets isEmpty. The template tracks
   * sections by heading, so the two headings have to differ.
   */
  protected readonly sections = computed(() => {
    const { current, past } = this.claims();
    const name = this.detail()?.dtoContrat?.ensembleRisque?.animal?.nom;
    // The name is appended directly, so any space before it must come from the translated title.
    // Without a name, a general title is used.
    const heading = name ? `${this.text(`${TEXTS}.title`)}${name}` : this.text('health.reimbursements.list.title');
    return [
      ...(current ? [{ heading, isCurrent: true, claims: [this.shown(current)] }] : []),
      ...(past.length
        ? [{ heading: this.text('pets.claims.old.reimbursement.title'), isCurrent: false, claims: past.map((claim) => this.shown(claim)) }]
        : []),
    ];
  });

  /**
   * Field initializers run before this body, so the store, the contract number and the signals
   * that load() uses are ready. The detail input is not set yet, and load() doesn't read it.
   */
  constructor() {
    this.load();
  }

  protected load(): void {
    // Has to precede the dispatch: complete recognises a request without an answer by a status
    // that is still 'loading', and setting it afterwards could overwrite a result that came at
    // once.
    this.status.set('loading');
    this.store
      .dispatch(new FetchPetsReimbursementList(this.number))
      .pipe(takeUntilDestroyed(this.destroyed))
      .subscribe({
        // Runs before complete, which then finds 'loaded' and leaves the status alone.
        next: () => {
          const [claims, records] = [PetsClaimsState.getClaimList, PetsClaimsState.getReimbursementList];
          // Snapshots are read once, at the moment the action has finished, so later changes in
          // the store don't reach this page. Claims and records are taken together and so belong
          // to the same load.
          this.claims.set(paidClaims(this.store.selectSnapshot(claims), this.store.selectSnapshot(records)));
          this.status.set('loaded');
        },
        // Leaves the claims signal as it was; only the status changes.
        error: () => this.status.set('failed'),
        // The request is cancelled, and ends without an answer, if the page of another contract sends its own meanwhile.
        complete: () => this.status() === 'loading' && this.status.set('failed'),
      });
  }

  /**
   * The modal's code is imported on demand. The template calls this only for movements with
   * isShared, and passes the untouched record because the modal computes its shares from the raw
   * amounts. The victim may be missing, in which case the modal omits that line.
   */
  protected openDetailsModal(reimbursementMovement: ReimbursementMovement, victim: string | null | undefined): void {
    void this.modals.open(
      later(() => import('../../modals/pets-claims-reimbursement.modal').then((m) => m.PetsClaimsReimbursementModal)),
      {
        reimbursementMovement,
        victim,
      },
    );
  }

  /**
   * Turns a claim into the texts of one accordion row. The victim comes from the first payment and
   * is undefined when there are no payments. Missing names and labels show as "-", missing amounts
   * count as 0, and a payment without movements keeps its own line with nothing below. A movement
   * is shared only if its remaining cost is above 0: 12.5 gives an icon and a dialog, 0 or null
   * neither.
   */
  private shown({ claim, payments }: PaidClaim) {
    // map also passes the index and the array, so an optional second parameter added to shortDate
    // would receive them here. The second text is used only if the claim has an end date;
    // otherwise the period reads as "since" the start.
    const [from, to] = [claim.dateDebut, claim.dateFin].map(shortDate);
    return {
      id: `reimbursement-container-${claim.id}`,
      title: this.text(`${TEXTS}.subtitle`),
      period: claim.dateFin
        ? `${this.text(`${TEXTS}.from`)}${from}${this.text(`${TEXTS}.to`)}${to}`
        : `${this.text(`${TEXTS}.since`)}${from}`,
      victim: payments[0]?.victime,
      payments: payments.map(({ date, beneficiaire, montantRembourse, mouvements }) => ({
        date: shortDate(date),
        account: `${this.text(`${TEXTS}.payment.text`)}${beneficiaire ?? '-'}`,
        amount: euro(montantRembourse ?? 0),
        movements: (mouvements ?? []).map((record) => ({
          record,
          guarantee: `${this.text(`${TEXTS}.guarentee`)}${record.garantie?.libelle ?? '-'}`,
          expense: `${this.text(`${TEXTS}.spent`)}${record.naturePaiement?.libelle ?? '-'}`,
          amount: euro(record.montantRembourse ?? 0),
          isShared: (record.montantResteACharge ?? 0) > 0,
        })),
      })),
    };
  }
}
