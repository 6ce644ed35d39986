/** A modal takes the place of whatever lies over the page. */
export class ModalOpened {
  static readonly type = '[ModalService] Modal opened';
}
