const rules = (...states) =>
  ['8 caractères minimum', 'Au moins un chiffre ou un caractère spécial', 'Au moins une lettre'].map((message, at) => ({
    message,
    status: states[at],
  }));

const current = { label: 'Mot de passe actuel', placeholder: 'Saisissez votre mot de passe actuel' };
const chosen = {
  label: 'Nouveau mot de passe',
  placeholder: 'Saisissez votre nouveau mot de passe',
  strengthLabel: 'Fiabilité du mot de passe : ',
};

/** Updates the rules and the strength after each input, as a page does. */
const judge = (element) =>
  element.addEventListener('update', ({ detail }) => {
    const failed = [detail.length < 8, !/[^a-z]/i.test(detail), !/[a-z]/i.test(detail)];
    const strenght = 3 - Math.min(2, failed.filter(Boolean).length);
    element.validatorItemList = rules(...failed);
    element.passwordStrenght = { strenght, text: ['', 'faible', 'bonne', 'forte'][strenght] };
  });

export default [
  { title: 'Mot de passe actuel', ground: 'white', props: [current, { ...current, ngModelVar: 'Orvantis', disabled: true }] },
  {
    title: 'Nouveau mot de passe',
    ground: 'white',
    props: [{ ...chosen, passwordStrenght: { text: 'faible', strenght: 1 }, validatorItemList: rules(true, true, true), after: judge }],
  },
];
