/*
 * Tests the design system's directives through the DOM. Fake elements offer the properties and
 * events of the real ones, so the tests can act as the customer on one side and as the form
 * control on the other. The tests for lxShowOn replace the window's width and check what is
 * rendered or reported.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { FormControl, ReactiveFormsModule, Validators } from '@angular/forms';
import { DeviceService } from 'app/core/device/device.service';
import { DesignSystemModule } from './design-system.module';
import type { FormErrorsConfig } from './form-errors-config';

/**
 * Has the properties that the directive writes, as plain fields, so that a test can read what the
 * element was told.
 */
class Field extends HTMLElement {
  ngModelVar = '';
  disabled = false;
  formHasError = false;
  validatorsErrors: string[] = [];
  validatorItemList: { message: string; status: boolean }[] = [];

  /**
   * The value is set before the event, which carries no detail: the directive has to read it from
   * the element.
   */
  type(text: string) {
    this.ngModelVar = text;
    this.dispatchEvent(new CustomEvent('lxInput', { bubbles: true }));
  }
}

class List extends Field {
  updateListByValue = vi.fn();

  /**
   * Here the value travels in the event's detail and ngModelVar stays as it is, unlike with
   * typing.
   */
  choose(value: unknown) {
    this.dispatchEvent(new CustomEvent('lxClick', { detail: value }));
  }
}

// Registered once for the whole file, because a tag name can't be defined twice. Without this, the
// template would create elements that lack the members above.
customElements.define('test-field', Field);
customElements.define('test-list', List);

@Component({
  imports: [ReactiveFormsModule, DesignSystemModule],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  template: `
    <test-field [formControl]="text" [reactiveWebForms]="errors" />
    <test-list [formControl]="choice" [reactiveWebForms]="{ errors: {} }" />
  `,
})
class Form {
  /**
   * Both minLength and the pattern accept an empty text, so an empty field breaks only the
   * required rule.
   */
  text = new FormControl('', [Validators.required, Validators.minLength(4), Validators.pattern(/^\d*$/)]);
  choice = new FormControl<string | null>('a');
  /**
   * The priorities deliberately differ from the order of the keys, and minLength is spelled unlike
   * Angular's error key minlength, so sorting and matching without regard to case are both tested.
   */
  errors: FormErrorsConfig = {
    errors: {
      pattern: { errorMessage: 'Chiffres seulement', priority: 3 },
      required: { errorMessage: 'Obligatoire', priority: 1 },
      minLength: { errorMessage: 'Trop court', priority: 2 },
    },
  };
}

describe('reactiveWebForms', () => {
  // The changes are assigned before the first change detection, so the directives start with them.
  function start(changes: Partial<Form> = {}) {
    const fixture = TestBed.createComponent(Form);
    const form = Object.assign(fixture.componentInstance, changes);
    fixture.detectChanges();
    const find = <T>(tag: string) => fixture.nativeElement.querySelector(tag) as T;
    return { form, field: find<Field>('test-field'), list: find<List>('test-list') };
  }

  it('passes the value in both directions and shows the messages in order', () => {
    const { form, field } = start();
    // The empty field is already invalid, but its error stays hidden until the customer leaves it.
    expect(field.validatorsErrors).toEqual([]);
    // The checklist names all rules by priority, whether or not they are met.
    expect(field.validatorItemList.map(({ message }) => message)).toEqual(['Obligatoire', 'Trop court', 'Chiffres seulement']);
    field.type('abc');
    expect(form.text.value).toBe('abc');
    // Three letters are fewer than four characters and aren't digits, so two rules fail.
    expect(field.validatorsErrors).toEqual(['Trop court', 'Chiffres seulement']);
    form.text.setValue('1234');
    expect(field.ngModelVar).toBe('1234');
    expect(field.formHasError).toBe(false);
    // The reset sets this control to null, which must reach the element as an empty text.
    form.text.reset();
    expect(field.ngModelVar).toBe('');
  });

  it('can show a single message, and shows none for a rule without a text or a disabled field', () => {
    const { form, field } = start({ errors: { showOnlyFirstError: true, errors: { pattern: { errorMessage: 'Chiffres', priority: 1 } } } });
    field.type('abc');
    expect(field.validatorsErrors).toEqual(['Chiffres']);
    field.type('123');
    // Three digits are still too short, but that rule has no text here, so the field shows no
    // error.
    expect(field.formHasError).toBe(false);
    field.type('abc');
    // Angular doesn't validate a disabled control, so the error of the letters must disappear.
    form.text.disable();
    expect([field.disabled, field.formHasError]).toEqual([true, false]);
  });

  it('shows the error of an empty field when it loses the focus, not when a key leads there or the form is reset', () => {
    const { form, field } = start();
    field.dispatchEvent(new CustomEvent('lxKeyUp'));
    expect(field.validatorsErrors).toEqual([]);
    field.dispatchEvent(new CustomEvent('lxBlur'));
    expect(form.text.touched).toBe(true);
    expect(field.validatorsErrors).toEqual(['Obligatoire']);
    // The reset also makes the control untouched, and the message has to go with that.
    form.text.reset();
    expect(field.validatorsErrors).toEqual([]);
  });

  // Two characters break the minimum of four. The empty text and the empty array break only the
  // required rule, which stays silent at first.
  it.each([
    ['12', ['Trop court']],
    ['', []],
    [[], []],
  ])('shows an error for a wrong value from the start, but not for an empty one: %j', (value, messages) => {
    const { field } = start({ text: new FormControl(value as string, [Validators.required, Validators.minLength(4)]) });
    expect(field.validatorsErrors).toEqual(messages);
  });

  it('does not count as changed if a list returns null for an empty value', () => {
    const { form, list } = start();
    // Each kind of empty value must survive as it is: an empty text must not become null, or the
    // form would look edited.
    for (const empty of [null, '']) {
      form.choice.reset(empty);
      list.choose(null);
      expect([form.choice.value, form.choice.dirty]).toEqual([empty, false]);
    }
  });

  it('accepts the same choice again after a reset', () => {
    const { form, list } = start();
    expect(list.updateListByValue).toHaveBeenCalledWith('a');
    list.choose('b');
    form.choice.reset();
    // The value must be compared with the control, which is empty again, and not with the last
    // choice of the list.
    list.choose('b');
    expect(form.choice.value).toBe('b');
  });
});

describe('lxShowOn', () => {
  @Component({
    imports: [DesignSystemModule],
    template: `<ng-template [lxShowOn]="on" (viewChanged)="changes.push($event.inView)">ici</ng-template>`,
  })
  class Screen {
    on: string | string[] = 'L';
    changes: boolean[] = [];
  }

  // The rows pin the limits: S still fits 767 but not 768, and L starts at 992. A platform name
  // has to match in addition to the width, as the rows at 1024 show.
  it.each([
    ['S', 767, false, true],
    ['s', 768, false, false],
    [['L', 'XL'], 991, false, false],
    [['L', 'XL'], 992, false, true],
    [['S', 'L'], 800, false, true],
    [['L', 'XL', 'mobile'], 1024, true, true],
    [['L', 'XL', 'mobile'], 1024, false, false],
    [['L', 'XL', 'web'], 1024, false, true],
    [['S', 'M', 'L'], 800, false, false],
  ])('checks %s at %i px, in the app: %s', (on, width, isApp, isShown) => {
    // The width and the device are set before the component is created, so the first rendering
    // already depends on them.
    vi.stubGlobal('innerWidth', width);
    TestBed.configureTestingModule({ providers: [{ provide: DeviceService, useValue: { isApp: () => isApp } }] });
    const fixture = TestBed.createComponent(Screen);
    fixture.componentInstance.on = on;
    fixture.detectChanges();
    expect(fixture.nativeElement.textContent).toBe(isShown ? 'ici' : '');
    vi.unstubAllGlobals();
  });

  it("follows the window's width and reports each change once", async () => {
    const fixture = TestBed.createComponent(Screen);
    const resize = async (width: number) => {
      vi.stubGlobal('innerWidth', width);
      window.dispatchEvent(new Event('resize'));
      // Waits for a timer, so that work deferred by the resize event can finish.
      await new Promise((resolve) => setTimeout(resolve));
    };
    await resize(1000);
    fixture.detectChanges();
    await resize(1100);
    await resize(800);
    // Both 1000 and 1100 fit L, so the second width adds no report; 800 then gives false.
    expect(fixture.componentInstance.changes).toEqual([true, false]);
    vi.unstubAllGlobals();
  });
});
