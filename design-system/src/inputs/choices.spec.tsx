/*
 * Runs one set of tests over six elements that offer choices, to check that they behave alike as
 * form fields. `CHOICES` drives it: its keys are the tags to test, and its values tell `show`
 * which property takes the list. `show` renders an element and hands back lookups into its shadow
 * root and an array that collects the details of `lxClick`. Tests that need several choices run
 * over `lists` only.
 */
import { afterEach, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { describe, expect, h, it, render } from '@stencil/vitest';
import './lx-checkbox-list/lx-checkbox-list';
import './lx-checkbox-rectangular-error-handling/lx-checkbox-rectangular-error-handling';
import './lx-circular-checkbox/lx-circular-checkbox';
import './lx-circular-checkbox-list/lx-circular-checkbox-list';
import './lx-circular-radio-button/lx-circular-radio-button';
import './lx-radio-buttons-list/lx-radio-buttons-list';

/**
 * For each element that offers choices: the property for its list, and a function that returns two choices. Elements with a single choice
 * have none.
 */
const CHOICES: Record<string, [string, () => object[]] | undefined> = {
  'lx-checkbox-list': ['checkboxElementList', () => ['a', 'b'].map((id) => ({ id, description: id }))],
  'lx-circular-checkbox-list': ['elementsList', () => ['a', 'b'].map((id) => ({ id, text: id }))],
  'lx-radio-buttons-list': ['radioButtonList', () => ['a', 'b'].map((id) => ({ id, text: id, value: id }))],
  'lx-checkbox-rectangular-error-handling': undefined,
  'lx-circular-checkbox': undefined,
  'lx-circular-radio-button': undefined,
};
const lists = Object.keys(CHOICES).filter((tag) => CHOICES[tag]);

interface Choice extends HTMLElement {
  isDirty(): Promise<boolean>;
  isPristine(): Promise<boolean>;
}

/**
 * A missing or `undefined` `records` gives the two default choices, so a test that wants no list
 * must remove it afterwards with `setProps`. For a single-choice element `list` is undefined, and
 * spreading it adds no property.
 */
async function show(Element: string, props: object = {}, records = CHOICES[Element]?.[1]()) {
  const list = CHOICES[Element] && { [CHOICES[Element][0]]: records };
  const page = await render<Choice>(<Element padding {...list} {...props} />);
  const { root, waitForChanges } = page;
  const all = <T extends HTMLElement>(part: string) => [...root.shadowRoot!.querySelectorAll<T>(part)];
  // The choices of `lx-circular-checkbox-list` are hidden until its heading is tapped.
  all('.heading button')[0]?.click();
  await waitForChanges();
  const values: unknown[] = [];
  root.addEventListener('lxClick', (event) => values.push((event as CustomEvent).detail));
  // `boxes` is a function, so each call reads the boxes that exist after the latest rendering.
  return { ...page, all, boxes: () => all<HTMLInputElement>('input'), values };
}

describe('every choice', () => {
  afterEach(() => vi.restoreAllMocks());

  it.each(Object.keys(CHOICES))('%s is chosen by the space key, and is dirty after it has lost the focus', async (tag) => {
    const { root, boxes, values } = await show(tag);
    expect([await root.isDirty(), await root.isPristine()]).toEqual([false, true]);
    boxes()[0].focus();
    await userEvent.keyboard(' ');
    expect(values).toHaveLength(1);
    boxes()[0].blur();
    expect([await root.isDirty(), await root.isPristine()]).toEqual([true, false]);
  });

  it.each(Object.keys(CHOICES))('%s ignores taps while it is disabled', async (tag) => {
    const { boxes, values } = await show(tag, { disabled: true });
    boxes().forEach((box) => box.click());
    expect(values).toEqual([]);
  });

  it.each(lists)('%s works with frozen records', async (tag) => {
    // Both the array and its records are frozen. Module code runs in strict mode, so an element
    // that wrote to either would throw a TypeError instead of failing silently.
    const { boxes, waitForChanges } = await show(tag, {}, Object.freeze(CHOICES[tag]![1]().map(Object.freeze)) as object[]);
    boxes()[1].click();
    await waitForChanges();
    expect(boxes().map(({ checked }) => checked)).toEqual([false, true]);
  });

  it.each(lists)('%s shows its validation messages, if there are any, even without a list', async (tag) => {
    // The spy also catches errors that are logged during rendering rather than thrown to the test.
    const failed = vi.spyOn(console, 'error');
    const { all, boxes, setProps } = await show(tag, { showErrorState: true }, undefined);
    // Messages may come as an object or an array; empty ones and `undefined` must leave no list
    // items.
    for (const [validatorsErrors, texts] of [
      [{ one: 'Un', two: 'Deux' }, ['Un', 'Deux']],
      [['Un'], ['Un']],
      [{}, []],
      [[], []],
      [undefined, []],
    ]) {
      await setProps({ validatorsErrors, [CHOICES[tag]![0]]: undefined });
      expect(all('.messages li').map(({ textContent }) => textContent)).toEqual(texts);
    }
    expect(boxes()).toEqual([]);
    expect(failed).not.toHaveBeenCalled();
  });
});
