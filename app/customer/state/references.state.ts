import { Injectable, inject } from '@angular/core';
import { Action, State, StateContext, StateToken, createSelector } from '@ngxs/store';
import { map, merge } from 'rxjs';
import { LoadStatus, WithLoads, loadStatus, loading } from 'app/core/state/loading';
import { selectorOf } from 'app/core/state/selector-of';
import { ReferencesApiService } from '../api/references-api.service';
import { GoodsProDetailPageGetReferences, SettingsPageGetReferences } from './references.actions';

/** Labels by code, in the back end's order. */
export type ReferenceTable = ReadonlyMap<string, string>;

export type ReferenceTables = Readonly<Record<TableName, ReferenceTable>>;

/** The back end's names of the tables. */
const TABLES = {
  maritalStatus: 'SITUATION_MARITALE',
  housingQuality: 'NAME_STATUT_OCC',
  profession: 'CSP',
  profession2: 'CSP_2',
  homeIncome: 'TRANCHE_REVENU_ANNUEL',
  companyActivity: 'APE',
  legalForm: 'STATUT_JURIDIQUE',
  turnover: 'NIVEAUCA',
  listCountry: 'LISTE_PAYS',
};
type TableName = keyof typeof TABLES;

type ReferencesStateModel = Record<TableName, ReferenceTable> & WithLoads;

const REFERENCES = new StateToken<ReferencesStateModel>('references');
const select = selectorOf(REFERENCES);

const NAMES = Object.keys(TABLES) as TableName[];
const defaults = Object.fromEntries(NAMES.map((name) => [name, new Map()])) as unknown as ReferencesStateModel;

const table = (name: TableName) => select((state): ReferenceTable => state[name]);

/** Reference tables of the insurer. They are the same for all customers, so they are kept as long as the app runs. */
@State<ReferencesStateModel>({ name: REFERENCES, defaults })
@Injectable()
export class ReferencesState {
  private readonly api = inject(ReferencesApiService);
  private readonly load = loading<ReferencesStateModel>('references.state');

  static readonly table = table;
  static readonly maritalStatus = table('maritalStatus');
  static readonly housingQuality = table('housingQuality');
  static readonly homeIncome = table('homeIncome');
  static readonly companyActivity = table('companyActivity');
  static readonly legalForm = table('legalForm');
  static readonly turnover = table('turnover');

  /** Returns the common load status of these tables. */
  static readonly status = (...names: TableName[]) =>
    select((state): LoadStatus => {
      if (names.every((name) => loadStatus(state, name) === 'loaded')) return 'loaded';
      return names.some((name) => loadStatus(state, name) === 'failed') ? 'failed' : 'loading';
    });

  /** Main and detailed categories of professions. If a code is in both, the detailed label is used. */
  static readonly profession = createSelector(
    [table('profession'), table('profession2')],
    (main: ReferenceTable, detailed: ReferenceTable): ReferenceTable => new Map([...main, ...detailed]),
  );

  /** All tables, with the professions merged into one. */
  static readonly tables = createSelector(
    [REFERENCES, ReferencesState.profession],
    (state: ReferencesStateModel, profession: ReferenceTable): ReferenceTables => ({ ...state, profession }),
  );

  /** Loads the tables. A table that was empty is loaded again. */
  @Action([SettingsPageGetReferences, GoodsProDetailPageGetReferences])
  getReferences(context: StateContext<ReferencesStateModel>) {
    const request = (name: TableName) => () =>
      this.api
        .getReferenceTable(TABLES[name])
        .pipe(map((entries): ReferenceTable => new Map(entries.map(({ codeParam, valeurParam }) => [codeParam, valeurParam]))));
    const options = { isHeld: ({ size }: ReferenceTable) => size > 0 };
    return merge(...NAMES.map((name) => this.load(context, name, request(name), options)));
  }
}
