import { CUSTOM_ELEMENTS_SCHEMA, Component, ElementRef, computed, inject, input, viewChild } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { NavigationEnd, Router, RouterOutlet } from '@angular/router';
import { IonContent } from '@ionic/angular';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';
import { filter, map, startWith, tap } from 'rxjs';
import { HOME_ROUTE, LARGE_SCREEN_MIN_WIDTH } from 'app/core/app-constants';
import { WindowService } from 'app/core/device/window.service';
import { ModalService } from 'app/core/modals/modal.service';
import { TrackingService } from 'app/core/tracking/tracking.service';
import { NavigationHeaderComponent } from '../../navigation-header/navigation-header.component';
import { PageLayoutComponent } from '../../page-layout/page-layout.component';
import { focusTitle } from '../../page-container/focus-title';
import { type ProgressStep, getStepNameFromUrl, updateProgressBar } from '../progress-bar-helper';
import { FunnelHeaderComponent } from './funnel-header.component';

/** One step of a funnel, and the last segments of the addresses that belong to it. */
export interface FunnelStep {
  /** Translation key. */
  text: string;
  paths: string[];
}

/** What a funnel asks before it is left: translation keys. */
export interface FunnelExit {
  title: string;
  message: string;
  stay: string;
  leave: string;
}

/**
 * The frame of a request in steps: where the customer stands, the way back and the way out. The pages of the steps are child routes.
 * `<ecl-funnel-frame header="myprofil.navigation.title" tracking="iban.request.step" [steps]="steps" [exit]="exit" />`.
 */
@Component({
  selector: 'ecl-funnel-frame',
  imports: [FunnelHeaderComponent, IonContent, NavigationHeaderComponent, PageLayoutComponent, RouterOutlet, TranslatePipe],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styleUrl: './funnel-frame.component.scss',
  templateUrl: './funnel-frame.component.html',
})
export class FunnelFrameComponent {
  private readonly modals = inject(ModalService);
  private readonly router = inject(Router);
  private readonly trackingService = inject(TrackingService);
  private readonly translate = inject(TranslateService);
  private readonly windows = inject(WindowService);
  private readonly element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  private readonly content = viewChild.required(IonContent, { read: ElementRef<HTMLIonContentElement> });

  /** Translation key. */
  readonly header = input.required<string>();
  readonly steps = input.required<FunnelStep[]>();
  readonly exit = input.required<FunnelExit>();
  /** What the analytics keys begin with; the number of the step and what was done follow. */
  readonly tracking = input.required<string>();

  protected readonly isLarge = toSignal(this.windows.isGreaterThan(LARGE_SCREEN_MIN_WIDTH), { requireSync: true });

  private readonly page = toSignal(
    this.router.events.pipe(
      filter((event) => event instanceof NavigationEnd),
      tap(() => void this.content().nativeElement.scrollToTop?.()),
      map(({ urlAfterRedirects }) => urlAfterRedirects),
      startWith(this.router.url),
      map((url) => getStepNameFromUrl(url.split('?')[0])),
    ),
    { requireSync: true },
  );
  private readonly current = computed(() => this.steps().findIndex(({ paths }) => paths.includes(this.page())));

  protected readonly bar = computed(() => {
    const steps = this.steps().map(({ text }, id): ProgressStep & { id: number; text: string } => ({
      id,
      text: this.translate.instant(text) as string,
    }));
    const names = this.steps().map(({ paths }) => paths.find((path) => path === this.page()) ?? paths[0]);
    return updateProgressBar(this.page(), names, steps);
  });

  protected back(): void {
    this.track('back');
    if (this.current() <= 0) void this.leave();
    else this.windows.window.history.back();
  }

  protected cancel(): void {
    this.track('cancel');
    void this.leave();
  }

  protected focusStep(): void {
    focusTitle(this.element);
  }

  private async leave(): Promise<void> {
    const { title, message, stay, leave } = this.exit();
    const key = `${this.tracking()}${this.current() + 1}.modal`;
    const buttons = [
      { text: stay, role: 'close', trackingKey: `${key}.cancel` },
      { text: leave, target: [HOME_ROUTE], trackingKey: `${key}.confirm` },
    ];
    const texts = { title, paragraphs: [message], buttons, closeTrackingKey: `${key}.cancel` };
    await this.modals.openText(texts, { closesOnTapBeside: false });
  }

  /** Between two steps there is nothing to tell. */
  private track(what: string): void {
    if (this.current() >= 0) this.trackingService.sendTrackEvent(`${this.tracking()}${this.current() + 1}.${what}`);
  }
}
