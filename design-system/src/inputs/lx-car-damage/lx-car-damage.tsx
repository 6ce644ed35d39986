import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import { clickByKey } from '../../shared/events';
import { toggled } from '../../shared/toggled';
import { fill, words } from '../../shared/words';
import { DRAWINGS } from './drawings';

/** An area of a vehicle that can be marked as damaged. */
export interface DamageZone {
  /** Number of the area in the drawing, counted from 0. */
  id: number;
  /** Whether the area is damaged. */
  filled: boolean;
}

type ZoneList = 'carCircleList' | 'truckCircleList' | 'bikeCircleList';

const LISTS: Partial<Record<string, ZoneList>> = { CAR: 'carCircleList', TRUCK: 'truckCircleList', BIKE: 'bikeCircleList' };

/** Milliseconds between a tap on an area and the export of the picture. */
const DELAY = 300;

/** A drawing of a vehicle on which the customer marks the damaged areas. Events hand over the drawing as a PNG picture. */
@Component({ tag: 'lx-car-damage', styleUrl: 'lx-car-damage.scss', shadow: true })
export class LxCarDamage {
  /** The vehicle to show: "CAR", "TRUCK" or "BIKE". */
  @Prop() svg?: string;
  /** The areas of the car. */
  @Prop({ mutable: true }) carCircleList: DamageZone[] = [];
  /** The areas of the truck. */
  @Prop({ mutable: true }) truckCircleList: DamageZone[] = [];
  /** The areas of the bike. */
  @Prop({ mutable: true }) bikeCircleList: DamageZone[] = [];
  /** Lets a tap mark an area as damaged or undamaged. Without this property, a tap only sends events. */
  @Prop() clickable?: boolean;
  /** Text under the drawing. */
  @Prop() caption = '';
  /** Shows a button that sends `pngGenerated` and `download`. */
  @Prop() showButton?: boolean;
  /** Adds space around the content. */
  @Prop() padding = false;

  /** Sent when an area is tapped; the detail is its id. */
  @Event() checkEvent!: EventEmitter<number>;
  /** Sent after `checkEvent`. The detail is the area with `filled` switched, even if the drawing doesn't change. */
  @Event() checked!: EventEmitter<DamageZone>;
  /** Sent when the picture has been exported; the detail is its data URL. */
  @Event() pngGenerated!: EventEmitter<string>;
  /** Sent after `pngGenerated`; the detail is the data URL of the picture. */
  @Event() download!: EventEmitter<string>;

  private drawing?: SVGElement;

  private tap(list: ZoneList, zone: DamageZone) {
    this.checkEvent.emit(zone.id);
    if (this.clickable !== true) {
      this.checked.emit({ ...zone, filled: !zone.filled });
      return;
    }
    const at = this[list].indexOf(zone);
    this[list] = toggled(this[list], at, 'filled');
    this.checked.emit(this[list][at]);
    setTimeout(this.convert, DELAY);
  }

  private readonly convert = async () => {
    if (!this.drawing) return;
    const markup = new TextEncoder().encode(new XMLSerializer().serializeToString(this.drawing));
    const image = new Image();
    image.src = `data:image/svg+xml;base64,${btoa(String.fromCharCode(...markup))}`;
    await image.decode();
    const canvas = Object.assign(document.createElement('canvas'), { width: image.width, height: image.height });
    canvas.getContext('2d')!.drawImage(image, 0, 0);
    const picture = canvas.toDataURL('image/png');
    this.pngGenerated.emit(picture);
    this.download.emit(picture);
  };

  private renderZone(list: ZoneList, zone: DamageZone, [x, y]: [number, number]) {
    return (
      <circle
        cx={x}
        cy={y}
        r="15"
        fill={zone.filled ? 'RED' : 'WHITE'}
        stroke="#181716"
        stroke-width="2"
        role="checkbox"
        tabindex={0}
        aria-checked={String(!!zone.filled)}
        aria-label={fill(words.area, { index: zone.id + 1 })}
        onClick={() => this.tap(list, zone)}
        onKeyDown={clickByKey}
      />
    );
  }

  render() {
    const [drawing, list] = [DRAWINGS[this.svg ?? ''], LISTS[this.svg ?? '']];
    return (
      <div class={{ damage: true, padded: this.padding }}>
        {drawing && list && (
          <svg viewBox="0 0 320 200" width="640" height="400" ref={(element) => (this.drawing = element)}>
            {drawing.shape}
            {this[list]?.map((zone) => drawing.places[zone.id] && this.renderZone(list, zone, drawing.places[zone.id]))}
          </svg>
        )}
        {this.caption && <p class="caption">{this.caption}</p>}
        {this.showButton && drawing && <lx-primary-button big outlineButton text={words.savePicture} onButtonClicked={this.convert} />}
      </div>
    );
  }
}
