import type { Node as EngineNode } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { breathes } from '#prefab/kit/moves';
import { ModuleFishUIBossDragonLayer } from '#views/fishing/bosses/ModuleFishUIBossDragonLayer';
import { outline } from './room/rows';

/** The thunder dragon's panel. It shows what the dragon drops in each of its two stages. A tap shows what its chest may contain. */
export default prefab(ModuleFishUIBossDragonLayer, ({ Node, Picture, Text, TopPanel }) => (
  <Node>
    <TopPanel
      bind="panel"
      look="dragon"
      title="art_119"
      small={<Picture bindAll="awardImgs" src="res/img/bossDragon/award1" scale={0.36} />}
      click="onAwardBtnClicked"
    >
      <Picture bind="iconImg" src="res/img/bossDragon/icon1" scale={0.5} x={-150} />
      <Text bind="desLabel" text="game_1178" size={24} align="left" outline={outline} width={200} height={34} x={-118} />
      <Node x={138} y={10} parts={[breathes(0.04)]}>
        <Picture bindAll="awardImgs" src="res/img/bossDragon/award1" scale={0.7} />
      </Node>
    </TopPanel>
  </Node>
));

export const sample = (root: EngineNode) => {
  const layer = root.getComponent(ModuleFishUIBossDragonLayer);
  layer?.panel.come();
  layer?.upView(2);
};
