/**
 * Holds the labels that the customer file route sends as pairs of code and libelle, one list per
 * request, chosen by the outer key. Codes are text and have to match exactly, including leading
 * zeros and the final semicolon of a profession without a fourth part, as in "2;21;211f;". The
 * second part of each profession is also a key of pcsNiv2, here "21", so a new profession may need
 * a new entry there. Object.entries returns integer-like keys such as "21" first, in ascending
 * order, and others such as "01" as written.
 */
const countries = { FR: 'France', BE: 'Belgique', CH: 'Suisse', DE: 'Allemagne', ES: 'Espagne', IT: 'Italie', PT: 'Portugal' };

/** Code lists, with a label for each code. */
export const nomenclatures: Record<string, Record<string, string>> = {
  civilite: { '01': 'Monsieur', '02': 'Madame' },
  pays: countries,
  situationProfessionnelle: { EN_ACTIVITE: 'En activité', SANS_ACTIVITE: 'Sans activité', RETRAITE: 'Retraité' },
  pcsNiv2: {
    '21': 'Artisans',
    '34': 'Professeurs, professions scientifiques',
    '54': 'Employés administratifs d’entreprise',
    '71': 'Anciens agriculteurs exploitants',
    '74': 'Anciens cadres et professions intermédiaires',
    '84': 'Élèves, étudiants',
    '85': 'Personnes diverses sans activité de moins de 60 ans',
  },
  // The code has group, category and profession; a fourth part stands for a more precise profession.
  professionEtCategorieSocioProfessionnelle: {
    '2;21;211f;': 'Artisans du travail du bois',
    '2;21;212a;': 'Artisans mécaniciens',
    '3;34;341a;': 'Professeurs de l’enseignement secondaire',
    '3;34;342a;': 'Enseignants du supérieur',
    '5;54;543d;': 'Employés administratifs divers',
    '5;54;543d;01': 'Employés de bureau',
    '7;71;7100;': 'Anciens agriculteurs exploitants',
    '7;74;7400;': 'Anciens cadres',
    '7;74;7500;': 'Anciennes professions intermédiaires',
    '8;84;8400;': 'Élèves, étudiants',
    '8;85;8500;': 'Personnes sans activité professionnelle',
  },
  codeNaf: {
    '16.23Z': 'Fabrication de charpentes et d’autres menuiseries',
    '47.78C': 'Commerces de détail spécialisés divers',
    '56.10A': 'Restauration traditionnelle',
  },
  trancheRevenusFoyer: {
    '01': 'Moins de 15 000 €',
    '02': 'De 15 000 € à 30 000 €',
    '03': 'De 30 001 € à 45 000 €',
    '04': 'De 45 001 € à 75 000 €',
    '05': 'De 75 001 € à 150 000 €',
    '06': 'De 150 001 € à 300 000 €',
    '07': 'Plus de 300 000 €',
  },
  tranchePatrimoineFoyer: {
    '01': 'Moins de 100 000 €',
    '02': 'De 100 000 € à 300 000 €',
    '03': 'De 300 001 € à 500 000 €',
    '04': 'De 500 001 € à 1 000 000 €',
    '05': 'De 1 000 001 € à 2 000 000 €',
    '06': 'De 2 000 001 € à 5 000 000 €',
    '07': 'De 5 000 001 € à 10 000 000 €',
    '08': 'Plus de 10 000 000 €',
  },
  originePatrimoine: { '01': 'Revenus professionnels', '02': 'Héritage ou donation', '03': 'Vente d’un bien', '99': 'Autre origine' },
  naturePatrimoine: { '01': 'Immobilier', '02': 'Placements financiers', '03': 'Biens professionnels', '99': 'Autre' },
  fonctionPPE: { '01': 'Chef d’État ou membre d’un gouvernement', '02': 'Parlementaire', '03': 'Membre d’une haute juridiction' },
  relationProche: { '01': 'Conjoint ou partenaire', '02': 'Enfant', '03': 'Parent', '04': 'Associé' },
};
