import { Component } from '#engine/Component';
import type { TouchEvent } from '#engine/touch/TouchEvent';
import type { Part, Room } from '../room/parts';

/** Takes the touches that no button wants. Of several fingers the one put down last leads; when it goes, the one before takes over. */
export class ModuleFishTouchLayer extends Component implements Part {
  private room!: Room;
  private fingers: TouchEvent[] = [];

  join(room: Room): void {
    this.room = room;
  }

  override onLoad(): void {
    const { events } = this.node;
    events.on('touchstart', this.onTouchStart, this);
    events.on('touchmove', this.onTouchMove, this);
    events.on('touchend', this.onTouchEnd, this);
    events.on('touchcancel', this.onTouchCancel, this);
  }

  private onTouchStart(event: TouchEvent): void {
    this.fingers.push(event);
    this.room.shooting.doTouchesBegin([pointOf(event)]);
  }

  private onTouchMove(event: TouchEvent): void {
    const place = this.fingers.findIndex(({ id }) => id === event.id);
    if (place >= 0) this.fingers[place] = event;
    if (place === this.fingers.length - 1) this.room.shooting.doTouchesMoved([pointOf(event)]);
  }

  private onTouchEnd(event: TouchEvent): void {
    if (!this.passOn(event)) this.room.shooting.doTouchesEnded([pointOf(event)]);
  }

  private onTouchCancel(event: TouchEvent): void {
    if (!this.passOn(event)) this.room.shooting.doTouchesCancelled();
  }

  /** True while another finger still leads. */
  private passOn({ id }: TouchEvent): boolean {
    const before = this.fingers.at(-1);
    this.fingers = this.fingers.filter((finger) => finger.id !== id);
    const leader = this.fingers.at(-1);
    if (leader && leader !== before) this.room.shooting.doTouchesMoved([pointOf(leader)]);
    return leader !== undefined;
  }
}

function pointOf({ x, y }: TouchEvent): { x: number; y: number } {
  return { x, y };
}
