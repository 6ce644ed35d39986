import { CUSTOM_ELEMENTS_SCHEMA, Component, input } from '@angular/core';

/**
 * A page's body: one column, or from 992 px on a narrow column beside a wide one. Its parts are marked `side-content`, `separator` and
 * `main-content`.
 */
@Component({
  selector: 'ecl-responsive-content',
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styleUrl: './responsive-content.component.scss',
  host: {
    '[class.side-last]': 'placeSideContentLast()',
    '[class.equal]': 'equalSizeContents()',
  },
  template: `
    @if (showTopDivider()) {
      <lx-divider class="top" [hrShow]="true" [fullWidth]="true" />
    }
    <div class="columns">
      <div class="side"><ng-content select="[side-content]" /></div>
      <div class="separator"><ng-content select="[separator]" /></div>
      <div class="main"><ng-content select="[main-content]" /></div>
    </div>
  `,
})
export class ResponsiveContentComponent {
  /** Shows a line at the top on small windows. */
  readonly showTopDivider = input(false);
  /** Shows the side content after the main one on small windows. */
  readonly placeSideContentLast = input(false);
  /** Gives each column half of the width on large windows. */
  readonly equalSizeContents = input(false);
}
