export { ExceptionalDepositStateNavigateToDepositDetail, PostExceptionalDeposit } from './state/deposit.actions';
