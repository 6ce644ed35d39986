/*
 * Collects an e-mail address and the person concerned, as the first step of a flow that `current`
 * describes. An effect copies the request's answers, or the profile's address, from the store into
 * the form; save() goes the other way and turns the form into an action of the flow. The form
 * holds just the person's identifier, so `chosen` looks up the full record in the loaded list. The
 * flow supplies the list, the save action and the action for the next step, so this page has no
 * logic for a particular kind of request.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, effect, inject, untracked } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { FormControl, FormGroup, ReactiveFormsModule, Validators } from '@angular/forms';
import { Store } from '@ngxs/store';
import { map } from 'rxjs';
import { translator } from 'app/core/i18n/translator';
import { EMAIL_PATTERN } from 'app/core/area-constants';
import { CalendarDate } from 'app/core/formats/calendar-date';
import { formatSocialSecurityNumber } from 'app/core/formats/string-utils';
import { CustomerInfoState } from 'app/customer/state/customer-info.state';
import { DesignSystemModule } from 'app/design-system/design-system.module';
import { errorMessages } from 'app/design-system/error-messages';
import type { FormField } from 'app/shell/blocks/form-fields/form-field';
import { FormFieldsComponent } from 'app/shell/blocks/form-fields/form-fields.component';
import { SCREEN_IMPORTS } from 'app/shell/screen-imports';
import type { HealthBeneficiary } from '../../api/health-records';
import { RecipientStatus } from '../../rules/health-codes';
import { currentRequest, keepOnLeaving } from './request-flow';

const TEXTS = 'health.request.step1';

/** Asks whom the request is for, and for the customer's e-mail address. */
@Component({
  selector: 'ecl-health-request-recipient-page',
  imports: [DesignSystemModule, FormFieldsComponent, ReactiveFormsModule, SCREEN_IMPORTS],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styles: `
    .failure {
      display: flex;
      align-items: flex-start;
      gap: 1.2rem;
      padding: 1.6rem;
      border-radius: var(--radius-2);
      background: var(--color-accent-alert-error-surface);

      img {
        flex: none;
      }
    }
  `,
  template: `
    <h1>{{ 'health.request.step.recipientChoice.name' | translate }}</h1>
    <form class="sheet" novalidate [formGroup]="form" (ngSubmit)="goToNextStep()">
      <h2>{{ 'health.request.step1.email.info' | translate }}</h2>
      <ecl-form-fields [fields]="[email]" />
      <h2>{{ 'health.request.step1.recipient.info' | translate }}</h2>
      @if (recipients(); as recipients) {
        @if (recipients.length) {
          <lx-radio-buttons-list
            formControlName="recipient"
            [eclTrackEventRadioCheck]="current.tracking + '.recipient'"
            [reactiveWebForms]="{ errors: {} }"
            [label]="'health.request.step1.recipient.info' | translate"
            [radioButtonList]="items()"
            [dividerFullWidth]="true"
            [hasMargin]="false"
          />
        } @else {
          <div role="alert" class="failure">
            <img src="assets/img/icons/input-error.svg" alt="" />
            <p>{{ 'health.request.recipients.list.errors.serviceError' | translate }}</p>
          </div>
        }
      } @else {
        <lx-loader-2 gif-icon="loading" [isActive]="true" [backgroundOpacity]="false" />
      }
      @if (current.flow.steps.nature) {
        <p>* {{ 'health.request.mandatoryInformations' | translate }}</p>
      }
      <lx-primary-button
        eclSubmitOnPress
        eclAction="health.request.step1.submitButton"
        [tracking]="current.tracking + '.nextStep'"
        [disabled]="!isValid()"
      />
    </form>
  `,
})
export class HealthRequestRecipientPage {
  private readonly store = inject(Store);
  private readonly translate = translator();
  /**
   * Must stay above the fields that read it while they are initialized, such as `email` and
   * `covered`. The template uses it too.
   */
  protected readonly current = currentRequest();

  protected readonly form = new FormGroup({
    email: new FormControl('', { nonNullable: true, validators: [Validators.required, Validators.pattern(EMAIL_PATTERN)] }),
    recipient: new FormControl('', { nonNullable: true, validators: Validators.required }),
  });
  /**
   * Undefined until the form emits its first event, which keeps the button disabled until the
   * effect below has filled in the form.
   */
  protected readonly isValid = toSignal(this.form.events.pipe(map(() => this.form.valid)));
  /**
   * The keys of the error texts, `required` and `pattern`, must match the validators of the e-mail
   * control.
   */
  protected readonly email: FormField = {
    kind: 'email',
    control: this.form.controls.email,
    label: `${TEXTS}.email.label`,
    mark: '*',
    placeholder: `${TEXTS}.email.placeholder`,
    errors: errorMessages(this.translate, { required: `${TEXTS}.email.error.required`, pattern: `${TEXTS}.email.error.format` }),
    tracking: `${this.current.tracking}.focus.email`,
  };

  private readonly customer = this.store.selectSignal(CustomerInfoState.customerInfo);
  /**
   * A missing address becomes '', so that it can be compared with the control's text.
   */
  private readonly profileEmail = computed(() => this.customer().contactPerso?.mail ?? '');
  /**
   * Undefined makes the template show the loader, whereas a list without selectable people makes
   * it show the service error.
   */
  private readonly covered = this.store.selectSignal(this.current.flow.recipients(this.current.contractNumber));
  /** Leaves out people without an identifier, as they can't be selected. */
  protected readonly recipients = computed(() => this.covered()?.filter(({ identifiantTQR }) => identifiantTQR));
  /**
   * The value is what the `recipient` control stores; the id is just the position in the filtered
   * list. Missing name parts are dropped before joining, so a lone surname gets no leading space.
   * Non-breaking spaces keep the social security number on one line.
   */
  protected readonly items = computed(() =>
    (this.recipients() ?? []).map((recipient, id) => ({
      id,
      value: recipient.identifiantTQR,
      text: [recipient.prenom, recipient.nom].filter(Boolean).join(' '),
      subtext: this.dated('birthDate', recipient.dateNaissance),
      subtext2:
        recipient.numeroSecuriteSociale &&
        this.text('socialSecurityNumber', {
          number: formatSocialSecurityNumber(recipient.numeroSecuriteSociale).replaceAll(' ', '\u00a0'),
        }),
      subtext3: recipient.status === RecipientStatus.INACTIVE ? this.dated('endDate', recipient.dateFinDroits) : '',
    })),
  );

  constructor() {
    // Runs again when the request or the profile's address changes, for example when the profile
    // arrives after the page has opened. Form values aren't signals, so typing doesn't trigger it.
    effect(() => {
      const { contractNumber, contactEmail, recipient } = this.current.request();
      const held = Object.entries({ email: contactEmail ?? this.profileEmail(), recipient: recipient?.identifiantTQR ?? '' });
      // Only writes values that differ, as the radio buttons report every written value as a change.
      const changes = held.filter(([name, text]) => this.form.get(name)?.value !== text);
      // patchValue() accepts a subset of the controls, while setValue() would throw if one were
      // left out. It makes the form emit even if nothing differs, which gives `isValid` its first
      // value. Listeners run during the call, and untracked() keeps the signals they read from
      // becoming dependencies of the effect.
      if (contractNumber) untracked(() => this.form.patchValue(Object.fromEntries(changes)));
    });
    keepOnLeaving(this.current, () => this.save());
  }

  protected goToNextStep(): void {
    // A valid form isn't enough: the control may hold an identifier from the stored request that
    // the list doesn't contain, or the list may still be loading.
    if (this.form.invalid || !this.chosen) return;
    const { contractNumber, flow } = this.current;
    // The answers come first in the array, so they are dispatched before the action that leads to
    // the second step.
    this.store.dispatch([this.save(), flow.toSecondStep(contractNumber)]);
  }

  private get chosen(): HealthBeneficiary | undefined {
    return this.recipients()?.find(({ identifiantTQR }: HealthBeneficiary) => identifiantTQR === this.form.value.recipient);
  }

  /** Leaves out an invalid e-mail address, as the browser's forward button opens the next step without validation. */
  private save(): object {
    const { email } = this.form.controls;
    // An address equal to the profile's is saved as undefined, so the effect falls back to the
    // profile when it fills in the form again.
    const contactEmail = email.value === this.profileEmail() ? undefined : email.value;
    // Spreading `false` adds nothing, so an invalid address leaves the key out, whereas the
    // profile's address gives a key with the value undefined. The recipient is undefined if nobody
    // has been chosen yet.
    return this.current.flow.saveRecipient({ ...(email.valid && { contactEmail }), recipient: this.chosen });
  }

  /** Returns the text with the date, or an empty text if the date is missing. */
  private dated(key: string, text: string | null | undefined): string {
    const date = CalendarDate.read(text);
    return date ? this.text(key, { date: String(date) }) : '';
  }

  /**
   * The key is relative: birthDate is looked up as health.request.step1.recipient.birthDate.
   */
  private text(key: string, values: Record<string, string>): string {
    return this.translate(`${TEXTS}.recipient.${key}`, values);
  }
}
