import { Component, Event, EventEmitter, Host, Prop, h } from '@stencil/core';
import { iconUrl } from '../../shared/icons';
import { FileMimeType } from '../../shared/settings';
import { fill, words } from '../../shared/words';

const type = FileMimeType;
const ICONS: Record<string, string[]> = {
  pdf: [type.pdf, type.pdfMobile],
  word: [type.word, type.word2013, type.wordMobile, type.wordMobileBis],
  'musical-notes-symbols': [type.audio, type.audioMobile],
  excel: [type.excel, type.excel2013, type.excelMobile],
  apk: [type.androidApp, type.androidAppFromMobile],
};

/** A chosen file, shown by its picture, or by its name and the icon of its type. */
@Component({ tag: 'lx-upload-file', styleUrl: 'lx-upload-file.scss', shadow: true })
export class LxUploadFile {
  /** URL of the picture. An empty text shows the icon of the file's type instead; the element then writes the icon's name here. */
  @Prop({ mutable: true }) imageToSet?: string;
  /** Type of the file, one of `FileMimeType`. Read only when the element loads. */
  @Prop() typeFile?: string;
  /** Name of the file. */
  @Prop() fileName?: string;
  /** Name of the icon on the button that removes the file. */
  @Prop() xIcon?: string;
  /** Whether a picture is shown. The element sets this property when it loads. */
  @Prop({ mutable: true }) imageShow?: boolean;
  /** Shows the picture in its own proportions and in full width. */
  @Prop() originalAspectRatio?: boolean;
  /** Adds space around the file. */
  @Prop() padding?: boolean;

  /** The picture or the icon was tapped; the detail is the click event. */
  @Event() update!: EventEmitter<MouseEvent>;
  /** The customer wants to remove the file; the detail is the click event. */
  @Event() delete!: EventEmitter<MouseEvent>;

  private typeIcon = '';

  componentWillLoad() {
    this.imageShow = this.imageToSet !== '';
    if (this.imageShow) return;
    this.imageToSet = Object.keys(ICONS).find((icon) => ICONS[icon].includes(this.typeFile ?? '')) ?? 'other';
    this.typeIcon = iconUrl(this.imageToSet);
  }

  render() {
    const { fileName, imageShow } = this;
    return (
      <Host class={{ full: !!this.originalAspectRatio }}>
        <div class={{ tile: true, padded: !!this.padding }}>
          <button type="button" class={{ file: true, picture: !!imageShow }} aria-label={fileName || words.file} onClick={this.update.emit}>
            <img src={imageShow ? this.imageToSet : this.typeIcon} alt="" />
            {!imageShow && <span class="name">{fileName}</span>}
          </button>
          <button type="button" class="close" aria-label={fill(words.removeFile, { name: fileName })} onClick={this.delete.emit}>
            {this.xIcon ? <img src={iconUrl(this.xIcon)} alt="" /> : <lx-ionicon name="md-close-circle" size="2.4rem" />}
          </button>
        </div>
      </Host>
    );
  }
}
