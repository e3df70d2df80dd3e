/*
 * Builds one row of the list of offers: a description, a strip for rewards below it and a button
 * on the right. The strip is anchored at its left edge, so rewards line up from x = -300 however
 * many there are. `awardItem` is inactive and holds the layout of a single reward, an item with
 * its count.
 */
import type { Node as EngineNode } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { Win1ExitGameItemScr } from '#views/fishing/leaving/Win1ExitGameItemScr';

/** One of the offers to a player who wants to leave the room. */
export default prefab(Win1ExitGameItemScr, ({ Node, Frame, Text, Row, Button }) => (
  <Node width={640} height={100}>
    <Frame look="row" width={640} height={98} />
    <Text bind="desLabel" text="" size={24} align="left" color={0xffe9a8} x={-296} y={26} width={440} height={34} />
    <Row bindNode="parentNode" anchor={[0, 0.5]} x={-300} y={-17} width={420} height={52} gap={14} />
    <Row bindNode="awardItem" height={60} gap={5} fit active={false}>
      <Node name="item" width={56} height={52} scale={0.86} />
      <Text string="" size={22} align="left" />
    </Row>
    <Button text="tip_618" look="green" size={25} width={154} height={60} x={226} click="onGoBtnClicked" />
  </Node>
));

/**
 * Each entry of `ShowPrize` pairs an item with its count: one of item 10018, and ten million of
 * item 0.
 */
export const sample = (root: EngineNode) =>
  root.getComponent(Win1ExitGameItemScr)?.setItemInfo(
    {
      Id: 1,
      TargetTitle: 'CfgOutPrompt1004',
      GoType: 1,
      GoTarget: 10004,
      ShowPrize: [
        [10018, 1],
        [0, 10000000],
      ],
    },
    null,
  );
