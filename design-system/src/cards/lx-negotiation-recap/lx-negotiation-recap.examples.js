/**
 * Sample data for the negotiation recap card, as titled groups whose props entries hold one card's
 * properties apiece. The shared objects are spread into the entries, so a change to one of them
 * reaches the samples built on it.
 */
const item = {
  textTitle: 'Garantie vol',
  firstTitleSubtitle: 'Franchise de 250 €',
  textDescription: '12,40 € par mois',
  firstTextDescriptionSubtitle: 'au lieu de 14,90 €',
};
const badge = { badgeActive: true, badgeTitle: 'Recommandé', colorBadge: 'green' };
/**
 * Setting isIconCheckbox makes the card draw a check box where the right icon would be, so the
 * samples built on this can vary checked and disabled.
 */
const choice = { ...item, isIconCheckbox: true };

/**
 * In the second group, the sample without a badge still gets a right icon, because the card falls
 * back to ios-more when badgeActive is unset.
 */
export default [
  {
    title: 'À choisir',
    props: [
      { ...choice, ...badge, checked: true },
      { ...choice, enableAllCardCursorPointer: true },
      { ...choice, checked: true, disabled: true },
    ],
  },
  {
    title: 'Avec une icône, sans carte',
    props: [
      { ...item, ...badge },
      { ...item, cardActive: false },
    ],
  },
  {
    title: 'Textes longs',
    props: [
      {
        ...choice,
        ...badge,
        textTitle: 'Garantie vol, tentative de vol et vandalisme dans votre résidence principale et ses dépendances',
        firstTitleSubtitle: 'Franchise de 250 € par sinistre, doublée pendant les absences de plus de soixante jours consécutifs',
      },
    ],
  },
];
