import { Component } from '#engine/Component';
import type { Fish, Part, Room } from '../room/parts';

/** Seconds between two looks into the sea. */
const lookEvery = 0.25;

/** A part of the room about fish of some kinds: it looks whether one is there. */
export abstract class GuestPanel extends Component implements Part {
  protected room!: Room;
  protected abstract readonly kinds: readonly number[];
  private guest: Fish | null = null;
  private isHere = false;

  join(room: Room): void {
    this.room = room;
    // Who stays in a new scene comes to it anew.
    const forget = () => {
      this.guest = null;
    };
    room.follow({ begins: forget, changes: forget });
    this.schedule(() => this.look(), lookEvery);
  }

  protected abstract comes(guest: Fish): void;
  /** At each further look. */
  protected stays(_guest: Fish): void {}
  protected abstract goes(): void;

  private look(): void {
    const guest = this.room.fish.getAllFishes().find((fish) => this.isGuest(fish)) ?? null;
    const isNew = guest !== this.guest;
    this.guest = guest;
    if (guest && isNew) this.comes(guest);
    else if (guest) this.stays(guest);
    else if (this.isHere) this.goes();
    this.isHere = guest !== null;
  }

  private isGuest(fish: Fish): boolean {
    return this.kinds.includes(fish.kindId) && fish.left > 0 && !fish.chkIsSpecialCallFish();
  }
}
