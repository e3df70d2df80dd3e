import type { Blend, Mesh } from '../draw/Pen';
import type { Texture } from '../draw/Texture';
import type { Picture } from './Picture';
import type { Pose } from './Pose';
import type { SkeletonData, Slot } from './SkeletonData';

/** Neighbouring slots of a skeleton that have the same texture and blend mode. They are drawn as one mesh. */
export class SkeletonLayer {
  readonly blend: Blend;
  private readonly slots: { number: number; slot: Slot }[] = [];

  constructor(
    readonly texture: Texture,
    readonly glow: boolean,
  ) {
    this.blend = glow ? 'add' : 'normal';
  }

  add(number: number, slot: Slot): void {
    this.slots.push({ number, slot });
  }

  createMesh(): Mesh {
    const corners = this.slots.length * 4;
    return {
      texture: this.texture,
      positions: new Float32Array(corners * 2),
      uvs: new Float32Array(corners * 2),
      indices: null,
    };
  }

  /** Writes the visible slots of a solved pose into a mesh. */
  write(pose: Pose, mesh: Mesh): void {
    const { positions, uvs } = mesh;
    const { spaces } = pose;
    let colors: Uint32Array | undefined;
    let at = 0;
    for (const { number, slot } of this.slots) {
      const picture = pose.pictures[number];
      const alpha = pose.alpha[number] as number;
      if (!picture || alpha <= 0 || picture.frame.texture !== this.texture) continue;
      const { left, right, top, bottom, frame } = picture;
      const space = slot.bone * 6;
      const a = spaces[space] as number;
      const b = spaces[space + 1] as number;
      const c = spaces[space + 2] as number;
      const d = spaces[space + 3] as number;
      const x = (spaces[space + 4] as number) + a * left + c * bottom;
      const y = (spaces[space + 5] as number) + b * left + d * bottom;
      const width = right - left;
      const height = top - bottom;
      positions[at] = x;
      positions[at + 1] = y;
      positions[at + 2] = x + a * width;
      positions[at + 3] = y + b * width;
      positions[at + 4] = x + a * width + c * height;
      positions[at + 5] = y + b * width + d * height;
      positions[at + 6] = x + c * height;
      positions[at + 7] = y + d * height;
      uvs[at] = frame.u0;
      uvs[at + 1] = frame.v1;
      uvs[at + 2] = frame.u1;
      uvs[at + 3] = frame.v1;
      uvs[at + 4] = frame.u1;
      uvs[at + 5] = frame.v0;
      uvs[at + 6] = frame.u0;
      uvs[at + 7] = frame.v0;
      const corner = at / 2;
      at += 8;
      if (alpha >= 1 && slot.color === 0xffffff && !colors) continue;
      // This is the first slot that isn't white: from here on every corner needs a colour.
      if (!colors) {
        colors = mesh.colors ?? new Uint32Array(this.slots.length * 4);
        colors.fill(0xffffffff);
      }
      const color = ((Math.round(Math.min(alpha, 1) * 255) << 24) | slot.color) >>> 0;
      colors.fill(color, corner, corner + 4);
    }
    mesh.colors = colors;
    mesh.cornerCount = at / 2;
  }
}

/** Groups the slots into layers. `shown` has the pictures that animations show in the slots, by the slot's number. */
export function layersOf({ slots, skins }: Pick<SkeletonData, 'slots' | 'skins'>, shown: ReadonlyMap<number, Picture[]>): SkeletonLayer[] {
  const layers: SkeletonLayer[] = [];
  slots.forEach((slot, number) => {
    const pictures: (Picture | null | undefined)[] = [slot.picture, ...(shown.get(number) ?? [])];
    for (const skin of skins.values()) pictures.push(skin[number]);
    // If a slot's pictures lie on several textures, the slot belongs to several layers.
    for (const texture of new Set(pictures.flatMap((picture) => (picture ? [picture.frame.texture] : [])))) {
      let layer = layers.at(-1);
      if (layer?.texture !== texture || layer.glow !== slot.glow) {
        layer = new SkeletonLayer(texture, slot.glow);
        layers.push(layer);
      }
      layer.add(number, slot);
    }
  });
  return layers;
}
