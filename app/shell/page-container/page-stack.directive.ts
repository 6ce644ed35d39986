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
  /** Position in the browser's history. */
  place?: number;
  unlistenEvents: () => void;
  /** The element that had the focus when the page was left. */
  focused?: HTMLElement | null;
}

/** Ionic's internal stack of pages, which has no types. */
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
 * Keeps the earlier pages in the outlet, and shows them again when their URL is reopened. Ionic's own stack has faults that are corrected
 * here:
 * - It ignores the query of a URL, so a declaration for one contract would come back as one for another. Here, a URL with another query is
 * another page.
 * - It mistakes a step forward in the history for a step back, and drops the earlier pages. Here, each page has its position in the
 * history.
 * - It shows a page that is reopened by a tap as it was left. Here, only going back restores the scroll position and the focus: a tap opens
 * the page at its top or, if the route has `opensAnew`, creates it anew.
 * - It shows some pages without their transition, before they are drawn.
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
      if (!isResumed && view !== left) {
        // Also for a new page: Firefox gives it the scroll position of an earlier page that had the same place in the outlet.
        // Before this event, the page is hidden and has no height, so it can't scroll.
        view.element.addEventListener('ionViewWillEnter', () => scrollToTop(view), { once: true });
      }
      // From now on, taps are meant for the new page, although the previous one is still visible.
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

    // A tap on a link to the open page scrolls to its top.
    router.events.subscribe((event) => {
      if (event instanceof NavigationSkipped && !isStepInHistory(router)) scrollToTop(stack.activeView);
    });
  }
}
