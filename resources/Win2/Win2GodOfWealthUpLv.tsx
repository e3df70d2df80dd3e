/*
 * Shows the new level on a glowing dial, the rewards below it, and three lines of facts at the
 * bottom. There is no window frame, so the large tap area behind the content does the closing. The
 * light and the rays share the node glow, which lets the view handle them as one. Level, rewards
 * and facts stay empty until initAward brings the data.
 */
import type { Node as EngineNode } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { turns } from '#prefab/kit/moves';
import { ItemId } from '#rules/ItemId';
import { Win2GodOfWealthUpLv } from '#views/wealth/Win2GodOfWealthUpLv';

const outline = 0x4a1a05;
/**
 * Three such lines with gaps of 2 take 112. The column hangs from its top edge at -106 and so ends
 * at -218, inside the frame that reaches from -89 to -239. A fourth line would stick out.
 */
const fact = { text: '', size: 26, outline, width: 560, height: 36 } as const;

/** The new level of the god of wealth, with its reward and its advantages. A tap anywhere closes the window. */
export default prefab(Win2GodOfWealthUpLv, ({ Node, Picture, Shade, TapArea, Light, Rays, Frame, Banner, Text, Items, Column }) => (
  <Node>
    <Shade opacity={170} />
    <TapArea width={4000} height={3000} click="close" />
    <Picture src="res/ui/award/halo" blend="add" y={110} scale={1.3} parts={[turns(18)]} />
    <Node bindNode="glow" y={120}>
      <Light width={420} height={420} color={0xffd86a} />
      <Rays width={460} color={0xffe07a} />
    </Node>
    <Picture src="res/ui/theme/festival/dial" y={120} scale={1.5} />
    <Text bind="level" string="" size={72} outline={outline} fade={0xffd66e} width={130} height={90} y={122} />
    <Banner text="game_1520" width={420} y={232} />
    <Items bind="awards" look="cell_gold" size={104} gap={24} y={-18} />
    <Frame look="toast" width={640} height={150} y={-164} />
    <Column y={-106} anchor={[0.5, 1]} gap={2} fit>
      <Text bind="perMinute" {...fact} />
      <Text bind="limit" {...fact} />
      <Text bind="time" {...fact} />
    </Column>
    <Text text="game_1550" size={24} outline={outline} width={600} height={34} y={-300} />
  </Node>
));

/**
 * Two rewards with very different counts, passed in the same Info shape as an award from the
 * server.
 */
export const sample = (root: EngineNode) =>
  root.getComponent(Win2GodOfWealthUpLv)?.initAward(0, {
    Info: [
      { ID: ItemId.Lock, Counts: 2 },
      { ID: ItemId.Gold, Counts: 1000 },
    ],
  });
