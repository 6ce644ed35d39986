import { plainNumber } from 'app/core/formats/amounts';

/** One colour for each of the largest shares, and the last one for all others. */
const SHARE_COLORS = ['#C42B19', '#B6ABC9', '#72CDB9', '#F5DF7A', '#FF9F00', '#7B98B1'];

/** Who bears what of a cost: the second colour is the insurer's. */
export const COST_COLORS = ['#72CDB9', '#C32E15', '#B6ABC9', '#F5DF7A'];

export interface ChartSlot {
  label: string;
  color: string;
  percent: number;
}

/** The parts of a whole, largest first: the slots of the chart and of its legend, and each part with its colour. */
export function shareChart<T extends { label: string; percent: number }>(
  parts: readonly T[],
  othersLabel: string,
): { slots: ChartSlot[]; parts: (T & { color: string })[] } {
  const last = SHARE_COLORS.length - 1;
  const colored = [...parts]
    .sort((one, other) => other.percent - one.percent)
    .map((part, at) => ({ ...part, color: SHARE_COLORS[Math.min(at, last)] }));
  const slots: ChartSlot[] = colored.slice(0, last).map(({ label, color, percent }) => ({ label, color, percent }));
  const others = colored.slice(last).reduce((sum, { percent }) => sum + percent, 0);
  if (colored.length > last) slots.push({ label: othersLabel, color: SHARE_COLORS[last], percent: plainNumber(others) });
  return { slots, parts: colored };
}
