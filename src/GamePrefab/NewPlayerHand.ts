import { call, delay, fadeOut, sequence } from '#engine/actions/index';
import { Component } from '#engine/Component';
import type { Point } from '#engine/Matrix';
import type { Node } from '#engine/Node';
import type { RichText } from '#engine/text/RichText';
import { AudioManager } from '#GameUtils/AudioManager';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { i18nMgr } from '#i18n/i18nMgr';

/** Something that the hand shows newcomers. */
interface Tip {
  text: string;
  /** Of the bubble, and of the hand. */
  bubble: Point;
  hand: Point;
  /** The hand comes from above: below lie the player's name and purse. */
  isAbove?: boolean;
  /** Seconds until it goes by itself. */
  lasts?: number;
  /** A tap anywhere ends it, and who listens goes on. */
  leads?: boolean;
}

const beside = { bubble: { x: 262, y: 200 }, hand: { x: 12, y: 12 }, isAbove: true };
/** The activity has opened; its bullets are complete; then three that its draws use. */
const tips: readonly Tip[] = [
  { text: 'game_1494', ...beside, lasts: 7 },
  { text: 'game_1442', ...beside },
  { text: 'game_1457', bubble: { x: -100, y: 145 }, hand: { x: -75, y: -80 } },
  { text: 'game_1458', bubble: { x: 40, y: 60 }, hand: { x: 300, y: 64 }, lasts: 8, leads: true },
  { text: 'game_1456', bubble: { x: 20, y: -150 }, hand: { x: 290, y: -150 } },
];
const fades = 0.5;

/** A hand with a speech bubble that shows newcomers their activity. */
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
    // What the other hands point at is tapped itself.
    this.touchSP.active = tip.leads === true;
    AudioManager.sound(`newhund/xsfl${kind}`);
    if (tip.lasts) this.scheduleOnce(() => this.onTipClicked(), tip.lasts);
  }

  /** What stands at the right edge has its words to the left: -1. */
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
