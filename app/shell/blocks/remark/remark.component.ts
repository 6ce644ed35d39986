import { CUSTOM_ELEMENTS_SCHEMA, Component, inject, input } from '@angular/core';
import { Router } from '@angular/router';
import { TranslatePipe } from '@ngx-translate/core';
import { pathWithinApp } from 'app/core/platform/path-within-app';

/** Purpose of a remark: useful information, something that the customer has to do, or a failure. */
type RemarkKind = 'info' | 'deed' | 'failure';

const ICONS: Record<RemarkKind, string> = { info: 'g55-info-circle', deed: '', failure: 'g23-esclamation-mark-circle' };

/** A short text beside the content of a page, always shown in full. Its look depends on its kind and is the same on all pages. */
@Component({
  selector: 'ecl-remark',
  imports: [TranslatePipe],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styles: `
    :host {
      display: block;
    }

    .deed {
      --lx-suggestion-card-shape-grey-background-color: var(--color-accent-warning-surface);
    }

    .failure {
      --lx-suggestion-card-shape-grey-background-color: var(--color-accent-alert-error-surface);
    }

    .headed {
      --lx-suggestion-card-description-font-family: var(--font-family-bold);
    }
  `,
  template: `
    <lx-suggestion-card
      [class]="kind()"
      [class.headed]="heading()"
      [description]="heading() || text() | translate: values()"
      [alert]="heading() && (text() | translate: values())"
      [icon]="icon() ?? icons[kind()]"
      [isEllipsisActive]="false"
      [isEllipsisActiveOnDescription]="false"
      [noWidthLimit]="true"
      [whiteBackground]="kind() === 'info'"
      [pointer]="false"
      [padding]="true"
      (checkEvent)="follow($event.detail)"
    />
  `,
})
export class RemarkComponent {
  private readonly router = inject(Router);

  /** Translation key; the text may contain markup. */
  readonly text = input.required<string>();
  /** Values for the text's placeholders. */
  readonly values = input<Record<string, unknown>>();
  /** Translation key of a title above the text. */
  readonly heading = input('');
  readonly kind = input<RemarkKind>('info');
  /** Name of the icon, if it isn't the usual one of the kind. */
  readonly icon = input<string>();

  protected readonly icons = ICONS;

  protected follow(tap: Event): void {
    const path = pathWithinApp(tap);
    if (path) void this.router.navigateByUrl(path, { state: { allowBack: true } });
  }
}
