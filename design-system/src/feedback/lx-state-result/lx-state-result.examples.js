/**
 * Example props for a successful and a failed action, both with the same picture size, set through
 * `--imageSize`. The failure also gives its headline the error colour, while the success leaves
 * `textColor` at its default.
 */
const icons = './assets/img/icons/';

export default [
  {
    title: 'Réussite, échec',
    ground: 'sheet',
    props: [
      {
        style: { '--imageSize': '8.8rem' },
        resultIcon: './assets/img/green-rocket.svg',
        text: 'Demande transmise',
        subText: 'Elle sera traitée dans un délai maximal de 10 jours ouvrés.\nVous serez prévenu par e-mail.',
      },
      {
        style: { '--imageSize': '8.8rem' },
        resultIcon: icons + 'warning.svg',
        text: 'Votre demande n’a pas abouti',
        textColor: 'var(--color-accent-alert-error)',
        subText: 'Veuillez réessayer ultérieurement.',
      },
    ],
  },
];
