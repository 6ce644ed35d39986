import { Component, inject } from '@angular/core';
import { ActivatedRoute } from '@angular/router';
import { Navigate } from '@ngxs/router-plugin';
import { Store } from '@ngxs/store';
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
        <ecl-result-block
          picture="icons/state-empty.svg"
          buttonText="app.area.unavailable.back"
          [texts]="['app.area.unavailable.text']"
          (buttonClicked)="leave()"
        />
      </div>
    </ecl-screen>
  `,
})
export class AreaPageComponent {
  private readonly store = inject(Store);

  protected readonly title = inject(ActivatedRoute).snapshot.title!;

  protected leave(): void {
    this.store.dispatch(new Navigate(['/', homeTarget(this.store)]));
  }
}
