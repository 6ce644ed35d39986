export { AssignIban } from './state/iban.actions';
