/**
 * Provides the sample property sets with which the search bar is shown, grouped by titled
 * sections. Each object in `props` stands for one bar, and `bar` holds the properties that they
 * share. It is spread first, so a sample can override it. The first section varies the field and
 * its suggestions, and the second fills the filter panel with a dropdown, preferences and both
 * kinds of option groups.
 */
const bar = { padding: true, iconLeftActive: true };
/**
 * Names and codes alternate in one flat list. Each string is a suggestion of its own, so typing a
 * code finds the code and not the name before it.
 */
const funds = [
  'Orvantis Monétaire',
  'FR0000000001',
  'Orvantis Patrimoine Équilibre',
  'FR0000000002',
  'Orvantis Actions Europe',
  'FR0000000003',
];

/**
 * Ids start at 0 again in each group, as they only number the options within it.
 */
export default [
  {
    title: 'Recherches',
    ground: 'white',
    props: [
      { ...bar, text: 'Posez votre question' },
      { ...bar, text: 'Rechercher par nom ou code ISIN', productsName: funds },
      { ...bar, text: 'Ville, agence', ngModelVar: 'Lyon' },
      { ...bar, label: 'Son assureur', text: 'Nom', ngModelVar: 'Machin', error: 'Veuillez choisir un assureur dans la liste' },
      { ...bar, text: 'Rechercher un lieu', micIsActive: true, micActive: 'lx-i-mic', micInactive: 'lx-i-mic-outline' },
      {
        ...bar,
        text: 'Compagnie',
        areResultscategorized: true,
        categorizedProductsName: [
          { categoryName: 'Mutuelles', results: ['Mutuelle du Midi', 'Mutuelle des Alpes'] },
          { categoryName: 'Assureurs', results: ['Assurances du Midi'] },
        ],
      },
    ],
  },
  {
    title: 'Avec des filtres',
    ground: 'white',
    props: [
      {
        ...bar,
        text: 'Rechercher un document',
        tagInput: true,
        iconRightActive: true,
        filterNumbered: true,
        itemListTag: [{ tag: 'Avis d’échéance' }],
        filterText: 'Filtrer les documents',
        applyButton: 'Appliquer',
        resetButton: 'Effacer les filtres',
        textPreference: 'Mes préférences',
        filterPreferences: [{ text: 'Non lus' }, { text: 'À signer' }],
        dropdownList: [
          {
            dropdownLabel: 'Contrat',
            dropdownPlaceholder: 'Tous les contrats',
            dropDown: [{ titleUp: 'Auto' }, { titleUp: 'Habitation' }],
          },
        ],
        filters: [
          {
            name: 'Type',
            checkbox: true,
            type: [
              { id: 0, text: 'Attestation' },
              { id: 1, text: 'Facture' },
              { id: 2, text: 'Relevé' },
            ],
          },
          {
            name: 'Période',
            checkbox: false,
            type: [
              { id: 0, text: 'Cette année' },
              { id: 1, text: 'Toutes les années' },
            ],
          },
        ],
      },
    ],
  },
];
