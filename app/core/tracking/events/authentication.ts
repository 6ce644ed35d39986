/*
 * Holds the event labels for signing in and for securing an account: login, biometrics, temporary
 * code change, phone and email collection, app update and one-time codes. Every entry follows the
 * path screen, interaction group, event id, label, and the labels here are all fixed text with no
 * markers to fill. First-login collection and profile editing have separate screens even where the
 * labels match, so 'telephone_mobile' is told apart by its screen and id.
 */
import type { EventTable } from '../tracking-definitions';

/**
 * An id's prefix is no guide to its screen: 'phoneCollect.settings.back' belongs to
 * ec_mon_profil_modif_tel_mobile, while 'phoneCollect.back' belongs to
 * ec_collecte_numero_mobile_1e_connexion. Several ids may share a label on purpose of reading
 * alike in the output: the known.mobile and unknown.mobile ids of ec_securisation both give
 * 'acceder_espace_client' for home, so the label alone cannot say which case occurred. The
 * biometric switch has one id per state, with 'biometric.switch.true' giving 'activer_biometrie'
 * and 'biometric.switch.false' giving 'desactiver_biometrie'. Spellings such as paswordTemp are
 * part of the key and must match exactly.
 */
export const events: EventTable = {
  ec_connexion: {
    clic: {
      'login.firstConnection': 'premiere_connexion',
      'login.connect': 'se_connecter',
      'login.forgotIdentifiant': 'identifiant_oublie',
      'login.forgotPassword': 'mot_de_passe_oublie',
      'login.biometric.connect': 'connexion_biometrique',
      'login.emergency': 'numeros_urgence',
      'login.popin': 'pop_in_ou_trouver_identifiant',
    },
    focus_champ: { 'login.focus.identifiant': 'identifiant', 'login.focus.password': 'mot_de_passe' },
  },
  ec_empreinte_digitale: {
    switch: { 'biometric.switch.true': 'activer_biometrie', 'biometric.switch.false': 'desactiver_biometrie' },
    clic: { 'biometric.validate': 'valider', 'biometric.canceled': 'annuler' },
  },
  ec_changement_code_confidentiel_temporaire: {
    focus_champ: {
      'passwordChanging.focus.paswordTemp': 'code_confidentiel_temporaire',
      'passwordChanging.focus.newPassword': 'nouveau_code_confidentiel',
    },
    clic: {
      'passwordChanging.numPadPaswordTemp': 'clavier_code_confidentiel_temporaire',
      'passwordChanging.numPadNewPasword': 'clavier_nouveau_code_confidentiel',
      'passwordChanging.validate': 'valider',
      'passwordChanging.back': 'retour',
    },
  },
  ec_mon_profil_modif_code_confidentiel: {
    clic: { 'password.update.validate': 'valider', 'password.update.expired.modal': 'pop_in_code_confidentiel_expire' },
  },
  ec_collecte_numero_mobile_1e_connexion: {
    focus_champ: { 'phoneCollect.focus.phone': 'telephone_mobile', 'phoneCollect.focus.confirmPhone': 'confirmation_telephone_mobile' },
    coche: { 'phoneCollect.check.acceptReceivePhone': 'accepter_offres_commerciales' },
    clic: { 'phoneCollect.nextStep': 'etape_suivante', 'phoneCollect.back': 'retour' },
  },
  ec_mon_profil_modif_tel_mobile: {
    focus_champ: { 'phone.settings.focus.phone': 'telephone_mobile', 'phone.settings.focus.confirmPhone': 'confirmation_telephone_mobile' },
    coche: { 'phone.settings.check.acceptReceivePhone': 'accepter_offres_commerciales' },
    clic: {
      'phone.settings.nextStep': 'etape_suivante',
      'phoneCollect.settings.back': 'retour',
      'settings.mobile.section.edit.popup': 'afficher_ses_coordonnees',
    },
  },
  ec_mon_profil_modif_email: {
    focus_champ: {
      'emailCollect.focus.email': 'email',
      'emailCollect.focus.confirmEmail': 'confirmation_email',
      'email.update.focus': 'confirmation_email',
    },
    coche: { 'emailCollect.check.acceptReceiveEmail': 'accepter_offres_commerciales' },
    clic: {
      'emailCollect.nextStep': 'etape_suivante',
      'emailCollect.back': 'retour',
      'email.update.validate': 'valider',
    },
  },
  ec_update: { clic: { 'update-app.update': 'mettre_a_jour' } },
  ec_securisation: {
    clic: {
      'strong.authentication.onboarding.known.mobile.contact': 'contacter_interlocuteur_habituel',
      'strong.authentication.onboarding.unknown.mobile.contact': 'contacter_interlocuteur_habituel',
      'strong.authentication.onboarding.known.mobile.home': 'acceder_espace_client',
      'strong.authentication.onboarding.unknown.mobile.home': 'acceder_espace_client',
    },
  },
  ec_otp_envoi_code: {
    clic: {
      'strong.auth.otp.request.contact.link': 'contacter_interlocuteur_habituel',
      'strong.auth.otp.request.submit.button': 'envoyer_code',
    },
  },
  ec_otp_saisie_code: {
    focus_champ: { 'strong.auth.otp.confirmation.code.focus': 'code_temporaire' },
    clic: { 'strong.auth.otp.confirmation.code.resent': 'renvoyer_code', 'strong.auth.otp.confirmation.submit.button': 'valider' },
    sticky_box: { 'strong.auth.otp.code.error': 'code_temporaire_invalide' },
  },
};
