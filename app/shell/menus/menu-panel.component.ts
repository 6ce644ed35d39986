import { Component, ElementRef, OnDestroy, OnInit, afterNextRender, inject, input, output, signal, viewChild } from '@angular/core';
import { GestureController, Platform } from '@ionic/angular';
import { innermostFocus } from 'app/core/device/innermost-focus';

/** The same priority as Ionic's own menus: after modals, before pages. */
const BACK_BUTTON_PRIORITY = 99;

/**
 * A panel under the header, at one edge of the window. It keeps the focus while it is open. A tap beside it, a swipe, Escape or the phone's
 * back button closes it.
 */
@Component({
  selector: 'ecl-menu-panel',
  styleUrl: './menu-panel.component.scss',
  host: {
    '[class.right]': "edge() === 'right'",
    '[style.top.px]': 'top()',
    '(click)': 'closeBeside($event)',
    '(document:keydown.escape)': 'closed.emit()',
    '(document:focusin)': 'keepFocus($event)',
  },
  template: `
    <div #panel class="panel" role="dialog" tabindex="-1" [attr.aria-label]="label()">
      <ng-content />
    </div>
  `,
})
export class MenuPanelComponent implements OnInit, OnDestroy {
  readonly edge = input<'left' | 'right'>('left');
  readonly label = input.required<string>();
  readonly closed = output<void>();

  private readonly panel = viewChild.required<ElementRef<HTMLElement>>('panel');
  private readonly gestures = inject(GestureController);
  private readonly openedFrom = innermostFocus();
  private readonly backButton = inject(Platform).backButton.subscribeWithPriority(BACK_BUTTON_PRIORITY, () => this.closed.emit());
  /** Position of the panel: the lower edge of the header, whose height depends on the text size and on the window's width. */
  protected readonly top = signal(headerHeight());
  /** The header adapts to a new width of the window only after the event `resize`. */
  private readonly headerChange = new ResizeObserver(() => this.top.set(headerHeight()));
  private swipe?: { destroy(): void };
  private readonly covered = Array.from(document.querySelectorAll('ion-content'));
  private isClosing = false;

  constructor() {
    for (const header of headers()) this.headerChange.observe(header);
    afterNextRender(() => {
      // Only now, as a menu that this one replaces has just uncovered the page.
      this.coverPage(true);
      this.panel().nativeElement.focus();
    });
  }

  ngOnInit(): void {
    const gesture = this.gestures.create({
      el: this.panel().nativeElement,
      gestureName: 'menu-swipe',
      direction: 'x',
      threshold: 15,
      onEnd: () => this.closed.emit(),
    });
    gesture.enable();
    this.swipe = gesture;
  }

  ngOnDestroy(): void {
    // The panel is still sliding out and must not take the focus back.
    this.isClosing = true;
    this.swipe?.destroy();
    this.headerChange.disconnect();
    this.backButton.unsubscribe();
    this.coverPage(false);
    this.openedFrom?.focus();
  }

  protected closeBeside({ target }: Event): void {
    if (!this.panel().nativeElement.contains(target as Node)) this.closed.emit();
  }

  /** Hides the page under the panel from screen readers, or shows it again. */
  private coverPage(isCovered: boolean): void {
    for (const content of this.covered) content.inert = isCovered;
  }

  /** Only takes the focus back from the page: a modal keeps it itself, and a chat or a cookie banner may lie over the panel. */
  protected keepFocus({ target }: Event): void {
    const panel = this.panel().nativeElement;
    if (!this.isClosing && !panel.contains(target as Node) && (target as Element).closest('ion-router-outlet')) panel.focus();
  }
}

const headers = () => Array.from(document.querySelectorAll('ecl-navigation-header'));

function headerHeight(): number {
  return Math.max(0, ...headers().map((header) => header.getBoundingClientRect().bottom));
}
