/** The library's own few words, most of them for screen readers. All other texts come from the page. */
const french = {
  back: 'Retour',
  beaconActive: 'Beacon Active',
  beaconInactive: 'Beacon Inactive',
  brandHome: 'Orvantis, accueil',
  charactersLeft: '{{count}} caractères restants',
  chart: 'Graphique',
  clear: 'Effacer',
  close: 'Fermer',
  code: 'Code à usage unique',
  codeFromMessage: 'Code reçu par SMS',
  digit: 'Chiffre {{index}} sur {{count}}',
  firstPage: 'Première page',
  filters: 'Filtres',
  help: 'Aide',
  hidePassword: 'Masquer le mot de passe',
  lastPage: 'Dernière page',
  leave: 'Quitter',
  less: 'Diminuer',
  loading: 'Chargement en cours',
  menu: 'Menu',
  microphone: 'Dicter',
  more: 'Augmenter',
  next: 'Suivant',
  nextDay: 'Jour suivant',
  nextMonth: 'Mois suivant',
  nextYear: 'Année suivante',
  notifications: 'Notifications',
  page: 'Page {{index}}',
  pageOf: '{{index}} sur {{slidesLength}}',
  pickDate: 'Choisir dans le calendrier',
  pickHour: 'Choisir une heure',
  position: 'Ma position',
  previous: 'Précédent',
  previousDay: 'Jour précédent',
  previousMonth: 'Mois précédent',
  previousYear: 'Année précédente',
  profile: 'Mon profil',
  progress: 'Avancement',
  read: 'Lu',
  refresh: 'Actualiser',
  remove: 'Retirer',
  route: 'Itinéraire',
  ruleBroken: 'À respecter :',
  ruleKept: 'Respecté :',
  search: 'Rechercher',
  sections: 'Rubriques',
  share: 'Partager',
  showPassword: 'Afficher le mot de passe',
  tabs: 'Onglets',
  unread: 'Non lu',
  value: 'Valeur',
};

declare global {
  /** A page in another language or of another brand sets this before it loads the elements. */
  var lxWords: Partial<typeof french> | undefined;
}

export const words = { ...french, ...globalThis.lxWords };

/** A word with values in the places of their names: "Page {{index}}". */
export const fill = (word: string, values: Record<string, unknown>): string =>
  word.replace(/{{(\w+)}}/g, (_, name: string) => String(values[name] ?? ''));
