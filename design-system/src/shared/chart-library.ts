// The chart library, with only the parts for lines and columns. It is loaded with the first graph, so this file may only be imported by
// `import()`.
import { BarController, BarElement, CategoryScale, Chart, Filler, LineController, LineElement, LinearScale, PointElement } from 'chart.js';

Chart.register(BarController, BarElement, CategoryScale, Filler, LineController, LineElement, LinearScale, PointElement);

export { Chart };
