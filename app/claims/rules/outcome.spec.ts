/*
 * Checks how the claims engine's elements become the cards, the message and the generic exit of a
 * declaration's last page. Each case builds a small payload from element names and values, passes
 * it to one function and compares the whole result.
 */
import type { ClaimsPathPayload } from '../api/claims-path-records';
import { genericExit, outcomeCards, rocketMessage } from './outcome';

/**
 * The cast lets a payload consist of its elements alone. As object keys are unique, an element
 * type can occur just once per payload.
 */
const found = (elements: Record<string, string>) =>
  ({
    parcoursIndemnisation: { elements: Object.entries(elements).map(([typeElement, valeurElement]) => ({ typeElement, valeurElement })) },
  }) as ClaimsPathPayload;

describe('the end of a declaration', () => {
  it("shows the engine's cards, whose last link opens a new window", () => {
    const cards = outcomeCards(
      found({
        PARAMS_SORTIE_GENERIQUE: 'FERMER|Bonjour',
        PARAMS_SORTIE_GENERIQUE_RICHE: 'i1|Un\u00a0texte\u00a0long|<a href="/a">a</a> <a href="/b">b</a>|more',
        PARAMS_SORTIE_GENERIQUE_RICHE_2: '',
        PARAMS_SORTIE_GENERIQUE_RICHE_3: 'i3|Sans lien',
      }),
    );
    // The empty card is dropped and the fourth part, 'more', is ignored. Just the first no-break
    // space becomes a plain one, and just the last link gets the attributes.
    expect(cards).toEqual([
      {
        icon: 'i1',
        description: 'Un texte\u00a0long',
        alert: '<a href="/a">a</a> <a  part="highligthed" target="_blank" href="/b">b</a>',
      },
      { icon: 'i3', description: 'Sans lien', alert: '' },
    ]);
  });

  it.each([
    [{ COMPOSANT_FUSEE: 'a|b|c' }, 'a\nb\nc'],
    [{ COMPOSANT_FUSEE: '' }, ''],
    [{}, ''],
  ])("shows the engine's message: %j", (elements, message) => expect(rocketMessage(found(elements))).toBe(message));

  // The action is compared with its capitals: 'contact' gives a button but no contact, and an
  // empty action gives neither. Empty messages keep their place.
  it.each([
    ['FIN', 'CONTACT|a|b', { isDeclared: true, hasContact: true, hasButton: true, messages: ['a', 'b'] }],
    ['MAINTENANT', 'contact|a', { isDeclared: false, hasContact: false, hasButton: true, messages: ['a'] }],
    ['FIN', '|a||b', { isDeclared: true, hasContact: false, hasButton: false, messages: ['a', '', 'b'] }],
    ['PLUS_TARD', 'CONTACT|a', undefined],
  ])("shows the engine's own texts if it asks for them: %s, %s", (ETAPE_SORTIE_GENERIQUE, PARAMS_SORTIE_GENERIQUE, exit) => {
    expect(genericExit(found({ ETAPE_SORTIE_GENERIQUE, PARAMS_SORTIE_GENERIQUE }))).toEqual(exit);
  });
});
