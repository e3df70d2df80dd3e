/*
 * Draws buildings and street furniture as strings of SVG, built from the measurements and colours
 * they are given, with no shared state. Up is negative y, so a wall of height 100 runs from 0 to
 * -100. Strings are joined from back to front, and much relies on this: a wide outline comes first
 * and the paint then covers its inner half, while roofs come last to hide the joint with the wall.
 * `tower`, `house` and `lighthouse` combine the smaller pieces `pane`, `onion` and `scallop`.
 */
import { across, ball, blend, clipped, dots, down, edge, glow, line, lines, oval, type Point, pair, palette, shape } from './draw';

/** The colours of buildings under the sea. */
export interface Stone {
  wall: string;
  /**
   * Also paints the door of a house and the stripes of a lighthouse.
   */
  roof: string;
  gold: string;
  /** The colour of the light behind the windows. */
  lamp: string;
  /**
   * Must be written as `#rrggbb`, like `lamp`, because two digits for the opacity are appended to
   * it, as in `${ink}b0`.
   */
  ink: string;
  /** The thickness of the outlines. Distant buildings have thin ones. */
  line: number;
}

// Buildings stand on the point (0,0).

const light = (colour: string, part: number) => blend(colour, '#ffffff', part);

/** Paint for an upright cylinder: its left side is in the light, and the town's lamps warm the dark edge. */
const round = (colour: string, ink: string) =>
  across(
    blend(colour, ink, 0.1),
    `${light(colour, 0.55)} 18%`,
    `${colour} 48%`,
    `${blend(colour, ink, 0.5)} 86%`,
    blend(blend(colour, ink, 0.3), palette.rim, 0.55),
  );

/** One part of a building, with its outline, its paint, and light on its upper edge. */
const part = (d: string, paint: string, { ink, line: width }: Stone, drawing = '') =>
  line(d, ink, width * 2) + shape(d, paint) + clipped(d, drawing) + edge(d, 'above', width * 0.9, '#ffffff80');

/**
 * Takes the four edges, not a width and a height; `top` is the smaller y.
 */
const box = (left: number, top: number, right: number, bottom: number) => `M${left} ${top}H${right}V${bottom}H${left}Z`;

/** The shadow of a thing that sticks out above a wall. The wall cuts it off. */
const eaves = (reach: number, top: number, deep: number, { ink }: Stone) =>
  shape(box(-reach, top, reach, top + deep), down(`${ink}b0`, `${ink}50 45%`, `${ink}00`));

/**
 * A pointed arch that stands on `y`, with `x` in its middle. `arch(0, 0, 20, 40)` has its tip at
 * -40 and straight sides up to -29, where the curves begin. The height must be more than 0.55 of
 * the width, or the curves would begin below the foot.
 */
const arch = (x: number, y: number, width: number, height: number) => {
  const [r, top, spring] = [width / 2, y - height, y - height + width * 0.55];
  return `M${pair([x - r, y])}V${spring}Q${pair([x - r, top + r * 0.2])} ${pair([x, top])}Q${pair([x + r, top + r * 0.2])} ${pair([x + r, spring])}V${y}Z`;
};

/** A lit window in a golden frame, with light on the wall around it. */
export function pane(x: number, y: number, width: number, height: number, { lamp, ink, gold, line: thick }: Stone) {
  // One path serves as frame and glass. The glass covers the inner half of both strokes, so with a
  // thickness of 2 the gold shows 1.3 outside the glass and the ink another 1.3 around it.
  const d = arch(x, y, width, height);
  return (
    oval(x, y - height / 2, width * 1.5, height * 1.1, glow(`${lamp}a0`, `${lamp}30 50%`, `${lamp}00`)) +
    lines(d, [ink, thick * 2.6], [gold, thick * 1.3]) +
    shape(d, down(blend(lamp, '#ff7a1c', 0.45), lamp, '#fffbe0')) +
    line(
      `M${x} ${y}V${y - height}M${x - width / 2} ${y - height * 0.42}H${x + width / 2}`,
      `${blend(ink, '#b8500c', 0.5)}d0`,
      thick * 0.6,
    ) +
    line(`M${x - width / 2 - thick} ${y + thick}H${x + width / 2 + thick}`, ink, thick * 1.6) +
    line(`M${x - width / 2 - thick} ${y + thick * 0.7}H${x + width / 2 + thick}`, light(gold, 0.4), thick * 0.7)
  );
}

/** A golden ball on a spike. */
function finial(x: number, y: number, size: number, { gold, ink, line: thick }: Stone) {
  // The ball rests on `y` and hides the lower 2 of the spike's 3.6 sizes.
  const spike = `M${x} ${y}V${y - size * 3.6}`;
  return (
    lines(spike, [ink, size * 0.7 + thick], [gold, size * 0.6]) +
    oval(x, y - size, size + thick * 0.8, size + thick * 0.8, ink) +
    oval(x, y - size, size, size, ball('#fffbd0', `${gold} 45%`, blend(gold, ink, 0.5)))
  );
}

/** An onion-shaped roof with ribs like a shell, on a golden ring. Its lower edge is at the height `y`. */
export function onion(x: number, y: number, width: number, height: number, stone: Stone) {
  const { roof, ink, gold, line: thick } = stone;
  const r = width / 2;
  // A curve from the lower edge to the tip. `part` scales its distance from the middle: 1 is the
  // left edge, 0 an upright line and -1 the right edge. All the curves meet at the tip, so
  // outline, ribs and highlights follow the same bulge.
  const side = (part: number) =>
    `M${pair([x - r * part, y])}C${pair([x - r * 1.62 * part, y - height * 0.45])} ${pair([x - r * 0.2 * part, y - height * 0.62])} ${pair([x, y - height])}`;
  // The right side is written out with its control points in reverse, because `side` runs upwards
  // and starts a new path with its own M.
  const d = `${side(1)}C${pair([x + r * 0.2, y - height * 0.62])} ${pair([x + r * 1.62, y - height * 0.45])} ${pair([x + r, y])}Z`;
  // `map` also passes an index, which `side` ignores. A second parameter there would receive it.
  const ribs = [0.66, 0.26, -0.2, -0.62].map(side).join('');
  // The ring hangs below `y` by a tenth of the width, so whoever places the roof must raise it by
  // about that much, as `tower` does.
  const ring = box(x - r * 1.12, y - thick, x + r * 1.12, y + width * 0.1 + thick);
  // The finial comes first and starts 3 below the tip, so the roof hides its foot. Its size stops
  // growing at 9, from a width of 112.5.
  return (
    finial(x, y - height + 3, Math.min(9, width * 0.08), stone) +
    line(d, ink, thick * 2) +
    shape(d, ball(light(roof, 0.55), `${roof} 42%`, blend(roof, ink, 0.62))) +
    clipped(
      d,
      line(ribs, `${blend(roof, ink, 0.65)}b0`, thick * 0.8) +
        line(side(-1), `${palette.rim}b0`, thick * 1.6) +
        line(side(0.82), '#ffffffa0', width * 0.07) +
        oval(x - r * 0.56, y - height * 0.34, width * 0.07, height * 0.1, '#ffffffc0'),
    ) +
    part(ring, round(gold, ink), stone)
  );
}

/** A round tower with lit windows, one above the other. */
export function tower(width: number, height: number, windows: number, stone: Stone, roof = 1.15) {
  const { wall, ink, line: thick } = stone;
  const r = width / 2;
  // The feet of the windows, from top to bottom. A width of 100, a height of 400 and 3 windows
  // give -305, -205 and -105. The height must be greater than the width for the rows to go
  // downwards; with 0 windows the list is empty.
  const rows = Array.from({ length: windows }, (_, i) => -height + width * 0.95 + ((height - width) / windows) * i);
  const d = `M${-r * 1.08} 0L${-r * 0.86} ${-height}H${r * 0.86}L${r * 1.08} 0Z`;
  // Two short joints below each window, on the left for even rows and on the right for odd ones.
  const stones = rows.map(
    (y, i) =>
      `M${i % 2 ? r * 0.34 : -r * 0.72} ${y + width * 0.3}h${r * 0.34}M${i % 2 ? r * 0.5 : -r * 0.56} ${y + width * 0.42}h${r * 0.2}`,
  );
  return (
    part(
      d,
      round(wall, ink),
      stone,
      line(stones.join(''), `${blend(wall, ink, 0.45)}a0`, thick * 0.9) + eaves(r, -height, width * 0.55, stone),
    ) +
    rows.map((y) => pane(0, y, width * 0.27, width * 0.46, stone)).join('') +
    onion(0, -height - width * 0.1, width * 0.98, width * roof, stone)
  );
}

/** An open scallop shell that stands on its hinge. */
export function scallop(x: number, y: number, width: number, height: number, lobes: number, stone: Stone) {
  const { roof, ink, line: thick } = stone;
  const open = 1.32;
  // A point on the rim, where `i` runs from 0 at the left end to `lobes` at the right and may be a
  // fraction; `far` scales the distance from the hinge. Dividing by the sine of `open` puts the
  // ends exactly half the width from `x`. With a width of 130 and a height of 100 the left end is
  // 65 to the left and about 31 up, and the middle is 100 up.
  const at = (i: number, far = 1): Point => {
    const angle = (i / lobes - 0.5) * 2 * open;
    return [x + (Math.sin(angle) * far * width) / 2 / Math.sin(open), y - (Math.cos(angle) * 0.92 + 0.08) * far * height];
  };
  // The line at the start does nothing within the whole rim, where the point is already reached,
  // but it joins a single lobe to the hinge when each one is painted by itself.
  const lobe = (i: number) => `L${pair(at(i))}Q${pair(at(i + 0.5, 1.16))} ${pair(at(i + 1))}`;
  const all = Array.from({ length: lobes }, (_, i) => i);
  const d = `M${pair([x, y])}${all.map(lobe).join('')}Z`;
  const growth = (far: number) => all.map((i) => `M${pair(at(i, far))}Q${pair(at(i + 0.5, far * 1.12))} ${pair(at(i + 1, far))}`).join('');
  // Each lobe has its own paint, darker towards the right: of 7 lobes the first is lightened by
  // 0.5 and the last by 0.2. `slice(1)` leaves out the groove that would lie on the left edge.
  return (
    line(d, ink, thick * 2) +
    all
      .map((i) =>
        shape(`M${pair([x, y])}${lobe(i)}Z`, across(light(roof, 0.5 - (i / lobes) * 0.35), blend(roof, ink, 0.12 + (i / lobes) * 0.3))),
      )
      .join('') +
    clipped(
      d,
      line(growth(0.72), `${light(roof, 0.6)}70`, thick * 1.4) +
        line(growth(0.96), `${light(roof, 0.75)}d0`, thick * 1.5) +
        line(
          all
            .slice(1)
            .map((i) => `M${pair([x, y])}L${pair(at(i))}`)
            .join(''),
          `${blend(roof, ink, 0.7)}c0`,
          thick * 0.9,
        ) +
        oval(x, y, width * 0.26, height * 0.34, glow(`${blend(roof, ink, 0.6)}c0`, `${blend(roof, ink, 0.6)}00`)),
    )
  );
}

/** A house with a scallop shell as its roof. */
export function house(width: number, height: number, stone: Stone, door = true) {
  const { wall, roof, ink, line: thick } = stone;
  const r = width / 2;
  const entry = arch(-width * 0.2, 0, width * 0.27, height * 0.6);
  // Without a door the window moves to the middle. The hinge of the shell is at 0.72 of the
  // height, so the shell, drawn last, overlaps the wall.
  return (
    part(`M${-r} 0L${-r * 0.92} ${-height}H${r * 0.92}L${r} 0Z`, round(wall, ink), stone, eaves(r, -height * 0.86, height * 0.42, stone)) +
    (door
      ? lines(entry, [ink, thick * 2.6], [stone.gold, thick * 1.2]) +
        shape(entry, across(light(roof, 0.2), blend(roof, ink, 0.5))) +
        dots([[-width * 0.12, -height * 0.24]], stone.gold, thick * 1.4)
      : '') +
    pane(width * (door ? 0.22 : 0), -height * 0.14, width * 0.24, height * 0.46, stone) +
    scallop(0, -height * 0.72, width * 1.3, height * 1.02, 7, stone)
  );
}

/** A lighthouse with its lamp on. */
export function lighthouse(height: number, stone: Stone) {
  const { wall, roof, gold, lamp, ink, line: thick } = stone;
  const r = height * 0.14;
  const body = `M${-r * 1.1} 0L${-r * 0.62} ${-height}H${r * 0.62}L${r * 1.1} 0Z`;
  // `from` is the part of the height at which a stripe begins. The stripes cover 0.07 to 0.24,
  // 0.41 to 0.58 and 0.75 to 0.92, and the two windows stand in the gaps, at 0.28 and 0.62. The
  // boxes are wider than the wall, and `part` cuts them off at its slanting sides.
  const stripe = (from: number) => shape(box(-r * 1.2, -height * (from + 0.17), r * 1.2, -height * from), round(roof, ink));
  const room = box(-r * 0.5, -height * 1.2, r * 0.5, -height);
  // The glow lies behind everything. The gallery, from 10 above the wall's top to 5 below it, does
  // not grow with the height.
  return (
    oval(0, -height * 1.1, height * 0.6, height * 0.52, glow('#fffbe6f0', `${lamp}70 28%`, '#ffe9c000')) +
    part(body, round(wall, ink), stone, [0.07, 0.41, 0.75].map(stripe).join('') + eaves(r, -height, r * 1.1, stone)) +
    pane(0, -height * 0.28, r * 0.5, r * 0.8, stone) +
    pane(0, -height * 0.62, r * 0.44, r * 0.7, stone) +
    part(room, across(lamp, '#fffff4 50%', lamp), stone) +
    line(`M0 ${-height}V${-height * 1.2}`, ink, thick * 0.9) +
    part(box(-r, -height - 10, r, -height + 5), round(gold, ink), stone) +
    onion(0, -height * 1.19, r * 1.24, r * 1.15, stone)
  );
}

/** A street lamp: a glowing pearl in a golden claw. */
export function lantern(height: number, { lamp, ink, gold }: Pick<Stone, 'lamp' | 'ink' | 'gold'>) {
  // The thickness of every line is a part of the height, so a lantern needs no `line` from
  // `Stone`.
  const post = `M0 -4V${-height * 0.86}`;
  const claw = `M${-height * 0.13} ${-height * 1.02}Q${-height * 0.1} ${-height * 0.84} 0 ${-height * 0.84}Q${height * 0.1} ${-height * 0.84} ${height * 0.13} ${-height * 1.02}`;
  const foot = `M${-height * 0.1} 0H${height * 0.1}`;
  // The claw is drawn after the pearl, so that it seems to hold it from the front.
  return (
    oval(0, -height, height * 0.8, height * 0.8, glow(`${lamp}c0`, `${lamp}38 45%`, `${lamp}00`)) +
    lines(post + foot, [ink, height * 0.1], [blend(gold, ink, 0.35), height * 0.05]) +
    line(post, light(gold, 0.4), height * 0.018) +
    oval(0, -height, height * 0.135, height * 0.135, ink) +
    oval(0, -height, height * 0.108, height * 0.108, ball('#ffffff', '#fffbe0 55%', lamp)) +
    lines(claw, [ink, height * 0.075], [gold, height * 0.038])
  );
}

/** A stone quay with a golden edge. It begins at x = 0. */
export function quay(width: number, height: number, stone: Stone) {
  const { wall, gold, ink } = stone;
  const top = 30;
  // Two blocks for each column of 92: even numbers lie in the upper row, odd ones in the lower,
  // half a block further left. A width of 200 gives three columns, with upper blocks at 0, 92 and
  // 184 and lower ones at -46, 46 and 138.
  const blocks = Array.from({ length: Math.ceil(width / 92) * 2 }, (_, i) => {
    const [row, x] = [i % 2, (i >> 1) * 92 - (i % 2) * 46];
    const [y, high] = [top + row * ((height - top) / 2), (height - top) / 2];
    // The 86 is 92 less a gap of 3 on both sides, so these numbers change together. The height of
    // the quay must be more than 42, or nothing is left of a block after its gaps.
    return part(`M${x + 3} ${y + 3}h86v${high - 6}h-86Z`, down(blend(wall, ink, 0.12 + row * 0.16), blend(wall, ink, 0.4 + row * 0.2)), {
      ...stone,
      line: 1.2,
    });
  });
  // The dark ground shows through the gaps as mortar. The top slab comes after the blocks and
  // their shadow and reaches 10 beyond both ends.
  return (
    shape(box(0, top / 2, width, height), blend(wall, ink, 0.72)) +
    blocks.join('') +
    shape(box(0, top, width, top + 22), down(`${ink}a0`, `${ink}00`)) +
    part(box(-10, 0, width + 10, top), down(light(wall, 0.55), wall, blend(wall, ink, 0.3)), stone) +
    line(`M0 ${top - 7}H${width}`, blend(gold, ink, 0.45), 7) +
    line(`M0 ${top - 8}H${width}`, gold, 3.4)
  );
}

/** A paved street from the quay, at y = 0, into the distance, where it gets narrower. */
export function street(width: number, length: number, { wall, gold, ink }: Stone) {
  // The far end has 0.36 of the near width. Edges and lanes shrink by the same factor, so they all
  // run towards one vanishing point.
  const narrow = 0.36;
  const d = `M${-width / 2} 0L${(-width / 2) * narrow} ${-length}H${(width / 2) * narrow}L${width / 2} 0Z`;
  // The rows of stones get closer together in the distance.
  const rows = [0.3, 0.55, 0.75, 0.9].map((part) => `M${-width / 2} ${-length * part}H${width / 2}`).join('');
  // With a width of 200 the outer right lane line goes from 60 to 21.6. Together with the edges,
  // the four lines make five equally wide lanes.
  const lanes = [-0.6, -0.2, 0.2, 0.6].map((part) => `M${(part * width) / 2} 0L${((part * width) / 2) * narrow} ${-length}`).join('');
  // The rows are as wide as the near end and are cut to the street here. The clip also keeps only
  // the inner half of the golden border, so 4.5 of its 9 are seen.
  return (
    line(d, ink, 10) +
    shape(d, down(light(wall, 0.45), wall, blend(wall, ink, 0.12))) +
    clipped(d, line(rows + lanes, `${blend(wall, ink, 0.5)}90`, 3) + lines(d, [blend(gold, ink, 0.25), 16], [gold, 9]))
  );
}
