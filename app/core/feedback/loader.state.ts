/*
 * Keeps the loader as a count of open shows rather than a switch, so that overlapping work can
 * share it. Pausing only masks the visibility for readers and leaves the count alone.
 */
import { Injectable } from '@angular/core';
import { Action, State, StateContext, StateToken } from '@ngxs/store';
import { selectorOf } from 'app/core/state/selector-of';
import { DEFAULT_TEXT, HideLoader, PauseLoader, ShowLoader } from './loader.actions';

interface LoaderStateModel {
  isVisible: boolean;
  text: string;
  /** Number of shows without a matching hide. */
  count: number;
  isPaused?: boolean;
}

const HIDDEN: LoaderStateModel = { isVisible: false, text: DEFAULT_TEXT, count: 0 };

const LOADER = new StateToken<LoaderStateModel>('loader');
const select = selectorOf(LOADER);

/** The one loader over the whole screen. It disappears once it has been hidden as often as shown. */
@State<LoaderStateModel>({ name: LOADER, defaults: HIDDEN })
@Injectable()
export class LoaderState {
  static readonly isVisible = select(({ isVisible, isPaused }) => isVisible && !isPaused);
  static readonly text = select(({ text }) => text);

  @Action(ShowLoader)
  show({ getState, patchState }: StateContext<LoaderStateModel>, { text }: ShowLoader) {
    // The newest text wins. After shows of A and B, one hide leaves the count at 1 and B on
    // screen.
    patchState({ isVisible: true, text, count: getState().count + 1 });
  }

  @Action(HideLoader)
  hide({ getState, patchState }: StateContext<LoaderStateModel>) {
    const { count } = getState();
    // The last hide also resets the text. A pause outlasts it, as HIDDEN has no `isPaused`. At 0
    // neither condition holds, so a surplus hide can't make the count negative.
    if (count === 1) patchState(HIDDEN);
    if (count > 1) patchState({ count: count - 1 });
  }

  @Action(PauseLoader)
  pause({ patchState }: StateContext<LoaderStateModel>, { isPaused }: PauseLoader) {
    patchState({ isPaused });
  }
}
