import { describe, expect, h, it, render } from '@stencil/vitest';
import '../feedback/lx-badge/lx-badge';
import '../feedback/lx-ionicon/lx-ionicon';
import '../feedback/lx-tooltip/lx-tooltip';
import '../inputs/lx-link-with-icon/lx-link-with-icon';
import '../inputs/lx-primary-button/lx-primary-button';
import '../navigation/lx-responsive/lx-responsive';
import './lx-contract-card-first-level/lx-contract-card-first-level';
import './lx-contract-card-second-level/lx-contract-card-second-level';
import './lx-multiple-card/lx-multiple-card';
import './lx-offer-card-with-action/lx-offer-card-with-action';
import './lx-selectable-card/lx-selectable-card';

const contract = { componentTitle: 'Complémentaire Équilibre', icon: 'b02', iconRight: 'ios-arrow-forward', badgeActive: true };
const action = { ...contract, quickAction: true, quickActionTitle: 'Demander un remboursement' };
const buttons = [{ linkWithIcon: { active: true, icon: 'ios-add' } }, { primaryButton: { active: true } }];
const large = { ...contract, isLarge: true, ctaConfiguration: { buttons } };
const head = { placeholder: 'RENAULT', date1: '01/03/2021', date2: '01/03/2027', badgeActive: true, iconRight: true };
const service = {
  componentTitle: 'Télésurveillance',
  badgeTitle: 'Nouveau',
  linkText: 'En savoir plus',
  linkIcon: 'ios-add',
  status: true,
};
const box = { checkbox: { type: 'checkbox' } };

/** The events that the card lets out, with what the click does around the card. */
const EVENTS = [
  'cardClick',
  'cardEvent',
  'checkboxEvent',
  'closeEvent',
  'deleteNewsCardClick',
  'iconTap',
  'linkEvent',
  'lxClick',
  'onTap',
  'selectedArrow',
  'selectedBadge',
  'selectedFirstDate',
  'selectedIcon',
  'selectedLinkWithIcon',
  'selectedPrimary',
  'selectedQuickAction',
  'selectedSecondDate',
];

/** The part of a card, or of an element within it: "lx-link-with-icon >>> .icon". */
const find = (root: Element, part: string) =>
  part.split(' >>> ').reduce<Element>((element, each) => element.shadowRoot!.querySelector(each)!, root) as HTMLElement;

describe('a tap on a card is reported once', () => {
  it.each([
    ['lx-contract-card-first-level', contract, '.title', ['cardEvent']],
    ['lx-contract-card-first-level', contract, 'img', ['selectedIcon']],
    ['lx-contract-card-first-level', contract, '.arrow', ['selectedArrow']],
    ['lx-contract-card-first-level', contract, 'lx-badge', ['selectedBadge']],
    ['lx-contract-card-first-level', { ...contract, isTooltipPresent: true }, '.tooltip button', ['onTap', 'cardEvent']],
    [
      'lx-contract-card-first-level',
      { ...contract, isTooltipPresent: true, isEmitOnTooltipDifferent: true },
      '.tooltip button',
      ['iconTap', 'cardEvent'],
    ],
    ['lx-contract-card-first-level', action, 'lx-primary-button >>> button', ['selectedQuickAction']],
    ['lx-contract-card-first-level', { ...action, isActionLinkWithIcon: true }, 'lx-link-with-icon >>> .text', ['selectedQuickAction']],
    ['lx-contract-card-first-level', large, '.stack lx-primary-button >>> button', ['selectedPrimary']],
    ['lx-contract-card-first-level', large, 'lx-link-with-icon >>> .icon', ['selectedLinkWithIcon']],
    ['lx-contract-card-first-level', large, 'lx-link-with-icon >>> .text', ['selectedQuickAction']],
    ['lx-contract-card-second-level', head, '.title', []],
    ['lx-contract-card-second-level', head, 'lx-badge', ['selectedBadge']],
    ['lx-contract-card-second-level', head, '.date', ['selectedFirstDate']],
    ['lx-contract-card-second-level', head, 'p + p .date', ['selectedSecondDate']],
    ['lx-contract-card-second-level', head, '.edit', ['selectedIcon']],
    ['lx-multiple-card', {}, '.title', ['cardClick']],
    ['lx-multiple-card', { cardType: 'single-blocked' }, '.texts', []],
    ['lx-multiple-card', { cardType: 'news' }, '.cross', ['deleteNewsCardClick']],
    ['lx-offer-card-with-action', service, '.title', ['cardEvent']],
    ['lx-offer-card-with-action', service, 'lx-badge', ['linkEvent']],
    ['lx-offer-card-with-action', service, 'lx-link-with-icon >>> .icon', ['linkEvent']],
    ['lx-offer-card-with-action', service, 'lx-link-with-icon >>> .text', ['linkEvent']],
    ['lx-selectable-card', service, '.title', ['cardEvent']],
    ['lx-selectable-card', service, 'lx-badge', ['linkEvent']],
    ['lx-selectable-card', service, 'lx-link-with-icon >>> .text', ['linkEvent']],
    ['lx-selectable-card', { isCarouselCard: true }, '.close', ['closeEvent']],
    ['lx-selectable-card', box, '.title', ['cardEvent']],
    ['lx-selectable-card', box, 'input', ['checkboxEvent', 'lxClick']],
    ['lx-selectable-card', { checkbox: { type: 'radio' } }, '.control', ['checkboxEvent', 'lxClick']],
    ['lx-selectable-card', { checkbox: { type: 'checkbox', disabled: true } }, '.control', []],
  ])('%s %o: %s', async (Card, props, part, expected) => {
    const { root } = await render(<Card {...props} />);
    const sent: string[] = [];
    for (const name of EVENTS) root.addEventListener(name, () => sent.push(name));
    find(root, part).click();
    expect(sent).toEqual(expected);
  });
});
