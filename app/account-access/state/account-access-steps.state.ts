/*
 * Links each step action to a route made of the account area, the process and the step. The state
 * class holds no data and no handlers of its own. It is handed to `navigationTable` together with
 * the links as soon as the module is loaded.
 */
import { Injectable } from '@angular/core';
import { State } from '@ngxs/store';
import { ACCOUNT_ROUTE } from 'app/core/app-constants';
import { navigationTable, opens } from 'app/core/state/navigation-table';
import { PROCESSES } from '../rules/processes';
import * as Actions from './account-access-steps.actions';

/** Opens the steps after the first one in the processes to get an account or to regain access to it. */
@State({ name: 'accountAccessStepsNavigate' })
@Injectable()
export class AccountAccessStepsNavigateState {}

const { ACTIVATION, CREATION_AUTO, LOST_ID, LOST_PWD } = PROCESSES;
/**
 * Both paths come from `PROCESSES`, so a path changed there changes here too. For `LOST_ID` and
 * its channel step, the result is `ACCOUNT_ROUTE`, `LOST_ID.path` and
 * `LOST_ID.steps.channel.path`.
 */
const step = (process: { path: string }, { path }: { path: string }) => ({ path: [ACCOUNT_ROUTE, process.path, path] });

// A new step action needs a row here, as its class doesn't say which page it opens.
navigationTable(AccountAccessStepsNavigateState, [
  opens(Actions.NavigateToActivationChannelChoicePage, step(ACTIVATION, ACTIVATION.steps.channel)),
  opens(Actions.NavigateToActivationPasswordPage, step(ACTIVATION, ACTIVATION.steps.password)),
  opens(Actions.NavigateToActivationTermsOfUsePage, step(ACTIVATION, ACTIVATION.steps.terms)),
  opens(Actions.NavigateToActivationEndPage, step(ACTIVATION, ACTIVATION.steps.done)),
  opens(Actions.NavigateToLostIdChannelChoicePage, step(LOST_ID, LOST_ID.steps.channel)),
  opens(Actions.NavigateToLostIdEndPage, step(LOST_ID, LOST_ID.steps.done)),
  opens(Actions.NavigateToLostPwdChannelChoicePage, step(LOST_PWD, LOST_PWD.steps.channel)),
  opens(Actions.NavigateToLostPwdEndPage, step(LOST_PWD, LOST_PWD.steps.done)),
  opens(Actions.NavigateToAutoCreationTermsOfUsePage, step(CREATION_AUTO, CREATION_AUTO.steps.terms)),
  opens(Actions.NavigateToAutoCreationPasswordPage, step(CREATION_AUTO, CREATION_AUTO.steps.password)),
  opens(Actions.NavigateToAutoCreationEndPage, step(CREATION_AUTO, CREATION_AUTO.steps.done)),
]);
