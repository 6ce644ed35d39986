/**
 * Shows the field empty, filled in with help, with an error, and disabled. Each state has a
 * maximum length, so the count of characters left appears too.
 */
const comment = {
  componentTitle: 'Vos commentaires',
  placeholder: 'Précisez éventuellement la nature du document transmis ou l’acte médical concerné',
  maxLength: 300,
};
/**
 * Kept apart from the error state, because a tooltip takes the place of the error icon.
 */
const help = {
  isTooltipPresent: true,
  tooltipText: 'Dites ce qui est abîmé, et où.',
  iconTooltipClosed: 'g55-info-circle',
  iconTooltipOpened: 'g55-info-circle',
};
const damage = { componentTitle: 'Quels dommages voyez-vous ?', leftSecondaryText: '*', maxLength: 250 };

export default [
  {
    title: 'Champs',
    ground: 'white',
    props: [
      comment,
      { ...damage, ...help, ngModelVar: 'L’aile avant droite est enfoncée et le phare est cassé.', instructionText: 'Une phrase suffit.' },
      {
        ...damage,
        showErrorState: true,
        errorIconSrc: 'assets/img/icons/input-error.svg',
        validatorsErrors: ['Veuillez décrire les dommages.'],
      },
      { ...comment, disabled: true },
    ],
  },
];
