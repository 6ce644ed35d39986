import { Component, Element, Event, EventEmitter, Method, Prop, State, h } from '@stencil/core';
import { followLargeWindow } from '../../shared/breakpoints';
import { resend } from '../../shared/events';
import { words } from '../../shared/words';
import type { DropdownItem } from '../lx-input-field-dropdown/lx-input-field-dropdown';
import type { FilterChip } from '../lx-filter/lx-filter';
import type { RadioItem } from '../lx-radio-buttons-list/lx-radio-buttons-list';
import type { FilterDropdown, FilterGroup } from '../lx-search-bar/lx-search-bar';

/** Milliseconds that the panel needs to slide out. */
const SLIDE = 300;

/** Events of the controls in the panel, which must not reach the page. */
const INNER = ['lxClick', 'lxBlur', 'lxInput', 'lxChange', 'checkEvent', 'booleanCheck', 'radioCheck', 'update'];

/** The panel with the filters of a search bar. It stores no choices: it shows what its properties say and reports every tap. */
@Component({ tag: 'lx-search-bar-filter-modal', styleUrl: 'lx-search-bar-filter-modal.scss', shadow: true })
export class LxSearchBarFilterModal {
  /** Adds space around the rows. */
  @Prop() padding?: boolean;
  /** Title of the panel. */
  @Prop() filterText?: string;
  /** Filters with options, which open below a heading. */
  @Prop() filters: FilterGroup[] = [];
  /** Filters with a dropdown. */
  @Prop() dropdownList: FilterDropdown[] = [];
  /** For each of `filters`, whether its options are shown, and the name of its arrow icon. */
  @Prop() filterStatus: { status?: boolean; iconArrow: string }[] = [];
  /** The options of the open filter, if this filter allows several answers. */
  @Prop() filtersType: RadioItem[] = [];
  /** For each of `filters`, the number of its selected options. */
  @Prop() checkList: { counter: number }[] = [];
  /** Text of the option that was selected last in a filter with a single answer. */
  @Prop() radioChecked: string | null = '';
  /** Enables the button that applies the filters. */
  @Prop() checkbutton?: boolean;
  /** Number of all choices. Has no effect. */
  @Prop() iconCounter = 0;
  /** Filters that a tap switches on or off. */
  @Prop() filterPreferences: FilterChip[] = [];
  /** Heading of `filterPreferences`. */
  @Prop() textPreference = '';
  /** Text of the button that applies the filters. */
  @Prop() applyButton = 'Apply Filter';
  /** Text of the button that resets the filters. */
  @Prop() resetButton = 'Reset Filter';
  /** Side of the panel on large screens: "left" or "right". */
  @Prop() modalPosition = 'right';

  /** The customer has closed the panel or applied the filters. The page then has to call `dismiss`. */
  @Event() openListEvent!: EventEmitter<void>;
  /** The customer has applied the filters. Sent before `openListEvent`. */
  @Event() applyFilterEvent!: EventEmitter<void>;
  /** The customer has reset the filters. */
  @Event() resetFilterEvent!: EventEmitter<void>;
  /** The heading of a filter was tapped; `i` is the filter's index in `filters`. */
  @Event() openFilterListEvent!: EventEmitter<{ filter: FilterGroup; i: number }>;
  /**
   * An option was tapped in a filter that allows several answers; `index` is the filter's index in `filters`, and `index2` the option's
   * index in the filter.
   */
  @Event() getDataEvent!: EventEmitter<{ index: number; index2: number }>;
  /**
   * An option was selected in a filter with a single answer; `index` is the filter's index in `filters`, and the detail of `radioValue` is
   * the option.
   */
  @Event() radioCheckEvent!: EventEmitter<{ radioValue: CustomEvent<RadioItem>; index: number }>;
  /** An item was chosen in a dropdown; `index` is the dropdown's index in `dropdownList`, and the detail of `event` holds the item. */
  @Event() fielDropdownEvent!: EventEmitter<{ event: CustomEvent<{ value: DropdownItem }>; index: number }>;
  /** Sent before each rendering. */
  @Event() resetTagsElementEvent!: EventEmitter<void>;
  /** Sent after each rendering for each of `filters`; the detail is the element around the filter's options. */
  @Event() tagsElementEvent!: EventEmitter<HTMLElement>;
  /** One of `filterPreferences` was tapped. */
  @Event() filterPreferenceEvent!: EventEmitter<{ filter: FilterChip }>;
  /** The button for the `filterPreferences` that don't fit into the line was tapped. It opens or closes their list. */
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

  /** Returns what a filter's heading says about its choices: the text of a single one, or the number of several. */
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
