import type { Component } from '#engine/Component';
import { sceneBase } from './sceneBase';

/** The fishing room's controller; null outside. Only the room itself may load its code. */
export function roomController(): Component | null {
  return sceneBase()?.node.getComponent('ViewFishing') ?? null;
}
