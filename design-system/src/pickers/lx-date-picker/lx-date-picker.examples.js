/**
 * Shows the date picker in French on 16 December 2026 in three views.
 */
const french = {
  locale: 'fr',
  isMondayFirst: true,
  dailyText: 'Jour',
  weeklyText: 'Semaine',
  monthlyText: 'Mois',
  preSelectedDate: '16/12/2026',
};

export default [
  {
    title: 'Un jour, une semaine, un mois ouvert',
    props: [
      french,
      { ...french, preSelectedViewType: 2, moreOptionCalendar: true },
      {
        ...french,
        preSelectedViewType: 3,
        isFixedHeight: false,
        // The handle can be clicked only once the component has rendered its shadow content, hence
        // the wait.
        after: (element) => element.componentOnReady().then(() => element.shadowRoot.querySelector('.handle').click()),
      },
    ],
  },
];
