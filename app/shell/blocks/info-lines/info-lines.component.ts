import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { TRACK_EVENT_DIRECTIVES } from 'app/core/tracking/track-event.directives';

/** A value under its label. */
export interface InfoLine {
  /** Translation key. */
  label: string;
  /** Follows the label on a line of its own. */
  labelNote?: string;
  /** As it is shown. Without it, the line is hidden. */
  value: string | undefined;
  /** Shows the value large: the one figure that matters most on its page. */
  isKey?: boolean;
  /** A second value at its right, which "-" stands for while it is missing. */
  beside?: Pick<InfoLine, 'label' | 'value'>;
  /** Name of the icon at the left. */
  icon?: string;
  /** Tells more: the line has an "i" at the right, and a tap does this. */
  explain?: () => void;
  /** The "i" stands there alone. */
  hasInfoIcon?: boolean;
  /** Sent with that tap. */
  tracking?: string;
}

/** The value as `format` writes it, nothing when it isn't set: absent, empty or 0. */
export function whenSet<T>(value: T, format: (value: NonNullable<T>) => string = String): string | undefined {
  return value ? format(value) : undefined;
}

/** The lines that have a value: `[{ label: 'contract.auto.model', value: whenSet(vehicle.modele) }, …]`. */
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
  /** "grey" within an opened block. */
  readonly colorBg = input('white');

  protected readonly shown = computed(() => this.lines().filter(({ value, beside }) => value || beside?.value));
}
