import type { UserInfo } from '../../app/authentication/api/user-info.ts';
import type { Annuity, ClientReferent, GeneralCustomerData, Intermediary, VisionClient } from '../../app/customer/api/customer-records.ts';
import type { address } from './address.ts';
import { collaborateur } from './people/collaborateur.ts';
import { entreprise } from './people/entreprise.ts';
import { groupe } from './people/groupe.ts';
import { particulier } from './people/particulier.ts';
import { professionnel } from './people/professionnel.ts';
import { retraite } from './people/retraite.ts';
import { salarie } from './people/salarie.ts';
import { Refusal, type Sent } from '../http/answer.ts';
import { contract, type ContractInShort, plain } from './contracts.ts';
import { variations } from './variations.ts';

/** Initial data of every customer, unless a customer has other values. */
const FOR_ALL = {
  password: 'Orvantis-2026',
  statutGestion: 'DIRECTE',
  consentements: {
    contactCourrier: true,
    contactTel: true,
    contactSms: true,
    contactEmail: true,
    demarchageTavrel: false,
    demarchageVelnor: true,
    demarchageVelsam: false,
  },
  dematerialisation: { dematIARD: true, dematSante: true, dematPrevoyanceRetraite: false, dematFinancier: true },
  /** New bank accounts that are being processed, one for each contract. */
  ibansEnAttente: [{ numContrat: '0060914475', typeRemboursement: false, iban: 'FR7699058012200031055208152' }],
  /** Numbers of the contracts with an exceptional deposit in progress. */
  versements: [] as string[],
  /** Online requests sent since the simulator started. */
  demandes: [] as object[],
  /** Whether the regulatory customer file is up to date: "ACTUALISE", "A_ACTUALISER", "NON_ELIGIBLE" or "NON_ACTUALISABLE". */
  dossierClient: 'ACTUALISE',
};

type ForAll = typeof FOR_ALL;

type AnnuityOfCustomer = Annuity & Required<Pick<Annuity, 'idRentier' | 'statutCode' | 'dateEffet'>> & { systemeOrigine?: string };

export interface Customer extends ForAll {
  clientReferent: Sent<ClientReferent> & {
    infosGeneralesClient: GeneralCustomerData;
    contactPerso: { mail: string | null; telPortable: string | null; telFixe: string | null };
    adresse: ReturnType<typeof address>;
  };
  /** Address of the insured home and goods, which stays when the customer changes the postal address. */
  adresseAssuree: ReturnType<typeof address>;
  contrats: ContractInShort[];
  rentes?: AnnuityOfCustomer[];
  /** Records of the same person under another customer number. */
  doublons?: Sent<VisionClient>['listeClientsDoublons'];
  bureaux: Sent<Intermediary>[];
  passwordIs?: 'expired' | 'temporary';
  /** Notice about one-time codes to show before the home page. */
  onboarding?: string;
  /** Business code with which the gateway refuses the login; "" for a failure without a code. */
  loginRefusal?: string;
  /** Business code with which the gateway refuses the user information. */
  informationRefusal?: string;
  /** Whether the customer has to wait before a one-time code can be sent. */
  hasToWaitForCode?: boolean;
  /** Fault of the customer's identity token. */
  token?: 'signature' | 'audience' | 'nonce' | 'expired';
}

/** All customers who can log in, by login. */
export const customers = new Map<string, Customer>(
  Object.entries({ particulier, professionnel, entreprise, groupe, salarie, retraite, collaborateur, ...variations }).map(
    ([login, person]) => {
      const customer = { ...FOR_ALL, ...(login in variations && particulier), ...person } as Customer;
      return [login, { ...customer, adresseAssuree: customer.clientReferent.adresse }];
    },
  ),
);

export function userInfo({ clientReferent, passwordIs, onboarding, statutGestion }: Customer): Sent<UserInfo> {
  const { infosGeneralesClient: general, contactPerso: contact } = clientReferent;
  return {
    prenom: general.prenom ?? null,
    nom: general.nom!,
    email: contact.mail ?? null,
    telephoneMobile: contact.telPortable ?? null,
    isCodeConfidentielExpire: passwordIs === 'expired',
    isCodeConfidentielTemporaire: passwordIs === 'temporary',
    ecranOnboardingAAfficher: onboarding,
    reseau: general.reseau!.libelle,
    statutGestion,
  };
}

export const globalView = ({ clientReferent, contrats, rentes = [], bureaux, doublons, statutGestion }: Customer): Sent<VisionClient> => ({
  clientReferent,
  listeContrats: contrats.map(contract),
  listeRentes: rentes,
  listeIntermediaires: bureaux,
  listeClientsDoublons: doublons,
  modificationInfosPerso: statutGestion !== 'DELEGUEE',
});

/**
 * Returns the customer's contract with this number, which may be URL-encoded and lack its spaces and slashes. Refuses a number that isn't
 * one of the customer's contracts.
 */
export function contractOf({ contrats }: Customer, number: string): ContractInShort {
  const found = contrats.find(({ numero }) => plain(numero) === plain(number));
  if (!found) throw new Refusal(404, { message: `The customer has no contract ${number}` });
  return found;
}

export const fullName = ({ clientReferent }: Customer): string =>
  [clientReferent.infosGeneralesClient.prenom, clientReferent.infosGeneralesClient.nom].filter(Boolean).join(' ');

/** Returns 15 digits: sex, year and month of birth, then an invented end that is the same for all customers. */
export function socialSecurityNumber({ clientReferent }: Customer): string {
  const { civiliteCient, dateNaissance = '01011970' } = clientReferent.infosGeneralesClient;
  return `${civiliteCient === '01' ? 1 : 2}${dateNaissance.slice(6)}${dateNaissance.slice(2, 4)}9999900117`;
}
