import { setSpriteFrame } from '#common/res/loading';
import type { Sprite } from '#engine/draw/Sprite';
import type { Label } from '#engine/text/Label';
import { observe } from '#network/message/observe';
import { GreatFish } from '#rules/GreatFish';
import { FishRole } from '#rules/room/FishRole';
import { FishTag } from '../FishTag';

/** The height of the sign above the weaver, and above the bull. */
const [high, low] = [330, 190];
/** The role that names each of these fish in messages about its worth. */
const roles: Readonly<Record<number, FishRole>> = {
  [GreatFish.RagingBull]: FishRole.RagingBull,
  [GreatFish.Weaver]: FishRole.Weaver,
};
/** The highest worth for each of the weaver's signs but the last. */
const tiers = [300, 1000, 1500];

/** A sign above the weaver or the raging bull that shows what the fish is worth. It disappears when the fish is beaten. */
export class WorthSign extends FishTag {
  board!: Sprite;
  worth!: Label;

  protected get above(): number {
    return this.fish.kindId === GreatFish.Weaver ? high : low;
  }

  override onLoad(): void {
    this.tell(this.fish.Times);
    observe(this, 'FishInfoChangeResp', ({ FishInfo }) => {
      const { ID, Type, Times } = FishInfo ?? {};
      if (Type === roles[this.fish.kindId] && (!ID || ID === this.fish.fishId) && Times) this.tell(Times);
    });
  }

  override lateUpdate(): void {
    if (this.fish.isValid && this.fish.inVisible) this.node.destroy();
    else super.lateUpdate();
  }

  private tell(worth: number): void {
    const tier = tiers.filter((most) => worth > most).length + 1;
    this.worth.string = `x${worth}`;
    setSpriteFrame(this.board, this.fish.kindId === GreatFish.Weaver ? `res/img/zhinv/sign_${tier}` : 'res/img/cow/img_4');
  }
}
