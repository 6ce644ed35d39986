export const DEFAULT_TEXT = 'loader.default.text';

export class ShowLoader {
  static readonly type = '[Loader] Show';

  constructor(readonly text = DEFAULT_TEXT) {}
}

export class HideLoader {
  static readonly type = '[Loader] Hide';
}

/** Hides the loader while a question is open that it would cover, even if `ShowLoader` comes meanwhile. */
export class PauseLoader {
  static readonly type = '[Loader] Pause';

  constructor(readonly isPaused: boolean) {}
}
