import type { Toggle } from '#engine/controls/Toggle';
import type { Label } from '#engine/text/Label';
import { escapeRichText } from '#engine/text/parseRichText';
import type { ResponseOf } from '../../../../proto/messages';
import type { BoxTrack, PointsBox } from '../../../common/forms/BoxTrack';
import type { Draws } from '../../../common/forms/Draws';
import type { Marquee } from '../../../common/forms/Marquee';
import type { Wheel } from '../../../common/forms/Wheel';
import type { CommProp } from '../../../common/items/CommProp';
import { alertTxt } from '../../../common/mgr/overlays';
import { PageBase } from '../../../common/page/PageBase';
import { ActivityData } from '../../../data/ActivityData';
import { FuncCfg } from '../../../data/FuncCfg';
import { AudioManager } from '../../../GameUtils/AudioManager';
import { shortNumber } from '../../../GameUtils/func/numbers';
import { hideNickStr } from '../../../GameUtils/func/texts';
import { i18nMgr } from '../../../i18n/i18nMgr';
import type { ActivityTab } from '../ActivityTab';
import { openPacks } from './openPacks';

type Info = ResponseOf<'LuckyTurntableInfoResp'>;

/** An award for so many turns, with the number by which the server knows it. */
interface TurnsBox extends PointsBox {
  readonly id: number;
}

const claimed = 2;
const badge = 10140;
/** One turn takes its time; ten follow each other fast. */
const ways = { one: { seconds: 4, rounds: 5 }, ten: { seconds: 0.9, rounds: 1 } };

/** A wheel with ten prizes for badges, awards for many turns, and the news of who has won. */
export class Activity3044 extends PageBase {
  readonly news!: Marquee;
  readonly wheel!: Wheel;
  readonly prizes!: CommProp[];
  readonly counts!: Label[];
  readonly draws!: Draws;
  /** On: the wheel doesn't turn. */
  readonly skips!: Toggle;
  readonly boxes!: BoxTrack;

  private readonly steps = ActivityData.getActiveList(3044);
  private name = '';
  private readonly told = new Set<string>();

  setTab({ activity, text }: ActivityTab): void {
    this.name = activity.ActivityName ?? text;
  }

  override onLoad(): void {
    this.prizes.forEach((cell, i) => {
      const [[id, count] = [0, 0]] = this.steps[i]?.Award ?? [];
      cell.setData({ id }, true);
      const label = this.counts[i];
      if (label) label.string = shortNumber(count);
    });
    this.asks('LuckyTurntableInfoResp', (info) => this.show(info));
    this.earns('LuckyTurntableTrunReq');
    this.earns('LuckyTurntableAwardReq', undefined, { refusals: { 1: 'tip_140', 2: 'tip_141', 3: 'game_283' } });
  }

  onDraw(Times: number): void {
    this.plays(async () => {
      const { ResCode, IDs } = await this.ask('LuckyTurntableTrunReq', { Times });
      if (ResCode) alertTxt(ResCode === 1 ? 'tip_144' : 'game_283');
      if (!this.skips.isChecked) await this.turn(IDs);
      await this.celebrate();
    });
  }

  onBox({ id }: TurnsBox): void {
    this.sends('LuckyTurntableAwardReq', { ID: id });
  }

  onGoBtnClicked(): void {
    alertTxt('game_1584', [i18nMgr._getLabel(FuncCfg.getItemDataByID(badge)?.Name ?? '')]);
    openPacks(3044);
  }

  private async turn(prizes: readonly number[]): Promise<void> {
    AudioManager.sound('bottle/start');
    for (const prize of prizes) await this.wheel.stopAt(prize - 1, prizes.length > 1 ? ways.ten : ways.one);
    if (prizes.length > 0) AudioManager.sound('bottle/end1');
  }

  private show({ TicketCnt = 0, TurnTimes = 0, GotState, RecordMsg }: Info): void {
    this.draws.have = TicketCnt;
    const boxes = this.steps.slice(this.prizes.length).map(({ Value, Award }, i): TurnsBox => {
      const { ID: id = i, State } = GotState[i] ?? {};
      return { id, at: Value, awards: Award.map(([ID, Counts]) => ({ ID, Counts })), taken: State === claimed };
    });
    this.boxes.fill(TurnTimes, boxes);
    for (const { VipLevel = 0, NickName = '', AwardName = '' } of RecordMsg) {
      const names = [hideNickStr(NickName), this.name, AwardName].map((name) => escapeRichText(i18nMgr._getLabel(name)));
      const text = i18nMgr._getLabel('tip_391', [VipLevel, ...names]);
      // Each is read once more with every turn.
      if (!this.told.has(text)) this.news.say(text);
      this.told.add(text);
    }
  }
}
