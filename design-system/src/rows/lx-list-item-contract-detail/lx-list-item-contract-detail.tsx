import { Component, Element, Event, EventEmitter, Prop, h } from '@stencil/core';
import { RowTexts } from '../../shared/row';

/** The main facts of a contract in two columns, with a list of texts below. */
@Component({ tag: 'lx-list-item-contract-detail', styleUrl: 'lx-list-item-contract-detail.scss', shadow: true })
export class LxListItemContractDetail {
  /** Main text. */
  @Prop() primaryText?: string;
  /** URL of a small picture after the main text. */
  @Prop() smallIcon?: string;
  /** Line under the main text. */
  @Prop() secondaryText?: string;
  /** First line of the right column. */
  @Prop() secondColumnPrimaryText?: string;
  /** Second line of the right column. */
  @Prop() secondColumnSecondaryText?: string;
  /** Texts listed below both columns. */
  @Prop() textList: string[] = [];

  /** Sent when the row is tapped; the detail is the click event. */
  @Event() iconClick!: EventEmitter<MouseEvent>;

  @Element() host!: HTMLElement;

  render() {
    return (
      <div class="item padded tappable" onClick={this.iconClick.emit}>
        <RowTexts host={this.host} isButton>
          <span class="primary">
            {this.primaryText}
            {this.smallIcon && ['\u00a0', <img src={this.smallIcon} alt="" />]}
          </span>
          {this.secondaryText && <span class="secondary">{this.secondaryText}</span>}
        </RowTexts>
        <div class="right">
          {this.secondColumnPrimaryText && <p class="first">{this.secondColumnPrimaryText}</p>}
          {this.secondColumnSecondaryText && <p class="second">{this.secondColumnSecondaryText}</p>}
        </div>
        {!!this.textList?.length && (
          <ul>
            {this.textList.map((text) => (
              <li>{text}</li>
            ))}
          </ul>
        )}
      </div>
    );
  }
}
