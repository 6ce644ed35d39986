import { type StateToken, createSelector } from '@ngxs/store';

/**
 * Returns a function that creates a state's selectors: `const select = selectorOf(MENU)`, then in the state `static readonly isVisible =
 * select(({ isVisible }) => isVisible);`
 */
export const selectorOf =
  <Model>(state: StateToken<Model>) =>
  <Value>(read: (model: Model) => Value) =>
    createSelector([state], read);
