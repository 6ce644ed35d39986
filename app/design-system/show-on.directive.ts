import { Directive, OnInit, TemplateRef, ViewContainerRef, inject, input, output, DestroyRef } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { merge } from 'rxjs';
import { DeviceService } from 'app/core/device/device.service';
import { ResponsiveService } from './responsive.service';

/** The named ranges of window widths, including both bounds. */
export const Breakpoints: Record<string, { minimum: number; maximum: number }> = {
  S: { minimum: 0, maximum: 767 },
  M: { minimum: 768, maximum: 991 },
  L: { minimum: 992, maximum: 1365 },
  XL: { minimum: 1366, maximum: Infinity },
};

/** Emitted before the content is shown or removed. */
export interface ViewChange {
  inView: boolean;
  breakpoints: string | string[];
}

/**
 * Shows content only at some window widths: `*lxShowOn="['L', 'XL']"`. The ranges between the named ones count as well, such as "M" for
 * `['S', 'L']`. A list of exactly three entries ends with a platform: `['L', 'XL', 'mobile']` for the phone app, `'web'` for the web site.
 */
@Directive({ selector: '[lxShowOn]' })
export class ShowOnDirective implements OnInit {
  readonly lxShowOn = input.required<string | string[]>();
  readonly viewChanged = output<ViewChange>();

  private readonly template = inject(TemplateRef);
  private readonly container = inject(ViewContainerRef);
  private readonly responsive = inject(ResponsiveService);
  private readonly device = inject(DeviceService);
  private readonly destroyed = inject(DestroyRef);

  ngOnInit(): void {
    const { element$, load$, orientation$ } = this.responsive;
    merge(element$, load$, orientation$)
      .pipe(takeUntilDestroyed(this.destroyed))
      .subscribe((width) => this.check(width));
  }

  private check(width: number): void {
    const breakpoints = this.lxShowOn();
    const names = [breakpoints].flat();
    const platform = names.length === 3 ? names.pop() : undefined;
    const ranges = names.map((name) => Breakpoints[name.toUpperCase()]);
    const fits = ranges.some(({ minimum }) => minimum <= width) && ranges.some(({ maximum }) => width <= maximum);
    if (platform !== undefined && platform !== 'mobile' && platform !== 'web') return;
    const inView = fits && (platform === undefined || (platform === 'mobile') === this.device.isApp());
    if (inView === this.container.length > 0) return;
    this.viewChanged.emit({ inView, breakpoints });
    if (inView) this.container.createEmbeddedView(this.template).markForCheck();
    else this.container.clear();
  }
}
