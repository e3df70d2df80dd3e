import type { TextKey } from '#cache/names';
import type { Countdown } from '#common/counters/Countdown';
import type { TopPanel } from '#common/forms/TopPanel';
import { Mgr } from '#common/Mgr';
import { whenGone } from '#common/windows/whenGone';
import { FuncCfg } from '#data/FuncCfg';
import { fadeOut, removeSelf, scaleTo, sequence } from '#engine/actions/index';
import { Component } from '#engine/Component';
import { clampPart, type ProgressBar } from '#engine/controls/ProgressBar';
import { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { AudioManager } from '#GameUtils/AudioManager';
import { GlobalManager } from '#GameUtils/GlobalManager';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { i18nMgr } from '#i18n/i18nMgr';
import { say } from '#i18n/say';
import { observe } from '#network/message/observe';
import type { ResponseOf } from '#proto/messages';
import { type EmpressPart, empressKinds, parts, readEmpressPart, sheComes, sheLeaves, toldAsEmpress } from '#rules/empress';
import { flashLine } from '../bosses/flashLine';
import { observeLatest } from '../room/lateParts';
import type { Part, Room } from '../room/parts';
import { acts, EmpressShow, openGate } from './EmpressShow';

type Fight = ResponseOf<'DragonLadyFightInfoResp'>;

/** The panel's title for each part of the challenge. */
const titles: Readonly<Record<EmpressPart, string>> = { 1: 'game_61', 2: 'game_62', 3: 'game_63' };
/** The appearances with which the second and the third part begin, and the texts that are shown then. */
const rises = { 2: { act: acts.second, says: 'empress_part_2' }, 3: { act: acts.third, says: 'empress_part_3' } } as const;
/** Seconds for which each tip is shown, and seconds between the announcement that she leaves and her last appearance. */
const tipLasts = 4;
const leavesAfter = 1.7;

const isPart = (value: unknown): value is EmpressPart => parts.some((part) => part === value);

/**
 * The panel about the empress's challenge. It shows how angry the deaths of her followers have made her, and for how long they can still be
 * hunted. It also shows her appearances.
 */
export class ModuleFishUIEmpressLayer extends Component implements Part {
  readonly panel!: TopPanel;
  readonly angerProgress!: ProgressBar;
  readonly anger!: Label;
  /** The countdowns for wide and for narrow screens. */
  readonly times!: Countdown[];
  readonly desTip!: Label;
  readonly tipNode!: Node;
  readonly tipLabel!: Label;

  private room!: Room;
  private part: EmpressPart = 1;
  private tips: readonly string[] = [];
  private tip = 0;
  /** Whether her first appearance is being shown. The panel comes when it has ended. */
  private isOpening = false;
  private show: Node | null = null;

  join(room: Room): void {
    this.room = room;
    room.follow({ begins: () => this.leave() });
  }

  override onLoad(): void {
    observeLatest(this, 'DragonLadyFightInfoResp', (fight) => this.upData(fight));
    observe(this, 'BossBillBoardResp', ({ BossType, Count = 0 }) => BossType === toldAsEmpress && this.announce(Count));
    // Not every server announces that she comes.
    observe(this, 'FishOut', ({ Info }) => parts.some((part) => empressKinds[part] === Info?.KindID) && this.leave());
    this.schedule(() => this.nextTip(), tipLasts);
  }

  onHelpBtnClicked(): void {
    Mgr.showWin1('Win1EmpressHelp');
  }

  /** Shows the current state of the challenge. */
  upData({ CurStage, NowSysScore = 0, StageMaxScore, FightCDEndTime = 0 }: Fight): void {
    if (!isPart(CurStage) || FightCDEndTime <= GlobalTimer.getServerTimeM()) return;
    // The server sends the limits from the last part to the first.
    const ends = [0, ...[...StageMaxScore].reverse()];
    const [from = 0, to = 0] = [ends[CurStage - 1], ends[CurStage]];
    const progress = clampPart((NowSysScore - from) / (to - from || 1));
    this.angerProgress.progress = progress;
    this.anger.string = `${Math.floor(100 * progress)}%`;
    for (const time of this.times) time.count(FightCDEndTime);
    if (CurStage !== this.part || this.tips.length === 0) {
      this.part = CurStage;
      this.tips = readEmpressPart(FuncCfg.findCfg('CfgConfig'), CurStage).tips;
      this.tip = -1;
      this.nextTip();
    }
    this.panel.wear(`empress_${CurStage}`);
    say(this.panel.title, titles[CurStage]);
    if (!this.isOpening) this.panel.come();
  }

  private announce(count: number): void {
    if (count === 1) void this.open();
    else if (count === 2 || count === 3) {
      // If her followers are caught very fast, the next part may begin during her first appearance.
      this.isOpening = false;
      this.panel.come();
      const { act, says } = rises[count];
      void this.play(count, act, () => this.flash(says));
    } else if (count === sheComes) {
      this.leave();
      this.flash('empress_comes');
    } else if (count === sheLeaves) {
      this.leave();
      this.flash('empress_leaves', 'effect/empress/hwtiaozhan');
      this.scheduleOnce(() => void this.play(this.part, acts.gives), leavesAfter);
    }
  }

  private async open(): Promise<void> {
    this.isOpening = true;
    if (!GlobalManager.isEnterBackGround) {
      await new Promise<void>((open) => openGate(this.room, this, open));
      if (this.isOpening) await this.play(1, acts.opens);
    }
    if (!this.isOpening) return;
    this.isOpening = false;
    this.panel.come();
    if (this.part === 1) this.flash('empress_begins');
  }

  /** Plays an appearance in place of the current one. `ended` is called when it has ended, but not if another one has replaced it. */
  private async play(part: EmpressPart, act: Parameters<EmpressShow['play']>[1], ended = () => {}): Promise<void> {
    if (GlobalManager.isEnterBackGround) return;
    if (this.show?.isValid) this.show.destroy();
    const show = new Node('empress');
    this.show = show;
    const { cont, ui, turns } = this.room;
    cont.addChild(show);
    ui.makeWayFor(show);
    turns.holdWindowsFor(show);
    void show
      .addComponent(EmpressShow)
      .play(part, act)
      .then(() => this.show === show && ended());
    await new Promise<void>((goOn) => whenGone(show, goOn));
  }

  /** Ends the challenge and whatever she is still showing, because she comes as a fish, or leaves. */
  private leave(): void {
    this.isOpening = false;
    if (this.show?.isValid) this.show.runAction(sequence(fadeOut(0.4), removeSelf()));
    this.show = null;
    this.panel.leave();
  }

  private flash(text: TextKey, sound = 'effect/empress/kstiaozhan'): void {
    AudioManager.sound(sound);
    flashLine(this.tipNode, this.tipLabel, i18nMgr._getLabel(text));
  }

  private nextTip(): void {
    if (this.tips.length === 0) return;
    this.tip = (this.tip + 1) % this.tips.length;
    say(this.desTip, this.tips[this.tip] ?? '');
    this.desTip.node.runAction(sequence(scaleTo(0.15, 0.8), scaleTo(0.15, 1.1), scaleTo(0.15, 1)));
  }
}
