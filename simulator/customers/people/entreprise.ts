import { address } from '../address.ts';
import { offices } from '../offices.ts';
import type { ContractInShort } from '../contracts.ts';

/** A small company with group contracts for its employees, served by a broker. */
export const entreprise = {
  clientReferent: {
    infosGeneralesClient: {
      idRce: '2000058146',
      nom: 'Menuiserie Kerbrat',
      prenom: null,
      raisonSociale: 'Menuiserie Kerbrat',
      profil: 'PE',
      reseau: offices.broker.reseau,
      codeIntermediaire: offices.broker.codeIntermediaire,
      situationPro: { siretNumber: '00000000000025', codeApe: '4332A', formeJuridique: '5710', finExerciceComptable: '30/06', ca: '05' },
    },
    contactPerso: { mail: 'direction@menuiserie-kerbrat.example', telPortable: '0639987730', telFixe: '0261910358' },
    contactPro: { mail: 'direction@menuiserie-kerbrat.example' },
    adresse: address('14 RUE DES ARTISANS', '35000', 'RENNES'),
    donneesAffilie: { flagAffilieUES: false, gestionDeleguee: false, eligiblePulsariaEntreprise: true, statutPulsariaEntreprise: 1 },
  },
  contrats: [
    { famille: 'sante-entreprise', numero: '6300/04417/01', dateEffet: '01012022', cotisation: 18432 },
    { famille: 'prevoyance-entreprise', numero: '7410/04417/02', dateEffet: '01012022', cotisation: 9276 },
    {
      famille: 'biens-professionnels',
      numero: '0458203319',
      dateEffet: '01072020',
      cotisation: 4820.4,
      libelle2Contrat: 'Atelier de Rennes',
    },
    { famille: 'vehicules-professionnels', numero: '0458203402', dateEffet: '01072020', cotisation: 5164.8 },
    { famille: 'constructions', numero: '0458204127', dateEffet: '01072020', cotisation: 3690 },
    {
      famille: 'protection-numerique',
      numero: '0460917028',
      dateEffet: '01032025',
      cotisation: 540,
      csd: '263A',
      libelle2Contrat: 'Cyber Entreprise',
      categorieFamille: {
        bloc: 'Mon activité',
        familleProduit: 'protection-numerique',
        libelleProduitTranscode: 'Cyber Entreprise',
        dematFiliere: 'IARD',
        sphere: 'PRO',
      },
    },
  ] satisfies ContractInShort[],
  bureaux: [offices.broker],
};
