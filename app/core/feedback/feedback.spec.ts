/*
 * Tests the loader's and the message's states through a real store: each test dispatches actions,
 * then reads the selectors. The loader's rows show that shows and hides are counted, so
 * overlapping requests share one loader.
 */
import { TestBed } from '@angular/core/testing';
import { Store, provideStore } from '@ngxs/store';
import { HideLoader, PauseLoader, ShowLoader } from './loader.actions';
import { LoaderState } from './loader.state';
import { ShowStickyBox } from './sticky-box.actions';
import { StickyBoxState } from './sticky-box.state';

describe('the loader and the message', () => {
  let store: Store;

  beforeEach(() => {
    TestBed.configureTestingModule({ providers: [provideStore([LoaderState, StickyBoxState])] });
    store = TestBed.inject(Store);
  });

  // `show()` without a text passes `undefined`, so `ShowLoader` uses its default text.
  const [show, hide] = [(text?: string) => new ShowLoader(text), () => new HideLoader()];

  // In the pause row, show, hide and show leave one request open: the loader stays hidden, but its
  // text is already "A". After the last hide, the text is the default again.
  it.each([
    ['keeps the loader until the last request is over', [show(), show(), hide()], true, 'loader.default.text'],
    ['hides the loader after the last request', [show('A'), show('B'), hide(), hide()], false, 'loader.default.text'],
    ['shows the latest text', [show('A'), show('B'), hide()], true, 'B'],
    ['hides the loader during a pause, whatever happens meanwhile', [new PauseLoader(true), show(), hide(), show('A')], false, 'A'],
    ['shows the loader again after a pause', [show('A'), new PauseLoader(true), new PauseLoader(false)], true, 'A'],
    ['ignores a hide without a show', [hide(), show(), hide()], false, 'loader.default.text'],
  ])('%s', (_, actions, isVisible, text) => {
    // The state is read straight after the dispatch, so the handlers must finish synchronously.
    actions.forEach((action) => store.dispatch(action));
    expect(store.selectSnapshot(LoaderState.isVisible)).toBe(isVisible);
    expect(store.selectSnapshot(LoaderState.text)).toBe(text);
  });

  it('shows the newest message, without the options of the previous one', () => {
    store.dispatch([new ShowStickyBox({ text: 'one' }, { green: true, timer: 3000 }), new ShowStickyBox({ text: 'two' })]);
    expect(store.selectSnapshot(StickyBoxState.message).text).toBe('two');
    // The first message's `green` and 3000 must not carry over: these are the values without
    // options.
    expect(store.selectSnapshot(StickyBoxState.stickyBox)).toMatchObject({ green: false, timer: 10000, top: '24px' });
  });
});
