/*
 * Checks the search bar in a real browser: typing, suggestions, clearing, and the filter panel
 * with its chips. `show` renders a bar and records its events, and `sentBy` returns those that one
 * action causes. The filter tests build on this with `open`, which also opens the panel and adds
 * helpers that reach into the shadow roots of its controls. The imports of elements register the
 * tags that the bar and its panel render, so a control that is left out here would stay an empty,
 * unknown element.
 */
import { userEvent } from 'vitest/browser';
import { vi } from 'vitest';
import { describe, expect, h, it, render } from '@stencil/vitest';
import '../../feedback/lx-tag/lx-tag';
import '../../navigation/lx-modal/lx-modal';
import '../../rows/lx-list-item-black-title-1/lx-list-item-black-title-1';
import '../lx-circular-checkbox/lx-circular-checkbox';
import '../lx-filter/lx-filter';
import '../lx-input-field-dropdown/lx-input-field-dropdown';
import '../lx-primary-button/lx-primary-button';
import '../lx-radio-buttons-list/lx-radio-buttons-list';
import '../lx-search-bar-filter-modal/lx-search-bar-filter-modal';
import './lx-search-bar';

/**
 * The last three belong to controls inside the bar. They are recorded too, so that an exact
 * comparison fails if one of them gets out.
 */
const EVENTS = [
  'textUpdate',
  'filtersIn',
  'filtersOut',
  'clearSearch',
  'openCloseFilter',
  'resetFilters',
  'lxClick',
  'update',
  'checkEvent',
];

describe('lx-search-bar', () => {
  // Listeners are added after the first rendering, so events sent during it aren't recorded.
  // `props` comes last and can replace the default text.
  async function show(props: object) {
    const page = await render<HTMLLxSearchBarElement>(<lx-search-bar text="Chercher" {...props} />);
    const { root, waitForChanges } = page;
    const sent: [string, unknown][] = [];
    for (const name of EVENTS) root.addEventListener(name, (event) => sent.push([name, (event as CustomEvent).detail]));
    const all = (part: string) => [...root.shadowRoot!.querySelectorAll<HTMLElement>(part)];
    return {
      ...page,
      all,
      field: root.shadowRoot!.querySelector('input')!,
      options: () => all('[role=option]').map(({ textContent }) => textContent),
      /** Returns the events that the bar sends during an action and right after it. */
      sentBy: async (act: () => unknown) => {
        // Emptied in place, because the listeners keep pushing to this same array. For the same
        // reason the result below is a copy: the next call would empty it.
        sent.length = 0;
        await act();
        // Lets timers without a delay run, so that reports which the action has put off are still
        // counted.
        await new Promise((resolve) => setTimeout(resolve));
        await waitForChanges();
        return [...sent];
      },
    };
  }

  // 'EPI ' has to match 'Épinal' in spite of case, accent and the trailing space, while 'Évian'
  // shows that the accent alone isn't enough.
  it('finds names whose accents are left out, even with a space at the end of the text', async () => {
    const { field, options } = await show({ productsName: ['Épinal', 'Évian', 'Lens'] });
    await userEvent.type(field, 'EPI ');
    expect(options()).toEqual(['Épinal']);
  });

  it('scrolls its suggestions into view when it is at the edge of the window', async () => {
    // The top margin leaves the bar only 80px above the lower edge, so the list opens outside the
    // window. The bottom margin makes the page long enough to scroll.
    const { all, field } = await show({ productsName: ['Lyon'], style: { display: 'block', margin: 'calc(100vh - 80px) 0 100vh' } });
    field.focus();
    await userEvent.keyboard('l');
    await vi.waitFor(() => expect(all('[role=option]')[0].getBoundingClientRect().bottom).toBeLessThan(innerHeight));
  });

  it('suggests the names that contain the text, and reports a choice', async () => {
    // The list is frozen, so the test fails if the bar sorts or changes the page's own array.
    const { root, all, field, options, sentBy } = await show({ productsName: Object.freeze(['Lyon', 'Paris', 'Bayonne']) });
    expect(await sentBy(() => userEvent.type(field, 'Y'))).toEqual([['textUpdate', 'Y']]);
    await sentBy(() => userEvent.type(field, 'O'));
    expect(options()).toEqual(['Lyon', 'Bayonne']);
    // `id` counts the suggestions on show, not the given names: 'Bayonne' is at 2 in
    // `productsName`, but at 1 once 'Paris' is filtered out.
    const chosen = { value: 'Bayonne', isUpdateFromSelectedItem: true, id: 1, categoryIndex: undefined };
    expect(await sentBy(() => userEvent.click(all('[role=option]')[1]))).toEqual([
      ['filtersIn', 'Bayonne'],
      ['textUpdate', chosen],
    ]);
    expect([root.ngModelVar, options()]).toEqual(['Bayonne', []]);
  });

  it('keeps the typed text while the page still sets an older one', async () => {
    const { root, field, waitForChanges } = await show({ debounceTime: 500 });
    const told = vi.fn();
    root.addEventListener('textUpdate', told);
    await userEvent.type(field, 'ru');
    // Imitates a page that answers the first key late. Both reports are still waiting, so the bar
    // keeps 'ru' and writes it back to the property.
    root.ngModelVar = 'r';
    await waitForChanges();
    expect([field.value, root.ngModelVar]).toEqual(['ru', 'ru']);
    // Once both keys are reported, nothing is pending, and the page's next value counts again,
    // even an empty one.
    await vi.waitFor(() => expect(told).toHaveBeenCalledTimes(2), { timeout: 5000 });
    root.ngModelVar = '';
    await waitForChanges();
    expect(field.value).toBe('');
  });

  // The first case moves within a category; the second goes up from the field and so wraps round
  // to the last suggestion.
  it.each([
    ['{ArrowDown}{ArrowDown}{Enter}', 'Mutuelle des Alpes', { id: 1, categoryIndex: 0 }],
    ['{ArrowUp}{Enter}', 'Assurances du Midi', { id: 0, categoryIndex: 1 }],
  ])('lets the customer choose under headings by the keys %s', async (keys, value, place) => {
    // 'Banque' has no 'm', so its category disappears and 'Assureurs' moves from index 2 to
    // `categoryIndex` 1. `id` starts at 0 again in each category.
    const categorizedProductsName = [
      { categoryName: 'Mutuelles', results: ['Mutuelle du Midi', 'Mutuelle des Alpes'] },
      { categoryName: 'Banques', results: ['Banque'] },
      { categoryName: 'Assureurs', results: ['Assurances du Midi'] },
    ];
    const { field, sentBy } = await show({ areResultscategorized: true, categorizedProductsName });
    await sentBy(() => userEvent.type(field, 'm'));
    expect(await sentBy(() => userEvent.keyboard(keys))).toContainEqual([
      'textUpdate',
      { value, isUpdateFromSelectedItem: true, ...place },
    ]);
  });

  it('with `skipAutomaticFiltering`, shows all suggestions as soon as the page sets them', async () => {
    const { root, field, options, sentBy } = await show({ skipAutomaticFiltering: true });
    // Here typed text is also reported as an object, whose flag tells it apart from a chosen
    // suggestion.
    const typed = { value: '12', isUpdateFromSelectedItem: false };
    expect((await sentBy(() => userEvent.type(field, '12'))).at(-1)).toEqual(['textUpdate', typed]);
    // 'Rue des Tilleuls' doesn't contain '12', so it can appear only because the bar leaves the
    // filtering to the page.
    await sentBy(() => (root.productsName = ['Rue des Tilleuls']));
    expect(options()).toEqual(['Rue des Tilleuls']);
    await sentBy(() => userEvent.keyboard('{Escape}'));
    expect(options()).toEqual([]);
    // Tab takes the focus out of the field. Suggestions that arrive after that must not open a
    // list.
    await sentBy(() => userEvent.keyboard('3{Tab}'));
    await sentBy(() => (root.productsName = ['Rue des Lilas']));
    expect(options()).toEqual([]);
  });

  // Three quick inputs give three reports, so a new key doesn't cancel the timer of the one
  // before. Each reads the field when its timer ends, hence 'abc' three times and not 'a', 'ab',
  // 'abc'.
  it('reports each key after `debounceTime`, with the text at that moment', async () => {
    const { field, sentBy } = await show({ debounceTime: 200 });
    const sent = await sentBy(async () => {
      for (const value of ['a', 'ab', 'abc']) {
        field.value = value;
        field.dispatchEvent(new InputEvent('input'));
      }
      // Must be longer than the 200 ms of `debounceTime`, or the reports would come after the
      // recording.
      await new Promise((resolve) => setTimeout(resolve, 250));
    });
    expect(sent).toEqual(Array(3).fill(['textUpdate', 'abc']));
  });

  it('is cleared by its icon, and cut to a shorter `maxlength`', async () => {
    const { root, all, field, sentBy } = await show({ ngModelVar: 'bonjour' });
    // Cutting the text counts as a change of text, while the icon sends `clearSearch` alone. With
    // an empty field the icon goes away.
    expect(await sentBy(() => (root.maxlength = 3))).toEqual([['textUpdate', 'bon']]);
    expect(await sentBy(() => all('.icon')[0].click())).toEqual([['clearSearch', '']]);
    expect([root.ngModelVar, all('.icon')]).toEqual(['', []]);
    // Deleting the letters one by one isn't reported as clearing, as the customer may go on typing.
    expect((await sentBy(() => userEvent.type(field, 'a{Backspace}'))).map(([name]) => name)).toEqual(['textUpdate', 'textUpdate']);
  });

  it('can be cleared by the page at each choice', async () => {
    const { root, all, field, sentBy } = await show({ productsName: ['Lyon'], debounceTime: 50 });
    // The page clears the text while the bar is still handling the choice. Neither the chosen name
    // nor a delayed report of the typed 'l' may put text back.
    root.addEventListener('filtersIn', () => (root.ngModelVar = ''));
    await sentBy(() => userEvent.type(field, 'l'));
    await sentBy(() => userEvent.click(all('[role=option]')[0]));
    expect(field).toHaveProperty('value', '');
  });

  describe('with filters', () => {
    // A function and not a constant, because choices are stored in these objects as `checked`,
    // `inputText` and `active`. Shared objects would carry them from one test to the next.
    const given = () => ({
      tagInput: true,
      iconRightActive: true,
      filterPreferences: [{ text: 'Non lus', active: false }],
      dropdownList: [{ dropdownLabel: 'Contrat', dropDown: [{ titleUp: 'Auto' }] }],
      filters: [
        {
          name: 'Type',
          checkbox: true,
          type: [
            { id: 0, text: 'Facture' },
            { id: 1, text: 'Relevé' },
          ],
        },
        {
          name: 'Période',
          checkbox: false,
          type: [
            { id: 0, text: 'Cette année' },
            { id: 1, text: 'Toujours' },
          ],
        },
      ],
    });

    async function open(props: object = {}) {
      const bar = await show({ ...given(), ...props });
      // With an empty field there is no icon for clearing, so the first icon is the one for the
      // filters. Opening it by keyboard also gives it the focus, which has to come back later.
      bar.all('.icon')[0].focus();
      await bar.sentBy(() => userEvent.keyboard('{Enter}'));
      // While open, the panel is a child of the body and not of the bar, so `all` can't find it.
      const panel = document.body.lastElementChild as HTMLElement;
      await vi.waitFor(() => expect(panel.shadowRoot!.querySelector('.panel.shown')).not.toBeNull());
      /** Returns an element from the shadow root of another element in the panel. */
      const part = (outer: string, inner: string) => panel.shadowRoot!.querySelector(outer)!.shadowRoot!.querySelector<HTMLElement>(inner)!;
      const tap = (outer: string, inner: string) => bar.sentBy(() => part(outer, inner).click());
      const headings = () =>
        [...panel.shadowRoot!.querySelectorAll('lx-list-item-black-title-1')].map(
          (row) => row.shadowRoot!.querySelector('.title')!.textContent,
        );
      // Taps the first button in the foot, which applies, and waits until the panel has slid out
      // and is back in the bar's shadow root.
      const apply = async () => {
        const sent = await tap('lx-primary-button', 'button');
        await vi.waitFor(() => expect(bar.root.shadowRoot!.contains(panel)).toBe(true));
        return sent;
      };
      return { ...bar, panel, tap, headings, apply };
    }

    const tagged = (...tags: string[]) => tags.map((tag) => ({ tag }));

    it('shows all choices as chips, and removes a choice together with its chip', async () => {
      // Only the outer list is frozen. The bar may mark options and give a group a new `type`, but
      // not replace the groups themselves.
      const { root, all, field, tap, headings, apply, sentBy } = await open({ filters: Object.freeze(given().filters) });
      await tap('lx-list-item-black-title-1', 'button');
      await tap('lx-circular-checkbox', 'label');
      await tap('lx-radio-buttons-list', 'label');
      await tap('lx-filter', 'button');
      await tap('lx-input-field-dropdown', '.choice');
      await tap('lx-input-field-dropdown', '[role=option]');
      expect(headings()).toEqual(['Type (Facture)', 'Période (Cette année)']);
      // The order is dropdowns, options, preferences, whatever was tapped first: 'Auto' was chosen
      // last and still leads.
      const tags = tagged('Auto', 'Facture', 'Cette année', 'Non lus');
      expect(await apply()).toEqual([
        ['filtersOut', tags],
        ['openCloseFilter', false],
      ]);
      // With `tagInput`, Enter turns the typed text into a chip after those of the filters.
      await sentBy(() => userEvent.type(field, 'urgent{Enter}'));
      expect(root.itemListTag).toEqual([...tags, ...tagged('urgent')]);
      // Looked up anew at each click, since the first chip changes: the first click removes
      // 'Auto', the second 'Facture'. That is why the heading 'Type' then loses its choice.
      const chip = () => all('lx-tag')[0].shadowRoot!.querySelector('button')!;
      expect(await sentBy(() => chip().click())).toEqual([['filtersOut', root.itemListTag]]);
      await sentBy(() => chip().click());
      expect(headings()).toEqual(['Type', 'Période (Cette année)']);
      await root.resetTagAndFilters();
      expect([root.itemListTag, root.dropdownList[0].inputText, root.filterPreferences[0].active]).toEqual([[], null, false]);
    });

    it('closes the filters on Escape, returns the focus, and removes the filters from the page together with the bar', async () => {
      const { root, panel, sentBy } = await open();
      // The focus has to be inside the panel for Escape to be handled there.
      panel.shadowRoot!.querySelector<HTMLElement>('.head button')!.focus();
      expect(await sentBy(() => userEvent.keyboard('{Escape}'))).toEqual([['openCloseFilter', false]]);
      // The focus is in the bar's shadow root, and the document reports the host for it.
      await vi.waitFor(() => expect(document.activeElement).toBe(root));
      const again = await open();
      // The open panel sits in the body, so removing the bar doesn't take it along unless the bar
      // sees to it.
      again.root.remove();
      await vi.waitFor(() => expect(again.panel.isConnected).toBe(false));
    });

    // With either property the bar renders no panel of its own, but its icon still switches
    // between open and closed, and the page is told the new state each time.
    it.each([[{ isModalBlocked: true }], [{ areResultscategorized: true }]])(
      'only reports the taps on its filter icon with %j',
      async (props) => {
        const { all, sentBy } = await show({ ...given(), ...props });
        for (const isOpen of [true, false]) expect(await sentBy(() => all('.icon')[0].click())).toEqual([['openCloseFilter', isOpen]]);
        expect(all('lx-search-bar-filter-modal')).toEqual([]);
      },
    );
  });
});
