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

/** Options under one heading. */
export interface FilterGroup {
  name: string;
  /** Several options may be checked; otherwise one. */
  checkbox: boolean;
  /** The options; in a group of which one is checked, an option's `id` is its position. */
  type: RadioItem[];
}

/** A field with a list. */
export interface FilterDropdown {
  dropdownLabel?: string;
  dropdownPlaceholder?: string;
  dropDown: DropdownItem[];
  /** Text of the chosen element; the search bar writes it. */
  inputText?: string | null;
}

/** What `textUpdate` tells beside the text, where the page filters the suggestions or one was chosen. */
export interface SearchUpdate {
  value: string;
  isUpdateFromSelectedItem: boolean;
  /** Position of the chosen suggestion, within its category. */
  id?: number;
  categoryIndex?: number;
}

/** Choices are written into the records, which a store doesn't allow. */
const writable = <T,>(records: T[] | undefined): T[] => (Object.isFrozen(records) ? structuredClone(records) : records) ?? [];

/** A search field with suggestions, or with chips for what was searched and filtered. */
@Component({ tag: 'lx-search-bar', styleUrl: 'lx-search-bar.scss', shadow: true })
export class LxSearchBar {
  /** Space around the field. */
  @Prop() padding?: boolean;
  /** Shows a lens. */
  @Prop() iconLeftActive?: boolean;
  /** What the field asks, for who doesn't see it; its text when not set. */
  @Prop() label?: string;
  /** Shown while the field is empty, or in its place. */
  @Prop() text?: string;
  /** Follows that text. */
  @Prop() leftSecondaryText?: string;
  /** Shows a text in place of the field. */
  @Prop() isTextNotEditable = false;
  /** Text in the field. */
  @Prop({ mutable: true }) ngModelVar = '';
  /** Most characters that the field takes. */
  @Prop() maxlength?: number;
  /** Milliseconds from typing to `textUpdate`. */
  @Prop() debounceTime?: number;
  /** The browser offers no earlier texts. */
  @Prop() stopAutoCorrection = false;
  /** What is wrong with the text; it stands under the field. */
  @Prop() error?: string;
  /** Keeps the focus in the field, and the field in view. */
  @Prop() changeToFocus?: boolean;
  /** Suggestions. */
  @Prop() productsName: string[] = [];
  /** Suggestions under headings. */
  @Prop() categorizedProductsName: SuggestionCategory[] = [];
  /** Shows the suggestions under headings. */
  @Prop() areResultscategorized = false;
  /** The page itself finds the suggestions: all that it gives show. */
  @Prop() skipAutomaticFiltering?: boolean;
  /** Enter turns the text into a chip; there are no suggestions. */
  @Prop() tagInput?: boolean;
  /** The chips. */
  @Prop({ mutable: true }) itemListTag: TagItem[] = [];
  /** Shows the icon that opens the filters. */
  @Prop() iconRightActive?: boolean;
  /** Shows that icon and the number of chips while there are any. */
  @Prop() filterNumbered?: boolean;
  /** Glyph of that icon. */
  @Prop() filterIcon = 'lx-i-funnel-outline';
  /** Shows a microphone while the field is empty. */
  @Prop() micIsActive?: boolean;
  /** The microphone is on; each tap turns it over. */
  @Prop({ mutable: true }) micAvailable = false;
  /** Glyph of the microphone while it is on. */
  @Prop() micActive = 'ios-mic';
  /** Glyph of the microphone while it is off. */
  @Prop() micInactive?: string;
  /** Title of the filters. */
  @Prop() filterText?: string;
  /** Filters with options. */
  @Prop({ mutable: true }) filters: FilterGroup[] = [];
  /** Filters with a list. */
  @Prop({ mutable: true }) dropdownList: FilterDropdown[] = [];
  /** Filters that are on or off. */
  @Prop({ mutable: true }) filterPreferences: FilterChip[] = [];
  /** Heading of those. */
  @Prop() textPreference = '';
  /** Text of the button that applies the filters. */
  @Prop() applyButton = 'Apply Filter';
  /** Text of the button that takes them back. */
  @Prop() resetButton = 'Reset Filter';
  /** Side of the filters on large screens: "left" or "right". */
  @Prop() filterModalPosition = 'right';
  /** The page has filters of its own: the icon only tells of its taps. */
  @Prop() isModalBlocked = false;

  /** Text was typed, or a suggestion chosen. */
  @Event() textUpdate!: EventEmitter<string | SearchUpdate>;
  /** A suggestion was chosen; the detail is its text. */
  @Event() filtersIn!: EventEmitter<string>;
  /** The chips have changed. */
  @Event() filtersOut!: EventEmitter<TagItem[]>;
  /** The field was emptied. */
  @Event() clearSearch!: EventEmitter<string>;
  /** The microphone was tapped; the detail is whether it is on. */
  @Event() micEvent!: EventEmitter<boolean>;
  /** The filters were opened or closed. */
  @Event() openCloseFilter!: EventEmitter<boolean>;
  /** All filters were taken back. */
  @Event() resetFilters!: EventEmitter<void>;
  /** One of `filterPreferences` was tapped. */
  @Event() filterPreferenceEvent!: EventEmitter<{ filter: FilterChip }>;
  /** The list of those without room was opened or closed. */
  @Event() moreEvent!: EventEmitter<{ event: MouseEvent; action: string }>;

  @State() private openModal = false;
  @State() private itemVisible = false;
  @State() private items: SuggestionCategory[] = [];
  /** Position of the suggestion that the arrow keys have reached. */
  @State() private active = -1;
  /** Position of the open group of filters. */
  @State() private openGroup = -1;
  /** Text of the last answer in any group with one answer. */
  @State() private radioChecked = '';

  @Element() private readonly host!: HTMLElement;

  private field?: HTMLInputElement;
  /** What was typed since the last choice, and the page doesn't know yet. */
  private readonly untold = new Set<object>();
  /** The customer has gone on: suggestions that come late would lie over what follows. */
  private isLeft = false;
  private panel?: HTMLLxSearchBarFilterModalElement;
  /** Texts of the chips that were typed. */
  private switchPushed: string[] = [];
  /** The lists of the filters, the one used last at the end. */
  private usedLists: FilterDropdown[] = [];
  /** Chips that are left and stand for no counted choice: with them, the filters can be applied, too. */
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

  /** What the page writes while somebody types is the answer to an older text. */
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

  /** Removes all chips and takes back all filters. */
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

  /** What can be chosen has changed within its records: shows it anew. */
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

  /** Changes the text in place of the customer, who may still be typing. */
  private write(text: string) {
    if (this.field) this.field.value = text;
    this.ngModelVar = text;
  }

  /** Each change is told with the text of the moment when it is told. */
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
    // A phone's keyboard would cover what follows.
    if (platform.mobile()) this.field!.blur();
  };

  private readonly leave = () => {
    this.isLeft = true;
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
      <div class={{ field: true, padded: !!this.padding }}>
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
        {fieldMessages('notes', this.error ? [this.error] : undefined, undefined)}
        {this.tagInput && tags.length > 0 && <lx-tag class="tags" elementsList={tags} onUpdate={this.removeTag} />}
        {/* The open filters are elsewhere in the page: nothing else stands where they come back to. */}
        <div>{!this.areResultscategorized && !this.isModalBlocked && (hasFilterIcon || this.openModal) && this.renderPanel()}</div>
      </div>
    );
  }
}
