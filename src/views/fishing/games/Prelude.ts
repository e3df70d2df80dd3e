import { GameSceneData } from '#data/room/GameSceneData';
import type { Node } from '#engine/Node';
import { Slot } from '../effects/Slot';
import { overCannon } from '../room/seatPlaces';
import { GameWait } from './GameWait';

/** The height above the cannon. */
const above = 155;

/** A countdown above the player's cannon until a game that was won begins. */
export class Prelude {
  private readonly slot: Slot;

  constructor(
    layer: Node,
    private readonly prefab: string,
  ) {
    this.slot = new Slot(layer);
  }

  /** `over` is called if the player hasn't started the game in time. */
  show(seconds: number, over: () => void): void {
    this.drop();
    const place = overCannon(GameSceneData.getUserChairId() ?? 0, above, above);
    this.slot.show(this.prefab, place, (node) => node.getComponent(GameWait)?.count(seconds, over));
  }

  drop(): void {
    this.slot.clear();
  }
}
