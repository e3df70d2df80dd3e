/** A stroke that drives a creature on, once in a swim: it rises to 1 quickly and sinks to -1 slowly. */
export const stroke = (time: number, haste = 0.5) => Math.sin(2 * Math.PI * time + haste * Math.sin(2 * Math.PI * time));
