// `npx -c "node tools/phone/pictures.ts"` draws the app's icon, with the arch and dot of the logo, in all sizes for which the phones need a
// PNG file.
import { chromium } from 'playwright';
import { findChromium } from '../chromium.js';

const SIGN =
  '<path fill="none" stroke="#fff" stroke-linecap="round" stroke-width="3.2" d="M3.1 17.6a9 9 0 1 1 15.8 0"/><circle cx="11" cy="14.6" r="3" fill="#fff"/>';
const DENSITIES = { mdpi: 48, hdpi: 72, xhdpi: 96, xxhdpi: 144, xxxhdpi: 192 };

const browser = await chromium.launch({ executablePath: findChromium() });
const page = await browser.newPage();

/** Draws the icon. `corner` is the corner radius as a share of the width: 0 for a square, which the phone rounds itself, 0.5 for a disc. */
async function draw(path: string, size: number, corner: number): Promise<void> {
  await page.setViewportSize({ width: size, height: size });
  await page.setContent(
    `<style>body { margin: 0 } svg { display: block; background: #c5281c; border-radius: ${corner * size}px }</style>
     <svg width="${size}" height="${size}" viewBox="-6 -6.1 34 34">${SIGN}</svg>`,
  );
  await page.screenshot({ path, omitBackground: corner > 0 });
}

for (const [density, size] of Object.entries(DENSITIES)) {
  await draw(`android/app/src/main/res/mipmap-${density}/ic_launcher.png`, size, 0.18);
  await draw(`android/app/src/main/res/mipmap-${density}/ic_launcher_round.png`, size, 0.5);
}
await draw('ios/App/App/Assets.xcassets/AppIcon.appiconset/AppIcon-512@2x.png', 1024, 0);
await browser.close();
