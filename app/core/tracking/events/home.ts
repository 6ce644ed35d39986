/*
 * Covers the events of the signed-in home page and the pages around it: emergency numbers,
 * contacts, callback requests, help and the list of requests. Entries go from screen to
 * interaction group to event id to label, and on the home page most labels are markers for the
 * item chosen.
 */
import type { EventTable } from '../tracking-definitions';

/**
 * In 'clic_{{product_category}}' the marker is in the group name, so a category of 'auto' would
 * read clic_auto, with {{product_name}} as the label. 'home.requestReimbursement.pets' is a
 * separate flat key, not a child of 'home.requestReimbursement'; it carries {{quick_action_name}}
 * where the other has fixed text.
 */
export const events: EventTable = {
  ec_numeros_urgence: { clic: { 'emergency.call': '{{label}}' } },
  ec_accueil_connecte: {
    clic_acces_direct: { 'home.quickactions': '{{label}}' },
    'clic_{{product_category}}': { 'home.annuity': '{{product_name}}', 'home.contract': '{{product_name}}' },
    clic_contrats: { 'home.requestReimbursement': 'demander_un_remboursement', 'home.requestReimbursement.pets': '{{quick_action_name}}' },
    clic_slider: { 'home.carousel.click': '{{label}}' },
    slide: { 'home.carousel.slide': 'defilement_carrousel' },
    clic_mes_documents_telechargement_doc: { 'home.documents.download': '{{document_name}}' },
    clic: { 'home.fast.tracking.all_demands': 'toutes_les_demandes', 'home.fast.tracking.open.fast': '{{nom_de_la_demande}}' },
    clic_prevoyance_salarie: { 'contracts.prevoyance.employee.home': 'prevoyance_salarie' },
  },
  ec_mes_contacts: {
    clic: {
      'contacts.call': 'bouton_appeler',
      'contacts.callback': 'bouton_etre_appele',
      'contacts.message': 'bouton_email',
    },
  },
  ec_mes_contacts_demande_rappel: {
    focus_champ: {
      'contacts.callback.lastname': 'nom',
      'contacts.callback.firstname': 'prenom',
      'contacts.callback.company': 'raison_sociale',
      'contacts.callback.phone': 'telephone',
      'contacts.callback.availabilityDate': 'creneau',
      'contacts.callback.comments': 'commentaires',
    },
    ouverture_menu_deroulant: { 'contacts.callback.timeSlots': 'plage_horaire' },
    clic: { 'contacts.callback.submit': 'valider', 'contacts.callback.back': 'retour' },
  },
  ec_aide_ec_connecte: { clic: { 'faq.need.help.faq': 'faq', 'faq.need.help.app.problem': 'probleme_application' } },
  ec_aide_non_connecte: {
    clic: { 'faq.connection.problems.search': 'rechercher', 'faq.connection.problems.help.form': 'formulaire_aide' },
  },
  ec_aide_connecte: {
    clic: {
      'faq.help.logged.search': 'rechercher',
      'faq.help.logged.top5': 'top_5',
      'faq.help.logged.categories': 'categories',
    },
  },
  ec_mes_demandes: { clic: { 'demandes.fast.tracking.open': '{{nom_de_la_demande}}' } },
};
