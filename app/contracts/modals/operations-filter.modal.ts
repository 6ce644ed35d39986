import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, inject, input, linkedSignal } from '@angular/core';
import { IonModalToken } from '@ionic/angular';
import { INPUT_DATE_PLACEHOLDER } from 'app/core/area-constants';
import { CalendarDate } from 'app/core/formats/calendar-date';
import { ModalComponent } from 'app/shell/frames/modal/modal.component';
import { SharedModule } from 'app/shell/shared.module';
import { NO_FILTER, OperationsFilter } from '../rules/operations';

/** Narrows the operations of a contract by day, kind and amount. */
@Component({
  selector: 'ecl-operations-filter-modal',
  imports: [ModalComponent, SharedModule],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styleUrl: './operations-filter.modal.scss',
  templateUrl: './operations-filter.modal.html',
})
export class OperationsFilterModal {
  protected readonly dialog = inject(IonModalToken);

  readonly filter = input(NO_FILTER);
  /** The kinds of operations. */
  readonly labels = input<string[]>([]);
  /** Where the keys of the texts begin. */
  readonly texts = input('');
  /** First day of the contract. */
  readonly earliest = input('');

  protected readonly placeholders = INPUT_DATE_PLACEHOLDER;
  protected readonly today = String(CalendarDate.today());
  protected readonly keys = computed(() => `${this.texts()}.form.filtering`);
  protected readonly chosen = linkedSignal(this.filter);

  /** At most one: what is no date comes first. */
  protected readonly dateError = computed(() => {
    const texts = [this.chosen().begin, this.chosen().end].filter(Boolean);
    const days = texts.map(CalendarDate.read);
    if (days.some((day) => !day)) return 'invalid';
    const [earliest, today] = [CalendarDate.read(this.earliest()), CalendarDate.today()];
    return days.some((day) => (earliest && day! < earliest) || day! > today) ? 'inconsistentDate' : undefined;
  });

  protected change(part: Partial<OperationsFilter>): void {
    this.chosen.update((chosen) => ({ ...chosen, ...part }));
  }

  /** The labels stay in their order. */
  protected tick(label: string, isTicked: boolean): void {
    const ticked = this.chosen().labels;
    this.change({ labels: this.labels().filter((other) => (other === label ? isTicked : ticked.includes(other))) });
  }

  protected close(filter: OperationsFilter): void {
    void this.dialog.dismiss(filter, 'filter');
  }

  protected readonly none = NO_FILTER;
}
