/** All pictures with so many pixels for one design unit: fewer for what is large and moves, or never shows at its full size. */
export const detailed = (pictures: Record<string, string>, pixels: number): Record<string, string> =>
  Object.fromEntries(Object.entries(pictures).map(([name, svg]) => [name, svg.replace('<svg', `<svg data-scale="${pixels}"`)]));
