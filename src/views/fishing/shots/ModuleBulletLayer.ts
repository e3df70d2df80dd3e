import { Component } from '#engine/Component';
import type { Part, Room } from '../room/parts';

/** All bullets in flight. */
export class ModuleBulletLayer extends Component implements Part {
  protected room!: Room;

  join(room: Room): void {
    this.room = room;
  }
}
