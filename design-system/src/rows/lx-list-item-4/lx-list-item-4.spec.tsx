import { describe, expect, h, it, render } from '@stencil/vitest';
import './lx-list-item-4';

const runs = [{ text: 'Appelez le' }, { text: '3240', clickableActive: true, url: 'tel:3240' }];

describe('lx-list-item-4', () => {
  it.each([
    ['its title alone', {}, ['Aide']],
    ['its sentences', { subtitle: true, arrayText: runs, secondSubtitle: runs }, ['Aide', 'Appelez le 3240', 'Appelez le 3240']],
    ['no sentences before they come', { subtitle: true, secondSubtitle: undefined }, ['Aide', '']],
    [
      'the small line above the other title',
      { inverseTitles: true, overline: 'Étape 1', titleInverse: 'Vous', subtitle: true },
      ['Étape 1', 'Vous'],
    ],
  ])('shows %s', async (_, props, expected) => {
    const { root } = await render(<lx-list-item-4 title="Aide" {...props} />);
    expect(Array.from(root.shadowRoot!.querySelectorAll('p'), (line) => line.textContent.trim())).toEqual(expected);
  });
});
