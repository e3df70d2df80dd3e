import { Component } from '#engine/Component';
import type { Sprite } from '#engine/draw/Sprite';
import type { Label } from '#engine/text/Label';
import { hideNickStr } from '#GameUtils/texts';
import { setSpriteFrame } from '../res/loading';
import { resPaths } from '../res/resPaths';

/** A player's picture and name. */
export class ComHeadItem extends Component {
  bg: Sprite | null = null;
  head: Sprite | null = null;
  nameLb: Label | null = null;
  /** A badge above the picture, for example for the player's rank. Scripts that use it set its picture. */
  t: Sprite | null = null;

  setHead(id: number): void {
    if (this.head) setSpriteFrame(this.head, resPaths.imgIco(id));
  }

  setName(nickname: string): void {
    if (this.nameLb) this.nameLb.string = hideNickStr(nickname);
  }
}
