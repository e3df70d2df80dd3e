/*
 * Draws the hall once, when the module loads, as one string of shapes laid from the back to the
 * front.
 */
import { across, down, glow, oval, polygon, shape } from '../../draw';

const box = (left: number, top: number, right: number, foot: number) => `M${left} ${top}H${right}V${foot}H${left}Z`;

/** The hall behind the palace gate, 580 × 332, with columns on both sides and light at its end. */
export const hall = (() => {
  // The list is reversed so that the far columns are drawn first and the nearer ones overlap them.
  const side = (s: 1 | -1) =>
    [0, 1, 2, 3]
      .map((i) => {
        const far = 0.62 ** i;
        // As `far` shrinks, x tends to 44 and the foot to 16, the height where the floor begins.
        // The nearest column has x 294 and foot 186, the fourth about 104 and 57.
        const [x, half, top, foot] = [s * (44 + 250 * far), 26 * far, -170 * far - 20, 170 * far + 16];
        return (
          shape(box(x - half - 3 * far, top, x + half + 3 * far, foot), '#5a1030') +
          shape(box(x - half, top, x + half, foot), across('#ffd0a0', '#f0604a 40%', '#8a1638')) +
          shape(box(x - half * 1.4, foot - 12 * far, x + half * 1.4, foot), '#ffd86a') +
          shape(box(x - half * 1.4, top, x + half * 1.4, top + 14 * far), '#ffd86a')
        );
      })
      .reverse()
      .join('');
  return (
    shape(box(-290, -166, 290, 166), down('#b8306a', '#ff9a7a 48%', '#ffc890 54%', '#a83a6a')) +
    shape(polygon('-20,16 20,16 190,166 -190,166'), down('#ffe8a0', '#e8384a')) +
    shape(polygon('-14,16 14,16 150,166 -150,166'), down('#ffd0a0', '#c81e46')) +
    side(-1) +
    side(1) +
    oval(0, -14, 230, 170, glow('#ffffff', '#fff6d8e0 22%', '#ffe0a080 48%', '#ffc07a00'))
  );
})();
