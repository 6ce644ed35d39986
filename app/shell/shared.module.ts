import { CommonModule } from '@angular/common';
import { NgModule } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { NgxsModule } from '@ngxs/store';
import { LogsState } from 'app/core/telemetry/logs.state';
import { SafeHtmlPipe } from 'app/core/text/safe-html.pipe';
import {
  TrackEventButtonClickedDirective,
  TrackEventChangeDirective,
  TrackEventClickDirective,
  TrackEventFocusDirective,
} from 'app/core/tracking/pending-directives';

const DIRECTIVES = [TrackEventButtonClickedDirective, TrackEventChangeDirective, TrackEventClickDirective, TrackEventFocusDirective];

/** What the screens of every area use: the common directives, the texts and the tracking of clicks. */
@NgModule({
  imports: [CommonModule, TranslatePipe, SafeHtmlPipe, ...DIRECTIVES, NgxsModule.forFeature([LogsState])],
  exports: [CommonModule, TranslatePipe, SafeHtmlPipe, ...DIRECTIVES],
})
export class SharedModule {}
