/*
 * Checks the button in a real browser, since the expectations compare computed colours and
 * measured sizes. The tests call `show`, which renders one button in a stage of fixed width and
 * hands back the inner button of its shadow root. Where hover colours matter, `platform.android`
 * is mocked before that call, because the button decides while rendering whether it is hoverable.
 */
import { afterEach, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { describe, expect, h, it, render } from '@stencil/vitest';
import { platform } from '../../shared/platform';
import './lx-primary-button';

/**
 * `getComputedStyle` returns colours in this notation, so the constants must use it too; this one
 * is a fully transparent background.
 */
const none = 'rgba(0, 0, 0, 0)';
const red = 'rgb(197, 40, 28)';
const white = 'rgb(255, 255, 255)';

describe('lx-primary-button', () => {
  // Without this, a simulated phone would carry over into the following tests.
  afterEach(() => vi.restoreAllMocks());

  // The stage is 400 pixels wide, which the expected widths rely on. `props` come after `text` and
  // can replace it. `color` is a function so that a test can read the colour after an action, such
  // as hovering.
  async function show(props: object) {
    const page = await render(<lx-primary-button text="Valider" {...props} />, { stageAttrs: { style: 'width: 400px' } });
    const button = page.root.shadowRoot!.querySelector('button')!;
    return { ...page, button, color: () => getComputedStyle(button).backgroundColor };
  }

  // Each row gives a name, the properties, the background and the width. With its side space, a
  // big button measures 368 of the 400 pixels, so 32 go to the sides; `padding: false` gives them
  // back.
  it.each([
    ['as wide as its parent, less the space at its sides', { redButton: true, big: true }, red, 368],
    ['as wide as its parent', { redButton: true, big: true, padding: false }, red, 400],
    ['as wide as its text needs', { outlineButton: true, medium: true }, white, 160],
    ['narrow', { whiteButton: true, small: true }, white, 144],
    ['coloured without a size', { redButton: true, padding: true }, red, 400],
    ['without colour', { redButton: true }, none, 400],
    [
      'in the colours of `backgroundButton`, even with `redButton`',
      { redButton: true, backgroundButton: true, big: true, padding: false },
      none,
      400,
    ],
  ])('is %s', async (_, props, background, width) => {
    // Simulates a phone, which has no hover colours: the mouse may still be over the button after an earlier test.
    vi.spyOn(platform, 'android').mockReturnValue(true);
    const { button, color } = await show(props);
    expect([color(), button.offsetWidth]).toEqual([background, width]);
  });

  // A box whose content is cut or overflows has a larger scroll size than client size, so equal
  // pairs prove that the text fits in both directions.
  it('shows a long text completely', async () => {
    const { button } = await show({ small: true, text: 'Enregistrer mes nouvelles coordonnées bancaires' });
    const { scrollWidth, scrollHeight, clientWidth, clientHeight } = button.querySelector('span')!;
    expect([scrollWidth, scrollHeight]).toEqual([clientWidth, clientHeight]);
  });

  // `composed` is false, so the event doesn't leave the shadow tree of a component that contains
  // the button.
  it('reports a tap only within the tree that contains it', async () => {
    const { root, button, spyOnEvent } = await show({ big: true });
    const clicked = spyOnEvent('buttonClicked');
    button.click();
    expect(clicked).toHaveReceivedEventTimes(1);
    expect([clicked.lastEvent!.detail.type, clicked.lastEvent!.composed]).toEqual(['click', false]);
    expect(root.offsetHeight).toBe(56);
  });

  // Positions count from the corner of the stage: x = 5 falls in the side space, x = 200 on the
  // disabled button. The test listens for the plain `click`, so a page that handles this instead
  // of `buttonClicked` gets nothing either.
  it.each([
    ['the space beside it', { big: true }, { x: 5, y: 20 }],
    ['a disabled button', { big: true, disabled: true }, { x: 200, y: 20 }],
  ])('ignores a tap on %s', async (_, props, position) => {
    const { root, spyOnEvent } = await show(props);
    const click = spyOnEvent('click');
    await userEvent.click(root.parentElement!, { position });
    expect(click).not.toHaveReceivedEvent();
  });

  it.each([
    ['a mouse', false, 'rgb(175, 34, 25)'],
    ['a phone', true, red],
  ])('shows the right colour under the pointer of %s', async (_, isPhone, background) => {
    vi.spyOn(platform, 'android').mockReturnValue(isPhone);
    const { button, color } = await show({ redButton: true, big: true });
    await userEvent.hover(button);
    // The colour may change in a transition; read before its end, it would be a shade between the
    // two.
    await Promise.all(button.getAnimations().map(({ finished }) => finished));
    expect(color()).toBe(background);
  });
});
