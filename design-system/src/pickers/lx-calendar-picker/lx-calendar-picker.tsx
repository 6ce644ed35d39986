import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import { iconUrl } from '../../shared/icons';
import { chosen } from '../../shared/toggled';
import { words } from '../../shared/words';

export interface PeriodSegment {
  /** Text of the segment, or the file name of an icon if `isIcon` is set. */
  title: string;
  subtitle?: string;
  isIcon?: boolean;
  selected?: boolean;
}

/** A bar of two to four segments, one of which can be selected. Content placed inside the element replaces the bar. */
@Component({ tag: 'lx-calendar-picker', styleUrl: 'lx-calendar-picker.scss', shadow: true })
export class LxCalendarPicker {
  /** The segments. Each tap updates `selected` in all of them. */
  @Prop({ mutable: true }) timeArray?: PeriodSegment[];
  /** Name of the icon beside the bar. */
  @Prop() icon?: string;
  /** Adds space around the bar. */
  @Prop() padding?: boolean;
  /** Shows the icon beside the bar. */
  @Prop() iconActive?: boolean;

  /** Sent when a segment is tapped; the detail is its `title`. */
  @Event() change!: EventEmitter<string>;
  /** Sent when the icon beside the bar is tapped; the detail is the click event. */
  @Event() iconSelect!: EventEmitter<MouseEvent>;

  componentWillLoad() {
    if (this.timeArray && this.timeArray.length > 4) this.timeArray = this.timeArray.slice(0, 4);
  }

  private tabSelected(at: number) {
    this.timeArray = chosen(this.timeArray!, at, 'selected');
    this.change.emit(this.timeArray[at].title);
  }

  private renderBar(segments: PeriodSegment[]) {
    return (
      <div class={{ picker: true, padded: !!this.padding }}>
        <div class="bar" role="group">
          {segments.map(({ title, subtitle, isIcon, selected }, at) => (
            <button
              type="button"
              aria-pressed={String(!!selected)}
              aria-label={isIcon ? title : undefined}
              onClick={() => this.tabSelected(at)}
            >
              {isIcon ? <img src={iconUrl(title, '')} alt="" /> : <span class="title">{title}</span>}
              {!isIcon && subtitle && <span class="subtitle">{subtitle}</span>}
            </button>
          ))}
        </div>
        {this.iconActive && (
          <button type="button" class="side" aria-label={words.pickDate} onClick={this.iconSelect.emit}>
            <img src={iconUrl(this.icon)} alt="" />
          </button>
        )}
      </div>
    );
  }

  render() {
    const segments = this.timeArray ?? [];
    return <slot>{segments.length > 1 && this.renderBar(segments)}</slot>;
  }
}
