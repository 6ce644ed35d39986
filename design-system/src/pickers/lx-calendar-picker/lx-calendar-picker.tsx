import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import { iconUrl } from '../../shared/icons';
import { chosen } from '../../shared/toggled';
import { words } from '../../shared/words';

export interface PeriodSegment {
  /** The text, or the file of an icon. */
  title: string;
  subtitle?: string;
  isIcon?: boolean;
  selected?: boolean;
}

/** A bar of two to four segments, one of which is chosen. Content of the page takes its place. */
@Component({ tag: 'lx-calendar-picker', styleUrl: 'lx-calendar-picker.scss', shadow: true })
export class LxCalendarPicker {
  /** The segments; the element writes which is chosen. */
  @Prop({ mutable: true }) timeArray?: PeriodSegment[];
  /** Name of the icon beside the bar. */
  @Prop() icon?: string;
  /** Space around the bar. */
  @Prop() padding?: boolean;
  /** Shows that icon. */
  @Prop() iconActive?: boolean;

  /** A segment was tapped; the detail is its title. */
  @Event() change!: EventEmitter<string>;
  /** The icon beside the bar was tapped; the detail is the click. */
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
