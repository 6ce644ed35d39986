/*
 * Edits a period within limits set by the caller and returns it on closing. The form range is
 * built from the inputs in ngOnInit, and its validity is copied into a signal that enables the
 * apply button. Applying and clearing both end in dismiss(), which differ only in whether dates
 * are included.
 */
import { Component, OnInit, inject, input, signal } from '@angular/core';
import { IonModalToken } from '@ionic/angular';
import type { CalendarDate } from 'app/core/formats/calendar-date';
import { DateRange, dateRange } from 'app/shell/frames/filter-modal/date-range';
import { DateRangeComponent } from 'app/shell/frames/filter-modal/date-range.component';
import { FilterModalComponent } from 'app/shell/frames/filter-modal/filter-modal.component';

const TEXTS = 'health.reimbursements.form.filterByDate';

/** Asks for the period whose reimbursements are shown. Returns both dates, or none to show all again. */
@Component({
  selector: 'ecl-reimbursement-list-filtering-by-date-modal',
  imports: [DateRangeComponent, FilterModalComponent],
  template: `
    <ecl-filter-modal
      heading="health.reimbursements.list.filterByDate"
      applyText="health.reimbursements.form.filterByDate.apply"
      resetText="health.reimbursements.form.filterByDate.reset"
      [canApply]="canApply()"
      (applied)="onApplyFilter()"
      (cleared)="dismiss({})"
    >
      <ecl-date-range [range]="range" />
    </ecl-filter-modal>
  `,
})
export class ReimbursementListFilteringByDateModal implements OnInit {
  private readonly dialog = inject(IonModalToken);

  readonly beginDate = input.required<CalendarDate>();
  readonly endDate = input.required<CalendarDate>();
  readonly defaultFilterMinDate = input.required<CalendarDate>();
  readonly defaultFilterMaxDate = input.required<CalendarDate>();

  protected range!: DateRange;
  protected readonly canApply = signal(true);

  /**
   * The four required inputs can't be read before this point; reading them in a field initializer
   * would throw.
   */
  ngOnInit(): void {
    this.range = dateRange({
      min: this.defaultFilterMinDate(),
      max: this.defaultFilterMaxDate(),
      begin: this.beginDate(),
      end: this.endDate(),
      messages: { required: `${TEXTS}.error.empty`, pattern: `${TEXTS}.error.invalid`, outOfRange: `${TEXTS}.error.range` },
    });
    // Angular updates a form's validity before it emits valueChanges, so valid already belongs to
    // the new dates. The signal makes the button follow each change.
    this.range.valueChanges.subscribe(() => this.canApply.set(this.range.valid));
  }

  protected onApplyFilter(): void {
    // Renames the range's dates to the names that the caller receives.
    const { begin: beginDate, end: endDate } = this.range.days;
    this.dismiss({ beginDate, endDate });
  }

  /**
   * Both ways out use the role 'apply', so the role can't tell them apart. A caller must look at
   * the data: an object with both dates sets a period, and an empty one lifts it.
   */
  protected dismiss(period: { beginDate?: CalendarDate; endDate?: CalendarDate }): void {
    void this.dialog.dismiss(period, 'apply');
  }
}
