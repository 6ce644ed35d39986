import { address } from '../address.ts';
import { claim } from '../claims.ts';
import { offices } from '../offices.ts';
import { type ContractInShort, lastYear } from '../contracts.ts';

/** A restaurant owner, insured as a professional and as a private person. */
export const professionnel = {
  clientReferent: {
    infosGeneralesClient: {
      idRce: '1000391527',
      civiliteCient: '01',
      nom: 'Benamar',
      prenom: 'Karim',
      raisonSociale: 'La Table de Karim',
      dateNaissance: '03091976',
      profil: 'PRO',
      reseau: offices.agent.reseau,
      codeIntermediaire: offices.agent.codeIntermediaire,
      situationPerso: {
        situationMaritale: '05',
        codeQualiteOccupant: '02',
        codeProfession: '22',
        codeTrancheRevenu: '05',
        nbEnfants: 0,
      },
      situationPro: { siretNumber: '00000000000017', codeApe: '5610A', formeJuridique: '5499', finExerciceComptable: '31/12', ca: '03' },
    },
    contactPerso: { mail: 'karim.benamar@courriel.example', telPortable: '0639985516', telFixe: '0465710947' },
    contactPro: { mail: 'contact@latabledekarim.example' },
    adresse: address('7 CHEMIN DU LAVOIR', '69110', 'SAINTE-FOY-LES-LYON'),
    donneesAffilie: { flagAffilieUES: false, gestionDeleguee: false, idsRceEntreprisesAffilie: [] },
  },
  contrats: [
    {
      famille: 'biens-professionnels',
      numero: '0457118260',
      dateEffet: '01042019',
      cotisation: 2140.8,
      libelle2Contrat: 'La Table de Karim',
      listSinistre: [claim('0025093341', '08112025', { dateCloture: '22012026', montant: 3120 })],
    },
    { famille: 'vehicules-professionnels', numero: '0457118344', dateEffet: '01042019', cotisation: 1386 },
    { famille: 'responsabilite-civile-pro', numero: '0457120071', dateEffet: '01042019', cotisation: 412.2 },
    { famille: 'protection-juridique-pro', numero: '0457120155', dateEffet: '15012021', cotisation: 288 },
    { famille: 'sante', numero: '0039820416', dateEffet: '01012020', cotisation: 1494 },
    {
      famille: 'sante',
      numero: '0033 107267',
      dateEffet: '01012021',
      actif: false,
      dateResiliation: lastYear('3112'),
      libelle2Contrat: 'Renfort Optique et Dentaire',
    },
    {
      famille: 'habitation',
      numero: '0042517703',
      dateEffet: '15092017',
      cotisation: 402.12,
      libelle2Contrat: 'Maison, 7 chemin du Lavoir',
      listSinistre: [claim('0026118850', '30112026')],
    },
  ] satisfies ContractInShort[],
  bureaux: [offices.agent],
};
