/*
 * Turns the customer's data into lists of rows, each with an icon, a label key and a finished
 * text. The three functions cover the person, the business and the contact details, and each has a
 * local helper that fills in what its rows have in common. Codes become labels through the
 * reference tables, while contact values pass through formatters or the translator. No state is
 * kept here, so the rows have to be built again when the data or the permission to edit changes.
 */
import { getAddressDisplayValue } from 'app/core/formats/address-helper';
import { formatPhoneNumber } from 'app/core/formats/string-utils';
import type { Translator } from 'app/core/i18n/translator';
import type { GeneralCustomerData } from 'app/customer/api/customer-records';
import type { ContactInformation, PostalAddress } from 'app/customer/api/personal-data-records';
import type { ReferenceTables } from 'app/customer/state/references.state';
import { UserProfileType } from 'app/home/rules/network-types';
import { getCanvassingPreference, getChannelsPreference } from './contact-preferences';

/** A detail of the customer. */
export interface ProfileRow {
  /**
   * For the rows about the person and the business, this is also the last part of the label's
   * translation key, so both have to change together.
   */
  id: string;
  icon: string;
  /** Translation key. */
  label: string;
  /**
   * Text ready to be shown, unlike `label`, which still has to be translated.
   */
  value: string;
  /** Analytics event of a tap, which is also sent if the customer can't change the detail. */
  tracking?: string;
  /**
   * Not set in the rows about the business.
   */
  isEditable?: boolean;
}

/** Returns "-" if there is no code, and an empty text if the table lacks the code. */
const labelOf = (table: ReadonlyMap<string, string>, code: string | undefined): string => (code ? (table.get(code) ?? '') : '-');

/** Returns the rows about the person. Companies have none. */
export function personalRows(
  { profil, situationPerso: held }: GeneralCustomerData,
  tables: ReferenceTables,
  isEditable: boolean,
): ProfileRow[] {
  // A profile such as PRO passes both this check and the one for the business, so it gets both
  // lists.
  if (!held || profil === UserProfileType.PE || profil === UserProfileType.ENT) return [];
  // The topic is passed separately because the analytics name can differ from the id, as with
  // "marital.status" and "maritalStatus".
  const row = (id: string, icon: string, topic: string, value: string) => ({
    id,
    icon,
    label: `settings.customerData.personal.${id}`,
    value,
    tracking: `settings.customer-data.personal.${topic}.update`,
    isEditable,
  });
  // With `??`, a customer without children gets "0". With `||`, the 0 would turn into "-".
  return [
    row('maritalStatus', 'e20-spouse', 'marital.status', labelOf(tables.maritalStatus, held.situationMaritale)),
    row('childrenCount', 'e21-child-birth', 'children.count', String(held.nbEnfants ?? '-')),
    row('housingQuality', 'a74-house-red', 'housing.quality', labelOf(tables.housingQuality, held.codeQualiteOccupant)),
    row('profession', 'e22-education', 'profession', labelOf(tables.profession, held.codeProfession)),
    row('homeIncome', 'd01-investments', 'homeIncome', labelOf(tables.homeIncome, held.codeTrancheRevenu)),
  ];
}

/** Returns the rows about the customer's business. Private customers have none. */
export function professionalRows({ profil, situationPro: held }: GeneralCustomerData, tables: ReferenceTables): ProfileRow[] {
  if (!held || profil === UserProfileType.PART) return [];
  // An unknown code arrives here as an empty text and stays empty, as `??` replaces only null and
  // undefined.
  const row = (id: string, icon: string, value: string | undefined) => ({
    id,
    icon,
    label: `settings.customerData.professional.${id}`,
    value: value ?? '-',
  });
  return [
    row('activity', 'f41-business-bag', labelOf(tables.companyActivity, held.codeApe)),
    row('siret', 'f36-policy-documents', held.siretNumber),
    row('legalForm', 'd04-legal-expenses', labelOf(tables.legalForm, held.formeJuridique)),
    row('fiscalPeriod', 'h13-tape-caculator', held.finExerciceComptable),
    row('turnover', 'd15-premium_euro', labelOf(tables.turnover, held.ca)),
  ];
}

/** Returns the rows with the contact details and preferences. */
export function contactRows(
  contact: ContactInformation,
  address: PostalAddress | undefined,
  isEditable: boolean,
  translate: Translator,
): ProfileRow[] {
  // Here `||` also turns an empty text into "-", unlike in the rows about the business.
  const row = (id: string, icon: string, label: string, topic: string, value: string | undefined) => ({
    id,
    icon,
    label: `profile.section.contact.${label}.label`,
    value: value || '-',
    tracking: `settings.customer-data.personal.${topic}.update`,
    isEditable,
  });
  // Kept in a variable because its event is removed below if the contact details can't be edited.
  // The other contact rows keep theirs.
  const mobile = row('mobilePhone', 'g74-mobile', 'information.mobile', 'mobile', formatPhoneNumber(contact.telephoneMobile));
  const channels = row(
    'channelPreference',
    'g03-inbox',
    'preferences.channels',
    'channel',
    getChannelsPreference(contact.contacts, translate),
  );
  const offers = getCanvassingPreference(contact.contacts, translate);
  // In the rows that are spread, the property written after the spread wins. The channels can thus
  // be edited only with both the permission and the management "DIRECTE", and the canvassing
  // preference can't be edited here at all.
  return [
    row('address', 'products/a74-house', 'information.address', 'address', getAddressDisplayValue(address)),
    row('phone', 'g12-phone', 'information.landline', 'landline', formatPhoneNumber(contact.telephoneFixe)),
    { ...mobile, tracking: isEditable ? mobile.tracking : undefined },
    row('email', 'products/g02-message', 'information.email', 'email', contact.email),
    { ...channels, isEditable: isEditable && contact.statutGestion === 'DIRECTE' },
    { ...row('canvassingPreference', 'f43-present', 'preferences.canvassing', 'canvassing', offers), isEditable: false },
  ];
}

/**
 * The same for each customer: the dots are a fixed text and tell nothing about the password or its
 * length.
 */
export const CREDENTIALS_ROW: ProfileRow = {
  id: 'credentials',
  icon: 'f19-lock-symbol',
  label: 'profile.section.credentials.label',
  value: '••••••',
  tracking: 'settings.update.password',
  isEditable: true,
};
