/*
 * Turns one vehicle record into rows: first each driver with name and dates, then the lines of the
 * vehicle itself. Everything is computed from the two inputs, so a new vehicle or due date
 * rebuilds the rows it concerns.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, inject, input } from '@angular/core';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';
import { getCurrentYearDueDate, shortDate } from 'app/core/formats/calendar-date';
import { translator } from 'app/core/i18n/translator';
import { InfoLinesComponent } from 'app/shell/blocks/info-lines/info-lines.component';
import type { TypedVehicle } from '../../rules/contract-helper';
import { vehicleLines } from '../../rules/vehicle-lines';

/**
 * Matches only at the end and needs the dot: "a.conducteurPpal" is a main driver, "conducteurPpal"
 * alone is not.
 */
const MAIN_DRIVER = /\.conducteurPpal$/;

/** Shows an insured vehicle with its drivers. */
@Component({
  selector: 'ecl-vehicle-details',
  imports: [InfoLinesComponent, TranslatePipe],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  host: { class: 'rows', '[style.display]': "'block'" },
  template: `
    @for (driver of drivers(); track $index) {
      <lx-list-item-grey-title-1
        [componentText]="driver.name"
        [subtitle]="'contract.auto.driver.' + (driver.isMain ? 'principal' : 'secondary') | translate"
        [iconLeftActive]="true"
        [icon]="driver.isMain ? './products/f44-loyalty' : './products/a32-lost-keys'"
        color-bg="grey"
        [disableCursorPointer]="true"
        [padding]="true"
      />
      <ecl-info-lines [lines]="driver.dates" colorBg="grey" />
    }
    <ecl-info-lines [lines]="lines()" colorBg="grey" />
  `,
})
export class VehicleDetailsComponent {
  private readonly text = translator();
  /** Language of the due date: English if the browser's language is English, French if not. */
  private readonly language = inject(TranslateService).getBrowserLang() === 'en' ? 'en-GB' : 'fr';

  readonly vehicle = input.required<TypedVehicle>();
  /** The contract's yearly due date, "MMDD". */
  readonly dueDate = input<string>();

  /**
   * A driver without a type counts as secondary. The surname comes first, a missing part leaves no
   * extra space, and "-" stands for a name missing altogether. Only the first licence's date is
   * used, shown beside the date of birth.
   */
  protected readonly drivers = computed(() =>
    (this.vehicle().conducteurs ?? []).map(({ type, nom, prenom, dateNaissance, permis }) => ({
      isMain: MAIN_DRIVER.test(type ?? ''),
      name: [nom, prenom].filter(Boolean).join(' ') || '-',
      dates: [
        {
          label: 'contract.auto.driver.birthDay',
          value: shortDate(dateNaissance),
          beside: { label: 'contract.auto.driver.datePermis', value: shortDate(permis?.[0]?.date) },
        },
      ],
    })),
  );
  /**
   * The due date has no year of its own, so it is completed before the vehicle's lines are built.
   */
  protected readonly lines = computed(() => vehicleLines(this.vehicle(), getCurrentYearDueDate(this.dueDate(), this.language), this.text));
}
