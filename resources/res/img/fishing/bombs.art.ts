/*
 * Draws a set of bomb buttons, a bare falling bomb and a plane, each stored under the name of its
 * picture. The buttons go through orb, which stacks ink, rim and glass from large to small, then
 * lays the bomb on the glass and a streak of shine over it, so the bomb seems to be inside. Parts
 * are joined as strings, and what is added later covers what came before, so the order of the
 * terms is the order of depth.
 */
import { bomb, radiation } from '#art/bomb';
import { deep } from '#art/cannons/parts';
import { ball, blend, line, oval, picture, place, shape } from '#art/draw';
import { ink, metal, steel } from '#art/hud';
import { glint, icon, post, star, thing } from '#art/items';

/**
 * This has to stay a plain colour, not a gradient, because the rim of fishui_80 appends a stop
 * position to it and also passes it to deep.
 */
const bronze = '#c87a3e';

/** A bomb in a glass ball, like the items in the item bar. */
const orb = (glass: string, rim: string, thing: string) =>
  icon(
    oval(0, 2, 43, 43, ink) +
      oval(0, 0, 41, 41, rim) +
      oval(0, 0, 35.4, 35.4, ink) +
      oval(0, 0, 33, 33, ball(blend(glass, '#ffffff', 0.5), `${glass} 50%`, deep(glass))) +
      thing +
      line('M-30 -22Q-22 -33 -10 -37', '#ffffffe0', 3.6),
  );

/**
 * The parameter metal hides the imported metal in here. salvo takes the turn of 36 off again, so
 * the two numbers must change together.
 */
const leaning = (metal: string, paint: string) => place(0, 0, bomb(metal, paint), { angle: 36, scale: 0.76 });

/**
 * The fins come first so that the body covers their lower edge. The lean turns the finished bomb
 * with its sign and shine.
 */
const falling = (lean: number) =>
  place(
    0,
    0,
    thing('-14,-28 -14,-28 -28,-46 -28,-46 0,-42 28,-46 28,-46 14,-28', '#e0382a') +
      post('0,44 -16,36 -26,16 -26,-6 -14,-28 14,-28 26,-6 26,16 16,36', '#ffc62e', 4) +
      place(0, 6, radiation, { scale: 0.9 }) +
      line('M-17 -8Q-18 -16 -11 -21', '#ffffffd0', 4),
    { angle: lean },
  );

/**
 * The golden round is last and therefore lies in front of the other two.
 */
const rounds = [
  [-13, '#c4d4e8', '#4a78c8', -24],
  [13, bronze, '#8c4a26', 24],
  [0, '#ffc62e', '#e0402e', 0],
] as const;
/**
 * The -36 undoes the turn inside leaning, so the last number of a round is its real angle. The
 * first round gets -36 - 24 = -60 outside and 36 inside, which leaves -24.
 */
const salvo = rounds
  .map(([x, metal, paint, angle]) => place(x, 2, place(0, 0, leaning(metal, paint), { angle: -36 + angle }), { scale: 0.86 }))
  .join('');

/** A plane that flies over the sea and drops a bomb. It comes from the right. */
const plane = picture(
  260,
  130,
  thing('18,-14 18,-14 64,-50 84,-50 84,-50 62,-8', '#d8402e', 4) +
    thing('92,-10 92,-10 110,-46 124,-46 124,-46 118,4 92,8', '#d8402e', 4) +
    thing('-112,4 -100,-14 -60,-24 0,-26 70,-18 118,-6 118,4 70,16 0,26 -60,26 -100,18', '#e8eef8', 4.4) +
    thing('-70,-22 -62,-38 -42,-46 -20,-42 -10,-26 -10,-26 -40,-24', '#6fd0ff', 3.6) +
    thing('-8,8 -8,8 34,8 78,46 78,46 52,48', '#f0604a', 4) +
    line('M-92 8Q-20 20 88 2', '#d8402e', 6) +
    line('M-54 -37Q-46 -41 -36 -40', '#ffffffd0', 4) +
    place(40, -4, shape(star(9), '#ffc62e')) +
    oval(-117, 2, 7, 40, '#ffffff50') +
    thing('-122,2 -116,-8 -108,-6 -106,4 -110,12 -118,11', '#ffc62e', 3.4),
);

export default {
  /** The button that opens the row of bombs, the bronze, the golden and the silver bomb, and the nuclear one. */
  fishui_79: orb('#3a6ad8', metal, salvo),
  fishui_80: orb('#7a4a2c', ball('#ffe0c0', `${bronze} 50%`, deep(bronze)), leaning(bronze, '#8c4a26') + glint(21, -17, 8)),
  fishui_81: orb('#b81e28', metal, leaning('#ffc62e', '#e0402e') + glint(21, -17, 9)),
  fishui_82: orb('#2f62b8', steel, leaning('#c4d4e8', '#4a78c8') + glint(21, -17, 8)),
  fishui_mine: orb('#3a8a2a', metal, place(0, 0, falling(-24), { scale: 0.66 })),
  fishui_mine2: picture(110, 130, falling(0)),
  fishui_plane: plane,
};
