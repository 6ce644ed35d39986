/*
 * Each entry holds the members in which a customer differs from "particulier": contracts, contact
 * details, or settings for the login, the password and the token. A changed clientReferent is
 * spread out in full, so it is complete by itself. In "toutes-familles" every family gets one
 * generated contract, followed by special ones whose numbers are the exported constants. The
 * generated values depend on the position: index 3 gives number 0070010411, unless groupContracts
 * has one, start 01042024 and a premium of 252, unless the family is retraite-individuelle. After
 * twelve families the start months begin again.
 */
import type { Customer } from './customers.ts';
import { particulier } from './people/particulier.ts';
import { everyFamily, type Family, lastYear } from './contracts.ts';

/**
 * These are the objects of "particulier" themselves. Variations that filter or pick contracts
 * share them, so changing one in place would change the base customer too.
 */
const { clientReferent, contrats } = particulier;
/**
 * The named details become null but keep their keys: without('mail') gives mail: null and leaves
 * both telephone numbers. The nested spreads keep the rest of clientReferent.
 */
const without = (...details: ('mail' | 'telPortable')[]): Partial<Customer> => ({
  clientReferent: {
    ...clientReferent,
    contactPerso: { ...clientReferent.contactPerso, ...Object.fromEntries(details.map((detail) => [detail, null])) },
  },
});

/** Numbers of contracts whose details differ from the recorded ones. */
export const SEVERAL_VEHICLES = '0070/09001';
/**
 * This number has a blank where the others have a slash, so lookups by file name must go through
 * plain() for it as well.
 */
export const OLDER_HOME = '0070 09002';
/**
 * The one contract of "toutes-familles" with actif set to false. documentsOf therefore uses
 * recorded documents for it only if there are some under this very number.
 */
export const RENTED_HOME = '0070/09005';
export const YOUNG_DOG = '0070/09004';
/**
 * Unlike the retirement contracts below, this one is also marked in its own record, by
 * etatContrat.
 */
export const REDUCED_RETIREMENT = '448/700/9003';
/**
 * This contract and the four below get identical records in "toutes-familles", apart from the
 * number. Code that treats them differently has to go by these constants.
 */
export const RETIREMENT_WITH_MANY_FUNDS = '448/700/9004';
export const RETIREMENT_WITH_ONE_FUND = '448/700/9005';
export const RETIREMENT_WITHOUT_FUNDS = '448/700/9006';
export const RETIREMENT_AT_CEILING = '448/700/9007';
export const RETIREMENT_WITHOUT_IBAN = '448/700/9008';

/** Numbers of the group contracts of the joinery, which is the customer "entreprise". */
const groupContracts: Partial<Record<Family, string>> = {
  'sante-salarie': '6300/04417/01/702',
  'prevoyance-salarie': '7410/04417/02/702',
  'retraite-collective': '467/04417/702',
  'sante-entreprise': '6300/04417/01',
  'prevoyance-entreprise': '7410/04417/02',
};

/**
 * The order here is the order of the contracts in "famille". The first match counts: of the two
 * auto-moto contracts, the active 0041729380 is taken and the ended 0029305561 left out. Each code
 * must occur among the contracts of "particulier", or the list would hold undefined.
 */
const OF_A_FAMILY = ['sante', 'auto-moto', 'habitation', 'assurance-animaux-compagnie', 'epargne'];

/** Variations of the customer "particulier", for special cases of the app. */
export const variations: Record<string, Partial<Customer>> = {
  famille: { contrats: OF_A_FAMILY.map((family) => contrats.find(({ famille }) => famille === family)!), rentes: [] },
  'toutes-familles': {
    contrats: [
      ...everyFamily.map((famille, index) => ({
        famille,
        numero: groupContracts[famille] ?? `00700${10000 + index * 137}`,
        dateEffet: `01${String((index % 12) + 1).padStart(2, '0')}2024`,
        cotisation: famille === 'retraite-individuelle' ? 1800 : 180 + 24 * index,
      })),
      { famille: 'auto-moto', numero: SEVERAL_VEHICLES, dateEffet: '01022024', cotisation: 1176, libelle2Contrat: 'Cinq véhicules' },
      {
        famille: 'habitation',
        numero: OLDER_HOME,
        dateEffet: '15032009',
        cotisation: 240,
        categorieFamille: {
          bloc: 'Mes biens',
          familleProduit: 'habitation',
          libelleProduitTranscode: 'Casavel Occupant',
          dematFiliere: 'IARD',
          sphere: 'PERSO',
        },
      },
      {
        famille: 'habitation',
        numero: RENTED_HOME,
        dateEffet: '01092020',
        actif: false,
        dateResiliation: lastYear('3108'),
        libelle2Contrat: 'Studio, 4 place du Marché',
      },
      {
        famille: 'assurance-chiens-chats',
        numero: YOUNG_DOG,
        dateEffet: '01112026',
        cotisation: 198,
        libelle2Contrat: 'Formule Confort, Pixel',
      },
      {
        famille: 'retraite-individuelle',
        numero: REDUCED_RETIREMENT,
        dateEffet: '01012015',
        cotisation: 1800,
        etatContrat: 'EN_REDUCTION_REDUIT',
      },
      ...[
        RETIREMENT_WITH_MANY_FUNDS,
        RETIREMENT_WITH_ONE_FUND,
        RETIREMENT_WITHOUT_FUNDS,
        RETIREMENT_AT_CEILING,
        RETIREMENT_WITHOUT_IBAN,
      ].map((numero) => ({ famille: 'retraite-individuelle', numero, dateEffet: '01012008', cotisation: 1800 }) as const),
    ],
  },
  'sans-contrat': { contrats: [], informationRefusal: 'no_contracts' },
  'liste-vide': { contrats: [], rentes: [] },
  'un-contrat': { contrats: contrats.filter(({ famille }) => famille === 'accidents-vie'), rentes: [] },
  'contrats-termines': { contrats: contrats.filter((contract) => 'actif' in contract && !contract.actif), rentes: [] },
  'mot-de-passe-expire': { passwordIs: 'expired' },
  'mot-de-passe-temporaire': { passwordIs: 'temporary' },
  'mot-de-passe-special': { password: `L'été "2026" \\ </script>` },
  'sans-email': without('mail'),
  'sans-mobile': without('telPortable'),
  'sans-email-ni-mobile': without('mail', 'telPortable'),
  // Data in the formats of older systems.
  'donnees-anciennes': {
    clientReferent: {
      ...clientReferent,
      infosGeneralesClient: { ...clientReferent.infosGeneralesClient, civiliteCient: '04' },
      contactPerso: { ...clientReferent.contactPerso, mail: 'camille.aubertin@courriel.example ', telPortable: '+33639981204' },
    },
    consentements: undefined,
  },
  'dossier-a-actualiser': { dossierClient: 'A_ACTUALISER' },
  'annonce-sms': { onboarding: 'ON_BOARDING_MFA_AVEC_TEL' },
  'annonce-sms-sans-mobile': { ...without('telPortable'), onboarding: 'ON_BOARDING_MFA_SANS_TEL' },
  'code-sms-en-attente': { hasToWaitForCode: true },
  'compte-bloque': { loginRefusal: '1' },
  'refus-1009': { loginRefusal: '1009' },
  'refus-inconnu': { loginRefusal: '3' },
  'refus-sans-code': { loginRefusal: '' },
  'jeton-signature': { token: 'signature' },
  'jeton-audience': { token: 'audience' },
  'jeton-nonce': { token: 'nonce' },
  'jeton-expire': { token: 'expired' },
};
