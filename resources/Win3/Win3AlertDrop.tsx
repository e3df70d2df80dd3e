/*
 * Shows received rewards in a row on a band that runs across the screen. The row holds a single
 * inactive cell, which serves as the pattern for the rewards that the view gets through
 * onSetDropInfos. The parts of the cell have names instead of binds, since they occur once for
 * each copy. The band is a sliced picture, so its ends keep their shape at every width.
 */
import { Sprite } from '#engine/draw/Sprite';
import type { Node as EngineNode } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { turns } from '#prefab/kit/moves';
import { part, picture } from '#prefab/Spec';
import { ItemId } from '#rules/ItemId';
import { Win3AlertDrop } from '#views/dialogs/Win3AlertDrop';

/** Seconds until the window has opened. Only then it covers what is below, which may be a window with buttons of its own. */
const opens = 0.3;

/** One page of the rewards that the player has received. */
export default prefab(Win3AlertDrop, ({ Node, Shade, Picture, Edge, Row, Spine, Text, Button }) => (
  <Node>
    <Shade opacity={160} after={opens} />
    <Picture src="res/ui/award/halo" blend="add" y={20} scale={1.35} parts={[turns(18)]} />
    <Edge
      bindNode="band"
      left={-40}
      right={-40}
      height={300}
      parts={[part(Sprite, { type: 'sliced', borders: [230, 12, 230, 12], customSize: true, frame: picture('res/ui/award/band') })]}
    />
    <Row bindNode="parentNode" gap={60} height={150} fit>
      <Node bindNode="itemNode" width={150} height={150} active={false}>
        <Picture name="bg" src="res/ui/kit/cell_gold" y={12} scale={1.1} />
        <Text name="numLabel" string="" size={30} outline={0x4a1a05} width={190} height={38} y={-66} />
        <Text name="desLabel" string="" size={23} color={0xfff0a8} outline={0x4a1a05} wrap width={200} height={50} y={-70} />
        <Picture name="vipDouble" src="res/ui/award/double" x={50} y={58} scale={0.9} depth={1} />
      </Node>
    </Row>
    <Spine bind="title" src="res/ani/award/title" y={238} active={false} />
    <Text bindNode="titleText" text="game_1477" size={42} outline={0x6b0d10} width={480} height={66} />
    <Button text="tip_310" y={-262} width={230} height={76} size={34} click="close" />
  </Node>
));

/**
 * Five rewards make a wide row: five cells of 150 with four gaps of 60 take 990. The third one
 * carries ShowExpire, which the others lack, and the option isDoubleVip is on as well.
 */
export const sample = (root: EngineNode) =>
  root.getComponent(Win3AlertDrop)?.onSetDropInfos(
    [
      { ID: ItemId.Gold, Counts: 150000 },
      { ID: ItemId.Diamonds, Counts: 88 },
      { ID: 10202, Counts: 1, ShowExpire: 270000 },
      { ID: ItemId.GoldBullet, Counts: 2 },
      { ID: ItemId.TreasureChest, Counts: 1 },
    ],
    { isDoubleVip: true },
  );
