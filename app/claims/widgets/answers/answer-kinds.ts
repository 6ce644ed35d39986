/*
 * Maps each question type of the claims engine to its field or component, its checks, the moment
 * its answer is sent and the conversions between field and engine. `AskedClaimQuestion` applies
 * these rows: `decode` fills the field from the engine's answers, `encode` runs when the customer
 * changes the field, and `encodeAtEnd` can replace the answer when the section is finished. The
 * rows are shared constants, so they must not hold anything that belongs to a single question.
 */
import { Validators } from '@angular/forms';
import { fileName, insurerName, joinParts, setECLDateFomat, unSetECLDateFomat } from 'app/claims/rules/joined-texts';
import { EMAIL_PATTERN, PHONE_NUMBER_PATTERN } from 'app/core/area-constants';
import { numberMask, shownNumber, typedNumber, typedWhole, wholeNumberMask } from 'app/core/formats/amounts';
import { existingDateValidator, notInFutureValidator } from 'app/core/formats/date-utils';
import { formatPhoneNumber, getAddressNormalized, phoneAtHome } from 'app/core/formats/string-utils';
import { AddressAnswerComponent } from './address-answer.component';
import { ApprovedGarageSearchComponent } from './approved-garage-search.component';
import type { AnswerKind } from './asked-question';
import { BlockHeadingComponent } from './block-heading.component';
import { CompanyListSearchComponent } from './company-list-search.component';
import { FileAnswerComponent } from './file-answer.component';
import { FLOODING_INSTRUCTIONS, FloodingInstructionsComponent } from './flooding-instructions.component';
import { GarageSearchComponent } from './garage-search.component';
import { HeadingComponent } from './heading.component';
import { HourAnswerComponent } from './hour-answer.component';
import { RichTextComponent } from './rich-text.component';

/**
 * Turns null and undefined into an empty text, where `String` alone would give 'null' or
 * 'undefined'.
 */
const text = (value: unknown): string => String(value ?? '');

/**
 * Needs two digits on both sides: '09:05' and '23:59' match, '9:05' and '24:00' don't.
 */
const HOUR = /^([01]\d|2[0-3]):[0-5]\d$/;
/** The year at the end of a date, from 1900 to 2099. Any other year is a typing error. */
const CLAIM_YEAR = /\/(19|20)\d\d$/;

/** Questions without an answer of their own. If the claims engine has set one, it is removed when the section is sent. */
const told: AnswerKind = { isTold: true, encodeAtEnd: () => null };

/**
 * The error must be named 'pattern', as Angular's validator reports it under this name and the
 * message is looked up by it. Angular matches a string against the whole text but uses a RegExp as
 * it stands, so a RegExp needs its own anchors. An empty text passes.
 */
const pattern = (rule: string | RegExp, message: string) => ({ error: 'pattern', rule: Validators.pattern(rule), message });

/**
 * A field kind that starts with 'choice' also makes `AskedClaimQuestion` drop answers of the
 * engine that aren't among the choices.
 */
const choice: AnswerKind = { field: { kind: 'choice' }, posted: 'changed' };

/** Files are uploaded when the section is sent. The answers are then their names and URLs. */
const files: AnswerKind = {
  control: FileAnswerComponent,
  // With undefined, `write` stops before it touches the document, so picking a file neither
  // changes the answer nor sends a request.
  encode: () => undefined,
  // Keeps the whole list. Without `decode`, the field would receive only the first answer.
  decode: (answers) => answers,
  // Takes only the documents uploaded for this question. If there are none, the result is an empty
  // list, which replaces the earlier answers, whereas undefined would keep them.
  encodeAtEnd: ({ idQuestion }, documents) =>
    documents
      .filter(({ documentType }) => documentType.idQuestion === idQuestion)
      .map(({ orboxData: { name, href } }) => joinParts([name, href])),
  recap: { place: 'files', read: fileName },
};

/** All types of questions that the engine can ask, by `typeReponse`. A new type needs only a new row. */
export const ANSWER_KINDS: Readonly<Record<string, AnswerKind>> = {
  // Information
  sous_titre: { ...told, control: HeadingComponent },
  non_modifiable: { ...told, control: HeadingComponent },
  cacher: { ...told, opensBlock: true, control: BlockHeadingComponent, recap: { place: 'heading' } },
  texte_riche: { isTold: true, control: RichTextComponent },
  lien: { isTold: true },
  composant_front: {
    isTold: true,
    control: FloodingInstructionsComponent,
    // For any other text, undefined leaves the question's present answer as it is.
    encodeAtEnd: ({ libelle }) => (libelle === FLOODING_INSTRUCTIONS ? 'Flooding Instructions have been displayed' : undefined),
  },

  // Texts and numbers
  saisir_une_chaine: { field: { input: { maxlength: 50 } } },
  email: {
    field: { kind: 'email' },
    checks: [pattern(EMAIL_PATTERN, 'updateEmail.input.email.error.format')],
    // Not applied while the customer types, so the text doesn't change under the cursor.
    tidy: (email) => email.trim(),
  },
  saisir_un_telephone: {
    field: { kind: 'phone' },
    checks: [pattern(PHONE_NUMBER_PATTERN, 'claims.updateMobile.error.pattern')],
    // If `phoneAtHome` returns nothing, the number is formatted as it was given.
    tidy: (phone) => formatPhoneNumber(phoneAtHome(phone) || phone),
  },
  saisir_un_departement: {
    field: { input: { inputMode: 'numeric', maxlength: 3, mask: '[000]' } },
    posted: 'left',
  },
  saisir_une_annee: {
    field: { input: { inputMode: 'numeric', mask: '[0000]' }, placeholder: 'claims.year.input.placeholder' },
    posted: 'left',
  },
  saisir_un_nombre: {
    field: { input: { inputMode: 'numeric', mask: wholeNumberMask }, placeholder: '0' },
    posted: 'left',
    // There is no `decode`, so the engine's answer enters the field as it came.
    encode: (value) => typedWhole(text(value)),
  },
  saisir_un_decimal: {
    field: { input: { inputMode: 'decimal', mask: numberMask }, placeholder: '0.00' },
    posted: 'left',
    // The document holds this converted form, and the engine's reply is compared with it. If the
    // same number comes back, the field keeps what was typed.
    encode: (value) => typedNumber(text(value)),
    // Without an answer, `number` is undefined and becomes an empty text.
    decode: ([number]) => shownNumber(text(number)),
    recap: { read: shownNumber },
  },
  grand_texte: { field: { kind: 'longText', maxLength: 250 } },

  // Dates and times
  saisir_une_date: {
    field: { kind: 'date', isPast: true },
    checks: [
      { error: 'pattern', rule: existingDateValidator, message: 'claims.form.date.error.invalid' },
      pattern(CLAIM_YEAR, 'claims.form.date.error.invalid'),
      { error: 'dateGreaterThanMaxDate', rule: notInFutureValidator(), message: 'claims.form.date.error.maxDate' },
    ],
    posted: 'complete',
    // An incomplete or impossible year gives null, which removes the earlier answer: '01/02/202'
    // and '01/02/1850' fail the test, '01/02/2024' passes and is converted. The year is tested
    // first, so a half-typed date never reaches the conversion.
    encode: (value) => (CLAIM_YEAR.test(text(value)) && unSetECLDateFomat(text(value))) || null,
    // The fallback keeps the field's value a text when there is no date to show.
    decode: ([date]) => setECLDateFomat(text(date)) ?? '',
    recap: { read: setECLDateFomat },
  },
  heure: {
    field: { kind: 'hour' },
    control: HourAnswerComponent,
    checks: [pattern(HOUR, 'claims.form.hour.error.invalid')],
    // An emptied field is passed on, so the customer can take the answer back. A partial hour such
    // as '14:3' gives undefined, and the document keeps the earlier answer until '14:30' is
    // complete.
    encode: (value) => (!value || HOUR.test(text(value)) ? value : undefined),
  },

  // Choices
  oui_non: { ...choice, choices: ['Oui', 'Non'] },
  choix_unique: choice,
  choix_multiple: { field: { kind: 'choices', foldsFrom: 20 }, posted: 'changed', decode: (answers) => answers },

  // Searches
  saisir_une_adresse: {
    field: { kind: 'search', placeholder: 'claims.address.search.placeholder' },
    control: AddressAnswerComponent,
    checks: [{ error: 'address', message: 'claims.address.error' }],
    fills: ['ad3', 'ad4', 'codePostal', 'localite'],
    // Only the answer in the document is normalized, while the field keeps the text as typed or
    // chosen.
    encode: (value) => getAddressNormalized(text(value)),
  },
  choisir_un_assureur: {
    field: { kind: 'search', placeholder: 'claims.insurance.company.placeholder' },
    control: CompanyListSearchComponent,
    checks: [{ error: 'company', message: 'claims.insurance.company.error' }],
    posted: 'changed',
    recap: { read: insurerName },
  },
  rechercher_carrossier: { ...told, control: GarageSearchComponent },
  rechercher_carrossier_v2: { ...told, control: ApprovedGarageSearchComponent },
  reponse_garage: { recap: { place: 'garage', keepsTitle: true } },

  fichier: { ...files, takesFiles: 'one', recap: { ...files.recap, keepsTitle: true } },
  fichier_multiple: { ...files, takesFiles: 'several' },
};
