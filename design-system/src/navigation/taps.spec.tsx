/*
 * These tests check that small navigation elements turn a tap on their first button into exactly
 * one event with the right detail. A table gives each element its props, event name and expected
 * detail, which may be a whole record, a click event, a number or an address. A separate test
 * covers the limit on pictures in the list of social networks.
 */
import { describe, expect, h, it, render } from '@stencil/vitest';
import './lx-contract-actions-2/lx-contract-actions-2';
import './lx-contract-actions/lx-contract-actions';
import './lx-customer-header/lx-customer-header';
import './lx-loyalty-button/lx-loyalty-button';
import './lx-quick-action-bar/lx-quick-action-bar';
import './lx-web-social-profiles/lx-web-social-profiles';

const action = { id: 0, icon: 'data:,', title: 'Résilier', text: 'Résilier' };
const network = { icon: 'data:,', urlAddress: 'https://reseau.example', showIcon: true };

describe('small elements for navigation', () => {
  it.each([
    ['lx-contract-actions', { contractActions: [action] }, 'eventButton', action],
    ['lx-contract-actions-2', {}, 'eventIconText', expect.any(MouseEvent)],
    ['lx-customer-header', {}, 'imageClick', expect.any(MouseEvent)],
    ['lx-loyalty-button', {}, 'checkEvent', expect.any(MouseEvent)],
    ['lx-quick-action-bar', { ctas: [action] }, 'clickedCta', 0],
    ['lx-web-social-profiles', { socialIcons: [network] }, 'checkEvent', network.urlAddress],
  ])('%s sends one event for a tap', async (Element, props, event, detail) => {
    const { root, spyOnEvent } = await render(<Element {...props} />);
    const sent = spyOnEvent(event);
    root.shadowRoot!.querySelector('button')!.click();
    // Comparing the whole list also fails if a tap sends a second event.
    expect(sent.events.map((each) => each.detail)).toEqual([detail]);
  });

  it('lx-web-social-profiles shows pictures only for the first six networks, counting hidden ones', async () => {
    // Of these eight networks the first is hidden, which leaves seven items. It still uses up one
    // of the six places with a picture, so only five pictures appear.
    const socialIcons = [{ ...network, showIcon: false }, ...Array(7).fill(network)];
    const { root } = await render(<lx-web-social-profiles socialIcons={socialIcons} />);
    expect(['li', 'img'].map((part) => root.shadowRoot!.querySelectorAll(part).length)).toEqual([7, 5]);
  });
});
