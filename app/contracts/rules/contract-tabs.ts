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
  /** Sent when the tab is chosen. */
  tracking: string;
  /** Segment of the child page that the tab opens. Without one, the page itself shows what belongs to the tab. */
  route?: string;
  hidden?: boolean;
  /** Sent each time the tab opens. */
  pageView?: TrackRouteDefinition;
  /** What the tab tells of: the page view is sent again with each new one. */
  record?: unknown;
}

/** What names a family's page to the analytics. */
interface FamilyNames {
  /** In the events: "contracts.mrh.documents". */
  key: string;
  /** In the page views: "mon_assurance_habitation_mes_documents". Without them, the tabs have none. */
  words?: string;
  /** What its page views call otherwise. */
  pageView?: TrackRouteDefinition;
  /** The page itself shows what belongs to its tabs, which have no address. */
  isOnePage?: boolean;
}

/** By the name of the tab: its address, and its word in the page views. */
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

/** Translation key of what a tab is called. */
const labelOf = (tab: ContractTabId): string => TABS[tab][2] ?? `contract.tab.${tab}`;

/** The same for the tab with this address. */
export const labelAt = (route: string): string => labelOf((Object.keys(TABS) as ContractTabId[]).find((tab) => TABS[tab][0] === route)!);

/** Only the health pages' events have the tab's own name for the guarantees. */
const eventWord = (family: string, tab: ContractTabId): string => (tab === 'guaranties' && family !== 'health' ? 'garanties' : tab);

/**
 * The tabs of a family's page, for `ecl-contract-frame`; `false` stands for one that the contract doesn't have:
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
