/**
 * Whether the page shows the game rotated, with its left edge at the top, because the phone is held upright. The page's style uses the same
 * condition.
 */
export const isTurned = () => matchMedia('(max-aspect-ratio: 9/10) and (pointer: coarse)').matches;
