/*
 * Edits one filter, made of a type and a value, and returns it by closing the modal. `ngOnInit`
 * splits the given value into the form controls and creates the date ranges. From then on, a
 * change in any of them raises a counter, which makes the computed type and value read the
 * controls again. A value with several parts is joined by "||", and since `ngOnInit` splits it at
 * the same mark, both sides must keep the same order of parts.
 */
import { Component, OnInit, computed, inject, input, signal } from '@angular/core';
import { AbstractControl, FormControl } from '@angular/forms';
import { IonModalToken } from '@ionic/angular';
import { TranslatePipe } from '@ngx-translate/core';
import { CalendarDate } from 'app/core/formats/calendar-date';
import { translator } from 'app/core/i18n/translator';
import type { FormField } from 'app/shell/blocks/form-fields/form-field';
import { FormFieldsComponent } from 'app/shell/blocks/form-fields/form-fields.component';
import { NO_FILTER_KEY, PrevoyanceGuarantyFilterCode, PrevoyancePaymentFilterType as Type } from '../../rules/provident-codes';
import { DateRangeComponent } from 'app/shell/frames/filter-modal/date-range.component';
import { DateRange, dateRange } from 'app/shell/frames/filter-modal/date-range';
import { FilterModalComponent } from 'app/shell/frames/filter-modal/filter-modal.component';

/**
 * The values of the constant, not its keys. `TYPE_NAMES` has to name each of them.
 */
type FilterType = (typeof Type)[keyof typeof Type];

/** The part of the translation keys that names each type of filter. */
const TYPE_NAMES: Record<FilterType, string> = {
  [Type.NAME]: 'name',
  [Type.DATE_RANGE]: 'dateRange',
  [Type.COMPENSATION_DATE_RANGE]: 'compensationDateRange',
  [Type.GUARANTY]: 'guaranty',
  [Type.FILE]: 'file',
};

/**
 * Pairs of a translation key's last part and the value of the choice. The first pair means that
 * nothing is chosen, which `value` turns into an empty string.
 */
const GUARANTIES = [
  ['empty', NO_FILTER_KEY],
  ['invalidity', PrevoyanceGuarantyFilterCode.INVALIDITY],
  ['incapacity', PrevoyanceGuarantyFilterCode.INCAPACITY],
  ['deceased', PrevoyanceGuarantyFilterCode.DECEASED],
];

/** Number of calendar years before this one that can be chosen. */
const YEARS: Partial<Record<string, number>> = { [Type.DATE_RANGE]: 3, [Type.COMPENSATION_DATE_RANGE]: 4 };

/**
 * With `nonNullable` the value is a string and never null, so the code below can trim or compare
 * it directly.
 */
const text = (value = '') => new FormControl(value, { nonNullable: true });
/** Removes the space that phone keyboards add after a suggested word. */
const typed = ({ value }: FormControl<string>) => value.trim();

/** Asks for a single filter for a company's claim files or payments. Values typed for another type are kept while the modal is open. */
@Component({
  selector: 'ecl-provident-filter',
  imports: [DateRangeComponent, FilterModalComponent, FormFieldsComponent, TranslatePipe],
  styles: `
    :host {
      --room-for-fields: min(26rem, 35vh);
    }

    p {
      margin-top: 1.6rem;
      font-size: 1.2rem;
    }
  `,
  template: `
    <ecl-filter-modal
      [heading]="texts() + '.title'"
      [applyText]="texts() + '.apply'"
      [resetText]="texts() + '.reset'"
      [canApply]="!!value()"
      (applied)="dismiss({ filterType: type(), filterValue: value() })"
      (cleared)="dismiss({})"
    >
      <ecl-form-fields [fields]="fields()" />
      @for (range of [range()]; track range) {
        @if (range) {
          <ecl-date-range [range]="range" />
        }
      }
      <p underButtons>{{ texts() + '.mandatory' | translate }}</p>
    </ecl-filter-modal>
  `,
})
export class ProvidentFilterComponent implements OnInit {
  private readonly dialog = inject(IonModalToken);
  private readonly text = translator();

  /** Prefix of the translation keys. */
  readonly texts = input.required<string>();
  /**
   * Types offered besides "no filter". Their date ranges are created once, in `ngOnInit`, so a
   * date type added later would have none.
   */
  readonly types = input.required<readonly FilterType[]>();
  readonly filterType = input<string>();
  /**
   * Has the format that `value` produces, such as "Doe||Jane", and is read only when the modal
   * opens.
   */
  readonly filterValue = input<string>();

  private readonly controls = {
    type: text(NO_FILTER_KEY),
    lastName: text(),
    firstName: text(),
    guaranty: text(NO_FILTER_KEY),
    fileNumber: text(),
  };
  /**
   * Date ranges by type. Filled in `ngOnInit`, because the inputs they depend on aren't set yet
   * when the fields are initialised.
   */
  private readonly ranges = signal<Partial<Record<string, DateRange>>>({});
  /** Counts the changes of all fields, so that the computed values are updated. */
  private readonly changes = signal(0);

  /**
   * The value of a form control is no signal. Reading `changes` first creates the dependency,
   * without which the first result would be kept forever.
   */
  protected readonly type = computed(() => (this.changes(), this.controls.type.value));
  /**
   * Undefined for a type without dates, which is how the template and `value` tell the two kinds
   * apart.
   */
  protected readonly range = computed(() => this.ranges()[this.type()]);

  /**
   * Depends on the chosen type but not on the other controls' values: typing a name recomputes
   * `type` to an equal result, so the list of fields isn't rebuilt under the customer's hands.
   */
  protected readonly fields = computed<FormField[]>(() => {
    const { fileNumber, firstName, guaranty, lastName, type } = this.controls;
    const texts = this.texts();
    // Date types have no entry here, since the template draws their range separately. Only the
    // type list remains for them.
    const own: Partial<Record<string, FormField[]>> = {
      [Type.NAME]: [
        { control: lastName, label: `${texts}.lastName` },
        { control: firstName, label: `${texts}.firstName` },
      ],
      [Type.GUARANTY]: [
        {
          kind: 'list',
          control: guaranty,
          label: `${texts}.guaranty`,
          choices: GUARANTIES.map(([name, value]) => ({ text: `${texts}.guaranty.${name}`, value })),
        },
      ],
      [Type.FILE]: [{ control: fileNumber, label: `${texts}.fileNumber` }],
    };
    const types = this.types().map((value) => ({ text: `${texts}.type.${TYPE_NAMES[value]}`, value }));
    return [
      {
        kind: 'list',
        control: type,
        label: `${texts}.type`,
        choices: [{ text: `${texts}.type.empty`, value: NO_FILTER_KEY }, ...types],
      },
      ...(own[this.type()] ?? []),
    ];
  });

  /** Value for the `filterValue` of a `ListRequest`. Empty while the filter is incomplete. */
  protected readonly value = computed(() => {
    // Needed for the dates too: `range` keeps returning the same object while its days change.
    this.changes();
    const { fileNumber, firstName, guaranty, lastName } = this.controls;
    const range = this.range();
    // `Object.values` follows the order of the controls in the range, so the begin has to come
    // before the end there for `ngOnInit` to read the parts back correctly.
    if (range) return range.valid && range.days.begin && range.days.end ? Object.values(range.getRawValue()).join('||') : '';
    // A last name is required, a first name is optional: "Doe " and "Jane" give "Doe||Jane", "Doe"
    // alone gives "Doe", and "Jane" alone gives an empty string. File numbers lose their inner
    // spaces as well, so "12 345" becomes "12345".
    const values: Partial<Record<string, string>> = {
      [Type.NAME]: typed(lastName) && [lastName, firstName].map(typed).filter(Boolean).join('||'),
      [Type.GUARANTY]: guaranty.value === NO_FILTER_KEY ? '' : guaranty.value,
      [Type.FILE]: fileNumber.value.replace(/\s/g, ''),
    };
    // An empty result disables the apply button, also when the type has no entry above.
    return values[this.type()] ?? '';
  });

  ngOnInit(): void {
    const type = this.filterType() ?? NO_FILTER_KEY;
    // "Doe" without a separator gives "Doe" and an empty second part; a missing value gives two
    // empty parts.
    const [first = '', second = ''] = (this.filterValue() ?? '').split('||');
    this.controls.type.setValue(type);
    if (type === Type.NAME) {
      this.controls.lastName.setValue(first);
      this.controls.firstName.setValue(second);
    }
    if (type === Type.GUARANTY) this.controls.guaranty.setValue(first);
    if (type === Type.FILE) this.controls.fileNumber.setValue(first);

    // Only types listed in `YEARS` get a range, and only the type of the given filter starts with
    // its dates.
    const ranges = this.types()
      .filter((name) => YEARS[name])
      .map((name) => [name, this.rangeOf(YEARS[name]!, name === type ? [first, second] : [])] as const);
    this.ranges.set(Object.fromEntries(ranges));
    const parts: AbstractControl[] = [...Object.values(this.controls), ...ranges.map(([, range]) => range)];
    // Angular updates a control's validity before it emits `valueChanges`, so `value` sees the
    // current `range.valid`. The values set above need no count, as the template reads the
    // computed values only after `ngOnInit`.
    for (const part of parts) part.valueChanges.subscribe(() => this.changes.update((count) => count + 1));
  }

  /**
   * Applying and resetting share the role "apply"; an empty answer means that the filter was
   * cleared.
   */
  protected dismiss(answer: { filterType?: string; filterValue?: string }): void {
    void this.dialog.dismiss(answer, 'apply');
  }

  private rangeOf(years: number, [begin, end]: string[]): DateRange {
    // The first of January that many years back: 3 years in 2025 give "01012022". This is always a
    // real date, hence the `!`.
    const min = CalendarDate.read(`0101${new Date().getFullYear() - years}`)!;
    const beginDate = min.toDate().toLocaleDateString('fr-FR', { dateStyle: 'medium' });
    // `pattern` is passed as a key, whereas `outOfRange` is translated here because it needs the
    // earliest date filled in.
    return dateRange({
      min,
      max: CalendarDate.today(),
      begin: CalendarDate.read(begin),
      end: CalendarDate.read(end),
      messages: {
        pattern: `${this.texts()}.error.format`,
        outOfRange: this.text(`${this.texts()}.error.date`, { beginDate }),
      },
    });
  }
}
