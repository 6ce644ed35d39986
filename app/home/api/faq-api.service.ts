import { HttpClient } from '@angular/common/http';
import { Injectable, inject } from '@angular/core';
import { Observable, map } from 'rxjs';
import { EnvironmentService } from 'app/core/environment/environment.service';
import { Read, inForm } from 'app/core/http/in-form';

/** Identifiers are numbers in some answers, texts in others: compare them as texts. */
const CATEGORY = {
  'id!': 'value',
  /** The category 0 may have none. */
  name: 'text',
  /** Its direct sub-categories. The category 0 holds the top ones. */
  children: ['value'],
} as const;
export type FaqCategory = Read<typeof CATEGORY>;

/** A question and its answer, which has markup. */
const CONTENT = { 'title!': 'text', 'attributes!': { 'ANSWER_TEXT!': 'text' }, categories: ['value'] } as const;
export type FaqContent = Read<typeof CONTENT>;

const AUTHENTICATION = {
  'accessToken!': 'text',
  /** Seconds. */
  expires_in: 'number',
  /** Where the other calls go. */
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

/** The questions and answers, from the search service that holds them. It answers in demo mode too. */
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

  /** A page, and where the next one begins. It can hold less than was asked for; an empty one is the last. */
  getContent(access: FaqAccess, offset: number): Observable<Results<FaqContent> & { next?: number }> {
    const options = { headers: this.headers(access), params: { length: MOST_RESULTS, offset } };
    return this.http.get(`${access.knowledgeURL}/v1/contents`, options).pipe(
      map(inForm({ 'results!': ['any'], hasMore: 'flag' })),
      // A question without an answer counts, though nobody is shown it.
      map(({ results, hasMore }) => ({
        results: inForm([CONTENT])(results),
        next: hasMore && results.length ? offset + results.length : undefined,
      })),
    );
  }

  /** The questions asked most. */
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
