// The one chart library, for lines and columns with their axes. It is loaded with the first graph: import this file by `import()` only.
import { BarController, BarElement, CategoryScale, Chart, Filler, LineController, LineElement, LinearScale, PointElement } from 'chart.js';

Chart.register(BarController, BarElement, CategoryScale, Filler, LineController, LineElement, LinearScale, PointElement);

export { Chart };
