/*
 * Lays out a guide in three groups: a touch area of 130 by 130 with the TouchThrough part, a tip
 * with a captain, two pictures and a rich text, and a hand. Each group is a node of its own, so it
 * can be moved as a whole. Both hand pictures start inactive, so no hand is visible until one is
 * switched on.
 */
import type { Node as EngineNode } from '#engine/Node';
import { TouchThrough } from '#engine/touch/TouchThrough';
import { prefab } from '#prefab/kit/index';
import { part } from '#prefab/Spec';
import { Win4NewHand } from '#views/guide/Win4NewHand';

/** A hand and a text that show new players where to tap. */
export default prefab(Win4NewHand, ({ Node, Picture, Rich, Spine }) => (
  <Node>
    <Node bindNode="touchSP" width={130} height={130} parts={[part(TouchThrough)]} />
    <Node bindNode="tipNode">
      <Spine bindNode="captain" src="res/ani/captain" play="point" scale={0.44} />
      <Picture bindNode="newhand_img_2" src="res/img/newhand/newhand_img_2" sliced={[24, 24, 24, 28]} width={300} height={80} />
      <Picture bindNode="newhand_img_1" src="res/img/newhand/newhand_img_1" />
      <Rich bind="descTTf" size={24} align="center" maxWidth={436} color={0x173c80} />
    </Node>
    <Node bindNode="handNode">
      <Picture bindNode="hand" src="res/ani/hand/hand" active={false} />
      <Picture bindNode="hand_new" src="res/ani/hand/hand_new" y={25} active={false} />
    </Node>
  </Node>
));

/**
 * Passes the point to show and a text key.
 */
export const sample = (root: EngineNode) => root.getComponent(Win4NewHand)?.init({ x: 460, y: 330 }, 'guide_welcome');
