import type { ClaimsPathPayload } from 'app/claims/api/claims-path-records';
import { hasClaimsNowExitStepElement, hasNoDeclarationElement, isBDGAutoLight } from 'app/claims/rules/claims-path';
import * as Navigation from 'app/claims/state/claims-navigation.actions';

/** What the URL says about a declaration. */
export interface DeclarationAddress {
  familyType: string;
  eventCode: string;
  contractNumber: string;
}

/**
 * Returns the actions that open another page in place of the questions, if the claims engine's reply asks for one. If there are several,
 * only the last page opens.
 */
export function exitsOf(reply: ClaimsPathPayload, { familyType, eventCode, contractNumber }: DeclarationAddress): object[] {
  const { elements } = reply.parcoursIndemnisation;
  return [
    isBDGAutoLight(elements, eventCode) && new Navigation.NavigateToClaimsAutoGreenCardPage(familyType, eventCode, contractNumber),
    hasNoDeclarationElement(elements) && new Navigation.NavigateToClaimExitDeclarationPage(),
    hasClaimsNowExitStepElement(elements) && new Navigation.NavigateToClaimGenericExitDeclarationPage(),
  ].filter((exit) => exit !== false);
}

/** Returns the URL on which a partner or expert continues a declaration whose questions are all answered. */
export function partnerOf({ parcoursIndemnisation, questionnaire }: ClaimsPathPayload): string | undefined {
  if (!questionnaire.complet) return undefined;
  const { elements, urlPartenaire = '' } = parcoursIndemnisation;
  const named = elements.filter(({ typeElement }) => typeElement === 'urlPartenaire').map(({ valeurElement }) => valeurElement);
  // Other URLs, such as `javascript:`, could run a script in the app.
  return [...named, urlPartenaire].find((address) => /^https?:\/\//i.test(address));
}

export type SurveyView = 'form' | 'recap' | 'unavailable';

export function viewOf({ questionnaire: { complet, rubriques } }: ClaimsPathPayload, hasQuestions: boolean): SurveyView {
  if (complet) return rubriques.length < 2 ? 'unavailable' : 'recap';
  return hasQuestions ? 'form' : 'unavailable';
}
