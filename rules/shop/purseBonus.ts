/** Per cent of vouchers that come on top for who pays for them with the purse app, while the week's payments bring awards. */
export const purseBonus = 10;
