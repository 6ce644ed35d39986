/**
 * Shows the footer with all its content, then without logo, pictures and left links. Both examples
 * build on `full`, whose label lists match the picture lists by index, so "A" is announced as
 * "Réseau A".
 */
const icon = (name) => `assets/img/icons/${name}.svg`;
/**
 * Draws a letter in a circle as a data URL; the encoding keeps the quotes and angle brackets of
 * the markup from breaking the URL.
 */
const sign = (letter) =>
  `data:image/svg+xml,${encodeURIComponent(`<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 32 32" font-family="sans-serif" font-size="18" fill="white"><text x="16" y="22" text-anchor="middle">${letter}</text><circle cx="16" cy="16" r="15" fill="none" stroke="white"/></svg>`)}`;
const full = {
  logoImage: 'assets/img/Orvantis_logo_Horizontal_white.svg',
  operationalLink: ['Nos agences', 'Urgences', 'Nous rejoindre'],
  footerLink: ['Questions fréquentes', 'Faire une demande en ligne', 'Résilier un contrat'],
  linksArea: ['Mentions légales', 'Données personnelles', 'Accessibilité', 'Cookies'],
  companyInfo: '© Orvantis 2026',
  rightIcon: icon('chevron-right-circle-white'),
  socialText: 'Suivre notre actualité',
  socialIcons: ['A', 'B', 'C'].map(sign),
  socialActions: ['Réseau A', 'Réseau B', 'Réseau C'],
  appText: 'Télécharger nos applications',
  appIcons: ['assets/img/app-store-badge.svg', 'assets/img/google-play-badge.svg'],
  appActions: ['App Store', 'Google Play'],
};

/**
 * Empty picture lists drop only the pictures: the titles above them still show.
 */
export default [
  { title: 'Complet', ground: 'wide', props: [full] },
  { title: 'Sans logo ni images', ground: 'wide', props: [{ ...full, logoImage: '', socialIcons: [], appIcons: [], operationalLink: [] }] },
];
