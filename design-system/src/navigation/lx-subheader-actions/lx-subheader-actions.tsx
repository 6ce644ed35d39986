import { Component, Element, Event, EventEmitter, Prop, State, h } from '@stencil/core';
import type { TagItem } from '../../feedback/lx-tag/lx-tag';
import { iconUrl } from '../../shared/icons';
import { closeOnEscape, focusOpener } from '../../shared/opener';
import { iconButton } from '../../shared/row';
import { without } from '../../shared/toggled';
import { words } from '../../shared/words';

/** The actions for a list: filters and icons or, while items are being selected, a menu of actions for them. */
@Component({ tag: 'lx-subheader-actions', styleUrl: 'lx-subheader-actions.scss', shadow: true })
export class LxSubheaderActions {
  /** Adds space around the content. */
  @Prop() padding?: boolean;
  /** File name of the filter icon, with its extension. If empty, there is no filter icon. */
  @Prop() filterIcon = '';
  /** Puts the filter icon after the other icons. */
  @Prop() rightFilterIcon?: boolean;
  /** File names of further icons, with their extensions: four at most, or three with a filter icon. */
  @Prop({ mutable: true }) icons: string[] = [];
  /** Descriptions of the `icons` for screen readers, in the same order. */
  @Prop() iconActions: string[] = [];
  /** Text of the button that starts the selection. */
  @Prop() rightText = '';
  @Prop() dropdownTitle = '';
  /** Text of the button that ends the selection. */
  @Prop() cancelSelectText = '';
  @Prop() checkboxLeftText = '';
  /** The active filters; the element removes a filter that is tapped. */
  @Prop({ mutable: true }) filters: TagItem[] = [];
  /** Name of the icon before `dropdownTitle` while the menu is closed, from the icon font; `dropdownIconOpened` is for the open menu. */
  @Prop() dropdownIconClosed = '';
  @Prop() dropdownIconOpened = '';
  @Prop() dropdownActions: string[] = [];
  /** Shows the checkbox that selects all items, while items are being selected. */
  @Prop() isCheckboxPresent?: boolean;
  @Prop({ mutable: true }) checked?: boolean;
  @Prop() checkboxDisabled?: boolean;
  /** Shows the active filters without a tap on the filter icon. */
  @Prop() tagAlwaysVisible?: boolean;

  /**
   * Sent when an icon is tapped. For the filter icon, the detail is the click event; for another icon, it holds the click event, the icon's
   * file name and its index.
   */
  @Event() iconClick!: EventEmitter<MouseEvent | { event: MouseEvent; icon: string; index: number }>;
  @Event() selectClicked!: EventEmitter<{ event: MouseEvent; isSelect: boolean }>;
  @Event() dropdownClicked!: EventEmitter<{ event: MouseEvent; show: boolean }>;
  @Event() dropdownOptionClicked!: EventEmitter<{ event: MouseEvent; action: string }>;
  /** Sent when the checkbox is tapped; the detail is its new value. */
  @Event() checkboxClicked!: EventEmitter<boolean>;
  /** Sent when a filter is removed; the detail is that filter. */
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

  // Sets the checkbox after each rendering: the browser has toggled it, but the page may have reset `checked`.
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

  /** Opens or closes the menu. A tap on the icon before the title doesn't send `dropdownClicked`. */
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
