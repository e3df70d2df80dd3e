import { Mgr } from '#common/Mgr';
import { type Refusals, tellRefusal } from '#common/page/refusals';
import { BagData } from '#data/BagData';
import { GameSceneData } from '#data/room/GameSceneData';
import { clock } from '#engine/time/Clock';
import { AudioManager } from '#GameUtils/AudioManager';
import { gamestate } from '#GameUtils/gamestate';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { observe } from '#network/message/observe';
import { SocketMananger } from '#network/socket/SocketMananger';
import type { Draft, RequestOf, ResponseOf } from '#proto/messages';
import { ItemId } from '#rules/ItemId';
import { sumOf } from '../catches/Catches';
import { Lock } from './Lock';
import type { Room } from './parts';
import { type TimedState, TimedStates } from './TimedStates';

type Answer = ResponseOf<'UseProp'>;

/** Items that work for some time, and the state that each gives to the seat. */
const stateOf: Readonly<Record<number, TimedState>> = {
  [ItemId.Rage]: 'double',
  [ItemId.Lock]: 'lock',
  [ItemId.Speed]: 'frenzy',
  [ItemId.Freeze]: 'freeze',
  [ItemId.Scatter]: 'split',
  [ItemId.NuclearBomb]: 'mine',
};
/** Stands for the chair of the player who has frozen the sea, if the scene doesn't say who that was. */
const somebody = -1;
/** Items of the temple that win what their fish are worth. Some servers only send the worth of each fish, and not the sum. */
const templeItems: readonly number[] = [ItemId.JadeCudgel, ItemId.JadeRake, ItemId.GoldCudgel, ItemId.GoldRake, ItemId.Axe];
/** Items whose catch is only handled and paid when their show strikes. */
const strikesLater: readonly number[] = [...templeItems, ItemId.NuclearBomb, ItemId.SoulStone];
/**
 * Milliseconds after which an item can be used again if the server hasn't answered. A connection that hangs delivers all requests in the
 * end, and each of them would cost an item. After this time it counts as lost.
 */
const patience = 30_000;
/** Seconds after a refusal without a reason. Without this pause, automatic use would ask again at once, and be refused again. */
const rest = 3;
/** The texts for refused uses. */
const refusals: Refusals<'UseProp'> = {
  unknown: 'tip_571',
  notHere: 'tip_572',
  tooFew: 'game_280',
  nothingCame: 'tip_55',
  noTarget: 'tip_88',
  formation: 'tip_575',
  busy: 'tip_1032',
};

/** Handles the items that players at the table use, and the states that these give to the seats. */
export class Items {
  readonly states = new TimedStates((chair, state) => this.end(chair, state));
  readonly lock: Lock;
  /** When the server was last asked to use an item, in milliseconds, by item. Its answer removes the entry. */
  private readonly asked = new Map<number, number>();

  constructor(private readonly room: Room) {
    this.lock = new Lock(room, () => this.states.has(GameSceneData.getUserChairId(), 'lock'));
    observe(room.control, 'UseProp', (answer) => this.onUserItem(answer));
    // A general error may be the refusal of an item, and doesn't say of which one.
    observe(room.control, 'OperateError', () => room.control.scheduleOnce(this.askAnew, rest));
    room.follow({
      begins: () => {
        this.clear();
        // The answers to earlier requests may have been lost together with the connection.
        this.asked.clear();
      },
      changes: () => this.lock.forget(),
      leaves: (chair) => this.clear(chair),
      step: () => this.step(),
    });
  }

  /** Ends the states. Called when a new scene begins or a player has left. */
  clear(chair?: number): void {
    this.states.clear(chair);
    if (chair === undefined || GameSceneData.isOwnChair(chair)) this.lock.forget();
  }

  /** Asks the server to use one of the player's items. Returns false if it can't be asked, or still has to answer about the same item. */
  ask({ PID, ...more }: Draft<RequestOf<'UseProp'>> & { PID: number }): boolean {
    const before = this.asked.get(PID) ?? Number.NEGATIVE_INFINITY;
    if (!gamestate.chkCanSendInFishing() || clock.now() - before < patience) return false;
    this.asked.set(PID, clock.now());
    SocketMananger.send('UseProp', { PID, ...more });
    return true;
  }

  private readonly askAnew = (): void => this.asked.clear();

  /** Whether the player's own seat is in a state. */
  runs(state: TimedState): boolean {
    return this.states.has(GameSceneData.getUserChairId(), state);
  }

  /** The seconds for which the player's seat will still be in a state, or 0. `timeOf` returns the whole time. */
  timeLeft(state: TimedState): number {
    return this.states.left(GameSceneData.getUserChairId(), state);
  }

  timeOf(state: TimedState): number {
    return this.states.lasts(GameSceneData.getUserChairId(), state);
  }

  /** Whether anybody has frozen the sea. */
  chkIsBingDong(): boolean {
    return this.states.some('freeze');
  }

  /** For how many of the `last` milliseconds the sea stood still. */
  readonly frozenFor = (last: number): number => this.states.ranFor('freeze', last);

  /** Continues a freeze that began before the player joined. */
  resumeFreeze(): void {
    const seconds = GameSceneData.getFreezeTime();
    if (seconds <= 0) return;
    GameSceneData.setFreezeTime(0);
    this.states.start(somebody, 'freeze', seconds);
    this.room.low.doBingDong(seconds);
  }

  private step(): void {
    this.states.step();
    this.lock.step();
  }

  private onUserItem(answer: Answer): void {
    const { ResCode = 0, ChairID = 0, PID = 0, Counts = 0 } = answer;
    const isOwn = GameSceneData.isOwnChair(ChairID);
    if (isOwn) {
      this.asked.delete(PID);
      Mgr.clearWaiting();
      BagData.setItemCnt(PID, Counts);
    }
    if (isOwn && PID === ItemId.SoulStone) LNotificationCenter.postNotification(NotifyKey.update_jingpo);
    if (ResCode > 0) this.refuse(answer, isOwn);
    else if (PID !== ItemId.Bullhorn || !isOwn) this.use(answer, isOwn);
  }

  private refuse(answer: Answer, isOwn: boolean): void {
    if (!isOwn) return;
    this.room.ui.doUsePropBack(answer);
    tellRefusal('UseProp', answer, refusals);
  }

  private use(answer: Answer, isOwn: boolean): void {
    const { ui, seats, high, ledger } = this.room;
    const { ChairID = 0, PID = 0, Duration = 0, Diamond, Lottery } = answer;
    if (Diamond) GameSceneData.updatePlayerDiamond(ChairID, Diamond);
    const claim = ledger.owe(ChairID, wonBy(answer));
    const isLater = strikesLater.includes(PID);
    if (!isLater) claim.pay();
    if (Lottery) GameSceneData.updatePlayerLottery(ChairID, Lottery);
    const state = stateOf[PID];
    if (state) this.begin(ChairID, state, Duration, isOwn);
    if (answer.DeadInfo.length > 0 && !isLater) this.room.catches.deal(answer);
    if (isOwn) ui.doUsePropBack(answer);
    else seats.onUserDataRefresh();
    high.onUserItemBack(answer, claim);
  }

  private begin(chair: number, state: TimedState, seconds: number, isOwn: boolean): void {
    const { low } = this.room;
    this.states.start(chair, state, seconds);
    if (state === 'freeze') {
      if (isOwn) low.doBingDong(seconds);
      else low.onOtherBingDong({ ChairID: chair, Duration: seconds });
    }
    if (state === 'frenzy' && isOwn) AudioManager.sound(AudioManager.GAME_SFX.skill_js);
    // The double shot locks on to fish by itself, unless a longer lock is already running.
    if (state === 'double' && this.states.left(chair, 'lock') < seconds) this.states.start(chair, 'lock', seconds);
    if (isOwn && (state === 'double' || state === 'lock')) this.lock.choose();
  }

  private end(chair: number, state: TimedState): void {
    const { low, bullets } = this.room;
    const isOwn = GameSceneData.isOwnChair(chair);
    if (state === 'freeze') {
      if (isOwn) low.onBingDongEnd();
      else low.onOtherBingDongEnd(chair);
    }
    if (state !== 'lock') return;
    if (isOwn) this.lock.end();
    else bullets.onClearBulletFishId(chair);
  }
}

/** What an item has won. If the server also sends the new balance, as it may in the time temple, that replaces this sum. */
function wonBy({ PID = 0, WinScore = 0, DeadInfo }: Answer): number {
  if (!templeItems.includes(PID)) return GameSceneData.isTimeTemple() ? 0 : WinScore;
  return Math.max(WinScore, sumOf(DeadInfo));
}
