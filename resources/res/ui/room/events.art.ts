/*
 * Draws the motifs for the column of events and puts them on round buttons. Each motif is a string
 * of SVG pieces in which later pieces cover earlier ones, and small functions make those that come
 * in several colours or positions. The exported object joins the motifs, sometimes painting one
 * twice or combining two, and chooses the scale for each button.
 */
import { deep } from '#art/cannons/parts';
import { ball, clipped, dots, down, inset, line, lines, onBothSides, oval, place, polygon, shape, smooth } from '#art/draw';
import { look, skin } from '#art/heads';
import { disc, drawn, glasses, ink } from '#art/hud';
import { glint, gold, post, star, thing } from '#art/items';
import entries from '../menu/entries.art';

/**
 * For buttons on the glass for events. The tortoise's gift and the compass call disc themselves,
 * because they use other glasses.
 */
const event = (motif: string, scale?: number) => disc(glasses.event, motif, scale);

/**
 * One closed path serves as outline, fill and clip of the egg, so the pattern can't drift from the
 * edge.
 */
const shellOf = 'M0 -36C18 -36 27 -6 27 10C27 28 16 36 0 36C-16 36 -27 28 -27 10C-27 -6 -18 -36 0 -36Z';
/**
 * The stroke of 8 comes first and the fill covers its inner half, leaving an edge of 4. The zigzag
 * runs from -30 to 30, wider than the shell's 27, and is cut off by the clip. The shine is added
 * after that, outside the clip.
 */
const egg = (colour: string, band: string) =>
  line(shellOf, ink, 8) +
  shape(shellOf, ball('#ffffff', `${colour} 50%`, deep(colour))) +
  clipped(
    shellOf,
    line('M-30 4L-20 -5L-10 4L0 -5L10 4L20 -5L30 4M-30 18H30', band, 5) + dots('-16,26 0,28 16,26 0,-20 -9,-14 9,-14', band, 5),
  ) +
  line('M-15 -12Q-12 -26 -4 -29', '#ffffffd0', 4);
/**
 * The blue egg is painted second, so it lies in front where the two overlap.
 */
const eggs =
  place(-14, 4, egg('#ff8ab8', '#fff0a0'), { angle: -14, scale: 0.9 }) + place(15, 6, egg('#5fc8ff', '#ffffff'), { angle: 14, scale: 0.9 });

/**
 * Only the right horn; the qilin mirrors it together with the cheek.
 */
const horn = thing('10,-26 12,-40 26,-52 26,-52 28,-38 20,-24', gold, 3.2);
/**
 * The mane is five flames, painted first so that the head covers their middle. The tips lean
 * outwards and get lower towards the sides: x 0 ends at 0,-44, x -15 at -23,-38 and x -30 at
 * -38,-32. Each is 20 wide at the foot but only 15 from the next, so no gaps open between them.
 */
const qilin =
  [-30, -15, 0, 15, 30]
    .map((x, i) =>
      thing(
        [
          [x - 10, 0],
          [x - 8, -24],
          [x + (x > 0 ? 8 : x < 0 ? -8 : 0), -44 + Math.abs(i - 2) * 6],
          [x + 8, -24],
          [x + 10, 0],
        ],
        i % 2 ? '#ffb02a' : '#ff6a2a',
        3,
      ),
    )
    .join('') +
  onBothSides(thing('26,-2 42,2 48,18 40,34 26,26', '#ff8a2a', 3) + horn) +
  skin('0,-28 24,-24 32,-4 28,20 14,34 0,38 -14,34 -28,20 -32,-4 -24,-24', '#3fc88a') +
  look(13, -4, 6.6, '#ffb02a') +
  onBothSides(line('M5 -14L22 -18', ink, 5) + line('M6 -14.6L21 -18', gold, 2)) +
  oval(0, 18, 17, 11, ink) +
  oval(0, 18, 14.4, 8.8, ball('#ffffff', '#a8f0c8 50%', '#4fb88a')) +
  onBothSides(oval(6, 15, 2.6, 2.4, ink)) +
  shape('M-9 24L-6 32L-3 25ZM9 24L6 32L3 25Z', '#ffffff');

/**
 * The sticks come first, so the drum's skin hides their lower ends. The upper studs sink from y 2
 * at the sides to 9 near the middle, to follow the curve of the rim.
 */
const drum =
  drawn('M-34 -38L-4 -16M34 -38L4 -16', '#d98a3e', 5) +
  oval(-35, -39, 7, 7, ink) +
  oval(-35, -39, 4.6, 4.6, '#fff0c8') +
  oval(35, -39, 7, 7, ink) +
  oval(35, -39, 4.6, 4.6, '#fff0c8') +
  thing('-34,-8 -38,12 -34,32 0,42 34,32 38,12 34,-8 34,-8 -34,-8', '#e0302a') +
  dots('-33,2 -20,7 -7,9 7,9 20,7 33,2 -32,26 -20,31 -7,33 7,33 20,31 32,26', '#ffd23e', 5) +
  oval(0, -8, 36, 13, ink) +
  oval(0, -8, 32.6, 10, ball('#ffffff', '#ffeac8 50%', '#e0b080')) +
  oval(0, -8, 10, 3.4, '#e0604a');

/**
 * Starts and ends at the tip, 0,34, with the notch at 0,-14.
 */
const heart = 'M0 34C-40 8 -40 -30 -18 -30C-6 -30 0 -20 0 -14C0 -20 6 -30 18 -30C40 -30 40 8 0 34Z';
/**
 * The colour is put into a gradient with a position behind it and also darkened by deep, so pass a
 * plain colour without a position.
 */
const love = (colour: string) =>
  line(heart, ink, 8) + shape(heart, ball('#ffffff', `${colour} 40%`, deep(colour))) + line('M-24 -8Q-24 -20 -15 -22', '#ffffffd0', 5);
/**
 * The knot lies at the origin, so place puts the bow by its knot. The tortoise's gift recolours
 * the loops by searching for #ffe45a in this text; if that colour changes here, the search finds
 * nothing and the gift's bow keeps the new colour.
 */
const bow =
  thing('0,0 0,0 -20,-12 -24,0 -20,12', '#ffe45a', 3) +
  thing('0,0 0,0 20,-12 24,0 20,12', '#ffe45a', 3) +
  oval(0, 0, 6, 6, ink) +
  oval(0, 0, 3.6, 3.6, '#ffb02a');
/**
 * Runs from the feathers at the lower left to the tip at 46,-34. The button for the love test
 * needs it whole, once behind the heart and once in front.
 */
const arrow =
  drawn('M-42 30L40 -28', '#ffe8c0', 5) +
  shape(polygon('46,-34 24,-32 38,-14'), ink) +
  shape(polygon('42,-30 30,-29 37,-19'), '#c8dcf2') +
  drawn('M-36 18L-44 34L-26 32', '#ffffff', 4);

/**
 * The string is painted before the balloon and turns with it, since the lean applies to the whole
 * group.
 */
const balloon = (x: number, colour: string, lean: number) =>
  place(
    x,
    -8,
    lines('M0 26Q-4 36 2 46', [ink, 5], ['#ffffff', 2]) +
      thing('0,-34 16,-28 20,-10 12,10 0,22 -12,10 -20,-10 -16,-28', colour) +
      oval(-7, -18, 4, 7, '#ffffffc0'),
    { angle: lean },
  );
/**
 * The pink balloon is last, so it stands in front of the other two.
 */
const carnival = balloon(-18, '#4fb8ff', -16) + balloon(18, '#ffd23e', 16) + balloon(0, '#ff5a8a', 0);

/**
 * The hull hides the foot of the mast, and the wave is last, so that the ship sits in the water.
 */
const ship =
  post('-3,-44 3,-44 3,20 -3,20', '#8a4a22', 2.8) +
  thing('2,-40 2,-40 30,-34 34,-14 28,6 28,6 2,8 10,-16', '#fff8e8', 3.2) +
  thing('-4,-32 -4,-32 -24,-24 -30,-8 -28,6 -28,6 -4,8 -10,-12', '#ffe0c0', 3.2) +
  line('M14 -30Q20 -16 14 0', '#ff6a5a', 5) +
  thing('-40,12 -40,12 42,12 42,12 32,32 32,32 -28,32 -28,32', '#c8702f') +
  line('M-32 20H36', gold, 3.6) +
  thing('3,-50 3,-50 18,-45 18,-45 3,-40 3,-40', '#f0303c', 2.6) +
  drawn('M-42 38Q-32 30 -22 38Q-12 46 -2 38Q8 30 18 38Q28 46 40 38', '#8af0ff', 5);

/**
 * A moon behind a mooncake. All the dark lobes of the cake are painted before the coloured ones,
 * or the ink of one lobe would cover the colour of its neighbour.
 */
const moon =
  oval(8, -10, 30, 30, ink) +
  oval(8, -10, 26.6, 26.6, ball('#ffffff', '#ffeaa0 55%', '#e8b048')) +
  dots('18,-20 0,-2 14,2', '#e8c06a', 8) +
  Array.from({ length: 10 }, (_, i) => {
    // A tenth of a full turn per lobe, in radians.
    const turn = (i / 10) * 2 * Math.PI;
    // The circle is flattened to 25 by 11 around -8,20: lobe 0 lies at 17,20 and lobe 5 at -33,20.
    // As a fixed pair, the values can be taken apart as x and y below.
    return [Math.cos(turn) * 25 - 8, Math.sin(turn) * 11 + 20] as const;
  })
    .map(([x, y]) => oval(x, y, 9.4, 10.4, ink))
    .join('') +
  oval(-8, 22, 27, 15, ink) +
  Array.from({ length: 10 }, (_, i) => {
    // Must match the turn of the dark lobes, or the colour slips off its ink.
    const turn = (i / 10) * 2 * Math.PI;
    // Same centre as the dark lobe, but 6.4 by 7.4 instead of 9.4 by 10.4, which leaves an edge of
    // 3.
    return oval(Math.cos(turn) * 25 - 8, Math.sin(turn) * 11 + 20, 6.4, 7.4, down('#f0b060', '#a85a1c'));
  }).join('') +
  oval(-8, 17, 25, 12, ball('#ffe0a0', '#e09a48 55%', '#b8682a')) +
  place(-8, 17, drawn('M-12 0H12M0 -5V5M-8 -4Q0 -9 8 -4M-8 4Q0 9 8 4', '#ffe8b0', 1.8, 2.4, '#a85a1c'));

/**
 * The two rings run from y -38 to -22, across the page's top edge at -28, and are painted after
 * the red band so that they seem to hold it.
 */
const calendar =
  thing('-35,-28 -35,-28 35,-28 35,-28 35,38 35,38 -35,38 -35,38', '#ffffff') +
  thing('-35,-28 -35,-28 35,-28 35,-28 35,-10 35,-10 -35,-10 -35,-10', '#f0402e') +
  [-17, 17].map((x) => lines(`M${x} -38V-22`, [ink, 10], ['#e4ecf8', 4.6])).join('') +
  place(0, 13, shape(star(22), ink) + shape(star(18), down('#fff6a0', '#ffb02a')));

/**
 * Closed with Z, so the gift can add further strokes behind it, each beginning with its own M.
 */
const plates = 'M-14 -2L14 -2L22 14L0 26L-22 14Z';
/**
 * The extra strokes run outwards from four corners of the middle plate. The ribbon covers shell
 * and base, and the bow covers the ribbon's upper end.
 */
const tortoiseGift =
  thing('-36,22 -34,-4 -18,-22 0,-27 18,-22 34,-4 36,22 36,22 -36,22', '#3a9a5a') +
  line(`${plates}M-14 -2L-20 -20M14 -2L20 -20M22 14L36 12M-22 14L-36 12`, '#c8ffb0', 3.2) +
  thing('-41,18 -41,18 41,18 41,18 38,34 38,34 -38,34 -38,34', '#e8b84a') +
  thing('-8,-28 -8,-28 8,-28 8,-28 8,34 8,34 -8,34 -8,34', '#f0402e', 3) +
  place(0, -30, bow.replaceAll('#ffe45a', '#f0402e'), { scale: 1.1 });

/**
 * Only the needle is turned by 38 degrees. The four marks stay upright, at 30 from the centre, on
 * the golden ring between 26 and 34.6.
 */
const needle =
  oval(0, 0, 38, 38, ink) +
  oval(0, 0, 34.6, 34.6, down('#fffbd0', '#ffd23e 45%', '#d9820f')) +
  oval(0, 0, 26, 26, ink) +
  oval(0, 0, 23.4, 23.4, ball('#ffffff', '#e4f2ff 55%', '#8fb4dc')) +
  place(
    0,
    0,
    shape(polygon('0,-22 7,0 0,22 -7,0'), ink) +
      shape(polygon('0,-18 4.4,0 -4.4,0'), '#f0402e') +
      shape(polygon('0,18 4.4,0 -4.4,0'), '#4a78c8'),
    { angle: 38 },
  ) +
  dots('0,-30 30,0 0,30 -30,0', ink, 5);

/**
 * The cord and the tassels go behind the body, and the golden caps come last to hide where they
 * meet it.
 */
const lantern = (x: number, scale: number) =>
  place(
    x,
    0,
    lines('M0 -40V-26M0 24V40M-6 24V34M6 24V34', [ink, 6], ['#ffd23e', 2.6]) +
      thing('0,-24 20,-20 28,0 20,20 0,24 -20,20 -28,0 -20,-20', '#f0302a') +
      line('M0 -22V22M-12 -20Q-20 0 -12 20M12 -20Q20 0 12 20', '#ffb04a', 2.8) +
      thing('-13,-28 -13,-28 13,-28 13,-28 13,-20 13,-20 -13,-20 -13,-20', gold, 2.8) +
      thing('-13,20 -13,20 13,20 13,20 13,27 13,27 -13,27 -13,27', gold, 2.8),
    { scale },
  );

/**
 * For the love test the arrow is painted, then the heart, then the arrow again, clipped to its
 * lower left part. Only the feathered end thus lies over the heart, and the arrow seems to go
 * through it.
 */
export default {
  /** The button that opens the column of events, and the buttons in that column. */
  events: event(place(0, 4, inset(entries.gift ?? '', 'g'))),
  activity: event(calendar, 0.66),
  eggs: event(eggs, 0.7),
  qilin: event(qilin, 0.62),
  taming: event(drum, 0.64),
  festival: event(lantern(0, 1), 0.72),
  love_gift: event(love('#ff4a7a') + place(0, -2, bow), 0.74),
  love_test: event(arrow + love('#ff4a7a') + clipped(smooth('-50,50 -50,30 -18,8 -6,30 -20,50'), arrow), 0.68),
  love_party: event(carnival, 0.72),
  voyage: event(ship, 0.68),
  moon: event(moon, 0.68),
  tortoise_gift: disc(glasses.call, tortoiseGift, 0.66),
  next_room: disc(glasses.menu, needle + glint(24, -26, 10), 0.72),
};
