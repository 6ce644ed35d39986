/*
 * Holds the labels for what a visitor does on the profile screens: opening accordions, changing
 * personal data, flipping switches and replacing an IBAN. Each event key leads to one label, below
 * an outer name for the screen and a middle name for the action. The middle name is just text: for
 * events sent by the directives, the DOM event they listen to is fixed in the directive class, so
 * renaming `clic_toggle` here doesn't change what triggers it. The IBAN change spans four groups,
 * whose keys carry `step1` to `step4` in the order of its routes in `pages.ts`.
 */
import type { EventTable } from '../tracking-definitions';

/**
 * Switches have one key per resulting state, ending in `.true` or `.false`, so the template has to
 * choose the key by the value: `settings.biometrics.switch.true` gives `activer_biometrie`. In the
 * four IBAN steps, `modal.confirm` means that the visitor confirms giving up
 * (`confirmer_annulation`), and `modal.cancel` that they carry on (`abandonner_annulation`). Keys
 * with `address.update` are split over two groups: `tab.other` is in the first and `tab.france` in
 * the second. Among the contact preferences, `mail` stands for post (`Courrier`) and `email` for
 * `Email`.
 */
export const events: EventTable = {
  ec_mon_profil_modif_tel_fixe: {
    focus_champ: {
      'phoneCollect.landline.focus.phone': 'telephone_fixe',
      'phoneCollect.landline.focus.confirmPhone': 'confirmation_telephone_fixe',
    },
    clic: { 'phoneCollect.landline.nextStep': 'etape_suivante', 'phoneCollect.landline.back': 'retour' },
  },
  ec_mon_profil: {
    clic_accordeon: {
      'settings.customer-data.personal.accordeon': 'mes_donnees_personnelles',
      'settings.customer-data.professional.accordeon': 'mes_donnees_professionnelles',
      'settings.credentials.accordeon': 'mes_identifiants',
      'settings.settings.accordeon': 'reglages_application',
      'settings.contact.information.accordeon': 'mes_coordonnees',
      'settings.dematerialization.accordeon': 'mes_documents_en_ligne',
      'settings.bank.details.accordeon': 'mes_coordonnees_bancaires',
    },
    clic: {
      'settings.customer-data.personal.marital.status.update': 'modifier_situation_maritale',
      'settings.customer-data.personal.children.count.update': 'modifier_nombre_enfants',
      'settings.customer-data.personal.housing.quality.update': 'modifier_qualite_occupant',
      'settings.customer-data.personal.profession.update': 'modifier_profession',
      'settings.customer-data.personal.homeIncome.update': 'modifier_revenus_foyer',
      'settings.customer-data.personal.address.update': 'modifier_adresse',
      'settings.customer-data.personal.landline.update': 'modifier_telephone_fixe',
      'settings.customer-data.personal.mobile.update': 'modifier_telephone_mobile',
      'settings.customer-data.personal.email.update': 'modifier_email',
      'settings.customer-data.personal.channel.update': 'modifier_preferences_contact',
      'settings.customer-data.personal.canvassing.update': 'modifier_preferences_demarchage',
      'settings.update.password': 'modifier_code_confidentiel',
      'settings.bank.details.edit': 'modifier_rib',
      'settings.mobile.section.edit': 'modifier_numero_mobile',
      'settings.account.delete': 'supprimer_mon_compte',
    },
    switch: { 'settings.biometrics.switch.true': 'activer_biometrie', 'settings.biometrics.switch.false': 'desactiver_biometrie' },
    clic_toggle: {
      'settings.iard-demat.switch': 'dematerialisation_iard',
      'settings.iard-demat.switch.true': 'activer_dematerialisation_iard',
      'settings.iard-demat.switch.false': 'desactiver_dematerialisation_iard',
      'settings.health-demat.switch.true': 'activer_dematerialisation_sante',
      'settings.health-demat.switch.false': 'desactiver_dematerialisation_sante',
      'settings.prev-ret-annuity-demat.switch.true': 'activer_dematerialisation_prevoyance_retraite_rente',
      'settings.prev-ret-annuity-demat.switch.false': 'desactiver_dematerialisation_prevoyance_retraite_rente',
      'settings.saving-demat.switch.true': 'activer_dematerialisation_epargne',
      'settings.saving-demat.switch.false': 'desactiver_dematerialisation_epargne',
    },
  },
  ec_mon_profil_preferences_contact: {
    coche: {
      'settings.update.contact.preference.email': 'Email',
      'settings.update.contact.preference.sms': 'SMS',
      'settings.update.contact.preference.phone': 'Téléphone',
      'settings.update.contact.preference.mail': 'Courrier',
      'settings.update.canvassing.velsam': 'velsam',
      'settings.update.canvassing.velnor': 'velnor',
      'settings.update.canvassing.tavrel': 'tavrel',
    },
    clic: {
      'settings.update.contact.canvassing.preferences.submit': 'valider',
      'settings.update.contact.canvassing.preferences.back': 'retour',
    },
  },
  ec_mon_profil_modif_nombre_enfants: {
    focus_champ: { 'children.count.update.focus': 'nombre_enfants' },
    clic: { 'children.count.update.validate': 'valider', 'children.count.update.back': 'retour' },
  },
  ec_mon_profil_modif_adresse: {
    focus_champ: {
      'address.update.focus': 'adresse',
      'address.update.identity.complement.focus': 'complement_identite',
      'address.update.ligne3.focus': 'residence_batiment_immeuble',
      'address.update.ligne5.focus': 'lieu_dit',
    },
    clic: {
      'address.update.contact.us': 'contacter_mon_intermediaire',
      'address.update.validate': 'valider',
      'address.update.back': 'retour',
      'address.update.dropdown.link': 'adresse_hors_liste',
      'address.update.tab.other': 'onglet_autres_pays',
    },
  },
  ec_mon_profil_modif_adresse_autre_pays: {
    clic: {
      'address.update.check.confirm': 'verification_confirmation_saisie',
      'address.update.check.cancel': 'verification_modification_saisie',
      'address.update.tab.france': 'onglet_france',
      'address.update.other.contact': 'contacter_mon_intermediaire',
    },
  },
  ec_mon_profil_modif_coordonnees_bancaires_saisie_iban: {
    clic: {
      'iban.update.button.submit': 'valider',
      'iban.update.fast.france': 'demandes_en_ligne_compte_france',
      'iban.update.contact.france': 'contacter_interlocuteur_habituel_compte_france',
      'iban.update.fast.international': 'demandes_en_ligne_compte_etranger',
      'iban.update.contact.international': 'contacter_interlocuteur_habituel_compte_etranger',
      'iban.request.step1.back': 'retour',
      'iban.request.step1.cancel': 'lien_annuler',
      'iban.request.step1.modal.confirm': 'confirmer_annulation',
      'iban.request.step1.modal.cancel': 'abandonner_annulation',
    },
    sticky_box: { 'iban.update.sticky.error': 'iban_invalide' },
  },
  ec_mon_profil_modif_coordonnees_bancaires_choix_contrats: {
    coche: { 'iban.contracts.checkbox.select': 'choix_contrat' },
    clic: {
      'iban.contracts.submit.button': 'valider',
      'iban.request.step2.back': 'retour',
      'iban.request.step2.cancel': 'lien_annuler',
      'iban.request.step2.modal.confirm': 'confirmer_annulation',
      'iban.request.step2.modal.cancel': 'abandonner_annulation',
    },
  },
  ec_mon_contrat_modif_iban_non_eligible: { clic: { 'iban.contract.no.eligibility.update.iban': 'mes_demandes_en_ligne' } },
  ec_mon_profil_modif_iban_non_eligible: { clic: { 'iban.profile.no.eligibility.update.iban': 'mes_demandes_en_ligne' } },
  ec_mon_profil_mobile_non_connu: { clic: { 'iban.unknown.mobile.popup': 'afficher_ses_coordonnees' } },
  ec_mon_profil_modif_coordonnees_bancaires_envoi_code: {
    clic: {
      'iban.request.step3.back': 'retour',
      'iban.request.step3.cancel': 'lien_annuler',
      'iban.request.step3.modal.confirm': 'confirmer_annulation',
      'iban.request.step3.modal.cancel': 'abandonner_annulation',
    },
  },
  ec_mon_profil_modif_coordonnees_bancaires_saisie_code: {
    clic: {
      'iban.request.step4.back': 'retour',
      'iban.request.step4.cancel': 'lien_annuler',
      'iban.request.step4.modal.confirm': 'confirmer_annulation',
      'iban.request.step4.modal.cancel': 'abandonner_annulation',
    },
  },
};
