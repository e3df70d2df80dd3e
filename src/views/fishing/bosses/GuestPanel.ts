import { Component } from '#engine/Component';
import type { Fish, Part, Room } from '../room/parts';

/** Seconds between two searches for the fish. */
const lookEvery = 0.25;

/** A panel that is shown as long as a fish of certain kinds is in the sea. */
export abstract class GuestPanel extends Component implements Part {
  protected room!: Room;
  protected abstract readonly kinds: readonly number[];
  private guest: Fish | null = null;
  private isHere = false;

  join(room: Room): void {
    this.room = room;
    // When a new scene begins, a fish that is still there is handled as if it had just come.
    const forget = () => {
      this.guest = null;
    };
    room.follow({ begins: forget, changes: forget });
    this.schedule(() => this.look(), lookEvery);
  }

  protected abstract comes(guest: Fish): void;
  /** Called every time that the fish is found again. */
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
