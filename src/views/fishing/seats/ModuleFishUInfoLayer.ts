import { Component } from '#engine/Component';
import type { Part, Room } from '../room/parts';

/** The four seats around the table. */
export class ModuleFishUInfoLayer extends Component implements Part {
  protected room!: Room;

  join(room: Room): void {
    this.room = room;
  }
}
