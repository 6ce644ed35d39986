/**
 * Maps three detail types to padded examples, so the card's layouts appear together.
 */
export default [{ title: 'Carte, contrat, sinistre', props: ['', 'policy', 'claim'].map((detailType) => ({ padding: true, detailType })) }];
