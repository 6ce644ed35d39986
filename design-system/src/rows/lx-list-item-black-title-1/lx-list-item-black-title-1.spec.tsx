/*
 * Checks the events, the switch and the layout of `lx-list-item-black-title-1` in a rendered row.
 * `listen` records what a row sends and `inside` finds parts in its shadow root, while the layout
 * tests compare measured boxes.
 */
import { describe, expect, h, it, render } from '@stencil/vitest';
import './lx-list-item-black-title-1';

type Row = HTMLLxListItemBlackTitle1Element;

/**
 * Collects events in one array, so that their order can be compared too: `statusUpdate` adds its
 * new value, the others their name.
 */
function listen(row: Row): unknown[] {
  const heard: unknown[] = [];
  row.addEventListener('statusUpdate', ({ detail }) => heard.push(detail));
  for (const name of ['checkEvent', 'tooltipClick', 'iconTap']) row.addEventListener(name, () => heard.push(name));
  return heard;
}

const inside = (row: Row, part: string) => row.shadowRoot!.querySelector<HTMLInputElement>(part)!;

describe('lx-list-item-black-title-1', () => {
  // `status` starts as true, so the first tap reports false and the second true. The part's own
  // click handler runs before the click bubbles to the row, which puts the value ahead of
  // `checkEvent`. A font icon has no such handler, and the row sends no `checkEvent` for taps on a
  // tooltip.
  it.each([
    ['a switch', { toggleActive: true }, '.switch', [false, 'checkEvent', true, 'checkEvent']],
    ['an icon that is a picture', { icon: 'chevron-right-new' }, '.icon img', [false, 'checkEvent', true, 'checkEvent']],
    ['a font icon', { icon: 'ios-arrow-forward', iconActive: true }, '.icon', ['checkEvent', 'checkEvent']],
    ['a tooltip', { tooltipActive: true }, 'lx-tooltip', ['tooltipClick', 'tooltipClick']],
    ["a tooltip that doesn't open", { tooltipActive: true, isEmitOnTooltipDifferent: true }, 'lx-tooltip', ['iconTap', 'iconTap']],
  ])('reports two taps on %s', async (_, props, part, expected) => {
    const { root } = await render<Row>(<lx-list-item-black-title-1 title="Notifications" {...props} />);
    const heard = listen(root);
    inside(root, part).click();
    inside(root, part).click();
    expect(heard).toEqual(expected);
  });

  // The browser checks a tapped box by itself, so resetting `status` isn't enough:
  // `componentDidRender` must copy it back into the box. The cases reset it during the event and
  // in a microtask.
  it.each([
    ['at once', (act: () => void) => act()],
    ['a moment later', queueMicrotask],
  ])('shows its switch off when the page resets it %s', async (_, answer) => {
    const { root, waitForChanges } = await render<Row>(<lx-list-item-black-title-1 toggleActive status={false} />);
    root.addEventListener('statusUpdate', () => answer(() => (root.status = false)));
    inside(root, '.switch').click();
    await waitForChanges();
    expect(inside(root, '.switch').checked).toBe(false);
  });

  it('turns its switch only by a tap on the switch, and stops all taps while disabled', async () => {
    const { root, setProps, spyOnEvent } = await render<Row>(
      <lx-list-item-black-title-1 title="Notifications" padding toggleActive iconRight={false} />,
    );
    const [click, statusUpdate] = ['click', 'statusUpdate'].map(spyOnEvent);
    const { left, right, top, height } = root.getBoundingClientRect();
    // Clicks whatever lies at `x` halfway down the row, so the layout decides which part is hit.
    const tap = (x: number) => (root.shadowRoot!.elementFromPoint(x, top + height / 2) as HTMLElement).click();
    tap(left + 20);
    // The tap near the left edge leaves the row as a click but doesn't turn the switch.
    expect([click.length, statusUpdate.length]).toEqual([1, 0]);
    tap(right - 20);
    expect([click.length, statusUpdate.length]).toEqual([2, 1]);
    await setProps({ disabled: true });
    tap(right - 20);
    // Neither count grows, because a disabled checkbox ignores `click()` and the row stops other
    // clicks from leaving it.
    expect([click.length, statusUpdate.length]).toEqual([2, 1]);
    expect(inside(root, '.switch').disabled).toBe(true);
  });

  // `above` is how many pixels over the title's bottom edge the centring area starts; `height` is
  // the switch's own height.
  it.each([
    ['switch', { toggleActive: true }, 15, 34],
    ['slim switch', { customToggleActive: true }, 5, 10],
  ])('centres the %s beside the lines under the title', async (_, props, above, height) => {
    const { root } = await render<Row>(
      <lx-list-item-black-title-1 title="Connexion" subtitle1="Protéger" subtitle2="l’accès" {...props} />,
    );
    const row = root.getBoundingClientRect();
    const start = inside(root, '.title').getBoundingClientRect().bottom - above;
    const { top } = inside(root, '.switch').getBoundingClientRect();
    // Half of the free space goes above the switch. With a slim one, a title ending at 30 and a
    // row ending at 75, the area starts at 25 and the switch at 25 + (75 - 25 - 10) / 2 = 45.
    expect(top).toBeCloseTo(start + (row.bottom - start - height) / 2, 0);
  });

  it('places its badge beside the first of four lines under the title', async () => {
    const { root } = await render<Row>(
      <lx-list-item-black-title-1
        title="IBAN"
        subtitle1="a"
        subtitle2="b"
        subtitle3="c"
        subtitle4="d"
        badgeActive
        badgetitle="Reçu"
        pointer
      />,
    );
    // The first line starts where the title ends, so the badge's top must equal the title's
    // bottom.
    expect(inside(root, '.badge').getBoundingClientRect().top).toBe(inside(root, '.title').getBoundingClientRect().bottom);
  });
});
