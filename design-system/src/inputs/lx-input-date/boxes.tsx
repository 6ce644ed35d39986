import { h } from '@stencil/core';
import { languageOf } from '../../shared/dates';
import type { BoxLayout } from './box-layout';
import type { LxInputDate } from './lx-input-date';

interface BoxesProps {
  field: Pick<LxInputDate, 'locale' | 'inputMode' | 'datePlaceholders' | 'disabled' | 'formHasError'>;
  layout: BoxLayout;
  texts: string[];
  /** 0 for a single value or the start of a period, 1 for the end. */
  part: number;
  /** Label of the start or end of a period, for screen readers. */
  name?: string;
  /** Returns the event listeners of the box at this position. */
  listeners: (at: number) => object;
}

/** The boxes of a date or time, with signs between them. A dash follows the start of a period. */
export function boxes({ field, layout, texts, part, name, listeners }: BoxesProps) {
  const { isRange, sign } = layout;
  const nameOf = new Intl.DisplayNames(languageOf(field.locale), { type: 'dateTimeField' });
  const first = part * 3;
  const kinds = layout.kinds.slice(first, first + 3);
  const renderSign = (text: string, at: number) => (
    <span class={{ sign: true, to: text === '-', blank: !texts[at] }} aria-hidden="true">
      {text}
    </span>
  );
  return (
    <span class="date" role={name && 'group'} aria-label={name}>
      {kinds.map((kind, place) => {
        const at = first + place;
        return [
          <input
            id={`slot-${at}`}
            name={`slot-${at}`}
            class={`input ${kind}`}
            type="text"
            autocomplete="off"
            inputmode={field.inputMode}
            maxlength={kind === 'year' ? 4 : 2}
            placeholder={field.datePlaceholders?.[kind]}
            disabled={field.disabled}
            aria-label={nameOf.of(kind)}
            aria-invalid={String(!!field.formHasError)}
            {...listeners(at)}
          />,
          place < kinds.length - 1 && renderSign(sign, at),
        ];
      })}
      {isRange && !part && renderSign('-', 2)}
    </span>
  );
}
