import { SkeletonData } from '../animation/SkeletonData';
import type { SkeletonSource } from '../animation/SkeletonSource';
import { skeletonFile } from '../animation/skeletonFile';
import type { Mesh, Pen } from '../draw/Pen';
import { SpriteFrame } from '../draw/SpriteFrame';
import { Texture } from '../draw/Texture';

export const page = new Texture(null, 100, 100);

/** Returns skeleton data as if it had been loaded. Each picture is 20 wide and 10 high, with its joint in the middle. */
export function testSkeleton(data: Partial<SkeletonSource>, textureOf: (picture: string) => Texture = () => page): SkeletonData {
  const { pictures = {}, bones = [{ name: 'root' }], slots = [], animations = {}, skins, aliases } = data;
  const origins = Object.fromEntries(Object.keys(pictures).map((name): [string, [number, number]] => [name, [10, 5]]));
  const file = skeletonFile({ bones, slots, animations, skins, aliases }, { atlas: { pages: [], frames: {} }, origins });
  const names = Object.keys(pictures);
  return new SkeletonData(file, (name) => new SpriteFrame(name, textureOf(name), names.indexOf(name) * 20, 0, 20, 10, 20, 10));
}

/** A pen that remembers the meshes that were drawn. */
export class TestPen implements Pen {
  alpha = 1;
  meshes: { mesh: Mesh; blend: string }[] = [];
  quad(): void {}
  mesh(mesh: Mesh, _world: unknown, _color: number, blend = 'normal'): void {
    this.meshes.push({ mesh, blend });
  }
}
