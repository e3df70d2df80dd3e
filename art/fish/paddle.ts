import { edge, type Points, smooth, solid } from '../draw';

/** A thick fin without rays, as whales and sharks have, with a bright front edge. */
export function paddle(outline: Points, paint: string, ink: string, width: number, hem = '#ffd23e') {
  const d = smooth(outline);
  return solid(d, paint, ink, width) + edge(d, 'below', width * 1.7, hem);
}
