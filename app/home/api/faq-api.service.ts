import { HttpClient } from '@angular/common/http';
import { Injectable, inject } from '@angular/core';
import type { Observable } from 'rxjs';
import { EnvironmentService } from 'app/core/environment/environment.service';

/** Some answers have numbers, others texts: compare them as texts. */
type Id = string | number;

export interface FaqCategory {
  id: Id;
  name: string;
  /** Its direct sub-categories. The category 0 holds the top ones. */
  children?: Id[];
}

/** A question and its answer. */
export interface FaqContent {
  title: string;
  /** The answer has markup. */
  attributes: { ANSWER_TEXT: string };
  categories?: Id[];
}

interface FaqAuthentication {
  accessToken: string;
  /** Seconds. */
  expires_in: number;
  /** Where the other calls go. */
  apis: { knowledge: string };
}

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
    return this.http.post<FaqAuthentication>(`${inbentaUrl}/auth`, { domain_key: inbentaDomainKey }, { headers });
  }

  categories(access: FaqAccess): Observable<Results<FaqCategory>> {
    return this.http.get<Results<FaqCategory>>(`${access.knowledgeURL}/v1/categories`, {
      headers: this.headers(access),
      params: { maxDepth: -1 },
    });
  }

  getContent(access: FaqAccess, offset: number): Observable<Results<FaqContent> & { hasMore: boolean }> {
    return this.http.get<Results<FaqContent> & { hasMore: boolean }>(`${access.knowledgeURL}/v1/contents`, {
      headers: this.headers(access),
      params: { length: MOST_RESULTS, offset },
    });
  }

  /** The questions asked most. */
  getTop5(access: FaqAccess): Observable<Results<FaqContent>> {
    const headers = this.headers({ ...access, isLogged: true });
    return this.http.get<Results<FaqContent>>(`${access.knowledgeURL}/v1/contents/push`, { headers });
  }

  search(access: FaqAccess, query: string): Observable<Results<FaqContent>> {
    const body = { query, length: MOST_RESULTS, categoryId: 0, splitQuery: false };
    return this.http.post<Results<FaqContent>>(`${access.knowledgeURL}/v1/search`, body, { headers: this.headers(access) });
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
