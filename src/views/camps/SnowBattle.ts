import type { Countdown } from '#common/counters/Countdown';
import type { BoxTrack, BoxWithId } from '#common/forms/BoxTrack';
import type { ItemStrip } from '#common/forms/ItemStrip';
import type { RankList } from '#common/forms/RankList';
import type { ComHeadItem } from '#common/items/ComHeadItem';
import { Mgr } from '#common/Mgr';
import { alertTxt } from '#common/navigation/overlays';
import { type Refusals, tellReason, tellRefusal } from '#common/page/refusals';
import { RedPointManager } from '#common/redPoints/RedPointManager';
import { Alert } from '#common/windows/Alert';
import { WinBase } from '#common/windows/WinBase';
import { PlayerRecord } from '#data/PlayerRecord';
import { call, moveTo, sequence } from '#engine/actions/index';
import type { ProgressBar } from '#engine/controls/ProgressBar';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import type { Faces } from '#GamePrefab/Faces';
import { dataFormat2, timeStampToYYMMDD } from '#GameUtils/dates';
import { fmtSecToLnDHM } from '#GameUtils/durations';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { fullNumber } from '#GameUtils/numbers';
import { i18nLabel } from '#i18n/i18nLabel';
import { i18nMgr } from '#i18n/i18nMgr';
import { say } from '#i18n/say';
import type { ResponseOf } from '#proto/messages';
import { beastNames, blue, decided, LEAST_AID, red, running, TAMING } from '#rules/camps';
import { rewardStates } from '#rules/states';
import { sayPeriod } from '../activities/ActivityTab';
import type { CampCard } from './CampCard';
import { campRow } from './campRow';
import { Win2DEjoin } from './Win2DEjoin';

type Info = ResponseOf<'DoubleDanInfoReq'>;

const { claimed } = rewardStates;
/** The server's ids for claims: a box for all points that the player has given, and the day's box. The camp's award has the id `TAMING`. */
const [whole, daily] = [1051, 1052];
const refusals: Refusals<'DDSnowmanStealResp'> = { tooFewSwords: 'game_1332', failed: 'tip_23', tooFewPoints: 'server_26' };
/** Seconds for which the contents of the day's box are shown. */
const previewed = 4;
/** The ends of the bar between the camps, so that both always stay visible. */
const [least, most] = [0.1, 0.9];

/** Two camps raise a beast each. The player joins one, gives it points, steals from the other one, and shares the winnings. */
export class SnowBattle extends WinBase {
  /** What is shown during the battle, after the decision, and to players who aren't in a camp then. */
  readonly view!: Faces;
  readonly cards!: CampCard[];
  readonly time!: Countdown;
  readonly aidButton!: Node;
  readonly stealButton!: Node;
  /** Opens the packs with swords. */
  readonly giftButton!: Node;
  readonly swords!: Label;
  readonly split!: ProgressBar;
  /** Say which camp is the player's own. */
  readonly titles!: Label[];
  readonly totals!: Label[];
  readonly ratios!: Label[];
  readonly head!: ComHeadItem;
  readonly name!: Label;
  readonly points!: Label;
  /** A light that flies from the player's points to the beast when the player gives some. */
  readonly light!: Node;
  readonly boxes!: BoxTrack;
  readonly dailyBox!: Faces;
  readonly today!: Label;
  /** Shows the contents of the day's box. */
  readonly preview!: Node;
  readonly dailyAward!: ItemStrip;
  readonly period!: Label;
  /** Says until when the award can be claimed. */
  readonly ends!: Label;
  readonly winner!: Label;
  readonly results!: Label[];
  readonly best!: RankList;
  readonly award!: ItemStrip;
  readonly claiming!: Faces;

  private info: Info | null = null;
  /** The end of the round, in seconds of the server's clock. */
  private roundEnds = 0;
  /** The date until which the beasts can be helped. */
  private deadline = '';

  override onLoad(): void {
    this.asks('DoubleDanTimeListResp', ({ Info: times }) => {
      const time = times.find(({ ID }) => ID === TAMING);
      if (!time) return;
      sayPeriod(this.period, time);
      this.ends.string = `${i18nMgr._getLabel('game_350')} ${timeStampToYYMMDD(time.EndTime ?? 0)}`;
      // The last day is only for claiming awards.
      this.deadline = dataFormat2((time.EndTime ?? 0) - 86_400, 'Y.m.d H:i:s');
      const text = this.period.getComponent(i18nLabel);
      if (text) text.extra = ` ${i18nMgr._getLabel('game_1329', [this.deadline])}`;
    });
    this.asks('DoubleDanInfoReq', (info) => this.show(info), { InfoType: TAMING });
    this.earns('DoubleDanGetAwardReq');
    this.head.setHead(PlayerRecord.FaceID());
    this.name.string = PlayerRecord.NickName();
  }

  onBtnZhuli(): void {
    const { CampState, UserScore = 0, DropPropScore = 0 } = this.info ?? {};
    if (!CampState) this.join();
    else if (UserScore < LEAST_AID) alertTxt('server_26');
    else
      Mgr.showWin2('Win2DEBet', (_window, aid) =>
        aid.setActiveInfo(CampState, UserScore, this.ratio(CampState), DropPropScore, this.aided),
      );
  }

  async onSteal(): Promise<void> {
    const answer = await this.ask('DDSnowmanQueryStealResp');
    if (tellReason('DDSnowmanQueryStealResp', answer, refusals)) return;
    Alert.confirm(i18nMgr._getLabel('game_1333', [...answer.CanStealScore]), () => this.steal());
  }

  onTask({ id }: BoxWithId): void {
    this.sends('DoubleDanGetAwardReq', { OptType: whole, ListID: id });
  }

  onBtnOneBox(): void {
    const { DailyInputInfo: box } = this.info ?? {};
    if (box?.State) this.sends('DoubleDanGetAwardReq', { OptType: daily, ListID: box.ListID });
    else this.showPreview(!this.preview.active);
  }

  onBtnLingResult(): void {
    this.sends('DoubleDanGetAwardReq', { OptType: TAMING, ListID: 1 });
  }

  onBtnBox(): void {
    const { WinCampAward, FailCampAward } = this.info ?? {};
    Mgr.showWin2('Win2DEpView', (_window, view) => view.setActiveInfo(WinCampAward, FailCampAward));
  }

  onBtnAward(): void {
    const { CampState, ActivityState } = this.info ?? {};
    // There is no round on the last day.
    if (ActivityState === decided) this.onList(undefined, `${CampState || red}`);
    else
      Mgr.showWin2('Win2DErank', (_window, ranks) => {
        ranks.setActiveInfo('round', CampState === blue ? 1 : 0);
        say(ranks.note, 'game_1474', fmtSecToLnDHM(Math.max(0, this.roundEnds - GlobalTimer.getServerTimeM())));
      });
  }

  /** Opens the rankings of a camp. */
  onList(_event: unknown, camp: string): void {
    const { ActivityState } = this.info ?? {};
    const beast = beastNames[this.beasts[Number(camp) - 1] ?? 1]?.name ?? '';
    Mgr.showWin2('Win2DErank', (_window, ranks) => {
      ranks.setActiveInfo(Number(camp) === red ? 'red' : 'blue', ActivityState === decided ? 1 : 0);
      ranks.setTitle(`${i18nMgr._getLabel(beast)} ${i18nMgr._getLabel('tip_279')}`);
      say(ranks.note, 'game_1475', this.deadline);
    });
  }

  onBtnRecord(): void {
    Mgr.showWin2('Win2DERecode', (_window, log) => log.setWinInfo(this.beasts));
  }

  onAddBtnClicked(): void {
    Mgr.showWin2('Win2XSDZZLiBao');
  }

  /** The ids of the red and the blue camp's beast. A server may send 0 for the first one. */
  private get beasts(): [red: number, blue: number] {
    const { RedShenShouID, BlueShenShouID } = this.info ?? {};
    return [RedShenShouID || 1, BlueShenShouID || 1];
  }

  private readonly hidePreview = (): void => this.showPreview(false);

  private showPreview(isShown: boolean): void {
    this.unschedule(this.hidePreview);
    this.preview.active = isShown;
    if (isShown) this.scheduleOnce(this.hidePreview, previewed);
  }

  private async steal(): Promise<void> {
    const answer = await this.ask('DDSnowmanStealResp');
    if (tellRefusal('DDSnowmanStealResp', answer, refusals)) return;
    const { StealCamp, StealScore = 0 } = answer;
    // Every number except the red camp's stands for the blue one.
    this.cards[StealCamp === red ? 0 : 1]?.play('res/ani/xxdzz/kandao_xunchong', () => {
      alertTxt('game_1331', [StealScore]);
      this.refresh();
    });
  }

  /** Called when the player has given the camp points. */
  private readonly aided = (points: number): void => {
    const card = this.cards[(this.info?.CampState ?? 0) - 1];
    if (card) {
      const { x, y } = this.points.node;
      this.light.setPosition(x, y);
      this.light.active = true;
      const arrived = call(() => {
        this.light.active = false;
      });
      this.light.runAction(sequence(moveTo(0.5, card.node.x, card.node.y), arrived));
      card.play('res/ani/xxdzz/tishi_xunchong');
      card.gain(points);
    }
    this.refresh();
  };

  private join(): void {
    const { AwardCampID = 0 } = this.info ?? {};
    Mgr.showWin2('Win2DEjoin', (_window, join) => join.setActiveInfo(AwardCampID, this.beasts, () => this.refresh()));
  }

  private ratio(camp: number): string {
    const { RedCampInputRatio = 0, BlueCampInputRatio = 0 } = this.info ?? {};
    return ((camp === red ? RedCampInputRatio : BlueCampInputRatio) / 10).toFixed(1);
  }

  private show(info: Info): void {
    const { ActivityState, CampState } = info;
    const { info: before } = this;
    // After the deadline nobody can join, help or use swords, so the windows for that are closed.
    const isOver = before?.ActivityState === running && ActivityState !== running;
    // If the connection broke while the player joined a camp, the window that asks for it is still open.
    const hasJoined = before && !before.CampState && CampState;
    if (isOver || hasJoined) Mgr.closeWin2();
    this.info = info;
    this.view.shown = ActivityState === running ? 'running' : ActivityState === decided && CampState ? 'decided' : 'over';
    this.giftButton.active = ActivityState === running;
    const waits = ActivityState === running ? (info.UserScore ?? 0) >= LEAST_AID : info.CampAwardGotState === 1;
    RedPointManager.productPointInfo('xsdzz', waits);
    if (ActivityState === running) this.showBattle(info);
    if (ActivityState === decided) this.showEnd(info);
  }

  private showBattle(info: Info): void {
    const { CampState = 0, RedCampTotalScore: reds = 0, BlueCampTotalScore: blues = 0, DailyInputInfo: day } = info;
    const [redBeast, blueBeast] = this.beasts;
    this.cards[0]?.show(redBeast, info.RedSnowmanState ?? 1, info.RedCampRankThree);
    this.cards[1]?.show(blueBeast, info.BlueSnowmanState ?? 1, info.BlueCampRankThree);
    this.roundEnds = GlobalTimer.getServerTimeM() + (info.RoundLeftTime ?? 0);
    this.time.count(this.roundEnds);
    // The button for helping stands beside the player's own beast, the one for stealing beside the other.
    this.aidButton.x = CampState === blue ? Math.abs(this.aidButton.x) : -Math.abs(this.aidButton.x);
    this.stealButton.x = -this.aidButton.x;
    this.stealButton.active = CampState > 0;
    this.swords.string = fullNumber(info.ShovelCounts ?? 0);
    this.split.progress = reds + blues > 0 ? Math.min(most, Math.max(least, reds / (reds + blues))) : 0.5;
    [reds, blues].forEach((total, i) => {
      const [label, ratio, title] = [this.totals[i], this.ratios[i], this.titles[i]];
      if (title) {
        title.node.active = CampState > 0;
        say(title, CampState === i + 1 ? 'camps_own' : 'camps_other');
      }
      if (label) label.string = fullNumber(total);
      if (ratio) ratio.string = `${this.ratio(i + 1)}${i18nMgr._getLabel('game_343')}`;
    });
    this.points.string = fullNumber(info.UserScore ?? 0);
    this.boxes.fill(
      info.InputUserScore ?? 0,
      info.InputUserScoreInfo.map(
        ({ ListID = 0, Condition = 0, State, Award }): BoxWithId => ({
          id: ListID,
          at: Condition,
          awards: Award,
          taken: State === claimed,
        }),
      ),
    );
    this.dailyBox.shown = (['shut', 'ready', 'taken'] as const)[day?.State ?? 0] ?? 'shut';
    this.dailyBox.string = `${day?.Condition ?? 0}`;
    this.today.string = `${day?.UserValue ?? 0}/${day?.Condition ?? 0}`;
    this.dailyAward.fill(day?.Award);
    if (day?.State) this.showPreview(false);
    // This must not close what the player has opened meanwhile, such as the packs with swords, or hide what was in them.
    const others = [Mgr.getWin2(), Mgr.getWin3()].filter((window) => window && !window.getComponent(Win2DEjoin));
    if (!CampState && others.length === 0) this.join();
  }

  private showEnd(info: Info): void {
    const { RedCampTotalScore: reds = 0, BlueCampTotalScore: blues = 0 } = info;
    const hasRedWon = reds > blues;
    say(this.winner, hasRedWon ? 'camps_red' : 'camps_blue');
    [`${i18nMgr._getLabel('game_345')} ${fullNumber(reds)}`, `${i18nMgr._getLabel('game_346')} ${fullNumber(blues)}`].forEach(
      (result, i) => {
        const label = this.results[i];
        if (label) label.string = result;
      },
    );
    this.best.fill((hasRedWon ? info.RedCampRankThree : info.BlueCampRankThree).map(campRow));
    this.award.fill(info.CampAward);
    this.claiming.shown = info.CampAwardGotState === 1 ? 'claim' : 'taken';
  }
}
