import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import { toggled } from '../../shared/toggled';
import { fill, words } from '../../shared/words';
import { DRAWINGS } from './drawings';

/** An area of a vehicle. */
export interface DamageZone {
  /** Its place in its list. */
  id: number;
  /** It is damaged. */
  filled: boolean;
}

type ZoneList = 'carCircleList' | 'truckCircleList' | 'bikeCircleList';

const LISTS: Partial<Record<string, ZoneList>> = { CAR: 'carCircleList', TRUCK: 'truckCircleList', BIKE: 'bikeCircleList' };

/** Milliseconds from a tap to the picture. */
const DELAY = 300;

/** A vehicle on which the damaged areas are marked; the drawing comes back as a picture. */
@Component({ tag: 'lx-car-damage', styleUrl: 'lx-car-damage.scss', shadow: true })
export class LxCarDamage {
  /** The vehicle: "CAR", "TRUCK" or "BIKE". */
  @Prop() svg?: string;
  /** The areas of the car. */
  @Prop({ mutable: true }) carCircleList: DamageZone[] = [];
  /** The areas of the truck. */
  @Prop({ mutable: true }) truckCircleList: DamageZone[] = [];
  /** The areas of the bike. */
  @Prop({ mutable: true }) bikeCircleList: DamageZone[] = [];
  /** A tap marks an area; otherwise it is only told of. */
  @Prop() clickable?: boolean;
  /** Text under the drawing. */
  @Prop() caption = '';
  /** Shows a button that hands over the picture again. */
  @Prop() showButton?: boolean;
  /** Space around the content. */
  @Prop() padding = false;

  /** An area was tapped; the detail is its id. */
  @Event() checkEvent!: EventEmitter<number>;
  /** Sent after `checkEvent`, with the area as the tap makes it. */
  @Event() checked!: EventEmitter<DamageZone>;
  /** The picture as a data address. */
  @Event() pngGenerated!: EventEmitter<string>;
  /** Sent after `pngGenerated`, with the same picture. */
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
    const tap = () => this.tap(list, zone);
    const takeKey = (event: KeyboardEvent) => {
      if (event.key !== 'Enter' && event.key !== ' ') return;
      event.preventDefault();
      tap();
    };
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
        onClick={tap}
        onKeyDown={takeKey}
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
