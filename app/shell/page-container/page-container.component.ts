import { Component, ViewEncapsulation } from '@angular/core';
import { IonRouterOutlet } from '@ionic/angular';

/** What every page lies in. */
@Component({
  selector: 'ecl-page-container',
  imports: [IonRouterOutlet],
  encapsulation: ViewEncapsulation.None,
  styleUrl: './page-container.component.scss',
  template: `<section id="main-content" class="ion-page"><ion-router-outlet /></section>`,
})
export class PageContainerComponent {}
