import { appear } from '#common/forms/reveal';
import type { Wheel } from '#common/forms/Wheel';
import { setSpriteFrame } from '#common/res/loading';
import { WinBase } from '#common/windows/WinBase';
import { whenGone } from '#common/windows/whenGone';
import type { Winnings } from '#data/room/DeadFish';
import { sineInOut } from '#engine/actions/index';
import type { Button } from '#engine/controls/Button';
import type { Sprite } from '#engine/draw/Sprite';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { AudioManager } from '#GameUtils/AudioManager';
import { fullNumber } from '#GameUtils/numbers';
import { i18nMgr } from '#i18n/i18nMgr';
import { say } from '#i18n/say';
import type { ResponseOf } from '#proto/messages';
import { elements } from '#rules/room/bets';
import { middle } from '../effects/placeOfCatch';
import { playOnce } from '../effects/playOnce';
import { showPrefab } from '../effects/showPrefab';
import { BetBanner } from './BetBanner';

const elementName = (element: number) => elements[element - 1]?.name ?? '';

/**
 * The window with the result of a bet on the toad. A wheel stops at the toad's element, then the win is shown beside it. The win is paid
 * when the window closes, for whatever reason.
 */
export class Win2FiveColorFishReward extends WinBase {
  readonly prizeWheel!: Wheel;
  readonly wusefish_result!: Node;
  readonly element!: Sprite;
  readonly elementText!: Label;
  readonly said!: Label;
  /** The rows with the win and with the loss. Only one of them is shown. */
  readonly winNode!: Node;
  readonly lostNode!: Node;
  readonly txt_coin1!: Label;
  readonly txt_coin2!: Label;
  readonly txt!: Label;
  readonly claimBtn!: Button;

  private result: Partial<ResponseOf<'FiveColourAwardResp'>> = {};
  private won: Winnings | null = null;

  /** Must be called before the node is added to the scene. */
  init(result: ResponseOf<'FiveColourAwardResp'>, won: Winnings): void {
    Object.assign(this, { result, won });
  }

  override onLoad(): void {
    const { ElementID: element = 1, BetAward = 0, ExtraAward = 0 } = this.result;
    const hasWon = BetAward + ExtraAward > 0;
    setSpriteFrame(this.element, `res/img/bets/element_${element || 1}`);
    say(this.elementText, elementName(element || 1));
    this.said.string = [hasWon ? 'game_686' : 'game_685', elementName(element || 1), 'game_684']
      .map((key) => i18nMgr._getLabel(key))
      .join('');
    this.txt_coin1.string = fullNumber(BetAward);
    this.txt_coin2.string = fullNumber(ExtraAward);
    this.winNode.active = hasWon;
    this.lostNode.active = !hasWon;
    say(this.txt, hasWon ? 'tip_295' : 'common_6');
    this.wusefish_result.active = false;
  }

  override onEnterComplete(): void {
    this.plays(async () => {
      AudioManager.sound(AudioManager.GAME_SFX.zhuanquan);
      await this.prizeWheel.stopAt((this.result.ElementID || 1) - 1, { seconds: 3, rounds: 5, easing: sineInOut });
      await this.reveal();
      this.prizeWheel.node.active = true;
      await appear(this.wusefish_result, 0.4);
    });
  }

  /** Plays an explosion, then shows a banner with the toad's element in place of the wheel. */
  private reveal(): Promise<void> {
    return new Promise((goOn) => {
      playOnce(this.prizeWheel.node, 'res/ani/blast', 'gold', null, () =>
        showPrefab(this.node, 'bets/banner', middle(), (node) => {
          this.prizeWheel.node.active = false;
          const banner = node?.getComponent(BetBanner);
          if (banner) banner.element(this.result.ElementID || 1, () => this.isValid && goOn());
          else goOn();
        }),
      );
    });
  }

  /** Closes the window. If the player has won, coins rain first. */
  onBtnClick(): void {
    if (!this.winNode.active) {
      this.close();
      return;
    }
    this.claimBtn.interactable = false;
    AudioManager.sound(AudioManager.GAME_SFX.diaoluo);
    showPrefab(this.node, 'CoinEffect', middle(), (rain) => whenGone(rain, () => this.isValid && this.close()));
  }

  override onDestroy(): void {
    this.won?.pay();
  }
}
