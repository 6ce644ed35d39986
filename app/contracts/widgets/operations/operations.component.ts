import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, inject, input, output, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { translator } from 'app/core/i18n/translator';
import { ModalService } from 'app/core/modals/modal.service';
import { later } from 'app/core/platform/later';
import type { LoadStatus } from 'app/core/state/loading';
import { AccordionDirective, AccordionGroupDirective } from 'app/shell/blocks/accordion/accordion.directives';
import { SectionComponent } from 'app/shell/blocks/section/section.component';
import { StateBoxComponent } from 'app/shell/blocks/state-box/state-box.component';
import { NO_FILTER, Operation, OperationsFilter, filterOperations, filterTags } from '../../rules/operations';
import { drawnRows } from '../drawn-rows';

const SHOWN_AT_FIRST = 10;

/**
 * Lists the operations on a contract, such as payments and changes of funds, with a filter. What the page places inside the element is
 * shown above the list.
 */
@Component({
  selector: 'ecl-operations',
  imports: [AccordionDirective, AccordionGroupDirective, SectionComponent, StateBoxComponent, TranslatePipe],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styleUrl: './operations.component.scss',
  templateUrl: './operations.component.html',
})
export class OperationsComponent {
  private readonly modals = inject(ModalService);
  private readonly text = translator();

  readonly operations = input.required<Operation[]>();
  /** Prefix of the translation keys, such as "contract.savings.operations". */
  readonly texts = input.required<string>();
  /** The contract's first day ("DDMMYYYY"), before which there are no operations. */
  readonly since = input<string>();
  readonly status = input<LoadStatus>('loaded');
  /** Whether this is a savings contract. Otherwise, it is a retirement contract. */
  readonly isSavings = input(false);

  readonly retry = output<void>();

  protected readonly filter = signal<OperationsFilter>(NO_FILTER);
  protected readonly rows = drawnRows(SHOWN_AT_FIRST, () => this.found().length);

  protected readonly tags = computed(() => filterTags(this.filter(), this.texts(), this.text));
  protected readonly found = computed(() => filterOperations(this.operations(), this.filter()));
  protected readonly shown = computed(() => this.found().slice(0, this.rows.count()));

  protected async openFilter(): Promise<void> {
    const inputs = {
      filter: this.filter(),
      labels: [...new Set(this.operations().map(({ label }) => label))],
      texts: this.texts(),
      since: this.since(),
    };
    const load = later(() => import('../../modals/operations-filter.modal').then((m) => m.OperationsFilterModal));
    const { data } = await this.modals.open(load, inputs);
    if (data) this.filter.set(data as OperationsFilter);
  }
}
