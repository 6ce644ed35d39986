import type { Read } from 'app/core/http/in-form';

/** What the insurer knows of a login: contact details, password flags, management. */
export const USER_INFO = {
  prenom: 'text',
  /** Company name of a company. */
  nom: 'text',
  email: 'line',
  telephoneMobile: 'line',
  isCodeConfidentielExpire: 'flag',
  isCodeConfidentielTemporaire: 'flag',
  /** One of `OnboardingScreen`, or nothing to show. */
  ecranOnboardingAAfficher: 'text',
  /** Distribution network: "AGENT", "COURTIER", "CGPI", "SALARIE" and others. */
  reseau: 'text',
  /** "DIRECTE" or "DELEGUEE". */
  statutGestion: 'text',
} as const;
export type UserInfo = Read<typeof USER_INFO>;
