/*
 * Drives the field of a one-time code in a browser as a customer would: by keys, paste,
 * composition and the separate field for text messages. `show` renders it with four boxes and
 * returns a compact `state`, which the tests compare after each action, along with the details of
 * the events sent. Tests that depend on the phone replace the functions of `platform` before they
 * call `show`, so that the first rendering already sees the replaced result.
 */
import { afterEach, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { describe, expect, h, it, render } from '@stencil/vitest';
import { platform } from '../../shared/platform';
import './lx-otp-input';

describe('lx-otp-input', () => {
  // Without this, a platform mocked as a phone would remain so in the tests that follow.
  afterEach(() => vi.restoreAllMocks());

  async function show(props: object = {}) {
    // The spies start only after this rendering, so events sent while the prefilled digits load
    // aren't counted.
    const page = await render<HTMLLxOtpInputElement>(<lx-otp-input numbers={4} {...props} />);
    const { root, spyOnEvent } = page;
    // The prefix of the id picks the boxes alone and leaves out the `.message` field.
    const boxes = Array.from(root.shadowRoot!.querySelectorAll<HTMLInputElement>('[id^=digit]'));
    return {
      ...page,
      boxes,
      check: spyOnEvent('checkEvent'),
      /** Returns the digits in the boxes, with a point for an empty box, and the index of the box with the focus. */
      state: () =>
        `${boxes.map(({ value }) => value || '.').join('')} ${boxes.indexOf(root.shadowRoot!.activeElement as HTMLInputElement)}`,
    };
  }

  const left = { fillToLeft: true };
  // The state is the boxes, then the focus: `.12. 2` means that boxes 1 and 2 are filled and box 2
  // has the focus. In a complete code, a digit replaces the one in its box (`5` in box 0 of `1234`
  // gives `5234`), but in an incomplete one it goes on to the next box (`{Home}23` after `1` gives
  // `123.`). Backspace in an empty box clears the box before it and moves there; Delete in an
  // empty box does the same with the box after it. With `fillToLeft`, digits enter at the last box
  // and push the earlier ones left.
  it.each([
    // In each row: the keys, the index of the box, the digits already in the boxes, the props, and the state afterwards.
    ['1234', 0, '', {}, '1234 3'],
    ['12', 1, '', {}, '.12. 2'],
    ['a', 0, '1', {}, '1... 0'],
    ['5', 3, '1234', {}, '1235 3'],
    ['5', 0, '1234', {}, '5234 0'],
    ['{Home}5', 0, '1234', {}, '5234 0'],
    ['{Home}23', 0, '1', {}, '123. 2'],
    ['{Backspace}5678', 0, '1234', {}, '5678 3'],
    ['{Tab}{Shift>}{Tab}{/Shift}5678', 0, '1234', {}, '5678 3'],
    ['5671', 0, '1234', left, '5671 3'],
    ['123', 3, '', left, '.123 3'],
    ['12a', 3, '', left, '..12 3'],
    ['12345', 3, '', left, '1235 3'],
    ['{Backspace}', 0, '12', {}, '.2.. 0'],
    ['{Backspace}', 2, '12', {}, '1... 1'],
    ['{Backspace}{Backspace}', 1, '12', {}, '.... 0'],
    ['{Delete}', 0, '12', {}, '.2.. 0'],
    ['{Delete}{Delete}', 0, '12', {}, '.... 1'],
    ['{Delete}', 3, '1234', {}, '123. 3'],
    ['{ArrowLeft}', 0, '12', {}, '12.. 0'],
    ['{ArrowRight}{ArrowRight}{ArrowLeft}', 0, '12', {}, '12.. 1'],
    ['{ArrowRight}', 3, '12', {}, '12.. 3'],
  ])('handles the keys %s in box %i of "%s" with %o', async (keys, at, prefilledValues, props, state) => {
    const page = await show({ prefilledValues, ...props });
    page.boxes[at].focus();
    await userEvent.keyboard(keys);
    expect(page.state()).toBe(state);
  });

  it('accepts a whole code that the keyboard enters into the first box at once', async () => {
    const { boxes, check, state } = await show({ prefilledValues: '9' });
    // `fill` sets the whole text in one input. The list with a single `1234` below proves that no
    // partial code is reported while the digits are distributed.
    await userEvent.fill(boxes[0], '1234');
    expect(state()).toBe('1234 3');
    expect(check.events.map(({ detail }) => detail.value)).toEqual(['1234']);
  });

  it.each([0, 2, 3])('accepts a whole code that the keyboard enters over another one, in box %i', async (at) => {
    const { boxes, check, state } = await show({ prefilledValues: '1234' });
    boxes[at].focus();
    // A dispatched `beforeinput` doesn't change the text by itself, so the new digits can come
    // only from the component's own handling of the event. The focus must end in the last box,
    // wherever the code was entered.
    boxes[at].dispatchEvent(new InputEvent('beforeinput', { data: '4321', cancelable: true }));
    expect([state(), check.lastEvent?.detail.value]).toEqual(['4321 3', '4321']);
  });

  it('reports a complete code while the keyboard is composing, and distributes the digits afterwards', async () => {
    const { boxes, check, state } = await show();
    boxes[0].focus();
    for (const text of ['1', '12', '123', '1234']) {
      // During composition, the whole text must stay in the first box: `12` gives the state `12...
      // 0`. Moving digits or the focus now would disturb the keyboard.
      boxes[0].value = text;
      boxes[0].dispatchEvent(new InputEvent('input', { isComposing: true }));
      expect(state()).toBe(`${text}... 0`);
    }
    // The complete code must be reported before `compositionend`, since the customer may not end
    // the composition.
    expect(check.lastEvent!.detail.value).toBe('1234');
    boxes[0].dispatchEvent(new CompositionEvent('compositionend'));
    expect(state()).toBe('1234 3');
  });

  it('reports each change of the code, but no input without a change', async () => {
    // The `x` isn't a digit and leaves box 1 empty. Typing `a` reports nothing, `4` in the last
    // box gives `134`, and two steps to the left lead back to box 1, where `2` completes `1234`.
    // The value joins the filled boxes without marking the gap.
    const { root, boxes, check, spyOnEvent } = await show({ prefilledValues: '1x3' });
    const changed = spyOnEvent('lxChange');
    boxes[3].focus();
    await userEvent.keyboard('a4{ArrowLeft}{ArrowLeft}2');
    const details = [
      { error: 'Error', value: '134', minLength: 4 },
      { error: 'Valid', value: '1234', minLength: 4 },
    ];
    expect(check.events.map(({ detail }) => detail)).toEqual(details);
    // `lxChange` may also carry plain strings, so only its objects are compared with those of
    // `checkEvent`.
    expect(changed.events.map(({ detail }) => detail).filter((detail) => typeof detail !== 'string')).toEqual(details);
    expect(root.ngModelVar).toBe('1234');
  });

  it('distributes the digits of a pasted code over its boxes', async () => {
    const { boxes, check, state } = await show();
    const clipboardData = new DataTransfer();
    // The space must be dropped, and the digits must fill the boxes from the first one, although
    // the paste happens in box 2.
    clipboardData.setData('text/plain', '12 45');
    boxes[2].dispatchEvent(new ClipboardEvent('paste', { clipboardData, bubbles: true, composed: true }));
    expect(state()).toContain('1245');
    expect(check).toHaveReceivedEventDetail({ error: 'Valid', value: '1245', minLength: 4 });
  });

  it('reports that it was cleared, and the same code when it is entered again', async () => {
    const { root, boxes, check, state } = await show();
    await userEvent.fill(boxes[0], '1234');
    await root.clearOtp();
    expect(state()).toContain('....');
    expect(check).toHaveReceivedEventDetail({ error: 'Error', value: '', minLength: 4 });
    // The code equals the one reported before `clearOtp`, so a check for unchanged codes must
    // compare with the cleared state, not with the last complete code.
    await userEvent.fill(boxes[0], '1234');
    expect(check).toHaveReceivedEventDetail({ error: 'Valid', value: '1234', minLength: 4 });
  });

  it('accepts the code from a text message at once on an iPhone', async () => {
    vi.spyOn(platform, 'ios').mockReturnValue(true);
    const { root, check, state } = await show({ fromMessageIos: true });
    await userEvent.fill(root.shadowRoot!.querySelector('.message')!, '12a4');
    // The digits may reach the boxes with a delay, so the state is polled. The letter is dropped:
    // `12a4` becomes `124.`.
    await expect.poll(state).toContain('124.');
    expect(check.lastEvent!.detail.value).toBe('124');
  });

  it('accepts the same code again on an iPhone after it was cleared', async () => {
    vi.spyOn(platform, 'ios').mockReturnValue(true);
    const { root, state } = await show({ fromMessageIos: true });
    const field = root.shadowRoot!.querySelector('.message')!;
    // Unlike `fill`, `type` doesn't empty the field first, so text that `clearOtp` left behind
    // would mix with the second code.
    await userEvent.type(field, '1234');
    await root.clearOtp();
    expect(state()).toContain('....');
    await userEvent.type(field, '1234');
    await expect.poll(state).toContain('1234');
  });

  it.each(['left', 'center', 'right'])('places the field for the text message exactly over its boxes at the %s', async (positioning) => {
    vi.spyOn(platform, 'ios').mockReturnValue(true);
    const { root, boxes } = await show({ fromMessageIos: true, positioning });
    const { left, right } = root.shadowRoot!.querySelector('.message')!.getBoundingClientRect();
    // The edges must match without tolerance: the left one of the first box and the right one of
    // the last.
    expect([left, right]).toEqual([boxes[0].getBoundingClientRect().left, boxes.at(-1)!.getBoundingClientRect().right]);
  });

  it('fits into a narrow grid', async () => {
    // A grid item doesn't shrink below the minimum width of its content by default, so boxes of a
    // fixed width could stick out here.
    const page = await render(
      <div style={{ display: 'grid', width: '28rem' }}>
        <lx-otp-input numbers={6} />
      </div>,
    );
    const boxes = page.root.querySelector('lx-otp-input')!.shadowRoot!.querySelectorAll('input');
    expect(boxes[5].getBoundingClientRect().right).toBeLessThanOrEqual(page.root.getBoundingClientRect().right);
  });

  it.each([
    ['password', false],
    ['text', true],
  ])('masks its digits in a %s field, on a phone: %s', async (type, isPhone) => {
    vi.spyOn(platform, 'android').mockReturnValue(isPhone);
    const { boxes } = await show({ isMasked: true });
    expect(boxes[0].type).toBe(type);
    // A text field shows its characters by default, so on a phone the masking rests on this CSS
    // property alone.
    expect(getComputedStyle(boxes[0]).getPropertyValue('-webkit-text-security')).toBe('disc');
  });
});
