import { afterEach, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { describe, expect, h, it, render } from '@stencil/vitest';
import './lx-filter';

const texts = ['Auto', 'Santé', 'Épargne', 'Maison', 'Voyage', 'Animaux', 'Loisirs'];

describe('lx-filter', () => {
  afterEach(() => page.viewport(414, 896));

  /** Shows a bar with space for `room` filters and half of the next one. */
  async function show({ room = Infinity, count = 4, width = 1200, ...props }) {
    await page.viewport(width, 896);
    const filters = texts.slice(0, count).map((text) => ({ text, active: false }));
    const shown = await render<HTMLLxFilterElement>(<lx-filter filters={filters} {...props} />);
    const { root, waitForChanges } = shown;
    const all = (part: string) => [...root.shadowRoot!.querySelectorAll<HTMLElement>(part)];
    const widths = all('.cell').map((cell) => cell.getBoundingClientRect().width);
    const end = (count: number) => widths.slice(0, count).reduce((sum, width) => sum + width, 0);
    if (room < count) root.style.width = `${(end(room) + end(room + 1)) / 2}px`;
    const inLine = () => all('.cell:not(.hidden)').map(({ textContent }) => textContent);
    const inList = () => all('.list .chip').map(({ textContent }) => textContent);
    const sent: object[] = [];
    for (const name of ['selectedFilter', 'selectedMore']) root.addEventListener(name, (event) => sent.push((event as CustomEvent).detail));
    const tap = async (target: HTMLElement) => {
      target.click();
      await waitForChanges();
    };
    return { ...shown, filters, all, inLine, inList, sent, tap };
  }

  it.each([
    [{ room: 2 }, ['Auto'], true],
    [{ room: 0 }, [], true],
    [{}, texts.slice(0, 4), false],
    [{ count: 7 }, texts.slice(0, 6), false],
    [{ room: 2, multipleLineAsset: true }, texts.slice(0, 4), false],
    [{ room: 2, width: 414 }, texts.slice(0, 4), false],
  ])('with %j shows %j in the line, and a list of the others: %s', async (props, line, hasMore) => {
    const { all, inLine } = await show(props);
    await vi.waitFor(() => expect([inLine(), all('.more').length > 0]).toEqual([line, hasMore]));
  });

  it('keeps every filter reachable when the page replaces the filters', async () => {
    const { root, all, filters, inLine, inList, sent, tap } = await show({ room: 2 });
    await vi.waitFor(() => expect(inLine()).toEqual(['Auto']));
    await tap(all('.cell .chip')[0]);
    expect([sent, filters[0].active]).toEqual([[{ filter: filters[0] }], true]);
    root.filters = filters.map((filter) => Object.freeze({ ...filter }));
    await vi.waitFor(() => expect(all('.more').length).toBe(1));
    await tap(all('.more .chip')[0]);
    expect(inList()).toEqual(['Santé', 'Épargne', 'Maison']);
    await tap(all('.list .chip')[0]);
    expect(sent.at(-1)).toEqual({ filter: { text: 'Santé', active: true } });
    expect(all('.list [aria-pressed=true]').map(({ textContent }) => textContent)).toEqual(['Santé']);
  });

  it('closes its list on a tap elsewhere, even in the line, and on Escape', async () => {
    const { root, all, inList, sent, tap } = await show({ room: 2 });
    await vi.waitFor(() => expect(all('.more').length).toBe(1));
    const more = all('.more .chip')[0];
    for (const elsewhere of [document.body, all('.cell .chip')[0], more]) {
      await tap(more);
      expect([inList().length, sent.at(-1)]).toEqual([3, { event: expect.any(MouseEvent), action: 'open' }]);
      await tap(elsewhere);
      expect(inList()).toEqual([]);
    }
    expect(sent.at(-1)).toEqual({ event: expect.any(MouseEvent), action: 'close' });
    await tap(more);
    all('.list .chip')[1].focus();
    await userEvent.keyboard('{Escape}');
    expect(root.shadowRoot!.activeElement).toBe(more);
  });
});
