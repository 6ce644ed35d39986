import type { Chart, ChartConfiguration, ChartType, InteractionItem } from 'chart.js';
import { whenGone } from './lifecycle';
import { isStill } from './motion';

/** An element with a chart on its canvas. */
interface WithChart<Type extends ChartType> {
  host: HTMLElement;
  canvas?: HTMLCanvasElement;
  /** The data and options of the chart as it is now. */
  chartConfig: ChartConfiguration<Type>;
}

/**
 * Keeps a chart on an element's canvas while the element is in the page. Call `draw` after each rendering and in `connectedCallback`, and
 * `end` in `disconnectedCallback`.
 */
export function chartBase<Type extends ChartType>(element: WithChart<Type>) {
  let chart: Chart<Type> | undefined;
  return {
    /** Creates the chart, or updates the one that is there. */
    async draw() {
      if (!element.canvas) return;
      const { Chart } = await import('./chart-library');
      if (!element.canvas?.isConnected) return;
      const config = element.chartConfig;
      config.options = { events: [], animation: isStill() ? false : { duration: 300 }, ...config.options } as typeof config.options;
      if (!chart) {
        chart = new Chart(element.canvas, config);
        return;
      }
      // Datasets are updated in place, so that columns and lines that stay move to their new positions.
      config.data.datasets.forEach((dataset, at) => Object.assign((chart!.data.datasets[at] ??= dataset), dataset));
      chart.data.datasets.length = config.data.datasets.length;
      chart.data.labels = config.data.labels;
      chart.options = config.options!;
      chart.update();
    },

    /** Returns the column or point under a tap; with `near`, the closest one. */
    itemAt: (tap: MouseEvent, near?: 'nearest' | 'index'): InteractionItem | undefined =>
      chart?.getElementsAtEventForMode(tap, near ?? 'nearest', { intersect: !near }, true)[0],

    end() {
      whenGone(element.host, () => {
        chart?.destroy();
        chart = undefined;
      });
    },
  };
}
