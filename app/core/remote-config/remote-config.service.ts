import { Injectable, inject } from '@angular/core';
import { BehaviorSubject, Observable, defer, firstValueFrom } from 'rxjs';
import { DeviceService } from 'app/core/device/device.service';
import { EnvironmentService } from 'app/core/environment/environment.service';
import { BareHttp } from 'app/core/http/bare-http';
import { StorageService } from 'app/core/storage/storage.service';
import { TelemetryService } from 'app/core/telemetry/telemetry.service';

export interface MaintenanceStatus {
  message: string;
  activated: boolean;
  /** Shows the alarm partner among the services. */
  verisure: boolean;
}

/** The values of the remote configuration, all of them texts. */
interface RemoteValues {
  /** JSON with the members of `MaintenanceStatus`, in which the flags are the texts "true" or "false". */
  maintenance?: string;
  /** Environments in which an activated maintenance applies to the phone app, separated by commas. */
  maintenance_mobile?: string;
  maintenance_desktop?: string;
  minimumVersion?: string;
}

interface KeptValues {
  fetchedAt: number;
  values: RemoteValues;
}

const KEPT_VALUES_STORAGE_KEY = 'ORVANTIS_REMOTE_CONFIG';
/** Values younger than this are not loaded again. */
const APP_FETCH_INTERVAL_MS = 3_600_000;
const WEB_FETCH_INTERVAL_MS = 3_600;

/** Values that can be changed for the web site and all installed apps without a new release. */
@Injectable({ providedIn: 'root' })
export class RemoteConfigService {
  readonly remoteConfigValues = new BehaviorSubject<MaintenanceStatus>({ message: '', activated: false, verisure: false });

  private readonly device = inject(DeviceService);
  private readonly environment = inject(EnvironmentService);
  private readonly http = inject(BareHttp);
  private readonly storage = inject(StorageService);
  private readonly telemetry = inject(TelemetryService);

  /** Loads and publishes the values when it is subscribed to. After a failure, the published ones stay. */
  initRemoteConfig(): Observable<void> {
    return defer(async () => {
      const interval = this.device.isApp() ? APP_FETCH_INTERVAL_MS : WEB_FETCH_INTERVAL_MS;
      const kept = await this.readKept();
      const age = kept ? Date.now() - kept.fetchedAt : interval;
      if (kept && age >= 0 && age < interval) return this.publish(kept.values);
      const values = await firstValueFrom(this.http.get<RemoteValues | null>(this.environment.environment.remoteConfigUrl));
      if (!values) throw new Error('The remote configuration is empty');
      let fetchedAt = 0;
      try {
        this.publish(values);
        fetchedAt = Date.now();
      } finally {
        // Stores the values even if they could not be published, as the minimum version is still needed. They then get no date, so that the
        // next start loads them again.
        await this.storage.setObject(KEPT_VALUES_STORAGE_KEY, { fetchedAt, values } satisfies KeptValues);
      }
    });
  }

  private publish({ maintenance = '', maintenance_mobile = '', maintenance_desktop = '' }: RemoteValues): void {
    const environments = this.device.isApp() ? maintenance_mobile : maintenance_desktop;
    const { message, activated, verisure } = JSON.parse(maintenance) as Record<keyof MaintenanceStatus, string>;
    this.remoteConfigValues.next({
      message,
      activated: activated === 'true' && environments.split(',').includes(this.environment.environment.env),
      verisure: verisure === 'true',
    });
  }

  /**
   * Whether the installed app is older than the oldest accepted version. False if this can't be determined, so that the customer can log
   * in.
   */
  async isAppOutdated(): Promise<boolean> {
    if (!this.device.isApp()) return false;
    try {
      const { version } = await this.device.getAppInfo();
      const kept = await this.readKept();
      return version.localeCompare(kept?.values.minimumVersion ?? '', undefined, { numeric: true }) < 0;
    } catch (error) {
      this.telemetry.trackError('remote-config.service', '1', 'Error when comparing the app with the minimum version', error);
      return false;
    }
  }

  /** Returns null if the stored values can't be read; new ones then replace them. */
  private readKept(): Promise<KeptValues | null> {
    return this.storage.getObject<KeptValues>(KEPT_VALUES_STORAGE_KEY).catch(() => null);
  }
}
