/*
 * Checks which messages close when a tap is followed by a navigation. Each case shows a message,
 * waits `since` milliseconds, taps and opens another page, all on fake time, then looks whether
 * the text is still there.
 */
import { TestBed } from '@angular/core/testing';
import { UpdateIsLogged } from 'app/authentication/state/user.actions';
import { UserState } from 'app/authentication/state/user.state';
import { ShowStickyBox } from 'app/core/feedback/sticky-box.actions';
import { testApp } from 'app/testing/test-app';
import { StickyBoxComponent } from './sticky-box.component';

describe('StickyBoxComponent', () => {
  afterEach(() => void vi.useRealTimers());

  // A failure counts as noticed after 1000 ms or a tenth of its `timer`, if that is longer: 60000
  // gives 6000, so 1500 is too short.
  it.each([
    { what: 'a failure that was there for long enough', isLogged: true, green: false, since: 1500, closes: true },
    { what: 'a failure that came just before the tap', isLogged: true, green: false, since: 300, closes: false },
    { what: 'a long failure that nobody can have read yet', isLogged: true, green: false, timer: 60000, since: 1500, closes: false },
    { what: 'a success that came just before the tap', isLogged: true, green: true, since: 300, closes: true },
    { what: 'a failure before the login', isLogged: false, green: false, since: 300, closes: true },
  ])('$what closes when a tap leads to another page: $closes', async ({ isLogged, since, closes, ...options }) => {
    vi.useFakeTimers();
    const app = testApp({ states: [UserState] });
    app.store.dispatch(new UpdateIsLogged(isLogged));
    TestBed.createComponent(StickyBoxComponent).detectChanges();
    app.store.dispatch(new ShowStickyBox({ text: 'a.text' }, options));
    TestBed.tick();
    await vi.advanceTimersByTimeAsync(since);
    // Must precede the navigation, which closes the message only if a tap has marked it as seen.
    document.body.click();
    void app.router.navigateByUrl('/next');
    await vi.advanceTimersByTimeAsync(100);
    expect(app.message()).toBe(closes ? undefined : 'a.text');
  });
});
