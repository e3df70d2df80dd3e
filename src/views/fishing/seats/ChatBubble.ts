import { call, delay, scaleTo, sequence } from '#engine/actions/index';
import { Component } from '#engine/Component';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';

const shownFor = 4;
/** How much larger the bubble is than its text, and the greatest width of the text. */
const border = { x: 44, y: 36 };
const widest = 230;
/**
 * The distance from the middle of a bubble with one line to its edge at the speaker. Taller bubbles grow away from the speaker, so that
 * they don't cover the cannon.
 */
const near = 34;

/** A bubble with what a player at the table says. */
export class ChatBubble extends Component {
  words!: Label;
  paper!: Node;
  /** The point of the bubble, towards the speaker. */
  tail!: Node;

  /** Shows the text for some seconds. `hangs` is true at the upper edge of the screen, where the bubble is below its speaker. */
  say(text: string, hangs: boolean): void {
    const { node, words, paper, tail } = this;
    words.overflow = 'none';
    words.string = text;
    if (words.node.width > widest) {
      words.overflow = 'height';
      words.node.width = widest;
    }
    paper.setSize(words.node.width + border.x, words.node.height + border.y);
    const toSpeaker = hangs ? 1 : -1;
    paper.y = toSpeaker * (near - paper.height / 2);
    words.node.y = paper.y;
    tail.y = toSpeaker * (near + 8);
    tail.angle = hangs ? 180 : 0;
    node.active = true;
    node.scale = 0;
    node.stopAllActions();
    node.runAction(
      sequence(
        scaleTo(0.1, 1),
        delay(shownFor),
        call(() => {
          node.active = false;
        }),
      ),
    );
  }
}
