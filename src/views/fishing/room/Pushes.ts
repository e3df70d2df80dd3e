import type { ShowWindow } from '#common/navigation/windows';
import { SaiJiInfoDate } from '#common/season/SaiJiInfoDate';
import { awardPool } from '#data/room/awardPool';
import { GameSceneData } from '#data/room/GameSceneData';
import { GlobalManager } from '#GameUtils/GlobalManager';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { observe } from '#network/message/observe';
import { SocketMananger } from '#network/socket/SocketMananger';
import { BossNotice } from '#proto/BossNotice';
import type { ResponseOf } from '#proto/messages';
import { GreatFish } from '#rules/GreatFish';
import { ArrayType, OutType } from '#rules/room/OutType';
import { keepForLateParts } from './lateParts';
import type { Room } from './parts';
import { onSeatReport } from './seatReports';
import type { Turns } from './Turns';

/** The values of `ArrayType` for fish that aren't shown. */
const hiddenArrays: readonly number[] = [9, 11, 14, 17];
/** Seconds from the warning of a formation until all other fish leave. */
const warning = 2;
/** Milliseconds within which an announced formation arrives, and milliseconds for which nuclear bombs can't be used then. */
const announced = 5000;
const withoutMines = 40_000;
/** If a fish comes more milliseconds before its time, the server's time is requested again. */
const early = 2000;
/** Milliseconds that a great boss takes to arrive. */
const arrives = 8000;

/** Handles the messages about the table that the server sends without a request, and passes them on to the parts of the room. */
export class Pushes {
  /** The time from which on nuclear bombs can be used again. By the server's clock, because the ban continues while the page is hidden. */
  private minesFrom = 0;
  /** The time at which the last fish of the formation leaves, by the server's clock. */
  private formationEnds = 0;
  /** The world boss that was announced last, and the time at which it arrives, by the server's clock. */
  private expected = { boss: 0, at: 0 };
  /** The gold in the golden pig's pool. The server sends it when the pig comes. */
  glodpigScore = 0;

  constructor(private readonly room: Room) {
    const { control, seats, ledger } = room;
    awardPool.current = null;
    keepForLateParts(control);
    observe(control, 'FishOut', ({ Info }) => Info && this.onFishOut(Info));
    observe(control, 'FishArrayPre', () => this.onFishArrayPre());
    observe(control, 'FishArrayOut', (message) => this.onFishArrayOut(message));
    observe(control, 'WorldBossNoticeResp', ({ Type, Countdown = 0 }) => this.onBossNotice(GreatFish.WhiteTiger, Type, Countdown));
    observe(control, 'XuanWuAdvanceNoticeResp', ({ ResType, Duration = 0 }) =>
      this.onBossNotice(GreatFish.BlackTortoise, ResType, Duration),
    );
    observe(control, 'GameFire', (message) => {
      GameSceneData.onFireBack(message);
      if (message.ResCode) return;
      seats.onUserDataRefresh();
      if (!GlobalManager.isEnterBackGround) seats.onGameFire(message);
    });
    observe(control, 'UserInfoPush', (message) => {
      GameSceneData.onUserInfoPush(message);
      seats.onUserInfoPush(message);
    });
    observe(control, 'BulletCountsPush', (message) => {
      // The new balance already includes what was owed.
      ledger.settle(message.ChairID ?? 0);
      GameSceneData.BulletCountsReceiveData(message);
    });
    // The same is true for the gold in the message about a gift from the shop.
    observe(control, 'GameGiftExchange', ({ Prop }) => {
      if (Prop && !GameSceneData.isTimeTemple()) ledger.settle(GameSceneData.getUserChairId() ?? 0);
    });
    observe(control, 'ExchangeProp', GameSceneData.exchangeProp);
    observe(control, 'glodScoreRecive', ({ Pool = 0 }) => {
      this.glodpigScore = Pool;
    });
    observe(control, 'PoolInfoResp', (message) => this.onPoolInfoResp(message));
    observe(control, 'PoolAwardReq', awardPool.draw);
    observe(control, 'SCPushPlayerBuff', GameSceneData.addLiBaoBuffInfo);
    observe(control, 'AlchemyCfgResp', GameSceneData.onAlchemyCfgResp);
    observe(control, 'ChangeSceneResp', GameSceneData.onChangeSceneResp);
    observe(control, 'LuckBoxDeadInfoResp', GameSceneData.onLuckBoxDeadInfoResp);
    // The server also pays for games whose window couldn't open.
    observe(control, 'LuckBoxGainAwardReq', ({ ChairID }) => GameSceneData.isOwnChair(ChairID) && GameSceneData.forgetLuckBoxes());
    observe(control, 'PhoneBillFishResq', ({ Info }) => GameSceneData.setPhoneBillFish(Info));
    observe(control, 'UserChat', GameSceneData.set_chat_info);
    observe(control, 'ZhanLingNewSeasonResp', () => room.turns.whenCalm((show) => tellSeasons(room.turns, show)));
    observe(control, 'RedundantResp', (report) => onSeatReport(seats, report));
    LNotificationCenter.addObserver(control, NotifyKey.ON_RECHANGE_COMPLETED, () => this.onRechangeCompleted());
    LNotificationCenter.addObserver(control, NotifyKey.ON_UPDATE_AWARD_POOL, () => this.onUpdateDataUIByAward());
    observe(control, 'DrakanResqWheel', ({ ChairID = 0, EventID = 0, Award, Times }) => {
      LNotificationCenter.postNotification(NotifyKey.ON_MATCH_BOSS_REFRESH);
      if (!GameSceneData.isOwnChair(ChairID)) room.low.stopZhuanpan(ChairID, EventID, Award?.Info[0]?.Counts ?? 0, Times || undefined);
    });
  }

  get mineAble(): boolean {
    return GlobalTimer.getServerTimer() >= this.minesFrom;
  }

  /** Whether a formation is there or announced. The sea can't be frozen then. */
  get hasFormation(): boolean {
    return GlobalTimer.getServerTimer() < this.formationEnds;
  }

  /** The kind of the world boss that is announced, or 0. */
  get awaitedBoss(): number {
    return GlobalTimer.getServerTimer() < this.expected.at ? this.expected.boss : 0;
  }

  private onBossNotice(boss: number, notice: number | undefined, seconds: number): void {
    if (notice === BossNotice.Soon) this.expected = { boss, at: GlobalTimer.getServerTimer() + seconds * 1000 + arrives };
  }

  private onFishOut(record: NonNullable<ResponseOf<'FishOut'>['Info']>): void {
    const { fish, high } = this.room;
    // The server's clock was set forward. With the old time, none of its new fish would come into the sea.
    if ((record.CreateTime ?? 0) > GlobalTimer.getServerTimer() + early) SocketMananger.syncTime();
    fish.addFish(record);
    if (record.OutType === OutType.Called && !GlobalManager.isEnterBackGround)
      high.doSpecialFishCallEffect(record.ChairID ?? 0, record.ID ?? 0);
  }

  private onFishArrayPre(): void {
    const { fish, control, low } = this.room;
    this.formationEnds = GlobalTimer.getServerTimer() + announced;
    // On a slow device the formation may arrive before the others have left, and must not leave with them.
    const others = [...fish.getAllFishes()];
    if (!GlobalManager.isEnterBackGround) low.sendWave(warning);
    control.scheduleOnce(() => fish.onYuZhenLaiXi(others), warning);
  }

  private onFishArrayOut(message: ResponseOf<'FishArrayOut'>): void {
    const { fish } = this.room;
    const { ArrayType: type = 0 } = message;
    if (type !== ArrayType.School) {
      this.minesFrom = GlobalTimer.getServerTimer() + withoutMines;
      this.formationEnds = Math.max(...message.Info.map(({ CreateTime = 0, LifeTime = 0 }) => CreateTime + 1000 * LifeTime));
    }
    if (type === ArrayType.School) fish.addFishGroup(message);
    else if (type === ArrayType.Spread) fish.addFishSpread(message);
    else if (!hiddenArrays.includes(type)) fish.addFishArray(message);
  }

  private onPoolInfoResp(message: ResponseOf<'PoolInfoResp'>): void {
    if (GameSceneData.isRoom('temple')) return;
    this.room.ui.updateAwardPool(awardPool.take(message));
  }

  /** Called when the player has bought something. */
  private onRechangeCompleted(): void {
    this.room.cannon.setAutoPause(false);
    this.onUpdateDataUIByAward();
    if (!GameSceneData.isLittleGame()) this.room.cannon.wear();
  }

  /** Updates the interface, because the player has more than before. */
  private onUpdateDataUIByAward(): void {
    if (GameSceneData.isLittleGame()) return;
    const { ui, seats } = this.room;
    if (awardPool.current) ui.updateAwardPool(awardPool.current);
    seats.onUserDataRefresh();
    ui.refreshUI();
    this.room.shooting.notEnoughBullets = false;
  }
}

/** Called when a season has ended while the player is in the room. Shows its remaining rewards first, then the new season. */
async function tellSeasons(turns: Turns, show: ShowWindow): Promise<void> {
  await SaiJiInfoDate.showResultWin(show);
  if (!SaiJiInfoDate.left) turns.whenCalm(SaiJiInfoDate.showStartWin);
}
