import { Injectable, inject } from '@angular/core';
import { Navigate } from '@ngxs/router-plugin';
import { Action, State, StateContext, StateToken, createSelector } from '@ngxs/store';
import { map, takeUntil, tap } from 'rxjs';
import { CONTRACTS_ROUTE, CONTRACT_REIMBURSEMENTS_ROUTE, HEALTH_ROUTE } from 'app/core/app-constants';
import { documentOpener } from 'app/core/files/document-opener';
import { ClearCustomerData, customerDataCleared } from 'app/core/state/clear-customer-data';
import { WithLoads, loadStatus, loading } from 'app/core/state/loading';
import { HealthApiService } from '../api/health-api.service';
import type * as records from '../api/health-records';
import { RecipientStatus, ReimbursementRecipientType } from '../rules/health-codes';
import { orderGuaranteeGroups, orderRecipients } from '../rules/health-helper';
import * as Actions from './health.actions';
import { AWAITED_REIMBURSEMENTS, fetchReimbursements } from './reimbursements-fetcher';

/** By the contract's number, but for `reimbursementDetails`, which are by the payment's. */
interface HealthStateModel extends WithLoads {
  recipientsByContract: Record<string, records.HealthBeneficiary[]>;
  planByContract: Record<string, records.HealthPlan>;
  reimbursementsByContract: Record<string, records.ReimbursementsInformations>;
  reimbursementDetails: Record<string, records.ReimbursementDetail>;
  aniGuaranties: Record<string, records.AniGuaranties>;
  notAniGuaranties: Record<string, records.NotAniGuaranties>;
  thirdPartyCards?: records.ThirdPartyCard[];
}

type Context = StateContext<HealthStateModel>;

const HEALTH = new StateToken<HealthStateModel>('health');

const defaults: HealthStateModel = {
  recipientsByContract: {},
  planByContract: {},
  reimbursementsByContract: {},
  reimbursementDetails: {},
  aniGuaranties: {},
  notAniGuaranties: {},
};

const HOME_REIMBURSEMENTS_COUNT = 3;

/** The screens show a failure themselves, and ask again when they open anew. */
const SILENT = { failureText: null };

const from = <Value>(read: (state: HealthStateModel) => Value) => createSelector([HEALTH], read);

/** Whom the health contracts cover, what they guarantee and what they have paid. */
@State<HealthStateModel>({ name: HEALTH, defaults })
@Injectable()
export class HealthState {
  private readonly api = inject(HealthApiService);
  private readonly customerLeaves$ = customerDataCleared();
  private readonly load = loading<HealthStateModel>('health.state');
  private readonly open = documentOpener('health.state');

  /** Not there until they are loaded; none when they can't be. */
  static readonly recipients = (number: string) =>
    from(
      (state) => state.recipientsByContract[number] ?? (loadStatus(state, ['recipientsByContract', number]) === 'failed' ? [] : undefined),
    );

  static readonly activeRecipients = (number: string) => HealthState.recipientsOfStatus(number, RecipientStatus.ACTIVE);
  static readonly inactiveRecipients = (number: string) => HealthState.recipientsOfStatus(number, RecipientStatus.INACTIVE);

  static readonly plan = (number: string) => from(({ planByContract }) => planByContract[number] as records.HealthPlan | undefined);

  static readonly reimbursementsByContract = from((state) => state.reimbursementsByContract);

  static readonly reimbursementByContractNumber = (number: string) =>
    from((state) => state.reimbursementsByContract[number] as records.ReimbursementsInformations | undefined);

  static readonly isReimbursementsLoading = (number: string) => from((state) => !!state.reimbursementsByContract[number]?.isLoading);

  /** The last payments to the insured, for the home page. */
  static readonly reimbursements = createSelector(
    [HealthState.reimbursementsByContract],
    (byContract: HealthStateModel['reimbursementsByContract']) =>
      Object.entries(byContract)
        .flatMap(([contractNumber, informations]) => informations.reglements.map((reglements) => ({ reglements, contractNumber })))
        .filter(({ reglements }) => reglements.typeDestinataireRemboursement === ReimbursementRecipientType.ASSURE)
        .slice(0, HOME_REIMBURSEMENTS_COUNT),
  );

  static readonly reimbursementDetails = (id: string) =>
    from((state) => state.reimbursementDetails[id] as records.ReimbursementDetail | undefined);

  static readonly reimbursementDetailsStatus = (id: string) => from((state) => loadStatus(state, ['reimbursementDetails', id]));

  static readonly thirdPartyCards = from(({ thirdPartyCards }) => thirdPartyCards);
  static readonly thirdPartyCardsStatus = from((state) => loadStatus(state, 'thirdPartyCards'));

  /** The formula with its guarantees, "other benefits" last. */
  static readonly aniGuaranties = (number: string) =>
    from(({ aniGuaranties }) => {
      const formula = aniGuaranties[number]?.produit?.formules?.[0];
      return formula && { ...formula, regroupement: orderGuaranteeGroups(formula.regroupement ?? []) };
    });

  /** Its footnotes. */
  static readonly aniGuarantiesConditions = (number: string) =>
    createSelector([HealthState.aniGuaranties(number)], (formula: records.AniFormula | undefined) =>
      formula?.regroupement?.flatMap(({ noticeConditionsParticulieres }) => noticeConditionsParticulieres ?? []),
    );

  static readonly isAniGuarantiesOnError = (number: string) => from((state) => loadStatus(state, ['aniGuaranties', number]) === 'failed');

  static readonly notAniGuaranties = (number: string) => from((state) => state.notAniGuaranties[number]?.garanties);

  static readonly isNotAniGuarantiesOnError = (number: string) =>
    from((state) => loadStatus(state, ['notAniGuaranties', number]) === 'failed');

  static readonly hasGarantieHorsAni = (number: string) => from((state) => !!state.notAniGuaranties[number]?.garanties?.length);

  private static recipientsOfStatus(number: string, wanted: string) {
    return createSelector([HealthState.recipients(number)], (recipients: records.HealthBeneficiary[] | undefined) =>
      recipients?.filter(({ status }) => status === wanted),
    );
  }

  @Action([ClearCustomerData, Actions.ClearHealthState])
  clearState({ setState }: Context) {
    setState(defaults);
  }

  @Action([Actions.GetRecipients, Actions.GetHealthDetailsRecipients])
  getRecipientForContract(context: Context, { payload: { contractNumber } }: Actions.GetRecipients) {
    const request = () => this.api.getRecipients(contractNumber).pipe(map(({ ayantDroits }) => orderRecipients(ayantDroits ?? [])));
    return this.load(context, ['recipientsByContract', contractNumber], request, SILENT);
  }

  @Action(Actions.GetHealthDetailsPlan)
  getPlanForContract(context: Context, { payload: { contractNumber } }: Actions.GetHealthDetailsPlan) {
    const request = () => this.api.getPlan(contractNumber).pipe(map(({ formuleSanteSouscrite }) => formuleSanteSouscrite ?? {}));
    return this.load(context, ['planByContract', contractNumber], request, SILENT);
  }

  /** What is missing some payments is loaded anew. */
  @Action(Actions.FetchReimbursements)
  fetchReimbursements({ getState, patchState }: Context, { contractNumber }: Actions.FetchReimbursements) {
    const held = getState().reimbursementsByContract[contractNumber] as records.ReimbursementsInformations | undefined;
    if (held && (held.isLoading || !held.isAnyAPICallKO)) return undefined;
    const keep = (informations: records.ReimbursementsInformations) =>
      patchState({ reimbursementsByContract: { ...getState().reimbursementsByContract, [contractNumber]: informations } });
    keep(AWAITED_REIMBURSEMENTS);
    return fetchReimbursements(this.api, contractNumber).pipe(takeUntil(this.customerLeaves$), tap(keep));
  }

  @Action(Actions.GetReimbursementDetails)
  getReimbursementDetails(context: Context, { payload }: Actions.GetReimbursementDetails) {
    const { contractNumber, reimbursementId } = payload;
    const request = () => this.api.getReimbursementDetails(contractNumber, reimbursementId);
    return this.load(context, ['reimbursementDetails', reimbursementId], request, SILENT);
  }

  @Action(Actions.DownloadReimbursementDetailsFile)
  downloadBinaryReimbursementDetailsFile(_: Context, { payload }: Actions.DownloadReimbursementDetailsFile) {
    const { contractNumber, reimbursementId } = payload;
    return this.open(this.api.downloadBinaryReimbursementDetailsFile(contractNumber, reimbursementId), `${reimbursementId}.pdf`);
  }

  @Action(Actions.GetThirdPartyCards)
  getThirdPartyCard(context: Context) {
    const request = () => this.api.getThirdPartyCards().pipe(map(({ resultat }) => resultat.eCarteTPs ?? []));
    return this.load(context, 'thirdPartyCards', request, SILENT);
  }

  @Action(Actions.GetGuarantiesCollaboratorFile)
  getGuarantiesCollaboratorFile() {
    return this.open(this.api.getGuarantiesCollaboratorFile(), 'Guide_des_prestations_RH.pdf');
  }

  @Action(Actions.GetAniGuaranties)
  getAniGuaranties(context: Context, { payload: { contractNumber } }: Actions.GetAniGuaranties) {
    return this.load(context, ['aniGuaranties', contractNumber], () => this.api.getAniGuaranties(contractNumber), SILENT);
  }

  @Action([Actions.GetNotAniGuaranties, Actions.ResolveNotAniGuaranties])
  getNotAniGuaranties(context: Context, { payload: { contractNumber } }: Actions.GetNotAniGuaranties) {
    return this.load(context, ['notAniGuaranties', contractNumber], () => this.api.getNotAniGuaranties(contractNumber), SILENT);
  }

  @Action(Actions.NavigateToHealthContractReimbursement)
  navigateToHealthContractReimbursementPage({ dispatch }: Context, { payload }: Actions.NavigateToHealthContractReimbursement) {
    return dispatch(new Navigate(['/', CONTRACTS_ROUTE, HEALTH_ROUTE, payload.contractNumber, CONTRACT_REIMBURSEMENTS_ROUTE]));
  }
}
