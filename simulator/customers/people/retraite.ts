/*
 * Describes a customer whose annuities refer to contracts by number, written exactly as in
 * contrats, slashes included. Each row of rentes starts from one of two sets of shared members and
 * adds its own number, status and dates. The status decides about yearly statements:
 * annuityDocumentsOf takes codes 03 and 07, so R4280001 and S0910003 get one, while R1210002 (code
 * 02, from September 2028) and the ended S0910004 get none.
 */
import { address } from '../address.ts';
import { offices } from '../offices.ts';
import type { ContractInShort } from '../contracts.ts';

/**
 * Members shared by the two annuities from retirement contracts. idContrat is missing here because
 * it differs from row to row: 428/204/7717 and 121/204/7716, both found in contrats.
 */
const annuity = { idRentier: '80011946', dematFiliere: 'RETRAITE', societeRente: 'VIE', dateFin: null };
/**
 * Both accident annuities come from one contract, which isn't listed in contrats. The rows spread
 * this first, so the ended one can replace the null dateFin with 13022014, the day before its
 * successor starts.
 */
const accident = { idRentier: '80011946', idContrat: '0018220347', dematFiliere: 'IARD', societeRente: 'IARD', dateFin: null };

/** A retired man with annuities, served by one of the insurer's salaried advisers. */
export const retraite = {
  clientReferent: {
    infosGeneralesClient: {
      idRce: '1000083652',
      civiliteCient: '01',
      nom: 'Fontanel',
      prenom: 'Marcel',
      dateNaissance: '19061953',
      profil: 'PART',
      reseau: offices.employee.reseau,
      codeIntermediaire: offices.employee.codeIntermediaire,
      situationPerso: {
        situationMaritale: '07',
        codeQualiteOccupant: '02',
        codeProfession: '07',
        codeTrancheRevenu: '03',
        nbEnfants: 0,
      },
    },
    contactPerso: { mail: 'marcel.fontanel@courriel.example', telPortable: '0639980127', telFixe: '0536490655' },
    adresse: address('3 IMPASSE DES LAURIERS', '31500', 'TOULOUSE'),
    donneesAffilie: { flagAffilieUES: false, gestionDeleguee: false, idsRceEntreprisesAffilie: [] },
    conseillerCommercial: { nom: 'Vidal', prenom: 'Hélène', numeroTelephone: '0536490418', telephoneMobile: '0639984471' },
  },
  contrats: [
    { famille: 'retraite', numero: '121/204/7716', dateEffet: '01091998', periodicite: 'UNIQUE', modePaiement: 'CHEQUE_N' },
    { famille: 'retraite-individuelle', numero: '428/204/7717', dateEffet: '01011995', actif: false, etatContrat: 'INACTIF_SORTIE_REGLE' },
    { famille: 'obseques', numero: '0345660291', dateEffet: '01032016', cotisation: 432 },
    { famille: 'dependance', numero: '0331660455', dateEffet: '01032016', cotisation: 612 },
    { famille: 'sante', numero: '0030071948', dateEffet: '01012011', cotisation: 1878.96 },
    {
      famille: 'habitation',
      numero: '0040118826',
      dateEffet: '15091989',
      cotisation: 377.4,
      libelle2Contrat: 'Maison, 3 impasse des Lauriers',
    },
  ] satisfies ContractInShort[],
  rentes: [
    { ...annuity, idRente: 'R4280001', idContrat: '428/204/7717', active: true, statutCode: '07', dateEffet: '01072015' },
    { ...annuity, idRente: 'R1210002', idContrat: '121/204/7716', active: true, statutCode: '02', dateEffet: '01092028' },
    { ...accident, idRente: 'S0910003', active: true, statutCode: '03', dateEffet: '14022014' },
    { ...accident, idRente: 'S0910004', active: false, statutCode: '05', dateEffet: '14022004', dateFin: '13022014' },
  ],
  bureaux: [offices.employee],
};
