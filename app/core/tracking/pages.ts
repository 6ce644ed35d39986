/*
 * Describes for analytics which page a path stands for, with its name, up to four categories and,
 * for forms, the form and its step. `page` builds each entry of the table, and `step` supplies the
 * form fields that many of them add. Specific paths have to stay above general ones:
 * `/sinistres/declaration` also fits `/sinistres/\w*`, so moved below that row it would be
 * reported as `mon_sinistre`. This relies on objects keeping such string keys in the order they
 * were written. `\w*` accepts letters, digits and underscores, or nothing at all, but no slash, so
 * `/sinistres/detail/12` doesn't fit `/sinistres/\w*`.
 */
import type { TrackRouteDefinition } from './track-records';

/**
 * Returns the analytics data of a page from its categories, beginning with the root. They also form the page's name, unless one is given.
 */
const page = (categories: string, more?: TrackRouteDefinition): TrackRouteDefinition => {
  // At most four levels are kept; a fifth would be missing from the categories but still be part
  // of the default name. With fewer levels the rest are undefined:
  // `mon_profil/preferences_contact` gives `page_cat1` = `mon_profil`, `page_cat2` =
  // `preferences_contact` and nothing for the other two. Those two are still present as keys in
  // the result, so spreading it over another record also overwrites that record's `page_cat3` and
  // `page_cat4` with undefined. The slash is the separator, so a category can't contain one
  // itself.
  const [page_cat1, page_cat2, page_cat3, page_cat4] = categories.split('/');
  // `more` is spread last so that its fields win over the derived ones. For `services/jovira` the
  // derived name would be `services_jovira`, but the `page_name` given in the table turns it into
  // `jovira`, while the categories stay `services` and `jovira`. Spread before them, a given
  // `page_name` would be lost. Without `more` the spread adds nothing. `replaceAll` matters from
  // three levels on, as `replace` with a string would change just the first slash. Hyphens and
  // accents are left as they are, so `probleme-connexion` keeps its hyphen in the name.
  return { page_name: categories.replaceAll('/', '_'), page_cat1, page_cat2, page_cat3, page_cat4, ...more };
};

/**
 * Form fields for one step of a form, passed to `page` as its whole second argument or spread next
 * to a `page_name`. The steps of a form share their `form_name` and count from 1: `activation`
 * runs from 1 to 5, and its error page, which has no place in that order, takes `'erreur'` instead
 * of a number. Since `form_type` is fixed to `non_fast`, entries of another kind write their
 * fields out: `/sinistres/contrats` uses `adpi`, and the IBAN pages set just a `form_name`, with
 * neither type nor step.
 */
const step = (form_name: string, form_step: number | 'erreur') => ({ form_type: 'non_fast', form_name, form_step });

/**
 * The pages that are reported after a navigation, by a pattern for their path. The first pattern that matches the whole path counts, so the
 * order matters.
 */
export const TRACK_ROUTE_DEFINITIONS: Record<string, TrackRouteDefinition> = {
  '/connexion': page('connexion', step('connexion', 1)),
  '/connexion/connexion-biometrique': page('empreinte_digitale'),
  '/connexion/changement-code': page('changement_code_confidentiel_temporaire', step('changement_code_confidentiel_temporaire', 1)),
  '/connexion/collecte-mobile': page('collecte_numero_mobile_1e_connexion', step('collecte_numero_mobile_1e_connexion', 1)),
  '/connexion/collecte-email': page('collecte_email_1e_connexion', step('collecte_email_1e_connexion', 1)),
  '/connexion/securisation': page('securisation'),
  '/accueil': page('accueil_connecte'),
  '/contact': page('mes_contacts'),
  '/contrats': page('mes_contrats'),
  '/contrats/auto-moto/\\w*/demande-releve-information': page('mes_contrats/assurance_auto/demande_releve_information', {
    page_name: 'assurance_auto_demande_releve_information',
    ...step('demande_releve_information', 1),
  }),
  '/contrats/auto-moto/\\w*/reedition-carte-verte': page('mes_contrats/assurance_auto/reedition_carte_verte', {
    page_name: 'assurance_auto_reedition_carte_verte',
    ...step('reedition_carte_verte', 1),
  }),
  '/sante/demande-remboursement/\\w*/etape-1': page('mes_contrats/complementaire_sante/transmettre_documents_sante/pour_qui', {
    page_name: 'complementaire_sante_transmettre_documents_sante_pour_qui',
    ...step('transmettre_documents_sante', 1),
  }),
  '/sante/demande-remboursement/\\w*/etape-2': page('mes_contrats/complementaire_sante/transmettre_documents_sante/nature_remboursement', {
    page_name: 'complementaire_sante_transmettre_documents_sante_nature_remboursement',
    ...step('transmettre_documents_sante', 2),
  }),
  '/sante/demande-remboursement/\\w*/etape-3': page('mes_contrats/complementaire_sante/transmettre_documents_sante/pieces', {
    page_name: 'complementaire_sante_transmettre_documents_sante_pieces',
    ...step('transmettre_documents_sante', 3),
  }),
  '/sante/demande-devis/\\w*/etape-1': page('mes_contrats/complementaire_sante/demander_devis/pour_qui', {
    page_name: 'complementaire_sante_demander_devis_pour_qui',
    ...step('demander_devis', 1),
  }),
  '/sante/demande-devis/\\w*/etape-2': page('mes_contrats/complementaire_sante/demander_devis/pieces', {
    page_name: 'complementaire_sante_demander_devis_pour_qui',
    ...step('demander_devis', 2),
  }),
  '/sante/carte-tiers-payant': page('mes_contrats/complementaire_sante/carte_tiers_payant', {
    page_name: 'complementaire_sante_carte_tiers_payant',
  }),
  '/sinistres': page('mes_sinistres'),
  '/sinistres/declaration': page('sinistre_declaration'),
  '/sinistres/contrats': page('declaration_sinistre/selection_bien', {
    form_type: 'adpi',
    form_name: 'declaration_sinistre',
    form_step: 1,
    page_url: 'declaration-sinistre/bien',
    page_uri: 'declaration-sinistre/bien',
  }),
  '/sinistres/garanties': page('declaration_sinistre/evenement', { form_type: 'adpi', form_name: 'declaration_sinistre' }),
  '/sinistres/detail/\\w*': page('sinistre_détail', { page_name: 'mon_sinistre' }),
  '/sinistres/\\w*': page('sinistre_reduit', { page_name: 'mon_sinistre' }),
  '/services': page('mes_services'),
  '/services/pulsaria': page('services/pulsaria/presentation_pulsaria_affilies', { page_name: 'presentation_pulsaria_affilies' }),
  '/services/carte-blanche-individuelle': page('services/carte_blanche_individuel', { page_name: 'carte_blanche_individuel' }),
  '/services/carte-blanche-entreprise': page('services/carte_blanche_entreprise', { page_name: 'carte_blanche_entreprise' }),
  '/services/teleconsultation-individuelle': page('services/teleconsultation_individuel', { page_name: 'teleconsultation_individuel' }),
  '/services/teleconsultation-entreprise': page('services/teleconsultation_entreprise', { page_name: 'teleconsultation_entreprise' }),
  '/services/jovira': page('services/jovira', { page_name: 'jovira' }),
  '/urgence': page('numeros_urgence'),
  '/parametres': page('mon_profil'),
  '/parametres/modification-preferences-contact': page('mon_profil/preferences_contact'),
  '/parametres/modification-coordonnees-bancaires/saisie-iban': page('mon_profil/modification_coordonnees_bancaires/saisie_iban', {
    form_name: 'modification_coordonnees_bancaires',
  }),
  '/parametres/modification-coordonnees-bancaires/choix-contrat': page('mon_profil/modification_coordonnees_bancaires/choix_contrat', {
    form_name: 'modification_coordonnees_bancaires',
  }),
  '/parametres/modification-coordonnees-bancaires/validation/auth/envoi-code': page(
    'mon_profil/modification_coordonnees_bancaires/envoi_code',
    { form_name: 'modification_coordonnees_bancaires' },
  ),
  '/parametres/modification-coordonnees-bancaires/validation/auth/saisie-code': page(
    'mon_profil/modification_coordonnees_bancaires/saisie_code',
    { form_name: 'modification_coordonnees_bancaires' },
  ),
  '/contrats/epargne/collecte-donnees-reglementaires/accueil': page(
    'collecte_donnees_reglementaires/accueil',
    step('collecte_donnees_reglementaires', 1),
  ),
  '/contrats/epargne/collecte-donnees-reglementaires/civilite': page(
    'collecte_donnees_reglementaires/civilite',
    step('collecte_donnees_reglementaires', 2),
  ),
  '/contrats/epargne/collecte-donnees-reglementaires/situation-personnelle-et-professionnelle': page(
    'collecte_donnees_reglementaires/situation_perso_et_pro',
    step('collecte_donnees_reglementaires', 3),
  ),
  '/contrats/epargne/collecte-donnees-reglementaires/patrimoine': page(
    'collecte_donnees_reglementaires/patrimoine',
    step('collecte_donnees_reglementaires', 4),
  ),
  '/contrats/epargne/collecte-donnees-reglementaires/complements': page(
    'collecte_donnees_reglementaires/complements',
    step('collecte_donnees_reglementaires', 5),
  ),
  '/contrats/epargne/collecte-donnees-reglementaires/merci': page(
    'collecte_donnees_reglementaires/merci',
    step('collecte_donnees_reglementaires', 6),
  ),
  '/compte/activation/identification': page('activation/identification', step('activation', 1)),
  '/compte/activation/identifiant': page('activation/identifiant', step('activation', 2)),
  '/compte/activation/mot-de-passe': page('activation/mot_de_passe', step('activation', 3)),
  '/compte/activation/conditions-utilisation': page('activation/conditions_utilisation', step('activation', 4)),
  '/compte/activation/confirmation': page('activation/confirmation', step('activation', 5)),
  '/compte/activation/erreur': page('activation/erreur', step('activation', 'erreur')),
  '/compte/identifiant-oublie/identification': page('identifiant_oublie/identification', step('identifiant_oublie', 1)),
  '/compte/identifiant-oublie/identifiant': page('identifiant_oublie/identifiant', step('identifiant_oublie', 2)),
  '/compte/identifiant-oublie/confirmation': page('identifiant_oublie/confirmation', step('identifiant_oublie', 3)),
  '/compte/identifiant-oublie/erreur': page('identifiant_oublie/erreur', step('identifiant_oublie', 'erreur')),
  '/compte/mot-de-passe-oublie/identification': page('mot_de_passe_oublie/identification', step('mot_de_passe_oublie', 1)),
  '/compte/mot-de-passe-oublie/mot-de-passe': page('mot_de_passe_oublie/mot_de_passe', step('mot_de_passe_oublie', 2)),
  '/compte/mot-de-passe-oublie/confirmation': page('mot_de_passe_oublie/confirmation', step('mot_de_passe_oublie', 3)),
  '/compte/mot-de-passe-oublie/erreur': page('mot_de_passe_oublie/erreur', step('mot_de_passe_oublie', 'erreur')),
  '/faq/besoin-d-aide': page('besoin_aide', { page_uri: '/faq/besoin-d-aide' }),
  '/faq/probleme-de-connexion': page('probleme-connexion', { page_uri: '/faq/probleme-de-connexion' }),
  '/aide-ec': page('besoin_aide_ec', { page_uri: '/aide-ec' }),
  '/demandes': page('ec_mes_demandes', { page_uri: '/demandes' }),
};
