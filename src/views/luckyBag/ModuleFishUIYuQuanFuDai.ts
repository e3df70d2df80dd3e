import type { TopPanel } from '#common/forms/TopPanel';
import { Mgr } from '#common/Mgr';
import { setSpriteFrame } from '#common/res/loading';
import { PlayerRecord } from '#data/PlayerRecord';
import { GameSceneData } from '#data/room/GameSceneData';
import { Component } from '#engine/Component';
import type { ProgressBar } from '#engine/controls/ProgressBar';
import { Sprite } from '#engine/draw/Sprite';
import type { Node } from '#engine/Node';
import { stage } from '#engine/Stage';
import type { Label } from '#engine/text/Label';
import { G } from '#GameUtils/G';
import { gamestate } from '#GameUtils/gamestate';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { observe } from '#network/message/observe';
import { SocketMananger } from '#network/socket/SocketMananger';
import type { ResponseOf } from '#proto/messages';
import { ItemId } from '#rules/ItemId';
import { inviteToSecondSea } from '../crabs/previewSea';
import { middle } from '../fishing/effects/placeOfCatch';
import { showPrefab } from '../fishing/effects/showPrefab';
import type { Part, Room } from '../fishing/room/parts';
import { ModuleFishUIYuQuanFuDaiAward } from './ModuleFishUIYuQuanFuDaiAward';

/** The bar's colours, each with the highest percentage for which it is used. */
const colours = [
  [25, 'green'],
  [50, 'blue'],
  [75, 'violet'],
  [100, 'red'],
] as const;
/**
 * Distance between the upper edge of the screen and the point where winnings come out of the panel, and the height above the middle of
 * the sea at which they are announced.
 */
const below = 130;
const told = 130;

/** The lucky bag's panel at the upper edge of the room. Shots fill its bar, which brings coupons and codes. A tap opens the draw. */
export class ModuleFishUIYuQuanFuDai extends Component implements Part {
  readonly panel!: TopPanel;
  readonly bar!: ProgressBar;
  readonly progress!: Label;
  /** Shown instead of `progress` on narrow screens. */
  readonly brief!: Label;

  private room!: Room;

  join(room: Room): void {
    this.room = room;
  }

  override onLoad(): void {
    this.panel.come();
    observe(this, 'SCLotterySimpleInfo', (progress) => this.refresh(progress));
    observe(this, 'CSGetLotteryInfo', (progress) => this.refresh(progress));
    LNotificationCenter.addObserver(this, NotifyKey.onSceneInited, ask);
    // The server may have sent this before the panel was loaded.
    if (gamestate.chkCanSendInFishing()) ask();
    observe(this, 'SCGainStageReward', (reward) => this.onReward(reward));
    observe(this, 'SCSendResult', (result) => this.onDraw(result));
    // Sent when a purchase has completed quests for new players.
    observe(this, 'BYTaskRewardReq', ({ ChairID }) => {
      if (!GameSceneData.isOwnChair(ChairID)) return;
      this.room.seats.onUserDataRefresh();
      this.room.ui.refreshUI();
      this.room.turns.whenCalm(inviteToSecondSea);
    });
  }

  refresh({
    CurCollectLottery = 0,
    TotalLottery = 0,
  }: Pick<ResponseOf<'SCLotterySimpleInfo'>, 'CurCollectLottery' | 'TotalLottery'>): void {
    const part = CurCollectLottery / Math.max(1, TotalLottery);
    this.bar.progress = Math.min(1, part);
    this.progress.string = this.brief.string = `${CurCollectLottery}/${TotalLottery}`;
    const colour = colours.find(([limit]) => 100 * part <= limit)?.[1];
    const fill = this.bar.bar?.getComponent(Sprite);
    if (colour && fill) setSpriteFrame(fill, `res/ui/kit/bar_${colour}`);
  }

  onModuleClicked(): void {
    Mgr.showWin1('Win2YuQuanFuDai');
  }

  /** Shows what a full bar has brought. It belongs to the player already. */
  private onReward({ CouponNum = 0, LotteryNum = 0 }: ResponseOf<'SCGainStageReward'>): void {
    const won = [
      { ID: ItemId.Tickets, Counts: CouponNum },
      { ID: ItemId.LuckyBagCode, Counts: LotteryNum },
    ].filter(({ Counts }) => Counts > 0);
    const chair = GameSceneData.getUserChairId();
    if (chair === null || chair === undefined) return;
    GameSceneData.addPlayerLottery(chair, CouponNum);
    this.room.ui.refreshUI();
    this.room.high.dropItems(won, chair, { x: middle().x, y: stage.height - below });
    if (CouponNum > 0) this.tell(null, CouponNum);
  }

  private onDraw({ Result }: ResponseOf<'SCSendResult'>): void {
    const own = Result.find(({ UserID }) => UserID === PlayerRecord.UserID());
    GameSceneData.addPlayerLottery(GameSceneData.getUserChairId(), own?.AwardNum ?? 0);
    this.room.ui.refreshUI();
    this.tell(Result);
  }

  /**
   * Announces what a full bar has brought, or the result of a draw. A draw covers the whole room, but not open windows, and results of
   * contests wait until it is over.
   */
  private tell(result: ResponseOf<'SCSendResult'>['Result'] | null, coupons = 0): void {
    const prepare = (node: Node | null) => node?.getComponent(ModuleFishUIYuQuanFuDaiAward)?.setWinInfo(result, coupons);
    const { x, y } = middle();
    if (result) {
      const goOn = this.room.cannon.pause('a draw of the lucky bag');
      void Mgr.showWinSpecial('Prefabs/ModuleFishUIYuQuanFuDaiAward', prepare, G.DEPTH.WIN1 - 1).then(goOn);
    } else showPrefab(this.room.high.plates, 'ModuleFishUIYuQuanFuDaiAward', { x, y: y + told }, prepare);
  }
}

const ask = () => SocketMananger.send('CSGetLotteryInfo', {});
