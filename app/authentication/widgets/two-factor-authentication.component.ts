import { Component, ElementRef, OnInit, inject, signal } from '@angular/core';
import { ActivatedRoute } from '@angular/router';
import { focusTitle } from 'app/shell/page-container/focus-title';
import { KeptOutletDirective } from 'app/shell/page-container/kept-outlet.directive';
import { StrongAuthenticationFacadeService } from '../state/strong-authentication.facade';

/** Shows the one-time-code pages within the step of a flow that needs a code. */
@Component({
  selector: 'ecl-two-factor-authentication',
  imports: [KeptOutletDirective],
  host: { '[attr.aria-busy]': '!isFilled()' },
  template: `<router-outlet (shown)="isFilled.set(true); focusTitle(element)" />`,
})
export class TwoFactorAuthenticationComponent implements OnInit {
  private readonly facade = inject(StrongAuthenticationFacadeService);
  private readonly route = inject(ActivatedRoute);

  protected readonly element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  protected readonly focusTitle = focusTitle;
  /** Whether one of the one-time-code pages is already shown. The step around it opens earlier. */
  protected readonly isFilled = signal(false);

  ngOnInit(): void {
    this.facade.twoFactorAuthenticationComponentInitialization(this.route);
  }
}
