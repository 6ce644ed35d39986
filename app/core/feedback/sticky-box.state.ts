import { Injectable } from '@angular/core';
import { Action, Selector, State, StateContext } from '@ngxs/store';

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

const DEFAULT_OPTIONS: StickyBoxOptions = {
  bottom: '',
  closeIcon: true,
  green: false,
  icon: 'close-circle-sharp',
  padding: true,
  timer: 10000,
  timerOn: true,
  top: '24px',
};

/** The one way to tell the customer that something went wrong or well. Dropped while a message is on screen. */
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

interface StickyBoxStateModel {
  stickyBoxOptions: StickyBoxOptions;
  hidden: boolean;
  message: StickyBoxMessage;
  trackLabel?: string;
}

@State<StickyBoxStateModel>({
  name: 'sticky_box',
  defaults: { stickyBoxOptions: DEFAULT_OPTIONS, hidden: true, message: { text: '' } },
})
@Injectable()
export class StickyBoxState {
  @Selector()
  static stickyBox({ stickyBoxOptions }: StickyBoxStateModel): StickyBoxOptions {
    return stickyBoxOptions;
  }

  @Selector()
  static isHidden({ hidden }: StickyBoxStateModel): boolean {
    return hidden;
  }

  @Selector()
  static message({ message }: StickyBoxStateModel): StickyBoxMessage {
    return message;
  }

  @Selector()
  static trackLabel({ trackLabel }: StickyBoxStateModel): string | undefined {
    return trackLabel;
  }

  /** The message on screen, as it was sent. */
  @Selector()
  static shown({ hidden, message, stickyBoxOptions, trackLabel }: StickyBoxStateModel): ShowStickyBox | undefined {
    return hidden ? undefined : new ShowStickyBox(message, stickyBoxOptions, trackLabel);
  }

  @Action(ShowStickyBox)
  show({ getState, setState }: StateContext<StickyBoxStateModel>, { message, stickyBoxOptions, trackLabel }: ShowStickyBox) {
    if (!getState().hidden) return;
    setState({ stickyBoxOptions: { ...DEFAULT_OPTIONS, ...stickyBoxOptions }, hidden: false, message, trackLabel });
  }

  @Action(ChangeStickyBoxHiddenProperty)
  changeHidden({ patchState }: StateContext<StickyBoxStateModel>, { hidden }: ChangeStickyBoxHiddenProperty) {
    patchState({ hidden });
  }
}
