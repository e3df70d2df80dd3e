/*
 * Lets Pixi draw `PictureElement`s in its own batches: the base class collects the elements and
 * calls one of the two packing methods here, which write six 32-bit values for each corner.
 * Pictures get four corners from their edges, meshes as many as `attributeSize` says. Both methods
 * apply the element's matrix and put the texture's number and `roundPixels` into one value. The
 * batchers share a single shader.
 */
import { Batcher, type BatcherOptions, BatchGeometry, ExtensionType, type Shader } from 'pixi.js';
import type { PictureElement } from './PictureElement';
import { createShader } from './shader';

/**
 * Created by the first batcher with its `maxTextures`; later ones take it as it is, whatever their
 * own options say.
 */
let shader: Shader | null = null;

/** Packs pictures and meshes into the vertex buffer: place, texture coordinates, colour, texture number and grey flag. */
export class PictureBatcher extends Batcher {
  static extension = { type: [ExtensionType.Batcher], name: 'pictures' } as const;

  geometry = new BatchGeometry();
  shader: Shader;
  /**
   * Pixi picks the batcher by this name, so it has to equal the `batcherName` of the elements.
   */
  name = PictureBatcher.extension.name;
  /** Numbers of 32 bits for one corner. */
  vertexSize = 6;

  constructor(options: BatcherOptions) {
    super(options);
    shader ??= createShader(options.maxTextures as number);
    this.shader = shader;
  }

  packQuadAttributes(element: unknown, floats: Float32Array, ints: Uint32Array, at: number, textureId: number): void {
    const quad = element as PictureElement;
    const { a, b, c, d, tx, ty } = quad.transform;
    const { left, bottom, right, top, u0, v0, u1, v1, tint } = quad;
    // Texture 3 with `roundPixels` 1 gives 0x30001.
    const flags = (textureId << 16) | quad.roundPixels;
    floats[at] = a * left + c * top + tx;
    floats[at + 1] = b * left + d * top + ty;
    floats[at + 2] = u0;
    floats[at + 3] = v0;
    ints[at + 4] = tint;
    ints[at + 5] = flags;
    floats[at + 6] = a * right + c * top + tx;
    floats[at + 7] = b * right + d * top + ty;
    floats[at + 8] = u1;
    floats[at + 9] = v0;
    ints[at + 10] = tint;
    ints[at + 11] = flags;
    floats[at + 12] = a * right + c * bottom + tx;
    floats[at + 13] = b * right + d * bottom + ty;
    floats[at + 14] = u1;
    floats[at + 15] = v1;
    ints[at + 16] = tint;
    ints[at + 17] = flags;
    floats[at + 18] = a * left + c * bottom + tx;
    floats[at + 19] = b * left + d * bottom + ty;
    floats[at + 20] = u0;
    floats[at + 21] = v1;
    ints[at + 22] = tint;
    ints[at + 23] = flags;
  }

  packAttributes(element: unknown, floats: Float32Array, ints: Uint32Array, start: number, textureId: number): void {
    const mesh = element as PictureElement;
    const { a, b, c, d, tx, ty } = mesh.transform;
    const { positions, uvs, colors, tint } = mesh;
    const flags = (textureId << 16) | mesh.roundPixels;
    let at = start;
    for (let i = 0; i < mesh.attributeSize; i++) {
      const x = positions[i * 2] as number;
      const y = positions[i * 2 + 1] as number;
      floats[at] = a * x + c * y + tx;
      floats[at + 1] = b * x + d * y + ty;
      floats[at + 2] = uvs[i * 2] as number;
      floats[at + 3] = uvs[i * 2 + 1] as number;
      ints[at + 4] = colors ? multiply(colors[i] as number, tint) : tint;
      ints[at + 5] = flags;
      at += 6;
    }
  }
}

/** Two colours as 0xAABBGGRR. */
function multiply(one: number, two: number): number {
  if (two === 0xffffffff) return one;
  const part = (shift: number) => ((((one >>> shift) & 255) * ((two >>> shift) & 255)) / 255) << shift;
  // `|` gives a signed number, and `>>> 0` makes it unsigned again, so 0x80ffffff doesn't turn
  // negative. Each part loses its fraction in the shift: 128 times 128 gives 64.
  return (part(0) | part(8) | part(16) | part(24)) >>> 0;
}
