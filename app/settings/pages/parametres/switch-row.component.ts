import { CUSTOM_ELEMENTS_SCHEMA, Component, input, output } from '@angular/core';

/** A setting with a switch. The switch always shows the stored value, so it turns back if a change fails. */
@Component({
  selector: 'ecl-switch-row',
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styles: `
    :host {
      /* Shows the whole text, as it tells what the switch does. */
      --lx-clamp: block;

      display: block;
    }
  `,
  template: `
    <lx-list-item-black-title-1
      [componentText]="title()"
      [subtitle1]="text()"
      [toggleActive]="canTurn()"
      [status]="isOn()"
      [iconRight]="false"
      color-bg="grey"
      [padding]="true"
      (statusUpdate)="turn($event)"
    />
  `,
})
export class SwitchRowComponent {
  /** The title and the text, already translated. */
  readonly title = input.required<string>();
  readonly text = input.required<string>();
  readonly isOn = input.required<boolean>();
  /** Whether the row has a switch. */
  readonly canTurn = input(true);

  readonly turned = output<boolean>();

  protected turn({ target, detail: isOn }: CustomEvent<boolean>): void {
    (target as HTMLLxListItemBlackTitle1Element).status = this.isOn();
    this.turned.emit(isOn);
  }
}
