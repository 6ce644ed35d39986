import { NgComponentOutlet } from '@angular/common';
import {
  CUSTOM_ELEMENTS_SCHEMA,
  Component,
  ElementRef,
  Type,
  afterRenderEffect,
  computed,
  inject,
  input,
  isDevMode,
  linkedSignal,
  ViewEncapsulation,
  viewChild,
} from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { ActivatedRoute, ActivatedRouteSnapshot, NavigationEnd, Router } from '@angular/router';
import { IonContent } from '@ionic/angular';
import { TranslatePipe } from '@ngx-translate/core';
import { filter, map, startWith } from 'rxjs';
import { HOME_ROUTE, LARGE_SCREEN_MIN_WIDTH } from 'app/core/app-constants';
import { WindowService } from 'app/core/device/window.service';
import { translator } from 'app/core/i18n/translator';
import { ModalService } from 'app/core/modals/modal.service';
import { TrackingService } from 'app/core/tracking/tracking.service';
import { NavigationHeaderComponent } from '../../navigation-header/navigation-header.component';
import { PageLayoutComponent } from '../../page-layout/page-layout.component';
import { isPageComing } from '../../page-container/coming-pages';
import { focusTitle } from '../../page-container/focus-title';
import { KeptOutletDirective } from '../../page-container/kept-outlet.directive';
import { WayBackService } from '../../way-back.service';
import { type ProgressStep, updateProgressBar } from '../progress-bar-helper';
import { FunnelHeaderComponent } from './funnel-header.component';

/**
 * A step of a funnel. All steps are defined in one table in the area's `rules/`, which the frame, the child routes and the navigation table
 * read. Members other than `path` and `text` are for exceptions.
 */
export interface FunnelStep {
  /** Path of its route, or "" for the page at the funnel's own URL. */
  path: string;
  /** Translation key. A page without a text is not a step and has no progress bar, such as a check before the first step or an error. */
  text?: string;
  /** Shows the progress bar although the page is not a step. */
  hasBar?: boolean;
  /** Replaces the step's number in the analytics keys. */
  name?: string;
  /**
   * Changes the button "Retour" of large windows: hides it, or lets it go back from the first step without a question. By default, it leads
   * one page back, but on the first step, it asks whether to leave the funnel.
   */
  back?: 'hidden' | 'unasked';
  /** Hides the button to leave the funnel. */
  hasNoExit?: boolean;
  /** Small windows show the app's menus in place of the buttons to go back and to leave. */
  hasMenus?: boolean;
  /** Shown below the page in place of the usual notice on data protection. */
  notice?: Type<unknown>;
}

/** The question before the funnel is left, in translation keys. */
export interface FunnelExit {
  title: string;
  message: string;
  /** Text of the button to stay. It is optional, as the cross also closes the question. */
  stay?: string;
  leave: string;
  /** Path segments of the page to open after leaving; home by default. */
  target?: string[];
}

/** Analytics keys, in which "{step}" stands for the step. */
export interface FunnelTracking {
  back?: string;
  cancel?: string;
  /** Sent when the customer answers the question whether to leave. */
  stay?: string;
  leave?: string;
}

/** Returns the path segments of the open routes below the funnel's own, or `undefined` while another page is open. */
function pathsBelow({ routeConfig }: ActivatedRoute, root: ActivatedRouteSnapshot): string[] | undefined {
  let route: ActivatedRouteSnapshot | null = root;
  while (route && route.routeConfig !== routeConfig) route = route.firstChild;
  if (!route?.firstChild) return undefined;
  const paths: string[] = [];
  while ((route = route.firstChild)) paths.push(...(route.routeConfig?.path ?? '').split('/'));
  return paths.some(Boolean) ? paths.filter(Boolean) : [''];
}

/**
 * Frame of a request in steps, with the progress bar and the buttons to go back and to leave. The steps' pages are child routes.
 * `<ecl-funnel-frame header="myprofil.navigation.title" [steps]="steps" [exit]="exit" [tracking]="tracking" />`; all its options are shown
 * at /blocs/parcours.
 */
@Component({
  selector: 'ecl-funnel-frame',
  imports: [
    FunnelHeaderComponent,
    IonContent,
    KeptOutletDirective,
    NavigationHeaderComponent,
    NgComponentOutlet,
    PageLayoutComponent,
    TranslatePipe,
  ],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  encapsulation: ViewEncapsulation.None,
  styleUrl: './funnel-frame.component.scss',
  templateUrl: './funnel-frame.component.html',
})
export class FunnelFrameComponent {
  private readonly modals = inject(ModalService);
  private readonly route = inject(ActivatedRoute);
  private readonly router = inject(Router);
  private readonly trackingService = inject(TrackingService);
  private readonly text = translator();
  private readonly wayBack = inject(WayBackService);
  private readonly windows = inject(WindowService);
  protected readonly element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  private readonly content = viewChild.required<IonContent, ElementRef<HTMLIonContentElement>>(IonContent, { read: ElementRef });

  /** Translation key. */
  readonly header = input.required<string>();
  readonly steps = input.required<readonly FunnelStep[]>();
  readonly exit = input.required<FunnelExit>();
  readonly tracking = input<FunnelTracking>({});
  /** Shows the header's title in capitals. */
  readonly hasCapitals = input(true);
  /** Whether the header's logo leads one page back instead of home. */
  readonly hasLogoBack = input(false);

  protected readonly title = computed(() => (this.hasCapitals() ? this.text(this.header()).toUpperCase() : this.text(this.header())));
  protected readonly isLarge = toSignal(this.windows.isGreaterThan(LARGE_SCREEN_MIN_WIDTH), { requireSync: true });

  /** Path segments as they are written in the routes of the open page. */
  private readonly paths = toSignal(
    this.router.events.pipe(
      filter((event) => event instanceof NavigationEnd),
      startWith(undefined),
      map(() => pathsBelow(this.route, this.router.routerState.snapshot.root)),
    ),
    { requireSync: true },
  );
  private readonly step = computed(() => {
    const paths = this.paths();
    const step = paths && this.steps().find(({ path }) => paths.includes(path));
    if (paths && !step && isDevMode()) throw new Error(`No step of the funnel has the path "${paths.join('/')}"`);
    return step;
  });
  /** The step for which the frame is drawn. It changes only when the page in the frame changes, too. */
  protected readonly shownStep = linkedSignal<{ step?: FunnelStep; isComing: boolean }, FunnelStep | undefined>({
    source: () => ({ step: this.step(), isComing: isPageComing() }),
    computation: ({ step, isComing }, previous) => (isComing && previous?.value) || step,
  });
  private readonly counted = computed(() => this.steps().filter(({ text }) => text));

  protected readonly bar = computed(() => {
    const steps = this.counted().map(({ text }, id): ProgressStep & { id: number; text: string } => ({
      id,
      text: this.text(text!),
    }));
    return updateProgressBar(
      this.shownStep()?.path ?? '',
      this.counted().map(({ path }) => path),
      steps,
    );
  });

  protected readonly focusTitle = focusTitle;

  constructor() {
    // Scrolls to the top once the new step is shown.
    afterRenderEffect(() => {
      if (this.paths() && !isPageComing()) void this.content().nativeElement.scrollToTop?.();
    });
  }

  protected back(): void {
    const step = this.step();
    this.track('back');
    if (step && step === this.counted()[0] && step.back !== 'unasked') this.leave();
    else this.wayBack.goBack();
  }

  protected cancel(): void {
    this.track('cancel');
    this.leave();
  }

  private leave(): void {
    const { title, message, stay, leave, target = [HOME_ROUTE] } = this.exit();
    const closeTracking = this.keyOf('stay');
    const buttons = [
      ...(stay ? [{ text: stay, role: 'close', tracking: closeTracking }] : []),
      { text: leave, role: 'leave', target, tracking: this.keyOf('leave') },
    ];
    void this.modals.openText({ title, paragraphs: [message], buttons, closeTracking }, { closesOnTapBeside: false });
  }

  private keyOf(deed: keyof FunnelTracking): string | undefined {
    const step = this.step();
    return this.tracking()[deed]?.replace('{step}', step?.name ?? String(this.counted().indexOf(step!) + 1));
  }

  private track(deed: keyof FunnelTracking): void {
    const key = this.keyOf(deed);
    if (key) this.trackingService.sendTrackEvent(key);
  }
}
