import { loadElements } from 'app/design-system/register-elements';

/** For pages whose questions follow each other: a field that waited for its code would push the page around when it comes. */
export const loadFields = (): void =>
  loadElements(
    'lx-checkbox-list',
    'lx-input',
    'lx-input-date',
    'lx-input-field-dropdown',
    'lx-radio-buttons-list',
    'lx-search-bar',
    'lx-textarea',
  );
