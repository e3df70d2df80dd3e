import { playStrip } from '#common/animations/strips';
import { FuncCfg } from '#data/FuncCfg';
import type { Sprite } from '#engine/draw/Sprite';
import { lookOf } from '../fishing/fish/looks';

/** Shows a beast moving, as in the sea. Only for kinds that are drawn as strips of pictures. */
export function showSwimming(picture: Sprite, kind: number): void {
  const row = FuncCfg.getFishCfg(kind);
  const look = row && lookOf(row);
  if (look && 'stem' in look) playStrip(picture, look.atlas, look.stem, row.swim[1] ?? 0, { loops: true, seconds: 2 / 30 });
}
