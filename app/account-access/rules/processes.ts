import * as AppConstants from 'app/core/app-constants';
import * as AreaConstants from 'app/core/area-constants';
import type { FunnelStep } from 'app/shell/frames/funnel-frame/funnel-frame.component';

interface Process {
  /** The part of the URL that names the process. The step's part follows. */
  path: string;
  /** Name of the process in the page views of the analytics. */
  trackingName: string;
  steps: Record<string, FunnelStep>;
}

/** The analytics events name a step by its path. */
const step = (path: string, text: string) => ({ path, text, name: path });
/** The last step has no exit, as there is nothing left to cancel. */
const end = (path: string, text: string) => ({ ...step(path, text), hasNoExit: true });

/** The processes to get an account or to regain access to it. The frame, the routes and the navigation read their steps here. */
export const PROCESSES = {
  ACTIVATION: {
    path: AppConstants.ACTIVATION_ROUTE,
    trackingName: 'activation',
    steps: {
      identification: step(AppConstants.ACTIVATION_IDENTIFICATION_ROUTE, 'activation.path.step1.name'),
      channel: step(AreaConstants.ACTIVATION_USERNAME_ROUTE, 'activation.path.step2.name'),
      password: step(AreaConstants.ACTIVATION_PASSWORD_ROUTE, 'activation.path.step3.name'),
      terms: step(AreaConstants.ACTIVATION_TERMS_ROUTE, 'activation.path.step4.name'),
      done: end(AreaConstants.ACTIVATION_CONFIRMATION_ROUTE, 'activation.path.step5.name'),
    },
  },
  /** For an account that the insurer has prepared. Its password is sent by SMS. */
  CREATION_AUTO: {
    path: AreaConstants.AUTO_ACTIVATION_ROUTE,
    trackingName: 'activation_automatique',
    steps: {
      identification: step(AreaConstants.AUTO_ACTIVATION_IDENTIFICATION_ROUTE, 'autocreation.path.step1.name'),
      terms: step(AreaConstants.AUTO_ACTIVATION_TERMS_ROUTE, 'autocreation.path.step2.name'),
      password: step(AreaConstants.AUTO_ACTIVATION_PASSWORD_ROUTE, 'autocreation.path.step3.name'),
      done: end(AreaConstants.AUTO_ACTIVATION_CONFIRMATION_ROUTE, 'autocreation.path.step4.name'),
    },
  },
  LOST_ID: {
    path: AppConstants.FORGOTTEN_USERNAME_ROUTE,
    trackingName: 'identifiant_oublie',
    steps: {
      identification: step(AppConstants.FORGOTTEN_USERNAME_IDENTIFICATION_ROUTE, 'lostid.path.step1.name'),
      channel: step(AreaConstants.FORGOTTEN_USERNAME_USERNAME_ROUTE, 'lostid.path.step2.name'),
      done: end(AreaConstants.FORGOTTEN_USERNAME_CONFIRMATION_ROUTE, 'lostid.path.step3.name'),
    },
  },
  LOST_PWD: {
    path: AppConstants.FORGOTTEN_PASSWORD_ROUTE,
    trackingName: 'mot_de_passe_oublie',
    steps: {
      identification: step(AppConstants.FORGOTTEN_PASSWORD_IDENTIFICATION_ROUTE, 'lostpwd.path.step1.name'),
      channel: step(AreaConstants.FORGOTTEN_PASSWORD_PASSWORD_ROUTE, 'lostpwd.path.step2.name'),
      done: end(AreaConstants.FORGOTTEN_PASSWORD_CONFIRMATION_ROUTE, 'lostpwd.path.step3.name'),
    },
  },
} satisfies Record<string, Process>;

export type ProcessType = keyof typeof PROCESSES;

/** Returns the process to which a URL belongs, by the second part of its path. */
export function processAt(address: string): ProcessType {
  const path = address.split(/[/?#]/)[2];
  const types = Object.keys(PROCESSES) as ProcessType[];
  return types.find((type) => PROCESSES[type].path === path) ?? 'ACTIVATION';
}

/** Returns the prefix of a process's analytics events. */
export const trackingPrefix = (process: ProcessType): string => process.toLowerCase();

/** Returns the data of a step's page view for the analytics. */
export function pageView(process: ProcessType, page: string, form_step: number) {
  const { trackingName } = PROCESSES[process];
  return { page_cat1: trackingName, page_cat2: page, page_name: page, form_name: trackingName, form_step };
}
