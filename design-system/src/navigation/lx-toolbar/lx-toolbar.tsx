import { Component, Event, EventEmitter, Prop, State, h } from '@stencil/core';
import { words } from '../../shared/words';

/** The frame of a phone's page: a bar with the menu, and the page below. The title moves into the bar when it is scrolled away. */
@Component({ tag: 'lx-toolbar', styleUrl: 'lx-toolbar.scss', shadow: true })
export class LxToolbar {
  @Prop({ attribute: 'title' }) componentTitle?: string;
  /** Title that replaces `title`. */
  @Prop() componentText?: string;
  @Prop() description = 'Description';
  /**
   * Minimum height of title and description together, in pixels. Once the page is scrolled further than this, the title appears in the bar.
   * Must be above 0.
   */
  @Prop() divDimension = 60;
  /** Shows a floating button with ways to get in touch. */
  @Prop() fabButton = false;
  /** URL of the floating button's picture. `presence`, `colorDot`, `telephone`, `chat` and `info` also belong to that button. */
  @Prop() imagePath = '';
  @Prop() presence = false;
  @Prop() colorDot?: string;
  @Prop() telephone = 'g12-phone-r';
  @Prop() chat = 'g01-ask-question-r';
  @Prop() info = 'g54-info-outline-r';

  /** Sent when the bar is tapped; the detail is the click event. */
  @Event() buttonMenu!: EventEmitter<MouseEvent>;
  /** Sent when a way to get in touch is tapped; the detail is the event of the floating button. */
  @Event() redirect!: EventEmitter<CustomEvent<MouseEvent>>;

  /** Opacity of the title in the bar. It may go below 0 or above 1, which the browser treats as 0 and 1. */
  @State() private opacityHeader = 0;

  /**
   * Fades the title in the bar step by step, at each scroll event: in while the title below the bar is scrolled away, out while it is in
   * view.
   */
  private readonly fade = ({ currentTarget }: Event) => {
    const { scrollTop } = currentTarget as Element;
    const step = scrollTop / this.divDimension / 6.25;
    if (scrollTop === 0) this.opacityHeader = 0;
    else if (scrollTop <= this.divDimension) this.opacityHeader -= this.opacityHeader >= 0 ? step : 0;
    else this.opacityHeader += this.opacityHeader <= 1 ? step : 0;
  };

  private readonly sendWay = (event: CustomEvent<MouseEvent>) => this.redirect.emit(event);

  render() {
    const title = this.componentText || this.componentTitle;
    return (
      <div class={{ frame: true, floating: this.fabButton }} title=" ">
        <button type="button" class="bar" aria-label={[words.menu, title].join(' ')} onClick={(event) => this.buttonMenu.emit(event)}>
          <lx-ionicon name="menu" size="27px" color="#ffffff" />
          <span class="small" style={{ opacity: String(this.opacityHeader) }}>
            {title}
          </span>
        </button>
        {this.fabButton && (
          <lx-fab-button
            imagePath={this.imagePath}
            telephone={this.telephone}
            chat={this.chat}
            info={this.info}
            presence={this.presence}
            colorDot={this.colorDot}
            onRedirect={this.sendWay}
          />
        )}
        <div class="body" tabindex="0" onScroll={this.fade}>
          <div class="about" style={{ minHeight: `${this.divDimension}px` }}>
            <h1>{title}</h1>
            <p>{this.description}</p>
          </div>
          <slot />
        </div>
      </div>
    );
  }
}
