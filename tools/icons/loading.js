// Draws the loading animation, drawn/icons/loading.gif: a line that grows along the arch of the logo, from one foot to the other, and then
// disappears the same way.
// Run this after a change: npm install --no-save gifenc && node tools/icons/loading.js
import { writeFileSync } from 'node:fs';
import gifenc from 'gifenc';

const SIZE = 176; // shown at half this size
const FRAMES = 45;
const DELAY = 40;
const GROUND = [247, 245, 243]; // background colour, with which the soft edges are mixed
const TRACK = [243, 214, 208];
const RED = [197, 40, 28];

const CENTRE = [88, 94];
const RADIUS = 56;
const HALF_WIDTH = 7.5;
const DOT = { centre: [88, 102], radius: 13 };
const FOOT = (118.6 * Math.PI) / 180; // angle of the arch's feet, from the top

const clamp = (value) => Math.min(1, Math.max(0, value));
const ease = (value) => (1 - Math.cos(Math.PI * clamp(value))) / 2;
const mix = (from, to, share) => from.map((value, i) => Math.round(value + (to[i] - value) * share));

/** Returns how much of a pixel the arch covers between two angles. The ends are rounded. */
function onArch(x, y, from, to, halfWidth = HALF_WIDTH) {
  const angle = Math.atan2(x - CENTRE[0], CENTRE[1] - y);
  const nearest = Math.min(to, Math.max(from, angle));
  const distance = Math.hypot(x - CENTRE[0] - RADIUS * Math.sin(nearest), y - CENTRE[1] + RADIUS * Math.cos(nearest));
  return clamp(halfWidth + 0.5 - distance);
}

// One colour for each combination of cover (0 to 7) and redness (0 to 7). Pixels without cover are transparent.
const palette = Array.from({ length: 64 }, (_, i) => mix(GROUND, mix(TRACK, RED, (i % 8) / 7), Math.floor(i / 8) / 7));
const gif = gifenc.GIFEncoder();
let shown = [];

for (let frame = 0; frame < FRAMES; frame++) {
  const time = frame / FRAMES;
  const head = FOOT * (2 * ease(time / 0.6) - 1);
  const tail = FOOT * (2 * ease((time - 0.4) / 0.6) - 1);
  const halfWidth = HALF_WIDTH * clamp((head - tail) * 4); // the line starts and ends as a point

  const pixels = Uint8Array.from({ length: SIZE * SIZE }, (_, i) => {
    const [x, y] = [(i % SIZE) + 0.5, Math.floor(i / SIZE) + 0.5];
    const dot = clamp(DOT.radius + 0.5 - Math.hypot(x - DOT.centre[0], y - DOT.centre[1]));
    const cover = Math.max(dot, onArch(x, y, -FOOT, FOOT));
    const red = dot ? 1 : halfWidth && onArch(x, y, tail, head, halfWidth) / cover;
    return cover && Math.round(cover * 7) * 8 + Math.round(clamp(red) * 7);
  });
  // No pixel of the track becomes transparent again, so each frame only holds the pixels that change.
  const changes = pixels.map((pixel, i) => (pixel === shown[i] ? 0 : pixel));
  gif.writeFrame(changes, SIZE, SIZE, { palette: frame ? undefined : palette, delay: DELAY, transparent: true, dispose: 1 });
  shown = pixels;
}
gif.finish();
writeFileSync(new URL('drawn/icons/loading.gif', import.meta.url), gif.bytes());
