/**
 * These sample props show the date field in its main states: empty, filled, with an error,
 * disabled, as a period, as a time, on a red ground and with the calendar open. The shared objects
 * are spread into each sample, so a prop written after the spread replaces the shared one. One
 * sample also carries a function that opens its calendar.
 */
const french = {
  locale: 'fr',
  isMondayFirst: true,
  hideCalendarButtons: true,
  datePlaceholders: { day: 'jj', month: 'mm', year: 'aaaa', hour: 'hh', minute: 'mm' },
  rightIcon: 'g15-appointment-red',
};
const date = { ...french, label: 'Date du sinistre', leftSecondaryText: '*' };
const period = { ...french, label: 'Période', isRangeDate: true, startLabel: 'Du', endLabel: 'Au', placeholder: 'jj/mm/aaaa' };
const error = { formHasError: true, validatorsErrors: ['La date doit être passée.'] };

export default [
  {
    title: 'Une date',
    props: [
      { ...date, instructionText: 'Le jour où vous avez constaté les dégâts.' },
      { ...date, inputValue: '05/03/2024' },
      { ...date, inputValue: '05/03/2034', ...error },
      { ...date, inputValue: '05/03/2024', disabled: true },
    ],
  },
  { title: 'Une période', props: [period, { ...period, inputValue: '05/03/2024', secondDateValue: '19/03/2024' }] },
  {
    title: 'Une heure',
    props: [{ ...french, label: 'Heure du sinistre', calendarType: 'hour', inputValue: '14:30', rightIcon: 'g73-clock' }],
  },
  { title: 'Sur un fond rouge', ground: 'red', props: [{ ...date, isBackground: true, inputValue: '05/03/2024', ...error }] },
  { title: 'Le calendrier ouvert', props: [{ ...period, inputValue: '05/03/2024', after: open, style: { 'margin-bottom': '42rem' } }] },
];

async function open(field) {
  await field.componentOnReady();
  // The calendar takes the focus, and the page would scroll to it.
  const top = scrollY;
  // Registered before the click, because opening the calendar is what moves the focus. The frame's
  // delay lets the browser scroll first, and `once` leaves later focus changes alone.
  field.addEventListener('focusin', () => requestAnimationFrame(() => scrollTo(0, top)), { once: true });
  field.shadowRoot.querySelector('.icon').click();
}
