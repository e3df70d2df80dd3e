/*
 * Presents a world boss beside two groups of rewards, one for the last strike and chest-like
 * prizes, one by rank, with his hours and three buttons below. Short lists of names are mapped
 * into evenly spaced cells, centred on x = 226. The cells come out empty, and sample then fills
 * them all with one call, so its list must match the number and order of the mapped cells.
 */
import type { Node } from '#engine/Node';
import { prefab } from '../../src/prefab/kit';
import { dark } from './pages/boss';
import { fillCells, Shown } from './pages/Shown';

/**
 * The highlighted hour is picked by the fixed index 3, here 18:10, and not by the clock. Putting
 * an hour in front of it would move the highlight to another time. The Row does the spacing, so no
 * centre index is needed.
 */
const times = ['01:10', '13:10', '14:10', '18:10', '22:10'];
/**
 * Placed at 226 + (i - 1) * 146, which gives 80, 226 and 372. The 1 is the middle index of three
 * and must change with the length.
 */
const last = ['CfgConfig1082', 'CfgConfig1084', 'CfgConfig1085'] as const;
/**
 * Four have no middle cell, hence i - 1.5: with a step of 110 they stand at 61, 171, 281 and 391.
 */
const ranks = ['CfgConfig1086', 'CfgConfig1087', 'CfgConfig1088', 'CfgConfig1089'] as const;

/** A world boss: when he comes, what he brings, and the ways to his other windows. */
export default prefab(Shown, ({ Window, Prize, Spine, Text, Frame, Item, Button, Node, Glint, Row }) => (
  <Window theme="treasure" title="side_tiger" width={980}>
    <Prize width={430} height={404} x={-238} y={50} color={0x1b7ac8} rays={0x9ae0ff}>
      <Spine src="res/ani/newfishani/whitetiger" play="1" scale={0.66} y={22} />
      <Frame look="well" width={404} height={96} y={-146} />
      <Text text="CfgConfig1065" size={23} lineHeight={27} outline={dark} width={386} height={84} wrap y={-146} />
      <Glint x={-170} y={160} />
      <Glint x={178} y={90} after={1.4} />
    </Prize>
    <Text text="CfgConfig1067" size={22} lineHeight={25} color={0xd6f5dc} outline={dark} width={420} height={54} wrap x={-238} y={-188} />
    <Row x={-238} y={-242} gap={6} height={38} fit>
      {times.map((time, i) => (
        <Frame look={i === 3 ? 'own' : 'well'} width={80} height={36}>
          <Text string={time} size={23} outline={dark} />
        </Frame>
      ))}
    </Row>
    <Frame look="panel" width={456} height={190} x={226} y={156} />
    <Text text="game_1381" size={25} outline={dark} fade={0xffec9a} width={430} height={34} x={226} y={226} />
    {last.map((text, i) => (
      <Node x={226 + (i - 1) * 146} y={152}>
        <Item look="cell_gold" size={92} y={8} />
        <Text text={text} size={22} outline={dark} width={142} height={30} y={-62} />
      </Node>
    ))}
    <Frame look="panel" width={456} height={190} x={226} y={-44} />
    <Text text="art_181" size={25} outline={dark} fade={0xffec9a} width={430} height={34} x={226} y={26} />
    {ranks.map((text, i) => (
      <Node x={226 + (i - 1.5) * 110} y={-48}>
        <Item size={86} y={8} />
        <Text text={text} size={22} outline={dark} width={108} height={30} y={-60} />
      </Node>
    ))}
    <Button text="game_178" look="blue" width={220} height={60} size={25} x={112} y={-180} click="tapped" />
    <Button text="game_147" look="yellow" width={220} height={60} size={25} x={342} y={-180} click="tapped" />
    <Button text="game_146" width={450} height={66} size={30} x={226} y={-248} click="tapped" />
  </Window>
));

/**
 * Seven entries for seven cells: the first three for the names in last, the other four for those
 * in ranks. A name added to either list needs its entry at the same place here.
 */
export const sample = (root: Node) => fillCells(root, [[11001], [20000], [0], [0], [0], [0], [11001]]);
