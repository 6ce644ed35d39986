/**
 * Sample data that shows the progress of a car claim in three settings: with everything around the
 * steps, the steps alone under a negative notice, and two steps with and without a card. The
 * examples share one list of steps and take slices of it, so a change to a step, or to the order,
 * shows up in several of them.
 */
const long =
  'L’expert a vu le véhicule au garage des Tilleuls. L’aile avant droite, le phare et le pare-chocs sont à remplacer, la portière est à redresser. '.repeat(
    3,
  );
const read = { readMore: true, readMoreString: 'Lire la suite', readLessString: 'Réduire' };
/**
 * The statuses fall from 2 (completed) through 1 (in progress) to 0 (blocked), so the three looks
 * and the lines between them are all drawn. Only the second text is meant to be long enough for
 * its link; "Réparation" sets `readMore` on a short text.
 */
const claimTracking = [
  { status: 2, label: 'Sinistre déclaré', description: 'Le', date: '14/12/2026', text: 'Votre déclaration est complète.' },
  { status: 2, label: 'Expertise', description: 'Le', date: '18/12/2026', text: long, ...read },
  {
    status: 1,
    label: 'Réparation',
    description: 'Depuis le',
    date: '21/12/2026',
    text: 'Le garage attend une pièce.',
    ...read,
    button: { id: 'garage', label: 'Appeler le garage', icon: 'ios-call' },
  },
  { status: 0, label: 'Règlement de la franchise' },
  { status: 0, label: 'Clôture du dossier' },
];
const heading = {
  componentText: 'Votre sinistre auto',
  titleBlack: true,
  overlineSubtitle: 'Dossier 2026-0041729',
  subtitle: 'Accident du 14/12/2026',
  iconLeft: 'a09-car-insurance',
  iconLeftActive: true,
  iconRight: 'ios-more',
  iconRightActive: true,
  iconRightAction: 'Plus d’actions',
};
const badge = { badgeActive: true, badgetitle: 'En cours', colorbadge: 'orange' };
const link = { linkWithIconActive: true, linkText: 'Voir tout le dossier', linkIcon: 'ios-arrow-forward' };
/**
 * The step in progress and the first blocked one. Two is the largest number of steps that is still
 * drawn as a card, which `lockFullWidth` turns off below.
 */
const short = claimTracking.slice(2, 4);

export default [
  {
    title: 'Avec tout',
    ground: 'sheet',
    props: [{ ...heading, ...badge, ...link, claimTracking, padding: true, notificationText: 'Votre garantie est acquise.' }],
  },
  {
    title: 'Les étapes seules, avis négatif',
    ground: 'white',
    props: [
      { claimTracking: claimTracking.slice(1), notificationText: 'Un document manque à votre dossier.', isNotificationPositive: false },
    ],
  },
  {
    title: 'Deux étapes : sur une carte',
    props: [
      { ...heading, claimTracking: short, cardActive: true, padding: true },
      { firstTitle: 'Sans carte', claimTracking: short, lockFullWidth: true },
    ],
  },
];
