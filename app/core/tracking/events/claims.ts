/*
 * Describes the events of the claims area, from the claims list and history to the steps of
 * declaring a claim, including the car glass-breakage style screens named auto_bdg. Entries run
 * from screen to interaction group to event id to label, but here the double-brace markers appear
 * in screen names as well as in labels. A marker names a value that the table itself does not
 * hold, such as {{product_family}} or {{radio_label}}. Fixed and marked screen names stand side by
 * side, so the event id is the most precise way to tell entries apart.
 */
import type { EventTable } from '../tracking-definitions';

/**
 * Marked screen names can overlap fixed ones: with page_title equal to 'recap',
 * 'ec_declaration_sinistre_{{page_title}}' would read ec_declaration_sinistre_recap, which is also
 * a key of its own with different ids. The marker names differ between keys ({{family}},
 * {{familyType}}, {{event}}, {{page}}), so a value supplied under one name does not fit another.
 * Ids starting with 'claim.' and 'claims.' are distinct, and the 'claim.declaration.auto.exit.'
 * ids are spread over four screens. In ec_mes_sinistres both list clicks carry {{product_family}};
 * the group, clic_en_cours or clic_clos, is what separates open claims from closed ones.
 */
export const events: EventTable = {
  ec_mes_sinistres: {
    clic: { 'claims.declare': 'declarer_un_sinistre', 'claims.detail.understand.claims': '{{PDF}}' },
    clic_en_cours: { 'claims.claim.active': '{{product_family}}' },
    clic_clos: { 'claims.claim.close': '{{product_family}}' },
  },
  ec_mes_sinistres_declarer: { clic: { 'claims.declare.intermediaries': 'appeler_mon_intermediaire' } },
  'ec_declaration_sinistre_{{page_title}}': {
    clic: {
      'claims.declare.contracts.contract': '{{product_name}}',
      'claims.declare.events.event': '{{event_name}}',
      'claims.declare.next': 'continuer',
    },
    focus_champ: { 'claims.declare.focus': '{{input_label}}' },
    clic_bouton_radio: { 'claims.declare.click.radio': '{{radio_label}}' },
    clic_coche: { 'claims.declare.click.checkbox': '{{checkbox_label}}' },
  },
  ec_declaration_sinistre_sortie_declaration: { clic: { 'claims.declare.exit': 'quitter' } },
  ec_declaration_sinistre_fin_declaration: { clic: { 'claims.declare.end': 'quitter' } },
  'ec_declaration_sinistre_{{family}}_confirmation': { clic: { 'claim.declare.end.piec': 'PIEC_lien_lisez_notre_article' } },
  ec_declaration_sinistre: { clic: { 'claims.declare.family.click': '{{protuct_name}}' } },
  ec_mes_sinistres_historique_reduit: { clic: { 'claims.summary.intermediaries': 'lien_page_intermédiaire' } },
  ec_mes_sinistres_historique: { clic: { 'claims.detail.intermediaries': 'lien_page_intermédiaire' } },
  'ec_declaration_sinistre_{{familyType}}_duree_doc_necessaires': {
    clic: {
      'claims.duration-and-docs-needed.back': 'retour',
      'claims.duration-and-docs-needed.cancel': 'annuler',
      'claims.duration-and-docs-needed.only-duration-next': 'continuer_duree',
      'claims.duration-and-docs-needed.duration-and-docs-next': 'continuer_duree_docs',
    },
  },
  ec_declaration_sinistre_confirmez_vos_informations: {
    focus_champ: {
      'infos.focus.lastname': 'lastname',
      'infos.focus.firstname': 'firstname',
      'infos.focus.address': 'address',
      'infos.focus.email': 'email',
      'infos.focus.phone': 'phone',
      'infos.focus.holidayDate': 'holidayDate',
    },
    clic_coche: { 'infos.click.checkbox': '{{checkbox_label}}' },
    clic: {
      'infos.next': 'continuer',
      'infos.click.toggleQuality': 'toggle quality',
      'infos.click.quality': 'choix_qualite',
    },
  },
  ec_declaration_sinistre_auto_bdg_carte_verte: {
    clic: {
      'greencard.next': 'continuer',
      'claim.declaration.auto.greenCard.back': 'retour',
      'claim.declaration.auto.greenCard.cancel': 'annuler',
    },
  },
  ec_declaration_sinistre_auto_bdg_carte_reparation: {
    clic: {
      'claim.declaration.auto.repair.close': 'fermer',
      'claim.declaration.auto.repair.back': 'retour',
      'claim.declaration.auto.repair.cancel': 'annuler',
      'claim.declaration.auto.repair.assistance': 'telephone_assistance',
      'claim.declaration.auto.repair.contact': 'votre_interlocuteur_habituel',
    },
    clic_bouton_radio: { 'claim.declaration.auto.repair.radio': '{{radio_label}}' },
  },
  ec_declaration_sinistre_auto_bdg_contact_indemnisation: {
    clic: {
      'claim.declaration.auto.contact.back': 'retour',
      'claim.declaration.auto.contact.cancel': 'annuler',
      'claim.declaration.auto.contact.phone': 'telephone_intermediaire',
      'claim.declaration.auto.contact.email': 'email_intermediaire',
    },
  },
  ec_declaration_sinistre_recap: {
    clic: {
      'claim.declaration.auto.recap.back': 'retour',
      'claim.declaration.auto.recap.cancel': 'annuler',
      'claim.declaration.auto.recap.end': 'finaliser_ma_declaration',
    },
  },
  'ec_declaration_sinistre_{{event}}_{{page}}': {
    clic: { 'claim.declaration.auto.exit.back': 'retour', 'claim.declaration.auto.exit.cancel': 'annuler' },
  },
  ec_declaration_sinistre_longue_vue_sortie_rs_non_migre: {
    clic: { 'claim.declaration.auto.exit.phone': 'numero_telephone', 'claim.declaration.auto.exit.close': 'fermer' },
  },
  ec_declaration_sinistre_longue_vue_sortie_declaration: { clic: { 'claim.declaration.auto.exit.contact': 'afficher_le_contact' } },
  'ec_declaration_sinistre_{{family}}_longue_vue_sortie_declaration': {
    clic: { 'claim.declaration.auto.exit.piec': 'PIEC_lien_lisez_notre_article' },
  },
};
