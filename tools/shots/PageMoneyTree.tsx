/*
 * Draws the tree and its button on the left, and a large number, four token cards and two counters
 * on the right, with fixed values throughout. The button starts with an empty string; sample
 * writes its text once the tree is built, finding the label through the name 'shake'.
 */
import type { Node } from '#engine/Node';
import { Label } from '#engine/text/Label';
import { i18nMgr } from '#i18n/i18nMgr';
import { prefab } from '../../src/prefab/kit';
import { dark } from '../../src/prefab/kit/letters';
import { breathes } from '../../src/prefab/kit/moves';
import { Shown } from './pages/Shown';

/**
 * Pairs with counts by index, so the third card reads 100 and x5. The index also picks the
 * picture, token_1 to token_4, and the place: indexes 0 and 2 go to x 116, 1 and 3 to x 296, and
 * the first two form the upper row.
 */
const tokens = [10, 50, 100, 500];
const counts = [4, 2, 5, 1];
const left = [
  { text: '剩余摇钱次数：', count: '3' },
  { text: '神技击杀额外次数：', count: '2' },
] as const;

/** The catcher shakes the money tree; tokens fall, and their multiples add up. */
export default prefab(Shown, ({ Button, Frame, Glint, HeroPlace, Node, Picture, Spine, Text, Window }) => (
  <Window theme="treasure" title="art_107" close={false} width={860}>
    <HeroPlace rays color={0xffe07a} width={330} height={360} x={-196} y={-186} />
    <Spine src="res/ani/newfishani/yqs" play="jin" scale={1.06} x={-196} y={-136} />
    <Glint x={-300} y={60} />
    <Glint x={-100} y={130} after={1.5} />
    <Node x={-196} y={-236} parts={[breathes(0.04)]}>
      <Button name="shake" string="" width={260} height={70} size={32} click="tapped" />
    </Node>
    <Frame look="own" width={356} height={132} x={206} y={158} />
    <Text string="01284" font="res/font/pool" size={72} x={206} y={158} />
    {tokens.map((times, i) => (
      <Node x={206 + (i % 2 ? 90 : -90)} y={i < 2 ? 18 : -112}>
        <Frame look="card" width={172} height={122} />
        <Picture src={`res/temple/ani/yqs/token_${i + 1}`} scale={0.86} x={-30}>
          <Text string={`${times}`} size={31} outline={dark} fade={0xffe27a} width={62} height={40} y={-2} />
        </Picture>
        <Text string={`x${counts[i]}`} size={28} outline={dark} x={54} />
      </Node>
    ))}
    {left.map(({ text, count }, i) => (
      <Node x={206} y={-206 - i * 40}>
        <Text text={text} size={23} align="left" color={0xd6f5dc} outline={dark} width={270} height={32} x={-172} />
        <Text string={count} size={27} align="right" color={0xffe37a} outline={dark} x={172} />
      </Node>
    ))}
  </Window>
));

/** The button counts down, and then shakes by itself. */
export const sample = (root: Node) => {
  for (const label of root.getComponentsInChildren(Label)) {
    // Expects the button's label directly below the button's node. If the button is renamed,
    // nothing matches and it stays blank without an error.
    if (label.node.parent?.name === 'shake') label.string = `${i18nMgr._getLabel('tip_629')} (3)`;
  }
};
