/** The family of `CfgPreferential` with packs that open each other. */
export const YEAR_CUT = 30;
/** A bag that is opened on seven days. */
export const HOLIDAY_BAG = 8210;
