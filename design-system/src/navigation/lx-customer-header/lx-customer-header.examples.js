/**
 * Shows the header with a picture and a name, without a background.
 */
export default [
  {
    title: 'Le client',
    props: [{ imagePath: 'assets/img/icons/e12-man-agent.svg', customerName: 'Camille', customerSurname: 'Aubertin' }],
  },
];
