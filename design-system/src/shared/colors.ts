let pen: CanvasRenderingContext2D | null;

/** The colour as "#rrggbb", whatever form CSS allows it to have; "" for one with transparency or none. */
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

/** The colour at a share of the way from one to another. */
export function mixOf(start: string, end: string, share: number): string {
  const goal = channels(end);
  return `rgb(${channels(start).map((channel, at) => Math.floor(channel + share * (goal[at] - channel)))})`;
}

/** A colour for a drawing, which knows no custom properties: with `share` below 1 what lies under it shows through. */
export function drawn(color: string | undefined, share = 1): string {
  const hex = hexOf(color ?? '');
  const alpha = Math.round(255 * share).toString(16);
  return hex ? hex + alpha.padStart(2, '0') : String(pen!.fillStyle);
}

/** White text on this colour reaches a contrast of 4.5:1. */
export function carriesWhiteText(color: string | undefined): boolean {
  const hex = color && hexOf(color);
  if (!hex) return false;
  const [red, green, blue] = [1, 3, 5].map((at) => {
    const share = parseInt(hex.slice(at, at + 2), 16) / 255;
    return share <= 0.04045 ? share / 12.92 : ((share + 0.055) / 1.055) ** 2.4;
  });
  return 1.05 / (0.2126 * red + 0.7152 * green + 0.0722 * blue + 0.05) >= 4.5;
}
