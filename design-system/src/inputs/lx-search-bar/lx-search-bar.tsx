import { Component, Element, Event, EventEmitter, Method, Prop, State, Watch, h } from '@stencil/core';
import type { TagItem } from '../../feedback/lx-tag/lx-tag';
import { resend } from '../../shared/events';
import { fieldMessages } from '../../shared/field-messages';
import { showValue } from '../../shared/form-events';
import { whenGone } from '../../shared/lifecycle';
import { optionAfter } from '../../shared/options';
import { platform } from '../../shared/platform';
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
import type { DropdownItem } from '../lx-input-field-dropdown/lx-input-field-dropdown';
import type { FilterChip } from '../lx-filter/lx-filter';
import type { RadioItem } from '../lx-radio-buttons-list/lx-radio-buttons-list';
import { Filters, clearChoices, countChecked, countChoices, followTags, tagsOf } from './filters';

/** A filter with options under a heading. */
export interface FilterGroup {
  name: string;
  /** Allows several selected options instead of one. */
  checkbox: boolean;
  /** The options. In a filter with a single answer, the `id` of each option must be its index. */
  type: RadioItem[];
}

/** A filter with a dropdown. */
export interface FilterDropdown {
  dropdownLabel?: string;
  dropdownPlaceholder?: string;
  dropDown: DropdownItem[];
  /** Text of the item selected in the dropdown. The search bar updates this property. */
  inputText?: string | null;
}

/** Detail of `textUpdate` when a suggestion was chosen, or when the page finds the suggestions itself. */
export interface SearchUpdate {
  value: string;
  isUpdateFromSelectedItem: boolean;
  /** Index of the chosen suggestion among those shown in its category. */
  id?: number;
  categoryIndex?: number;
}

/**
 * Returns a list whose items can be changed, because the choices are stored in the items. A frozen list, such as one from a store, is
 * copied.
 */
const writable = <T,>(records: T[] | undefined): T[] => (Object.isFrozen(records) ? structuredClone(records) : records) ?? [];

/** A search field with suggestions, or with chips for the searched texts and the filters. */
@Component({ tag: 'lx-search-bar', styleUrl: 'lx-search-bar.scss', shadow: true })
export class LxSearchBar {
  /** Adds space around the field. */
  @Prop() padding?: boolean;
  /** Shows a magnifier at the start of the field. */
  @Prop() iconLeftActive?: boolean;
  /** Label of the field for screen readers; the placeholder by default. */
  @Prop() label?: string;
  /** Text shown while the field is empty, or in place of the field with `isTextNotEditable`. */
  @Prop() text?: string;
  /** Text that follows `text`. */
  @Prop() leftSecondaryText?: string;
  /** Shows `text` in place of the field. */
  @Prop() isTextNotEditable = false;
  /** Text in the field. */
  @Prop({ mutable: true }) ngModelVar = '';
  /** Maximum number of characters. */
  @Prop() maxlength?: number;
  /** Milliseconds between an input and its `textUpdate`. */
  @Prop() debounceTime?: number;
  /** Stops the browser from suggesting earlier texts. */
  @Prop() stopAutoCorrection = false;
  /** Error message under the field. */
  @Prop() error?: string;
  /** Focuses the field and scrolls it into view at each rendering. */
  @Prop() changeToFocus?: boolean;
  /** Texts to suggest while the customer types. */
  @Prop() productsName: string[] = [];
  /** Suggestions under headings. Need `areResultscategorized`. */
  @Prop() categorizedProductsName: SuggestionCategory[] = [];
  /** Shows the suggestions of `categorizedProductsName` in place of `productsName`, and no filter panel. */
  @Prop() areResultscategorized = false;
  /** Shows all suggestions that the page sets, without comparing them with the typed text. */
  @Prop() skipAutomaticFiltering?: boolean;
  /** Lets Enter turn the text into a chip. There are no suggestions then. */
  @Prop() tagInput?: boolean;
  /** Chips for the searched texts and the chosen filters, shown under the field with `tagInput`. */
  @Prop({ mutable: true }) itemListTag: TagItem[] = [];
  /** Shows the icon that opens the filters. */
  @Prop() iconRightActive?: boolean;
  /** Shows the filter icon and the number of chips while there are chips. */
  @Prop() filterNumbered?: boolean;
  /** Name of the filter icon, from the icon font. */
  @Prop() filterIcon = 'lx-i-funnel-outline';
  /** Shows a microphone while the field is empty. */
  @Prop() micIsActive?: boolean;
  /** Whether the microphone is on. Each tap on its icon switches this property. */
  @Prop({ mutable: true }) micAvailable = false;
  /** Name of the microphone's icon, from the icon font, while the microphone is on. */
  @Prop() micActive = 'ios-mic';
  /** Name of the microphone's icon, from the icon font, while the microphone is off. */
  @Prop() micInactive?: string;
  /** Title of the filter panel. */
  @Prop() filterText?: string;
  /** Filters with options, which open below a heading. */
  @Prop({ mutable: true }) filters: FilterGroup[] = [];
  /** Filters with a dropdown. */
  @Prop({ mutable: true }) dropdownList: FilterDropdown[] = [];
  /** Filters that a tap switches on or off. */
  @Prop({ mutable: true }) filterPreferences: FilterChip[] = [];
  /** Heading of `filterPreferences`. */
  @Prop() textPreference = '';
  /** Text of the button that applies the filters. */
  @Prop() applyButton = 'Apply Filter';
  /** Text of the button that resets the filters. */
  @Prop() resetButton = 'Reset Filter';
  /** Side of the filter panel on large screens: "left" or "right". */
  @Prop() filterModalPosition = 'right';
  /** Shows no filter panel, as the page has its own one. A tap on the filter icon then only sends `openCloseFilter`. */
  @Prop() isModalBlocked = false;

  /**
   * The text has changed: something was typed, a suggestion was chosen, or a lower `maxlength` has cut the text. The detail is the text;
   * for a suggestion, and for typed text with `skipAutomaticFiltering`, it is a `SearchUpdate`.
   */
  @Event() textUpdate!: EventEmitter<string | SearchUpdate>;
  /** A suggestion was chosen; the detail is its text. */
  @Event() filtersIn!: EventEmitter<string>;
  /** Enter was pressed in a field with `tagInput`, a chip was removed, or the filters were applied; the detail is the list of chips. */
  @Event() filtersOut!: EventEmitter<TagItem[]>;
  /** The field was cleared by its icon. */
  @Event() clearSearch!: EventEmitter<string>;
  /** The microphone was tapped; the detail is whether it is on. */
  @Event() micEvent!: EventEmitter<boolean>;
  /** The filters were opened or closed; the detail is whether they are open. */
  @Event() openCloseFilter!: EventEmitter<boolean>;
  /** All filters were reset. */
  @Event() resetFilters!: EventEmitter<void>;
  /** One of `filterPreferences` was tapped. */
  @Event() filterPreferenceEvent!: EventEmitter<{ filter: FilterChip }>;
  /** The list of those `filterPreferences` that don't fit into the line was opened or closed. */
  @Event() moreEvent!: EventEmitter<{ event: MouseEvent; action: string }>;

  @State() private openModal = false;
  @State() private itemVisible = false;
  @State() private items: SuggestionCategory[] = [];
  /** Index of the suggestion that the arrow keys have reached, or -1. */
  @State() private active = -1;
  /** Index in `filters` of the open filter, or -1. */
  @State() private openGroup = -1;
  /** Text of the option that was selected last in a filter with a single answer. */
  @State() private radioChecked = '';
  /** Whether the field has lost the focus at least once. */
  @State() private wasLeft = false;

  @Element() private readonly host!: HTMLElement;

  private field?: HTMLInputElement;
  /** Changes of the text for which `textUpdate` hasn't been sent yet. Choosing a suggestion empties this set. */
  private readonly untold = new Set<object>();
  /** Whether the field has lost the focus. Suggestions that arrive later would cover the next content. */
  private isLeft = false;
  private panel?: HTMLLxSearchBarFilterModalElement;
  /** Texts of the chips that the customer has typed. */
  private switchPushed: string[] = [];
  /** The dropdowns that were used, in the order of their last use. */
  private usedLists: FilterDropdown[] = [];
  /**
   * Number of further chips, such as those for `filterPreferences`, which `countChoices` leaves out. Counted when a chip is removed. Any
   * such chip also enables the button that applies the filters.
   */
  private otherTags = 0;

  disconnectedCallback() {
    whenGone(this.host, () => this.panel?.dismiss());
  }

  componentWillLoad() {
    this.takeFilters();
  }

  componentDidRender() {
    const { field } = this;
    if (!field) return;
    showValue(field, this.ngModelVar);
    keepInSight(this.host, this.host.shadowRoot!.querySelector('.popup'));
    if (!this.changeToFocus) return;
    field.focus({ preventScroll: true });
    scrollToCentre(field, 'end');
  }

  /** Ignores a text set by the page while the page doesn't know the latest input yet. Otherwise, typed letters would be lost. */
  @Watch('ngModelVar')
  keepTyped() {
    if (this.untold.size && this.field) this.ngModelVar = this.field.value;
  }

  @Watch('productsName')
  @Watch('categorizedProductsName')
  takeSuggestions() {
    if (this.skipAutomaticFiltering) this.suggest();
  }

  @Watch('maxlength')
  cutText(limit: number | undefined) {
    const text = this.ngModelVar?.slice(0, limit ?? undefined);
    if (text === this.ngModelVar) return;
    this.write(text);
    this.textUpdate.emit(text);
  }

  @Watch('filters')
  @Watch('dropdownList')
  @Watch('filterPreferences')
  takeFilters() {
    this.filters = writable(this.filters);
    this.dropdownList = writable(this.dropdownList);
    this.filterPreferences = writable(this.filterPreferences);
  }

  /** Removes all chips and resets all filters. */
  @Method()
  async resetTagAndFilters(): Promise<void> {
    this.switchPushed = [];
    this.reset();
  }

  private get choices(): Filters {
    return { groups: this.filters, dropdowns: this.dropdownList, preferences: this.filterPreferences };
  }

  private get tags(): TagItem[] {
    return this.itemListTag ?? [];
  }

  private get hasFilterIcon(): boolean {
    return !!this.iconRightActive || (!!this.filterNumbered && this.tags.length > 0);
  }

  /** Starts a rendering after a change within the items of the filters. */
  private refreshFilters() {
    this.filters = [...this.filters];
    this.dropdownList = [...this.dropdownList];
    this.filterPreferences = [...this.filterPreferences];
  }

  private suggest() {
    const plain = this.productsName?.length ? [{ results: this.productsName }] : [];
    const all = this.areResultscategorized ? (this.categorizedProductsName ?? []) : plain;
    this.items = this.skipAutomaticFiltering ? all : findSuggestions(all, this.ngModelVar);
    this.itemVisible = !!this.ngModelVar && this.items.length > 0 && !this.isLeft;
    this.active = -1;
  }

  /** Sets the value and the text in the field together, because `keepTyped` would otherwise restore the old text. */
  private write(text: string) {
    if (this.field) this.field.value = text;
    this.ngModelVar = text;
  }

  /** Sends `textUpdate` for each change after `debounceTime`, with the text at that moment. */
  private tellLater(detail: () => string | SearchUpdate) {
    const change = {};
    this.untold.add(change);
    setTimeout(() => {
      this.untold.delete(change);
      this.textUpdate.emit(detail());
    }, this.debounceTime);
  }

  private readonly type = () => {
    this.isLeft = false;
    this.ngModelVar = this.field!.value;
    this.tellLater(() => (this.skipAutomaticFiltering ? { value: this.ngModelVar, isUpdateFromSelectedItem: false } : this.ngModelVar));
    if (!this.tagInput) this.suggest();
  };

  private readonly choose = ({ text, id, category }: SuggestionPlace) => {
    if (!this.itemVisible) return;
    this.write(text);
    const categoryIndex = this.areResultscategorized ? category : undefined;
    this.tellLater(() => ({
      value: this.ngModelVar,
      isUpdateFromSelectedItem: true,
      id,
      ...(!this.skipAutomaticFiltering && { categoryIndex }),
    }));
    this.itemVisible = false;
    this.untold.clear();
    this.filtersIn.emit(text);
    // Closes the phone's keyboard, which would cover the next content.
    if (platform.mobile()) this.field!.blur();
  };

  private readonly leave = () => {
    this.isLeft = true;
    this.wasLeft = true;
    this.itemVisible = false;
  };

  private readonly useKey = (event: KeyboardEvent) => {
    const { key } = event;
    const places = this.itemVisible ? suggestionPlaces(this.items) : [];
    const next = optionAfter(key, this.active, places.length);
    if (next !== undefined) this.active = next;
    else if (key === 'Enter' && this.tagInput) this.addTag();
    else if (key === 'Enter' && places[this.active]) this.choose(places[this.active]);
    else if (key === 'Escape' && places.length) this.itemVisible = false;
    else return;
    event.preventDefault();
    event.stopPropagation();
  };

  private readonly clear = () => {
    this.write('');
    this.itemVisible = false;
    this.clearSearch.emit('');
    this.field?.focus();
  };

  private readonly turnMicrophone = () => {
    this.micAvailable = !this.micAvailable;
    this.micEvent.emit(this.micAvailable);
  };

  private addTag() {
    const tag = this.ngModelVar;
    if (tag && !this.tags.some((each) => each.tag === tag)) {
      this.switchPushed.push(tag);
      this.itemListTag = [...this.tags, { tag }];
      this.write('');
    }
    this.filtersOut.emit(this.tags);
  }

  private readonly removeTag = (event: CustomEvent<TagItem>) => {
    event.stopPropagation();
    const removed = event.detail;
    this.switchPushed = this.switchPushed.filter((text) => text !== removed.tag);
    if (!this.tags.includes(removed)) return;
    this.itemListTag = this.tags.filter((each) => each !== removed);
    clearChoices(this.choices, removed.tag);
    followTags(this.choices, this.tags);
    const isAnswer = this.filters.some(({ checkbox, type }) => !checkbox && type.some(({ text }) => text === removed.tag));
    if (isAnswer || !this.tags.length) this.radioChecked = '';
    this.otherTags = Math.max(0, this.tags.length - this.switchPushed.length - countChoices(this.choices));
    this.refreshFilters();
    this.filtersOut.emit(this.tags);
  };

  private readonly turnPanel = () => {
    this.openModal = !this.openModal;
    if (!this.isModalBlocked) {
      if (this.openModal) void this.panel?.create();
      else void this.panel?.dismiss();
    }
    this.openCloseFilter.emit(this.openModal);
  };

  private readonly openFilter = ({ detail }: CustomEvent<{ i: number }>) => {
    this.openGroup = this.openGroup === detail.i ? -1 : detail.i;
  };

  private readonly checkOption = ({ detail }: CustomEvent<{ index: number; index2: number }>) => {
    const option = this.filters[detail.index].type[detail.index2];
    option.checked = !option.checked;
    this.refreshFilters();
  };

  private readonly chooseAnswer = ({ detail }: CustomEvent<{ radioValue: CustomEvent<RadioItem | null>; index: number }>) => {
    const chosen = detail.radioValue.detail;
    const { type } = this.filters[detail.index];
    type.forEach((option, at) => (option.checked = at === chosen?.id));
    if (chosen) this.radioChecked = chosen.text ?? '';
    this.refreshFilters();
  };

  private readonly chooseInList = ({ detail }: CustomEvent<{ event: CustomEvent<{ value: DropdownItem }>; index: number }>) => {
    const list = this.dropdownList[detail.index];
    list.inputText = detail.event.detail.value.titleUp;
    this.usedLists = [...this.usedLists.filter((other) => other !== list), list];
    this.refreshFilters();
  };

  private readonly apply = () => {
    this.openGroup = -1;
    const dropdowns = [...this.dropdownList].sort((one, other) => this.usedLists.indexOf(one) - this.usedLists.indexOf(other));
    this.itemListTag = [...this.switchPushed.map((tag) => ({ tag })), ...tagsOf({ ...this.choices, dropdowns })];
    this.filtersOut.emit(this.tags);
  };

  private readonly reset = () => {
    this.openGroup = -1;
    this.itemListTag = this.switchPushed.map((tag) => ({ tag }));
    clearChoices(this.choices);
    this.radioChecked = '';
    this.otherTags = 0;
    this.refreshFilters();
    this.resetFilters.emit();
  };

  private renderField() {
    const { active, itemVisible, leftSecondaryText, text } = this;
    if (this.isTextNotEditable) {
      return (
        <span class="input fixed">
          {text}
          {leftSecondaryText && <span class="secondary">{leftSecondaryText}</span>}
        </span>
      );
    }
    const placeholder = `${text ?? ''}${leftSecondaryText ?? ''}`;
    const hasSuggestions = !this.tagInput && (this.areResultscategorized || this.skipAutomaticFiltering || !!this.productsName?.length);
    return (
      <input
        class="input"
        type="search"
        ref={(field) => (this.field = field)}
        placeholder={placeholder}
        maxlength={this.maxlength}
        autocomplete={this.stopAutoCorrection ? 'off' : ''}
        spellcheck={this.stopAutoCorrection || undefined}
        aria-label={this.label || placeholder || words.search}
        aria-invalid={String(!!this.error)}
        aria-describedby="notes"
        {...(hasSuggestions && suggestionField('suggestions', itemVisible, active))}
        onInput={this.type}
        onKeyDown={this.useKey}
        onFocus={() => (this.isLeft = false)}
        onBlur={this.leave}
      />
    );
  }

  private renderButton(name: string | undefined, label: string, onClick: () => void, isOn?: boolean) {
    return (
      <button type="button" class="icon" aria-label={label} aria-pressed={isOn?.toString()} onClick={onClick}>
        <lx-ionicon name={name} size="24px" />
      </button>
    );
  }

  private renderPanel() {
    const { filters, openGroup, padding } = this;
    const choices = countChoices(this.choices) + this.otherTags;
    return (
      <lx-search-bar-filter-modal
        ref={(panel) => (this.panel = panel)}
        padding={padding}
        filterText={this.filterText}
        filters={filters}
        dropdownList={this.dropdownList}
        filterPreferences={this.filterPreferences}
        textPreference={this.textPreference}
        applyButton={this.applyButton}
        resetButton={this.resetButton}
        modalPosition={this.filterModalPosition}
        filterStatus={filters.map((_, at) => ({
          status: at === openGroup,
          iconArrow: at === openGroup ? 'ios-arrow-up' : 'ios-arrow-down',
        }))}
        filtersType={filters[openGroup]?.type ?? []}
        checkList={filters.map((group) => ({ counter: group.checkbox ? countChecked(group) : 0 }))}
        radioChecked={this.radioChecked}
        iconCounter={choices}
        checkbutton={choices > 0}
        onOpenListEvent={this.turnPanel}
        onOpenFilterListEvent={this.openFilter}
        onGetDataEvent={this.checkOption}
        onRadioCheckEvent={this.chooseAnswer}
        onFielDropdownEvent={this.chooseInList}
        onApplyFilterEvent={this.apply}
        onResetFilterEvent={this.reset}
        onFilterPreferenceEvent={resend(this.filterPreferenceEvent)}
        onMoreEvent={resend(this.moreEvent)}
      />
    );
  }

  render() {
    const { hasFilterIcon, tags } = this;
    return (
      <div class={{ field: true, padded: !!this.padding, open: this.itemVisible }}>
        <div class="place">
          <div class="box">
            {this.iconLeftActive && <lx-ionicon class="lens" name="md-search" size="24px" />}
            {this.renderField()}
            {hasFilterIcon && this.renderButton(this.filterIcon, words.filters, this.turnPanel)}
            {this.filterNumbered && tags.length > 0 && <span class="count">({tags.length})</span>}
            {this.ngModelVar && this.renderButton('md-close', words.clear, this.clear)}
            {this.micIsActive &&
              !this.ngModelVar &&
              this.renderButton(
                this.micAvailable ? this.micActive : this.micInactive,
                words.microphone,
                this.turnMicrophone,
                this.micAvailable,
              )}
          </div>
          {this.itemVisible &&
            suggestionList({
              id: 'suggestions',
              label: this.label || this.text,
              categories: this.items,
              active: this.active,
              choose: this.choose,
            })}
        </div>
        {fieldMessages('notes', this.error ? [this.error] : undefined, undefined, this.wasLeft)}
        {this.tagInput && tags.length > 0 && <lx-tag class="tags" elementsList={tags} onUpdate={this.removeTag} />}
        {/*
         * The filter panel needs a parent of its own. While the panel is open, it is elsewhere in the page. When it closes, it is put back
         * at the end of this parent.
         */}
        <div>{!this.areResultscategorized && !this.isModalBlocked && (hasFilterIcon || this.openModal) && this.renderPanel()}</div>
      </div>
    );
  }
}
