import type { ClaimsPathPayload } from '../api/claims-path-records';
import { RICH_LINK_ATTRIBUTES, insertBeforeLastOccurrence } from './claims-helper';
import { getRichGenericElementList, hasClaimsEndExitStepElement, hasClaimsGenericExitStepElement } from './claims-path';
import { splitParts } from './joined-texts';

/**
 * Card that the claims engine adds to the last page of a declaration: an icon, a text and a link. The text and the link may contain HTML.
 */
export interface OutcomeCard {
  icon: string;
  description: string;
  alert: string;
}

/** The engine's own texts for the last page, and which buttons it has. */
export interface GenericExit {
  /** Whether the claim has been declared. If not, the page replaces the rest of the declaration. */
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

/** Returns the engine's message for the confirmation page, line by line. */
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
