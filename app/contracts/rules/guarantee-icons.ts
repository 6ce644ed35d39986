/** The labels (translation keys) of guarantees by their icon. */
const GUARANTEES_BY_ICON: Record<string, readonly string[]> = {
  'a13-glass-insurance': [
    'mrh.garantie.bris.des.glaces',
    'mrh.pavra.garantie.bris.des.glaces',
    'mrh.garantie.bris.des.glaces.plus.mobilier',
    'mrh.pavra.extension.garantie.bris.glaces.etendu',
    'atelio.site.garantie.bdg',
    'mrc.page.guarantees.bdg.technical.franchise',
  ],
  'a03-tap-water': [
    'mrh.garantie.degats.des.eaux.gel',
    'mrh.pavra.garantie.degats.eaux',
    'atelio.site.garantie.degatEaux',
    'mrc.page.guarantees.dde.technical.franchise',
  ],
  'a01-fire': [
    'mrh.garantie.incendie.evenement.assimile',
    'atelio.site.garantie.incendie.evenement.assimile',
    'atelio_monActivite_perennite_1_tooltip',
    'mrc.page.guarantees.fire.technical.franchise',
  ],
  'a05-storm-hail': ['mrh.garantie.evt.climatique', 'mrh.pavra.garantie.evt.climatique'],
  'a06-natural-peril': ['mrh.garantie.catastrophe.naturelles.technologies', 'mrh.pavra.garantie.cat.naturelles'],
  'h15-technological-hazards': ['mrh.pavra.garantie.cat.technologique'],
  'h14-attack-terrorism': ['mrh.garantie.evt.attentat.terrorisme', 'mrh.pavra.garantie.attentats.terrorisme'],
  'f32-assistance-2tools': ['mrh.garantie.assistance.vie.privee', 'mrh.pavra.garantie.assistance.niv1'],
  'a02-burglary': [
    'mrh.garantie.vol.vandalisme.deteriorations.immobilieres',
    'mrh.garantie.vol.vandalisme.dommages.immobiliers',
    'mrh.extensionGarantie.volPersonne',
    'mrh.pavra.extension.garantie.vol.personne',
    'atelio.site.garantie.volDetarioration',
    'atelio.site.garantie.volDommage',
    'atelio_monActivite_tranquilite_8_tooltip',
    'mrc.page.guarantees.theft.technical.franchise',
  ],
  'c2-holiday-and-journey-2': ['mrh.garantie.sejour.voyage', 'mrh.pavra.garantie.sejour.voyage'],
  'h09-professionnal-liability': [
    'mrh.garantie.responsabilite.civile.vie.privee',
    'mrh.pavra.garantie.rc.vie.privee',
    'mrh.garantie.responsabilite.en.tant.occupant',
    'mrh.pavra.garantie.rc.occupant',
    'mrh.pavra.garantie.rc.non.occupant',
    'atelio_monActivite_tranquilite_4_tooltip',
  ],
  'd04-legal-expenses': [
    'mrh.garantie.rc.defense.penale.accident',
    'mrh.garantie.protection.juridique.habitation',
    'mrh.pavra.extension.garantie.protection.juridique.habitation',
    'auto.vehicule.garantieLibelleRecoursAmiableNewAuto',
    'auto.vehicule.garantieLibelleProtectionJuridiqueAutomobile',
    'atelio_monActivite_tranquilite_2_tooltip',
    'atelio_monActivite_tranquilite_3_tooltip',
  ],
  'h16-swimming-pool': ['mrh.pavra.extension.garantie.piscine', 'atelio_monActivite_tranquilite_7_tooltip'],
  'a64-holiday': ['mrh.pavra.extension.garantie.installations.exterieures'],
  'a50-connection': ['mrh.garantie.dommages.electriques.au.mobilier', 'mrh.pavra.extension.garantie.dommages.appareils.electriques'],
  'b18-future-plan': ['mrh.pavra.extension.garantie.developpement.durable'],
  'h17-freezer-content': ['mrh.garantie.biens.en.congelateurs', 'mrh.pavra.extension.garantie.bris.contenu.congelateur'],
  'h18-wine-cellar': ['mrh.extensionGarantie.caveVin', 'mrh.pavra.extension.garantie.cave.vin'],
  'a08-third-party-liability': ['mrh.extensionGarantie.tousRisquesObjets', 'mrh.pavra.extension.garantie.tous.risques.objets.divers'],
  'g75-laptop': [
    'mrh.pavra.extension.garantie.bris.materiel.informatique',
    'auto.vehicule.garantieConfortLibelleAccessoires',
    'auto.vehicule.garantieConfortLibelleAccessoiresNA',
    'atelio.site.garantie.des.materiels',
    'atelio_monActivite_tranquilite_5_tooltip',
    'mrc.page.guarantees.materials.technical.franchise',
    'auto_tooltip_caravane_1_title',
  ],
  'e22-education': [
    'mrh.extensionGarantie.assuranceScolaire',
    'mrh.extensionGarantie.serviceAssuranceScolaire',
    'mrh.pavra.extension.garantie.assurance.scolaire',
  ],
  'f34-assistance-premium': ['mrh.pavra.extension.garantie.assistance.confort'],
  'a81-third-party-liability': [
    'auto.vehicule.garantieLibelleRespCivile',
    'auto.vehicule.garantieLibelleRespCivileNewAuto',
    'auto.moto.garantieLibelleRespCivile',
    'auto.caravane.responsabiliteCivileEtDefense',
    'auto.caravane.responsabiliteCivileNonAuto',
    'auto.remorque.garantie.responsabilite',
  ],
  'a46-car-hit-by-objects': [
    'auto.vehicule.garantieLibelleEvenementMajeurClimatique',
    'auto.vehicule.garantieLibelleEvenementMajeurClimatiqueNA',
    'auto.moto.garantieLibelleEvenementMajeurClimatique',
    'auto.caravane.evenementMajeursEtClimatiques',
    'auto.remorque.garantie.evenements',
  ],
  'a24-other-breakdown': [
    'auto.vehicule.garantieLibelleProtectionConducteur',
    'auto.moto.garantieLibelleProtectionConducteur',
    'auto.vehicule.garantieLibelleDommageToutAccident',
    'auto.vehicule.garantieLibelleDommageToutAccidentNA',
    'auto.vehicule.garantieLibelleDommageCollision',
    'auto.moto.garantieLibelleDommageToutAccident',
    'auto.moto.garantieLibelleDommageCollision',
    'auto.moto.garantieLibelleDommageCasque',
    'auto_tooltip_caravane_2_title',
  ],
  'a17-car-glass-breakage': [
    'auto.vehicule.garantieLibelleBrisDeGlace',
    'auto.vehicule.garantieLibelleBrisDeGlaceNA',
    'auto.vehicule.garantieConfortLibelleBrisOptique',
    'auto.moto.garantieLibelleBrisDeGlaceOptiquePhare',
    'auto.caravane.brisDesGlaces',
    'auto.remorque.garantie.bdg',
  ],
  'a16-burning-car': [
    'auto.vehicule.garantieLibelleIncendies',
    'auto.vehicule.garantieLibelleIncendiesNA',
    'auto.moto.garantieLibelleIncendies',
    'auto.moto.garantieLibelleIncendiesNA',
    'auto.remorque.garantie.incendies',
  ],
  'a18-stolen-car': [
    'auto.caravane.incendiesVolEtTentativeDeVol',
    'auto.vehicule.garantieLibelleVol',
    'auto.vehicule.garantieLibelleVolNA',
    'auto.moto.garantieLibelleVol',
    'auto.remorque.garantie.vol',
    'auto.vehicule.garantieConfortLibelleVolEvenementsExterieurs',
    'auto.vehicule.garantieConfortLibelleVolIsoleElementsExt',
  ],
  'e13-emi_euro': [
    'auto.vehicule.garantieConfortLibelleRemboursementDeCredit',
    'auto.vehicule.garantieConfortLibelleRemboursementValeurAchat',
    'auto.vehicule.garantieConfortLibelleRemboursementMecanique',
    'auto.vehicule.garantieConfortLibelleRemboursementPanneMecaniqueMoteur',
    'auto.vehicule.garantieConfortLibelleIndemnisationVA',
    'auto.vehicule.garantieConfortLibelleIndemnisationVM',
  ],
  'a23-flat-tire': ['auto.vehicule.garantieConfortLibelleRemboursementPanneMecaniqueToutes', 'auto.vehicule.garantieLibellePanneMecanique'],
  'c04-luggage': ['auto.vehicule.garantieConfortLibelleContenuPriveEtPro', 'auto_tooltip_caravane_3_title'],
  'c03-tow-truck': [
    'auto.vehicule.garantieLibelleAssistance0km',
    'auto.vehicule.garantieLibelleAssistance0kmNA',
    'auto.moto.garantieLibelleAssistance0km',
  ],
  'a32-lost-keys': ['auto.vehicule.garantieServiceVehiculeRemplacementNA'],
  'a52-hallstorm': ['atelio.site.garantie.catastrophe.naturel'],
  'g22-question-mark-circle': ['atelio.site.garantie.evenements'],
  'e12-man-agent': ['atelio.site.garantie.serviceAtelio'],
  'd15-premium_euro': ['atelio.site.garantie.pertes.financieres.sur.agencement', 'atelio_monActivite_perennite_2_tooltip'],
  'b08-thermometer': ['atelio.site.garantie.contenu.des.chambres.froides'],
  'h06-other-professionnal-risks': [
    'atelio_monActivite_perennite_3_tooltip',
    'atelio_monActivite_accompagnement_2_tooltip',
    'auto_tooltip_caravane_4_title',
  ],
  'b03-accident-insurance': ['atelio_monActivite_perennite_4_tooltip'],
  'f62-view_archivied_articles': ['atelio_monActivite_tranquilite_1_tooltip'],
  'h05-building': ['atelio_monActivite_tranquilite_6_tooltip'],
  'a59-accelerate': ['atelio.monActivite.activite.surcroitActivite'],
  'h01-transport-truck': ['atelio_monActivite_accompagnement_3_tooltip'],
  'd02-foreign-contract': ['mrc.page.guarantees.general.franchise', 'mrc.page.guarantees.rc.technical.franchise'],
};

/**
 * Turns the table above round, from one icon with many labels to one entry for each label, so that
 * a lookup needs no search through the lists. For example, the entry 'a05-storm-hail' with its two
 * labels becomes two pairs, and both 'mrh.garantie.evt.climatique' and
 * 'mrh.pavra.garantie.evt.climatique' lead to 'a05-storm-hail'. A label should stand under one
 * icon only: a Map keeps the last value set for a key, so with a duplicate the icon further down
 * the table would win without any error. The map is built once, when the module is loaded.
 */
const GUARANTEE_ICONS = new Map(Object.entries(GUARANTEES_BY_ICON).flatMap(([icon, labels]) => labels.map((label) => [label, icon])));

/** Online forms for guarantees, by the guarantee's label. */
const GUARANTEE_FORMS = new Map([
  ['mrh.extensionGarantie.assuranceScolaire', 'forms.habitation.name.schoolInsurance'],
  ['mrh.pavra.extension.garantie.assurance.scolaire', 'forms.habitation.name.schoolInsurance'],
]);

/** Icons of the groups of health guarantees. The first entry whose words are part of the group's label is used. */
const HEALTH_GUARANTEE_ICONS = [
  ['SOINS COURANTS', 'b05-medical-examinations'],
  ['PHARMACIE', 'b14-pharmacy'],
  ['DENTAIRE', 'b24-dental-insurance'],
  ['OPTIQUE', 'b27-optical'],
  ['HOSPITALISATION', 'b13-hospital'],
  ['AIDES AUDITIVES', 'b26-hearing-aid'],
  ['MEDECINES DOUCES', 'b28-natural-medicine'],
  ['SPECIAL ENFANTS', 'e14-family'],
  ['SERVICES', 'b19-medical-assistance'],
  ['AUTRES PRESTATIONS', 'b29-other-guarantee'],
] as const;

/** Label of the group for all other guarantees. */
export const OTHER_BENEFITS_GUARANTEE = 'AUTRES PRESTATIONS';

/**
 * Looks the label up as it stands, so it must be the exact translation key, in the same case, and
 * not the translated text. 'mrh.garantie.incendie.evenement.assimile' gives 'a01-fire', while a
 * key that the table doesn't list gives the general icon 'a45-home-others'. Callers therefore get
 * an icon name in either case and need no check of their own. A new guarantee shows the general
 * icon until its key is added to GUARANTEES_BY_ICON.
 */
export const getIconByKey = (label: string): string => GUARANTEE_ICONS.get(label) ?? 'a45-home-others';

/**
 * The result is undefined for a guarantee without an online form, so callers must check it before
 * they offer a link. Both listed labels lead to the same form,
 * 'forms.habitation.name.schoolInsurance'. Sharing an icon doesn't mean sharing a form:
 * 'mrh.extensionGarantie.serviceAssuranceScolaire' has the same icon as these two labels,
 * 'e22-education', but gives undefined here. The key must match exactly, as for the icons.
 */
export const getFormByKey = (label: string): string | undefined => GUARANTEE_FORMS.get(label);

/**
 * Unlike getIconByKey, this searches for words inside a readable group label, so the label may
 * hold more text than the table. 'Soins dentaires' contains 'DENTAIRE' once it is in capitals and
 * gives 'b24-dental-insurance'. The order of HEALTH_GUARANTEE_ICONS decides when several entries
 * fit: 'Optique et dentaire' also gives the dental icon, because 'DENTAIRE' stands before
 * 'OPTIQUE' in the table, whatever the order in the label. Put a more specific entry above a more
 * general one when you extend the table.
 */
export function getHealthGuarantyIconByKey(group: string): string {
  // The words in the table are in capitals and `includes` is case-sensitive, so the label has to
  // be converted first. An entry added to the table in small letters would never match.
  const label = group.toUpperCase();
  // `find` gives undefined if no words fit, and the optional access passes that on to the
  // fallback. The fallback is the same icon as that of 'AUTRES PRESTATIONS', so an unknown group
  // looks like the group for all other guarantees. 'Autres services' doesn't get that icon,
  // though: it contains 'SERVICES', which gives 'b19-medical-assistance'.
  return HEALTH_GUARANTEE_ICONS.find(([words]) => label.includes(words))?.[1] ?? 'b29-other-guarantee';
}
