/*
 * Takes one list through a whole cycle: it is opened by its heading, its first choice is selected
 * and unselected, and it is closed again. `tap` waits for the rendering before it returns the
 * events, so the DOM can be checked right after it.
 */
import { describe, expect, h, it, render } from '@stencil/vitest';
import './lx-circular-checkbox-list';

describe('lx-circular-checkbox-list', () => {
  it('opens by a tap on its heading, and sends the events of each choice in order', async () => {
    const elementsList = [
      { id: 1, text: 'Vol', iconSelected: '#vol' },
      { id: 2, text: 'Feu' },
    ];
    const { root, waitForChanges } = await render<HTMLLxCircularCheckboxListElement>(
      <lx-circular-checkbox-list text="Garanties" elementsList={elementsList} />,
    );
    const sent: [string, unknown][] = [];
    for (const name of ['onChange', 'onCurrentListStatus', 'lxClick']) {
      root.addEventListener(name, (event) => sent.push([name, (event as CustomEvent).detail]));
    }
    const all = (part: string) => [...root.shadowRoot!.querySelectorAll<HTMLElement>(part)];
    const tap = async (part: string) => {
      sent.length = 0;
      all(part)[0].click();
      await waitForChanges();
      return [...sent];
    };
    // The entries are evaluated from left to right, so the labels are counted before and after the
    // tap. No picture appears yet, since the first choice only has one for its selected state.
    expect([all('label').length, await tap('.text'), all('label').length, all('img').length]).toEqual([0, [], 2, 0]);
    for (const checked of [true, false]) {
      expect(await tap('label')).toEqual([
        ['onChange', { checked, id: 1 }],
        ['onCurrentListStatus', checked],
        ['lxClick', checked ? [1] : []],
      ]);
      // The test's own object must carry the new state, although the component replaces its array.
      expect([elementsList[0], all('img').length]).toEqual([expect.objectContaining({ boolean: checked }), Number(checked)]);
    }
    expect([await tap('.text'), all('label').length]).toEqual([[], 0]);
  });
});
