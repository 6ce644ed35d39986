/*
 * Checks that the loader's delay counts from the start of the navigation and not from each part of
 * the code. It runs the real router on lazy test routes with fake timers.
 */
import { Component } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { testApp } from 'app/testing/test-app';
import { loaderFollowsCode } from './loader-follows-code';

@Component({ template: '' })
class Page {}

describe('loaderFollowsCode', () => {
  afterEach(() => void vi.useRealTimers());

  it('shows the loader half a second after the tap, even if each part of the code comes sooner', async () => {
    vi.useFakeTimers();
    // Each part takes 300 ms. The second is requested at 300 and arrives at 600, so the loader is
    // hidden at 450, shown at 550 and hidden at 650.
    const part = <Code>(code: Code) => new Promise<Code>((resolve) => setTimeout(() => resolve(code), 300));
    const routes = [{ path: 'a', loadChildren: () => part([{ path: '', loadComponent: () => part(Page) }]) }];
    const app = testApp({ routes });
    TestBed.runInInjectionContext(loaderFollowsCode);
    void app.router.navigateByUrl('/a');
    await vi.advanceTimersByTimeAsync(450);
    expect(app.isLoading()).toBe(false);
    await vi.advanceTimersByTimeAsync(100);
    expect(app.isLoading()).toBe(true);
    await vi.advanceTimersByTimeAsync(100);
    expect(app.isLoading()).toBe(false);
  });
});
