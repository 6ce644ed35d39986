import { describe, expect, h, it, render } from '@stencil/vitest';
import './lx-circular-radio-button';

describe('lx-circular-radio-button', () => {
  async function show(props: object = {}) {
    const page = await render<HTMLLxCircularRadioButtonElement>(
      <lx-circular-radio-button text="Oui" subtitle="Tout de suite" {...props} />,
    );
    const sent: [string, unknown][] = [];
    for (const name of ['radioSelected', 'lxClick', 'iconClicked']) {
      page.root.addEventListener(name, (event) => sent.push([name, (event as CustomEvent).detail]));
    }
    const find = (part: string) => page.root.shadowRoot!.querySelector<HTMLElement>(part)!;
    const tap = (part: string) => {
      sent.length = 0;
      find(part).click();
      return [...sent];
    };
    return { ...page, tap, box: find('input') as HTMLInputElement };
  }

  const chosen = [
    ['radioSelected', true],
    ['lxClick', true],
  ];

  it('is selected once, by a tap on its text or the text at the right', async () => {
    const { tap } = await show({ icon: 'pdf', text2: '12 €' });
    expect(tap('.icon')).toEqual([['iconClicked', expect.any(MouseEvent)]]);
    expect([tap('p'), tap('.side label'), tap('label')]).toEqual([[], chosen, []]);
  });

  it("follows the page's changes of `initialValue`, and isn't reset by other changes", async () => {
    const { box, tap, setProps } = await show({ initialValue: true });
    expect(box.checked).toBe(true);
    await setProps({ initialValue: false });
    expect(box.checked).toBe(false);
    tap('label');
    await setProps({ initialValue: false, text: 'Non' });
    expect(box.checked).toBe(true);
  });
});
