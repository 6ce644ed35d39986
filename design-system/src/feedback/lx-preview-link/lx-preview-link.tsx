import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import { titleOf } from '../../shared/text';
import { words } from '../../shared/words';

const SITE = /[hH]ttps?:\/\/www\.[a-z\d]+(%\d)*[a-z\d]*\.[a-z]{2,}/i;

/** A link that somebody is about to send, with its title and picture. */
@Component({ tag: 'lx-preview-link', styleUrl: 'lx-preview-link.scss', shadow: true })
export class LxPreviewLink {
  /** Title. */
  @Prop({ attribute: 'title' }) componentTitle?: string;
  /** Shown in place of the title. */
  @Prop() componentText?: string;
  /** Address of the link; its site is shown. */
  @Prop() url?: string;
  /** Address of the picture. */
  @Prop() img?: string;
  /** "hide" closes it; its own button does so, too. */
  @Prop({ mutable: true }) previewAnimationStatus = 'hide';

  /** It was closed by its button. */
  @Event() eventClosePreview!: EventEmitter<true>;

  private readonly close = () => {
    this.previewAnimationStatus = 'hide';
    this.eventClosePreview.emit(true);
  };

  render() {
    const { url = '', img } = this;
    const site = url?.match(SITE)?.[0];
    return (
      <div class={{ strip: true, closed: this.previewAnimationStatus === 'hide' }}>
        <div class="preview" title=" ">
          {img && <img src={img} alt="" />}
          <div class="information">
            <div class="title">{titleOf(this.componentText, this.componentTitle)}</div>
            <a class="link" href={site && /^https?:/i.test(url) ? url : undefined}>
              {site}
            </a>
          </div>
          <button type="button" class="close" aria-label={words.close} onClick={this.close}>
            <lx-ionicon name="ios-close-circle-outline" size="2.5rem" />
          </button>
        </div>
      </div>
    );
  }
}
