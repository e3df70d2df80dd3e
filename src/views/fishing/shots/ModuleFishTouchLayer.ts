import { Component } from '#engine/Component';
import type { Part, Room } from '../room/parts';

/** Takes the touches that no button wants. */
export class ModuleFishTouchLayer extends Component implements Part {
  protected room!: Room;

  join(room: Room): void {
    this.room = room;
  }
}
