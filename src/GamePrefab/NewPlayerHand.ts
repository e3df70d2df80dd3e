import { call, delay, fadeOut, sequence } from '#engine/actions/index';
import { Component } from '#engine/Component';
import type { Point } from '#engine/Matrix';
import type { Node } from '#engine/Node';
import type { RichText } from '#engine/text/RichText';
import { AudioManager } from '#GameUtils/AudioManager';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { i18nMgr } from '#i18n/i18nMgr';

/** Something that the hand explains to new players. */
interface Tip {
  text: string;
  /** The places of the bubble and the hand. */
  bubble: Point;
  hand: Point;
  /** Whether the hand points down from above, because the player's name and gold are below. */
  isAbove?: boolean;
  /** Seconds until the tip disappears by itself. */
  lasts?: number;
  /** Whether a tap anywhere closes the tip. Observers are told, so that the next step can follow. */
  leads?: boolean;
}

const beside = { bubble: { x: 262, y: 200 }, hand: { x: 12, y: 12 }, isAbove: true };
/**
 * The first tip is for the start of the activity, the second for when its bullets are complete, and the last three are shown in its draws.
 */
const tips: readonly Tip[] = [
  { text: 'game_1494', ...beside, lasts: 7 },
  { text: 'game_1442', ...beside },
  { text: 'game_1457', bubble: { x: -100, y: 145 }, hand: { x: -75, y: -80 } },
  { text: 'game_1458', bubble: { x: 40, y: 60 }, hand: { x: 300, y: 64 }, lasts: 8, leads: true },
  { text: 'game_1456', bubble: { x: 20, y: -150 }, hand: { x: 290, y: -150 } },
];
const fades = 0.5;

/** A hand with a speech bubble. It explains their first activity to new players. */
export class NewPlayerHand extends Component {
  hand!: Node;
  bubble!: Node;
  paper!: Node;
  words!: RichText;
  touchSP!: Node;

  private tipType = 0;
  private isClosing = false;

  setTipType(kind: number, side: 1 | -1 = 1): void {
    const tip = tips[kind];
    if (!tip) return;
    this.tipType = kind;
    this.words.string = i18nMgr._getLabel(tip.text);
    this.paper.setSize(this.words.node.width + 60, this.words.node.height + 34);
    this.standAt(side);
    // The other tips point at something that the player shall tap, so they must not block touches.
    this.touchSP.active = tip.leads === true;
    AudioManager.sound(`newhund/xsfl${kind}`);
    if (tip.lasts) this.scheduleOnce(() => this.onTipClicked(), tip.lasts);
  }

  /** Sets the side of the text: -1 puts it to the left, for things at the screen's right edge. */
  standAt(side: 1 | -1): void {
    const tip = tips[this.tipType];
    if (!tip) return;
    this.bubble.setPosition(side * tip.bubble.x, tip.bubble.y);
    this.hand.setPosition(side * tip.hand.x, tip.hand.y);
    this.hand.scaleX = side;
    this.hand.angle = tip.isAbove ? side * 90 : 0;
  }

  onTipClicked(): void {
    if (this.isClosing) return;
    this.isClosing = true;
    this.unscheduleAllCallbacks();
    const gone = call(() => {
      if (tips[this.tipType]?.leads) LNotificationCenter.postNotification(NotifyKey.newPlayHandClosed, this.tipType);
      this.node.destroy();
    });
    this.node.runAction(sequence(fadeOut(fades), delay(0), gone));
  }
}
