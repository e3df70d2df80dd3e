/*
 * Draws what `CaiShenData` knows as a bar, a percentage and one of three faces, and turns a tap
 * into a request or a window. No level or experience is kept here: server messages and the local
 * notice about experience all lead to `RefeshData`, which reads everything again. The face chosen
 * there also decides what the next tap does. An answer about a level additionally shows the
 * following level's awards for a while.
 */
import type { ItemStrip } from '#common/forms/ItemStrip';
import { Mgr } from '#common/Mgr';
import { CaiShenData } from '#data/CaiShenData';
import { PlayerRecord } from '#data/PlayerRecord';
import { GameSceneData } from '#data/room/GameSceneData';
import { Component } from '#engine/Component';
import type { ProgressBar } from '#engine/controls/ProgressBar';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import type { Faces } from '#GamePrefab/Faces';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { observe } from '#network/message/observe';
import { SocketMananger } from '#network/socket/SocketMananger';

/** Seconds for which the next level's award is shown. */
const previewTime = 3;

/** The god of wealth's button in the room. It shows how much is missing for his next level, and raises him to it. */
export class ModuleCsBtn extends Component {
  readonly level!: Label;
  /** "grows", "levelUp" or "advance". */
  readonly way!: Faces;
  readonly bar!: ProgressBar;
  readonly percent!: Label;
  readonly red!: Node;
  readonly preview!: Node;
  readonly awards!: ItemStrip;

  override onLoad(): void {
    // The handlers don't look at the messages but read `CaiShenData`, which must have taken in the
    // answer before they run.
    observe(this, 'WealthLevelUpResp_BY', this.onUpdateLv);
    observe(this, 'WealthOrderUpResp_BY', this.RefeshData);
    observe(this, 'WealthInfoResp_BY', this.RefeshData);
    LNotificationCenter.addObserver(this, NotifyKey.caishenExp, this.RefeshData);
  }

  override onEnable(): void {
    this.RefeshData();
  }

  /** Called now and then. Shows the button once the cannon's multiple is high enough to wake the god. */
  look(): void {
    const needed = CaiShenData.getActiviteLv();
    this.node.active = !GameSceneData.isTimeTemple() && needed > 0 && PlayerRecord.Cannon() >= needed;
  }

  RefeshData(): void {
    const now = CaiShenData.getNowData();
    if (!now) return;
    // Can exceed 1, since experience goes on growing until the level is raised: 13 of 10 gives
    // 1.3. Bar and label are therefore both capped, and the label rounds down, so 99.9% isn't
    // shown as 100%.
    const part = CaiShenData.getNowExp() / now.Exp;
    const isLast = !CaiShenData.getNextLvData();
    this.level.string = String(now.Level);
    this.bar.node.active = !isLast;
    this.bar.progress = Math.min(1, part);
    this.percent.string = `${Math.min(100, Math.floor(part * 100))}%`;
    // Asked first, so that the next tier takes precedence over a full bar.
    if (CaiShenData.chkCanUpGrade()) this.way.shown = 'advance';
    else this.way.shown = CaiShenData.hasGrown() ? 'levelUp' : 'grows';
    this.red.active = this.way.shown !== 'grows';
  }

  onUpdateLv(): void {
    this.RefeshData();
    const next = CaiShenData.getNextLvData();
    // There is nothing to preview at the last level.
    if (!next) return;
    this.awards.fill(next.LevelAward);
    this.preview.active = true;
    // Without this, the timer of an earlier rise would hide the new preview too soon.
    this.unschedule(this.hidePreview);
    this.scheduleOnce(this.hidePreview, previewTime);
  }

  onCaiShenBtnClicked(): void {
    Mgr.showWin1('Win1GodOfWealth');
  }

  onUpGradeBtnClick(): void {
    // The answer comes back under the same name and runs `onUpdateLv`. With any other face the tap
    // opens the window.
    if (this.way.shown === 'levelUp') SocketMananger.send('WealthLevelUpResp_BY');
    else this.onCaiShenBtnClicked();
  }

  /**
   * A field, so that `scheduleOnce` and `unschedule` get the same function, with `this` bound.
   */
  private readonly hidePreview = (): void => {
    this.preview.active = false;
  };
}
