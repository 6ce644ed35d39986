import { Component, Element, Event, EventEmitter, Prop, State, h } from '@stencil/core';
import type { TagItem } from '../../feedback/lx-tag/lx-tag';
import { iconUrl } from '../../shared/icons';
import { closeOnEscape, focusOpener } from '../../shared/opener';
import { iconButton } from '../../shared/row';
import { without } from '../../shared/toggled';
import { words } from '../../shared/words';

/** What can be done with a list: filters and icons; or, while its items are being selected, a list of actions for them. */
@Component({ tag: 'lx-subheader-actions', styleUrl: 'lx-subheader-actions.scss', shadow: true })
export class LxSubheaderActions {
  /** Space around the bar and its rows. */
  @Prop() padding?: boolean;
  /** File name of the filters' icon, with its extension; no icon when empty. */
  @Prop() filterIcon = '';
  /** The filters' icon stands after the others. */
  @Prop() rightFilterIcon?: boolean;
  /** File names of further icons, with their extensions: four, or three beside that of the filters. */
  @Prop({ mutable: true }) icons: string[] = [];
  /** What a tap on each of these icons does, in words. */
  @Prop() iconActions: string[] = [];
  /** Text that begins the selection. */
  @Prop() rightText = '';
  @Prop() dropdownTitle = '';
  /** Text that ends the selection. */
  @Prop() cancelSelectText = '';
  @Prop() checkboxLeftText = '';
  /** The filters that apply; one that is tapped leaves the list. */
  @Prop({ mutable: true }) filters: TagItem[] = [];
  /** Glyphs before the title of the actions. */
  @Prop() dropdownIconClosed = '';
  @Prop() dropdownIconOpened = '';
  @Prop() dropdownActions: string[] = [];
  /** Shows the check box that selects everything. */
  @Prop() isCheckboxPresent?: boolean;
  @Prop({ mutable: true }) checked?: boolean;
  @Prop() checkboxDisabled?: boolean;
  /** The filters show without a tap on their icon. */
  @Prop() tagAlwaysVisible?: boolean;

  /** The detail is the click on the filters' icon, or tells which other icon it was. */
  @Event() iconClick!: EventEmitter<MouseEvent | { event: MouseEvent; icon: string; index: number }>;
  @Event() selectClicked!: EventEmitter<{ event: MouseEvent; isSelect: boolean }>;
  @Event() dropdownClicked!: EventEmitter<{ event: MouseEvent; show: boolean }>;
  @Event() dropdownOptionClicked!: EventEmitter<{ event: MouseEvent; action: string }>;
  /** The detail is the new value. */
  @Event() checkboxClicked!: EventEmitter<boolean>;
  /** The detail is the filter that was taken away. */
  @Event() filterClosed!: EventEmitter<TagItem>;

  @State() private isSelect = false;
  @State() private filterClicked = false;
  @State() private dropdown = false;

  @Element() private readonly host!: HTMLElement;

  private box?: HTMLInputElement;

  componentWillRender() {
    const most = this.filterIcon ? 3 : 4;
    if (this.icons?.length > most) this.icons = without(this.icons, most, Infinity);
  }

  // The page may have taken back a tick that the browser shows already.
  componentDidRender() {
    if (this.box) this.box.checked = !!this.checked;
  }

  private readonly tapFilters = (event: MouseEvent) => {
    this.filterClicked = !this.filterClicked;
    this.iconClick.emit(event);
  };

  private readonly turnMode = (event: MouseEvent) => {
    this.isSelect = !this.isSelect;
    this.selectClicked.emit({ event, isSelect: this.isSelect });
    this.dropdown = false;
  };

  private readonly turnDropdown = () => {
    this.dropdown = !this.dropdown;
  };

  /** Only the title tells of its taps, not the glyph before it. */
  private readonly tapDropdown = (event: MouseEvent) => {
    this.turnDropdown();
    if (!(event.target as Element).closest('lx-ionicon')) this.dropdownClicked.emit({ event, show: this.dropdown });
  };

  private chooseAction(event: MouseEvent, action: string) {
    focusOpener(this.host);
    this.dropdown = false;
    this.dropdownOptionClicked.emit({ event, action });
  }

  private readonly check = () => {
    this.checked = !this.checked;
    this.checkboxClicked.emit(this.checked);
  };

  private readonly removeFilter = (event: CustomEvent<TagItem>) => {
    event.stopPropagation();
    const at = this.filters.findIndex(({ tag }) => tag === event.detail.tag);
    if (at >= 0) this.filters = without(this.filters, at);
    this.filterClosed.emit(event.detail);
  };

  private renderFilterIcon() {
    const count = this.filters?.length;
    return (
      this.filterIcon && (
        <button type="button" class="icon" aria-expanded={String(this.filterClicked)} aria-label={words.filters} onClick={this.tapFilters}>
          <img src={iconUrl(this.filterIcon, '')} alt="" />
          {count > 0 && <span class="count">{count}</span>}
        </button>
      )
    );
  }

  private renderIcons() {
    return (
      <div class="start">
        {!this.rightFilterIcon && this.renderFilterIcon()}
        {this.icons?.map((icon, index) =>
          iconButton(<img src={iconUrl(icon, '')} alt="" />, this.iconActions?.[index], (event) =>
            this.iconClick.emit({ event, icon, index }),
          ),
        )}
        {this.rightFilterIcon && this.renderFilterIcon()}
      </div>
    );
  }

  private renderDropdown() {
    const { dropdown, dropdownActions } = this;
    return (
      <div class="start" onKeyDown={closeOnEscape(this.host, this.turnDropdown)}>
        <button type="button" class="title" aria-expanded={String(dropdown)} onClick={this.tapDropdown}>
          <lx-ionicon
            name={dropdown ? this.dropdownIconOpened : this.dropdownIconClosed}
            size="2.4rem"
            color="var(--color-brand-primary-01)"
          />
          <span>{this.dropdownTitle}</span>
        </button>
        {dropdown && dropdownActions?.length > 0 && (
          <ul>
            {dropdownActions.map((action, at) => (
              <li>
                {at > 0 && <lx-divider hrShow background={false} fullWidth />}
                <button type="button" class="action" onClick={(event) => this.chooseAction(event, action)}>
                  <span>{action}</span>
                </button>
              </li>
            ))}
          </ul>
        )}
      </div>
    );
  }

  render() {
    const { isSelect, filters } = this;
    const mode = isSelect ? this.cancelSelectText : this.rightText;
    return (
      <div class={{ bar: true, padded: !!this.padding }}>
        <div class="row">
          {isSelect ? this.renderDropdown() : this.renderIcons()}
          {mode && (
            <button type="button" class="mode" onClick={this.turnMode}>
              {mode}
            </button>
          )}
        </div>
        {!isSelect && filters?.length > 0 && (this.filterClicked || this.tagAlwaysVisible) && (
          <lx-tag elementsList={filters} onUpdate={this.removeFilter} />
        )}
        {isSelect && this.isCheckboxPresent && (
          <label>
            <span>{this.checkboxLeftText}</span>
            <input id="1" type="checkbox" ref={(box) => (this.box = box)} disabled={this.checkboxDisabled} onChange={this.check} />
          </label>
        )}
      </div>
    );
  }
}
