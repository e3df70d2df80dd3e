import { Skeleton } from '#engine/animation/Skeleton';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { observe } from '#network/message/observe';
import type { ResponseOf } from '#proto/messages';
import { FishTag } from '../FishTag';

/** What the duck wears, and the number of stars on its plate. `from` is its worth as a part of its highest worth. */
const looks = [
  { from: 0.6, skin: '4', stars: 5 },
  { from: 0.4, skin: '3', stars: 3 },
  { from: 0.1, skin: '2', stars: 2 },
  { from: 0, skin: '1', stars: 1 },
] as const;

/** The distance between two stars. */
const gap = 36;

/** A plate above the lucky duck that shows what it is worth now. Its worth grows while it swims. */
export class DuckTimes extends FishTag {
  protected readonly above = 140;
  Timelab!: Label;
  stars: Node[] = [];

  private maxTime = 0;
  private skin = '';

  override onLoad(): void {
    observe(this, 'SwellFishTimesResp', this.crtTimes);
    this.crtTimes({ Times: this.fish.Times });
  }

  /** Only some of the messages contain the highest worth. */
  crtTimes({ Times = 0, MaxTimes }: ResponseOf<'SwellFishTimesResp'>): void {
    this.maxTime = MaxTimes || this.maxTime;
    const part = this.maxTime > 0 ? Times / this.maxTime : 0;
    const { skin, stars } = looks.find(({ from }) => part >= from) ?? looks[3];
    this.Timelab.string = String(Math.floor(Times));
    if (skin === this.skin) return;
    this.skin = skin;
    for (const [place, star] of this.stars.entries()) {
      star.active = place < stars;
      star.x = (place - (stars - 1) / 2) * gap;
    }
    if (this.fish.picture instanceof Skeleton) this.fish.picture.setSkin(skin);
  }
}
