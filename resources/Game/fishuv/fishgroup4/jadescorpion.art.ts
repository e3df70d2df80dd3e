/*
 * Draws a scorpion from above, with its head to the right and its sting at the far left. Limbs are
 * written for one side and mirrored. For each time, swim turns the limbs about their joints and
 * bends the tail, and then lays the head over the places where they meet.
 */
import { bentDrawing, eye, fitted, glow, line, oval, smooth, strip } from '#art/draw';
import { bothSides, domed, jewel, trailing } from '#art/fish/fromAbove';
import { twinkle } from '#art/fish/shine';
import { turned } from '#art/fish/turn';

const ink = '#06301f';
const jade = '#36da8c';
const pale = '#b4ffc8';
const gold = '#ffc23a';
/**
 * The shadow colour is looked up by the exact colour string, so a new colour passed to part needs
 * an entry here, or its shadow is undefined.
 */
const darks: Record<string, string> = { [jade]: '#067a52', [pale]: '#2fb87c', [gold]: '#d8740c' };
const part = (outline: string, colour = jade, width = 3.2) =>
  domed(smooth(outline), colour, ink, { width, dark: darks[colour], rim: '#e4ffe0' });

const head =
  part('96,0 94,-26 78,-46 48,-54 16,-50 4,-40 0,0 4,40 16,50 48,54 78,46 94,26', jade, 3.6) +
  bothSides(eye(66, 25, 12.5, { ink, iris: '#ff8a1e' })) +
  jewel(30, 0, 10, '#ff9a1e', ink) +
  bothSides(line('M20 -44Q30 -22 14 -10M40 -48Q52 -26 46 -12', '#0c7a5290', 3.4)) +
  bothSides(part('90,-3 92,-15 106,-14 116,-4 116,-4 104,-5', gold, 2.6));

/**
 * Each plate lies 17 further back and is 4.6 narrower, from a half width of 43 down to 10.8. The
 * list is reversed before joining, so the plates nearer the head are painted later and overlap
 * those behind. The lower limit of 3 matters only for the last plate's spot, which would be 2.8.
 */
const plates = Array.from({ length: 8 }, (_, i) => {
  const [x, half] = [-6 - i * 17, 43 - i * 4.6];
  const thorn = bothSides(
    part(`${x + 6},${half - 6} ${x - 2},${half + 4} ${x - 18},${half + 11} ${x - 18},${half + 11} ${x - 10},${half - 8}`, gold, 2.6),
  );
  return (
    thorn +
    part(`${x + 10},0 ${x + 7},${-half} ${x - 9},${-half + 2} ${x - 15},0 ${x - 9},${half - 2} ${x + 7},${half}`, i % 2 ? pale : jade) +
    oval(x - 3, 0, 4.4, Math.max(3, half * 0.26), '#0c7a5270')
  );
})
  .reverse()
  .join('');
const sting =
  part('-136,-8 -146,-18 -162,-17 -172,-8 -206,0 -206,0 -172,8 -162,17 -146,18 -136,8', gold) +
  oval(-156, 0, 10.6, 10.6, ink) +
  oval(-156, 0, 8, 8, glow('#ffffff', '#ffd25a 40%', '#ff5a1e'));

const oar =
  part('14,-40 30,-56 24,-74 2,-84 -8,-74 8,-62', pale) +
  part('12,-70 4,-94 -24,-116 -50,-112 -54,-98 -34,-84 -8,-74') +
  line('M2 -86Q-20 -104 -42 -104', '#e8ffe8b0', 4);
const leg = (x: number, lean: number) =>
  part(`${x - 6},-44 ${x + 6},-46 ${x + 10 + lean},-70 ${x + lean},-84 ${x + lean},-84 ${x - 3 + lean * 0.4},-66`, pale, 2.8);
const arm = part('82,-28 92,-44 108,-54 122,-50 118,-40 104,-34 92,-20', pale);
const pincer = part('114,-40 108,-58 124,-74 152,-72 176,-54 176,-54 154,-58 138,-54 128,-42');
const thumb = part('118,-40 136,-50 158,-48 174,-50 174,-50 160,-34 136,-28 122,-30', gold);

/** The scorpion rows with its two big oars. A wave runs along its tail up to the sting. */
function swim(time: number) {
  // The inner sine makes the stroke uneven: the value rises quickly through zero and falls slowly,
  // like a pull on the oars and a slower return.
  const row = Math.sin(2 * Math.PI * time + 0.6 * Math.sin(2 * Math.PI * time));
  // The thumb's angle, from -1 to 19 degrees.
  const grip = 9 + 10 * Math.sin(2 * Math.PI * (time + 0.3));
  // Each leg turns about its own root at y = -46, and the second lags 0.4 of a turn behind the
  // first.
  const walk = [44, 62].map((x, i) => turned(leg(x, i * 10), [x, -46], 12 * Math.sin(2 * Math.PI * (time - i * 0.4)))).join('');
  const bright = 0.7 + 0.3 * Math.sin(2 * Math.PI * time);
  // The thumb turns about its joint first and then goes along with the whole arm; the pincer comes
  // after it and covers its root. The sting's glow, with a radius from 12 to 30, is bent together
  // with the tail, because it would otherwise stay behind when the sting swings.
  return (
    bothSides(
      walk +
        turned(oar, [20, -46], -15 * row) +
        turned(arm + turned(thumb, [120, -38], grip) + pincer, [88, -26], 5 * Math.sin(2 * Math.PI * (time - 0.1))),
    ) +
    bentDrawing(
      sting + plates + oval(-156, 0, 30 * bright, 30 * bright, glow('#fff0a0c0', '#ffb03a60 45%', '#ffb03a00')),
      trailing(time, 0, 190, 30),
    ) +
    head +
    twinkle(30, -4, 18, time, 0.2) +
    twinkle(140, 62, 15, time, 0.6)
  );
}

export default strip('jadescorpion', 12, fitted(swim));
