import { describe, expect, h, it, render } from '@stencil/vitest';
import './lx-multiple-card/lx-multiple-card';

describe('lx-multiple-card', () => {
  const star = { additionalIcon: 'star' };
  it.each([
    [star, ['img[src$="/star.svg"]']],
    [{ ...star, additionalIconType: 'fullPath' }, ['img[src="star"]']],
    [{ ...star, additionalIconType: 'iconName' }, ['[name="star"]']],
    [{ ...star, cardType: 'single-blocked' }, ['[name="lx-i-locked"]']],
    [{ ...star, cardType: 'news' }, []],
    [{ cardType: 'multiple' }, []],
  ])('%o has %o in its corner', async (props, icons) => {
    const { root } = await render(<lx-multiple-card {...props} />);
    const drawn = Array.from(root.shadowRoot!.querySelectorAll('.corner > *'));
    expect(drawn.map((icon) => icons.find((selector) => icon.matches(selector)))).toEqual(icons);
  });
});
