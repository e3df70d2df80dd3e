/*
 * Draws a turtle from above, with gems in its shell that flash from head to tail. Legs and gems of
 * one side are mirrored to make the other. The shell is a still drawing laid over the roots of the
 * legs, tail and neck, which lets these move without showing a gap. The flashes are worked out
 * from the middles of the same stones that gave the gems, and are laid on top.
 */
import { bentDrawing, clipped, dots, eye, glow, line, oval, type Point, pair, picture, pointsOf, shape, smooth, strip } from '#art/draw';
import { bothSides, cutStone, domed, otherSide } from '#art/fish/fromAbove';
import { twinkle } from '#art/fish/shine';
import { turned } from '#art/fish/turn';

const ink = '#0a2a48';
const skin = '#5ceccc';
const hide = (outline: string) => domed(smooth(outline), skin, ink, { dark: '#1296a8', rim: '#d8fff0' });
/**
 * Each spot is a dark dot with a yellow one of half the size on top.
 */
const spots = (places: string, size: number) => dots(places, '#0f6f9c', size) + dots(places, '#ffe27a', size * 0.5);

const arm =
  hide('62,-44 78,-62 84,-92 66,-118 30,-132 10,-128 22,-112 38,-92 40,-66 44,-50') + spots('66,-72 70,-90 58,-104 42,-114 54,-84', 9);
const leg = hide('-58,-42 -76,-52 -100,-78 -118,-82 -120,-68 -106,-48 -84,-28') + spots('-80,-46 -94,-60 -106,-70', 8);
const tail = hide('-84,-9 -84,-9 -112,0 -112,0 -84,9 -84,9');
const head =
  hide('74,-20 92,-28 116,-26 134,-12 138,0 134,12 116,26 92,28 74,20') +
  spots('96,0 84,-10 84,10', 8) +
  bothSides(eye(114, 17, 10.5, { ink, iris: '#ffb02e' })) +
  line('M131 -5L133 -4M131 5L133 4', ink, 3);

const shellOutline = smooth('92,0 86,-34 56,-66 10,-78 -38,-70 -76,-42 -92,0 -76,42 -38,70 10,78 56,66 86,34');
/** The gems of the shell: the middle row, and then one side. Each has an outline and a colour. */
const stones: readonly (readonly [string, string, boolean])[] = [
  ['66,-17 74,0 66,17 40,20 28,0 40,-20', '#ff3f5f', false],
  ['22,0 32,-23 20,-25 -14,-25 -26,0 -14,25 20,25 32,23', '#a24cf0', false],
  ['-32,0 -20,-23 -46,-21 -62,-10 -62,10 -46,21 -20,23', '#ff3f5f', false],
  ['38,-28 66,-25 72,-32 50,-57 26,-63 18,-33', '#ffa01e', true],
  ['10,-33 18,-65 -6,-69 -28,-65 -16,-33', '#1f9bf5', true],
  ['-24,-32 -36,-62 -56,-51 -72,-30 -68,-17 -48,-28', '#22c46a', true],
];
/**
 * Stones marked true are cut once and mirrored; those of the middle row already lie across the
 * middle line and are used as they are.
 */
const gems = stones.map(([outline, colour, twin]) => (twin ? bothSides : (one: string) => one)(cutStone(outline, colour, ink, 2.2)));
/**
 * The mean of a stone's corner points, in the same order as the stones, because the flashes look
 * up their stone by index. The first stone's x values add up to 314 over six points, which gives
 * about 52.3.
 */
const middles = stones.map(([outline]) =>
  pointsOf(outline).reduce<Point>(([x, y], p, _, { length }) => [x + p[0] / length, y + p[1] / length], [0, 0]),
);

/** The gaps between the plates of the golden rim. */
const seams = Array.from({ length: 22 }, (_, i) => {
  // The added half step keeps a seam from falling exactly at the head: the first is at about 8
  // degrees. Each seam crosses the rim from a smaller to a larger ellipse and is cut off at the
  // shell's outline.
  const [x, y] = [Math.cos(((i + 0.5) * Math.PI) / 11), Math.sin(((i + 0.5) * Math.PI) / 11)];
  return `M${pair([x * 84, y * 72])}L${pair([x * 100, y * 86])}`;
}).join('');
const shell =
  line(shellOutline, ink, 8) +
  shape(shellOutline, glow('#fffbd0', '#ffd84a 60%', '#f0a01e 88%', '#b8640a')) +
  clipped(shellOutline, line(seams, '#a8560cb0', 3)) +
  line(smooth('85,0 79,-32 52,-60 10,-71 -36,-64 -70,-39 -85,0 -70,39 -36,64 10,71 52,60 79,32'), '#fff3a0', 2.6) +
  gems.join('');

/** The turtle rows with its front legs, and its hind legs follow. Its gems flash one after the other, from the head to the tail. */
function swim(time: number) {
  // The inner sine gives a quick stroke one way and a slow return.
  const row = Math.sin(2 * Math.PI * time + 0.5 * Math.sin(2 * Math.PI * time));
  const kick = Math.sin(2 * Math.PI * (time - 0.3));
  // The head slides by up to 3 either way. Its neck begins at x = 74, well under the shell, which
  // reaches 92, so the end stays covered.
  const nod = ([x, y]: Point): Point => [x + 3 * kick, y];
  const flashes = middles
    .map(([x, y], i) => {
      // A stone is brightest when time is (50 - x) / 140: at about 0.29 for x = 9 and 0.65 for x =
      // -41. The sixth power makes the flash short. Negative values must be cut to 0 first, as an
      // even power would turn them into a second flash.
      const bright = Math.max(0, Math.cos(2 * Math.PI * (time - (50 - x) / 140))) ** 6;
      // Below 0.05 the light would have a radius under 1.3, so nothing is drawn.
      const light = bright > 0.05 ? oval(x, y, 26 * bright, 26 * bright, glow('#ffffffd0', '#ffffff00')) : '';
      // A twin stone has only one middle in the list, so its light is mirrored just as the gem
      // was.
      return stones[i]?.[2] ? light + otherSide(light) : light;
    })
    .join('');
  return (
    bothSides(turned(arm, [56, -50], -16 * row) + turned(leg, [-66, -36], 12 * kick)) +
    tail +
    bentDrawing(head, nod) +
    shell +
    flashes +
    twinkle(44, -44, 20, time, 0.08) +
    twinkle(-4, 50, 18, time, 0.4) +
    twinkle(-52, -38, 18, time, 0.72)
  );
}

export default strip('jewelturtle', 12, (time) => picture(290, 290, swim(time)));
