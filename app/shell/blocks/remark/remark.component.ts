import { CUSTOM_ELEMENTS_SCHEMA, Component, inject, input } from '@angular/core';
import { Router } from '@angular/router';
import { TranslatePipe } from '@ngx-translate/core';
import { pathWithinApp } from 'app/core/platform/path-within-app';

/** What should be known beside the figures of a page: a sentence or two, whole, with an icon. */
@Component({
  selector: 'ecl-remark',
  imports: [TranslatePipe],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  host: { '[style.display]': "'block'" },
  template: `
    <lx-suggestion-card
      [description]="text() | translate: values()"
      [icon]="icon()"
      [isEllipsisActiveOnDescription]="false"
      [noWidthLimit]="true"
      [whiteBackground]="true"
      [pointer]="false"
      [padding]="true"
      (checkEvent)="follow($event.detail)"
    />
  `,
})
export class RemarkComponent {
  private readonly router = inject(Router);

  /** Translation key; the text may hold markup. */
  readonly text = input.required<string>();
  /** Of the text's placeholders. */
  readonly values = input<Record<string, unknown>>();
  readonly icon = input('g23-esclamation-mark-circle');

  protected follow(tap: Event): void {
    const path = pathWithinApp(tap);
    if (path) void this.router.navigateByUrl(path, { state: { allowBack: true } });
  }
}
