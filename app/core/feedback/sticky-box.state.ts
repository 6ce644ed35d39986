import { Injectable } from '@angular/core';
import { Action, Selector, State, StateContext } from '@ngxs/store';
import { ChangeStickyBoxHiddenProperty, ShowStickyBox, StickyBoxMessage, StickyBoxOptions } from './sticky-box.actions';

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

  /** The newest message takes the place of the one before it: a failure must not stand behind an older success. */
  @Action(ShowStickyBox)
  show({ setState }: StateContext<StickyBoxStateModel>, { message, stickyBoxOptions, trackLabel }: ShowStickyBox) {
    setState({ stickyBoxOptions: { ...DEFAULT_OPTIONS, ...stickyBoxOptions }, hidden: false, message, trackLabel });
  }

  @Action(ChangeStickyBoxHiddenProperty)
  changeHidden({ patchState }: StateContext<StickyBoxStateModel>, { hidden }: ChangeStickyBoxHiddenProperty) {
    patchState({ hidden });
  }
}
