/*
 * Checks that one tap on a part of a component sends its event once, with the right detail. A row
 * names the component, its props, the part to tap, the event and the detail. The spy is set after
 * rendering and before the tap, and comparing the whole list of details makes a repeated event
 * fail.
 */
import { describe, expect, h, it, render } from '@stencil/vitest';
import '../inputs/lx-link-with-icon/lx-link-with-icon';
import './lx-contextual-notification/lx-contextual-notification';
import './lx-notifications-box/lx-notifications-box';
import './lx-status-badge/lx-status-badge';
import './lx-tag/lx-tag';
import './lx-warning/lx-warning';

/**
 * One object serves several components, so it carries the text under each of the names they read.
 */
const item = { id: 'TYPE', tag: 'Arbitrage', text: 'Arbitrage', textLabel: 'Arbitrage', icon: 'f50-transfer' };
/**
 * Both flags are set because the components differ in which one makes a part clickable.
 */
const link = { ...item, clickableActive: true, isClickable: true };

describe('a tap sends one event', () => {
  it.each([
    ['lx-tag', { elementsList: [item] }, 'button', 'update', item],
    ['lx-status-badge', { statusBadgeItems: [item] }, 'button', 'badgeSelected', item],
    [
      'lx-warning',
      { componentText: [item, link] },
      '[role=button]',
      'hyperlinkClicked',
      { event: expect.any(MouseEvent), item: link, alt: 'Arbitrage' },
    ],
    ['lx-notifications-box', { useTextArray: true, textArray: [item, link] }, '[role=button]', 'textEmitter', link],
    ['lx-notifications-box', { iconLeft: 'warning' }, '.left', 'checkEvent', expect.any(MouseEvent)],
    ['lx-contextual-notification', { icon: 'warning' }, 'img', 'checkEvent', expect.any(MouseEvent)],
    ['lx-contextual-notification', {}, 'button', 'checkEvent', expect.any(MouseEvent)],
  ])('from %s %o', async (Element, props, part, event, detail) => {
    const { root, spyOnEvent } = await render(<Element {...props} />);
    const sent = spyOnEvent(event);
    root.shadowRoot!.querySelector<HTMLElement>(part)!.click();
    expect(sent.events.map((each) => each.detail)).toEqual([detail]);
  });

  it("from the link of a notice, and none of the link's own", async () => {
    const { root, spyOnEvent } = await render(<lx-notifications-box link="Voir" icon1="ios-arrow-forward" />);
    const sent = spyOnEvent('checkEvent');
    root.shadowRoot!.querySelector('lx-link-with-icon')!.shadowRoot!.querySelector('button')!.click();
    // The box wraps the link's `textEvent` in a `checkEvent` of its own, so a single `checkEvent`
    // arrives with that event as its detail.
    expect(sent.events.map((each) => each.detail.type)).toEqual(['textEvent']);
  });
});
