/**
 * Shows a conversation as the agent sees it, now and 24 hours ago (864e5 ms), then as the customer
 * does, where `agentUsername` becomes the title of a "chat".
 */
const user = {
  type: 'chat',
  name: 'Camille',
  surname: 'Moreau',
  avatar: 'assets/img/icons/default.jpg',
  chatDate: new Date(),
  body: 'Merci, c’est bien reçu !',
  numberOfMessagesNotSeen: 2,
  nps: 9,
  level: 'Or',
};

export default [
  {
    title: 'Vues de l’agent, du client',
    ground: 'sheet',
    props: [
      { user, lastMessage: true, level: true },
      { user: { ...user, chatDate: Date.now() - 864e5, numberOfMessagesNotSeen: 0 }, locale: 'fr' },
      { user: { ...user, icon: 'call-circle', agentUsername: 'Votre agent', chatDate: '2026-03-01' }, appAgent: false, lastMessage: true },
    ],
  },
];
