/**
 * Three French samples of the half-hour picker: a whole day, a limited range, and no day.
 */
const french = { locale: 'fr', confirmButton: 'Valider', cancelButton: 'Annuler' };

/**
 * In the second sample, 10:45 selects 10:30, and 09:30 is disabled on the day shown.
 */
export default [
  {
    title: 'Un jour entier, une plage avec une heure exclue, sans jour',
    props: [
      french,
      {
        ...french,
        minHour: '08:15',
        maxHour: '18:45',
        setDateSelected: '12/05/2023',
        setTimeSelected: '10:45',
        setCustomCurrentTime: '09:10',
        hourDisabled: ['09:30 12/05/2023'],
      },
      { ...french, minHour: '08:00', maxHour: '12:00', isDateHidden: true, hideCalendarButtons: true },
    ],
  },
];
