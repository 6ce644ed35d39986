/*
 * Tests behaviour of the small cards that depends on their props, on taps or on real layout. Each
 * test renders one card, reads its shadow root and, where needed, clicks a part and waits for the
 * next render. The imports register the custom elements, so a card that is new here needs its own
 * import.
 */
import { describe, expect, h, it, render } from '@stencil/vitest';
import './lx-card-percentage/lx-card-percentage';
import './lx-grey-card/lx-grey-card';
import './lx-homescreen-card/lx-homescreen-card';
import './lx-interactive-card/lx-interactive-card';
import './lx-multiple-card/lx-multiple-card';
import './lx-onboarding-card/lx-onboarding-card';
import './lx-tip-information/lx-tip-information';

/**
 * Gives null if nothing matches, which lets a test check that a part is missing; a click on a
 * missing part throws.
 */
const find = (root: Element, part: string) => root.shadowRoot!.querySelector<HTMLElement>(part);

describe('lx-multiple-card', () => {
  const star = { additionalIcon: 'star' };
  // The second item lists one selector per expected icon. A plain name becomes an SVG file,
  // "fullPath" keeps it as the URL and "iconName" looks it up as a named icon. A blocked card
  // shows its lock instead of the star, and a news card shows neither.
  it.each([
    [star, ['img[src$="/star.svg"]']],
    [{ ...star, additionalIconType: 'fullPath' }, ['img[src="star"]']],
    [{ ...star, additionalIconType: 'iconName' }, ['[name="star"]']],
    [{ ...star, cardType: 'single-blocked' }, ['[name="lx-i-locked"]']],
    [{ ...star, cardType: 'news' }, []],
    [{ cardType: 'multiple' }, []],
  ])('with %o, shows %o in its corner', async (props, icons) => {
    const { root } = await render(<lx-multiple-card {...props} />);
    const drawn = Array.from(root.shadowRoot!.querySelectorAll('.corner > *'));
    // Replaces each drawn icon by the selector it matches. An unexpected icon becomes undefined
    // and a missing one shortens the list, so both fail.
    expect(drawn.map((icon) => icons.find((selector) => icon.matches(selector)))).toEqual(icons);
  });
});

describe('cards that open and close', () => {
  it('lx-homescreen-card stays closed after a change of its text', async () => {
    const { root, setProps, waitForChanges } = await render(<lx-homescreen-card componentText="Prévention" />);
    find(root, '.close')!.click();
    await waitForChanges();
    // Changing a prop renders the card again, which must not undo the closing.
    await setProps({ componentText: 'Vigilance' });
    expect(root.shadowRoot!.textContent).toBe('');
  });

  it('lx-interactive-card shows the content from the page only while it is open', async () => {
    const { root, spyOnEvent, waitForChanges } = await render(<lx-interactive-card isOpen>Conseils</lx-interactive-card>);
    const told = spyOnEvent('openCard');
    // The text stays a child of the host even while the card is closed, so the test asks whether a
    // slot currently displays it.
    const isSlotted = () => !!root.firstChild && !!(root.firstChild as Text).assignedSlot;
    const seen = [isSlotted()];
    for (let taps = 0; taps < 2; taps++) {
      find(root, 'button')!.click();
      await waitForChanges();
      seen.push(isSlotted());
    }
    expect([seen, told.events.map(({ detail }) => detail.action)]).toEqual([
      [true, false, true],
      ['close', 'open'],
    ]);
  });

  // The link depends on measured height: at 1200px the text fits into three lines, at 300px it
  // doesn't.
  it("lx-tip-information offers to open a text that doesn't fit into its width", async () => {
    const text = 'Votre contrat couvre aussi les objets que vous emportez en voyage. ';
    const { root, spyOnEvent, waitForChanges } = await render(
      <lx-tip-information style={{ width: '1200px' }} description={text.repeat(2)} showMoreText="Lire la suite" />,
    );
    expect(find(root, '.more')).toBeNull();
    root.style.width = '300px';
    // Polls because the resize observer reports the new width later, and the link needs another
    // render after that.
    await expect.poll(() => find(root, '.more')?.textContent).toBe('LIRE LA SUITE');
    const told = spyOnEvent('openCard');
    find(root, '.more')!.click();
    await waitForChanges();
    const description = find(root, '.description')!;
    // Once open, the description must no longer cut off any of its text.
    expect([description.scrollHeight <= description.clientHeight, told.lastEvent!.detail.action]).toEqual([true, 'open']);
  });
});

it('lx-grey-card shows a text without a title or an icon', async () => {
  const { root } = await render(<lx-grey-card description="Sous deux jours" />);
  expect(root.shadowRoot!.textContent).toBe('Sous deux jours');
});

it('lx-onboarding-card reports which link of its text was tapped', async () => {
  const link = { text: 'les conditions', clickableActive: true };
  const { root, spyOnEvent } = await render(<lx-onboarding-card isDescriptionWithLink descriptionWithLink={[{ text: 'Lisez' }, link]} />);
  const told = spyOnEvent('hyperlinkClicked');
  // Only the second part is marked as clickable, so the first element with the button role must be
  // the link.
  find(root, '.description [role="button"]')!.click();
  expect(told.lastEvent!.detail).toEqual({ event: expect.any(MouseEvent), item: link, alt: link.text });
});

describe('lx-card-percentage', () => {
  // 10.1 + 20.2 is 30.299999999999997 in floating point, so the first row also checks that the sum
  // is rounded. The second passes 100% and the third has no parts.
  it.each([
    [[10.1, 20.2], '30.3%'],
    [[70, 45.25], '115.25%'],
    [[], '0%'],
  ])('adds up %o to %s, and makes each part as wide as its value', async (values, sum) => {
    const dataToSet = values.map((value) => ({ value, color: 'red' }));
    const { root } = await render(<lx-card-percentage bottomTextActive dataToSet={dataToSet} />);
    // Measures each part as a percentage of the bar. With 70 and 45.25, the widths must stay 70
    // and 45 after rounding, although together they are wider than the bar.
    const widths = Array.from(find(root, '.bar')!.children, (part) => (100 * part.clientWidth) / find(root, '.bar')!.clientWidth);
    expect([find(root, '.bottom')!.textContent, widths.map((width) => Math.round(width))]).toEqual([sum, values.map(Math.round)]);
  });
});
