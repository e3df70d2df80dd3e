import type { Area } from './MeshBuilder';
import type { Mesh } from './Pen';

/** A colour for each corner of a picture or a text, as 0xRRGGBB. */
export type Corners = [lowerLeft: number, lowerRight: number, upperLeft: number, upperRight: number];

/** Gives each corner of a mesh the colour that belongs to its place in the area. */
export function shade(mesh: Mesh, area: Area, corners: Corners): Mesh {
  const { positions } = mesh;
  mesh.colors = Uint32Array.from({ length: positions.length / 2 }, (_, i) => {
    const x = ((positions[i * 2] as number) - area.left) / area.width;
    const y = ((positions[i * 2 + 1] as number) - area.bottom) / area.height;
    return blend(corners, x, y);
  });
  return mesh;
}

/** The mixture of the four corners' colours at a place (0 to 1 each way), as 0xAABBGGRR. */
export function blend([lowerLeft, lowerRight, upperLeft, upperRight]: Corners, x: number, y: number): number {
  const s = Math.max(0, Math.min(1, x));
  const t = Math.max(0, Math.min(1, y));
  const channel = (shift: number) => {
    const at = (color: number) => (color >> shift) & 255;
    const lower = at(lowerLeft) * (1 - s) + at(lowerRight) * s;
    const upper = at(upperLeft) * (1 - s) + at(upperRight) * s;
    return Math.round(lower * (1 - t) + upper * t);
  };
  return ((255 << 24) | (channel(0) << 16) | (channel(8) << 8) | channel(16)) >>> 0;
}
