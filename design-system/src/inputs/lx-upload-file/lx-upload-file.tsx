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

/** A chosen file: its picture, or the icon of its type with its name. */
@Component({ tag: 'lx-upload-file', styleUrl: 'lx-upload-file.scss', shadow: true })
export class LxUploadFile {
  /** Address of the picture; an empty text asks for the icon of the type, whose name the element writes here. */
  @Prop({ mutable: true }) imageToSet?: string;
  /** The file's type, one of `FileMimeType`; read when the element loads. */
  @Prop() typeFile?: string;
  /** Name of the file. */
  @Prop() fileName?: string;
  /** Name of the icon that removes the file. */
  @Prop() xIcon?: string;
  /** The element writes whether it shows a picture. */
  @Prop({ mutable: true }) imageShow?: boolean;
  /** The picture keeps its proportions and takes the whole width. */
  @Prop() originalAspectRatio?: boolean;
  /** Space around the tile. */
  @Prop() padding?: boolean;

  /** The picture or the icon was tapped; the detail is the click. */
  @Event() update!: EventEmitter<MouseEvent>;
  /** The file is to be removed; the detail is the click. */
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
