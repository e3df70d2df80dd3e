import { hasFault } from '#common/forms/input';
import { Mgr } from '#common/Mgr';
import { Alert } from '#common/windows/Alert';
import { WinBase } from '#common/windows/WinBase';
import { BagData } from '#data/BagData';
import { FuncCfg } from '#data/FuncCfg';
import { PlayerRecord } from '#data/PlayerRecord';
import { GameSceneData } from '#data/room/GameSceneData';
import type { EditBox } from '#engine/controls/EditBox';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { clock } from '#engine/time/Clock';
import { hideNickStr } from '#GameUtils/texts';
import { ItemId } from '#rules/ItemId';

/** Players from this VIP level on can chat without bullhorns. */
const freeFrom = 10;
const typed = 4;
/** Milliseconds that must pass between two messages. */
const pause = 1000;
const [ownColor, othersColor] = [0xffe37a, 0xffffff];

/** The window with the last messages at the table, and a field for the player's own. */
export class Win1Chat extends WinBase {
  readonly text!: EditBox;
  /** The labels of the messages, from the oldest to the newest. */
  readonly lines: Label[] = [];
  readonly bullhorns!: Label;
  /** The text that is shown as long as there are no messages. */
  readonly silence!: Node;

  private triedAt = Number.NEGATIVE_INFINITY;

  override onLoad(): void {
    this.hears('UserChat', ({ UserID, ErrorCode }) => {
      if (UserID === PlayerRecord.UserID() && !ErrorCode) this.text.string = '';
      this.reflush_info();
    });
    this.reflush_info();
  }

  onBtnSend(): void {
    const UserMsg = this.text.string.trim();
    if (BagData.getItemCnt(ItemId.Bullhorn) <= 0 && PlayerRecord.VipLevel() < freeFrom) {
      Alert.confirmAuto('tip_82', 'game_77', 'game_78', () => Mgr.showShop(), this.close, false);
      return;
    }
    const isTooEarly = clock.now() - this.triedAt < pause;
    if (!isTooEarly) this.triedAt = clock.now();
    const isBad = FuncCfg.getItemSensitive().includes(UserMsg);
    if (hasFault([isTooEarly, 'tip_462'], [UserMsg === '', 'tip_463'], [isBad, 'tip_148'])) return;
    this.sends('UserChat', { UserMsg, MsgType: typed });
  }

  reflush_info(): void {
    this.bullhorns.string = `x${BagData.getItemCnt(ItemId.Bullhorn)}`;
    const said = GameSceneData.get_all_chat_info();
    this.silence.active = said.length === 0;
    for (const [i, line] of this.lines.entries()) {
      const { NickName = '', UserMsg = '', UserID } = said[i] ?? {};
      const isOwn = UserID === PlayerRecord.UserID();
      line.string = said[i] ? `${isOwn ? NickName : hideNickStr(NickName)}: ${UserMsg}` : '';
      line.node.color = isOwn ? ownColor : othersColor;
    }
  }
}
