import { dice, down, glow, line, oval, type Point, pair, picture, shape, strip } from '#art/draw';

const long = 724;
const half = long / 2;

/** A line of light that winds around the beam. */
const coil = (high: number, lag: number, turns: number) => {
  const points = Array.from(
    { length: 60 },
    (_, i): Point => [-half + 14 + (i * (long - 28)) / 59, Math.sin((i / 59) * turns * 2 * Math.PI - lag) * high],
  );
  return `M${points.map(pair).join('L')}`;
};

/**
 * The laser beam, which starts at the cannon on the left. The frames repeat, each for 0.06 seconds. The room stretches the beam, and lets
 * it grow and disappear.
 */
export default strip('jiguang', 6, (time) => {
  const i = Math.round(time * 6);
  const width = [1.06, 1, 1.04, 0.98, 1.02, 1][i] ?? 1;
  const body = (high: number, paint: string) => {
    const h = high * width;
    return shape(
      `M${-half + 4} 0Q${-half + 10} ${-h} ${-half + 60} ${-h}L${half - 50} ${-h}Q${half - 6} ${-h * 0.9} ${half - 4} 0Q${half - 6} ${h * 0.9} ${half - 50} ${h}L${-half + 60} ${h}Q${-half + 10} ${h} ${-half + 4} 0Z`,
      paint,
    );
  };
  const roll = dice(i + 3);
  const sparks = Array.from({ length: 12 }, () => {
    const [x, y] = [-half + 40 + roll() * (long - 90), (roll() - 0.5) * 50 * width];
    return oval(x, y, 2 + roll() * 3, 1.6, '#ffffff');
  }).join('');
  const turn = (i * Math.PI) / 3;
  return picture(
    long,
    72,
    body(33, down('#2a8aff00', '#3ab0ff90 30%', '#5ae0ffc0 50%', '#3ab0ff90 70%', '#2a8aff00')) +
      line(coil(21 * width, turn, 7), '#8affff', 5) +
      line(coil(21 * width, turn + Math.PI, 7), '#5a8aff', 4) +
      body(16, down('#4ad0ff', '#d8ffff 30%', '#ffffff 50%', '#d8ffff 70%', '#4ad0ff')) +
      line(coil(21 * width, turn, 7), '#ffffff', 1.8) +
      sparks +
      oval(-half + 32, 0, 30 * Math.min(1, width), 32 * Math.min(1, width), glow('#ffffff 30%', '#a8f4ffc0 60%', '#3ab0ff00')),
  );
});
