import { call, scaleTo, sequence } from '#engine/actions/index';
import { Component } from '#engine/Component';
import type { Layout } from '#engine/controls/Layout';
import { Sprite } from '#engine/draw/Sprite';
import type { Node } from '#engine/Node';
import { Label } from '#engine/text/Label';
import { CommonUtils } from '../../../common/CommonUtils';
import { Mgr } from '../../../common/Mgr';
import { ResManager } from '../../../common/ResManager';
import { i18nMgr } from '../../../i18n/i18nMgr';
import { openSideButton, type SideButton } from './sideButtons';

/** A button that folds a row of others out of the screen's edge, and in again. */
export class FoldOut extends Component {
  row!: Layout;
  arrow!: Node;
  /** What one of the row looks like. */
  template!: Node;
  /** Said in place of an empty row. */
  emptyText = '';
  isFold = true;

  /** What the room has. */
  fill(buttons: readonly SideButton[]): void {
    this.row.node.destroyAllChildren();
    for (const one of buttons) {
      const button = ResManager.instance().instantiateNode(this.template);
      button.active = true;
      CommonUtils.setSpriteFrame(button.getComponent(Sprite) as Sprite, `res/ui/room/${one.picture}`);
      (button.getComponentInChildren(Label) as Label).string = i18nMgr._getLabel(one.text);
      button.events.on('click', () => openSideButton(one));
      this.row.node.addChild(button);
    }
  }

  doFoldClick(): void {
    if (!this.isFold) this.fold();
    else if (this.row.node.children.some(({ active }) => active)) this.unfold();
    else Mgr.alertTxt(this.emptyText);
  }

  fold(): void {
    const { node } = this.row;
    this.turn(true);
    node.stopAllActions();
    node.runAction(
      sequence(
        scaleTo(0.15, 0),
        call(() => {
          node.active = false;
        }),
      ),
    );
  }

  private unfold(): void {
    const { node } = this.row;
    this.turn(false);
    node.active = true;
    node.scale = 0;
    node.stopAllActions();
    node.runAction(sequence(scaleTo(0.2, 1.06), scaleTo(0.1, 1)));
  }

  /** The arrow points to where the row goes next. */
  private turn(isFold: boolean): void {
    if (isFold !== this.isFold) this.arrow.scaleX *= -1;
    this.isFold = isFold;
  }
}
