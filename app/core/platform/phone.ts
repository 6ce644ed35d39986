import { BiometricAuth, BiometryError, BiometryErrorType } from '@aparajita/capacitor-biometric-auth';
import { KeychainAccess, SecureStorage } from '@aparajita/capacitor-secure-storage';
import { FileOpener } from '@capacitor-community/file-opener';
import { ScreenBrightness } from '@capacitor-community/screen-brightness';
import { App } from '@capacitor/app';
import { CapacitorHttp, type PluginListenerHandle, registerPlugin } from '@capacitor/core';
import { Device } from '@capacitor/device';
import { Directory, Encoding, Filesystem } from '@capacitor/filesystem';
import { LocalNotifications } from '@capacitor/local-notifications';
import { Network } from '@capacitor/network';
import { Preferences } from '@capacitor/preferences';
import { Share } from '@capacitor/share';
import { SplashScreen } from '@capacitor/splash-screen';
import { StatusBar, Style } from '@capacitor/status-bar';
import { InAppBrowser } from '@capgo/inappbrowser';
import { EmailComposer } from 'capacitor-email-composer';
import { AndroidSettings, IOSSettings, NativeSettings } from 'capacitor-native-settings';
import { ReplaySubject } from 'rxjs';
import { buildEnvironment } from '../environment/build-environment';
import type { MarketingCloud, PlatformPort } from './platform-port';

/** Folder for the customer's documents, in the app's cache. */
const DOCUMENTS = 'documents';
/**
 * Folders of files that the customer has opened: documents, and downloads from partners' sites. Android keeps the downloads in the cache,
 * an iPhone among the temporary files.
 */
const OPENED = [DOCUMENTS, 'inappbrowser-downloads', 'InAppBrowserDownloads'];

/** Listener that counts page changes in the in-app browser as activity. Added only once, as the plugin keeps every listener. */
let following: Promise<PluginListenerHandle> | undefined;

/** The phone app's side of the platform, based on the phone's plugins. */
export const phone: PlatformPort = {
  preferences: {
    get: async (key) => (await Preferences.get({ key })).value,
    set: (key, value) => Preferences.set({ key, value }),
    remove: (key) => Preferences.remove({ key }),
    keys: async () => (await Preferences.keys()).keys,
    clear: () => Preferences.clear(),
    migrate: async () => void (await Preferences.migrate()),
  },
  secureStore: {
    async get(key) {
      const value = await SecureStorage.get(key);
      if (typeof value !== 'string') throw new Error(`Nothing is kept under ${key}`);
      return value;
    },
    set: (key, value) => SecureStorage.set(key, value, false, false, KeychainAccess.whenUnlockedThisDeviceOnly),
    remove: async (key) => void (await SecureStorage.remove(key)),
    clear: () => SecureStorage.clear(),
  },
  network: {
    status: () => Network.getStatus(),
    onChange: async (listener) => void (await Network.addListener('networkStatusChange', listener)),
  },
  app: {
    info: () => App.getInfo(),
    onUrlOpen: async (listener) => void (await App.addListener('appUrlOpen', ({ url }) => listener(url))),
    minimize: () => App.minimizeApp(),
  },
  device: { info: () => Device.getInfo() },
  splashScreen: { hide: () => SplashScreen.hide() },
  statusBar: {
    setBackgroundColor: (options) => StatusBar.setBackgroundColor(options),
    setStyle: ({ style }) => StatusBar.setStyle({ style: { DARK: Style.Dark, LIGHT: Style.Light, DEFAULT: Style.Default }[style] }),
  },
  screen: {
    brightness: async () => (await ScreenBrightness.getBrightness()).brightness,
    setBrightness: (brightness) => ScreenBrightness.setBrightness({ brightness }),
  },
  files: {
    async write(path, data, encoding) {
      const { uri } = await Filesystem.writeFile({
        path: `${DOCUMENTS}/${path}`,
        data,
        directory: Directory.Cache,
        encoding: encoding && Encoding.UTF8,
        recursive: true,
      });
      return uri;
    },
    open: (filePath, contentType) => FileOpener.open({ filePath, contentType }),
    async share(address) {
      await Share.share({ files: [address] }).catch((error: Error) => {
        // The plugin also rejects when the customer closes the share dialog, which isn't a failure.
        if (error.message !== 'Share canceled') throw error;
      });
    },
    async clear() {
      for (const directory of [Directory.Cache, Directory.Temporary]) {
        const { files } = await Filesystem.readdir({ path: '', directory });
        const opened = files.filter(({ name }) => OPENED.includes(name));
        await Promise.all(opened.map(({ name: path }) => Filesystem.rmdir({ path, directory, recursive: true })));
      }
    },
  },
  http: { post: ({ url, headers, data }) => CapacitorHttp.post({ url, headers, data }) },
  mail: {
    hasAccount: async () => (await EmailComposer.hasAccount()).hasAccount,
    compose: ({ to, subject, body }) => EmailComposer.open({ to: [to], subject, body }),
  },
  inAppBrowser: {
    async openHidden(address, { cleared = false } = {}) {
      if (cleared) await Promise.all([InAppBrowser.clearAllCookies(), InAppBrowser.clearCache()]);
      // A login ends at a URL of the app at which no server answers. As its host is blocked, the plugin reports this URL without loading
      // it.
      const blockedHosts = [new URL(buildEnvironment.appHost).hostname];
      // The plugin reports each page to every listener, and may report the first URL before this page's id is known.
      const loaded$ = new ReplaySubject<{ id?: string; url: string }>();
      const listening = await InAppBrowser.addListener('urlChangeEvent', (event) => loaded$.next(event));
      const { id } = await InAppBrowser.openWebView({ url: address, hidden: true, blockedHosts });
      return {
        onLoad: (listener) => void loaded$.subscribe((event) => event.id === id && listener(event.url)),
        run: async (script) => void (await InAppBrowser.executeScript({ id, code: script })),
        async close() {
          await listening.remove();
          await InAppBrowser.close({ id });
        },
      };
    },
    async post(url, fields) {
      const headers = { 'Content-Type': 'application/x-www-form-urlencoded' };
      await InAppBrowser.openWebView({
        url,
        method: 'POST',
        body: new URLSearchParams(fields).toString(),
        headers,
        title: new URL(url).hostname,
        // Without this, Android's back button would close the whole site.
        activeNativeNavigationForWebview: true,
        handleDownloads: true,
      });
      // The inactivity service counts `scroll` as activity. Without it, a customer who uses pages in this browser would be logged out.
      await (following ??= InAppBrowser.addListener('urlChangeEvent', () => dispatchEvent(new Event('scroll'))));
    },
  },
  biometrics: {
    async check() {
      const { isAvailable, reason } = await BiometricAuth.checkBiometry();
      if (!isAvailable) throw new Error(reason);
    },
    async verify({ title, subtitle, description, cancel }) {
      const cancelled: string[] = [BiometryErrorType.userCancel, BiometryErrorType.userFallback];
      try {
        await BiometricAuth.authenticate({
          reason: description,
          androidTitle: title,
          androidSubtitle: subtitle,
          cancelTitle: cancel,
          iosFallbackTitle: cancel,
          allowDeviceCredential: false,
        });
        return 'success';
      } catch (error) {
        return error instanceof BiometryError && cancelled.includes(error.code) ? 'cancel' : 'error';
      }
    },
  },
  notifications: { areAllowed: async () => (await LocalNotifications.checkPermissions()).display === 'granted' },
  appSettings: {
    open: async () => void (await NativeSettings.open({ optionAndroid: AndroidSettings.ApplicationDetails, optionIOS: IOSSettings.App })),
  },
  /** This plugin is part of the native projects and wraps the marketing platform's own library. */
  marketingCloud: registerPlugin<MarketingCloud>('MarketingCloud'),
};
