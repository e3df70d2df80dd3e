import { Mgr } from '#common/Mgr';
import { FuncCfg } from '#data/FuncCfg';
import { PlayerRecord } from '#data/PlayerRecord';
import { bets } from '#data/room/bets';
import type { Winnings } from '#data/room/DeadFish';
import { GameSceneData } from '#data/room/GameSceneData';
import { ownPurse } from '#data/room/ownPurse';
import type { Node } from '#engine/Node';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { observe } from '#network/message/observe';
import { SocketMananger } from '#network/socket/SocketMananger';
import type { ResponseOf } from '#proto/messages';
import { GreatFish } from '#rules/GreatFish';
import { AutoDefine } from '#rules/room/AutoDefine';
import { betRooms, betVip, duelBet, readBets, toadBet } from '#rules/room/bets';
import { middle } from '../effects/placeOfCatch';
import { showPrefab } from '../effects/showPrefab';
import type { Room } from '../room/parts';
import { BetBanner } from './BetBanner';

type Result = ResponseOf<'FiveColourAwardResp'>;

/** The seconds until bets close when they have just begun. Only then they are announced. */
const fresh = { toad: 30, duel: 40 };
const above = 120;
/** Whether the player can bet. Players who can't don't see any results. */
const canBet = () => PlayerRecord.VipLevel() >= betVip && GameSceneData.isIn(betRooms);

/** Takes the player's stakes, pays the winnings and shows how bets end, no matter which windows are open. */
export class Bets {
  /** The result of a duel, as long as it waits for the duel's window to show it. */
  private ended: { result: Result; won: Winnings } | null = null;
  /** The kind of the latest bets, also if they may be over: not every server sends bets again that only wait for their result. */
  private latest = 0;

  constructor(private readonly room: Room) {
    const { control } = room;
    Object.assign(bets, { kind: 0, until: 0, isWatched: false, stopFire: () => room.cannon.doAutoShoot(false), pay: () => {} });
    observe(control, 'FiveColourBetStateResp', ({ BetType = 0, LeftTime = 0 }) => {
      this.latest = BetType;
      Object.assign(bets, { kind: BetType, until: GlobalTimer.getServerTimeM() + LeftTime });
      LNotificationCenter.postNotification(NotifyKey.ModuleFiveColorState, true);
      this.announce(LeftTime);
    });
    observe(control, 'FiveColourBetReq', ({ ResCode, UserID, BetID = 0 }) => {
      if (ResCode || UserID !== PlayerRecord.UserID()) return;
      const { stakes } = readBets(FuncCfg.findCfg('CfgConfig'), bets.kind);
      ownPurse.addScore(-(stakes[BetID - 1] ?? 0));
    });
    observe(control, 'FiveColourAwardResp', (result) => this.end(result));
    observe(control, 'YearMonsterMissOrDeadTipsResp', (end) => canBet() && this.banner((banner) => banner.beast(end)));
    room.follow({
      // The result may have been sent while the connection was lost. Bets that are still open are sent again after the scene.
      begins: () => {
        bets.kind = 0;
      },
      tidies: () => this.tellDuel(),
    });
  }

  private announce(left: number): void {
    if (!canBet() || GameSceneData.getCacheRoomInfo()?.Level !== 4) return;
    const { turns, high } = this.room;
    // The invitation is dropped if it would come when half of the time has passed.
    const invite = (name: string) => turns.whenFree(() => showPrefab(high.plates, `bets/${name}`, middle()), { within: left / 2 });
    if (bets.kind === duelBet && left === fresh.duel) invite('duelComes');
    else if (bets.kind === toadBet && left === fresh.toad) invite('toadComes');
  }

  private end(result: Result): void {
    const isDuel = this.latest === duelBet;
    bets.kind = 0;
    LNotificationCenter.postNotification(NotifyKey.ModuleFiveColorState, false);
    const chair = GameSceneData.getUserChairId() ?? -1;
    const sum = chair < 0 ? 0 : (result.BetAward ?? 0) + (result.ExtraAward ?? 0);
    const won = this.room.ledger.owe(chair, sum);
    // Tells the other players at once, so that they see the new sum.
    if (sum > 0) SocketMananger.send('RedundantResp', { Type: AutoDefine.AwardPool, SubType: sum });
    if (isDuel) {
      this.ended = { result, won };
      bets.pay = won.pay;
      this.tellDuel();
    } else {
      this.tellToad(result, won);
    }
  }

  private tellToad(result: Result, won: Winnings): void {
    const { fish, items } = this.room;
    for (const toad of fish.getFishByKindId(GreatFish.ColorfulToad)) {
      fish.removeDeadFish(toad);
      toad.onDeadSelf();
      items.lock.drop(toad.fishId);
    }
    if (!canBet()) {
      won.pay();
      return;
    }
    this.banner((banner) => {
      banner.toad(result, () => {
        // The banner also ends when the player leaves the room.
        if (!this.room.control.isValid || (!result.ElementID && won.score === 0)) return;
        Mgr.showWin2('Win2FiveColorFishReward', (_window, script) => script?.init(result, won));
      });
    });
  }

  /** Pays and shows the result of a duel, unless its window is still open and shows it first. */
  private tellDuel(): void {
    const { ended } = this;
    if (!ended || bets.isWatched) return;
    this.ended = null;
    ended.won.pay();
    if (ended.won.score > 0) showPrefab(this.room.high.plates, 'CoinEffect', middle());
    if (canBet()) this.banner((banner) => banner.duel(ended.result));
  }

  private banner(show: (banner: BetBanner) => void): void {
    const { turns, high } = this.room;
    const { x, y } = middle();
    const prepare = (node: Node | null) => {
      const banner = node?.getComponent(BetBanner);
      if (banner) show(banner);
    };
    turns.whenFree(() => showPrefab(high.plates, 'bets/banner', { x, y: y + above }, prepare));
  }
}
