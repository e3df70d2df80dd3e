import { GameSceneData } from '#data/room/GameSceneData';
import { clock } from '#engine/time/Clock';
import { AudioManager } from '#GameUtils/AudioManager';
import { GlobalManager } from '#GameUtils/GlobalManager';
import { observe } from '#network/message/observe';
import type { ResponseOf } from '#proto/messages';
import { FishRole } from '#rules/room/FishRole';
import { middle } from '../effects/placeOfCatch';
import { emptyBox } from '../prizes/dragonDeaths';
import type { Fish, Room, Winnings } from '../room/parts';
import { overCannon } from '../room/seatPlaces';
import { soundAt } from '../seats/earshot';
import { type Finale, type FinaleStep, finales, poolShare, readStep, type Told } from './finaleSteps';
import { overSeat, placeOfTally, Tally } from './Tally';

/** The `OtherType` of a message that says who holds the dragon's treasure boxes. */
const boxes = 3;
/**
 * Seconds from a strike to its hit, if both are in one message or the strike takes long, and seconds from the last hit until the boss
 * leaves.
 */
const hits = 1;
const bows = 1;
/**
 * Seconds from the last strike until the share of the pool is shown. If another strike isn't followed by the next one for `atMost` seconds,
 * it was the last.
 */
const afterwards = 4;
const atMost = 12;
/** Seconds between two checks whether the share can be shown. */
const lookEvery = 0.25;

/** One strike of a beaten boss, and what it has won. */
interface Blow {
  step: FinaleStep;
  finale: Finale;
  told: Told;
  boss: Fish | undefined;
  claim: Winnings;
}

/**
 * Handles great bosses that were beaten. They strike and kill other fish for their catcher. The win grows with each strike, and is paid
 * after the last one.
 */
export class Finales {
  /** What each fight has won so far, by chair and role. */
  private readonly tallies = new Map<string, Tally>();
  /** The time from which on the share of the Rock Star's pool can be shown. */
  private sharedFrom = 0;

  constructor(private readonly room: Room) {
    room.follow({ begins: () => this.clear() });
    observe(room.control, 'GhostKingOnDeadResq', (step) => this.onStep(step));
    // Players who join during the dragon's fight are told here who already has a treasure box.
    observe(room.control, 'FishInfoChangeResp', ({ FishInfo, OtherType }) => {
      if (FishInfo?.Type !== FishRole.Dragon || OtherType !== boxes) return;
      // The players' ids come after three other numbers.
      for (const user of FishInfo.Params.slice(3)) room.low.dropBox(user, true);
    });
    observe(room.control, 'GhostKingReturnScoreResp', (share) => this.onShare(share));
  }

  private clear(): void {
    this.sharedFrom = 0;
    for (const key of this.tallies.keys()) this.breakOff(key);
  }

  private breakOff(key: string): void {
    this.tallies.get(key)?.breakOff();
    this.tallies.delete(key);
  }

  private onStep(step: FinaleStep): void {
    const { ChairId: chair = 0, FishType = FishRole.RockStar, FinalWinScore = 0, Params, UserOut } = step;
    const finale = finales[FishType];
    if (!finale) return;
    const { control, fish, ledger } = this.room;
    const told = readStep(finale, step);
    if (finale.role === FishRole.RockStar) this.sharedFrom = clock.now() + 1000 * (told.isLast || UserOut ? afterwards : atMost);
    const bosses = fish.getAllFishes().filter(({ kindId }) => finale.kinds.includes(kindId));
    // A called boss may be there together with another one of the same role. Then the second parameter says which of them was beaten.
    const boss = bosses.find(({ kindId }) => kindId === Params[1]) ?? bosses[0];
    if (told.strikes && !UserOut) {
      const { strikes } = finale.sounds;
      boss?.strike(told.blow, chair, Params[0], told.ends);
      if (strikes) AudioManager.sound(strikes);
    }
    // Before it is beaten, a boss may kill fish, too. They are paid for like any others.
    if (!told.strikes && !told.isCounted) this.room.catches.deal({ ChairID: chair, DeadInfo: step.FishInfo });
    if (!told.isCounted) return;
    const claim = ledger.owe(chair, told.isLast && !UserOut ? FinalWinScore : 0);
    const count = () => this.count({ step, finale, told, boss, claim });
    const isSeenLater = finale.phase === undefined || (finale.endsLate && told.isLast);
    if (isSeenLater && !UserOut) control.scheduleOnce(count, hits);
    else count();
  }

  /** Called when a strike hits: it kills fish and the win grows. After the last strike the boss leaves. */
  private count({ step, finale, told, boss, claim }: Blow): void {
    const { ChairId: chair = 0, FinalWinScore = 0, FishInfo, UserOut } = step;
    const key = `${chair} ${finale.role}`;
    this.room.catches.takeAlong(chair, FishInfo, this.tallies.get(key)?.place ?? placeOfTally());
    if (told.isLast && finale.phase === undefined && !UserOut) this.room.control.scheduleOnce(() => this.end(boss, chair), bows);
    else if (told.isLast) this.end(boss, chair);
    if (UserOut || GlobalManager.isEnterBackGround) {
      claim.pay();
      if (told.isLast && finale.role === FishRole.Dragon) emptyBox(chair);
      this.breakOff(key);
      return;
    }
    for (const sound of finale.sounds.counts) soundAt(chair, sound);
    if (!finale.isCalm) this.room.scenery.shakeScreen(GameSceneData.isOwnChair(chair) ? 2 : 1);
    const tally = this.tallyOf(key, chair, finale);
    tally.count(told);
    if (!told.isLast) return;
    this.tallies.delete(key);
    // A boss that was caught in its last second may have left already. Then only the message says which one it was.
    const KindID = boss?.kindId ?? finale.kinds.find((kind) => kind === step.Params[1]) ?? finale.kinds[0] ?? 0;
    const win = { KindID, Score: FinalWinScore, ownerChairId: chair, Cannon: 0, claim, Params: [] };
    tally.end(() => this.room.low.tellWin(win, overCannon(chair, overSeat, overSeat)));
  }

  private tallyOf(key: string, chair: number, finale: Finale): Tally {
    const known = this.tallies.get(key);
    if (known && !known.hasGivenUp) return known;
    const tally = new Tally(this.room.turns, chair, finale);
    this.tallies.set(key, tally);
    return tally;
  }

  private end(boss: Fish | undefined, chair: number): void {
    if (!boss?.isValid) return;
    this.room.fish.removeDeadFish(boss);
    boss.onDead(chair);
    this.room.items.lock.drop(boss.fishId);
  }

  /** The server sends the share with the last strike, or before. It is shown after that strike. */
  private onShare({ ChairID: chair = 0, Score = 0, CfgMul = 0, ShowPoolVal = 0 }: ResponseOf<'GhostKingReturnScoreResp'>): void {
    const { control, ledger, low, turns } = this.room;
    const claim = ledger.owe(chair, Score);
    const KindID = finales[FishRole.RockStar]?.kinds[0];
    const win = { KindID, Type: poolShare, Score, ownerChairId: chair, Cannon: 0, claim, Params: [CfgMul, ShowPoolVal] };
    const tell = () => {
      if (clock.now() < this.sharedFrom) control.scheduleOnce(tell, lookEvery);
      else turns.whenFree(() => low.tellWin(win, middle()));
    };
    if (GlobalManager.isEnterBackGround) claim.pay();
    else control.scheduleOnce(tell, afterwards);
  }
}
