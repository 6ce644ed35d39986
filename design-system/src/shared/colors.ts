let pen: CanvasRenderingContext2D | null;

/** Converts a CSS colour or a custom property to "#rrggbb". Returns "" for a colour with transparency, or for an invalid one. */
export function hexOf(color: string): string {
  if (/^#[\da-f]{6}$/i.test(color)) return color;
  const value = color.replace(/^var\((--[\w-]+)\)$/, (_, name: string) =>
    getComputedStyle(document.documentElement).getPropertyValue(name),
  );
  pen ??= document.createElement('canvas').getContext('2d')!;
  pen.fillStyle = '#0000';
  pen.fillStyle = value;
  return pen.fillStyle.startsWith('#') ? pen.fillStyle : '';
}

const channels = (color: string) => [1, 3, 5].map((at) => parseInt((hexOf(color) || '#000000').slice(at, at + 2), 16));

/** Mixes two colours. `share` goes from 0, the first colour, to 1, the second. */
export function mixOf(start: string, end: string, share: number): string {
  const goal = channels(end);
  return `rgb(${channels(start).map((channel, at) => Math.floor(channel + share * (goal[at] - channel)))})`;
}

/**
 * Converts a colour for a canvas, which doesn't know custom properties. `share` is the opacity, from 0 to 1. A colour that is already
 * transparent keeps its own opacity.
 */
export function drawn(color: string | undefined, share = 1): string {
  const hex = hexOf(color ?? '');
  const alpha = Math.round(255 * share).toString(16);
  return hex ? hex + alpha.padStart(2, '0') : String(pen!.fillStyle);
}

/** Returns whether white text on this colour reaches a contrast of 4.5:1. */
export function carriesWhiteText(color: string | undefined): boolean {
  const hex = color && hexOf(color);
  if (!hex) return false;
  const [red, green, blue] = [1, 3, 5].map((at) => {
    const share = parseInt(hex.slice(at, at + 2), 16) / 255;
    return share <= 0.04045 ? share / 12.92 : ((share + 0.055) / 1.055) ** 2.4;
  });
  return 1.05 / (0.2126 * red + 0.7152 * green + 0.0722 * blue + 0.05) >= 4.5;
}
