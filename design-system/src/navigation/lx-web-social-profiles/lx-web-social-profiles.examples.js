const networks = ['linkedin', 'x', 'youtube', 'facebook'];
const socialIcons = networks.map((name) => ({
  icon: 'assets/img/icons/call-circle.svg',
  urlAddress: `https://${name}.example/orvantis`,
  showIcon: true,
}));

export default [{ title: 'Réseaux sociaux', props: [{ titleComponent: 'Suivre notre actualité', socialIcons }] }];
