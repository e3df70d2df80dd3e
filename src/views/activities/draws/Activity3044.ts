/*
 * Fills the inherited wheel, boxes and news from one activity table and one info answer. A draw
 * asks the server first, then turns the wheel to the fields it names, and celebrates last.
 * Claiming a box is a separate request.
 */
import type { BoxWithId } from '#common/forms/BoxTrack';
import { alertTxt } from '#common/navigation/overlays';
import { claimRefusals, tellReason } from '#common/page/refusals';
import { ActivityData } from '#data/ActivityData';
import { FuncCfg } from '#data/FuncCfg';
import { escapeRichText } from '#engine/text/parseRichText';
import { i18nMgr } from '#i18n/i18nMgr';
import type { ResponseOf } from '#proto/messages';
import { ItemId } from '#rules/ItemId';
import { rewardStates } from '#rules/states';
import { type ActivityTab, sayPeriod } from '../ActivityTab';
import { openPacks } from './openPacks';
import { PrizeWheel } from './PrizeWheel';

type Info = ResponseOf<'LuckyTurntableInfoResp'>;

/** A wheel with ten prizes that is turned for badges, with awards for many turns and the news of who has won. */
export class Activity3044 extends PrizeWheel {
  /** First the prizes on the wheel, then the awards for many turns. */
  private readonly steps = ActivityData.getActiveList(3044);
  private name = '';

  /**
   * The news contains the name that is set here, so this has to run before the info answer reaches
   * show.
   */
  setTab({ activity, text }: ActivityTab): void {
    this.name = activity.ActivityName ?? text;
    sayPeriod(this.period, activity);
  }

  override onLoad(): void {
    // All steps are passed, but showPrizes reads only as many as the wheel has cells.
    this.showPrizes(this.steps.map(({ Award: [first = [0, 0]] }) => first));
    this.asks('LuckyTurntableInfoResp', (info) => this.show(info));
    this.earns('LuckyTurntableTrunReq');
    this.earns('LuckyTurntableAwardReq', undefined, { refusals: claimRefusals });
  }

  onDraw(Times: number): void {
    this.plays(async () => {
      const answer = await this.ask('LuckyTurntableTrunReq', { Times });
      // Badges are deducted only if no refusal was told. After a refusal without IDs, turn returns
      // at once.
      if (!tellReason('LuckyTurntableTrunReq', answer, { tooFew: 'tip_144', failed: 'game_283' })) this.draws.spend(Times);
      await this.turn(answer.IDs);
      await this.celebrate();
    });
  }

  onBox({ id }: BoxWithId): void {
    this.sends('LuckyTurntableAwardReq', { ID: id });
  }

  onGoBtnClicked(isWish = false): void {
    if (!isWish) alertTxt('game_1584', [i18nMgr._getLabel(FuncCfg.getItemDataByID(ItemId.DragonBoatBadge)?.Name ?? '')]);
    openPacks(3044);
  }

  private show({ TicketCnt = 0, TurnTimes = 0, GotState, RecordMsg }: Info): void {
    this.draws.have = TicketCnt;
    // Boxes start after the wheel's prizes, while GotState starts at the first box: with ten
    // cells, step 10 is box 0 and reads GotState[0]. Without an entry there, its id is 0.
    const boxes = this.steps.slice(this.prizes.length).map(({ Value, Award }, i): BoxWithId => {
      const { ID: id = i, State } = GotState[i] ?? {};
      return { id, at: Value, awards: Award.map(([ID, Counts]) => ({ ID, Counts })), taken: State === rewardStates.claimed };
    });
    this.boxes.fill(TurnTimes, boxes);
    // The news is rich text and newsOf escapes only names and prizes, so the event's name is
    // escaped here.
    const event = escapeRichText(i18nMgr._getLabel(this.name));
    this.news.fill(this.newsOf(RecordMsg, (vip, name, award) => i18nMgr._getLabel('tip_391', [vip, name, event, award])));
  }
}
