import { Component, ViewEncapsulation, input } from '@angular/core';

/** A part of a service's page on a white sheet. Its texts keep a margin; its rows reach the edges. */
@Component({
  selector: 'ecl-service-section',
  encapsulation: ViewEncapsulation.None,
  styleUrl: './service-section.component.scss',
  host: { class: 'sheet' },
  template: `
    @if (title(); as title) {
      <h2 class="title">{{ title }}</h2>
    }
    <ng-content />
  `,
})
export class ServiceSectionComponent {
  /** Translated. */
  readonly title = input<string>();
}
