// Some pictures must be PNG or JPEG files. Their sources are beside them: drawn/favicon.png.svg gives drawn/favicon.png, with the width and
// height set in the source. Run this after a change of a source: node tools/icons/render.js
import { readFileSync, readdirSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { chromium } from 'playwright';
import { findChromium } from '../chromium.js';

const DRAWN = fileURLToPath(new URL('drawn/', import.meta.url));
const browser = await chromium.launch({ executablePath: findChromium() });
const page = await browser.newPage();

for (const source of readdirSync(DRAWN, { recursive: true }).filter((name) => /\.(png|jpg)\.svg$/.test(name))) {
  const svg = readFileSync(DRAWN + source, 'utf8');
  const [width, height] = ['width', 'height'].map((side) => Number(svg.match(`${side}="(\\d+)"`)[1]));
  await page.setViewportSize({ width, height });
  await page.setContent(`<style>body{margin:0}svg{display:block}</style>${svg}`);
  const path = DRAWN + source.replace(/\.svg$/, '');
  await page.screenshot({ path, ...(path.endsWith('.jpg') ? { type: 'jpeg', quality: 85 } : { omitBackground: true }) });
}
await browser.close();
