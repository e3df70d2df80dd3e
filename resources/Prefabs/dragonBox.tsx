import { saveOpenBox } from '#data/room/savedCatches';
import type { Node as EngineNode } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { DragonBox } from '#views/fishing/prizes/DragonBox';
import { showSample } from '#views/fishing/prizes/showSample';

/** The dragon's treasure box and the carousel of its prizes. */
export default prefab(DragonBox, ({ Frame, Light, Node, Rays, Spine, Text }) => (
  <Node>
    <Spine bind="chest" src="res/ani/bossDragon/Baoxiang" play="Baoxiang_daiji01" />
    <Spine bind="light" src="res/ani/bossDragon/JB_Zhaohuan" scale={1.6} y={130} active={false} />
    <Node bindNode="ring" y={170} scale={1.6} active={false}>
      <Light width={380} height={320} color={0xffd86a} opacity={150} depth={-99} />
      <Rays width={360} opacity={120} depth={-98} />
      {Array.from({ length: 8 }, () => (
        <Node bindNodes="cells">
          <Frame look="card" width={120} height={130} />
          <Node bindNodes="icons" y={12} />
          <Text bindAll="labels" string="" size={24} color={0xfffc00} outline={0x901e00} width={130} height={32} y={-46} />
        </Node>
      ))}
    </Node>
  </Node>
));

export const sample = (root: EngineNode) => {
  saveOpenBox(0, { slot: 6, item: 10328, claim: null });
  showSample(root, { kind: 1810, score: 96_000 });
};
