import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import { words } from '../../shared/words';

const SITE = /[hH]ttps?:\/\/www\.[a-z\d]+(%\d)*[a-z\d]*\.[a-z]{2,}/i;

/** Preview of a link that is about to be sent, with title and picture. */
@Component({ tag: 'lx-preview-link', styleUrl: 'lx-preview-link.scss', shadow: true })
export class LxPreviewLink {
  /** Title, unless `componentText` is set. */
  @Prop({ attribute: 'title' }) componentTitle?: string;
  /** Title that replaces `title`. */
  @Prop() componentText?: string;
  /** URL of the link. Only its site is shown, and only if the site's name begins with "www.". */
  @Prop() url?: string;
  /** URL of the picture. */
  @Prop() img?: string;
  /** "hide" closes the preview; the close button also sets this value. */
  @Prop({ mutable: true }) previewAnimationStatus = 'hide';

  /** Sent when the preview is closed by its button; the detail is always true. */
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
            <div class="title">{this.componentText || this.componentTitle}</div>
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
