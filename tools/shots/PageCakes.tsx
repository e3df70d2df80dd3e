/*
 * Draws a tray of six cookies with the stock of ingredients below it, the final prize and the
 * needs of the chosen cookie on the right, and a row of boxes at the foot. The tray comes from
 * three values read by the same index: `cookies`, `baked` and `chosen`. Counts and progress are
 * written straight into the markup, and `sample` adds the needed ingredients and the box track
 * afterwards.
 */
import { BoxTrack } from '#common/forms/BoxTrack';
import { ItemStrip } from '#common/forms/ItemStrip';
import type { Node } from '#engine/Node';
import { prefab } from '../../src/prefab/kit';
import { centreWindow } from './pages/centre';
import { fillCells, Shown } from './pages/Shown';

const dark = 0x071a38;
/** In the places of the tray, line by line. */
const cookies = [10113, 10115, 10112, 10111, 10114, 10116];
/**
 * Matches `cookies` by index. A baked cookie gets full opacity and a check mark, the others are
 * dimmed to 90. Three are true, which is what the hand-written "3/6" and the bar value 0.5 in the
 * markup say, so change these together.
 */
const baked = [true, true, false, true, false, false];
/**
 * Index from 0. Here 2 gives x = (2 % 3 - 1) × 132 = 132 and y = 64, the top right place, and
 * `baked[2]` is false, so the frame marks a cookie still to be made.
 */
const chosen = 2;
/**
 * The counters stand 116 apart from x -288, so the fourth is at 60. A fifth would reach 176 and
 * run into the panels on the right.
 */
const stuff = [
  { id: 10117, have: 11 },
  { id: 10118, have: 6 },
  { id: 10119, have: 4 },
  { id: 10120, have: 4 },
];

/** A tray for six cookies. The chosen one tells what it needs, which the day's activeness brings. */
const page = prefab(Shown, ({ Page, Node, Picture, Light, Frame, Text, TapArea, Count, Prize, Bar, Items, Button, Boxes, Glint }) => (
  <Page theme="festival">
    <Light width={640} height={460} x={-120} y={100} color={0xffc85a} opacity={140} />
    <Picture src="res/img/activity/3006/tray" x={-124} y={104}>
      {cookies.map((id, i) => (
        <Node x={((i % 3) - 1) * 132} y={i < 3 ? 64 : -64}>
          {i === chosen && <Frame look="prize" width={124} height={122} />}
          <Picture src={`res/img/item/item_${id}`} scale={1.16} opacity={baked[i] ? 255 : 90} />
          {baked[i] && <Picture src="res/ui/kit/check_on" scale={0.62} x={38} y={-36} />}
          <TapArea width={124} height={122} click="tapped" />
        </Node>
      ))}
      <Glint x={-150} y={100} />
      <Glint x={20} y={-40} after={1.8} />
    </Picture>
    {stuff.map(({ id, have }, i) => (
      <Count icon={`res/img/item/item_${id}`} iconScale={0.58} string={`${have}`} width={98} x={-288 + i * 116} y={-92} />
    ))}
    <Prize width={230} height={214} x={240} y={154} color={0xff6a34} rays={0xffe07a}>
      <Picture src="res/img/pao/v10230" scale={0.86} y={36} />
      <Bar look="gold" width={190} height={28} value={0.5} y={-38}>
        <Text string="3/6" size={22} outline={dark} y={1} />
      </Bar>
      <Button text="art_13" small width={170} height={48} y={-76} click="tapped" />
      <Glint x={-64} y={60} />
    </Prize>
    <Frame look="row" width={234} height={154} x={240} y={-38} />
    <Text text="CfgItem1960" size={23} outline={dark} fade={0xffe27a} width={216} height={30} x={240} y={20} />
    <Items size={64} gap={6} x={240} y={-28} />
    <Button text="game_200" small width={170} height={48} x={240} y={-88} click="tapped" />
    <Boxes prizes count={8} open="tapped" width={714} y={-196} />
  </Page>
));

export default centreWindow(page, 'activity_3006');

export const sample = (root: Node) => {
  fillCells(root, []);
  // Each need lies within `stuff`: 8 of 11, 5 of 6 and 3 of 4, so the chosen cookie can be paid
  // for.
  root.getComponentsInChildren(ItemStrip)[0]?.fill([
    [10117, 8],
    [10118, 5],
    [10119, 3],
  ]);
  // One award for each threshold below, matched by index; the markup asks for the same number with
  // `count={8}`.
  const awards = [
    [10117, 2],
    [10118, 2],
    [10119, 3],
    [10120, 2],
    [10118, 3],
    [10120, 3],
    [10117, 6],
    [10106, 1],
  ];
  // At 44 the first four thresholds are reached, but only the first three are taken, which leaves
  // the box at 40 waiting to be opened. The steps are uneven: after 60 come 80 and 100.
  root.getComponentInChildren(BoxTrack)?.fill(
    44,
    [10, 20, 30, 40, 50, 60, 80, 100].map((at, i) => ({ at, awards: awards[i], taken: i < 3 })),
  );
};
