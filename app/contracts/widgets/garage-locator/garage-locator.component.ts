/*
 * Loads the partner's script, creates its map in the template's box and hands the widget to the
 * surrounding component once it reports that it's ready. The full-screen loader is shown from the
 * first rendering until the map is ready, loading fails, the deadline passes or the component is
 * destroyed. These endings all go through `hideLoader`, which stops the deadline and hides the
 * loader at most once. Destroying the component also cancels the pending set-up and removes the
 * script element and the widget.
 */
import { Component, DestroyRef, ElementRef, afterNextRender, inject, input, output, viewChild } from '@angular/core';
import { Store } from '@ngxs/store';
import { ANSWER_TIMEOUT_MS } from 'app/core/app-constants';
import { DocumentRefService } from 'app/core/device/document-ref.service';
import { EnvironmentService } from 'app/core/environment/environment.service';
import { HideLoader, ShowLoader } from 'app/core/feedback/loader.actions';
import { ShowStickyBox } from 'app/core/feedback/sticky-box.actions';
import { isSafe } from 'app/core/platform/outside-script';

/** The members of the partner's widget that the app uses. */
export interface GarageWidget {
  SELECT_POI_EVENT: string;
  CLEAR_SELECT_POI_EVENT: string;
  onReady(callback: () => void): void;
  initDisplay(): void;
  on(event: string, handler: (event: unknown, garage: unknown) => void): void;
  displayPoi(id: string, options?: { displayProximityPois: boolean }): void;
  clearSelection(): void;
  destroy(): void;
}

interface WidgetOptions {
  appId: string;
  appCode: string;
  access: { user: string };
  mediaSelector: { versions: string[] };
}

declare global {
  interface Window {
    /**
     * Optional, as it's the partner's script that defines it.
     */
    evermaps?: {
      customer: { assercar: { select: { client: { Widget: new (element: Element, options: WidgetOptions) => GarageWidget } } } };
    };
  }
}

/** Waiting time after the partner's script has loaded, as it's still setting itself up. */
const SET_UP_MS = 1000;

/** Shows the partner's map of approved garages, which fills the surrounding box. A page can have only one. */
@Component({
  selector: 'ecl-assercar',
  styles: ':host, div { display: block; height: 100%; }',
  template: `<div #box id="assercar-widget"></div>`,
})
export class GarageLocatorComponent {
  private readonly document = inject(DocumentRefService).document;
  private readonly environment = inject(EnvironmentService).environment;
  private readonly store = inject(Store);
  private readonly box = viewChild.required<ElementRef<Element>>('box');

  /** Name that the surrounding component gives to the widget. It's sent back with `widgetOutput`. */
  readonly widgetVersion = input<string>();
  readonly widgetOutput = output<{ widget: GarageWidget; version?: string }>();

  private widget?: GarageWidget;
  private script?: HTMLScriptElement;
  private setUp?: ReturnType<typeof setTimeout>;
  private deadline?: ReturnType<typeof setTimeout>;
  /**
   * Whether this component's `ShowLoader` still lacks its `HideLoader`. Prevents a second
   * `HideLoader`, for example when the component is destroyed after an error.
   */
  private isWaiting = false;

  constructor() {
    afterNextRender(() => this.loadAssercarScript());
    inject(DestroyRef).onDestroy(() => this.removeWidget());
  }

  private loadAssercarScript(): void {
    this.isWaiting = true;
    this.store.dispatch(new ShowLoader());
    // Limits the wait, as the loader covers the whole screen.
    this.deadline = setTimeout(() => this.handleWidgetLoadError(), ANSWER_TIMEOUT_MS);
    const { assercarJsUrl: src } = this.environment;
    // The deadline is already running here; the error handler clears it, so the message isn't
    // shown a second time.
    if (!isSafe(src)) return this.handleWidgetLoadError();
    this.script = Object.assign(this.document.createElement('script'), { src, async: true, charset: 'utf-8' });
    this.script.onload = () => (this.setUp = setTimeout(() => this.createWidget(), SET_UP_MS));
    this.script.onerror = () => this.handleWidgetLoadError();
    this.document.head.append(this.script);
  }

  private createWidget(): void {
    const { assercarAppId: appId, assercarAppCode: appCode, assercarUserAccess: user } = this.environment;
    // The `!` operators check nothing at run time. If the script has loaded but defined no
    // `evermaps`, reading `customer` throws, and the customer gets the same error as for a script
    // that didn't load.
    try {
      const { Widget } = this.document.defaultView!.evermaps!.customer.assercar.select.client;
      const options = { appId, appCode, access: { user }, mediaSelector: { versions: ['web', 'mobile'] } };
      const widget = new Widget(this.box().nativeElement, options);
      // Has to be set before `onReady`, which may call back immediately: the comparison in the
      // callback would fail otherwise, and the map would never be displayed.
      this.widget = widget;
      widget.onReady(() => {
        // `removeWidget` empties the field, so a widget that becomes ready after the component is
        // destroyed is neither displayed nor emitted.
        if (this.widget !== widget) return;
        widget.initDisplay();
        this.widgetOutput.emit({ widget, version: this.widgetVersion() });
        this.hideLoader();
      });
    } catch {
      this.handleWidgetLoadError();
    }
  }

  private handleWidgetLoadError(): void {
    this.hideLoader();
    this.store.dispatch(new ShowStickyBox({ text: 'assercar.widget.load.error' }, { timerOn: true, timer: 2500 }));
  }

  private removeWidget(): void {
    // Without this, leaving the page within the set-up time would still create a widget, for a box
    // that is gone.
    clearTimeout(this.setUp);
    if (this.script) {
      this.script.onload = this.script.onerror = null;
      this.script.remove();
    }
    this.widget?.destroy();
    this.widget = undefined;
    // Also clears the deadline, so that no error appears on the next page.
    this.hideLoader();
  }

  private hideLoader(): void {
    clearTimeout(this.deadline);
    if (this.isWaiting) this.store.dispatch(new HideLoader());
    this.isWaiting = false;
  }
}
