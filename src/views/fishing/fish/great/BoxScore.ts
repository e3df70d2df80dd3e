import { GameSceneData } from '#data/room/GameSceneData';
import type { Label } from '#engine/text/Label';
import { fullNumber } from '#GameUtils/numbers';
import { observe } from '#network/message/observe';
import { FishTag } from '../FishTag';

/** The amount that the devouring chest would pay the player now, written below it. It grows with every bullet that the chest swallows. */
export class BoxScore extends FishTag {
  protected readonly above = -128;
  score!: Label;

  override onLoad(): void {
    this.tell(this.fish.Times * GameSceneData.getPaoTimes(GameSceneData.getUserChairId()));
    observe(this, 'Boxscore', ({ FishScore = 0 }) => this.tell(FishScore));
  }

  private tell(score: number): void {
    this.score.string = fullNumber(score);
  }
}
