/*
 * Checks rules that hold across the design system, with tables of tag names instead of a test per
 * element. The import of all elements registers the tags, so that a row can render its element by
 * name alone. One group checks that `hidden` works; the other renders an element, takes one of its
 * values away and checks that it still draws without errors. To cover another element or property,
 * add a row to the table.
 */
import { afterEach, vi } from 'vitest';
import { describe, expect, h, it, render } from '@stencil/vitest';
import '../all-elements';

/**
 * Shared by the two rows that remove `nameBox`, so that both list items are rendered with the same
 * switches on.
 */
const initials = { iconLeftActive: true, isNameBox: true };

// The browser hides `[hidden]` only through its own default style sheet, which any `display` that
// an element's styles set on the host overrides. Each element therefore has to respect the
// attribute itself.
describe('the standard attribute "hidden"', () => {
  // `checkVisibility` is false when the element has no box, so the test looks at the computed
  // result and not at the attribute.
  it.each(['lx-badge', 'lx-input', 'lx-tooltip'])('hides %s, with or without a shadow root', async (Element) => {
    const { root } = await render(<Element hidden />);
    expect(root.checkVisibility()).toBe(false);
  });
});

// A default such as `dataToSet = []` covers only a property that was not set. A page that later
// assigns `undefined` or `null` replaces the default, so `render` has to cope with both.
describe('after the page has removed a value', () => {
  // Puts the real `console.error` back even after a failed row, so that its calls don't count
  // against the next one.
  afterEach(() => vi.restoreAllMocks());

  // Each row names the tag, the property to remove and the properties for the first render. The
  // third column is needed where the value is read only under a condition: `bottomTextActive`, for
  // example, is set before `dataToSet` is removed. It can also hold the removed property itself,
  // as for `lx-dialog-card`, which then goes from a filled list to none, or a gap deeper inside,
  // as with `claimData: null` in `lx-claim-stepper`.
  it.each([
    ['lx-agent', 'menuItemsArray', {}],
    ['lx-calendar-type', 'monthNames', {}],
    ['lx-banner-campaign', 'bannerSlideItems', {}],
    ['lx-card-percentage', 'dataToSet', { bottomTextActive: true }],
    ['lx-card-swiper', 'slidesInput', {}],
    ['lx-claim-stepper', 'claims', { claims: [{ titleClaimText: 'Expertise', claimData: null }] }],
    ['lx-contract-card-first-level', 'ctaConfiguration', { isLarge: true }],
    ['lx-contract-card-first-level', 'details', { text: 'Dossier' }],
    ['lx-contract-card-second-level', 'placeholder', {}],
    ['lx-date', 'locale', {}],
    ['lx-day-table', 'week', { weekendTable: { weekenddays: 'Samedi' } }],
    ['lx-estimate-quote', 'country', { total: 12 }],
    ['lx-estimate-quote', 'total', {}],
    ['lx-dialog-card', 'dialogCardList', { dialogCardList: [{ titleUp: 'Garanties' }] }],
    ['lx-fact-card', 'texts', {}],
    ['lx-hero-header', 'agentsImage', {}],
    ['lx-hero-header', 'startIndex', { isLazyLoadingActive: true, agentsImage: [{ name: 'Camille' }] }],
    ['lx-hero-header-3', 'cardInput', {}],
    ['lx-hero-header-3', 'subTitle', {}],
    ['lx-horizontal-tab-menu', 'tabs', {}],
    ['lx-input-date', 'datePlaceholders', {}],
    ['lx-onboarding-card', 'descriptionWithLink', { isDescriptionWithLink: true }],
    ['lx-quick-action-bar', 'ctas', {}],
    ['lx-need-assessment', 'riskArray', {}],
    ['lx-recommendation-card', 'contentLabel', {}],
    ['lx-selectable-card', 'image', {}],
    ['lx-slider-range', 'rightLabel', {}],
    ['lx-suggestion-card', 'text', { isLinkUnderline: true }],
    ['lx-notifications-box', 'textArray', { useTextArray: true }],
    ['lx-status-badge', 'statusBadgeItems', {}],
    ['lx-input-password', 'passwordStrenght', { validatorItemList: [{ message: 'Une lettre', status: true }] }],
    ['lx-filter', 'filters', {}],
    ['lx-input-field-dropdown', 'elementList', { opened: true }],
    ['lx-search-bar', 'productsName', { ngModelVar: 'Lyon' }],
    ['lx-search-bar', 'itemListTag', { tagInput: true, filterNumbered: true }],
    ['lx-responsive', 'breakpoints', {}],
    ['lx-list-item-black-title-2', 'componentText', { iconRightActive: true }],
    ['lx-list-item-black-title-2', 'nameBox', initials],
    ['lx-list-item-grey-title-1', 'nameBox', initials],
    ['lx-area-graph', 'dataArray', {}],
    ['lx-article-card-big', 'imageCardArray', { textLink: 'Lire', iconLink: 'ios-add' }],
    ['lx-article-card-big', 'textLink', { text: 'Article', iconLink: 'ios-add' }],
    ['lx-article-card-small', 'dateText', { textRight: new Date().toISOString(), dateFormat: 'D/M' }],
    ['lx-card-comparison', 'leftDataSet', { isLeftLabelPresent: true }],
    ['lx-chips', 'chips', {}],
    ['lx-claim-recap', 'progressBar', {}],
    ['lx-distribution-bar-graph', 'dataToSet', {}],
    ['lx-doughnut-graph', 'dataToSet', {}],
    ['lx-event-card', 'slideItems', {}],
    ['lx-event-card', 'topRightElement', {}],
    ['lx-funnel-graph', 'legendData', {}],
    ['lx-linear-graph', 'labelsX', { chartData: [1] }],
    ['lx-linear-graph-2', 'chartData', { showSelectedInfo: true }],
    ['lx-list-item-timeline', 'timelineItems', {}],
    ['lx-messages-baloon', 'msg', {}],
    ['lx-mini-selectable-card', 'cardList', {}],
    ['lx-multi-linear-graph', 'chartData', { showLegend: true }],
    ['lx-multiple-bar-graph', 'dataSet', { enableClick: true }],
    ['lx-progress-bar-2', 'milestoneObject', {}],
    ['lx-progress-bar-4', 'steps', {}],
    ['lx-semicircle-chart', 'dataToSet', {}],
    ['lx-stepped-slider', 'steps', {}],
    ['lx-ticket', 'timerInputs', {}],
    ['lx-to-do-card', 'buttonArray', {}],
    ['lx-tip-information', 'showMoreText', { showMoreActive: true }],
    ['lx-user', 'user', {}],
    ['lx-agent-menu-modal', 'agentMenu', {}],
    ['lx-bottom-bar', 'barButtons', {}],
    ['lx-bottom-bar', 'moreMenu', { barButtons: [{ buttonType: 'more' }] }],
    ['lx-more-menu-modal', 'moreMenu', {}],
    ['lx-bottom-navigation-bar', 'navigationItems', {}],
    ['lx-fab-button-2', 'iconSettings', {}],
    ['lx-hero-header-customer', 'agents', {}],
    ['lx-horizontal-product-tabs', 'iconsTab', {}],
    ['lx-smart-menu', 'smartMenuIcons', {}],
    ['lx-subheader-actions', 'filters', { filterIcon: 'a.svg', tagAlwaysVisible: true }],
    ['lx-subheader-actions', 'icons', {}],
    ['lx-title-switch', 'switchTitleItems', {}],
    ['lx-breadcrumbs', 'breadcrumbs', {}],
    ['lx-claim-stepper-with-accordion', 'claimSteps', {}],
    ['lx-footer', 'footerLink', {}],
    ['lx-footer', 'socialIcons', { socialText: 'Nos réseaux' }],
    ['lx-product-tab', 'productList', {}],
    ['lx-progressive-activation', 'progressiveActivation', {}],
    ['lx-step-wizard', 'steps', {}],
    ['lx-step-wizard-2', 'steps', {}],
    ['lx-summary-steps', 'arrayOfSteps', {}],
    ['lx-vertical-flow', 'claimTracking', { linkWithIconActive: true }],
  ])('%s is still drawn without its %s', async (Element, member, props) => {
    // The spy starts before the first render because Stencil reports an exception in `render` to
    // the console instead of passing it to the test. Its calls add up over both rounds, so an
    // error in the first render fails the row too. The search for "undefined" and then "null" in
    // the markup finds values that were pasted into a text or an attribute without a fallback,
    // which raises no error.
    const failed = vi.spyOn(console, 'error');
    const { root, setProps } = await render(<Element {...props} />);
    for (const value of [undefined, null]) {
      await setProps({ [member]: value });
      expect(failed).not.toHaveBeenCalled();
      expect((root.shadowRoot ?? root).innerHTML).not.toContain(String(value));
    }
  });
});
