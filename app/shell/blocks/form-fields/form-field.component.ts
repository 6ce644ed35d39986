import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, effect, inject, input, signal } from '@angular/core';
import { FormControl, ReactiveFormsModule } from '@angular/forms';
import { INPUT_DATE_PLACEHOLDER } from 'app/core/area-constants';
import { CalendarDate } from 'app/core/formats/calendar-date';
import { translator } from 'app/core/i18n/translator';
import { TRACK_EVENT_DIRECTIVES } from 'app/core/tracking/track-event.directives';
import { TrackingService } from 'app/core/tracking/tracking.service';
import { DesignSystemModule } from 'app/design-system/design-system.module';
import type { FormErrorsConfig } from 'app/design-system/form-errors-config';
import { type FormField, TEXT_INPUTS, type TextInput } from './form-field';

const NO_MESSAGES = { errors: {} };

/**
 * Returns the first error message of a search, but only after the field was left: until a suggestion is chosen, the typed text is a search
 * term and not yet valid.
 */
function firstMessage({ errors, touched }: FormControl, config?: FormErrorsConfig): string {
  const failed = Object.entries(config?.errors ?? {}).filter(([error]) => touched && errors?.[error]);
  return failed.sort(([, one], [, other]) => one.priority - other.priority)[0]?.[1].errorMessage ?? '';
}

/** One field of a form. Its `kind` decides which element is shown. */
@Component({
  selector: 'ecl-form-field',
  imports: [DesignSystemModule, ReactiveFormsModule, TRACK_EVENT_DIRECTIVES],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styleUrl: './form-field.component.scss',
  templateUrl: './form-field.component.html',
})
export class FormFieldComponent {
  private readonly tracking = inject(TrackingService);
  private readonly text = translator();

  readonly field = input.required<FormField>();

  protected readonly noMessages = NO_MESSAGES;
  protected readonly datePlaceholders = INPUT_DATE_PLACEHOLDER;
  protected readonly today = signal(String(CalendarDate.today()));

  protected readonly texts = computed(() => {
    const { help, instruction, label, name, placeholder, subtitle } = this.field();
    const read = (text = '') => this.text(text);
    return {
      label: read(label),
      name: read(name),
      placeholder: read(placeholder),
      help: read(help),
      instruction: read(instruction),
      subtitle: read(subtitle),
      confirm: read('app.datepicker.confirm'),
      cancel: read('app.datepicker.cancel'),
      selectAll: read('app.multiChoice.selectAll'),
      clearAll: read('app.multiChoice.clearAll'),
      selected: read('app.multiChoice.selectedItem'),
    };
  });
  protected readonly textInput = computed((): TextInput => {
    const { input, kind = 'text' } = this.field();
    return { ...(TEXT_INPUTS as Record<string, TextInput>)[kind], ...input };
  });
  protected readonly focusParams = computed(() => {
    const { trackParams } = this.field();
    return typeof trackParams === 'function' ? undefined : trackParams;
  });

  private readonly choices = computed(() =>
    (this.field().choices ?? []).map(({ text, subtext = '', value = text }) => ({
      text: this.text(text),
      subtext: this.text(subtext),
      value,
    })),
  );
  /** The back end of a form may change the choices after an answer. The answer stays checked as long as it is among them. */
  protected readonly radioItems = computed(() => {
    const { value } = this.field().control;
    return this.choices().map((choice, id) => ({ id, ...choice, checked: choice.value === value }));
  });
  protected readonly listItems = computed(() => this.choices().map(({ text, value }) => ({ titleUp: text, key: value })));
  protected readonly checkItems = computed(() => {
    const chosen = this.value() ?? [];
    return this.choices().map(({ text, value }) => ({ id: value, description: text, checked: (chosen as string[]).includes(value) }));
  });

  /** The control's value, for elements that don't follow their control themselves. */
  private readonly value = signal<unknown>(undefined);
  protected readonly isConfirmed = signal(false);
  /** Error message of a search, chosen here: the other elements get all messages of their control, but the search bar shows only one. */
  protected readonly searchError = signal('');

  constructor() {
    effect((onCleanup) => {
      const { confirmsForm, control, errors, kind } = this.field();
      if (kind !== 'choices' && kind !== 'search' && !confirmsForm) return;
      const follow = () => {
        this.value.set(control.value);
        this.isConfirmed.set(!!confirmsForm && !!control.parent?.valid);
        this.searchError.set(firstMessage(control, errors));
      };
      follow();
      const changes = (control.parent && confirmsForm ? control.parent : control).events.subscribe(follow);
      onCleanup(() => changes.unsubscribe());
    });
  }

  protected readonly searchText = computed(() => this.field().search?.text ?? String(this.value() ?? ''));

  /** Updates the current date, as the form may be open since yesterday. */
  protected followDay(): void {
    this.today.set(String(CalendarDate.today()));
  }

  protected openHelp(): void {
    this.field().openHelp?.(this.texts().help);
  }

  /** Tracks an answer only if it has changed, as a list also reports the one that it shows at first. */
  protected trackAnswer(value: unknown): void {
    const { control, tracksOn } = this.field();
    if (tracksOn !== 'focus' && value !== control.value) this.trackChoice(String(value));
  }

  protected trackChoice(choice: string): void {
    const { tracking, trackParams } = this.field();
    if (tracking && choice) this.tracking.sendTrackEvent(tracking, typeof trackParams === 'function' ? trackParams(choice) : trackParams);
  }
}
