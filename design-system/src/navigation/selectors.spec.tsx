/*
 * Drives the header, tab and carousel components as a customer would, and checks what they draw
 * and which events they send. Each test renders through `show`, which records the named events in
 * `sent` in order of arrival, so one comparison covers their number, order and details. Several
 * tests also read the arrays and objects they passed in, because the components write to them.
 * Carousels are moved through the controller of the inner `lx-swiper` instead of by swipes.
 */
import { afterEach, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { describe, expect, h, it, render } from '@stencil/vitest';
import '../feedback/lx-ionicon/lx-ionicon';
import '../feedback/lx-tag/lx-tag';
import { platform } from '../shared/platform';
import './lx-hero-header-customer/lx-hero-header-customer';
import './lx-horizontal-product-tabs/lx-horizontal-product-tabs';
import './lx-subheader-actions/lx-subheader-actions';
import './lx-swiper/lx-swiper';
import './lx-title-switch/lx-title-switch';

/**
 * The parameter has a capital letter because JSX would take a lower-case name as a literal tag.
 * The listeners are added after the first render, so `sent` holds nothing that was emitted before
 * it. `all` searches again at each call and so also finds elements drawn later.
 */
async function show(Element: string, props: object, ...events: string[]) {
  const page = await render(<Element {...props} />);
  const sent: unknown[] = [];
  for (const name of events) page.root.addEventListener(name, (event) => sent.push([name, (event as CustomEvent).detail]));
  const all = (part: string) => Array.from(page.root.shadowRoot!.querySelectorAll<HTMLElement>(part));
  const tap = async (part: string, at = 0) => {
    all(part)[at].click();
    await page.waitForChanges();
  };
  return { ...page, all, sent, tap };
}

/**
 * Matches whichever click event the browser created, as its identity is unknown to the test.
 */
const click = expect.any(MouseEvent);
/**
 * The 0 is the duration, so the slide changes without an animation to wait for.
 */
const slideTo = async (carousel: HTMLElement, at: number) =>
  (await (carousel as HTMLLxSwiperElement).getSwiperController())!.slideTo(at, 0);

describe('lx-subheader-actions', () => {
  const bar = {
    filterIcon: 'a.svg',
    rightText: 'Sélectionner',
    cancelSelectText: 'Terminer',
    dropdownTitle: 'Actions',
    dropdownActions: ['Lire'],
  };
  // Includes events that a test does not expect, so that an unwanted one makes its comparison
  // fail.
  const events = ['iconClick', 'selectClicked', 'dropdownClicked', 'dropdownOptionClicked', 'checkboxClicked', 'filterClosed', 'update'];

  // There is room for four pictures in all: the filter icon and three others, or four others
  // without it. The component shortens the passed array itself, which is why `icons` is compared
  // after the render.
  it.each([
    ['a.svg', ['0', '1', '2']],
    ['', ['0', '1', '2', '3']],
  ])('keeps the icons that have room beside the filter icon "%s"', async (filterIcon, kept) => {
    const icons = ['0', '1', '2', '3', '4', '5'];
    const { all } = await show('lx-subheader-actions', { filterIcon, icons });
    expect([icons, all('img').length]).toEqual([kept, 4]);
  });

  it('shows the filters after a tap on their icon, and removes a tapped filter', async () => {
    const filters = [{ tag: 'Santé' }, { tag: 'Auto' }];
    // Taken out now, because removing the filter changes `filters` in place and its first entry is
    // then "Auto".
    const [health] = filters;
    const { all, sent, tap, waitForChanges } = await show('lx-subheader-actions', { ...bar, icons: ['b.svg'], filters }, ...events);
    // The filter icon comes first, so position 1 is "b.svg", which is reported with index 0 in
    // `icons`. The filter icon itself sends the bare click event.
    await tap('.icon', 1);
    await tap('.icon');
    expect(all('.count')[0].textContent).toBe('2');
    // The button lies in the shadow root of the tag, out of reach of `tap`.
    all('lx-tag')[0].shadowRoot!.querySelector('button')!.click();
    await waitForChanges();
    expect([filters, all('.count')[0].textContent]).toEqual([[{ tag: 'Auto' }], '1']);
    expect(sent).toEqual([
      ['iconClick', { event: click, icon: 'b.svg', index: 0 }],
      ['iconClick', click],
      ['filterClosed', health],
    ]);
  });

  it('offers actions for the selected items, and closes their menu together with the selection', async () => {
    const { all, sent, tap } = await show('lx-subheader-actions', { ...bar, isCheckboxPresent: true }, ...events);
    await tap('.mode');
    await tap('label');
    // This opens the menu but adds no entry to `sent`; the tap on `.title` further down is the one
    // reported as `dropdownClicked`.
    await tap('.title lx-ionicon');
    await tap('.action');
    expect(all('ul')).toEqual([]);
    await tap('.title');
    // The first tap ends the selection while the menu is open, the second starts it again. The
    // menu has to stay closed then, and its closing sends no `dropdownClicked`.
    await tap('.mode');
    await tap('.mode');
    expect(all('ul')).toEqual([]);
    expect(sent).toEqual([
      ['selectClicked', { event: click, isSelect: true }],
      ['checkboxClicked', true],
      ['dropdownOptionClicked', { event: click, action: 'Lire' }],
      ['dropdownClicked', { event: click, show: true }],
      ['selectClicked', { event: click, isSelect: false }],
      ['selectClicked', { event: click, isSelect: true }],
    ]);
  });

  it('leaves the checkbox empty if the page resets `checked` at once', async () => {
    const { root, all, tap } = await show('lx-subheader-actions', { ...bar, isCheckboxPresent: true });
    // The browser ticks the box on the tap, and this listener resets the property while the event
    // is still being sent. The reset has to win over the tick.
    root.addEventListener('checkboxClicked', () => Object.assign(root, { checked: false }));
    await tap('.mode');
    await tap('label');
    expect((all('input')[0] as HTMLInputElement).checked).toBe(false);
  });
});

describe('lx-horizontal-product-tabs', () => {
  // Without this, the iOS platform and the touch support faked in one test would carry over to the
  // next.
  afterEach(() => {
    vi.restoreAllMocks();
    vi.unstubAllGlobals();
  });

  // Frozen, so that a component writing to an entry would throw.
  const iconsTab = ['Assistance', 'Rembourser', 'Habitations'].map((labelName) => Object.freeze({ iconName: 'a.svg', labelName }));
  // Rounded, so that fractions of a pixel do not make two middles differ.
  const middle = (element: Element) => {
    const { left, width } = element.getBoundingClientRect();
    return Math.round(left + width / 2);
  };

  it('moves the selected tab into the middle, and reports only tabs selected by the customer', async () => {
    const { root, all, sent, tap } = await show('lx-horizontal-product-tabs', { iconsTab }, 'indexIconActive');
    // Tries again until the strip has finished moving.
    const isCentred = (at: number) => vi.waitFor(() => expect(middle(all('button')[at])).toBe(middle(all('.strip')[0])));
    // Ten letters fit; the eleven of "Habitations" are cut to nine and three dots.
    expect(all('.label').map(({ textContent }) => textContent)).toEqual(['Assistance', 'Rembourser', 'Habitatio...']);
    await tap('button', 2);
    await isCentred(2);
    // A move by the page centres the tab but is missing from `sent`, unlike the tap and the arrow
    // key.
    await (root as HTMLLxHorizontalProductTabsElement).swipeSlider(0);
    await isCentred(0);
    all('button')[0].focus();
    await userEvent.keyboard('{ArrowRight}');
    await isCentred(1);
    expect(sent).toEqual([
      ['indexIconActive', 2],
      ['indexIconActive', 1],
    ]);
  });

  it('uses touches instead of clicks on iOS, but ignores a touch that scrolls the page', async () => {
    // The platform and the touch support are faked before the render, so that the component finds
    // both when it loads.
    vi.spyOn(platform, 'ios').mockReturnValue(true);
    vi.stubGlobal('ontouchend', null);
    const { all, sent, tap } = await show('lx-horizontal-product-tabs', { iconsTab }, 'indexIconActive');
    const target = all('button')[1];
    const { left, top } = target.getBoundingClientRect();
    // Sends only the end of a touch, so the place where the finger lifts is what tells a tap from
    // a scroll.
    const lift = (clientY: number) =>
      target.dispatchEvent(
        new TouchEvent('touchend', { changedTouches: [new Touch({ identifier: 0, target, clientX: left + 5, clientY })] }),
      );
    // Neither the click nor a finger lifted 200 pixels below the top of the tab may select it; one
    // lifted 5 pixels below does.
    await tap('button', 1);
    lift(top + 200);
    expect(sent).toEqual([]);
    lift(top + 5);
    expect(sent).toEqual([['indexIconActive', 1]]);
  });

  // The limit lies between the two cases: 5 pixels still count as unscrolled, 6 do not.
  it.each([
    [5, false],
    [6, true],
  ])('changes its background after scrolling by %i pixels: %s', async (scrolled, isScrolled) => {
    const { root } = await render(
      <div style={{ height: '200px', overflow: 'auto' }}>
        <lx-horizontal-product-tabs iconsTab={iconsTab} />
        <div style={{ height: '900px' }} />
      </div>,
    );
    root.scrollTop = scrolled;
    const strip = root.querySelector('lx-horizontal-product-tabs')!.shadowRoot!.querySelector('.strip')!;
    // The browser sends the scroll event later than the assignment above, so this listener is
    // still in time. The frame and the timeout then leave the component time to render.
    await new Promise((done) => root.addEventListener('scroll', () => requestAnimationFrame(() => setTimeout(done))));
    expect(strip.classList.contains('scrolled')).toBe(isScrolled);
  });
});

describe('lx-title-switch', () => {
  it('reports the shown title and gives the arrows its colour, also when the titles arrive late', async () => {
    const { all, sent, setProps, waitForChanges } = await show('lx-title-switch', {}, 'slideChange');
    await setProps({ switchTitleItems: ['red', 'blue'].map((arrowColor) => ({ title: 'Santé', arrowColor })) });
    const colors = () => all('lx-ionicon').map((arrow) => (arrow as HTMLLxIoniconElement).color);
    // Both arrows take the colour of the title in view, here the first.
    expect(colors()).toEqual(['red', 'red']);
    await slideTo(all('lx-swiper')[0], 1);
    await waitForChanges();
    expect([sent, colors()]).toEqual([[['slideChange', { slideNumber: 1 }]], ['blue', 'blue']]);
  });

  it('starts with the given title and sends no event, also when the titles arrive late', async () => {
    const { all, sent, setProps } = await show('lx-title-switch', { startingSlide: 1 }, 'slideChange');
    // Fetched before there are any titles, so the check below also needs the same controller to
    // stay in use when they arrive.
    const carousel = await (all('lx-swiper')[0] as HTMLLxSwiperElement).getSwiperController();
    await setProps({ switchTitleItems: [{ title: 'Santé' }, { title: 'Auto' }] });
    await vi.waitFor(() => expect(carousel!.activeIndex).toBe(1));
    expect(sent).toEqual([]);
  });
});

describe('lx-hero-header-customer', () => {
  // Both colours are needed for a ring: the fourth case leaves out the border colour and draws
  // nothing.
  const ring = { percentageProgressColor: 'red', percentageProgressBorderColor: 'white' };
  // The third circle is the progress. At 0 it is left out and two circles remain; 150 is drawn as
  // a full ring, with an offset of 0; a negative value draws no circle.
  it.each([
    [{ ...ring, percentageProgressBar: 0 }, 2, undefined],
    [{ ...ring, percentageProgressBar: 150 }, 3, '0'],
    [{ ...ring, percentageProgressBar: -5 }, 0, undefined],
    [{ percentageProgressBar: 50, percentageProgressColor: 'red' }, 0, undefined],
    [{}, 0, undefined],
  ])('draws the progress of %o with %i circles', async (slide, count, offset) => {
    const { all } = await show('lx-hero-header-customer', { agents: [slide] });
    expect([all('circle').length, all('circle')[2]?.getAttribute('stroke-dashoffset')]).toEqual([count, offset]);
  });

  it('marks the slide in view as selected, and reports new slides and taps on badges', async () => {
    const agents = [{ multipleBadge: [{ badgeTitle: 'Actif' }], selected: undefined }, { selected: undefined }];
    const { all, sent, tap } = await show('lx-hero-header-customer', { agents }, 'agentClick', 'cardClick');
    // The component writes `selected` into the passed objects, and has marked the first one before
    // any tap or slide.
    expect(agents.map(({ selected }) => selected)).toEqual([true, false]);
    await tap('.badge');
    await slideTo(all('lx-swiper')[0], 1);
    expect(agents.map(({ selected }) => selected)).toEqual([false, true]);
    // The tap on the badge sends its click event, and the move to the second slide sends that
    // slide's agent.
    expect(sent).toEqual([
      ['cardClick', click],
      ['agentClick', agents[1]],
    ]);
  });
});
