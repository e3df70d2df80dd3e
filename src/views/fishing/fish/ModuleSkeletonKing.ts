import type { ResponseOf } from '../../../../proto/messages';
import { AudioManager } from '../../../GameUtils/AudioManager';
import { dying, type End } from './ends';
import { ModuleStagedFish } from './ModuleStagedFish';
import { playOver } from './playOver';
import { Stand } from './stages';

/** How he gets to another place: he vanishes and comes up there. Else he leaps. */
const vanishes = 1;
const leap = 0.8;
/** He grows with every time that he is beaten. */
const size = { first: 0.8, more: 0.01, last: 0.9 };
const sound = (name: string) => AudioManager.sound(`effect/kulou/${name}`);

/** The Rock Star, king of the skeletons, plays on five places of his stage. */
export class ModuleSkeletonKing extends ModuleStagedFish {
  protected readonly roles = [44, 63];

  protected override changes({ FishInfo, OtherType = 0 }: ResponseOf<'FishInfoChangeResp'>): void {
    this.upHumanSkeleonPos(FishInfo?.Params[4] ?? 0, OtherType);
  }

  upHumanSkeleonPos(station: number, how: number): void {
    const { course } = this.motion;
    if (!this.isLive || !(course instanceof Stand)) return;
    if (how !== vanishes) {
      sound('rock_tiao');
      course.goTo(station, leap);
      this.act(['tianyue']);
      return;
    }
    sound('rock_chu');
    this.act(['xiaoshi'], () => {
      course.goTo(station);
      this.appears();
    });
  }

  override playStruck([hit = 0, hits = 0]: readonly number[]): void {
    const isNearlyBeaten = hit + 1 === hits;
    this.fishCfg = { ...this.fishCfg, scale: isNearlyBeaten ? size.last : size.first + size.more * hit };
    sound('rock_baoji');
    this.act(['tanzou2']);
    if (isNearlyBeaten) AudioManager.music('bg/scene1/bgm2');
  }

  override strike(blow: number, chair: number): void {
    super.strike(blow, chair);
    if (blow <= 1) AudioManager.music('bg/scene1/bgm3');
  }

  protected override arrive(isNew: boolean): void {
    if (isNew) this.appears();
    else super.arrive(isNew);
  }

  /** He loses his head, and sinks into the ground. */
  protected override leave(): End {
    sound('rock_taopao');
    AudioManager.music('bg/scene1/bgm4');
    playOver(this, 'res/ani/newfishani/miss', 'miss');
    const seconds = this.playAll(['duantou', 'xiaoshi']);
    return seconds > 0 ? dying(seconds) : super.leave();
  }

  private appears(): void {
    sound('rock_ru');
    this.act(['chuxian']);
  }
}
