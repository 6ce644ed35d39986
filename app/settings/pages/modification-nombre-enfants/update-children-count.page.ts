/*
 * Lets the customer change the number of children through the shared profile frame. One form
 * control is the link between the parts: the field edits it, the frame's button depends on it and
 * the sending method reads it. The page only dispatches the update; the frame gets the success
 * action and the confirmation text.
 */
import { Component, inject } from '@angular/core';
import { FormControl, Validators } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { Store } from '@ngxs/store';
import { typedWhole } from 'app/core/formats/amounts';
import { translator } from 'app/core/i18n/translator';
import { CustomerInfoStateUpdatePersonalSituation } from 'app/customer/state/customer-info.actions';
import * as CustomerInfoSelectors from 'app/customer/state/customer-info.selectors';
import { UpdateChildrenCountPageUpdateChildrenCount } from 'app/customer/state/customer-profile.actions';
import { errorMessages } from 'app/design-system/error-messages';
import type { FormField } from 'app/shell/blocks/form-fields/form-field';
import { FormFieldsComponent } from 'app/shell/blocks/form-fields/form-fields.component';
import { ProfileEditComponent } from 'app/shell/frames/profile-edit/profile-edit.component';

/** Changes how many children the customer has. */
@Component({
  selector: 'ecl-update-children-count-page',
  imports: [FormFieldsComponent, ProfileEditComponent, TranslatePipe],
  template: `
    <ecl-profile-edit
      heading="settings.edit.children.count.title"
      submitText="settings.edit.children.count.validate"
      tracking="children.count.update.validate"
      backText="settings.edit.children.count.back"
      confirmation="settings.edit.customerData.personal.success"
      [isRelayed]="true"
      [success]="success"
      backTracking="children.count.update.back"
      [canSubmit]="count.valid && count.dirty"
      (send)="updateChildrenCount()"
    >
      <ecl-form-fields [fields]="fields" />
      <p>{{ 'settings.edit.children.count.mandatory.input' | translate }}</p>
    </ecl-profile-edit>
  `,
})
export class UpdateChildrenCountPage {
  private readonly store = inject(Store);

  /**
   * The action class itself is passed, not an instance, so that the frame can recognise the action
   * by its type.
   */
  protected readonly success = CustomerInfoStateUpdatePersonalSituation;
  /**
   * Holds text, not a number. An unknown count becomes "0", which satisfies the required
   * validator, so the button also asks for a dirty control: without that, an untouched "0" could
   * be sent.
   */
  protected readonly count = new FormControl(String(this.store.selectSnapshot(CustomerInfoSelectors.childrenCount) ?? 0), {
    nonNullable: true,
    validators: Validators.required,
  });
  /**
   * The field holds the same control instance as the page. A copy would leave the page's control
   * pristine and the button blocked.
   */
  protected readonly fields: FormField[] = [
    {
      control: this.count,
      kind: 'count',
      label: 'settings.edit.children.count.label',
      placeholder: '0',
      errors: errorMessages(translator(), { required: 'settings.edit.children.count.error.required' }),
      tracking: 'children.count.update.focus',
    },
  ];

  /**
   * The typed text is converted to a number only here, so the control keeps what the customer
   * typed.
   */
  protected updateChildrenCount(): void {
    this.store.dispatch(new UpdateChildrenCountPageUpdateChildrenCount({ count: typedWhole(this.count.value) }));
  }
}
