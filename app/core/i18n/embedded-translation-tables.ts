import accountAccessProcesses from '../../../assets/i18n/account-access-processes.fr.json';
import atelio from '../../../assets/i18n/atelio.fr.json';
import auto from '../../../assets/i18n/auto.fr.json';
import cancelContract from '../../../assets/i18n/cancel-contract.fr.json';
import claims from '../../../assets/i18n/claims.fr.json';
import contract from '../../../assets/i18n/contract.fr.json';
import documents from '../../../assets/i18n/documents.fr.json';
import faq from '../../../assets/i18n/faq.fr.json';
import fast from '../../../assets/i18n/fast.fr.json';
import general from '../../../assets/i18n/fr.json';
import health from '../../../assets/i18n/health.fr.json';
import iban from '../../../assets/i18n/iban.fr.json';
import individualRetirement from '../../../assets/i18n/individual-retirement.fr.json';
import intermediary from '../../../assets/i18n/intermediary.fr.json';
import lcbftDataCollection from '../../../assets/i18n/lcbft-data-collection.fr.json';
import mrc from '../../../assets/i18n/mrc.fr.json';
import mrh from '../../../assets/i18n/mrh.fr.json';
import pets from '../../../assets/i18n/pets.fr.json';
import profile from '../../../assets/i18n/profile.fr.json';
import services from '../../../assets/i18n/services.fr.json';
import settings from '../../../assets/i18n/settings.fr.json';
import strongAuthentication from '../../../assets/i18n/strong-authentication.fr.json';

/** The phone app's texts, in its own code: it starts without a network. The web site downloads the same files. */
export const EmbeddedTranslationTables = [
  general,
  services,
  fast,
  lcbftDataCollection,
  accountAccessProcesses,
  strongAuthentication,
  claims,
  settings,
  contract,
  mrh,
  auto,
  documents,
  health,
  intermediary,
  profile,
  iban,
  faq,
  atelio,
  mrc,
  pets,
  cancelContract,
  individualRetirement,
];
