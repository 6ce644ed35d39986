import { Component } from '@angular/core';
import { DateRangeComponent } from 'app/shell/frames/filter-modal/date-range.component';
import { dateRange } from 'app/shell/frames/filter-modal/date-range';
import { FilterModalComponent } from 'app/shell/frames/filter-modal/filter-modal.component';
import { CalendarDate } from 'app/core/formats/calendar-date';

/**
 * Example of a modal that filters a list, with the parts that all such modals share. A real one also has fields of its own, and returns the
 * filter when it closes.
 */
@Component({
  selector: 'ecl-filter-example',
  imports: [DateRangeComponent, FilterModalComponent],
  template: `
    <ecl-filter-modal
      heading="health.reimbursements.list.filterByDate"
      applyText="health.reimbursements.form.filterByDate.apply"
      resetText="health.reimbursements.form.filterByDate.reset"
      [canApply]="range.valid"
    >
      <ecl-date-range [range]="range" />
    </ecl-filter-modal>
  `,
})
export class FilterExamplePage {
  protected readonly range = dateRange({
    min: CalendarDate.today().plus({ years: -2 }),
    max: CalendarDate.today(),
    begin: CalendarDate.today().plus({ years: -2 }),
    end: CalendarDate.today(),
    messages: {
      required: 'health.reimbursements.form.filterByDate.error.empty',
      pattern: 'health.reimbursements.form.filterByDate.error.invalid',
      outOfRange: 'health.reimbursements.form.filterByDate.error.range',
    },
  });
}
