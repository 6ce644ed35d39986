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
 * A step of a funnel. It is written once, in a table in the area's `rules/`, which the frame, the child routes and the navigation table
 * read. All but `path` and `text` is for pages that differ from what is usual.
 */
export interface FunnelStep {
  /** Path of its route; "" for the page at the funnel's own address. */
  path: string;
  /** Translation key. A page without one stands beside the steps and has no bar: a check before the first one, or an error. */
  text?: string;
  /** A page beside the steps shows their bar all the same. */
  hasBar?: boolean;
  /** Stands for the step in the analytics keys, in place of its number. */
  name?: string;
  /** "Retour" leads one page back, and from the first step out of the funnel after a question. Here it is hidden, or asks nothing. */
  back?: 'hidden' | 'unasked';
  /** The funnel can't be left by "Quitter". */
  hasNoExit?: boolean;
  /** Small windows show the app's menus in place of the way back and out. */
  hasMenus?: boolean;
  /** Stands below the page in place of the usual notice on data protection. */
  notice?: Type<unknown>;
}

/** What a funnel asks before it is left: translation keys. */
export interface FunnelExit {
  title: string;
  message: string;
  /** Without it, only the cross closes the question. */
  stay?: string;
  leave: string;
  /** Where it leads, by segments from the root on; home when not set. */
  target?: string[];
  /** What is forgotten once the answer is to leave. */
  forget?: () => void;
}

/** Analytics keys, in which "{step}" stands for the step. */
export interface FunnelTracking {
  back?: string;
  cancel?: string;
  /** The answers to the question. */
  stay?: string;
  leave?: string;
}

/** Segments of the routes that are open below the funnel's own; none while another page is open. */
function pathsBelow({ routeConfig }: ActivatedRoute, root: ActivatedRouteSnapshot): string[] | undefined {
  let route: ActivatedRouteSnapshot | null = root;
  while (route && route.routeConfig !== routeConfig) route = route.firstChild;
  if (!route?.firstChild) return undefined;
  const paths: string[] = [];
  while ((route = route.firstChild)) paths.push(...(route.routeConfig?.path ?? '').split('/'));
  return paths.some(Boolean) ? paths.filter(Boolean) : [''];
}

/**
 * The frame of a request in steps: where the customer stands, the way back and the way out. The pages of the steps are child routes.
 * `<ecl-funnel-frame header="myprofil.navigation.title" [steps]="steps" [exit]="exit" [tracking]="tracking" />`; all it can do is
 * shown at /blocs/parcours.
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
  /** The bar above has its title in capitals. */
  readonly hasCapitals = input(true);
  /** Its logo leads one page back, not home. */
  readonly hasLogoBack = input(false);

  protected readonly title = computed(() => (this.hasCapitals() ? this.text(this.header()).toUpperCase() : this.text(this.header())));
  protected readonly isLarge = toSignal(this.windows.isGreaterThan(LARGE_SCREEN_MIN_WIDTH), { requireSync: true });

  /** As the routes of the open page write them. */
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
  /** The frame changes together with the page in it. */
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
    // Once the step has taken its place.
    afterRenderEffect(() => {
      if (this.paths() && !isPageComing()) void this.content().nativeElement.scrollToTop?.();
    });
  }

  protected back(): void {
    const step = this.step();
    this.track('back');
    if (step && step === this.counted()[0] && step.back !== 'unasked') void this.leave();
    else this.wayBack.goBack();
  }

  protected cancel(): void {
    this.track('cancel');
    void this.leave();
  }

  private async leave(): Promise<void> {
    const { title, message, stay, leave, target = [HOME_ROUTE], forget } = this.exit();
    const closeTracking = this.keyOf('stay');
    const buttons = [
      ...(stay ? [{ text: stay, role: 'close', tracking: closeTracking }] : []),
      { text: leave, role: 'leave', target, tracking: this.keyOf('leave') },
    ];
    const { role } = await this.modals.openText({ title, paragraphs: [message], buttons, closeTracking }, { closesOnTapBeside: false });
    if (role === 'leave') forget?.();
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
