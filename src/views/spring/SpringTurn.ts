/*
 * Draws the wheel page from the server's data and sends the player's turns and claims. The info
 * answer sets the token count, the award boxes, the red point and the news together. A turn runs
 * in a fixed order, each step after the one before: ask the server, book the tokens, turn to the
 * `ResID` of the answer, add the news, celebrate.
 */
import type { BoxWithId } from '#common/forms/BoxTrack';
import { Mgr } from '#common/Mgr';
import { claimRefusals, type Refusals, tellReason } from '#common/page/refusals';
import { RedPointManager } from '#common/redPoints/RedPointManager';
import { i18nMgr } from '#i18n/i18nMgr';
import type { ResponseOf } from '#proto/messages';
import { SpringPart, springWheel, turnAwards } from '#rules/spring';
import { rewardStates } from '#rules/states';
import { sayPeriod } from '../activities/ActivityTab';
import { PrizeWheel } from '../activities/draws/PrizeWheel';
import type { FestivalTab } from '../festivals/FestivalWindow';

/** The messages for the server's reasons to refuse a turn. */
const refusals: Refusals<'NianShouTurnTableTurnReq'> = { tooFew: 'game_282', failed: 'tip_23' };

/** A wheel that is turned for warrior tokens, with awards for many turns. */
export class SpringTurn extends PrizeWheel {
  setTab({ time }: FestivalTab): void {
    if (time) sayPeriod(this.period, time);
  }

  override onLoad(): void {
    this.showPrizes(springWheel);
    this.asks('NianShouTurnTableInfoResp', (info) => this.show(info));
    this.earns('NianShouTurnTableTurnReq');
    this.earns('NianShouTurnTableTimesReq', undefined, { refusals: claimRefusals });
  }

  onDraw(turns: number): void {
    this.plays(async () => {
      // The request carries a choice, not a count: 1 for a single turn and 2 for any other number,
      // so `onDraw(10)` sends ID 2.
      const answer = await this.ask('NianShouTurnTableTurnReq', { ID: turns === 1 ? 1 : 2 });
      if (!tellReason('NianShouTurnTableTurnReq', answer, refusals)) this.draws.spend(turns);
      await this.turn(answer.ResID);
      // The news names the award, so it waits for the awaited turn. Said earlier, it would give
      // the result away.
      for (const text of this.newsIn(answer.Log)) this.news.say(text);
      await this.celebrate();
    });
  }

  onBox({ id }: BoxWithId): void {
    this.sends('NianShouTurnTableTimesReq', { ID: id });
  }

  onGoBtnClicked(): void {
    Mgr.showWin2('Win2YSLB');
  }

  private show({ MedalCnts = 0, UserTurnTimes = 0, TurnTimesAward, Log }: ResponseOf<'NianShouTurnTableInfoResp'>): void {
    this.draws.have = MedalCnts;
    const boxes = turnAwards.map(({ at, awards }, i): BoxWithId => {
      // Rules and server entries are paired by index, so both lists must keep the same order. A
      // missing entry gives a box with id 0 that isn't taken.
      const { ID: id = 0, GotState } = TurnTimesAward[i] ?? {};
      return { id, at, awards, taken: GotState === rewardStates.claimed };
    });
    this.boxes.fill(UserTurnTimes, boxes);
    const waits = MedalCnts > 0 || TurnTimesAward.some(({ GotState }) => GotState === rewardStates.claimable);
    RedPointManager.productPointInfo('qlsf', waits, SpringPart.wheel);
    this.news.fill(this.newsIn(Log));
  }

  private newsIn(wins: ResponseOf<'NianShouTurnTableInfoResp'>['Log']): string[] {
    return this.newsOf(wins, (vip, name, award) => i18nMgr._getLabel('game_1465', [vip, name, award]));
  }
}
