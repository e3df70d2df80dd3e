import type { Node as EngineNode } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { moves } from '#prefab/kit/moves';
import { ModuleFishUIWPQMNode } from '#views/wrath/ModuleFishUIWPQMNode';

/** The way of a light around the gauge: seconds, and the place at that time. */
const round = [
  [0, -117, 41],
  [0.5, 133, 41],
  [0.7, 117, -38],
  [1.2, -133, -38],
  [1.4, -117, 41],
] as const;

/** The soul stones at the right edge. The gauge, whose tentacles hold the number, slides out behind them. */
export default prefab(ModuleFishUIWPQMNode, ({ Edge, Node, Picture, Help, TapArea, Text }) => (
  <Node>
    <Edge right={0} centerY={-79} clear>
      <Node x={-76} scale={0.64}>
        <TapArea width={270} height={110} click="onTap">
          <Picture bind="picture" src="res/ui/room/wrath/xhh" />
          <Text bind="count" string="" size={38} color={0x464450} outline={0xfff6d8} width={150} height={50} x={26} y={1} />
        </TapArea>
        <Node bindNode="light" active={false}>
          <Picture
            src="res/ui/page/light"
            blend="add"
            color={0xfff0a0}
            scale={0.5}
            parts={[moves({ x: round.map(([time, x]) => [time, x]), y: round.map(([time, , y]) => [time, y]) })]}
          />
        </Node>
        <Help scale={1} x={-150} y={44} click="onModuleClicked" />
      </Node>
    </Edge>
  </Node>
));

export const sample = (root: EngineNode) => {
  const gauge = root.getComponentInChildren(ModuleFishUIWPQMNode);
  if (gauge) gauge.count.string = '12/20';
};
