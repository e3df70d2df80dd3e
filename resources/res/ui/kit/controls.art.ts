/*
 * Draws the common controls of the interface: buttons, bars, tabs, switches, reward frames and
 * small signs. Each function fills a Canvas of its own from back to front and returns it as a
 * string, and the gradients are made on the canvas that uses them. States such as on and off come
 * from one function with a flag, so both have the same size and outline and can replace each other
 * without a jump. The export calls the functions when the module loads and gives the results their
 * names.
 */
import { button, Canvas, gold, materials, type Ramp } from '#art/ui';

/**
 * Each ramp is a list of stops, from 0 at one end to 1 at the other. The key becomes part of the
 * exported name, so green gives bar_green.
 */
const bars: Record<string, Ramp> = {
  green: [
    [0, '#c8ff8a'],
    [0.45, '#6fe04a'],
    [1, '#2f9a24'],
  ],
  gold: [
    [0, '#fff3a0'],
    [0.45, '#ffc53a'],
    [1, '#e0800f'],
  ],
  violet: [
    [0, '#f0c4ff'],
    [0.45, '#c86aff'],
    [1, '#7a2ad0'],
  ],
  red: [
    [0, '#ffc8a0'],
    [0.45, '#ff5a4a'],
    [1, '#b3201e'],
  ],
  blue: [
    [0, '#b0f0ff'],
    [0.45, '#43b8f5'],
    [1, '#1a6ccf'],
  ],
};

/**
 * The size of 44 by 20 matches the hollow of barBack, which is 44 by 21, so a change to one
 * concerns the other.
 */
function bar(face: Ramp): string {
  const art = new Canvas(44, 20);
  return art.rect(0, 0, 44, 20, 10, art.ramp(face)).rect(6, 3, 32, 5, 2.5, '#fff', 'opacity=".5"').toString();
}

/**
 * The pale rectangle ends 2 units below the dark one and shows there as a thin line of light.
 */
function barBack(): string {
  const art = new Canvas(48, 26);
  return art
    .rect(0, 1, 48, 25, 12.5, '#4f86c4', 'opacity=".5"')
    .rect(0, 0, 48, 24, 12, '#030d20')
    .rect(2, 2, 44, 21, 10.5, '#0a1f40')
    .toString();
}

/**
 * The outline has round corners at the top only. The inner line is left open, without a closing Z,
 * so no light edge runs along the bottom.
 */
function tab(on: boolean): string {
  const art = new Canvas(90, 62);
  const shape = 'M3 61 V22 C3 9 10 3 22 3 H68 C80 3 87 9 87 22 V61Z';
  const face = on
    ? art.ramp(gold)
    : art.ramp([
        [0, '#3f7cc2'],
        [1, '#1b4784'],
      ]);
  return art
    .path(shape, face, `stroke="${on ? '#5a2c05' : '#0a2348'}" stroke-width="4"`)
    .path(
      'M9 58 V24 C9 13 14 9 24 9 H66 C76 9 81 13 81 24 V58',
      'none',
      `stroke="#fff" stroke-opacity="${on ? 0.55 : 0.2}" stroke-width="2"`,
    )
    .rect(18, 11, 54, 14, 7, '#fff', `opacity="${on ? 0.4 : 0.14}"`)
    .toString();
}

/**
 * The back reaches y 65 and the border of the face only 60 + 2 = 62, so 3 units remain visible as
 * thickness. The border is 4 wide and half of it lies outside the rectangle, which takes it
 * exactly to the sides of the canvas at 0 and 96.
 */
function sideTab(on: boolean): string {
  const art = new Canvas(96, 66);
  const face = on
    ? art.ramp(gold)
    : art.ramp([
        [0, '#2d67ae'],
        [1, '#163b72'],
      ]);
  return art
    .rect(2, 4, 92, 61, 18, on ? '#7a3d08' : '#081c3c')
    .rect(2, 2, 92, 58, 18, face, `stroke="${on ? '#5a2c05' : '#0a2348'}" stroke-width="4"`)
    .rect(7, 7, 82, 48, 13, 'none', `stroke="#fff" stroke-opacity="${on ? 0.5 : 0.16}" stroke-width="2"`)
    .rect(16, 9, 64, 15, 7, '#fff', `opacity="${on ? 0.38 : 0.12}"`)
    .toString();
}

function box(checked: boolean): string {
  const art = new Canvas(48, 48);
  art
    .rect(1, 1, 46, 46, 13, '#5a2c05')
    .rect(3, 3, 42, 42, 11, art.ramp(gold))
    .rect(7, 7, 34, 34, 8, '#3a1a05')
    .rect(9, 9, 30, 30, 6, '#0d2448');
  // The calls above add to art itself, so their result need not be kept, and the empty box can be
  // returned here before the tick is added.
  if (!checked) return art.toString();
  // The same path is drawn twice, 12 and then 7 wide, which leaves a dark border of 2.5 on each
  // side. The order matters, since the wide stroke would hide the narrow one.
  const tick = 'M14 25 L22 33 L37 13';
  return art
    .path(tick, 'none', 'stroke="#0b3f0d" stroke-width="12" stroke-linecap="round" stroke-linejoin="round"')
    .path(tick, 'none', 'stroke="#8cf25c" stroke-width="7" stroke-linecap="round" stroke-linejoin="round"')
    .toString();
}

/**
 * Draws only the track. The knob is a separate picture, so it can move without a new track.
 */
function sliding(on: boolean): string {
  const art = new Canvas(96, 46);
  const face = on
    ? art.ramp(materials.green.face)
    : art.ramp([
        [0, '#22406e'],
        [1, '#3a6098'],
      ]);
  return art
    .rect(1, 1, 94, 44, 22, '#06152e')
    .rect(4, 4, 88, 38, 19, face)
    .rect(16, 7, 64, 10, 5, '#fff', `opacity="${on ? 0.35 : 0.12}"`)
    .toString();
}

/**
 * The inner disc uses the gold ramp upside down, which makes it look hollow. Each offset becomes 1
 * - offset, so a stop at 0.3 moves to 0.7, and reversing the list keeps the offsets rising. The
 * spread copies gold first, because reverse changes an array in place and the other controls use
 * the same ramp.
 */
function knob(): string {
  const art = new Canvas(46, 48);
  return art
    .circle(23, 25, 22, '#2a1203', 'opacity=".8"')
    .circle(23, 23, 22, '#5a2c05')
    .circle(23, 23, 19.5, art.ramp(gold))
    .circle(23, 23, 13, art.ramp([...gold].reverse().map(([offset, color]) => [1 - offset, color] as [number, string])))
    .path('M9 18 A15 15 0 0 1 37 18 C30 13 16 13 9 18Z', '#fff', 'opacity=".55"')
    .toString();
}

/**
 * The dark band along the top acts as a shadow from the edge and makes the field look sunken.
 */
function edit(): string {
  const art = new Canvas(60, 56);
  return art
    .rect(0, 1, 60, 55, 15, '#7fc4ff', 'opacity=".35"')
    .rect(0, 0, 60, 54, 15, '#030d20')
    .rect(2.5, 2.5, 55, 50, 13, '#0c2246')
    .rect(2.5, 2.5, 55, 14, 10, '#000', 'opacity=".22"')
    .toString();
}

/** The frame around a reward. Its colour shows how rare the reward is. */
function cell(rim: string, dark: string, light: string): string {
  // The layers leave a coloured rim 5 units wide, from 3 to 8, and a dark groove of 2 inside it.
  // The main plate ends at y 101 and the shadow at 103, so the shadow shows only below.
  const art = new Canvas(104, 104);
  // The lighter colour is the first stop although it is the last parameter; exchanging the two
  // turns the shading round.
  const face = art.ramp([
    [0, light],
    [1, dark],
  ]);
  return art
    .rect(1, 2, 102, 101, 20, '#04122b', 'opacity=".7"')
    .rect(1, 1, 102, 100, 20, dark)
    .rect(3, 3, 98, 96, 18, rim)
    .rect(8, 8, 88, 86, 13, dark)
    .rect(10, 10, 84, 82, 12, face)
    .add(`<ellipse cx="52" cy="46" rx="40" ry="34" fill="${art.glow('#fff', 0.4)}"/>`)
    .path('M11 30 V22 C11 14 15 11 22 11 H82 C89 11 93 14 93 22 V30 C66 38 38 38 11 30Z', '#fff', 'opacity=".18"')
    .toString();
}

/**
 * The radii go down by 2 each time, which gives a dark and a white ring of equal width around the
 * red.
 */
function redPoint(): string {
  const art = new Canvas(30, 30);
  return art
    .circle(15, 15, 14.5, '#5a0508')
    .circle(15, 15, 12.5, '#fff')
    .circle(15, 15, 10.5, art.ramp(materials.red.face))
    .add('<ellipse cx="12" cy="10.5" rx="5" ry="3" fill="#fff" opacity=".7" transform="rotate(-25 12 10.5)"/>')
    .toString();
}

function count(): string {
  const art = new Canvas(70, 42);
  return art
    .rect(0, 1, 70, 41, 20, '#7fc4ff', 'opacity=".3"')
    .rect(0, 0, 70, 40, 20, '#04122b', 'opacity=".88"')
    .rect(2, 2, 66, 36, 18, 'none', 'stroke="#f3b33d" stroke-opacity=".85" stroke-width="2"')
    .toString();
}

/**
 * The dark cross is wider and 1 unit longer at each end than the white one, so a border of 2
 * remains at the sides and 3 at the tips.
 */
function plus(): string {
  const art = new Canvas(36, 36);
  return art
    .circle(18, 18, 17, materials.green.line)
    .circle(18, 18, 14.5, art.ramp(materials.green.face))
    .path('M18 9 V27 M9 18 H27', 'none', 'stroke="#0b3f0d" stroke-width="9" stroke-linecap="round"')
    .path('M18 10 V26 M10 18 H26', 'none', 'stroke="#fff" stroke-width="5" stroke-linecap="round"')
    .toString();
}

/**
 * Points to the left. The strokes of 18 and 10 leave a border of 4, and the highlight follows the
 * upper arm only, as if lit from above.
 */
function arrow(): string {
  const art = new Canvas(54, 64);
  return art
    .path('M40 8 L14 32 L40 56', 'none', 'stroke="#5a2c05" stroke-width="18" stroke-linecap="round" stroke-linejoin="round"')
    .path('M40 8 L14 32 L40 56', 'none', `stroke="#ffd25a" stroke-width="10" stroke-linecap="round" stroke-linejoin="round"`)
    .path('M38 7 L14 29', 'none', 'stroke="#fff8d8" stroke-width="4" stroke-linecap="round"')
    .toString();
}

/**
 * The gloss comes before the tick, so it brightens the green disc but not the tick.
 */
function stamp(): string {
  const art = new Canvas(64, 64);
  const tick = 'M17 33 L28 44 L48 19';
  return art
    .circle(32, 32, 31, materials.green.line)
    .circle(32, 32, 28, art.ramp(materials.green.face))
    .path('M8 26 A25 25 0 0 1 56 26 C44 16 20 16 8 26Z', '#fff', 'opacity=".35"')
    .path(tick, 'none', 'stroke="#0b3f0d" stroke-width="14" stroke-linecap="round" stroke-linejoin="round"')
    .path(tick, 'none', 'stroke="#fff" stroke-width="8" stroke-linecap="round" stroke-linejoin="round"')
    .toString();
}

/**
 * Every entry in materials gives two buttons, such as btn_red and btn_red_small, so a new material
 * appears here by itself. The fixed names come after the spread ones and win if they are equal: a
 * bar called back would be replaced by bar_back.
 */
export default {
  ...Object.fromEntries(
    Object.entries(materials).flatMap(([name, material]) => [
      [`btn_${name}`, button(120, 66, material)],
      [`btn_${name}_small`, button(92, 50, material)],
    ]),
  ),
  ...Object.fromEntries(Object.entries(bars).map(([name, face]) => [`bar_${name}`, bar(face)])),
  bar_back: barBack(),
  tab_on: tab(true),
  tab_off: tab(false),
  side_on: sideTab(true),
  side_off: sideTab(false),
  check_on: box(true),
  check_off: box(false),
  switch_on: sliding(true),
  switch_off: sliding(false),
  knob: knob(),
  edit: edit(),
  cell: cell('#4f9be0', '#10305f', '#2d6ab4'),
  cell_green: cell('#6fd04a', '#124a1c', '#2f9a3a'),
  cell_purple: cell('#c07af0', '#3a1260', '#7a3ac0'),
  cell_gold: cell('#ffcf5a', '#7a3d08', '#e08a1c'),
  red: redPoint(),
  count: count(),
  plus: plus(),
  arrow: arrow(),
  stamp: stamp(),
};
