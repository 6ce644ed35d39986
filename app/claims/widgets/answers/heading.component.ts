import { Component } from '@angular/core';
import { AnswerControl } from './asked-question';

/** A title within the section, or something to know. */
@Component({
  selector: 'ecl-claim-heading',
  styleUrl: './heading.scss',
  template: `
    <h2>{{ words().libelle }}</h2>
    @if (words().infos; as infos) {
      <p>{{ infos }}</p>
    }
  `,
})
export class HeadingComponent extends AnswerControl {}
