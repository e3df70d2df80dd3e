/** A bag that is opened on seven days. */
export const HOLIDAY_BAG = 8210;
/** Days with a payment that open the chest of activity 3043. */
export const PAID_DAYS = 7;
