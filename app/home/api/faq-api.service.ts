import { HttpClient } from '@angular/common/http';
import { Injectable, inject } from '@angular/core';
import { Observable, map } from 'rxjs';
import { EnvironmentService } from 'app/core/environment/environment.service';
import { Read, inForm } from 'app/core/http/in-form';

/** Identifiers are numbers in some answers and texts in others, so they must be compared as texts. */
const CATEGORY = {
  'id!': 'value',
  /** The category 0 may have no name. */
  name: 'text',
  /** Identifiers of the direct subcategories. Those of the category 0 are the top-level categories. */
  children: ['value'],
} as const;
export type FaqCategory = Read<typeof CATEGORY>;

/** A question and its answer, which contains HTML. */
const CONTENT = { 'title!': 'text', 'attributes!': { 'ANSWER_TEXT!': 'text' }, categories: ['value'] } as const;
export type FaqContent = Read<typeof CONTENT>;

const AUTHENTICATION = {
  'accessToken!': 'text',
  /** Lifetime of the token in seconds. */
  expires_in: 'number',
  /** Base URL of the other requests. */
  'apis!': { 'knowledge!': 'text' },
} as const;
type FaqAuthentication = Read<typeof AUTHENTICATION>;

const CATEGORIES = { 'results!': [CATEGORY] } as const;
const CONTENTS = { 'results!': [CONTENT] } as const;

export interface FaqAccess {
  accessToken: string;
  knowledgeURL: string;
  isLogged: boolean;
}

interface Results<T> {
  results: T[];
}

const UserType = { ESPACE_CLIENT: '4', CONNEXION_EC: '9' };
const SERVICE_ENVIRONMENTS: Record<string, string> = {
  int: 'development',
  rec: 'preproduction',
  pprod: 'preproduction',
  prod: 'production',
};
const MOST_RESULTS = 100;

/** Requests to the search service that holds the questions and answers. Demo mode uses the real service, too. */
@Injectable({ providedIn: 'root' })
export class FaqApiService {
  private readonly environment = inject(EnvironmentService);
  private readonly http = inject(HttpClient);

  authentication(): Observable<FaqAuthentication> {
    const { inbentaUrl, inbentaKey, inbentaDomainKey } = this.environment.environment;
    const headers = { 'x-inbenta-key': inbentaKey };
    return this.http.post(`${inbentaUrl}/auth`, { domain_key: inbentaDomainKey }, { headers }).pipe(map(inForm(AUTHENTICATION)));
  }

  categories(access: FaqAccess): Observable<Results<FaqCategory>> {
    const options = { headers: this.headers(access), params: { maxDepth: -1 } };
    return this.http.get(`${access.knowledgeURL}/v1/categories`, options).pipe(map(inForm(CATEGORIES)));
  }

  /**
   * Returns a page of questions, and the offset of the next page if there is one. A page may be shorter than requested; an empty one is the
   * last.
   */
  getContent(access: FaqAccess, offset: number): Observable<Results<FaqContent> & { next?: number }> {
    const options = { headers: this.headers(access), params: { length: MOST_RESULTS, offset } };
    return this.http.get(`${access.knowledgeURL}/v1/contents`, options).pipe(
      map(inForm({ 'results!': ['any'], hasMore: 'flag' })),
      // Questions without an answer are left out, but count for the offset.
      map(({ results, hasMore }) => ({
        results: inForm([CONTENT])(results),
        next: hasMore && results.length ? offset + results.length : undefined,
      })),
    );
  }

  /** Returns the questions that are asked most often. */
  getTop5(access: FaqAccess): Observable<Results<FaqContent>> {
    const headers = this.headers({ ...access, isLogged: true });
    return this.http.get(`${access.knowledgeURL}/v1/contents/push`, { headers }).pipe(map(inForm(CONTENTS)));
  }

  search(access: FaqAccess, query: string): Observable<Results<FaqContent>> {
    const body = { query, length: MOST_RESULTS, categoryId: 0, splitQuery: false };
    return this.http.post(`${access.knowledgeURL}/v1/search`, body, { headers: this.headers(access) }).pipe(map(inForm(CONTENTS)));
  }

  private headers({ accessToken, isLogged }: FaqAccess): Record<string, string> {
    const { env, inbentaKey } = this.environment.environment;
    return {
      'x-inbenta-key': inbentaKey,
      'x-inbenta-env': SERVICE_ENVIRONMENTS[env] ?? '',
      Authorization: `Bearer ${accessToken}`,
      'x-inbenta-user-type': isLogged ? UserType.ESPACE_CLIENT : UserType.CONNEXION_EC,
    };
  }
}
