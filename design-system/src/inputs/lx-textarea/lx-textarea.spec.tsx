/*
 * Tests how the field's text reaches `ngModelVar` and `update` by keys, by input without keys, by
 * composition and on blur. It also checks the starting text and the count.
 */
import { userEvent } from 'vitest/browser';
import { describe, expect, h, it, render } from '@stencil/vitest';
import './lx-textarea';

describe('lx-textarea', () => {
  async function show(props: object = {}) {
    const page = await render<HTMLLxTextareaElement>(<lx-textarea {...props} />);
    const { root } = page;
    const field = root.shadowRoot!.querySelector('textarea')!;
    const updates: string[] = [];
    root.addEventListener('update', ({ detail }) => updates.push(detail));
    // Gives undefined if there is no count, as without `maxLength`.
    return { ...page, field, updates, count: () => root.shadowRoot!.querySelector('.count')?.textContent };
  }

  it('sends the text before and after each key takes effect', async () => {
    const { root, field, updates, count, waitForChanges } = await show({ maxLength: 5 });
    await userEvent.type(field, 'ab');
    await waitForChanges();
    // Each key sends the text on `keydown` and again on `keyup`: '' and 'a', then 'a' and 'ab'.
    // Two of 5 characters leave 3.
    expect([updates, root.ngModelVar, count()]).toEqual([['', 'a', 'a', 'ab'], 'ab', '3']);
  });

  it('keeps the typed text while the page changes something else', async () => {
    const { root, field, waitForChanges } = await show();
    field.focus();
    // Holds the key down, so the field already contains 'a' while the value is still empty. The
    // render that follows must not write the old value back.
    await userEvent.keyboard('{a>}');
    root.validatorsErrors = ['Trop court'];
    await waitForChanges();
    await userEvent.keyboard('{/a}');
    expect(root.ngModelVar).toBe('a');
  });

  it('accepts text that is inserted without a key, and cuts it to `maxLength`', async () => {
    const { root, field, updates, count, waitForChanges } = await show({ maxLength: 5 });
    // Not every browser applies the limit to text from a menu or the microphone.
    field.value = 'bonjour';
    // No `keydown` came before, so the `input` event itself must deliver the text.
    field.dispatchEvent(new InputEvent('input', { bubbles: true }));
    await waitForChanges();
    expect([updates, root.ngModelVar, field.value, count()]).toEqual([['bonjo'], 'bonjo', 'bonjo', '0']);
  });

  it("doesn't cut a text that is too long while the keyboard is composing", async () => {
    const { root, field } = await show({ maxLength: 5, ngModelVar: 'jour' });
    field.value = 'bonjour';
    field.dispatchEvent(new InputEvent('input', { isComposing: true }));
    // Cutting now would disturb the composition, so field and value differ until `compositionend`.
    expect([field.value, root.ngModelVar]).toEqual(['bonjour', 'jour']);
    field.dispatchEvent(new CompositionEvent('compositionend'));
    expect([field.value, root.ngModelVar]).toEqual(['bonjo', 'bonjo']);
  });

  it('accepts a text that came without any event once the field loses the focus', async () => {
    const { root, field } = await show();
    field.focus();
    field.value = 'dicté';
    // Leaving the field compares its text with the stored value and takes over the difference.
    field.blur();
    expect(root.ngModelVar).toBe('dicté');
  });

  // A preset `text` is cut first and trimmed afterwards: '  abc  ' becomes '  abc', then 'abc',
  // which leaves 2. A form value is never cut at the start, so 7 characters with a limit of 5 show
  // -2. A limit of 0 still shows a count.
  it.each([
    [{ text: '  abc  ', maxLength: 5 }, 'abc', '2'],
    [{ text: '  abc  ' }, '  abc  ', undefined],
    [{ ngModelVar: 'bonjour', maxLength: 5 }, 'bonjour', '-2'],
    [{ maxLength: 0 }, '', '0'],
    [{ ngModelVar: null, maxLength: 5 }, '', '5'],
  ])('with %j shows "%s" and %s characters left', async (props, text, left) => {
    const { field, count } = await show(props);
    expect([field.value, count()]).toEqual([text, left]);
  });
});
