/*
 * Reports a customer's membership of the programme and the URL for activating it. The status is
 * derived from the customer's record at each request.
 */
import { BACK_ENDS_PORT } from '../addresses.ts';
import type { Routes } from '../http/router.ts';
import { customerIn } from '../identity-provider/tokens.ts';

const PROGRAMME = '/oapi/oapi-ws/api/private/pulsaria/v1/affilie';
const STATES: Record<number, string> = { 1: 'ACTIF', 2: 'RESILIATION_EN_COURS', 3: 'ACTIVATION_EN_COURS' };

const routes: Routes = {
  [`GET ${PROGRAMME}`]: async ({ request }) => {
    const { clientReferent, doublons } = await customerIn(request);
    // The customer's own record comes first, then the doublons; the first with a non-zero company
    // status wins. Without one, member is undefined and the answer falls back to state 0, INACTIF
    // and null for the identifier and date.
    const member = [clientReferent, ...(doublons ?? [])].find(
      ({ donneesAffilie }) => donneesAffilie?.statutPulsariaEntreprise,
    )?.donneesAffilie;
    const state = member?.statutPulsariaAffilie ?? 0;
    return {
      body: {
        codeStatut: String(state),
        statutAffilie: STATES[state] ?? 'INACTIF',
        identifiantAffilie: member?.identifiantAffiliePulsaria ?? null,
        dateDebutPulsaria: state ? '01/10/2025' : null,
        statutEntreprise: member?.statutPulsariaEntreprise ?? 0,
      },
    };
  },
  [`GET ${PROGRAMME}/activation`]: async ({ request }) => {
    await customerIn(request);
    return { body: { activationUrl: `http://localhost:${BACK_ENDS_PORT}/partners/pulsaria/activation` } };
  },
};

export default routes;
