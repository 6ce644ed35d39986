/** Dispatched when a modal is opened: open menus close. */
export class ModalOpened {
  static readonly type = '[ModalService] Modal opened';
}
