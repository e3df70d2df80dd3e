/*
 * Draws a wheel of ten prizes, a panel with the two great ones, draw buttons and a track of boxes,
 * and hands the page to the centre window. `prizes`, `counts` and `great` are tied by slot number:
 * the page takes colours and amounts from them, while the item ids reach the cells later, when
 * `sample` passes them on in the same order.
 */
import { BoxTrack } from '#common/forms/BoxTrack';
import { Draws } from '#common/forms/Draws';
import { Marquee } from '#common/forms/Marquee';
import type { Node } from '#engine/Node';
import { prefab } from '../../src/prefab/kit';
import { centreWindow } from './pages/centre';
import { fillCells, Shown } from './pages/Shown';

const [red, cream, gold] = [0xe8382a, 0xfff0c8, 0xffb52e];
const prizes = [0, 0, 0, 10017, 10263, 20000, 10018, 1, 10041, 10347];
const counts = ['100K', '150K', '300K', '1', '', '1', '1', '10', '10', ''];
/**
 * Slots in `prizes`: 4 holds 10263 and 9 holds 10347. These are gold; the others are cream at odd
 * and red at even slots, so neighbours differ all the way round.
 */
const great = [4, 9];

/** A wheel, the two prizes that it is turned for, and what many turns bring. */
const page = prefab(Shown, ({ Page, Node, Frame, Marquee, Wheel, Item, Text, Picture, Prize, Ribbon, Glint, Draws, Boxes, CheckBox }) => (
  <Page theme="festival">
    <Frame look="well" width={714} height={38} y={239} />
    <Marquee width={690} height={36} seconds={12} repeats size={22} y={239} />
    <Wheel
      x={-184}
      y={30}
      scale={0.78}
      colors={prizes.map((_, i) => (great.includes(i) ? gold : i % 2 ? cream : red))}
      prizes={prizes.map((_, i) => (
        <Node>
          <Item look={null} size={80} y={counts[i] ? -16 : 0} />
          <Text string={counts[i]} size={28} outline={0x4a1204} y={36} />
        </Node>
      ))}
    >
      <Picture src="res/img/item/item_10140" scale={0.8} />
    </Wheel>
    <Prize width={354} height={180} x={180} y={125} color={0xff6a34} rays={0xffe07a}>
      <Picture src="res/img/wing/fish_wing_10347" scale={0.9} y={30} />
      <Picture src="res/img/pao/v10263" scale={0.7} y={26} />
      <Ribbon text="特等奖" width={280} height={52} size={25} y={-64} />
      <Glint x={-96} y={60} />
      <Glint x={100} y={20} after={1.5} />
    </Prize>
    <Draws texts={['tip_394', 'tip_395']} item={10140} costs={[10, 90]} draw="tapped" lacks="tapped" width={354} x={180} y={-32} />
    <CheckBox text="game_1132" click="tapped" scale={0.92} x={84} y={-117} />
    <Boxes prizes count={6} open="tapped" width={714} y={-204} />
  </Page>
));

export default centreWindow(page, 'art_182');

export const sample = (root: Node) => {
  // The ids go in without amounts, because the wheel writes those itself from `counts`.
  fillCells(
    root,
    prizes.map((id) => [id]),
  );
  // Enough for both costs on the page, 10 and 90.
  for (const draws of root.getComponentsInChildren(Draws)) draws.have = 146;
  // The first four boxes give 20,000 times their mark, so the one at 10 gives 200,000; the last
  // two give the great prizes. At 26 the marks 10 and 20 are passed, and just the first is taken.
  root.getComponentInChildren(BoxTrack)?.fill(
    26,
    [10, 20, 50, 100, 200, 500].map((at, i) => ({ at, awards: i < 4 ? [0, at * 20_000] : [i === 4 ? 10263 : 10347, 1], taken: i < 1 })),
  );
  root
    .getComponentInChildren(Marquee)
    ?.say('Congrats! <color=#ffd34d>VIP8 Captain</color> spun the wheel and got <color=#ffd34d>10 nuclear bombs</color>!');
};
