/*
 * Renders a translated heading and one picture link for each entry of `links`. A click is tracked
 * under a name made of the account access and the entry's own name: `twitter` gives
 * `footer.connected.twitter` with access and `footer.notConnected.twitter` without.
 */
import { Component, input } from '@angular/core';
import { SharedModule } from '../shared.module';
import type { FooterMark } from './footer-marks';

/** A row of pictures that lead to other sites: social networks, or the app's store pages. */
@Component({
  selector: 'ecl-footer-links',
  imports: [SharedModule],
  styleUrl: './footer-links.component.scss',
  template: `
    <h2>{{ title() | translate }}</h2>
    <ul>
      @for (link of links(); track link.trackedAs) {
        <li>
          <a
            target="_system"
            rel="noopener"
            [href]="link.url"
            [trackEventClick]="'footer.' + (hasAccessToAccount() ? 'connected.' : 'notConnected.') + link.trackedAs"
          >
            <img [src]="link.logoPath" [alt]="link.label" />
          </a>
        </li>
      }
    </ul>
  `,
})
export class FooterLinksComponent {
  /** Translation key. */
  readonly title = input.required<string>();
  /**
   * The template's loop uses `trackedAs` as its key, so that value must be unique within one list.
   */
  readonly links = input.required<FooterMark[]>();
  readonly hasAccessToAccount = input(false);
}
