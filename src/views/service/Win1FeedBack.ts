/*
 * Takes a message, counts its characters while the player types, and sends it over the socket if
 * its trimmed length is from 5 to 150. A refused message leaves the window open with its text; an
 * accepted one closes it.
 */
import { Mgr } from '#common/Mgr';
import { alertTxt } from '#common/navigation/overlays';
import { Alert } from '#common/windows/Alert';
import { FunSwitchManager } from '#common/windows/FunSwitchManager';
import { WinBase } from '#common/windows/WinBase';
import type { EditBox } from '#engine/controls/EditBox';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { SocketMananger } from '#network/socket/SocketMananger';
import { SDKManager } from '#platform/SDKManager';

const [shortest, longest] = [5, 150];

/** Lets players write to the team that runs the game. */
export class Win1FeedBack extends WinBase {
  readonly text!: EditBox;
  readonly count!: Label;
  readonly service!: Node;

  override onLoad(): void {
    this.text.node.events.on('change', this.updateNum, this);
    // The event reports only changes, so the first count has to be set here.
    this.updateNum();
    this.service.active = FunSwitchManager.getSwitchState('onLineService');
  }

  /** Opens the channel's customer service or, if it has none, the list of common questions. */
  onOnlineServerBtnClicked(): void {
    // Only an explicit false leads to the questions; any other result counts as handled.
    if (SDKManager.customerService() === false) this.onQuestion();
  }

  onSubmit(): void {
    const Message = this.text.string.trim();
    if (!Message) alertTxt('tip_623');
    else if (Message.length < shortest || Message.length > longest) alertTxt('tip_624');
    else {
      SocketMananger.send('MessageBoard', { QQ: '', Phone: '', Wechat: '无', Message });
      this.close();
      Alert.alertTxt('tip_625');
    }
  }

  onQuestion(): void {
    Mgr.showWin1('Win1Question');
  }

  private updateNum(): void {
    // Counts the text before trimming: four letters with three spaces around them read 7/150, yet
    // onSubmit sees 4 and refuses.
    this.count.string = `${this.text.string.length}/${longest}`;
  }
}
