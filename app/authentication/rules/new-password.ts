import {
  doesNewPasswordHasDigit,
  doesNewPasswordHasLetter,
  doesNewPasswordHasSymbol,
  doesNewPasswordValidateMinLength,
  isNewPasswordGood,
  isNewPasswordStrong,
} from './password-validation-helper';

/** One rule as the password field shows it: `status` is true while the rule is not met. */
export interface PasswordRule {
  /** Translation key. */
  message: string;
  status: boolean;
}

export interface PasswordStrength {
  /** Translation key. */
  text: string;
  /** 1 weak, 2 good, 3 strong. */
  strenght: 1 | 2 | 3;
}

const TEXTS = 'updatePassword.validators';

export const newPasswordRules = (password: string): PasswordRule[] => [
  { message: `${TEXTS}.rule1`, status: !doesNewPasswordValidateMinLength(password) },
  { message: `${TEXTS}.rule2`, status: !doesNewPasswordHasDigit(password) && !doesNewPasswordHasSymbol(password) },
  { message: `${TEXTS}.rule3`, status: !doesNewPasswordHasLetter(password) },
];

export function newPasswordStrength(password: string): PasswordStrength {
  if (isNewPasswordStrong(password)) return { text: `${TEXTS}.strong`, strenght: 3 };
  if (isNewPasswordGood(password)) return { text: `${TEXTS}.good`, strenght: 2 };
  return { text: `${TEXTS}.weak`, strenght: 1 };
}
