/**
 * Supplies examples of the row with a round checkbox, first as filters, then as funds and an
 * amount. `row` is spread into each set for the space around it. The tooltip would take the place
 * of the amount, so no set has both.
 */
const row = { padding: true };
/**
 * Both states of the tooltip use the same icon, so it doesn't change when the tooltip opens.
 */
const help = { tooltip: true, tooltipText: 'Avances de frais comprises.', iconOne: 'g55-info-circle', iconTwo: 'g55-info-circle' };

export default [
  {
    title: 'Filtres',
    ground: 'sheet',
    props: [
      { ...row, text: 'Remboursements sur votre compte', checked: true },
      { ...row, text: 'Remboursements aux professionnels de santé', ...help },
      { ...row, text: 'Remboursements à un tiers', disabled: true, checked: true },
    ],
  },
  {
    title: 'Fonds et montants',
    ground: 'sheet',
    props: [
      {
        ...row,
        nested: true,
        checked: true,
        text: 'Orvantis Patrimoine Équilibre Responsable',
        subtitle: 'FR0000000000',
        icon: 'g07-pdf-document',
        iconAction: 'Voir la fiche du fonds',
      },
      { ...row, nested: true, text: 'Orvantis Monétaire', subtitle: 'FR0000000001', icon: 'g07-pdf-document', inverseTextSubtitle: true },
      { ...row, text: 'Cotisation annuelle', amount: { value: 1128, currency: 'EUR', locale: 'fr-FR', bold: true } },
    ],
  },
];
