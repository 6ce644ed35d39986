import { address } from '../address.ts';
import { offices } from '../offices.ts';
import type { ContractInShort } from '../contracts.ts';
import { entreprise } from './entreprise.ts';

/** A company with thousands of claims by its employees. An external body manages the benefits. */
export const groupe = {
  ...entreprise,
  clientReferent: {
    ...entreprise.clientReferent,
    infosGeneralesClient: {
      ...entreprise.clientReferent.infosGeneralesClient,
      idRce: '2000064902',
      nom: 'Transports Lannier',
      raisonSociale: 'Transports Lannier',
      profil: 'ENT',
      situationPro: { siretNumber: '00000000000041', codeApe: '4941A', formeJuridique: '5710', finExerciceComptable: '31/12', ca: '06' },
    },
    contactPerso: { mail: 'rh@transports-lannier.example', telPortable: '0639987748', telFixe: '0261910377' },
    contactPro: { mail: 'rh@transports-lannier.example' },
    adresse: address('2 AVENUE DU FRET', '35000', 'RENNES'),
  },
  contrats: [
    {
      famille: 'prevoyance-entreprise',
      numero: '7410/05120/02',
      dateEffet: '01012015',
      cotisation: 1284500,
      enDelegationPrestation: true,
    },
  ] satisfies ContractInShort[],
  bureaux: [offices.broker],
};
