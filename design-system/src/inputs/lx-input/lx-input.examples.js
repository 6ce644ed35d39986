/**
 * Supplies sets of properties that show `lx-input` in its typical states, from help texts and
 * errors to masks, long texts and pickers. The default export is a list of groups, each with a
 * title, the colour of the ground and one object of properties per field. The constants above it
 * hold what several fields share and are spread into these objects, so a change to one of them
 * alters each field that uses it.
 */
const iban = { label: 'IBAN', leftSecondaryText: '*', placeholder: 'FR76 …', errorIcon: 'input-error' };
/**
 * An unfinished number with the error flag and its message. It has no label or error icon of its
 * own, so it is spread after `iban`.
 */
const wrong = { ngModelVar: 'FR76 1234 56', formHasError: true, validatorsErrors: ['Le format de l’IBAN est invalide.'] };
/**
 * The tooltip keeps the same icon whether it is open or closed.
 */
const help = { isTooltipPresent: true, iconTooltipClosed: 'g55-info-circle', iconTooltipOpened: 'g55-info-circle' };
/**
 * The error icon takes the place of the right icon, so both name the eye: the button looks the
 * same when the password is wrong.
 */
const password = {
  label: 'Mot de passe',
  type: 'password',
  rightIcon: 'eye-grey',
  errorIcon: 'eye-grey',
  rightIconAction: 'Afficher le mot de passe',
};

/**
 * Properties with several forms appear in more than one: `mask` as a pattern and as a number
 * format, `validatorsErrors` as a list and as an object with a key per rule. Fields on the red
 * ground also need `isBackground`. The value of a calendar field is a date, that of an hour field
 * a time such as "09:30".
 */
export default [
  {
    title: 'Champs',
    ground: 'white',
    props: [
      {
        ...iban,
        ...help,
        tooltipText: 'L’IBAN commence par deux lettres.',
        instructionText: 'Votre IBAN est inscrit sur votre relevé d’identité bancaire.',
      },
      { ...iban, ngModelVar: 'FR76 1234 5678 9012 3456 7890 123', validateIcon: 'check-circle-g' },
      { ...iban, ...wrong },
      { ...iban, ngModelVar: 'FR76 1234 56', disabled: true },
    ],
  },
  {
    title: 'Masque, unité, icônes',
    ground: 'white',
    props: [
      { label: 'Téléphone', inputMode: 'numeric', mask: '[00][ 00][ 00][ 00][ 00]', maskActive: true, ngModelVar: '0199001234' },
      {
        label: 'Montant du versement',
        rightText: '€',
        inputMode: 'numeric',
        mask: { mask: Number, thousandsSeparator: ' ', radix: ',' },
        maskActive: true,
      },
      { label: 'Année de construction', type: 'number', maxlength: 4, leftText: 'Vers' },
      {
        label: 'Adresse e-mail',
        type: 'email',
        rightIcon: 'f09-edit',
        rightIconAction: 'Modifier',
        ngModelVar: 'camille.aubertin@exemple.fr',
      },
      { ...password, ngModelVar: 'Orvantis' },
    ],
  },
  {
    title: 'Textes longs',
    ground: 'white',
    props: [
      {
        label: 'Numéro du contrat ou de la proposition d’assurance qui figure en haut à droite de votre dernier avis d’échéance',
        leftSecondaryText: '*',
        ngModelVar: 'AN 1234567890 / 1234567890 / 1234567890 / 1234567890',
        formHasError: true,
        errorIcon: 'input-error',
        validatorsErrors: {
          pattern: 'Le numéro ne contient que des chiffres, des lettres, des espaces et des barres obliques.',
          maxlength: 'Le numéro est trop long.',
        },
        instructionText: 'Vous trouverez aussi ce numéro dans vos conditions particulières et sur votre attestation d’assurance.',
      },
    ],
  },
  {
    title: 'Sur un fond rouge',
    ground: 'red',
    props: [
      { isBackground: true, label: 'Identifiant', placeholder: '8 caractères', ...help, tooltipText: 'Il figure sur vos courriers.' },
      { isBackground: true, ...password, ngModelVar: 'Orvantis' },
      {
        isBackground: true,
        ...password,
        placeholder: 'Votre mot de passe',
        formHasError: true,
        validatorsErrors: ['Veuillez saisir votre mot de passe.'],
      },
    ],
  },
  {
    title: 'Suggestions, calendrier, demi-heures',
    ground: 'white',
    props: [
      { label: 'Ville', sugestions: ['Lyon', 'Paris', 'Bayonne', 'Villeurbanne'] },
      { label: 'Date du rendez-vous', calendarActive: true, rightIcon: 'f53-update', isMondayFirst: true, ngModelVar: '21/12/2026' },
      { label: 'Heure du rendez-vous', calendarHourActive: true, rightIcon: 'g73-clock', ngModelVar: '09:30' },
    ],
  },
];
