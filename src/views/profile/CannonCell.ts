/*
 * Fills one row of a cannon list with a preview, a quality badge, a name and the time left.
 * `showQuality` stands apart from the row because the profile window uses it too, for the cannon
 * in use.
 */
import { RowBase } from '#common/forms/Rows';
import { PaoWinAni } from '#common/res/cannons';
import { setSpriteFrame } from '#common/res/loading';
import type { Sprite } from '#engine/draw/Sprite';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { fmtSecToLnDHM } from '#GameUtils/durations';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { say } from '#i18n/say';
import type { OwnedCannon } from './playerCard';

/** A cannon that a player owns. */
export class CannonCell extends RowBase<OwnedCannon> {
  readonly preview!: Node;
  readonly badge!: Sprite;
  readonly cannonName!: Label;
  readonly left!: Label;

  show({ row, expire }: OwnedCannon): void {
    // Without this, a second call on the same row would add its preview to the old one.
    this.preview.destroyAllChildren();
    this.preview.addChild(PaoWinAni(row));
    showQuality(this.badge, row.Quality);
    say(this.cannonName, row.Name as string);
    // An `expire` of 0 gives a negative difference, so the label stays blank, just as it does for
    // a moment that has passed.
    const seconds = expire - GlobalTimer.getServerTimeM();
    this.left.string = seconds > 0 ? fmtSecToLnDHM(seconds) : '';
  }
}

/** Shows the badge of a quality. Quality 0 has none. */
export function showQuality(badge: Sprite, quality = 0): void {
  badge.node.active = quality > 0;
  if (quality > 0) setSpriteFrame(badge, `res/ui/quality/quality${quality}`);
}
