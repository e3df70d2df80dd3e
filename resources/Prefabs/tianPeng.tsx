/*
 * Shows the marshal, a hidden dish with a picture and a number, and a hand that invites taps. The
 * tap area is 600 by 600, far larger than a fingertip needs, so a tap near the marshal counts too.
 */
import type { Node as EngineNode } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { GreatFish } from '#rules/GreatFish';
import { showSample } from '#views/fishing/prizes/showSample';
import { TianPeng } from '#views/fishing/prizes/TianPeng';

/** The hungry marshal and the dishes that he gets. */
export default prefab(TianPeng, ({ Node, Picture, Spine, TapArea, Text }) => (
  <Node>
    <Picture bind="pig" />
    <Node bindNode="food" active={false}>
      <Picture />
      <Text string="" font="res/font/af_sec_14" size={34} x={4} y={-44} />
    </Node>
    <Node bindNode="hand">
      <TapArea width={600} height={600} rest={0.08} click="onTap" />
      <Spine src="res/ani/hand/tap" play="tap" x={60} y={-70} />
    </Node>
  </Node>
));

/**
 * The numbers fit together: 360 times 1,000 makes the score of 360,000.
 */
export const sample = (root: EngineNode) => showSample(root, { kind: GreatFish.Marshal, times: 360, score: 360_000 });
