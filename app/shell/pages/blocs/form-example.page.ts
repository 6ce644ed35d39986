/*
 * Builds one sample field for each way of using the form fields, and a search field that works on
 * a small fixed list. Typing calls `find`, which updates the `found` signal; `fields` is then
 * computed again and passes the new suggestions to the form.
 */
import { Component, computed, signal } from '@angular/core';
import { FormControl } from '@angular/forms';
import type { FormField } from 'app/shell/blocks/form-fields/form-field';
import { FormFieldsComponent } from 'app/shell/blocks/form-fields/form-fields.component';
import { ScreenComponent } from 'app/shell/frames/screen/screen.component';

/**
 * With `nonNullable`, a reset restores the initial value instead of null. The value is an array
 * for fields with several choices, a string otherwise.
 */
const control = (value: unknown = '') => new FormControl(value, { nonNullable: true });
const CHOICES = ['Lyon', 'Bordeaux', 'Brest'].map((text) => ({ text }));

/** Example of a form with every kind of field. */
@Component({
  selector: 'ecl-form-example',
  imports: [FormFieldsComponent, ScreenComponent],
  template: `
    <ecl-screen header="Blocs" heading="ecl-form-fields" width="form">
      <form class="form-sheet"><ecl-form-fields [fields]="fields()" /></form>
    </ecl-screen>
  `,
})
export class FormExamplePage {
  private readonly found = signal<string[]>([]);
  /**
   * Kept in a field of its own because the callbacks of the search field write to it.
   */
  private readonly city = control();

  /**
   * Created once, outside `fields`, so that the controls and what was typed in them survive each
   * new computation.
   */
  private readonly rows: FormField[] = [
    { control: control(), label: 'text', mark: '*', placeholder: 'placeholder', help: 'help', instruction: 'instruction' },
    { kind: 'email', control: control(), label: 'email' },
    { kind: 'phone', control: control(), label: 'phone' },
    { kind: 'count', control: control(), label: 'count' },
    { kind: 'amount', control: control(), label: 'amount' },
    { kind: 'socialSecurityNumber', control: control(), label: 'socialSecurityNumber' },
    { control: control(), label: 'text, input', input: { maxlength: 5, unit: 'km' } },
    { kind: 'longText', control: control(), label: 'longText', maxLength: 250 },
    { kind: 'date', control: control(), label: 'date', mark: '*' },
    { kind: 'hour', control: control(), label: 'hour' },
    { kind: 'choice', control: control('Brest'), label: 'choice', subtitle: 'subtitle', choices: CHOICES },
    { kind: 'choice', control: control(), label: 'choice, hasLines', choices: CHOICES, hasLines: true },
    { kind: 'choice', control: control(), label: 'choice, isInColumns', choices: CHOICES.slice(1), isInColumns: true },
    { kind: 'choices', control: control(['Lyon']), label: 'choices', choices: CHOICES },
    { kind: 'choices', control: control(['Lyon']), label: 'choices, foldsFrom', choices: CHOICES, foldsFrom: 3 },
    { kind: 'list', control: control(), label: 'list', placeholder: 'placeholder', choices: CHOICES },
  ];

  /**
   * Reads `found`, so each new list of suggestions produces a new array. Only the description of
   * the search field is rebuilt; its control stays the same.
   */
  protected readonly fields = computed((): FormField[] => [
    ...this.rows,
    {
      kind: 'search',
      control: this.city,
      label: 'search',
      placeholder: 'placeholder',
      search: { suggestions: this.found(), type: (text) => this.find(text), choose: (text) => this.city.setValue(text) },
    },
  ]);

  /**
   * Ignores case and compares the start of the names: `b` finds Bordeaux and Brest, `br` only
   * Brest. An empty text finds all three, as every string starts with it.
   */
  private find(text: string): void {
    this.city.setValue(text);
    this.found.set(CHOICES.map((choice) => choice.text).filter((name) => name.toLowerCase().startsWith(text.toLowerCase())));
  }
}
