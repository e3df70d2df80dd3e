/**
 * For how many seconds rooms hold back the banner about a great catch, because the catch's own animation should reveal its result first.
 */
export const bannerWaits = 16;
