export interface StickyBoxMessage {
  /** Translation key. */
  text: string;
  /** Values of the text's placeholders. */
  options?: Record<string, unknown>;
}

export interface StickyBoxOptions {
  bottom: string;
  closeIcon: boolean;
  /** A success; an error otherwise. */
  green: boolean;
  icon: string;
  padding: boolean;
  /** Time until the message hides by itself, in milliseconds. */
  timer: number;
  timerOn: boolean;
  top: string;
}

/** The one way to tell the customer that something went wrong or well. It takes the place of the message on screen. */
export class ShowStickyBox {
  static readonly type = '[Sticky Box] Show';

  constructor(
    readonly message: StickyBoxMessage,
    readonly stickyBoxOptions?: Partial<StickyBoxOptions>,
    /** What analytics call this message. */
    readonly trackLabel?: string,
  ) {}
}

export class ChangeStickyBoxHiddenProperty {
  static readonly type = '[Sticky Box] Change Hidden Property';

  constructor(readonly hidden: boolean) {}
}
