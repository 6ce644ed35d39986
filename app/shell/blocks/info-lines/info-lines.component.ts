import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { TRACK_EVENT_DIRECTIVES } from 'app/core/tracking/track-event.directives';

/** A value under its label. */
export interface InfoLine {
  /** Translation key. */
  label: string;
  /** Shown after the label, on its own line. */
  labelNote?: string;
  /** Text to show. A line without any value is hidden. */
  value: string | undefined;
  /** Shows the value large, as the most important figure of the page. */
  isKey?: boolean;
  /** A second value on the right. If one of the two is missing, "-" is shown for it. */
  beside?: Pick<InfoLine, 'label' | 'value'>;
  /** Name of the icon on the left. */
  icon?: string;
  /** Called when the line is tapped, to explain the value. A line with this function shows an "i" on the right. */
  explain?: () => void;
  /** Shows an "i" on the right, although a tap on the line explains nothing. */
  hasInfoIcon?: boolean;
  /** Analytics key, sent when the line is tapped. */
  tracking?: string;
}

/** Returns the formatted value, or `undefined` if it isn't set: missing, empty or 0. */
export function whenSet<T>(value: T, format: (value: NonNullable<T>) => string = String): string | undefined {
  return value ? format(value) : undefined;
}

/** Shows the lines that have a value: `[{ label: 'contract.auto.model', value: whenSet(vehicle.modele) }, …]`. */
@Component({
  selector: 'ecl-info-lines',
  imports: [TRACK_EVENT_DIRECTIVES, TranslatePipe],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  host: { class: 'rows', '[hidden]': '!shown().length', '[style.display]': "'block'", '[style.--lx-clamp]': "'block'" },
  styles: `
    .key {
      --lx-list-item-grey-title-1-title-font-family: var(--font-family-bold);
      --lx-list-item-grey-title-1-title-font-size: var(--typescale-h2-headline-font-size);
      --lx-list-item-grey-title-1-title-line-height: var(--typescale-h2-headline-line-height);

      @media (min-width: 992px) {
        --lx-list-item-grey-title-1-title-font-size: var(--typescale-title-headline-font-size);
        --lx-list-item-grey-title-1-title-line-height: var(--typescale-title-headline-line-height);
      }
    }
  `,
  template: `
    @for (line of shown(); track $index) {
      @if (line.beside; as beside) {
        <lx-list-item-multiple-lines
          [columnOne]="true"
          [titlefirstColumn]="line.label | translate"
          [contribution]="line.value || '-'"
          [columnTwo]="true"
          [titleSecondColumn]="beside.label | translate"
          [date]="beside.value || '-'"
          [isTextSmaller]="true"
          [colorBg]="colorBg()"
          [padding]="true"
        />
      } @else {
        <lx-list-item-grey-title-1
          [class.key]="line.isKey"
          [trackEventClick]="line.tracking"
          [componentText]="line.value"
          [subtitle]="(line.label | translate) + (line.labelNote ? '\\n' + line.labelNote : '')"
          [iconLeftActive]="!!line.icon"
          [icon]="line.icon"
          [iconRightActive]="!!line.explain || !!line.hasInfoIcon"
          [isRightIconStill]="!line.explain"
          icon-2="g55-info-circle"
          [colorBg]="colorBg()"
          [disableCursorPointer]="!line.explain"
          [padding]="true"
          (checkEvent)="line.explain?.()"
        />
      }
    }
  `,
})
export class InfoLinesComponent {
  readonly lines = input.required<InfoLine[]>();
  /** "grey" for lines inside an open block. */
  readonly colorBg = input('white');

  protected readonly shown = computed(() => this.lines().filter(({ value, beside }) => value || beside?.value));
}
