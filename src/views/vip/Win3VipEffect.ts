import { awardItems } from '#common/items/awardItems';
import { setSpriteFrame } from '#common/res/loading';
import { resPaths } from '#common/res/resPaths';
import { WinBase } from '#common/windows/WinBase';
import type { Sprite } from '#engine/draw/Sprite';
import type { Label } from '#engine/text/Label';
import type { ResponseOf } from '#proto/messages';

/** Seconds after which the window closes. */
const closesAfter = 2;

/** Shows the award that was drawn, and how many times the player gets it. */
export class Win3VipEffect extends WinBase {
  readonly icon!: Sprite;
  readonly count!: Label;
  readonly multiple!: Label;

  setEffInfo({ Award, Multiple = 1 }: Pick<ResponseOf<'VipMonthBagAwardResp'>, 'Award' | 'Multiple'>): void {
    const [{ ID = 0, Counts = 0 } = {}] = awardItems(Award);
    setSpriteFrame(this.icon, resPaths.imgItemPath(ID));
    this.count.string = `x${Counts}`;
    this.multiple.string = `X${Multiple}`;
  }

  override onLoad(): void {
    this.scheduleOnce(this.close, closesAfter);
  }
}
