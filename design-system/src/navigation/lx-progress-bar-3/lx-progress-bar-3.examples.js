/**
 * Sample properties for the progress bar, all built from the same four step names.
 */
const names = ['Pour qui ?', 'Nature du remboursement', 'Justificatifs', 'Récapitulatif'];
/**
 * With `active` 2, steps 0 and 1 are completed, step 2 is current and step 3 has no status, which
 * marks it as future.
 */
const steps = (active) => names.map((text, id) => ({ id, text, status: id < active ? 'compiled' : id === active ? 'active' : undefined }));

export default [
  { title: 'Première, deuxième et dernière étape', ground: 'sheet', props: [0, 1, 3].map((active) => ({ steps: steps(active) })) },
  {
    title: 'Sans compte, sans nom',
    ground: 'sheet',
    props: [
      { steps: steps(2), hideCounter: true },
      { steps: steps(2), hideLabel: true },
    ],
  },
];
