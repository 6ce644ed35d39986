import { describe, expect, h, it, render } from '@stencil/vitest';
import './lx-list-item-black-title-2';

describe('lx-list-item-black-title-2', () => {
  it.each([
    ['texts', '.title', ['textEvent', 'checkEvent']],
    ['picture', 'img.picture', ['checkEvent']],
    ['right icon', '.icon img', ['rightIconEvent', 'checkEvent']],
  ])('sends the events of the tapped part: %s', async (_, part, expected) => {
    const { root } = await render(
      <lx-list-item-black-title-2 title="Carte verte" iconLeftActive icon="data:," iconRightActive icon2="data:," />,
    );
    const sent: string[] = [];
    for (const name of ['textEvent', 'rightIconEvent', 'checkEvent']) root.addEventListener(name, () => sent.push(name));
    root.shadowRoot!.querySelector<HTMLElement>(part)!.click();
    expect(sent).toEqual(expected);
  });

  it('makes a right icon with its own action a button', async () => {
    const { root, spyOnEvent } = await render(
      <lx-list-item-black-title-2 title="a.pdf" iconRightActive icon2="data:," rightIconAction="Supprimer a.pdf" />,
    );
    const rightIconEvent = spyOnEvent('rightIconEvent');
    root.shadowRoot!.querySelector<HTMLElement>('button[aria-label="Supprimer a.pdf"]')!.click();
    expect(rightIconEvent).toHaveReceivedEventTimes(1);
  });

  it.each([
    ['left', ['image', 'texts', 'icon']],
    ['right', ['texts', 'image']],
    ['center', ['texts']],
  ])('shows its wide picture only at the left or right: %s', async (imagePosition, expected) => {
    const { root } = await render(<lx-list-item-black-title-2 image="data:," imagePosition={imagePosition} iconRightActive />);
    expect(Array.from(root.shadowRoot!.querySelector('.item')!.children, (part) => part.className)).toEqual(expected);
  });
});
