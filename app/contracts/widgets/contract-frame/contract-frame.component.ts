import { NgTemplateOutlet } from '@angular/common';
import { CUSTOM_ELEMENTS_SCHEMA, Component, ElementRef, computed, effect, inject, input, model, signal, viewChild } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { translator } from 'app/core/i18n/translator';
import type { TrackParams, TrackRouteDefinition } from 'app/core/tracking/track-records';
import { TrackingService } from 'app/core/tracking/tracking.service';
import { ResponsiveContentComponent } from 'app/shell/blocks/responsive-content/responsive-content.component';
import { StateBoxComponent } from 'app/shell/blocks/state-box/state-box.component';
import { ScreenComponent } from 'app/shell/frames/screen/screen.component';
import { KeptOutletDirective } from 'app/shell/page-container/kept-outlet.directive';
import type { ContractCard } from '../../rules/contract-card';
import type { ContractTabId, ContractTabRow } from '../../rules/contract-tabs';
import { ContractTab, TabsComponent } from '../tabs/tabs.component';

/**
 * Frame for the page of a contract: shows the contract's card, its tabs, and what the page places inside the frame: `<ecl-contract-frame
 * [card]="card()" [tabs]="tabs()">…</ecl-contract-frame>`. If the tabs have routes, the child page of the chosen tab follows below.
 * Elements marked `underCard` are shown between the card and the tabs.
 */
@Component({
  selector: 'ecl-contract-frame',
  imports: [
    KeptOutletDirective,
    NgTemplateOutlet,
    ResponsiveContentComponent,
    ScreenComponent,
    StateBoxComponent,
    TabsComponent,
    TranslatePipe,
  ],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styleUrl: './contract-frame.component.scss',
  template: `
    <ng-template #content><ng-content /></ng-template>

    <ecl-screen header="app.side.menu.contracts.button" [hasBack]="true">
      <!-- Only for screen readers: the visible title is in the card, which has no heading. -->
      <h1>{{ name() || ('app.side.menu.contracts.button' | translate) }}</h1>
      @if (card(); as card) {
        <lx-contract-card-second-level
          [componentText]="card.overline"
          [placeholder]="card.title ?? ''"
          [item1]="card.numberLabel && (card.numberLabel | translate) + ' : '"
          [numberPolicy]="card.number"
          [details1]="card.detail"
          [badgeActive]="!!card.badge"
          [badgetitle]="card.badge && (card.badge.title | translate)"
          [colorbadge]="card.badge?.color"
          [badgeRight]="true"
          [padding]="true"
        />
      }
      <ng-content select="[underCard]" />
      @if (tabs()) {
        <ecl-responsive-content #columns [showTopDivider]="true">
          <div side-content>
            @if (isLoading()) {
              <ecl-state-box status="loading" [skeletons]="2" />
            } @else {
              <ecl-tabs [tabs]="menu()" [trackParams]="trackParams()" (tabsChange)="choose($event)" />
            }
          </div>
          <div main-content>
            @if (isLoading() && !isRouted()) {
              <ecl-state-box class="loading" status="loading" />
            } @else {
              <ng-container [ngTemplateOutlet]="content" />
            }
            <router-outlet
              #outlet="outlet"
              [isResumed]="true"
              (activate)="openedRoute.set(outlet.activatedRoute.snapshot.url[0]?.path)"
              (shown)="showBeginning()"
            />
          </div>
        </ecl-responsive-content>
      } @else {
        <div class="alone"><ng-container [ngTemplateOutlet]="content" /></div>
      }
    </ecl-screen>
  `,
})
export class ContractFrameComponent {
  private readonly tracking = inject(TrackingService);
  private readonly text = translator();
  private readonly columns = viewChild<unknown, ElementRef<HTMLElement>>('columns', { read: ElementRef });

  /** The card at the top, shown as soon as it's set. */
  readonly card = input<ContractCard>();
  /** Without tabs, the content has the full width. */
  readonly tabs = input<ContractTabRow[]>();
  /** The tab whose content the page itself shows, if tabs have no route. By default, the first one. */
  readonly tab = model<ContractTabId>();
  readonly trackParams = input<TrackParams>();
  /** Page view that is sent whenever it changes, whichever tab is open. */
  readonly pageView = input<TrackRouteDefinition>();
  /** Shows placeholders for the tabs and, if these have no routes, for the content. */
  readonly isLoading = input(false);

  protected readonly name = computed(() => [this.card()?.overline, this.card()?.title].filter(Boolean).join(' '));
  protected readonly openedRoute = signal<string | undefined>(undefined);
  protected readonly isRouted = computed(() => !!this.tabs()?.some(({ route }) => route));

  private readonly active = computed(() => {
    const tabs = this.tabs() ?? [];
    return this.isRouted()
      ? tabs.find(({ route }) => route === this.openedRoute())
      : (tabs.find(({ namedId }) => namedId === this.tab()) ?? tabs[0]);
  });

  protected readonly menu = computed<ContractTab[]>(() =>
    (this.tabs() ?? []).map(({ namedId, label, tracking, route, hidden }) => ({
      namedId,
      label: this.text(label),
      trackId: tracking,
      route,
      hidden,
      active: namedId === this.active()?.namedId,
      notification: false,
    })),
  );

  /**
   * The tab whose page is open. If the tabs are computed again, the same tab with the same `record` counts as unchanged, so that its page
   * view isn't sent twice.
   */
  private readonly openedTab = computed(() => (this.isRouted() ? this.active() : undefined), {
    equal: (a, b) => a?.namedId === b?.namedId && a?.record === b?.record,
  });

  constructor() {
    effect(() => this.send(this.pageView()));
    effect(() => this.send(this.openedTab()?.pageView));
  }

  protected choose(tabs: ContractTab[]): void {
    this.tab.set(tabs.find(({ active }) => active)?.namedId as ContractTabId);
    if (this.isRouted()) return;
    this.send(this.active()?.pageView);
    this.showBeginning();
  }

  /** The tabs stay in sight on large windows, so another one can be chosen at the end of a long one. */
  protected showBeginning(): void {
    const columns = this.columns()!.nativeElement;
    const top = columns.closest('ion-content')?.getBoundingClientRect().top ?? 0;
    if (columns.getBoundingClientRect().top < top) columns.scrollIntoView();
  }

  private send(pageView?: TrackRouteDefinition): void {
    if (pageView) this.tracking.sendTrackRouteForData(pageView);
  }
}
