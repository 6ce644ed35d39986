/**
 * Sample ranking: the second row is highlighted, and the third replaces the default unit `PTS`, so
 * its score reads `640 points`.
 */
const place = { padding: true, name: 'Camille M.', rankingNumber: 1, agentScore: 1250, picture: 'b02-health-insurance' };

export default [
  {
    title: 'Un classement',
    ground: 'sheet',
    props: [
      { ...place, iconTwo: 'full-star' },
      { ...place, rankingNumber: 2, name: 'Vous', agentScore: 980, isHighlighted: true },
      { ...place, rankingNumber: 3, name: 'Jean P.', agentScore: 640, agentScoreUnit: 'points' },
    ],
  },
];
