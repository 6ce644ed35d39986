/*
 * Builds the form that a customer fills in before a certificate is written: a form group, and a
 * signal with the fields to display. `certificateForm` turns the certificate's questions into
 * fields, puts their controls into the group, and then lets `FOLLOW` subscribe to answers that
 * affect other questions. Fields and group share the same control objects, so enabling or
 * disabling a control changes the group's value and validity as well as the rows. Each change of
 * the group's value computes the rows again.
 */
import { type Signal, signal } from '@angular/core';
import { type AbstractControl, FormArray, FormControl, FormGroup, type ValidatorFn, Validators } from '@angular/forms';
import { distinctUntilChanged } from 'rxjs';
import {
  ModalRPA,
  RPA_MAX_CHILDREN_COUNT,
  RPA_RC_CHILDREN_FIELDS_COUNT,
  RpaInvolvedPerson,
} from 'app/contracts/rules/certificate-requests';
import { CalendarDate } from 'app/core/formats/calendar-date';
import { dateNotAfterMaxDateValidator, existingDateValidator, minDateValidator } from 'app/core/formats/date-utils';
import type { Translator } from 'app/core/i18n/translator';
import { errorMessages } from 'app/design-system/error-messages';
import type { FormField } from 'app/shell/blocks/form-fields/form-field';

const { ASSISTANCE_MATERNELLE, ATTESTATION_RC, GAV, SALLE_FETE, TELETRAVAIL, VOYAGE_VILLEGIATURE } = ModalRPA;
/**
 * Added to the first day, so a stay from 01/07/2025 may end on 29/09/2025 at the latest.
 */
const LONGEST_STAY = { days: 90 };

interface Question extends Partial<FormField> {
  /**
   * The answer at the start, '' by default. Resetting the control returns to it, as the controls
   * are not nullable.
   */
  value?: string;
  /** Values for the variables in the label's translation. */
  labelValues?: Record<string, unknown>;
  /**
   * Drops the asterisk and all validators, including those in `rules`.
   */
  isOptional?: boolean;
  /**
   * Checked in addition to the required rule.
   */
  rules?: ValidatorFn[];
  /** Translation keys of the error messages, by error. By default, only a missing required answer has a message. */
  messages?: Record<string, string>;
}

/** Creates the form field of a question. The translation key of its label is `<certificate>.<name>`. */
type Ask = (name: string, question?: Question) => FormField;

/** Form fields by their names in `CertificateForms`. */
type Questions = Record<string, FormField | FormField[]>;

/** Translation keys of the text above the form, for certificates that have one. */
export const CERTIFICATE_DETAILS: Partial<Record<ModalRPA, string>> = {
  [ASSISTANCE_MATERNELLE]: `${ASSISTANCE_MATERNELLE}.detail`,
  [VOYAGE_VILLEGIATURE]: `${VOYAGE_VILLEGIATURE}.startDate.mention`,
  [SALLE_FETE]: `${SALLE_FETE}.detail`,
  [GAV]: `${GAV}.detail`,
};

/**
 * The order of the keys is the order of the rows. The entries are functions, so controls and
 * today's date are made anew for each form, and `place` may be declared further down.
 */
const QUESTIONS: Record<ModalRPA, (ask: Ask) => Questions> = {
  [ASSISTANCE_MATERNELLE]: (ask) => ({
    nom: ask('nom', { placeholder: `${ASSISTANCE_MATERNELLE}.nomPlaceholder` }),
    nbChildren: ask('nbChildren', {
      kind: 'list',
      value: '1',
      choices: Array.from({ length: RPA_MAX_CHILDREN_COUNT }, (_, at) => ({ text: String(at + 1) })),
      messages: {},
    }),
  }),
  [VOYAGE_VILLEGIATURE]: (ask) => ({ ...stay(ask), ...place(ask) }),
  [SALLE_FETE]: (ask) => ({
    partyDate: ask('partyDate', {
      kind: 'date',
      minDate: String(CalendarDate.today()),
      rules: [existingDateValidator],
      messages: { required: `${SALLE_FETE}.partyDateError`, pattern: `${VOYAGE_VILLEGIATURE}.dateFormatError` },
    }),
    ...place(ask),
  }),
  // All questions are created at once, those for one person and those for children; `FOLLOW`
  // decides which of them are enabled. The children share one name and become a `FormArray`, in
  // which only the first entry is required.
  [ATTESTATION_RC]: (ask) => ({
    involvedPerson: ask('involvedPerson', {
      kind: 'list',
      placeholder: 'contract.documents.rpa.select',
      choices: Object.values(RpaInvolvedPerson).map((text) => ({ text })),
      messages: {},
    }),
    name: ask('name', { placeholder: `${ATTESTATION_RC}.namePlaceholder` }),
    surname: ask('surname', { placeholder: `${ATTESTATION_RC}.surnamePlaceholder` }),
    children: Array.from({ length: RPA_RC_CHILDREN_FIELDS_COUNT }, (_, at) =>
      ask('children', {
        labelValues: { id: at + 1 },
        placeholder: `${ATTESTATION_RC}.childrenPlaceholder`,
        instruction: `${ATTESTATION_RC}.childrenInstruction`,
        isOptional: at > 0,
      }),
    ),
  }),
  // Without questions, the group has no controls and there are no rows.
  [TELETRAVAIL]: () => ({}),
  [GAV]: (ask) =>
    Object.fromEntries(
      ['person1', 'person2', 'person3', 'person4'].map((name) => [name, ask(name, { isOptional: true, placeholder: `${GAV}.${name}` })]),
    ),
};

const place = (ask: Ask): Questions => ({
  address: ask('address', { placeholder: 'Adresse' }),
  postalCode: ask('postalCode', { placeholder: 'Code postal' }),
  city: ask('city', { placeholder: 'Ville' }),
});

/** Returns the fields for the first and the last day of a stay. Each date limits the other one. */
function stay(ask: Ask): Questions {
  // Read once per form, so the earliest start stays the same while the form is open.
  const today = CalendarDate.today();
  const date = (name: string, ...rules: ValidatorFn[]) =>
    ask(name, {
      kind: 'date',
      minDate: String(today),
      rules: [existingDateValidator, ...rules],
      messages: {
        required: `${VOYAGE_VILLEGIATURE}.${name}Error`,
        pattern: `${VOYAGE_VILLEGIATURE}.dateFormatError`,
        dateLessThanMinDate: `${VOYAGE_VILLEGIATURE}.${name}MinError`,
        dateGreaterThanMaxDate: `${VOYAGE_VILLEGIATURE}.${name}MaxError`,
      },
    });
  // The parent is missing while a control is being created, since its validators run before it
  // joins the group. The other date then counts as unreadable.
  const other = ({ parent }: AbstractControl, name: string) => CalendarDate.read(parent?.get(name)?.value as string);
  // The limits are built inside the validators because the other date can change between two
  // checks. With a start on 01/07/2025, the end must lie from 01/07/2025 to 29/09/2025. An end
  // beyond that is an error of the end only; the start is merely checked against today and the
  // end.
  return {
    startDate: date('startDate', minDateValidator(today), (start) => dateNotAfterMaxDateValidator(other(start, 'endDate'))(start)),
    endDate: date(
      'endDate',
      (end) => minDateValidator(other(end, 'startDate'))(end),
      (end) => dateNotAfterMaxDateValidator(other(end, 'startDate')?.plus(LONGEST_STAY))(end),
    ),
  };
}

/** Validates the other date again. Once `date` is complete, the errors of the other date are shown, too. */
function followDate(date: string, other: AbstractControl): void {
  // A half-typed date must not bring up errors in a field that the customer hasn't reached yet.
  if (CalendarDate.read(date)) other.markAsTouched();
  // Emits the other control's value again, although it is unchanged. That control's listener then
  // calls back here for the first date, and `distinctUntilChanged` ends the exchange, which would
  // otherwise go on forever.
  other.updateValueAndValidity();
}

/** Adapts the questions to the answers while the customer fills in the form. */
const FOLLOW: Partial<Record<ModalRPA, (controls: Record<string, AbstractControl>, questions: Questions) => void>> = {
  [VOYAGE_VILLEGIATURE]: ({ startDate, endDate }, questions) => {
    startDate.valueChanges.pipe(distinctUntilChanged()).subscribe((start: string) => {
      const minDate = String(CalendarDate.read(start) ?? CalendarDate.today());
      // Replaces the field but keeps its control. This comes before `followDate`, whose validation
      // makes the group emit, so that the rows computed then already have the new earliest date.
      questions['endDate'] = { ...(questions['endDate'] as FormField), minDate };
      followDate(start, endDate);
    });
    endDate.valueChanges.pipe(distinctUntilChanged()).subscribe((end: string) => followDate(end, startDate));
  },
  [ATTESTATION_RC]: ({ involvedPerson, name, surname, children }) => {
    // The form starts with the single name. Disabling the array also disables the control of each
    // child, which hides their rows and takes them out of the group's value and validity.
    children.disable();
    involvedPerson.valueChanges.pipe(distinctUntilChanged()).subscribe((person) => {
      const isForChildren = person === RpaInvolvedPerson.CHILDREN;
      // Whether `children` is enabled serves as the memory of the last choice. A change from one
      // person to another returns here and keeps the name typed so far.
      if (isForChildren === children.enabled) return;
      // Name and surname are in the opposite state to the children, so toggling all three swaps
      // the questions. The reset clears the answers that get hidden; they are empty if the
      // customer switches back.
      for (const control of [name, surname, children]) {
        control.reset();
        if (control.disabled) control.enable();
        else control.disable();
      }
    });
  },
};

/** Returns the form of a certificate, and the fields to show for the current answers. */
export function certificateForm(certificate: ModalRPA, translate: Translator): { group: FormGroup; rows: Signal<FormField[]> } {
  // `row` holds what remains of the question, such as its kind or placeholder, and comes last, so
  // it would win over the members above it.
  const ask: Ask = (name, { value = '', labelValues, isOptional, rules = [], messages, ...row } = {}) => ({
    label: translate(`${certificate}.${name}`, labelValues),
    mark: isOptional ? undefined : '*',
    control: new FormControl(value, { nonNullable: true, validators: isOptional ? [] : [Validators.required, ...rules] }),
    errors: errorMessages(translate, messages ?? (isOptional ? {} : { required: `${certificate}.${name}Error` })),
    ...row,
  });
  const questions = QUESTIONS[certificate](ask);
  // An array of fields becomes one `FormArray` under a single name, so the children's answers form
  // a list in the group's value.
  const controls = Object.entries(questions).map(([name, asked]): [string, AbstractControl] => [
    name,
    Array.isArray(asked) ? new FormArray(asked.map(({ control }) => control)) : asked.control,
  ]);
  const group = new FormGroup(Object.fromEntries(controls));
  // Must run before the first call of `shown`, as it may disable controls that aren't to be
  // displayed at the start.
  FOLLOW[certificate]?.(group.controls, questions);

  // Reads `questions` afresh each time, because `FOLLOW` may have replaced a field.
  const shown = () =>
    Object.values(questions)
      .flat()
      .filter(({ control }) => control.enabled);
  const rows = signal(shown());
  // A control emits before its group does, so the listeners in `FOLLOW` have adapted the questions
  // by the time the rows are computed.
  group.valueChanges.subscribe(() => rows.set(shown()));
  return { group, rows };
}
