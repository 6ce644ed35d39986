/*
 * Tests in a browser what the text fields have in common: when they send events, how they track
 * focus, how they redraw errors, and how they take back a value that the page corrects. Most cases
 * run the same steps on several tags, using a helper that renders a field and finds its first
 * input. The helper reports which events an action caused, not how often or in what order.
 */
import { userEvent } from 'vitest/browser';
import { describe, expect, h, it, render } from '@stencil/vitest';
import './lx-input/lx-input';
import './lx-input-date/lx-input-date';
import './lx-input-field-dropdown/lx-input-field-dropdown';
import './lx-input-password/lx-input-password';
import './lx-otp-input/lx-otp-input';
import './lx-search-bar/lx-search-bar';
import './lx-textarea/lx-textarea';

/**
 * Results follow the order of this list, not the order of sending, so expected lists must keep it
 * too.
 */
const EVENTS = ['lxInput', 'lxChange', 'lxFocus', 'lxBlur', 'lxKeyDown', 'lxKeyPress', 'lxKeyUp', 'update', 'checkEvent'];

interface TextField extends HTMLElement {
  ngModelVar: string;
  isTouched(): Promise<boolean>;
  isDirty(): Promise<boolean>;
  isPristine(): Promise<boolean>;
}

async function show(Field: string, props: object) {
  const { root, waitForChanges } = await render<TextField>(<Field numbers={6} isSearchDropdown {...props} />);
  // Works for fields with and without a shadow root; where a field has several boxes, this is the
  // first.
  const input = (root.shadowRoot ?? root).querySelector<HTMLInputElement>('input, textarea')!;
  let sent = new Set<string>();
  // The listener reads the variable `sent` at each event, so events land in the new set that
  // `sentBy` puts there.
  for (const name of EVENTS) root.addEventListener(name, () => sent.add(name));
  return {
    root,
    input,
    waitForChanges,
    /** Returns the names of the events that the field sends during an action. */
    sentBy: async (act: () => Promise<void>) => {
      sent = new Set();
      await act();
      // Waiting before the set is read also counts events that are sent during the redraw.
      await waitForChanges();
      return EVENTS.filter((name) => sent.has(name));
    },
  };
}

describe('every text field', () => {
  const type = () => userEvent.keyboard('1');

  // After the tag come the events expected on the first click, on typing before the first blur, on
  // typing after it, and on the blur itself.
  it.each([
    ['lx-input', ['lxFocus'], ['update'], ['lxInput', 'lxKeyDown', 'lxKeyPress', 'lxKeyUp', 'update'], ['lxInput', 'lxChange', 'update']],
    ['lx-input-password', [], ['update'], ['lxInput', 'lxKeyDown', 'lxKeyPress', 'lxKeyUp', 'update'], ['lxChange']],
    ['lx-textarea', [], ['update'], ['lxInput', 'lxKeyDown', 'lxKeyPress', 'lxKeyUp', 'update'], []],
    ['lx-input-field-dropdown', [], [], ['lxInput', 'lxKeyDown', 'lxKeyPress', 'lxKeyUp'], ['lxChange']],
    [
      'lx-otp-input',
      [],
      ['lxChange', 'checkEvent'],
      ['lxInput', 'lxChange', 'lxFocus', 'lxBlur', 'lxKeyDown', 'lxKeyPress', 'lxKeyUp', 'checkEvent'],
      ['lxChange'],
    ],
  ])('%s with `enableBlurFlag` suppresses most events until it has lost the focus once', async (tag, focused, gated, open, left) => {
    const { input, sentBy } = await show(tag, { enableBlurFlag: true });
    expect(await sentBy(() => userEvent.click(input))).toEqual(focused);
    expect(await sentBy(type)).toEqual(gated);
    // Checks only that these events are among those sent; the other three stages must match
    // exactly.
    expect(await sentBy(async () => input.blur())).toEqual(expect.arrayContaining(['lxBlur', ...left]));
    input.focus();
    expect(await sentBy(type)).toEqual(open);
  });

  // Nothing is typed here: focus alone makes a field touched, and losing it makes the field dirty.
  it.each(['lx-input', 'lx-input-field-dropdown', 'lx-input-password', 'lx-otp-input', 'lx-textarea'])(
    '%s knows whether it has had and lost the focus',
    async (tag) => {
      const { root, input } = await show(tag, {});
      const state = () => Promise.all([root.isTouched(), root.isDirty(), root.isPristine()]);
      expect(await state()).toEqual([false, false, true]);
      input.focus();
      expect(await state()).toEqual([true, false, true]);
      input.blur();
      expect(await state()).toEqual([true, true, false]);
    },
  );

  it.each([
    ['lx-input', { formHasError: true, validatorsErrors: ['Le format est invalide.'] }],
    ['lx-input-date', { formHasError: true, validatorsErrors: ['Le format est invalide.'] }],
    ['lx-search-bar', { error: 'Le format est invalide.' }],
  ])('%s draws its messages anew when the customer first leaves it, so that screen readers read them again', async (tag, props) => {
    const { root, waitForChanges } = await show(tag, props);
    const all = <T extends HTMLElement>(part: string) => [...(root.shadowRoot ?? root).querySelectorAll<T>(part)];
    // Keeps the node itself, since the new message has the same text and only a replaced node
    // shows that it was redrawn.
    const [message] = all('li');
    // Moving between the boxes of one field doesn't count as leaving it, so the message must stay
    // in place until the last box is left.
    for (const box of all('input')) {
      box.focus();
      await waitForChanges();
      expect(message.isConnected).toBe(true);
    }
    all('input').at(-1)!.blur();
    await waitForChanges();
    expect([message.isConnected, all('li')[0].textContent]).toEqual([false, 'Le format est invalide.']);
  });

  it.each([
    ['lx-input', { autocomplete: 'username' }],
    ['lx-input-password', {}],
  ])('%s stops the keyboard from correcting a text that must be exact', async (tag, props) => {
    const { input } = await show(tag, props);
    expect(['autocapitalize', 'autocorrect', 'spellcheck'].map((name) => input.getAttribute(name))).toEqual(['none', 'off', 'false']);
  });

  it.each(['lx-input', 'lx-input-password', 'lx-textarea'])('%s shows the value that the page sets in answer to an input', async (tag) => {
    const { root, input, waitForChanges } = await show(tag, { ngModelVar: 'A4K7' });
    // The field must store the typed text before it sends `update`, because the page reads it
    // here. Trimming gives back `A4K7`, the value from before the key, and the input must still
    // drop its space.
    root.addEventListener('update', () => (root.ngModelVar = root.ngModelVar.trim()));
    await userEvent.type(input, ' ');
    await waitForChanges();
    expect([root.ngModelVar, input.value]).toEqual(['A4K7', 'A4K7']);
  });

  it.each(['lx-input', 'lx-input-password', 'lx-textarea'])(
    '%s keeps the position of the caret when the page corrects the text around it',
    async (tag) => {
      const { root, input, waitForChanges } = await show(tag, { ngModelVar: 'AB1234' });
      root.addEventListener('update', () => (root.ngModelVar = root.ngModelVar.replace(' ', '')));
      // Three steps left put the caret after `AB1`. The page removes the space, leaving `AB1X234`,
      // and `Y` must follow `X`; a caret thrown to the end would give `AB1X234Y`.
      await userEvent.type(input, '{ArrowLeft}{ArrowLeft}{ArrowLeft}X ');
      await waitForChanges();
      await userEvent.keyboard('Y');
      expect(input.value).toBe('AB1XY234');
    },
  );
});
