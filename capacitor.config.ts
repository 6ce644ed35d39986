import type { CapacitorConfig } from '@capacitor/cli';
import identity from './tools/phone/identity.json' with { type: 'json' };

/** Of the start screen, which the page goes on with once it can: the app ends the phone's own, or five seconds do. */
const RED = '#c5281c';

const config: CapacitorConfig = {
  appId: identity.id,
  appName: identity.name,
  webDir: 'dist/app',
  backgroundColor: RED,
  // The address that the back ends let in; an iPhone's web view allows no "http:" and says "capacitor://localhost".
  server: { hostname: 'localhost', androidScheme: 'http' },
  plugins: {
    SplashScreen: { backgroundColor: RED, launchShowDuration: 5000 },
    // White on red: an iPhone goes back to this each time that a document is closed.
    StatusBar: { style: 'DARK' },
  },
};

export default config;
