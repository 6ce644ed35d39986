// Writes the values of identity.json into both phone projects, as Capacitor reads them only once, when it creates the projects.
import { readFileSync, writeFileSync } from 'node:fs';
import identity from './identity.json' with { type: 'json' };

const ROOT = new URL('../../', import.meta.url);
const { id, name, linkScheme, version, build } = identity;
const markup = name.replace(/[&<']/g, (sign) => ({ '&': '&amp;', '<': '&lt;', "'": "\\'" })[sign]!);

/** For each file, patterns that find a value, and the value that belongs there. */
const PLACES: Record<string, [before: RegExp, value: string | number][]> = {
  'android/app/build.gradle': [
    [/(?<=applicationId ")[^"]*/, id],
    [/(?<=versionName ")[^"]*/, version],
    [/(?<=versionCode )\d+/, build],
  ],
  'android/app/src/main/res/values/strings.xml': [
    [/(?<="app_name">)[^<]*/, markup],
    [/(?<="title_activity_main">)[^<]*/, markup],
    [/(?<="package_name">)[^<]*/, id],
    [/(?<="custom_url_scheme">)[^<]*/, linkScheme],
  ],
  'ios/App/App.xcodeproj/project.pbxproj': [
    [/(?<=PRODUCT_BUNDLE_IDENTIFIER = )[^;]*/g, id],
    [/(?<=MARKETING_VERSION = )[^;]*/g, version],
    [/(?<=CURRENT_PROJECT_VERSION = )[^;]*/g, build],
  ],
  'ios/App/App/Info.plist': [
    [/(?<=CFBundleDisplayName<\/key>\s*<string>)[^<]*/, name.replaceAll('&', '&amp;').replaceAll('<', '&lt;')],
    [/(?<=CFBundleURLSchemes<\/key>\s*<array>\s*<string>)[^<]*/, linkScheme],
  ],
};

for (const [file, values] of Object.entries(PLACES)) {
  const text = readFileSync(new URL(file, ROOT), 'utf8');
  const changed = values.reduce((result, [place, value]) => {
    if (result.search(place) < 0) throw new Error(`${file} has no place for "${value}"`);
    return result.replace(place, () => String(value));
  }, text);
  if (changed !== text) writeFileSync(new URL(file, ROOT), changed);
}
