/*
 * Builds a window from two small tables: three rule texts, one below the other, and two cards side
 * by side under them. Each card binds its Count under the label from the table, so the view
 * component can reach both numbers by name.
 */
import type { Node as EngineNode } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { Win2HumanSkeleon } from '#views/fishing/pools/Win2HumanSkeleon';

/**
 * The index sets the height, 136 - i * 68, which gives 136, 68 and 0. A fourth text would land at
 * -68 and run into the cards, whose top edge is at -126 + 61 = -65.
 */
const rules = ['game_1368', 'game_1369', 'game_1370'] as const;
/**
 * The share is passed to the text as its parameter, and the label is the name its Count is bound
 * under. The cards stand at x = -165 and 165, which leaves a gap of 20 between them at a width of
 * 310.
 */
const shares = [
  { share: 1, label: 'oneLab' },
  { share: 5, label: 'fiveLab' },
] as const;

/** Explains how the Rock Star's pool is shared, and what its smallest shares are worth now. */
export default prefab(Win2HumanSkeleon, ({ Count, Frame, Node, Text, Window }) => (
  <Window theme="vip" title="game_1172" width={760} height={470}>
    {rules.map((text, i) => (
      <Text text={text} size={25} lineHeight={30} align="left" outline={dark} wrap width={660} height={64} x={-330} y={136 - i * 68} />
    ))}
    {shares.map(({ share, label }, i) => (
      <Node x={i * 330 - 165} y={-126}>
        <Frame look="card" width={310} height={122} />
        <Text text="game_1173" params={[share]} size={26} outline={dark} width={280} height={36} y={30} />
        <Count bind={label} icon="res/img/item/item_0" iconScale={0.54} width={250} y={-20} />
      </Node>
    ))}
  </Window>
));

/**
 * Does nothing if the root has no such component.
 */
export const sample = (root: EngineNode) => root.getComponent(Win2HumanSkeleon)?.setBaseScore(48_651_240);
