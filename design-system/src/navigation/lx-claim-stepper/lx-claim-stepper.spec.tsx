/*
 * Checks the claim stepper at two levels: `foldSteps` directly on plain lists, then the rendered
 * element through its shadow root. Steps are titled with their index, so a string such as "0 link
 * 2 3" tells both which steps remain and in what order. `show` renders the element with the shared
 * `claims` unless a test passes its own, and returns functions that query the DOM again at each
 * call, so they can be used before and after a change.
 */
import { describe, expect, h, it, render } from '@stencil/vitest';
import { foldSteps } from './fold-steps';
import './lx-claim-stepper';

const stepsOf = (...statuses: string[]) => statuses.map((status, at) => ({ titleClaimText: String(at), status, icon: 'x.svg' }));
const claims = stepsOf('completed', 'completed', 'current', 'uncompleted', 'uncompleted');

describe('lx-claim-stepper', () => {
  // With no completed step, the index -1 is raised to 0, so step 0 is still folded: "current,
  // uncompleted" gives "link 1".
  it.each([
    ['also-first', stepsOf('completed', 'completed', 'current', 'uncompleted'), 'link 2 3'],
    ['not-first', stepsOf('completed', 'completed', 'current', 'uncompleted'), '0 link 2 3'],
    ['also-first', stepsOf('current', 'uncompleted'), 'link 1'],
    ['not-first', stepsOf('current', 'uncompleted'), '0 link 1'],
    [undefined, stepsOf('completed', 'current'), '0 1'],
  ])('hides the completed steps: %s', (folding, steps, expected) => {
    const link = { titleClaimText: 'link' } as (typeof steps)[0];
    expect(foldSteps(steps, folding, link).map(({ titleClaimText }) => titleClaimText)).toEqual(expected.split(' '));
  });

  async function show(props: object) {
    const page = await render<HTMLLxClaimStepperElement>(<lx-claim-stepper claims={claims} showHiddenText="…" {...props} />);
    const all = (part: string) => Array.from(page.root.shadowRoot!.querySelectorAll<HTMLElement>(part));
    return { ...page, all, titles: () => all('.title, .link').map(({ textContent }) => textContent) };
  }

  // Five steps have four lines between them. A line is done once its later step is reached:
  // downwards, the later steps are 1, 2, 3 and 4, of which 1 and 2 are reached. Upwards, the same
  // results come in reverse.
  it.each([
    ['down', false, '0 1 2 3 4', [true, true, false, false]],
    ['up', true, '4 3 2 1 0', [false, false, true, true]],
  ])('colours the line %s to each reached step', async (_, isOrderFromBottomToTop, titles, expected) => {
    const { all, titles: shown } = await show({ isOrderFromBottomToTop });
    expect(shown()).toEqual(titles.split(' '));
    const isDone = (lines: HTMLElement[]) => lines.map(({ classList }) => classList.contains('done'));
    expect(isDone(all('.segment:not(.upper, .none)'))).toEqual(expected);
    // Each line is handed to the rail twice, as `below` of one step and `above` of the next, so
    // both lists must agree.
    expect(isDone(all('.upper:not(.none)'))).toEqual(expected);
  });

  it('shows its hidden steps after a tap, and keeps all steps when the list becomes empty', async () => {
    const { all, titles, waitForChanges, setProps } = await show({ isOrderFromBottomToTop: false, stepsHidden: 'not-first' });
    expect(titles()).toEqual(['0', '…', '2', '3', '4']);
    // The one gap, between step 0 and the link, counts twice: below step 0 and above the link.
    expect(all('.dashed').length).toBe(2);
    all('.link')[0].click();
    await waitForChanges();
    expect(titles()).toEqual(['0', '1', '2', '3', '4']);
    // An empty list makes `componentWillRender` return early, so the five items of the last render
    // stay.
    await setProps({ claims: [] });
    expect(titles().length).toBe(5);
  });

  it('reports a tap on a clickable part of a description', async () => {
    const claimDescriptionText = [{ text: 'Il manque ' }, { text: 'un document', clickable: true }];
    const { all, spyOnEvent } = await show({ claims: [{ claimDescriptionText }] });
    const clicked = spyOnEvent('descriptionTextClicked');
    // Taps the plain part too; the single event expected below shows that only the clickable part
    // reports.
    all('.description > *').forEach((part) => part.click());
    expect(clicked.events.map(({ detail }) => detail)).toEqual([{ event: expect.any(MouseEvent), text: 'un document' }]);
  });
});
