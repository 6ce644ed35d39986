// The pages of the showcase with their elements. `lx-app` opens each `page` at its `address`; the search looks for the names of elements,
// and for the `title` and the `words` of pages.
const tags = (names) =>
  names
    .trim()
    .split(/\s+/)
    .map((name) => `lx-${name}`);

/**
 * Names go into `tags` without their prefix, separated by any white space: 'divider badge' becomes
 * ['lx-divider', 'lx-badge'], while 'lx-badge' would become 'lx-lx-badge'. `address` and `page`
 * are set separately, as one can't be derived from the other: 'forms' goes with 'form-page', but
 * 'notifications-extra' with 'notification-ext-page'. Each address occurs once, so that it
 * identifies one page. An entry without `words`, such as 'buttons', offers the search just its
 * title and element names. `fillPage` in element-page.js takes a list of tags like `elements` and
 * loads them together, so a single tag whose docs or examples can't be loaded makes the whole call
 * fail.
 */
export const pages = [
  {
    address: 'buttons',
    page: 'buttons-page',
    title: 'Boutons et liens',
    elements: tags(
      'primary-button link-with-icon icon-text icon-text-2 loyalty-button emergency-button emergency-button-swipe sliding-button contract-actions contract-actions-2',
    ),
  },
  {
    address: 'inputs',
    page: 'inputs-page',
    title: 'Champs',
    words: 'saisie, texte, mot de passe, code, fichier, pièce jointe, liste déroulante, formulaire',
    elements: tags('input input-password otp-input textarea free-text input-field-dropdown upload-file'),
  },
  {
    address: 'checkboxes',
    page: 'checkbox-page',
    title: 'Choix',
    words: 'case à cocher, bouton radio, liste, question, réponse',
    elements: tags(
      'radio-buttons-list circular-radio-button checkbox-list circular-checkbox circular-checkbox-list checkbox-rectangular-error-handling chips future-card size-variant',
    ),
  },
  {
    address: 'forms',
    page: 'form-page',
    title: 'Curseurs et réglages',
    words: 'glisser, montant, slider',
    elements: tags('slider slider-range slider-range-2 slider-range-buttons sliding-range stepped-slider'),
  },
  {
    address: 'pickers',
    page: 'picker-page',
    title: 'Dates et heures',
    words: 'calendrier, jour, mois, année, période, rendez-vous',
    elements: tags(
      'input-date calendar-picker calendar-type calendar-type-hour date date-picker day-picker fixed-range-picker hour-picker time',
    ),
  },
  {
    address: 'search-filtering',
    page: 'search-filtering-page',
    title: 'Recherche et filtres',
    words: 'tri, loupe, étiquette',
    elements: tags('search-bar search-bar-filter-modal filter sorter tag'),
  },
  {
    address: 'headers',
    page: 'headers-page',
    title: 'En-têtes',
    words: 'barre du haut, navigation, menu, titre',
    elements: tags(
      'navigation-header hero-header hero-header-3 hero-header-customer customer-header quick-action-bar subheader-actions title-switch',
    ),
  },
  {
    address: 'toolbar',
    page: 'toolbar-page',
    title: 'Onglets, fil et cadres',
    words: 'carrousel, fenêtre modale, pied de page, réseaux sociaux',
    elements: tags(
      'toolbar breadcrumbs horizontal-tab-menu horizontal-product-tabs product-tab responsive modal swiper swiper-picker footer web-social-profiles',
    ),
  },
  {
    address: 'bottom-bars',
    page: 'bottom-bars-page',
    title: 'Barres du bas et menus',
    words: 'navigation',
    elements: tags('bottom-bar bottom-navigation-bar more-menu-modal smart-menu'),
  },
  {
    address: 'agent-hub',
    page: 'agent-hub-page',
    title: 'Conseiller',
    words: 'agent, agence, contact, téléphone',
    elements: tags('agent agent-menu-modal call-card contact-card fab-button fab-button-2'),
  },
  {
    address: 'steps',
    page: 'steps-page',
    title: 'Étapes et suivis',
    words: 'avancement, progression, chronologie',
    elements: tags(
      'claim-stepper claim-stepper-with-accordion progressive-activation step-wizard step-wizard-2 summary-steps vertical-flow',
    ),
  },
  {
    address: 'cards',
    page: 'cards-page',
    title: 'Cartes de contrats et de demandes',
    elements: tags(
      'contract-card-first-level contract-card-second-level claim-recap ticket to-do-card event-card selectable-card mini-selectable-card card-swiper multiple-card interactive-card editable-field-card card-percentage recap-dashboard estimate-quote negotiation-recap',
    ),
  },
  {
    address: 'cards-2',
    page: 'cards-2-page',
    title: 'Cartes d’offres et d’articles',
    words: 'bannière, publicité, conseil',
    elements: tags(
      'article-card-big article-card-small banner banner-campaign dialog-card fact-card grey-card homescreen-card intro-card multiple-text-with-illustration need-assessment needs-solution-card note-card offer-card offer-card-container offer-card-with-action offer-card-with-rewards-and-points onboarding-card pulsaria-card recommendation-card rewards-card suggestion-card tip-information',
    ),
  },
  {
    address: 'list-items',
    page: 'list-items-page',
    title: 'Lignes',
    words: 'liste, rangée, tableau',
    elements: tags(
      'list-item-1 list-item-2 list-item-3 list-item-4 list-item-5 list-item-6 list-item-7 list-item-8 list-item-9 list-item-10 list-item-11 list-item-top list-item-grey-title-1 list-item-black-title-1 list-item-black-title-2 list-item-red-title',
    ),
  },
  {
    address: 'list-items-2',
    page: 'list-items-2-page',
    title: 'Lignes à plusieurs colonnes ou gestes',
    words: 'liste, rangée, tableau, chronologie',
    elements: tags(
      'list-item-address list-item-contract-detail list-item-counter-text list-item-multiple-lines list-item-multiple-subtitles list-item-red-title-swipe list-item-small-numbered list-item-timeline static-items sliding add-event appointment-flow appointment-flow-item',
    ),
  },
  {
    address: 'messages',
    page: 'messages-page',
    title: 'Événements et tâches',
    words: 'notification',
    elements: tags('event-message event-message-swipe task-message task-message-swipe'),
  },
  {
    address: 'chat-components',
    page: 'chat-components-page',
    title: 'Conversation',
    words: 'chat, message, bulle, commentaire',
    elements: tags('messages-baloon input-footer preview-link user user-comment'),
  },
  {
    address: 'profile-components',
    page: 'profile-components-page',
    title: 'Profil',
    words: 'avatar, photo',
    elements: tags('profile circular-profile'),
  },
  {
    address: 'notifications',
    page: 'notification-page',
    title: 'Messages et résultats',
    words: 'alerte, erreur, succès, avertissement, confirmation',
    elements: tags('notifications-box sticky-box state-result warning'),
  },
  {
    address: 'notifications-extra',
    page: 'notification-ext-page',
    title: 'Rappels et durées',
    words: 'notification, info-bulle, aide, compte à rebours',
    elements: tags('contextual-notification timer timer-card tooltip'),
  },
  {
    address: 'dividers',
    page: 'dividers-page',
    title: 'Traits, pastilles et icônes',
    words: 'séparateur, badge',
    elements: tags('divider badge status-badge ionicon'),
  },
  { address: 'loaders', page: 'loaders-page', title: 'Attente', words: 'chargement', elements: tags('loader loader-2') },
  {
    address: 'skeleton-loader',
    page: 'skeleton-loader-page',
    title: 'Formes en attente',
    words: 'chargement, squelette',
    elements: tags('skeleton-loader avatar-skeleton badge-skeleton label-skeleton quick-action-skeleton selectable-card-skeleton'),
  },
  {
    address: 'graphs',
    page: 'graphs-page',
    title: 'Graphiques et progressions',
    words: 'courbe, camembert, diagramme, pourcentage',
    elements: tags(
      'area-graph card-comparison completion-bar distribution-bar-graph doughnut-graph funnel-graph graph-bar half-pie-chart legend legend-sector-graph linear-graph linear-graph-2 multi-linear-graph multiple-bar-graph performance-progress-bar performance-progress-bar-2 progress-bar progress-bar-2 progress-bar-3 progress-bar-4 sector-graph semicircle-chart summary-details',
    ),
  },
  {
    address: 'maps',
    page: 'map-page',
    title: 'Cartes et horaires',
    words: 'plan, adresse, itinéraire, ouverture',
    elements: tags(
      'map-detail marker marker-popover trip-map location-panel nearby-medical-facilities day-table opening-hours-per-day opening-hours-table',
    ),
  },
  {
    address: 'vehicle-damage',
    page: 'vehicle-damage-page',
    title: 'Dommages du véhicule',
    words: 'voiture, auto',
    elements: tags('car-damage'),
  },
];
