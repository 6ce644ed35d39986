/**
 * Shows an event, a notification and a tagged event that share French day words and today's date,
 * taken once when the module loads.
 */
const french = {
  padding: true,
  dateText: { today: 'Aujourd’hui', yesterday: 'Hier' },
  iconRight: 'ios-more',
  date: new Date().toISOString(),
};

/**
 * The third row sets `date` after the spread, so it replaces today's date; its four tags appear as
 * two and "+2".
 */
export default [
  {
    title: 'Événement, notification, étiquettes',
    ground: 'sheet',
    props: [
      {
        ...french,
        title: 'Votre devis est prêt',
        body: 'Il reste valable jusqu’au 31 janvier.',
        isIcon: true,
        icon: 'pdf',
        userLine: true,
        user: 'Camille Moreau',
        imageUser: true,
        imagePath: 'assets/img/icons/default.jpg',
      },
      {
        ...french,
        isNotification: true,
        isUnread: true,
        isImportant: true,
        primaryTitle: 'Santé',
        title: 'Remboursement',
        body: '25,00 € sont en route.',
      },
      { ...french, title: 'Visite annuelle', date: '2026-03-01', infoTag: ['Habitation', 'Auto', 'Santé', 'Épargne'] },
    ],
  },
];
