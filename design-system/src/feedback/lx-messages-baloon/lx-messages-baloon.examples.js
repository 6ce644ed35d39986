/**
 * Shows a chat as the customer sees it. `appAgent` is unset, so messages without `agent` are the
 * user's own and those with it are the other person's. The image is captioned by its
 * `description`, and is the only unread message.
 */
const createdAt = '2026-12-22T10:05:00';
const question = { type: 'message', content: 'Bonjour, ma <b>carte verte</b> est-elle partie ?', createdAt, read: true };
const answer = { type: 'message', agent: true, username: 'Camille', content: 'Oui, hier.', createdAt, read: true, showAvatar: true };

export default [
  {
    title: 'Vue du client',
    ground: 'white',
    props: [
      { showAvatar: true, msg: question },
      { showAvatar: true, msg: answer },
      { showAvatar: true, msg: { ...answer, type: 'file', content: 'carte-verte.pdf', showAvatar: false } },
      {
        showAvatar: true,
        msg: { ...question, type: 'image', thumbnail: 'assets/img/icons/default.jpg', description: 'La voici.', read: false },
      },
    ],
  },
];
