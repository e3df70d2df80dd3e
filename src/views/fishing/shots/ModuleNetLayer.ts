import { Component } from '#engine/Component';
import type { Part, Room } from '../room/parts';

/** The nets that open where bullets hit. */
export class ModuleNetLayer extends Component implements Part {
  protected room!: Room;

  join(room: Room): void {
    this.room = room;
  }
}
