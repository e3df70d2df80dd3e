import { Mgr } from '#common/Mgr';
import { FuncCfg } from '#data/FuncCfg';
import { GameSceneData } from '#data/room/GameSceneData';
import { Component } from '#engine/Component';
import { i18nMgr } from '#i18n/i18nMgr';
import { observe } from '#network/message/observe';
import { BossNotice } from '#proto/BossNotice';
import type { ResponseOf } from '#proto/messages';
import { GreatFish } from '#rules/GreatFish';
import { observeLatest } from '../room/lateParts';
import type { BossPanel } from './BossPanel';

/** Seconds before the tiger comes at which it is announced once more. */
const soon = 60;
/** Seconds for which the tiger's death is shown in the middle of the screen. */
const falls = 2.5;
/** Seconds between two updates of the bars. */
const lookEvery = 0.25;

/** The white tiger's panel. Its bars get shorter during the tiger's three stages. */
export class ModuleFishUIholyMonter extends Component {
  panel!: BossPanel;
  /** How many seconds each stage lasts. Empty while the tiger isn't there. */
  private stages: readonly number[] = [];
  /** Whether the tiger's visit ends with the countdown. */
  private isEnd = false;
  private isWarned = true;

  override onLoad(): void {
    this.panel.window = 'Win1holyMonsterFish';
    observe(this, 'WorldBossAccountsResp', (result) => this.endRanking(result));
    observe(this, 'FishOut', ({ Info }) => Info?.KindID === GreatFish.WhiteTiger && this.crtProNode(Info));
    observe(this, 'GameScene', () => this.restore());
    // The server may have sent the scene before this panel was loaded.
    this.restore();
    observeLatest(this, 'WorldBossNoticeResp', ({ Type, Countdown = 0 }, ago) => {
      // Of the notices that were missed, only an announcement still matters.
      if (ago === 0 || (Type === BossNotice.Soon && Countdown > ago)) this.notice(Type, Countdown - ago);
    });
    this.schedule(() => this.timer(), lookEvery);
  }

  /** The player has come into the room, maybe in the middle of the tiger's visit. */
  private restore(): void {
    const tiger = GameSceneData.getAllFishForRecover().find(({ KindID }) => KindID === GreatFish.WhiteTiger);
    if (tiger) this.crtProNode(tiger, GameSceneData.getBosslastTime());
    else this.end();
  }

  private notice(Type: number | undefined, Countdown: number): void {
    if (Type === BossNotice.Gone) {
      this.end();
      return;
    }
    this.isWarned = Type !== BossNotice.Soon || Countdown <= soon;
    this.panel.showNode();
    this.panel.countTo(Type === BossNotice.Soon ? 'game_64' : 'tip_240', Countdown);
    if (Type !== BossNotice.Leaves) return;
    this.isEnd = true;
    this.panel.tip(i18nMgr._getLabel('game_68'));
  }

  /** The tiger is there. If it came a while ago, `left` says for how many seconds it will still stay. */
  private crtProNode({ Stage1, Stage2, Stage3 }: NonNullable<ResponseOf<'FishOut'>['Info']>, left = 0): void {
    this.stages = [Stage1, Stage2, Stage3].map((stage) => stage?.Time ?? 0);
    this.isEnd = true;
    const all = this.stages.reduce((sum, seconds) => sum + seconds, 0);
    this.panel.showNode();
    this.panel.countTo('tip_240', left > 0 ? Math.min(left, all) : all);
    this.timer();
  }

  private timer(): void {
    const { panel, stages } = this;
    let { left } = panel;
    if (!this.isWarned && left <= soon) {
      this.isWarned = true;
      panel.tip(i18nMgr._getLabel('game_66'));
    }
    if (this.isEnd && left <= 0) this.end();
    if (stages.length === 0 || left <= 0) return;
    let thirds = 0;
    for (const seconds of stages.toReversed()) {
      thirds += Math.max(0, Math.min(1, left / seconds));
      left -= seconds;
    }
    panel.showStrength(thirds);
  }

  private end(): void {
    this.stages = [];
    this.isEnd = false;
    GameSceneData.setBosslastTime(-1);
    this.panel.hideStrength();
    this.panel.hideNode();
  }

  private endRanking(result: ResponseOf<'WorldBossAccountsResp'>): void {
    const next = `${i18nMgr._getLabel('game_923')} ${FuncCfg.getLastTime()}`;
    const show = () => Mgr.showWin2('Win2holyMonsterResult', (_window, script) => script?.init(result));
    this.scheduleOnce(() => this.panel.tip(next, show), falls);
  }
}
