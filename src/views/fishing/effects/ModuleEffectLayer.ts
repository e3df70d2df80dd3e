import { Component } from '#engine/Component';
import type { Part, Room } from '../room/parts';

/** Coins, numbers and items that fly to a seat, and banners. */
export class ModuleEffectLayer extends Component implements Part {
  protected room!: Room;

  join(room: Room): void {
    this.room = room;
  }
}
