/*
 * Gathers a period, operation types and amount limits in one dialog and hands them back as a
 * single OperationsFilter on closing. Types and amounts pass through change() into a local copy of
 * the incoming filter, while the dates live in a separate form range built in ngOnInit. apply()
 * joins the two, so nothing chosen here reaches the caller before that.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, OnInit, computed, inject, input, linkedSignal } from '@angular/core';
import { IonModalToken } from '@ionic/angular';
import { TranslatePipe } from '@ngx-translate/core';
import { numberMask } from 'app/core/formats/amounts';
import { CalendarDate } from 'app/core/formats/calendar-date';
import { DateRange, dateRange } from 'app/shell/frames/filter-modal/date-range';
import { DateRangeComponent } from 'app/shell/frames/filter-modal/date-range.component';
import { FilterModalComponent } from 'app/shell/frames/filter-modal/filter-modal.component';
import { NO_FILTER, OperationsFilter } from '../rules/operations';

/** Filters the operations of a contract by date, type and amount. */
@Component({
  selector: 'ecl-operations-filter-modal',
  imports: [DateRangeComponent, FilterModalComponent, TranslatePipe],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styles: `
    h3 {
      margin-top: 0.8rem;
      font-family: var(--font-family-bold);
      font-size: 1.6rem;
    }
  `,
  template: `
    <ecl-filter-modal
      [heading]="texts() + '.filtering.title'"
      [applyText]="keys() + '.apply'"
      [resetText]="keys() + '.reset'"
      [canApply]="range.valid"
      (applied)="apply()"
      (cleared)="dialog.dismiss(none)"
    >
      <h3>{{ keys() + '.byDate' | translate }}</h3>
      <ecl-date-range [range]="range" />

      <h3>{{ keys() + '.byOperations' | translate }}</h3>
      <div class="rows" role="group" [attr.aria-label]="keys() + '.byOperations' | translate">
        @for (label of labels(); track label) {
          <lx-circular-checkbox [text]="label" [checked]="filter().labels.includes(label)" (booleanCheck)="tick(label, $event.detail)" />
        }
      </div>

      <h3>{{ keys() + '.byAmount' | translate }}</h3>
      <lx-input
        input-mode="decimal"
        [mask]="amount"
        [maskActive]="true"
        [label]="keys() + '.byAmount.minimumAmount' | translate"
        [ngModelVar]="filter().minimum ?? ''"
        (lxInput)="change({ minimum: $any($event.detail) })"
      />
      <lx-input
        input-mode="decimal"
        [mask]="amount"
        [maskActive]="true"
        [label]="keys() + '.byAmount.maximumAmount' | translate"
        [ngModelVar]="filter().maximum ?? ''"
        (lxInput)="change({ maximum: $any($event.detail) })"
      />
    </ecl-filter-modal>
  `,
})
export class OperationsFilterModal implements OnInit {
  protected readonly dialog = inject(IonModalToken);

  readonly filter = input(NO_FILTER);
  /** The types of operations to choose from. */
  readonly labels = input<string[]>([]);
  /** Prefix of the translation keys. */
  readonly texts = input('');
  /** First day of the contract, "DDMMYYYY". */
  readonly since = input<string>();

  /**
   * Dismiss value of the reset button. It is the same constant that filter defaults to, so a reset
   * and an absent filter look alike to the caller.
   */
  protected readonly none = NO_FILTER;
  protected readonly amount = numberMask;
  /**
   * With texts "loan" this is "loan.form.filtering", and the date title becomes
   * "loan.form.filtering.byDate". The modal's heading is built from texts directly.
   */
  protected readonly keys = computed(() => `${this.texts()}.form.filtering`);
  /**
   * Starts as the input and takes the local edits; a new input value would replace it and drop
   * them. The template's controls read filter instead, so edits are not fed back into them.
   */
  private readonly chosen = linkedSignal(this.filter);
  /**
   * Set in ngOnInit, which Angular runs before it first renders the template that reads it.
   */
  protected range!: DateRange;

  /**
   * Inputs have no values yet during construction, so the range is built here. This happens once:
   * a later change of since or filter does not alter its limits or dates.
   */
  ngOnInit(): void {
    const error = `${this.keys()}.byDate.error`;
    this.range = dateRange({
      min: CalendarDate.read(this.since()),
      max: CalendarDate.today(),
      begin: CalendarDate.read(this.filter().begin),
      end: CalendarDate.read(this.filter().end),
      messages: { pattern: `${error}.invalid`, outOfRange: `${error}.inconsistentDate` },
    });
  }

  protected change(part: Partial<OperationsFilter>): void {
    // Merges into a new object, so the caller's filter stays unmodified and fields absent from
    // part keep their values.
    this.chosen.update((chosen) => ({ ...chosen, ...part }));
  }

  /** Keeps the chosen labels in the order of the list. */
  protected tick(label: string, isTicked: boolean): void {
    // With the list A, B, C and only C chosen, ticking A gives A, C. Chosen labels that are
    // missing from the list are dropped at the next tick.
    const ticked = this.chosen().labels;
    this.change({ labels: this.labels().filter((other) => (other === label ? isTicked : ticked.includes(other))) });
  }

  protected apply(): void {
    // The dates come last in the result, so they override the begin and end that the copy still
    // holds from the incoming filter.
    const { beginDate: begin, endDate: end } = this.range.getRawValue();
    void this.dialog.dismiss({ ...this.chosen(), begin, end } satisfies OperationsFilter);
  }
}
