/*
 * Checks where the link in a warning opens and how the parts of the sentence are joined, with
 * `platform.mobile` replaced to play both the web and the app.
 */
import { afterEach, vi } from 'vitest';
import { describe, expect, h, it, render } from '@stencil/vitest';
import { platform } from '../../shared/platform';
import './lx-warning';

describe('lx-warning', () => {
  afterEach(() => void vi.restoreAllMocks());

  it.each([
    ['in a new window on the web', false, '_blank'],
    ['in place in the app', true, '_self'],
  ])('opens its link %s', async (_, isPhone, target) => {
    vi.spyOn(platform, 'mobile').mockReturnValue(isPhone);
    const run = { text: 'les horaires', clickableActive: true, url: '/horaires' };
    const { root } = await render(<lx-warning componentText={[{ text: 'Maintenance ce soir :' }, run]} />);
    const link = root.shadowRoot!.querySelector('a')!;
    expect([link.pathname, link.target]).toEqual(['/horaires', target]);
    // A space stands before each part, the first one too, so parts need no spaces of their own.
    expect(root.shadowRoot!.textContent).toBe(' Maintenance ce soir : les horaires');
  });
});
