import { Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { AnswerControl } from './asked-question';

/** Heading of a block of questions that can be repeated. The customer can remove the added blocks. */
@Component({
  selector: 'ecl-claim-block-heading',
  imports: [TranslatePipe],
  styleUrls: ['./heading.scss', './block-heading.scss'],
  template: `
    <!-- After the block above is removed by keyboard, the focus moves to this heading. On the bin, another press would remove this block. -->
    <h2 tabindex="-1">{{ words().attribut }}</h2>
    @if (!words().iteration) {
      <button type="button" (click)="survey.removeBlock(asked())">
        <img src="assets/img/icons/g09-delete-trash.svg" [alt]="'claims.form.delete' | translate: { name: words().attribut }" />
      </button>
    }
  `,
})
export class BlockHeadingComponent extends AnswerControl {}
