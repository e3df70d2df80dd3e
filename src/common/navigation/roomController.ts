import type { Component } from '#engine/Component';
import { sceneBase } from './sceneBase';

/** The fishing room's controller, or null outside of the room. Only the room itself may import the controller's code. */
export function roomController(): Component | null {
  return sceneBase()?.node.getComponent('ViewFishing') ?? null;
}
