/*
 * Lays out four item buttons near the bottom edge, a bar with two weapon buttons above them, a tip
 * that closes on a tap, and the mark for a locked fish. All six buttons come from the same
 * itemButton prefab. The mark is a sibling of the place at the edge, not its child, so moving or
 * hiding that place leaves the mark alone.
 */
import { prefab } from '#prefab/kit/index';
import { turns } from '#prefab/kit/moves';
import { LockMarker } from '#views/fishing/items/LockMarker';
import { ModuleFishUseItemLayer } from '#views/fishing/items/ModuleFishUseItemLayer';
import { WeaponBar } from '#views/fishing/items/WeaponBar';
import item from './itemButton';

/** The mark on a locked fish. Its two parts turn in opposite directions. */
const marker = prefab(LockMarker, ({ Node, Picture }) => (
  <Node active={false} late>
    {Array.from({ length: 30 }, () => (
      <Picture bindAll="dotPictures" src="res/img/fishing/locking_dot" />
    ))}
    <Node bindNode="marks">
      <Picture src="res/img/fishing/locking_ui01" parts={[turns(-4)]} />
      <Picture src="res/img/fishing/locking_ui02" parts={[turns(4)]} />
    </Node>
  </Node>
));

/**
 * The two buttons stand 45 to each side of the middle, so their centers are 90 apart on a plate of
 * 196. They go into the list of WeaponBar, not into that of the item bar, which has the same name
 * for its own four.
 */
const weapons = prefab(WeaponBar, ({ Node, Picture, Use }) => (
  <Node active={false}>
    <Picture src="res/ui/room/item_bar" sliced={[30, 30, 30, 30]} width={196} height={84} />
    <Use prefab={item} bindAll="buttons" x={-45} />
    <Use prefab={item} bindAll="buttons" x={45} />
  </Node>
));

/** The items that players can use, at the bottom of the screen, and the mark on the locked fish. */
export default prefab(ModuleFishUseItemLayer, ({ Edge, Frame, Node, Picture, TapArea, Text, Use }) => (
  <Node name="itemBar">
    <Use prefab={marker} bind="marker" />
    <Edge bind="place" centerX={0} bottom={90}>
      <Picture bindNode="bar" src="res/ui/room/item_bar" sliced={[30, 30, 30, 30]} y={-24} width={336} height={128} />
      <Use prefab={item} bindAll="buttons" />
      <Use prefab={item} bindAll="buttons" />
      <Use prefab={item} bindAll="buttons" />
      <Use prefab={item} bindAll="buttons" />
      <Use prefab={weapons} bind="weapons" y={92} />
      <TapArea bindNode="skillTip" width={370} height={84} click="closeTip" active={false}>
        <Frame look="tip" width={370} height={84} />
        <Text text="tip_83" size={24} width={340} height={64} lineHeight={28} wrap />
      </TapArea>
    </Edge>
  </Node>
));
