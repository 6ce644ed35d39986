import { Injectable, inject } from '@angular/core';
import { PLATFORM } from 'app/core/platform/platform-port';

/** Stores texts that are kept after a restart: in the phone's preferences, or on the web site in the browser's storage. */
@Injectable({ providedIn: 'root' })
export class StorageService {
  private readonly preferences = inject(PLATFORM).preferences;

  /** Takes over the values that an earlier version of the app has stored. */
  migrate(): Promise<void> {
    return this.preferences.migrate();
  }

  setItem(key: string, text: string): Promise<void> {
    return this.preferences.set(key, text);
  }

  getItem(key: string): Promise<string | null> {
    return this.preferences.get(key);
  }

  setObject(key: string, value: unknown): Promise<void> {
    return this.setItem(key, JSON.stringify(value));
  }

  async getObject<T>(key: string): Promise<T | null> {
    const text = await this.getItem(key);
    return text ? (JSON.parse(text) as T) : null;
  }

  removeItem(key: string): Promise<void> {
    return this.preferences.remove(key);
  }

  keys(): Promise<string[]> {
    return this.preferences.keys();
  }

  clear(): Promise<void> {
    return this.preferences.clear();
  }
}
