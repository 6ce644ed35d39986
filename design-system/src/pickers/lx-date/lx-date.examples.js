/**
 * Defines the sample calendars in French, grouped as a single date, a period and the list of
 * years. The two shared property sets are spread into each sample, which then adds or overrides
 * its own.
 */
const french = { locale: 'fr', isMondayFirst: true, confirmButton: 'Valider', cancelButton: 'Annuler' };
const period = { ...french, twoDate: true, startLabel: 'Du', endLabel: 'Au', placeholderFormat: 'jj/mm/aaaa', hideCalendarButtons: true };

export default [
  {
    title: 'Une date',
    props: [
      french,
      { ...french, setDateSelected: '12/06/2024', minDate: '05/06/2024', maxDate: '20/06/2024', dateDisable: ['14/06/2024'] },
    ],
  },
  {
    title: 'Une période',
    props: [period, { ...period, setDateSelected: '05/03/2024', startDate: '05/03/2024', endDate: '19/03/2024' }],
  },
  {
    title: 'Les années',
    props: [{ ...french, setDateSelected: '05/03/2024', automaticScrollToCurrentYear: true, after: openYears }],
  },
];

/**
 * Waits for the component to load, because the month button that opens the years doesn't exist
 * before.
 */
async function openYears(calendar) {
  await calendar.componentOnReady();
  calendar.shadowRoot.querySelector('.month').click();
}
