/*
 * Checks the tooltip in a rendered page, as its bubble is a popover that the browser itself can
 * close. Tests get a new tooltip from `show`, tap its button, then read the bubble, the icon and
 * the events. A tap opens or hides the bubble at once, but the icon changes only with the next
 * render.
 */
import { vi } from 'vitest';
import { describe, expect, h, it, render } from '@stencil/vitest';
import './lx-tooltip';

describe('lx-tooltip', () => {
  async function show(props: object = {}) {
    const page = await render<HTMLLxTooltipElement>(
      <lx-tooltip iconOne="ouvert" iconTwo="ferme" tooltipText="Votre IBAN est inscrit sur votre relevé." {...props} />,
    );
    const { root, spyOnEvent } = page;
    return {
      ...page,
      check: spyOnEvent('checkEvent'),
      clicked: spyOnEvent('tooltipClicked'),
      tap: () => root.querySelector('button')!.click(),
      icon: () => root.querySelector('img')!.src.match(/\w+(?=\.svg)/)![0],
      // Null while the bubble is closed: a closed popover stays in the tree but doesn't match
      // `:popover-open`.
      bubble: () => root.querySelector<HTMLElement>(':popover-open'),
    };
  }

  it('opens below its icon and closes with a second tap', async () => {
    const { tap, bubble, icon, check, root, waitForChanges } = await show();
    expect(bubble()).toBeNull();
    tap();
    await waitForChanges();
    expect(icon()).toBe('ouvert');
    expect(check.lastEvent!.detail).toBe(true);
    expect(bubble()!.getBoundingClientRect().top).toBeGreaterThan(root.getBoundingClientRect().bottom);
    tap();
    // `tooltip` is still true here, as it changes only after the browser's toggle event. So this
    // tap hides the hidden bubble once more instead of opening it, and only one `false` is sent.
    tap();
    expect(bubble()).toBeNull();
    await vi.waitFor(() => expect(icon()).toBe('ferme'));
    expect(check.events.map(({ detail }) => detail)).toEqual([true, false]);
  });

  it('stays within the window, and opens above its icon at the foot of the window', async () => {
    // A bubble too wide to end 10 pixels past the icon starts 8 pixels from the window's side.
    // With no room below, it ends 10 pixels above the icon.
    const { tap, bubble, root } = await show({ style: { position: 'fixed', bottom: '0', left: '0' } });
    tap();
    const { left, bottom } = bubble()!.getBoundingClientRect();
    expect(left).toBeGreaterThan(0);
    expect(bottom).toBeLessThan(root.getBoundingClientRect().top);
  });

  it('opens at once with `tooltip`, and again after being moved in the page', async () => {
    const { bubble, root, tap } = await show({ tooltip: true });
    expect(bubble()).not.toBeNull();
    const place = document.createElement('div');
    document.body.append(place);
    place.append(root);
    expect(bubble()).not.toBeNull();
    tap();
    // If the element were moved while `tooltip` is still true, the bubble would open again and the
    // next tap would close it.
    await vi.waitFor(() => expect(root.tooltip).toBe(false));
    document.body.append(root);
    tap();
    expect(bubble()).not.toBeNull();
  });

  it('shows a new text in the open bubble', async () => {
    const { bubble, setProps } = await show({ tooltip: true });
    await setProps({ tooltipText: 'Un autre texte' });
    expect(bubble()!.textContent).toBe('Un autre texte');
  });

  it('only reports its taps with `differentEmitOnTooltip`', async () => {
    // `tooltip` goes from undefined to true, then to false, which changes the icon without opening
    // the bubble.
    const { tap, bubble, icon, check, clicked, waitForChanges } = await show({ differentEmitOnTooltip: true });
    tap();
    await waitForChanges();
    expect(icon()).toBe('ouvert');
    tap();
    expect(clicked.events.map(({ detail }) => detail)).toEqual([true, false]);
    expect(bubble()).toBeNull();
    expect(check).not.toHaveReceivedEvent();
  });

  it('hides a tap on its text from the elements around it', async () => {
    const { bubble, spyOnEvent } = await show({ tooltip: true });
    const click = spyOnEvent('click');
    bubble()!.click();
    expect(click).not.toHaveReceivedEvent();
  });
});
