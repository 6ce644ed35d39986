import type { ExceptionalDeposit } from '../api/deposit-records';
import { DeductionMethod } from './deposit-codes';

interface DeductionAnswer {
  /** Translation key. */
  text: string;
  value: string;
  /** Tax data of the deposit that follow from the answer. */
  compartimentFiscal: ExceptionalDeposit['compartimentFiscal'];
  /** Analytics key. */
  tracking: string;
}

interface DeductionQuestion {
  /** Field of the deposit that stores the answer. */
  field: 'deduction' | 'deductionMethod';
  /** Translation key. */
  text: string;
  answers: DeductionAnswer[];
}

const FROM_PERSONAL_INCOME = {
  compartimentFiscal: { deductibiliteFiscal: 'Art.163', compartimentFiscal: 'C1' },
  tracking: 'exceptional-deposit.step1.tax.deduction.art163',
};
const FROM_PROFESSIONAL_INCOME = {
  compartimentFiscal: { deductibiliteFiscal: 'ART.154 bis', compartimentFiscal: 'C1' },
  tracking: 'exceptional-deposit.step1.tax.deduction.art154',
};
const NOT_AT_ALL = {
  compartimentFiscal: { deductibiliteFiscal: '', compartimentFiscal: 'C1 Bis' },
  tracking: 'exceptional-deposit.step1.tax.deduction.no',
};

/** For products where the customer is only asked whether to deduct the deposit from the taxable income. */
export const WHETHER_TO_DEDUCT: DeductionQuestion = {
  field: 'deduction',
  text: 'individual.retirement.step1.fiscale.deduction',
  answers: [
    { text: 'lcbftDataCollection.form.answer.yes', value: 'yes', ...FROM_PERSONAL_INCOME },
    { text: 'lcbftDataCollection.form.answer.no', value: 'no', ...NOT_AT_ALL },
  ],
};

export const HOW_TO_DEDUCT: DeductionQuestion = {
  field: 'deductionMethod',
  text: 'individual.retirement.step1.fiscale.deduction.method',
  answers: [
    { text: 'individual.retirement.step1.fiscale.deduction.method.1', value: DeductionMethod.ART_163, ...FROM_PERSONAL_INCOME },
    { text: 'individual.retirement.step1.fiscale.deduction.method.2', value: DeductionMethod.ART_154, ...FROM_PROFESSIONAL_INCOME },
    { text: 'individual.retirement.step1.fiscale.deduction.method.3', value: DeductionMethod.NO, ...NOT_AT_ALL },
  ],
};
