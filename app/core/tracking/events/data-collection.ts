/*
 * Lists the events of the regulatory data collection form, following it from the welcome screen
 * through civility, personal and professional situation, wealth and additional questions to the
 * thank-you screen. Each form page is one screen entry, divided into interaction groups whose
 * event ids lead to labels. All ids share the 'lcbftDataCollection.' prefix followed by a segment
 * for the page, so equal labels such as 'retour' still come from different ids. Most labels are
 * fixed, while some on the wealth page combine fixed text with a marker for the item concerned.
 */
import type { EventTable } from '../tracking-definitions';

/**
 * A label may be part fixed and part marker: if check_origin were 'epargne',
 * 'coche_origine_{{check_origin}}' would read coche_origine_epargne. {{check_distribution}} serves
 * both the tick and the percentage field, so the fixed prefix, coche_repartition_patrimoine_ or
 * pourcentage_repartition_patrimoine_, is what tells them apart. The percentage field for the
 * other kind of asset has its own id and a fixed label with no marker. Groups do not strictly
 * follow the control used: wealth ticks sit under clic, while the yes and no answers on the
 * additional page sit under coche, with one id per answer. Dropdown openings are also under clic.
 */
export const events: EventTable = {
  ec_kalmirvo_collecte_donnees_reglementaires_accueil: { clic: { 'lcbftDataCollection.onboarding.start.click': 'demarrer' } },
  ec_kalmirvo_collecte_donnees_reglementaires_civilite: {
    clic: {
      'lcbftDataCollection.civilityForm.click.back': 'retour',
      'lcbftDataCollection.civilityForm.click.cancel': 'annuler',
      'lcbftDataCollection.civilityForm.click.next.step': 'etape_suivante',
    },
  },
  ec_kalmirvo_collecte_donnees_reglementaires_situation_perso_et_pro: {
    clic: {
      'lcbftDataCollection.situationForm.click.back': 'retour',
      'lcbftDataCollection.situationForm.click.cancel': 'annuler',
      'lcbftDataCollection.situationForm.open.dropdown.professionalCategoryNiv1': 'menu_deroulant_csp_niveau1',
      'lcbftDataCollection.situationForm.open.dropdown.professionalCategoryNiv2': 'menu_deroulant_csp_niveau2',
      'lcbftDataCollection.situationForm.open.dropdown.nafCode': 'menu_deroulant_code_naf',
      'lcbftDataCollection.situationForm.open.dropdown.annualIncomeBracket': 'menu_deroulant_revenus_annuels_foyer',
      'lcbftDataCollection.situationForm.click.next.step': 'etape_suivante',
    },
    focus_champ: {
      'lcbftDataCollection.situationForm.focus.startDateOfInactivity': 'date_debut_inactivite',
      'lcbftDataCollection.situationForm.focus.siret': 'siret',
      'lcbftDataCollection.situationForm.focus.socialReason': 'nom_entreprise',
      'lcbftDataCollection.situationForm.focus.annualIncomeBracket': 'precisez_revenus_annuels_foyer',
    },
  },
  ec_kalmirvo_collecte_donnees_reglementaires_patrimoine: {
    clic: {
      'lcbftDataCollection.patrimonyForm.click.back': 'retour',
      'lcbftDataCollection.patrimonyForm.click.cancel': 'annuler',
      'lcbftDataCollection.patrimonyForm.open.dropdown.heritage.section': 'menu_deroulant_tranche_patrimoine',
      'lcbftDataCollection.patrimonyForm.click.origins': 'coche_origine_{{check_origin}}',
      'lcbftDataCollection.patrimonyForm.click.distribution': 'coche_repartition_patrimoine_{{check_distribution}}',
      'lcbftDataCollection.patrimonyForm.click.next.step': 'etape_suivante',
    },
    focus_champ: {
      'lcbftDataCollection.patrimonyForm.focus.amountComplement': 'precisez_montant_patrimoine_tranche',
      'lcbftDataCollection.patrimonyForm.focus.origins.other': 'precisez_montant_patrimoine_origines',
      'lcbftDataCollection.patrimonyForm.focus.percentage.distribution': 'pourcentage_repartition_patrimoine_{{check_distribution}}',
      'lcbftDataCollection.patrimonyForm.focus.distribution.other': 'precisez_repartition_patrimoine_autre_nature',
      'lcbftDataCollection.patrimonyForm.focus.percentage.distribution.other': 'pourcentage_repartition_patrimoine_autre_nature',
    },
  },
  ec_kalmirvo_collecte_donnees_reglementaires_complements: {
    clic: {
      'lcbftDataCollection.complementsForm.click.back': 'retour',
      'lcbftDataCollection.complementsForm.click.cancel': 'annuler',
      'lcbftDataCollection.complementsForm.open.dropdown.ppe.function': 'choix_fonction_politique_juridictionnelle_adm_oui',
      'lcbftDataCollection.complementsForm.open.dropdown.ppe.country': 'choix_pays_ppe',
      'lcbftDataCollection.complementsForm.open.dropdown.closeFunctionPPE': 'choix_fonction_proche_ppe',
      'lcbftDataCollection.complementsForm.open.dropdown.closeCountryPPE': 'choix_pays_proche_ppe',
      'lcbftDataCollection.complementsForm.open.dropdown.linkWithPPE': 'choix_lien_avec_proche_ppe',
      'lcbftDataCollection.complementsForm.click.validate': 'valider',
    },
    coche: {
      'lcbftDataCollection.complementsForm.check.ppe.yes': 'fonction_politique_juridictionnelle_adm_oui',
      'lcbftDataCollection.complementsForm.check.ppe.no': 'fonction_politique_juridictionnelle_adm_non',
      'lcbftDataCollection.complementsForm.check.close.ppe.yes': 'proche_ppe_oui',
      'lcbftDataCollection.complementsForm.check.close.ppe.no': 'proche_ppe_non',
    },
    focus_champ: {
      'lcbftDataCollection.complementsForm.focus.closePPE.lastname': 'nom_proche_ppe',
      'lcbftDataCollection.complementsForm.focus.closePPE.firstname': 'prenom_proche_ppe',
    },
  },
  ec_kalmirvo_collecte_donnees_reglementaires_merci: {
    clic: { 'lcbftDataCollection.confirmation.click': 'aller_espace_client', 'lcbftDataCollection.confirmation.back': 'retour' },
  },
};
