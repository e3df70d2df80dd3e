import { setLabelFont } from '#common/res/loading';
import { delay, easeIn, fadeOut, moveBy, parallel, removeSelf, scaleTo, sequence } from '#engine/actions/index';
import { Node } from '#engine/Node';
import { Label } from '#engine/text/Label';
import { MathUtil } from '#GameUtils/MathUtil';

const count = 15;
/** Seconds between two numbers. */
const pace = 0.11;
const rises = 280;
/** The height at which the numbers start, and the distance between their three columns. */
const from = { above: 45, aside: 150 };

/** Divides a win into numbers of about the same size. They are rounded, so that they are easy to read. */
export function gainsOf(won: number): number[] {
  const each = won / count;
  const unit = each >= 50_000 ? 10_000 : each >= 10_000 ? 1000 : 10 ** Math.max(0, Math.floor(Math.log10(each)) - 1);
  return Array.from({ length: count }, () => {
    const gain = each * (1 + MathUtil.random(-3, 3) / 10);
    return Math.max(1, Math.floor(gain / unit) * unit);
  });
}

/** Lets the numbers fly up out of a panel, one after the other. */
export function throwGains(panel: Node, won: number, height = rises): void {
  if (won <= 0) return;
  for (const [i, gain] of gainsOf(won).entries()) {
    const node = new Node('gain');
    const label = node.addComponent(Label);
    label.fontSize = 44;
    label.string = `+${gain}`;
    setLabelFont(label, 'res/font/jin25');
    node.setPosition(((i % 3) - 1) * from.aside, from.above);
    node.setScale(0);
    panel.addChild(node);
    node.runAction(
      sequence(
        delay(pace * i),
        scaleTo(0.01, 0.7),
        parallel(
          sequence(scaleTo(0.1, 0.9), scaleTo(0.12, 0.7)),
          sequence(delay(0.4), fadeOut(0.25)),
          moveBy(0.65, 0, height).easing(easeIn(0.65)),
        ),
        removeSelf(),
      ),
    );
  }
}
