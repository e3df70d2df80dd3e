/*
 * Builds the round buttons that call bonus fish and bosses, as pieces of SVG text joined with plus
 * signs. What is joined later is painted over what came before, so the order inside each motif
 * decides what hides what. Small helpers make the motifs, call and item put them on the glass for
 * calls, and a table by boss kind is turned into further entries of the exported object. The
 * motifs are built once, while the module loads, so each one has to stand below the pieces it
 * uses.
 */
import { deep } from '#art/cannons/parts';
import { ball, inset, line, lines, onBothSides, oval, place, polygon, shape, smooth } from '#art/draw';
import { crown } from '#art/festive';
import { cheeks, look, skin, smile } from '#art/heads';
import { disc, glasses, ink } from '#art/hud';
import { gold, post, thing } from '#art/items';
import lamps from '../../img/item/lamps.art';

/**
 * Without a scale, undefined is passed on, so the size is then left to disc.
 */
const call = (motif: string, scale?: number) => disc(glasses.call, motif, scale);
/**
 * The lookup in an imported set of pictures may give undefined, so an empty string takes its place
 * and inset still gets a string.
 */
const item = (picture: string | undefined, name: string) => call(inset(picture ?? '', name), 0.72);

/** A skull. The thing above it shows which boss it belongs to. */
const skull = (eyes: string) =>
  thing('-22,16 -32,2 -32,-18 -18,-32 0,-36 18,-32 32,-18 32,2 22,16 22,16 18,34 18,34 -18,34 -18,34', '#f6ecd4') +
  onBothSides(oval(14, -4, 9.4, 10.4, ink) + oval(14, -4, 5.4, 6, eyes) + oval(12.4, -6, 2, 2, '#ffffff')) +
  shape('M0 6L-5 16H5Z', ink) +
  line('M-10 24V34M0 24V35M10 24V34', ink, 3.6) +
  line('M-16 22H16', ink, 3);

/**
 * The three stripes on the forehead. The outer two are already written for both sides, at x 9 and
 * -9, so this path is drawn once and stays out of onBothSides, unlike the stripes on the cheeks.
 */
const stripes = 'M0 -36V-24M-9 -35L-7 -25M9 -35L7 -25';
/**
 * The ears come first, so that the head covers their lower ends. The teeth come last, because they
 * have to lie over the lines of the mouth.
 */
const tiger =
  onBothSides(skin('18,-26 26,-40 38,-32 34,-14', '#f4f8ff') + shape(smooth('24,-26 28,-34 34,-30 32,-20'), '#ff9ab0')) +
  skin('0,-36 22,-30 36,-8 40,8 28,24 12,36 0,38 -12,36 -28,24 -40,8 -36,-8 -22,-30', '#f4f8ff') +
  line(stripes, '#2a3450', 4.6) +
  onBothSides(line('M37 0L24 2M37 12L25 10M30 22L21 17', '#2a3450', 4.4)) +
  look(14, -4, 6.4, '#2fb8ff') +
  onBothSides(line('M5 -11L22 -18', '#2a3450', 5)) +
  oval(0, 18, 15, 11, '#ffffff') +
  shape('M-7 9H7L0 17Z', '#e0506a') +
  line('M0 17V22M0 22Q-6 27 -11 22M0 22Q6 27 11 22', ink, 2.8) +
  shape('M-8 24L-5 32L-2.6 25ZM8 24L5 32L2.6 25Z', '#ffffff');

/**
 * Stroked twice along the same path: 23 wide in ink, then 15.6 in green, which leaves an edge of
 * 3.7 on each side. The shell hides its lower end and the head its upper one.
 */
const neck = 'M18 20C30 20 32 8 28 -4';
/**
 * Ends at -26,-10, which is also the centre of the ovals for the snake's head. Move both together,
 * or the head comes off the body.
 */
const snake = 'M-40 20C-54 2 -46 -26 -30 -26C-16 -26 -16 -12 -26 -10';
/**
 * Painted from back to front: legs, neck, shell, golden rim, head and then the snake. The head is
 * seen from the side, so it has a single eye and nothing here is mirrored.
 */
const tortoise =
  thing('-30,18 -30,18 -32,38 -16,38 -12,20', '#4fb86a') +
  thing('6,20 6,20 8,38 24,38 24,18', '#4fb86a') +
  lines(neck, [ink, 23], ['#4fb86a', 15.6]) +
  thing('-42,20 -36,-4 -20,-20 -4,-24 12,-18 24,0 28,20 28,20 -42,20', '#2f4f94') +
  line('M-14 -8L4 -8L10 5L-5 14L-20 5ZM-14 -8L-20 -18M4 -8L10 -17M10 5L24 6M-20 5L-38 8', '#9fdcff', 3.2) +
  thing('-46,18 -46,18 30,18 30,18 27,26 27,26 -43,26 -43,26', gold, 3) +
  skin('14,-14 18,-30 32,-34 46,-26 48,-12 38,-4 22,-4', '#6fd088') +
  oval(33, -20, 6.4, 7, ink) +
  oval(33, -20, 4.6, 5.2, '#ffe45a') +
  oval(34.6, -19.6, 2.4, 3.4, ink) +
  line('M24 -30L38 -27', ink, 3.6) +
  line('M36 -9Q42 -9 46 -13', ink, 2.6) +
  lines(snake, [ink, 12], ['#ff7a4a', 6.6]) +
  oval(-26, -10, 7.4, 6, ink) +
  oval(-26, -10, 5, 3.8, '#ffd23e') +
  oval(-24, -11, 1.4, 1.6, ink);

/** A glowing gate in the water, through which a boss comes. */
const portal =
  oval(0, 0, 42, 42, ink) +
  oval(0, 0, 38.6, 38.6, ball('#ffffff', '#c07aff 40%', '#4a1a9c')) +
  oval(0, 0, 30, 30, '#1a0a3c') +
  [0, 120, 240].map((angle) => place(0, 0, line('M0 0C4 -14 -10 -20 -20 -18', '#c07aff', 6), { angle })).join('') +
  place(0, 0, skull('#ff5a3a'), { scale: 0.62 });

/**
 * Drawn upright around its own origin and only then turned, shrunk and moved as a whole, so its
 * parts can be changed in straight coordinates. The white string is last, to run over both the
 * neck and the sound hole.
 */
const guitar = place(
  20,
  16,
  post('-3,-40 3,-40 3,0 -3,0', '#8a4a22', 2.8) +
    thing('-9,-50 -9,-50 9,-50 9,-50 6,-38 6,-38 -6,-38 -6,-38', gold, 2.8) +
    thing('-9,-10 0,-12 9,-10 14,-2 10,6 17,17 11,29 0,33 -11,29 -17,17 -10,6 -14,-2', '#f0303c', 3) +
    oval(0, 12, 5.4, 5.4, ink) +
    line('M0 -34V16', '#ffffff', 2),
  { angle: 42, scale: 0.78 },
);
/**
 * The crown is placed apart from the skull, so the skull's scale doesn't shrink it. The top of the
 * skull, -36, lands at -36 * 0.82 + 4 = -25.5, which is why the crown sits at -28. The guitar is
 * last and lies in front.
 */
const rocker = place(-6, 4, skull('#4fe0ff'), { scale: 0.82 }) + place(-6, -28, crown(46)) + guitar;

/**
 * The radius is that of the stone without its edge: 6 on the helmet takes up 8.4. The colour must
 * be a plain one, since a position is added to it for the gradient.
 */
const jewel = (x: number, y: number, r: number, colour: string) =>
  oval(x, y, r + 2.4, r + 2.4, ink) + oval(x, y, r, r, ball('#ffffff', `${colour} 45%`, deep(colour)));
/**
 * The hair is in two parts, one painted before the face and one after it, so that it falls behind
 * the head and also over the forehead. The crown covers the top of the front part.
 */
const queen =
  thing('-24,-16 -38,-2 -38,18 -34,34 -20,42 0,44 20,42 34,34 38,18 38,-2 24,-16 0,-24', '#e03a6a') +
  skin('0,-24 20,-20 27,0 20,20 0,30 -20,20 -27,0 -20,-20', '#ffdcc0') +
  thing('-28,4 -28,-14 -16,-28 0,-32 16,-28 28,-14 28,4 28,4 18,-12 0,-8 -18,-12 -28,4', '#f0507a', 3) +
  look(11, 3, 6, '#2a7ac0') +
  smile(17, 6, 2.6) +
  cheeks(19, 13) +
  place(0, -34, crown(60));

/**
 * The lightning stays outside the turned group, so the hammer's angle doesn't affect it. The
 * replace adds a stroke to the dark bolt by changing the end of its tag, which widens it by 3 on
 * each side. It changes only the first match, and does nothing, without an error, if shape ends
 * its tag in another way.
 */
const hammer =
  place(
    0,
    2,
    post('-5,-8 5,-8 5,42 -5,42', '#8a4a22') +
      thing('-32,-32 -32,-32 32,-32 32,-32 32,-4 32,-4 -32,-4 -32,-4', '#a8bcd8') +
      thing('-12,-35 -12,-35 12,-35 12,-35 12,-1 12,-1 -12,-1 -12,-1', gold, 3) +
      line('M-5 20H5M-5 30H5', gold, 4),
    { angle: 28, scale: 0.92 },
  ) +
  shape(polygon('-30,-6 -16,-6 -20,8 -8,8 -30,42 -26,18 -38,18'), ink).replace('/>', ` stroke="${ink}" stroke-width="6"/>`) +
  shape(polygon('-29,-4 -18,-4 -22,10 -12,10 -27,33 -23,16 -35,16'), '#ffe45a');

/**
 * The nostrils take the same y as the snout, so the whole snout moves with one number.
 */
const snout = (y: number) =>
  oval(0, y, 16, 11.4, ink) + oval(0, y, 13.4, 9, ball('#ffe0dc', '#ff9aa0 60%', '#e0607a')) + onBothSides(oval(5.4, y, 2.6, 4, '#7a1f3a'));
/**
 * Used alone for kind 59 and under the helmet for kinds 16 and 56, so a change here shows on three
 * buttons.
 */
const pig =
  onBothSides(skin('12,-26 32,-40 42,-28 34,-12', '#ffa8a8') + line('M26 -28L32 -22', '#d0506a', 3.6)) +
  skin('0,-30 24,-26 37,-6 36,16 20,34 0,38 -20,34 -36,16 -37,-6 -24,-26', '#ffb4b0') +
  look(15, -6, 6, '#5a3018') +
  snout(13) +
  smile(27, 8, 2.6) +
  cheeks(27, 12);
/**
 * Drawn in the pig's coordinates, to fit over its forehead, and joined to it before both are
 * scaled. At 0.92 and 4 down, the tip of the plume at -62 comes to about -53.
 */
const helmet =
  thing('-34,-6 -34,-22 -18,-38 0,-44 18,-38 34,-22 34,-6 34,-6 18,-14 0,-17 -18,-14 -34,-6', gold) +
  line('M-26 -14Q0 -28 26 -14', '#a8600f', 3) +
  jewel(0, -30, 6, '#ff4a4a') +
  thing('-5,-42 -8,-54 0,-62 8,-54 5,-42', '#f0303c', 3);
/**
 * The horns and ears go behind the head. The ring in the nose is half an ellipse from -7,24 to
 * 7,24. Its last flag, 0, makes it hang down to y 32 instead of rising over the nostrils.
 */
const bull =
  onBothSides(thing('16,-18 32,-20 38,-34 30,-48 30,-48 50,-40 50,-16 34,-4', '#f4e2b8') + skin('26,-8 44,-10 46,0 32,8', '#8a4a30')) +
  skin('0,-30 22,-26 30,-8 26,12 22,28 0,36 -22,28 -26,12 -30,-8 -22,-26', '#a85a3a') +
  thing('-10,-30 -4,-40 4,-40 10,-30 6,-18 0,-12 -6,-18', '#3a1a18', 2.8) +
  look(12, -4, 5.6, '#ff4a2a') +
  onBothSides(line('M4 -11L20 -16', ink, 4.6)) +
  oval(0, 20, 20, 13, ink) +
  oval(0, 20, 17.4, 10.6, ball('#ffe4c8', '#e8b48a 60%', '#b8744a')) +
  onBothSides(oval(7, 18, 2.6, 3.4, ink)) +
  lines('M-7 24A7 8 0 0 0 7 24', [ink, 6.4], ['#ffd23e', 3]);
/**
 * The headband is a curve whose middle lies at y -25, halfway between its ends at -16 and its
 * control point at -34. The ornament starts at exactly 0,-25, so it has to move when the band's
 * curve changes.
 */
const monkey =
  onBothSides(skin('26,-10 40,-16 46,-2 40,12 28,10', '#ffc890')) +
  skin('0,-36 24,-32 36,-10 34,14 20,32 0,37 -20,32 -34,14 -36,-10 -24,-32', '#c8742a') +
  skin('0,-10 8,-18 22,-16 27,-2 22,12 20,24 0,31 -20,24 -22,12 -27,-2 -22,-16 -8,-18', '#ffd8a8', 2.4) +
  look(11, -3, 5.6, '#d9780c') +
  onBothSides(line('M4 -12L19 -16', ink, 3.6)) +
  onBothSides(oval(2.8, 9, 1.4, 1.8, ink)) +
  smile(15, 10, 4, true) +
  lines('M-34 -16Q0 -34 34 -16', [ink, 10], ['#ffd23e', 5.6]) +
  lines('M0 -25C-10 -28 -8 -38 0 -36C8 -38 10 -28 0 -25', [ink, 7], ['#ffd23e', 3.2]);

/**
 * Five petals, 72 degrees apart, each drawn above the origin and turned around it. Their centre is
 * left for whoever uses them to cover. The join keeps commas out of the SVG text.
 */
const petals = [0, 72, 144, 216, 288]
  .map((angle) => place(0, 0, oval(0, -6.6, 5, 6, ink) + oval(0, -6.6, 3.6, 4.6, '#ff6aa0'), { angle }))
  .join('');
/**
 * The dark hair is painted before the skull and the fringe after it, so the skull seems to sit
 * inside the hair. Kinds 36 and 61 share this picture.
 */
const bones =
  thing('-30,30 -40,4 -36,-24 -20,-40 0,-44 20,-40 36,-24 40,4 30,30 30,30 20,10 -20,10 -30,30', '#3a2a5a') +
  place(0, 4, skull('#ff7ad0'), { scale: 0.86 }) +
  shape(smooth('-28,-4 -22,-26 0,-36 22,-26 28,-4 14,-20 0,-24 -14,-20'), '#3a2a5a') +
  place(22, -24, petals + oval(0, 0, 3.6, 3.6, '#ffe45a'), { scale: 1.1 });

/** The faces of the bosses that a horn calls in the temple, by their kinds. */
const faces: Record<number, [string, string]> = {
  16: ['#2a6ac0', place(0, 4, pig + helmet, { scale: 0.92 })],
  36: ['#5a2a9c', bones],
  56: ['#2a6ac0', place(0, 4, pig + helmet, { scale: 0.92 })],
  58: ['#b3261e', bull],
  59: ['#2a8a5a', pig],
  60: ['#c07a10', monkey],
  61: ['#5a2a9c', bones],
};

/**
 * The names of the last group come from the keys of the table: kind 58 becomes boss_58, with its
 * own water colour instead of the glass for calls. A new row in the table is enough to add a
 * button.
 */
export default {
  /** The buttons of items that call a bonus fish, a boss or a boss of the temple. */
  call_lamp: item(lamps.item_10022, 'lamp'),
  call_horn: item(lamps.item_10512, 'horn'),
  call_axe: item(lamps.item_10522, 'axe'),
  /** The button that opens the row for calling bosses, and the buttons for the Rock Star, the queen and the thunder dragon. */
  call_boss: call(portal, 0.74),
  call_rocker: call(rocker),
  call_queen: call(queen, 0.64),
  call_dragon: call(hammer),
  /** The buttons of the world bosses, and then those of the bosses in the temple. */
  boss_tiger: call(tiger, 0.66),
  boss_tortoise: call(tortoise, 0.62),
  ...Object.fromEntries(Object.entries(faces).map(([kind, [water, face]]) => [`boss_${kind}`, disc(water, face, 0.66)])),
};
