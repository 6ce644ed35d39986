import {
  ApplicationRef,
  ComponentRef,
  DestroyRef,
  Directive,
  ElementRef,
  EnvironmentInjector,
  Injector,
  Type,
  createComponent,
  effect,
  inject,
  input,
  inputBinding,
  untracked,
} from '@angular/core';

/**
 * Renders a component in a view of its own. In the surrounding view, change detection would check all questions on each keystroke, and
 * there may be hundreds.
 */
@Directive({ selector: '[eclOwnView]' })
export class OwnViewDirective {
  private readonly app = inject(ApplicationRef);
  private readonly element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  private readonly environmentInjector = inject(EnvironmentInjector);
  private readonly elementInjector = inject(Injector);

  readonly component = input.required<Type<unknown>>({ alias: 'eclOwnView' });
  /** Value of the component's input `asked`. */
  readonly asked = input.required<unknown>();

  private drawn?: ComponentRef<unknown>;

  constructor() {
    effect(() => {
      const component = this.component();
      untracked(() => this.draw(component));
    });
    inject(DestroyRef).onDestroy(() => this.drawn?.destroy());
  }

  private draw(component: Type<unknown>): void {
    this.drawn?.destroy();
    const { environmentInjector, elementInjector } = this;
    this.drawn = createComponent(component, { environmentInjector, elementInjector, bindings: [inputBinding('asked', this.asked)] });
    this.element.append(this.drawn.location.nativeElement as HTMLElement);
    this.app.attachView(this.drawn.hostView);
  }
}
