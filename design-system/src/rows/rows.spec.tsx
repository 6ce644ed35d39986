/*
 * Checks the behaviour that the titled rows have in common, by running the same test over tables
 * of tags and properties. The tables say which rows invite a tap, which don't, and which colour a
 * badge falls back to. A row that joins the family needs an entry in the matching table and an
 * import of its element.
 */
import { describe, expect, h, it, render } from '@stencil/vitest';
import '../feedback/lx-badge/lx-badge';
import './lx-list-item-1/lx-list-item-1';
import './lx-list-item-2/lx-list-item-2';
import './lx-list-item-4/lx-list-item-4';
import './lx-list-item-5/lx-list-item-5';
import './lx-list-item-6/lx-list-item-6';
import './lx-list-item-black-title-1/lx-list-item-black-title-1';
import './lx-list-item-black-title-2/lx-list-item-black-title-2';
import './lx-list-item-grey-title-1/lx-list-item-grey-title-1';
import './lx-list-item-multiple-subtitles/lx-list-item-multiple-subtitles';
import './lx-list-item-red-title/lx-list-item-red-title';
import './lx-list-item-top/lx-list-item-top';

/**
 * Each pair holds a tag and the properties with which that row invites a tap. An empty object
 * means that the row does so by default.
 */
const tappable: [string, object][] = [
  ['lx-list-item-grey-title-1', {}],
  ['lx-list-item-black-title-1', { pointer: true }],
  ['lx-list-item-black-title-2', { iconRightActive: true }],
  ['lx-list-item-red-title', {}],
  ['lx-list-item-6', { iconRightActive: true, iconRight: 'ios-arrow-forward' }],
];
/**
 * The opposite cases: the grey title must be told not to invite a tap, while the second black
 * title is still until `iconRightActive` is set.
 */
const still = [
  ['lx-list-item-grey-title-1', { disableCursorPointer: true }],
  ['lx-list-item-black-title-1', { iconRight: false }],
  ['lx-list-item-black-title-2', {}],
] as const;
/**
 * Reuses the tags of `tappable` and adds rows that appear in neither of the tap tables.
 */
const tags = [
  ...tappable.map(([tag]) => tag),
  'lx-list-item-top',
  'lx-list-item-1',
  'lx-list-item-2',
  'lx-list-item-4',
  'lx-list-item-5',
  'lx-list-item-multiple-subtitles',
];

describe('every titled row', () => {
  it.each(tags)('%s shows its title, or componentText if it is set', async (Row) => {
    const { root, setProps } = await render(<Row title="01 99 00 12 34" componentText="" />);
    // An empty `componentText` falls back to the title. The whole shadow root is compared, so any
    // other text in the row would fail the test too.
    expect(root.shadowRoot!.textContent).toBe('01 99 00 12 34');
    await setProps({ componentText: 'Téléphone' });
    expect(root.shadowRoot!.textContent).toBe('Téléphone');
  });

  it.each([
    ['lx-list-item-grey-title-1', 'badgeBgColor', {}, 'green'],
    ['lx-list-item-top', 'badgeBgColor', {}, 'green'],
    ['lx-list-item-red-title', 'colorbadge', {}, 'green'],
    ['lx-list-item-black-title-1', 'badgeBgColor', {}, 'white'],
    ['lx-list-item-black-title-2', 'badgeBgColor', { badgeStatus: true }, 'green'],
    ['lx-list-item-multiple-subtitles', 'badgeBgColor', { badgeStatus: true }, 'green'],
  ])('%s sets the colour of its badge if there is none', async (Row, member, props, color) => {
    // No colour is passed, so the value read from the element afterwards is the one that the row
    // has set on itself.
    const { root, setProps } = await render(<Row badgeActive {...props} />);
    expect(root).toHaveProperty(member, color);
    await setProps({ [member]: 'orange' });
    expect(root.shadowRoot!.querySelector('lx-badge')).toHaveProperty('backgroundColor', 'orange');
    // Clearing the colour must bring the default back, so a row has to fill it in before each
    // render and not just once at the start.
    await setProps({ [member]: '' });
    expect(root).toHaveProperty(member, color);
  });

  it.each(tappable)('%s is a button for the keyboard and can be tapped anywhere', async (Row, props) => {
    const { root, spyOnEvent } = await render(<Row title="Avis d’échéance" padding {...props} />);
    const checkEvent = spyOnEvent('checkEvent');
    const row = root.shadowRoot!.querySelector<HTMLElement>('.item')!;
    row.click();
    // This click bubbles from the button up through the row. A total of two events shows that it
    // is reported once, not by both the button and the row.
    row.querySelector('button')!.click();
    expect(checkEvent).toHaveReceivedEventTimes(2);
    expect(checkEvent.lastEvent!.detail).toBeInstanceOf(MouseEvent);
  });

  it.each(still)('%s is no button if nothing invites a tap', async (Row, props) => {
    const { root } = await render(<Row title="Actif" {...props} />);
    expect(root.shadowRoot!.querySelector('button')).toBeNull();
  });

  // HTML doesn't allow a button inside a link, so the row must leave its button out there even
  // though `pointer` is set.
  it('is no button within a link', async () => {
    const { root } = await render(
      <a href="#contrats">
        <lx-list-item-black-title-1 title="Mes contrats" pointer />
      </a>,
    );
    expect(root.querySelector('lx-list-item-black-title-1')!.shadowRoot!.querySelector('button')).toBeNull();
  });

  it.each(tappable)('%s tells screen readers whether its section is open', async (Row, props) => {
    const { root, setProps } = await render(<Row title="RENAULT" isExpanded={false} {...props} />);
    const button = root.shadowRoot!.querySelector('button')!;
    expect(button.ariaExpanded).toBe('false');
    await setProps({ isExpanded: true });
    expect(button.ariaExpanded).toBe('true');
    // Undefined differs from false: the attribute must go away, so that a row without a section
    // isn't announced as collapsed.
    await setProps({ isExpanded: undefined });
    expect(button.ariaExpanded).toBeNull();
  });
});
