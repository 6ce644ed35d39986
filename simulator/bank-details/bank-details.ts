/*
 * Builds the reply about a customer's bank accounts from the contracts, the annuities and the
 * changes waiting in `ibansEnAttente`. Each contract is turned into its accounts first, and a
 * contract without accounts is left out. The values for the whole customer are derived from the
 * contracts that remain, so they come last. Nothing is stored here: pending changes are laid over
 * the fixed accounts each time the reply is built.
 */
import { contract as fullContract, type ContractInShort } from '../customers/contracts.ts';
import type { Customer } from '../customers/customers.ts';
import { bankOf } from './verification.ts';

const WITH_REFUNDS = [
  'sante',
  'sante-salarie',
  'sante-collective',
  'prevoyance-sante',
  'assurance-animaux-compagnie',
  'assurance-chiens-chats',
];
const PAID_BY_EMPLOYER = ['sante-salarie', 'prevoyance-salarie', 'retraite-collective'];
/** Groups of contracts whose bank details can't be changed in the app. */
const NOT_ELIGIBLE = ['Mon activité', 'Mes placements'];

const PRIVATE_BANK = { iban: 'FR76 **** **** **** **** **** 778', libelleDomiciliation: 'Banque des Trois Rives, Lyon Part-Dieu' };
const COMPANY_BANK = { iban: 'FR76 **** **** **** **** **** 332', libelleDomiciliation: 'Banque des Trois Rives, Lyon Entreprises' };

/** Returns a new account that is being processed, with the number masked. */
const pending = (iban: string) => ({
  iban: `${iban.slice(0, 4)} **** **** **** **** **** ${iban.slice(-3)}`,
  libelleDomiciliation: bankOf(iban).name,
  statutAffectation: { libelle: 'En attente', codeRetour: '01', enAttente: true },
});

/** Returns the bank accounts of all active contracts and annuities. */
export function bankDetails(customer: Customer) {
  const { infosGeneralesClient: general, contactPerso } = customer.clientReferent;
  const title = general.civiliteCient === '01' ? 'M' : 'MME';
  // The title depends on the first name: code '01' with "Luc" and "Morel" gives "M LUC MOREL",
  // while a last name alone gives "MOREL".
  const person = [general.prenom && title, general.prenom, general.nom].filter(Boolean).join(' ').toUpperCase();
  const company = (general.raisonSociale ?? 'SAS Atelier Aubertin').toUpperCase();
  const eligibility = contactPerso.telPortable ? 'ELIGIBLE_MODIF_IBAN_AVEC_TEL' : 'ELIGIBLE_MODIF_IBAN_SANS_TEL';

  const accountsOf = (inShort: ContractInShort) => {
    const { actif, modePaiement, categorieFamille } = fullContract(inShort);
    const { famille, numero } = inShort;
    // The debit must stay before the refund, as the position decides below which change applies. A
    // 'sante' contract with 'PRELEVEMENT' gets both types; 'sante-salarie' gets the refund only,
    // because the employer pays.
    const types = [
      modePaiement === 'PRELEVEMENT' && !PAID_BY_EMPLOYER.includes(famille) && 'PRELEVEMENT',
      WITH_REFUNDS.includes(famille) && 'REMBOURSEMENT',
    ];
    const isCompanys = categorieFamille.bloc === 'Mon activité' || !general.prenom;
    const changes = customer.ibansEnAttente.filter(({ numContrat }) => numContrat === numero);
    // Positions are counted after the filter. A contract with refunds only has them at position 0,
    // where any change of that contract applies; at position 1 a change needs `typeRemboursement`.
    return types
      .filter((type) => type && actif)
      .map((type, position) => {
        // The customer may keep the former account for refunds.
        const change = changes.find(({ typeRemboursement }) => position === 0 || typeRemboursement);
        // The pending account is spread last so that it replaces the number, the bank and the null
        // status. Without a change, nothing is spread and the fixed account stays.
        return {
          type,
          titulaire: isCompanys ? company : person,
          ...(isCompanys ? COMPANY_BANK : PRIVATE_BANK),
          origine: 'ESPACE_CLIENT',
          statutAffectation: null,
          ...(change && pending(change.iban)),
        };
      });
  };

  const contrats = customer.contrats.flatMap((inShort) => {
    const coordonneesBancaires = accountsOf(inShort);
    if (!coordonneesBancaires.length) return [];
    const { libelle1Contrat, libelle2Contrat, categorieFamille: family } = fullContract(inShort);
    // `precisionContrat` is the first word of the first precision, or else the second part of the
    // label: "Maison, Lyon" gives "Lyon".
    return {
      numContrat: inShort.numero,
      categorieFamille: {
        bloc: family.bloc,
        familleProduit: libelle1Contrat,
        dematFilliere: family.dematFiliere,
        libelleProduit: family.libelleProduitTranscode,
      },
      contratEligibiliteModification: NOT_ELIGIBLE.includes(family.bloc) ? 'NON_ELIGIBLE' : eligibility,
      coordonneesBancaires,
      precisionContrat: inShort.listPrecisionContrat?.[0]?.split(' ')[0] ?? libelle2Contrat.split(', ')[1] ?? '',
    };
  });
  const eligible = contrats.filter(({ contratEligibiliteModification }) => contratEligibiliteModification !== 'NON_ELIGIBLE');
  const isPending = ({ coordonneesBancaires }: (typeof contrats)[number]) =>
    coordonneesBancaires.some((account) => account.statutAffectation);

  const rentes = (customer.rentes ?? [])
    .filter(({ statutCode }) => statutCode === '03' || statutCode === '07')
    .map(({ idRente, dematFiliere, systemeOrigine }) => ({
      numRente: idRente,
      renteEligibleModification: 'NON_ELIGIBLE',
      coordonneesBancaires: [{ type: 'VERSEMENT', titulaire: person, ...PRIVATE_BANK, origine: 'ESPACE_CLIENT', statutAffectation: null }],
      precisionRente: dematFiliere === 'IARD' ? 'Rente accident' : systemeOrigine === '04' ? 'Rente d’invalidité' : 'Rente de retraite',
    }));
  // `every` is true for an empty list, so the length is checked too; otherwise a customer without
  // eligible contracts would seem to have changes pending everywhere.
  return {
    nom: general.nom?.toUpperCase(),
    prenom: general.prenom?.toUpperCase(),
    civilite: title,
    eligibiliteModification: eligible.length ? eligibility : 'NON_ELIGIBLE',
    affectationsEnCoursSurTousLesContratsEligibles: eligible.length > 0 && eligible.every(isPending),
    contrats,
    rentes: rentes.length ? rentes : null,
  };
}
