/*
 * Keeps the state of whatever opens at a text field and draws it, while the value, the dates and
 * the options stay on the `LxInput` that it is given. `suggest` and `useKey` change the state of
 * the list, the render methods turn the state into elements, and `place` then looks these up to
 * position them, so it has to run after a rendering. A choice is written back to the field, and a
 * picker also sends it as an event. The open state of a picker is held twice, here and in
 * `changeToFocus`, through which the page can open it.
 */
import { h } from '@stencil/core';
import { dayOf, dayText } from '../../shared/dates';
import { iconUrl } from '../../shared/icons';
import { optionAfter } from '../../shared/options';
import { ENGLISH_MONTHS } from '../../shared/picker';
import { outsideClick, placePopup } from '../../shared/popup';
import { scrollToCentre } from '../../shared/scroll';
import {
  SuggestionCategory,
  SuggestionPlace,
  findSuggestions,
  keepInSight,
  suggestionField,
  suggestionList,
  suggestionPlaces,
} from '../../shared/suggestions';
import { words } from '../../shared/words';
import type { LxInput } from './lx-input';

interface Day {
  day: number;
  month: number;
  year: number;
}

/**
 * `dayOf` takes the year first. Day 22, month 12, year 2026 becomes "22/12/2026".
 */
const textOf = ({ day, month, year }: Day) => dayText(dayOf(year, month, day));

/** The pop-ups of a text field: suggestions, a calendar, or the half hours of a day. Lazy-loaded with the first field that needs them. */
export class FieldPopups {
  /**
   * The last matches found. The keyboard and the drawn list both use them, so `active` means the
   * same suggestion in both.
   */
  private suggestions: SuggestionCategory[] = [];
  private isListOpen = false;
  /** Keeps the list closed until the customer types. */
  private isListLeft = true;
  /** Index of the suggestion that the arrow keys have reached, or -1. */
  private active = -1;
  private isPickerOpen = false;
  /**
   * Set only while clicks outside the picker are listened for.
   */
  private stopListening?: () => void;

  constructor(
    private readonly input: LxInput,
    private readonly host: HTMLElement,
    private readonly redraw: () => void,
  ) {
    // Names given by the page are kept. The defaults are written to the field itself, from which
    // `renderPicker` passes them on; the spread makes seven one-letter names, starting with Monday
    // or Sunday.
    input.monthNames ??= ENGLISH_MONTHS;
    input.daysNames ??= [...(input.isMondayFirst ? 'MTWTFSS' : 'SMTWTFS')];
  }

  get hasPicker(): boolean {
    return this.input.calendarActive || this.input.calendarHourActive;
  }

  /** Finds the suggestions that contain the text in the field, and opens or closes their list. */
  suggest(isTyped = false) {
    const { areResultscategorized, maxlength, ngModelVar, sugestions, sugestionsCatergories } = this.input;
    // A plain list becomes one category without a name, so that both kinds of suggestions take the
    // same path.
    const all = areResultscategorized ? sugestionsCatergories : [{ results: sugestions }];
    this.suggestions = findSuggestions(all ?? [], ngModelVar ?? '', maxlength);
    // New text makes the old index meaningless, so no suggestion is active after typing.
    if (isTyped) this.active = -1;
    if (isTyped) this.isListLeft = false;
    // A value set by the page finds matches too, but opens nothing, because `isListLeft` is still
    // true. An empty field closes the list.
    this.isListOpen = !!ngModelVar && !this.isListLeft && this.suggestions.length > 0;
  }

  readonly closeList = () => {
    this.isListLeft = true;
    this.isListOpen = false;
    this.redraw();
  };

  /** Lets the customer use the list by keyboard, while the focus stays in the field. */
  useKey(event: KeyboardEvent) {
    if (!this.isListOpen) return;
    // The places form one list across the categories, so the arrows pass from one heading to the
    // next.
    const places = suggestionPlaces(this.suggestions);
    const next = optionAfter(event.key, this.active, places.length);
    // Enter with no active suggestion finds nothing at index -1 and falls through to the last
    // branch, which leaves the key its usual effect. Only keys used here are stopped below.
    if (next !== undefined) this.active = next;
    else if (event.key === 'Escape') this.closeList();
    else if (event.key === 'Enter' && places[this.active]) this.choose(places[this.active]);
    else return;
    event.preventDefault();
    event.stopPropagation();
    this.redraw();
  }

  private readonly choose = ({ text }: SuggestionPlace) => {
    // The chosen text matches itself; `closeList` marks the list as left, so it stays closed until
    // the next typing.
    this.input.ngModelVar = text;
    this.closeList();
  };

  closePicker() {
    this.stopListening?.();
    this.stopListening = undefined;
    // Both flags have to fall together: `renderPicker` would open the picker again if
    // `changeToFocus` were still true.
    this.isPickerOpen = this.input.changeToFocus = false;
    this.redraw();
  }

  private readonly turnPicker = (event: MouseEvent) => {
    const { input } = this;
    // The current value is sent on opening as well as on closing, before the picker turns, and not
    // at all when the field is empty.
    if (input.ngModelVar) input.emitDate.emit(input.ngModelVar);
    if (this.isPickerOpen) this.closePicker();
    else this.isPickerOpen = input.changeToFocus = true;
    input.checkEvent.emit(event);
    // Closing the list also redraws, which brings a picker that has just been opened onto the
    // page.
    this.closeList();
  };

  /** Moves the focus to the icon before the picker closes, as the focus would be lost otherwise. */
  private leavePicker() {
    this.host.querySelector<HTMLElement>('.end .icon')?.focus();
    this.closePicker();
  }

  private readonly takeDate = ({ detail }: CustomEvent<string>) => {
    // The value is set before the event, so a listener that reads the field finds the new date.
    this.input.ngModelVar = detail;
    this.input.emitDate.emit(detail);
    this.leavePicker();
  };

  private readonly takeHour = ({ detail }: CustomEvent<{ hour: string; date: Day[] }>) => {
    // An hour comes with its day: "09:30" becomes the value, and the first entry of `date` goes to
    // `setHour` as text.
    this.input.ngModelVar = detail.hour;
    this.input.setHour = textOf(detail.date[0]);
    this.input.emitHour.emit(detail);
    this.leavePicker();
  };

  private readonly closeOnEscape = (event: KeyboardEvent) => {
    if (event.key !== 'Escape') return;
    event.stopPropagation();
    this.leavePicker();
  };

  /** Positions the pop-ups. Called after each rendering. */
  place() {
    this.host.querySelector('.option.active')?.scrollIntoView({ block: 'nearest' });
    keepInSight(this.host, this.host.querySelector('.popup'));
    const pickers = this.host.querySelectorAll<HTMLElement>('.calendar-style');
    // Stops before a listener is added when no picker is drawn or the field has left the page.
    if (!pickers.length || !this.host.isConnected) return;
    const icon = this.host.querySelector('.end')!;
    // `??=` keeps a single listener over many renderings. A click on the icon is exempt, because
    // `turnPicker` handles it: closing here first would make that handler open the picker again.
    this.stopListening ??= outsideClick(pickers[0].parentElement!, (event) => event.composedPath().includes(icon) || this.closePicker());
    for (const picker of pickers) {
      if (this.input.changeToFocus) scrollToCentre(picker);
      placePopup(picker, { top: this.input.safeAreaTop, bottom: this.input.safeAreaBottom });
    }
  }

  fieldAttributes(id: string) {
    // Gives false without suggestions, so the field gets no attributes for a list it cannot have.
    const hasSuggestions = !!this.input.sugestions?.length || !!this.input.sugestionsCatergories?.length;
    return hasSuggestions && suggestionField(`${id}-suggestions`, this.isListOpen, this.active);
  }

  renderList(id: string) {
    if (!this.isListOpen) return;
    const { active, choose, input, suggestions } = this;
    return suggestionList({ id: `${id}-suggestions`, label: input.label, categories: suggestions, active, choose });
  }

  renderIcon() {
    return (
      <button
        type="button"
        class="icon"
        aria-label={this.input.rightIconAction ?? (this.input.calendarActive ? words.pickDate : words.pickHour)}
        aria-expanded={String(this.isPickerOpen)}
        onClick={this.turnPicker}
      >
        <img src={iconUrl(this.input.rightIcon)} alt="" />
      </button>
    );
  }

  renderPicker() {
    const { input } = this;
    // Takes over an opening asked for by the page, even if the icon was not tapped.
    this.isPickerOpen ||= input.changeToFocus;
    if (!this.isPickerOpen || !this.hasPicker) return;
    // Negative safe areas count as 0, and the corrected number is written back to the field: -5 is
    // read as 0 afterwards.
    input.safeAreaTop = Math.max(0, input.safeAreaTop);
    input.safeAreaBottom = Math.max(0, input.safeAreaBottom);
    return (
      <div class="pickers" onKeyDown={this.closeOnEscape}>
        {input.calendarActive && (
          <lx-calendar-type
            class="calendar-style"
            autofocus
            dateDisable={input.dateDisable}
            setDateSelected={input.ngModelVar}
            minDate={input.minDate}
            maxDate={input.maxDate}
            monthNames={input.monthNames}
            daysNames={input.daysNames}
            isMondayFirst={input.isMondayFirst}
            onDateOutPut={this.takeDate}
            onSelectedDisabledDate={({ detail }) => input.selectedDisabledDate.emit(detail)}
          />
        )}
        {input.calendarHourActive && (
          <lx-calendar-type-hour
            class="calendar-style"
            autofocus
            hourDisabled={input.hourDisabled}
            isDateHidden={input.isDateHidden}
            setTimeSelected={input.ngModelVar}
            setDateSelected={input.setHour}
            minHour={input.minHour}
            maxHour={input.maxHour}
            monthNames={input.monthNames}
            onHourOutPut={this.takeHour}
            onDateOutPut={({ detail }) => (input.setHour = textOf(detail))}
          />
        )}
      </div>
    );
  }
}
