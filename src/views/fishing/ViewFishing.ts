import type { Node } from '#engine/Node';
import { Sea } from '#GamePrefab/Sea';
import { SceneBase } from '../../common/SceneBase';
import { FuncCfg } from '../../data/FuncCfg';
import { GameSceneData } from '../../data/room/GameSceneData';
import type { ModuleEffectDownLayer } from './effects/ModuleEffectDownLayer';
import type { ModuleEffectLayer } from './effects/ModuleEffectLayer';
import type { ModuleFishLayer } from './fish/ModuleFishLayer';
import type { ModuleFishUILayer } from './hud/ModuleFishUILayer';
import type { Part, Room } from './room/parts';
import type { ModuleFishUInfoLayer } from './seats/ModuleFishUInfoLayer';
import type { ModuleBulletLayer } from './shots/ModuleBulletLayer';
import type { ModuleFishTouchLayer } from './shots/ModuleFishTouchLayer';
import type { ModuleNetLayer } from './shots/ModuleNetLayer';

/** The fishing room: makes its parts and joins them. */
export class ViewFishing extends SceneBase {
  cameraNode!: Node;
  /** Holds what bosses lay over the sea. */
  cont!: Node;
  fishLayer!: ModuleFishLayer;
  bulletLayer!: ModuleBulletLayer;
  netLayer!: ModuleNetLayer;
  touchLayer!: ModuleFishTouchLayer;
  effectDownLayer!: ModuleEffectDownLayer;
  effectLayer!: ModuleEffectLayer;
  seats!: ModuleFishUInfoLayer;
  ui!: ModuleFishUILayer;

  override onLoad(): void {
    const { fishLayer, bulletLayer, netLayer, touchLayer, effectDownLayer, effectLayer, seats, ui } = this;
    const room = {
      control: this,
      fish: fishLayer,
      bullets: bulletLayer,
      nets: netLayer,
      ui,
      seats,
      low: effectDownLayer,
      high: effectLayer,
    };
    const parts: Part[] = [fishLayer, bulletLayer, netLayer, touchLayer, effectDownLayer, effectLayer, seats, ui];
    for (const part of parts) part.join(room as unknown as Room);
  }

  override start(): void {
    const sea = FuncCfg.getSea(GameSceneData.getCacheRoomInfo() ?? {});
    if (sea) this.node.getComponentInChildren(Sea)?.show(sea);
  }

  /** From whoever leads the player here, once the scene stands. */
  setParams(_params: object): void {}
}
