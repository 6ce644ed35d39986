export interface StickyBoxMessage {
  /** Translation key. */
  text: string;
  /** Values of the text's placeholders. */
  options?: Record<string, unknown>;
}

export interface StickyBoxOptions {
  bottom: string;
  closeIcon: boolean;
  /** Whether the message tells of a success. If not, it is shown as an error. */
  green: boolean;
  icon: string;
  padding: boolean;
  /** Time until the message hides by itself, in milliseconds. */
  timer: number;
  timerOn: boolean;
  top: string;
}

/** Shows a success or an error to the customer, and replaces the message on screen. Use it for all such messages. */
export class ShowStickyBox {
  static readonly type = '[Sticky Box] Show';

  constructor(
    readonly message: StickyBoxMessage,
    readonly stickyBoxOptions?: Partial<StickyBoxOptions>,
    /** Name of the message in the analytics. */
    readonly trackLabel?: string,
  ) {}
}

export class ChangeStickyBoxHiddenProperty {
  static readonly type = '[Sticky Box] Change Hidden Property';

  constructor(readonly hidden: boolean) {}
}

/**
 * Closes the message if the customer has had the time to see it. Sent when a tap moves something to the place that it covers, or opens a
 * document, which the message may be about.
 */
export class HideSeenStickyBox {
  static readonly type = '[Sticky Box] Hide Seen';
}
