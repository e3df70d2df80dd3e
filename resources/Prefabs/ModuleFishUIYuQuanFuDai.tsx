import type { Node as EngineNode } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { part } from '#prefab/Spec';
import { Fleeting } from '#views/fishing/effects/Fleeting';
import { ModuleFishUIYuQuanFuDai } from '#views/luckyBag/ModuleFishUIYuQuanFuDai';
import { comesUp, digits, outline } from './room/rows';

/** The lucky bag's panel. A full bar brings coupons and codes for a draw. A tap explains that. */
export default prefab(ModuleFishUIYuQuanFuDai, ({ Bar, Frame, Node, Text, TopPanel }) => (
  <Node>
    <TopPanel
      bind="panel"
      look="bag"
      title="bag_title"
      small={<Text bind="brief" string="" font={digits} size={23} width={116} height={30} />}
      click="onModuleClicked"
    >
      <Bar bind="bar" width={360} height={32}>
        <Text bind="progress" string="" size={23} outline={outline} width={300} height={30} y={1} />
      </Bar>
      <Node y={41} parts={[comesUp]}>
        <Frame look="tip" width={290} height={40} />
        <Text text="game_1427" size={22} outline={outline} width={268} height={30} />
      </Node>
      {/* When players enter the room, this first explains what the bar is for. */}
      <Node y={19} parts={[part(Fleeting, { seconds: 8 })]}>
        <Frame look="tip" width={404} height={84} />
        <Text text="game_1426" size={22} lineHeight={24} outline={outline} wrap width={380} height={74} />
      </Node>
    </TopPanel>
  </Node>
));

export const sample = (root: EngineNode) =>
  root.getComponent(ModuleFishUIYuQuanFuDai)?.refresh({ CurCollectLottery: 310, TotalLottery: 500 });
