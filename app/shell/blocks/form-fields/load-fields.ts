import { loadElements } from 'app/design-system/register-elements';

/** Preloads the fields' code, for pages on which one question follows another: a field whose code comes late would shift the page. */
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
