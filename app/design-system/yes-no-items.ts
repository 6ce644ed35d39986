/** Returns the two entries of a yes/no list, with the values that the back end expects: `yesNoItems('oui', 'non')`. */
export const yesNoItems = (yes = 'yes', no = 'no'): { id: number; text: string; value: string }[] => [
  { id: 0, text: 'Oui', value: yes },
  { id: 1, text: 'Non', value: no },
];
