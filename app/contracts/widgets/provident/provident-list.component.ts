import { CUSTOM_ELEMENTS_SCHEMA, Component, InputSignal, Type, computed, inject, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { translator } from 'app/core/i18n/translator';
import { ModalService } from 'app/core/modals/modal.service';
import { RemarkComponent } from 'app/shell/blocks/remark/remark.component';
import { SectionComponent } from 'app/shell/blocks/section/section.component';
import { StateBoxComponent } from 'app/shell/blocks/state-box/state-box.component';
import { filterLabel } from '../../rules/provident-lines';
import { PaginationComponent } from '../pagination/pagination.component';
import type { ListRequest, PagedList } from './paged-list';

interface FilterModal {
  filterType: InputSignal<string | undefined>;
  filterValue: InputSignal<string | undefined>;
}

/**
 * What differs between the two lists of a company's provident contract (cover for death, incapacity and disability): claim files and
 * payments.
 */
export interface ProvidentListSettings {
  /** Prefix of the translation keys. */
  texts: 'contract.prevoyance.files' | 'contract.prevoyance.payments';
  /** Analytics key, sent when another page is chosen. */
  tracking: string;
  /** Loads the modal for the filter. It returns a `ListRequest` without a page, or an empty one to remove the filter. */
  loadFilter: () => Promise<Type<FilterModal>>;
}

/** Shows claim files or payments of a company's contract, with a filter and page numbers. The page places the rows inside this element. */
@Component({
  selector: 'ecl-provident-list',
  imports: [PaginationComponent, SectionComponent, StateBoxComponent, TranslatePipe, RemarkComponent],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  template: `
    <ecl-section [heading]="settings().texts + '.title'">
      <ecl-remark [text]="settings().texts + '.information'" />
      @if (list().page()) {
        <lx-list-item-black-title-1
          [componentText]="settings().texts + '.filter' | translate"
          icon="filter"
          [pointer]="true"
          [padding]="true"
          (checkEvent)="showFilterModal()"
        />
        @if (filter()) {
          <lx-list-item-black-title-1
            color-bg="grey"
            [componentText]="filter()"
            icon="ios-close"
            [iconActive]="true"
            [pointer]="true"
            [padding]="true"
            (checkEvent)="resetFilter()"
          />
        }
      }
    </ecl-section>
    <ecl-state-box
      [status]="list().status()"
      [isEmpty]="isEmpty()"
      [emptyText]="settings().texts + '.empty'"
      retryText="app.error.retry"
      (retry)="list().open(list().request())"
    >
      <ng-content />
      <ecl-pagination
        [pagesNumber]="list().pagesNumber()"
        [currentPage]="list().request().page"
        [isLoading]="list().isTurning()"
        [trackIdEvent]="settings().tracking"
        (currentPageChange)="list().open({ ...list().request(), page: $event })"
      />
    </ecl-state-box>
  `,
})
export class ProvidentListComponent {
  private readonly modals = inject(ModalService);
  private readonly text = translator();

  readonly settings = input.required<ProvidentListSettings>();
  readonly list = input.required<PagedList<unknown>>();
  readonly isEmpty = input.required<boolean>();

  protected readonly filter = computed(() => filterLabel(this.settings().texts, this.list().request(), this.text));

  protected async showFilterModal(): Promise<void> {
    const { filterType, filterValue } = this.list().request();
    const { data } = await this.modals.open(this.settings().loadFilter, { filterType, filterValue });
    if (data) this.list().open({ ...(data as Omit<ListRequest, 'page'>), page: 1 });
  }

  protected resetFilter(): void {
    this.list().open({ page: 1 });
  }
}
