import { ComponentRef, Directive, inject } from '@angular/core';
import { ActivatedRoute, Router } from '@angular/router';
import { IonRouterOutlet } from '@ionic/angular';

interface View {
  url: string;
  ref: ComponentRef<unknown>;
}

/** Ionic's own, untyped. */
interface Stack {
  views: View[];
  createView(page: ComponentRef<unknown>, route: ActivatedRoute): View;
  getExistingView(route: ActivatedRoute): View | undefined;
}

/**
 * A page that was left stays in the outlet, and comes back when its address is opened again. Ionic forgets the query of that address:
 * a declaration for one contract would come back as that for another. Here, another query is another page.
 */
@Directive({ selector: 'ion-router-outlet[eclPagesByQuery]' })
export class PagesByQueryDirective {
  constructor() {
    const router = inject(Router);
    const stack = inject(IonRouterOutlet)['stackCtrl'] as Stack;
    const addressOf = (route: ActivatedRoute) =>
      router.serializeUrl(router.createUrlTree(['.'], { relativeTo: route, queryParams: route.snapshot.queryParams }));

    const createView = stack.createView.bind(stack);
    stack.createView = (page, route) => Object.assign(createView(page, route), { url: addressOf(route) });
    stack.getExistingView = (route) => {
      const view = stack.views.find(({ url }) => url === addressOf(route));
      view?.ref.changeDetectorRef.reattach();
      return view;
    };
  }
}
