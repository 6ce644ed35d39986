/*
 * Runs `assistancePhone` over combinations of sales network, intermediaries and customer, and
 * compares the number it returns, or undefined if there's none to offer. The fixtures hold only
 * the fields that matter to a case and are cast to the full types.
 */
import type { ClientReferent, Contract, Intermediary } from 'app/customer/api/customer-records';
import * as points from 'app/home/rules/contact-points';
import { assistancePhone } from './assistance-phone';

/**
 * Every intermediary has the office number '04', so an expected '04' means that the number came
 * from the office.
 */
const intermediary = (libelle: string, email?: string) => ({ reseau: { libelle }, bureau: { telephone1: '04' }, email }) as Intermediary;
const customerOf = (libelle: string, own: Partial<ClientReferent> = {}) =>
  ({ infosGeneralesClient: { reseau: { libelle } }, ...own }) as ClientReferent;

const agent = customerOf('AGENT');
/**
 * Belongs to a broker's network as well, so its row shows that being an employee of the group
 * outranks the broker's '04'.
 */
const ofGroup = customerOf('COURTIER', { donneesAffilie: { flagAffilieUES: true } });
const advised = customerOf('AGENT', { conseillerCommercial: { telephoneMobile: '06' } });
const atDesk = customerOf('AGENT', { conseillerCommercial: { numeroTelephone: '01' } });
/**
 * An adviser without any number isn't the same as no adviser: this customer gets undefined, while
 * `agent`, who has no adviser, gets customer service for the same kind of intermediary.
 */
const unreachable = customerOf('AGENT', { conseillerCommercial: {} });

describe('declaring a claim by phone', () => {
  // The first two rows differ in the flag: with it, customer service replaces the agent's '04'.
  // The second also shows that the agent is preferred to the direct network when both are present.
  // Where the list of intermediaries is empty, the customer's own network decides, and only
  // 'DIRECT' yields a number.
  it.each([
    ['a customer of the salaried advisers', true, [intermediary('AGENT')], agent, points.CUSTOMER_SERVICE_PHONE],
    ['a customer of an agent', false, [intermediary('AGENT'), intermediary('DIRECT')], agent, '04'],
    ['a customer of a broker', false, [intermediary('COURTIER')], agent, '04'],
    ['an employee of the group', false, [intermediary('COURTIER')], ofGroup, points.HEALTH_RELATIONS_PHONE],
    ['a customer with an adviser', false, [intermediary('SALARIE')], advised, '06'],
    ['a customer whose adviser has no mobile number', false, [intermediary('SALARIE', 'a@b.example')], unreachable, undefined],
    ['a customer whose adviser has only a landline', false, [intermediary('SALARIE')], atDesk, undefined],
    ['a customer without an adviser', false, [intermediary('SALARIE')], agent, points.CUSTOMER_SERVICE_PHONE],
    ['a customer of the direct network', false, [intermediary('DIRECT')], agent, points.REMOTE_CENTRE_PHONE],
    ['a customer of the direct network without an intermediary', false, [], customerOf('DIRECT'), points.REMOTE_CENTRE_PHONE],
    ['a customer of an agent without an intermediary', false, [], agent, undefined],
    ['a customer without any data', false, [], {}, undefined],
  ])('offers %s the right number, if there is one', (_, isFromEmployeeNetwork, intermediaries, customer, phone) => {
    // Left empty in every case, so nothing here depends on contracts.
    const contracts: Contract[] = [];
    expect(assistancePhone({ isFromEmployeeNetwork, intermediaries, customer, contracts })).toBe(phone);
  });
});
