/*
 * Builds the town as strings of SVG, one function for each building or thing, all painted from the
 * same `Stone` colours. Each function joins its pieces in the order of painting, so a later piece
 * covers an earlier one, and that order is part of the drawing. Heights are given as positive
 * numbers but drawn at negative y, since y grows downwards. The larger buildings are put together
 * from the smaller pieces: lit panes for the walls, and onion roofs that bring their own golden
 * ball. Nothing is kept between calls.
 */
import { across, blend, clipped, dots, down, glow, line, outlined, oval, type Point, pair, shape, slant, smooth, solid } from './draw';

/** What the people of the sea build with. */
export interface Stone {
  wall: string;
  /**
   * Also colours the door of a house, the stripes of a lighthouse and the belly of the submarine.
   */
  roof: string;
  gold: string;
  /** Light behind the windows. */
  lamp: string;
  /**
   * Has to be written as #rrggbb, because `pane` appends two digits of opacity to it; the same
   * goes for `lamp`.
   */
  ink: string;
}

// Buildings stand on the point (0,0).

const light = (colour: string, part: number) => blend(colour, '#ffffff', part);
/**
 * Makes a flat shape look like a cylinder lit from one side: lightened at one edge, the plain
 * colour just before the middle, mixed with ink at the other edge.
 */
const round = (colour: string, ink: string) => across(light(colour, 0.45), `${colour} 45%`, blend(colour, ink, 0.45));

/**
 * Here x is the middle of the foot and y its height. The sides rise straight until half a width
 * below the top, where two curves take over: 28 wide and 44 high gives sides of 30 and a curve of
 * 14. The height must therefore be at least half the width, or the sides would run downwards.
 */
const arch = (x: number, y: number, width: number, height: number) =>
  `M${pair([x - width / 2, y])}V${y - height + width / 2}Q${pair([x - width / 2, y - height])} ${pair([x, y - height])}Q${pair([x + width / 2, y - height])} ${pair([x + width / 2, y - height + width / 2])}V${y}Z`;

/** A lit window, and its shine on the wall around it. */
export const pane = (x: number, y: number, width: number, height: number, { lamp, ink, gold }: Stone) =>
  oval(x, y - height / 2, width * 1.5, height * 1.1, glow(`${lamp}80`, `${lamp}00`)) +
  outlined(arch(x, y, width, height), down(light(lamp, 0.5), lamp, gold), ink, 3) +
  line(`M${x} ${y}V${y - height}M${x - width / 2} ${y - height * 0.45}H${x + width / 2}`, `${ink}b0`, 2);

/** A golden ball on a spike. */
const finial = (x: number, y: number, size: number, { gold, ink }: Stone) =>
  line(`M${x} ${y}V${y - size * 3}`, ink, size * 0.9) +
  line(`M${x} ${y}V${y - size * 3}`, gold, size * 0.4) +
  oval(x, y - size, size + 2, size + 2, ink) +
  oval(x, y - size, size, size, light(gold, 0.2)) +
  oval(x - size * 0.3, y - size * 1.3, size * 0.35, size * 0.3, '#ffffffc0');

/** A roof like an onion, ribbed like a shell; its foot lies at the height `y`. */
export function onion(x: number, y: number, width: number, height: number, stone: Stone) {
  const { roof, ink } = stone;
  const r = width / 2;
  // The left edge from foot to tip, drawn at a part of its full distance from the axis. 1 is the
  // edge itself, smaller parts are ribs within it, and negative ones are mirrored to the right.
  // The control point at 1.5 r makes the edge bulge beyond the foot, the one at 0.22 r draws it in
  // towards the tip.
  const outline = (part: number) =>
    `M${pair([x - r * part, y])}C${pair([x - r * 1.5 * part, y - height * 0.45])} ${pair([x - r * 0.22 * part, y - height * 0.62])} ${pair([x, y - height])}`;
  // The right edge is written out from the tip down, with the control points in reverse order.
  // `outline(-1)` wouldn't do, as it begins a new path at the foot.
  const d = `${outline(1)}C${pair([x + r * 0.22, y - height * 0.62])} ${pair([x + r * 1.5, y - height * 0.45])} ${pair([x + r, y])}Z`;
  // The spike comes first and starts 4 below the tip, so that the roof hides its lower end.
  return (
    finial(x, y - height + 4, Math.min(9, width * 0.08), stone) +
    outlined(d, round(roof, ink), ink, 4) +
    line([0.62, 0.2, -0.24, -0.66].map(outline).join(''), `${blend(roof, ink, 0.55)}a0`, 3) +
    clipped(d, line(`${outline(0.86)}`, '#ffffff70', width * 0.06))
  );
}

/** A round tower with lit windows one above the other. */
export function tower(width: number, height: number, windows: number, stone: Stone, roof = 1.15) {
  const { wall, ink, gold } = stone;
  const r = width / 2;
  // The feet of the windows, from the top one down. For a width of 100, a height of 300 and two
  // windows, they are 105 apart, at -225 and -120. Without windows the list is empty and nothing
  // is divided by zero.
  const rows = Array.from({ length: windows }, (_, i) => -height + width * 0.75 + ((height - width * 0.9) / windows) * i);
  // The golden band covers the upper edge of the wall, and the roof stands on the band's top, 12
  // above the wall. Hence both come after the wall and the windows.
  return (
    outlined(`M${-r} 0L${-r * 0.88} ${-height}H${r * 0.88}L${r} 0Z`, round(wall, ink), ink, 4) +
    line(rows.map((y, i) => `M${i % 2 ? r * 0.3 : -r * 0.7} ${y + width * 0.34}h${r * 0.42}`).join(''), `${blend(wall, ink, 0.5)}90`, 3) +
    rows.map((y) => pane(0, y, width * 0.28, width * 0.44, stone)).join('') +
    outlined(`M${-r * 1.06} ${-height - 12}H${r * 1.06}V${-height + 6}H${-r * 1.06}Z`, round(gold, ink), ink, 3.4) +
    onion(0, -height - 12, width * 0.98, width * roof, stone)
  );
}

/** A house under a scallop shell. */
export function house(width: number, height: number, stone: Stone, door = true) {
  const { wall, roof, ink } = stone;
  // The shell is wider than the house: for a width of 100, r is 62 and the rim reaches about 59 to
  // each side, while the walls end at 47.
  const r = width * 0.62;
  // Seven points on a flattened arc, from -1.25 to 1.25 radians, with the fourth one at the very
  // top.
  const rim = Array.from({ length: 7 }, (_, i): Point => {
    const angle = ((i - 3) / 6) * 2.5;
    return [Math.sin(angle) * r, -height + 10 - Math.cos(angle) * r * 0.82];
  });
  // Where all ribs meet. It lies below the top of the wall, so the shell hangs down in front of
  // it.
  const foot: Point = [0, -height + r * 0.26];
  // Six scallops join the seven points. As the first point is sliced off, `rim[i]` is the one
  // before `to`. Each control point is moved outwards from the middle of the two, sideways by 12 %
  // and upwards most at the top of the shell; 2.5 in the angle stands halfway between the two
  // points.
  const shell = `M${pair(foot)}L${pair(rim[0] as Point)}${rim
    .slice(1)
    .map((to, i) => {
      const from = rim[i] as Point;
      const out: Point = [(from[0] + to[0]) * 0.56, (from[1] + to[1]) / 2 - r * 0.12 * Math.cos(((i - 2.5) / 6) * 2.5)];
      return `Q${pair(out)} ${pair(to)}`;
    })
    .join('')}Z`;
  // Without a door the window moves to the middle. The ribs leave out the first and the last point
  // of the rim, since the straight sides of the shell already run there.
  return (
    outlined(
      smooth([
        [-width / 2, 0],
        [-width / 2, 0],
        [-width * 0.47, -height],
        [-width * 0.47, -height],
        [width * 0.47, -height],
        [width * 0.47, -height],
        [width / 2, 0],
        [width / 2, 0],
      ]),
      round(wall, ink),
      ink,
      4,
    ) +
    (door ? outlined(arch(-width * 0.2, 0, width * 0.26, height * 0.56), down(blend(roof, ink, 0.2), blend(roof, ink, 0.6)), ink, 3) : '') +
    pane(width * (door ? 0.2 : 0), -height * 0.2, width * 0.24, height * 0.42, stone) +
    outlined(shell, down(light(roof, 0.35), roof, blend(roof, ink, 0.4)), ink, 4) +
    line(
      rim
        .slice(1, -1)
        .map((to) => `M${pair(foot)}L${pair(to)}`)
        .join(''),
      `${blend(roof, ink, 0.55)}b0`,
      3,
    )
  );
}

/** A lighthouse with its lamp lit. */
export function lighthouse(height: number, stone: Stone) {
  const { wall, roof, gold, lamp, ink } = stone;
  const r = height * 0.13;
  const body = `M${-r} 0L${-r * 0.6} ${-height}H${r * 0.6}L${r} 0Z`;
  // A band 18 % of the height tall and as wide as the foot. The tower tapers, so the bands have to
  // be clipped to it.
  const stripe = (from: number) => `M${-r} ${-height * from}H${r}V${-height * (from + 0.18)}H${-r}Z`;
  // The glow lies behind everything. The outline of the body is repeated after the stripes, which
  // reach its very edge. At a height of 200 the lamp room spans from -206 to -240; the gallery
  // covers its foot, and the roof, standing at -238, covers its top.
  return (
    oval(0, -height * 1.12, height * 0.62, height * 0.5, glow(`${lamp}b0`, `${lamp}40 40%`, `${lamp}00`)) +
    outlined(body, round(wall, ink), ink, 4) +
    clipped(body, [0.08, 0.44, 0.8].map((from) => shape(stripe(from), round(roof, ink))).join('')) +
    line(body, ink, 4) +
    pane(0, -height * 0.28, r * 0.5, r * 0.8, stone) +
    pane(0, -height * 0.64, r * 0.44, r * 0.7, stone) +
    outlined(`M${-r * 0.5} ${-height - 6}H${r * 0.5}V${-height * 1.2}H${-r * 0.5}Z`, across('#fffbe0', lamp, '#fffbe0'), ink, 4) +
    line(`M0 ${-height - 6}V${-height * 1.2}`, ink, 3) +
    outlined(`M${-r * 0.95} ${-height - 10}H${r * 0.95}V${-height + 4}H${-r * 0.95}Z`, round(gold, ink), ink, 3.4) +
    onion(0, -height * 1.19, r * 1.25, r * 1.1, stone)
  );
}

/** A street lamp: a pearl that shines in a claw of iron. */
export const lantern = (height: number, { lamp, ink }: Pick<Stone, 'lamp' | 'ink'>) =>
  oval(0, -height, height * 0.72, height * 0.72, glow(`${lamp}90`, `${lamp}30 45%`, `${lamp}00`)) +
  line(`M0 0V${-height * 0.86}M${-height * 0.1} 0H${height * 0.1}`, ink, height * 0.09) +
  line(`M${-height * 0.13} ${-height * 0.98}Q0 ${-height * 0.72} ${height * 0.13} ${-height * 0.98}`, ink, height * 0.07) +
  oval(0, -height, height * 0.13, height * 0.13, ink) +
  oval(0, -height, height * 0.105, height * 0.105, '#fffbe0');

/** A quay of great stones with a rounded edge, from x = 0. */
export function quay(width: number, height: number, { wall, ink }: Stone) {
  const top = 26;
  // Two courses of stones, each stone 74 wide. The lower joints are shifted by 37, half a stone,
  // as in a real wall. The upper ones start under the edge stone, so the height must be above
  // twice `top`.
  const joints = Array.from(
    { length: Math.ceil(width / 74) },
    (_, i) => `M${i * 74 + 20} ${top}v${height / 2 - top}M${i * 74 + 57} ${height / 2}v${height / 2}`,
  );
  // The face begins at half the height of the edge stone, which is painted later and hides the
  // seam. It juts out by 10 at both ends, with a dot on every second stone.
  return (
    shape(`M0 ${top / 2}H${width}V${height}H0Z`, down(blend(wall, ink, 0.3), blend(wall, ink, 0.7))) +
    line(`${joints.join('')}M0 ${height / 2}H${width}`, `${blend(wall, ink, 0.75)}`, 4) +
    outlined(`M-10 0H${width + 10}V${top}H-10Z`, down(light(wall, 0.4), wall, blend(wall, ink, 0.35)), ink, 4) +
    dots(
      Array.from({ length: Math.floor(width / 148) }, (_, i): Point => [i * 148 + 74, top / 2]),
      `${blend(wall, ink, 0.5)}80`,
      6,
    )
  );
}

/** A paved way that narrows as it leads from the quay, at y = 0, to something far behind. */
export function street(width: number, length: number, { wall, ink }: Stone) {
  const narrow = 0.36;
  const d = `M${-width / 2} 0L${(-width / 2) * narrow} ${-length}H${(width / 2) * narrow}L${width / 2} 0Z`;
  // Rows come closer together with the distance.
  const rows = [0.3, 0.55, 0.75, 0.9].map((part) => `M${-width / 2} ${-length * part}H${width / 2}`).join('');
  // Both ends of a lane shrink by the same factor, so all lanes run towards one vanishing point
  // and part the way into five equal strips.
  const lanes = [-0.6, -0.2, 0.2, 0.6].map((part) => `M${(part * width) / 2} 0L${((part * width) / 2) * narrow} ${-length}`).join('');
  // The rows are as wide as the near end, so the clip has to trim them to the narrowing way.
  return (
    shape(d, down(light(wall, 0.5), wall)) +
    clipped(d, line(rows + lanes, `${blend(wall, ink, 0.4)}90`, 3)) +
    line(d, `${blend(wall, ink, 0.6)}c0`, 4)
  );
}

/** The townspeople's submarine, its middle at (0,0), on its way to the right. */
export function submarine({ wall, roof, gold, lamp, ink }: Stone) {
  const hull = smooth([
    [-128, -4],
    [-96, -40],
    [-20, -56],
    [70, -48],
    [118, -8],
    [84, 40],
    [0, 54],
    [-84, 38],
  ]);
  // Discs of shrinking size leave rings: for r = 17 they measure 25, 22, 17 and 14, which gives 3
  // of ink, 5 of gold and 3 of ink around the glass.
  const eye = (x: number, r: number) =>
    oval(x, -6, r + 8, r + 8, ink) +
    oval(x, -6, r + 5, r + 5, gold) +
    oval(x, -6, r, r, ink) +
    oval(x, -6, r - 3, r - 3, slant('#fffbe0', lamp, '#f0a030')) +
    oval(x - r * 0.3, -6 - r * 0.4, r * 0.34, r * 0.24, '#ffffffc0');
  // Shaft, periscope and turret come before the hull, which covers their inner ends. The periscope
  // is a line of 13 in ink under one of 6 in gold, so 3.5 of ink show on each side. The hull's
  // outline is drawn again because the belly is painted up to it.
  return (
    line('M-122 0H-150', ink, 14) +
    solid('M-150 -34Q-170 -20 -152 -2Q-172 16 -150 34Q-138 16 -148 0Q-138 -16 -150 -34Z', gold, ink, 4) +
    line('M22 -60V-112H46', ink, 13) +
    line('M22 -60V-112H46', gold, 6) +
    solid('M-46 -46L-36 -84H34L48 -46Z', slant(light(roof, 0.4), roof), ink, 4.4) +
    solid(hull, down(light(wall, 0.45), wall, blend(wall, ink, 0.25)), ink, 5) +
    clipped(hull, shape('M-140 18Q0 42 130 14V70H-140Z', roof) + line('M-140 18Q0 42 130 14', ink, 4)) +
    line(hull, ink, 5) +
    eye(-52, 17) +
    eye(4, 17) +
    eye(64, 24) +
    solid('M-100 -34L-134 -72Q-100 -74 -74 -46Z', roof, ink, 4)
  );
}
