import { afterEach, vi } from 'vitest';
import { describe, expect, h, it, render } from '@stencil/vitest';
import './cards/lx-agent/lx-agent';
import './cards/lx-article-card-big/lx-article-card-big';
import './cards/lx-article-card-small/lx-article-card-small';
import './cards/lx-banner-campaign/lx-banner-campaign';
import './cards/lx-card-percentage/lx-card-percentage';
import './cards/lx-claim-recap/lx-claim-recap';
import './cards/lx-contract-card-first-level/lx-contract-card-first-level';
import './cards/lx-contract-card-second-level/lx-contract-card-second-level';
import './cards/lx-dialog-card/lx-dialog-card';
import './cards/lx-estimate-quote/lx-estimate-quote';
import './cards/lx-event-card/lx-event-card';
import './cards/lx-fact-card/lx-fact-card';
import './cards/lx-mini-selectable-card/lx-mini-selectable-card';
import './cards/lx-need-assessment/lx-need-assessment';
import './cards/lx-onboarding-card/lx-onboarding-card';
import './cards/lx-recommendation-card/lx-recommendation-card';
import './cards/lx-selectable-card/lx-selectable-card';
import './cards/lx-suggestion-card/lx-suggestion-card';
import './cards/lx-ticket/lx-ticket';
import './cards/lx-tip-information/lx-tip-information';
import './cards/lx-to-do-card/lx-to-do-card';
import './charts/lx-area-graph/lx-area-graph';
import './charts/lx-card-comparison/lx-card-comparison';
import './charts/lx-distribution-bar-graph/lx-distribution-bar-graph';
import './charts/lx-doughnut-graph/lx-doughnut-graph';
import './charts/lx-funnel-graph/lx-funnel-graph';
import './charts/lx-linear-graph-2/lx-linear-graph-2';
import './charts/lx-linear-graph/lx-linear-graph';
import './charts/lx-multi-linear-graph/lx-multi-linear-graph';
import './charts/lx-multiple-bar-graph/lx-multiple-bar-graph';
import './charts/lx-progress-bar-2/lx-progress-bar-2';
import './charts/lx-progress-bar-4/lx-progress-bar-4';
import './charts/lx-semicircle-chart/lx-semicircle-chart';
import './feedback/lx-badge/lx-badge';
import './feedback/lx-messages-baloon/lx-messages-baloon';
import './feedback/lx-notifications-box/lx-notifications-box';
import './feedback/lx-status-badge/lx-status-badge';
import './feedback/lx-tooltip/lx-tooltip';
import './feedback/lx-user/lx-user';
import './inputs/lx-chips/lx-chips';
import './inputs/lx-filter/lx-filter';
import './inputs/lx-input-date/lx-input-date';
import './inputs/lx-input-field-dropdown/lx-input-field-dropdown';
import './inputs/lx-input-password/lx-input-password';
import './inputs/lx-input/lx-input';
import './inputs/lx-search-bar/lx-search-bar';
import './inputs/lx-slider-range/lx-slider-range';
import './inputs/lx-stepped-slider/lx-stepped-slider';
import './navigation/lx-agent-menu-modal/lx-agent-menu-modal';
import './navigation/lx-bottom-bar/lx-bottom-bar';
import './navigation/lx-bottom-navigation-bar/lx-bottom-navigation-bar';
import './navigation/lx-breadcrumbs/lx-breadcrumbs';
import './navigation/lx-card-swiper/lx-card-swiper';
import './navigation/lx-claim-stepper-with-accordion/lx-claim-stepper-with-accordion';
import './navigation/lx-claim-stepper/lx-claim-stepper';
import './navigation/lx-fab-button-2/lx-fab-button-2';
import './navigation/lx-footer/lx-footer';
import './navigation/lx-hero-header-3/lx-hero-header-3';
import './navigation/lx-hero-header-customer/lx-hero-header-customer';
import './navigation/lx-hero-header/lx-hero-header';
import './navigation/lx-horizontal-product-tabs/lx-horizontal-product-tabs';
import './navigation/lx-horizontal-tab-menu/lx-horizontal-tab-menu';
import './navigation/lx-more-menu-modal/lx-more-menu-modal';
import './navigation/lx-product-tab/lx-product-tab';
import './navigation/lx-progressive-activation/lx-progressive-activation';
import './navigation/lx-quick-action-bar/lx-quick-action-bar';
import './navigation/lx-responsive/lx-responsive';
import './navigation/lx-smart-menu/lx-smart-menu';
import './navigation/lx-step-wizard-2/lx-step-wizard-2';
import './navigation/lx-step-wizard/lx-step-wizard';
import './navigation/lx-subheader-actions/lx-subheader-actions';
import './navigation/lx-summary-steps/lx-summary-steps';
import './navigation/lx-title-switch/lx-title-switch';
import './navigation/lx-vertical-flow/lx-vertical-flow';
import './pickers/lx-calendar-type/lx-calendar-type';
import './pickers/lx-date/lx-date';
import './rows/lx-day-table/lx-day-table';
import './rows/lx-list-item-black-title-2/lx-list-item-black-title-2';
import './rows/lx-list-item-grey-title-1/lx-list-item-grey-title-1';
import './rows/lx-list-item-timeline/lx-list-item-timeline';

const initials = { iconLeftActive: true, isNameBox: true };

describe('the standard attribute "hidden"', () => {
  it.each(['lx-badge', 'lx-input', 'lx-tooltip'])('hides %s, with or without a shadow root', async (Element) => {
    const { root } = await render(<Element hidden />);
    expect(root.checkVisibility()).toBe(false);
  });
});

describe('after the page has removed a value', () => {
  afterEach(() => vi.restoreAllMocks());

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
    const failed = vi.spyOn(console, 'error');
    const { root, setProps } = await render(<Element {...props} />);
    for (const value of [undefined, null]) {
      await setProps({ [member]: value });
      expect(failed).not.toHaveBeenCalled();
      expect((root.shadowRoot ?? root).innerHTML).not.toContain(String(value));
    }
  });
});
