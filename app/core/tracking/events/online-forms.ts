/*
 * Gives the labels for clicks on the online request and contract cancellation screens, grouped by
 * an outer name and, below it, by an action.
 */
import type { EventTable } from '../tracking-definitions';

/**
 * Double braces mark a part that varies by event. In `clic_{{familyProduct}}` the action name
 * itself varies, not just the label, so both depend on values from outside this table.
 */
export const events: EventTable = {
  ec_demande_en_ligne: {
    clic: {
      'fast.form.chooseForm': '{{form_name}}',
      'fast.form.sendForm': 'envoyer_la_demande',
      'fast.form.continue': 'continuer',
      'fast.form.returnToHome': 'revenir_accueil',
      'fast.form.returnToContract': 'revenir_au_contrat',
    },
  },
  ec_resilier_contrat: {
    clic: { 'cancel.contract.back': 'retour' },
    'clic_{{familyProduct}}': { 'cancel.contract.family.product.click': '{{formId}}' },
  },
  ec_resilier_contrat_step_2: {
    clic: {
      'recapitulatif.cancel.contract.confirm': 'confirmer_et_envoyer_la_demande',
      'recapitulatif.cancel.contract.modifier': 'modifier_la_demande',
      'recapitulatif.cancel.contract.retour': 'retour',
      'recapitulatif.cancel.contract.quitter': 'quitter',
    },
  },
  ec_resilier_contrat_step_2_popin: {
    clic: { 'recapitulatif.popin.cancel.contract.confirm': 'confirmer', 'recapitulatif.popin.cancel.contract.croix': 'croix' },
  },
};
