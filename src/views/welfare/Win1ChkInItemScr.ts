import { RowBase } from '#common/forms/Rows';
import { setSpriteFrame } from '#common/res/loading';
import { Res } from '#common/res/Res';
import type { Sprite } from '#engine/draw/Sprite';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import type { RichText } from '#engine/text/RichText';
import { fullNumber } from '#GameUtils/numbers';

export interface SignInDay {
  readonly item: number;
  /** The number of items without the VIP multiple. */
  readonly count: number;
  readonly vip: number;
  readonly times: number;
  readonly state: 'signed' | 'today' | 'ahead';
}

/** A day's reward in the month's sign-in. */
export class Win1ChkInItemScr extends RowBase<SignInDay> {
  readonly spIcon!: Sprite;
  readonly deslabel!: Label;
  readonly lvText!: RichText;
  /** Covers rewards that have been claimed. */
  readonly mask!: Node;
  /** Surrounds today's reward. */
  readonly nodeEff!: Node;

  show({ item, count, vip, times, state }: SignInDay): void {
    setSpriteFrame(this.spIcon, Res.imgItemPath(item));
    this.deslabel.string = fullNumber(count);
    this.lvText.string = `<color=#FFF100>V${vip}</c>  X${times}`;
    this.mask.active = state === 'signed';
    this.nodeEff.active = state === 'today';
  }
}
