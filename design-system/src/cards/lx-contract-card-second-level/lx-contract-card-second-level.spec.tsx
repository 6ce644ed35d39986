/*
 * Checks the second-level contract card in a real browser: how its title is cut and edited, which
 * detail lines it shows, and how it passes on countdown thresholds. The editing tests share a
 * helper that opens the title for typing and spies on the events. They then use real key presses,
 * so focus and caret behave as they do for a customer.
 */
import { userEvent } from 'vitest/browser';
import { vi } from 'vitest';
import { describe, expect, h, it, render } from '@stencil/vitest';
import './lx-contract-card-second-level';

describe('lx-contract-card-second-level', () => {
  // Returns a card whose title is ready for typing. `props` come last, so they can replace the
  // placeholder "RENAULT". The spies are set before the click, so they also catch events sent
  // while the editing starts. The click must be rendered before the title gets the focus.
  async function edit(props: object = {}) {
    const page = await render<HTMLLxContractCardSecondLevelElement>(
      <lx-contract-card-second-level placeholder="RENAULT" iconRight {...props} />,
    );
    const update = page.spyOnEvent('update');
    const newTitle = page.spyOnEvent('newTitle');
    const title = page.root.shadowRoot!.querySelector<HTMLElement>('.title')!;
    page.root.shadowRoot!.querySelector<HTMLElement>('.edit')!.click();
    await page.waitForChanges();
    title.focus();
    await page.root.focusOnContentEditable();
    return { ...page, update, newTitle, title };
  }

  it('cuts a title that is too long, but only when the card loads', async () => {
    const sent: string[] = [];
    // Listens on the window before rendering, because the card sends this event while it loads,
    // when no spy on its element could exist yet.
    addEventListener('update', (event) => sent.push((event as CustomEvent).detail), { once: true });
    const { root, setProps } = await render(<lx-contract-card-second-level placeholder="DA-393-MK RENAULT" maxlength={9} />);
    const title = root.shadowRoot!.querySelector('.title')!;
    expect([sent, title.textContent]).toEqual([['DA-393-MK'], 'DA-393-MK']);
    // After loading, the same text stays whole, with 17 characters despite the limit of 9.
    await setProps({ placeholder: 'DA-393-MK RENAULT' });
    expect(title.textContent).toBe('DA-393-MK RENAULT');
  });

  it('keeps the caret at the end of the title while the customer types', async () => {
    const { update, newTitle, title } = await edit();
    // Each key sends one update. If the caret jumped to the start after the space, the second
    // would be "5RENAULT ".
    await userEvent.keyboard(' 5');
    expect(update.events.map(({ detail }) => detail)).toEqual(['RENAULT ', 'RENAULT 5']);
    title.blur();
    expect(newTitle.lastEvent!.detail).toBe('RENAULT 5');
  });

  it.each([
    ['when the title loses the focus', '{Tab}'],
    ['when Enter is pressed', '{Enter}'],
  ])('replaces an empty title by the last one %s', async (_, key) => {
    const { title, newTitle } = await edit({ placeholder: 'R5' });
    // One Backspace for each character of "R5".
    await userEvent.keyboard('{Backspace}{Backspace}');
    expect(title.textContent).toBe('');
    await userEvent.keyboard(key);
    expect(title.textContent).toBe('R5');
    // Waits, since the event may come after the text is restored; until then, `lastEvent` can be
    // undefined.
    await vi.waitFor(() => expect(newTitle.lastEvent?.detail).toBe('R5'));
  });

  it('on Enter, keeps a title that the page has accepted, and ends the editing', async () => {
    const { root, title, waitForChanges } = await edit();
    // Plays the part of a page that accepts each edit by writing it back to `placeholder`.
    root.addEventListener('update', (event) => (root.placeholder = (event as CustomEvent<string>).detail));
    await userEvent.keyboard('5');
    await userEvent.keyboard('{Enter}');
    await waitForChanges();
    expect([title.textContent, title.isContentEditable]).toEqual(['RENAULT5', false]);
  });

  // A second detail without content shows only if the first has no content either. Content without
  // its label, or `item1` without a number, adds nothing.
  it.each([
    [{ details2: 'Franchise' }, ['Formule', 'Franchise']],
    [{ details2: 'Franchise', newConf: true }, ['Formule', 'Franchise']],
    [{ detailedContent1: 'Tous risques', details2: 'Franchise' }, ['Formule Tous risques']],
    [{ detailedContent1: 'Tous risques', details2: 'Franchise', detailedContent2: '250 €' }, ['Formule Tous risques', 'Franchise 250 €']],
    [{ newConf: true, detailedContent2: '250 €' }, ['Formule']],
    [{ item1: 'Contrat' }, ['Formule']],
    [{ item1: 'Contrat', numberPolicy: '0041' }, ['Contrat 0041', 'Formule']],
  ])('shows its details: %o', async (props, expected) => {
    const { root } = await render(<lx-contract-card-second-level details1="Formule" {...props} />);
    expect(Array.from(root.shadowRoot!.querySelectorAll('.facts p'), (line) => line.textContent.trim())).toEqual(expected);
  });

  it('shows a countdown only if it has settings, and reports its thresholds', async () => {
    const { root, spyOnEvent, setProps } = await render(<lx-contract-card-second-level isTimerPresent />);
    const reached = spyOnEvent('timerThresholdUpdate');
    // Searches anew on each call, because the timer appears only after the settings arrive.
    const timer = () => root.shadowRoot!.querySelector('lx-timer-card');
    expect(timer()).toBeNull();
    await setProps({ timerInputs: { remainingTime: { hours: 1 } } });
    // The timer wraps the threshold in an object; the card's own event carries just "red".
    timer()!.dispatchEvent(new CustomEvent('thresholdEvent', { detail: { threshold: 'red' } }));
    expect(reached.events.map(({ detail }) => detail)).toEqual(['red']);
  });
});
