/**
 * Shows a comment with its date, picture and link to reply, then the same comment with another
 * text and a quote above it.
 */
const comment = {
  padding: true,
  userName: 'Camille Moreau',
  userComment: 'Le remboursement est arrivé en deux jours, merci.',
  commentDate: '2026-12-01T10:30:00',
  commentDateActive: true,
  languageDate: 'fr',
  dateFormat: 'DD MMM HH:mm',
  profileIconActive: true,
  profileIcon: 'assets/img/icons/default.jpg',
  reply: 'Répondre',
};

/**
 * The quote's picture needs `replyActive` as well as `replyIconActive`, as it is drawn inside the
 * quote.
 */
export default [
  {
    title: 'Un avis, une réponse',
    ground: 'sheet',
    props: [
      comment,
      {
        ...comment,
        userComment: 'Pareil pour moi.',
        replyActive: true,
        replyComment: 'Le remboursement est arrivé en deux jours',
        replyIconActive: true,
        replyIcon: 'assets/img/icons/default.jpg',
      },
    ],
  },
];
