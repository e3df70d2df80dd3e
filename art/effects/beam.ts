import { across, down, fadingDown, picture, shape } from '../draw';

/** A beam of light with soft sides that stands on (0,0). `half` and `top` are half its width at its lower and upper end. */
export function beam(high: number, half: number, top: number, colour: string, light = '#ffffff'): string {
  const layer = (part: number) => {
    const [foot, head] = [half * part, top * (0.2 + 0.8 * part)];
    return shape(
      `M${-foot} 0L${-head} ${-high}L${head} ${-high}L${foot} 0Q0 ${foot * 0.66} ${-foot} 0Z`,
      down(`${colour}00`, `${colour}24 45%`, `${light}38`),
    );
  };
  const wide = 2 * Math.max(half, top) + 4;
  return picture(wide, high + half * 0.4 + 4, [1, 0.9, 0.79, 0.67, 0.54, 0.4].map(layer).join(''), [wide / 2, high + 2]);
}

/** A wide column of light that stands on (0,0) and fades towards its sides and its top. */
export function column(high: number, half: number, colour: string, light = '#ffffff'): string {
  const glass = across(
    `${colour}00`,
    `${colour}50 16%`,
    `${light}78 34%`,
    `${light}94 44%`,
    `${light}94 56%`,
    `${light}78 66%`,
    `${colour}50 84%`,
    `${colour}00`,
  );
  const body = `M${-half} 0L${-half} ${high}L${half} ${high}L${half} 0Q0 ${-half * 0.6} ${-half} 0Z`;
  return picture(2 * half, high + half * 0.4, `<g transform="scale(1 -1)">${fadingDown(high * 0.1, high, shape(body, glass))}</g>`, [
    half,
    high,
  ]);
}
