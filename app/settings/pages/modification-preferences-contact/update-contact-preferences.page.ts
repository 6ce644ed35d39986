/*
 * Lets the customer choose the contact channels and the companies that may send offers. Opening
 * the page always fetches the stored preferences, and a linked signal turns them into an editable
 * copy with a value for each box. Clicks change only that copy, and sending passes it on as a
 * whole. Until the data is there the copy is undefined, which blocks both the button and the
 * sending method. A retry after a failed load runs the same loading method as the constructor.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, inject, linkedSignal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Store } from '@ngxs/store';
import { TRACK_EVENT_DIRECTIVES } from 'app/core/tracking/track-event.directives';
import type { ContactPreferences } from 'app/customer/api/personal-data-records';
import { CustomerInfoStateResetContactInformation } from 'app/customer/state/customer-info.actions';
import * as CustomerInfoSelectors from 'app/customer/state/customer-info.selectors';
import {
  CustomerInfoStateUpdateContactPreferencesSuccess,
  SettingsPageGetContactInformation,
  UpdateContactPreferencesPageUpdateContactPreferences,
} from 'app/customer/state/customer-profile.actions';
import { SectionComponent } from 'app/shell/blocks/section/section.component';
import { StateBoxComponent } from 'app/shell/blocks/state-box/state-box.component';
import { ProfileEditComponent } from 'app/shell/frames/profile-edit/profile-edit.component';

/**
 * Each box is a tuple of the preference's name, the key of its text and its tracking key, which
 * the template reads by position. The order here is the order on the screen. As const keeps the
 * names as literal types, from which the type of a valid name is derived further down.
 */
const GROUPS = [
  {
    title: 'profile.section.contact.preferences.channels.label',
    boxes: [
      ['contactEmail', 'update.contact.preferences.email.checkbox.label', 'settings.update.contact.preference.email'],
      ['contactSms', 'update.contact.preferences.sms.checkbox.label', 'settings.update.contact.preference.sms'],
      ['contactTel', 'update.contact.preferences.phone.checkbox.label', 'settings.update.contact.preference.phone'],
      ['contactCourrier', 'update.contact.preferences.mail.checkbox.label', 'settings.update.contact.preference.mail'],
    ],
  },
  {
    title: 'profile.section.contact.preferences.canvassing.label',
    boxes: [
      ['demarchageVelsam', 'update.canvasing.velsam.checkbox.label', 'settings.update.canvassing.velsam'],
      ['demarchageVelnor', 'update.canvasing.velnor.checkbox.label', 'settings.update.canvassing.velnor'],
      ['demarchageTavrel', 'update.canvasing.tavrel.checkbox.label', 'settings.update.canvassing.tavrel'],
    ],
  },
] as const;

/**
 * Built from the groups: { contactEmail: false, contactSms: false, … } for all seven boxes. A box
 * added above is thus sent as false until the customer ticks it, rather than left out.
 */
const NONE: ContactPreferences = Object.fromEntries(GROUPS.flatMap(({ boxes }) => boxes.map(([name]) => [name, false])));

/** Changes through which channels, and from which companies of the group, the customer accepts offers. */
@Component({
  selector: 'ecl-update-contact-preferences-page',
  imports: [ProfileEditComponent, SectionComponent, StateBoxComponent, TRACK_EVENT_DIRECTIVES, TranslatePipe],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styles: `
    /* Shows the whole texts, as the customer consents to them. */
    :host {
      --lx-clamp: block;
    }

    /* Aligns the boxes with their heading. */
    lx-circular-checkbox {
      margin-inline: calc(-1 * var(--row-gutter));
    }
  `,
  template: `
    <ecl-profile-edit
      heading="settings.edit.contact.preferences.title"
      submitText="settings.edit.contact.preferences.validate"
      tracking="settings.update.contact.canvassing.preferences.submit"
      backText="settings.edit.contact.preferences.back"
      backTracking="settings.update.contact.canvassing.preferences.back"
      confirmation="settings.edit.contact.preferences.success"
      trackLabel="preferences_contact"
      [success]="success"
      [canSubmit]="!!preferences()"
      (send)="updateContactPreferences()"
    >
      <ecl-state-box retryText="app.error.retry" [status]="loadStatus()" (retry)="load()">
        @for (group of groups; track group) {
          <ecl-section role="group" [attr.aria-label]="group.title | translate" [heading]="group.title">
            @for (box of group.boxes; track box) {
              <lx-circular-checkbox
                [text]="box[1] | translate"
                [trackEventChange]="box[2]"
                [padding]="true"
                [checked]="preferences()?.[box[0]]"
                (lxClick)="choose(box[0], $event.detail)"
              />
            }
          </ecl-section>
        }
      </ecl-state-box>
    </ecl-profile-edit>
  `,
})
export class UpdateContactPreferencesPage {
  private readonly store = inject(Store);
  private readonly contactInformation = this.store.selectSignal(CustomerInfoSelectors.contactInformation);
  /**
   * Drives the state box around the groups, separately from the data itself, so that a failed load
   * can offer a retry.
   */
  protected readonly loadStatus = this.store.selectSignal(CustomerInfoSelectors.profileStatus('contactInformation'));

  protected readonly groups = GROUPS;
  protected readonly success = CustomerInfoStateUpdateContactPreferencesSuccess;
  /** The preferences with the customer's changes. All of them are sent together, as a missing one would count as withdrawn. */
  protected readonly preferences = linkedSignal((): ContactPreferences | undefined => {
    // Undefined means not loaded yet and stays undefined. Otherwise stored values override the
    // defaults: with only { contactSms: true } stored, the other six boxes are false. As this is a
    // linked signal, a new value of the contact information replaces the customer's unsent
    // choices.
    const held = this.contactInformation();
    // A customer without stored preferences starts with empty boxes, which are all sent.
    return held && { ...NONE, ...held.contacts };
  });

  constructor() {
    this.load();
  }

  /** Always loads the preferences again: the customer may have changed them elsewhere. */
  protected load(): void {
    // NGXS starts the actions of an array in their order, so the reset is handled before loading
    // begins. Swapping them would run the reset after the request had started.
    this.store.dispatch([new CustomerInfoStateResetContactInformation(), new SettingsPageGetContactInformation()]);
  }

  /**
   * The type of the name is the union of the names in the groups, so a misspelt one doesn't
   * compile.
   */
  protected choose(name: (typeof GROUPS)[number]['boxes'][number][0], isChosen: boolean): void {
    // Makes a new object on purpose: a signal compares by identity, so changing the old one in
    // place wouldn't update the boxes.
    this.preferences.update((preferences) => ({ ...preferences, [name]: isChosen }));
  }

  protected updateContactPreferences(): void {
    const consentements = this.preferences();
    // Checks again although the button is blocked while loading, since the frame's event can reach
    // this method independently of the button. The object is sent complete, including boxes the
    // customer didn't touch.
    if (consentements) this.store.dispatch(new UpdateContactPreferencesPageUpdateContactPreferences({ preferences: { consentements } }));
  }
}
