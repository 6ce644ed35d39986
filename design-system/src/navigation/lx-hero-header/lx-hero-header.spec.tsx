/*
 * Checks the people carousel through its shadow DOM and the events that leave it. `show` renders
 * the element and records three kinds of event in one list, so tests can compare their order and
 * also notice an event that should not have been sent. The child elements are imported to register
 * them, as tests click inside the badge, the action bar and the swiper.
 */
import { afterEach, vi } from 'vitest';
import { describe, expect, h, it, render } from '@stencil/vitest';
import '../../feedback/lx-badge/lx-badge';
import '../lx-quick-action-bar/lx-quick-action-bar';
import '../lx-swiper/lx-swiper';
import './lx-hero-header';

const agentIcons = [
  { icon: 'data:,', label: 'Appeler', showIcon: true },
  { icon: 'data:,', label: 'Écrire', showIcon: true },
];
/**
 * Makes new objects on each call, because the element writes `selected` on the people it is given.
 */
const peopleOf = (...names: string[]) => names.map((name) => ({ name, agentIcons, selected: undefined as boolean | undefined }));

describe('lx-hero-header', () => {
  afterEach(() => vi.useRealTimers());

  async function show(props: object) {
    const page = await render<HTMLLxHeroHeaderElement>(<lx-hero-header {...props} />);
    const sent: unknown[] = [];
    for (const name of ['cardClick', 'agentClick', 'clickedCta']) {
      page.root.addEventListener(name, (event) => sent.push([name, (event as CustomEvent).detail]));
    }
    const all = (part: string) => Array.from(page.root.shadowRoot!.querySelectorAll<HTMLElement>(part));
    return { ...page, all, sent };
  }

  // The first person is selected after the render that brings the people, without an event. Only
  // the slide change sends `agentClick`, hence the single entry in `sent`.
  it('marks the person in view as selected, also when the people arrive late', async () => {
    const { all, sent, setProps } = await show({ startIndex: 0 });
    const agentsImage = peopleOf('Camille', 'Paul');
    await setProps({ agentsImage });
    expect(agentsImage.map(({ selected }) => selected)).toEqual([true, false]);
    const swiper = (await (all('lx-swiper')[0] as HTMLLxSwiperElement).getSwiperController())!;
    swiper.slideNext(0);
    expect(agentsImage.map(({ selected }) => selected)).toEqual([false, true]);
    expect(sent).toEqual([['agentClick', agentsImage[1]]]);
  });

  // The second action has index 1 and is reported as number 2, or as the record itself with
  // `isEmitId`. The exact match also proves that the tap does not reach the person, which would
  // add an `agentClick`. List and people are frozen, so selecting must cope with objects it cannot
  // write to.
  it.each([
    ['its number', {}, 2],
    ['its record', { isEmitId: true }, agentIcons[1]],
  ])('reports a tap on an action with %s', async (_, props, detail) => {
    const { all, sent } = await show({ agentsImage: Object.freeze(peopleOf('Camille').map(Object.freeze)), ...props });
    all('li button')[1].click();
    expect(sent).toEqual([['clickedCta', detail]]);
  });

  // Unlike an action, a badge lets its click bubble on to the person around it, so one tap sends
  // both events, the badge's first.
  it('reports a tap on a badge, then on the person', async () => {
    const person = { badge: true, beaconActive: true, badgeBgColor: 'purple' };
    const { all, sent } = await show({ agentsImage: [person] });
    const badge = all('lx-badge')[0] as HTMLLxBadgeElement;
    badge.click();
    expect(sent).toEqual([
      ['cardClick', expect.any(MouseEvent)],
      ['agentClick', person],
    ]);
    expect([badge.badgeText, badge.backgroundColor]).toEqual(['Beacon Active', '']);
  });

  // The person does have actions; `isCtaConfiguration` alone keeps their list from being drawn.
  it('shows quick actions instead of the actions of each person', async () => {
    const { all, sent } = await show({
      agentsImage: peopleOf('Camille'),
      isCtaConfiguration: true,
      ctas: [{ id: 'x', icon: 'data:,', text: 'Aide' }],
    });
    expect(all('li')).toEqual([]);
    all('lx-quick-action-bar')[0].shadowRoot!.querySelector('button')!.click();
    expect(sent).toEqual([['clickedCta', 'x']]);
  });

  it('shows placeholders until the first person is known', async () => {
    vi.useFakeTimers({ toFake: ['setTimeout'] });
    const { all, setProps, waitForChanges } = await show({ isLazyLoadingActive: true, isAgentAnimationPresent: true, agentsImage: [{}] });
    // One placeholder for the photo and one for the texts; a person without actions or badges gets
    // none for those.
    expect(all('.awaited').length).toBe(2);
    await setProps({ agentsImage: [{ name: 'Camille' }] });
    vi.advanceTimersByTime(500);
    await waitForChanges();
    // Only the texts are revealed, since the person still has neither photo nor initials.
    expect(all('.revealed .name').map(({ textContent }) => textContent)).toEqual(['Camille']);
  });
});
