/*
 * Checks the rows built for the settings: how many a profile gets, how codes and missing values
 * are shown, and which contact rows can be edited. Fake tables and a fake translator return parts
 * of the names and keys they are asked for, so the expected texts show which table or key was
 * used.
 */
import type { ReferenceTables } from 'app/customer/state/references.state';
import { contactRows, personalRows, professionalRows } from './profile-rows';

/**
 * Whatever table is read, it knows only the code 01, so any other code counts as unknown.
 */
const tables = new Proxy({}, { get: (_, name: string) => new Map([['01', `${name} 01`]]) }) as ReferenceTables;
/**
 * Keeps the two parts before the last one: a key that ends in "channel.choice.mail.label" becomes
 * "choice.mail".
 */
const translate = (key: string) => key.split('.').slice(-3, -1).join('.');

describe("the customer's details", () => {
  it.each([
    ['PART', [5, 0]],
    ['PRO', [5, 5]],
    ['PE', [0, 5]],
    ['ENT', [0, 5]],
  ])('of the profile %s have %j rows about the person and the business', (profil, expected) => {
    const general = { profil, situationPerso: {}, situationPro: {} };
    expect([personalRows(general, tables, true).length, professionalRows(general, tables).length]).toEqual(expected);
    // Without the data about the person or the business there are no rows, whereas the empty
    // objects above give rows filled with "-".
    expect([...personalRows({ profil }, tables, true), ...professionalRows({ profil }, tables)]).toEqual([]);
  });

  it('show the label of a code, "-" for a missing value, and nothing for an unknown code', () => {
    // The 0 has to appear as "0", not as a missing value.
    const situationPerso = { situationMaritale: '01', nbEnfants: 0, codeProfession: '99' };
    const values = personalRows({ profil: 'PART', situationPerso }, tables, true).map(({ value }) => value);
    expect(values).toEqual(['maritalStatus 01', '0', '-', '', '-']);
  });

  const allowed = { contactEmail: true, contactCourrier: true, demarchageVelsam: true, demarchageVelnor: true };
  it.each([
    ['unknown', undefined, ['-', '-']],
    ['none', { contactSms: false }, ['no.choice', 'no.choice']],
    ['some', allowed, ['choice.mail, choice.email', 'choice.init orvantis.iard, orvantis.vie']],
  ])('show through which channels and from which companies the customer accepts offers: %s', (_, contacts, expected) => {
    const rows = contactRows({ contacts }, undefined, true, translate);
    // The first four rows are the address, the two phone numbers and the email, so the two
    // preferences remain.
    expect(rows.slice(4).map(({ value }) => value)).toEqual(expected);
  });

  const four = ['address', 'phone', 'mobilePhone', 'email'];
  it.each([
    [true, 'DIRECTE', [...four, 'channelPreference']],
    [true, 'INTERMEDIEE', four],
    [false, 'DIRECTE', []],
  ])('can be changed with the permission %s and the management "%s": %j', (isEditable, statutGestion, expected) => {
    const rows = contactRows({ statutGestion }, undefined, isEditable, translate);
    expect(rows.filter((row) => row.isEditable).map(({ id }) => id)).toEqual(expected);
  });
});
