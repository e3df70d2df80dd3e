/** The family of offers that bring vouchers. Their `pay_money` is in yuan, that of all others in tenths of one. */
export const VOUCHERS = 10001;
