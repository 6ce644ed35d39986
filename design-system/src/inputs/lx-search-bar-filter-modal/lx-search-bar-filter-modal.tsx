import { Component, Element, Event, EventEmitter, Method, Prop, State, h } from '@stencil/core';
import { followLargeWindow } from '../../shared/breakpoints';
import { resend } from '../../shared/events';
import { words } from '../../shared/words';
import type { DropdownItem } from '../lx-input-field-dropdown/lx-input-field-dropdown';
import type { FilterChip } from '../lx-filter/lx-filter';
import type { RadioItem } from '../lx-radio-buttons-list/lx-radio-buttons-list';
import type { FilterDropdown, FilterGroup } from '../lx-search-bar/lx-search-bar';

/** How long the panel takes to slide out, in milliseconds. */
const SLIDE = 300;

/** What the controls of the panel tell the panel is no concern of the page around it. */
const INNER = ['lxClick', 'lxBlur', 'lxInput', 'lxChange', 'checkEvent', 'booleanCheck', 'radioCheck', 'update'];

/** The filters of a search bar. It holds no choices: it shows what it is given and tells of every tap. */
@Component({ tag: 'lx-search-bar-filter-modal', styleUrl: 'lx-search-bar-filter-modal.scss', shadow: true })
export class LxSearchBarFilterModal {
  /** Space around the rows. */
  @Prop() padding?: boolean;
  /** Title. */
  @Prop() filterText?: string;
  /** Filters with options. */
  @Prop() filters: FilterGroup[] = [];
  /** Filters with a list. */
  @Prop() dropdownList: FilterDropdown[] = [];
  /** For each of `filters`, whether it is open, and its arrow. */
  @Prop() filterStatus: { status?: boolean; iconArrow: string }[] = [];
  /** The options that the filters with several answers show. */
  @Prop() filtersType: RadioItem[] = [];
  /** For each of `filters`, the number of its checked options. */
  @Prop() checkList: { counter: number }[] = [];
  /** Text of the last answer in any filter with one answer. */
  @Prop() radioChecked: string | null = '';
  /** The filters can be applied. */
  @Prop() checkbutton?: boolean;
  /** Number of all choices; doesn't show. */
  @Prop() iconCounter = 0;
  /** Filters that are on or off. */
  @Prop() filterPreferences: FilterChip[] = [];
  /** Heading of those. */
  @Prop() textPreference = '';
  /** Text of the button that applies the filters. */
  @Prop() applyButton = 'Apply Filter';
  /** Text of the button that takes them back. */
  @Prop() resetButton = 'Reset Filter';
  /** Side of the panel on large screens: "left" or "right". */
  @Prop() modalPosition = 'right';

  /** The panel wants to be closed. */
  @Event() openListEvent!: EventEmitter<void>;
  /** The filters are to be applied; `openListEvent` follows. */
  @Event() applyFilterEvent!: EventEmitter<void>;
  /** The filters are to be taken back. */
  @Event() resetFilterEvent!: EventEmitter<void>;
  /** The heading of a filter was tapped; `i` is its position. */
  @Event() openFilterListEvent!: EventEmitter<{ filter: FilterGroup; i: number }>;
  /** An option was tapped; `index2` is its position in the filter at `index`. */
  @Event() getDataEvent!: EventEmitter<{ index: number; index2: number }>;
  /** An answer was chosen; `radioValue` is the event that tells which. */
  @Event() radioCheckEvent!: EventEmitter<{ radioValue: CustomEvent<RadioItem>; index: number }>;
  /** An element of a list was chosen; `event` tells which. */
  @Event() fielDropdownEvent!: EventEmitter<{ event: CustomEvent<{ value: DropdownItem }>; index: number }>;
  /** A rendering begins. */
  @Event() resetTagsElementEvent!: EventEmitter<void>;
  /** It has drawn the options of a filter; the detail is the element around them. */
  @Event() tagsElementEvent!: EventEmitter<HTMLElement>;
  /** One of `filterPreferences` was tapped. */
  @Event() filterPreferenceEvent!: EventEmitter<{ filter: FilterChip }>;
  /** The list of those without room was opened or closed. */
  @Event() moreEvent!: EventEmitter<{ event: MouseEvent; action: string }>;

  @State() private isShown = false;
  @State() private isLargeWidthDevice = false;

  @Element() private readonly host!: HTMLElement;

  private modal!: HTMLLxModalElement;
  private hiding?: ReturnType<typeof setTimeout>;
  private stopFollowing!: () => void;

  connectedCallback() {
    this.stopFollowing = followLargeWindow(this.host, (isLarge) => (this.isLargeWidthDevice = isLarge));
  }

  disconnectedCallback() {
    this.stopFollowing();
  }

  componentWillRender() {
    this.resetTagsElementEvent.emit();
  }

  componentDidRender() {
    for (const options of this.host.shadowRoot!.querySelectorAll<HTMLElement>('.options')) this.tagsElementEvent.emit(options);
  }

  /** Shows the panel. */
  @Method()
  async create(): Promise<void> {
    clearTimeout(this.hiding);
    void this.modal.create();
    setTimeout(() => (this.isShown = true));
  }

  /** Hides the panel. */
  @Method()
  async dismiss(): Promise<void> {
    this.isShown = false;
    clearTimeout(this.hiding);
    this.hiding = setTimeout(() => this.modal.dismiss(), SLIDE);
  }

  private readonly close = () => this.openListEvent.emit();

  private readonly apply = () => {
    this.applyFilterEvent.emit();
    this.close();
  };

  /** What a filter's heading says of its choices: one by its name, several by their number. */
  private chosenIn(filter: FilterGroup, at: number): string {
    const count = this.checkList?.[at]?.counter ?? 0;
    if (filter.checkbox && count > 1) return String(count);
    if (count === 1) return filter.type.find(({ checked }) => checked)?.text ?? '';
    return filter.checkbox ? '' : (this.radioChecked ?? '');
  }

  private renderOptions(filter: FilterGroup, index: number) {
    if (!filter.checkbox) {
      return (
        <lx-radio-buttons-list
          padding
          filterOn
          dividerFullWidth
          radioButtonList={filter.type}
          onRadioCheck={(radioValue) => this.radioCheckEvent.emit({ radioValue, index })}
        />
      );
    }
    return this.filtersType?.map(({ checked, text }, index2) => [
      <lx-circular-checkbox padding checked={checked} text={text} onBooleanCheck={() => this.getDataEvent.emit({ index, index2 })} />,
      <lx-divider hrShow fullWidth />,
    ]);
  }

  private renderFilter(filter: FilterGroup, at: number) {
    const { status = false, iconArrow = 'ios-arrow-down' } = this.filterStatus?.[at] ?? {};
    return [
      <lx-list-item-black-title-1
        firstTitle={filter.name}
        padding
        pointer
        iconActive
        icon={iconArrow}
        isExpanded={status}
        elements={this.chosenIn(filter, at)}
        onCheckEvent={() => this.openFilterListEvent.emit({ filter, i: at })}
      />,
      <lx-divider hrShow fullWidth />,
      <div class={{ options: true, open: status }}>
        <div role="group" aria-label={filter.name}>
          {this.renderOptions(filter, at)}
        </div>
      </div>,
    ];
  }

  private renderDropdown({ dropdownLabel, dropdownPlaceholder, dropDown, inputText }: FilterDropdown, index: number) {
    return (
      <lx-input-field-dropdown
        padding
        label={dropdownLabel}
        value={inputText ?? undefined}
        elementList={dropDown}
        placeholder={dropdownPlaceholder}
        onUpdate={(event) => this.fielDropdownEvent.emit({ event, index })}
      />
    );
  }

  render() {
    const stop = Object.fromEntries(
      INNER.map((name) => [`on${name[0].toUpperCase()}${name.slice(1)}`, (event: Event) => event.stopPropagation()]),
    );
    return (
      <lx-modal ref={(modal) => (this.modal = modal!)} label={this.filterText || words.filters} onEscaped={this.close}>
        <div class={{ panel: true, shown: this.isShown, left: this.modalPosition === 'left', padded: !!this.padding }} {...stop}>
          <div class="head">
            <h2>{this.filterText}</h2>
            <button type="button" aria-label={words.close} onClick={this.close}>
              <lx-ionicon name="ios-close" size="40px" />
            </button>
          </div>
          <lx-divider hrShow fullWidth />
          <div class="body">
            {this.filterPreferences?.length > 0 && (
              <lx-filter
                class="preferences"
                filters={this.filterPreferences}
                text={this.textPreference}
                multipleLineAsset={this.isLargeWidthDevice}
                onSelectedFilter={resend(this.filterPreferenceEvent)}
                onSelectedMore={resend(this.moreEvent)}
              />
            )}
            {this.dropdownList?.map((dropdown, at) => this.renderDropdown(dropdown, at))}
            {this.filters?.map((filter, at) => this.renderFilter(filter, at))}
          </div>
          <div class="foot">
            <lx-primary-button
              padding={false}
              big
              redButton
              text={this.applyButton}
              disabled={!this.checkbutton}
              onButtonClicked={this.apply}
            />
            <lx-primary-button
              padding={false}
              big
              outlineButton
              text={this.resetButton}
              onButtonClicked={() => this.resetFilterEvent.emit()}
            />
          </div>
        </div>
      </lx-modal>
    );
  }
}
