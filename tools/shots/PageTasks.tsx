/*
 * Builds a window with a score and a bar of boxes at the top, four task rows below and a hero at
 * the left. The rows come from `tasks`, but the picture in each row's cell does not: `sample`
 * fills the cells afterwards, in the order of the rows, and starts the clock.
 */
import type { Node } from '#engine/Node';
import { ItemId } from '../../proto/ItemId';
import { prefab } from '../../src/prefab/kit';
import { fillCells, Shown, startClocks } from './pages/Shown';

/**
 * `state` picks the row's look: `claim` adds a highlight, a larger frame, a button and a red
 * point, `go` a yellow button, and `done` a stamp. A done row is dimmed to 140, but its stamp
 * stands outside the dimmed node and stays bright. The bar shows have / need, so 12 of 30 fills
 * 0.4.
 */
const tasks = [
  { text: 'Cfgfish_task1001', have: 50, need: 50, gift: 'item_0', count: '20K', state: 'claim' },
  { text: 'Cfgbycj1012', have: 1, need: 3, gift: 'item_1', count: '10', state: 'go' },
  { text: 'Cfgfish_task1001', have: 12, need: 30, gift: 'item_0', count: '50K', state: 'go' },
  { text: 'art_120', have: 1, need: 1, gift: 'item_10018', count: '1', state: 'done' },
] as const;
/**
 * A box stands every 100 units from the bar's left edge at x = -174, so a point is 5 units and the
 * bar's 530 span 106 points, not 100. That is why a score of 62 needs a value near 62 / 106 =
 * 0.585, written as 0.59. The states go by index and fit that score: 20 and 40 taken, 60 ready,
 * the rest shut. Score, value and states must change together.
 */
const boxes = [20, 40, 60, 80, 100];

/** Tasks to claim, and boxes for the points that they give. */
export default prefab(
  Shown,
  ({ Window, Frame, Text, Picture, TimeLeft, HeroPlace, Spine, Bar, Box, Claimable, Item, Button, RedPoint, Node }) => (
    <Window theme="everyday" title="tip_417" onHelp="tapped">
      <Frame look="row" width={574} height={122} x={89} y={199} />
      <Bar look="gold" width={530} height={26} value={0.59} x={91} y={170} />
      {boxes.map((points, i) => (
        <Box string={`${points}`} state={i < 2 ? 'taken' : i === 2 ? 'ready' : 'shut'} x={-174 + (i + 1) * 100} y={220} />
      ))}
      <Picture src="res/ui/theme/everyday/dial" x={-290} y={188}>
        <Text string="62" size={40} outline={0x071a38} />
      </Picture>
      <Text text="tip_286" size={24} outline={0x071a38} width={160} height={34} x={-290} y={114} />
      <TimeLeft width={156} x={-290} y={78} />
      <Frame look="panel" width={574} height={406} x={89} y={-75} />
      {tasks.map(({ text, have, need, gift, count, state }, i) => (
        <Node x={89} y={73 - i * 98.7} width={554} height={90}>
          {state === 'claim' && <Claimable width={554} height={90} />}
          <Node opacity={state === 'done' ? 140 : 255}>
            <Frame look={state === 'claim' ? 'own' : 'row'} width={state === 'claim' ? 562 : 554} height={state === 'claim' ? 98 : 92} />
            <Item size={75} x={-228} />
            <Text text={text} size={24} align="left" outline={0x071a38} width={300} height={34} x={-180} y={18} />
            <Bar look={state === 'go' ? 'gold' : 'green'} width={194} height={26} value={have / need} x={-83} y={-18}>
              <Text string={`${have}/${need}`} size={22} outline={0x071a38} y={1} />
            </Bar>
            <Picture src={`res/img/item/${gift}`} scale={0.46} x={45} y={-16} />
            <Text string={count} size={23} align="left" color={0xffec9a} x={70} y={-18} />
          </Node>
          {state === 'claim' && <Button text="art_13" small width={134} height={54} size={26} x={202} click="tapped" />}
          {state === 'claim' && <RedPoint x={264} y={24} />}
          {state === 'go' && <Button text="tip_334" look="yellow" small width={134} height={54} size={26} x={202} click="tapped" />}
          {state === 'done' && <Picture src="res/ui/kit/stamp" x={202} />}
        </Node>
      ))}
      <HeroPlace x={-306} y={-292}>
        <Spine src="res/ani/captain" play="idle" scale={0.88} />
      </HeroPlace>
    </Window>
  ),
);

export const sample = (root: Node) => {
  // 49,508 seconds are 13 hours, 45 minutes and 8 seconds.
  startClocks(root, 49508);
  // One list for each task row, in the order of `tasks`; moving a task means moving its item here.
  fillCells(root, [[ItemId.Rage], [ItemId.Freeze], [ItemId.Tickets], [ItemId.TreasureChest]]);
};
