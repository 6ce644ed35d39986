import type { ScriptableContext } from 'chart.js';

/** The colour "transparent", as the function `drawn` in `colors.ts` returns it. */
const INVISIBLE = 'rgba(0, 0, 0, 0)';

/** Returns the corner radii for a part of a stacked column: only the last visible part is rounded, at its top. */
export const roundedTop = ({ chart, dataIndex, datasetIndex }: ScriptableContext<'bar'>) => {
  const top = chart.data.datasets.findLastIndex(
    ({ data, backgroundColor }) => data[dataIndex] && [backgroundColor].flat()[0] !== INVISIBLE,
  );
  return datasetIndex === Math.max(0, top) ? { topLeft: 10, topRight: 10, bottomLeft: 0, bottomRight: 0 } : 0;
};

/** Formats an amount as "1.234,50 €". Further decimals are cut, not rounded. `isShort` leaves out ",00". */
export function amountText(amount: number | null | undefined, sign: string | undefined, position: string, isShort = false): string {
  if (amount === null || amount === undefined) return '';
  const [whole, decimals = ''] = String(amount).split('.');
  const cents = `${decimals}00`.slice(0, 2);
  const text = whole.replace(/\B(?=(\d{3})+$)/g, '.') + (isShort && cents === '00' ? '' : `,${cents}`);
  return sign ? (position === 'left' ? `${sign} ${text}` : `${text} ${sign}`) : text;
}
