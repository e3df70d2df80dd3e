import { whenGone } from '#common/windows/whenGone';
import { delay, fadeOut, removeSelf, sequence } from '#engine/actions/index';
import { Component } from '#engine/Component';
import type { Label } from '#engine/text/Label';
import { escapeRichText } from '#engine/text/parseRichText';
import type { RichText } from '#engine/text/RichText';
import { AudioManager } from '#GameUtils/AudioManager';
import { fullNumber } from '#GameUtils/numbers';
import { hideNickStr } from '#GameUtils/texts';
import { i18nMgr } from '#i18n/i18nMgr';
import { say } from '#i18n/say';
import type { ResponseOf } from '#proto/messages';
import { elements } from '#rules/room/bets';

const stands = 3.2;
/** The texts for the results of a duel. */
const sides: Readonly<Record<number, string>> = { 1: 'CfgConfig101001', 2: 'CfgConfig101003', 3: 'CfgConfig101005' };
const bright = (text: string) => `<color=#ffd34d>${text}</color>`;

/** A banner above the sea that shows how bets have ended. Players can go on firing. */
export class BetBanner extends Component {
  readonly title!: Label;
  readonly words!: RichText;
  readonly won!: Label;

  private done = (): void => {};

  /**
   * Shows who has caught the toad, if anybody has. Its element decides the bets in any case. Like the next methods, this one must be called
   * before the node is added to the scene.
   */
  toad({ NickName = '', ElementID }: ResponseOf<'FiveColourAwardResp'>, done: () => void): void {
    const catcher = bright(escapeRichText(hideNickStr(NickName)));
    const nobody = ElementID ? 'game_885' : 'game_889';
    this.tell('game_871', NickName ? `${catcher} ${i18nMgr._getLabel('game_886')}` : i18nMgr._getLabel(nobody));
    this.done = done;
  }

  /** Shows the element that the toad belongs to. */
  element(element: number, done: () => void): void {
    const { name } = elements[element - 1] ?? elements[0];
    const shown = bright(`${i18nMgr._getLabel(name)}${i18nMgr._getLabel('game_684')}`);
    this.tell('game_871', `${i18nMgr._getLabel('game_885')}\n${i18nMgr._getLabel('game_884')}: ${shown}`);
    this.done = done;
  }

  duel({ ElementID = 0, BetAward = 0 }: ResponseOf<'FiveColourAwardResp'>): void {
    const side = sides[ElementID];
    const result = side ? `${i18nMgr._getLabel('game_884')}: ${bright(i18nMgr._getLabel(side))}` : i18nMgr._getLabel('game_891');
    this.tell('game_872', `${result}\n${i18nMgr._getLabel('game_890')}`);
    this.won.string = ElementID ? `+${fullNumber(BetAward)}` : '';
    if (BetAward > 0) AudioManager.sound(AudioManager.GAME_SFX.diaoluo);
  }

  /** Shows that the year's beast was beaten, or has left. */
  beast({
    BKill,
    Vip = 0,
    NickName = '',
    CannonTimes = 0,
    BossTimes = 0,
    WinScore = 0,
  }: ResponseOf<'YearMonsterMissOrDeadTipsResp'>): void {
    const name = escapeRichText(hideNickStr(NickName));
    this.tell(
      BKill ? 'game_887' : 'game_888',
      BKill ? i18nMgr._getLabel('game_114', [Vip, name, CannonTimes, BossTimes, fullNumber(WinScore)]) : i18nMgr._getLabel('tip_94'),
    );
  }

  override onLoad(): void {
    whenGone(this.node, () => this.done());
    this.node.runAction(sequence(delay(stands), fadeOut(0.4), removeSelf()));
  }

  private tell(title: string, words: string): void {
    say(this.title, title);
    this.words.string = words;
  }
}
