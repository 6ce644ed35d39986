/*
 * Builds the details of one home contract in the older format, as fixed data made once at load.
 * Guarantees, the excess and the replacement option all pass through `covered`, which reshapes
 * what `guarantee` returns. `differences.ts` places the result in a contract's details.
 */
import { guarantee } from './guarantees.ts';

/** Returns a guarantee of the older home product, with its code and the key of its explanation. */
function covered(codeGarantie: string, libelle: string, souscrite = true, extraValeur: string | null = null) {
  // The tooltip is taken out because this format has just one explanation, the first key found.
  // Without any, `code` is undefined and disappears from the JSON.
  const { tooltip, ...record } = guarantee(libelle, souscrite);
  // `codeGarantie` must follow the spread, whose own value is null. Limits such as '150 €' go to
  // `extraValeur`, as `valeur` is just 'true' or 'false' here.
  return { ...record, codeGarantie, infoBulle: { code: tooltip.labels[0] }, extraValeur, clause: null, montant: null };
}

/** A home insured with the older product, whose details have another format. */
export const olderHome = {
  cotisationTTC: '20,00 €',
  residence: {
    natureOccupation: 'mrh.maresidence.qualiteLocataire',
    formule: 'mrh.maresidence.formuleD2',
    typeResidence: 'Résidence principale',
    qualite: 'Appartement de 3 pièces.',
    numeroEtRue: '12 rue des Tilleuls',
    codePostal: '69003',
    ville: 'LYON',
    capitalMobilier: 25000,
    objetsValeur: 4000,
    dependance: 'Dépendances de moins de 100 m²',
    protectionVol: 'Niveau 2',
    clause18: true,
    clauses: ['Clause 18 : alarme agréée', 'Clause 27 : objets de valeur déclarés'],
  },
  garanties: [
    covered('HI57', 'mrh.garantie.incendie.evenement.assimile'),
    covered('HT57', 'mrh.garantie.evt.climatique'),
    covered('HE57', 'mrh.garantie.degats.des.eaux.gel'),
    covered('HB57', 'mrh.garantie.bris.des.glaces'),
    covered('HV57', 'mrh.garantie.vol.vandalisme.dommages.immobiliers', true, 'jusqu’à 25 000 €'),
    covered('HL57', 'mrh.garantie.dommages.electriques.au.mobilier', false),
    covered('HR57', 'mrh.garantie.responsabilite.civile.vie.privee'),
    covered('HD57', 'mrh.garantie.defense.amiable'),
    covered('HC57', 'mrh.garantie.assistance.vie.privee'),
  ],
  franchises: [covered('FRGE', 'mrh.mode.indemnisation.franchise.generale', true, '150 €')],
  valeurNeuf: covered('VNEUF', 'mrh.mode.indemnisation.reequipement.a.neuf', false),
};
