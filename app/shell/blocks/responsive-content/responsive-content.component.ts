import { CUSTOM_ELEMENTS_SCHEMA, Component, input } from '@angular/core';

/** A page's body: from 992 px a narrow column beside a wide one, below one column. Its parts are marked `side-content`, `separator` and `main-content`. */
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
  /** On small windows. */
  readonly showTopDivider = input(false);
  /** On small windows, the side part comes after the main one. */
  readonly placeSideContentLast = input(false);
  /** On large windows, each column has half of the width. */
  readonly equalSizeContents = input(false);
}
