import { type Area, MeshBuilder } from './MeshBuilder';
import type { Mesh } from './Pen';
import type { SpriteFrame } from './SpriteFrame';

/** A picture whose edges keep their size while its middle stretches. If the area is too small for the edges, they shrink evenly. */
export function slicedMesh(frame: SpriteFrame, area: Area, borders: [number, number, number, number]): Mesh {
  const [left, top, right, bottom] = borders;
  const squeezeX = Math.min(1, area.width / (left + right || 1));
  const squeezeY = Math.min(1, area.height / (top + bottom || 1));
  const x = [0, left * squeezeX, area.width - right * squeezeX, area.width].map((value) => area.left + value);
  const y = [0, bottom * squeezeY, area.height - top * squeezeY, area.height].map((value) => area.bottom + value);
  const s = [0, left / frame.width, 1 - right / frame.width, 1];
  const t = [0, bottom / frame.height, 1 - top / frame.height, 1];
  const mesh = new MeshBuilder();
  for (let row = 0; row < 3; row++) {
    for (let column = 0; column < 3; column++) {
      mesh.patch(
        frame,
        x[column] as number,
        y[row] as number,
        x[column + 1] as number,
        y[row + 1] as number,
        s[column],
        t[row],
        s[column + 1],
        t[row + 1],
      );
    }
  }
  return mesh.build(frame.texture);
}

/** The picture repeated side by side from the lower left, and cut off at the area's right and top. */
export function tiledMesh(frame: SpriteFrame, area: Area): Mesh {
  const mesh = new MeshBuilder();
  for (let y = 0; y < area.height - 0.01; y += frame.height) {
    for (let x = 0; x < area.width - 0.01; x += frame.width) {
      const width = Math.min(frame.width, area.width - x);
      const height = Math.min(frame.height, area.height - y);
      const left = area.left + x;
      const bottom = area.bottom + y;
      mesh.patch(frame, left, bottom, left + width, bottom + height, 0, 0, width / frame.width, height / frame.height);
    }
  }
  return mesh.build(frame.texture);
}
