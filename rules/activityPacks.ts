/** The family of `CfgPreferential` with packs that open each other. */
export const YEAR_CUT = 30;
/** A bag that is opened on seven days. */
export const HOLIDAY_BAG = 8210;
/** Days with a payment that open the chest of activity 3043. */
export const PAID_DAYS = 7;
