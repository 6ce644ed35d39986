import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, inject, input, model } from '@angular/core';
import { ActivatedRoute, Router } from '@angular/router';
import { Navigate } from '@ngxs/router-plugin';
import { Store } from '@ngxs/store';
import type { TrackParams } from 'app/core/tracking/track-records';
import { TrackingService } from 'app/core/tracking/tracking.service';

export interface ContractTab {
  namedId: string;
  /** As it is shown. */
  label: string;
  /** The tab is the selected one. */
  active: boolean;
  /** Puts a dot on the tab. */
  notification: boolean;
  /** Sent when the tab is chosen. */
  trackId: string;
  hidden?: boolean;
  /** Opens below the page that shows the tabs. */
  route?: string;
}

/** The tabs of a contract's page. A choice replaces the page in the history: the way back leaves the contract. */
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
    // A page that can't be opened leaves another in its place, which the router tells by the address alone.
    this.store.dispatch(open).subscribe(() => {
      const shown = this.router.url.split(/[?#]/)[0].split('/').at(-1);
      if (this.tabs() === chosen) this.tabs.set(mark((tab) => tab.route === shown));
    });
  }
}
