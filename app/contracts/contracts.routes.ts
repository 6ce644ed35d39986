/*
 * Maps the URLs below the contracts area to their pages. Most pages belong to a product family and
 * are built by `familyPage`, which puts the ownership check first and turns a table of tabs into
 * child routes. On entry the guards decide first, then the resolvers load data, and only then is
 * the page shown. A failed load usually leads to the contract's summary, which has its own route
 * here and works without a family. The pages of families are loaded on demand, while the list and
 * the summary are part of this module.
 */
import { CanActivateFn, ResolveFn, Route, Routes } from '@angular/router';
import {
  ANNUITY_DETAIL_ROUTE,
  ANNUITY_ROUTE,
  APPROVED_GARAGE_SEARCH_ROUTE,
  CONTRACT_DETAIL_ROUTE,
  CONTRACT_DOCUMENTS_ROUTE,
  CONTRACT_FILE_ROUTE,
  CONTRACT_FUNDS_DETAIL_ROUTE,
  CONTRACT_FILES_ROUTE,
  CONTRACT_PAYMENTS_ROUTE,
  CONTRACT_GUARANTEES_ROUTE,
  CONTRACT_OPERATIONS_ROUTE,
  CONTRACT_REIMBURSEMENTS_ROUTE,
  INFORMATION_STATEMENT_REQUEST_ROUTE,
  REGULATORY_DATA_COLLECTION_ROUTE,
  REQUEST_CONFIRMATION_ROUTE,
} from 'app/core/area-constants';
import { later } from 'app/core/platform/later';
import { requestRoutes } from 'app/shell/request-routes';
import { AnnuityGuard, ContractGuard, LcbftSavingsContractGuard } from './contract.guards';
import * as Resolvers from './contract.resolvers';
import { ContractPage } from './pages/contrat/contract.page';
import { ContractsPage } from './pages/contrats/contracts.page';
import { labelAt } from './rules/contract-tabs';
import { ProductFamily } from './rules/product-family';

/**
 * Includes `undefined`, as the router's own member is optional. The tabs exclude it, since a tab
 * without a page could not be shown.
 */
type LoadPage = Route['loadComponent'];

/**
 * What differs from one product family to the next. `familyPage` adds everything they share, so a
 * rule for all families belongs there and not in the single entries.
 */
interface FamilyPage {
  /** Translation key of the title; by default, the key for the name of the product family. */
  title?: string;
  /**
   * With tabs, this page is the frame that stays open while the tabs change inside it, so it needs
   * a router outlet.
   */
  page: LoadPage;
  /** The tabs by their URL segment. The first one opens by default. */
  tabs?: Record<string, NonNullable<LoadPage>>;
  /**
   * Run in addition to `ContractGuard`, which need not be listed.
   */
  guards?: CanActivateFn[];
  /** Loads what the page needs before it opens. */
  resolve?: ResolveFn<unknown>;
  /** Loads what a tab needs before it opens. */
  resolveTabs?: ResolveFn<unknown>;
}

/**
 * Returns the route of a product family's page. `contractTypeTrackId` is the family's short name, which is part of analytics keys and of
 * the default title's key.
 */
export function familyPage(path: string, contractTypeTrackId: string, family: FamilyPage): Route {
  // With the short name "savings", the default title is the key "contract.title.savings".
  const { title = `contract.title.${contractTypeTrackId}`, page, tabs = {}, guards = [], resolve, resolveTabs } = family;
  // Set on the page and again on each tab: by default, Angular doesn't pass data from a parent
  // route that has a component down to a child with a path of its own.
  const data = { contractTypeTrackId };
  // Keys come in the order in which they are written, so moving an entry in `tabs` changes the tab
  // that opens by default. Without tabs this is `undefined`, and the route gets no children.
  const [firstTab] = Object.keys(tabs);
  // The guards start together, but the router gives precedence to the earlier one: for a contract
  // that isn't the customer's, the redirect of `ContractGuard` wins over any later result.
  // `resolve` runs when the page opens or its parameters change, not on a change of tab, whereas
  // `resolveTabs` runs for each tab that is opened. The first tab gets no title, so the family's
  // title stays; on the others, the tab's label replaces it. For savings, "epargne/12" redirects
  // to "epargne/12/detail".
  return {
    path,
    title,
    data,
    canActivate: [ContractGuard, ...guards],
    ...(resolve && { resolve: { details: resolve } }),
    loadComponent: page,
    ...(firstTab && {
      children: [
        { path: '', pathMatch: 'full', redirectTo: firstTab },
        ...Object.entries(tabs).map(([tab, loadComponent]) => ({
          path: tab,
          ...(tab !== firstTab && { title: labelAt(tab) }),
          data,
          loadComponent,
          ...(resolveTabs && { resolve: { details: resolveTabs } }),
        })),
      ],
    }),
  };
}

/**
 * Matches one segment, so a slash within a contract number must arrive encoded. Guards and
 * resolvers find the number by this parameter name.
 */
const NUMBER = ':contractNumber';
/**
 * Start of the paths for the motor contract itself, its information statement request with the
 * confirmation, and the garage search.
 */
const MOTOR = `${ProductFamily.AUTO_MOTO}/${NUMBER}`;
/**
 * Page of a single file, used by both provident families. It keeps the contract number in the path
 * because `ContractGuard` reads it there.
 */
const PROVIDENT_FILE = `${NUMBER}/${CONTRACT_FILE_ROUTE}/:fileNumber`;
/**
 * One section serves the documents tab of every family below. Annuities have a section of their
 * own.
 */
const documents = later(() => import('./pages/contract-documents.section').then((m) => m.ContractDocumentsSection));
/**
 * Shared by individual and collective retirement, which differ only in path and short name. The
 * resolver derives what to load from the path of the tab: for the operations and funds tabs it
 * names the tab in its action, for the others it leaves it undefined. A tab that needs further
 * data must therefore also be entered in `RETIREMENT_TABS`, under the same segment.
 */
const RETIREMENT: FamilyPage = {
  resolveTabs: Resolvers.RetirementContractPageResolver,
  page: later(() => import('./pages/retraite/retirement.page').then((m) => m.RetirementContractPage)),
  tabs: {
    [CONTRACT_DETAIL_ROUTE]: later(() =>
      import('./pages/retraite/retirement-details.section').then((m) => m.RetirementDetailsSectionComponent),
    ),
    [CONTRACT_OPERATIONS_ROUTE]: later(() =>
      import('./pages/retraite/retirement-operations.section').then((m) => m.RetirementOperationsSectionComponent),
    ),
    [CONTRACT_DOCUMENTS_ROUTE]: documents,
    [CONTRACT_FUNDS_DETAIL_ROUTE]: later(() =>
      import('./pages/retraite/retirement-funds.section').then((m) => m.RetirementFundsSectionComponent),
    ),
  },
};

/**
 * The router takes the first route that matches. The regulatory data collection must therefore
 * stay ahead of the savings page, which would otherwise read that segment as a contract number.
 * The plain contract number near the top doesn't catch the pages of families, because it has no
 * children and so matches a single segment only. The annuity route is written out by hand: it is
 * checked by `AnnuityGuard` against another parameter, while `familyPage` always applies
 * `ContractGuard`. Both of its tabs load the details, so either can be opened directly.
 */
export const routes: Routes = [
  {
    path: '',
    pathMatch: 'full',
    title: 'app.side.menu.contracts.button',
    component: ContractsPage,
    data: { eventBaseTrackId: 'contracts' },
  },
  {
    path: NUMBER,
    title: 'contract.tab.contract',
    component: ContractPage,
    data: { contractTypeTrackId: 'summary' },
    canActivate: [ContractGuard],
    resolve: { summary: Resolvers.ContractPageResolver },
  },
  familyPage(`${ProductFamily.HABITATION}/${NUMBER}`, 'mrh', {
    page: later(() => import('./pages/habitation/habitation-contract.page').then((m) => m.HabitationContractPage)),
    tabs: {
      [CONTRACT_DETAIL_ROUTE]: later(() =>
        import('./pages/habitation/habitation-details.section').then((m) => m.HabitationDetailsSectionComponent),
      ),
      [CONTRACT_GUARANTEES_ROUTE]: later(() =>
        import('./pages/habitation/habitation-guaranties.section').then((m) => m.HabitationGuarantiesSectionComponent),
      ),
      [CONTRACT_DOCUMENTS_ROUTE]: documents,
    },
  }),
  familyPage(`${ProductFamily.SANTE}/${NUMBER}`, 'health', {
    page: later(() => import('./pages/sante/health-contract.page').then((m) => m.HealthContractPage)),
    resolve: Resolvers.HealthContractPageResolver,
    tabs: {
      [CONTRACT_DETAIL_ROUTE]: later(() => import('./pages/sante/health-details.section').then((m) => m.HealthDetailsSectionComponent)),
      [CONTRACT_REIMBURSEMENTS_ROUTE]: later(() =>
        import('./pages/sante/health-reimbursements.section').then((m) => m.HealthReimbursementsSectionComponent),
      ),
      [CONTRACT_GUARANTEES_ROUTE]: later(() =>
        import('./pages/sante/health-garanties.section').then((m) => m.HealthGarantiesSectionComponent),
      ),
      [CONTRACT_DOCUMENTS_ROUTE]: documents,
    },
  }),
  ...requestRoutes(
    INFORMATION_STATEMENT_REQUEST_ROUTE,
    [
      familyPage(`${MOTOR}/${INFORMATION_STATEMENT_REQUEST_ROUTE}`, 'auto', {
        title: 'contract.informations.report.request',
        page: later(() => import('./pages/auto-moto/auto-report-request.page').then((m) => m.AutoReportRequestPage)),
      }),
    ],
    [
      familyPage(`${MOTOR}/${INFORMATION_STATEMENT_REQUEST_ROUTE}/${REQUEST_CONFIRMATION_ROUTE}`, 'auto', {
        title: 'fast.form.confirmation.title',
        page: later(() => import('./pages/auto-moto/auto-request-confirmation.page').then((m) => m.AutoRequestConfirmationStepPage)),
      }),
    ],
  ),
  familyPage(`${MOTOR}/${APPROVED_GARAGE_SEARCH_ROUTE}`, 'auto', {
    title: 'contract.partner.garage.search',
    page: later(() => import('./pages/auto-moto/partner-garage-search.page').then((m) => m.AutoPartnerGarageSearch)),
  }),
  familyPage(MOTOR, 'auto', {
    page: later(() => import('./pages/auto-moto/auto-contract.page').then((m) => m.AutoContractPage)),
    tabs: {
      [CONTRACT_DETAIL_ROUTE]: later(() => import('./pages/auto-moto/auto-details.section').then((m) => m.AutoDetailsSectionComponent)),
      [CONTRACT_GUARANTEES_ROUTE]: later(() =>
        import('./pages/auto-moto/auto-guaranties.section').then((m) => m.AutoGuarantiesSectionComponent),
      ),
      [CONTRACT_DOCUMENTS_ROUTE]: documents,
    },
  }),
  familyPage(`${ProductFamily.ASSURANCE_ANIMAUX_COMPAGNIE}/${NUMBER}`, 'pets', {
    page: later(() => import('./pages/assurance-animaux-compagnie/pets-details.page').then((m) => m.PetsDetailsPage)),
    resolve: Resolvers.PetsContractPageResolver,
  }),
  {
    path: `${ProductFamily.EPARGNE}/${REGULATORY_DATA_COLLECTION_ROUTE}`,
    loadChildren: later(() => import('app/data-collection/data-collection.module').then((m) => m.LcbftDataCollectionModule)),
  },
  familyPage(`${ProductFamily.EPARGNE}/${NUMBER}`, 'savings', {
    guards: [LcbftSavingsContractGuard],
    resolveTabs: Resolvers.SavingsContractPageResolver,
    page: later(() => import('./pages/epargne/savings.page').then((m) => m.SavingsContractPage)),
    tabs: {
      [CONTRACT_DETAIL_ROUTE]: later(() => import('./pages/epargne/savings-details.section').then((m) => m.SavingsDetailSection)),
      [CONTRACT_OPERATIONS_ROUTE]: later(() =>
        import('./pages/epargne/savings-operations.section').then((m) => m.SavingsOperationsSectionComponent),
      ),
      [CONTRACT_DOCUMENTS_ROUTE]: documents,
    },
  }),
  familyPage(`${ProductFamily.PREVOYANCE}/${PROVIDENT_FILE}`, 'prevoyance', {
    title: 'contract.title.file',
    page: later(() => import('./pages/prevoyance/prevoyance-file.page').then((m) => m.PrevoyanceFilePage)),
  }),
  familyPage(`${ProductFamily.PREVOYANCE}/${NUMBER}`, 'prevoyance', {
    page: later(() => import('./pages/prevoyance/prevoyance-contract.page').then((m) => m.PrevoyanceContractPage)),
    tabs: {
      [CONTRACT_DETAIL_ROUTE]: later(() =>
        import('./pages/prevoyance/prevoyance-detail.section').then((m) => m.PrevoyanceDetailSectionComponent),
      ),
      [CONTRACT_PAYMENTS_ROUTE]: later(() =>
        import('./pages/prevoyance/prevoyance-payments.section').then((m) => m.PrevoyancePaymentsSectionComponent),
      ),
      [CONTRACT_FILES_ROUTE]: later(() =>
        import('./pages/prevoyance/prevoyance-files.section').then((m) => m.PrevoyanceFilesSectionComponent),
      ),
      [CONTRACT_DOCUMENTS_ROUTE]: documents,
    },
  }),
  familyPage(`${ProductFamily.PREVOYANCE_SALARIE}/${PROVIDENT_FILE}`, 'prevoyance-salarie', {
    title: 'contract.title.file',
    page: later(() => import('./pages/prevoyance-salarie/prevoyance-employee-file.page').then((m) => m.PrevoyanceEmployeeFilePage)),
  }),
  familyPage(`${ProductFamily.PREVOYANCE_SALARIE}/${NUMBER}`, 'prevoyance-salarie', {
    page: later(() => import('./pages/prevoyance-salarie/prevoyance-employee-contract.page').then((m) => m.PrevoyanceEmployeeContractPage)),
    tabs: {
      [CONTRACT_DETAIL_ROUTE]: later(() =>
        import('./pages/prevoyance-salarie/prevoyance-employee-detail.section').then((m) => m.PrevoyanceEmployeeDetailSectionComponent),
      ),
      [CONTRACT_FILES_ROUTE]: later(() =>
        import('./pages/prevoyance-salarie/prevoyance-employee-files.section').then((m) => m.PrevoyanceEmployeeFilesSectionComponent),
      ),
      [CONTRACT_DOCUMENTS_ROUTE]: documents,
    },
  }),
  familyPage(`${ProductFamily.BIENS_PROFESSIONNELS}/${NUMBER}`, 'mrc', {
    page: later(() => import('./pages/biens-professionnels/goods-pro-contract.page').then((m) => m.GoodsProContractPage)),
    tabs: {
      [CONTRACT_DETAIL_ROUTE]: later(() =>
        import('./pages/biens-professionnels/goods-pro-details.section').then((m) => m.GoodsProDetailsSectionComponent),
      ),
      [CONTRACT_GUARANTEES_ROUTE]: later(() =>
        import('./pages/biens-professionnels/goods-pro-guarantees.section').then((m) => m.GoodsProGuaranteesSectionComponent),
      ),
      [CONTRACT_DOCUMENTS_ROUTE]: documents,
    },
  }),
  familyPage(`${ProductFamily.RETRAITE_INDIVIDUELLE}/${NUMBER}`, 'individual-retirement', RETIREMENT),
  familyPage(`${ProductFamily.RETRAITE_COLLECTIVE}/${NUMBER}`, 'collective-retirement', RETIREMENT),
  {
    path: `${ANNUITY_ROUTE}/:annuityNumber`,
    title: 'contract.annuity.infos',
    data: { contractTypeTrackId: 'annuity' },
    canActivate: [AnnuityGuard],
    loadComponent: later(() => import('./pages/rente/annuity.page').then((m) => m.AnnuityContractPage)),
    children: [
      { path: '', pathMatch: 'full', redirectTo: ANNUITY_DETAIL_ROUTE },
      {
        path: ANNUITY_DETAIL_ROUTE,
        loadComponent: later(() => import('./pages/rente/annuity-detail.section').then((m) => m.AnnuityDetailSectionComponent)),
        resolve: { details: Resolvers.AnnuityContractPageResolver },
      },
      {
        path: CONTRACT_DOCUMENTS_ROUTE,
        title: labelAt(CONTRACT_DOCUMENTS_ROUTE),
        data: { contractTypeTrackId: 'annuity' },
        loadComponent: later(() => import('./pages/rente/annuity-documents.section').then((m) => m.AnnuityDocumentsSectionComponent)),
        resolve: { details: Resolvers.AnnuityContractPageResolver },
      },
    ],
  },
];
