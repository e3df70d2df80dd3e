/*
 * Draws one player of a ranking as a card with head, badge, name, points and cannon. init may be
 * called again whenever a new list arrives, and passes the cannon and wings on to arm. That method
 * remembers what it built last and leaves the stage alone if nothing has changed.
 */
import type { ComHeadItem } from '#common/items/ComHeadItem';
import { writeName } from '#common/items/writeName';
import { asItem, PaoWinAni } from '#common/res/cannons';
import { setVipBadge } from '#common/res/loading';
import { CannonData } from '#data/CannonData';
import { Component } from '#engine/Component';
import type { Sprite } from '#engine/draw/Sprite';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { fullNumber } from '#GameUtils/numbers';
import { hideNickStr } from '#GameUtils/texts';
import type { ResponseOf } from '#proto/messages';
import { getCannonWing } from '#rules/cannonWing';

export type RankedPlayer = ResponseOf<'RankListInfoReq'>['Info'][number];

/** One of the five best players, with their cannon. */
export class RankPlayerItem extends Component {
  readonly head!: ComHeadItem;
  readonly badge!: Sprite;
  readonly words!: Label;
  /** The peak points. A text below the cards explains them. */
  readonly points!: Label;
  /** Holds the cannon, and the wings behind it. */
  readonly stage!: Node;

  /**
   * The cannon and wing now on the stage, as built by arm. Empty until the first call.
   */
  private shown = '';

  /** Without a player, the card is hidden. */
  init(player: RankedPlayer | undefined): void {
    this.node.active = player !== undefined;
    if (!player) return;
    const { FaceID = 0, NickName = '', Value = 0, Vip = 0, CannonID = 0 } = player;
    this.head.setHead(FaceID);
    setVipBadge(this.badge, Vip);
    writeName(this.words, hideNickStr(NickName));
    this.points.string = fullNumber(Value);
    const [cannon, wing] = getCannonWing(CannonID);
    // If the lookup gives cannon 0, the VIP level serves as the cannon's id.
    this.arm(cannon || Vip, wing);
  }

  private arm(cannon: number, wing: number): void {
    // The space keeps pairs apart: cannon 1 with wing 12 and cannon 11 with wing 2 would otherwise
    // both read 112.
    const look = `${cannon} ${wing}`;
    if (look === this.shown) return;
    this.shown = look;
    this.stage.destroyAllChildren();
    const wings = PaoWinAni(CannonData.getWingCfg(wing));
    wings.setScale(asItem * 1.2);
    // Goes in before the cannon, since later children are drawn on top.
    this.stage.addChild(wings);
    this.stage.addChild(PaoWinAni(CannonData.getCannonCfg(cannon)));
  }
}
