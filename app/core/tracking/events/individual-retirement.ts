/*
 * Describes the events of an exceptional payment into a retirement contract, from checking
 * personal information through the amount, allocation, fund choice and summary to the final
 * acknowledgement or error. Blocking situations, such as a missing IBAN, a missing phone number or
 * a reached maximum, have pop-in entries of their own beside the numbered steps. Screen names
 * start with versement_exceptionnel and ids with 'exceptional-deposit.', and the hyphen is one
 * reason the ids must be quoted.
 */
import type { EventTable } from '../tracking-definitions';

/**
 * Three ids give 'afficher_ses_coordonnees'. The ceiling one has its own screen, but the phone and
 * inactive_contract ones share both screen and group, so only the id separates them. {{fundName}}
 * is used for downloading a fund's PDF and for focusing its amount field in step 3, where the
 * group, telecharger or focus_champ, makes the difference. The PDF download in the add-fund window
 * has a separate id and screen. Step 6 has two entries, accepted and failed, and both offer
 * 'revenir_au_contrat'.
 */
export const events: EventTable = {
  versement_exceptionnel_verification_informations: {
    clic: { 'exceptional-deposit.information-verification.yes': 'oui', 'exceptional-deposit.information-verification.no': 'non' },
  },
  versement_exceptionnel_popin_erreur_Iban_manquant: {
    clic: {
      'exceptional-deposit.go-to-online-request': 'mes_demandes_en_ligne',
      'exceptional-deposit.contact-intermediary': 'contacter_mon_intermediaire',
    },
  },
  versement_exceptionnel_popin_erreur_coordonnees_tel_manquantes: {
    clic: {
      'exceptional-deposit.phone.display-contact': 'afficher_ses_coordonnees',
      'exceptional-deposit.inactive_contract.display-contact': 'afficher_ses_coordonnees',
    },
  },
  versement_exceptionnel_popin_erreur_afficher_coordonnees_montant_maximum_atteint: {
    clic: { 'exceptional-deposit.ceiling.display-contact': 'afficher_ses_coordonnees' },
  },
  versement_exceptionnel_etape_1_montant_versement: {
    focus_champ: { 'exceptional-deposit.focus.input-amount-deposit': 'saisissez_le_montant_du_versement' },
    clic: {
      'exceptional-deposit.step1.popin.tax.deduction': 'ouverture_popin_info_deduction_fiscale',
      'exceptional-deposit.step1.tax.deduction.art163': 'deduire_de_mes_revenus_personnels_article_163',
      'exceptional-deposit.step1.tax.deduction.art154': 'deduire_de_mes_revenus_professionels_article_154',
      'exceptional-deposit.step1.tax.deduction.no': 'ne_pas_deduire',
      'exceptional-deposit.step1.nextStep': 'etape_suivante',
    },
  },
  versement_exceptionnel_etape_2_repartition: {
    clic: {
      'exceptional-deposit.step2.repartition.same': 'a_l_identique_de_votre_cotisation_periodique',
      'exceptional-deposit.step2.repartition.new': 'selon_une_nouvelle_repartition',
      'exceptional-deposit.step2.nextStep': 'etape_suivante',
    },
    focus_champ: {
      'exceptional-deposit.focus.input-uc-fund': 'fonds_en_unites_de_compte',
      'exceptional-deposit.focus.input-euro-fund': 'fonds_euros',
    },
  },
  versement_exceptionnel_etape_3_choix_fonds: {
    telecharger: { 'exceptional-deposit.step3.pdf.fund.download': '{{fundName}}' },
    clic: {
      'exceptional-deposit.step3.remove.fund': 'supprimer_un_fonds',
      'exceptional-deposit.step3.add.fund': 'ajouter_un_fonds',
      'exceptional-deposit.step3.nextStep': 'etape-suivante',
      'exceptional-deposit.step3.fund-uc.modal.open': 'ouverture modal info fond uc',
    },
    focus_champ: { 'exceptional-deposit.step3.focus.input-uc-fund': '{{fundName}}' },
  },
  versement_exceptionnel_ajouter_un_fonds: {
    telecharger: { 'exceptional-deposit.modal.add-fund.pdf.fund.download': '{{fundName}}' },
    clic: { 'exceptional-deposit.modal.add-fund.validate': 'valider', 'exceptional-deposit.modal.add-fund.close': 'fermer_popin' },
  },
  versement_exceptionnel_etape_4_recapitulatif: {
    coche: { 'exceptional-deposit.step4.optin1.check': 'optin1', 'exceptional-deposit.step4.optin2.check': 'optin2' },
    clic: { 'exceptional-deposit.step4.nextStep': 'etape-suivante' },
  },
  versement_exceptionnel_etape_6_demande_prise_en_compte: { clic: { 'exceptional-deposit.step6.goToContract': 'revenir_au_contrat' } },
  versement_exceptionnel_etape_6_erreur_survenue: {
    clic: {
      'exceptional-deposit.error.goToContract': 'revenir_au_contrat',
      'exceptional-deposit.error.goToIntermediary': 'contacter_intermediaire',
    },
  },
};
