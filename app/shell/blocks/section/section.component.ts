import { Component, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

/** Rows about one subject on a white sheet, under their title. Lines between the rows are added automatically. */
@Component({
  selector: 'ecl-section',
  imports: [TranslatePipe],
  styleUrl: './section.component.scss',
  template: `
    @if (heading(); as heading) {
      <h2>{{ heading | translate }}</h2>
    }
    <div class="sheet rows"><ng-content /></div>
  `,
})
export class SectionComponent {
  /** Translation key. */
  readonly heading = input<string>();
}
