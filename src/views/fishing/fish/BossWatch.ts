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
import { isNew } from './Motion';
import type { Shoal } from './Shoal';

/** How a boss comes and goes if it differs from the usual: most are announced at once, and their sea and music end when they go. */
interface Manners {
  /** Seconds from the boss's arrival to its announcement, because it swims in from afar, or another show comes first. */
  announcedAfter?: number;
  /** There is no banner and no horn, because the boss has a show of its own. Only the sea and the music change. */
  isQuiet?: true;
  /** Instead of a banner and a horn, the boss leaps at the player and roars. */
  roars?: true;
  /** The sea changes as soon as the boss arrives, even if the boss is never announced. */
  bringsSeaAtOnce?: true;
  /** Seconds from the announcement until the sea changes, because clouds cover it first. */
  cloudsClose?: number;
  /** How long the sea and the music stay after the boss was caught: in seconds, or until its catcher has seen all winnings. */
  caught?: number | 'allTold';
  /** How long the sea and the music stay after the boss got away: in seconds, or until it can't be seen any more. */
  escapes?: number | 'outOfSight';
  /** If another boss is still there, its music starts again. */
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
  // Clouds hide the tiger while the sea changes. Its end takes the same time whether it was caught or not.
  [GreatFish.WhiteTiger]: { ...fromAfar, bringsSeaAtOnce: true, caught: 2.5, escapes: 2.5 },
  [GreatFish.BlackTortoise]: { isQuiet: true, caught: 6 },
  // The marshal isn't announced: his panel and his voice are enough.
  [GreatFish.Marshal]: { bringsSeaAtOnce: true },
  [GreatFish.LadySkeleton]: { cloudsClose: 1, caught: 4.6, escapes: 'outOfSight', returnsMusic: true },
  [GreatFish.PigMonk]: { caught: 'allTold' },
  [GreatFish.MonkeyKing]: { caught: 'allTold' },
  ...Object.fromEntries(yearBeasts.map((kind) => [kind, yearBeast])),
};
const mannersOf = (kind: number): Manners => manners[kind] ?? {};

/** Announces the bosses of this room and starts their music. When the last boss has gone, the room's own music returns. */
export class BossWatch {
  constructor(
    private readonly room: Room,
    private readonly shoal: Shoal,
  ) {}

  /**
   * Called when a fish has joined the sea. `age` is how many seconds ago it arrived, so players who join later see the announcement, too,
   * unless the boss has been beaten by then.
   */
  come({ kindId: kind, isBeaten }: ModuleFishBase, age: number): void {
    const { announcedAfter = 0, isQuiet, bringsSeaAtOnce, cloudsClose } = mannersOf(kind);
    const { control, scenery } = this.room;
    if (bringsSeaAtOnce) scenery.outBossChangeBg(true, kind);
    const row = rowOf(kind);
    if (!row) return;
    const delay = announcedAfter - age;
    // Players who return to a hidden game don't see the announcements of all bosses that came meanwhile.
    if (isQuiet || isBeaten || GlobalManager.isEnterBackGround) this.dress(row);
    else if (delay > 0) control.scheduleOnce(() => this.announce(row), delay);
    else this.announce(row, isNew(age) ? cloudsClose : 0);
  }

  /** Called when a fish has gone. `escapes` is true if nobody has caught it. */
  gone(fish: ModuleFishBase, escapes = false): void {
    const { control, turns } = this.room;
    const farewell = mannersOf(fish.kindId)[escapes ? 'escapes' : 'caught'] ?? 0;
    const restore = () => this.restore(fish.kindId);
    if (farewell === 'outOfSight') whenGone(fish.node, () => control.isValid && restore());
    else if (farewell === 'allTold') turns.whenFree(restore, { chair: fish.ownerChairId });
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

  /** The bosses of this room that are alive, in the order in which they came. */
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

  /** Shows the boss's sea and plays its music, unless it was caught before. */
  private dress(row: BossRow): void {
    if (!this.isThere(row.kindId)) return;
    this.room.scenery.outBossChangeBg(true, row.kindId);
    play(row);
  }
}

/** Returns the announcement of a kind, or undefined if the kind is no boss in this room. */
export function rowOf(kind: number): BossRow | undefined {
  const room = getCacheRoomInfo();
  return room ? FuncCfg.getBossCfg(kind, room) : undefined;
}

function play(row: BossRow | undefined): void {
  const track = pick(row?.audio ?? []);
  if (track) AudioManager.music(track);
}
