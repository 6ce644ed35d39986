/*
 * Starts as a button and opens the garage locator when pressed. Choosing a garage on the map fills
 * in the questions that follow this one and brings the button back, so the customer can search
 * again.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, signal } from '@angular/core';
import { GarageLocatorComponent, GarageWidget } from 'app/contracts/widgets/garage-locator/garage-locator.component';
import { AnswerControl } from './asked-question';
import type { Garage } from './garage';

/** Searches for a garage and answers the next four questions with its name and address. */
@Component({
  selector: 'ecl-garage-search',
  imports: [GarageLocatorComponent],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styleUrls: ['./heading.scss', './garage-search.scss'],
  template: `
    @if (isOpen()) {
      <h2>{{ words().libelle }}</h2>
      <div class="locator"><ecl-assercar widgetVersion="ALLEGE" (widgetOutput)="follow($event.widget)" /></div>
    } @else {
      <lx-primary-button
        [text]="words().libelle"
        [outlineButton]="true"
        [big]="true"
        [padding]="false"
        (buttonClicked)="isOpen.set(true)"
      />
    }
  `,
})
export class GarageSearchComponent extends AnswerControl {
  protected readonly isOpen = signal(false);

  protected follow(widget: GarageWidget): void {
    widget.on(widget.SELECT_POI_EVENT, (_, garage) => {
      const { name, address1, zip, city } = garage as Garage;
      const answers = [name, address1, zip, city];
      // Answers are matched by position, so the following questions must ask for name, street,
      // postcode and town in this order. A part that the garage lacks is set to an empty text,
      // which also replaces an earlier answer.
      this.survey.after(this.asked(), answers.length).forEach(({ control }, at) => control.setValue(answers[at] ?? ''));
      this.isOpen.set(false);
    });
  }
}
