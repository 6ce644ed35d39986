import { Component, ViewEncapsulation, input } from '@angular/core';

/** A white section of a service's page. Texts have a margin, while rows reach the edges. */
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
  /** The title itself, not its translation key. */
  readonly title = input<string>();
}
