import { Component, inject } from '@angular/core';
import { ActivatedRoute } from '@angular/router';
import { IonContent } from '@ionic/angular';
import { TranslatePipe } from '@ngx-translate/core';

/** The frame and title of an area whose pages are still to come: `data: { title: <translation key> }`. */
@Component({
  selector: 'ecl-area-page',
  imports: [IonContent, TranslatePipe],
  styleUrl: './area-page.component.scss',
  template: `
    <header><img src="assets/img/logo-white.svg" alt="Orvantis" /></header>
    <ion-content>
      <main>
        <h1>{{ title | translate }}</h1>
      </main>
    </ion-content>
  `,
})
export class AreaPageComponent {
  protected readonly title = inject(ActivatedRoute).snapshot.data['title'] as string;
}
