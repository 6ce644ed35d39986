import type { Page } from '@playwright/test';
import { CLAIM_KEY } from '../app/authentication/state/session/storage-keys.ts';
import { type ClaimsDocument, type Question, type Rubric, selected } from '../simulator/claims/document.ts';
import { answerTo } from '../simulator/claims/engine.ts';

const start = (family: string, facts = {}): ClaimsDocument => ({
  parcoursIndemnisation: { elements: [{ typeElement: 'TYPEPRODUIT', valeurElement: family }], ...facts },
  questionnaire: { complet: false, compteurAppel: 0, modePrecedent: false, rubriques: [] },
});

const active = (rubrics: Rubric[]): Rubric => rubrics.find(({ actif }) => actif)!;

/** Returns the screen that the app shows: the active section at the third level. */
export const screen = ({ questionnaire }: ClaimsDocument): Rubric => active(active(active(questionnaire.rubriques).rubriques).rubriques);

export const choose = (question: Question, libelle: string) =>
  (question.reponsesSelectionnees = [{ idReponse: question.idQuestion, libelle }]);

/**
 * Answers every question of the screen and marks the screen as complete, like the app at "Continuer". Returns the reply of the claims
 * engine.
 */
export function submit(document: ClaimsDocument, answers: Record<string, string> = {}): ClaimsDocument {
  const shown = screen(document);
  for (const question of shown.questions) {
    choose(question, answers[question.idQuestion] ?? selected(question)[0] ?? question.reponses[0]?.libelle ?? 'Non');
  }
  shown.complete = true;
  return answerTo(document);
}

/** Returns a declaration whose event is chosen. */
export const declaration = (family: string, event: string, facts = {}): ClaimsDocument =>
  submit(answerTo(start(family, facts)), { ID_EVENEMENT: event });

/** Returns a declaration with all questions answered. The summary comes next. */
export function answered(family: string, event: string, answers = {}, facts = {}): ClaimsDocument {
  let document = declaration(family, event, facts);
  while (!document.questionnaire.complet) document = submit(document, answers);
  return document;
}

/** Opens the questions of a declaration that has already been started, as after a reload. */
export async function takeUp(page: Page, family: string, event: string, document: ClaimsDocument): Promise<void> {
  const currentClaimDeclaration = {
    family,
    event,
    product: { numero: '0041729380', libelle2Contrat: 'Mon contrat', categorieFamille: { familleProduit: 'habitation' } },
    customer: { firstName: 'Camille', lastName: 'Aubertin', email: 'camille@courriel.example', phone: '0639981204', quality: 'LOCATAIRE' },
    documents: [],
  };
  await page.evaluate(
    ([key, kept]) => {
      const { sub } = JSON.parse(sessionStorage['id_token_claims_obj']) as { sub: string };
      sessionStorage[`customer/${encodeURIComponent(sub)}/${key}`] = JSON.stringify(kept);
    },
    [CLAIM_KEY, { currentClaimDeclaration, currentODMResponse: document }] as const,
  );
  await page.goto(`/sinistres/declaration-sinistre/bien/questionnaire?famille=${family}&evenement=${event}&contrat=0041729380`);
}
