import type { Params } from '@angular/router';
import { Navigate } from '@ngxs/router-plugin';
import { openForm } from 'app/online-forms/rules/open-form';

/** A way on from a contract. It leads to `navigationURL`, sends `navigateAction` or does `action`. */
export interface ManageItem {
  /** Translation key, or the text itself. */
  label: string;
  /** Encoded, without a leading slash. */
  navigationURL?: string;
  queryParam?: Params;
  navigateAction?: object;
  action?: () => void;
  /** Name of the icon at the left. */
  icon?: string;
  /** Sent in place of the block's own key. */
  tracking?: string;
}

const withBack = { allowBack: true };

/** What the item sends to the store, if it doesn't act by itself. */
export function navigationOf({ navigateAction, navigationURL, queryParam }: ManageItem): object | undefined {
  if (navigationURL === undefined) return navigateAction;
  return new Navigate(['/', ...navigationURL.split('/').map(decodeURIComponent)], queryParam, { state: withBack });
}

/** "Faire une autre demande": all online requests about the contract. */
export const otherRequest = (tracking: string, family: string, contractId: string, label = 'contract.otherActs'): ManageItem => ({
  label,
  icon: 'g06-my-claims',
  tracking,
  navigateAction: openForm(family, undefined, undefined, { ...withBack, contractId }),
});
