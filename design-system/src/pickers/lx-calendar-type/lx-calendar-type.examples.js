/**
 * Shows the month calendar in French with today, with a chosen day, and with limits from 5 to 20
 * June 2024 that leave out the 14th.
 */
const french = {
  isMondayFirst: true,
  monthNames: 'Janvier Février Mars Avril Mai Juin Juillet Août Septembre Octobre Novembre Décembre'.split(' '),
  daysNames: [...'LMMJVSD'],
};

export default [
  {
    title: 'Aujourd’hui, un jour choisi, des jours exclus',
    props: [
      french,
      { ...french, setDateSelected: '05/03/2024' },
      { ...french, setDateSelected: '12/06/2024', minDate: '05/06/2024', maxDate: '20/06/2024', dateDisable: ['14/06/2024'] },
    ],
  },
];
