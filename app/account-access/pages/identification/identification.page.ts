/*
 * Collects the data that identifies the customer and asks for its validation. Processes by login
 * show one field; the others ask for a person or a company with a contract number. The form holds
 * the answers, and the signals `nature` and `isValid` mirror the parts of it that the template and
 * the computed fields depend on. Each change is kept in the store, from which the form is filled
 * again on a return. If the validation refuses a field, an action comes back, and the page marks
 * and focuses that field.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, ElementRef, computed, inject, signal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { FormControl, FormGroup, ReactiveFormsModule, Validators } from '@angular/forms';
import { Actions, Store, ofActionDispatched } from '@ngxs/store';
import { translator } from 'app/core/i18n/translator';
import { ModalService } from 'app/core/modals/modal.service';
import { later } from 'app/core/platform/later';
import { TrackingService } from 'app/core/tracking/tracking.service';
import { errorMessages } from 'app/design-system/error-messages';
import type { FormField } from 'app/shell/blocks/form-fields/form-field';
import { FormFieldsComponent } from 'app/shell/blocks/form-fields/form-fields.component';
import { SCREEN_IMPORTS } from 'app/shell/screen-imports';
import type { Identification } from '../../rules/account-requests';
import { CONTRACT_EXAMPLES, LOGIN_EXAMPLES } from '../../rules/document-examples';
import { PROCESSES, pageView, trackingPrefix } from '../../rules/processes';
import { InvalidIdentification, KeepIdentification, ValidateIdentification } from '../../state/account-access-processes.actions';
import { AccountAccessProcessesState } from '../../state/account-access-processes.state';
import { captchaGate } from '../../widgets/captcha-gate';
import { processFromRoute } from '../../widgets/process-from-route';

type Nature = Identification['customerNature'];

const TEXTS = 'activation.path.identification.page.step1';
/**
 * Without validators the control is optional, as for `firstname`. `nonNullable` makes `reset()` go
 * back to the initial value instead of null.
 */
const control = (...validators: (typeof Validators.required)[]) => new FormControl('', { nonNullable: true, validators });

/** First step of each process to get an account or to regain access to it: the insurer checks who the customer is. */
@Component({
  selector: 'ecl-identification-step',
  imports: [FormFieldsComponent, ReactiveFormsModule, SCREEN_IMPORTS],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  template: `
    <h1>{{ heading | translate }}</h1>
    <form class="sheet" [formGroup]="form" (ngSubmit)="submit()" (keydown.enter)="goToNextField($event)">
      <ecl-form-fields [fields]="fields()" />
      @if (helpText(); as text) {
        <button type="button" class="link" [trackEventClick]="events + 'find.identifiant'" (click)="openHelpModal()">
          {{ text | translate }}
        </button>
      }
      <p>{{ 'activation.path.identification.mandatory.information' | translate }}</p>
      <lx-primary-button
        eclSubmitOnPress
        eclAction="account.access.processes.next.submitButton"
        [tracking]="events + 'next.step'"
        [disabled]="!isValid()"
      />
    </form>
  `,
})
export class IdentificationStepComponent {
  private readonly element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  private readonly modals = inject(ModalService);
  private readonly store = inject(Store);
  private readonly tracking = inject(TrackingService);
  private readonly passCaptcha = captchaGate();

  private readonly process = processFromRoute();
  protected readonly events = `${trackingPrefix(this.process)}.identification.`;
  protected readonly heading = PROCESSES[this.process].steps.identification.text;
  /**
   * True for the two processes that ask only for a login. It decides which controls are enabled,
   * which fields are shown and which help is opened.
   */
  private readonly isByLogin = this.process === 'LOST_PWD' || this.process === 'CREATION_AUTO';

  /**
   * Holds the controls for every process and nature at once. `askFor` enables those that apply,
   * and a disabled control counts neither for `valid` nor for `value`.
   */
  protected readonly form = new FormGroup({
    customerNature: new FormControl<Nature>('particulier', { nonNullable: true }),
    lastname: control(Validators.required),
    firstname: control(),
    socialReason: control(Validators.required),
    contractNumber: control(Validators.required),
    userLogin: control(Validators.required),
  });
  /**
   * A copy of the `customerNature` control, since computed signals can't track a form control.
   * `askFor` keeps it up to date.
   */
  private readonly nature = signal<Nature>('particulier');
  protected readonly isValid = signal(false);

  private readonly errors = errorMessages(translator(), {
    required: 'activation.path.form.error.required',
    invalidInput: 'activation.path.form.error.fix.input',
  });
  /** Created only once: the element loses its answer when it gets a new list of choices. */
  private readonly natureField: FormField = {
    kind: 'choice',
    control: this.form.controls.customerNature,
    label: `${TEXTS}.nature`,
    choices: [
      { text: `${TEXTS}.particular`, value: 'particulier' },
      { text: `${TEXTS}.company`, value: 'entreprise' },
    ],
  };
  /**
   * Computed again only when the nature changes, as the process is fixed. The controls stay the
   * same objects, so a new list of fields doesn't lose their values.
   */
  protected readonly fields = computed((): FormField[] => {
    const { lastname, firstname, socialReason, contractNumber, userLogin } = this.form.controls;
    // Derives the keys from the label: a label `x` has the placeholder `x.placeholder`. `more` is
    // spread last, so it can override any of these properties.
    const field = (held: FormControl<string>, text: string, event: string, more?: Partial<FormField>): FormField => ({
      control: held,
      label: text,
      placeholder: `${text}.placeholder`,
      errors: this.errors,
      tracking: `${this.events}focus.${event}`,
      ...more,
    });
    const input = { autocomplete: 'username' };
    if (this.process === 'LOST_PWD')
      return [field(userLogin, 'lost.pwd.path.identification.page.step1.identifiant', 'identifiant', { input })];
    // Only `CREATION_AUTO` gets this far, because `LOST_PWD` has already returned.
    if (this.isByLogin) {
      const text = 'creation.path.identification.page.step1.email';
      return [field(userLogin, text, 'identifiant', { input, instruction: `${text}.instruction` })];
    }
    // The nature is read after the returns above, so the fields for a login don't depend on it.
    // For a company, the label of the contract number ends in `.contract.number.company`.
    const isCompany = this.nature() === 'entreprise';
    return [
      this.natureField,
      ...(isCompany
        ? [field(socialReason, `${TEXTS}.social.reason`, 'social.reason')]
        : [
            field(lastname, `${TEXTS}.lastname`, 'last.name', { input: { autocomplete: 'family-name' } }),
            field(firstname, `${TEXTS}.firstname`, 'first.name', { input: { autocomplete: 'given-name' } }),
          ]),
      field(contractNumber, `${TEXTS}.contract.number${isCompany ? '.company' : ''}`, 'contract.number'),
    ];
  });
  protected readonly helpText = computed(() => {
    // Has to be tested before `isByLogin`, which is true for this process as well.
    if (this.process === 'CREATION_AUTO') return '';
    if (this.isByLogin) return 'lost.pwd.path.identification.page.step1.link.find.identifiant';
    return `${TEXTS}.link.find.${this.nature() === 'entreprise' ? 'company.' : ''}contract`;
  });

  constructor() {
    const { form, store } = this;
    // Restores the answers before anything listens to the form. With the subscriptions already in
    // place, a restored nature would be taken for a new choice by the customer, with resets and a
    // tracking event.
    form.patchValue(store.selectSnapshot(AccountAccessProcessesState.forms).identificationForm ?? {});
    this.askFor(form.controls.customerNature.value);
    form.controls.customerNature.valueChanges.pipe(takeUntilDestroyed()).subscribe((nature) => this.selectCustomerNature(nature));
    // `events` also reports changes of status. `setErrors` changes the status but no value, so
    // with `valueChanges` alone the button would stay enabled after a refusal.
    form.events.pipe(takeUntilDestroyed()).subscribe(() => this.isValid.set(form.valid));
    // `updateValueAndValidity` runs the validators again, which removes the error set by hand. It
    // also makes the form emit once more, inside this handler; this ends because the control no
    // longer has the error by then.
    form.valueChanges.pipe(takeUntilDestroyed()).subscribe(() => {
      // The insurer checks the answers together, so a change of any answer may make the refused one valid.
      for (const control of Object.values(form.controls)) if (control.hasError('invalidInput')) control.updateValueAndValidity();
      // `getRawValue` includes the disabled controls, which `form.value` would leave out, so the
      // store gets the complete form.
      store.dispatch(new KeepIdentification(form.getRawValue()));
    });
    // The refusal arrives as an action, not as a result of `submit`. `field` has to be the name of
    // a control in this form.
    inject(Actions)
      .pipe(ofActionDispatched(InvalidIdentification), takeUntilDestroyed())
      .subscribe(({ field }: InvalidIdentification) => {
        // Replaces the errors of the control and makes the form invalid until an answer changes.
        form.controls[field].setErrors({ invalidInput: true });
        this.focus(form.controls[field]);
        if (field === 'userLogin') this.tracking.sendTrackEvent(`${this.events}sticky.error`);
      });
    this.tracking.sendTrackRouteForData(pageView(this.process, 'identification', 1));
  }

  protected async submit(): Promise<void> {
    // Enter can submit the form without the button, so its disabled state isn't enough.
    if (!this.form.valid) return;
    // `LOST_ID` passes the captcha twice, one after the other, and hands over two tokens. The
    // spare one is fetched first, so the main token is the newer. Other processes pass it once and
    // give null as the spare.
    const spareToken = this.process === 'LOST_ID' ? await this.passCaptcha() : null;
    this.store.dispatch(new ValidateIdentification(this.process, await this.passCaptcha(), spareToken));
  }

  /** Enter moves the focus to the next text field. In the last one it submits the form. */
  protected goToNextField(event: Event): void {
    const field = (event.target as Element).closest('lx-input');
    // Relies on the order of the inputs in the page. With last name, first name and contract
    // number, Enter in the first (index 0) focuses index 1; in the third, index 3 doesn't exist
    // and `next` is undefined.
    const next = field && this.inputs()[this.inputs().indexOf(field) + 1];
    // Returns before `preventDefault`, so Enter keeps its normal effect in the last field and
    // outside the text fields, for example on the help button.
    if (!next) return;
    event.preventDefault();
    void next.focusInput();
  }

  protected openHelpModal(): void {
    const help = this.isByLogin ? 'username' : 'contract.number';
    // The modal is loaded on demand. The names in this object have to match the inputs of the
    // modal, which turns `process` into the start of its event names.
    void this.modals.open(
      later(() => import('../../modals/document-example-helper.modal').then((m) => m.DocumentExampleHelperModal)),
      {
        modalTitle: `popin.find.${help}.title`,
        modalText: `popin.find.${help}.text`,
        docExamplesList: this.isByLogin ? LOGIN_EXAMPLES : CONTRACT_EXAMPLES,
        process: trackingPrefix(this.process),
      },
      { isWide: true },
    );
  }

  /**
   * Queried anew on each call, because the inputs in the page change with the nature. The copy
   * into an array makes `indexOf` available.
   */
  private inputs(): HTMLLxInputElement[] {
    return [...this.element.querySelectorAll('lx-input')];
  }

  /** Focuses a refused field: it may be far above the button, which stays disabled until an answer changes. */
  private focus(control: FormControl): void {
    // The choice field has a `kind` and no `lx-input`, so it is left out to make both lists line
    // up. For a person, the contract number is the fourth field but has index 2 here, like its
    // input. A control that isn't shown gives -1, and nothing is focused.
    const typed = this.fields().filter(({ kind }) => !kind);
    void this.inputs()[typed.findIndex((field) => field.control === control)]?.focusInput();
  }

  private selectCustomerNature(nature: Nature | null): void {
    // `nature` still holds the previous answer here. An event that repeats it is ignored, so it
    // doesn't wipe what the customer has typed.
    if (!nature || nature === this.nature()) return;
    const { lastname, firstname, socialReason, contractNumber } = this.form.controls;
    // Each reset makes the form emit, so the answers for the previous nature are replaced in the
    // store too. `userLogin` is left alone, as it isn't asked for together with a nature.
    for (const each of [lastname, firstname, socialReason, contractNumber]) each.reset();
    this.askFor(nature);
    this.tracking.sendTrackEvent(this.events + nature);
  }

  /** Disables the fields that aren't asked for, so that they don't make the form invalid. */
  private askFor(nature: Nature): void {
    this.nature.set(nature);
    const { lastname, socialReason, contractNumber, userLogin } = this.form.controls;
    // For `LOST_ID` and a company, `socialReason` and `contractNumber` are enabled, while
    // `lastname` and `userLogin` are disabled. `firstname` isn't listed: it has no validator and
    // can't make the form invalid.
    const isAsked = new Map([
      [lastname, !this.isByLogin && nature === 'particulier'],
      [socialReason, !this.isByLogin && nature === 'entreprise'],
      [contractNumber, !this.isByLogin],
      [userLogin, this.isByLogin],
    ]);
    for (const [each, isEnabled] of isAsked) each[isEnabled ? 'enable' : 'disable']();
    // Needed for the call in the constructor, which comes before the subscription to
    // `form.events`. Without it, the button would stay disabled although the restored answers are
    // valid.
    this.isValid.set(this.form.valid);
  }
}
