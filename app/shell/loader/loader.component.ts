import { AsyncPipe } from '@angular/common';
import { CUSTOM_ELEMENTS_SCHEMA, Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { LoaderFacadeService } from 'app/core/feedback/loader.state';

@Component({
  selector: 'ecl-loader',
  imports: [AsyncPipe, TranslatePipe],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  template: `<lx-loader gif-icon="loading" [text]="(loader.text$ | async)! | translate" [isActive]="(loader.isVisible$ | async)!" />`,
})
export class LoaderComponent {
  protected readonly loader = inject(LoaderFacadeService);
}
