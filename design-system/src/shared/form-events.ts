import type { EventEmitter } from '@stencil/core';
import type { InputEventType } from './settings';

type EventName = 'update' | `lx${Capitalize<Exclude<InputEventType, 'update'>>}`;

/** An element that takes input, with an emitter for each kind of event that it sends. */
type FormControl = { [name in EventName]?: EventEmitter } & {
  /** Holds most events back until the control has been left once. */
  enableBlurFlag?: boolean;
  /** The control has been left. */
  blurFlag?: boolean;
};

const KEYS: Record<string, InputEventType> = { keydown: 'keyDown', keyup: 'keyUp', keypress: 'keyPress' };

const nameOf = (kind: InputEventType) => (kind === 'update' ? kind : `lx${kind[0].toUpperCase()}${kind.slice(1)}`) as EventName;

/** Sends a form control's events and knows what its state queries answer. */
export function formEvents(control: FormControl) {
  const events = {
    /** The control has had the focus. */
    touched: false,
    /** The control has been left, or its choice has changed. */
    dirty: false,

    /** Sends the event of this kind; behind `enableBlurFlag`, only "blur" and "change" pass until the control has been left once. */
    send(kind: InputEventType, detail?: unknown) {
      const isLeft = kind === 'blur';
      events.touched ||= kind === 'focus';
      events.dirty ||= isLeft;
      if (!control.enableBlurFlag || control.blurFlag || isLeft || kind === 'change') control[nameOf(kind)]?.emit(detail);
      if (isLeft) control.blurFlag = true;
    },

    /** Sends the kind that a native event of the field is of, with the text in the field. */
    sendText({ type, target }: Event) {
      events.send(KEYS[type] ?? (type as InputEventType), (target as HTMLInputElement).value);
    },
  };
  return events;
}

/**
 * Shows the value in its native field. Only another text is written, as that would undo a number half typed.
 * The caret keeps what follows it, as the page may correct a text that is being typed.
 */
export function showValue(field: HTMLInputElement | HTMLTextAreaElement, value: string | undefined) {
  const text = value ?? '';
  if (field.value === text) return;
  // Fields for numbers and e-mail addresses don't tell where it is.
  const caret = field.matches(':focus') ? field.selectionEnd : null;
  const following = field.value.length - (caret ?? 0);
  field.value = text;
  if (caret === null) return;
  const place = Math.max(0, text.length - following);
  field.setSelectionRange(place, place);
}
