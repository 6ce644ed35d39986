/**
 * Shows the half-hour picker with French month names in four states. In the third, the clock
 * stands at 01:30, `minHour` rules out 00:00 and 00:30, and 02:00 is excluded by name.
 */
const monthNames = 'Janvier Février Mars Avril Mai Juin Juillet Août Septembre Octobre Novembre Décembre'.split(' ');

export default [
  {
    title: 'Maintenant, une heure choisie, des heures exclues, sans jour',
    props: [
      { monthNames },
      { monthNames, setDateSelected: '05/03/2024', setTimeSelected: '01:30' },
      {
        monthNames,
        setTimeSelected: '02:30',
        setCustomCurrentHour: 1,
        setCustomCurrentMinute: 30,
        minHour: '01:00',
        hourDisabled: ['02:00'],
      },
      { monthNames, setTimeSelected: '00:30', isDateHidden: true },
    ],
  },
];
