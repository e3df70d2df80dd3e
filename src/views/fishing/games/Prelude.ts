import { GameSceneData } from '#data/room/GameSceneData';
import type { Node } from '#engine/Node';
import { Slot } from '../effects/Slot';
import { buttonsReach, onScreen } from '../room/freePlaces';
import { overCannon } from '../room/seatPlaces';
import { GameWait } from './GameWait';

/** The height above the cannon, and how far the sign with the countdown reaches to each side. */
const sign = { above: 155, half: 150 };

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
    const { x, y } = overCannon(GameSceneData.getUserChairId() ?? 0, sign.above, sign.above);
    const place = onScreen(x, y, buttonsReach.row + sign.half, 0);
    this.slot.show(this.prefab, place, (node) => node.getComponent(GameWait)?.count(seconds, over));
  }

  drop(): void {
    this.slot.clear();
  }
}
