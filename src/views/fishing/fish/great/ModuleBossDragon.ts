import type { FishItemInfo } from '#cache/proto/schema';
import { FuncCfg } from '#data/FuncCfg';
import { AudioManager } from '#GameUtils/AudioManager';
import { GreatFish } from '#rules/GreatFish';
import { FishRole } from '#rules/room/FishRole';
import type { Course } from '#rules/sea/stages';
import type { FishRow } from '#rules/Tables';
import { dying, type End } from '../ends';
import { addHitShape } from '../hitShape';
import { type Bones, lookOf } from '../looks';
import type { SeaClock } from '../SeaClock';
import { ModuleStagedFish } from './ModuleStagedFish';

/** The god's head. When he is beaten, it laughs and throws coins with every strike. */
const head: Bones = { skeletons: ['res/ani/newfishani/logjsqj'], moves: { swims: 'jiesuang', strikes: ['jiesuang'] } };
/** Seconds until the god roars for the first time, and between two roars. */
const roars = { first: 10, every: 50 };
/** Seconds between two snorts of the god. */
const snorts = 8;
const sound = (name: string) => AudioManager.sound(`effect/bossDragon/${name}`);

/** The dragon of the thunder god. Before its last fight it turns into the god himself. */
export class ModuleBossDragon extends ModuleStagedFish {
  bossDragonLevel: 1 | 2 = 1;
  protected readonly roles = [FishRole.Dragon];

  override init(row: FishRow, record: FishItemInfo, course: Course, sea: SeaClock): void {
    super.init(row, record, course, sea);
    const [hit = 0, hits = 0] = record.Params ?? [];
    if (hits > 0 && hit + 1 >= hits) this.turnIntoGod();
  }

  override playStruck([hit = 0, hits = 0]: readonly number[]): void {
    sound('L_Hou1');
    if (this.bossDragonLevel === 2) this.act(['gongji']);
    else if (hit + 1 < hits) this.act(['2'], () => sound('L_Dj1'));
    else {
      sound('L_Qie_1');
      this.act(['2', '3'], () => this.BossDragonAni2());
    }
  }

  BossDragonAni2(): void {
    this.turnIntoGod();
    this.show(true);
  }

  override strike(blow: number, chair: number): void {
    if (this.look !== head) {
      sound('L_Dead_1');
      this.look = head;
      this.show(false);
    }
    super.strike(blow, chair);
  }

  BossDragonAttackM(): void {
    if (!this.isLive || this.inVisible) return;
    sound('L_Hou2');
    sound('L_Chao_1');
    if (this.play('gongji') > 0) this.picture.addAnimation(0, this.look.moves.swims, true);
  }

  protected override arrive(isNew: boolean): void {
    AudioManager.music(`bg/L_Bgm${this.bossDragonLevel}`);
    if (!isNew) {
      super.arrive(isNew);
      return;
    }
    // The sound waits for the next frame, when the dragon can be seen.
    this.scheduleOnce(() => sound(`L_Chu${this.bossDragonLevel}`));
    if (this.bossDragonLevel === 2) {
      sound('L_Chu_1');
      // `play` instead of `act`, because shots can hit the god from the first moment on.
      if (this.playAll(['chuchang', 'daiji_Guodu']) > 0) this.picture.addAnimation(0, this.look.moves.swims, true);
      return;
    }
    this.act(['1', 'move']);
  }

  /** The god rises once more, and his treasure falls to the ground. */
  protected override die(): End {
    sound('L_Diao');
    this.look = lookOfGod() ?? this.look;
    this.show(false);
    return super.die();
  }

  protected override leave(): End {
    const seconds = this.play(this.look.moves.leaves);
    return seconds > 0 ? dying(seconds) : super.leave();
  }

  private turnIntoGod(): void {
    const god = FuncCfg.getFishCfg(GreatFish.DragonGod);
    const look = lookOfGod();
    if (!god || !look) return;
    this.bossDragonLevel = 2;
    this.look = look;
    this.fishCfg = { ...this.fishCfg, scale: god.scale, circle: god.circle, vertex: god.vertex };
    this.removePhysicsBody();
    addHitShape(this.node, this.fishCfg);
    this.schedule(() => {
      if (this.isLive && !this.inVisible) sound('L_Dj2');
    }, snorts);
    this.scheduleOnce(() => {
      this.BossDragonAttackM();
      this.schedule(() => this.BossDragonAttackM(), roars.every);
    }, roars.first);
  }
}

function lookOfGod(): Bones | null {
  const god = FuncCfg.getFishCfg(GreatFish.DragonGod);
  const look = god && lookOf(god);
  return look && 'moves' in look ? look : null;
}
