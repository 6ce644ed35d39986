/*
 * Checks which lines of text the row shows for its properties, and where its links open on a
 * phone.
 */
import { vi } from 'vitest';
import { describe, expect, h, it, render } from '@stencil/vitest';
import { platform } from '../../shared/platform';
import './lx-list-item-4';

/**
 * Only the second piece is a link; together they must read "Appelez le 3240".
 */
const runs = [{ text: 'Appelez le' }, { text: '3240', clickableActive: true, url: 'tel:3240' }];

describe('lx-list-item-4', () => {
  // With `subtitle` set, a missing `arrayText` still gives an empty paragraph, while a missing
  // `secondSubtitle` gives none.
  it.each([
    ['only its title', {}, ['Aide']],
    ['its title and sentences', { subtitle: true, arrayText: runs, secondSubtitle: runs }, ['Aide', 'Appelez le 3240', 'Appelez le 3240']],
    ['an empty sentence while the texts are missing', { subtitle: true, secondSubtitle: undefined }, ['Aide', '']],
    [
      'overline and titleInverse in place of the title and sentences',
      { inverseTitles: true, overline: 'Étape 1', titleInverse: 'Vous', subtitle: true },
      ['Étape 1', 'Vous'],
    ],
  ])('shows %s', async (_, props, expected) => {
    const { root } = await render(<lx-list-item-4 title="Aide" {...props} />);
    // Title, overline and sentences are all paragraphs, so this list also checks their order.
    expect(Array.from(root.shadowRoot!.querySelectorAll('p'), (line) => line.textContent.trim())).toEqual(expected);
  });

  it('on a phone, opens phone numbers in place and web sites in a new window', async () => {
    vi.spyOn(platform, 'mobile').mockReturnValue(true);
    const site = { text: 'le site', clickableActive: true, url: 'https://assistance.example/' };
    const { root } = await render(<lx-list-item-4 subtitle arrayText={[...runs, site]} />);
    // The plain first piece makes no anchor, so two remain: the phone number, then the site, whose
    // `https:` address asks for a new window.
    expect(Array.from(root.shadowRoot!.querySelectorAll('a'), ({ target }) => target)).toEqual(['_self', '_blank']);
    vi.restoreAllMocks();
  });
});
