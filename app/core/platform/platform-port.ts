import { InjectionToken } from '@angular/core';
import { phoneStandIn } from 'app/core/environment/build-environment';
import { browser } from './browser';
import { later } from './later';

/** What the system asks of the phone, one small interface for each plugin. Nothing else in the app knows a plugin. */
export interface PlatformPort {
  preferences: {
    get(key: string): Promise<string | null>;
    set(key: string, value: string): Promise<void>;
    remove(key: string): Promise<void>;
    keys(): Promise<string[]>;
    clear(): Promise<void>;
    /** Carries the values of the app's earlier storage over. */
    migrate(): Promise<void>;
  };
  /** The phone's keychain or keystore; reading an absent key fails. */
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
    /** Tells each link that opens the app, the one that started it included. */
    onUrlOpen(listener: (url: string) => void): void;
    /** Puts the app into the background. Phones without a back button have no need of it. */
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
  /** From 0 to 1; fails where the device doesn't let it be changed. */
  screen: { brightness(): Promise<number>; setBrightness(brightness: number): Promise<void> };
  files: {
    /** Writes into the app's cache and gives the file's address. Without an encoding, the data are Base64. */
    write(name: string, data: string, encoding?: 'utf8'): Promise<string>;
    /** Opens a file with the phone's viewer. */
    open(address: string, contentType: string): Promise<void>;
    /** Hands a file to another app that the customer chooses. */
    share(address: string): Promise<void>;
    /** Removes all that was written. */
    clear(): Promise<void>;
  };
  /** Requests sent by the phone itself, past the web view's rules; on the web site the browser sends them. */
  http: { post(request: { url: string; headers: Record<string, string>; data: unknown }): Promise<NativeAnswer> };
  mail: {
    /** Whether the phone has an account to send from. */
    hasAccount(): Promise<boolean>;
    /** Opens a letter for the customer to finish and send. */
    compose(letter: { to: string; subject: string; body: string }): Promise<void>;
  };
  inAppBrowser: {
    openHidden(address: string, options?: { cleared?: boolean }): Promise<HiddenPage>;
    /** Shows the site that a form leads to. */
    post(address: string, fields: Record<string, string>): Promise<void>;
  };
  biometrics: {
    /** Fails when the phone has no biometrics or nobody has enrolled. */
    check(): Promise<void>;
    verify(texts: BiometricTexts): Promise<'success' | 'cancel' | 'error'>;
  };
  notifications: {
    /** Whether the device lets the app show any. */
    areAllowed(): Promise<boolean>;
  };
  /** Opens the phone's own settings of the app, where the customer grants what it may do. */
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

/** The answer for every HTTP status, refusals included. */
export interface NativeAnswer {
  status: number;
  data: unknown;
  headers?: Record<string, string>;
}

/** A browser page that the customer doesn't see. */
export interface HiddenPage {
  /** Tells the address of every page that begins to load. */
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
    /** Put there by the phone's shell, before the app starts. */
    Capacitor?: { isNativePlatform?(): boolean };
  }
}

export const PLATFORM = new InjectionToken<PlatformPort>('The phone, or the browser in its place', {
  providedIn: 'root',
  factory: () => phoneStandIn ?? (window.Capacitor?.isNativePlatform?.() ? onPhone : browser),
});

type Operations = Record<string, (...given: unknown[]) => unknown>;

/** The phone's side stays out of the web site: it loads with the first thing that is asked of it. */
const onPhone = new Proxy({} as PlatformPort, {
  get: (_, plugin: string) =>
    new Proxy({} as Operations, {
      get:
        (_, operation: string) =>
        async (...given: unknown[]) => {
          const { phone } = await later(() => import('./phone'))();
          return (phone as unknown as Record<string, Operations>)[plugin][operation](...given);
        },
    }),
});
