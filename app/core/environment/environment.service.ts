import { Injectable, inject, signal } from '@angular/core';
import { firstValueFrom } from 'rxjs';
import { CURRENT_ENVIRONMENT_STORAGE_KEY } from 'app/core/app-constants';
import { DeviceService } from 'app/core/device/device.service';
import { BareHttp } from 'app/core/http/bare-http';
import { StorageService } from 'app/core/storage/storage.service';
import type { Environment } from './environment';

/**
 * The only environments that a link or the device's storage may choose: an environment's file decides which hosts receive passwords and
 * tokens.
 */
const NAMES = ['prod', 'pprod', 'rec', 'int'];

/** Loads the environment, which holds the back ends' addresses, and keeps it while the app runs. */
@Injectable({ providedIn: 'root' })
export class EnvironmentService {
  environmentFilePath = 'assets/environments/environment.json';

  private readonly http = inject(BareHttp);
  private readonly storage = inject(StorageService);
  private readonly device = inject(DeviceService);
  private readonly current = signal<Environment | undefined>(undefined);

  /** The current environment, available once the app has started. A link may replace it, so read it again for each request. */
  get environment(): Environment {
    return this.current()!;
  }

  isKnown(name: string): boolean {
    return NAMES.includes(name);
  }

  /** Loads the named environment, else the one that the app used last, else the default one. A failure changes nothing. */
  async loadEnvironmentFromAssets(name?: string): Promise<void> {
    const chosen = name ?? (await this.storedName());
    if (name !== undefined && !this.isKnown(name)) throw new Error(`No environment is named "${name}"`);
    const path = chosen ? `assets/environments/environment.${chosen}.json` : this.environmentFilePath;
    const environment = await firstValueFrom(this.http.get<Environment>(path));
    const envInfoLabel = await this.getAppEnvironmentName(environment);
    if (this.device.isApp()) await this.storage.setItem(CURRENT_ENVIRONMENT_STORAGE_KEY, environment.env);
    this.environmentFilePath = path;
    this.current.set({ ...environment, envInfoLabel });
  }

  async getAppEnvironmentName({ env } = this.environment): Promise<string> {
    const { version, build } = await this.device.getAppInfo();
    return `${version} build: ${build} (ENV: ${env})`;
  }

  /** Returns the name of the stored environment. Ignores one that can't be read or is unknown, so that the app starts all the same. */
  private async storedName(): Promise<string | undefined> {
    const stored = await this.storage.getItem(CURRENT_ENVIRONMENT_STORAGE_KEY).catch((error: unknown) => {
      console.error('[environment.service] The stored environment cannot be read', error);
      return null;
    });
    if (stored && !NAMES.includes(stored)) console.error(`[environment.service] No environment is named "${stored}"`);
    return NAMES.find((known) => known === stored);
  }
}
