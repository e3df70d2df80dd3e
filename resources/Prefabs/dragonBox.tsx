/*
 * Lays out the chest, its light, and a ring of eight prize cards that starts hidden. Each card
 * adds one entry to the lists of cells, frames, icons and labels, so the same index in each list
 * means the same card. The frames, with glow and coloured pane, start inactive and can mark a
 * single card.
 */
import { saveOpenBox } from '#data/room/savedCatches';
import type { Node as EngineNode } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { GreatFish } from '#rules/GreatFish';
import { DragonBox } from '#views/fishing/prizes/DragonBox';
import { showSample } from '#views/fishing/prizes/showSample';

/**
 * The size of one card, from which its other parts are measured: the prize frame is 138 by 152, 6
 * more on each side, and the label is 120 wide.
 */
const card = { width: 126, height: 140 };

/** The dragon's treasure box, and its prizes, which move in a circle. */
export default prefab(DragonBox, ({ Frame, Light, Node, Rays, Spine, Text }) => (
  <Node>
    <Spine bind="chest" src="res/ani/bossDragon/Baoxiang" play="Baoxiang_daiji01" />
    <Spine bind="light" src="res/ani/bossDragon/JB_Zhaohuan" scale={1.6} y={130} active={false} />
    <Node bindNode="ring" y={128} active={false}>
      <Node bindNode="rays" y={40} depth={-98} active={false}>
        <Light width={560} height={480} color={0xffd86a} />
        <Rays width={620} />
      </Node>
      {Array.from({ length: 8 }, () => (
        <Node bindNodes="cells">
          <Frame look="card" {...card} />
          <Node bindNodes="frames" active={false}>
            <Light width={260} height={270} color={0xffd040} />
            <Frame look="prize" width={card.width + 12} height={card.height + 12} />
            <Frame look="prize_pane" {...card} color={0xb04ae8} />
          </Node>
          <Node bindNodes="icons" y={14} />
          <Text bindAll="labels" string="" size={25} color={0xfffc00} outline={0x901e00} width={card.width - 6} height={34} y={-49} />
        </Node>
      ))}
    </Node>
  </Node>
));

export const sample = (root: EngineNode) => {
  // The opened box is saved before the view is shown, so that its slot and item are already there
  // when the view starts.
  saveOpenBox(0, { slot: 6, item: 10328, claim: null });
  showSample(root, { kind: GreatFish.ThunderDragon, score: 96_000 });
};
