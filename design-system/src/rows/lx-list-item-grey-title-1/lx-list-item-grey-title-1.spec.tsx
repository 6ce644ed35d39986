import { describe, expect, h, it, render } from '@stencil/vitest';
import './lx-list-item-grey-title-1';

const icon = (name: string) => `./assets/img/icons/${name}.svg`;

describe('lx-list-item-grey-title-1', () => {
  it.each([
    ['the icon', { icon: 'a' }, icon('a')],
    ['the picture at a URL', { icon: 'a', isIconWithOutPath: true, leftIcon: 'data:,' }, 'data:,'],
    ['the big picture', { icon: 'a', imageBigSize: true, leftImgBigSize: 'data:,' }, 'data:,'],
    ['the right icon if there is no big picture', { imageBigSize: true, icon2: 'b' }, icon('b')],
    ['no big picture if the icons have URLs', { imageBigSize: true, icon2: 'b', isIconWithOutPath: true }, ''],
  ])('shows at the left %s', async (_, props, address) => {
    const { root } = await render(<lx-list-item-grey-title-1 iconLeftActive {...props} />);
    expect(root.shadowRoot!.querySelector('img')!.getAttribute('src')).toBe(address);
  });

  it('cuts the initials to one capital each, also in the object of the page unless it is frozen', async () => {
    const record = { firstLetter: 'ab', secondLetter: 'cd', isBoxRed: true };
    const { root, setProps } = await render(<lx-list-item-grey-title-1 iconLeftActive isNameBox nameBox={record} />);
    expect(root.shadowRoot!.textContent).toBe('AC');
    expect(record).toMatchObject({ firstLetter: 'A', secondLetter: 'C' });
    await setProps({ nameBox: Object.freeze({ firstLetter: 'é' }) });
    expect(root.shadowRoot!.textContent).toBe('É');
  });

  it('hides a password', async () => {
    const { root } = await render(<lx-list-item-grey-title-1 title="secret" inputType="password" />);
    expect(root.shadowRoot!.textContent).toBe('••••••');
  });

  it('reports the text typed into its title, and keeps it in ngModelVar', async () => {
    const { root, spyOnEvent, waitForChanges } = await render<HTMLLxListItemGreyTitle1Element>(
      <lx-list-item-grey-title-1 title="Ma voiture" isTitleEditable />,
    );
    const field = root.shadowRoot!.querySelector('input')!;
    const [titleUpdated, update, newTitle] = ['titleUpdated', 'update', 'newTitle'].map(spyOnEvent);
    const held: string[] = [];
    for (const name of ['titleUpdated', 'update']) root.addEventListener(name, () => held.push(root.ngModelVar));

    expect(field.value).toBe('Ma voiture');
    await root.focusOnContentEditable();
    expect(root.shadowRoot!.activeElement).toBe(field);
    for (const text of ['a', 'ab']) {
      field.value = text;
      field.dispatchEvent(new KeyboardEvent('keyup'));
      await waitForChanges();
    }
    expect(held).toEqual(['', 'a', 'a', 'ab']);
    expect([titleUpdated, update].map((event) => event.lastEvent!.detail)).toEqual(['ab', 'ab']);
    field.blur();
    expect(newTitle).toHaveReceivedEventDetail('ab');

    await root.updateEditableTextValue('x');
    expect([field.value, root.ngModelVar, update.length]).toEqual(['x', 'ab', 2]);
  });
});
