import { CUSTOM_ELEMENTS_SCHEMA, Component, inject } from '@angular/core';
import { Store } from '@ngxs/store';
import { DeviceService } from 'app/core/device/device.service';
import { MoreHelpUserConnectionProblem } from 'app/shell/menus/menu.actions';
import { SCREEN_IMPORTS } from 'app/shell/screen-imports';
import { NavigateToFaq } from '../../state/help-navigation.actions';

/** Help page in the menu of the phone app, with links to the questions and answers and to an e-mail about a problem with the app. */
@Component({
  selector: 'ecl-more-help',
  imports: [SCREEN_IMPORTS],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styleUrl: './more-help.page.scss',
  template: `
    <ecl-screen heading="faq.app.help.page.title" width="text">
      <div class="cards">
        @for (card of cards; track card.image) {
          <lx-offer-card-with-action
            [componentText]="card.text + '.title' | translate"
            [subtitle]="card.text + '.subtitle' | translate"
            [image]="card.image"
            [cardActive]="true"
            [padding]="true"
            [areWidthAndHeightAuto]="true"
            [isBoxShadowOnHoverPresent]="true"
            [isEllipsisPresent]="false"
            [trackEventClick]="card.tracking"
            (cardEvent)="store.dispatch(card.action)"
          />
        }
      </div>
    </ecl-screen>
  `,
})
export class MoreHelpComponent {
  protected readonly store = inject(Store);

  protected readonly cards = [
    // The link to the questions and answers isn't offered on iPhones and iPads.
    ...(inject(DeviceService).isIos()
      ? []
      : [{ text: 'faq.app.card.connected', image: 'illustration-faq', tracking: 'faq.need.help.faq', action: new NavigateToFaq() }]),
    {
      text: 'faq.app.card.problem',
      image: 'illustration-help',
      tracking: 'faq.need.help.app.problem',
      action: new MoreHelpUserConnectionProblem('faq.app.card.help.mail'),
    },
  ];
}
