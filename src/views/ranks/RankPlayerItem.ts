import type { ComHeadItem } from '#common/items/ComHeadItem';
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

  private shown = '';

  /** Without a player, the card is hidden. */
  init(player: RankedPlayer | undefined): void {
    this.node.active = player !== undefined;
    if (!player) return;
    const { FaceID = 0, NickName = '', Value = 0, Vip = 0, CannonID = 0 } = player;
    this.head.setHead(FaceID);
    setVipBadge(this.badge, Vip);
    this.writeName(hideNickStr(NickName));
    this.points.string = fullNumber(Value);
    const [cannon, wing] = getCannonWing(CannonID);
    this.arm(cannon || Vip, wing);
  }

  /** Shortens names that are too long, so that all names have the same font size. */
  private writeName(name: string): void {
    const { words } = this;
    const letters = [...name];
    words.string = name;
    while (letters.length > 1 && words.fullWidth > words.node.width) {
      letters.pop();
      words.string = `${letters.join('')}…`;
    }
  }

  private arm(cannon: number, wing: number): void {
    const look = `${cannon} ${wing}`;
    if (look === this.shown) return;
    this.shown = look;
    this.stage.destroyAllChildren();
    const wings = PaoWinAni(CannonData.getWingCfg(wing));
    wings.setScale(asItem * 1.2);
    this.stage.addChild(wings);
    this.stage.addChild(PaoWinAni(CannonData.getCannonCfg(cannon)));
  }
}
