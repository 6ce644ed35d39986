import { address } from '../address.ts';
import { offices } from '../offices.ts';
import type { ContractInShort } from '../contracts.ts';

/** An employee of the joinery (the customer "entreprise"), insured by its group contracts. An external body manages her health contract. */
export const salarie = {
  clientReferent: {
    infosGeneralesClient: {
      idRce: '1000517390',
      civiliteCient: '02',
      nom: 'Le Goff',
      prenom: 'Inès',
      dateNaissance: '27021993',
      profil: 'PART',
      reseau: offices.broker.reseau,
      codeIntermediaire: offices.broker.codeIntermediaire,
      situationPerso: {
        situationMaritale: '01',
        codeQualiteOccupant: '04',
        codeProfession: '54',
        codeTrancheRevenu: '02',
        nbEnfants: 0,
      },
    },
    contactPerso: { mail: 'ines.legoff@courriel.example', telPortable: '0639983349', telFixe: null },
    adresse: address('9 RUE DU MOULIN BLANC', '35200', 'RENNES'),
    donneesAffilie: {
      flagAffilieUES: false,
      gestionDeleguee: true,
      idsRceEntreprisesAffilie: ['2000058146'],
      statutPulsariaEntreprise: 1,
      statutPulsariaAffilie: null,
    },
  },
  contrats: [
    {
      famille: 'sante-salarie',
      numero: '6300/04417/01/118',
      dateEffet: '01032023',
      modePaiement: null,
      enDelegationPrestation: true,
      enDelegationFraisMedicaux: true,
    },
    { famille: 'prevoyance-salarie', numero: '7410/04417/02/118', dateEffet: '01032023' },
    { famille: 'retraite-collective', numero: '467/04417/118', dateEffet: '01012026', etatContrat: 'ACTIF_EN_COURS' },
  ] satisfies ContractInShort[],
  bureaux: [offices.broker],
  statutGestion: 'DELEGUEE',
};
