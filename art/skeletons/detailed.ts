/**
 * Sets the pixels for each design unit of all pictures. Fewer are enough for large things that move, and for things that are never shown in
 * full size.
 */
export const detailed = (pictures: Record<string, string>, pixels: number): Record<string, string> =>
  Object.fromEntries(Object.entries(pictures).map(([name, svg]) => [name, svg.replace('<svg', `<svg data-scale="${pixels}"`)]));
