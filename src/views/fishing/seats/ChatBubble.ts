import { call, delay, scaleTo, sequence } from '#engine/actions/index';
import { Component } from '#engine/Component';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';

const shownFor = 4;
/** What the bubble is larger than its words, and how wide those may be. */
const border = { x: 44, y: 36 };
const widest = 230;
/** From the middle of one line's bubble to its edge at the speaker. A taller one grows away from there, and covers no cannon. */
const near = 34;

/** What somebody at the table says. */
export class ChatBubble extends Component {
  words!: Label;
  paper!: Node;
  /** Points at the speaker. */
  tail!: Node;

  /** At the upper edge of the screen it hangs below its speaker. */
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
