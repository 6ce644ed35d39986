/*
 * Checks that the Android and iOS projects agree with the app's code, packages and settings. The
 * tests only read files and compare their text, so they need no phone tools, but the packages must
 * be installed. The plugins that the app imports are collected once, when the module loads, and
 * the first two tests share that set.
 */
import assert from 'node:assert/strict';
import { readFileSync } from 'node:fs';
import { test } from 'node:test';
import identity from './identity.json' with { type: 'json' };

const read = (file: string) => readFileSync(new URL(`../../${file}`, import.meta.url), 'utf8');
const packages = JSON.parse(read('package.json')).dependencies as Record<string, string>;

/**
 * Takes package names from the imports and leaves out relative paths, which begin with a dot.
 */
const used = new Set(Array.from(read('app/core/platform/phone.ts').matchAll(/ from '([^.'][^']*)'/g), ([, name]) => name));
// These are plain libraries, not plugins, so the projects needn't list them.
for (const library of ['@capacitor/core', 'rxjs']) used.delete(library);

test('both projects have every plugin that the app uses, and all plugins fit the installed version of Capacitor', () => {
  const android = read('android/capacitor.settings.gradle');
  const ios = read('ios/App/CapApp-SPM/Package.swift');
  // If the pattern above stopped matching, the set would be empty and the loop would pass without
  // checking anything.
  assert.ok(used.size > 5);
  for (const name of used) {
    assert.ok(android.includes(`node_modules/${name}/android`), `android lacks ${name}: npm run phone`);
    assert.ok(ios.includes(`node_modules/${name}"`), `ios lacks ${name}: npm run phone`);
  }
  // Needs an exact version: '7.4.2' gives 7, but '^7.4.2' gives NaN, which no range below would
  // match.
  const major = Number(packages['@capacitor/core'].split('.')[0]);
  for (const name of Object.keys(packages)) {
    const { peerDependencies = {} } = JSON.parse(read(`node_modules/${name}/package.json`)) as {
      peerDependencies?: Record<string, string>;
    };
    const wanted = peerDependencies['@capacitor/core'];
    // The range has to begin with the installed major version: for 7, '^7.1.0' and '>=7.0.0' pass,
    // and '>=6.0.0' fails.
    if (wanted) assert.match(wanted, new RegExp(`^(\\^|>=)${major}\\.`), `${name} is made for ${wanted}`);
  }
});

test('every permission that a plugin or a file field needs is declared, with its reason', () => {
  const plist = read('ios/App/App/Info.plist');
  // The values are the middle of the keys in Info.plist: FaceID stands for
  // NSFaceIDUsageDescription. A new plugin with a permission has to be added here by hand.
  const needed = {
    '@aparajita/capacitor-biometric-auth': ['FaceID'],
    '@capgo/inappbrowser': ['Camera', 'Microphone'],
    '@capacitor-community/file-opener': ['PhotoLibraryAdd'],
    '': ['PhotoLibrary'],
  };
  for (const permission of Object.entries(needed).flatMap(([plugin, names]) => (plugin === '' || used.has(plugin) ? names : []))) {
    // The reason must have at least 20 characters, so an empty or token text fails.
    assert.match(plist, new RegExp(`<key>NS${permission}UsageDescription</key>\\s*<string>[^<]{20,}`), permission);
  }
});

test("Android's own camera app can take photos, although a plugin declares the permission for the camera", () => {
  assert.match(read('android/app/src/main/AndroidManifest.xml'), /android\.permission\.CAMERA" tools:node="remove"/);
});

test("a link with the app's scheme opens the app on Android and iOS", () => {
  assert.match(read('ios/App/App/Info.plist'), new RegExp(`CFBundleURLSchemes</key>\\s*<array>\\s*<string>${identity.linkScheme}<`));
  assert.match(
    read('android/app/src/main/AndroidManifest.xml'),
    /android\.intent\.category\.BROWSABLE[^]*android:scheme="@string\/custom_url_scheme"/,
  );
  // The Android manifest only refers to this string, so its value is compared here.
  assert.match(read('android/app/src/main/res/values/strings.xml'), new RegExp(`"custom_url_scheme">${identity.linkScheme}<`));
});

test('the phone app has the version in environment.json, or the login would treat it as outdated', () => {
  assert.equal(identity.version, JSON.parse(read('assets/environments/environment.json')).version);
});

test('the phone app uses the same back ends at its second start as at its first', () => {
  const first = read('assets/environments/environment.json');
  // Compares the texts, so even a difference in spacing fails.
  assert.equal(read(`assets/environments/environment.${JSON.parse(first).env}.json`), first);
});
