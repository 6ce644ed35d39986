/**
 * Supplies sample property sets for the list heading, one variant for each object in `props`. The
 * tooltip settings are spread into the contract variant; both icon names are equal there, so that
 * icon looks the same open or closed.
 */
const help = {
  tooltipActive: true,
  tooltipText: 'Les informations de votre contrat à ce jour.',
  iconOne: 'g55-info-circle',
  iconTwo: 'g55-info-circle',
};

export default [
  {
    title: 'Titres de liste',
    props: [
      { title: 'Mes demandes' },
      { padding: true, title: 'Informations contrat', ...help },
      { padding: true, title: 'Nala', badgeActive: true, badgetitle: 'Active' },
      {
        padding: true,
        title: 'Mes documents',
        subtitle: 'Les documents des douze derniers mois',
        iconActive: true,
        icon: 'f40-light-bulb',
      },
      { padding: true, title: 'Toutes les personnes couvertes par le contrat et leurs garanties à la date du jour' },
      { padding: true, small: true, title: 'Quelle est votre situation professionnelle ?', leftSecondaryText: '*' },
    ],
  },
];
