/*
 * Gives the labels for health cover events: the third-party payment card, the reimbursement
 * request and the quotation request. Both requests are split into numbered screens, and the number
 * in the screen name matches the step in the ids, so 'reimbursement.request.step2.' ids sit under
 * the screen ending in docs_2. Each request also has a screen entry without a number, which holds
 * only the buttons of its cancel pop-in. Those pop-in ids carry no step, so they do not tell where
 * the user gave up.
 */
import type { EventTable } from '../tracking-definitions';

/**
 * The digit ending a document id has a meaning only within its own request:
 * 'reimbursement.request.step3.documents.1' gives 'decompte_1ere_mutuelle', while
 * 'quotation.request.step2.documents.1' gives 'devis'. In both, 0 stands for 'autre_document'.
 * Renumbering a document type therefore means changing the matching key here, or its label will
 * describe another document. Adding a document uses two groups: clic_plus_remboursement or
 * clic_plus_devis for the kind of document, and clic_ajout_doc for the source, photo or file.
 * Removing one is an ordinary clic.
 */
export const events: EventTable = {
  ec_complementaire_sante_carte_tiers_payant: {
    clic: {
      'thirdPartyCard.arrow.previous': 'fleche_precedente',
      'thirdPartyCard.arrow.next': 'fleche_suivante',
      'thirdPartyCard.quickActions.sendTPCard': 'envoyer_carte_tiers_payant',
      'thirdPartyCard.quickActions.downloadTPCard': 'telecharger_carte_tiers_payant',
      'thirdPartyCard.quickActions.showTPCardQRCode': 'afficher_qr_code',
    },
  },
  ec_complementaire_sante_transmettre_docs_1: {
    focus_champ: { 'reimbursement.request.step1.focus.email': 'email' },
    clic: {
      'reimbursement.request.step1.recipient': 'choix_beneficiaire',
      'reimbursement.request.step1.nextStep': 'etape_suivante',
      'reimbursement.request.step1.back': 'retour',
      'reimbursement.request.step1.cancel': 'annuler',
    },
  },
  ec_complementaire_sante_transmettre_docs_2: {
    clic: {
      'reimbursement.request.step2.nature': 'choix_nature_prestation',
      'reimbursement.request.step2.nextStep': 'etape_suivante',
      'reimbursement.request.step2.back': 'retour',
      'reimbursement.request.step2.cancel': 'annuler',
    },
    focus_champ: { 'reimbursement.request.step2.comment': 'precision' },
  },
  ec_complementaire_sante_transmettre_docs_3: {
    clic_plus_remboursement: {
      'reimbursement.request.step3.documents.3': 'decompte_ss_ou_regime_obligatoire',
      'reimbursement.request.step3.documents.2': 'facture_avec_mention_acquitee',
      'reimbursement.request.step3.documents.1': 'decompte_1ere_mutuelle',
      'reimbursement.request.step3.documents.0': 'autre_document',
    },
    clic_ajout_doc: { 'reimbursement.request.step3.pick.photo': 'appareil_photo', 'reimbursement.request.step3.pick.file': 'fichiers' },
    clic: {
      'reimbursement.request.step3.document.delete': 'supprimer_fichier',
      'reimbursement.request.step3.send': 'envoyer_ma_demande',
      'reimbursement.request.step3.back': 'retour',
      'reimbursement.request.step3.cancel': 'annuler',
    },
  },
  ec_complementaire_sante_transmettre_docs_4: {
    clic: { 'reimbursement.request.step4.home': 'revenir_accueil', 'reimbursement.request.step4.back': 'retour' },
  },
  ec_complementaire_sante_transmettre_docs: {
    pop_in_abandon_clic: {
      'health.demande-remboursement.cancel.popin.clic.on.close': 'fermer',
      'health.demande-remboursement.cancel.popin.clic.on.confirm': 'confirmer',
    },
  },
  ec_complementaire_sante_demander_devis_1: {
    clic: {
      'quotation.request.step1.back': 'retour',
      'quotation.request.step1.cancel': 'annuler',
      'quotation.request.step1.recipient': 'choix_beneficiaire',
      'quotation.request.step1.nextStep': 'etape_suivante',
    },
    focus_champ: { 'quotation.request.step1.focus.email': 'email' },
  },
  ec_complementaire_sante_demander_devis_2: {
    clic: {
      'quotation.request.step2.back': 'retour',
      'quotation.request.step2.cancel': 'annuler',
      'quotation.request.step2.document.delete': 'supprimer_fichier',
      'quotation.request.step2.send': 'envoyer_ma_demande',
    },
    clic_plus_devis: { 'quotation.request.step2.documents.1': 'devis', 'quotation.request.step2.documents.0': 'autre_document' },
    clic_ajout_doc: { 'quotation.request.step2.pick.photo': 'appareil_photo', 'quotation.request.step2.pick.file': 'fichiers' },
    focus_champ: { 'quotation.request.step2.comment': 'precision' },
  },
  ec_complementaire_sante_demander_devis_3: { clic: { 'quotation.request.step3.home': 'revenir_accueil' } },
  ec_complementaire_sante_demander_devis: {
    pop_in_abandon_clic: {
      'health.demande-devis.cancel.popin.clic.on.close': 'fermer',
      'health.demande-devis.cancel.popin.clic.on.confirm': 'confirmer',
    },
  },
};
