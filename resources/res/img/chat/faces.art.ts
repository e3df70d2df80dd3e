/*
 * Builds the chat faces by painting eyes, mouth and extras over one shared fish body. The small
 * helpers return pieces of drawing around the middle of the face, and each face joins the ones it
 * needs into `mood`. That string is scaled with the body, whereas `more` is added afterwards at
 * full size and lies on top, which suits things beside the fish.
 */
import { deep } from '#art/cannons/parts';
import { ball, blend, line, lines, onBothSides, oval, picture, place, shape } from '#art/draw';
import { cheeks } from '#art/heads';
import { ink } from '#art/hud';
import { star, thing } from '#art/items';

/** A small round puffer fish with a facial expression. */
const puffer = (mood: string, { colour = '#ffc62e', fins = 0, more = '' } = {}) =>
  picture(
    96,
    96,
    place(
      0,
      2,
      onBothSides(place(33, 8, thing('0,-8 10,-13 13,-2 10,9 0,8', blend(colour, '#ff7a1a', 0.5), 3), { angle: fins })) +
        [-60, -36, -12, 12, 36, 60]
          .map((angle) => place(0, 0, thing('-5,-32 0,-43 5,-32', blend(colour, '#ff7a1a', 0.35), 2.8), { angle }))
          .join('') +
        oval(0, 0, 36, 34, ink) +
        oval(0, 0, 32.6, 30.6, ball('#fff6c0', `${colour} 50%`, deep(colour))) +
        oval(0, 17, 20, 11, '#ffffff70') +
        mood +
        line('M-24 -12Q-19 -22 -9 -25', '#ffffffc0', 4),
      { scale: 0.94 },
    ) + more,
  );

/**
 * The whites are mirrored but the pupils are not, so that both look the same way. With `pupil` 4
 * they sit at -8 and 16, both moved to the right.
 */
const open = (pupil = 0, y = -3) =>
  onBothSides(oval(12, y, 9, 10, ink) + oval(12, y, 6.8, 7.8, '#ffffff')) +
  [-12, 12].map((x) => oval(x + pupil, y + 0.6, 4, 4.8, ink) + oval(x + pupil - 1.4, y - 1.6, 1.5, 1.7, '#ffffff')).join('');
const happy = onBothSides(line('M6 0Q12 -11 18 0', ink, 4.4));
/**
 * The tips at x 8 point to the nose, so the mirrored pair looks like > <.
 */
const tight = onBothSides(line('M19 -9L8 -3L19 3', ink, 4.4));
const shut = onBothSides(line('M6 -3Q12 4 18 -3', ink, 4.2));
/**
 * A smaller y is higher. -8 inside and -16 outside slope down to the nose and look angry; -15 and
 * -10 rise towards it and look sad.
 */
const brows = (inner: number, outer: number) => onBothSides(line(`M4 ${inner}L20 ${outer}`, ink, 4.6));
/**
 * `y` is the upper edge and `deepness` the height. With 8, 14 and 13 the mouth spans -14 to 14 and
 * 8 to 21, and the tongue sits at 18, just above the lower edge.
 */
const laugh = (y: number, half: number, deepness: number) => {
  const d = `M${-half} ${y}Q0 ${y - 3} ${half} ${y}Q${half - 2} ${y + deepness} 0 ${y + deepness}Q${2 - half} ${y + deepness} ${-half} ${y}Z`;
  return line(d, ink, 5) + shape(d, '#8a1420') + oval(0, y + deepness - 3, half * 0.5, 3.2, '#ff7a7a');
};
/**
 * A positive bend smiles and a negative one frowns. The line moves by half of it: y 11 and bend 7
 * put its middle at 14.5.
 */
const curve = (y: number, half: number, bend: number) => line(`M${-half} ${y}Q0 ${y + bend} ${half} ${y}`, ink, 4.2);
const tear = (x: number, y: number, size: number) =>
  place(x, y, shape('M0 -9Q8 2 0 7Q-8 2 0 -9Z', '#1560c4') + shape('M0 -6Q5 2 0 5Q-5 2 0 -6Z', '#9be6ff'), { scale: size });
const heart = 'M0 9C-12 1 -10 -9 -5 -8C-2 -8 0 -5 0 -3C0 -5 2 -8 5 -8C10 -9 12 1 0 9Z';
/**
 * Takes the side as `x` and is not mirrored, so a face needs it twice, with -13 and 13.
 */
const loveEye = (x: number) => place(x, -3, line(heart, ink, 5) + shape(heart, '#ff3a6a'), { scale: 1.1 });
const starEye = (x: number) => place(x, -3, shape(star(12), ink) + shape(star(8.6), '#ffffff'));
/**
 * Replaces the eyes, so the face that wears it draws none.
 */
const glasses =
  shape('M-24 -11H24V-6Q22 7 13 7Q4 7 2 -5H-2Q-4 7 -13 7Q-22 7 -24 -6Z', ink) + line('M-18 -5L-11 -7M7 -5L14 -7', '#6fd0ff', 3.6);
const sleepy = [
  [30, -30, 11],
  [38, -42, 7],
]
  .map(([x = 0, y = 0, s = 0]) => {
    // The letter Z, centred on the point. For 30, -30 and 11 it runs from 24.5 to 35.5 across and
    // from -35.5 to -24.5 down.
    const d = `M${x - s / 2} ${y - s / 2}H${x + s / 2}L${x - s / 2} ${y + s / 2}H${x + s / 2}`;
    return lines(d, [ink, 7], ['#ffffff', 3.2]);
  })
  .join('');

/** The emojis of the chat. */
export default {
  face_1: puffer(happy + laugh(8, 14, 13) + cheeks(25, 7)),
  face_2: puffer(open() + curve(11, 8, 7) + cheeks(25, 8)),
  face_3: puffer(loveEye(-13) + loveEye(13) + laugh(10, 10, 9) + cheeks(26, 9)),
  face_4: puffer(glasses + curve(14, 9, 6)),
  face_5: puffer(starEye(-13) + starEye(13) + laugh(9, 11, 11), { fins: -40 }),
  face_6: puffer(
    line('M6 -3Q12 -11 18 -3', ink, 4.4) +
      oval(-12, -3, 9, 10, ink) +
      oval(-12, -3, 6.8, 7.8, '#ffffff') +
      oval(-11, -2.4, 4, 4.8, ink) +
      curve(10, 9, 8) +
      oval(4, 18, 5, 6.4, ink) +
      oval(4, 18, 3, 4.6, '#ff7a8a'),
  ),
  face_7: puffer(open(0, -1) + brows(-15, -19) + oval(0, 16, 7, 8.6, ink) + oval(0, 17, 4.4, 5.6, '#8a1420'), {
    colour: '#ffd86a',
    more: tear(30, -20, 1.2),
  }),
  face_8: puffer(shut + brows(-15, -10) + curve(17, 9, -8) + tear(-14, 10, 1.5) + tear(14, 12, 1.5), { colour: '#7ab8f0', fins: 30 }),
  face_9: puffer(open(0, -1) + brows(-8, -16) + curve(16, 10, -7), { colour: '#ff6a4a' }),
  face_10: puffer(tight + laugh(9, 9, 8) + tear(-27, -1, 1.1) + tear(27, -1, 1.1)),
  face_11: puffer(shut + curve(12, 5, 4), { colour: '#b89af0', more: sleepy }),
  face_12: puffer(open(4, -4) + curve(13, 7, -4) + brows(-16, -14), { colour: '#6fd88a' }),
};
