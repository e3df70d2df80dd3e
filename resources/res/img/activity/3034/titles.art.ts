/*
 * Builds four wide banners, one for each season, from a sky, the scenery and the things in front.
 * title() paints these three in that order on a field of 714 by 128 around the middle, and
 * framed() encloses it. Larger things are kept to the left and right. Land, water and boughs run
 * past the edges at 357, so that no gap shows there. Lists that mix numbers with colours are typed
 * as a union, which is why the autumn leaves go through Number() and String().
 */
import { blend, down, faded, glow, line, lines, oval, place, polygon, shape, smooth } from '#art/draw';
import { framed } from '#art/framed';
import { ink } from '#art/items';
import { beachBall, fir, maple, palm, parasol, sparkles } from '#art/seasons';
import { blossom, crystal, lantern, snowflake, starfish } from '#art/windows/ornaments';

/** The head of the season event's page. There is little in its middle, so that the title can be read. */
const title = (sky: readonly string[], scenery: string, before: string) =>
  framed(714, 128, shape('M-357 -64H357V64H-357Z', down(...sky)) + scenery + before);

/**
 * The fill reaches from the surface at y down to 70, past the banner's lower edge at 64. The
 * strokes of light are spread by remainders of i, so with y = 22 the first ones start at -300,
 * -170 and -40 at heights of 30, 39 and 48, and are 34, 64 and 34 long. Since "a0" is appended to
 * the light colour as its opacity, that colour must be written as # with six digits.
 */
const water = (y: number, colour: string, light: string) =>
  shape(`M-360 ${y}H360V70H-360Z`, down(blend(colour, '#ffffff', 0.25), colour)) +
  [0, 1, 2, 3, 4]
    .map((i) =>
      line(
        `M${-300 + i * 130} ${y + 8 + (i % 3) * 9}h${34 + (i % 2) * 30}M${-250 + i * 120} ${y + 17 + (i % 2) * 8}h22`,
        `${light}a0`,
        2.6,
      ),
    )
    .join('');
/**
 * The halo is 2.6 times as wide as the disc, so a radius of 60 gives one of 156. It fades to the
 * same colour with an opacity of 00, and so ends without a visible edge. As in water(), the colour
 * must have six digits, because the opacity is appended to it. In the banners this goes before the
 * water, which then hides the lower part of the sun or moon.
 */
const glowing = (x: number, y: number, r: number, colour: string) =>
  place(
    x,
    y,
    oval(0, 0, r * 2.6, r * 2.6, glow(`${colour}b0`, `${colour}50 45%`, `${colour}00`)) + oval(0, 0, r, r, down('#ffffff', colour)),
  );

/** A beach in the evening. */
const summer = title(
  ['#7a2ad0', '#e05ab8 45%', '#ffb06a 78%'],
  glowing(0, 14, 60, '#ffd07a') + water(22, '#8a3ac8', '#ffe9b0') + shape(polygon('-360,24 -300,10 -240,20 -180,12 -130,24'), '#9a4ac0'),
  shape(smooth('-370,70 -350,38 -290,32 -230,46 -170,70'), down('#ffe0a0', '#e8a85a')) +
    shape(smooth('370,70 350,34 290,30 230,44 160,70'), down('#ffe0a0', '#e8a85a')) +
    place(-326, 52, palm, { scale: 0.98 }) +
    place(-256, 54, palm, { scale: 0.7, flip: true }) +
    place(286, 52, parasol, { scale: 0.92, angle: 8 }) +
    place(240, 49, beachBall, { scale: 0.84 }) +
    place(330, 46, starfish(15, '#ff8a5a'), { angle: 20 }) +
    place(-218, 51, starfish(11, '#ff8ac8'), { angle: -14 }),
);

/** The moon over an autumn sea. */
const autumn = title(
  ['#2a1468', '#6a2ab8 50%', '#c85ad8'],
  glowing(0, 0, 50, '#ffe6a0') + sparkles('-200,-40 -110,-34 -150,-14 100,-44 130,-30 190,-18', 4) + water(26, '#4a1f98', '#ffd8a0'),
  lines('M-372 -70Q-330 -30 -270 -34Q-236 -36 -214 -18M-330 -42Q-318 -16 -290 -4', [ink, 11], ['#8a4a2a', 5.4]) +
    lines('M372 -60Q330 -28 284 -38Q250 -42 226 -28M322 -36Q318 -12 296 0', [ink, 11], ['#8a4a2a', 5.4]) +
    [
      [-340, -34, 20, '#ff6a2a'],
      [-304, -44, -30, '#ffb02a'],
      [-272, -24, 40, '#f0402e'],
      [-236, -38, -10, '#ff8a2a'],
      [-214, -12, 70, '#ffb02a'],
      [-294, 4, 10, '#ff6a2a'],
      [-334, 8, -40, '#f0402e'],
      [338, -30, -20, '#ff8a2a'],
      [300, -44, 30, '#f0402e'],
      [264, -34, -46, '#ffb02a'],
      [228, -22, 16, '#ff6a2a'],
      [298, 6, -12, '#ffb02a'],
      [336, 12, 44, '#f0402e'],
      [-176, 34, 100, '#ff8a2a'],
      [186, 40, 200, '#ff6a2a'],
    ]
      .map(([x, y, angle, colour]) => place(Number(x), Number(y), maple(String(colour)), { angle: Number(angle), scale: 0.94 }))
      .join(''),
);

/**
 * The base is at 0 in the drawing and stays at 30 in the banner, whatever the size is, because
 * scaling works from that point. Winter paints its water afterwards from 28 downwards, which hides
 * the base and makes the ice seem to float. The second shape reuses the points of the right side,
 * and its half transparent blue turns that side into shade.
 */
const iceberg = (x: number, size: number) =>
  place(
    x,
    30,
    shape('M-60 0L-40 -34L-18 -26L4 -58L26 -30L44 -38L64 0Z', down('#f4fdff', '#8ac8ff')) +
      shape('M4 -58L26 -30L44 -38L64 0L18 0Z', '#4f9af080'),
    { scale: size },
  );
/** Ice under northern lights. */
const winter = title(
  ['#14286c', '#2a5ac8 55%', '#7ac8ff'],
  faded(
    0.6,
    shape(
      smooth('-380,-66 -250,-50 -120,-34 20,-54 160,-30 300,-52 380,-66 380,-30 300,-20 160,2 20,-22 -120,0 -250,-24 -380,-30'),
      down('#8affd8', '#5ad8ff00'),
    ),
  ) +
    sparkles('-210,-44 -150,-20 -70,-48 40,-16 110,-50 190,-14 230,-40', 3.6) +
    iceberg(-150, 0.7) +
    iceberg(120, 0.86) +
    water(28, '#2a6ad8', '#e8fbff'),
  shape(smooth('-370,70 -360,34 -300,26 -240,40 -180,52 -140,70'), down('#ffffff', '#b8dcf8')) +
    shape(smooth('370,70 360,30 300,24 240,40 190,52 140,70'), down('#ffffff', '#b8dcf8')) +
    place(-322, 46, fir, { scale: 0.98 }) +
    place(-268, 50, fir, { scale: 0.72 }) +
    place(316, 48, crystal(15, 74, '#5ab8ff'), { angle: 8 }) +
    place(292, 50, crystal(11, 50, '#8ad8ff'), { angle: -18 }) +
    place(342, 50, crystal(10, 42, '#8ad8ff'), { angle: 26 }) +
    place(234, -16, snowflake(20)) +
    place(-212, -22, snowflake(15)),
);

/**
 * Only the left bough is written down, and the group with scale(-1 1) mirrors it for the right
 * side. The blossoms stay outside that group and have their x multiplied by side instead, so they
 * change places but are not mirrored themselves, and blossom i is turned by i * 50 degrees on both
 * sides. Their positions are chosen to follow this path, so a change of the bough means moving
 * them as well. The path begins at -372, outside the banner, which keeps its cut end out of sight.
 */
const bough = 'M-372 -20Q-330 -44 -282 -34Q-240 -28 -206 -46M-318 -40Q-300 -10 -268 -4';
/** Cherry trees in blossom. */
const spring = title(
  ['#8a1070', '#e04aa0 50%', '#ffb8d8'],
  shape(smooth('-200,60 -120,18 -40,40 40,10 130,38 220,14 300,60'), '#ffffff30') +
    shape(smooth('-260,64 -180,36 -90,52 0,34 100,54 190,36 280,64'), '#ffffff40') +
    glowing(0, -2, 48, '#ffe4c8'),
  [1, -1]
    .map(
      (side) =>
        `<g transform="scale(${side} 1)">${lines(bough, [ink, 12], ['#8a4a3a', 6])}</g>` +
        [
          [-346, -26, 1],
          [-316, -42, 0.84],
          [-286, -30, 1.06],
          [-250, -38, 0.8],
          [-216, -42, 0.9],
          [-296, -8, 0.8],
          [-264, -2, 0.94],
          [-338, 10, 0.7],
        ]
          .map(([x = 0, y = 0, size = 1], i) => place(x * side, y, blossom, { scale: size, angle: i * 50 }))
          .join(''),
    )
    .join('') +
    place(-322, 22, lantern, { scale: 0.82 }) +
    place(322, 22, lantern, { scale: 0.82 }) +
    [
      [-180, 20],
      [-130, -30],
      [-60, 40],
      [60, 44],
      [150, 28],
      [190, -20],
    ]
      .map(([x = 0, y = 0], i) => place(x, y, shape(smooth('0,-6 5,0 0,7 -5,0'), '#ffe4f0'), { angle: i * 64 }))
      .join(''),
);

/** The pictures behind the titles of the four seasons. */
export default { 1: summer, 2: autumn, 3: winter, 4: spring };
