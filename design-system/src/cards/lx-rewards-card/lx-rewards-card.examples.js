/**
 * Sample props for the reward card, built from one complete reward. The variants override a few
 * fields to show its states, its look inside another card and the wrapping of long texts.
 */
const reward = {
  padding: true,
  cardActive: true,
  iconLeftActive: true,
  icon: 'assets/img/icons/card_tamiro.svg',
  componentText: 'Bon d’achat sport',
  elements: '3',
  subtitle1: 'À valoir dans tous les magasins partenaires',
  subtitle2: 'Jusqu’au 31/12/2026',
  iconRightActive: true,
  iconActive: true,
  icon1: 'ios-arrow-forward',
};

/**
 * The third reward sets `tickActive` but shows no tick, because `expired` suppresses it. Its
 * `iconActive: false` takes the right icon from `fullPath`, although `icon1` is still set.
 */
export default [
  {
    title: 'Obtenue, à obtenir, expirée',
    props: [
      { ...reward, tickActive: true, statusText: 'Obtenue' },
      reward,
      { ...reward, tickActive: true, expired: true, iconActive: false, fullPath: 'assets/img/icons/f12-download-arrow.svg' },
    ],
  },
  { title: 'Dans une autre carte', ground: 'sheet', props: [{ ...reward, cardActive: false, nested: true }] },
  {
    title: 'Textes longs',
    props: [
      {
        ...reward,
        componentText: 'Bon d’achat sport et bien-être pour vous et tous les membres de votre famille à charge',
        subtitle1: 'À valoir dans tous les magasins partenaires, hors promotions et cartes cadeaux, en une ou plusieurs fois. '.repeat(2),
        statusText: 'En attente de la validation de votre agent',
      },
    ],
  },
];
