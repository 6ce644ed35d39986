/*
 * Checks which events a card sends from its own element for a single tap, and in which order. A
 * table gives the tag, the props, the part to tap and the expected event names; one test body
 * renders the card, starts recording, clicks the part and compares. The constants before the table
 * hold just enough props to draw the parts that the rows tap. Importing all elements matters
 * because many rows reach into elements nested in the card, such as its badge or its link.
 */
import { vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { describe, expect, h, it, render } from '@stencil/vitest';
import '../../all-elements';

/**
 * Gives the first-level contract card a picture, an arrow and a badge, since separate rows tap
 * each of them and expect different events.
 */
const contract = { componentTitle: 'Complémentaire Équilibre', icon: 'b02', iconRight: 'ios-arrow-forward', badgeActive: true };
/**
 * Adds the quick action, drawn as a button or, with `isActionLinkWithIcon`, as a link; both must
 * send the same event.
 */
const action = { ...contract, quickAction: true, quickActionTitle: 'Demander un remboursement' };
/**
 * Holds one entry of each kind. The link needs its icon because its icon and its text are tapped
 * separately and send different events.
 */
const buttons = [{ linkWithIcon: { active: true, icon: 'ios-add' } }, { primaryButton: { active: true } }];
const large = { ...contract, isLarge: true, ctaConfiguration: { buttons } };
/**
 * Both dates are needed: `.date` finds the first, and `p + p .date` finds the one in the paragraph
 * that follows.
 */
const head = { placeholder: 'RENAULT', date1: '01/03/2021', date2: '01/03/2027', badgeActive: true, iconRight: true };
/**
 * Shared by `lx-offer-card-with-action` and `lx-selectable-card`, so a change here affects the
 * rows of both.
 */
const service = {
  componentTitle: 'Télésurveillance',
  badgeTitle: 'Nouveau',
  linkText: 'En savoir plus',
  linkIcon: 'ios-add',
  status: true,
};
/**
 * The three paths serve three rows, which tap the picture, the icon and the current step of the
 * progress bar.
 */
const claim = { titleText: 'RENAULT', leftIconPath: 'a', topIconPath: 'b', progressBar: [{ active: true, iconPath: 'c' }] };
/**
 * The first action is drawn as a button and the second as a link, so the rows can tap one of each.
 * With `areActionsButtons: false`, both move into a bar, but only while the window isn't large; in
 * a large window, that row would find no bar.
 */
const ticket = { componentText: 'Visite', firstAction: 'Rejoindre', secondAction: 'Annuler' };
/**
 * An empty slide item is enough to get a button behind the card.
 */
const event = { textTitle: 'Visite', bottomLinkText: 'Déplacer', slideItems: [{}] };
/**
 * An action without an id is reported by its index, here 0. The row compares only the event's
 * name, so the empty object will do.
 */
const task = { textTitle: 'Devis', buttonArray: [{}] };
/**
 * Used for the big and the small article card, which name their events differently.
 */
const article = { text: 'Article', textLink: 'Lire', iconLink: 'ios-add', imageCard: 'a' };
/**
 * Sets initials, icon and picture together, so that a row can choose among them with `avatarType`
 * alone. `data:,` is a complete URL with empty content, so the picture needs no file.
 */
const person = { textTitle: 'Camille', initial: 'C', iconLeft: 'a', imgLeft: 'data:,', imgNotifyActive: true };
const reward = { isBadgeActive: true, isLinkPresent: true, componentText: 'Bon d’achat' };
/**
 * `isIconCheckbox` puts a check box into the row; without it, the rows that tap `input` and
 * `.control` would have nothing to click.
 */
const item = { textTitle: 'Vol', isIconCheckbox: true };
/**
 * Rows for the radio button and the disabled box write out their own `checkbox` object, because a
 * spread of this one would not merge the nested settings.
 */
const box = { checkbox: { type: 'checkbox' } };

/** Finds a part of a card, or of an element inside the card, such as "lx-link-with-icon >>> .icon". */
const find = (root: Element, part: string) =>
  part.split(' >>> ').reduce<Element>((element, each) => element.shadowRoot!.querySelector(each)!, root) as HTMLElement;

// "Once" matters most for check boxes: a click on a label makes the browser click its input, too,
// and both clicks bubble. In `lx-to-do-card`, the label stops them, so a tap on `.control` changes
// the box once and sends `selectedCheck` without `emitCardClick`.
describe('a tap on a card sends the right events once', () => {
  // The order of the names counts. Where a part lets its click bubble on to the card, its own
  // event comes first: the badge of `lx-to-do-card` gives `selectedBadge`, then `emitCardClick`.
  // Where the part keeps the tap to itself, as the actions of `lx-ticket` do, the card's event
  // must be absent. An empty list means that the tap sends nothing. Cards differ here, so copy no
  // expectation from one to another: a disabled box still lets `lx-negotiation-recap` send
  // `emitCardClick`, while `lx-selectable-card` stays silent.
  it.each([
    ['lx-agent', { menuItemsArray: [{}] }, '.text', ['listItemOnClick']],
    ['lx-call-card', {}, 'img', ['checkEvent']],
    ['lx-call-card', {}, '.line', ['firstLabelClickEvent']],
    ['lx-call-card', {}, '.input', ['secondLabelClickEvent']],
    ['lx-contact-card', { ...person, imgLabel: 'a' }, '.label', ['selectedIcon']],
    ['lx-contact-card', person, '.image img', ['selectedImage']],
    ['lx-contact-card', { ...person, avatarType: 'icon' }, '.icon', ['selectedIcon']],
    ['lx-contact-card', { ...person, avatarType: 'initial' }, '.initial', ['selectedInitial']],
    ['lx-contact-card', { ...person, avatarType: 'initial' }, '.notification', ['selectedImage']],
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
    ['lx-editable-field-card', { icon: 'f09-edit' }, '.edit', ['checkEvent']],
    ['lx-fact-card', { iconLink: 'ios-add' }, 'lx-link-with-icon >>> .icon', ['checkEvent']],
    ['lx-fact-card', {}, 'lx-link-with-icon >>> .text', ['checkEvent']],
    ['lx-grey-card', { iconRightActive: true }, '.right', ['selectedIcon']],
    ['lx-homescreen-card', {}, '.picture', ['checkEvent']],
    ['lx-homescreen-card', {}, '.action', ['checkEventFooter']],
    ['lx-homescreen-card', {}, '.close', ['remove']],
    ['lx-intro-card', {}, '.title', ['cardClickEvent']],
    ['lx-intro-card', { showRightIcon: true }, '.right', ['clickEvent']],
    ['lx-multiple-card', {}, '.title', ['cardClick']],
    ['lx-multiple-card', { cardType: 'single-blocked' }, '.texts', []],
    ['lx-multiple-card', { cardType: 'news' }, '.cross', ['deleteNewsCardClick']],
    ['lx-estimate-quote', {}, 'lx-primary-button >>> button', ['buttonClicked']],
    ['lx-need-assessment', { textLink: 'Voir' }, 'lx-link-with-icon >>> .text', ['linkEventClick']],
    ['lx-needs-solution-card', { linkText: 'Voir' }, 'lx-link-with-icon >>> .text', ['linkEvent']],
    ['lx-negotiation-recap', item, '.title', ['emitCardClick']],
    ['lx-negotiation-recap', item, 'input', ['booleanCheck', 'lxClick', 'emitCardClick']],
    ['lx-negotiation-recap', { ...item, disabled: true }, '.control', ['emitCardClick']],
    ['lx-negotiation-recap', { badgeActive: true }, 'lx-badge', ['selectedBadge']],
    ['lx-negotiation-recap', { badgeActive: true }, '.icon', ['checkEvent', 'emitCardClick']],
    ['lx-offer-card', { iconRightActive: true }, '.title', ['cardClick']],
    ['lx-offer-card', { iconRightActive: true }, '.icon', ['iconRightClick']],
    ['lx-offer-card-container', { type: 'basic' }, '.title', ['cardClick']],
    ['lx-offer-card-container', { type: 'complex', icon: 'a' }, '.icon', ['iconClick']],
    ['lx-offer-card-container', { type: 'complex' }, '.bar', ['readMoreClick']],
    ['lx-multiple-text-with-illustration', {}, '.point', ['itemEvent']],
    ['lx-note-card', {}, '.first', ['cardClick']],
    ['lx-note-card', { iconRightActive: true }, '.right', ['iconRightClick']],
    ['lx-offer-card-with-action', service, '.title', ['cardEvent']],
    ['lx-offer-card-with-action', service, 'lx-badge', ['linkEvent']],
    ['lx-offer-card-with-action', service, 'lx-link-with-icon >>> .icon', ['linkEvent']],
    ['lx-offer-card-with-action', service, 'lx-link-with-icon >>> .text', ['linkEvent']],
    ['lx-offer-card-with-rewards-and-points', reward, '.title', ['cardEvent']],
    ['lx-offer-card-with-rewards-and-points', reward, 'lx-badge', ['linkEvent']],
    ['lx-offer-card-with-rewards-and-points', reward, 'lx-link-with-icon >>> .text', ['linkEvent']],
    ['lx-pulsaria-card', { iconLeft: 'a' }, '.left', ['leftIconClick']],
    ['lx-pulsaria-card', { icon1: 'a' }, '.close', ['rightIconClick']],
    ['lx-pulsaria-card', { text: 'Voir', icon3: 'a' }, 'lx-link-with-icon >>> .text', ['checkEvent']],
    ['lx-recommendation-card', {}, 'button', ['buttonClicked']],
    ['lx-rewards-card', { iconLeftActive: true }, '.left', ['statusUpdate']],
    ['lx-rewards-card', { iconRightActive: true }, '.icon', ['checkEvent']],
    ['lx-onboarding-card', {}, '.picture', ['checkEvent']],
    ['lx-onboarding-card', { closeIcon: 'ios-close' }, '.close', ['closedIcon']],
    ['lx-onboarding-card', { actionText: 'Continuer' }, '.link', ['actionClicked']],
    ['lx-onboarding-card', { actionText: 'Continuer', actionType: 'button' }, 'lx-primary-button >>> button', ['actionClicked']],
    ['lx-recap-dashboard', {}, '.text', ['cardClick']],
    ['lx-recap-dashboard', { imgLeftActive: true, imgLeft: 'data:,' }, 'img', ['selectedImage']],
    ['lx-selectable-card', service, '.title', ['cardEvent']],
    ['lx-selectable-card', service, 'lx-badge', ['linkEvent']],
    ['lx-selectable-card', service, 'lx-link-with-icon >>> .text', ['linkEvent']],
    ['lx-selectable-card', { isCarouselCard: true }, '.close', ['closeEvent']],
    ['lx-selectable-card', box, '.title', ['cardEvent']],
    ['lx-selectable-card', box, 'input', ['checkboxEvent', 'lxClick']],
    ['lx-selectable-card', { checkbox: { type: 'radio' } }, '.control', ['checkboxEvent', 'lxClick']],
    ['lx-selectable-card', { checkbox: { type: 'checkbox', disabled: true } }, '.control', []],
    ['lx-claim-recap', claim, '.title-text', ['emitCardClick']],
    ['lx-claim-recap', claim, 'lx-badge', ['emitBadgeClick']],
    ['lx-claim-recap', claim, '.picture', ['emitLeftIconClick', 'emitCardClick']],
    ['lx-claim-recap', claim, '.icon', ['emitRightIconClick', 'emitCardClick']],
    ['lx-claim-recap', claim, '.current', ['emitCurrentDotIconClick', 'emitCardClick']],
    ['lx-claim-recap', { buttonText: 'Répondre' }, 'lx-primary-button >>> button', ['emitButtonClick', 'emitCardClick']],
    ['lx-claim-recap', { bottomLinkText: 'Revoir' }, 'lx-link-with-icon >>> button', ['emitLinkClick', 'emitCardClick']],
    ['lx-ticket', ticket, '.title-text', ['cardEvent']],
    ['lx-ticket', ticket, 'lx-primary-button >>> button', ['actionEvent']],
    ['lx-ticket', ticket, 'lx-link-with-icon >>> button', ['actionEvent']],
    ['lx-ticket', { ...ticket, areActionsButtons: false }, 'lx-quick-action-bar >>> button', ['actionEvent']],
    ['lx-event-card', event, '.title', ['clickedCard']],
    ['lx-event-card', event, '.link', ['clickedLink']],
    ['lx-event-card', event, '.swipe-buttons button', ['clickedButton']],
    ['lx-event-card', { topRightElement: { type: 'badge' } }, 'lx-badge', ['clickedTopRightElement']],
    ['lx-event-card', { topRightElement: { type: 'icon', icon: 'a.svg' } }, '.icon', ['clickedTopRightElement']],
    ['lx-to-do-card', task, '.title', ['emitCardClick']],
    ['lx-to-do-card', task, '.swipe-buttons button', ['selectedButton']],
    ['lx-to-do-card', { imgLeft: 'a' }, '.avatar img', ['selectedImage', 'emitCardClick']],
    ['lx-to-do-card', { imageLabelFirstSubtitleActive: true }, '.first lx-ionicon', ['selectedIcon', 'emitCardClick']],
    ['lx-to-do-card', { topRightElement: 'badge' }, 'lx-badge', ['selectedBadge', 'emitCardClick']],
    ['lx-to-do-card', { topRightElement: 'checkActive' }, '.control', ['selectedCheck']],
    ['lx-to-do-card', { topRightElement: 'icon', rightIcon: 'a' }, '.icon', ['rightIconClick', 'emitCardClick']],
    ['lx-article-card-big', article, '.title', ['cardEvent']],
    ['lx-article-card-big', article, '.picture', ['cardEvent']],
    ['lx-article-card-big', article, 'lx-link-with-icon >>> button', ['checkEvent', 'cardEvent']],
    ['lx-article-card-big', { icon2: 'b' }, '.icons button', ['checkEvent']],
    ['lx-article-card-big', { ...article, button: true }, '.mark', ['buttonEvent']],
    ['lx-article-card-big', { ...article, bottomImageArray: ['b'] }, '.foot .icon', ['emitBottomIconEvent', 'cardEvent']],
    ['lx-article-card-small', article, '.text', ['clickEvent']],
    ['lx-article-card-small', { showRightIcon: true }, '.mark', ['eventIcon1', 'clickEvent']],
  ])('from %s with %o, at "%s"', async (Card, props, part, expected) => {
    // The variable holds the tag name as a string. Its capital letter is required, since JSX would
    // take a lower-case name for a literal tag.
    const { root } = await render(<Card {...props} />);
    // Stencil sends a component's events through `dispatchEvent` of its host, so the spy sees the
    // card's own events. The native click and the events of nested elements start at other
    // elements and are not recorded, even if they bubble through the card. Spying after the render
    // leaves out anything sent while loading.
    const sent = vi.spyOn(root, 'dispatchEvent');
    // If the part doesn't exist, this throws, so a row that expects no events can't pass merely
    // because its selector finds nothing. The click runs its handlers before it returns, so no
    // wait is needed, but an event sent later would go unnoticed.
    find(root, part).click();
    // Takes the type of the first argument of every call. Comparing the whole list catches
    // missing, extra, repeated and reordered events alike.
    expect(sent.mock.calls.map(([{ type }]) => type)).toEqual(expected);
  });

  // A badge has to work from the keyboard as well. If both the key and a click derived from it
  // were handled, `selectedBadge` would appear twice and the test would fail.
  it('also if Enter is pressed on a badge', async () => {
    const { root } = await render(<lx-negotiation-recap badgeActive badgeTitle="Offre" />);
    const sent = vi.spyOn(root, 'dispatchEvent');
    // The key press goes to whatever has the focus, so the badge must get it first.
    find(root, 'lx-badge').focus();
    // Unlike `click()`, this has the browser press a real key, which takes time; without `await`,
    // the list would be compared too early.
    await userEvent.keyboard('{Enter}');
    // The missing `emitCardClick` is part of the check: Enter on the badge must not count as a tap
    // on the card.
    expect(sent.mock.calls.map(([{ type }]) => type)).toEqual(['selectedBadge']);
  });
});
