/**
 * Supplies sample campaigns for the banner carousel; `home` reuses the picture and button of
 * `spring` and replaces its texts.
 */
const spring = {
  background: './assets/img/pulsaria/backdrop.png',
  title: 'Préparez votre été',
  description: 'Deux mois offerts sur l’assurance de votre deux-roues.',
  buttonText: 'J’en profite',
};
const home = {
  ...spring,
  title: 'Votre logement change ?',
  description: 'Adaptez vos garanties à vos travaux, à votre véranda, à votre piscine ou à vos panneaux solaires.',
};

/**
 * Three slides bring pagination; a single one turns it off, as the banner asks for more than one.
 */
export default [
  { title: 'Plusieurs campagnes', ground: 'wide', props: [{ bannerSlideItems: [spring, home, { title: 'Titre seul' }] }] },
  { title: 'Une seule, avec l’autre bouton', ground: 'wide', props: [{ bannerSlideItems: [home], notPrimaryButton: true }] },
];
