import { ComponentRef, Directive, inject } from '@angular/core';
import { ActivatedRoute, NavigationSkipped, Router } from '@angular/router';
import { IonRouterOutlet } from '@ionic/angular';
import { innermostFocus } from 'app/core/device/innermost-focus';
import { placeInHistory } from 'app/core/device/place-in-history';
import { WindowService } from 'app/core/device/window.service';
import { pageComes, pageShows } from './coming-pages';
import { isStepInHistory } from './step-in-history';

interface View {
  url: string;
  ref: ComponentRef<unknown>;
  element: HTMLElement;
  /** In the browser's history. */
  place?: number;
  unlistenEvents: () => void;
  /** What had the focus when the page was left. */
  focused?: HTMLElement | null;
}

/** Ionic's own, untyped. */
interface Stack {
  views: View[];
  activeView?: View;
  createView(page: ComponentRef<unknown>, route: ActivatedRoute): View;
  getExistingView(route: ActivatedRoute): View | undefined;
  setActive(view: View): Promise<unknown>;
  transition(entering: View, leaving: View | undefined, direction: string | undefined, ...more: unknown[]): Promise<boolean>;
  insertView(view: View, direction: 'root' | 'forward' | 'back'): View[];
}

const scrollToTop = (view?: View) => void view?.element.querySelector('ion-content')?.scrollToTop();

/**
 * A page that was left stays in the outlet, and comes back when its address is opened again. Ionic knows less of the browser than that takes:
 * - It forgets the query of an address: a declaration for one contract would come back as that for another. Here, another query is another page.
 * - It takes a step forward in the history for one back, and gives up the pages before. Here, each page has its place in the history.
 * - A page that is opened by a tap would begin where it was left. Here, only the way back leads there, and to what had the focus. Where the
 *   route says `opensAnew`, nothing of the former visit is left either.
 * - Some pages would come without their transition, and show before they are drawn.
 */
@Directive({ selector: 'ion-router-outlet[eclPageStack]' })
export class PageStackDirective {
  constructor() {
    const router = inject(Router);
    const { window } = inject(WindowService);
    const stack = inject(IonRouterOutlet)['stackCtrl'] as Stack;
    const addressOf = (route: ActivatedRoute) =>
      router.serializeUrl(router.createUrlTree(['.'], { relativeTo: route, queryParams: route.snapshot.queryParams }));

    const createView = stack.createView.bind(stack);
    stack.createView = (page, route) => Object.assign(createView(page, route), { url: addressOf(route) });
    stack.getExistingView = (route) => {
      const view = stack.views.find(({ url }) => url === addressOf(route));
      if (view && route.snapshot.data['opensAnew'] && !isStepInHistory(router)) {
        stack.views = stack.views.filter((each) => each !== view);
        view.ref.destroy();
        view.unlistenEvents();
        return undefined;
      }
      view?.ref.changeDetectorRef.reattach();
      return view;
    };

    let held: View[] = [];
    const setActive = stack.setActive.bind(stack);
    stack.setActive = (view) => {
      held = [...stack.views];
      const { activeView: left } = stack;
      const isResumed = isStepInHistory(router);
      if (left?.element.contains(document.activeElement)) left.focused = innermostFocus();
      if (!isResumed && view !== left && held.includes(view)) {
        // Until then, it is hidden and has no height.
        view.element.addEventListener('ionViewWillEnter', () => scrollToTop(view), { once: true });
      }
      // What is tapped from now on is meant for the page that comes, though the one before still shows.
      if (left) left.element.inert = true;
      view.element.inert = false;
      pageComes(view.element);
      return setActive(view).finally(() => {
        pageShows(view.element);
        if (isResumed && view === stack.activeView) view.focused?.focus({ preventScroll: true });
      });
    };
    const transition = stack.transition.bind(stack);
    stack.transition = (entering, leaving, direction = 'forward', ...more) => transition(entering, leaving, direction, ...more);
    const insertView = stack.insertView.bind(stack);
    stack.insertView = (view, direction) => {
      const place = (view.place = placeInHistory(window));
      if (direction === 'root' || !isStepInHistory(router)) return insertView(view, direction);
      stack.activeView = view;
      stack.views = [...held.filter((each) => each !== view && each.place! < place), view];
      return [...stack.views];
    };

    // Who taps on the way to the open page wants to see its beginning.
    router.events.subscribe((event) => {
      if (event instanceof NavigationSkipped && !isStepInHistory(router)) scrollToTop(stack.activeView);
    });
  }
}
