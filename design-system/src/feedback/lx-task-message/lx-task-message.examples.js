/**
 * Example props for the pictures a row can have: initials, a photo and the dot of an unread
 * notification. They share the texts and time of `task`, of which "14:30" is shown.
 */
const task = {
  padding: true,
  text: 'Rappeler Camille Moreau',
  subtext: 'Au sujet de son contrat auto',
  showDateLabel: true,
  dateLabel: '2026-12-22T14:30:00',
};
const taskTypeArray = [
  { typeText: 'Urgent', color: 'red' },
  { typeText: 'Auto', color: 'blue' },
];

export default [
  {
    title: 'Initiales, photo, notification',
    ground: 'sheet',
    props: [
      { ...task, showInitials: true, initials: 'CM', avatarBgColor: 'red', taskTypeArray },
      { ...task, showImage: true, profileImg: 'assets/img/icons/default.jpg' },
      { ...task, isNotification: true, isUnread: true, profileImg: 'assets/img/icons/circle-orange.svg' },
    ],
  },
];
