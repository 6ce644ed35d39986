import { userEvent } from 'vitest/browser';
import { describe, expect, h, it, render } from '@stencil/vitest';
import './lx-input-password';

const rules = [
  { message: '8 caractères', status: true },
  { message: 'Une lettre', status: false },
];

describe('lx-input-password', () => {
  async function show(props: object = {}) {
    const page = await render<HTMLLxInputPasswordElement>(<lx-input-password label="Mot de passe" {...props} />);
    const { root, waitForChanges } = page;
    const find = (part: string) => root.querySelector<HTMLElement>(part)!;
    const field = find('input') as HTMLInputElement;
    const act = async (doing: () => unknown) => {
      await doing();
      await waitForChanges();
      return field.type;
    };
    return { ...page, find, field, act, tapEye: () => act(() => find('.eye').click()) };
  }

  it('lets the customer show the password after the first focus, and hides it when the field is left empty', async () => {
    const { field, act, tapEye, spyOnEvent } = await show();
    const shown = spyOnEvent('showEvent');
    expect(await tapEye()).toBe('password');
    expect(shown).not.toHaveReceivedEvent();
    field.focus();
    expect(await tapEye()).toBe('text');
    await userEvent.type(field, 'a');
    expect(await act(() => field.blur())).toBe('text');
    await userEvent.clear(field);
    expect(await act(() => field.blur())).toBe('password');
    expect(shown).toHaveReceivedEventTimes(1);
  });

  it('takes a pasted password without the spaces and invisible characters around it', async () => {
    const { field, spyOnEvent } = await show();
    const updated = spyOnEvent('update');
    field.focus();
    const clipboardData = new DataTransfer();
    clipboardData.setData('text/plain', ' Orvantis 2026\u200b\u00a0');
    field.dispatchEvent(new ClipboardEvent('paste', { clipboardData, bubbles: true, cancelable: true }));
    expect(field.value).toBe('Orvantis 2026');
    expect(updated).toHaveReceivedEventDetail('Orvantis 2026');
  });

  it('shows how strong the password is and which rules it meets', async () => {
    const { root, find, field, act } = await show({ validatorItemList: rules, passwordStrenght: { text: 'faible', strenght: 1 } });
    const level = () => /weak|good|strong/.exec(find('.strength span').className)?.[0];
    expect(level()).toBeUndefined();
    await act(() => userEvent.type(field, 'a'));
    expect(level()).toBe('weak');
    const marks = Array.from(root.querySelectorAll('li'), (rule) => [rule.matches('.validated'), rule.querySelector('img')!.src]);
    expect(marks).toEqual([
      [false, expect.stringContaining('/check_unread.svg')],
      [true, expect.stringContaining('/check_read.svg')],
    ]);
  });

  it('shows neither strength nor rules without a list of rules', async () => {
    const { find } = await show();
    expect(find('[id$=rules]').textContent).toBe('');
  });

  it('sends `validatorUpdate` for each new list of rules', async () => {
    const { spyOnEvent, setProps } = await show({ ngModelVar: 'Orvantis' });
    const told = spyOnEvent('validatorUpdate');
    await setProps({ validatorItemList: rules });
    expect(told).toHaveReceivedEventDetail({ text: 'Orvantis', validatorErrors: rules });
  });
});
