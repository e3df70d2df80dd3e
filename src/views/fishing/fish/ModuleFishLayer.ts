import { Component } from '#engine/Component';
import type { Part, Room } from '../room/parts';

/** All fish of the sea: makes, moves and ends them. */
export class ModuleFishLayer extends Component implements Part {
  protected room!: Room;

  join(room: Room): void {
    this.room = room;
  }
}
