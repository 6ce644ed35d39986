/*
 * Page on which the customer picks a new value for one personal detail from a reference list. The
 * input `data` decides everything: the texts, the list, the current value and the action that is
 * sent. On start, the field takes the current value from the store and the reference tables are
 * requested; the state box follows their status and can repeat the request. Submitting dispatches
 * the action of the detail with the chosen key.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, OnInit, computed, inject, input } from '@angular/core';
import { FormControl, ReactiveFormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { Store } from '@ngxs/store';
import { start } from 'app/core/state/start';
import { TRACK_EVENT_DIRECTIVES } from 'app/core/tracking/track-event.directives';
import { CustomerInfoStateUpdatePersonalSituation } from 'app/customer/state/customer-info.actions';
import * as CustomerInfoSelectors from 'app/customer/state/customer-info.selectors';
import {
  UpdateHomeIncomePageUpdateHomeIncome,
  UpdateHousingQualityPageUpdateHousingQuality,
  UpdateMaritalStatusPageUpdateMaritalStatus,
  UpdateProfessionPageUpdateProfession,
} from 'app/customer/state/customer-profile.actions';
import { SettingsPageGetReferences } from 'app/customer/state/references.actions';
import { ReferencesState } from 'app/customer/state/references.state';
import { DesignSystemModule } from 'app/design-system/design-system.module';
import { StateBoxComponent } from 'app/shell/blocks/state-box/state-box.component';
import { ProfileEditComponent } from 'app/shell/frames/profile-edit/profile-edit.component';

/**
 * Details that are chosen from a reference table, with the actions that change them. Translation keys and analytics events contain the same
 * names.
 */
const UPDATES = {
  maritalStatus: UpdateMaritalStatusPageUpdateMaritalStatus,
  housingQuality: UpdateHousingQualityPageUpdateHousingQuality,
  profession: UpdateProfessionPageUpdateProfession,
  homeIncome: UpdateHomeIncomePageUpdateHomeIncome,
};

/** Page to change one of the details in `UPDATES`. */
@Component({
  selector: 'ecl-update-profile-data-form-with-dropdown',
  imports: [DesignSystemModule, ProfileEditComponent, ReactiveFormsModule, StateBoxComponent, TRACK_EVENT_DIRECTIVES, TranslatePipe],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styles: `
    :host {
      display: contents;
    }
  `,
  template: `
    @let texts = 'settings.edit.customerData.personal.' + data();
    <ecl-profile-edit
      submitText="settings.edit.contact.preferences.validate"
      tracking="settings.update.contact.canvassing.preferences.submit"
      backText="settings.edit.contact.preferences.back"
      backTracking="settings.update.contact.canvassing.preferences.back"
      confirmation="settings.edit.customerData.personal.success"
      [isRelayed]="true"
      [success]="success"
      [heading]="texts + '.title'"
      [canSubmit]="!!field.value && status() === 'loaded'"
      (send)="submitForm()"
    >
      <ecl-state-box retryText="app.error.retry" [status]="status()" [skeletons]="1" (retry)="load()">
        <lx-input-field-dropdown
          [formControl]="field"
          [reactiveWebForms]="{ errors: {} }"
          [eclTrackEventFocus]="'settings.edit.open.dropdown.' + data()"
          [label]="texts + '.label' | translate"
          [placeholder]="texts + '.placeholder' | translate"
          [elementList]="choices()"
        />
      </ecl-state-box>
    </ecl-profile-edit>
  `,
})
export class UpdateProfileDataFormWithDropdownComponent implements OnInit {
  /**
   * The name is also used to look up selectors in `ReferencesState` and `CustomerInfoSelectors`,
   * so a new entry in `UPDATES` needs a selector of the same name in both, besides its texts.
   */
  readonly data = input.required<keyof typeof UPDATES>();

  private readonly store = inject(Store);

  protected readonly success = CustomerInfoStateUpdatePersonalSituation;
  /**
   * Holds the key of a choice, not its title. The empty string means that nothing is chosen, and
   * keeps the button disabled.
   */
  protected readonly field = new FormControl('', { nonNullable: true });
  /**
   * Turns the pairs of a table into the objects that the dropdown expects: ['2', 'Artisan']
   * becomes { key: '2', titleUp: 'Artisan' }. It has to be computed, as a required input can't be
   * read yet while the fields of the class are set up.
   */
  protected readonly choices = computed(() =>
    Array.from(this.store.selectSignal(ReferencesState[this.data()])(), ([key, titleUp]) => ({ key, titleUp })),
  );
  /** Professions come from two reference tables. */
  protected readonly status = computed(() => {
    const data = this.data();
    // For a profession, the status covers `profession` and `profession2` together; the other
    // details need only the table of their own name.
    return this.store.selectSignal(ReferencesState.status(data, ...(data === 'profession' ? (['profession2'] as const) : [])))();
  });

  ngOnInit(): void {
    // Done here and not in the constructor, because `data` has no value before. A snapshot is
    // enough: later changes in the store must not overwrite what the customer has chosen
    // meanwhile. A missing value becomes the empty string.
    this.field.setValue(this.store.selectSnapshot(CustomerInfoSelectors[this.data()]) ?? '');
    this.load();
  }

  /**
   * Called at the start and again by the retry button of the state box. The field isn't touched,
   * so a choice survives a new attempt.
   */
  protected load(): void {
    start(this.store, new SettingsPageGetReferences());
  }

  /**
   * Sends whatever the field holds. The condition for sending, a chosen value and loaded tables,
   * is kept by `canSubmit` in the template.
   */
  protected submitForm(): void {
    this.store.dispatch(new UPDATES[this.data()](this.field.value));
  }
}
