/*
 * Shows a form in which each choice narrows the next. Customer data from the store decides which
 * name fields appear and which are already filled in, and the public holidays decide the days on
 * offer. The chosen day then gives the time slots, through signals that all depend on one stored
 * time. Effects carry changes in these lists back into the form controls. Sending renews that
 * time, checks the slot once more, dispatches the request and goes back after success.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, effect, inject, signal } from '@angular/core';
import { takeUntilDestroyed, toSignal } from '@angular/core/rxjs-interop';
import { FormControl, FormGroup, ReactiveFormsModule, Validators } from '@angular/forms';
import { Router } from '@angular/router';
import { Store } from '@ngxs/store';
import { map } from 'rxjs';
import { AuthenticationState } from 'app/authentication/state/authentication.state';
import { CalendarDate } from 'app/core/formats/calendar-date';
import { formatPhoneNumber, phoneAtHome } from 'app/core/formats/string-utils';
import { translator } from 'app/core/i18n/translator';
import * as CustomerInfoSelectors from 'app/customer/state/customer-info.selectors';
import { CustomerInfoState } from 'app/customer/state/customer-info.state';
import { CallbackRequestPageGetContactInformation } from 'app/customer/state/customer-profile.actions';
import { CallbackRequestPageGetBankHolidays } from 'app/customer/state/shared.actions';
import { SharedState } from 'app/customer/state/shared.state';
import { errorMessages } from 'app/design-system/error-messages';
import type { FormField } from 'app/shell/blocks/form-fields/form-field';
import { FormFieldsComponent } from 'app/shell/blocks/form-fields/form-fields.component';
import { StateBoxComponent } from 'app/shell/blocks/state-box/state-box.component';
import { SCREEN_IMPORTS } from 'app/shell/screen-imports';
import { WayBackService } from 'app/shell/way-back.service';
import { callbackDays, callbackSlots } from '../../rules/callback-times';
import { UserProfileType } from '../../rules/network-types';
import { SendCallbackRequest } from '../../state/contact.actions';

const TEXTS = 'callbackRequest.form.section';
const { required } = Validators;

/**
 * Builds a new control on each call, because the day and the time slot must not share one.
 */
const asked = () => new FormControl('', { nonNullable: true, validators: required });

/** Form to request a call back, on a day and at a time that the customer chooses. */
@Component({
  selector: 'ecl-callback-request-page',
  imports: [FormFieldsComponent, ReactiveFormsModule, SCREEN_IMPORTS, StateBoxComponent],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styleUrl: './callback-request.page.scss',
  templateUrl: './callback-request.page.html',
})
export class CallbackRequestPage {
  private readonly router = inject(Router);
  private readonly store = inject(Store);
  private readonly text = translator();
  protected readonly wayBack = inject(WayBackService);
  /**
   * Without an argument, `takeUntilDestroyed` needs an injection context. It is therefore created
   * with the fields and only applied later, in `send`.
   */
  private readonly whileOpen = takeUntilDestroyed<unknown>();

  private readonly user = this.store.selectSnapshot(AuthenticationState.userInfo);
  private readonly profile = this.store.selectSnapshot(CustomerInfoState.customerInfo).infosGeneralesClient?.profil;
  /**
   * Any other profile, or none at all, counts as a company, so the form then asks for a company
   * name instead of a last and first name.
   */
  private readonly isPerson = [UserProfileType.PART, UserProfileType.PRO].some((profile) => profile === this.profile);
  private readonly contactInformation = this.store.selectSignal(CustomerInfoSelectors.contactInformation);
  private readonly bankHolidays = this.store.selectSignal(SharedState.bankHolidays);
  /** Loading status of the public holidays, without which no day can be offered. */
  protected readonly daysStatus = this.store.selectSignal(SharedState.bankHolidaysStatus);

  /**
   * Must come after `user` and `isPerson`, which `nameControl` reads while the fields are
   * initialised. A complete phone number such as "01 99 00 00 01" has 14 characters. The pattern
   * wants a 0 followed by 1 to 7 or 9, so numbers that begin with 08 are refused.
   */
  protected readonly form = new FormGroup({
    lastname: this.nameControl(this.isPerson, this.user?.nom),
    firstname: this.nameControl(this.isPerson, this.user?.prenom),
    company: this.nameControl(!this.isPerson, this.user?.nom),
    phone: new FormControl('', {
      nonNullable: true,
      // The length includes the spaces between the pairs of digits.
      validators: [required, Validators.minLength(14), Validators.pattern(/^0[1-79]/)],
    }),
    availabilityDate: asked(),
    timeSlots: asked(),
    comments: new FormControl('', { nonNullable: true }),
  });
  protected readonly fields: FormField[] = [
    ...(this.isPerson ? (['lastname', 'firstname'] as const) : (['company'] as const)).map((name) => ({
      control: this.form.controls[name],
      label: `${TEXTS}.userInfo.${name}`,
      mark: '*',
      placeholder: '',
      errors: errorMessages(this.text, { required: `${TEXTS}.userInfo.error.required` }),
      tracking: `contacts.callback.${name}`,
    })),
    {
      control: this.form.controls.phone,
      kind: 'phone',
      label: `${TEXTS}.userInfo.phone`,
      mark: '*',
      placeholder: '',
      errors: errorMessages(this.text, {
        required: `${TEXTS}.userInfo.phone.error.required`,
        minLength: `${TEXTS}.userInfo.phone.error.minLength`,
        pattern: `${TEXTS}.userInfo.phone.error.pattern`,
      }),
      tracking: 'contacts.callback.phone',
    },
  ];
  protected readonly comments: FormField = {
    control: this.form.controls.comments,
    kind: 'longText',
    label: `${TEXTS}.availabilities.comments`,
    maxLength: 140,
    tracking: 'contacts.callback.comments',
  };
  private readonly availabilityErrors = errorMessages(this.text, { required: `${TEXTS}.availabilities.error.required` });

  /** The time for which the days and time slots on offer are calculated. */
  private readonly now = signal(new Date());
  /**
   * Stays undefined until the day control first changes. It also follows changes made by code, so
   * clearing the day empties the time slots too.
   */
  private readonly date = toSignal(this.form.controls.availabilityDate.valueChanges);
  protected readonly days = computed(
    () => {
      // No days are offered while the holiday list is empty, since `callbackDays` would then treat
      // a public holiday as an ordinary day.
      const holidays = this.bankHolidays();
      const days = holidays.length ? callbackDays(this.user?.reseau, holidays, this.now()) : [];
      return days.map((day) => ({ text: day.format('dddd DD MMMM YYYY'), value: day.format('DDMMYYYY') }));
    },
    // A new list would reset the customer's choice, so the list only changes if its days do.
    { equal: (held, next) => String(held.map(({ value }) => value)) === String(next.map(({ value }) => value)) },
  );
  protected readonly day = computed((): FormField => ({
    control: this.form.controls.availabilityDate,
    kind: 'choice',
    label: '',
    name: `${TEXTS}.availabilities.title`,
    choices: this.days(),
    hasLines: true,
    errors: this.availabilityErrors,
    showsErrors: true,
    tracking: 'contacts.callback.availabilityDate',
    tracksOn: 'focus',
  }));
  private readonly slots = computed(() => {
    // Reads back the DDMMYYYY value that `days` gave to the choice, for example "14122026".
    // Without a readable date there are no time slots.
    const day = CalendarDate.read(this.date());
    return day ? callbackSlots(day, this.user?.reseau, this.now()) : [];
  });
  protected readonly slot = computed((): FormField => ({
    control: this.form.controls.timeSlots,
    kind: 'list',
    label: `${TEXTS}.availabilities.timeSlots`,
    choices: this.slots(),
    errors: this.availabilityErrors,
    showsErrors: true,
    tracking: 'contacts.callback.timeSlots',
  }));
  /**
   * Undefined, and so falsy, until the form's first event. Disabled controls don't count towards
   * validity, so hidden or known names can't block the form.
   */
  protected readonly isValid = toSignal(this.form.events.pipe(map(() => this.form.valid)));

  constructor() {
    // If the contact details can't be loaded, the customer types the phone number.
    this.store.dispatch(new CallbackRequestPageGetContactInformation());
    this.loadDays();

    const { phone, availabilityDate, timeSlots } = this.form.controls;
    // Runs again when the contact details arrive. Setting a value in code leaves the control
    // pristine, so a loaded number can replace an earlier prefilled one but never what the
    // customer has typed. The mobile number is preferred to the landline.
    effect(() => {
      const { telephoneMobile, telephoneFixe } = this.contactInformation() ?? {};
      if (phone.pristine) phone.setValue(formatPhoneNumber(phoneAtHome(telephoneMobile) || phoneAtHome(telephoneFixe)));
    });
    // Clears the chosen day or time slot once it is no longer offered.
    effect(() => {
      const days = this.days();
      // The control's value isn't a signal, so only a change of `days` runs this check. Clearing
      // the value goes on through `date` to `slots` and to the next effect.
      if (availabilityDate.value && !days.some(({ value }) => value === availabilityDate.value)) availabilityDate.setValue('');
    });
    // If "matin" was chosen for tomorrow and the customer changes to today at 10:00, the morning
    // slot has been closed since 09:00, so the choice is cleared.
    effect(() => {
      const slots = this.slots();
      if (timeSlots.value && !slots.some(({ value }) => value === timeSlots.value)) timeSlots.setValue('');
      // A disabled control is left out of validation. The form still can't become valid without a
      // day, because the day itself is required.
      if (slots.length) timeSlots.enable();
      else timeSlots.disable();
    });
  }

  protected loadDays(): void {
    this.store.dispatch(new CallbackRequestPageGetBankHolidays());
  }

  /** Returns the control of a name. A name that is already known can't be changed here. */
  private nameControl(isShown: boolean, value: string | null | undefined) {
    // A person named "Roy" gets a locked last name "Roy" and an empty, disabled company. If a name
    // that is shown isn't known, its control is enabled and required.
    const held = (isShown && value) || '';
    return new FormControl({ value: held, disabled: !isShown || !!held }, { nonNullable: true, validators: required });
  }

  protected send(): void {
    // The page may have been open for hours. A time slot that is no longer offered is cleared, and the customer must choose again.
    this.now.set(new Date());
    // Reading `slots` recalculates it at once for the new time, whereas the effects that clear old
    // choices only run later. The value is therefore compared here directly. An empty choice never
    // matches, so it also stops the request.
    if (!this.slots().some(({ value }) => value === this.form.controls.timeSlots.value)) return;

    // `getRawValue` includes disabled controls. With `form.value`, the names that are already
    // known would be missing from the request.
    const { lastname, firstname, company, phone, availabilityDate, timeSlots, comments } = this.form.getRawValue();
    const request = new SendCallbackRequest({
      lastname: lastname || null,
      firstname: firstname || null,
      company: company || null,
      phone: phone.replaceAll(' ', ''),
      callbackDate: availabilityDate,
      callbackTimeSlot: timeSlots,
      comments: comments || null,
    });
    // Kept from before the request, so that `leave` can tell whether the customer has moved on in
    // the meantime. Ending the subscription on destroy isn't enough, as Ionic can keep a page
    // alive after the customer has left it.
    const { url } = this.router;
    // After a failure, a message is already shown, and the form keeps its values.
    this.store
      .dispatch(request)
      .pipe(this.whileOpen)
      .subscribe({ next: () => this.leave(url), error: () => undefined });
  }

  /** Goes back only if the customer is still on this page. */
  private leave(url: string): void {
    if (this.router.url === url) this.wayBack.goBack();
  }
}
