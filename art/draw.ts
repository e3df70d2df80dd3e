// Helpers for drawing pictures with code. A drawing is plain SVG text. Paints, clips and shadows are named by their own description, as in
// `url(#down|#fff|#000)`. So a drawing can use any of them without defining it: `picture` finds those that are used and adds their
// definitions. All pictures have a common look: light comes from above left, outlines are thick and dark, and rims are warm.

export type Point = readonly [x: number, y: number];
/** Points as a list or, shorter, as text: '62,3 53,-13 34,-27'. */
export type Points = string | readonly Point[];

export const palette = {
  brownInk: '#4f1a08',
  blueInk: '#0b1546',
  rim: '#ffc27a',
  gold: ['#fffbd0', '#ffd23e 45%', '#d9820f'],
} as const;

/** A finished SVG of this size, in design units. The point (0,0) is its centre, unless `origin` is given. */
export function picture(width: number, height: number, drawing: string, origin: Point = [width / 2, height / 2]) {
  const names = new Map<string, string>();
  const defs: string[] = [];
  const define = (text: string): string =>
    text.replace(/url\(#(\w+)\|([^)]*)\)/g, (whole, kind: string, details: string) => {
      let name = names.get(whole);
      if (!name) {
        name = `d${names.size}`;
        names.set(whole, name);
        const definition = definitions[kind];
        if (!definition) throw new Error(`there is no paint of the kind "${kind}"`);
        defs.push(define(definition(`id="${name}"`, details.split('|'))));
      }
      return `url(#${name})`;
    });
  const defined = define(drawing);
  const view = [-origin[0], -origin[1], width, height].map((n) => short(n)).join(' ');
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="${view}" stroke-linecap="round" stroke-linejoin="round">${shareOutlines(defs.join(''), defined)}</svg>`;
}

/** Saves characters: an outline that is drawn several times (filled, stroked, as a clip) is written only once. */
function shareOutlines(defs: string, drawing: string) {
  const counts = new Map<string, number>();
  for (const [, d] of (defs + drawing).matchAll(/<path d="([^"]*)"/g)) counts.set(d ?? '', (counts.get(d ?? '') ?? 0) + 1);
  const shared = [...counts.keys()].filter((d) => d.length > 30 && (counts.get(d) ?? 0) > 1);
  const reuse = (text: string) =>
    text.replace(/<path d="([^"]*)"/g, (whole, d: string) => (shared.includes(d) ? `<use href="#p${shared.indexOf(d)}"` : whole));
  const outlines = shared.map((d, i) => `<path id="p${i}" d="${d}"/>`).join('');
  const text = `<defs>${outlines}${reuse(defs)}</defs>${reuse(drawing)}`;
  return text.replace(/ d="[^"]*/g, (d) => d.replaceAll(' -', '-'));
}

/** The frames `name_0`, `name_1`, … of a movement that repeats for ever. `draw` gets the time, which runs from 0 to just below 1. */
export function strip(name: string, count: number, draw: (time: number) => string): Record<string, string> {
  return Object.fromEntries(Array.from({ length: count }, (_, i) => [`${name}_${i}`, draw(i / count)]));
}

/** Frames for `strip`, in a picture that is just large enough for the whole movement. */
export function fitted(draw: (time: number) => string, margin = 4) {
  const { left, right, top, bottom } = bounds([0, 1, 2, 3, 4, 5, 6, 7].map((i) => draw(i / 8)).join(''));
  const [width, height] = [right - left, bottom - top].map((size) => 2 * Math.ceil(size / 2 + margin)) as [number, number];
  const origin: Point = [(width - left - right) / 2, (height - top - bottom) / 2];
  return (time: number) => picture(width, height, draw(time), origin);
}

// Paints. Each stop is a colour, followed by its place if the stops aren't evenly spaced: '#ff9a2e 45%'.

/** Colours from the top to the bottom of a shape. */
export const down = (...stops: readonly string[]) => `url(#down|${stops.join('|')})`;
/** Colours from left to right. */
export const across = (...stops: readonly string[]) => `url(#across|${stops.join('|')})`;
/** Colours from above left, where the light comes from, to below right. */
export const slant = (...stops: readonly string[]) => `url(#slant|${stops.join('|')})`;
/** Colours of a ball that is lit from above left. */
export const ball = (...stops: readonly string[]) => `url(#ball|${stops.join('|')})`;
/** Shade that is drawn over a filled shape. It is clear where the light falls, and darkest below right. */
export const shade = (ink: string) => `url(#shade|${ink}00 45%|${ink}38 75%|${ink}a0)`;
/** Colours from the middle outwards. */
export const glow = (...stops: readonly string[]) => `url(#glow|${stops.join('|')})`;

const definitions: Record<string, (id: string, text: string[]) => string> = {
  down: (id, colours) => `<linearGradient ${id} x2="0" y2="1">${stops(colours)}</linearGradient>`,
  across: (id, colours) => `<linearGradient ${id}>${stops(colours)}</linearGradient>`,
  slant: (id, colours) => `<linearGradient ${id} x2="1" y2="1">${stops(colours)}</linearGradient>`,
  ball: (id, colours) => `<radialGradient ${id} cx=".38" cy=".3" r=".75">${stops(colours)}</radialGradient>`,
  shade: (id, colours) => `<radialGradient ${id} cx=".44" cy=".22" r=".86">${stops(colours)}</radialGradient>`,
  glow: (id, colours) => `<radialGradient ${id}>${stops(colours)}</radialGradient>`,
  clip: (id, [d]) => `<clipPath ${id}><path d="${d}"/></clipPath>`,
  fade: (id, [from, to]) => `<mask ${id}><path d="M-4000-4000H4000V4000H-4000Z" fill="url(#fall|${from}|${to})"/></mask>`,
  fall: (id, [from, to]) =>
    `<linearGradient ${id} gradientUnits="userSpaceOnUse" x2="0" y1="${from}" y2="${to}"><stop stop-color="#fff"/><stop offset="1" stop-color="#fff" stop-opacity="0"/></linearGradient>`,
  shadow: (id, [size]) =>
    `<filter ${id} x="-20%" y="-20%" width="140%" height="150%"><feDropShadow dx="0" dy="${size}" stdDeviation="${size}" flood-color="#021a38" flood-opacity=".45"/></filter>`,
  effect: (id, [steps]) =>
    `<filter ${id} x="-10%" y="-10%" width="120%" height="120%" color-interpolation-filters="sRGB">${steps}</filter>`,
};

function stops(colours: string[]) {
  return colours
    .map((stop, i) => {
      const [colour, place] = stop.split(' ');
      const offset = place ? Number.parseFloat(place) / 100 : i / Math.max(1, colours.length - 1);
      return `<stop${offset ? ` offset="${short(offset, 2)}"` : ''} stop-color="${colour}"/>`;
    })
    .join('');
}

/** Mixes two colours. Things that are far away take on the colour of the water like that. */
export function blend(from: string, to: string, part: number) {
  const channel = (colour: string, i: number) => Number.parseInt(colour.slice(1 + 2 * i, 3 + 2 * i), 16);
  const mixed = [0, 1, 2].map((i) => Math.round(channel(from, i) + (channel(to, i) - channel(from, i)) * part));
  return `#${mixed.map((value) => value.toString(16).padStart(2, '0')).join('')}`;
}

export const shape = (d: string, fill: string) => `<path d="${d}" fill="${fill}"/>`;

export const line = (d: string, colour: string, width: number) =>
  `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${short(width)}"/>`;

/**
 * Lines along the same path, on top of each other. The first one is usually the outline:
 * `lines('M0 0L9 9', [ink, 11], [gold, 5])`.
 */
export const lines = (d: string, ...strokes: readonly (readonly [colour: string, width: number])[]) =>
  strokes.map(([colour, width]) => line(d, colour, width)).join('');

export const outlined = (d: string, fill: string, ink: string, width: number) =>
  `<path d="${d}" fill="${fill}" stroke="${ink}" stroke-width="${short(width)}"/>`;

export const oval = (x: number, y: number, rx: number, ry: number, fill: string) =>
  `<ellipse cx="${short(x)}" cy="${short(y)}" rx="${short(rx)}" ry="${short(ry)}" fill="${fill}"/>`;

/** Round dots of the same size at these places. */
export const dots = (places: Points, colour: string, size: number) =>
  line(
    pointsOf(places)
      .map((p) => `M${pair(p)}L${pair(p)}`)
      .join(''),
    colour,
    size,
  );

export const clipped = (d: string, drawing: string) => `<g clip-path="url(#clip|${d})">${drawing}</g>`;
export const faded = (opacity: number, drawing: string) => `<g opacity="${short(opacity, 2)}">${drawing}</g>`;
/** Fades a drawing out: it is fully visible down to the height `from`, and invisible at `to`. */
export const fadingDown = (from: number, to: number, drawing: string) => `<g mask="url(#fade|${from}|${to})">${drawing}</g>`;
/** Adds a soft shadow behind a drawing. Fish don't need it, because the game draws their shadows. */
export const shadowed = (size: number, drawing: string) => `<g filter="url(#shadow|${size})">${drawing}</g>`;

/** Applies these SVG filter steps to a drawing. */
export const effect = (steps: string, drawing: string) => `<g filter="url(#effect|${steps})">${drawing}</g>`;

export const place = (x: number, y: number, drawing: string, { scale = 1, angle = 0, flip = false } = {}) =>
  `<g transform="translate(${short(x)} ${short(y)})${angle ? `rotate(${short(angle)})` : ''}${scale !== 1 || flip ? `scale(${short(flip ? -scale : scale, 3)} ${short(scale, 3)})` : ''}">${drawing}</g>`;

/** Draws something on both sides. `side` is -1 on the viewer's left and 1 on the right. */
export const eachSide = (draw: (side: 1 | -1) => string) => draw(-1) + draw(1);

/** A circle that isn't filled. */
export const hoop = (r: number, paint: string, width: number) => `<circle r="${r}" fill="none" stroke="${paint}" stroke-width="${width}"/>`;

/** The drawing and its mirror image on the left. */
export const onBothSides = (drawing: string) => `${drawing}<g transform="scale(-1 1)">${drawing}</g>`;

/** Enlarges a finished picture. It is shown and stored in the new size. */
export const resized = (svg: string, scale: number) =>
  svg.replace(/width="([\d.]+)" height="([\d.]+)"/, (_, width: string, height: string) => {
    const side = (length: string) => 2 * Math.round((Number(length) * scale) / 2);
    return `width="${side(width)}" height="${side(height)}"`;
  });

/** Puts a finished picture into another drawing, centred on (0,0). Each picture there needs a name of its own. */
export function inset(svg: string, name: string) {
  const [, width, height] = /width="([\d.]+)" height="([\d.]+)"/.exec(svg) ?? [];
  return svg
    .replace(/ xmlns="[^"]*"/, ` x="${-Number(width) / 2}" y="${-Number(height) / 2}"`)
    .replace(/(id="|url\(#|href="#)([dp]\d+)(?=[")])/g, `$1${name}$2`);
}

/** Light or shade along one side of a shape. It is `size` wide and fades towards the other side. */
export function edge(d: string, side: 'above' | 'below', size: number, colour: string) {
  const inwards = side === 'above' ? size / 2 : -size / 2;
  const move = `translate(${short(inwards * 0.35)} ${short(inwards)})`;
  return clipped(d, `<path d="${d}" transform="${move}" fill="none" stroke="${colour}" stroke-width="${short(size)}"/>`);
}

export interface Finish {
  /** A drawing on the thing, which is cut off at its edge and shaded with it. */
  marks?: string;
  /** The colour of the shade below right, for things on which a dark shade would look dirty. */
  dusk?: string;
  /** The colours of the light that is reflected from below and of the light from above, and the width of both compared with the outline. */
  rim?: string;
  rimWidth?: number;
  light?: string;
  lightWidth?: number;
}

/** A solid thing in the common look: an outline, shade and a warm rim below, and light above. */
export const solid = (
  d: string,
  fill: string,
  ink: string,
  width: number,
  { marks = '', dusk = ink, rim = `${palette.rim}b0`, rimWidth = 1, light = '#ffffff80', lightWidth = 1.2 }: Finish = {},
) =>
  line(d, ink, width * 2) +
  shape(d, fill) +
  (marks && clipped(d, marks)) +
  shape(d, shade(dusk)) +
  edge(d, 'below', width * rimWidth, rim) +
  edge(d, 'above', width * lightWidth, light);

/** An eye that looks to the right. */
export function eye(x: number, y: number, r: number, { iris = '', ink = '#1d1020' } = {}) {
  const pupil = iris ? r * 0.5 : r * 0.58;
  return (
    oval(x, y, r * 1.22, r * 1.22, ink) +
    oval(x, y, r, r, ball('#fff', '#fff 50%', '#b9d3ea')) +
    (iris ? oval(x + r * 0.16, y + r * 0.06, r * 0.74, r * 0.74, iris) : '') +
    oval(x + r * 0.2, y + r * 0.06, pupil, pupil * 1.08, '#1d1020') +
    oval(x - r * 0.04, y - r * 0.28, r * 0.26, r * 0.26, '#fff') +
    oval(x + r * 0.42, y + r * 0.34, r * 0.12, r * 0.12, '#ffffffcc')
  );
}

/** Returns random numbers from 0 to 1 that are the same in every build, so that pictures don't change by themselves. */
export function dice(seed: number) {
  let state = seed;
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let t = Math.imul(state ^ (state >>> 15), 1 | state);
    t = (t + Math.imul(t ^ (t >>> 7), 61 | t)) ^ t;
    return ((t ^ (t >>> 14)) >>> 0) / 2 ** 32;
  };
}

// Geometry. Paths use only the commands M, L, C, Q and Z, with absolute coordinates.

/** A smooth path through the points. A point that is given twice becomes a corner. */
export function smooth(through: Points, closed = true) {
  const points = pointsOf(through);
  const last = points.length - 1;
  const at = (i: number) => points[closed ? (i + points.length) % points.length : Math.min(last, Math.max(0, i))] as Point;
  let d = `M${pair(at(0))}`;
  for (let i = 0; i < points.length - (closed ? 0 : 1); i++) {
    const [a, b, c, e] = [at(i - 1), at(i), at(i + 1), at(i + 2)];
    if (b[0] === c[0] && b[1] === c[1]) continue;
    const first: Point = [b[0] + (c[0] - a[0]) / 6, b[1] + (c[1] - a[1]) / 6];
    const second: Point = [c[0] - (e[0] - b[0]) / 6, c[1] - (e[1] - b[1]) / 6];
    d += `C${pair(first)} ${pair(second)} ${pair(c)}`;
  }
  return closed ? `${d}Z` : d;
}

/** The outline of a long round thing, such as a tail or an arm. `along` has the points in its middle, each as 'x,y,half the width'. */
export function tube(along: string | readonly (readonly number[])[]): Point[] {
  const line = typeof along === 'string' ? numbersOf(along, 3) : along;
  const sides = line.map(([x = 0, y = 0, r = 0], i) => {
    const [fromX = x, fromY = y] = line[i - 1] ?? [];
    const [toX = x, toY = y] = line[i + 1] ?? [];
    const step = r / (Math.hypot(toX - fromX, toY - fromY) || 1);
    const [dx, dy] = [(toX - fromX) * step, (toY - fromY) * step];
    return [[x + dy, y - dx] as Point, [x - dy, y + dx] as Point] as const;
  });
  return [...sides.map((side) => side[0]), ...sides.map((side) => side[1]).reverse()];
}

export const polygon = (corners: Points) => `M${pointsOf(corners).map(pair).join('L')}Z`;

export const pointsOf = (points: Points) =>
  typeof points === 'string' ? numbersOf(points, 2).map(([x = 0, y = 0]): Point => [x, y]) : points;

function numbersOf(text: string, size: number) {
  return text.split(' ').map((part) => {
    const numbers = part.split(',').map(Number);
    if (numbers.length !== size || numbers.some(Number.isNaN))
      throw new Error(`"${part}" in "${text}" isn't ${size} numbers with commas between them`);
    return numbers;
  });
}

/** Moves every point of a path. */
export function bent(d: string, move: (point: Point) => Point) {
  return d.replace(/([MLCQ])([^MLCQZ]*)/g, (_, command: string, text: string) => {
    const numbers = (text.match(/-?\d*\.?\d+/g) ?? []).map(Number);
    const points: string[] = [];
    for (let i = 0; i + 1 < numbers.length; i += 2) {
      points.push(pair(move([numbers[i] as number, numbers[i + 1] as number])));
    }
    return command + points.join(' ');
  });
}

/** Moves the points of all paths and clips in a drawing. Ovals are moved, but keep their shape. */
export const bentDrawing = (drawing: string, move: (point: Point) => Point) =>
  drawing
    .replace(/( d="|#clip\|)([^")]*)/g, (_, start: string, d: string) => start + bent(d, move))
    .replace(/cx="([^"]*)" cy="([^"]*)"/g, (_, x: string, y: string) => {
      const [cx, cy] = move([Number(x), Number(y)]);
      return `cx="${short(cx)}" cy="${short(cy)}"`;
    });

/** The box around a drawing, without parts that are clipped. It ignores the moves made by `place`. */
export function bounds(drawing: string) {
  const [xs, ys]: [number[], number[]] = [[], []];
  const add = (point: Point) => {
    xs.push(point[0]);
    ys.push(point[1]);
    return point;
  };
  const open = drawing.replace(/<g clip-path[^>]*>.*?<\/g>/g, '');
  for (const [, d] of open.matchAll(/ d="([^"]*)/g)) bent(d ?? '', add);
  for (const [, x, y, rx, ry] of open.matchAll(/cx="([^"]*)" cy="([^"]*)" rx="([^"]*)" ry="([^"]*)"/g)) {
    add([Number(x) - Number(rx), Number(y) - Number(ry)]);
    add([Number(x) + Number(rx), Number(y) + Number(ry)]);
  }
  return { left: Math.min(...xs), right: Math.max(...xs), top: Math.min(...ys), bottom: Math.max(...ys) };
}

/** Writes a point for a path. */
export const pair = ([x, y]: Point) => `${short(x)} ${short(y)}`;

/** Writes a number with as few characters as possible, because SVG text is mostly numbers. */
export function short(value: number, digits = 1) {
  const factor = 10 ** digits;
  const text = String(Math.round(value * factor) / factor);
  if (text.startsWith('0.')) return text.slice(1);
  return text.startsWith('-0.') ? `-${text.slice(2)}` : text;
}
