import { Component, Prop, h } from '@stencil/core';

export interface DialogSection {
  titleUp?: string;
  texts?: string[];
}

/** Titles, each with a list of texts below. */
@Component({ tag: 'lx-dialog-card', styleUrl: 'lx-dialog-card.scss', shadow: true })
export class LxDialogCard {
  @Prop() dialogCardList?: DialogSection[];
  @Prop() padding?: boolean;
  /** Makes the background white instead of grey. */
  @Prop() isBackgroundWhite?: boolean;

  render() {
    return (
      <div class={{ padded: !!this.padding }}>
        <div class={{ card: true, white: !!this.isBackgroundWhite }}>
          {this.dialogCardList?.map(({ titleUp, texts }) => [
            <p class="title">{titleUp}</p>,
            <ul>
              {texts?.map((text) => (
                <li>{text}</li>
              ))}
            </ul>,
          ])}
        </div>
      </div>
    );
  }
}
