import type { BoxTrack, PointsBox } from '#common/forms/BoxTrack';
import { type Claim, claimState } from '#common/forms/ClaimRow';
import type { Pages } from '#common/forms/Pages';
import type { Rows } from '#common/forms/Rows';
import { withLengths } from '#common/items/awardItems';
import { Mgr } from '#common/Mgr';
import { PageBase } from '#common/page/PageBase';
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

/** A day on which the player can sign in, with its row in the table. */
interface DayClaim extends Claim {
  readonly day: Day;
}

const { ahead, claimed } = voyageStates;
const [weeks, week] = [4, 7];
/** The last day of the voyage. Awards can still be claimed after it. */
const last = 30;

/** The voyage's check-in: thirty days in four weeks, with extra awards for many days. Players can make up for missed days. */
export class ModuleQHSDDaKa extends PageBase {
  /** The number of days on which the player has signed in. */
  readonly dayLabel!: Label;
  readonly boxes!: BoxTrack;
  readonly toggles!: Pages;
  readonly list!: Rows<DayClaim>;

  private info: Info | null = null;

  override onLoad(): void {
    this.asks(
      'CSQHSDSignInfo',
      (info) => this.show(info),
      () => ({ Category: this.toggles.current + 1 || 1 }),
    );
    this.earns('CSQHSDSign', ({ SignAward, ExpireAward }) => withLengths(ExpireAward, SignAward), { refusals: 'tip_13' });
  }

  /** Claims a day's award. This is also used to make up for a missed day. The server decides whether that is possible. */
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
    // On a new day, the tabs of future weeks show another number of days.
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
      const { Status } = info.Info.find(({ Day, Stage }) => Day === Days && Stage === chosen) ?? { Status: ahead };
      const byBet = CanCondition > 0;
      const [need, has] = byBet ? [CanCondition, PlayerRecord.Cannon()] : [VipCondition, PlayerRecord.VipLevel()];
      return {
        day,
        text: byBet ? 'voyage_day_bet' : 'voyage_day_vip',
        // `Days` counts within the week. The day of the whole voyage is shown in the button's place.
        params: [Days, need],
        have: Math.min(has, need),
        need,
        awards: day.Award,
        state: claimState(Status, voyageStates),
        lead: SignVip > 0 ? i18nMgr._getLabel('game_1072', [SignVip]) : 'game_1071',
        later: today > last ? 'tip_694' : Id - today === 1 ? 'tip_910' : i18nMgr._getLabel('game_1073', [Id]),
      };
    });
    this.list.fill(days);
  }
}

/** The text on the tab of a week that begins in so many days. */
const comesIn = (days: number) => (days === 1 ? 'tip_910' : i18nMgr._getLabel('game_1094', [days]));

const rowsOf = (category: number) => ConfigTables.find('cfgqhdk').filter(({ Category }) => Category === category);
