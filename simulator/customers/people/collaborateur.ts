import { address } from '../address.ts';
import { claim } from '../claims.ts';
import type { ContractInShort } from '../contracts.ts';

/** An employee of the insurer itself, with its staff contracts and without an intermediary. */
export const collaborateur = {
  clientReferent: {
    infosGeneralesClient: {
      idRce: '1000640218',
      civiliteCient: '02',
      nom: 'Delorme',
      prenom: 'Sophie',
      dateNaissance: '08111988',
      profil: 'PART',
      reseau: { code: 'CR06', libelle: 'COLLABORATEUR' },
    },
    contactPerso: { mail: 'sophie.delorme@courriel.example', telPortable: '0639986682', telFixe: '0199003174' },
    adresse: address('31 AVENUE DES PLATANES', '92000', 'NANTERRE'),
    donneesAffilie: { flagAffilieUES: true, gestionDeleguee: false, idsRceEntreprisesAffilie: ['2000000001'] },
  },
  contrats: [
    { famille: 'sante-salarie', numero: 'AFGS0027741', dateEffet: '01092015', modePaiement: null, contractType: '1' },
    { famille: 'sante-salarie', numero: '6300/00001/02/771', dateEffet: '01092015', modePaiement: null, contractType: '2' },
    { famille: 'prevoyance-salarie', numero: '7410/00001/02/771', dateEffet: '01092015' },
    {
      famille: 'auto-moto',
      numero: '0043856120',
      dateEffet: '01032022',
      cotisation: 742.8,
      listPrecisionContrat: ['FK-207-TR PEUGEOT'],
      listSinistre: [claim('0026119402', '02122026'), claim('0024087716', '17052024', { dateCloture: '03092024', montant: 1284.5 })],
    },
  ] satisfies ContractInShort[],
  bureaux: [],
};
