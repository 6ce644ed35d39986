import { afterEach } from 'vitest';
import { page } from 'vitest/browser';
import { describe, expect, h, it, render } from '@stencil/vitest';
import './lx-product-tab';

const productsOf = (...active: number[]) =>
  ['Auto', 'Santé', 'Épargne'].map((imageDescription, id) => ({ id, imageDescription, isActive: active.includes(id) }));

describe('lx-product-tab', () => {
  afterEach(() => page.viewport(414, 896));

  async function show(productList: object[]) {
    const shown = await render<HTMLLxProductTabElement>(
      <lx-product-tab productList={productList as never} arrowLeftPath="data:," arrowRightPath="data:," />,
    );
    const all = (part: string) => Array.from(shown.root.shadowRoot!.querySelectorAll<HTMLElement>(part));
    return { ...shown, all, product: () => all('.product')[0]?.textContent };
  }

  it.each([
    ['left', productsOf(0), 0, 'emitLeftArrowClick', 'Épargne'],
    ['right', productsOf(0, 2), 1, 'emitRightArrowClick', 'Auto'],
    ['right', productsOf(), 1, 'emitRightArrowClick', 'Santé'],
    ['right', productsOf(1).map(Object.freeze) as object[], 1, 'emitRightArrowClick', 'Épargne'],
  ])('moves to the %s, and on to the other end after the last product', async (_, products, arrow, event, expected) => {
    const { root, all, product, spyOnEvent, waitForChanges } = await show(products);
    const sent = spyOnEvent(event);
    all('button')[arrow].click();
    await waitForChanges();
    expect(product()).toBe(expected);
    expect(sent.events.map(({ detail }) => detail.tab.imageDescription)).toEqual([expected]);
    expect(root.productList.filter(({ isActive }) => isActive).map(({ imageDescription }) => imageDescription)).toEqual([expected]);
  });

  it('shows products that arrive late, keeps them when the list becomes empty, and replaces a removed one', async () => {
    const { product, setProps } = await show([]);
    expect(product()).toBeUndefined();
    await setProps({ productList: productsOf(1) });
    expect(product()).toBe('Santé');
    await setProps({ productList: [] });
    expect(product()).toBe('Santé');
    await setProps({ productList: productsOf(2).toSpliced(1, 1) });
    expect(product()).toBe('Épargne');
  });

  it('shows tabs from 1024 px on and marks the tapped one in the records of the page', async () => {
    const products = productsOf(0);
    const { all, spyOnEvent, waitForChanges } = await show(products);
    const sent = spyOnEvent('emitTabClick');
    for (const [width, tabs] of [
      [1023, 0],
      [1024, 3],
    ]) {
      await page.viewport(width, 800);
      await expect.poll(() => all('.tab').length).toBe(tabs);
    }
    all('.tab')[2].click();
    await waitForChanges();
    expect(sent.events.map(({ detail }) => detail.tab)).toEqual([products[2]]);
    expect(all('[aria-pressed=true]').map(({ textContent }) => textContent)).toEqual(['Épargne']);
    expect(products.map(({ isActive }) => isActive)).toEqual([false, false, true]);
  });
});
