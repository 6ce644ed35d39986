import { PluginListenerHandle, registerPlugin } from '@capacitor/core';
import { buildEnvironment } from '../environment/build-environment';
import { later } from './later';
import type { MarketingCloud, PlatformPort } from './platform-port';

// The native projects need the packages of these two plugins, though nothing here imports them.
const screenBrightness = registerPlugin<{
  getBrightness(): Promise<{ brightness: number }>;
  setBrightness(options: { brightness: number }): Promise<void>;
}>('ScreenBrightness');

const nativeSettings = registerPlugin<{ open(pages: { optionAndroid: string; optionIOS: string }): Promise<unknown> }>('NativeSettings');

/** Folder for the customer's documents, in the app's cache. */
const DOCUMENTS = 'documents';
/**
 * Folders of files that the customer has opened: documents, and downloads from partners' sites. Android keeps the downloads in the cache,
 * an iPhone among the temporary files.
 */
const OPENED = [DOCUMENTS, 'inappbrowser-downloads', 'InAppBrowserDownloads'];

/** The phone's plugins, each lazy-loaded at its first use. */
const plugins = {
  preferences: later(() => import('@capacitor/preferences')),
  secureStorage: later(() => import('@aparajita/capacitor-secure-storage')),
  network: later(() => import('@capacitor/network')),
  app: later(() => import('@capacitor/app')),
  device: later(() => import('@capacitor/device')),
  splashScreen: later(() => import('@capacitor/splash-screen')),
  statusBar: later(() => import('@capacitor/status-bar')),
  filesystem: later(() => import('@capacitor/filesystem')),
  fileOpener: later(() => import('@capacitor-community/file-opener')),
  share: later(() => import('@capacitor/share')),
  core: later(() => import('@capacitor/core')),
  emailComposer: later(() => import('capacitor-email-composer')),
  inAppBrowser: later(() => import('@capgo/inappbrowser')),
  biometricAuth: later(() => import('@aparajita/capacitor-biometric-auth')),
  localNotifications: later(() => import('@capacitor/local-notifications')),
};

/** Listener that counts page changes in the in-app browser as activity. Added only once, as the plugin keeps every listener. */
let following: Promise<PluginListenerHandle> | undefined;

/** The phone app's side of the platform, based on the phone's plugins. */
export const phone: PlatformPort = {
  preferences: {
    async get(key) {
      const { Preferences } = await plugins.preferences();
      return (await Preferences.get({ key })).value;
    },
    async set(key, value) {
      const { Preferences } = await plugins.preferences();
      await Preferences.set({ key, value });
    },
    async remove(key) {
      const { Preferences } = await plugins.preferences();
      await Preferences.remove({ key });
    },
    async keys() {
      const { Preferences } = await plugins.preferences();
      return (await Preferences.keys()).keys;
    },
    async clear() {
      const { Preferences } = await plugins.preferences();
      await Preferences.clear();
    },
    async migrate() {
      const { Preferences } = await plugins.preferences();
      await Preferences.migrate();
    },
  },
  secureStore: {
    async get(key) {
      const { SecureStorage } = await plugins.secureStorage();
      const value = await SecureStorage.get(key);
      if (typeof value !== 'string') throw new Error(`Nothing is kept under ${key}`);
      return value;
    },
    async set(key, value) {
      const { SecureStorage, KeychainAccess } = await plugins.secureStorage();
      await SecureStorage.set(key, value, false, false, KeychainAccess.whenUnlockedThisDeviceOnly);
    },
    async remove(key) {
      const { SecureStorage } = await plugins.secureStorage();
      await SecureStorage.remove(key);
    },
    async clear() {
      const { SecureStorage } = await plugins.secureStorage();
      await SecureStorage.clear();
    },
  },
  network: {
    async status() {
      const { Network } = await plugins.network();
      return Network.getStatus();
    },
    async onChange(listener) {
      const { Network } = await plugins.network();
      await Network.addListener('networkStatusChange', listener);
    },
  },
  app: {
    async info() {
      const { App } = await plugins.app();
      return App.getInfo();
    },
    async onUrlOpen(listener) {
      const { App } = await plugins.app();
      await App.addListener('appUrlOpen', ({ url }) => listener(url));
    },
    async minimize() {
      const { App } = await plugins.app();
      await App.minimizeApp();
    },
  },
  device: {
    async info() {
      const { Device } = await plugins.device();
      return Device.getInfo();
    },
  },
  splashScreen: {
    async hide() {
      const { SplashScreen } = await plugins.splashScreen();
      await SplashScreen.hide();
    },
  },
  statusBar: {
    async setBackgroundColor(options) {
      const { StatusBar } = await plugins.statusBar();
      await StatusBar.setBackgroundColor(options);
    },
    async setStyle({ style }) {
      const { StatusBar, Style } = await plugins.statusBar();
      await StatusBar.setStyle({ style: { DARK: Style.Dark, LIGHT: Style.Light, DEFAULT: Style.Default }[style] });
    },
  },
  screen: {
    brightness: async () => (await screenBrightness.getBrightness()).brightness,
    setBrightness: (brightness) => screenBrightness.setBrightness({ brightness }),
  },
  files: {
    async write(path, data, encoding) {
      const { Directory, Encoding, Filesystem } = await plugins.filesystem();
      const { uri } = await Filesystem.writeFile({
        path: `${DOCUMENTS}/${path}`,
        data,
        directory: Directory.Cache,
        encoding: encoding && Encoding.UTF8,
        recursive: true,
      });
      return uri;
    },
    async open(filePath, contentType) {
      const { FileOpener } = await plugins.fileOpener();
      await FileOpener.open({ filePath, contentType });
    },
    async share(address) {
      const { Share } = await plugins.share();
      await Share.share({ files: [address] }).catch((error: Error) => {
        // The plugin also rejects when the customer closes the share dialog, which isn't a failure.
        if (error.message !== 'Share canceled') throw error;
      });
    },
    async clear() {
      const { Directory, Filesystem } = await plugins.filesystem();
      for (const directory of [Directory.Cache, Directory.Temporary]) {
        const { files } = await Filesystem.readdir({ path: '', directory });
        const opened = files.filter(({ name }) => OPENED.includes(name));
        await Promise.all(opened.map(({ name: path }) => Filesystem.rmdir({ path, directory, recursive: true })));
      }
    },
  },
  http: {
    async post({ url, headers, data }) {
      const { CapacitorHttp } = await plugins.core();
      return CapacitorHttp.post({ url, headers, data });
    },
  },
  mail: {
    async hasAccount() {
      const { EmailComposer } = await plugins.emailComposer();
      return (await EmailComposer.hasAccount()).hasAccount;
    },
    async compose({ to, subject, body }) {
      const { EmailComposer } = await plugins.emailComposer();
      await EmailComposer.open({ to: [to], subject, body });
    },
  },
  inAppBrowser: {
    async openHidden(address, { cleared = false } = {}) {
      const { InAppBrowser } = await plugins.inAppBrowser();
      if (cleared) await Promise.all([InAppBrowser.clearAllCookies(), InAppBrowser.clearCache()]);
      // A login ends at a URL of the app at which no server answers. As its host is blocked, the plugin reports this URL without loading
      // it.
      const blockedHosts = [new URL(buildEnvironment.appHost).hostname];
      // The plugin reports each page to every listener, and may report the first URL before this page's id is known.
      const told: { id?: string; url: string }[] = [];
      let hear = (event: (typeof told)[number]): unknown => told.push(event);
      const listening = await InAppBrowser.addListener('urlChangeEvent', (event) => hear(event));
      const { id } = await InAppBrowser.openWebView({ url: address, hidden: true, blockedHosts });
      return {
        onLoad(listener) {
          hear = (event) => event.id === id && listener(event.url);
          told.forEach(hear);
        },
        run: async (script) => void (await InAppBrowser.executeScript({ id, code: script })),
        async close() {
          await listening.remove();
          await InAppBrowser.close({ id });
        },
      };
    },
    async post(url, fields) {
      const { InAppBrowser } = await plugins.inAppBrowser();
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
      const { BiometricAuth } = await plugins.biometricAuth();
      const { isAvailable, reason } = await BiometricAuth.checkBiometry();
      if (!isAvailable) throw new Error(reason);
    },
    async verify({ title, subtitle, description, cancel }) {
      const { BiometricAuth, BiometryError, BiometryErrorType } = await plugins.biometricAuth();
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
  notifications: {
    async areAllowed() {
      const { LocalNotifications } = await plugins.localNotifications();
      return (await LocalNotifications.checkPermissions()).display === 'granted';
    },
  },
  appSettings: {
    async open() {
      await nativeSettings.open({ optionAndroid: 'application_details', optionIOS: 'app' });
    },
  },
  /** This plugin is part of the native projects and wraps the marketing platform's own library. */
  marketingCloud: registerPlugin<MarketingCloud>('MarketingCloud'),
};
