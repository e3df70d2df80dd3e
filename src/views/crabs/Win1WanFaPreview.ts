import type { Skeleton } from '#engine/animation/Skeleton';
import type { Node } from '#engine/Node';
import type { RoomRow } from '#rules/Tables';
import { dressGate } from '../lobby/dressGate';
import { SeaInvitation } from './SeaInvitation';

const dragonGirl = 3;

/** Invites players of the octopus's sea to the dragon girl's, and players of hers to the dragon king's. */
export class Win1WanFaPreview extends SeaInvitation {
  readonly gate!: Skeleton;
  readonly titleImg!: Node;
  protected level = dragonGirl;
  protected opensAt = 1000;

  /** `level` is the sea in which the player is now. `cannon` is the multiple that opens the next one. */
  setData(level: number, cannon: number): void {
    this.level = level + 1;
    this.opensAt = cannon;
  }

  protected override show(room: RoomRow): void {
    super.show(room);
    this.setTitle(this.level === dragonGirl ? 'game_86' : 'game_87');
    dressGate(this.gate, this.titleImg, room);
  }
}
