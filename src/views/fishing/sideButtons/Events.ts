import { showWin3AlertDrop } from '#common/items/awards';
import { Mgr } from '#common/Mgr';
import type { WindowName } from '#common/navigation/names';
import { isFirstVoyage } from '#common/navigation/specialRoom';
import type { ShowWindow } from '#common/navigation/windows';
import { RedPointManager } from '#common/redPoints/RedPointManager';
import { ActivityData } from '#data/ActivityData';
import { PlayerRecord } from '#data/PlayerRecord';
import { GameSceneData } from '#data/room/GameSceneData';
import type { Component } from '#engine/Component';
import { touches } from '#engine/touch/Touches';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { observe } from '#network/message/observe';
import { SocketMananger } from '#network/socket/SocketMananger';
import type { ResponseOf } from '#proto/messages';
import { firstRooms } from '#rules/rooms';
import { beastLevels } from '#rules/spring';
import { askForEvents } from '../../lobby/askForLobby';
import type { Turns } from '../room/Turns';

/** The server sends the times of these events in one list. The functions say which event a part of the list belongs to. */
const seasons = {
  eggs: (part: number) => !seasons.qilin(part) && !seasons.taming(part),
  qilin: (part: number) => part >= 107 && part <= 109,
  taming: (part: number) => part === 105,
};
export type Season = keyof typeof seasons;

/** The activity to which all these events belong. */
const activity = 3048;
/** The gift of the lovers' feast that can be bought. */
const loveGift = 8342;

/** Everything that the server has said about the events that have a button in the room. */
export class Events {
  hasFund = false;
  /** The player's highest multiple when the player came into the room. */
  readonly cameWith = PlayerRecord.Cannon();
  /** The moment at which the offer of the day's surprise ends: seconds on the server's clock. */
  surpriseUntil = 0;
  /** The voyage festival: how full its piggy bank is, from 0 to 1, and how much gold is in it. */
  voyage: { part: number; gold: number } | null = null;
  /** The festival's beast: its strength from 0 to 1, or the moment at which a mutant comes, in seconds on the server's clock. */
  beast: { strength: number } | { comesAt: number } | null = null;

  private readonly touchesBefore = touches.count;
  /** Whether the window with the day's surprise may open by itself. */
  private surprises = false;
  private love: ResponseOf<'SCGetQiXiGift'> | null = null;
  private times: ResponseOf<'DoubleDanTimeListResp'>['Info'] = [];
  /** The button that the player has tapped, until the server has said whether its event still runs. */
  private tapped: { season: Season; window: WindowName } | null = null;

  constructor(
    owner: Component,
    private readonly turns: Turns,
  ) {
    observe(owner, 'ActivityList', () => {
      if (hasSeasons()) SocketMananger.send('DoubleDanTimeListResp', {});
    });
    observe(owner, 'DoubleDanTimeListResp', ({ Info }) => this.onTimes(Info));
    observe(owner, 'GrowthfundInfoResp_BY', ({ Info }) => {
      this.hasFund = Info.length > 0;
    });
    observe(owner, 'SCGetQiXiGift', (love) => {
      this.love = love;
      this.beginTrial();
    });
    // A claim in the lovers' trial can bring a reward. It may arrive when the trial's window has just been closed.
    observe(owner, 'SCGetQiXiChuangGuanReward', ({ CfgAward }) => showWin3AlertDrop(CfgAward));
    observe(owner, 'LongnvSurpriseGiftResp', ({ IsActive = false, LeftSeconds = 0 }) => {
      this.surpriseUntil = GlobalTimer.getServerTimeM() + LeftSeconds;
      this.surprises = IsActive;
    });
    // Sent after the win of a wheel or a boss in the third room was shown.
    LNotificationCenter.addObserver(owner, NotifyKey.checkJxLBInfo, () => turns.whenCalm(this.openSurprise));
    observe(owner, 'SCOpenQHSD', () => {
      this.voyage ??= { part: 0, gold: 0 };
      turns.whenCalm((show) => isFirstVoyage() && show('Win1NewPlayerQiHangShengDian'), this.hasBegun);
    });
    observe(owner, 'SCZCJBGoldRate', ({ GoldRate = 0, CurGold = 0 }) => {
      if (this.voyage) this.voyage = { part: GoldRate / 100, gold: CurGold };
    });
    observe(owner, 'YearMonsterInfoResp', ({ BossLevel = 0, CurExp = 0, MaxExp = 0, NextCallTime = 0 }) => {
      this.beast = beastLevels[BossLevel - 1]?.isMutant ? { comesAt: NextCallTime } : { strength: CurExp / (MaxExp || 1) };
    });
  }

  /** Asks the server for all events again. What the lobby knew may be outdated or lost. */
  ask(): void {
    askForEvents();
    if (!GameSceneData.isRoom('temple')) SocketMananger.send('GrowthfundInfoResp_BY', {});
  }

  runs(season: Season): boolean {
    const now = GlobalTimer.getServerTimeM();
    return (
      hasSeasons() && this.times.some(({ ID = 0, StartTime = 0, EndTime = 0 }) => seasons[season](ID) && StartTime <= now && now <= EndTime)
    );
  }

  /** Asks the server whether an event still runs, and opens its window if it does. */
  open(season: Season, window: WindowName): void {
    if (!hasSeasons()) {
      Mgr.alertTxt('tip_60');
      return;
    }
    this.tapped = { season, window };
    Mgr.waiting();
    SocketMananger.send('DoubleDanTimeListResp', {});
  }

  /** What the lovers' feast offers to the player: a gift, a test, or nothing. */
  get loves(): 'gift' | 'test' | null {
    if (!this.love || !isGreatRoom()) return null;
    if (this.love.GiftInfo.some(({ GoodsId, IsBuy }) => GoodsId === loveGift && !IsBuy)) return 'gift';
    return this.love.IsComplete ? null : 'test';
  }

  /** Whether the day's surprise is being offered. */
  get hasSurprise(): boolean {
    return GlobalTimer.getServerTimeM() < this.surpriseUntil;
  }

  /**
   * Whether the player has touched the screen since coming into the room. Until then, the player is about to fire, and a festival's greeting
   * would catch the first shots.
   */
  private readonly hasBegun = (): boolean => touches.count > this.touchesBefore;

  private readonly openSurprise = (show: ShowWindow): void => {
    if (this.surprises && this.hasSurprise) show('Win1JingXiLB');
  };

  /** Opens the window that starts the lovers' trial, if it has just begun. */
  private beginTrial(): void {
    if (!RedPointManager.isShowCGAni || this.loves !== 'test') return;
    RedPointManager.isShowCGAni = false;
    this.turns.whenCalm((show) => show('Win1QiXiCGStart'), this.hasBegun);
  }

  private onTimes(times: typeof this.times): void {
    this.times = times;
    const { tapped } = this;
    if (!tapped) return;
    this.tapped = null;
    Mgr.clearWaiting();
    if (this.runs(tapped.season)) Mgr.showWin1(tapped.window);
    else Mgr.alertTxt('tip_60');
  }
}

/** Whether this is one of the usual rooms, but not the first. */
export const isGreatRoom = () => GameSceneData.isByOrCPL() && !GameSceneData.isIn(firstRooms);

const hasSeasons = () => isGreatRoom() && ActivityData.isActivityOpen(activity);
