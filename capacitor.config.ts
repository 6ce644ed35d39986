import type { CapacitorConfig } from '@capacitor/cli';
import identity from './tools/phone/identity.json' with { type: 'json' };

/**
 * Colour of the start screen, which the phone shows until the app hides it, but for five seconds at most. The web view behind it has the
 * same colour.
 */
const RED = '#c5281c';

const config: CapacitorConfig = {
  appId: identity.id,
  appName: identity.name,
  webDir: 'dist/app',
  backgroundColor: RED,
  // The back ends accept the origin "http://localhost". An iPhone's web view doesn't allow "http:" and uses "capacitor://localhost".
  server: { hostname: 'localhost', androidScheme: 'http' },
  plugins: {
    SplashScreen: { backgroundColor: RED, launchShowDuration: 5000 },
    // White text, for the red background. An iPhone returns to this setting each time a document is closed.
    StatusBar: { style: 'DARK' },
  },
};

export default config;
