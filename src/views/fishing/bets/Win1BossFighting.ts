import { done } from '#common/forms/reveal';
import { imgItem } from '#common/res/items';
import { bets } from '#data/room/bets';
import { GameSceneData } from '#data/room/GameSceneData';
import { delay, easeOut, fadeOut, jumpBy, moveBy, moveTo, parallel, removeSelf, sequence } from '#engine/actions/index';
import type { Skeleton } from '#engine/animation/Skeleton';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { AudioManager } from '#GameUtils/AudioManager';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { MathUtil } from '#GameUtils/MathUtil';
import { fullNumber } from '#GameUtils/numbers';
import { say } from '#i18n/say';
import type { ResponseOf } from '#proto/messages';
import { ItemId } from '#rules/ItemId';
import { duelBet, duelists } from '#rules/room/bets';
import { FuncFishing } from '../room/FuncFishing';
import { BetWindow } from './BetWindow';
import type { DuelFighter } from './DuelFighter';

type Result = ResponseOf<'FiveColourAwardResp'>;

/** How far the fighters leap at each other. */
const leap = 130;
const [blue, red] = [1, 2];
/** Seconds that are counted aloud before bets close. */
const lastSeconds = 3;
/** Seconds for which a draw is announced, and seconds until the window closes after a victory or a draw. */
const drawTells = 2;
const closes = { won: 4, drawn: 3.5 };
/**
 * The number of coins that burst out, the first one that flies to the player, how far they scatter, and the place to which the others fly.
 */
const [coins, firstOwn, scatter] = [20, 12, 150];
const away = { x: 609, y: 74 };
/** If bets close in so many seconds or less, the fighters are already there and don't drop into the ring. */
const late = 10;

/** The window with a duel of two bosses. One of them wins, or neither. */
export class Win1BossFighting extends BetWindow {
  readonly fighters!: readonly DuelFighter[];
  /** The animations with which the fighters drop into the ring. */
  readonly descents!: readonly Skeleton[];
  /** The effects for three moments: bets open, the fighters clash, and neither wins. */
  readonly duizhanAni!: Skeleton;
  readonly clash!: Skeleton;
  /** The victory's effect above each card. */
  readonly victories!: readonly Skeleton[];
  readonly txt_Score!: Label;
  readonly txt_diamond!: Label;
  readonly winnings!: Label;
  /** The text on the ribbon of the effects. */
  readonly slogan!: Label;
  readonly purse!: Node;

  protected readonly kind = duelBet;
  private isEnding = false;
  /** Whether the fighters have begun to drop into the ring. */
  private haveCome = false;
  private bothStand = false;
  /** The result. It may arrive before both fighters are in the ring. */
  private result: Result | null = null;

  override onLoad(): void {
    bets.isWatched = true;
    bets.stopFire();
    this.duizhanAni.attach(this.slogan.node, 'title');
    super.onLoad();
    this.hears('FiveColourAwardResp', (result) => {
      this.result = result;
      this.end();
    });
    this.schedule(() => this.count(), 0.3);
    this.count();
  }

  /** From now on the room may show the result. */
  override onDestroy(): void {
    bets.isWatched = false;
  }

  protected override show(info: ResponseOf<'FiveColourBetInfoResp'>): void {
    super.show(info);
    if (this.result && this.bothStand) return;
    for (const [i, fighter] of this.fighters.entries()) {
      const { BossID = 1 } = info.Info.find(({ ElementID }) => ElementID === i + 1) ?? {};
      fighter.show(duelists[BossID - 1] ?? duelists[0]);
    }
    if (!this.haveCome) void this.enter();
  }

  private get left(): number {
    return bets.until - GlobalTimer.getServerTimeM();
  }

  private async enter(): Promise<void> {
    this.haveCome = true;
    if (this.left > late) {
      AudioManager.sound('effect/BOSSZB_dengchangmp3');
      await Promise.all(
        this.fighters.map(async ({ node }, i) => {
          const descent = this.descents[i];
          if (!descent) return;
          node.active = false;
          descent.onEvent = () => {
            node.active = true;
          };
          await this.play(descent, 'animation');
          node.active = true;
        }),
      );
    }
    this.bothStand = true;
    if (this.isOpen) void this.play(this.duizhanAni, 'kaishijingcai', 'bet_open');
    this.end();
  }

  private end(): void {
    const { result, bothStand } = this;
    if (result && bothStand) this.plays(() => this.fight(result));
  }

  private async fight({ ElementID = 0, BetAward = 0 }: Result): Promise<void> {
    say(this.words, '');
    this.closeChart();
    await this.play(this.duizhanAni, 'duizhan', 'game_872');
    const [left, right] = this.fighters.map(({ node }) => node) as [Node, Node];
    AudioManager.sound('effect/BOSSZB_duichong');
    await Promise.all([done(left, moveBy(0.2, leap, 0).easing(easeOut(2))), done(right, moveBy(0.2, -leap, 0).easing(easeOut(2)))]);
    this.node.runAction(FuncFishing.getShakeBossAct());
    await this.play(this.clash, 'animation');
    const loser = { [blue]: right, [red]: left }[ElementID];
    if (loser) void done(loser, parallel(fadeOut(0.3), moveBy(0.3, loser === left ? -leap : leap, -60)));
    for (const fighter of [left, right]) if (fighter !== loser) void done(fighter, moveBy(0.2, fighter === left ? -leap : leap, 0));
    bets.pay();
    this.count();
    const victory = this.victories[ElementID - 1];
    if (victory) await this.play(victory, 'animation');
    else {
      void this.play(this.duizhanAni, 'pingju', 'CfgConfig101005');
      await this.wait(drawTells);
    }
    this.burst(victory?.node ?? this.duizhanAni.node, BetAward);
    await this.wait(victory ? closes.won : closes.drawn);
    this.close();
  }

  /**
   * Lets coins burst out of the winner's card. If the player has won, some of them fly to the player. The others fly to the rest of the
   * table.
   */
  private burst({ x, y }: Node, won: number): void {
    AudioManager.sound(AudioManager.GAME_SFX.diaoluo);
    const { purse, winnings } = this;
    for (let i = 1; i <= coins; i++) {
      const coin = imgItem(ItemId.Gold);
      coin.scale = 0.6;
      coin.setPosition(x, y);
      this.node.addChild(coin, 100);
      const to = won > 0 && i >= firstOwn ? purse : away;
      const [dx, dy] = [MathUtil.random(-scatter, scatter), MathUtil.random(-scatter, scatter)];
      coin.runAction(sequence(jumpBy(0.5, dx, dy, 100), delay(0.7), moveTo(0.5, to.x, to.y), removeSelf()));
    }
    if (won <= 0) return;
    winnings.string = `+${fullNumber(won)}`;
    winnings.node.setPosition(x, y);
    this.scheduleOnce(() => {
      winnings.string = '';
    }, 2);
  }

  private play(skeleton: Skeleton, animation: string, words = ''): Promise<void> {
    const { node } = skeleton;
    node.active = true;
    say(this.slogan, words);
    return new Promise((goOn) => {
      const end = () => {
        node.active = false;
        goOn();
      };
      skeleton.onEnd = end;
      if (skeleton.setAnimation(0, animation) === null) end();
    });
  }

  private count(): void {
    const { left } = this;
    if (left === lastSeconds && !this.isEnding) AudioManager.sound('effect/BOSSZB_count_down');
    this.isEnding = left <= lastSeconds;
    const { Score = 0, Diamond = 0 } = GameSceneData.getPlayerData(GameSceneData.getUserChairId()) ?? {};
    this.txt_Score.string = fullNumber(Score);
    this.txt_diamond.string = fullNumber(Diamond);
  }
}
