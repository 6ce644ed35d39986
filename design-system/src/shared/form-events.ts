import type { EventEmitter } from '@stencil/core';
import type { InputEventType } from './settings';

type EventName = 'update' | `lx${Capitalize<Exclude<InputEventType, 'update'>>}`;

/** A form control, with an emitter for each kind of event that it sends. */
type FormControl = { [name in EventName]?: EventEmitter } & {
  /** Holds back most events until the control has lost the focus once. */
  enableBlurFlag?: boolean;
  /** Whether the control has lost the focus once. */
  blurFlag?: boolean;
};

const KEYS: Record<string, InputEventType> = { keydown: 'keyDown', keyup: 'keyUp', keypress: 'keyPress' };

const nameOf = (kind: InputEventType) => (kind === 'update' ? kind : `lx${kind[0].toUpperCase()}${kind.slice(1)}`) as EventName;

/** Sends a form control's events, and keeps whether the control is touched or dirty. */
export function formEvents(control: FormControl) {
  const events = {
    /** Whether the control has had the focus. */
    touched: false,
    /** Whether the control has lost the focus, or its choice has changed. */
    dirty: false,

    /** Sends the event of this kind. With `enableBlurFlag`, only "blur" and "change" are sent until the control has lost the focus once. */
    send(kind: InputEventType, detail?: unknown) {
      const isLeft = kind === 'blur';
      events.touched ||= kind === 'focus';
      events.dirty ||= isLeft;
      if (!control.enableBlurFlag || control.blurFlag || isLeft || kind === 'change') control[nameOf(kind)]?.emit(detail);
      if (isLeft) control.blurFlag = true;
    },

    /** Sends the control's event for a native event of the field, with the text in the field. */
    sendText({ type, target }: Event) {
      events.send(KEYS[type] ?? (type as InputEventType), (target as HTMLInputElement).value);
    },
  };
  return events;
}

/**
 * Shows the value in its native field. The same text isn't written again, as this would undo a half-typed number.
 * The caret keeps its distance from the end of the text, as the page may correct a text while it is typed.
 */
export function showValue(field: HTMLInputElement | HTMLTextAreaElement, value: string | undefined) {
  const text = value ?? '';
  if (field.value === text) return;
  // Browsers don't tell the position of the caret in fields for numbers and e-mail addresses.
  const caret = field.matches(':focus') ? field.selectionEnd : null;
  const following = field.value.length - (caret ?? 0);
  field.value = text;
  if (caret === null) return;
  const place = Math.max(0, text.length - following);
  field.setSelectionRange(place, place);
}
