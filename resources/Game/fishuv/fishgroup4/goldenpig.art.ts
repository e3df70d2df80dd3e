/*
 * Draws a golden pig while a coin drops into the slot in its back. The still parts are built once
 * when the module loads, and for a given time they are only placed, turned, beaten or bent. The
 * pieces are joined from back to front: rays and sparks, tail, feet, ears, body, coin, wing and
 * then the twinkles. The progress of the coin's fall also chooses the pig's eyes.
 */
import {
  ball,
  bentDrawing,
  clipped,
  eye,
  glow,
  line,
  lines,
  oval,
  palette,
  picture,
  place,
  shape,
  slant,
  smooth,
  solid,
  strip,
} from '#art/draw';
import { beatFin, drawFin } from '#art/fish/fin';
import { gleam, rays, sparks } from '#art/fish/precious';
import { twinkle } from '#art/fish/shine';
import { coin, star } from '#art/items';

const ink = palette.brownInk;
const skin = ball('#fffde0', '#ffdc4a 38%', '#f5a51e 72%', '#c8690c');
const red = slant('#ffb36a', '#ff5a3c 50%', '#c01a2e');

const bodyOutline = smooth('70,6 64,-24 40,-48 4,-57 -34,-50 -60,-28 -68,4 -58,34 -32,52 4,57 40,52 62,34');
/**
 * Both drawFin, once at loading, and beatFin, at each time, take this same object, so the drawing
 * and its movement share one shape. The wing works the same way.
 */
const tail = {
  root: '-60,-14 -60,14',
  tips: '-84,-46 -112,-46 -104,-18 -92,2 -106,24 -112,48 -82,44',
  notch: 0.1,
  beat: 16,
  border: '#ffe08a',
} as const;
const wing = {
  root: '0,2 -8,28',
  tips: '-28,-20 -54,-18 -64,4 -58,28 -34,44',
  notch: 0.14,
  beat: 24,
  phase: 0.2,
  border: '#ffe08a',
} as const;
const tailDrawing = drawFin(tail, red, ink, 3);
const wingDrawing = drawFin(wing, red, ink, 2.8);

const pink = slant('#ffd0a8', '#ff7a5a');
const ear = (outline: string, inside: string) => solid(smooth(outline), skin, ink, 3) + shape(smooth(inside), pink);
const ears =
  ear('48,-42 60,-78 60,-78 76,-66 80,-46 72,-26', '60,-44 64,-66 64,-66 73,-54 72,-38') +
  ear('0,-48 0,-84 0,-84 24,-80 40,-64 38,-40', '10,-52 9,-74 9,-74 24,-68 31,-54');
const trotter = solid(smooth('-9,-14 9,-14 10,8 10,8 0,11 -10,8 -10,8'), skin, ink, 3) + line('M-8 4Q0 7 8 4', '#a8480c', 6);

/**
 * The brown stroke, 4 wide, lies on an ink stroke 9 wide, which leaves 2.5 of ink showing on each
 * side.
 */
const slot = lines('M-30 -46Q-14 -53 6 -52', [ink, 9], ['#6a2408', 4]);
const looks = eye(24, -14, 12, { ink, iris: '#2f9be0' }) + eye(59, -17, 9.6, { ink, iris: '#2f9be0' });
const happy = line('M12 -9Q24 -27 36 -9M50 -12Q59 -27 68 -12', ink, 5);
const face =
  line('M12 -32Q22 -39 33 -34M54 -33Q61 -36 67 -32', ink, 3.4) +
  oval(14, 12, 10, 7, glow('#ff5a4ac0', '#ff5a4a00')) +
  line('M24 27Q36 40 54 30', ink, 3.2) +
  solid(smooth('30,10 36,-2 50,-5 64,-1 70,10 64,20 50,24 36,20'), ball('#ffe6c8', '#ffa070 45%', '#e8583c'), ink, 3) +
  oval(43, 9, 3.6, 5.4, '#8a2414') +
  oval(57, 9, 3.6, 5.4, '#8a2414');

/** Reflections of the water on the polished gold. */
const mirrored =
  shape(smooth('-56,22 -36,38 -2,45 32,42 56,26 36,50 0,53 -36,46'), '#ffcf6ab0') +
  shape(smooth('-46,-26 -30,-40 -8,-45 -8,-45 -26,-34 -42,-16'), '#ffffffd0');

const money = coin('#ffc42e', shape(star(18), '#fff6b8'));
/**
 * The coin is visible only inside this area. Its lower edge runs close to the slot, from -30,-45
 * to 6,-51, so the coin seems to sink into the back although it is painted after the body.
 */
const aboveSlot = 'M-90 -200L70 -200L70 -60L6 -51L-30 -45L-90 -36Z';

/** A coin falls into the pig's back. The pig is glad, and a golden light runs over it. */
function swim(time: number) {
  const breath = Math.sin(2 * Math.PI * time);
  // Each foot is 0.3 of a turn ahead of the one before it, so they don't step together. Feet
  // further from the middle stand a little higher, to follow the belly: x = -8 gives 54.2, and x =
  // 48 gives 50.2.
  const feet = [-34, -8, 26, 48].map((x, i) =>
    place(x, 55 - Math.abs(x) * 0.1, trotter, { angle: 16 * Math.sin(2 * Math.PI * (time + i * 0.3)) }),
  );
  // The fall ends at time 0.6, and after that no coin is drawn. The power 1.6 makes the coin speed
  // up: at time 0.3 it has gone half the time but only a third of the way, from -106 to about -80.
  const fall = time / 0.6;
  // The glad eyes show from just after time 0.57, when the coin is nearly in, until 0.88. Slot,
  // eyes and snout are joined to the body here so that they are bent together with it.
  const body =
    solid(bodyOutline, skin, ink, 3.4) + mirrored + gleam(bodyOutline, time) + slot + (fall > 0.95 && time < 0.88 ? happy : looks) + face;
  return (
    rays(126, time) +
    sparks(62, 122, time) +
    place(
      0,
      3 * breath,
      beatFin(tailDrawing, tail, time) +
        feet.join('') +
        ears +
        bentDrawing(body, ([x, y]) => [x, y * (1 + 0.025 * breath)]) +
        (fall < 1 ? clipped(aboveSlot, place(-12, -106 + 78 * fall ** 1.6, money, { scale: 0.46, angle: 8 })) : '') +
        beatFin(wingDrawing, wing, time),
    ) +
    twinkle(-50, -44, 22, time, 0.1) +
    twinkle(66, -62, 17, time, 0.45) +
    twinkle(36, 46, 15, time, 0.78) +
    twinkle(-12, -50, 30, time, 0.62)
  );
}

export default strip('goldenpig', 12, (time) => picture(256, 256, swim(time)));
