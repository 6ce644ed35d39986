import { FunctionalComponent, h } from '@stencil/core';

export const ENGLISH_MONTHS = [
  'January',
  'February',
  'March',
  'April',
  'May',
  'June',
  'July',
  'August',
  'September',
  'October',
  'November',
  'December',
];

/** An arrow beside a picker's title. */
export const arrow = (icon: string, label: string, onClick: () => void) => (
  <button type="button" class="arrow" aria-label={label} onClick={onClick}>
    <lx-ionicon name={icon} size="2.4rem" />
  </button>
);

/** A month's name whose end goes where the window is narrow; what stays tells it from the others. */
export function monthName(names: string[], month: Date) {
  const name = names[month.getMonth()];
  const isShared = (length: number) => names.some((other) => other !== name && other.startsWith(name.slice(0, length)));
  let length = 3;
  while (length < name.length && isShared(length)) length++;
  return [name.slice(0, length), <span class="rest">{name.slice(length)}</span>];
}

export interface PickerCell {
  text: string | number;
  /** Read out in place of the text. */
  label?: string;
  id?: string;
  isSelected?: boolean;
  /** Today, or the present time. */
  isNow?: boolean;
  isDisabled?: boolean;
  /** A day of another month, which the keyboard reaches by way of that month. */
  isOutside?: boolean;
}

interface PickerGridProps {
  columns: number;
  headings?: string[];
  cells: PickerCell[];
  /** Place of the cell that the Tab key leads to; the arrow keys go on from there. */
  current: number;
  onPick: (at: number) => void;
  /** A key leads to the cell at this place, which may lie outside the grid. */
  onMove: (at: number) => void;
  /** A key leads to another month. */
  onTurn?: (months: number) => void;
}

/** A picker's days or hours, in rows. An element calls `followFocus` after each rendering, and `enterPicker` once it has loaded. */
export const PickerGrid: FunctionalComponent<PickerGridProps> = (props) => {
  const { columns, headings, cells, current } = props;
  const rows = Array.from({ length: Math.ceil(cells.length / columns) }, (_, row) => row * columns);
  return (
    <table role="grid" aria-labelledby="title">
      {headings && (
        <thead>
          <tr>
            {headings.map((heading) => (
              <th scope="col">{heading}</th>
            ))}
          </tr>
        </thead>
      )}
      <tbody>
        {rows.map((start) => (
          <tr>{cells.slice(start, start + columns).map((cell, column) => renderCell(cell, start + column, current, props))}</tr>
        ))}
      </tbody>
    </table>
  );
};

const renderCell = (cell: PickerCell, at: number, current: number, props: PickerGridProps) => (
  <td
    id={cell.id}
    class={{ selected: !!cell.isSelected, now: !!cell.isNow, disabled: !!cell.isDisabled, outside: !!cell.isOutside }}
    tabindex={cell.isOutside ? undefined : at === current ? 0 : -1}
    aria-hidden={cell.isOutside ? 'true' : undefined}
    aria-label={cell.label}
    aria-selected={String(!!cell.isSelected)}
    aria-disabled={cell.isDisabled ? 'true' : undefined}
    aria-current={cell.isNow ? 'true' : undefined}
    onClick={() => props.onPick(at)}
    onKeyDown={(event) => takeKey(event, at, props)}
  >
    <span>{cell.text}</span>
  </td>
);

function takeKey(event: KeyboardEvent, at: number, { columns, onPick, onMove, onTurn }: PickerGridProps) {
  const column = at % columns;
  const steps: Record<string, number> = {
    ArrowLeft: -1,
    ArrowRight: 1,
    ArrowUp: -columns,
    ArrowDown: columns,
    Home: -column,
    End: columns - 1 - column,
  };
  const months: Record<string, number> = { PageUp: -1, PageDown: 1 };
  if (event.key === 'Enter' || event.key === ' ') onPick(at);
  else if (event.key in steps) onMove(at + steps[event.key]);
  else if (event.key in months && onTurn) onTurn(months[event.key] * (event.shiftKey ? 12 : 1));
  else return;
  event.preventDefault();
}

const tabStop = (picker: HTMLElement) => picker.shadowRoot!.querySelector<HTMLElement>('td[tabindex="0"]');

/** A picker that opens with the attribute `autofocus` takes the focus. */
export const enterPicker = (picker: HTMLElement) => picker.autofocus && tabStop(picker)?.focus();

/** Leads the focus to the cell that the keys have reached. */
export const followFocus = (picker: HTMLElement) => picker.shadowRoot!.activeElement?.matches('td') && tabStop(picker)?.focus();
