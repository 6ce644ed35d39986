/*
 * Checks which address `partnerOf` picks from a reply: the one among the elements comes first,
 * then `urlPartenaire`, and neither counts unless it begins with http or https in upper or lower
 * case.
 */
import { initODMPayload } from 'app/claims/rules/claims-path';
import { partnerOf } from './ways-out';

describe('a declaration whose questions are all answered', () => {
  it.each([
    ['https://a.example', 'https://b.example', 'https://a.example'],
    ['', 'https://b.example', 'https://b.example'],
    ['javascript:alert(1)', 'HTTPS://b.example', 'HTTPS://b.example'],
    ['', ' javascript:alert(1)', undefined],
    ['', undefined, undefined],
  ])('continues on the site of a partner only if the URL is safe: %j, %j', (valeurElement, urlPartenaire, address) => {
    const reply = initODMPayload('MRH');
    reply.parcoursIndemnisation = { elements: [{ typeElement: 'urlPartenaire', valeurElement }], urlPartenaire };
    // The addresses are already set here, so only `complet` holds the result back.
    expect(partnerOf(reply)).toBeUndefined();
    reply.questionnaire.complet = true;
    expect(partnerOf(reply)).toBe(address);
  });
});
