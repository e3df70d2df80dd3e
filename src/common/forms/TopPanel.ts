import { moveTo } from '#engine/actions/index';
import type { Sprite } from '#engine/draw/Sprite';
import type { Node } from '#engine/Node';
import { stage } from '#engine/Stage';
import type { Label } from '#engine/text/Label';
import { FitsScreen } from '../screen/FitsScreen';
import { setSpriteFrame } from '../utils/loading';

/** Who can look out of a panel, and the colour of its plate. */
export const panelLooks = {
  contest: 0x3fc45e,
  suits: 0x4f8cff,
  girl: 0x42baf2,
  dragon: 0x2cb394,
  skeleton: 0xa96cff,
  pig: 0xffa834,
  empress_1: 0x3fa0ff,
  empress_2: 0xb766ff,
  empress_3: 0xff5064,
  king: 0xf5503f,
  tiger: 0xff8c42,
  tortoise: 0x4cbb72,
};
export type PanelLook = keyof typeof panelLooks;

/** Screens as wide as this have room for the whole panel between the upper cannons. */
export const wholePanelFits = 1280;
/** Its size on them, and where its face stands alone. */
export const panelSize = { whole: { width: 500, height: 84 }, small: { width: 130, height: 124 } };
/** How far above its place it waits, and the seconds of its way. */
const away = 150;
const slides = 0.6;

/** A panel that hangs from the middle of the room's upper edge. On narrow screens its face does, with the one thing below it that counts. */
export class TopPanel extends FitsScreen {
  body!: Node;
  whole!: Node;
  small!: Node;
  /** A second plate below the whole one. */
  tail: Node | null = null;
  face!: Sprite;
  title!: Label;
  plates!: readonly Node[];

  protected fit(): void {
    const isWhole = stage.width >= wholePanelFits;
    this.whole.active = isWhole;
    this.small.active = !isWhole;
    this.face.node.x = isWhole ? 50 - panelSize.whole.width / 2 : 0;
    const { width, height } = panelSize[isWhole ? 'whole' : 'small'];
    this.body.setSize(width, height);
  }

  wear(look: PanelLook): void {
    setSpriteFrame(this.face, `res/ui/room/top/${look}`);
    for (const plate of this.plates) plate.color = panelLooks[look];
  }

  /** Out of sight at once, for one that will come. */
  wait(): void {
    this.body.y = away;
  }

  come(): void {
    this.slide(0);
  }

  /** Makes room for another one. */
  leave(): void {
    this.slide(away);
  }

  private slide(y: number): void {
    this.body.stopAllActions();
    this.body.runAction(moveTo(slides, 0, y));
  }
}
