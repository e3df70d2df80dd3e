/** Materials for the frames, plates and buttons of windows: light from above, dark outlines, and a shine on top. */

/** A vertical gradient, as a list of colours from top to bottom. */
export type Ramp = readonly [offset: number, color: string][];

export const gold: Ramp = [
  [0, '#fff6c4'],
  [0.28, '#ffd25a'],
  [0.55, '#f0a52c'],
  [1, '#9c5a10'],
];
export const panel: Ramp = [
  [0, '#2f6bb8'],
  [0.5, '#1f4d8f'],
  [1, '#12305f'],
];
export const night: Ramp = [
  [0, '#0a1c3c'],
  [1, '#12305f'],
];

/** A button's material: its face, the thick edge below it, and its outline. */
export interface Material {
  face: Ramp;
  edge: string;
  line: string;
}

export const materials: Record<'green' | 'yellow' | 'blue' | 'red', Material> = {
  green: {
    face: [
      [0, '#b9f57c'],
      [0.5, '#55c534'],
      [1, '#1f8a1f'],
    ],
    edge: '#0f5a12',
    line: '#0b3f0d',
  },
  yellow: {
    face: [
      [0, '#fff09a'],
      [0.5, '#ffb52e'],
      [1, '#e07a0c'],
    ],
    edge: '#9a4a05',
    line: '#5a2603',
  },
  blue: {
    face: [
      [0, '#9be6ff'],
      [0.5, '#35a4ee'],
      [1, '#1560c4'],
    ],
    edge: '#0b3c86',
    line: '#08275a',
  },
  red: {
    face: [
      [0, '#ffab8c'],
      [0.5, '#f0503a'],
      [1, '#b71f1f'],
    ],
    edge: '#7a0f14',
    line: '#4a070c',
  },
};

let names = 0;

/** Collects the definitions and shapes of a picture. */
export class Canvas {
  private readonly defs: string[] = [];
  private readonly shapes: string[] = [];

  constructor(
    readonly width: number,
    readonly height: number,
  ) {}

  /** Adds a vertical gradient, and returns the paint that uses it. */
  ramp(stops: Ramp): string {
    const id = `r${++names}`;
    const list = stops.map(([offset, color]) => `<stop offset="${offset}" stop-color="${color}"/>`).join('');
    this.defs.push(`<linearGradient id="${id}" x1="0" y1="0" x2="0" y2="1">${list}</linearGradient>`);
    return `url(#${id})`;
  }

  /** Adds a light that gets weaker from the middle outwards, and returns the paint that uses it. */
  glow(color: string, from = 1, middle = 0.5): string {
    const id = `r${++names}`;
    this.defs.push(
      `<radialGradient id="${id}"><stop offset="0" stop-color="${color}" stop-opacity="${from}"/><stop offset="${middle}" stop-color="${color}" stop-opacity="${from * 0.45}"/><stop offset="1" stop-color="${color}" stop-opacity="0"/></radialGradient>`,
    );
    return `url(#${id})`;
  }

  rect(x: number, y: number, width: number, height: number, radius: number, fill: string, more = ''): this {
    return this.add(`<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}" ${more}/>`);
  }

  circle(x: number, y: number, radius: number, fill: string, more = ''): this {
    return this.add(`<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}" ${more}/>`);
  }

  path(d: string, fill: string, more = ''): this {
    return this.add(`<path d="${d}" fill="${fill}" ${more}/>`);
  }

  add(shape: string): this {
    this.shapes.push(shape);
    return this;
  }

  toString(): string {
    const { width, height } = this;
    return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}"><defs>${this.defs.join('')}</defs>${this.shapes.join('')}</svg>`;
  }
}

/** A shiny button that fills its picture. */
export function button(width: number, height: number, { face, edge, line }: Material, radius = height * 0.46): string {
  const art = new Canvas(width, height);
  const thick = Math.round(height * 0.09);
  return art
    .rect(1, 1, width - 2, height - 2, radius, line)
    .rect(4, 4, width - 8, height - 8, radius - 3, edge)
    .rect(4, 4, width - 8, height - 8 - thick, radius - 3, art.ramp(face))
    .rect(6, 6, width - 12, height - 12 - thick, radius - 5, 'none', 'stroke="#fff" stroke-opacity=".28" stroke-width="2"')
    .rect(radius * 0.42, 7.5, width - radius * 0.84, height * 0.3, height * 0.15, '#fff', 'opacity=".42"')
    .toString();
}
