import { ResManager } from '#common/res/ResManager';
import type { AlertParams } from '#common/windows/alertParams';
import { keepTouches } from '#common/windows/PopIn';
import { WinBase } from '#common/windows/WinBase';
import { delay, removeSelf, sequence } from '#engine/actions/index';
import type { ScrollView } from '#engine/controls/ScrollView';
import type { Toggle } from '#engine/controls/Toggle';
import type { Node } from '#engine/Node';
import { guarded } from '#engine/report';
import { Label } from '#engine/text/Label';
import type { RichText } from '#engine/text/RichText';
import { i18nLabel } from '#i18n/i18nLabel';
import { i18nMgr } from '#i18n/i18nMgr';

/** Seconds for which taps are ignored after an answer. Otherwise the second half of a double tap would press a button below the dialog. */
const aftermath = 0.3;

type Call = ((checked?: boolean) => void) | null | undefined;

/** The message box. Use `Alert` to open it. */
export class Win3Alert extends WinBase {
  /** Holds the message. A long one can be scrolled. */
  readonly area!: ScrollView;
  readonly desLabel!: Label;
  readonly desRichText!: RichText;
  readonly oneBtn!: Node;
  readonly okBtn!: Node;
  readonly cancleBtn!: Node;
  readonly toggle!: Toggle;
  readonly closeBtn!: Node;

  private _oneFun: Call = null;
  private _okFun: Call = null;
  private _cancleFun: Call = null;
  private _closeFun: Call = null;

  setParams(params: AlertParams): void {
    const { txt, title, desc1, desc1Func, desc2, desc2Func } = params;
    if (params.txttype === 0) this.showPlain(params);
    else this.desRichText.string = txt;
    this.fit(params.txttype === 0 ? this.desLabel.node : this.desRichText.node);
    // The title comes from the server as a finished text, so it stays the same when the language changes.
    if (title) this.titleLabel?.getComponent(i18nLabel)?.init('', [], title);
    if (desc1 && desc2) {
      this._okFun = showButton(this.okBtn, desc1, desc1Func);
      this._cancleFun = showButton(this.cancleBtn, desc2, desc2Func);
    } else {
      const isFirst = desc1 !== undefined && desc1 !== null;
      this._oneFun = showButton(this.oneBtn, isFirst ? desc1 : desc2, isFirst ? desc1Func : desc2Func);
    }
    this.closeBtn.active = params.closeshow;
    this._closeFun = params.closeFunc;
    this.toggle.node.active = params.showChkBox ?? false;
  }

  onOneBtnClicked(): void {
    this.answer(this._oneFun);
  }

  onOkBtnClicked(): void {
    const { toggle } = this;
    this.answer(toggle.node.active ? () => this._okFun?.(toggle.isChecked) : this._okFun);
  }

  onCancleBtnClicked(): void {
    this.answer(this._cancleFun);
  }

  onCloseBtnClicked(): void {
    this.answer(this._closeFun);
  }

  override closeNode(): void {
    ResManager.instance().destroyNode(this.node);
  }

  private answer(call: Call): void {
    // The dialog closes even if the callback throws.
    const guard = keepTouches(this.node);
    guard.runAction(sequence(delay(aftermath), removeSelf()));
    if (call) guarded('answer to a dialog', () => call());
    this.closeNode();
  }

  private showPlain({ txt, fs, color, colorout, outline, align }: AlertParams): void {
    const label = this.desLabel;
    label.fontSize = fs;
    label.node.color = color;
    label.outline = typeof colorout === 'number' ? (outline ?? 0) : 0;
    label.outlineColor = colorout ?? 0;
    label.align = align;
    label.string = txt;
  }

  /** Centres a short message in its area. A long one begins at the top. */
  private fit(text: Node): void {
    const { content, node } = this.area;
    if (!content) return;
    content.height = Math.max(node.height, text.height);
    text.y = -content.height / 2;
  }
}

/** Shows a button with its text. Returns what the button calls. */
function showButton(button: Node, text: string | null | undefined, call: Call): Call {
  button.active = true;
  const label = button.getComponentInChildren(Label);
  if (label) label.string = i18nMgr._getLabel(text ?? '');
  return call;
}
