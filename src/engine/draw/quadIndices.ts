let shared = new Uint16Array();

/** Indices of `count` rectangles, each with its four corners in a circle. The array may be longer; don't change it. */
export function quadIndices(count: number): Uint16Array {
  if (shared.length < count * 6) {
    shared = new Uint16Array(Math.max(count, 64) * 6);
    for (let at = 0, corner = 0; at < shared.length; at += 6, corner += 4) {
      shared.set([corner, corner + 1, corner + 2, corner, corner + 2, corner + 3], at);
    }
  }
  return shared;
}
