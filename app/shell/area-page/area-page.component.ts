import { Component, inject } from '@angular/core';
import { ActivatedRoute } from '@angular/router';
import { Navigate } from '@ngxs/router-plugin';
import { Store } from '@ngxs/store';
import { CONTACT_ROUTE, LOGIN_ROUTE } from 'app/core/app-constants';
import { ResultBlockComponent } from '../blocks/result-block/result-block.component';
import { homeTarget } from '../navigation-header/home-target';
import { SCREEN_IMPORTS } from '../screen-imports';

/** Stands in for the pages of an area that are still to come, and leads back. */
@Component({
  selector: 'ecl-area-page',
  imports: [ResultBlockComponent, SCREEN_IMPORTS],
  template: `
    <ecl-screen width="form" [heading]="title">
      <div class="sheet">
        <ecl-result-block picture="icons/state-empty.svg" [buttonText]="help.button" [texts]="[help.text]" (buttonClicked)="leave()" />
      </div>
    </ecl-screen>
  `,
})
export class AreaPageComponent {
  private readonly store = inject(Store);

  protected readonly title = inject(ActivatedRoute).snapshot.title!;

  /** Whom customers turn to instead; visitors have nobody of their own yet. */
  protected readonly help =
    homeTarget(this.store) === LOGIN_ROUTE
      ? { text: 'app.area.unavailable.visitor.text', button: 'app.area.unavailable.visitor.back', route: LOGIN_ROUTE }
      : { text: 'app.area.unavailable.text', button: 'app.area.unavailable.contact', route: CONTACT_ROUTE };

  protected leave(): void {
    this.store.dispatch(new Navigate(['/', this.help.route]));
  }
}
