import { CaiShenData } from '#data/CaiShenData';
import { delay, moveTo, parallel, removeSelf, scaleTo, sequence } from '#engine/actions/index';
import type { Skeleton } from '#engine/animation/Skeleton';
import { Component } from '#engine/Component';
import type { Point } from '#engine/Matrix';
import { AudioManager } from '#GameUtils/AudioManager';

/** Seconds that he stands in the sea, and on his way to the seat; others only see him there, for a moment. */
const greets = 2;
const walks = 1;
const visits = 1.5;
const sizeAtSeat = 0.4;
const hurry = 2;

/** Clouds part, and the god of wealth stands there: he has come with a player who sits down. */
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

  /** How rich he has become shows in what he does. */
  initAni(level: number): void {
    this.god.setAnimation(0, CaiShenData.getDataByLv(level)?.Animation ?? 'Caishen_01', true);
  }

  /** From the screen's middle to the player's own seat. */
  lead({ x, y }: Point): void {
    AudioManager.sound(AudioManager.GAME_SFX.act_start, false, 0.6);
    this.node.runAction(sequence(delay(greets), parallel(moveTo(walks, x, y), scaleTo(walks, sizeAtSeat)), removeSelf()));
  }

  /** At somebody else's seat. */
  visit({ x, y }: Point): void {
    this.node.setPosition(x, y);
    this.node.setScale(sizeAtSeat);
    this.clouds.timeScale = hurry;
    this.node.runAction(sequence(delay(visits), removeSelf()));
  }
}
