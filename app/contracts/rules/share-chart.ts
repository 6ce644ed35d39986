import { plainNumber } from 'app/core/formats/amounts';

/** Colours of the five largest shares, followed by the one for all others together. */
const SHARE_COLORS = ['#C42B19', '#B6ABC9', '#72CDB9', '#F5DF7A', '#FF9F00', '#7B98B1'];

/** Colours for the parts of a cost, in the order of the parts. The second one is for the part that the insurer pays. */
export const COST_COLORS = ['#72CDB9', '#C32E15', '#B6ABC9', '#F5DF7A'];

/** The only share colours on which white text is more readable than black text. */
const REDS = [SHARE_COLORS[0], COST_COLORS[1]];

/** Returns the URL of a picture, `size` pixels wide, of a dot with a share's number. */
export function numberedDot(color: string, number: number | '', size = 20): string {
  const shapes = `
    <circle r="10" fill="${color}"/>
    <text y="4.3" fill="${REDS.includes(color) ? 'white' : 'black'}" font-family="sans-serif" font-size="12" font-weight="bold" text-anchor="middle">${number}</text>`;
  const frame = `width="${size}" height="${size}" viewBox="${-size / 2} ${-size / 2} ${size} ${size}"`;
  return `data:image/svg+xml,${encodeURIComponent(`<svg xmlns="http://www.w3.org/2000/svg" ${frame}>${shapes}</svg>`)}`;
}

export interface ChartSlot {
  label: string;
  color: string;
  percent: number;
}

export interface Distribution<T> {
  /** For the chart and its legend: the five largest shares, and all others together. */
  slots: ChartSlot[];
  /** Every entry, the largest share first, with the colour of its slot. */
  entries: { entry: T; color: string; percent: number }[];
}

export function buildDistribution<T>(
  entries: readonly T[],
  percentOf: (entry: T) => number,
  labelOf: (entry: T) => string,
  othersLabel: string,
): Distribution<T> {
  const last = SHARE_COLORS.length - 1;
  const shares = entries
    .map((entry) => ({ entry, percent: percentOf(entry) }))
    .sort((one, other) => other.percent - one.percent)
    .map((share, at) => ({ ...share, color: SHARE_COLORS[Math.min(at, last)] }));
  const slots = shares.slice(0, last).map(({ entry, color, percent }) => ({ label: labelOf(entry), color, percent }));
  const others = shares.slice(last);
  const percent = plainNumber(others.reduce((sum, share) => sum + share.percent, 0));
  return { slots: others.length ? [...slots, { label: othersLabel, color: SHARE_COLORS[last], percent }] : slots, entries: shares };
}
