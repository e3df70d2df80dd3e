import type { PayButton } from '#common/forms/PayButton';
import type { TopPanel } from '#common/forms/TopPanel';
import { Mgr } from '#common/Mgr';
import { FuncCfg } from '#data/FuncCfg';
import { PlayerRecord } from '#data/PlayerRecord';
import { RecodeData } from '#data/RecodeData';
import { GameSceneData } from '#data/room/GameSceneData';
import { Component } from '#engine/Component';
import { clampPart, type ProgressBar } from '#engine/controls/ProgressBar';
import type { Label } from '#engine/text/Label';
import { escapeRichText } from '#engine/text/parseRichText';
import type { Faces } from '#GamePrefab/Faces';
import { fmtSecToMMSS } from '#GameUtils/durations';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { shortNumber } from '#GameUtils/numbers';
import { hideNickStr } from '#GameUtils/texts';
import { i18nMgr } from '#i18n/i18nMgr';
import { say } from '#i18n/say';
import { observe } from '#network/message/observe';
import { SocketMananger } from '#network/socket/SocketMananger';
import type { ResponseOf } from '#proto/messages';
import { kingsRound, readKingsPrices } from '#rules/dragonKing';
import { GreatFish } from '#rules/GreatFish';
import { ItemId } from '#rules/ItemId';
import { flyTreasure } from '../effects/flyTreasure';
import type { Treasure } from '../effects/TreasureFlight';
import { observeLatest } from '../room/lateParts';
import type { Part, Room } from '../room/parts';
import { priceCall } from './callPrice';
import { addHatch } from './hatchLog';

/** The dragon king's type in the message that says when he comes. */
const toldAs = 23;
/** Seconds between two updates. */
const lookEvery = 0.25;

const icon = `res/img/item/item_${ItemId.DragonKingCoin}`;
const coins: Treasure = { text: 'game_59', icon, size: 1.5 };
const dividend: Treasure = { text: 'game_60', icon, size: 1.2 };

/** The items from eggs that are announced in the log. */
const rare: readonly number[] = [ItemId.BronzeBullet, ItemId.SilverBullet, ItemId.GoldBullet];

type Score = ResponseOf<'onHyperionScoreResp'>;

/** The fourth room's panel. It shows when the dragon king comes, and the number of the player's dragon coins while he is there. */
export class ModuleFishUIDragonKingInfoLayer extends Component implements Part {
  readonly panel!: TopPanel;
  /** Shows "comes" or "stays". */
  readonly state!: Faces;
  readonly dragonTimer!: Label;
  readonly proNode!: ProgressBar;
  readonly dragonCoin!: Label;
  readonly callBtn!: PayButton;
  readonly mydragonCoin!: Label;
  /** The text for narrow screens, which don't have room for more. */
  readonly brief!: Label;

  private room!: Room;
  /** The moment at which he comes, in seconds on the server's clock. */
  private comesAt = 0;
  /** The shares of the last catch that were paid to warriors and haven't been shown yet. */
  private dividends: Score[] = [];

  join(room: Room): void {
    this.room = room;
  }

  override onLoad(): void {
    const { gift } = readKingsPrices(FuncCfg.findCfg('CfgConfig'));
    this.dragonCoin.string = shortNumber(gift);
    priceCall(this.callBtn);
    this.panel.come();
    observeLatest(this, 'onHyperionLeftTimeResp', ({ FishType, LeftTime = 0 }, ago) => {
      if (FishType === toldAs && LeftTime > 0) this.comesAt = GlobalTimer.getServerTimer() / 1000 + LeftTime - ago;
    });
    observe(this, 'onHyperionScoreResp', (score) => this.upScore(score));
    observe(this, 'onHyperionCallScoreResp', (score) => {
      const isMore = GameSceneData.isOwnChair(score.ChairID) && PlayerRecord.getDragonKingCoin() < (score.HyperionScore ?? 0);
      if (isMore) Mgr.showWin3AlertDrop([{ ID: ItemId.DragonKingCoin, Counts: gift }], null, false);
      this.upScore(score);
    });
    observe(this, 'onHyperionHarmResq', ({ Info }) => this.share(Info));
    observe(this, 'getHyperionAwardReq', (award) => this.tellHatch(award));
    LNotificationCenter.addObserver(this, NotifyKey.ON_LONGWANG_COIN, (amount: number, chair: number) =>
      flyTreasure(this.room, coins, amount, chair, () => this.flyDividend()),
    );
    this.schedule(() => this.look(), lookEvery);
    this.look();
  }

  onBtnClick(): void {
    RecodeData.sendRecodeById(108);
    Mgr.showWin1('Win1DragonKingbirthAndKeystand');
  }

  onBtnCall(): void {
    SocketMananger.send('callHyperion');
  }

  private look(): void {
    // The time until he comes stops while the sea is frozen.
    if (this.room.items.chkIsBingDong()) this.comesAt += lookEvery;
    const left = Math.max(0, Math.ceil(this.comesAt - GlobalTimer.getServerTimer() / 1000));
    const isThere = left === 0 || !this.room.fish.chkFishIsAlone(GreatFish.DragonKing);
    const state = isThere ? 'stays' : 'comes';
    if (this.state.shown !== state) {
      this.state.shown = state;
      say(this.panel.title, isThere ? 'game_862' : 'game_810');
    }
    this.dragonTimer.string = fmtSecToMMSS(left);
    this.proNode.progress = clampPart(1 - left / kingsRound);
    this.mydragonCoin.string = shortNumber(PlayerRecord.getDragonKingCoin());
    this.brief.string = isThere ? this.mydragonCoin.string : this.dragonTimer.string;
  }

  private upScore({ ChairID = 0, HyperionScore = 0, Diamond = 0 }: Score): void {
    if (HyperionScore && GameSceneData.isOwnChair(ChairID)) PlayerRecord.setDragonKingCoin(HyperionScore);
    GameSceneData.updatePlayerDiamond(ChairID, Diamond);
    this.room.seats.onUserDataRefresh();
  }

  /** Remembers the shares. They are shown after the coins of the player who has caught him. */
  private share(all: Score[]): void {
    this.dividends = all.filter(({ DayExtraScore = 0 }) => DayExtraScore > 0);
    const own = this.dividends.find(({ ChairID }) => GameSceneData.isOwnChair(ChairID));
    if (own) PlayerRecord.upDragonKingCoin(own.DayExtraScore ?? 0);
  }

  private flyDividend(): void {
    const next = this.dividends.shift();
    if (next && this.isValid) flyTreasure(this.room, dividend, next.DayExtraScore ?? 0, next.ChairID ?? 0, () => this.flyDividend());
  }

  private tellHatch({ ResCode, ChairID = 0, Integral = 0, Diamond = 0, Info }: ResponseOf<'getHyperionAwardReq'>): void {
    if (ResCode) return;
    // The player's own diamonds change with the award, and would otherwise count twice.
    if (!GameSceneData.isOwnChair(ChairID)) GameSceneData.updatePlayerDiamond(ChairID, Diamond);
    this.room.seats.onUserDataRefresh();
    const found = (Info?.Info ?? []).filter(({ ID = 0 }) => rare.includes(ID));
    if (found.length > 0) {
      const name = escapeRichText(hideNickStr(GameSceneData.getPlayerData(ChairID)?.NickName ?? ''));
      const items = found.map(
        ({ ID = 0, Counts = 0 }) => `${i18nMgr._getLabel(FuncCfg.getItemDataByID(ID)?.Name ?? '')} x${shortNumber(Counts)}`,
      );
      const points = `${i18nMgr._getLabel('game_58')} ${Integral}`;
      addHatch(`${i18nMgr._getLabel('game_57', [name])}: <color=#ffb27a>${[...items, points].join(', ')}</color>`);
    }
    LNotificationCenter.postNotification(NotifyKey.ON_LONGWANG_RECORD);
  }
}
