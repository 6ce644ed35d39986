import type { ClaimsPathPayload } from '../api/claims-path-records';
import { RICH_LINK_ATTRIBUTES, insertBeforeLastOccurrence } from './claims-helper';
import { getRichGenericElementList, hasClaimsEndExitStepElement, hasClaimsGenericExitStepElement } from './claims-path';
import { splitParts } from './joined-texts';

/** What a declaration ends with beside the page's own words: a picture, a text and a link, both with markup. */
export interface OutcomeCard {
  icon: string;
  description: string;
  alert: string;
}

/** The engine's words for an end of its own. */
export interface GenericExit {
  /** It comes after the declaration, not in place of it. */
  isDeclared: boolean;
  hasContact: boolean;
  hasButton: boolean;
  messages: string[];
}

const valueOf = ({ parcoursIndemnisation }: ClaimsPathPayload, name: string): string | undefined =>
  parcoursIndemnisation.elements.find(({ typeElement }) => typeElement === name)?.valeurElement;

const withOwnWindow = (text: string): string =>
  text.includes('href') ? insertBeforeLastOccurrence(text, 'href', RICH_LINK_ATTRIBUTES) : text;

export const outcomeCards = (payload: ClaimsPathPayload): OutcomeCard[] =>
  getRichGenericElementList(payload)
    .filter(({ valeurElement }) => valeurElement)
    .map(({ valeurElement }) => {
      const [icon, description = '', alert = ''] = splitParts(valeurElement.replace('\u00a0', ' '));
      return { icon, description, alert: withOwnWindow(alert) };
    });

/** What the engine has to add once the claim is declared, line by line. */
export const rocketMessage = (payload: ClaimsPathPayload): string => splitParts(valueOf(payload, 'COMPOSANT_FUSEE')).join('\n');

export function genericExit(payload: ClaimsPathPayload): GenericExit | undefined {
  const { elements } = payload.parcoursIndemnisation;
  if (!hasClaimsGenericExitStepElement(elements)) return undefined;
  const [action, ...messages] = splitParts(valueOf(payload, 'PARAMS_SORTIE_GENERIQUE'));
  return {
    isDeclared: hasClaimsEndExitStepElement(elements),
    hasContact: action === 'CONTACT',
    hasButton: !!action,
    messages,
  };
}
