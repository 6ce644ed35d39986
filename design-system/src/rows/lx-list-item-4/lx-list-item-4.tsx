import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import { iconUrl } from '../../shared/icons';
import { rowIcon } from '../../shared/row';
import { TextRun, textRuns } from '../../shared/text-runs';

/** Detail of `checkEvent` when a link in a sentence was tapped. */
export interface TextRunTap {
  event: MouseEvent;
  item: TextRun;
  /** Text of the link. */
  alt: string;
}

/** A way to get help: a picture, a title, and sentences with links, such as phone numbers. */
@Component({ tag: 'lx-list-item-4', styleUrl: 'lx-list-item-4.scss', shadow: true })
export class LxListItem4 {
  /** Title of the row. */
  @Prop({ attribute: 'title' }) componentTitle?: string;
  /** Text shown in place of the title. */
  @Prop() componentText?: string;
  /** In a wide window, cuts the title after three lines rather than two. Has no effect in a narrow one. */
  @Prop() threeLineFirstTex = false;
  /** Shows the sentences under the title. */
  @Prop() subtitle?: boolean;
  /** The pieces of the first sentence. */
  @Prop() arrayText?: TextRun[];
  /** The pieces of the second sentence. */
  @Prop() secondSubtitle: TextRun[] = [];
  /** Shows the first sentence and `overline` in red. */
  @Prop() subtitleRed?: boolean;
  /** Shows the second sentence in red. */
  @Prop() secondSubtitleRed?: boolean;
  /** Shows `overline` and `titleInverse` in place of the title and the sentences. */
  @Prop() inverseTitles?: boolean;
  /** Small line above `titleInverse`. */
  @Prop() overline = '';
  /** Title under `overline`. */
  @Prop() titleInverse?: string;
  /** Shows the left picture. */
  @Prop() imgLeftBigActive?: boolean;
  /** Enlarges the left picture. */
  @Prop() imgLeftBig = false;
  /** Name of the left picture. */
  @Prop() icon?: string;
  /** Shows `icon1` as a picture at the right. */
  @Prop() imgRight?: boolean;
  /** Shows `icon1` as a font icon at the right. */
  @Prop() iconRight?: boolean;
  /** Name of the right icon. */
  @Prop() icon1?: string;
  /** Adds space around the content. */
  @Prop() padding?: boolean;

  /** Sent when a picture, an icon or a link in a sentence is tapped. The detail is the click event, or for a link a `TextRunTap`. */
  @Event() checkEvent!: EventEmitter<MouseEvent | TextRunTap>;

  private readonly tap = (event: MouseEvent) => this.checkEvent.emit(event);

  private readonly tapRun = (event: MouseEvent, item: TextRun) => this.checkEvent.emit({ event, item, alt: item.text });

  private readonly renderRun = (run: TextRun) => {
    if (run.clickableActive && !run.url) return <span class="link">{run.text}</span>;
    // On a phone, only web sites open in a new window. Other links, such as phone numbers, don't need one.
    return textRuns([run], this.tapRun, /^https?:/i.test(run.url ?? '') ? '_blank' : undefined);
  };

  private renderSentence(runs: TextRun[] | undefined, isRed: boolean | undefined) {
    return <p class={{ sentence: true, red: !!isRed }}>{runs?.map(this.renderRun)}</p>;
  }

  private renderTexts(title: string | undefined) {
    if (this.inverseTitles) {
      return [
        this.overline && <p class={{ overline: true, red: !!this.subtitleRed }}>{this.overline}</p>,
        <p class="title">{this.titleInverse}</p>,
      ];
    }
    return [
      title && <p class={{ title: true, three: this.threeLineFirstTex }}>{title}</p>,
      this.subtitle && this.renderSentence(this.arrayText, this.subtitleRed),
      this.subtitle && !!this.secondSubtitle?.length && this.renderSentence(this.secondSubtitle, this.secondSubtitleRed),
    ];
  }

  private renderRightIcon(title: string | undefined, isFont: boolean) {
    return (
      <button type="button" class="icon" aria-label={title} onClick={this.tap}>
        {rowIcon(isFont && this.icon1, 'var(--invision-check-1)', iconUrl(this.icon1))}
      </button>
    );
  }

  render() {
    const title = this.componentText || this.componentTitle;
    const name = this.inverseTitles ? this.titleInverse : title;
    return (
      <div class={{ item: true, padded: !!this.padding, top: !!this.subtitle || !!this.secondSubtitle?.length }}>
        {this.imgLeftBigActive && (
          <img class={{ picture: true, big: this.imgLeftBig }} src={iconUrl(this.icon)} alt="" onClick={this.tap} />
        )}
        <div class="texts">{this.renderTexts(title)}</div>
        {this.imgRight && this.renderRightIcon(name, false)}
        {this.iconRight && this.renderRightIcon(name, true)}
      </div>
    );
  }
}
