import { whenGone } from '#common/windows/whenGone';
import { FuncCfg } from '#data/FuncCfg';
import { getCacheRoomInfo } from '#data/room/kinds';
import { AudioManager } from '#GameUtils/AudioManager';
import { GAME_SFX } from '#GameUtils/GAME_SFX';
import { GlobalManager } from '#GameUtils/GlobalManager';
import { GreatFish } from '#rules/GreatFish';
import { pick } from '#rules/pick';
import { yearBeasts } from '#rules/sea/stages';
import type { BossRow } from '#rules/Tables';
import type { Room } from '../room/parts';
import type { ModuleFishBase } from './ModuleFishBase';
import type { Shoal } from './Shoal';

/** How a boss comes and goes, where that isn't the usual way: announced at once, and gone together with its sea and its music. */
interface Manners {
  /** Seconds from its arrival to its announcement: it swims in from afar, or another show brings it first. */
  announcedAfter?: number;
  /** Nothing announces it but its sea and its music: it has a show of its own. */
  isQuiet?: true;
  /** It leaps at the player and roars, in place of a banner and a horn. */
  roars?: true;
  /** The sea changes as soon as it arrives, also if the boss is never announced. */
  bringsSeaAtOnce?: true;
  /** Seconds from its announcement until the sea changes: clouds close over it first. */
  cloudsClose?: number;
  /** How long its sea and its music stay when it was caught, in seconds or until its catcher has seen all that was won. */
  caught?: number | 'allTold';
  /** The same when it gets away. */
  escapes?: number | 'outOfSight';
  /** Another boss that remains gets its own music back. */
  returnsMusic?: true;
}

const fromAfar: Manners = { announcedAfter: 5 };
const yearBeast: Manners = { roars: true, caught: 6, escapes: 'outOfSight' };

const manners: Readonly<Record<number, Manners>> = {
  [GreatFish.DevouringChest]: { announcedAfter: 7 },
  [GreatFish.Hippocampus]: fromAfar,
  [GreatFish.GoldenPig]: fromAfar,
  [GreatFish.FirePhoenix]: fromAfar,
  [GreatFish.IcePhoenix]: fromAfar,
  [GreatFish.RockStar]: { announcedAfter: 2.8 },
  [GreatFish.ThunderDragon]: { announcedAfter: 2.3 },
  // Clouds hide it while the sea changes. Its end takes as long, whoever has won.
  [GreatFish.WhiteTiger]: { ...fromAfar, bringsSeaAtOnce: true, caught: 2.5, escapes: 2.5 },
  [GreatFish.BlackTortoise]: { isQuiet: true, caught: 6 },
  // His panel and his voice tell of him.
  [GreatFish.Marshal]: { bringsSeaAtOnce: true },
  [GreatFish.LadySkeleton]: { cloudsClose: 1, caught: 4.6, escapes: 'outOfSight', returnsMusic: true },
  [GreatFish.PigMonk]: { caught: 'allTold' },
  [GreatFish.MonkeyKing]: { caught: 'allTold' },
  ...Object.fromEntries(yearBeasts.map((kind) => [kind, yearBeast])),
};
const mannersOf = (kind: number): Manners => manners[kind] ?? {};

/** Seconds after which a boss that is found in the sea hides behind no clouds any more. */
const fresh = 2;

/** Announces bosses of this room with their music, and gives the room its own back when the last of them has gone. */
export class BossWatch {
  constructor(
    private readonly room: Room,
    private readonly shoal: Shoal,
  ) {}

  /** A fish of that kind has been in the sea for `age` seconds. Players who find a boss there are told of it, too. */
  come(kind: number, age: number): void {
    const { announcedAfter = 0, isQuiet, bringsSeaAtOnce, cloudsClose } = mannersOf(kind);
    const { control, scenery } = this.room;
    if (bringsSeaAtOnce) scenery.outBossChangeBg(true, kind);
    const row = rowOf(kind);
    if (!row) return;
    const delay = announcedAfter - age;
    // Players who come back to the game aren't told of all the bosses that have come meanwhile.
    if (isQuiet || GlobalManager.isEnterBackGround) this.dress(row);
    else if (delay > 0) control.scheduleOnce(() => this.announce(row), delay);
    else this.announce(row, age < fresh ? cloudsClose : 0);
  }

  /** `escapes`: nobody has caught it. */
  gone(fish: ModuleFishBase, escapes = false): void {
    const { control, turns } = this.room;
    const farewell = mannersOf(fish.kindId)[escapes ? 'escapes' : 'caught'] ?? 0;
    const restore = () => this.restore(fish.kindId);
    if (farewell === 'outOfSight') whenGone(fish.node, () => control.isValid && restore());
    else if (farewell === 'allTold') turns.whenFree(restore, undefined, fish.ownerChairId);
    else if (farewell > 0) control.scheduleOnce(restore, farewell);
    else restore();
  }

  private restore(kind: number): void {
    if (!this.isThere(kind)) this.room.scenery.outBossChangeBg(false, kind);
    if (!rowOf(kind)) return;
    const left = this.living().at(-1);
    if (!left) this.room.scenery.chkMusic();
    else if (mannersOf(kind).returnsMusic) play(rowOf(left.kindId));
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
    if (mannersOf(row.kindId).roars) high.onNianshouComing(row.kindId);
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

/** Undefined for a kind that is no boss in this room. */
export function rowOf(kind: number): BossRow | undefined {
  const room = getCacheRoomInfo();
  return room ? FuncCfg.getBossCfg(kind, room) : undefined;
}

function play(row: BossRow | undefined): void {
  const track = pick(row?.audio ?? []);
  if (track) AudioManager.music(track);
}
