/*
 * Lists the labels for clicks, ticks and field focus on the service screens, as plain data without
 * logic. The outer name sets the group, the middle name gives the kind of action, and the
 * innermost pair ties an event key to its label. Short labels such as `email` and
 * `lancement_video` recur in several groups, so a label identifies its source only together with
 * the outer name. The key holds that context itself: `services.white-card-individual.video` and
 * `services.white-card-company.video` both give `lancement_video`, under two different outer
 * names.
 */
import type { EventTable } from '../tracking-definitions';

/**
 * Look entries up by their key, since its wording can differ from the group's: the keys of
 * `ec_services_jovira` begin with `services.found_it`. The directives take keys as plain strings,
 * so a spelling changed here but not in a template causes no compile error. The two
 * teleconsultation groups hold the same eight labels under different keys, while the carte blanche
 * groups differ: `lien_j_accede_au_service` exists for `affilie` alone. In the pulsaria
 * presentation, `activated.mail` and `inactivated.mail` both give `email`, so that label doesn't
 * tell the two states apart.
 */
export const events: EventTable = {
  ec_mes_services: { clic: { 'services.service': '{{service_name}}' } },
  ec_services_protection_numerique: {
    clic: {
      'services.cyber.prevention.scan.button': 'j_active_mon_scan_technique',
      'services.cyber.prevention.tel.link': 'numero_telephone_bloc_services_assistances_en_cas_d_incident',
      'services.cyber.prevention.video.inquest': 'video_presentation_inquest',
      'services.cyber.prevention.scan.form': 'activer_scan_formulaire_en_ligne',
      'services.cyber.prevention.video.scan': 'video_presentation_scan',
      'services.cyber.prevention.email': 'email_services_de_prevention',
      'services.cyber.prevention.tel': 'numero_telephone_services_de_prevention',
      'services.cyber.prevention.phishing.file.pdf': 'telechargement_fiche_presentation_faux_phishing',
      'services.cyber.prevention.mooc.link': 'lien_footer_mooc_de_l_anssi',
      'services.cyber.prevention.policy.link': 'lien_footer_politique_securite',
      'services.cyber.prevention.files.link': 'lien_footer_fiches_pratiques',
    },
  },
  ec_services_teleconsultation_affilie: {
    clic: {
      'services.teleconsultation-individual.phone': 'numero_telephone',
      'services.teleconsultation-individual.quelvia.button': 'j_accede_quelvia',
      'services.teleconsultation-individual.quelvia.link': 'lien_j_accede_quelvia',
      'services.teleconsultation-individual.video': 'lancement_video',
      'services.teleconsultation-individual.presentation.pdf': 'pdf_fiche_presentation',
      'services.teleconsultation-individual.second.quotation.pdf': 'pdf_fiche_fiche-second-avis-medical',
      'services.teleconsultation-individual.hospitalisation.pdf': 'pdf_fiche_parcours-hospitalisation',
      'services.teleconsultation-individual.email': 'email',
    },
  },
  ec_services_teleconsultation_entreprise: {
    clic: {
      'services.teleconsultation-company.phone': 'numero_telephone',
      'services.teleconsultation-company.quelvia.button': 'j_accede_quelvia',
      'services.teleconsultation-company.quelvia.link': 'lien_j_accede_quelvia',
      'services.teleconsultation-company.video': 'lancement_video',
      'services.teleconsultation-company.presentation.pdf': 'pdf_fiche_presentation',
      'services.teleconsultation-company.second.quotation.pdf': 'pdf_fiche_fiche-second-avis-medical',
      'services.teleconsultation-company.hospitalisation.pdf': 'pdf_fiche_parcours-hospitalisation',
      'services.teleconsultation-company.email': 'email',
    },
  },
  ec_services_carte_blanche_affilie: {
    clic: {
      'services.white-card-individual.service.button': 'j_accede_au_service',
      'services.white-card-individual.service.link': 'lien_j_accede_au_service',
      'services.white-card-individual.video': 'lancement_video',
      'services.white-card-individual.presentation.pdf.audioprothese': 'pdf_fiche_audioprothese',
      'services.white-card-individual.presentation.pdf.optical': 'pdf_fiche_optique',
      'services.white-card-individual.presentation.pdf.dental': 'pdf_fiche_dentaire',
      'services.white-card-individual.email': 'email',
    },
  },
  ec_services_carte_blanche_entreprise: {
    clic: {
      'services.white-card-company.service.button': 'j_accede_au_service',
      'services.white-card-company.video': 'lancement_video',
      'services.white-card-company.presentation.pdf.audioprothese': 'pdf_fiche_audioprothese',
      'services.white-card-company.presentation.pdf.optical': 'pdf_fiche_optique',
      'services.white-card-company.presentation.pdf.dental': 'pdf_fiche_dentaire',
      'services.white-card-company.email': 'email',
    },
  },
  ec_services_pulsaria_presentation_affilies: {
    clic: {
      'services.pulsaria.presentation.activated.appDownload.android': 'google_play',
      'services.pulsaria.presentation.activated.appDownload.ios': 'app_store',
      'services.pulsaria.presentation.activated.appDownload.website': 'lien_espace_adherent',
      'services.pulsaria.presentation.activated.news': 'lien_blog',
      'services.pulsaria.presentation.activated.mail': 'email',
      'services.pulsaria.presentation.activated.phone': 'numero_telephone',
      'services.pulsaria.presentation.activated.pulsariaCancellation': 'desactiver_programme',
      'services.pulsaria.presentation.inactivated.activationButton': 'activer_programme',
      'services.pulsaria.presentation.inactivated.presentation.findOutMore': 'en_savoir_plus',
      'services.pulsaria.presentation.inactivated.mail': 'email',
      'services.pulsaria.presentation.inactivated.video': 'lancement_video',
      'services.pulsaria.presentation.termsOfService': 'conditions_generales_utilisation',
      'services.pulsaria.presentation.legalNotice': 'mentions_legales',
    },
  },
  ec_services_pulsaria_desactivation_1_ere_pop_in: {
    clic: {
      'services.pulsaria.deactivation.mail': 'email',
      'services.pulsaria.deactivation.checkbox': 'coche_confirmation',
      'services.pulsaria.deactivation.activationButton': 'desactiver_programme',
    },
  },
  ec_services_pulsaria_desactivation_2_eme_pop_in: {
    coche: { 'services.pulsaria.deactivation.reason': '{{label}}' },
    focus_champ: { 'services.pulsaria.deactivation.extraText': 'precision' },
    clic: { 'services.pulsaria.deactivation.send': 'envoyer' },
  },
  ec_services_jovira: {
    clic: {
      'services.found_it.jovira.button': 'CTA_j_accede_jovira',
      'services.found_it.presntation.phone': 'numero_telephone_bloc_services_presentation',
      'services.found_it.contact.phone': 'numero_telephone_bloc_contact',
      'services.found_it.link': 'lien_j_accede_jovira_bloc_présentation',
      'services.found_it.mail.contact': 'lien_contactez_nous_bloc_contact',
    },
  },
};
