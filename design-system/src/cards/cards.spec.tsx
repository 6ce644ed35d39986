/*
 * Checks in a real browser how the cards react to their properties, to taps and to the width of
 * the window. A test renders one card, changes it through `setProps`, through events or through
 * the viewport, and then reads its shadow root with `all` and `textsOf`. Tests start in a window
 * of 414 by 896 pixels, which `afterEach` restores, and those for large screens widen it
 * themselves. A change of the window reaches a card with a delay, so the tests poll with
 * `vi.waitFor` after it.
 */
import { afterEach, vi } from 'vitest';
import { page } from 'vitest/browser';
import { describe, expect, h, it, render } from '@stencil/vitest';
import '../feedback/lx-timer-card/lx-timer-card';
import '../navigation/lx-swiper/lx-swiper';
import './lx-article-card-big/lx-article-card-big';
import './lx-article-card-small/lx-article-card-small';
import './lx-claim-recap/lx-claim-recap';
import './lx-event-card/lx-event-card';
import './lx-mini-selectable-card/lx-mini-selectable-card';
import './lx-ticket/lx-ticket';
import './lx-to-do-card/lx-to-do-card';

/**
 * Looks only into the shadow root, and afresh at every call. Elements kept from an earlier call
 * may be gone after a render.
 */
const all = (root: Element, part: string) => Array.from(root.shadowRoot!.querySelectorAll<HTMLElement>(part));
const textsOf = (root: Element, part: string) => all(root, part).map(({ textContent }) => textContent);

// The clock and the window outlive a test: without this, a test after one at 1200 pixels would get
// the layout for large screens.
afterEach(async () => {
  vi.useRealTimers();
  await page.viewport(414, 896);
});

describe('lx-claim-recap', () => {
  /** Returns steps from a text with one letter for each. "a": reached, "c": current, "A": both, ".": neither. */
  const stepsOf = (text: string) => Array.from(text, (letter) => ({ active: /a/i.test(letter), current: /[cA]/.test(letter) }));
  // The reverse of `stepsOf`. A missing flag counts as false.
  const textOf = (steps: { active?: boolean; current?: boolean }[]) =>
    steps.map(({ active, current }) => (active ? (current ? 'A' : 'a') : current ? 'c' : '.')).join('');

  // A current step becomes reached together with all steps before it: "a.c" gives "aaA". Without a
  // current step, the first one becomes current, and the steps up to the last reached one are
  // filled: "..a." gives "Aaa.". If no step is reached, a given current step loses its mark, as in
  // ".c.".
  it.each([
    ['aac..', 'aaA..'],
    ['a.c', 'aaA'],
    ['..a.', 'Aaa.'],
    ['...', 'c..'],
    ['.c.', '...'],
  ])('turns the steps %s into %s, also in the records of the page', async (given, expected) => {
    // The card writes its corrections into these very objects, so the test reads `steps` again
    // after the render.
    const steps = stepsOf(given);
    const { root, setProps } = await render(<lx-claim-recap progressBar={steps} />);
    expect([textOf(steps), all(root, '.dot.reached').length]).toEqual([expected, expected.match(/a/gi)?.length ?? 0]);
    // Frozen records can't be corrected in place, and writing to them throws in a module. The card
    // must still draw its one dot.
    await setProps({ progressBar: Object.freeze([Object.freeze({ active: true })]) });
    expect(all(root, '.dot').length).toBe(1);
  });

  // The two expected counts are the dots of the plain row and those of the bar. 5 steps give a dot
  // each, while 9 or 14 give a bar with two dots, or three if the current step lies between its
  // ends. A single step with the bar switched on draws both forms. The width is that of the
  // reached line, which is missing at index 0.
  it.each([
    [5, 4, false, [5, 0], undefined],
    [9, 0, false, [0, 2], undefined],
    [9, 8, false, [0, 2], '81%'],
    [14, 6, false, [0, 3], '42.5%'],
    [1, 0, true, [1, 2], undefined],
    [0, 0, true, [0, 0], undefined],
  ])('draws %i steps with the current one at index %i (as a bar: %s)', async (count, at, enableLinearProgressBar, [dots, ends], width) => {
    // The current step is reached too: index 6 of 14 makes seven active steps.
    const progressBar = Array.from({ length: count }, (_, place) => ({ active: place <= at, current: place === at }));
    const { root } = await render(<lx-claim-recap {...{ progressBar, enableLinearProgressBar }} />);
    expect([all(root, '.progress:not(.bar) .dot').length, all(root, '.bar .dot').length]).toEqual([dots, ends]);
    // Without a reached line there is no element, and `?.` gives the expected `undefined`.
    expect(all(root, '.bar .line.reached')[0]?.style.flexBasis).toBe(width);
  });
});

describe('lx-ticket', () => {
  // Two seconds remain, but no test waits for them: `tell` sends the events of the timer by hand.
  const left = { remainingTime: { days: 0, hours: 0, minutes: 0, seconds: 2 } };

  it('shows its countdown until the time is over, and on large screens also afterwards', async () => {
    const { root, setProps, waitForChanges } = await render(<lx-ticket componentText="Visite" />);
    // A function, as the timer doesn't exist until `timerInputs` is set.
    const timer = () => all(root, 'lx-timer-card')[0];
    expect(timer()).toBeUndefined();
    // Plays the part of the inner timer card: reports a threshold, then returns whether the timer
    // can still be seen.
    const tell = async (threshold: string) => {
      timer().dispatchEvent(new CustomEvent('thresholdEvent', { detail: { threshold } }));
      await waitForChanges();
      return timer().checkVisibility();
    };
    await setProps({ timerInputs: left });
    expect([await tell('red'), await tell('empty')]).toEqual([true, false]);
    // A copy with the same values is a new object, so it counts as a change of the property and
    // brings the countdown back after "empty".
    await setProps({ timerInputs: { ...left } });
    expect(timer().checkVisibility()).toBe(true);
    // Nothing but zero remains, so the countdown hides without any event. The wider window then
    // shows it although the time is over.
    await setProps({ timerInputs: { remainingTime: { days: 0 } } });
    expect(timer().checkVisibility()).toBe(false);
    await page.viewport(1200, 800);
    await vi.waitFor(() => expect(timer().checkVisibility()).toBe(true));
  });

  // `areActionsButtons` stays false throughout. In the small window the card obeys it and shows
  // the action bar; in the large one the width prevails, and the icon gives way to a link.
  it('shows its actions as buttons in a large window', async () => {
    const { root } = await render(
      <lx-ticket firstAction="Rejoindre" secondAction="Annuler" seeDetailsText="Détail" areActionsButtons={false} rightIcon="a.svg" />,
    );
    const parts = () => all(root, '.actions > *, .right').map(({ localName }) => localName);
    expect(parts()).toEqual(['img', 'lx-quick-action-bar']);
    await page.viewport(1200, 800);
    await vi.waitFor(() => expect(parts()).toEqual(['lx-primary-button', 'lx-primary-button', 'lx-link-with-icon']));
  });
});

describe('lx-to-do-card', () => {
  // The card reports the id of an action, or its index if the id is missing or 0: `{ id: 0 }` at
  // index 1 reports 1, and `{}` reports 2. The fourth action is not drawn, so "d" is never
  // reported.
  it('shows up to three actions, and reports which one was tapped', async () => {
    const buttonArray = [{ id: 'a' }, { id: 0 }, {}, { id: 'd' }];
    const { root, spyOnEvent } = await render(<lx-to-do-card buttonArray={buttonArray} />);
    const selectedButton = spyOnEvent('selectedButton');
    all(root, '.swipe-buttons button').forEach((button) => button.click());
    expect(selectedButton.events.map(({ detail }) => detail.button)).toEqual(['a', 1, 2]);
  });

  // A third subtitle without a second one isn't shown. In the last case, the line height of 3rem
  // makes the one-letter title as tall as a longer one, which hides both subtitles.
  it.each([
    [{ secondSubtitle: 'b', thirdSubtitle: 'c' }, '', ['b', 'c']],
    [{ thirdSubtitle: 'c' }, '', []],
    [{ secondSubtitle: 'b', thirdSubtitle: 'c' }, '3rem', []],
  ])('with %o, shows further subtitles only if the title has one line (line height: %s)', async (props, lineHeight, expected) => {
    const { root } = await render(
      <lx-to-do-card textTitle="a" {...props} style={{ '--lx-to-do-card-title-line-height': lineHeight || undefined }} />,
    );
    // The card has to be laid out before the height of its title is known, so the subtitles may
    // come after the first render.
    await vi.waitFor(() => expect(textsOf(root, '.second-subtitle, .third-subtitle')).toEqual(expected));
  });

  it('checks its box at a tap, and unchecks it if the page resets the value', async () => {
    const { root, spyOnEvent, setProps, waitForChanges } = await render<HTMLLxToDoCardElement>(
      <lx-to-do-card topRightElement="checkActive" />,
    );
    const selectedCheck = spyOnEvent('selectedCheck');
    // The same box is used to the end. A click changes its `checked` in the browser itself, so the
    // card must set it back explicitly when the property changes.
    const [box] = all(root, 'input') as HTMLInputElement[];
    box.click();
    await waitForChanges();
    expect([box.checked, root.checked, selectedCheck.lastEvent!.detail]).toEqual([true, true, true]);
    await setProps({ checked: false });
    expect(box.checked).toBe(false);
  });
});

// The space is a child node of the card, which must not take the place of the card's own texts.
// The height proves that the title is really laid out, not merely present.
it.each(['lx-to-do-card', 'lx-event-card'])('%s shows its texts even if there is white space between its tags', async (Card) => {
  const { root } = await render(<Card textTitle="Devis"> </Card>);
  expect(all(root, '.title')[0].offsetHeight).toBeGreaterThan(0);
});

describe('lx-event-card', () => {
  it('hides the subtitle, the link and the actions in a small card', async () => {
    // One subtitle, one link and one action make the three parts counted below.
    const { root, setProps } = await render(<lx-event-card textTitle="a" firstSubtitle="b" bottomLinkText="c" slideItems={[{}]} />);
    const parts = () => all(root, '.subtitle, .link, .swipe-buttons button').length;
    expect(parts()).toBe(3);
    await setProps({ isBig: false });
    expect([parts(), all(root, 'lx-sliding[nosliding]').length]).toEqual([0, 1]);
  });
});

describe('an article card', () => {
  it.each(['lx-article-card-big', 'lx-article-card-small'])(
    '%s recognises the date of yesterday after a change of the clocks',
    async (Card) => {
      // In Europe the clocks change on 29 March 2026, so that day has 23 hours, and dividing the
      // difference by 24 hours would miss yesterday. Only `Date` is faked, as rendering needs the
      // real timers.
      vi.useFakeTimers({ toFake: ['Date'], now: new Date('2026-03-30T08:00:00') });
      const { root, setProps } = await render(<Card text="a" textRight="2026-03-29" dateFormat="D MMMM" locale="fr" />);
      const date = () => textsOf(root, '.right, .text-right')[0];
      expect(date()).toBe('Yesterday');
      await setProps({ textRight: '2026-03-28' });
      expect(date()).toBe('28 mars');
      // Without a format, the card shows the text as it was given.
      await setProps({ dateFormat: '' });
      expect(date()).toBe('2026-03-28');
    },
  );

  // Pictures win over a video: with `imageCard`, `videoPath` and `imageCardArray`, no video
  // appears. The link needs `iconLink`, though an empty one is enough. The expected parts follow
  // the order of the list in the test, not their order in the card.
  it.each([
    [{ imageCard: 'a' }, ['.picture']],
    [{ imageCard: 'a', videoPath: 'b', imageCardArray: ['c'] }, ['.picture', 'lx-swiper']],
    [{ videoPath: 'b', isYoutubeVideo: true, text: 'd' }, ['iframe', '.body']],
    [{ videoPath: 'b', textLink: 'e', iconLink: '' }, ['video', '.body', 'lx-link-with-icon']],
    [{ textLink: 'e', bigText: 'f' }, ['.body']],
  ])('with %o shows %o', async (props, expected) => {
    const { root } = await render(<lx-article-card-big {...props} />);
    expect(['.picture', 'iframe', 'video', 'lx-swiper', '.body', 'lx-link-with-icon'].filter((part) => all(root, part).length)).toEqual(
      expected,
    );
  });

  it('shows a play button before and after its video, and the controls of the browser in between', async () => {
    const { root, waitForChanges } = await render(<lx-article-card-big videoPath="a" />);
    const [video] = all(root, 'video') as HTMLVideoElement[];
    const shown = [];
    // The events are sent by hand, so no video has to load. A paused video keeps the browser's
    // controls; only its end brings the play button back.
    for (const type of ['play', 'pause', 'ended']) {
      video.dispatchEvent(new Event(type));
      await waitForChanges();
      shown.push([video.controls, all(root, '.play').length]);
    }
    expect(shown).toEqual([
      [true, 0],
      [true, 0],
      [false, 1],
    ]);
  });

  it('ignores taps on its text on large screens', async () => {
    await page.viewport(1200, 800);
    const { root, spyOnEvent } = await render(<lx-article-card-small text="a" />);
    const clickEvent = spyOnEvent('clickEvent');
    // The tap goes to the text itself. The missing button shows that nothing in the card invites a
    // tap either.
    all(root, '.text')[0].click();
    expect([clickEvent.length, all(root, 'button').length]).toEqual([0, 0]);
  });
});

describe('lx-mini-selectable-card', () => {
  // The text of a card is its index, so `chosen` can be compared with indexes.
  const cardsOf = (count: number) => Array.from({ length: count }, (_, at) => ({ componentText: String(at), price: '9 €' }));

  // Sets the window before it renders, as the width decides between single cards and pages of
  // three. `sent` gives the index of each report and whether it carries the event of a tap.
  async function show(width: number, props: object = {}) {
    await page.viewport(width, 800);
    const shown = await render<HTMLLxMiniSelectableCardElement>(<lx-mini-selectable-card cardList={cardsOf(7)} {...props} />);
    const changed = shown.spyOnEvent('changedSelectionEvent');
    const sent = () => changed.events.map(({ detail }) => [detail.index, !!detail.event]);
    const swiper = async () => ((await all(shown.root, 'lx-swiper')[0]) as HTMLLxSwiperElement).getSwiperController();
    const chosen = () => textsOf(shown.root, '[aria-pressed="true"] .title-text');
    return { ...shown, sent, swiper, chosen };
  }

  // In the small window a slide is a card, so slide 6 selects card 6. In the large one a slide is
  // a page of three, so slide 1 selects card 3, and the change is reported twice.
  it.each([
    [414, 7, [[6, false]], 6],
    [
      1200,
      7,
      [
        [3, false],
        [3, false],
      ],
      1,
    ],
  ])('in a window of %i pixels, follows swipes through cards that are set later', async (width, bullets, expected, slide) => {
    const { root, setProps, sent, swiper, chosen } = await show(width, { cardList: undefined });
    expect(root.shadowRoot!.textContent).toBe('');
    // Two cards fit without a carousel, so the step to seven must create one and connect it.
    await setProps({ cardList: cardsOf(2) });
    await setProps({ cardList: cardsOf(7) });
    // The duration of 0 skips the animation.
    (await swiper())!.slideTo(slide, 0);
    await vi.waitFor(() => expect(chosen()).toEqual([String(expected[0][0])]));
    expect([sent(), all(root, '.bullets button').length]).toEqual([expected, width > 1000 ? 3 : bullets]);
  });

  // Card 5 is on the page with index 1, which holds cards 3 to 5. Index 7 lies beyond the seven
  // cards, so the first one is selected.
  it.each([
    [414, { cardIndex: 5 }, '5', 5],
    [1200, { cardIndex: 5 }, '5', 1],
    [1200, { cardIndex: 7 }, '0', 0],
  ])('in a window of %i pixels with %o, selects card %s', async (width, props, card, slide) => {
    const { swiper, chosen } = await show(width, props);
    await vi.waitFor(async () => expect([chosen(), (await swiper())!.activeIndex]).toEqual([[card], slide]));
  });

  it('reports a tap on a card or a bullet, and returns to the first card when the window becomes large', async () => {
    const { root, sent, waitForChanges } = await show(414);
    all(root, '.card')[1].click();
    all(root, '.bullets button')[3].click();
    await waitForChanges();
    await page.viewport(1200, 800);
    // Seven cards make three pages. The bullets stand for pages only once these exist, so the next
    // tap has to wait.
    await vi.waitFor(() => expect(all(root, '.page').length).toBe(3));
    all(root, '.bullets button')[2].click();
    // In order: the tap on card 1, the bullet of card 3, the return to card 0, and the bullet of
    // the third page, which starts with card 6. In the large window each change is reported twice
    // and without an event, even after a tap.
    expect(sent()).toEqual([
      [1, true],
      [3, true],
      [0, false],
      [0, false],
      [6, false],
      [6, false],
    ]);
  });

  it('shows one or two cards without a carousel', async () => {
    const { root, sent, setProps } = await show(1200, { cardList: cardsOf(2), cardIndex: 1 });
    all(root, '.card')[0].click();
    // Only the last report counts here, so earlier ones from loading don't matter.
    expect([sent().at(-1), all(root, 'lx-swiper, .bullets').length]).toEqual([[0, true], 0]);
    await setProps({ cardList: [{ price: '1 240 €' }] });
    expect(all(root, '.long').length).toBe(1);
  });
});
