import { CaiShenData } from '#data/CaiShenData';
import { delay, moveTo, parallel, removeSelf, scaleTo, sequence } from '#engine/actions/index';
import type { Skeleton } from '#engine/animation/Skeleton';
import { Component } from '#engine/Component';
import type { Point } from '#engine/Matrix';
import { AudioManager } from '#GameUtils/AudioManager';

/** Seconds that the god stands in the sea, and takes to the player's seat. Other players only see him at the seat, for `visits`. */
const greets = 2;
const walks = 1;
const visits = 1.5;
const sizeAtSeat = 0.4;
const hurry = 2;

/** The clouds part and show the god of wealth, who comes with a player who has just sat down. */
export class CaiShenEnter extends Component {
  clouds!: Skeleton;
  god!: Skeleton;

  override onLoad(): void {
    this.clouds.onEvent = () => {
      const { node } = this.god;
      node.active = true;
      node.scale = 0.5;
      node.runAction(sequence(scaleTo(0.2, 1.08), scaleTo(0.1, 1)));
    };
  }

  /** Shows the god at this level. At higher levels he moves in another way. */
  initAni(level: number): void {
    this.god.setAnimation(0, CaiShenData.getDataByLv(level)?.Animation ?? 'Caishen_01', true);
  }

  /** Greets the player in the middle of the screen, and then goes to their seat. */
  lead({ x, y }: Point): void {
    AudioManager.sound(AudioManager.GAME_SFX.act_start, false, 0.6);
    this.node.runAction(sequence(delay(greets), parallel(moveTo(walks, x, y), scaleTo(walks, sizeAtSeat)), removeSelf()));
  }

  /** Appears at another player's seat. */
  visit({ x, y }: Point): void {
    this.node.setPosition(x, y);
    this.node.setScale(sizeAtSeat);
    this.clouds.timeScale = hurry;
    this.node.runAction(sequence(delay(visits), removeSelf()));
  }
}
