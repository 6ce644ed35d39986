/*
 * Keeps the customer's programme data and carries out the actions of the service pages. Loading
 * stores the answer under one key, from which two selectors read the data and its load status. The
 * card selectors store nothing: they apply the catalogue's functions to the customer state and
 * follow its changes. Opening a service leaves this state as it is: the ID is looked up in the
 * tables above the class, the target is opened, and the tap is logged.
 */
import { Injectable, inject } from '@angular/core';
import { Navigate } from '@ngxs/router-plugin';
import { Action, State, StateContext, StateToken, createSelector } from '@ngxs/store';
import { catchError, concatMap } from 'rxjs';
import { PartnerSitesService } from 'app/contracts/state/partner-sites.service';
import * as AppConstants from 'app/core/app-constants';
import * as AreaConstants from 'app/core/area-constants';
import { EnvironmentService } from 'app/core/environment/environment.service';
import { translator } from 'app/core/i18n/translator';
import { OutsideService } from 'app/core/platform/outside.service';
import { ClearCustomerData } from 'app/core/state/clear-customer-data';
import { WithLoads, loadStatus, loading } from 'app/core/state/loading';
import { failureReporter } from 'app/core/state/report-failure';
import { selectorOf } from 'app/core/state/selector-of';
import * as CustomerInfoSelectors from 'app/customer/state/customer-info.selectors';
import { CustomerInfoState } from 'app/customer/state/customer-info.state';
import { LoggerService } from '../api/logger.service';
import { PulsariaUserInfo, ServicesApiService } from '../api/services-api.service';
import * as catalogue from '../rules/service-catalogue';
import * as Actions from './services.actions';

interface ServicesStateModel extends WithLoads {
  /**
   * Missing before the first answer and after a clear. The page relies on this to tell "not known
   * yet" from "not activated".
   */
  pulsariaUserInfo?: PulsariaUserInfo;
}

type Context = StateContext<ServicesStateModel>;

const SERVICES = new StateToken<ServicesStateModel>('services');
const select = selectorOf(SERVICES);
/**
 * Shared by loading and activation, and also the text that the presentation page gives to its
 * state box.
 */
const FAILURE = 'services.pulsaria.page.error';

/** Services that have a page in the app, by their ID. */
const PAGES: Partial<Record<string, string>> = {
  'affiliate-pulsaria': AreaConstants.PULSARIA_SERVICE_ROUTE,
  'individual-teleconsultation': AreaConstants.INDIVIDUAL_TELECONSULTATION_ROUTE,
  'company-teleconsultation': AreaConstants.COMPANY_TELECONSULTATION_ROUTE,
  'individual-white-card': AreaConstants.INDIVIDUAL_WHITE_CARD_ROUTE,
  'company-white-card': AreaConstants.COMPANY_WHITE_CARD_ROUTE,
  'found-it': AreaConstants.FOUND_IT_SERVICE_ROUTE,
  cyberPrevention: AreaConstants.DIGITAL_PROTECTION_SERVICE_ROUTE,
};

/** Services on a partner's website, with the translation key of its URL. */
const SITES: Partial<Record<string, string>> = {
  riskwell: 'services.riskwell.page.url',
  verisure: 'services.verisure.page.url',
  tamiro: 'services.tamiro.page.url',
  cyberProtection: 'services.cyberProtection.page.url',
};

/** Services on a partner's website, with the environment setting that holds its URL. */
const SETTINGS = {
  teleassistance: 'teleassistanceUrl',
  household_services: 'householdServicesUrl',
  home_help: 'homeHelpUrl',
} as const;

/** State of the services that the insurer and its partners offer. */
@State<ServicesStateModel>({ name: SERVICES, defaults: {} })
@Injectable()
export class ServicesState {
  private readonly api = inject(ServicesApiService);
  private readonly environment = inject(EnvironmentService);
  private readonly load = loading<ServicesStateModel>('services.state');
  private readonly logger = inject(LoggerService);
  private readonly outside = inject(OutsideService);
  private readonly partnerSites = inject(PartnerSitesService);
  private readonly reportFailure = failureReporter('services.state');
  private readonly text = translator();

  static readonly pulsariaUserInfo = select(({ pulsariaUserInfo }) => pulsariaUserInfo);
  /**
   * The key has to be the one that `getPulsariaUserInfo` passes to `load`, otherwise the status
   * would describe another load.
   */
  static readonly pulsariaStatus = select((state) => loadStatus(state, 'pulsariaUserInfo'));

  static readonly includedServices = createSelector([CustomerInfoState.visionClient], catalogue.includedServices);
  /**
   * The selectors' results are passed by position, so their order must match the parameters of
   * `catalogue.seniorsServices`.
   */
  static readonly seniorsServices = createSelector(
    [CustomerInfoSelectors.isSenior, CustomerInfoState.visionClient, CustomerInfoSelectors.activeAnnuities],
    catalogue.seniorsServices,
  );

  @Action([ClearCustomerData, Actions.AuthenticationServiceClearServicesState])
  clearState({ setState }: Context) {
    // Replaces the whole state and does not patch it, so the load status kept beside the data goes
    // too and nothing of the previous customer remains.
    setState({});
  }

  @Action(Actions.GetPulsariaUserInfo)
  getPulsariaUserInfo(context: Context) {
    // Wrapped in a function so that `load` decides when the request is made.
    const request = () => this.api.getPulsariaAffiliatedUserInfo();
    return this.load(context, 'pulsariaUserInfo', request, { rethrow: true, failureText: FAILURE });
  }

  @Action(Actions.ActivatePulsaria)
  activatePulsaria({ dispatch }: Context) {
    // The address from the answer is handed on in a second action, and `concatMap` keeps this one
    // open until that action has finished. `catchError` comes last, so it covers a failure of the
    // request as well as one of the follow-up action.
    return this.api.activatePulsaria().pipe(
      concatMap(({ activationUrl }) => dispatch(new Actions.PulsariaActivationSuccess(activationUrl))),
      catchError(this.reportFailure('activation', 'The programme cannot be activated', FAILURE)),
    );
  }

  @Action(Actions.NavigateToService)
  navigateToService({ dispatch }: Context, { payload: { idService, serviceTrackingId } }: Actions.NavigateToService) {
    // At most one of the three is set, as no ID occurs in two tables. `home_help` gives undefined,
    // undefined and `homeHelpUrl`. The cast serves the index type alone: an ID outside the table
    // still gives undefined.
    const [page, site, setting] = [PAGES[idService], SITES[idService], SETTINGS[idService as keyof typeof SETTINGS]];
    // The navigation is started but not returned, so the action does not wait for it.
    if (page) dispatch(new Navigate(['/', AppConstants.SERVICES_ROUTE, page]));
    else if (idService === 'company-pulsaria') this.partnerSites.openCompanyArea();
    else if (site) this.outside.open(this.text(site));
    else if (setting) this.outside.open(this.environment.environment[setting]);
    // Runs for unknown IDs too. It is the returned observable, so the action ends or fails with
    // the log request, but the service has been opened by then and a failed log cannot prevent
    // that.
    return this.logger.logServiceNavigation(this.text(serviceTrackingId));
  }
}
