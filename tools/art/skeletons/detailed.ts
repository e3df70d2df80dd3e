/** All pictures of a figure with so many pixels for one design unit, for one that never shows at its full size. */
export const detailed = (pictures: Record<string, string>, pixels: number): Record<string, string> =>
  Object.fromEntries(Object.entries(pictures).map(([name, svg]) => [name, svg.replace('<svg', `<svg data-scale="${pixels}"`)]));
