export const DEFAULT_TEXT = 'loader.default.text';

export class ShowLoader {
  static readonly type = '[Loader] Show';

  constructor(readonly text = DEFAULT_TEXT) {}
}

export class HideLoader {
  static readonly type = '[Loader] Hide';
}
