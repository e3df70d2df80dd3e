/*
 * Turns pictures and meshes into rectangles of four corners, six 32-bit values each, and appends
 * them to the buffer inherited from `PictureList`. A drawing call first asks `find` for the
 * texture, which may open a new run, then reserves room with `take`, and then writes transformed
 * places, texture coordinates, tint and flags. `floats` and `ints` are two views of the same
 * memory, so places and colours can lie side by side. `echo` instead copies the newest rectangles
 * of the current run and recolours one of the two sets.
 */
import type { Echo } from '../draw/Echo';
import type { Blend, Edges, Mesh, Pen } from '../draw/Pen';
import type { SpriteFrame } from '../draw/SpriteFrame';
import type { Matrix } from '../Matrix';
import type { Uploaded } from './Card';
import { cornerSize, PictureList } from './PictureList';
import { greyFlag, lightFlag } from './shader';

/** Writes the corners of everything that is drawn into the frame's list. All shapes are stored as rectangles. */
export class ListPen extends PictureList implements Pen {
  /**
   * Opacity from 0 to 1, which `tintOf` puts into what is drawn from now on. Rectangles already in
   * the list keep theirs.
   */
  alpha = 1;

  quad(frame: SpriteFrame, edges: Edges, world: Matrix, color: number, blend: Blend = 'normal', grey = false): void {
    // This has to come before `take`: a run that is opened here starts at the current count, so a
    // rectangle reserved earlier would fall outside it.
    const known = this.find(frame.texture, blend);
    if (!known) return;
    const at = this.take(1);
    // Read only after `take`, which replaces both views when the buffer has to grow.
    const { floats, ints } = this;
    const { a, b, c, d, tx, ty } = world;
    const left = edges[0] as number;
    const bottom = edges[1] as number;
    const right = edges[2] as number;
    const top = edges[3] as number;
    const u0 = known.u + frame.u0 * known.width;
    const v0 = known.v + frame.v0 * known.height;
    const u1 = known.u + frame.u1 * known.width;
    const v1 = known.v + frame.v1 * known.height;
    const flags = known.surface.place | flagsOf(blend, grey);
    const tint = this.tintOf(color);
    // The corners go around the edge, left top, right top, right bottom, left bottom, because the
    // shared indices join them as 0, 1, 2 and 0, 2, 3.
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

  mesh(mesh: Mesh, world: Matrix, color: number, blend: Blend = 'normal', grey = false): void {
    const known = this.find(mesh.texture, blend);
    if (!known) return;
    const flags = known.surface.place | flagsOf(blend, grey);
    const tint = this.tintOf(color);
    const { indices, positions, uvs, colors } = mesh;
    if (!indices) {
      const count = (mesh.cornerCount ?? mesh.positions.length / 2) / 4;
      this.rectangles(this.take(count), count, known, mesh, world, tint, flags);
      return;
    }
    const indexCount = mesh.indexCount ?? indices.length;
    for (let i = 0; i < indexCount; ) {
      // Two triangles with a common side are stored as one rectangle. A single triangle becomes a rectangle whose last two corners are the
      // same.
      const two = i + 6 <= indexCount && indices[i + 3] === indices[i] && indices[i + 4] === indices[i + 2];
      // With the indices 0, 1, 2, 0, 2, 3, the fourth corner is the 3 at `i + 5`. A lone 0, 1, 2
      // repeats corner 2, so its second triangle has no area. Pairs in another order, such as 0,
      // 1, 2, 2, 1, 3, take two rectangles.
      const last = i + (two ? 5 : 2);
      let at = this.take(1);
      const { floats, ints } = this;
      for (let side = 0; side < 4; side++, at += cornerSize) {
        const corner = indices[side < 3 ? i + side : last] as number;
        const x = positions[corner * 2] as number;
        const y = positions[corner * 2 + 1] as number;
        floats[at] = world.a * x + world.c * y + world.tx;
        floats[at + 1] = world.b * x + world.d * y + world.ty;
        floats[at + 2] = known.u + (uvs[corner * 2] as number) * known.width;
        floats[at + 3] = known.v + (uvs[corner * 2 + 1] as number) * known.height;
        ints[at + 4] = colors ? multiply(colors[corner] as number, tint) : tint;
        ints[at + 5] = flags;
      }
      i += two ? 6 : 3;
    }
  }

  /** Draws the last `wanted` rectangles again in a single colour, behind or in front of themselves. */
  echo(wanted: number, { x, y, color, alpha, blend }: Echo, behind: boolean): void {
    // If a picture was split into several runs, only its last part gets an echo.
    const count = Math.min(wanted, this.count - (this.run?.start ?? this.count));
    // Without an open run, `count` is 0 and nothing below has an effect.
    const length = count * 4 * cornerSize;
    const copy = this.take(count);
    const from = copy - length;
    const { floats, ints } = this;
    // Both views share their memory, so this copies the floats too, bit by bit.
    ints.copyWithin(copy, from, copy);
    const rgb = ((color & 255) << 16) | (color & 0xff00) | ((color >> 16) & 255);
    const light = blend === 'add' ? lightFlag : 0;
    // Later rectangles cover earlier ones. For an echo behind, the original set is recoloured and
    // the copy on top keeps the picture; otherwise the copy is recoloured.
    const start = behind ? from : copy;
    for (let at = start; at < start + length; at += 4 * cornerSize) {
      const known = ints[at + 5] as number;
      // Pictures that only add light have no shadow and no flash. All corners of a picture have the same opacity.
      const tint = known & lightFlag ? 0 : ((((ints[at + 4] as number) >>> 24) * alpha) << 24) | rgb;
      const flags = (known & ~(greyFlag | lightFlag)) | light;
      for (let corner = at; corner < at + 4 * cornerSize; corner += cornerSize) {
        // The places are already transformed, so the shift isn't rotated or scaled with the
        // picture.
        floats[corner] = (floats[corner] as number) + x;
        floats[corner + 1] = (floats[corner + 1] as number) + y;
        ints[corner + 4] = tint;
        ints[corner + 5] = flags;
      }
    }
  }

  /** Writes rectangles. Their fourth corner is calculated from the other three, which also works for rotated and slanted ones. */
  private rectangles(from: number, count: number, known: Uploaded, mesh: Mesh, world: Matrix, tint: number, flags: number): void {
    const { floats, ints } = this;
    const { positions, uvs, colors } = mesh;
    const { a, b, c, d, tx, ty } = world;
    const { u, v, width, height } = known;
    for (let i = 0, at = from; i < count * 8; i += 8, at += 24) {
      const x0 = a * (positions[i] as number) + c * (positions[i + 1] as number) + tx;
      const y0 = b * (positions[i] as number) + d * (positions[i + 1] as number) + ty;
      const x1 = a * (positions[i + 2] as number) + c * (positions[i + 3] as number) + tx;
      const y1 = b * (positions[i + 2] as number) + d * (positions[i + 3] as number) + ty;
      const x2 = a * (positions[i + 4] as number) + c * (positions[i + 5] as number) + tx;
      const y2 = b * (positions[i + 4] as number) + d * (positions[i + 5] as number) + ty;
      // Only the first and third corners' texture coordinates are read, so the mesh's part of the
      // texture has to be an upright rectangle with these two as opposite corners.
      const u0 = u + (uvs[i] as number) * width;
      const v0 = v + (uvs[i + 1] as number) * height;
      const u1 = u + (uvs[i + 4] as number) * width;
      const v1 = v + (uvs[i + 5] as number) * height;
      floats[at] = x0;
      floats[at + 1] = y0;
      floats[at + 2] = u0;
      floats[at + 3] = v0;
      ints[at + 4] = tint;
      ints[at + 5] = flags;
      floats[at + 6] = x1;
      floats[at + 7] = y1;
      floats[at + 8] = u1;
      floats[at + 9] = v0;
      ints[at + 10] = tint;
      ints[at + 11] = flags;
      floats[at + 12] = x2;
      floats[at + 13] = y2;
      floats[at + 14] = u1;
      floats[at + 15] = v1;
      ints[at + 16] = tint;
      ints[at + 17] = flags;
      floats[at + 18] = x0 + x2 - x1;
      floats[at + 19] = y0 + y2 - y1;
      floats[at + 20] = u0;
      floats[at + 21] = v1;
      ints[at + 22] = tint;
      ints[at + 23] = flags;
    }
    if (!colors) return;
    // A second pass replaces the plain tints, as here each of the four corners has a colour of its
    // own, even the calculated one.
    for (let i = 0, at = from + 4; i < count * 4; i++, at += cornerSize) ints[at] = multiply(colors[i] as number, tint);
  }

  /** Combines a colour with the current opacity, as 0xAABBGGRR. */
  private tintOf(color: number): number {
    // 0xff8000 at opacity 0.5 becomes 0x7f0080ff: 127.5 loses its fraction in the shift, and red
    // and blue change places. The bit operators give a signed number, so opaque white is -1.
    return ((this.alpha * 255) << 24) | ((color & 255) << 16) | (color & 0xff00) | ((color >> 16) & 255);
  }
}

function flagsOf(blend: Blend, grey: boolean): number {
  return (grey ? greyFlag : 0) | (blend === 'add' ? lightFlag : 0);
}

/** Multiplies two colours, both 0xAABBGGRR. */
function multiply(one: number, two: number): number {
  // White leaves the other colour as it is. The tint is signed, hence -1, while the mesh's colour
  // is compared as an unsigned number.
  if (two === -1) return one;
  if (one === 0xffffffff) return two;
  return channel(one, two, 0) | channel(one, two, 8) | channel(one, two, 16) | channel(one, two, 24);
}

function channel(one: number, two: number, shift: number): number {
  return ((((one >>> shift) & 255) * ((two >>> shift) & 255)) / 255) << shift;
}
