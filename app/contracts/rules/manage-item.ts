import type { Params } from '@angular/router';
import { Navigate } from '@ngxs/router-plugin';
import { openForm } from 'app/online-forms/rules/open-form';

/** A way on from a contract: `{ label: 'contract.sinister.follow', open: new NavigateToClaimsPage() }`. */
export interface ManageItem {
  /** Translation key, or the text itself. */
  label: string;
  /** An action for the store, several of them, or what is done. */
  open: object | (() => void);
  /** Name of the icon at the left. */
  icon?: string;
  /** Sent in place of the block's own key. */
  tracking?: string;
}

const state = { allowBack: true };

/** For an address that is encoded already, without a leading slash. */
export const openAddress = (address: string, query?: Params | null): Navigate =>
  new Navigate(['/', ...address.split('/').map(decodeURIComponent)], query ?? undefined, { state });

/** An online request form about a contract, by its translated title. */
export const formItem = (family: string, title: string, number: string | undefined): ManageItem => ({
  label: title,
  open: openForm(family, title, number, state),
});

/** "Faire une autre demande": all online requests about the contract. */
export const otherRequest = (tracking: string, family: string, contractId: string, label = 'contract.otherActs'): ManageItem => ({
  label,
  icon: 'g06-my-claims',
  tracking,
  open: openForm(family, undefined, undefined, { ...state, contractId }),
});
