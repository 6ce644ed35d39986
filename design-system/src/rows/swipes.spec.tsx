/*
 * Checks rows that are swiped or that have buttons behind them. The `lx-sliding` tests drag with
 * synthetic pointer events and read the resting place back from the content's transform; the other
 * tests click parts and record the events in order. Rendering is asynchronous, so the tests wait
 * for changes between an act and the reading of its result.
 */
import { userEvent } from 'vitest/browser';
import { describe, expect, h, it, render } from '@stencil/vitest';
import './lx-list-item-counter-text/lx-list-item-counter-text';
import './lx-list-item-red-title-swipe/lx-list-item-red-title-swipe';
import './lx-list-item-red-title/lx-list-item-red-title';
import './lx-list-item-timeline/lx-list-item-timeline';
import './lx-sliding/lx-sliding';

const contentOf = (row: Element) => row.shadowRoot!.querySelector<HTMLElement>('.content')!;
/**
 * Reads the first whole number in the transform: "translateX(-72px)" gives -72. A closed row has
 * no transform, which gives 0.
 */
const placeOf = (row: Element) => Number(contentOf(row).style.transform.match(/-?\d+/)?.[0] ?? 0);

/** Drags a row's content by each of the steps, in pixels. Without steps, taps it. */
function drag(row: Element, ...steps: number[]) {
  const content = contentOf(row);
  // A browser throws when it is asked to capture a pointer that isn't active, and the pointer of a
  // synthetic event isn't, so the method is replaced.
  content.setPointerCapture = () => undefined;
  const send = (type: string, clientX: number) => content.dispatchEvent(new PointerEvent(type, { clientX, pointerId: 1, bubbles: true }));
  let x = 300;
  send('pointerdown', x);
  // Steps add up: from 300, the steps -20 and -40 send moves to 280 and 240, a drag of -60 in all.
  for (const step of steps) send('pointermove', (x += step));
  send('pointerup', x);
  // Synthetic pointer events don't lead to a click as real ones do, so a tap has to send its own.
  if (!steps.length) content.click();
}

describe('lx-sliding', () => {
  // Renders `count` rows under one parent, which is where a row looks for others to close. The
  // button has a fixed width of 72 pixels without padding or border, so the expected places can be
  // exact.
  async function show(count = 1, props: object = {}) {
    const page = await render(
      <div>
        {Array.from({ length: count }, () => (
          <lx-sliding {...props}>
            <p slot="slider">Devis</p>
            <button slot="buttons" style={{ width: '72px', padding: '0', border: '0' }}>
              Supprimer
            </button>
          </lx-sliding>
        ))}
      </div>,
    );
    const rows = Array.from(page.root.querySelectorAll('lx-sliding'));
    await page.waitForChanges();
    return { ...page, rows };
  }

  // Half of the 72 pixels is 36, and a row opens only beyond that: -36 falls back to 0, while -37
  // opens to -72. A drag of -200 also rests at -72, and one to the right stays at 0.
  it.each([
    [[-36], 0],
    [[-37], -72],
    [[-200], -72],
    [[80], 0],
  ])('after a drag by %o pixels, stays at %i', async (steps, place) => {
    const { rows, waitForChanges } = await show();
    drag(rows[0], ...steps);
    await waitForChanges();
    expect(placeOf(rows[0])).toBe(place);
  });

  it('closes on a tap or when another row of its list is touched, and still works after it was moved in the page', async () => {
    const { rows, waitForChanges } = await show(2);
    const [first, second] = rows;
    // Returns the places of both rows after the act, in the order of `rows`, which stays the same
    // when the elements are moved in the page.
    const after = async (act: () => void) => {
      act();
      await waitForChanges();
      return rows.map(placeOf);
    };
    expect(await after(() => drag(first, -60))).toEqual([-72, 0]);
    // Pressing the second row closes the first before the drag begins, hence 0 and -72.
    expect(await after(() => drag(second, -60))).toEqual([0, -72]);
    expect(await after(() => drag(second))).toEqual([0, 0]);
    // Moving the first row behind the second disconnects and reconnects it; the next drag shows
    // that its handlers and its reference to the buttons still work.
    second.after(first);
    expect(await after(() => drag(first, -60))).toEqual([-72, 0]);
  });

  it('stays open when one of its buttons is tapped', async () => {
    const { root, rows, waitForChanges } = await show();
    drag(rows[0], -60);
    await waitForChanges();
    const button = root.querySelector('button')!;
    await userEvent.click(button);
    // A mouse click focuses the button without `:focus-visible`, so the row doesn't count as
    // opened by focus and losing the focus must not close it.
    button.blur();
    await waitForChanges();
    expect(placeOf(rows[0])).toBe(-72);
  });

  it("can't be swiped with noSliding, but opens for the keyboard", async () => {
    const { rows, waitForChanges } = await show(1, { noSliding: true });
    drag(rows[0], -60);
    await waitForChanges();
    expect(placeOf(rows[0])).toBe(0);
    // `noSliding` stops the drag, but the Tab key gives the button a visible focus, which opens
    // the row by the full width of its buttons.
    await userEvent.keyboard('{Tab}');
    await waitForChanges();
    expect(placeOf(rows[0])).toBe(-72);
  });
});

describe('rows with buttons behind them', () => {
  it('lx-list-item-red-title-swipe reports taps on its row and on its button', async () => {
    const { root } = await render(<lx-list-item-red-title-swipe title="Devis" swipeButton="Appeler" />);
    const sent: unknown[] = [];
    for (const name of ['itemClick', 'checkEvent', 'buttonEvent']) {
      root.addEventListener(name, (event) => sent.push([name, (event as CustomEvent).detail.action]));
    }
    root.shadowRoot!.querySelector('lx-list-item-red-title')!.shadowRoot!.querySelector<HTMLElement>('.item')!.click();
    root.shadowRoot!.querySelector<HTMLElement>('.swipe-buttons button')!.click();
    // One tap on the row sends two events, itemClick before checkEvent, neither with an action.
    // The button's event carries its text as the action.
    expect(sent).toEqual([
      ['itemClick', undefined],
      ['checkEvent', undefined],
      ['buttonEvent', 'Appeler'],
    ]);
  });

  it('lx-list-item-timeline also removes a deleted entry from the array of the page', async () => {
    const timelineItems = ['A', 'B', 'C'].map((text1) => ({ text1, icon: 'a', isIconVisible: true }));
    const { root, waitForChanges } = await render(<lx-list-item-timeline timelineItems={timelineItems} />);
    const sent: unknown[] = [];
    for (const name of ['elementClicked', 'iconClicked'])
      root.addEventListener(name, (event) => sent.push([name, (event as CustomEvent).detail]));
    // Records the length of the page's array while the event is being sent. The expected 3 shows
    // that listeners run before the entry is removed.
    root.addEventListener('delete', (event) => sent.push((event as CustomEvent).detail.item.text1, timelineItems.length));
    const all = (part: string) => Array.from(root.shadowRoot!.querySelectorAll<HTMLElement>(part));
    all('.text1')[1].click();
    all('.top img')[1].click();
    all('.swipe-buttons button')[1].click();
    await waitForChanges();
    expect(sent).toEqual([['elementClicked', 1], ['iconClicked', 1], 'B', 3]);
    // The array is the one that the page passed in, so its length of 2 shows that the row changes
    // it in place.
    expect([all('.text1').map(({ textContent }) => textContent), timelineItems.length]).toEqual([['A', 'C'], 2]);
  });

  it.each([
    [{ icon: 'data:,' }, '.text', ['checkEvent']],
    [{ icon: 'data:,' }, '.icon', [{ isOpen: true }]],
    [{ isIonicon: true, isAllClickableIonicon: true }, '.text', ['checkEvent', true]],
    [{ isIonicon: true, isAllClickableIonicon: true }, '.icon', [{ isOpen: true }]],
  ])('lx-list-item-counter-text with %o reports a tap on its %s', async (props, part, expected) => {
    const { root, waitForChanges } = await render<HTMLLxListItemCounterTextElement>(<lx-list-item-counter-text counter={0} {...props} />);
    const sent: unknown[] = [];
    root.addEventListener('checkEvent', () => sent.push('checkEvent'));
    root.addEventListener('rightIconClickEvent', (event) => sent.push((event as CustomEvent).detail));
    root.shadowRoot!.querySelector<HTMLElement>(part)!.click();
    await waitForChanges();
    // Adds `true` after a tap on the text if that tap has also opened the row. With
    // `isAllClickableIonicon` this gives 'checkEvent', true; with a plain icon, just 'checkEvent'.
    // Taps on the icon report the open state in the event's detail instead.
    if (part === '.text' && root.isOpen) sent.push(root.isOpen);
    expect(sent).toEqual(expected);
  });
});
