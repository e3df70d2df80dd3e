import { Mgr } from '#common/Mgr';
import { setSpriteFrame } from '#common/res/loading';
import { FuncCfg } from '#data/FuncCfg';
import { GameSceneData } from '#data/room/GameSceneData';
import { call, delay, moveTo, parallel, scaleTo, sequence } from '#engine/actions/index';
import { Component } from '#engine/Component';
import type { Sprite } from '#engine/draw/Sprite';
import type { Node } from '#engine/Node';
import { i18nMgr } from '#i18n/i18nMgr';
import { observe } from '#network/message/observe';
import { BossNotice, GuardsEnd } from '#proto/BossNotice';
import type { ResponseOf } from '#proto/messages';
import { GreatFish } from '#rules/GreatFish';
import { FishRole } from '#rules/room/FishRole';
import { observeLatest } from '../room/lateParts';
import type { Part, Room } from '../room/parts';
import type { BossPanel } from './BossPanel';
import { guards } from './worldBossKinds';

type Result = ResponseOf<'XuanWuRankInfoResp'>;

/** The tortoise's full strength. */
const full = 1000;
/** Seconds from a guard's death until its picture starts from its star, and seconds in which the picture flies to the panel. */
const falls = 2;
const flies = 0.7;
/** Seconds from the tortoise's last strike until the result is shown. */
const resultAfter = 6;
/** The colour of a star that has gone out. */
const dark = 0x50608a;
/** The size of the guards' pictures on the panel, and the place of each. */
export const iconSize = 0.26;
export const iconX = (place: number): number => (place - 3) * 54;
const kinds = [...guards.keys()];

/** The black tortoise's panel, and the constellation of its guards in the sea. When a guard is beaten, its star goes out. */
export class ModuleFishUIxuanWu extends Component implements Part {
  panel!: BossPanel;
  /** Holds the constellation. It is in the sea, not on the panel. */
  starNode!: Node;
  /** Seven stars, and the six lines between them. */
  stars!: Node[];
  lines!: Node[];
  /** The guards' pictures on the panel. */
  iconsNode!: Node;
  icons!: Sprite[];

  /** The result, kept until the tortoise's last strikes have been seen. */
  private later: Result | null = null;
  private readonly fallen = new Set<number>();

  join(room: Room): void {
    room.cont.addChild(this.starNode);
    room.ui.makeWayFor(this.starNode);
  }

  override onLoad(): void {
    this.panel.window = 'Win1XuanWufish';
    observe(this, 'XuanWuShouHuOutResp', () => this.crtStar());
    observe(this, 'XuanWuShouHuDeadResp', ({ FishID = 0 }) => this.protectorDie(FishID));
    observe(this, 'XuanWuHPResp', ({ FishHP = 0 }) => this.upProgress(FishHP));
    observe(this, 'XuanWuStage1OverResp', ({ OverType }) => {
      this.showStars(false);
      if (OverType === GuardsEnd.Beaten) this.upProgress(full);
      else this.endRanking();
    });
    observe(this, 'XuanWuRankInfoResp', (result) => {
      this.clearProgress();
      if (result.IsLaterRank) this.later = result;
      else this.endRanking(result);
    });
    observe(this, 'GhostKingOnDeadResq', ({ FishType, CurHitCount = 0, TotalHitCount = 0, Params }) => {
      if (FishType === FishRole.BlackTortoise && Params[0] === 1 && CurHitCount >= TotalHitCount)
        this.scheduleOnce(this.endStrikes, resultAfter);
    });
    observe(this, 'GameScene', () => this.restore());
    // The server may have sent the scene before this panel was loaded.
    this.restore();
    observeLatest(this, 'XuanWuAdvanceNoticeResp', ({ ResType, Duration = 0 }, ago) => {
      // Of the notices that were missed, only an announcement still matters.
      if (ago === 0 || (ResType === BossNotice.Soon && Duration > ago)) this.notice(ResType, Duration - ago);
    });
  }

  private notice(ResType: number | undefined, Duration: number): void {
    this.panel.showNode();
    this.panel.countTo('game_64', Duration, 'game_1354');
    if (ResType !== BossNotice.Soon) this.panel.tip(i18nMgr._getLabel('game_1356'));
  }

  private crtStar(): void {
    this.fallen.clear();
    this.showStars(true);
    // On the other side of the table, the sea is turned by 180 degrees.
    this.starNode.scaleX = GameSceneData.chkIsMirror() ? -1 : 1;
    for (const part of [...this.stars, ...this.lines]) part.color = 0xffffff;
    for (const [i, kind] of kinds.entries()) this.draw(i, kind);
    for (const [i, { node }] of this.icons.entries()) {
      // The picture of the last guard may still have been flying when the panel was hidden.
      node.stopAllActions();
      node.setPosition(iconX(i), 0);
      node.setScale(iconSize);
    }
    this.panel.showNode();
    this.panel.countTo('game_1354');
  }

  private showStars(shown: boolean): void {
    this.starNode.active = this.iconsNode.active = shown;
  }

  private protectorDie(kind: number): void {
    const place = kinds.indexOf(kind);
    const [star, icon] = [this.stars[place], this.icons[place]];
    if (!star || !icon || this.fallen.has(kind)) return;
    this.fallen.add(kind);
    for (const line of [this.lines[place - 1], this.lines[place]]) if (line) line.color = dark;
    star.color = dark;
    const { node } = icon;
    const from = this.iconsNode.convertToNodeSpace(star.worldPosition);
    node.runAction(
      sequence(
        delay(falls),
        call(() => {
          this.draw(place, kind);
          node.setPosition(from.x, from.y);
          node.setScale(1.1);
        }),
        parallel(moveTo(flies, iconX(place), 0), scaleTo(flies, iconSize)),
      ),
    );
  }

  private draw(place: number, kind: number): void {
    const icon = this.icons[place];
    const guard = guards.get(kind);
    if (!icon || !guard) return;
    const isBeaten = this.fallen.has(kind);
    icon.node.opacity = isBeaten ? 255 : 130;
    setSpriteFrame(icon, `res/img/xuanWu/${guard.picture}${isBeaten ? 2 : ''}`);
  }

  private upProgress(strength: number): void {
    this.showStars(false);
    this.panel.showNode();
    this.panel.countTo('game_1355');
    this.panel.showStrength((3 * strength) / full);
  }

  private clearProgress(): void {
    this.showStars(false);
    this.panel.hideStrength();
    this.panel.hideNode();
  }

  /** Shows the result that was kept. */
  private readonly endStrikes = (): void => this.endRanking(this.later);

  /** Shows the results. Without a result the tortoise has escaped, and nobody has won anything. */
  private endRanking(result: Result | null = null): void {
    this.later = null;
    this.unschedule(this.endStrikes);
    this.clearProgress();
    const next = `${i18nMgr._getLabel('game_923')} ${FuncCfg.getLastTime(2)}`;
    this.panel.tip(next, () => result && Mgr.showWin2('Win2XuanWuResult', (_window, script) => script?.xuanWuInit(result)));
  }

  /** The player has come into the room in the middle of the tortoise's visit. */
  private restore(): void {
    const fish = GameSceneData.getAllFishForRecover();
    const tortoise = fish.find(({ KindID }) => KindID === GreatFish.BlackTortoise);
    const { XuanWuHP = 0 } = tortoise ?? {};
    if (XuanWuHP === 0) {
      this.clearProgress();
      // Its last strikes were missed.
      if (!tortoise && this.later) this.endStrikes();
      return;
    }
    const fallen = kinds.filter((kind) => !fish.some(({ KindID, XuanWuHP }) => KindID === kind && XuanWuHP));
    if (XuanWuHP < full || fallen.length === kinds.length) {
      this.upProgress(Math.min(full, XuanWuHP));
      return;
    }
    this.crtStar();
    for (const kind of fallen) this.protectorDie(kind);
  }
}
