import * as AreaConstants from 'app/core/area-constants';
import type { TrackRouteDefinition } from 'app/core/tracking/track-records';
import type { Contract } from 'app/customer/api/customer-records';
import { contractPageView } from './contract-page-view';

/** Names of the tabs on the pages of contracts. */
export const ContractTabId = {
  CONTRACT: 'contract',
  REIMBURSEMENTS: 'reimbursements',
  GUARANTIES: 'guaranties',
  OPERATIONS: 'operations',
  DOCUMENTS: 'documents',
  PAYMENTS: 'payments',
  FILES: 'files',
  FUNDS: 'funds',
} as const;
export type ContractTabId = (typeof ContractTabId)[keyof typeof ContractTabId];

export interface ContractTabRow {
  namedId: ContractTabId;
  /** Translation key. */
  label: string;
  /** Analytics key, sent when the tab is chosen. */
  tracking: string;
  /** URL segment of the child page that the tab opens. Without one, the page itself shows the tab's content. */
  route?: string;
  hidden?: boolean;
  /** Page view, sent when the tab's page opens or, if the tab has no route, when the customer chooses the tab. */
  pageView?: TrackRouteDefinition;
  /** Data shown in the tab. If the tab has a route, the page view is sent again when they change. */
  record?: unknown;
}

/** Names of a family's page for analytics. */
interface FamilyNames {
  /** Part of the event keys, such as "mrh" in "contracts.mrh.documents". */
  key: string;
  /**
   * Start of the names in page views, such as "mon_assurance_habitation" in "mon_assurance_habitation_mes_documents". Without it, the tabs
   * send no page views.
   */
  words?: string;
  /** Values that replace the defaults in page views. */
  pageView?: TrackRouteDefinition;
  /** Whether the page itself shows the content of its tabs, which then have no URLs. */
  isOnePage?: boolean;
}

/** URL segment and page view name of each tab, and its label if that isn't the default one. */
const TABS: Record<ContractTabId, [route: string, word: string, label?: string]> = {
  contract: [AreaConstants.CONTRACT_DETAIL_ROUTE, 'mon_contrat'],
  reimbursements: [AreaConstants.CONTRACT_REIMBURSEMENTS_ROUTE, 'mes_remboursements'],
  guaranties: [AreaConstants.CONTRACT_GUARANTEES_ROUTE, 'mes_garanties'],
  operations: [AreaConstants.CONTRACT_OPERATIONS_ROUTE, 'mes_operations'],
  documents: [AreaConstants.CONTRACT_DOCUMENTS_ROUTE, 'mes_documents'],
  payments: [AreaConstants.CONTRACT_PAYMENTS_ROUTE, 'mes_reglements', 'contract.prevoyance.tab.payments'],
  files: [AreaConstants.CONTRACT_FILES_ROUTE, 'mes_dossiers', 'contract.prevoyance.tab.files'],
  funds: [AreaConstants.CONTRACT_FUNDS_DETAIL_ROUTE, 'ma_liste_des_fonds'],
};

/** Returns the translation key of a tab's label. */
const labelOf = (tab: ContractTabId): string => TABS[tab][2] ?? `contract.tab.${tab}`;

/** Returns the translation key of the label for the tab with this URL segment. */
export const labelAt = (route: string): string => labelOf((Object.keys(TABS) as ContractTabId[]).find((tab) => TABS[tab][0] === route)!);

/** Returns the tab's name in event keys. The guarantees tab is called "garanties" there, except on health pages. */
const eventWord = (family: string, tab: ContractTabId): string => (tab === 'guaranties' && family !== 'health' ? 'garanties' : tab);

/**
 * Returns the tabs of a family's page, for `ecl-contract-frame`. Pass `false` for a tab that the contract doesn't have:
 * `contractTabs(contract, { key: 'mrh', words: 'mon_assurance_habitation' }, ['contract', hasGuarantees && 'guaranties', 'documents'])`.
 */
export const contractTabs = (
  contract: Contract | undefined,
  { key, words, pageView, isOnePage }: FamilyNames,
  tabs: (ContractTabId | false)[],
): ContractTabRow[] =>
  tabs
    .filter((tab) => tab !== false)
    .map((namedId) => {
      const [route, word] = TABS[namedId];
      return {
        namedId,
        ...(!isOnePage && { route }),
        label: labelOf(namedId),
        tracking: `contracts.${key}.${eventWord(key, namedId)}`,
        pageView: contract && words !== undefined ? contractPageView(contract, [words, word], pageView) : undefined,
        record: contract,
      };
    });
