import { offices } from '../offices.ts';
import type { ContractInShort } from '../contracts.ts';

/** A private person with many contracts: one for every family page, ended ones, and numbers with a slash and with a blank. */
export const particulier = {
  clientReferent: {
    infosGeneralesClient: {
      idRce: '1000246813',
      civiliteCient: '02',
      nom: 'Aubertin',
      prenom: 'Camille',
      dateNaissance: '12041981',
      profil: 'PART',
      reseau: offices.agent.reseau,
      codeIntermediaire: offices.agent.codeIntermediaire,
    },
    contactPerso: { mail: 'camille.aubertin@courriel.example', telPortable: '0639981204', telFixe: '0465710822' },
    donneesAffilie: { flagAffilieUES: false, gestionDeleguee: false, idsRceEntreprisesAffilie: [] },
  },
  contrats: [
    { famille: 'sante', numero: '0038114207', dateEffet: '01012019', cotisation: 1062.48 },
    { famille: 'auto-moto', numero: '0041729380', dateEffet: '01032021', cotisation: 1698.42, listPrecisionContrat: ['DA-393-MK RENAULT'] },
    {
      famille: 'habitation',
      numero: '0041730016',
      dateEffet: '15092018',
      cotisation: 318.6,
      libelle2Contrat: 'Appartement, 12 rue des Tilleuls',
    },
    {
      famille: 'assurance-animaux-compagnie',
      numero: 'AN 204517',
      dateEffet: '04062023',
      cotisation: 286.8,
      libelle2Contrat: 'Formule Intégrale, Vanille',
    },
    { famille: 'epargne', numero: '9101/552/0837', dateEffet: '22112016', modePaiement: 'CHEQUE_N', periodicite: 'UNIQUE' },
    { famille: 'retraite-individuelle', numero: '448/310/2295', dateEffet: '01102012', cotisation: 1800, etatContrat: 'ACTIF_EN_COURS' },
    { famille: 'prevoyance', numero: '0052880143', dateEffet: '01012019', cotisation: 224.4 },
    { famille: 'accidents-vie', numero: '0047260918', dateEffet: '10052020', cotisation: 178.2 },
    { famille: 'protection-juridique', numero: '0047261102', dateEffet: '10052020', cotisation: 96 },
    { famille: 'protection-numerique', numero: '0060914475', dateEffet: '01022024', cotisation: 71.88 },
    {
      famille: 'auto-moto',
      numero: '0029305561',
      dateEffet: '12072014',
      actif: false,
      dateResiliation: '28022021',
      libelle2Contrat: 'Formule Tiers',
    },
    { famille: 'prevoyance-sante', numero: '0033902786', dateEffet: '01012017', actif: false, dateResiliation: '31122025' },
  ] satisfies ContractInShort[],
  bureaux: [offices.agent],
};
