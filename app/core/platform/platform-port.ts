import { InjectionToken } from '@angular/core';
import { phoneStandIn } from 'app/core/environment/build-environment';
import { browser } from './browser';
import { later } from './later';

/** What the app needs from the phone, with one small interface for each plugin. The rest of the app uses plugins only through this port. */
export interface PlatformPort {
  preferences: {
    get(key: string): Promise<string | null>;
    set(key: string, value: string): Promise<void>;
    remove(key: string): Promise<void>;
    keys(): Promise<string[]>;
    clear(): Promise<void>;
    /** Takes over the values that an earlier version of the app has stored. */
    migrate(): Promise<void>;
  };
  /** The phone's keychain or keystore. Reading an unknown key fails. */
  secureStore: {
    get(key: string): Promise<string>;
    set(key: string, value: string): Promise<void>;
    remove(key: string): Promise<void>;
    clear(): Promise<void>;
  };
  network: {
    status(): Promise<NetworkStatus>;
    onChange(listener: (status: NetworkStatus) => void): void;
  };
  app: {
    info(): Promise<{ id: string; version: string; build: string }>;
    /** Passes each link that opens the app to the listener, including the one that has started the app. */
    onUrlOpen(listener: (url: string) => void): void;
    /** Moves the app to the background. Only needed on phones with a back button. */
    minimize(): Promise<void>;
  };
  device: {
    info(): Promise<DeviceInfo>;
  };
  splashScreen: { hide(): Promise<void> };
  statusBar: {
    setBackgroundColor(options: { color: string }): Promise<void>;
    setStyle(options: { style: StatusBarStyle }): Promise<void>;
  };
  /** Brightness from 0 to 1. Fails if the device doesn't allow changing it. */
  screen: { brightness(): Promise<number>; setBrightness(brightness: number): Promise<void> };
  files: {
    /** Writes a file to the app's cache and returns its URL. Without an encoding, `data` is Base64. */
    write(name: string, data: string, encoding?: 'utf8'): Promise<string>;
    /** Opens a file with the phone's viewer. */
    open(address: string, contentType: string): Promise<void>;
    /** Shares a file with another app that the customer chooses. */
    share(address: string): Promise<void>;
    /** Deletes the files that were written, and those downloaded from partners' sites. */
    clear(): Promise<void>;
  };
  /** On a phone, the phone itself sends the request, without the restrictions of a web view. On the web site, the browser sends it. */
  http: { post(request: { url: string; headers: Record<string, string>; data: unknown }): Promise<NativeAnswer> };
  mail: {
    /** Whether the phone has an e-mail account to send from. */
    hasAccount(): Promise<boolean>;
    /** Opens an e-mail for the customer to complete and send. */
    compose(letter: { to: string; subject: string; body: string }): Promise<void>;
  };
  inAppBrowser: {
    openHidden(address: string, options?: { cleared?: boolean }): Promise<HiddenPage>;
    /** Posts a form and shows the site that answers. */
    post(address: string, fields: Record<string, string>): Promise<void>;
  };
  biometrics: {
    /** Fails if the phone has no biometrics or none are set up. */
    check(): Promise<void>;
    verify(texts: BiometricTexts): Promise<'success' | 'cancel' | 'error'>;
  };
  notifications: {
    /** Whether the device lets the app show notifications. */
    areAllowed(): Promise<boolean>;
  };
  /** Opens the phone's settings for this app, where the customer grants its permissions. */
  appSettings: { open(): Promise<void> };
  marketingCloud: MarketingCloud;
}

/** The platform that sends the push notifications. */
export interface MarketingCloud {
  setContactKey(options: { key: string }): Promise<unknown>;
  enablePush(): Promise<unknown>;
  disablePush(): Promise<unknown>;
  isPushEnabled(): Promise<{ enabled: boolean }>;
  setAttribute(options: { key: string; value: string }): Promise<unknown>;
  track(options: { event: string }): Promise<unknown>;
  addListener(event: 'notificationOpened', listener: (notification: OpenedNotification) => void): Promise<unknown>;
  removeAllListeners(): Promise<void>;
}

export interface OpenedNotification {
  values?: { url?: string };
}

/** Answer with any HTTP status: an error status isn't a failure. */
export interface NativeAnswer {
  status: number;
  /** The content of JSON, or any other text as it is. */
  data: unknown;
  headers?: Record<string, string>;
}

/** A browser page that the customer doesn't see. */
export interface HiddenPage {
  /** Passes the URL of each page that begins to load to the listener. */
  onLoad(listener: (address: string) => void): void;
  run(script: string): Promise<void>;
  close(): Promise<void>;
}

export interface NetworkStatus {
  connected: boolean;
}

export interface DeviceInfo {
  manufacturer: string;
  model: string;
  operatingSystem: string;
  osVersion: string;
}

export type StatusBarStyle = 'DARK' | 'LIGHT' | 'DEFAULT';

export interface BiometricTexts {
  title: string;
  subtitle: string;
  description: string;
  cancel: string;
}

declare global {
  interface Window {
    /** Set by the phone app's native shell before the app starts. */
    Capacitor?: { isNativePlatform?(): boolean };
  }
}

let phone: PlatformPort | undefined = phoneStandIn;

/** Loads the phone's side in the phone app. Must end before the app starts. The web site never loads it. */
export async function loadPhone(): Promise<void> {
  if (window.Capacitor?.isNativePlatform?.()) phone ??= (await later(() => import('./phone'))()).phone;
}

export const PLATFORM = new InjectionToken<PlatformPort>('The phone, or the browser in its place', {
  providedIn: 'root',
  factory: () => phone ?? browser,
});
