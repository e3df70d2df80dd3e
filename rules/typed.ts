// What players may type, as client and server check it.

/** Of a player's name: the one that newcomers get has as many letters. */
export const longestNickName = 14;

/** Letters, digits and Chinese characters alone. */
export function chkValidString(text: string): boolean {
  return /^[A-Za-z0-9\u4e00-\u9fa5]+$/.test(text);
}

/** Eleven digits, as mobile numbers of the home market are. */
export function verifyPhoneNum(text: string): boolean {
  return /^1[3-9][0-9]{9}$/.test(text);
}
