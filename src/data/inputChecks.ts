import { chkValidString, verifyPhoneNum } from '#rules/typed';

// Checks of account forms, for pages outside of this repository. Errors appear in the browser's own message box.

export function chkValidPhone(phone: string): boolean {
  return check(verifyPhoneNum(phone), '手机号码有误，请重填');
}

/** Whether a code has exactly four digits. */
export function chkValidCode(code: string): boolean {
  return check(/^\d{4}$/.test(code), '验证码有误，请重填');
}

export function chkValidAccount(account: string): boolean {
  return check(chkValidString(account), '账户只能由数字、汉字、字母组成');
}

function check(isValid: boolean, fault: string): boolean {
  if (!isValid) globalThis.alert?.(fault);
  return isValid;
}
