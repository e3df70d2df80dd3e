// Rules for what players may type, for client and server.

/** The longest name of a player. The name that newcomers get has this length. */
export const longestNickName = 14;

/** Whether a text contains only letters, digits and Chinese characters. */
export function chkValidString(text: string): boolean {
  return /^[A-Za-z0-9\u4e00-\u9fa5]+$/.test(text);
}

/** Whether a text is a mobile phone number of the home market, which has eleven digits. */
export function verifyPhoneNum(text: string): boolean {
  return /^1[3-9][0-9]{9}$/.test(text);
}
