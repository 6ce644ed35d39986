import { afterEach } from 'vitest';
import { page } from 'vitest/browser';
import { describe, expect, h, it, render } from '@stencil/vitest';
import type { ProgressStep } from './lx-progress-bar-3';
import './lx-progress-bar-3';

const STATUSES: Record<string, ProgressStep['status']> = { c: 'compiled', a: 'active' };

describe('lx-progress-bar-3', () => {
  afterEach(() => page.viewport(414, 896));

  /** Returns a step for each letter: "c" is a completed step, "a" an active one, "-" a future one. */
  const stepsOf = (states: string) => Array.from(states, (state, id) => ({ id, text: `Étape ${id + 1}`, status: STATUSES[state] }));

  /**
   * Shows the progress bar. `bar()` returns its parts as signs.
   * Dots: ">" for the current one, "●" for a done one, "○" for a pending one.
   * Lines: "=" for a done one, "~" for a pending one after the current dot, "…" for one to steps out of view, "-" for any other.
   */
  async function draw(width: number, states: string, props: object = {}) {
    await page.viewport(width, 600);
    const { root, waitForChanges } = await render<HTMLLxProgressBar3Element>(<lx-progress-bar-3 steps={stepsOf(states)} {...props} />);
    const signs = { stub: '…', active: '>', 'dot done': '●', dot: '○', 'line done': '=', outgoing: '~', line: '-' };
    const bar = () =>
      Array.from(
        root.shadowRoot!.querySelectorAll('.stub, i'),
        (part) => Object.entries(signs).find(([classes]) => classes.split(' ').every((each) => part.classList.contains(each)))![1],
      ).join('');
    return { root, waitForChanges, bar, label: () => root.shadowRoot!.querySelector('p')?.textContent };
  }

  it.each([
    // width, steps, bar, label
    [1024, '-----', '>~○-○-○-○', '1/5 Étape 1'],
    [1024, '-a-a-', '●=>~○-○-○', '2/5 Étape 2'],
    [1024, 'cacc-', '●=>=●=●-○', '2/5 Étape 2'],
    [400, 'a----', '>~○-○…', '1/5 Étape 1'],
    [400, 'cca--', '…●=>~○…', '3/5 Étape 3'],
    [400, 'cccca', '…●=●=>', '5/5 Étape 5'],
    [400, 'ccca--', '…●=>~○…', '4/6 Étape 4'],
    [400, 'cca', '●=●=>', '3/3 Étape 3'],
    [400, '', '', undefined],
  ])('at %i px draws the steps "%s"', async (width, states, expected, text) => {
    const { bar, label } = await draw(width, states);
    expect([bar(), label()]).toEqual([expected, text]);
  });

  it('marks the first step as active in the record of the page if none is, unless the record is frozen', async () => {
    const { root, waitForChanges, bar } = await draw(1024, 'cc');
    expect(root.steps[0].status).toBe('active');
    root.steps = Object.freeze(stepsOf('--').map((step) => Object.freeze(step))) as typeof root.steps;
    await waitForChanges();
    expect(bar()).toBe('>~○');
  });

  it('shows all steps once the window has room for them', async () => {
    const { bar, waitForChanges } = await draw(400, 'ccca--');
    await page.viewport(800, 600);
    await waitForChanges();
    expect(bar()).toBe('●=●=●=>~○-○');
  });

  it('keeps its label within the bar, and hides the counter or the label when told to', async () => {
    const text = 'Nature du remboursement et <b>justificatifs</b>';
    const { root, label, waitForChanges } = await draw(1024, '-', {
      hideCounter: true,
      steps: stepsOf('-a----').map((step) => ({ ...step, text })),
    });
    expect(label()).toBe('Nature du remboursement et justificatifs');
    expect(root.shadowRoot!.querySelector('p')!.getBoundingClientRect().left).toBeGreaterThanOrEqual(root.getBoundingClientRect().left);
    root.hideLabel = true;
    await waitForChanges();
    expect(label()).toBeUndefined();
  });
});
