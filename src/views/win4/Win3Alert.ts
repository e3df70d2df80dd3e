/*
 * Fills a message box from one set of parameters and runs the callback of the button that is
 * pressed. The method setParams chooses plain or rich text, shows one or two buttons and keeps
 * their callbacks. Each click handler hands its callback to answer, which runs it and then
 * destroys the box, so a box serves for one answer.
 */
import type { Toggle } from '#engine/controls/Toggle';
import type { Node } from '#engine/Node';
import { guarded } from '#engine/report';
import { Label } from '#engine/text/Label';
import type { RichText } from '#engine/text/RichText';
import type { TouchEvent } from '#engine/touch/TouchEvent';
import type { AlertParams } from '../../common/alertParams';
import { CommonUtils } from '../../common/CommonUtils';
import { ResManager } from '../../common/ResManager';
import { WinBase } from '../../common/WinBase';
import { i18nLabel } from '../../i18n/i18nLabel';
import { i18nMgr } from '../../i18n/i18nMgr';

type Call = ((checked?: boolean) => void) | null | undefined;

/** Room for the message; a longer one gets smaller letters. */
const textHeight = 190;

/** The message box. `Alert` opens it. */
export class Win3Alert extends WinBase {
  titleLabel: Label | null = null;
  desLabel: Label | null = null;
  desRichText: RichText | null = null;
  oneBtn: Node | null = null;
  okBtn: Node | null = null;
  cancleBtn: Node | null = null;
  toggle: Toggle | null = null;
  closeBtn: Node | null = null;

  /**
   * A callback stays undefined if its button wasn't set up or was given none. A click then just
   * closes the box.
   */
  private _oneFun: Call;
  private _okFun: Call;
  private _cancleFun: Call;
  private _closeFun: Call;

  setParams(params: AlertParams): void {
    const { txt, title, desc1, desc1Func, desc2, desc2Func } = params;
    if (params.txttype === 0) this.showPlain(params);
    else this.showRich(txt);
    if (title) this.showTitle(title);
    // Two buttons appear only if both texts are there and not empty. Otherwise the single button
    // is used.
    if (desc1 && desc2) {
      this._okFun = showButton(this.okBtn, desc1, desc1Func);
      this._cancleFun = showButton(this.cancleBtn, desc2, desc2Func);
    } else {
      // Text and callback come from the same pair, so a box with only desc2 runs desc2Func. With
      // neither text the single button is still shown, and the box can be answered.
      const isFirst = desc1 !== undefined && desc1 !== null;
      this._oneFun = showButton(this.oneBtn, isFirst ? desc1 : desc2, isFirst ? desc1Func : desc2Func);
    }
    if (this.closeBtn) this.closeBtn.active = params.closeshow;
    this._closeFun = params.closeFunc;
    if (this.toggle) this.toggle.node.active = params.showChkBox ?? false;
  }

  onOneBtnClicked(event: TouchEvent): void {
    this.answer(event, this._oneFun);
  }

  onOkBtnClicked(event: TouchEvent): void {
    const { toggle } = this;
    // Only a visible toggle reports its state. Without one the callback gets no argument, so it
    // can tell a missing choice from an unchecked box.
    this.answer(event, toggle?.node.active ? () => this._okFun?.(toggle.isChecked) : this._okFun);
  }

  onCancleBtnClicked(event: TouchEvent): void {
    this.answer(event, this._cancleFun);
  }

  onCloseBtnClicked(event: TouchEvent): void {
    this.answer(event, this._closeFun);
  }

  override closeNode(): void {
    ResManager.instance().destroyNode(this.node);
  }

  private answer(event: TouchEvent, call: Call): void {
    CommonUtils.doubleClickAvoid(event);
    // The dialog goes whatever comes of it.
    if (call) guarded('answer to a dialog', () => call());
    this.closeNode();
  }

  private showPlain({ txt, fs, color, colorout, outline, align }: AlertParams): void {
    const label = this.desLabel;
    if (!label) return;
    label.fontSize = fs;
    label.node.color = color;
    // The outline has a width only if a colour is given. The test is for a number because colour 0
    // is valid and would fail a plain truth test.
    label.outline = typeof colorout === 'number' ? (outline ?? 0) : 0;
    label.outlineColor = colorout ?? 0;
    label.align = align;
    label.string = txt;
  }

  private showRich(txt: string): void {
    const text = this.desRichText;
    if (!text) return;
    text.string = txt;
    // Shrinks a long text but never enlarges a short one: a height of 380 gives 190 / 380 = 0.5, a
    // height of 100 stays at 1. The string has to be set first, since the height depends on it.
    text.node.setScale(Math.min(1, textHeight / text.node.height));
  }

  private showTitle(title: string): void {
    const label = this.titleLabel;
    // Without its key the title no longer follows the language.
    label?.getComponent(i18nLabel)?.destroy();
    if (label) label.string = title;
  }
}

/** Returns what the button calls. */
function showButton(button: Node | null, text: string | null | undefined, call: Call): Call {
  if (button) {
    // Buttons are only switched on here, never off, so those that aren't wanted have to be
    // inactive from the start.
    button.active = true;
    const label = button.getComponentInChildren(Label);
    if (label) label.string = i18nMgr._getLabel(text ?? '');
  }
  return call;
}
