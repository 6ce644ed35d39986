import { provideStates } from '@ngxs/store';
import { StrongAuthenticationNavigateState, StrongAuthenticationState } from './authentication/state/strong-authentication.state';

/** States that must answer from the login on, whichever area opens first; the login page does without their code. */
export default provideStates([StrongAuthenticationNavigateState, StrongAuthenticationState]);
