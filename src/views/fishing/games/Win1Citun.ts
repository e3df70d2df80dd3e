import { playStrip } from '#common/animations/strips';
import { startUpdateText } from '#common/counters/rolls';
import { appear } from '#common/forms/reveal';
import { Mgr } from '#common/Mgr';
import { setSpriteFrame } from '#common/res/loading';
import { Res } from '#common/res/Res';
import { WinBase } from '#common/windows/WinBase';
import { FuncCfg } from '#data/FuncCfg';
import { GameSceneData } from '#data/room/GameSceneData';
import { call, delay, fadeOut, moveBy, repeatForever, scaleTo, sequence } from '#engine/actions/index';
import type { Button } from '#engine/controls/Button';
import type { Sprite } from '#engine/draw/Sprite';
import type { Node } from '#engine/Node';
import { Label } from '#engine/text/Label';
import { AudioManager } from '#GameUtils/AudioManager';
import { fullNumber } from '#GameUtils/numbers';
import { say } from '#i18n/say';
import { SocketMananger } from '#network/socket/SocketMananger';
import type { ResponseOf } from '#proto/messages';
import { ItemId } from '#rules/ItemId';
import { AutoDefine } from '#rules/room/AutoDefine';
import { SpecialGame } from '#rules/room/SpecialGame';

/** The number of pictures of the puffer, each more swollen than the one before, and the number of hits for each picture. */
const pictures = 6;
const blowsEach = 2;
/** How far the puffer trembles: the increase with each hit, and the maximum. */
const tremor = { step: 0.7, most: 7 };
/** By how much each hit increases the chance of a burst, in per cent. */
const risk = 5;
const usualTime = 60;
/** Seconds after which the window closes, because the message that ends the game must have been lost. */
const longest = 75;
/** The first picture of the burst. */
const bursts = 12;
/** Seconds until the burst has ended, and seconds for which the player then sees the result. */
const burstsIn = 1;
const rest = 3;
/** Seconds for which the rules are shown at first. */
const told = 3;

/**
 * The window of the game with the crazy puffer. Each hit increases the prize, until the player takes it or the puffer bursts. Then the
 * prize is lost.
 */
export class Win1Citun extends WinBase {
  hetunNode!: Sprite;
  /** The picture of the money in which the prize is paid. */
  money!: Sprite;
  goldText!: Label;
  chance!: Label;
  /** The lamps, of which each hit lights one more, and the red light on the puffer. */
  lamps: Node[] = [];
  danger!: Node;
  time!: Label;
  /** A hand that points at the puffer until the player hits it. */
  aniHand!: Node;
  /** The effect of a hit. */
  clickSp!: Node;
  /** Takes the prize. After a burst it closes the window. */
  btn_reward!: Button;
  rules!: Node;
  /** The text that the puffer has burst. */
  failed!: Node;

  private startScore = 0;
  private blows = 0;
  private last = 0;
  private isOver = false;
  /** Whether the player has asked for the prize, and the server hasn't answered yet. */
  private isTaking = false;
  private hasBurst = false;

  /**
   * Must be called before the node is added to the scene. A player who returns after a lost connection has hit the puffer before and has
   * less time.
   */
  init({ GameScore = 0, GameTime = 0, GameTimes = 0 }: Pick<ResponseOf<'SpecialGameRespX'>, 'GameScore' | 'GameTime' | 'GameTimes'>): void {
    this.startScore = GameScore;
    this.last = GameTime;
    this.blows = GameTimes;
  }

  override onLoad(): void {
    this.last ||= FuncCfg.getDefineValue('HetunPop')?.Value1 || usualTime;
    this.goldText.string = fullNumber(this.startScore);
    if (GameSceneData.isTimeTemple()) setSpriteFrame(this.money, Res.imgItemPath(ItemId.Jade));
    this.tellRisk();
    this.swell();
    this.hears('DolphinHitResp', ({ ChairID, GameScore = 0 }) => GameSceneData.isOwnChair(ChairID) && this.tellBlow(GameScore));
    // The prize is shown in another window.
    this.hears('DolphinAwardResp', () => this.close());
    this.hears('SpecialGameRespX', ({ ChairID, GameOver, GameScore = 0 }) => {
      if (GameSceneData.isOwnChair(ChairID) && GameOver && GameScore > 0) this.close();
    });
    // If the game is still running, the server sends it again after the scene, and the window opens again.
    this.hears('GameScene', ({ GameType }) => {
      if (GameType[GameSceneData.getUserChairId() ?? 0] !== SpecialGame.Puffer) Mgr.alertTxt('prizes_away');
      this.close();
    });
    this.schedule(this.onTimeCount, 1);
    this.onTimeCount();
    // A callback of its own: `close` is scheduled after a burst, and scheduling it twice would only change the first timer.
    this.scheduleOnce(() => this.close(), longest);
    this.scheduleOnce(() => (this.rules.active = false), told);
  }

  doClick(): void {
    if (this.hasBurst) this.close();
    if (this.isOver || this.isTaking) return;
    this.aniHand.active = false;
    this.sends('DolphinHitResp');
  }

  doClickReward(): void {
    if (this.hasBurst) this.close();
    if (this.isOver || this.isTaking) return;
    this.isTaking = true;
    // Without an answer the game goes on, so that the prize isn't lost.
    this.ask('DolphinAwardResp').catch(() => (this.isTaking = false));
  }

  private readonly onTimeCount = (): void => {
    this.time.string = `${this.last}`;
    if (this.last === 0) this.doClickReward();
    this.last = Math.max(0, this.last - 1);
  };

  private tellBlow(prize: number): void {
    const { hetunNode, goldText, clickSp, startScore } = this;
    this.blows++;
    SocketMananger.send('RedundantResp', { Type: AutoDefine.CiTun, SubType: prize });
    if (prize <= 0) {
      this.burst();
      return;
    }
    hetunNode.node.stopAllActions();
    hetunNode.node.setPosition(0, 0);
    hetunNode.node.runAction(
      sequence(
        scaleTo(0.07, 0.8, 1.1),
        scaleTo(0.12, 1.16),
        scaleTo(0.1, 1),
        call(() => this.swell()),
      ),
    );
    clickSp.active = true;
    clickSp.setScale(0.4);
    clickSp.opacity = 255;
    clickSp.runAction(sequence(scaleTo(0.14, 1.4), fadeOut(0.1)));
    AudioManager.sound(AudioManager.GAME_SFX.jinbiget);
    startUpdateText(goldText.node, goldText, startScore, prize, 0.1);
    goldText.node.runAction(sequence(scaleTo(0.12, 1.3), scaleTo(0.12, 1)));
    this.startScore = prize;
    this.tellRisk();
  }

  private tellRisk(): void {
    const { blows, lamps, danger } = this;
    this.chance.string = `${risk * (blows + 1)}%`;
    for (const [i, lamp] of lamps.entries()) lamp.active = i <= blows;
    danger.opacity = Math.min(1, blows / lamps.length) * 220;
    setSpriteFrame(this.hetunNode, `res/img/puffer/puffer_${Math.min(pictures - 1, Math.floor(blows / blowsEach))}`);
  }

  /** Lets the puffer breathe and tremble. It trembles more after each hit. */
  private swell(): void {
    const { node } = this.hetunNode;
    const far = Math.min(tremor.most, tremor.step * this.blows);
    node.runAction(repeatForever(sequence(scaleTo(0.7, 1.05, 1.03), scaleTo(0.7, 1, 1))));
    if (far > 0)
      node.runAction(repeatForever(sequence(moveBy(0.03, far, 0), moveBy(0.06, -2 * far, 0), moveBy(0.03, far, 0), delay(0.4 / far))));
  }

  private burst(): void {
    const { hetunNode, goldText, btn_reward } = this;
    this.isOver = true;
    this.unschedule(this.onTimeCount);
    btn_reward.interactable = false;
    goldText.node.stopAllActions();
    goldText.node.setScale(1);
    goldText.string = '0';
    this.danger.opacity = 0;
    hetunNode.node.stopAllActions();
    hetunNode.node.setPosition(0, 0);
    hetunNode.node.setScale(1.4);
    AudioManager.sound(AudioManager.GAME_SFX.effct2);
    playStrip(hetunNode, 'res/ui/hetunbaozha', 'hetun_Baozha_Ani_', 29, { first: bursts, seconds: 0.06 });
    this.scheduleOnce(() => this.fail(), burstsIn);
  }

  private fail(): void {
    const { btn_reward, failed } = this;
    this.hasBurst = true;
    btn_reward.interactable = true;
    const label = btn_reward.node.getComponentInChildren(Label);
    if (label) say(label, 'game_1357');
    void appear(failed, 0.4);
    this.scheduleOnce(this.close, rest);
  }
}
