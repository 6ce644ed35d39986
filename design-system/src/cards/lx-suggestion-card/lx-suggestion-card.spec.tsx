/*
 * Checks the markup clean-up and the events of the suggestion card. The link and button components
 * are imported so that they render for real and can be tapped. A helper renders the card, finds
 * parts in its shadow root and counts the events sent.
 */
import { describe, expect, h, it, render } from '@stencil/vitest';
import '../../inputs/lx-link-with-icon/lx-link-with-icon';
import '../../inputs/lx-primary-button/lx-primary-button';
import './lx-suggestion-card';

describe('lx-suggestion-card', () => {
  async function show(props: object = {}) {
    const page = await render(<lx-suggestion-card description="Conseil" text="Voir" {...props} />);
    const spies = ['checkEvent', 'buttonEvent', 'click'].map(page.spyOnEvent);
    const find = (part: string) => page.root.shadowRoot!.querySelector<HTMLElement>(part)!;
    // Counts come in the order `checkEvent`, `buttonEvent`, `click`, so [1, 0, 1] means one
    // `checkEvent` and one click.
    return { ...page, find, sent: () => spies.map(({ length }) => length) };
  }

  it('keeps `part` attributes in markup, for the styles of the page, and removes everything that could run code', async () => {
    const { find } = await show({
      alert:
        '<b part="bold">Coupez</b><img src="x" onerror="alert()"> <a href="javascript:alert()">tout</a> <a href="/" target="aide">ici</a>',
    });
    // The image disappears entirely, the script link loses its `href`, and the link with a
    // `target` gains `rel="noopener"`.
    expect(find('.alert').innerHTML).toBe('<b part="bold">Coupez</b> <a>tout</a> <a target="aide" href="/" rel="noopener">ici</a>');
  });

  // The button's handler stops the click from bubbling, hence 0 in its last column.
  it.each([
    ['the text', {}, '.description', [1, 0, 1]],
    ['the picture', { icon: 'f40-light-bulb' }, 'img', [1, 0, 1]],
    ['the right icon', { iconRightPresence: true }, '.right', [1, 0, 1]],
    ['the underlined link', { isLinkUnderline: true }, '.link', [1, 0, 1]],
    ['the button', { buttonActive: true }, 'lx-primary-button', [0, 1, 0]],
  ])('reports a tap on %s', async (_, props, part, counts) => {
    const { find, sent } = await show(props);
    find(part).click();
    expect(sent()).toEqual(counts);
  });

  // Both events of the link component lead to `checkEvent`, so a tap that raised both would count
  // twice.
  it('reports a tap on its link only once', async () => {
    const { find, sent } = await show({ linkPresent: true });
    find('lx-link-with-icon').shadowRoot!.querySelector('button')!.click();
    expect(sent()).toEqual([1, 0, 1]);
  });

  it('shows no action if several are requested', async () => {
    const { find } = await show({ linkPresent: true, isLinkUnderline: true });
    expect(find('lx-link-with-icon, .link')).toBeNull();
  });
});
