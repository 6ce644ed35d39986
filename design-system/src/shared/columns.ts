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
