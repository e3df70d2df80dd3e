import type { Matrix } from '../Matrix';
import type { SpriteFrame } from './SpriteFrame';
import type { Texture } from './Texture';

export type Blend = 'normal' | 'add' | 'multiply' | 'screen';

/** Triangles that share a texture. Several nodes may show the same arrays. */
export interface Mesh {
  texture: Texture;
  /** x, y of each corner in the node's space, y up. */
  positions: Float32Array;
  /** Texture coordinates of each corner, 0 to 1 from the top left. */
  uvs: Float32Array;
  /** Three corners for each triangle. Null if every four corners, in order around the edge, form an upright rectangle of the picture. */
  indices: Uint16Array | null;
  /** The colour of each corner as 0xAABBGGRR, multiplied by the mesh's own colour. White if absent. */
  colors?: Uint32Array | undefined;
  /** How many of the indices and corners are used; all of them if absent. */
  indexCount?: number;
  cornerCount?: number;
}

/** The left, bottom, right and top edge of a picture, in the node's space. */
export type Edges = Float64Array;

const edges = new Float64Array(4);

/**
 * Returns the edges for a picture that is drawn at once. There is only one such array, and each call overwrites it: passing four numbers
 * instead would allocate memory for each picture.
 */
export function between(left: number, bottom: number, right: number, top: number): Edges {
  edges[0] = left;
  edges[1] = bottom;
  edges[2] = right;
  edges[3] = top;
  return edges;
}

/** What a `Drawable` draws itself with, once a frame. What is drawn later lies in front. */
export interface Pen {
  /** The opacity of the current node, multiplied by that of its parents, 0 to 1. */
  alpha: number;
  quad(frame: SpriteFrame, edges: Edges, world: Matrix, color: number, blend?: Blend, grey?: boolean): void;
  mesh(mesh: Mesh, world: Matrix, color: number, blend?: Blend, grey?: boolean): void;
}
