/** Seconds for which rooms hold back the banner of a great catch: its own show tells first how it ends. */
export const bannerWaits = 16;
