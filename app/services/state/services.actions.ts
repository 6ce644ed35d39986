export class AuthenticationServiceClearServicesState {
  static readonly type = '[AuthenticationService] Clear Services state';
}

export class GetPulsariaUserInfo {
  static readonly type = '[PulsariaPresentationPage] Get Pulsaria user info';
}

export class ActivatePulsaria {
  static readonly type = '[PulsariaActivationPage] Activate pulsaria';
}

export class PulsariaActivationSuccess {
  static readonly type = '[ServicesState] Pulsaria Activation success';

  constructor(readonly redirectUrl: string) {}
}

/**
 * Opens the page of a service, or the website of its partner. `serviceTrackingId` is the translation key of the service's name in the logs.
 */
export class NavigateToService {
  static readonly type = '[Services Page] Navigate to service';

  constructor(readonly payload: { idService: string; serviceTrackingId: string }) {}
}
