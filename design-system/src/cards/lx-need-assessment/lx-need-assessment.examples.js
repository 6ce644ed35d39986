/**
 * Property sets for lx-need-assessment: one with a risk at every level, one with long texts, an
 * empty gauge and no link. Labels are matched to risks by position, so both lists need the same
 * order and length.
 */
const levels = ['Faible', 'Moyen', 'Élevé', 'Très élevé'];
/**
 * Levels start at 1, hence `at + 1`: 'Vol' at index 0 gets level 1, 'Faible' and one lit bar;
 * index 3 gets level 4 and four.
 */
const needs = {
  padding: true,
  leftTopImg: 'assets/img/icons/a74-house-red.svg',
  topText: 'Vos besoins',
  mainText: 'Habitation',
  subText: 'D’après vos réponses du 14/12/2026',
  riskArray: ['Vol', 'Incendie', 'Dégât des eaux', 'Catastrophe naturelle'].map((riskMainText, at) => ({
    riskMainText,
    riskLevel: at + 1,
    riskDescriptionText: levels[at],
  })),
  textLink: 'Voir nos conseils',
  iconLink: 'ios-arrow-dropright',
};

/**
 * Level 0 matches no entry in the component's list, so no bar is lit. The link is hidden only if
 * its text and icon are both empty.
 */
export default [
  { title: 'Les quatre niveaux', props: [needs] },
  {
    title: 'Textes longs, sans niveau ni lien',
    props: [
      {
        ...needs,
        mainText: 'Résidence principale et résidences secondaires',
        riskArray: [
          {
            riskMainText: 'Dommages causés à vos voisins par un dégât des eaux ou un incendie parti de chez vous',
            riskLevel: 0,
            riskDescriptionText: 'À évaluer avec votre agent lors de votre prochain rendez-vous',
          },
        ],
        textLink: '',
        iconLink: '',
      },
    ],
  },
];
