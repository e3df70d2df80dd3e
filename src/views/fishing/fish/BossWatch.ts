import { whenGone } from '#common/windows/whenGone';
import { FuncCfg } from '#data/FuncCfg';
import { getCacheRoomInfo } from '#data/room/kinds';
import { AudioManager } from '#GameUtils/AudioManager';
import { GAME_SFX } from '#GameUtils/GAME_SFX';
import { GlobalManager } from '#GameUtils/GlobalManager';
import { GreatFish } from '#rules/GreatFish';
import { pick } from '#rules/pick';
import { FishRole } from '#rules/room/FishRole';
import type { BossRow } from '#rules/Tables';
import type { Room } from '../room/parts';
import type { ModuleFishBase } from './ModuleFishBase';
import type { Shoal } from './Shoal';

/** Seconds between the coming of a kind and its announcement: they swim in from afar. */
const later: Readonly<Record<number, number>> = {
  55: 5,
  [GreatFish.StormLion]: 5,
  [GreatFish.DevouringChest]: 7,
  306: 5,
  307: 5,
  308: 5,
  [GreatFish.Hippocampus]: 5,
  [GreatFish.GoldenPig]: 5,
  [GreatFish.FirePhoenix]: 5,
  [GreatFish.IcePhoenix]: 5,
  [GreatFish.WhiteTiger]: 5,
  // Another show brings them first.
  [GreatFish.RockStar]: 2.8,
  [GreatFish.ThunderDragon]: 2.3,
};
/** Clouds hide the sea while it changes: seconds until they have closed, and until they are no news any more. */
const clouds: Readonly<Record<number, number>> = { [GreatFish.LadySkeleton]: 1 };
const fresh = 2;
/** Seconds in which the white tiger vanishes. Its sea and its music stay until then. */
const vanishes = 2.5;
/** Those of who was caught stay as well until its show lets it go: a lady fades away, a Kirin's or the tortoise's win has to fly. */
const flies = 6;
const lingers: Readonly<Record<number, number>> = { [GreatFish.LadySkeleton]: 4.6, [GreatFish.BlackTortoise]: flies };
/** Heroes strike for their catcher first, as soon as that has seen what else was won. */
const strikers: readonly number[] = [GreatFish.PigMonk, GreatFish.MonkeyKing];
const isYearBeast = (kind: number) => kind >= 1400 && kind <= 1459;
/** Who gets away with a show keeps sea and music until that is over. */
const staysInSight = (kind: number) => isYearBeast(kind) || kind === GreatFish.LadySkeleton;
/** Those leave their music to the boss that remains. */
const loud: readonly number[] = [FishRole.Marshal, FishRole.LadySkeleton, FishRole.GoldMarshal, FishRole.GoldLadySkeleton];

/** Announces bosses of this room with their music, and gives the room its own back when the last of them has gone. */
export class BossWatch {
  constructor(
    private readonly room: Room,
    private readonly shoal: Shoal,
  ) {}

  /** One of that kind is in the sea, for so many seconds by now. Who finds it there is told of it, too. */
  come(kind: number, age: number): void {
    const row = rowOf(kind);
    const { control, scenery } = this.room;
    // Clouds hide the tiger while the sea changes. Of the marshal his panel and his voice tell.
    if (kind === GreatFish.WhiteTiger || kind === GreatFish.Marshal) scenery.outBossChangeBg(true, kind);
    if (!row) return;
    const delay = (later[kind] ?? 0) - age;
    // Who comes back to the game isn't told of all who came meanwhile. The tortoise has a show of its own.
    if (GlobalManager.isEnterBackGround || kind === GreatFish.BlackTortoise) this.dress(row);
    else if (delay > 0) control.scheduleOnce(() => this.announce(row), delay);
    else this.announce(row, age < fresh ? clouds[kind] : 0);
  }

  /** `isFleeing`: nobody has caught it. */
  gone(fish: ModuleFishBase, isFleeing = false): void {
    const { control, low } = this.room;
    const { kindId, ownerChairId } = fish;
    const shown = isYearBeast(kindId) ? flies : lingers[kindId];
    if (kindId === GreatFish.WhiteTiger) control.scheduleOnce(() => this.restore(fish), vanishes);
    else if (isFleeing && staysInSight(kindId)) whenGone(fish.node, () => control.isValid && this.restore(fish));
    else if (!isFleeing && strikers.includes(kindId)) low.inTurn(() => this.restore(fish), undefined, ownerChairId);
    else if (!isFleeing && shown) control.scheduleOnce(() => this.restore(fish), shown);
    else this.restore(fish);
  }

  private restore({ kindId, newType }: ModuleFishBase): void {
    if (!this.isThere(kindId)) this.room.scenery.outBossChangeBg(false, kindId);
    if (!rowOf(kindId)) return;
    const left = this.living().at(-1);
    if (!left) this.room.scenery.chkMusic();
    else if (loud.includes(newType)) play(rowOf(left.kindId));
  }

  /** Bosses of this room, in the order in which they came. */
  living(): ModuleFishBase[] {
    return this.shoal.all.filter((fish) => fish.isLive && rowOf(fish.kindId));
  }

  private isThere(kind: number): boolean {
    return this.shoal.all.some((fish) => fish.isLive && fish.kindId === kind);
  }

  private announce(row: BossRow, clouded = 0): void {
    const { high, control } = this.room;
    if (clouded > 0) control.scheduleOnce(() => this.dress(row), clouded);
    else this.dress(row);
    if (isYearBeast(row.kindId)) high.onNianshouComing(row.kindId);
    else {
      high.onBossComing(row);
      AudioManager.sound(GAME_SFX.bosscoming);
    }
  }

  /** The sea and the music become the boss's, unless it was caught before. */
  private dress(row: BossRow): void {
    if (!this.isThere(row.kindId)) return;
    this.room.scenery.outBossChangeBg(true, row.kindId);
    play(row);
  }
}

/** Of a kind that is a boss in this room. */
export function rowOf(kind: number): BossRow | undefined {
  const room = getCacheRoomInfo();
  return room ? FuncCfg.getBossCfg(kind, room) : undefined;
}

function play(row: BossRow | undefined): void {
  const track = pick(row?.audio ?? []);
  if (track) AudioManager.music(track);
}
