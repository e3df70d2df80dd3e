import { chkValidString } from '../GameUtils/func/texts';

// What players type into the account windows. A fault is told by the page's own message box.

/** A phone number: 11 digits from 13 to 19. */
export function chkValidPhone(phone: string): boolean {
  return check(/^1[3-9]\d{9}$/.test(phone), '手机号码有误，请重填');
}

/** A code from a text message: 4 digits. */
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
