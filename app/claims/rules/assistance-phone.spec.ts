import type { ClientReferent, Contract, Intermediary } from 'app/customer/api/customer-records';
import * as points from 'app/home/rules/contact-points';
import { assistancePhone } from './assistance-phone';

const intermediary = (libelle: string, email?: string) => ({ reseau: { libelle }, bureau: { telephone1: '04' }, email }) as Intermediary;
const customerOf = (libelle: string, own: Partial<ClientReferent> = {}) =>
  ({ infosGeneralesClient: { reseau: { libelle } }, ...own }) as ClientReferent;

const agent = customerOf('AGENT');
const ofGroup = customerOf('COURTIER', { donneesAffilie: { flagAffilieUES: true } });
const advised = customerOf('AGENT', { conseillerCommercial: { telephoneMobile: '06' } });
const atDesk = customerOf('AGENT', { conseillerCommercial: { numeroTelephone: '01' } });
const unreachable = customerOf('AGENT', { conseillerCommercial: {} });

describe('to declare a claim', () => {
  it.each([
    ['a customer of the advisers', true, [intermediary('AGENT')], agent, points.CUSTOMER_SERVICE_PHONE],
    ['a customer of an agent', false, [intermediary('AGENT'), intermediary('DIRECT')], agent, '04'],
    ['a customer of a broker', false, [intermediary('COURTIER')], agent, '04'],
    ['a collaborator of the group', false, [intermediary('COURTIER')], ofGroup, points.HEALTH_RELATIONS_PHONE],
    ['who has an adviser', false, [intermediary('SALARIE')], advised, '06'],
    ['whose adviser has no mobile', false, [intermediary('SALARIE', 'a@b.example')], unreachable, undefined],
    ['whose adviser has a landline alone', false, [intermediary('SALARIE')], atDesk, undefined],
    ['who has no adviser', false, [intermediary('SALARIE')], agent, points.CUSTOMER_SERVICE_PHONE],
    ['a customer without an office', false, [intermediary('DIRECT')], agent, points.REMOTE_CENTRE_PHONE],
    ['without an intermediary, of a known network', false, [], customerOf('DIRECT'), points.REMOTE_CENTRE_PHONE],
    ['without an intermediary, of an agent', false, [], agent, undefined],
    ['of whom nothing is known', false, [], {}, undefined],
  ])('%s calls the right number', (_, isFromEmployeeNetwork, intermediaries, customer, phone) => {
    const contracts: Contract[] = [];
    expect(assistancePhone({ isFromEmployeeNetwork, intermediaries, customer, contracts })).toBe(phone);
  });
});
