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

/** Draws an arrow beside a picker's title. An arrow doesn't lose the focus when it becomes disabled. */
export const arrow = (icon: string, label: string, onClick: () => void, isDisabled = false) => (
  <button type="button" class="arrow" aria-label={label} aria-disabled={String(isDisabled)} onClick={() => isDisabled || onClick()}>
    <lx-ionicon name={icon} size="2.4rem" />
  </button>
);

/** Draws the name of a month. In a narrow window, only its beginning is visible, long enough to differ from the other months. */
export function monthName(names: string[], month: Date) {
  const name = names[month.getMonth()] ?? '';
  const isShared = (length: number) => names.some((other) => other !== name && other.startsWith(name.slice(0, length)));
  let length = 3;
  while (length < name.length && isShared(length)) length++;
  return [name.slice(0, length), <span class="rest">{name.slice(length)}</span>];
}

export interface PickerCell {
  text: string | number;
  /** Text for screen readers, in place of `text`. */
  label?: string;
  id?: string;
  isSelected?: boolean;
  /** Marks the cell as the current one: today, the current time, or the year shown while no date is set. */
  isNow?: boolean;
  isDisabled?: boolean;
  /** Further CSS classes. */
  look?: string;
  /** Whether the day belongs to another month. The keyboard reaches such a day only in the calendar of its own month. */
  isOutside?: boolean;
}

interface PickerGridProps {
  columns: number;
  headings?: string[];
  cells: PickerCell[];
  /** Index of the cell that the keyboard has reached. */
  current: number;
  /** Called with the index of a tapped cell. */
  onPick: (at: number) => void;
  /**
   * Called when a key chooses the cell that the keyboard has reached. That cell may not be drawn yet, as keys can be faster than the
   * drawing.
   */
  onEnter: () => void;
  /** Called when a key moves on by this number of cells, which may lead out of the grid. */
  onMove: (steps: number) => void;
  /** Called when a key moves on by this number of months. */
  onTurn?: (months: number) => void;
}

/**
 * Draws the cells of a picker, such as days or half hours, in a grid. An element that uses this grid calls `followFocus` after each
 * rendering. If it can open with the attribute `autofocus`, it also calls `enterPicker` once it has loaded.
 */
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
    // The other cells have the tab index -1 rather than none, so that the old cell keeps the focus until the new one has it.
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

/** Draws the two buttons that cancel or confirm a choice. */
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

/**
 * Moves the focus into a picker that opens with the attribute `autofocus`. First scrolls the whole picker into view, as the browser would
 * only scroll to the focused cell: in a low window, the month would be hidden.
 */
export function enterPicker(picker: HTMLElement) {
  if (!picker.autofocus) return;
  picker.scrollIntoView({ block: 'nearest' });
  tabStop(picker)?.focus();
}

/** Moves the focus to the cell that the keyboard has reached, if a cell has the focus. With `isLed`, the focus may be elsewhere. */
export const followFocus = (picker: HTMLElement, isLed = false) =>
  (isLed || picker.shadowRoot!.activeElement?.matches('td')) && tabStop(picker)?.focus();
