/**
 * Shows the menu with two, three and five tabs, as more than three can become a strip to swipe.
 * `tabsOf` numbers the tabs from 0 and selects the first, so `tab.id === 1` puts the dot on the
 * second tab, which isn't selected.
 */
const tabsOf = (...labels) => labels.map((label, id) => ({ id, label, active: id === 0 }));
const many = ['Contrat', 'Garanties', 'Remboursements', 'Documents', 'Bénéficiaires'];
const column = { style: { width: '30rem' } };

export default [
  { title: 'Côte à côte', props: [{ tabs: tabsOf('Contrat', 'Garanties', 'Documents') }, { tabs: tabsOf('Contrat', 'Documents') }] },
  { title: 'À faire glisser', props: [{ tabs: tabsOf(...many) }] },
  {
    title: 'Avec un point, avec une icône',
    props: [
      { tabs: tabsOf('Contrat', 'Documents').map((tab) => ({ ...tab, notification: tab.id === 1 })) },
      {
        tabs: tabsOf('Contrat', 'Documents').map((tab) => ({ ...tab, icon: 'assets/img/icons/f36-policy-documents.svg' })),
        isleftIconPresent: true,
      },
    ],
  },
  { title: 'Dans une colonne', props: [{ ...column, tabs: tabsOf(...many) }] },
];
