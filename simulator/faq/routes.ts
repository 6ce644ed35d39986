import { randomUUID } from 'node:crypto';
import { BACK_ENDS_PORT, environment } from '../addresses.ts';
import { Refusal } from '../http/answer.ts';
import type { Call, Routes } from '../http/router.ts';
import { CATEGORIES, CONNECTION_CATEGORIES, QUESTIONS } from './questions.ts';

const SECONDS = 3600;
const PAGE = 20;
const LOGGED_CUSTOMER = '4';

/** Expiry time of each token. */
const tokens = new Map<string, number>();

const contents = QUESTIONS.map(([category, title, answer], index) => ({
  id: index + 1,
  title,
  attributes: { ANSWER_TEXT: answer },
  categories: [category],
}));

/**
 * Returns all questions for a logged-in customer, and only those about the login for a visitor. Refuses a request without a valid token.
 */
function questionsFor({ request: { headers } }: Call) {
  if ((tokens.get(headers.authorization?.replace('Bearer ', '') ?? '') ?? 0) < Date.now()) {
    throw new Refusal(401, { message: 'A valid token is missing' });
  }
  if (headers['x-inbenta-user-type'] === LOGGED_CUSTOMER) return contents;
  return contents.filter(({ categories }) => CONNECTION_CATEGORIES.includes(categories[0]));
}

const simplified = (text: string): string => text.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase();

/** The search ignores these endings, so that "déménagement" also finds "déménage". */
const ENDING = /(?<=\w{4})(ement|age|er|ee)?s?$/;

const routes: Routes = {
  'POST /faq/v1/auth': ({ request, body }) => {
    const isKnown =
      request.headers['x-inbenta-key'] === environment.inbentaKey && JSON.parse(body).domain_key === environment.inbentaDomainKey;
    if (!isKnown) return { status: 401, body: { message: 'The keys are wrong' } };
    const accessToken = randomUUID();
    tokens.set(accessToken, Date.now() + SECONDS * 1000);
    return { body: { accessToken, expires_in: SECONDS, apis: { knowledge: `http://localhost:${BACK_ENDS_PORT}/faq/knowledge` } } };
  },
  'GET /faq/knowledge/v1/categories': (call) => {
    questionsFor(call);
    return { body: { results: CATEGORIES } };
  },
  // Returns 20 questions at most, even if more are requested.
  'GET /faq/knowledge/v1/contents': (call) => {
    const offset = Number(call.query.get('offset') ?? 0);
    const all = questionsFor(call);
    return { body: { results: all.slice(offset, offset + PAGE), hasMore: offset + PAGE < all.length } };
  },
  'GET /faq/knowledge/v1/contents/push': (call) => {
    const all = questionsFor(call);
    return { body: { results: [9, 15, 19, 22, 28].flatMap((index) => all[index] ?? []) } };
  },
  'POST /faq/knowledge/v1/search': (call) => {
    const words = simplified((JSON.parse(call.body) as { query: string }).query)
      .split(/\W+/)
      .filter((word) => word.length > 2);
    const stems = words.map((word) => word.replace(ENDING, ''));
    const found = questionsFor(call).map((question) => {
      const text = simplified(question.title + question.attributes.ANSWER_TEXT);
      const isFound = (word: string) => text.includes(word);
      // Long words count more than short ones such as "mon", which most questions contain.
      return { question, score: stems.filter(isFound).join('').length + words.filter(isFound).length };
    });
    const results = found.filter(({ score }) => score > 0).sort((one, other) => other.score - one.score);
    return { body: { results: results.map(({ question }) => question) } };
  },
};

export default routes;
