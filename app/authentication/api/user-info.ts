import type { Read } from 'app/core/http/in-form';

/** The back end's data about a logged-in customer: name, contact details, password flags and sales network. */
export const USER_INFO = {
  prenom: 'text',
  /** Last name of a person, or name of a company. */
  nom: 'text',
  email: 'line',
  telephoneMobile: 'line',
  isCodeConfidentielExpire: 'flag',
  isCodeConfidentielTemporaire: 'flag',
  /** The `OnboardingScreen` to show, if any. */
  ecranOnboardingAAfficher: 'text',
  /** Sales network: "AGENT", "COURTIER", "CGPI", "SALARIE" and others. */
  reseau: 'text',
  /** "DIRECTE" or "DELEGUEE". */
  statutGestion: 'text',
} as const;
export type UserInfo = Read<typeof USER_INFO>;
