import { Component, inject } from '@angular/core';
import { ActivatedRoute } from '@angular/router';
import { SCREEN_IMPORTS } from '../screen-imports';

/** The frame and title of an area whose pages are still to come. */
@Component({
  selector: 'ecl-area-page',
  imports: SCREEN_IMPORTS,
  template: `<ecl-screen width="text" [heading]="title" />`,
})
export class AreaPageComponent {
  protected readonly title = inject(ActivatedRoute).snapshot.title!;
}
