/*
 * Checks the message components and the date functions they share. Most tests are tables: a row
 * gives the props or the date, and what must come out. Components are rendered and read through
 * their shadow roots, while the date functions are called directly. Tests that depend on time
 * replace the clock or the timers, and the real ones return after each test.
 */
import { afterEach, vi } from 'vitest';
import { describe, expect, h, it, render } from '@stencil/vitest';
import { dayText, readDateBy, readMoment, writeDate } from '../shared/date-patterns';
import './lx-circular-profile/lx-circular-profile';
import './lx-event-message-swipe/lx-event-message-swipe';
import './lx-event-message/lx-event-message';
import './lx-messages-baloon/lx-messages-baloon';
import './lx-preview-link/lx-preview-link';
import './lx-profile/lx-profile';
import './lx-task-message-swipe/lx-task-message-swipe';
import './lx-task-message/lx-task-message';
import './lx-user-comment/lx-user-comment';
import './lx-user/lx-user';

/**
 * Gives undefined if the part isn't there, which is how the tests below check that something is
 * not shown.
 */
const textOf = (root: Element, part: string) => root.shadowRoot!.querySelector(part)?.textContent;
const option = { text: 'Garder' };

afterEach(() => vi.useRealTimers());

describe('a tap on a message', () => {
  it.each([
    ['lx-event-message', { title: 'a' }, '.title', ['elementClickEvent']],
    ['lx-event-message', { iconRight: 'a' }, '.right', ['onClick']],
    ['lx-task-message', { text: 'a' }, '.title', ['cardClick']],
    ['lx-event-message-swipe', { title: 'a' }, 'lx-event-message >>> .title', ['elementClickEvent']],
    ['lx-event-message-swipe', { iconRight: 'a' }, 'lx-event-message >>> .right', ['onClick']],
    ['lx-event-message-swipe', { itemOptions: [option] }, '.swipe-buttons button', ['onClickSwipe']],
    ['lx-task-message-swipe', { text: 'a' }, 'lx-task-message >>> .title', ['cardEvent']],
    ['lx-task-message-swipe', { taskOptions: [option] }, '.swipe-buttons button', ['onClickSwipe']],
    ['lx-user', { user: {} }, '.name', ['eventOpenChat']],
    ['lx-user-comment', { reply: 'a' }, '.reply', ['replyClicked']],
    ['lx-user-comment', { profileIconActive: true }, '.person', ['profileIconClicked']],
    ['lx-messages-baloon', { msg: { type: 'file', content: 'a' } }, '.file', ['eventDownloadFile']],
    ['lx-preview-link', {}, '.close', ['eventClosePreview']],
    ['lx-profile', { showIcon: true }, '.mark button', ['eventIcon1']],
    ['lx-profile', { showText2: true }, '.second', ['eventText2']],
    ['lx-circular-profile', { textIcon: 'a' }, '.icon', ['eventIcon']],
    ['lx-circular-profile', { link: 'a' }, '.link', ['eventlink']],
    ['lx-circular-profile', {}, '.picture', ['eventImgProfile']],
  ])('sends one event from %s with %o, at "%s"', async (Element, props, part, expected) => {
    const { root } = await render(<Element {...props} />);
    const sent: string[] = [];
    // All the names are listened to in every row, so a second event from the same tap fails the
    // test, such as a `cardClick` that gets out of `lx-task-message-swipe` beside its own
    // `cardEvent`.
    const names =
      'elementClickEvent onClick cardClick cardEvent onClickSwipe eventOpenChat replyClicked profileIconClicked eventDownloadFile eventClosePreview eventIcon1 eventText2 eventIcon eventlink eventImgProfile';
    for (const name of names.split(' ')) root.addEventListener(name, () => sent.push(name));
    // A selector can't cross a shadow root, so " >>> " splits it into steps. "lx-event-message >>>
    // .title" finds the inner message in the root's shadow tree, then the title in that message's
    // own.
    const found = part.split(' >>> ').reduce<Element>((element, each) => element.shadowRoot!.querySelector(each)!, root);
    (found as HTMLElement).click();
    expect(sent).toEqual(expected);
  });
});

describe('lx-messages-baloon', () => {
  const agent = { type: 'message', agent: true, username: 'Camille', content: 'a' };
  const customer = { ...agent, agent: false, username: 'Jean' };
  // A row holds the props, whether the message is on the reader's own side, and the name shown.
  // The same customer message is own and nameless for the customer, but on the other side with
  // "Jean" for the agent. In a "prospect_chat" the `surname` replaces the username, while `name`
  // alone doesn't.
  it.each([
    [{ msg: customer }, true, undefined],
    [{ msg: customer, appAgent: true }, false, 'Jean'],
    [{ msg: { ...agent, chatType: 'sp_chat' }, appAgent: true }, true, 'Camille'],
    [{ msg: { ...customer, chatType: 'sp_chat' }, appAgent: true }, false, undefined],
    [{ msg: { ...agent, chatType: 'sp_chat' } }, false, 'Camille'],
    [{ msg: { ...customer, chatType: 'prospect_chat' }, appAgent: true, surname: 'Petit' }, false, 'Petit'],
    [{ msg: { ...customer, chatType: 'prospect_chat' }, appAgent: true, name: 'Jean-Luc' }, false, 'Jean'],
  ])('shows %o on the side and with the name of its writer', async (props, isOwn, name) => {
    const { root } = await render(<lx-messages-baloon {...(props as { msg: never })} />);
    expect([!!root.shadowRoot!.querySelector('.own'), textOf(root, '.name')]).toEqual([isOwn, name]);
  });

  it('reports a long press, but not of a finger that scrolls', async () => {
    // Only these two timers are replaced, so that rendering keeps the real ones for anything else
    // it waits for.
    vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
    const { root, spyOnEvent } = await render(<lx-messages-baloon msg={agent as never} />);
    const presses = spyOnEvent('longPress');
    const send = (type: string, clientY = 0) => root.dispatchEvent(new PointerEvent(type, { clientY }));
    send('pointerdown');
    // The move by 30 pixels cancels the first press, so its 600 ms pass without an event. The
    // second press stays still and is the only one reported, with its `pointerdown` as the detail.
    send('pointermove', 30);
    vi.advanceTimersByTime(600);
    send('pointerdown');
    vi.advanceTimersByTime(600);
    expect(presses.events.map(({ detail }) => detail.type)).toEqual(['pointerdown']);
  });

  it('runs no script from a message', async () => {
    const { root } = await render(<lx-messages-baloon msg={{ type: 'message', content: '<img src=x onerror=alert(1)><b>a</b>' }} />);
    // The image is removed whole, along with its `onerror`, while the bold text keeps its tag.
    expect(root.shadowRoot!.querySelector('.user')!.innerHTML).toBe('<b>a</b>');
  });
});

describe('names and dates', () => {
  it('lx-user shows the name and date of a conversation that has changed', async () => {
    const { root, setProps } = await render(
      <lx-user user={{ name: 'Camille', surname: 'Moreau', chatDate: Date.now(), numberOfMessagesNotSeen: 0 }} />,
    );
    expect([textOf(root, '.name'), textOf(root, '.unread')]).toEqual(['Camille Moreau', undefined]);
    // A prospect's surname comes first, and a date that is neither today nor yesterday is written
    // as DD/MM/YY.
    await setProps({ user: { type: 'prospect_chat', chatType: 'prospect_chat', surname: 'Petit', name: 'Jean', chatDate: '2021-03-01' } });
    expect([textOf(root, '.name'), textOf(root, '.date')]).toEqual(['Petit, Jean', '01/03/21']);
  });

  // Days are counted by the calendar, not in steps of 24 hours: 01:00 on 29 March is 31 hours
  // before 08:00 on the 30th by the clock, yet it is "Yesterday". Both "Yesterday" rows fall on
  // nights when European clocks change. In the pattern `hh` counts to 12, so 15:05 becomes 03:05,
  // and a text that is no date comes back unchanged.
  it.each([
    ['2026-03-30T08:00:00', '2026-03-29T01:00:00', 'Yesterday'],
    ['2026-10-26T08:00:00', '2026-10-25', 'Yesterday'],
    ['2026-10-26T08:00:00', '26/10/2026', 'Today'],
    ['2026-10-26T08:00:00', '2026-10-24T15:05:00', 'Sa Oct 03:05'],
    ['2026-10-26T08:00:00', 'bientôt', 'bientôt'],
  ])('on %s writes %s as %s', (now, date, text) => {
    vi.useFakeTimers({ toFake: ['Date'], now: new Date(now) });
    expect(dayText(date, { today: 'Today', yesterday: 'Yesterday' }, 'dd MMM hh:mm')).toBe(text);
  });

  // A month alone means its first day. 30 February is refused instead of rolling over into March.
  it.each([
    ['2021-03', '01/03/2021'],
    ['Trimestre 1', undefined],
    ['2021-02-30T', undefined],
    [null, undefined],
  ])('reads %s as %s', (text, day) => {
    const moment = readMoment(text);
    // An undefined moment passes through `&&`, so `readMoment` must give undefined, not null, for
    // what it can't read.
    expect(moment && writeDate(moment, 'DD/MM/YYYY')).toBe(day);
  });

  it('reads a date by its pattern', () => {
    expect(writeDate(readDateBy('03-01-2021', 'MM-DD-YYYY')!, 'D/M/YY')).toBe('1/3/21');
  });
});

describe('lx-preview-link', () => {
  it.each([
    ['https://www.orvantis.example/a', 'https://www.orvantis.example'],
    ['https://orvantis.example', ''],
    [undefined, ''],
  ])('shows the site of %s', async (url, site) => {
    // Starts with another address, so that a site kept from the old `url` would show up in the
    // last two rows, which expect an empty text.
    const { root, setProps } = await render(<lx-preview-link url="https://www.autre.example" previewAnimationStatus="show" />);
    await setProps({ url });
    expect(textOf(root, '.link')).toBe(site);
  });
});

describe('lx-event-message', () => {
  // Being unread counts only for a notification, and `isImportant` then picks the picture for both
  // states. Once read, a notification has no picture, even if it is important.
  it.each([
    [{ leftIconActive: true, leftIcon: 'a' }, 'a.svg'],
    [{ isNotification: true, isUnread: true, redDot: 'dot.svg' }, 'dot.svg'],
    [{ isImportant: true, isNotification: true, isUnread: true }, 'bookmarked-and-unread.png'],
    [{ isImportant: true }, 'bookmark.png'],
    [{ isImportant: true, isNotification: true }, undefined],
    [{ isNotification: true, redDot: 'dot.svg' }, undefined],
  ])('%o has the picture %s', async (props, picture) => {
    const { root } = await render(<lx-event-message {...props} />);
    expect(root.shadowRoot!.querySelector('.state img')?.getAttribute('src')?.split('/').at(-1)).toBe(picture);
  });

  it('shows two tags and the number of the others', async () => {
    const { root } = await render(<lx-event-message body="a" infoTag={['a', 'b', 'c', 'd', 'e']} />);
    // Five tags give "a", "b" and 5 - 2 = 3 others. The `body` is left out when there are tags.
    expect([textOf(root, '.tags'), textOf(root, '.body')]).toEqual(['ab+3', undefined]);
  });
});
