import { CommonModule } from '@angular/common';
import { NgModule } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { SafeHtmlPipe } from 'app/core/formats/safe-html.pipe';
import { TrackModule } from 'app/core/tracking/track.module';
import { ActionDirective } from 'app/design-system/action.directive';

/** Used by the screens of every area: the common directives, the translations and the tracking of clicks. */
@NgModule({
  imports: [ActionDirective, CommonModule, TranslatePipe, SafeHtmlPipe, TrackModule],
  exports: [ActionDirective, CommonModule, TranslatePipe, SafeHtmlPipe, TrackModule],
})
export class SharedModule {}
