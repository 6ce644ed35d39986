import { Component, inject } from '@angular/core';
import { ActivatedRoute, Router, RouterLink } from '@angular/router';
import { FunnelFrameComponent, FunnelStep } from 'app/shell/frames/funnel-frame/funnel-frame.component';

@Component({ selector: 'ecl-funnel-example-notice', template: `<p>notice : la mention de cette étape.</p>` })
export class FunnelExampleNotice {}

@Component({
  selector: 'ecl-funnel-example-step',
  imports: [RouterLink],
  template: `
    <h1>/{{ path }}</h1>
    @for (page of ['', 'etape-1', 'etape-2', 'etape-3', 'erreur/500']; track page) {
      <p>
        <a [routerLink]="'/blocs/parcours/' + page">/{{ page }}</a>
      </p>
    }
  `,
})
export class FunnelExampleStep {
  protected readonly path = inject(ActivatedRoute).snapshot.url.join('/');
}

/** A funnel that uses all that its frame can do. */
@Component({
  selector: 'ecl-funnel-example',
  imports: [FunnelFrameComponent],
  template: `<ecl-funnel-frame header="iban.request.cancel.title" [steps]="steps" [exit]="exit" />`,
})
export class FunnelExamplePage {
  private readonly router = inject(Router);

  protected readonly steps: FunnelStep[] = [
    { paths: ['parcours'], back: 'hidden' },
    { text: 'iban.path.step1.name', paths: ['etape-1'], back: 'unasked' },
    { text: 'iban.path.step2.name', paths: ['etape-2'], notice: FunnelExampleNotice },
    {
      text: 'iban.path.step4.name',
      paths: ['etape-3'],
      back: () => void this.router.navigate(['/blocs']),
      hasNoExit: true,
      hasMenus: true,
    },
    { paths: ['erreur'] },
  ];
  protected readonly exit = {
    title: 'iban.request.cancel.title',
    message: 'iban.request.cancel.message',
    leave: 'iban.cancel.request.label',
    target: ['blocs'],
  };
}
