import { Injectable } from '@angular/core';
import { Action, Selector, State, StateContext } from '@ngxs/store';
import { DEFAULT_TEXT, HideLoader, ShowLoader } from './loader.actions';

interface LoaderStateModel {
  isVisible: boolean;
  text: string;
  /** Shows that no hide has matched yet. */
  count: number;
}

const HIDDEN: LoaderStateModel = { isVisible: false, text: DEFAULT_TEXT, count: 0 };

/** The one loader over the whole screen: it stays until as many hides as shows have come. */
@State<LoaderStateModel>({ name: 'loader', defaults: HIDDEN })
@Injectable()
export class LoaderState {
  @Selector()
  static isVisible({ isVisible }: LoaderStateModel): boolean {
    return isVisible;
  }

  @Selector()
  static text({ text }: LoaderStateModel): string {
    return text;
  }

  @Action(ShowLoader)
  show({ getState, setState }: StateContext<LoaderStateModel>, { text }: ShowLoader) {
    setState({ isVisible: true, text, count: getState().count + 1 });
  }

  @Action(HideLoader)
  hide({ getState, setState, patchState }: StateContext<LoaderStateModel>) {
    const { count } = getState();
    if (count === 1) setState(HIDDEN);
    if (count > 1) patchState({ count: count - 1 });
  }
}
