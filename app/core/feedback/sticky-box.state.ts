/*
 * Holds the one message on screen, its look and whether it is hidden. A show writes the whole
 * state anew, while hiding changes only the flag, so the content remains until the next show.
 * `shown` turns the state back into an action, which can be dispatched later to restore the
 * message.
 */
import { Injectable } from '@angular/core';
import { Action, State, StateContext, StateToken } from '@ngxs/store';
import { selectorOf } from 'app/core/state/selector-of';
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

const STICKY_BOX = new StateToken<StickyBoxStateModel>('sticky_box');
const select = selectorOf(STICKY_BOX);

@State<StickyBoxStateModel>({
  name: STICKY_BOX,
  defaults: { stickyBoxOptions: DEFAULT_OPTIONS, hidden: true, message: { text: '' } },
})
@Injectable()
export class StickyBoxState {
  static readonly stickyBox = select(({ stickyBoxOptions }) => stickyBoxOptions);
  static readonly isHidden = select(({ hidden }) => hidden);
  static readonly message = select(({ message }) => message);
  static readonly trackLabel = select(({ trackLabel }) => trackLabel);

  /** An action that would show the message on screen again; undefined if there is no message. */
  static readonly shown = select(({ hidden, message, stickyBoxOptions, trackLabel }) =>
    hidden ? undefined : new ShowStickyBox(message, stickyBoxOptions, trackLabel),
  );

  /** The newest message replaces the one before: a failure must not stay behind an older success. */
  @Action(ShowStickyBox)
  show({ setState }: StateContext<StickyBoxStateModel>, { message, stickyBoxOptions, trackLabel }: ShowStickyBox) {
    // Replaces the state instead of patching it: a message without a `trackLabel` must not inherit
    // the label of the one before. Options left out come from the defaults, not from the previous
    // message: after a green one, `{ timer: 5000 }` gives an error that hides after 5 seconds.
    setState({ stickyBoxOptions: { ...DEFAULT_OPTIONS, ...stickyBoxOptions }, hidden: false, message, trackLabel });
  }

  @Action(ChangeStickyBoxHiddenProperty)
  changeHidden({ patchState }: StateContext<StickyBoxStateModel>, { hidden }: ChangeStickyBoxHiddenProperty) {
    // Setting `hidden` to false brings the last message back with its options.
    patchState({ hidden });
  }
}
