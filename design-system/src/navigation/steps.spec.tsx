/*
 * These tests render the step components in a browser and check where texts and lines are drawn,
 * which classes and texts appear, and which events leave. They go through `show`, which renders
 * one component at a fixed width and returns lookups into its shadow root. The exception is
 * `roomOf`, which is tested directly as a plain calculation. Tests that change props or click wait
 * for the new render before they look again.
 */
import { describe, expect, h, it, render } from '@stencil/vitest';
import { roomOf } from '../shared/step-row';
import './lx-claim-stepper-with-accordion/lx-claim-stepper-with-accordion';
import './lx-progressive-activation/lx-progressive-activation';
import './lx-step-wizard-2/lx-step-wizard-2';
import './lx-step-wizard/lx-step-wizard';
import './lx-summary-steps/lx-summary-steps';

/**
 * Takes the tag name as a value, so one table can run the same test on several components. `all`
 * and `texts` query the shadow root on each call, so they show the state after the latest render;
 * elements kept from an earlier call may be outdated.
 */
async function show(Element: string, props: object) {
  const page = await render<HTMLElement>(<Element {...props} style={{ width: '320px' }} />);
  const all = (part: string) => Array.from(page.root.shadowRoot!.querySelectorAll<HTMLElement>(part));
  return { ...page, all, texts: (part: string) => all(part).map(({ textContent }) => textContent) };
}

describe('a row of steps', () => {
  // The three numbers are shares of the row's width: left limit, position of the point, right
  // limit. The second of four points lies at 1/3, and as the only text it may use the whole row, 0
  // to 1. A lone step has its point at 0.
  it.each([
    ['each step has a text', 1, [1, 1, 1], [1 / 3, 0.5, 2 / 3]],
    ['only one step has a text', 1, [0, 1, 0, 0], [0, 1 / 3, 1]],
    ['the next step has no text', 0, [1, 0, 1], [0, 0, 0.5]],
    ['it is the only step', 0, [1], [0, 0, 1]],
  ])('limits the width of a text where %s', (_, at, texts, expected) => {
    expect(roomOf(at, texts)).toEqual(expected);
  });

  it.each<[string, string, (text: string) => object]>([
    ['lx-step-wizard', '.dot', (text: string) => ({ hasBottomText: true, bottomText: text })],
    ['lx-step-wizard-2', '.square', (text: string) => ({ statustext: true, text })],
  ])('%s aligns each text with its point, also when other steps arrive later', async (Element, point, stepOf) => {
    const { all, texts, setProps } = await show(Element, { steps: ['Un', 'Deux', 'Trois'].map(stepOf) });
    for (const names of [
      ['Un', 'Deux', 'Trois'],
      ['Déclaration', 'Étude', 'Expertise', 'Accord', 'Fin'],
    ]) {
      // The first round passes the same three names again, the second grows the row to five, so
      // positions must be worked out anew for points that did not exist at first.
      await setProps({ steps: names.map(stepOf) });
      expect(texts('.text')).toEqual(names);
      const [written, points] = ['.text', point].map((part) => all(part).map((each) => each.getBoundingClientRect()));
      expect(points.length).toBe(names.length);
      written.forEach(({ left, right }, at) => {
        const { left: start, right: end } = points[at];
        // The first text must start at its point, the last must end at its point, and those
        // between must share its centre. A text from 100 to 160 over a point from 125 to 135 gives
        // (260 - 260) / 2 = 0.
        const gap = at === 0 ? left - start : at === names.length - 1 ? right - end : (left + right - start - end) / 2;
        expect(Math.abs(gap)).toBeLessThan(6);
        // Neighbouring texts must not overlap; 0.1 pixel allows for fractions in the layout. The
        // first text has no neighbour on its left.
        if (at) expect(left).toBeGreaterThanOrEqual(written[at - 1].right - 0.1);
      });
    }
  });

  it.each([
    ['lx-step-wizard', '.dot.active', '.line.active'],
    ['lx-step-wizard-2', '.square.active', '.line.active'],
  ])('%s fills the line up to the last reached step', async (Element, points, lines) => {
    const { all, setProps } = await show(Element, { steps: [true, true, false, false].map((active) => ({ active })) });
    // Two reached steps have one line between them, so two active points go with a single active
    // line.
    expect([all(points).length, all(lines).length]).toEqual([2, 1]);
    await setProps({ steps: [] });
    expect(all('.step-row').length).toBe(0);
  });
});

describe('steps from top to bottom', () => {
  it('lx-progressive-activation draws completed and future steps differently', async () => {
    const progressiveActivation = [0, 1, 2].map((status) => ({ status, label: String(status), date: '' }));
    const { all, texts } = await show('lx-progressive-activation', { progressiveActivation, componentTitle: 'A', componentText: 'B' });
    // The only `.title` holds `componentText`, not `componentTitle`.
    expect(texts('.title')).toEqual(['B']);
    expect(all('li').map(({ className }) => className)).toEqual(['active', 'disabled', '']);
    expect(all('.segment:not(.upper, .none)').length).toBe(2);
  });

  it.each([
    [new Date(2026, 11, 14, 8, 5), '08:05'],
    ['2026-12-14T18:30:00', '18:30'],
    ['vers midi', 'vers midi'],
    [undefined, ''],
  ])('lx-summary-steps writes the time of %s', async (hour, expected) => {
    const { texts } = await show('lx-summary-steps', { arrayOfSteps: [{ icon: 'data:,', text: 'Départ', hour }] });
    expect(texts('.time')).toEqual([expected]);
  });
});

describe('lx-claim-stepper-with-accordion', () => {
  // Numbers the titles by position, so the joined titles show both which steps are visible and
  // their order: "34" means that the first three are hidden.
  const stepsOf = (...statuses: string[]) => statuses.map((status, at) => ({ status, claimTopText: String(at) }));

  it('hides its completed steps and shows them again', async () => {
    const claimSteps = stepsOf('completed', 'completed', 'completed', 'current', 'incompleted');
    Object.assign(claimSteps[3], { countdown: { startRemainingTime: { minutes: 5 } } });
    const { all, texts, waitForChanges } = await show('lx-claim-stepper-with-accordion', { claimSteps });
    const [timer] = all('lx-timer-card');
    // Each row describes the state before its click, and the click leads to the next row. The
    // third row proves that expanding restores the first state.
    for (const [toggle, titles, count] of [
      ['Hide', '01234', []],
      ['Expand', '34', ['3 Previous steps completed']],
      ['Hide', '01234', []],
    ] as const) {
      expect([texts('.toggle'), texts('.title').join(''), texts('.count')]).toEqual([[toggle], titles, count]);
      // Must be the same element, not just an equal one: a timer that is created again would lose
      // the state it has built up.
      expect(all('lx-timer-card')[0]).toBe(timer);
      all('.toggle')[0].click();
      await waitForChanges();
    }
  });

  it.each([
    [['completed', 'completed'], false, '01'],
    [['completed', 'current'], true, '1'],
  ])('has no button to hide or show the completed steps of %s', async (statuses, hideStepsCompleted, titles) => {
    const { texts } = await show('lx-claim-stepper-with-accordion', { claimSteps: stepsOf(...statuses), hideStepsCompleted });
    expect([texts('.toggle'), texts('.title').join('')]).toEqual([[], titles]);
  });

  it('collapses a step in the record of the page, and reports the button of its alert', async () => {
    const alert = { alertButtonText: 'Envoyer' };
    const description = { text: 'Texte', link: '#', linkText: 'Lien' };
    const countdown = { startRemainingTime: { minutes: 5 } };
    const claimSteps = [{ ...stepsOf('current')[0], alert, countdown, description }];
    const { all, root, spyOnEvent, waitForChanges } = await show('lx-claim-stepper-with-accordion', { claimSteps });
    const clicked = spyOnEvent('alertClick');
    // This event does not bubble, so only a listener on the button itself can turn it into
    // `alertClick`, whose detail is the event received.
    const tapped = new CustomEvent('buttonClicked');
    all('lx-primary-button')[0].dispatchEvent(tapped);
    expect(clicked.events.map(({ detail }) => detail)).toEqual([tapped]);
    expect(all('a').length).toBe(0);
    const [timer] = all('lx-timer-card');
    all('.head')[0].click();
    await waitForChanges();
    // `hideStep` has to show up in the array that the page passed in, so the page can read which
    // steps are collapsed.
    expect([all('.alert, .description').length, claimSteps]).toEqual([0, [expect.objectContaining({ hideStep: true })]]);
    // The timer is hidden but stays in the document, unlike the alert and the description, which
    // are removed.
    expect([all('lx-timer-card')[0], all('lx-timer-card')[0].checkVisibility()]).toEqual([timer, false]);
    // The prop holds a new array after the click, although the change also reaches the page's own
    // array.
    expect((root as HTMLLxClaimStepperWithAccordionElement).claimSteps).not.toBe(claimSteps);
  });
});
