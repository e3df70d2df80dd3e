import { Component } from '#engine/Component';
import type { Part, Room } from '../room/parts';

/** Shows of catches that lie under the seats. */
export class ModuleEffectDownLayer extends Component implements Part {
  protected room!: Room;

  join(room: Room): void {
    this.room = room;
  }
}
