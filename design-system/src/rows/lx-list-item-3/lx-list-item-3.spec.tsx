/*
 * Checks the text shown and also the `number` property, because the component cuts the property
 * itself.
 */
import { expect, h, it, render } from '@stencil/vitest';
import './lx-list-item-3';

// The last column is the property after rendering: without `isActive` the dash shows, yet "12" is
// kept.
it.each([
  [{ isActive: true, number: '1234567' }, '12345', '12345'],
  [{ isActive: true, number: '1234567', truncateTo: 0 }, '1234567', '1234567'],
  [{ isActive: true }, '', undefined],
  [{ number: '12' }, '-', '12'],
])('lx-list-item-3 with %o shows "%s"', async (props, shown, kept) => {
  const { root } = await render(<lx-list-item-3 {...props} />);
  expect(root.shadowRoot!.querySelector('.number')!.textContent).toBe(shown);
  expect(root).toHaveProperty('number', kept);
});
