/*
 * Drives the suggestion list and the two pickers of `lx-input` in a browser, through typing,
 * clicks and properties set by the page. A test mounts its field with `show`, acts through `does`,
 * and compares the events of that one action with the state of the field afterwards. The pickers
 * draw into shadow roots, so their cells and arrows are looked up there, while the suggestions are
 * found directly under the field.
 */
import { vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { describe, expect, h, it, render } from '@stencil/vitest';
import '../../pickers/lx-calendar-type/lx-calendar-type';
import '../../pickers/lx-calendar-type-hour/lx-calendar-type-hour';
import './lx-input';

const towns = ['Lyon', 'Paris', 'Bayonne', 'Villeurbanne'];
const EVENTS = ['emitDate', 'emitHour', 'selectedDisabledDate', 'checkEvent'];

describe('pop-ups of lx-input', () => {
  async function show(props: object) {
    const page = await render<HTMLLxInputElement & HTMLElement>(<lx-input label="Rendez-vous" {...props} />);
    const { root, waitForChanges } = page;
    // The code of the pop-ups is lazy-loaded with the first field that needs them.
    await vi.waitFor(() => expect(root.querySelector('[role=combobox], .end button')).not.toBeNull());
    const sent: [string, unknown][] = [];
    // The listeners are added once the pop-ups are ready, so events sent during the first
    // rendering are not recorded.
    for (const name of EVENTS) root.addEventListener(name, (event) => sent.push([name, (event as CustomEvent).detail]));
    const find = <T extends HTMLElement>(part: string) => root.querySelector<T>(part)!;
    // Empties `sent` before the action and returns a copy after the next rendering. The copy
    // matters because the following call empties the same array.
    const does = async (act: () => unknown) => {
      sent.length = 0;
      await act();
      await waitForChanges();
      return [...sent];
    };
    const icon = () => find('.end button');
    return { ...page, find, does, icon, options: () => [...root.querySelectorAll('[role=option]')].map(({ textContent }) => textContent) };
  }

  describe('suggestions', () => {
    it('contain the typed text, respect `maxlength`, and stay closed after a choice', async () => {
      const { root, find, does, options, setProps } = await show({ sugestions: towns, maxlength: 8 });
      // The search ignores case: "YO" finds "Lyon" and "Bayonne".
      await does(() => userEvent.type(find('input'), 'YO'));
      expect(options()).toEqual(['Lyon', 'Bayonne']);
      await does(() => userEvent.click(find('[role=option]')));
      // A new label forces another rendering while "Lyon", which matches itself, is in the field.
      // The list must not open again for it.
      await setProps({ label: 'Ville' });
      expect([root.ngModelVar, options()]).toEqual(['Lyon', []]);
      // Backspace leaves "Lyo". This counts as typing, so the list may open again.
      await does(() => userEvent.type(find('input'), '{Backspace}'));
      expect(options()).toEqual(['Lyon']);
    });

    it('stand under their headings and are chosen by keyboard', async () => {
      const sugestionsCatergories = [
        { categoryName: 'Rhône', results: ['Lyon', 'Villeurbanne'] },
        { categoryName: 'Seine', results: ['Paris'] },
      ];
      const { root, find, does, options } = await show({ sugestionsCatergories, areResultscategorized: true });
      await does(() => userEvent.type(find('input'), 'l'));
      expect([find('.category').textContent, options()]).toEqual(['Rhône', ['Lyon', 'Villeurbanne']]);
      await does(() => userEvent.keyboard('{Escape}'));
      expect(options()).toEqual([]);
      // The field still holds "l" after Escape. The second "l" and Backspace bring back the same
      // two matches with none active, so that ArrowUp goes to the last one, "Villeurbanne".
      await does(() => userEvent.keyboard('l{Backspace}{ArrowUp}{Enter}'));
      expect(root.ngModelVar).toBe('Villeurbanne');
    });
  });

  describe('a picker', () => {
    // Compares the whole text of a cell, so "3" does not find 13 or 23.
    const day = (root: HTMLElement, text: string) =>
      [...root.querySelector('lx-calendar-type')!.shadowRoot!.querySelectorAll<HTMLElement>('td')].find(
        ({ textContent }) => textContent === text,
      )!;

    it('opens from the icon, sets the chosen day, and returns the focus to the icon', async () => {
      const { root, find, does, icon } = await show({ calendarActive: true, ngModelVar: '21/02/2026', dateDisable: ['03/02/2026'] });
      expect(await does(() => icon().click())).toEqual([
        ['emitDate', '21/02/2026'],
        ['checkEvent', expect.any(MouseEvent)],
      ]);
      // 3 February is in `dateDisable`, so the tap must leave the calendar open.
      await does(() => day(root, '3').click());
      expect(find('lx-calendar-type')).not.toBeNull();
      expect(await does(() => day(root, '5').click())).toEqual([['emitDate', '05/02/2026']]);
      expect([root.ngModelVar, find('lx-calendar-type'), document.activeElement]).toEqual(['05/02/2026', null, icon()]);
    });

    it('sets the chosen half hour and its day', async () => {
      const { root, find, does, icon } = await show({ calendarHourActive: true, setHour: '21/12/2026' });
      await does(() => icon().click());
      const slot = () => find('lx-calendar-type-hour').shadowRoot!.querySelector<HTMLElement>('[id="09:30"]')!;
      // The second arrow goes on to the next day, which changes `setHour` at once but leaves the
      // value empty until a slot is chosen.
      await does(() => find('lx-calendar-type-hour').shadowRoot!.querySelectorAll<HTMLElement>('.arrow')[1].click());
      expect([root.setHour, root.ngModelVar]).toEqual(['22/12/2026', '']);
      const date = [expect.objectContaining({ day: 22, month: 12, year: 2026 })];
      expect(await does(() => slot().click())).toEqual([['emitHour', { hour: '09:30', date }]]);
      expect([root.setHour, root.ngModelVar, find('lx-calendar-type-hour')]).toEqual(['22/12/2026', '09:30', null]);
    });

    it('closes on a tap anywhere else, on Escape, and when the field leaves the page', async () => {
      const { root, find, does, icon } = await show({ calendarActive: true });
      const closing = [
        () => icon().click(),
        () => find('input').click(),
        () => document.body.click(),
        () => userEvent.keyboard('{Escape}'),
        () => {
          // The parent is read first, because a removed element has none. The field is put back to
          // show that it returns with its picker closed.
          const place = root.parentElement!;
          root.remove();
          place.append(root);
        },
      ];
      for (const close of closing) {
        await does(() => icon().click());
        // Escape is heard inside the picker, so the focus has to arrive there before the key is
        // pressed.
        await vi.waitFor(() => expect(find('lx-calendar-type').shadowRoot!.activeElement).not.toBeNull());
        await does(close);
        expect([find('lx-calendar-type'), root.changeToFocus]).toEqual([null, false]);
      }
    });

    it('opens when the page sets `changeToFocus`, and takes a negative safe area as 0', async () => {
      const { root, find, does } = await show({ calendarActive: true, safeAreaBottom: -5 });
      // No tap on the icon is involved here: the property alone opens the calendar, and the
      // rendering that follows turns -5 into 0.
      await does(() => (root.changeToFocus = true));
      expect([find('lx-calendar-type').classList.contains('above'), root.safeAreaBottom]).toEqual([false, 0]);
    });
  });
});
