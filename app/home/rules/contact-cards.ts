import {
  hasActiveHealthContract,
  hasContactServiceClient,
  hasContractEligibleForContact,
  hasIndividualHealthContract,
  hasOtherThanHealthContracts,
  hasTQRContract,
} from 'app/contracts/rules/service-eligibility';
import type { Translator } from 'app/core/i18n/translator';
import type { ClientReferent, Intermediary, VisionClient } from 'app/customer/api/customer-records';
import * as points from './contact-points';
import { IntermediaryContact, groupedHours, intermediaryContact } from './intermediary-helper';
import { PARIS } from './time-zones';

/** A person or service that the customer can contact. */
export interface ContactCard extends IntermediaryContact {
  urlImage: string;
}

const NO_PHOTO = 'assets/img/icons/agent-avatar.svg';

/**
 * Returns the customer's contacts, which can be the intermediary, the health centre and the customer service. The one to ask first comes
 * first. The health centre only answers questions about health, so for other contracts, the customer service replaces an intermediary who
 * can't be reached.
 */
export function contactCards(view: VisionClient, translate: Translator, isAboutGoods = false): ContactCard[] {
  const { clientReferent: customer, listeContrats, listeRentes, listeIntermediaires } = view;
  const contracts = listeContrats ?? [];
  const intermediary = listeIntermediaires?.[0];
  const hasOwn = intermediary && hasContractEligibleForContact(contracts, customer, intermediary);
  const own = hasOwn ? [intermediaryCard(intermediary, customer, translate)] : [];
  const health = hasTQRContract(contracts, customer) ? [healthCard(translate)] : [];
  const hasAnnuity = !!listeRentes?.length;
  const hasOnlyHealth = !hasAnnuity && !hasOtherThanHealthContracts(contracts);
  const isReplaced = !own.some(canBeReached) && !(hasOnlyHealth && health.length);
  const isServed = isReplaced || hasAnnuity || hasContactServiceClient(customer, intermediary);
  const service = isServed ? [customerServiceCard(translate)] : [];

  const hasOwnHealth = hasIndividualHealthContract(contracts);
  // Once an employer's health contract has ended, the health centre only comes first if the customer has nothing else. The same goes
  // for questions about goods.
  const isAboutHealth = hasOnlyHealth || (!isAboutGoods && (hasOwnHealth || hasActiveHealthContract(view)));
  const desks = isAboutHealth ? [...health, ...service] : [...service, ...health];
  if (isReplaced) return [...desks, ...own];
  // Customers whose health contract comes from their employer ask the health centre first.
  return isAboutHealth && !hasOwnHealth ? [...health, ...own, ...service] : [...own, ...desks];
}

const canBeReached = ({ phone, email, hasCallback }: ContactCard) => !!phone || !!email || hasCallback;

function intermediaryCard(intermediary: Intermediary, customer: ClientReferent, translate: Translator): ContactCard {
  const contact = intermediaryContact(intermediary, customer, translate);
  return {
    ...contact,
    urlImage: intermediary.urlPhotoAgence || NO_PHOTO,
    hasCallback: contact.hasCallback && !!intermediary.flagDemandeDeRappel,
  };
}

const SERVICE = {
  urlImage: NO_PHOTO,
  address: null,
  displayLocation: false,
  displayOpeningHours: true,
  timeZone: PARIS,
  hasCallback: false,
};

const healthCard = (translate: Translator): ContactCard => ({
  ...SERVICE,
  ...groupedHours(['08:30', '18:30'], translate),
  name: translate('intermediary.name.orvantisHealth'),
  phone: points.HEALTH_RELATIONS_PHONE,
  email: points.HEALTH_RELATIONS_EMAIL,
  sideContentHelps: [translate('intermediary.noticeSante')],
});

const customerServiceCard = (translate: Translator): ContactCard => ({
  ...SERVICE,
  ...groupedHours(['09:00', '17:30'], translate),
  name: translate('intermediary.name.serviceRelationClient'),
  phone: points.CUSTOMER_SERVICE_PHONE,
  email: null,
  sideContentHelps: [translate('intermediary.notice2')],
});
