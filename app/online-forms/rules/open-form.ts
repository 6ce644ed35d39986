import { Navigate } from '@ngxs/router-plugin';
import { fastSegments } from './fast-helper';

/**
 * Opens an online request form: `store.dispatch(openForm(family, title, contract.numero))`. Without a title, all forms of the branch.
 * `state` goes along with the navigation, such as `{ allowBack: true }`.
 */
export const openForm = (branch?: string, title?: string, contract?: string, state?: Record<string, unknown>): Navigate =>
  new Navigate(['/', ...fastSegments(branch, title, contract)], undefined, { state });
