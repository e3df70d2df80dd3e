/*
 * Draws three ships in different states and, below them, the choice of a voyage length and the
 * haul to expect. A ship's `state` selects both its animation and what stands under it: 1 a text,
 * 2 a countdown, 3 a reward with a chest. `chosen` ties the two parts together, as the frame round
 * the ship, the cost icon and the chest in the haul all follow it. `sample` sets the tab and the
 * clock on the built tree.
 */
import type { Node } from '#engine/Node';
import { prefab } from '../../src/prefab/kit';
import { centreWindow } from './pages/centre';
import { chooseTab, Shown, startClocks } from './pages/Shown';

const dark = 0x071a38;
/**
 * Spread into the small texts so that they share one look; position and size are added at each
 * use.
 */
const note = { size: 22, color: 0xbfdcff, outline: dark } as const;
/**
 * The position picks the pictures too: ship 0 has item 10721, skin 1 and animation 1-3, but chest
 * 0, as chests are numbered from zero. Places are counted from the middle ship, so a fourth would
 * leave the group off centre.
 */
const ships = [
  { state: 3, certificates: '4' },
  { state: 2, certificates: '1' },
  { state: 1, certificates: '6' },
] as const;
/** The ship whose voyage is planned below. */
const chosen = 2;
/**
 * The page checks the third length by a literal 2 of its own, not by `chosen`, which merely has
 * the same value. The cost of 5 is within the 6 certificates of the chosen ship.
 */
const lengths = [
  { hours: 1, cost: 1 },
  { hours: 4, cost: 3 },
  { hours: 8, cost: 5 },
];

/** Three ships: one is back with her haul, one at sea, one in port. */
const page = prefab(
  Shown,
  ({ Page, Node, Prize, Frame, Text, Count, Spine, Picture, Countdown, TapArea, Button, Tabs, SideTab, Glint, PictureButton, Row }) => (
    <Page theme="festival">
      <Text text="tip_392" params={['2026.05.01', '2026.05.08']} {...note} y={244} />
      <Text text="voyage_deadline" params={['2026.05.07 23:59:59']} {...note} y={216} />
      <PictureButton src="res/ui/page/help" scale={0.86} x={332} y={232} click="tapped" />
      <Prize width={714} height={272} y={60} color={0x2a8ae8} rays={0x9adcff} />
      {ships.map(({ state, certificates }, i) => (
        <Node x={(i - 1) * 236} y={60}>
          {i === chosen && <Frame look="prize" width={232} height={262} />}
          <Count icon={`res/img/item/item_${10721 + i}`} iconScale={0.62} string={certificates} plus="tapped" width={150} x={4} y={104} />
          <Spine src="res/ani/activity/3062/ship" skin={`${i + 1}`} play={`${i + 1}-${state}`} scale={0.84} y={-74} />
          <Frame look="well" width={190} height={36} y={-108} />
          {state === 2 && <Countdown size={24} outline={dark} width={170} height={32} y={-107} />}
          {state === 1 && <Text text="空闲中" size={23} outline={dark} width={170} height={30} y={-107} />}
          {state === 3 && <Text string="+300,000" size={24} outline={dark} fade={0xffd23e} y={-107} />}
          {state === 3 && <Picture src={`res/img/activity/3062/baoxiang${i}`} scale={0.6} x={78} y={-66} />}
          {state === 3 && <Glint x={30} y={20} />}
          <TapArea width={230} height={260} click="tapped" />
        </Node>
      ))}
      <Text text="请选择派遣时长：" size={23} align="left" outline={dark} width={440} height={30} x={-350} y={-98} />
      <Tabs x={-128} y={-148}>
        {lengths.map(({ hours, cost }, i) => (
          <SideTab string="" checked={i === 2} width={144} height={60} x={(i - 1) * 150} click="tapped">
            <Row y={2} height={40} gap={4} fit>
              <Text text="common_24" params={[hours]} size={25} outline={dark} />
              <Node width={44}>
                <Picture src={`res/img/item/item_${10721 + chosen}`} scale={0.46} />
              </Node>
              <Text string={`${cost}`} size={25} outline={dark} />
            </Row>
          </SideTab>
        ))}
      </Tabs>
      <Row anchor={[0, 0.5]} x={-350} y={-206} height={40} gap={8} fit>
        <Text text="tip_1038" {...note} />
        <Text string="400K-600K" size={24} outline={dark} fade={0xffd23e} />
        <Node width={48}>
          <Picture src={`res/img/activity/3062/baoxiang${chosen}`} scale={0.42} />
        </Node>
        <Text string="×3" size={24} outline={dark} />
      </Row>
      <Button text="game_1065" width={244} height={84} size={36} x={232} y={-166} click="tapped" />
      <Text text="探险道具会在活动结束后清空，请及时使用" {...note} width={700} height={28} y={-248} />
    </Page>
  ),
);

export default centreWindow(page);

export const sample = (root: Node) => {
  chooseTab(root, 1);
  // 5025 seconds are 1 hour, 23 minutes and 45 seconds, for the ship in state 2, which has the
  // countdown.
  startClocks(root, 5025);
};
