import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, inject, input, model } from '@angular/core';
import { ActivatedRoute, Router } from '@angular/router';
import { Navigate } from '@ngxs/router-plugin';
import { Store } from '@ngxs/store';
import type { TrackParams } from 'app/core/tracking/track-records';
import { TrackingService } from 'app/core/tracking/tracking.service';

export interface ContractTab {
  namedId: string;
  /** Text of the tab. */
  label: string;
  /** Whether the tab is selected. */
  active: boolean;
  /** Shows a dot on the tab. */
  notification: boolean;
  /** Analytics key, sent when the tab is chosen. */
  trackId: string;
  hidden?: boolean;
  /** Route of the tab's page, below the page that shows the tabs. */
  route?: string;
}

/** Shows the tabs of a contract's page. Choosing one replaces the page in the history, so that going back leaves the contract. */
@Component({
  selector: 'ecl-tabs',
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  template: `
    @if (visibleTabs().length) {
      <lx-horizontal-tab-menu [tabs]="visibleTabs()" (onClick)="choose($event.detail)" />
    }
  `,
})
export class TabsComponent {
  private readonly route = inject(ActivatedRoute);
  private readonly router = inject(Router);
  private readonly store = inject(Store);
  private readonly tracking = inject(TrackingService);

  readonly tabs = model.required<ContractTab[]>();
  readonly trackParams = input<TrackParams>();

  protected readonly visibleTabs = computed(() =>
    this.tabs()
      .filter(({ hidden }) => !hidden)
      .map((tab, id) => ({ ...tab, id })),
  );

  protected choose({ id }: { id: number }): void {
    const { namedId, route, trackId } = this.visibleTabs()[id];
    this.tracking.sendTrackEvent(trackId, this.trackParams());
    const mark = (isActive: (tab: ContractTab) => boolean) => this.tabs().map((tab) => ({ ...tab, active: isActive(tab) }));
    const chosen = mark((tab) => tab.namedId === namedId);
    this.tabs.set(chosen);
    if (!route) return;
    const open = new Navigate([`./${route}`], undefined, { relativeTo: this.route, replaceUrl: true });
    // If the tab's page can't be opened, another one stays on screen. Only the URL shows which one.
    this.store.dispatch(open).subscribe(() => {
      const shown = this.router.url.split(/[?#]/)[0].split('/').at(-1);
      if (this.tabs() === chosen) this.tabs.set(mark((tab) => tab.route === shown));
    });
  }
}
