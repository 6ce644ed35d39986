/*
 * Collects one vehicle and an optional reason, then sends them with the contract number as a
 * request for a statement. The customer first confirms the postal address; answering no replaces
 * the questions with a button to the page for updating it. The vehicle is either picked from the
 * contract's list or typed in, and both ways end in the same two form controls, so sending does
 * not need to know which was used. An effect copies the picked vehicle into those controls.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, effect, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { FormControl, FormGroup, ReactiveFormsModule, Validators } from '@angular/forms';
import { Navigate } from '@ngxs/router-plugin';
import { Store } from '@ngxs/store';
import { map } from 'rxjs';
import { SETTINGS_ROUTE } from 'app/core/app-constants';
import { UPDATE_ADDRESS_ROUTE, VEHICLE_REQUEST_COMMENT_MAX_LENGTH } from 'app/core/area-constants';
import { getAddressDisplayValue } from 'app/core/formats/address-helper';
import { translator } from 'app/core/i18n/translator';
import { start } from 'app/core/state/start';
import { TrackingService } from 'app/core/tracking/tracking.service';
import * as CustomerInfoSelectors from 'app/customer/state/customer-info.selectors';
import { CustomerInfoState } from 'app/customer/state/customer-info.state';
import { AutoReportRequestPageGetAddress } from 'app/customer/state/customer-profile.actions';
import { errorMessages } from 'app/design-system/error-messages';
import { AutoReportRequestPageSendReportRequest } from 'app/documents/state/documents.actions';
import { UserProfileType } from 'app/home/rules/network-types';
import type { FormField } from 'app/shell/blocks/form-fields/form-field';
import { FormFieldsComponent } from 'app/shell/blocks/form-fields/form-fields.component';
import { SCREEN_IMPORTS } from 'app/shell/screen-imports';
import { WayBackService } from 'app/shell/way-back.service';
import { VEHICLE_TYPE_FOUR_WHEELS, VEHICLE_TYPE_TWO_WHEELS } from '../../rules/contract-codes';
import { motorContractFromRoute } from './motor-contract';

const TEXTS = 'auto.report.request';
/**
 * Typed as plain strings so that "includes" accepts whatever type code a vehicle has.
 */
const INSURED_TYPES: string[] = [VEHICLE_TYPE_TWO_WHEELS, VEHICLE_TYPE_FOUR_WHEELS];

/**
 * Both validators are needed: "required" lets a text of spaces through, and the pattern, which
 * wants one visible character, ignores an empty value.
 */
const asked = () => new FormControl('', { nonNullable: true, validators: [Validators.required, Validators.pattern(/\S/)] });

/** Requests the statement of a vehicle's claims, which is sent by post. */
@Component({
  selector: 'ecl-auto-report-request-page',
  imports: [FormFieldsComponent, ReactiveFormsModule, SCREEN_IMPORTS],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styles: `
    h2 {
      padding-top: 0.8rem;
      font: var(--typescale-h4-headline-font-size) / var(--typescale-h4-headline-line-height) var(--typescale-h4-headline-font-family);
    }
  `,
  template: `
    <ecl-screen
      header="app.side.menu.contracts.button"
      heading="contract.informations.report.request"
      width="form"
      [hasBack]="true"
      [hasBackLink]="false"
    >
      <lx-link-with-icon
        beforeHeading
        icon="ios-arrow-back"
        [iconsize]="true"
        [componentText]="'activation.path.form.page.backButton' | translate"
        (click)="wayBack.goBack()"
      />
      <form class="form-sheet" novalidate [formGroup]="form" (ngSubmit)="submit()">
        @if (address() !== '-') {
          <lx-list-item-grey-title-1
            [subtitle]="'auto.report.request.address.subtitle' | translate"
            [componentText]="address()"
            [disableCursorPointer]="true"
          />
          <ecl-form-fields [fields]="[addressQuestion]" />
        }
        @if (isAddressCorrect()) {
          <h2>
            {{
              (vehicles().length ? 'auto.report.request.information.label' : 'auto.report.request.vehicule.information.label') | translate
            }}
          </h2>
          <ecl-form-fields [fields]="fields()" />
          <lx-primary-button
            eclSubmitOnPress
            eclAction="auto.report.request.submitButton"
            tracking="auto.report.send.request"
            [disabled]="!isValid()"
          />
        } @else {
          <p>{{ 'auto.report.request.update.address.label' | translate }}</p>
          <lx-primary-button
            eclAction="auto.report.request.update.address.submitButton"
            tracking="auto.report.update.address"
            (buttonClicked)="navigateToUpdateAddress()"
          />
        }
      </form>
    </ecl-screen>
  `,
})
export class AutoReportRequestPage {
  private readonly store = inject(Store);
  private readonly text = translator();
  protected readonly wayBack = inject(WayBackService);

  /**
   * Holds the whole route object, with number and vehicles, not just the contract record.
   */
  private readonly contract = motorContractFromRoute();
  private readonly customer = this.store.selectSignal(CustomerInfoState.customerInfo);
  private readonly postalAddress = this.store.selectSignal(CustomerInfoSelectors.address);
  /** Empty until the address is loaded. */
  protected readonly address = computed(() => (this.postalAddress() ? getAddressDisplayValue(this.postalAddress()) : ''));

  /**
   * The vehicles to choose from. If the brand or registration of one is missing, the list is empty and the customer types both. If they
   * arrive late, what the customer has typed meanwhile stays.
   */
  protected readonly vehicles = computed(() => {
    // Vehicles of other types are dropped before the completeness check, so a gap in their data
    // does not force the customer to type.
    const insured = this.contract.vehicles().filter(({ type }) => INSURED_TYPES.includes(type));
    const isWhole = insured.every(({ marque, immatriculation }) => marque?.trim() && immatriculation?.trim());
    const { brand, registration } = this.form.controls;
    // Typing marks the controls as dirty, whereas the effect's patchValue leaves them pristine;
    // prefilling therefore does not empty the list. Pristine is no signal, so it is looked at only
    // when the contract's vehicles change. Example: of two insured vehicles one lacks its
    // registration, so the result is empty and both text fields are shown.
    return isWhole && brand.pristine && registration.pristine ? insured : [];
  });

  protected readonly form = new FormGroup({
    brand: asked(),
    registration: asked(),
    comment: new FormControl('', { nonNullable: true, validators: Validators.maxLength(VEHICLE_REQUEST_COMMENT_MAX_LENGTH) }),
  });
  /**
   * Validity is not a signal, so it is read again on each form event. Before the first event the
   * value is undefined, which keeps the button disabled, in line with a form whose required fields
   * are still empty.
   */
  protected readonly isValid = toSignal(this.form.events.pipe(map(() => this.form.valid)));

  /**
   * Its control stands outside the form, so the answer neither affects the form's validity nor is
   * sent with the request.
   */
  protected readonly addressQuestion: FormField = {
    kind: 'choice',
    control: new FormControl('true', { nonNullable: true }),
    label: `${TEXTS}.address.question`,
    hasLines: true,
    choices: [
      { text: `${TEXTS}.address.yes`, value: 'true' },
      { text: `${TEXTS}.address.no`, value: 'false' },
    ],
  };
  private readonly addressAnswer = toSignal<string>(this.addressQuestion.control.valueChanges);
  /**
   * Compared with "false" and not with "true": valueChanges does not emit the starting value, so
   * the answer is undefined until the customer changes it, and that has to count as yes.
   */
  protected readonly isAddressCorrect = computed(() => this.addressAnswer() !== 'false');

  /** Index of the chosen vehicle. */
  private readonly vehicle = new FormControl('0', { nonNullable: true });
  /**
   * The initial value repeats the control's own, since valueChanges is silent at first. Without it
   * no vehicle would be copied into the form until the customer changed the choice.
   */
  private readonly chosen = toSignal(this.vehicle.valueChanges, { initialValue: '0' });

  /**
   * Built once around the form's own controls. Missing text and text of spaces break different
   * validators but show the same message.
   */
  private readonly typed = (['brand', 'registration'] as const).map((name): FormField => ({
    control: this.form.controls[name],
    label: `${TEXTS}.vehicule.${name}.label`,
    placeholder: `${TEXTS}.vehicule.${name}.placeholder`,
    errors: errorMessages(this.text, {
      required: `${TEXTS}.vehicle.${name}.error.required`,
      pattern: `${TEXTS}.vehicle.${name}.error.required`,
    }),
    tracking: `${TEXTS}.vehicle.${name}`,
    input: { maxlength: name === 'brand' ? 30 : 15 },
  }));
  /**
   * Shows the choice if there are vehicles and the two text fields if not, with the reason last in
   * both cases. Choice values are positions as text: the second vehicle has "1", which the effect
   * turns back into index 1.
   */
  protected readonly fields = computed((): FormField[] => {
    const choice: FormField = {
      kind: 'choice',
      control: this.vehicle,
      label: `${TEXTS}.vehicle.choice.label`,
      hasLines: true,
      choices: this.vehicles().map(({ marque, immatriculation }, at) => ({
        text: this.text(`${TEXTS}.vehicle.information`, { marque, immatriculation }),
        value: String(at),
      })),
      tracking: `${TEXTS}.vehicle.choice`,
    };
    const reason: FormField = {
      kind: 'longText',
      control: this.form.controls.comment,
      label: `${TEXTS}.reason.label`,
      placeholder: `${TEXTS}.reason.placeholder`,
      maxLength: VEHICLE_REQUEST_COMMENT_MAX_LENGTH,
      tracking: `${TEXTS}.comment`,
    };
    return [...(this.vehicles().length ? [choice] : this.typed), reason];
  });

  constructor() {
    start(this.store, new AutoReportRequestPageGetAddress());
    const tracking = inject(TrackingService);
    const { control } = this.addressQuestion;
    // The control is dirty only after the customer has answered, so an answer set by code is not
    // tracked.
    control.valueChanges.subscribe((answer) => control.dirty && tracking.sendTrackEvent(`${TEXTS}.address.${answer}`));
    // The choice is bound to a control outside the form, so without this copy brand and
    // registration would stay empty and the form invalid. With an empty list the fallback yields
    // nothing and typed text is left alone.
    effect(() => {
      const { marque: brand, immatriculation: registration } = this.vehicles()[Number(this.chosen())] ?? {};
      if (brand && registration) this.form.patchValue({ brand, registration });
    });
  }

  /**
   * Checks validity itself, as a form can be submitted by other means than its button.
   */
  protected submit(): void {
    if (this.form.invalid) return;
    const { brand, registration, comment } = this.form.getRawValue();
    const { infosGeneralesClient, contactPerso, contactPro } = this.customer();
    // A private profile uses the personal contact, and any other profile, even a missing one, the
    // professional contact. If that contact has no mail, the field is left out of the request
    // altogether.
    const contact = infosGeneralesClient?.profil === UserProfileType.PART ? contactPerso : contactPro;
    this.store.dispatch(
      new AutoReportRequestPageSendReportRequest({
        vehicules: [{ marqueModel: brand, immatriculation: registration }],
        motif: comment,
        ...(contact?.mail && { destinataireMail: contact.mail }),
        numerocontrat: this.contract.number,
      }),
    );
  }

  /**
   * The reset brings the answer back to "true", so the questions show again. It also marks the
   * control as pristine before the new value is emitted, so no tracking event is sent for it.
   */
  protected navigateToUpdateAddress(): void {
    this.store
      .dispatch(new Navigate([`${SETTINGS_ROUTE}/${UPDATE_ADDRESS_ROUTE}`], undefined, { state: { allowBack: true } }))
      // Resets the answer, as the customer comes back with a new address.
      .subscribe(() => this.addressQuestion.control.reset());
  }
}
