/*
 * Keeps a start time and a page count in storage for each of two periods, and derives the duration
 * from the start time at each count. The session's count is synchronous; the one for the time
 * logged in uses asynchronous storage, so its steps and its reset go through a queue.
 */
import { Injectable, inject } from '@angular/core';
import {
  LOGGED_START_TIME_STORAGE_KEY,
  LOGGED_VISITED_PAGES_STORAGE_KEY,
  SESSION_START_TIME_STORAGE_KEY,
  SESSION_VISITED_PAGES_STORAGE_KEY,
} from 'app/core/app-constants';
import { SessionStorageService } from 'app/core/storage/session-storage.service';
import { StorageService } from 'app/core/storage/storage.service';

/** Measures the duration and the number of pages of a visit: for the browser's session, and for the time logged in. */
@Injectable({ providedIn: 'root' })
export class VisitService {
  private readonly session = inject(SessionStorageService).sessionStorage;
  private readonly storage = inject(StorageService);
  /** Each count needs the value that the previous one has stored, so they run one after the other. */
  private lastTurn: Promise<unknown> = Promise.resolve();

  /**
   * The first call finds nothing stored and returns a duration of 0 and 1 page. With a start at
   * 100, 4 stored pages and the time now 160, it returns "60" and "5".
   */
  countSessionPage() {
    const now = seconds();
    const start = Number(this.session.getItem(SESSION_START_TIME_STORAGE_KEY) ?? now);
    const pages = Number(this.session.getItem(SESSION_VISITED_PAGES_STORAGE_KEY)) + 1;
    this.session.setItem(SESSION_START_TIME_STORAGE_KEY, String(start));
    this.session.setItem(SESSION_VISITED_PAGES_STORAGE_KEY, String(pages));
    return { session_duration: String(now - start), session_pageviews: String(pages) };
  }

  countLoggedPage() {
    return this.inTurn(async () => {
      const now = seconds();
      // A missing start, or a stored 0, begins the period now.
      const start = (await this.storage.getObject<number>(LOGGED_START_TIME_STORAGE_KEY)) || now;
      const pages = ((await this.storage.getObject<number>(LOGGED_VISITED_PAGES_STORAGE_KEY)) ?? 0) + 1;
      await this.storage.setObject(LOGGED_START_TIME_STORAGE_KEY, start);
      await this.storage.setObject(LOGGED_VISITED_PAGES_STORAGE_KEY, pages);
      return { loggued_duration: String(now - start), loggued_pageviews: String(pages) };
    });
  }

  /**
   * Takes its turn in the queue, so a count that is still running can't write its old values back
   * after the reset.
   */
  endLoggedPeriod(): Promise<void> {
    return this.inTurn(async () => {
      await this.storage.removeItem(LOGGED_START_TIME_STORAGE_KEY);
      await this.storage.setObject(LOGGED_VISITED_PAGES_STORAGE_KEY, 0);
    });
  }

  /**
   * If a step fails, its caller gets the error, but `lastTurn` swallows it; otherwise one failure
   * would block all later steps.
   */
  private inTurn<T>(step: () => Promise<T>): Promise<T> {
    const turn = this.lastTurn.then(step);
    this.lastTurn = turn.catch(() => undefined);
    return turn;
  }
}

/**
 * Whole seconds, rounded down: 1999 ms gives 1.
 */
const seconds = () => Math.floor(Date.now() / 1000);
