/*
 * Labels the actions on the certificate request screens, one screen per kind of certificate. Every
 * screen has a single clic group with the same three outcomes: send, cancel and close. The labels
 * are identical throughout, so only the screen and the event id show which certificate was
 * involved.
 */
import type { EventTable } from '../tracking-definitions';

/**
 * Cancel gives 'annuler' and close gives 'croix', which keeps the two ways of leaving separate.
 * The id segment is not derived from the screen name: 'gav' goes with garantie_accidents_vie and
 * 'salle_fete' with salle_des_fetes, so a new certificate needs both spellings written out.
 */
export const events: EventTable = {
  ec_demande_attestation_rc_vie_privee: {
    clic: {
      'contract.documents.rpa.attestation_RC.send': 'envoyer_la_demande',
      'contract.documents.rpa.attestation_RC.cancel': 'annuler',
      'contract.documents.rpa.attestation_RC.close': 'croix',
    },
  },
  ec_demande_attestation_teletravail: {
    clic: {
      'contract.documents.rpa.teletravail.send': 'envoyer_la_demande',
      'contract.documents.rpa.teletravail.cancel': 'annuler',
      'contract.documents.rpa.teletravail.close': 'croix',
    },
  },
  ec_demande_attestation_assistance_maternelle: {
    clic: {
      'contract.documents.rpa.assistance_maternelle.send': 'envoyer_la_demande',
      'contract.documents.rpa.assistance_maternelle.cancel': 'annuler',
      'contract.documents.rpa.assistance_maternelle.close': 'croix',
    },
  },
  ec_demande_attestation_voyage_et_villegiature: {
    clic: {
      'contract.documents.rpa.voyage_villegiature.send': 'envoyer_la_demande',
      'contract.documents.rpa.voyage_villegiature.cancel': 'annuler',
      'contract.documents.rpa.voyage_villegiature.close': 'croix',
    },
  },
  ec_demande_attestation_salle_des_fetes: {
    clic: {
      'contract.documents.rpa.salle_fete.send': 'envoyer_la_demande',
      'contract.documents.rpa.salle_fete.cancel': 'annuler',
      'contract.documents.rpa.salle_fete.close': 'croix',
    },
  },
  ec_demande_attestation_garantie_accidents_vie: {
    clic: {
      'contract.documents.rpa.gav.send': 'envoyer_la_demande',
      'contract.documents.rpa.gav.cancel': 'annuler',
      'contract.documents.rpa.gav.close': 'croix',
    },
  },
};
