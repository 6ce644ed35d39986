/** Details of one of the insurer's companies. Those in `COMPANIES` are invented; the insurer has to replace them with the real ones. */
export interface Company {
  /**
   * Also the key of the loops in `LegalCompaniesComponent`, so two companies can't share a name.
   */
  name: string;
  /**
   * Each entry is displayed on a line of its own and is its own key, so a text shouldn't occur
   * twice.
   */
  lines: string[];
  director: string;
}

const GROUP = "Société appartenant au Groupe Orvantis, inscrit au registre des groupements d'assurance sous le numéro 000 000 006";

/**
 * Fills in the lines that the companies have in common; only the legal form and the two numbers
 * vary. The director's line is derived from the name.
 */
const company = (name: string, form: string, register: string, producer: string): Company => ({
  name,
  lines: [
    form,
    `Entreprise régie par le Code des assurances, immatriculée au registre du commerce et des sociétés sous le numéro ${register}`,
    `Identifiant unique de producteur (emballages) : ${producer}`,
    "Siège social : 12 rue de l'Arche, 00000 Villeneuve-l'Exemple",
    'Téléphone : 01 99 00 10 10',
    GROUP,
  ],
  director: `${name} : le directeur général`,
});

/**
 * One entry here appears in the contact details, the directors and the publishers, in this order.
 */
export const COMPANIES: Company[] = [
  company('Orvantis Vie', 'Société anonyme au capital de 00 000 001 €', '000 000 001', 'FR000000_01AAAA'),
  company('Orvantis Iard', 'Société anonyme au capital de 00 000 002 €', '000 000 002', 'FR000000_01BBBB'),
  company(
    'Orvantis Retraite',
    'Société anonyme au capital de 00 000 003 €, fonds de retraite professionnelle supplémentaire',
    '000 000 003',
    'FR000000_01CCCC',
  ),
];

export const SUPERVISOR =
  "Ces sociétés sont soumises au contrôle de l'Autorité de contrôle prudentiel et de résolution, 4 place de Budapest, CS 92459, 75436 Paris Cedex 09.";

/**
 * A fragment without a capital or a full stop, to be placed inside a sentence, unlike
 * `SUPERVISOR`.
 */
export const DATA_AUTHORITY =
  "la Commission nationale de l'informatique et des libertés, 3 place de Fontenoy, TSA 80715, 75334 Paris Cedex 07";
