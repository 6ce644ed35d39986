/*
 * Checks what `lx-input` reports, shows and announces, in a browser with real keys, focus and
 * layout. `show` mounts a field and attaches spies, `type` sends keys to the focused element and
 * waits for the rendering, and the tests compare the visible text with `ngModelVar`, since the two
 * can differ under a mask. Tests with a mask go through `masked`, which also waits until the
 * formatting has taken effect. Several counts are exact, because the field reports its value again
 * before each rendering and a superfluous rendering would show up as an extra event.
 */
import { vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { describe, expect, h, it, render } from '@stencil/vitest';
import './lx-input';

describe('lx-input', () => {
  // The spies start after the first rendering, so they miss what the field reports while it is
  // being mounted.
  async function show(props: object = {}) {
    const page = await render<HTMLLxInputElement & HTMLElement>(<lx-input label="IBAN" {...props} />);
    const { root, spyOnEvent, waitForChanges } = page;
    return {
      ...page,
      field: root.querySelector('input')!,
      input: spyOnEvent('lxInput'),
      update: spyOnEvent('update'),
      // The keys go to whatever has the focus, so a test has to focus the field or another element
      // first.
      type: async (keys: string) => {
        await userEvent.keyboard(keys);
        await waitForChanges();
      },
    };
  }
  const details = ({ events }: { events: CustomEvent[] }) => events.map(({ detail }) => detail);

  it('reports each change at once, and the value again before each rendering', async () => {
    const { field, input, update, type } = await show();
    field.focus();
    await type('F');
    // One key gives two `lxInput` events, one for the change itself and one before the rendering
    // it causes.
    expect(details(input)).toEqual(['F', 'F']);
    expect(details(update)).toEqual(['F', 'F', 'F']);
  });

  it('reports a value that is set from the start', async () => {
    // The listener is passed as a property to be in place before the first rendering, which the
    // spies of `show` would miss.
    const tell = vi.fn();
    await render(<lx-input ngModelVar="FR76" onLxInput={({ detail }) => tell(detail)} />);
    expect(tell.mock.calls).toEqual([['FR76'], ['FR76']]);
  });

  it('is rendered once for a new value, even if the page answers with new messages', async () => {
    const { root, input, setProps, waitForChanges } = await show();
    // The page answers inside the event, while the field is about to render. A second rendering
    // for the messages would report the value once more and raise the count to 2.
    root.addEventListener('lxInput', () => Object.assign(root, { formHasError: true, validatorsErrors: ['Le format est invalide.'] }));
    await setProps({ ngModelVar: 'FR76' });
    await waitForChanges();
    expect(input).toHaveReceivedEventTimes(1);
    expect(root.querySelector('li')!.textContent).toBe('Le format est invalide.');
  });

  // With three digits allowed, a 4 at the end of "123" is refused and nothing is reported. In
  // front it makes "4123", which is cut to "412" and reported as a change, once at once and once
  // before the rendering.
  it.each([
    ['a digit too many at the end', '{End}4', '123', 0],
    ['a digit too many in front', '{Home}4', '412', 2],
  ])('handles %s', async (_, keys, value, times) => {
    const { root, field, input, type } = await show({ type: 'number', maxlength: 3, ngModelVar: '123' });
    field.focus();
    const before = input.length;
    await type(keys);
    expect([field.value, root.ngModelVar, input.length - before]).toEqual([value, value, times]);
  });

  it('keeps an amount when `maxlength` leaves no room for its decimals', async () => {
    const { root, field, type } = await show({ type: 'number', maxlength: 4 });
    field.focus();
    // "125.5" would need five characters where four are allowed. The amount has to stay 125 and
    // must not turn into 1255.
    await type('125.50');
    expect([field.value, root.ngModelVar]).toEqual(['125', '125']);
  });

  it('cuts its value to a new `maxlength`', async () => {
    const { root, update, setProps } = await show({ ngModelVar: '12345678' });
    const before = update.length;
    // Eight characters fit into ten, so the value stays and the one extra `update` comes from the
    // rendering. A limit of 5 then cuts the value.
    await setProps({ maxlength: 10 });
    expect(update.length).toBe(before + 1);
    await setProps({ maxlength: 5 });
    expect(root.ngModelVar).toBe('12345');
  });

  describe('with a mask', () => {
    // Each bracketed pair is optional, so a number that is still incomplete is formatted too:
    // "012" shows as "01 2".
    const phone = { maskActive: true, mask: '[00][ 00][ 00][ 00][ 00]' };
    const amount = { maskActive: true, mask: { mask: Number, thousandsSeparator: ' ', radix: ',' } };
    const masked = async (props: object) => {
      const page = await show(props);
      // Accepts just the two starting values used below, "1" for the amount and "012" for the
      // phone, the latter once it is shown as "01 2". Another starting value would let this wait
      // run out.
      await vi.waitFor(() => expect(page.field.value).toMatch(/^(1|01 2)$/));
      page.field.focus();
      return page;
    };

    it('reports the text as formatted, and again after an undone change', async () => {
      const { root, field, type } = await masked({ ...phone, ngModelVar: '012' });
      // Formatting the starting value changes what is shown, not the property. The first key
      // brings the two together.
      expect(root.ngModelVar).toBe('012');
      // The mask drops the "x" and keeps the digits, which gives "01 23 45 6". Undoing then takes
      // back the last digit together with its space.
      await type('3x456');
      expect([field.value, root.ngModelVar]).toEqual(['01 23 45 6', '01 23 45 6']);
      await type('{Control>}z{/Control}');
      expect([field.value, root.ngModelVar]).toEqual(['01 23 45', '01 23 45']);
    });

    it('reports an amount that is completed when the field loses the focus, or by Enter', async () => {
      const { root, field, type } = await masked({ ...amount, ngModelVar: '1' });
      await type('500,');
      // The comma has to survive while decimals may still follow. Leaving the field or pressing
      // Enter ends the entry and removes it.
      expect(root.ngModelVar).toBe('1 500,');
      field.blur();
      expect([field.value, root.ngModelVar]).toEqual(['1 500', '1 500']);
      field.focus();
      await type(',{Enter}');
      expect(root.ngModelVar).toBe('1 500');
    });

    // A country code gives way to the national 0, and the "(0)" of the first number does not add a
    // second one. "0262" begins with a single 0, so it is already national and is only regrouped.
    it.each([
      ['+33 (0)6 12 34 56 78', '06 12 34 56 78'],
      ['0033612345678', '06 12 34 56 78'],
      ['+262 692 12 34 56', '06 92 12 34 56'],
      ['0262 12 34 56', '02 62 12 34 56'],
    ])('shows the phone number "%s" as "%s"', async (number, national) => {
      const { root, field, type } = await masked({ ...phone, ngModelVar: '012' });
      // `fill` enters the number in one go and `type` key by key. Both ways have to end in the
      // same text, although the prefix is incomplete at first when typed.
      await userEvent.fill(field, number);
      expect(root.ngModelVar).toBe(national);
      await userEvent.clear(field);
      await type(number);
      expect(root.ngModelVar).toBe(national);
    });

    // Three ways to delete "01" from "01 33 44 55 66": forwards, backwards from behind the pair,
    // and as a selection.
    it.each(['{Delete}{Delete}', '{ArrowRight}{ArrowRight}{Backspace}{Backspace}', '{Shift>}{ArrowRight}{ArrowRight}{/Shift}{Delete}'])(
      'keeps the other pairs of a phone number when %s deletes the first one',
      async (keys) => {
        const { root, field, type } = await masked({ ...phone, ngModelVar: '012' });
        await userEvent.fill(field, '0133445566');
        await type(`{Home}${keys}`);
        expect(root.ngModelVar).toBe('33 44 55 66');
        // The new digits go in front of the four remaining pairs and push them back, so "02"
        // completes the number again.
        await type('02');
        expect(root.ngModelVar).toBe('02 33 44 55 66');
      },
    );

    it('takes over a new mask', async () => {
      const { root, field, setProps } = await masked({ ...phone, ngModelVar: '012' });
      // The new pattern has no spaces: "33100" would become "33 10 0" under the old one.
      await setProps({ mask: '00000' });
      await userEvent.fill(field, '33100');
      expect(root.ngModelVar).toBe('33100');
    });

    it('keeps a comma without decimals, even if the page sets an equal mask after each key', async () => {
      const { root, field, type, setProps } = await masked({ ...amount, ngModelVar: '1' });
      // Each key is followed by a new object with the same content. Treating it as a new mask
      // would format "12," again and lose the comma, and "05" would then follow the 12 directly.
      for (const key of '2,05') {
        await type(key);
        await setProps({ mask: { ...amount.mask } });
      }
      expect([field.value, root.ngModelVar]).toEqual(['12,05', '12,05']);
    });

    it('reports the text of a composing keyboard as formatted', async () => {
      const { root, field } = await masked({ ...phone, ngModelVar: '012' });
      // Imitates a keyboard that composes text: the value changes without single keys, and the
      // formatted text is expected once the composition has ended.
      field.dispatchEvent(new CompositionEvent('compositionstart'));
      field.value = '0123';
      field.dispatchEvent(new InputEvent('input', { bubbles: true, isComposing: true }));
      field.dispatchEvent(new CompositionEvent('compositionend', { bubbles: true }));
      expect([field.value, root.ngModelVar]).toEqual(['01 23', '01 23']);
    });

    it('lets the customer replace the whole text, even if the field is rendered meanwhile', async () => {
      const { root, field, type, setProps } = await masked({ ...phone, ngModelVar: '012' });
      await type('{Control>}a{/Control}');
      await setProps({ formHasError: true });
      // The selection covers the four characters of "01 2" and has to outlast the rendering,
      // otherwise "987" would be added to the old number instead of replacing it.
      expect([field.selectionStart, field.selectionEnd]).toEqual([0, 4]);
      await type('987');
      expect([field.value, root.ngModelVar]).toEqual(['98 7', '98 7']);
      await setProps({ ngModelVar: '012' });
      expect(field.value).toBe('01 2');
    });

    it('accepts any text after the mask is switched off', async () => {
      const { root, setProps, type } = await masked({ ...phone, ngModelVar: '012' });
      await setProps({ maskActive: false });
      // Without the mask the field holds the property as it was set, "012" without a space, and
      // takes letters again.
      await type('x');
      expect(root.ngModelVar).toBe('012x');
    });
  });

  const icons = { rightIcon: 'crayon', errorIcon: 'erreur', validateIcon: 'valide' };
  // The rows give the order of precedence: a tooltip leaves no icon, an error shows the error
  // icon, then comes the field's own icon, and the mark appears only on a filled field with none
  // of these.
  it.each([
    ['nothing while it is empty', { validateIcon: 'valide' }, []],
    ['a mark when it is filled', { validateIcon: 'valide', ngModelVar: 'FR76' }, ['valide']],
    ['its own icon instead of the mark', { ...icons, ngModelVar: 'FR76' }, ['crayon']],
    ['the error icon', { ...icons, ngModelVar: 'FR76', formHasError: true }, ['erreur']],
    ['no icon beside a tooltip', { ...icons, isTooltipPresent: true, formHasError: true }, []],
  ])('shows %s at its end', async (_, props, names) => {
    const { root } = await show(props);
    // Takes the file name in front of ".svg" from each address. The pattern stops at a hyphen, so
    // the names used here are single words.
    expect(Array.from(root.querySelectorAll('img'), ({ src }) => src.match(/(\w+)\.svg/)![1])).toEqual(names);
  });

  it("keeps its icon's action, and the focus on the icon, when the error icon replaces it", async () => {
    const { root, setProps, spyOnEvent } = await show({ rightIcon: 'f11-search-r', rightIconAction: 'Chercher', errorIcon: 'input-error' });
    const [asked, key] = ['checkEvent', 'keydown'].map(spyOnEvent);
    // The button is kept across the rendering on purpose: the focus survives only if the same
    // element gets the new icon.
    const help = root.querySelector('button')!;
    help.focus();
    await setProps({ formHasError: true });
    expect(root.querySelector('img')!.src).toContain('input-error');
    expect(help.ariaLabel).toBe('Chercher');
    await userEvent.keyboard('{Enter}');
    // Enter on the icon asks for its action once, and the key itself does not get out to listeners
    // on the field.
    expect([asked.length, key.length]).toEqual([1, 0]);
  });

  // The last row overrides `formHasError` and sets `error` instead, which brings up neither the
  // messages nor the help text.
  const errors = { formHasError: true, validatorsErrors: { pattern: 'Format invalide', maxlength: 'Trop long' }, instructionText: 'Aide' };
  it.each([
    ['messages in their order, then the help text', errors, 'Format invalideTrop longAide'],
    ['a list of messages', { ...errors, validatorsErrors: ['Trop long'] }, 'Trop longAide'],
    ['no messages when they are hidden', { ...errors, forceHideMessageError: true }, 'Aide'],
    ['no messages without an error', { ...errors, formHasError: false, error: true }, ''],
  ])('is described by %s', async (_, props, text) => {
    const { root, field } = await show(props);
    // Finds the text through the id in `aria-describedby`, so a broken link between field and
    // description fails as well.
    expect(root.querySelector(`#${field.getAttribute('aria-describedby')}`)!.textContent).toBe(text);
  });

  it('sends one event for a tap on its icon, and the right one for a tap on its tooltip', async () => {
    const { root, spyOnEvent, setProps } = await show({ rightIcon: 'eye-grey', rightIconAction: 'Afficher' });
    const spies = ['checkEvent', 'tooltipClick', 'iconTap'].map(spyOnEvent);
    root.querySelector('button')!.click();
    await setProps({ isTooltipPresent: true });
    root.querySelector('lx-tooltip')!.click();
    await setProps({ isEmitOnTooltipDifferent: true });
    root.querySelector('lx-tooltip')!.click();
    // Three taps must give three events, one of each kind. A tap that sent two kinds at once would
    // raise one of the counts to 2.
    expect(spies.map(({ length }) => length)).toEqual([1, 1, 1]);
  });

  it('shrinks a long value to show it completely, except while the field has the focus', async () => {
    const { field } = await show({ ngModelVar: 'FR76 1234 5678 9012 3456 7890 123', style: { display: 'block', width: '30rem' } });
    const size = () => parseFloat(getComputedStyle(field).fontSize);
    expect(size()).toBeLessThan(16);
    // The content is no wider than the box, so nothing of the value is cut off at the smaller
    // size.
    expect(field.scrollWidth).toBeLessThanOrEqual(field.clientWidth);
    field.focus();
    expect(size()).toBe(16);
    field.blur();
    expect(size()).toBeLessThan(16);
  });

  it('needs no more width than its label, so that it fits on a phone with a large font', async () => {
    // `min-content` makes the field as narrow as its contents allow, so any part with a fixed
    // width would show in `offsetWidth`.
    const { root } = await show({ style: { display: 'block', width: 'min-content' } });
    expect(root.offsetWidth).toBeLessThan(100);
  });

  it('receives the focus by a tap on its label and from the page', async () => {
    const { root, field } = await show();
    root.querySelector('label')!.click();
    expect(document.activeElement).toBe(field);
    // The focus is taken away first, otherwise the check after `focusInput` would pass without the
    // method doing anything.
    field.blur();
    await root.focusInput();
    expect(document.activeElement).toBe(field);
  });
});
