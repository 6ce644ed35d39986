/*
 * Makes the third-party payment cards of a customer for the current calendar year. `cardsOf`
 * selects the health contracts, and `cardOf` fills a recorded card with the data of the contract
 * and its recipients. Fields that aren't replaced keep their recorded values, so the recording
 * decides the full shape of a card.
 */
import { contract as fullContract } from '../customers/contracts.ts';
import type { Customer } from '../customers/customers.ts';
import { recording, type Subject } from '../recorded/recorded.ts';
import { recipientsOf } from './recipients.ts';

/**
 * Names only the fields that the code reads. The cards themselves have more, both from the
 * recording and added by `cardOf`.
 */
export interface Card {
  /**
   * Contract number and last two digits of the year, such as "1234-25" for contract 1234 in 2025.
   */
  numCarte: string;
  /** Milliseconds since 1970, like all dates of a card. */
  dateEdition: number;
  dateDebut: number;
  /**
   * The start of 31 December, not its end, so a comparison with the current time must allow for
   * that last day.
   */
  dateFin: number;
  entete: { ligneCartouche42: string; numeroAMC: string };
  /**
   * One entry for each recipient whose rights are current. It can be empty.
   */
  details: { beneficiaire: { prenom: string; nom: string; numINSEE: string } }[];
}

/**
 * The keys are the values of `lienFamilial`, so a new family link needs a label here.
 */
const ROLES = { ADHERENT: 'Souscripteur', CONJOINT: 'Conjoint', ENFANT: 'Enfant' };

/** Returns the start of a day in Paris, in milliseconds since 1970. In summer, the result is one hour late. */
const moment = (date: string): number => Date.parse(date.replace(/^(..)(..)(....)$/, '$3-$2-$1T00:00+01:00'));

function cardOf(subject: Subject): Card {
  const [, { numero }] = subject;
  const year = new Date().getFullYear();
  // Only the first recorded card serves as the model, so the recording must contain at least one.
  const [model] = (recording('health/third-party-cards') as { resultat: { eCarteTPs: Card[] } }).resultat.eCarteTPs;
  // Supplies the fields common to each recipient's entry. Its `beneficiaire` is replaced as a
  // whole, so no recorded person remains on the card.
  const [first] = model.details;
  return {
    ...model,
    numCarte: `${numero}-${year % 100}`,
    dateEdition: moment(`0812${year - 1}`),
    dateDebut: moment(`0101${year}`),
    dateFin: moment(`3112${year}`),
    entete: {
      ...model.entete,
      ligneCartouche42: `N°Adhérent ${numero}`,
      ...{ dataMatrix: [model.entete.numeroAMC, numero, `0101${year}`, `3112${year}`].join(';') },
    },
    details: recipientsOf(subject)
      .ayantDroits.filter(({ status }) => status === 'DROITS_EN_COURS')
      .map(({ prenom, nom, dateNaissance, numeroSecuriteSociale, lienFamilial, identifiantTQR }) => ({
        ...first,
        beneficiaire: {
          prenom,
          nom,
          dateNaissance: moment(dateNaissance),
          numINSEE: numeroSecuriteSociale,
          libelleBenef: ROLES[lienFamilial],
          tpNoe: true,
          refInterne: identifiantTQR,
        },
      })),
  };
}

/** Returns a card for each active health contract that the insurer manages itself. */
export const cardsOf = (customer: Customer): Card[] =>
  customer.contrats
    .filter((contract) => ['sante', 'sante-salarie'].includes(contract.famille))
    .filter((contract) => fullContract(contract).actif && !fullContract(contract).enDelegationFraisMedicaux)
    .map((contract) => cardOf([customer, contract]));
