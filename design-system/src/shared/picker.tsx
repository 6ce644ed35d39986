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

/** An arrow beside a picker's title. One that leads nowhere keeps the focus that it has. */
export const arrow = (icon: string, label: string, onClick: () => void, isDisabled = false) => (
  <button type="button" class="arrow" aria-label={label} aria-disabled={String(isDisabled)} onClick={() => isDisabled || onClick()}>
    <lx-ionicon name={icon} size="2.4rem" />
  </button>
);

/** A month's name whose end goes where the window is narrow; what stays tells it from the others. */
export function monthName(names: string[], month: Date) {
  const name = names[month.getMonth()] ?? '';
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
  /** Further classes. */
  look?: string;
  /** A day of another month, which the keyboard reaches by way of that month. */
  isOutside?: boolean;
}

interface PickerGridProps {
  columns: number;
  headings?: string[];
  cells: PickerCell[];
  /** Place of the cell that the keys have reached. */
  current: number;
  /** The cell at this place was tapped. */
  onPick: (at: number) => void;
  /** The keys choose the cell that they have reached. It may not be drawn yet: keys can be quicker. */
  onEnter: () => void;
  /** The keys go on by so many cells, maybe out of the grid. */
  onMove: (steps: number) => void;
  /** The keys go on by so many months. */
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
    class={{
      selected: !!cell.isSelected,
      now: !!cell.isNow,
      disabled: !!cell.isDisabled,
      outside: !!cell.isOutside,
      [cell.look ?? '']: true,
    }}
    // Without a tab index, a cell that has the focus would lose it before the new one has it.
    tabindex={at === current && !cell.isOutside ? 0 : -1}
    aria-hidden={cell.isOutside ? 'true' : undefined}
    aria-label={cell.label}
    aria-selected={String(!!cell.isSelected)}
    aria-disabled={cell.isDisabled ? 'true' : undefined}
    aria-current={cell.isNow ? 'true' : undefined}
    onClick={() => props.onPick(at)}
    onKeyDown={(event) => takeKey(event, at % props.columns, props)}
  >
    <span>{cell.text}</span>
  </td>
);

function takeKey(event: KeyboardEvent, column: number, { columns, onEnter, onMove, onTurn }: PickerGridProps) {
  const steps: Record<string, number> = {
    ArrowLeft: -1,
    ArrowRight: 1,
    ArrowUp: -columns,
    ArrowDown: columns,
    Home: -column,
    End: columns - 1 - column,
  };
  const months: Record<string, number> = { PageUp: -1, PageDown: 1 };
  if (event.key === 'Enter' || event.key === ' ') onEnter();
  else if (event.key in steps) onMove(steps[event.key]);
  else if (event.key in months && onTurn) onTurn(months[event.key] * (event.shiftKey ? 12 : 1));
  else return;
  event.preventDefault();
}

/** The two buttons that end a choice. */
export const endButtons = (picker: { cancelButton: string; confirmButton: string }, cancel: () => void, confirm: () => void) => (
  <div class="buttons">
    <button type="button" onClick={cancel}>
      {picker.cancelButton}
    </button>
    <button type="button" onClick={confirm}>
      {picker.confirmButton}
    </button>
  </div>
);

const tabStop = (picker: HTMLElement) => picker.shadowRoot!.querySelector<HTMLElement>('td[tabindex="0"]');

/** A picker that opens with the attribute `autofocus` takes the focus. */
export const enterPicker = (picker: HTMLElement) => picker.autofocus && tabStop(picker)?.focus();

/** Leads the focus to the cell that the keys have reached; `isLed` also from elsewhere. */
export const followFocus = (picker: HTMLElement, isLed = false) =>
  (isLed || picker.shadowRoot!.activeElement?.matches('td')) && tabStop(picker)?.focus();
