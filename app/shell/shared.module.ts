import { CommonModule } from '@angular/common';
import { NgModule } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { provideStates } from '@ngxs/store';
import { SafeHtmlPipe } from 'app/core/formats/safe-html.pipe';
import { LogsState } from 'app/core/telemetry/logs.state';
import { TrackModule } from 'app/core/tracking/track.module';
import { ActionDirective } from 'app/design-system/action.directive';

/** What the screens of every area use: the common directives, the texts and the tracking of clicks. */
@NgModule({
  imports: [ActionDirective, CommonModule, TranslatePipe, SafeHtmlPipe, TrackModule],
  providers: [provideStates([LogsState])],
  exports: [ActionDirective, CommonModule, TranslatePipe, SafeHtmlPipe, TrackModule],
})
export class SharedModule {}
