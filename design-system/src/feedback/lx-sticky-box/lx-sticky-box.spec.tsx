/*
 * Renders a message box and checks when its message is shown, how long it stays and which events
 * it sends. The tests present messages through the helpers of `show`, move fake time and read the
 * shadow root. `present` and `wait` let the box render before they return, but `close` doesn't, so
 * a test has to wait before it reads the result of closing.
 */
import { afterEach, beforeEach, vi } from 'vitest';
import { describe, expect, h, it, render } from '@stencil/vitest';
import './lx-sticky-box';

describe('lx-sticky-box', () => {
  // Fakes just the functions of the countdown, so that other scheduling, such as animation frames,
  // goes on in real time.
  beforeEach(() => vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] }));
  afterEach(() => vi.useRealTimers());

  async function show(props: object) {
    const { root, waitForChanges, spyOnEvent } = await render<HTMLLxStickyBoxElement>(<lx-sticky-box timer={10000} closeIcon {...props} />);
    return {
      box: root,
      hide: spyOnEvent('hideEvent'),
      // Undefined while the box is hidden, as its paragraph isn't rendered then.
      shown: () => root.shadowRoot!.querySelector('p')?.textContent,
      close: () => root.shadowRoot!.querySelector('button')!.click(),
      present: async (text?: string) => {
        await root.present(text);
        await waitForChanges();
      },
      wait: async (time: number) => {
        vi.advanceTimersByTime(time);
        await waitForChanges();
      },
    };
  }

  // The first countdown would end at 10000 ms, only 3000 ms into the second message. It has to be
  // replaced, so that the second message lasts until 17000 ms. The final wait shows that the
  // rendering after closing starts no new countdown, in spite of `timerOn`.
  it('shows a second message for its full time', async () => {
    const { present, wait, shown, hide } = await show({ timerOn: true });
    await present('Premier message');
    await wait(7000);
    await present('Second message');
    await wait(9999);
    expect(shown()).toBe('Second message');
    await wait(1);
    expect(shown()).toBeUndefined();
    expect(hide).toHaveReceivedEventTimes(1);
    expect(hide).toHaveReceivedEventDetail({ hideNotification: true });
    await wait(20000);
    expect(hide).toHaveReceivedEventTimes(1);
  });

  // Compares the elements, not their text: each call of `present` changes the key, which replaces
  // the alert even if the text is equal.
  it('announces the same message again', async () => {
    const { box, present } = await show({});
    const told = () => box.shadowRoot!.querySelector('[role=alert]');
    await present('Mot de passe incorrect');
    const first = told();
    await present('Mot de passe incorrect');
    expect(told()).not.toBe(first);
  });

  // The box is closed at 2000 ms and shown again at 7000 ms. A first countdown still running would
  // hide it at 10000 ms, after 3000 ms instead of 10000.
  it('gives a message its full time after the previous one was closed', async () => {
    const { present, wait, close, shown } = await show({ timerOn: true });
    await present('Premier message');
    await wait(2000);
    close();
    await wait(5000);
    await present();
    await wait(9999);
    expect(shown()).toBe('Premier message');
  });

  // `wait(0)` moves no time, but lets the rendering happen that would remove the message.
  it('only sends its event if it must not hide', async () => {
    const { present, wait, close, shown, hide } = await show({ notHideComponent: true });
    await present('Message');
    close();
    await wait(0);
    expect(shown()).toBe('Message');
    expect(hide).toHaveReceivedEventDetail({ hideNotification: false });
  });

  // `document.elementFromPoint` returns the host for a hit inside its shadow root. So the point in
  // the padding must not give `box`, and the point in the message must.
  it('leaves taps beside its message to the page', async () => {
    const { box, present } = await show({ padding: true });
    await present('Message');
    const at = (part: string) => {
      const { left, top } = box.shadowRoot!.querySelector(part)!.getBoundingClientRect();
      return document.elementFromPoint(left + 10, top + 10);
    };
    expect([at('.around') === box, at('.box') === box]).toEqual([false, true]);
  });

  // The first message began on a visible page, so its 9000 ms on the hidden page count and it
  // closes 1000 ms later. The second one came on a hidden page: 20000 ms pass without effect, and
  // its 10000 ms begin with `visibilitychange`.
  it('begins the time of a message that came on a hidden page once the page can be seen, but leaves an earlier message alone', async () => {
    const { present, wait, shown } = await show({ timerOn: true });
    const hide = () => vi.spyOn(document, 'hidden', 'get').mockReturnValue(true);
    const comeBack = (isHidden: ReturnType<typeof hide>) => {
      isHidden.mockRestore();
      document.dispatchEvent(new Event('visibilitychange'));
    };
    await present('Premier message');
    let isHidden = hide();
    vi.advanceTimersByTime(9000);
    comeBack(isHidden);
    await wait(1000);
    expect(shown()).toBeUndefined();
    isHidden = hide();
    await present('Second message');
    vi.advanceTimersByTime(20000);
    comeBack(isHidden);
    await wait(9999);
    expect(shown()).toBe('Second message');
    await wait(1);
    expect(shown()).toBeUndefined();
  });

  // Setting the property bypasses `close`, so no event is due. Without the watcher that clears the
  // countdown, one would still be sent after 10000 ms.
  it('stops its countdown when the page hides it', async () => {
    const { box, present, wait, hide } = await show({});
    await present('Message');
    box.hideNotification = true;
    await wait(20000);
    expect(hide).toHaveReceivedEventTimes(0);
  });
});
