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

/** Opens a service's page here, or its partner's site. */
export class NavigateToService {
  static readonly type = '[Services Page] Navigate to service';

  constructor(readonly payload: { idService: string }) {}
}
