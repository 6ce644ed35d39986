/*
 * Maps the event ids of the account access journeys (activation, forgotten identifier, forgotten
 * password, automatic activation) to the French labels recorded for them. The table is read from
 * the outside in: a screen name, then an interaction group such as clic, focus_champ or
 * code_erreur, then the event id, whose value is the label. Journeys repeat the same groups and
 * labels, so a label like 'retour' means something only together with the screen above it. The
 * code is pure data with no functions, and the type import is erased on compilation, so loading it
 * pulls in nothing at run time.
 */
import type { EventTable } from '../tracking-definitions';

/**
 * Each id is one flat key: the dots do not nest, and a changed letter makes a different key.
 * Prefixes do not settle the screen: 'activation.terms.submit.ACTIVATION' and
 * 'activation.terms.submit.CREATION_AUTO' both give 'valider', but the first sits under
 * ec_activation_conditions_utilisation and the second under
 * ec_activation_automatique_conditions_utilisation. Cancelling gives 'abandonner' in the
 * activation and forgotten-credential journeys but 'quitter' in the automatic one. The code_erreur
 * entries hold the marker {{label}} instead of fixed text. Keep one block per group in a screen,
 * since a repeated key in an object literal cannot keep both values.
 */
export const events: EventTable = {
  ec_activation_identification: {
    clic_bouton_radio: { 'activation.identification.particulier': 'particulier', 'activation.identification.entreprise': 'entreprise' },
    focus_champ: {
      'activation.identification.focus.last.name': 'nom_famille',
      'activation.identification.focus.first.name': 'prenom',
      'activation.identification.focus.social.reason': 'raison_sociale',
      'activation.identification.focus.contract.number': 'no_contrat_adherent',
    },
    clic: {
      'activation.identification.find.identifiant': 'pop_in_ou_trouver_no_contrat_adherent',
      'activation.identification.next.step': 'etape_suivante',
      'activation.identification.clic.on.return': 'retour',
      'activation.identification.clic.on.cancel': 'abandonner',
    },
    code_erreur: { 'activation.identification.error': '{{label}}' },
    pop_in_trouver_numero_ouverture_menu_deroulant: {
      'activation.identification.helper.popin.clic.on.list': 'numero_document_orvantis',
      'activation.identification.helper.popin.clic.on.ctp': 'Carte Tiers Payant',
      'activation.identification.helper.popin.clic.on.dp': 'Dispositions Particulières',
    },
    pop_in_abandon_clic: {
      'activation.identification.cancel.popin.clic.on.close': 'fermer',
      'activation.identification.cancel.popin.clic.on.confirm': 'confirmer',
    },
  },
  ec_activation_identifiant: {
    clic_bouton_radio: {
      'activation.sending.channel.id.mobile': 'envoi_sms',
      'activation.sending.channel.id.email': 'envoi_email',
      'activation.sending.channel.id.courrier': 'envoi_courrier',
    },
    clic: {
      'activation.sending.channel.id.wrong.data': 'pop_in_donnees_contact_pas_a_jour',
      'activation.sending.channel.id.next.step': 'etape_suivante',
      'activation.identifiant.clic.on.return': 'retour',
      'activation.identifiant.clic.on.cancel': 'abandonner',
    },
    pop_in_abandon_clic: {
      'activation.identifiant.cancel.popin.clic.on.close': 'fermer',
      'activation.identifiant.cancel.popin.clic.on.confirm': 'confirmer',
    },
    pop_in_donnees_contact_clic: {
      'activation.identifiant.wrong.contact.data.popin.clic.on.close': 'fermer',
      'activation.identifiant.wrong.contact.data.popin.clic.back.to.home': 'revenir_accueil',
    },
  },
  ec_activation_mot_de_passe: {
    clic: {
      'activation.mot-de-passe.clic.on.return': 'retour',
      'activation.mot-de-passe.clic.on.cancel': 'abandonner',
      'activation.eye.first.pass.input': 'oeil_1er_champ',
      'activation.password.next.step': 'etape_suivante',
    },
    pop_in_abandon_clic: {
      'activation.mot-de-passe.cancel.popin.clic.on.close': 'fermer',
      'activation.mot-de-passe.cancel.popin.clic.on.confirm': 'confirmer',
    },
    focus_champ: { 'activation.focus.password': '1er_champ' },
  },
  ec_activation_conditions_utilisation: {
    clic: {
      'activation.conditions-utilisation.clic.on.return': 'retour',
      'activation.conditions-utilisation.clic.on.cancel': 'abandonner',
      'activation.scrolling.arrow.terms': 'fleche_defilement',
      'activation.terms.submit.ACTIVATION': 'valider',
    },
    pop_in_abandon_clic: {
      'activation.conditions-utilisation.cancel.popin.clic.on.close': 'fermer',
      'activation.conditions-utilisation.cancel.popin.clic.on.confirm': 'confirmer',
    },
    code_erreur: { 'activation.conditions-utilisation.error': '{{label}}' },
  },
  ec_identifiant_oublie_identification: {
    clic: {
      'lost_id.identification.clic.on.return': 'retour',
      'lost_id.identification.clic.on.cancel': 'abandonner',
      'lost_id.identification.find.identifiant': 'pop_in_ou_trouver_no_contrat_adherent',
      'lost_id.identification.next.step': 'etape_suivante',
    },
    pop_in_abandon_clic: {
      'lost_id.identification.cancel.popin.clic.on.close': 'fermer',
      'lost_id.identification.cancel.popin.clic.on.confirm': 'confirmer',
    },
    clic_bouton_radio: { 'lost_id.identification.particulier': 'particulier', 'lost_id.identification.entreprise': 'entreprise' },
    focus_champ: {
      'lost_id.identification.focus.last.name': 'nom_famille',
      'lost_id.identification.focus.first.name': 'prenom',
      'lost_id.identification.focus.social.reason': 'raison_sociale',
      'lost_id.identification.focus.contract.number': 'no_contrat_adherent',
    },
    code_erreur: { 'lost_id.identification.error': '{{label}}' },
    pop_in_trouver_numero_ouverture_menu_deroulant: {
      'lost_id.identification.helper.popin.clic.on.list': 'numero_document_orvantis',
      'lost_id.identification.helper.popin.clic.on.ctp': 'Carte Tiers Payant',
      'lost_id.identification.helper.popin.clic.on.dp': 'Dispositions Particulières',
    },
  },
  ec_identifiant_oublie_identifiant: {
    clic: {
      'lost_id.identifiant.clic.on.return': 'retour',
      'lost_id.identifiant.clic.on.cancel': 'abandonner',
      'lost_id.sending.channel.id.wrong.data': 'pop_in_donnees_contact_pas_a_jour',
      'lost_id.sending.channel.id.next.step': 'etape_suivante',
    },
    pop_in_abandon_clic: {
      'lost_id.identifiant.cancel.popin.clic.on.close': 'fermer',
      'lost_id.identifiant.cancel.popin.clic.on.confirm': 'confirmer',
    },
    pop_in_donnees_contact_clic: {
      'lost_id.identifiant.wrong.contact.data.popin.clic.on.close': 'fermer',
      'lost_id.identifiant.wrong.contact.data.popin.clic.back.to.home': 'revenir_accueil',
    },
    clic_bouton_radio: {
      'lost_id.sending.channel.id.mobile': 'envoi_sms',
      'lost_id.sending.channel.id.email': 'envoi_email',
      'lost_id.sending.channel.id.courrier': 'envoi_courrier',
    },
  },
  ec_mot_de_passe_oublie_identification: {
    clic: {
      'lost_pwd.identification.clic.on.return': 'retour',
      'lost_pwd.identification.clic.on.cancel': 'abandonner',
      'lost_pwd.identification.find.identifiant': 'pop_in_ou_trouver_identifiant',
      'lost_pwd.identification.next.step': 'etape_suivante',
    },
    pop_in_abandon_clic: {
      'lost_pwd.identification.cancel.popin.clic.on.close': 'fermer',
      'lost_pwd.identification.cancel.popin.clic.on.confirm': 'confirmer',
    },
    focus_champ: { 'lost_pwd.identification.focus.identifiant': 'identifiant' },
    pop_in_trouver_numero_ouverture_menu_deroulant: { 'lost_pwd.identification.helper.popin.clic.on.list': 'numero_document_orvantis' },
    code_erreur: { 'lost_pwd.identification.error': '{{label}}' },
  },
  ec_mot_de_passe_oublie_mot_de_passe: {
    clic: {
      'lost_pwd.mot-de-passe.clic.on.return': 'retour',
      'lost_pwd.mot-de-passe.clic.on.cancel': 'abandonner',
      'lost_pwd.sending.channel.id.wrong.data': 'pop_in_donnees_contact_pas_a_jour',
      'lost_pwd.sending.channel.id.next.step': 'etape_suivante',
    },
    pop_in_abandon_clic: {
      'lost_pwd.mot-de-passe.cancel.popin.clic.on.close': 'fermer',
      'lost_pwd.mot-de-passe.cancel.popin.clic.on.confirm': 'confirmer',
    },
    pop_in_donnees_contact_clic: {
      'lost_pwd.mot-de-passe.wrong.contact.data.popin.clic.on.close': 'fermer',
      'lost_pwd.mot-de-passe.wrong.contact.data.popin.clic.back.to.home': 'revenir_accueil',
    },
    clic_bouton_radio: {
      'lost_pwd.sending.channel.id.mobile': 'envoi_sms',
      'lost_pwd.sending.channel.id.email': 'envoi_email',
      'lost_pwd.sending.channel.id.courrier': 'envoi_courrier',
    },
  },
  ec_activation_automatique_identification: {
    focus_champ: { 'creation_auto.identification.focus.identifiant': 'votre_email' },
    pop_in_abandon_clic: {
      'creation_auto.identification.cancel.popin.clic.on.close': 'fermer',
      'creation_auto.identification.cancel.popin.clic.on.confirm': 'confirmer',
    },
    clic: {
      'creation_auto.identification.next.step': 'etape_suivante',
      'creation_auto.identification.clic.on.return': 'retour',
      'creation_auto.identification.clic.on.cancel': 'quitter',
    },
    code_erreur: { 'creation_auto.identification.error': '{{label}}' },
  },
  ec_activation_automatique_identification_email_non_reconnu: {
    clic: { 'creation_auto.identification.sticky.error': 'sticky_box_email_non_reconnu' },
  },
  ec_activation_automatique_conditions_utilisation: {
    clic: {
      'activation.terms.submit.CREATION_AUTO': 'valider',
      'creation_auto.conditions-d-utilisation.clic.on.return': 'retour',
      'creation_auto.conditions-d-utilisation.clic.on.cancel': 'quitter',
    },
    pop_in_abandon_clic: {
      'creation_auto.conditions-d-utilisation.cancel.popin.clic.on.close': 'fermer',
      'creation_auto.conditions-d-utilisation.cancel.popin.clic.on.confirm': 'confirmer',
    },
  },
  ec_activation_automatique_mot_de_passe: {
    clic: {
      'creation_auto.mot-de-passe.clic.on.return': 'retour',
      'creation_auto.mot-de-passe.clic.on.cancel': 'quitter',
      'activation.password.submit.next': 'etape_suivante',
    },
    pop_in_abandon_clic: {
      'creation_auto.mot-de-passe.cancel.popin.clic.on.close': 'fermer',
      'creation_auto.mot-de-passe.cancel.popin.clic.on.confirm': 'confirmer',
    },
  },
  ec_activation_automatique_confirmation: {
    clic: {
      'creation_auto.confirmation.clic.on.return': 'retour',
      'creation_auto.confirmation.clic.on.cancel': 'quitter',
      'creation_auto.confirmation.back.home': 'se_connecter',
    },
    pop_in_abandon_clic: {
      'creation_auto.confirmation.cancel.popin.clic.on.close': 'fermer',
      'creation_auto.confirmation.cancel.popin.clic.on.confirm': 'confirmer',
    },
  },
  ec_activation_confirmation: { clic: { 'activation.confirmation.back.home': 'revenir_accueil' } },
  ec_identifiant_oublie_confirmation: { clic: { 'lost_id.confirmation.back.home': 'revenir_accueil' } },
  ec_mot_de_passe_oublie_confirmation: { clic: { 'lost_pwd.confirmation.back.home': 'revenir_accueil' } },
};
