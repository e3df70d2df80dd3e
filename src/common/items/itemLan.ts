import { CannonData } from '#data/CannonData';
import { Component } from '#engine/Component';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { shortNumber } from '#GameUtils/numbers';
import type { AwardItem } from '#rules/AwardItem';
import { asItem } from '../res/cannons';
import { Res } from '../res/Res';

/** Shows an awarded item with its number in short form. */
export class itemLan extends Component {
  itemNode: Node | null = null;
  label: Label | null = null;

  initWithCfg({ ID = 0, Counts = 0 }: AwardItem): void {
    this.itemNode?.destroyAllChildren();
    const item = Res.imgItem(ID);
    if (CannonData.isCannonorWing(ID)) item.setScale(asItem);
    this.itemNode?.addChild(item);
    if (this.label) this.label.string = shortNumber(Counts);
  }

  /** Does the same for a table's [id, count, …]. */
  initWithArray([ID, Counts]: readonly number[]): void {
    this.initWithCfg({ ID, Counts });
  }
}
