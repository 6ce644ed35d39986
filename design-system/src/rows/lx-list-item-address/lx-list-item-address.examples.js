/**
 * Shows an address with two buttons, then with none, since a button is drawn only if its icon is
 * named.
 */
const address = {
  padding: true,
  title: 'Cabinet Aubertin',
  text1: '12 rue des Archives',
  text2: '75004 Paris',
  text3: 'Ouvert jusqu’à 18 h',
};

export default [
  {
    title: 'Avec deux actions, sans action',
    ground: 'sheet',
    props: [{ ...address, icon: 'call-circle', textIcon1: 'Appeler', icon1: 'center-location', textIcon2: 'Itinéraire' }, address],
  },
];
