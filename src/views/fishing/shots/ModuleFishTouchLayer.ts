import { Component } from '#engine/Component';
import type { Point } from '#engine/Matrix';
import type { TouchEvent } from '#engine/touch/TouchEvent';
import type { Part, Room } from '../room/parts';

/**
 * Passes on all touches that no button handles. The cannon doesn't tell fingers apart: it follows the one that moved last, and stops when
 * any is lifted.
 */
export class ModuleFishTouchLayer extends Component implements Part {
  private room!: Room;

  join(room: Room): void {
    this.room = room;
  }

  override onLoad(): void {
    const { events } = this.node;
    events.on('touchstart', (event: TouchEvent) => this.room.shooting.doTouchesBegin([pointOf(event)]), this);
    events.on('touchmove', (event: TouchEvent) => this.room.shooting.doTouchesMoved([pointOf(event)]), this);
    events.on('touchend', (event: TouchEvent) => this.room.shooting.doTouchesEnded([pointOf(event)]), this);
    events.on('touchcancel', () => this.room.shooting.doTouchesCancelled(), this);
  }
}

const pointOf = ({ x, y }: TouchEvent): Point => ({ x, y });
