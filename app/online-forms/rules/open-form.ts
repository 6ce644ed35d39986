import { Navigate } from '@ngxs/router-plugin';
import { fastSegments } from './fast-helper';

/**
 * Returns the action that opens an online form: `store.dispatch(openForm(family, title, contract.numero))`. Without a title, it opens all
 * forms of the branch.
 * `state` is passed on with the navigation, such as `{ allowBack: true }`.
 */
export const openForm = (branch?: string, title?: string, contract?: string, state?: Record<string, unknown>): Navigate =>
  new Navigate(['/', ...fastSegments(branch, title, contract)], undefined, { state });
