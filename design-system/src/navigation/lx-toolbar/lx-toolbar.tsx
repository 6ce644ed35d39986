import { Component, Event, EventEmitter, Prop, State, h } from '@stencil/core';
import { titleOf } from '../../shared/text';
import { words } from '../../shared/words';

/** The frame of a phone's page: a bar with the menu, and under it the page, whose title goes up into the bar as it is scrolled away. */
@Component({ tag: 'lx-toolbar', styleUrl: 'lx-toolbar.scss', shadow: true })
export class LxToolbar {
  @Prop({ attribute: 'title' }) componentTitle?: string;
  /** Shown in place of the title. */
  @Prop() componentText?: string;
  @Prop() description = 'Description';
  /** Height in pixels of title and description, after which the title shows in the bar; above 0. */
  @Prop() divDimension = 60;
  /** Shows the button that floats over the page. */
  @Prop() fabButton = false;
  /** For that button, as the next ones: address of its picture. */
  @Prop() imagePath = '';
  @Prop() presence = false;
  @Prop() colorDot?: string;
  @Prop() telephone = 'g12-phone-r';
  @Prop() chat = 'g01-ask-question-r';
  @Prop() info = 'g54-info-outline-r';

  /** The detail is the click. */
  @Event() buttonMenu!: EventEmitter<MouseEvent>;
  /** The detail is the event of the button that floats over the page. */
  @Event() redirect!: EventEmitter<CustomEvent<MouseEvent>>;

  /** Opacity of the title in the bar; it may end a little beyond 0 or 1. */
  @State() private opacityHeader = 0;

  /** One step for each scrolling on one side of the title's lower edge. */
  private readonly fade = ({ currentTarget }: Event) => {
    const { scrollTop } = currentTarget as Element;
    const step = scrollTop / this.divDimension / 6.25;
    if (scrollTop === 0) this.opacityHeader = 0;
    else if (scrollTop <= this.divDimension) this.opacityHeader -= this.opacityHeader >= 0 ? step : 0;
    else this.opacityHeader += this.opacityHeader <= 1 ? step : 0;
  };

  private readonly sendWay = (event: CustomEvent<MouseEvent>) => this.redirect.emit(event);

  render() {
    const title = titleOf(this.componentText, this.componentTitle);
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
