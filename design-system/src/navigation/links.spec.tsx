/*
 * Checks which events the breadcrumbs and the footer send at different page widths. `tapAll` sets
 * the width, renders, taps the visible buttons and returns pairs of event name and detail in the
 * order sent. One comparison thus covers hidden links, order and indexes. Mocks and width are
 * shared state, so both are put back after each test.
 */
import { afterEach, vi } from 'vitest';
import { page } from 'vitest/browser';
import { describe, expect, h, it, render } from '@stencil/vitest';
import { platform } from '../shared/platform';
import './lx-breadcrumbs/lx-breadcrumbs';
import './lx-footer/lx-footer';
import './lx-responsive/lx-responsive';

afterEach(async () => {
  vi.restoreAllMocks();
  await page.viewport(414, 896);
});

/** Shows an element, taps all its visible buttons in turn and returns the name and detail of each event. */
async function tapAll(width: number, Element: string, props: object, events: string[]) {
  await page.viewport(width, 800);
  const { root, waitForChanges } = await render(<Element {...props} />);
  await waitForChanges();
  const sent: unknown[] = [];
  for (const name of events) root.addEventListener(name, (event) => sent.push([name, (event as CustomEvent).detail]));
  // `click()` also works on hidden buttons, so without this check the links that a width hides
  // would be reported too.
  for (const button of root.shadowRoot!.querySelectorAll('button')) if (button.checkVisibility()) button.click();
  return sent;
}

describe('lx-breadcrumbs', () => {
  // `goBack` is sent without a value, which arrives as null; `goBackTo` carries the index of the
  // link.
  const [back, backTo] = [['goBack', null], (at: number) => ['goBackTo', at]];

  // On a wide page, the back button and each link before the current page answer. At 414 pixels
  // one way back is left: index 1 for three levels, `goBack` for two.
  it.each([
    [1200, ['Accueil', 'Contrats', 'Auto'], [back, backTo(0), backTo(1)]],
    [414, ['Accueil', 'Contrats', 'Auto'], [backTo(1)]],
    [414, ['Accueil', 'Contrats'], [back]],
    [1200, ['Accueil'], []],
  ])('at %i px reports taps on the links of %s', async (width, breadcrumbs, expected) => {
    expect(await tapAll(width, 'lx-breadcrumbs', { breadcrumbs }, ['goBack', 'goBackTo'])).toEqual(expected);
  });

  it.each([
    [false, 0],
    [true, 1],
  ])('shows on a phone only with `isBreadcrumbDevice`: %s', async (isBreadcrumbDevice, count) => {
    // With `browser` answering false, a narrow page hides the breadcrumbs unless
    // `isBreadcrumbDevice` is set.
    vi.spyOn(platform, 'browser').mockReturnValue(false);
    const breadcrumbs = ['Accueil', 'Contrats'];
    expect(await tapAll(414, 'lx-breadcrumbs', { breadcrumbs, isBreadcrumbDevice }, ['goBack'])).toHaveLength(count);
  });
});

describe('lx-footer', () => {
  // Both footer links have the same text, so only the index tells their events apart.
  const props = {
    operationalLink: ['Agences'],
    footerLink: ['Aide', 'Aide'],
    socialIcons: ['data:,'],
    appIcons: ['data:,'],
    companyInfo: 'Orvantis',
    linksArea: ['Mentions légales'],
  };
  const rest = [
    ['linkRightClicked', { id: 0 }],
    ['linkRightClicked', { id: 1 }],
    ['socialIconClick', { id: 0 }],
    ['appIconClick', { id: 0 }],
    ['companyLinkClick', expect.any(MouseEvent)],
    ['lastRowClick', { id: 0 }],
  ];

  // One pixel changes the layout: at 991 the left link isn't reported and the last two events swap
  // places, while at 992 the left link comes first.
  it.each([
    [991, [...rest.slice(0, -2), ...rest.slice(-2).reverse()]],
    [992, [['linkLeftClicked', { id: 0 }], ...rest]],
  ])('at %i px reports the index of each link', async (width, expected) => {
    // The `Set` drops the repeated `linkRightClicked`; a second listener would record each such
    // event twice. `linkClicked` is never expected, so sending it fails the test.
    const events = ['linkLeftClicked', 'linkClicked', ...new Set(rest.map(([name]) => name as string))];
    expect(await tapAll(width, 'lx-footer', props, events)).toEqual(expected);
  });
});
