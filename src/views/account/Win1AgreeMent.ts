import type { TextKey } from '#cache/names';
import { hasFault } from '#common/forms/input';
import { Mgr } from '#common/Mgr';
import { WinBase } from '#common/windows/WinBase';
import type { Toggle } from '#engine/controls/Toggle';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { say } from '#i18n/say';

/** Shows the terms to which a player agrees. */
export class Win1AgreeMent extends WinBase {
  readonly phoneNode!: Node;
  readonly normalNode!: Node;
  readonly desLabel!: Label;
  readonly agreeToggle!: Toggle;

  /**
   * Kind 1 opens the terms in the browser. Kind 3 explains what changing the phone number means, before it is done. Every other kind
   * opens the privacy policy in the browser.
   */
  initType(kind: number): void {
    const isPhone = kind === 3;
    this.phoneNode.active = isPhone;
    this.normalNode.active = !isPhone;
    this.setTitle(isPhone ? '更换手机号绑定用户协议' : kind === 1 ? 'game_22' : 'game_21');
    if (isPhone) return;
    this.crtListContent('已在浏览器中打开');
    Mgr.showWin1AgreeMent(kind);
  }

  crtListContent(text: TextKey): void {
    say(this.desLabel, text);
  }

  onSureAndBind(): void {
    if (!hasFault([!this.agreeToggle.isChecked, '请认真阅读条款，并勾选同意条款！'])) Mgr.showWin1('Win1CutPhone');
  }
}
