/** Whether the page shows the game on its side, its left edge at the top, since the screen is higher than wide. Its style does so at the same time. */
export const isTurned = () => matchMedia('(orientation: portrait)').matches;
