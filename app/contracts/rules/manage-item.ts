import type { Params } from '@angular/router';
import { Navigate } from '@ngxs/router-plugin';
import { openForm } from 'app/online-forms/rules/open-form';

/** A link on a contract's page: `{ label: 'contract.sinister.follow', open: new NavigateToClaimsPage() }`. */
export interface ManageItem {
  /** Translation key, or the text itself. */
  label: string;
  /** One or several actions for the store, or a function to call. */
  open: object | (() => void);
  /** Name of the icon on the left. */
  icon?: string;
  /** Analytics key that replaces the one of the surrounding block. */
  tracking?: string;
}

const state = { allowBack: true };

/** Returns the action that opens an encoded path without a leading slash. */
export const openAddress = (address: string, query?: Params | null): Navigate =>
  new Navigate(['/', ...address.split('/').map(decodeURIComponent)], query ?? undefined, { state });

/** Returns the link to an online form about a contract. The title is already translated. */
export const formItem = (family: string, title: string, number: string | undefined): ManageItem => ({
  label: title,
  open: openForm(family, title, number, state),
});

/** Returns the link "Faire une autre demande" to all online forms about the contract. */
export const otherRequest = (tracking: string, family: string, contractId: string, label = 'contract.otherActs'): ManageItem => ({
  label,
  icon: 'g06-my-claims',
  tracking,
  open: openForm(family, undefined, undefined, { ...state, contractId }),
});
