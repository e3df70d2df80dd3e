/*
 * Draws a crowned toad with a coin at its mouth, once for each body colour it is given. The colour
 * is mixed into lighter and darker tones first, then the pieces are painted with them and handed
 * to hero as limbs. The crown and coin hang on the head and move with it. Besides the calm gesture
 * there are two animations of its own, a hop on the spot and an escape to the side, and both take
 * their squash and stretch from one helper.
 */
import { blend, eachSide, line, oval, picture, shape } from '#art/draw';
import { eyesOf } from '#art/heroes/face';
import { calm, hero, inColours, look } from '#art/heroes/hero';
import { bead, pieces, trim } from '#art/heroes/piece';
import { coin, star } from '#art/items';
import { ease, together, wave } from '#art/skeletons/motion';
import { at, symmetric } from '#art/skeletons/points';

const ink = '#33200f';
/**
 * These two stay the same for every toad; only the tones derived from the body colour change.
 */
const [gold, red] = ['#ffc23a', '#e8382e'];
const draw = pieces(ink);

function toad(colour: string) {
  const pale = blend(colour, '#fff6d8', 0.72);
  const dark = blend(colour, ink, 0.3);
  // The light spot sits up and to the left of its dark rim. For -84,-216 with radius 8 the rim is
  // 9.6 by 9.2, and the spot is 8 by 6.72 around -85.6,-218.4. Callers mirror x themselves, so the
  // light comes from the same direction on both sides.
  const wart = (x: number, y: number, r: number) =>
    oval(x, y, r + 1.6, r + 1.2, dark) + oval(x - r * 0.2, y - r * 0.3, r, r * 0.84, blend(colour, '#ffffff', 0.35));

  // The outline is mirrored through at, but the warts are not part of it, so their x has to be
  // multiplied by the side as well.
  const hind = eachSide((side) =>
    draw(
      at(0, 0, '50,-96 96,-104 134,-76 140,-34 120,-10 148,-6 158,6 140,12 108,13 70,10 52,-8', side),
      colour,
      [
        [112, -76, 8],
        [126, -52, 6],
        [100, -52, 5],
      ]
        .map(([x = 0, y = 0, r = 0]) => wart(side * x, y, r))
        .join(''),
    ),
  );
  // Only the first tag gets the opacity, so both belly folds are kept in one path.
  const body =
    draw(
      symmetric('0,-176 -60,-168 -98,-120 -106,-66 -84,-14 -40,4 0,6'),
      colour,
      oval(0, -50, 70, 74, pale) + line('M-40 -30Q0 -14 40 -30M-44 -56Q0 -38 44 -56', dark, 3).replace('/>', ' opacity=".4"/>'),
    ) + trim('M-84 -134Q0 -84 84 -134', red, 13, ink);
  const fore = eachSide((side) =>
    draw(
      at(0, 0, '44,-88 70,-92 78,-60 66,-24 84,-8 90,6 74,4 70,13 56,6 46,13 38,4 24,6 30,-10 42,-30', side),
      colour,
      wart(side * 62, -66, 5),
    ),
  );
  // Kept apart from the trunk so that the gesture can puff it, with a larger change in height than
  // in width.
  const throat = draw(symmetric('0,-158 -44,-156 -66,-138 -48,-112 0,-102'), pale);
  // The bumps for the eyes are painted first, and the head then covers their lower edge. The warts
  // here are placed by hand and differ from left to right.
  const head =
    eachSide((side) => draw(at(0, 0, '20,-262 30,-302 62,-314 92,-296 98,-262 80,-236 40,-236', side), colour)) +
    draw(
      symmetric('0,-256 -50,-252 -98,-228 -116,-184 -90,-148 -40,-132 0,-130'),
      colour,
      [
        [-84, -216, 8],
        [-66, -232, 5],
        [88, -212, 7],
        [70, -230, 5.4],
        [0, -238, 6],
        [14, -226, 4],
      ]
        .map(([x = 0, y = 0, r = 0]) => wart(x, y, r))
        .join(''),
    ) +
    line('M-88 -186Q0 -148 88 -186M-94 -192L-84 -180M94 -192L84 -180', ink, 5) +
    eachSide((side) => oval(side * 72, -170, 12, 7, '#ff6a5a80') + oval(side * 12, -208, 3.4, 2.6, ink));
  const crown =
    draw('-34,-252 -34,-252 -46,-290 -46,-290 -20,-274 0,-302 0,-302 20,-274 46,-290 46,-290 34,-252 34,-252 0,-246', gold) +
    bead(0, -266, 7, red, ink) +
    eachSide((side) => bead(side * 46, -292, 5, red, ink)) +
    bead(0, -306, 5.4, red, ink);

  // The keys are fractions of the duration. For 0.9 the toad crouches to 0.82 at 0.162, is highest
  // at 0.45, touches down at 0.72 and squashes again at 0.756. Width changes against height to
  // keep the body's bulk. Every track ends at its starting value, so the hop can repeat.
  const hop = (duration: number) => ({
    whole: {
      y: ease(0, 0, duration * 0.2, 0, duration * 0.5, 90, duration * 0.8, 0),
      scaleY: ease(0, 1, duration * 0.18, 0.82, duration * 0.34, 1.12, duration * 0.7, 1.04, duration * 0.84, 0.88, duration, 1),
      scaleX: ease(0, 1, duration * 0.18, 1.1, duration * 0.34, 0.94, duration * 0.7, 0.98, duration * 0.84, 1.08, duration, 1),
    },
  });
  return hero({
    eyes: eyesOf({ at: [0, -274], apart: 60, r: 21, ink, iris: '#e0862a' }),
    limbs: {
      hind: { at: [0, 0], drawing: hind, depth: -2 },
      trunk: { at: [0, 0], drawing: body },
      throat: { at: [0, -140], drawing: throat },
      fore: { at: [0, 0], drawing: fore, depth: 1 },
      head: { at: [0, -150], drawing: head, depth: 3 },
      crown: { on: 'head', at: [0, -250], drawing: crown, depth: 6 },
      coin: {
        on: 'head',
        at: [0, -158],
        picture: picture(90, 96, coin(gold, shape(star(20), '#b8640a') + shape(star(17), '#fff0a0'))),
        depth: 6,
        scale: 0.74,
      },
    },
    looks: [[1.9], [3.6], [4.9, 5.8]],
    gesture: {
      bones: {
        throat: { scaleY: wave(calm, 0.16, { beats: 6, middle: 1.1 }), scaleX: wave(calm, 0.06, { beats: 6, middle: 1.02 }) },
        coin: { angle: ease(4.6, 0, 4.9, 14, 5.2, -12, 5.5, 10, 5.9, 0) },
      },
    },
    // In flee, x and y come after the spread and replace the hop's height, so only its two scales
    // remain, and they are done by 0.8. The new path has two leaps, 90 and then 110 high, and x
    // rests at 260 until 0.9 so that the toad does not slide while it is on the ground.
    own: (breathe) => ({
      hop: together(together(breathe(0.9, 1), look(0.9, [[0.2, 0.8]])), { bones: hop(0.9) }),
      flee: together(breathe(1.6, 1), {
        bones: {
          whole: {
            ...hop(0.8).whole,
            x: ease(0.16, 0, 0.7, 260, 0.9, 260, 1.5, 700),
            y: ease(0, 0, 0.16, 0, 0.42, 90, 0.68, 0, 0.9, 0, 1.2, 110, 1.5, 0),
          },
        },
        slots: { coin: { alpha: ease(0, 1) } },
      }),
    }),
  });
}

/** The lucky toad in five colours. It hops when its colour wins, and flees with the coin if nobody has caught it. */
export default inColours({ gold: '#f5a41f', green: '#5cc04a', blue: '#3f9af0', red: '#f0604a', violet: '#a86af0' }, toad);
