import type { Matrix } from '../Matrix';
import type { SpriteFrame } from './SpriteFrame';
import type { Texture } from './Texture';

export type Blend = 'normal' | 'add' | 'multiply' | 'screen';

/** Triangles on one texture. Several nodes may show the same arrays. */
export interface Mesh {
  texture: Texture;
  /** x, y of each corner in the node's space, y up. */
  positions: Float32Array;
  /** Texture coordinates of each corner, 0 to 1 from the top left. */
  uvs: Float32Array;
  /** The triangles' corners; null when each four corners, in a circle, are a whole rectangle with an upright picture. */
  indices: Uint16Array | null;
  /** Colour of each corner as 0xAABBGGRR, multiplied with the mesh's own; none is white. */
  colors?: Uint32Array | undefined;
  /** How many of the indices and corners count; all of them if absent. */
  indexCount?: number;
  cornerCount?: number;
}

/** Left, bottom, right and top of a picture, in the node's space. */
export type Edges = Float64Array;

const edges = new Float64Array(4);

/** For a picture that is drawn at once: there is only one set of them, as numbers passed one by one would each take memory. */
export function between(left: number, bottom: number, right: number, top: number): Edges {
  edges[0] = left;
  edges[1] = bottom;
  edges[2] = right;
  edges[3] = top;
  return edges;
}

/** What a drawable writes itself with, once a frame, in the order in which it shall lie on the screen. */
export interface Pen {
  /** Opacity of the node being drawn, with that of its parents, 0 to 1. */
  alpha: number;
  quad(frame: SpriteFrame, edges: Edges, world: Matrix, color: number, blend?: Blend, grey?: boolean): void;
  mesh(mesh: Mesh, world: Matrix, color: number, blend?: Blend, grey?: boolean): void;
}
