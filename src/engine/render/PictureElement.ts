import type { TextureSource } from 'pixi.js';
import { Matrix } from '../Matrix';

const nothing: Float32Array = new Float32Array();
const noIndices = new Uint16Array();

/** One picture or mesh on its way to the batcher. The elements are kept and filled anew every frame. */
export class PictureElement {
  readonly batcherName = 'pictures';
  readonly topology = 'triangle-list';
  packAsQuad = true;
  attributeSize = 4;
  indexSize = 6;
  roundPixels = 0;
  blendMode = 'normal';
  transform = new Matrix();
  /** 0xAABBGGRR. */
  tint = 0xffffffff;

  left = 0;
  bottom = 0;
  right = 0;
  top = 0;
  u0 = 0;
  v0 = 0;
  u1 = 0;
  v1 = 0;

  positions: Float32Array = nothing;
  uvs: Float32Array = nothing;
  indices: Uint16Array = noIndices;
  colors: Uint32Array | null = null;
  readonly indexOffset = 0;
  readonly attributeOffset = 0;

  /** The batcher asks an element's texture for its source; here the element answers for it. */
  readonly texture = this;
  _source!: TextureSource;

  // Written by the batcher.
  _textureId = 0;
  _attributeStart = 0;
  _indexStart = 0;
  _batcher: unknown = null;
  _batch: unknown = null;
}
