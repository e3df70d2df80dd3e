import { Component } from '#engine/Component';
import type { Part, Room } from '../room/parts';

/** The root of everything that lies over the sea. */
export class ModuleFishUILayer extends Component implements Part {
  protected room!: Room;

  join(room: Room): void {
    this.room = room;
  }
}
