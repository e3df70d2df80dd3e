/** A swimming stroke, which repeats once in a swim: the value rises to 1 quickly and falls to -1 slowly. */
export const stroke = (time: number, haste = 0.5) => Math.sin(2 * Math.PI * time + haste * Math.sin(2 * Math.PI * time));
