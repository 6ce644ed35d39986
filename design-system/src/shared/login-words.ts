/** The texts of the elements that are loaded with the login page. */
const french = {
  back: 'Retour',
  brandHome: 'Orvantis, accueil',
  close: 'Fermer',
  leave: 'Quitter',
  loading: 'Chargement en cours',
  menu: 'Menu',
  notifications: 'Notifications',
  profile: 'Mon profil',
  search: 'Rechercher',
  sections: 'Rubriques',
};

declare global {
  /** Texts for another language or brand, which the page sets before it loads the elements. */
  var lxWords: Partial<Record<string, string>> | undefined;
}

export const loginWords = { ...french, ...(globalThis.lxWords as Partial<typeof french>) };
