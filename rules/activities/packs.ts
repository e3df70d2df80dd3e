/** The goods' number of a bag that is opened on seven days. */
export const HOLIDAY_BAG = 8210;
/** On how many days a player must have paid to open the chest of activity 3043. */
export const PAID_DAYS = 7;
