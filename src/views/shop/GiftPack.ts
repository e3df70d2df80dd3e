import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import type { CommProp } from '../../common/items/CommProp';
import { shortNumber } from '../../GameUtils/func/numbers';
import { say } from '../../i18n/say';
import type { Pack } from './packs';
import { ShopPack } from './ShopPack';

/** A pack of gold with items, which can be bought once. */
export class GiftPack extends ShopPack {
  readonly title!: Label;
  /** In place of the button while the step before it isn't bought. */
  readonly locked!: Node;
  readonly more!: CommProp[];

  override show(pack: Pack): void {
    super.show(pack);
    this.buy.node.active = !pack.isLocked;
    this.locked.active = pack.isLocked === true;
    // A ribbon lies over it.
    this.title.node.active = !pack.mark;
    say(this.title, pack.title ?? '');
    this.more.forEach((cell, i) => {
      const [id, num] = pack.more[i] ?? [];
      cell.node.active = id !== undefined;
      if (id !== undefined && num !== undefined) cell.setData({ id, num: shortNumber(num) }, true);
    });
  }
}
