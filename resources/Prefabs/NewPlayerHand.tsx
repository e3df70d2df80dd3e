/*
 * Shows a pulsing hand and a bubble with words. A tap on the bubble and a tap on the wide area
 * around it both call `onTipClicked`, so players need not hit the hand exactly. The hand, the
 * bubble and its paper are bound separately, which lets the component place each one.
 */
import type { Node as EngineNode } from '#engine/Node';
import { NewPlayerHand } from '#GamePrefab/NewPlayerHand';
import { prefab } from '#prefab/kit/index';
import { breathes } from '#prefab/kit/moves';

/** A hand that shows new players where their activity has something for them. */
export default prefab(NewPlayerHand, ({ Node, Picture, Rich, TapArea }) => (
  <Node>
    <TapArea bindNode="touchSP" width={1800} height={1000} click="onTipClicked" />
    <Node bindNode="bubble">
      <TapArea width={400} height={100} click="onTipClicked">
        <Picture bindNode="paper" src="res/ui/room/item_bar" sliced={[30, 30, 30, 30]} width={300} height={80} />
        <Rich bind="words" size={24} align="center" maxWidth={340} color={0xffffff} />
      </TapArea>
    </Node>
    <Node bindNode="hand">
      <Picture src="res/ani/hand/hand" scale={0.9} parts={[breathes(0.1)]} />
    </Node>
  </Node>
));

export const sample = (root: EngineNode) => root.getComponent(NewPlayerHand)?.setTipType(0);
