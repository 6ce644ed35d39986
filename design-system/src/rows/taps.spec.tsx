/*
 * Checks which event each part of a row sends when it is tapped, and that the other listed parts
 * stay silent. A table maps CSS selectors to event names; one test renders each row, listens on
 * its host for the names in `events`, clicks the parts in turn and compares the whole map. Two
 * further tests look at the detail of a link's event and at the events that `lx-add-event` sends
 * for its inner link.
 */
import { afterEach, beforeEach, describe, expect, h, it, render } from '@stencil/vitest';
import '../../all-elements';

/**
 * Only these names are listened for. An event with a new name must be added here, or the table
 * can't notice that it was sent.
 */
const events = [
  'checkEvent',
  'eventIcon1',
  'eventIcon2',
  'icon1Clicked',
  'icon2Clicked',
  'iconClick',
  'iconTap',
  'leftIconSelectedEvent',
  'onIconClick',
  'onSubtitleClick',
  'photoSelected',
  'rightIconClickEvent',
  'selectedFirstIcon',
  'selectedSecondIcon',
  'tooltipClick',
];
const phone = { text: '01 99 00 30 30', clickableActive: true, url: 'tel:0199003030' };
/**
 * The sentence mixes plain text, a phone link and the same phone entry with an empty `url`. In the
 * table, `a` must report a tap and `.link` must not.
 */
const help = { subtitle: true, arrayText: [{ text: 'Appelez le' }, phone, { ...phone, url: '' }], imgLeftBigActive: true };
const notice = { isActive: true, iconActive: true, tooltipActive: true };
const lines = { columnOne: true, iconTop: true, iconTop1: 'a', iconActive: true, icon: 'a', tooltipActive: true };
const titles = { secondtitle: 'b', date: 'c', badgeActive: true, iconActive: true, iconLeftActive: true };

/** Keeps links in the rows from opening. */
const stay = (event: Event) => event.preventDefault();

describe('a tap on a part of a row', () => {
  // Clicks cross shadow roots and bubble up to the window, so one listener there covers the links
  // of every rendered row. It runs after the rows' own handlers. Removing it needs the same
  // function, which is why `stay` has a name.
  beforeEach(() => addEventListener('click', stay));
  afterEach(() => removeEventListener('click', stay));

  // Each case holds a tag, its properties and the events expected for each selector. An empty
  // string means that the tap must send none of the listed events, and two names, as for
  // `lx-list-item-6`, mean that one tap sends both in that order. A selector matches the first
  // such part, so `.action + *` is used to reach the second action of an address.
  it.each([
    ['lx-list-item-1', { iconLeft: 'a', icon: 'b' }, { '.picture': 'checkEvent', '.title': 'checkEvent', '.icon': 'checkEvent' }],
    ['lx-list-item-2', notice, { '.title': 'checkEvent', '.notice': 'checkEvent', '.icon': 'checkEvent', 'lx-tooltip': 'tooltipClick' }],
    ['lx-list-item-3', {}, { '.title': '', '.number': 'checkEvent' }],
    ['lx-list-item-4', help, { '.title': '', '.picture': 'checkEvent', a: 'checkEvent', '.link': '' }],
    ['lx-list-item-4', { imgRight: true }, { '.icon': 'checkEvent' }],
    ['lx-list-item-5', { isTooltip: true, iconRight: true }, { '.title': '', '.icon': 'checkEvent', 'lx-tooltip': 'tooltipClick' }],
    ['lx-list-item-5', { isTooltip: true, isEmitOnTooltipDifferent: true }, { 'lx-tooltip': 'iconTap' }],
    ['lx-list-item-6', { value: '1 €' }, { '.value': 'checkEvent leftIconSelectedEvent' }],
    ['lx-list-item-multiple-lines', lines, { '.title': '', '.value': '', '.icon': 'checkEvent', 'lx-tooltip': 'tooltipClick' }],
    ['lx-list-item-multiple-subtitles', titles, { '.title': '', '.date': 'checkEvent', 'lx-badge': 'checkEvent', '.icon': 'checkEvent' }],
    ['lx-list-item-7', { icon1: 'a', icon2: 'b' }, { '.person': 'eventIcon1', '.text1': '', '.icon': 'eventIcon2' }],
    ['lx-list-item-8', { isIconBoxIcon: true, icon2: 'b' }, { '.box': 'icon1Clicked', '.second': '', '.icon': 'icon2Clicked' }],
    ['lx-list-item-8', {}, { '.box': '' }],
    ['lx-list-item-9', { icon: 'a', componentSubtitle: 'b' }, { '.round': 'onIconClick', '.title': '', '.subtitle': 'onSubtitleClick' }],
    ['lx-list-item-10', { icon1: 'a', icon2: 'b' }, { '.left': 'icon1Clicked', '.text2': '', '.icon': 'icon2Clicked' }],
    ['lx-list-item-11', { icon1: 'a', link: 'b' }, { '.left': 'icon1Clicked', '.text1': '', '.link': 'photoSelected' }],
    [
      'lx-list-item-address',
      { icon: 'a', icon1: 'b' },
      { '.title': '', '.action': 'selectedFirstIcon', '.action + *': 'selectedSecondIcon' },
    ],
    ['lx-list-item-address', { icon1: 'b' }, { '.action': 'selectedSecondIcon' }],
    ['lx-list-item-contract-detail', { smallIcon: 'data:,' }, { img: 'iconClick', '.right': 'iconClick' }],
  ])('is reported by %s with %o', async (Row, props, expected) => {
    const { root } = await render(<Row title="Titre" {...props} />);
    // The listeners read this variable when they run, so giving it a new array for each part
    // starts a new record without adding listeners again.
    let sent: string[] = [];
    for (const name of events) root.addEventListener(name, () => sent.push(name));
    const told = Object.keys(expected).map((part) => {
      sent = [];
      root.shadowRoot!.querySelector<HTMLElement>(part)!.click();
      // Joining keeps order and repeats: an event sent twice by one tap gives its name twice and
      // fails the comparison.
      return [part, sent.join(' ')];
    });
    expect(Object.fromEntries(told)).toEqual(expected);
  });

  it('reports which link of a sentence was tapped', async () => {
    const { root, spyOnEvent } = await render(<lx-list-item-4 {...help} />);
    const checkEvent = spyOnEvent('checkEvent');
    root.shadowRoot!.querySelector('a')!.click();
    // The detail names the tapped entry of `arrayText` and repeats its text as `alt`, so the page
    // can tell the links of one sentence apart.
    expect(checkEvent.lastEvent!.detail).toEqual({ event: expect.any(MouseEvent), item: phone, alt: phone.text });
  });

  it('is reported by lx-add-event as its own event', async () => {
    const { root } = await render(<lx-add-event textLink="Ajouter" />);
    const sent: string[] = [];
    for (const name of ['textEvent', 'iconEvent', 'checkEvent']) root.addEventListener(name, () => sent.push(name));
    const link = root.shadowRoot!.querySelector('lx-link-with-icon')!;
    // These events don't bubble, so they can't reach the host by themselves; what arrives there
    // was sent by `lx-add-event`.
    for (const name of ['textEvent', 'checkEvent']) link.dispatchEvent(new CustomEvent(name));
    // The inner checkEvent comes out as iconEvent, and no checkEvent is seen on the host. The
    // textEvent keeps its name.
    expect(sent).toEqual(['textEvent', 'iconEvent']);
  });
});
