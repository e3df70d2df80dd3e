import { bent, down, line, oval, picture, polygon, shape, slant, smooth, strip } from '../../../../tools/art/draw';

const ink = '#5a2404';
const r = 25;
const thick = 9;
const fish = smooth('-16,-10 -16,-10 -8,-4 -2,-9 0,-14 0,-14 8,-9 17,1 10,8 0,10 -8,4 -16,11 -16,11 -13,0');
const ridges = [-75, -50, -25, 0, 25, 50, 75].map((angle) => (angle * Math.PI) / 180);

/** A thick gold coin. Both its sides show the fish, so half a turn brings back the first frame. */
export default strip('jinbi', 8, (time) => {
  const turn = (time < 0.5 ? time : time - 1) * Math.PI;
  const [wide, aside] = [Math.cos(turn), (Math.sin(turn) * thick) / 2];
  const disc = (size: number, paint: string) => oval(aside, 0, r * wide * size, r * size, paint);
  const body = (grow: number, paint: string) =>
    [-aside, aside].map((x) => oval(x, 0, r * wide + grow, r + grow, paint)).join('') +
    shape(
      polygon(
        [-1, 1].flatMap(
          (end) =>
            [
              [-aside * end, end * (r + grow)],
              [aside * end, end * (r + grow)],
            ] as const,
        ),
      ),
      paint,
    );
  const onFace = (d: string) => bent(d, ([x, y]) => [aside + x * wide, y]);
  const face =
    disc(1, slant('#fffbd0', '#ffd83e 40%', '#f0980f')) +
    disc(0.8, '#b8640a') +
    disc(0.76, slant('#f09a16', '#ffc836 50%', '#ffec9a')) +
    line(onFace(fish), '#a85206', 2.6) +
    shape(onFace(fish), down('#fffde0', '#ffe05a')) +
    line(onFace('M9 -2L9 -1M-1 -4Q3 1 -1 5'), '#a85206', 2.2) +
    line(onFace('M-21 -8Q-18 -18 -8 -21'), '#ffffff', 2.6);
  const rim = ridges.map((at) => {
    const [x, y] = [-Math.sign(aside) * r * wide * Math.cos(at), r * Math.sin(at)];
    return `M${x - aside} ${y}L${x + aside} ${y}`;
  });
  return picture(60, 60, body(3, ink) + body(0, '#f0a01c') + line(rim.join(''), '#a85206', 2) + (wide > 0.01 ? face : ''));
});
