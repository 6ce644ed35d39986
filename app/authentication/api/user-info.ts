/** What the insurer knows of a login: contact details, password flags, management. */
export interface UserInfo {
  prenom: string | null;
  /** Company name of a company. */
  nom: string;
  email: string | null;
  telephoneMobile: string | null;
  isCodeConfidentielExpire: boolean;
  isCodeConfidentielTemporaire: boolean;
  /** One of `OnboardingScreen`, or nothing to show. */
  ecranOnboardingAAfficher?: string;
  /** Distribution network: "AGENT", "COURTIER", "CGPI", "SALARIE" and others. */
  reseau: string;
  /** "DIRECTE" or "DELEGUEE". */
  statutGestion: string;
}
