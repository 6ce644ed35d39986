/*
 * Offers the shared provident filter with the criteria for claim files, passing the current type
 * and value straight through.
 */
import { Component, input } from '@angular/core';
import { PrevoyanceFilterType } from '../rules/provident-codes';
import { ProvidentFilterComponent } from '../widgets/provident/provident-filter.component';

/** Filters a company's claim files. */
@Component({
  selector: 'ecl-prevoyance-files-filtering-modal',
  imports: [ProvidentFilterComponent],
  template: `
    <ecl-provident-filter
      texts="contract.prevoyance.files.filtering"
      [types]="types"
      [filterType]="filterType()"
      [filterValue]="filterValue()"
    />
  `,
})
export class PrevoyanceFilesFilteringModal {
  readonly filterType = input<string>();
  readonly filterValue = input<string>();

  /**
   * Decides which criteria are offered. The date ranges of the payments filter are absent here.
   */
  protected readonly types = [PrevoyanceFilterType.NAME, PrevoyanceFilterType.GUARANTY, PrevoyanceFilterType.FILE];
}
