/*
 * Runs a funnel whose steps all show the same component, with links to jump between them. The page
 * copies the shared table of steps and adds a notice to the second one; replacing a key that
 * exists keeps its position, so the order of the steps doesn't change.
 */
import { Component, inject } from '@angular/core';
import { ActivatedRoute, RouterLink } from '@angular/router';
import { FunnelFrameComponent, FunnelStep } from 'app/shell/frames/funnel-frame/funnel-frame.component';
import { EXAMPLE_STEPS } from './funnel-example-steps';

@Component({ selector: 'ecl-funnel-example-notice', template: `<p>notice : la mention de cette étape.</p>` })
export class FunnelExampleNotice {}

@Component({
  selector: 'ecl-funnel-example-step',
  imports: [RouterLink],
  template: `
    <h1>/{{ path }}</h1>
    <div class="sheet">
      <h2>.sheet</h2>
      @for (page of pages; track page) {
        <p>
          <a [routerLink]="'/blocs/parcours/' + page">/{{ page }}</a>
        </p>
      }
    </div>
  `,
})
export class FunnelExampleStep {
  /**
   * These must match the child routes of `parcours`. The empty path is the `check` step, and `500`
   * fills the `:code` parameter.
   */
  protected readonly pages = ['', 'etape-1', 'etape-2', 'etape-3', 'erreur/500'];
  /**
   * The URL segments below the parent route: `erreur` and `500` give `erreur/500`, and the `check`
   * step gives an empty string, so its heading is just `/`.
   */
  protected readonly path = inject(ActivatedRoute).snapshot.url.join('/');
}

/** Example of a funnel that uses most options of its frame. */
@Component({
  selector: 'ecl-funnel-example',
  imports: [FunnelFrameComponent],
  template: `
    <ecl-funnel-frame header="iban.request.cancel.title" [hasCapitals]="false" [hasLogoBack]="true" [steps]="steps" [exit]="exit" />
  `,
})
export class FunnelExamplePage {
  /** The steps of the table, with what only the page can add, such as a component. */
  protected readonly steps: FunnelStep[] = Object.values({
    ...EXAMPLE_STEPS,
    second: { ...EXAMPLE_STEPS.second, notice: FunnelExampleNotice },
  });
  protected readonly exit = {
    title: 'iban.request.cancel.title',
    message: 'iban.request.cancel.message',
    leave: 'iban.cancel.request.label',
    target: ['blocs'],
  };
}
