/*
 * Renders the row with chosen switches and reads the result from its shadow root: first which
 * columns appear, then what the third column hides, and last where the values stand. The last test
 * compares measured positions, so it needs an environment that really lays out the page.
 */
import { describe, expect, h, it, render } from '@stencil/vitest';
import './lx-list-item-multiple-lines';

/**
 * Has texts for all three columns but no switch, so the props of each case alone decide what
 * shows.
 */
const all = {
  titlefirstColumn: 'Date d’effet',
  contribution: '01/03/2021',
  titleSecondColumn: 'Date d’échéance',
  date: '01 mars',
  titleThirdColumn: 'Durée',
  contributionSecondColumn: '1 an',
};

describe('lx-list-item-multiple-lines', () => {
  // Title, value and subtitle run together in the expected strings because `textContent` puts
  // nothing between elements.
  it.each([
    [{ columnOne: true, columnTwo: true }, ['Date d’effet01/03/2021', 'Date d’échéance01 mars']],
    [{ columnTwo: true }, ['Date d’échéance01 mars']],
    [{ columnThree: true }, ['Durée1 an']],
    [{ columnOne: true, subtitleFirstColumn: 'Ce jour' }, ['Date d’effet01/03/2021Ce jour']],
  ])('shows only the requested columns: %o', async (props, expected) => {
    const { root } = await render(<lx-list-item-multiple-lines {...all} {...props} />);
    expect(Array.from(root.shadowRoot!.querySelectorAll('.column'), (column) => column.textContent)).toEqual(expected);
  });

  it('shows neither icons nor a tooltip with the third column', async () => {
    // `iconTop1` is needed as well as `iconTop`: a column without an icon name gets no top icon
    // even when `columnThree` is off.
    const extras = { iconTop: true, iconTop1: 'a', iconActive: true, icon: 'a', tooltipActive: true };
    const { root } = await render(<lx-list-item-multiple-lines {...all} {...extras} columnOne columnThree />);
    expect(root.shadowRoot!.querySelector('.icon, lx-tooltip')).toBeNull();
  });

  it('aligns the values of a row, however long their titles are', async () => {
    // The narrow width leaves the long first title little room beside the short second one. `root`
    // is the wrapping `div` here, so the row has to be looked up inside it.
    const { root } = await render(
      <div style={{ width: '300px' }}>
        <lx-list-item-multiple-lines {...all} titlefirstColumn="Valeur moyenne d’achat de la part" columnOne columnTwo />
      </div>,
    );
    const row = root.querySelector('lx-list-item-multiple-lines')!.shadowRoot!;
    const [first, second] = Array.from(row.querySelectorAll('.value'), (value) => value.getBoundingClientRect());
    expect(first.top).toBe(second.top);
    expect(first.left).toBeLessThan(second.left);
  });
});
