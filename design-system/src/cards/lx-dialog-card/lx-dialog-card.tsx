import { Component, Prop, h } from '@stencil/core';

export interface DialogSection {
  titleUp?: string;
  texts?: string[];
}

/** Titles, each over its list. */
@Component({ tag: 'lx-dialog-card', styleUrl: 'lx-dialog-card.scss', shadow: true })
export class LxDialogCard {
  @Prop() dialogCardList?: DialogSection[];
  @Prop() padding?: boolean;
  /** White ground; grey otherwise. */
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
