import { NgModule } from '@angular/core';
import { ReactiveWebFormsDirective } from './reactive-web-forms.directive';
import { ShowOnDirective } from './show-on.directive';
import { SubmitOnPressDirective } from './submit-on-press.directive';

/** The directives that connect the app to the design system's elements. */
@NgModule({
  imports: [ReactiveWebFormsDirective, ShowOnDirective, SubmitOnPressDirective],
  exports: [ReactiveWebFormsDirective, ShowOnDirective, SubmitOnPressDirective],
})
export class DesignSystemModule {}
