import { Component, ElementRef, OnInit, inject } from '@angular/core';
import { ActivatedRoute } from '@angular/router';
import { focusTitle } from 'app/shell/page-container/focus-title';
import { KeptOutletDirective } from 'app/shell/page-container/kept-outlet.directive';
import { StrongAuthenticationFacadeService } from '../state/strong-authentication.facade';

/** Place of the one-time-code pages within the step of a flow that a code confirms. */
@Component({
  selector: 'ecl-two-factor-authentication',
  imports: [KeptOutletDirective],
  template: `<router-outlet (shown)="focusTitle(element)" />`,
})
export class TwoFactorAuthenticationComponent implements OnInit {
  private readonly facade = inject(StrongAuthenticationFacadeService);
  private readonly route = inject(ActivatedRoute);

  protected readonly element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  protected readonly focusTitle = focusTitle;

  ngOnInit(): void {
    this.facade.twoFactorAuthenticationComponentInitialization(this.route);
  }
}
