import { bankDetails } from '../bank-details/bank-details.ts';
import { plain, summary } from './contracts.ts';
import { annuityDocumentsOf, everyDocumentOf } from '../documents/documents.ts';
import { contactInformation, postalAddress } from '../profile/records.ts';
import { type Customer, customers, globalView } from './customers.ts';

/** The demo uses the first customer. Her contract numbers have no spaces or slashes, as they are used as file names. */
const known = customers.get('particulier')!;
export const demoCustomer: Customer = {
  ...known,
  contrats: known.contrats.map((contract) => ({ ...contract, numero: plain(contract.numero) })),
  rentes: known.rentes!.map((annuity) => ({ ...annuity, idContrat: plain(annuity.idContrat!) })),
};

/** Files under "assets/demo/" with the data that the back ends would return for the demo's customer. */
export const demoRecords: Record<string, unknown> = {
  'customer/vision-client': globalView(demoCustomer),
  'customer/address': { adressePostale: postalAddress(demoCustomer) },
  'customer/contact-information': contactInformation(demoCustomer),
  'customer/dematerialization-status': { dematerialisation: demoCustomer.dematerialisation },
  'documents/client-documents': everyDocumentOf(demoCustomer),
  'documents/annuity-document-list': annuityDocumentsOf(demoCustomer),
  'customer/ibans': bankDetails(demoCustomer),
  ...Object.fromEntries(
    demoCustomer.contrats.map((contract) => [`contract-details/contract-summary/${contract.numero}`, summary(contract)]),
  ),
};
