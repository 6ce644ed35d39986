import { NgModule } from '@angular/core';
import { ReactiveWebFormsDirective } from './reactive-web-forms.directive';
import { ShowOnDirective } from './show-on.directive';

/** The app's side of the design system's elements. */
@NgModule({
  imports: [ReactiveWebFormsDirective, ShowOnDirective],
  exports: [ReactiveWebFormsDirective, ShowOnDirective],
})
export class DesignSystemModule {}
