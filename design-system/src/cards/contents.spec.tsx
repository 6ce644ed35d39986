/*
 * Checks what cards make of their data: texts, amounts, icons and levels, and the state of those
 * that open or can be ticked. Most tests are tables of properties with the expected result, read
 * from the shadow root with `parts` and `textsOf`. The others act as the user or the page would
 * and compare the card before and after. They wait with `waitForChanges` for a render, and with
 * `vi.waitFor` for what may come later.
 */
import { vi } from 'vitest';
import { describe, expect, h, it, render } from '@stencil/vitest';
import './lx-agent/lx-agent';
import './lx-contact-card/lx-contact-card';
import './lx-estimate-quote/lx-estimate-quote';
import './lx-need-assessment/lx-need-assessment';
import './lx-needs-solution-card/lx-needs-solution-card';
import './lx-negotiation-recap/lx-negotiation-recap';
import './lx-offer-card-container/lx-offer-card-container';
import './lx-rewards-card/lx-rewards-card';

const parts = (root: Element, part: string) => Array.from(root.shadowRoot!.querySelectorAll<HTMLElement>(part));
/**
 * Number formats put a no-break space before the currency sign. `\s` matches it too, so the
 * expected texts can use plain spaces.
 */
const textsOf = (root: Element, part: string) => parts(root, part).map((found) => found.textContent.replace(/\s/g, ' ').trim());

describe('a card', () => {
  // An expected `['']` means one element without text, and `[]` no element at all. A count of 0
  // leaves the button without a number, and an empty subtitle keeps its paragraph while a missing
  // one has none. The unknown currency "écu" falls back to euros, and the country may be written
  // with an underscore, which `Intl` itself refuses. Without a currency, the total stays
  // unformatted.
  it.each([
    ['lx-agent', { menuItemsArray: [{ notificationNumber: 0 }, { notificationNumber: 12 }] }, 'button', ['', '12']],
    ['lx-contact-card', { firstSubtitle: '', thirdSubtitle: 'Biarritz' }, '.title ~ p', ['', 'Biarritz']],
    ['lx-contact-card', { avatarType: 'agent', imgLeft: 'data:,', imgNotifyActive: true }, 'button', ['']],
    ['lx-estimate-quote', { total: 1500 }, '.amount', ['1.500,00 €']],
    ['lx-estimate-quote', { total: 0, country: 'fr-FR', currency: 'écu' }, '.amount', ['0,00 €']],
    ['lx-estimate-quote', { total: 1500, country: 'en_US', currency: 'USD' }, '.amount', ['$1,500.00']],
    ['lx-estimate-quote', { total: 1234.5, removeCurrency: true }, '.amount', ['1234.5']],
    ['lx-negotiation-recap', { topRightIcon: '' }, '.icon', ['']],
    ['lx-negotiation-recap', { topRightIcon: '', badgeActive: true }, '.icon', []],
    ['lx-rewards-card', { componentText: 'Sport', elements: '3' }, '.texts', ['Sport (3)']],
    ['lx-rewards-card', { elements: '3' }, '.texts', ['']],
    ['lx-rewards-card', { iconLeftActive: true, tickActive: true, expired: true }, '.tick', []],
  ])('%s with %o shows the right texts in "%s"', async (Card, props, part, expected) => {
    const { root } = await render(<Card {...props} />);
    expect(textsOf(root, part)).toEqual(expected);
  });

  it('fills the gauge up to the level of each risk', async () => {
    // Only levels 1 to 4 light the gauge. 0, 5 and a missing level leave it dark, so 5 is not cut
    // down to 4.
    const riskArray = [1, 2, 3, 4, 0, 5, undefined].map((riskLevel) => ({ riskLevel }));
    const { root } = await render(<lx-need-assessment riskArray={riskArray} />);
    expect(parts(root, 'li').map((risk) => risk.querySelectorAll('.lit').length)).toEqual([1, 2, 3, 4, 0, 0, 0]);
  });
});

describe('lx-negotiation-recap', () => {
  it('unchecks its box if the page resets the value', async () => {
    const { root, waitForChanges } = await render<HTMLLxNegotiationRecapElement>(<lx-negotiation-recap isIconCheckbox />);
    const [box] = parts(root, 'input') as HTMLInputElement[];
    // The page resets the value while the click is still being handled, when the browser has
    // already ticked the box. `once` removes the listener, so the second click has to tick it: a
    // box out of step with the property would fail in one of the two rounds.
    root.addEventListener('lxClick', () => (root.checked = false), { once: true });
    for (const isChecked of [false, true]) {
      box.click();
      await waitForChanges();
      expect([box.checked, root.checked]).toEqual([isChecked, isChecked]);
    }
  });
});

describe('lx-estimate-quote', () => {
  it.each([
    ['a tap on the card', (root: Element) => parts(root, '.card')[0].click()],
    ['keyboard focus', (root: Element) => parts(root, '.action')[0].dispatchEvent(new FocusEvent('focusin'))],
  ])('shows its button on a small screen after %s, and scrolls into view', async (_, act) => {
    const { root, waitForChanges } = await render<HTMLLxEstimateQuoteElement>(<lx-estimate-quote total={12} />);
    // Replaced before the action, so that the call is counted and the test page doesn't move.
    const moved = vi.spyOn(root, 'scrollIntoView').mockImplementation(() => undefined);
    // Measured before the button appears. The card must grow, not just set `showButton`.
    const height = root.offsetHeight;
    act(root);
    await waitForChanges();
    expect([root.showButton, root.offsetHeight > height]).toEqual([true, true]);
    await vi.waitFor(() => expect(moved).toHaveBeenCalledOnce());
  });
});

describe('lx-offer-card-container', () => {
  it("opens and closes its content, which can't take the focus while it is closed", async () => {
    const { root, spyOnEvent, waitForChanges } = await render(
      <lx-offer-card-container type="complex">
        <button>Conditions</button>
      </lx-offer-card-container>,
    );
    const told = spyOnEvent('readMoreClick');
    // The button is slotted, so it stays a child of the card and is not found in the shadow root.
    const content = root.querySelector('button')!;
    // `visibilityProperty` makes hidden visibility count as well, which is what keeps the focus
    // out. The height shows whether the content is folded.
    const isVisible = () => content.checkVisibility({ visibilityProperty: true }) && parts(root, '.content')[0].offsetHeight > 0;
    expect(isVisible()).toBe(false);
    // The event names what the tap has just done: "open" comes with the first one.
    for (const [action, isOpen] of [
      ['open', true],
      ['close', false],
    ]) {
      parts(root, '.bar')[0].click();
      await waitForChanges();
      expect(told.lastEvent!.detail.action).toBe(action);
      await vi.waitFor(() => expect(isVisible()).toBe(isOpen));
    }
  });
});

describe('lx-needs-solution-card', () => {
  it('shows on hover the texts that it had when it loaded', async () => {
    const { root, setProps } = await render(<lx-needs-solution-card title="Alarme" description="Jour et nuit" />);
    // Both values change after loading. The resting side takes the new description, while the
    // hovered side keeps "Jour et nuit" and ignores the late `titleHover`.
    await setProps({ titleHover: 'Deux mois offerts', description: 'Partout' });
    expect([textsOf(root, '.resting p'), textsOf(root, '.hovered p')]).toEqual([
      ['Alarme', 'Partout'],
      ['Alarme', 'Jour et nuit'],
    ]);
  });

  // With the flag, the icon gets a data address, as SVG unless a format is given. Without it, the
  // text is used as the address unchanged.
  it.each([
    [{ isHeaderIconBase64: true }, 'data:image/svg+xml;base64,YQ=='],
    [{ isHeaderIconBase64: true, base64ToFormat: 'png' }, 'data:image/png;base64,YQ=='],
    [{}, 'YQ=='],
  ])('shows its icon with %o', async (props, address) => {
    const { root } = await render(<lx-needs-solution-card headerIcon="YQ==" {...props} />);
    // The attribute is compared, as the `src` property would return a full address.
    expect(parts(root, 'img')[0].getAttribute('src')).toBe(address);
  });
});
