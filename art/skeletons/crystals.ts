/*
 * Draws one crystal as layers of SVG, later ones on top. The ink outline comes first, so the fill
 * in the middle tone hides its inner half. The light and dark facets, the tip and a bright streak
 * follow. Corners are reckoned from the foot, with negative y upwards.
 */
import { down, line, polygon, shape } from '../draw';
import { at } from './points';

/** A pointed crystal that stands on (x, y). Its tip leans to the side by `lean`. */
export function crystal(
  x: number,
  y: number,
  half: number,
  high: number,
  lean: number,
  [light, middle, dark]: readonly [string, string, string],
  ink: string,
) {
  // The shoulders lie at 68% of the way from the foot to the tip, so both parts lean alike: a
  // height of 100 and a lean of 20 put their middle 68 up and 13.6 across.
  const [shoulder, slope] = [high * 0.68, lean * 0.68];
  const side = (points: string) => polygon(at(x, y, points));
  const whole = side(`${-half},0 ${slope - half},${-shoulder} ${lean},${-high} ${slope + half},${-shoulder} ${half},0`);
  return (
    line(whole, ink, 6.4) +
    shape(whole, middle) +
    shape(
      side(`${-half},0 ${slope - half},${-shoulder} ${lean},${-high} ${slope - half * 0.25},${-shoulder * 0.9} ${-half * 0.25},0`),
      light,
    ) +
    shape(
      side(`${half * 0.45},0 ${slope + half * 0.45},${-shoulder * 0.92} ${lean},${-high} ${slope + half},${-shoulder} ${half},0`),
      dark,
    ) +
    shape(
      side(`${slope - half * 0.25},${-shoulder * 0.9} ${lean},${-high} ${slope + half * 0.45},${-shoulder * 0.92}`),
      down('#ffffff', middle),
    ) +
    line(
      `M${x + slope * 0.3 - half * 0.6} ${y - shoulder * 0.35}L${x + slope * 0.85 - half * 0.6} ${y - shoulder * 0.85}`,
      '#ffffffd0',
      half * 0.22,
    )
  );
}
