/**
 * Shows the same four product tabs twice: with labels and a counter, then copied with icon and
 * divider alone, so the large icons have neither text nor counter.
 */
const tabs = [
  { iconName: 'products/g12-phone.svg', labelName: 'Assistance', divider: true },
  { iconName: 'f03-report-damage.svg', labelName: 'Sinistres', notificationCounter: { on: true, counter: 3 } },
  { iconName: 'f24-find-agent.svg', labelName: 'Professionnels de santé', divider: true },
  { iconName: 'f15-my-documents.svg', labelName: 'Documents' },
];

export default [
  {
    title: 'Avec et sans textes',
    props: [{ iconsTab: tabs }, { iconsTab: tabs.map(({ iconName, divider }) => ({ iconName, divider })), bigIcon: true }],
  },
];
