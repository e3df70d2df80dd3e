import { delay, moveTo, sequence } from '#engine/actions/index';
import type { Sprite } from '#engine/draw/Sprite';
import type { Node } from '#engine/Node';
import { stage } from '#engine/Stage';
import type { Label } from '#engine/text/Label';
import { setSpriteFrame } from '../res/loading';
import { FitsScreen } from '../screen/FitsScreen';
import { type Hanging, type Rank, UpperEdge } from './UpperEdge';

/** The characters whose face a panel can show, with the colour of its plate and its rank among the panels. */
export const panelLooks = {
  contest: { color: 0x3fc45e, rank: 'contest', pace: 1.5 },
  suits: { color: 0x4f8cff, rank: 'banner' },
  girl: { color: 0x42baf2, rank: 'banner' },
  king: { color: 0xf5503f, rank: 'banner' },
  bag: { color: 0xff6a4a, rank: 'banner' },
  pig: { color: 0xffa834, rank: 'guest' },
  tiger: { color: 0xff8c42, rank: 'boss' },
  tortoise: { color: 0x4cbb72, rank: 'boss' },
  marshal: { color: 0xff8ab4, rank: 'boss' },
  bull: { color: 0xf06a3c, rank: 'boss' },
  lady: { color: 0xb4a4d8, rank: 'boss' },
  dragon: { color: 0x2cb394, rank: 'boss', bringsSea: true },
  skeleton: { color: 0xa96cff, rank: 'boss', bringsSea: true },
  empress_1: { color: 0x3fa0ff, rank: 'boss', bringsSea: true },
  empress_2: { color: 0xb766ff, rank: 'boss', bringsSea: true },
  empress_3: { color: 0xff5064, rank: 'boss', bringsSea: true },
} as const satisfies Record<string, { color: number; rank: Rank; bringsSea?: true; pace?: number }>;
export type PanelLook = keyof typeof panelLooks;

/** On screens at least this wide, the whole panel fits between the upper cannons. */
export const wholePanelFits = 1280;
/** The panel's size on wide screens, and on narrow ones, where only its face is shown. */
export const panelSize = { whole: { width: 500, height: 84 }, small: { width: 130, height: 124 } };
/** How far down the panel reaches on wide screens: with one plate, and with a second one below it. */
const reaches = { plate: 92, tail: 126 };
/** How far above its place the panel waits, out of sight. */
export const panelWaits = 150;
/** How many seconds the panel slides in, and how long it waits for another one to leave first. A look's own `pace` replaces both. */
const slides = 0.6;
const makesRoom = 0.35;

/**
 * A panel that hangs from the middle of the room's upper edge. On narrow screens it shows only its face, with the most important value
 * below it. It asks `UpperEdge` for the place, and slides in when no panel of a higher rank has it.
 */
export class TopPanel extends FitsScreen implements Hanging {
  look!: PanelLook;
  body!: Node;
  whole!: Node;
  small!: Node;
  /** A second plate below the whole panel. */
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
    this.look = look;
    setSpriteFrame(this.face, `res/ui/room/top/${look}`);
    for (const plate of this.plates) plate.color = panelLooks[look].color;
  }

  get rank(): Rank {
    return panelLooks[this.look].rank;
  }

  get bringsSea(): boolean {
    return 'bringsSea' in panelLooks[this.look];
  }

  get foot(): number {
    if (!this.whole.active) return this.body.height;
    return this.tail?.active ? reaches.tail : reaches.plate;
  }

  /** Asks for the place at the edge. */
  come(): void {
    UpperEdge.ask(this);
  }

  /** Gives the place back. */
  leave(): void {
    UpperEdge.giveBack(this);
  }

  get leavesIn(): number | undefined {
    const look = panelLooks[this.look];
    return 'pace' in look ? look.pace : undefined;
  }

  hang(isShown: boolean, leftIn = makesRoom): void {
    const { body, leavesIn: pace } = this;
    const seconds = pace ?? slides;
    body.stopAllActions();
    body.runAction(isShown ? sequence(delay(pace ?? leftIn), moveTo(seconds, 0, 0)) : moveTo(seconds, 0, panelWaits));
  }
}
