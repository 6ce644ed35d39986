import { AfterViewInit, Directive, ElementRef, Injector, OnChanges, OnDestroy, inject } from '@angular/core';
import { AbstractControl, ControlValueAccessor, NgControl } from '@angular/forms';
import { Subscription } from 'rxjs';
import { afterClick } from './pointer';
import type { FormErrorsConfig, ValidatorItem } from './form-errors-config';

/** The members of a form element that this class reads and writes. Each element has some of them. */
interface FormElement extends HTMLElement {
  disabled: boolean;
  formHasError: boolean;
  validatorsErrors: string[];
  validatorItemList: ValidatorItem[];
  updateListByValue?(value: unknown): Promise<void>;
  [valueMember: string]: unknown;
}

/**
 * Connects a form control to a design-system element: the value in both directions, the states touched and disabled, and the validation
 * messages.
 */
@Directive()
export abstract class WebComponentValueAccessor implements ControlValueAccessor, OnChanges, AfterViewInit, OnDestroy {
  protected abstract readonly valueMember: string;
  protected abstract readonly boundConfig: FormErrorsConfig | undefined;

  private readonly element = inject<ElementRef<FormElement>>(ElementRef).nativeElement;
  private readonly injector = inject(Injector);

  private control?: AbstractControl;
  private lastValue: unknown;
  private onChange: (value: unknown) => void = () => undefined;
  private onTouched: () => void = () => undefined;
  private statusChanges?: Subscription;

  /** Updates the shown messages when their configuration changes. */
  ngOnChanges(): void {
    this.pushErrors(this.element);
  }

  ngAfterViewInit(): void {
    this.control = this.injector.get(NgControl).control!;
    this.statusChanges = this.control.statusChanges.subscribe(() => this.pushErrors(this.element));
    this.pushErrors(this.element);
  }

  ngOnDestroy(): void {
    this.statusChanges?.unsubscribe();
  }

  writeValue(value: unknown): void {
    this.lastValue = value ?? '';
    if (customElements.get(this.element.localName)) this.write(value);
    else void customElements.whenDefined(this.element.localName).then(() => this.write(this.control!.value));
  }

  registerOnChange(onChange: (value: unknown) => void): void {
    this.onChange = onChange;
  }

  registerOnTouched(onTouched: () => void): void {
    this.onTouched = onTouched;
  }

  setDisabledState(isDisabled: boolean): void {
    this.element.disabled = isDisabled;
  }

  /** Takes the value from the element's value member. */
  protected takeMember(event: Event): void {
    this.take(event, (event.target as FormElement)[this.valueMember]);
  }

  /** Takes the value from the event's detail. */
  protected takeDetail(event: Event): void {
    this.take(event, (event as CustomEvent<unknown>).detail);
  }

  protected leave(event: Event): void {
    this.onTouched();
    const element = event.target as FormElement;
    afterClick(() => this.pushErrors(element));
  }

  private take(event: Event, value: unknown): void {
    // A list reports every empty value as null.
    if (event.target === this.element && (value ?? '') !== this.lastValue) {
      this.lastValue = value ?? '';
      this.onChange(value);
    }
    this.pushErrors(event.target as FormElement);
  }

  /** Lists and range sliders receive the value through a method, the other elements through their value member. */
  private write(value: unknown): void {
    if (this.element.updateListByValue) void this.element.updateListByValue(value);
    else (this.element as Record<string, unknown>)[this.valueMember] = value ?? '';
  }

  private pushErrors(element: FormElement): void {
    // The control is only known once the page is complete, but a list may report its value earlier.
    if (!this.control) return;
    const items = this.checklist();
    const { dirty, touched, valid, value } = this.control;
    // An empty field, or a list without a selected choice, shows no error before the customer has used it.
    const isBlamed = !valid && (dirty || touched || !!String(value || ''));
    const failed = isBlamed ? items.filter(({ status }) => status).map(({ message }) => message) : [];
    element.validatorItemList = items;
    element.formHasError = failed.length > 0;
    element.validatorsErrors = this.boundConfig?.showOnlyFirstError ? failed.slice(0, 1) : failed;
  }

  /** Returns every configured rule in the order of its priority, and whether the control fails it now. */
  private checklist(): ValidatorItem[] {
    const errors = new Set(Object.keys(this.control!.errors ?? {}).map((name) => name.toLowerCase()));
    const rules = new Map(
      Object.entries(this.boundConfig?.errors ?? {})
        .sort(([, one], [, other]) => one.priority - other.priority)
        .map(([name, { errorMessage }]) => [name.toLowerCase(), errorMessage]),
    );
    return Array.from(rules, ([name, message]) => ({ message, status: errors.has(name) }));
  }
}
