import type { BoxTrack, PointsBox } from '#common/forms/BoxTrack';
import { type Claim, claimState } from '#common/forms/ClaimRow';
import type { Pages } from '#common/forms/Pages';
import type { Rows } from '#common/forms/Rows';
import { withLengths } from '#common/items/awardItems';
import { Mgr } from '#common/Mgr';
import { PageBase } from '#common/page/PageBase';
import type { Refusals } from '#common/page/refusals';
import { Alert } from '#common/windows/Alert';
import { ConfigTables } from '#data/ConfigTables';
import { PlayerRecord } from '#data/PlayerRecord';
import type { Label } from '#engine/text/Label';
import { i18nMgr } from '#i18n/i18nMgr';
import { say } from '#i18n/say';
import type { ResponseOf } from '#proto/messages';
import { weekNames } from '#rules/dayNames';
import { voyageStates } from '#rules/states';
import type { Tables } from '#rules/Tables';

type Info = ResponseOf<'CSQHSDSignInfo'>;
type Day = Tables['cfgqhdk'][number];

/** A day to sign in on, with its row. */
interface DayClaim extends Claim {
  readonly day: Day;
}

const { ahead, claimed } = voyageStates;
const [weeks, week] = [4, 7];
/** The voyage's last day. What it owes can still be claimed after it. */
const last = 30;
/** Why a day pays nothing. */
const refusals: Refusals<'CSQHSDSign'> = {
  over: 'tip_13',
  totalTaken: 'tip_13',
  weakCannon: 'tip_13',
  lowVip: 'tip_13',
  missed: 'tip_13',
  early: 'tip_13',
  unknown: 'tip_13',
  totalEarly: 'tip_13',
  taken: 'tip_13',
};

/** The voyage's check-in: thirty days in four weeks, and what so many days bring. Who has missed one can make up for it. */
export class ModuleQHSDDaKa extends PageBase {
  /** The days on which the player has signed in. */
  readonly dayLabel!: Label;
  readonly boxes!: BoxTrack;
  readonly toggles!: Pages;
  readonly list!: Rows<DayClaim>;

  private info: Info | null = null;

  override onLoad(): void {
    this.asks('CSQHSDSignInfo', (info) => this.show(info), { Category: 1 });
    this.earns('CSQHSDSign', ({ SignAward, ExpireAward }) => withLengths(ExpireAward, SignAward), { refusals });
  }

  /** Also makes up for a missed day: whether the player may, the server says. */
  onGetBtnClicked({ day }: DayClaim): void {
    if (PlayerRecord.Cannon() < day.CanCondition) Mgr.alertTxt('game_1074');
    else if (PlayerRecord.VipLevel() < day.VipCondition) Mgr.alertTxt('game_1075');
    else this.sends('CSQHSDSign', { Day: day.Days, Category: day.Category });
  }

  onTopItemClicked({ at }: PointsBox): void {
    this.sends('CSQHSDSign', { Day: at, Category: 0 });
  }

  onTogleChecked(): void {
    this.showWeek();
  }

  private show(info: Info): void {
    this.info = info;
    const totals = rowsOf(0);
    say(this.dayLabel, 'common_22', info.TotalSignDays ?? 0);
    this.boxes.fill(
      info.TotalSignDays ?? 0,
      totals.map(({ TotalDays, Award }, i) => ({ at: TotalDays, awards: Award, taken: info.TotalSignRewards[i] === claimed })),
    );
    const today = info.Days || 1;
    const tabs = weekNames.slice(0, weeks).map((text, i) => {
      const remaining = week * i + 1 - today;
      return remaining > 0 ? { text: comesIn(remaining), locked: () => Alert.alertTxt('game_1095') } : { text };
    });
    const { current, tabs: before } = this.toggles;
    // With a new day the next weeks are nearer.
    if (tabs.some(({ text }, i) => text !== before[i]?.text)) this.toggles.fill(tabs, Math.max(0, current));
    else this.showWeek();
  }

  private showWeek(): void {
    const { info } = this;
    const chosen = this.toggles.current + 1;
    if (!info) return;
    const today = info.Days || 1;
    const days = rowsOf(chosen).map((day): DayClaim => {
      const { Id, Days, CanCondition, VipCondition, SignVip } = day;
      const told = info.Info.find(({ Day, Stage }) => Day === Days && Stage === chosen);
      const byBet = CanCondition > 0;
      const [need, has] = byBet ? [CanCondition, PlayerRecord.Cannon()] : [VipCondition, PlayerRecord.VipLevel()];
      return {
        day,
        text: byBet ? 'voyage_day_bet' : 'voyage_day_vip',
        // Each week counts its own days; the voyage's day stands where the button will be.
        params: [Days, need],
        have: Math.min(has, need),
        need,
        awards: day.Award,
        state: claimState(told?.Status ?? ahead, voyageStates),
        lead: SignVip > 0 ? i18nMgr._getLabel('game_1072', [SignVip]) : 'game_1071',
        later: today > last ? 'tip_694' : Id - today === 1 ? 'tip_910' : i18nMgr._getLabel('game_1073', [Id]),
      };
    });
    this.list.fill(days);
  }
}

/** On the tab of a week that is so many days ahead. */
const comesIn = (days: number) => (days === 1 ? 'tip_910' : i18nMgr._getLabel('game_1094', [days]));

const rowsOf = (category: number) => ConfigTables.find('cfgqhdk').filter(({ Category }) => Category === category);
