/**
 * Builds the entry of a network from its name and picture; `showIcon` is set because entries
 * without it are not drawn.
 */
const network = (name, picture) => ({
  icon: `assets/img/social/${picture}.svg`,
  urlAddress: `https://${name}.example/orvantis`,
  showIcon: true,
});
const socialIcons = [network('x', 'X_logo'), network('youtube', 'youtube_colored'), network('facebook', 'facebook_colored')];

export default [{ title: 'Réseaux sociaux', props: [{ titleComponent: 'Suivre notre actualité', socialIcons }] }];
