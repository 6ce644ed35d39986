/**
 * Shows the two-handled slider from 8:00 to 20:00, quarters 32 to 80.
 */
export default [{ title: 'Heures où vous joindre', ground: 'sheet', props: [{ padding: true, minRange: '8:00', maxRange: '20:00' }] }];
