import { Component } from '@angular/core';
import { AnswerControl } from './asked-question';

/** Shows a heading within the section, with an optional text. */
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
