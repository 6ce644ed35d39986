import { TranslatePipe } from '@ngx-translate/core';
import { SafeHtmlPipe } from 'app/core/formats/safe-html.pipe';
import { TRACK_EVENT_DIRECTIVES } from 'app/core/tracking/track-event.directives';
import { ActionDirective } from 'app/design-system/action.directive';
import { SubmitOnPressDirective } from 'app/design-system/submit-on-press.directive';
// By its full path: the compiler of other areas looks for it there.
import { ScreenComponent } from 'app/shell/frames/screen/screen.component';

/** What nearly every page uses: `imports: [SCREEN_IMPORTS, ...]`. */
export const SCREEN_IMPORTS = [
  ActionDirective,
  SafeHtmlPipe,
  ScreenComponent,
  SubmitOnPressDirective,
  TRACK_EVENT_DIRECTIVES,
  TranslatePipe,
];
