import { ResManager } from '#common/res/ResManager';
import { WinBase } from '#common/windows/WinBase';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { Win3MyFuDaiMaItem } from './Win3MyFuDaiMaItem';

/** Lists the player's codes from lucky bags, sorted by the periods of their draws. */
export class Win3MyFuDaiMa extends WinBase {
  readonly timeLab!: Label;
  /** The template for a period. It is hidden itself. */
  readonly item!: Win3MyFuDaiMaItem;
  readonly none!: Node;

  private periods: Node[] = [];

  override onLoad(): void {
    this.asks('CSGetMyAllLottery', ({ Info }) => {
      this.timeLab.string = Info[0]?.Date ?? '';
      this.none.active = Info.length === 0;
      for (const node of this.periods) node.destroy();
      this.periods = Info.map((period) => {
        const node = ResManager.instance().instantiateNode(this.item.node);
        node.getComponent(Win3MyFuDaiMaItem)?.setItemInfo(period);
        node.active = true;
        this.item.node.parent?.addChild(node);
        return node;
      });
    });
  }
}
