/*
 * Tests the smaller input elements in a browser, from chips and a note editor to steppers, swipe
 * buttons and a damage drawing. Each test renders an element, acts on the parts in its shadow
 * root, and compares the drawn result with the events sent. Two helpers carry most of this: one
 * finds a part, the other collects events as pairs of name and detail and empties its list at each
 * reading. An expected empty list therefore means that nothing was sent since the previous
 * reading.
 */
import { afterEach, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { describe, expect, h, it, render } from '@stencil/vitest';
import { platform } from '../shared/platform';
import './lx-car-damage/lx-car-damage';
import './lx-chips/lx-chips';
import './lx-emergency-button-swipe/lx-emergency-button-swipe';
import './lx-emergency-button/lx-emergency-button';
import './lx-free-text/lx-free-text';
import './lx-future-card/lx-future-card';
import './lx-input-footer/lx-input-footer';
import './lx-size-variant/lx-size-variant';
import './lx-sliding-button/lx-sliding-button';
import './lx-sliding-range/lx-sliding-range';
import './lx-sorter/lx-sorter';
import './lx-stepped-slider/lx-stepped-slider';
import './lx-upload-file/lx-upload-file';

// The platform spy changes an object that other tests share, so it must be undone even when a test
// fails.
afterEach(() => vi.restoreAllMocks());

/** Returns a function that returns the events since its last call, each with its name and detail. */
function listen(root: Element, ...names: string[]) {
  const sent: unknown[] = [];
  // All names feed one list, so the checks also cover the order between different events.
  for (const name of names) root.addEventListener(name, (event) => sent.push([name, (event as CustomEvent).detail]));
  return () => sent.splice(0);
}
/**
 * The `!` only satisfies the type checker: a part that isn't drawn still comes back as null, and
 * some tests expect exactly that.
 */
const find = (root: Element, part: string) => root.shadowRoot!.querySelector<HTMLElement>(part)!;

describe('choices to switch on and off', () => {
  // The columns are the tag, the property that takes the items, the item's flag for being on, and
  // the event for a single change.
  it.each([
    ['lx-chips', 'chips', 'active', 'selectChips'],
    ['lx-future-card', 'futureCard', 'selected', 'selectCard'],
  ])('%s reports which ones are on', async (Element, list, flag, event) => {
    // Frozen items make any write to them throw, so the element has to keep its choices without
    // changing the page's data. Only the item with id 1 starts switched on.
    const items = Object.freeze([1, 2, 3].map((id) => Object.freeze({ id, text: String(id), image: 'data:,', [flag]: id === 1 })));
    const { root, waitForChanges } = await render<HTMLLxChipsElement>(<Element {...{ [list]: items }} />);
    const sent = listen(root, event, 'lxClick');
    const buttons = root.shadowRoot!.querySelectorAll('button');
    expect(await root.isPristine()).toBe(true);
    buttons[1].click();
    // The first event describes the tapped item by its index, the second lists the ids that are
    // on. Tapping index 1 adds id 2 to id 1, giving [1, 2]; tapping index 0 then leaves [2].
    expect(sent()).toEqual([
      [event, expect.objectContaining({ index: 1, status: true })],
      ['lxClick', [1, 2]],
    ]);
    buttons[0].click();
    await waitForChanges();
    expect(sent()[1]).toEqual(['lxClick', [2]]);
    expect([Array.from(buttons, (button) => button.ariaPressed), await root.isDirty()]).toEqual([['false', 'true', 'false'], true]);
  });
});

describe('lx-free-text', () => {
  it('saves the typed text, and discards a cancelled one', async () => {
    const { root, waitForChanges } = await render(<lx-free-text title="Note" text=" Un mot " maxLength={20} enableBlurFlag />);
    const sent = listen(root, 'lxClick', 'updatedText');
    // Looks the buttons up again at each tap, because the same position has another role once
    // editing starts: 0 opens the editor, then cancels, and 1 saves.
    const tap = async (at: number) => {
      root.shadowRoot!.querySelectorAll('button')[at].click();
      await waitForChanges();
    };
    await tap(0);
    expect(root.shadowRoot!.activeElement).toBe(find(root, 'textarea'));
    await userEvent.fill(find(root, 'textarea'), 'Autre  chose');
    await waitForChanges();
    // The counter shows what is left of 20. The text has 12 characters, but its double space
    // counts once: 20 - 11 = 9.
    expect(find(root, '.count').textContent).toBe('9');
    await tap(0);
    expect(find(root, '.saved').textContent).toBe('Un mot');
    expect(root.shadowRoot!.activeElement).toBe(find(root, 'button'));
    await tap(0);
    // The cancelled text is gone, and the editor gets the original with its outer spaces, although
    // the saved view shows it trimmed.
    expect((find(root, 'textarea') as HTMLTextAreaElement).value).toBe(' Un mot ');
    await userEvent.fill(find(root, 'textarea'), ' Deux ');
    await tap(1);
    // This is the first reading of the events, so it also proves that cancelling sent none. The
    // view trims the text, while both events carry it as typed.
    expect([find(root, '.saved').textContent, sent()]).toEqual([
      'Deux',
      [
        ['lxClick', ' Deux '],
        ['updatedText', ' Deux '],
      ],
    ]);
  });
});

describe('lx-input-footer', () => {
  async function show(props: object) {
    const page = await render<HTMLLxInputFooterElement>(<lx-input-footer activeInput isNativeApp={false} {...props} />);
    const field = find(page.root, 'textarea') as HTMLTextAreaElement;
    // `send` doesn't wait for a render, so the checks right after it need the message sent and the
    // field emptied within the click itself.
    return { ...page, field, sent: listen(page.root, 'eventMessage'), send: () => find(page.root, 'button:last-of-type').click() };
  }

  it('sends on Enter and by its button, even text that was inserted without a key', async () => {
    const { field, sent, send, waitForChanges } = await show({ maxChars: 10 });
    await userEvent.type(field, 'Bonjour{Enter}');
    expect([sent(), field.value]).toEqual([[['eventMessage', 'Bonjour']], '']);
    // Assigning `value` fires no input event, so the element must read the field when it sends,
    // not rely on text remembered from typing.
    field.value = 'Collé';
    send();
    expect([sent(), field.value]).toEqual([[['eventMessage', 'Collé']], '']);
    // These 14 characters exceed the limit of 10: nothing is sent, and the text stays so that the
    // customer can shorten it.
    await userEvent.type(field, 'Bien trop long');
    send();
    await waitForChanges();
    expect([sent(), field.value]).toEqual([[], 'Bien trop long']);
  });

  it('begins a new line in the app, and shows the microphone until there is a message', async () => {
    // Must come before the render, so that the element already finds a mobile platform when it
    // loads.
    vi.spyOn(platform, 'mobile').mockReturnValue(true);
    const { root, field, sent, waitForChanges } = await show({ isNativeApp: true, micActive: true, showIconPhoto: true });
    expect(find(root, '.microphone')).not.toBeNull();
    await userEvent.type(field, 'a{Enter}b');
    await waitForChanges();
    expect([field.value, sent(), find(root, '.microphone')]).toEqual(['a\nb', [], null]);
  });
});

describe('lx-upload-file', () => {
  // `image/png` is in none of the icon lists, so it falls back to `other`. With a URL the type
  // plays no part, and the URL itself is the picture.
  it.each([
    [{ imageToSet: '', typeFile: '.docx' }, 'word.svg'],
    [{ imageToSet: '', typeFile: 'image/png' }, 'other.svg'],
    [{ imageToSet: 'https://exemple.example/a.png' }, 'a.png'],
  ])('with %o shows %s', async (props, picture) => {
    const { root } = await render(<lx-upload-file xIcon="a" fileName="devis" {...props} />);
    expect(find(root, '.file img').getAttribute('src')!.split('/').at(-1)).toBe(picture);
    // Listens to both events, so a length of 1 also shows that tapping the remove button doesn't
    // count as a tap on the file.
    const sent = listen(root, 'update', 'delete');
    find(root, '.close').click();
    expect(sent().length).toBe(1);
  });
});

describe('small controls', () => {
  // An event is expected only where the start value had to be corrected: 0 becomes 1 and 1500
  // becomes 999. Numbers are padded to two digits, a minus sign not counted, unless
  // `isZeroNotPresent` is set. When the limits contradict each other, as with 10 and 5, the
  // minimum wins.
  it.each([
    [{}, '01', []],
    [{ startValue: 0 }, '01', [1]],
    [{ startValue: 1500 }, '999', [999]],
    [{ startValue: 7, isZeroNotPresent: true }, '7', []],
    [{ startValue: -5, minValue: -9 }, '-05', []],
    [{ minValue: 10, maxValue: 5 }, '10', [10]],
  ])('lx-size-variant with %o starts at %s', async (props, text, told) => {
    const sent: unknown[] = [];
    const tell = (event: Event) => sent.push((event as CustomEvent).detail);
    // Listens on the window because the correction is sent while the element loads, before
    // `render` returns a root to listen on.
    addEventListener('valueChanged', tell);
    const { root } = await render(<lx-size-variant {...props} />);
    removeEventListener('valueChanged', tell);
    expect([find(root, '.value').textContent, sent]).toEqual([text, told]);
  });

  it('lx-size-variant stops at its limits, and lx-sorter reverses the order', async () => {
    const { root, waitForChanges } = await render(<lx-size-variant maxValue={2} />);
    const sent = listen(root, 'valueChanged');
    // Starting at 1 with a maximum of 2, the taps try 0, 2, 3 and 1. The first and third pass a
    // limit and send nothing.
    for (const at of [0, 1, 1, 0]) {
      root.shadowRoot!.querySelectorAll('button')[at].click();
      await waitForChanges();
    }
    expect(sent().map((each) => (each as unknown[])[1])).toEqual([2, 1]);
    const { root: sorter } = await render(<lx-sorter />);
    const turns = listen(sorter, 'eventIconArrow');
    for (let tap = 0; tap < 2; tap++) find(sorter, 'button').click();
    expect(turns().map((each) => (each as unknown[])[1])).toEqual([true, false]);
  });
});

describe('lx-stepped-slider', () => {
  const steps = ['a', 'b', 'c', 'd', 'e'];
  // Five steps lie 25 percent apart, and normally the nearest one counts: 60 gives 2, 10 gives 0.
  // From the centre, a step counts only once the handle has reached it going outward: 30 and 70
  // stay at 2, 20 gives 1, 76 gives 3. With four steps the start is 1, and 67 just passes step 2
  // at 66.7. An initial index past the end falls back to 0.
  it.each([
    [{ steps }, 0, [60, 10], [2, 0]],
    [{ steps, isStartFromCenter: true }, 2, [30, 20, 70, 76], [1, 2, 3]],
    [{ steps: steps.slice(1), isStartFromCenter: true }, 1, [45, 60, 67], [2]],
    [{ steps, initialIndex: 9 }, 0, [], []],
  ])('with %o starts at %i; a drag over %o sends %o', async (props, start, places, told) => {
    const { root } = await render(<lx-stepped-slider {...props} />);
    const sent = listen(root, 'update');
    const track = find(root, 'lx-sliding-range');
    expect(find(root, '[role=slider]').ariaValueNow).toBe(String(start));
    for (const slidedPercentage of places) track.dispatchEvent(new CustomEvent('sliderMoved', { detail: { slidedPercentage } }));
    expect(sent().map((each) => (each as unknown[])[1])).toEqual(told);
  });

  it('stops at the nearest step, and is moved by keys', async () => {
    const { root, waitForChanges } = await render(<lx-stepped-slider steps={steps} />);
    const sent = listen(root, 'lxSlideChange');
    const track = find(root, 'lx-sliding-range');
    track.dispatchEvent(new CustomEvent('lineTouched', { detail: { clickedPercentage: 60 } }));
    await waitForChanges();
    expect(track.shadowRoot!.querySelector<HTMLElement>('.handle')!.style.left).toBe('50%');
    find(root, '[role=slider]').focus();
    // The touch at 60 chose step 2, so the keys lead to 3 and 4; the second End changes nothing
    // and sends nothing.
    await userEvent.keyboard('{ArrowRight}{End}{End}');
    expect(sent().map((each) => (each as unknown[])[1])).toEqual([2, 3, 4]);
  });

  it("doesn't move its handle itself during a drag, and highlights the ticks that the handle has passed", async () => {
    const { root, waitForChanges } = await render(<lx-stepped-slider steps={steps} initialIndex={2} />);
    const track = find(root, 'lx-sliding-range') as HTMLLxSlidingRangeElement;
    // 47 is still nearest to step 2, so the position given to the track stays at 50. Writing 47
    // there would make the element move the handle that the customer is dragging.
    track.dispatchEvent(new CustomEvent('sliderMoved', { detail: { slidedPercentage: 47 } }));
    await waitForChanges();
    expect([track.initialPosition, root.shadowRoot!.querySelectorAll('.ticks .on').length]).toEqual([50, 1]);
  });
});

describe('emergency buttons', () => {
  // Half of the 244 pixels is 122: 120 falls short, 122 is enough. A cancelled pointer doesn't
  // call help, even at 200.
  it.each([
    [120, 0, 'pointerup'],
    [122, 1, 'pointerup'],
    [200, 0, 'pointercancel'],
  ])('after a swipe by %i of 244 pixels, help is called %i times: %s', async (distance, calls, end) => {
    const { root, waitForChanges } = await render(
      <lx-emergency-button-swipe text="Secours" style={{ display: 'block', width: '300px' }} />,
    );
    await waitForChanges();
    const handle = find(find(root, 'lx-sliding-button'), '.handle');
    // The browser knows no active pointer for events made by a script, so the real method would
    // throw here.
    handle.setPointerCapture = () => undefined;
    const sent = listen(root, 'unlocked');
    for (const [type, clientX] of [
      ['pointerdown', 0],
      ['pointermove', distance],
      [end, distance],
    ] as const) {
      handle.dispatchEvent(new PointerEvent(type, { clientX, pointerId: 1 }));
    }
    expect(sent().length).toBe(calls);
  });

  it('can be used by keyboard', async () => {
    const { root } = await render(<lx-emergency-button-swipe text="Secours" />);
    const sent = listen(root, 'unlocked');
    find(root, 'button').focus();
    await userEvent.keyboard('{Enter}');
    expect(sent().length).toBe(1);
    const { root: tab } = await render(<lx-emergency-button text="Urgence" buttonPosition="right" icon="a" />);
    expect([find(tab, 'button').textContent, find(tab, 'img')]).toEqual(['Urgence', null]);
  });
});

describe('lx-car-damage', () => {
  const zones = [0, 1].map((id) => ({ id, filled: false }));

  it('marks an area, and sends the drawing as a picture', async () => {
    const { root, waitForChanges } = await render(<lx-car-damage svg="TRUCK" truckCircleList={zones} clickable />);
    const sent = listen(root, 'checkEvent', 'checked', 'pngGenerated', 'download');
    const circle = root.shadowRoot!.querySelectorAll('circle')[1];
    // SVG elements have no `click()` method, so the event is dispatched by hand.
    circle.dispatchEvent(new MouseEvent('click'));
    await waitForChanges();
    expect([circle.getAttribute('fill'), sent()]).toEqual([
      'RED',
      [
        ['checkEvent', 1],
        ['checked', { id: 1, filled: true }],
      ],
    ]);
    const picture = expect.stringMatching(/^data:image\/png/);
    // The picture is ready only some time after the tap, hence the retries. Each try empties the
    // list, so both events have to arrive between the same two tries.
    await vi.waitFor(() =>
      expect(sent()).toEqual([
        ['pngGenerated', picture],
        ['download', picture],
      ]),
    );
  });

  it('only reports taps unless areas can be marked', async () => {
    const { root, waitForChanges } = await render(<lx-car-damage svg="CAR" carCircleList={[{ id: 0, filled: true }]} />);
    const sent = listen(root, 'checked');
    const circle = root.shadowRoot!.querySelector('circle')!;
    circle.dispatchEvent(new MouseEvent('click'));
    await waitForChanges();
    // Without `clickable` the circle keeps its colour, but the event carries the state that the
    // tap asks for: `filled` turned from true to false.
    expect([circle.getAttribute('fill'), sent()]).toEqual(['RED', [['checked', { id: 0, filled: false }]]]);
  });
});
