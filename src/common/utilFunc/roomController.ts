import type { Component } from '#engine/Component';
import { sceneBase } from '../mgr/sceneBase';

/** What others use of the fishing room's controller. Only the room itself may load its code. */
type RoomController = Component & { ui?: { dragonKingInfoLayer?: Component | null } };

/** Null outside the fishing room. */
export function roomController(): RoomController | null {
  return sceneBase()?.node.getComponent('ViewFishing') ?? null;
}
