// The rules for a resident's name and identity number.

const provinces = [
  11, 12, 13, 14, 15, 21, 22, 23, 31, 32, 33, 34, 35, 36, 37, 41, 42, 43, 44, 45, 46, 50, 51, 52, 53, 54, 61, 62, 63, 64, 65,
];
const furtherProvinces = [71, 81, 82, 91];

const weights = [7, 9, 10, 5, 8, 4, 2, 1, 6, 3, 7, 9, 10, 5, 8, 4, 2];
/** The check characters, by the remainder of the weighted sum. */
const checkCharacters = '10X98765432';

/** The possible results of stopping an account's deletion, in the order of the web backend's numbers. */
export const withdrawals = ['done', 'phone', 'code', 'identity', 'unknown'] as const;
export type Withdrawal = (typeof withdrawals)[number];

export function isRealName(name: string): boolean {
  return /^[\u4e00-\u9fa5\uf900-\ufa2d·s]{2,20}$/.test(name);
}

/** Whether a text is an identity number: a province, a date of birth and a check character that fits the other ones. */
export function isIdentityNumber(id: string): boolean {
  if (!/^\d{6}(18|19|20)\d{2}(0[1-9]|1[0-2])(0[1-9]|[12]\d|3[01])\d{3}[\dX]$/.test(id)) return false;
  const sum = weights.reduce((total, weight, i) => total + weight * Number(id[i]), 0);
  return [...provinces, ...furtherProvinces].includes(Number(id.slice(0, 2))) && checkCharacters[sum % 11] === id[17];
}
