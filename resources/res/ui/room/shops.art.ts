/*
 * Builds the pictures of round buttons for shops, gifts and rewards as strings of SVG markup. The
 * motifs are joined from shapes drawn around the point 0,0, and what comes later in a string
 * covers what came before, so the order of the terms is part of the drawing. The finished motifs
 * go through small helpers that choose the glass and hand the drawing to disc, with a scale that
 * fits the motif to the button.
 */
import { deep } from '#art/cannons/parts';
import { ball, dots, down, glow, inset, line, lines, onBothSides, oval, picture, place, polygon, shape } from '#art/draw';
import { crown } from '#art/festive';
import { disc, drawn, glasses, ink } from '#art/hud';
import { coin, glint, gold, post, star, thing } from '#art/items';
import { ingot, openChest } from '#art/treasure';
import hatching from '../../img/item/hatching.art';
import money from '../../img/item/money.art';
import stones from '../../img/item/stones.art';
import entries from '../menu/entries.art';

/**
 * A scale that is left out reaches disc as undefined, which counts the same as not passing the
 * argument.
 */
const shop = (motif: string, scale?: number) => disc(glasses.shop, motif, scale);
const benefit = (motif: string, scale?: number) => disc(glasses.benefit, motif, scale);
const welfare = (motif: string, scale?: number) => disc(glasses.welfare, motif, scale);
/**
 * An undefined picture becomes an empty string, so inset is given a string either way. The result
 * sits 4 units below the centre.
 */
const known = (picture: string | undefined, name: string) => place(0, 4, inset(picture ?? '', name));

/**
 * The lighter star is smaller and shifted up and to the left, so the dark star stays visible as an
 * edge at the lower right.
 */
const gold1 = coin('#ffbb2c', shape(star(17), '#a8560c') + place(-1, -1.4, shape(star(15), '#fff6b8')), 24);

/** Rays of light behind things that are free or new. */
const rays = (count: number, reach: number, colour: string) =>
  shape(
    Array.from({ length: count }, (_, i) => {
      // The cosine is negated because y grows downwards in SVG. An angle of 0 therefore points
      // straight up, and larger angles go clockwise.
      const at = (turn: number, far: number) => `${(Math.sin(turn) * far).toFixed(1)},${(-Math.cos(turn) * far).toFixed(1)}`;
      const turn = (i / count) * 2 * Math.PI;
      // A ray is a triangle from the centre, 0.26 radians wide. With 12 rays the step is about
      // 0.52, so gaps and rays are about equally wide. For i = 3 and a reach of 46 the points are
      // 0,0 45.6,-6.0 45.6,6.0.
      return polygon(`0,0 ${at(turn - 0.13, reach)} ${at(turn + 0.13, reach)}`);
    }).join(''),
    glow('#ffffff', `${colour} 40%`, `${colour}00`),
  );

/**
 * The band covers 45 degrees between the radii 22 and 41, starting at the top.
 */
const quarter = (turn: number) =>
  place(0, 0, shape('M0 -41A41 41 0 0 1 29 -29L15.6 -15.6A22 22 0 0 0 0 -22Z', down('#ff8a6a', '#e0301e')), { angle: turn });
/**
 * The white ring has radius 31 and width 19, so it runs from 21.5 to 40.5, and the red bands cover
 * that width. They are turned by 22, 112, 202 and 292 degrees, which leaves white gaps as long as
 * the bands.
 */
const lifebuoy =
  lines('M0 -31A31 31 0 1 1 0 31A31 31 0 1 1 0 -31Z', [ink, 26], [down('#ffffff', '#ffffff 50%', '#b8cce4'), 19]) +
  [0, 90, 180, 270].map((turn) => quarter(turn + 22)).join('') +
  line('M-28 -21Q-14 -37 6 -36', '#ffffffc0', 3.6) +
  coin('#ffbb2c', shape(star(11), '#a8560c') + place(-0.8, -1, shape(star(9.6), '#fff6b8')), 16);

const wing =
  thing('16,-8 26,-26 50,-34 50,-34 48,-20 52,-14 46,-4 46,4 36,10 20,12', '#ffffff', 3.2) + line('M24 -2L44 -16M24 6L42 -1', '#8fb0dc', 3);
/**
 * The coin comes last, so that it covers the inner ends of both wings.
 */
const flying = onBothSides(wing) + gold1;

/**
 * Legs and claws come first, so the body hides where they join it. In lines, the wider ink stroke
 * lies under the coloured one: widths 9 and 4.4 leave a border of 2.3 on each side.
 */
const crab =
  onBothSides(
    lines('M22 10L38 16M22 16L34 28M18 20L24 34', [ink, 9], ['#e0402e', 4.4]) +
      thing('22,0 32,-8 30,-22 36,-36 48,-30 44,-24 38,-24 46,-18 42,-6 32,4', '#ff6a4a', 3.2),
  ) +
  thing('0,-14 20,-12 30,4 22,20 0,24 -22,20 -30,4 -20,-12', '#ff6a4a') +
  onBothSides(
    lines('M10 -10V-20', [ink, 7], ['#ff6a4a', 3]) +
      oval(10, -24, 7.4, 8, ink) +
      oval(10, -24, 5.4, 6, '#ffffff') +
      oval(10.6, -23, 2.8, 3.4, ink),
  ) +
  line('M-9 8Q0 16 9 8', ink, 3) +
  line('M-14 -5Q-6 -10 4 -10', '#ffffffa0', 3.6);

/**
 * The pearl lies between the two halves of the shell. It reaches down to y 22, while the lower
 * half begins at y 20 in the middle and is drawn later, so the pearl seems to rest in it.
 */
const pearl =
  thing('-36,6 -38,-14 -24,-34 0,-40 24,-34 38,-14 36,6 36,6 -36,6', '#ff9ac8') +
  line('M-26 2L-22 -28M-10 2L-8 -34M10 2L8 -34M26 2L22 -28', '#c8407a90', 3.2) +
  oval(0, 5, 17, 17, ink) +
  oval(0, 5, 14, 14, ball('#ffffff', '#ffeaf6 45%', '#c8a0e0')) +
  thing('-38,12 -24,18 -8,20 8,20 24,18 38,12 38,12 28,34 0,38 -28,34', '#ff7ab4') +
  glint(20, -18, 8);

const royal = place(0, 10, inset(money.item_1 ?? '', 'royal'), { scale: 0.84 }) + place(0, -28, crown(54)) + glint(-27, 8, 7);

const sprout =
  place(0, 22, ingot, { scale: 1.25 }) +
  lines('M0 12C0 2 -2 -8 0 -18', [ink, 9], ['#4fc83a', 4]) +
  thing('-1,-6 -14,-8 -28,-22 -28,-22 -12,-26 0,-16', '#6fe04a', 3.2) +
  thing('1,-14 6,-32 26,-42 26,-42 28,-24 14,-12', '#8cf25c', 3.2);

const hat =
  place(0, 25, ingot, { scale: 1.5 }) +
  onBothSides(thing('20,-8 36,-18 48,-12 44,0 28,2', '#c8102a', 3.2) + oval(38, -9, 3.4, 3.4, '#ffd23e')) +
  thing('-24,4 -26,-18 -12,-34 0,-38 12,-34 26,-18 24,4 24,4 0,0 -24,4', '#e8202e') +
  thing('-26,-2 -26,-2 0,-8 26,-2 26,-2 26,9 26,9 0,3 -26,9 -26,9', gold, 3) +
  oval(0, -19, 9, 9, ink) +
  oval(0, -19, 6.6, 6.6, ball('#ffffff', '#4fe8a0 45%', '#0a7a4a'));

/**
 * The ink arrow needs a stroke, which is added by replacing the end of its tag. Because replace
 * changes just the first match, the shape must be a single tag. The stroke is 8 wide and centred
 * on the edge, so 4 units show around the green arrow.
 */
const fund =
  place(-14, 24, ingot) +
  place(14, 24, ingot) +
  place(0, 10, ingot) +
  shape(polygon('0,-42 24,-16 11,-16 11,0 -11,0 -11,-16 -24,-16'), ink).replace('/>', ` stroke="${ink}" stroke-width="8"/>`) +
  shape(polygon('0,-42 24,-16 11,-16 11,0 -11,0 -11,-16 -24,-16'), down('#d8ffa0', '#5fd83a 50%', '#1f8a1f')) +
  line('M-1 -34L-15 -19', '#ffffffb0', 3);

const burst = Array.from({ length: 20 }, (_, i) => {
  // Even points lie at 45 and odd ones at 31, which makes a star with ten tips. Point 0 is
  // 0.0,-45.0 at the top, and point 1 is 9.6,-29.5 in the first notch.
  const [turn, far] = [(i / 20) * 2 * Math.PI, i % 2 ? 31 : 45];
  return `${(Math.sin(turn) * far).toFixed(1)},${(-Math.cos(turn) * far).toFixed(1)}`;
}).join(' ');
const crit =
  shape(polygon(burst), ink).replace('/>', ` stroke="${ink}" stroke-width="6"/>`) +
  shape(polygon(burst), ball('#fff6a0', '#ff9a2a 50%', '#e0301a')) +
  gold1;

/**
 * Both ribbons are drawn before the coin, which then covers their upper ends.
 */
const medal =
  thing('-18,-4 -18,-4 -30,38 -30,38 -17,33 -17,33 -10,43 -10,43 2,8', '#4fa8f0') +
  thing('18,-4 18,-4 30,38 30,38 17,33 17,33 10,43 10,43 -2,8', '#e0402e') +
  place(0, -10, coin('#ffbb2c', shape(star(20), '#a8560c') + place(-1, -1.4, shape(star(17), '#fff6b8')), 27));

const cards =
  place(-9, 3, thing('-20,-28 -20,-28 20,-28 20,-28 20,28 20,28 -20,28 -20,28', '#d8b24a'), { angle: -16 }) +
  place(
    8,
    0,
    thing('-21,-30 -21,-30 21,-30 21,-30 21,30 21,30 -21,30 -21,30', '#e4ecf8') +
      shape('M-15 -24H15V24H-15Z', down('#8a9ac8', '#4a5a90')) +
      shape(star(13), ink) +
      shape(star(10.4), '#ffffff'),
    { angle: 10 },
  ) +
  glint(28, -28, 9);

const surprise =
  lines('M-10 -8C-22 -14 2 -18 -8 -26C-16 -32 6 -34 0 -42', [ink, 7.4], ['#c8dcf2', 3]) +
  place(6, -34, shape(star(16), ink) + shape(star(12.6), '#ffe45a')) +
  thing('-32,-4 -32,-4 32,-4 32,-4 28,38 28,38 -28,38 -28,38', '#f04a9a') +
  thing('-8,-4 -8,-4 8,-4 8,-4 8,38 8,38 -8,38 -8,38', '#ffe45a', 2.8) +
  place(-22, -12, thing('-20,-7 -20,-7 20,-7 20,-7 20,7 20,7 -20,7 -20,7', '#ff7ab8'), { angle: -34 }) +
  dots('-20,14 -17,26 19,12 16,28', '#ffffffb0', 5);

/**
 * The first two rows get a tick and the third just a dot, like a list with one task still open.
 * For y = -12 the tick runs from -18,-12 through -14,-8 to -7,-18.
 */
const board =
  thing('-30,-32 -30,-32 30,-32 30,-32 30,40 30,40 -30,40 -30,40', '#b86a34') +
  shape('M-23 -24H23V33H-23Z', '#fff4d8') +
  thing('-14,-40 -14,-40 14,-40 14,-40 14,-26 14,-26 -14,-26 -14,-26', gold, 3.2) +
  ([-12, 6, 24] as const)
    .map(
      (y, i) =>
        line(`M-2 ${y}H16`, '#b8783a', 4) +
        (i < 2 ? line(`M-18 ${y}L-14 ${y + 4}L-7 ${y - 6}`, '#2f9a24', 4.4) : dots([[-13, y]], '#d0a070', 7)),
    )
    .join('');

const trident =
  post('-4,-10 4,-10 4,44 -4,44', gold, 3) +
  thing(
    '-30,-22 -30,-22 -24,-44 -24,-44 -16,-22 -18,-8 -5,-4 -5,-26 -10,-26 0,-50 0,-50 10,-26 5,-26 5,-4 18,-8 16,-22 24,-44 24,-44 30,-22 28,-4 14,6 0,8 -14,6 -28,-4',
    gold,
    3.2,
  ) +
  oval(0, 6, 8, 8, ink) +
  oval(0, 6, 5.6, 5.6, ball('#ffffff', '#4fe8ff 45%', '#1560c4'));
/**
 * The waves follow the tilted trident, so they hide the lower end of its shaft.
 */
const legend =
  place(0, -2, trident, { angle: 24, scale: 0.88 }) +
  thing('-39,22 -30,14 -20,23 -10,16 0,25 10,16 20,24 30,14 39,22 30,36 0,42 -30,36', '#3fb8ff', 3.4) +
  line('M-30 26Q-20 34 -10 27Q0 36 10 27Q20 34 30 26', '#d8fbff', 3);

const empty = place(0, 38, openChest, { scale: 0.36 });

export default {
  shop: shop(known(entries.shop, 's')),
  first_charge: shop(rays(12, 46, '#ffe45a') + place(0, 0, flying, { scale: 0.94 }) + glint(15, -22, 9), 0.72),
  newbie_pack: benefit(lifebuoy, 0.64),
  /** The buttons for the offers in the rooms of the octopus, the dragon girl and the dragon king. */
  offer_crab: shop(crab, 0.64),
  offer_pearl: shop(pearl, 0.66),
  offer_royal: shop(royal, 0.7),
  /** The button of the reward for the time in the room: not ready yet, ready to be claimed, and all rewards claimed. */
  online_wait: benefit(place(0, 0, inset(hatching.item_20000 ?? '', 'w'), { scale: 0.92 })),
  online_claim: benefit(rays(12, 52, '#ffe45a') + empty, 0.72),
  online_done: benefit(place(0, 0, inset(hatching.item_20000 ?? '', 'd'), { scale: 0.92 }) + drawn('M-2 20L12 33L38 4', '#8cf25c', 9)),
  online_glow: picture(130, 130, oval(0, 0, 64, 64, glow('#fff6a0', '#ffd23ea0 50%', '#ffb01a00')) + rays(14, 62, '#fff0a0')),
  /** The button that opens the column of gifts and shops, and the buttons in that column. */
  benefits: benefit(known(entries.bag, 'b')),
  tasks: benefit(known(entries.scroll, 't')),
  newbie_tasks: benefit(board, 0.66),
  newbie_cards: benefit(cards, 0.7),
  legend: benefit(legend, 0.66),
  growth: welfare(sprout),
  wealth: welfare(hat, 0.66),
  wealth_fund: welfare(fund, 0.68),
  coin_crit: welfare(crit, 0.66),
  season: welfare(medal, 0.68),
  coupon: shop(inset(money.item_2 ?? '', 'c'), 0.72),
  surprise: disc(glasses.event, surprise, 0.66),
  /** The button that opens the exchange of time bullets. */
  time_change: shop(
    place(-8, 4, inset(stones.item_10005 ?? '', 'z'), { scale: 0.86 }) + place(20, 16, coin('#ffbb2c', shape(star(9), deep(gold)), 15)),
  ),
};
