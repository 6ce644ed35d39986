import { TranslatePipe } from '@ngx-translate/core';
import { SafeHtmlPipe } from 'app/core/formats/safe-html.pipe';
import { TRACK_EVENT_DIRECTIVES } from 'app/core/tracking/track-event.directives';
import { ActionDirective } from 'app/design-system/action.directive';
import { SubmitOnPressDirective } from 'app/design-system/submit-on-press.directive';
// This path must be the full one, as the compiler also uses it for the components of other areas.
import { ScreenComponent } from 'app/shell/frames/screen/screen.component';

/** Imports that most pages need: `imports: [SCREEN_IMPORTS, ...]`. */
export const SCREEN_IMPORTS = [
  ActionDirective,
  SafeHtmlPipe,
  ScreenComponent,
  SubmitOnPressDirective,
  TRACK_EVENT_DIRECTIVES,
  TranslatePipe,
];
