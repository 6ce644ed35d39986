export { NavigateToFastFormPage } from './state/fast-form-navigation';
