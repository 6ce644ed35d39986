// The one chart library, with the kinds of charts in use. It is loaded with the first chart: import this file by `import()` only.
import { ArcElement, Chart, ChartDataset, DoughnutController, UpdateMode } from 'chart.js';

export { Chart };

/** What a ring shows beside its slices. */
export interface RingExtras {
  /** The slice that is bigger than the others. */
  grown?: number;
  /** Address of a picture on each slice. */
  pictures?: (string | undefined)[];
  /** Text in the hole. */
  centre?: string;
}

/** Pixels by which a slice grows. */
const GROWTH = 6;
const PICTURE = 20;

/** The size at which a text is measured. */
const MEASURE = 30;

/** A ring of slices, with room for what lies on them and in the hole. */
class Ring extends DoughnutController {
  static override id = 'ring';

  private readonly images = new Map<string, HTMLImageElement>();

  private get extras(): RingExtras {
    return this.getDataset() as ChartDataset & RingExtras;
  }

  protected override updateElement(arc: ArcElement, index: number, properties: { outerRadius: number }, mode: UpdateMode) {
    const outerRadius = properties.outerRadius + (index === this.extras.grown ? GROWTH : 0);
    super.updateElement(arc, index, { ...properties, outerRadius }, mode);
  }

  override draw() {
    this.drawCentre();
    super.draw();
    this.extras.pictures?.forEach(
      (address, at) => address && this.drawPicture(address, this.chart.getDatasetMeta(this.index).data[at] as ArcElement),
    );
  }

  /** As big as the hole allows: shorter texts have more room at their sides. */
  private drawCentre() {
    const { centre } = this.extras;
    if (!centre) return;
    const { ctx, canvas, chartArea } = this.chart;
    const { color, fontFamily } = getComputedStyle(canvas);
    const hole = this.innerRadius * 2;
    ctx.save();
    ctx.font = `${MEASURE}px ${fontFamily}`;
    const room = hole * (centre.length === 1 ? 0.25 : 0.5);
    ctx.font = `${Math.min(hole, Math.floor((room / ctx.measureText(centre).width) * MEASURE))}px ${fontFamily}`;
    ctx.fillStyle = color;
    ctx.textAlign = 'center';
    ctx.textBaseline = 'middle';
    ctx.fillText(centre, (chartArea.left + chartArea.right) / 2, (chartArea.top + chartArea.bottom) / 2);
    ctx.restore();
  }

  private drawPicture(address: string, arc: ArcElement) {
    const image = this.images.get(address) ?? this.load(address);
    if (!image.complete || !image.naturalWidth) return;
    const { x, y } = arc.getCenterPoint(false);
    this.chart.ctx.drawImage(image, x - PICTURE / 2, y - PICTURE / 2, PICTURE, PICTURE);
  }

  private load(address: string): HTMLImageElement {
    const image = new Image();
    image.onload = () => this.chart.ctx && this.chart.draw();
    image.src = address;
    this.images.set(address, image);
    return image;
  }
}

Chart.register(ArcElement, Ring);
