// The chart library with lines, columns and their axes. It is loaded with the first such graph: import this file by `import()` only.
import { BarController, BarElement, CategoryScale, Chart, Filler, LineController, LineElement, LinearScale, PointElement } from 'chart.js';

Chart.register(BarController, BarElement, CategoryScale, Filler, LineController, LineElement, LinearScale, PointElement);

export { Chart };
