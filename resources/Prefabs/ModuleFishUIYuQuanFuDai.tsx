import type { Node as EngineNode } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { ModuleFishUIYuQuanFuDai } from '#views/luckyBag/ModuleFishUIYuQuanFuDai';
import { digits, outline } from './room/rows';

/** How full the lucky bag's bar is, which brings coupons and codes for a draw; a tap tells of that. */
export default prefab(ModuleFishUIYuQuanFuDai, ({ Bar, Node, Text, TopPanel }) => (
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
    </TopPanel>
  </Node>
));

export const sample = (root: EngineNode) =>
  root.getComponent(ModuleFishUIYuQuanFuDai)?.refresh({ CurCollectLottery: 310, TotalLottery: 500 });
