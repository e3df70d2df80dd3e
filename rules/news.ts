/** For how many seconds rooms hold back the banner about a great catch: the catch's own animation should reveal the result first. */
export const bannerWaits = 16;
