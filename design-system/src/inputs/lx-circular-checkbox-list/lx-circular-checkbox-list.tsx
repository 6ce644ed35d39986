import { Component, Event, EventEmitter, Method, Prop, State, h } from '@stencil/core';
import { FieldMessages, fieldMessages } from '../../shared/field-messages';
import { formEvents } from '../../shared/form-events';
import { helpTooltip } from '../../shared/help-tooltip';
import { iconUrl } from '../../shared/icons';
import { shownMessages } from '../../shared/shown-messages';
import { toggled } from '../../shared/toggled';

/** One choice. */
export interface CircularCheckboxElement {
  id: unknown;
  text: string;
  subtitle?: string;
  /** Whether the choice is selected. */
  boolean?: boolean;
  /** URL of the picture while the choice isn't selected. */
  icon?: string;
  /** URL of the picture while the choice is selected. */
  iconSelected?: string;
  /** Shows a tooltip beside the choice if `tooltipActive` is set. */
  tooltip?: boolean;
  /** Text of this choice's tooltip, in place of `tooltipText`. */
  singleTooltipText?: string;
}

/** A list of choices that is opened and closed by its heading. */
@Component({ tag: 'lx-circular-checkbox-list', styleUrl: 'lx-circular-checkbox-list.scss', shadow: true })
export class LxCircularCheckboxList {
  /** The choices. Each tap on a choice replaces the array. */
  @Prop({ mutable: true }) elementsList?: CircularCheckboxElement[];
  /** Name of the heading's icon. */
  @Prop() icon?: string;
  /** Text of the heading. */
  @Prop() text?: string;
  /** Second line of the heading. */
  @Prop() secondText?: string;
  /** Disables all input. */
  @Prop() disabled = false;
  /** Adds space around the heading and the choices. */
  @Prop() padding?: boolean;
  /** Shows the validation messages. */
  @Prop() showErrorState?: boolean;
  /** Validation messages. */
  @Prop() validatorsErrors: FieldMessages = {};
  /** Text of the heading's tooltip. */
  @Prop() globalTooltipText = '';
  /** Shows the tooltips of the choices that have one. */
  @Prop() tooltipActive?: boolean;
  /** Text of the choices' tooltips, unless a choice has a text of its own. */
  @Prop() tooltipText = '';
  /** Name of the tooltip's icon while the tooltip is open, despite the property's name: pages rely on it. */
  @Prop() iconTooltipClosed?: string;
  /** Name of the tooltip's icon while the tooltip is closed, despite the property's name: pages rely on it. */
  @Prop() iconTooltipOpened?: string;
  /** A tap on a tooltip's icon sends `iconClick` instead of opening the tooltip. */
  @Prop() isEmitOnTooltipDifferent = false;
  /** Help text under the list. */
  @Prop() instructionText = '';

  /** Sent when a choice is selected or unselected. */
  @Event() onChange!: EventEmitter<{ checked: boolean; id: unknown }>;
  /** Sent after `onChange`; the detail is whether any choice is selected now. */
  @Event() onCurrentListStatus!: EventEmitter<boolean>;
  /** Sent after `onCurrentListStatus`; the detail holds the ids of all selected choices. */
  @Event() lxClick!: EventEmitter<unknown[]>;
  /** Sent when the checkbox of a choice loses the focus. */
  @Event() lxBlur!: EventEmitter<void>;
  /** Sent when a tooltip's icon is tapped, unless `isEmitOnTooltipDifferent` is set; the detail is the click event. */
  @Event() tooltipClick!: EventEmitter<MouseEvent>;
  /** Sent when a tooltip's icon is tapped while `isEmitOnTooltipDifferent` is set; the detail is the click event. */
  @Event() iconClick!: EventEmitter<MouseEvent>;

  @State() private open = false;

  private readonly events = formEvents(this);

  /** Whether a choice has changed or has lost the focus. */
  @Method()
  async isDirty(): Promise<boolean> {
    return this.events.dirty;
  }

  /** Whether no choice has changed or lost the focus yet. */
  @Method()
  async isPristine(): Promise<boolean> {
    return !this.events.dirty;
  }

  private toggle(at: number) {
    this.elementsList = toggled(this.elementsList!, at, 'boolean');
    const chosen = this.elementsList.filter((element) => element.boolean);
    const { boolean, id } = this.elementsList[at];
    this.onChange.emit({ checked: !!boolean, id });
    this.onCurrentListStatus.emit(chosen.length > 0);
    this.events.dirty = true;
    this.events.send(
      'click',
      chosen.map((element) => element.id),
    );
  }

  private renderHeading() {
    return (
      <div class="row heading">
        {this.icon && <img src={iconUrl(this.icon)} alt="" />}
        <div class="texts">
          <button
            type="button"
            class="text"
            disabled={this.disabled}
            aria-expanded={String(this.open)}
            onClick={() => (this.open = !this.open)}
          >
            {this.text}
          </button>
          {this.secondText && <p class="own second">{this.secondText}</p>}
        </div>
        {this.globalTooltipText && helpTooltip(this, { tooltipText: this.globalTooltipText })}
        <lx-ionicon name={this.open ? 'ios-arrow-up' : 'ios-arrow-down'} size="2.4rem" color="var(--grey-13)" />
      </div>
    );
  }

  private renderElement(element: CircularCheckboxElement, at: number) {
    const isChosen = !!element.boolean;
    const picture = isChosen ? element.iconSelected : element.icon;
    const id = `lx-choice-${at}`;
    return (
      <li class={{ row: true, choice: true, chosen: isChosen }}>
        {picture && <img src={picture} alt="" />}
        <div class="texts">
          <label htmlFor={id}>{element.text}</label>
          {element.subtitle && (
            <p id={`${id}-subtitle`} class="subtitle">
              {element.subtitle}
            </p>
          )}
        </div>
        {this.tooltipActive && element.tooltip && helpTooltip(this, { tooltipText: element.singleTooltipText || this.tooltipText })}
        <input
          id={id}
          type="checkbox"
          disabled={this.disabled}
          aria-describedby={element.subtitle && `${id}-subtitle`}
          ref={(box) => box && (box.checked = isChosen)}
          onChange={() => this.toggle(at)}
          onBlur={() => this.events.send('blur')}
        />
      </li>
    );
  }

  render() {
    const messages = shownMessages(this);
    return (
      <div
        class={{ padded: !!this.padding, error: !!messages, disabled: this.disabled }}
        role="group"
        aria-label={this.text}
        aria-disabled={String(this.disabled)}
      >
        {this.renderHeading()}
        <lx-divider hrShow fullWidth />
        {this.open && <ul>{this.elementsList?.map((element, at) => this.renderElement(element, at))}</ul>}
        {fieldMessages('lx-notes', messages, this.instructionText)}
      </div>
    );
  }
}
