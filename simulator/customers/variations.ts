import type { Customer } from './customers.ts';
import { particulier } from './people/particulier.ts';
import { everyFamily } from './contracts.ts';

const { clientReferent } = particulier;
const without = (...details: ('mail' | 'telPortable')[]): Partial<Customer> => ({
  clientReferent: {
    ...clientReferent,
    contactPerso: { ...clientReferent.contactPerso, ...Object.fromEntries(details.map((detail) => [detail, null])) },
  },
});

/** The first customer again, with what leads the app another way. */
export const variations: Record<string, Partial<Customer>> = {
  'toutes-familles': {
    contrats: everyFamily.map((famille, index) => ({
      famille,
      numero: `00700${10000 + index * 137}`,
      dateEffet: '01012024',
      cotisation: 240,
    })),
  },
  'sans-contrat': { contrats: [], informationRefusal: 'no_contracts' },
  'liste-vide': { contrats: [] },
  'mot-de-passe-expire': { passwordIs: 'expired' },
  'mot-de-passe-temporaire': { passwordIs: 'temporary' },
  'mot-de-passe-special': { password: `L'été "2026" \\ </script>` },
  'sans-email': without('mail'),
  'sans-mobile': without('telPortable'),
  'sans-email-ni-mobile': without('mail', 'telPortable'),
  'annonce-sms': { onboarding: 'ON_BOARDING_MFA_AVEC_TEL' },
  'annonce-sms-sans-mobile': { ...without('telPortable'), onboarding: 'ON_BOARDING_MFA_SANS_TEL' },
  'code-sms-en-attente': { hasToWaitForCode: true },
  'compte-bloque': { loginRefusal: '1' },
  'refus-1009': { loginRefusal: '1009' },
  'refus-inconnu': { loginRefusal: '3' },
  'refus-sans-code': { loginRefusal: '' },
  'jeton-signature': { token: 'signature' },
  'jeton-audience': { token: 'audience' },
  'jeton-nonce': { token: 'nonce' },
  'jeton-expire': { token: 'expired' },
};
