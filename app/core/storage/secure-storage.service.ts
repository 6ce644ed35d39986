import { Injectable, inject } from '@angular/core';
import { DeviceService } from 'app/core/device/device.service';
import { PLATFORM } from 'app/core/platform/platform-port';

/** Stores texts in the phone's keychain or keystore. On the web site, nothing is stored and nothing found. */
@Injectable({ providedIn: 'root' })
export class SecureStorageService {
  private readonly store = inject(PLATFORM).secureStore;
  private readonly device = inject(DeviceService);

  async setItem(key: string, text: string): Promise<void> {
    if (this.device.isApp()) await this.store.set(key, text);
  }

  /** Returns null if nothing is stored or the phone can't read it. */
  async getItem(key: string): Promise<string | null> {
    return this.device.isApp() ? this.store.get(key).catch(() => null) : null;
  }

  setObject(key: string, value: unknown): Promise<void> {
    return this.setItem(key, JSON.stringify(value));
  }

  async getObject<T>(key: string): Promise<T | null> {
    const text = await this.getItem(key);
    return text ? (JSON.parse(text) as T) : null;
  }

  async removeItem(key: string): Promise<void> {
    if (this.device.isApp()) await this.store.remove(key);
  }

  async clear(): Promise<void> {
    if (this.device.isApp()) await this.store.clear();
  }
}
