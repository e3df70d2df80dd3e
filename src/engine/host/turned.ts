/** Whether the page shows the game on its side, its left edge at the top, since the phone is held upright. Its style does so at the same time. */
export const isTurned = () => matchMedia('(max-aspect-ratio: 9/10) and (pointer: coarse)').matches;
