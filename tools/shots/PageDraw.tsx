/*
 * Shows a cannon ringed by ten prize cells, with a light that can rest on one of them, above
 * buttons for one draw and ten. The ring's places are worked out once at load and become the Item
 * cells of Lights. The list of sample prizes runs parallel to them, so sample can pair cell and
 * prize by index before it puts the light and the stock in.
 */
import { Draws } from '#common/forms/Draws';
import { Lights } from '#common/forms/Lights';
import { CommProp } from '#common/items/CommProp';
import type { Node } from '#engine/Node';
import { prefab } from '../../src/prefab/kit';
import { centreWindow } from './pages/centre';
import { Shown } from './pages/Shown';

const dark = 0x071a38;
/** Around the cannon, clockwise from the upper left. */
const half = [
  { x: 186, y: 130 },
  { x: 296, y: 112 },
  { x: 296, y: 0 },
  { x: 296, y: -112 },
  { x: 186, y: -130 },
];
/**
 * The second five are the first five turned through the centre, which keeps the way round
 * unbroken: (186, -130) is followed by (-186, -130), and the last is (-186, 130), beside the
 * start.
 */
const places = [...half, ...half.map(({ x, y }) => ({ x: -x, y: -y }))];

/** A cannon to be won, and a light that runs round it over ten prizes. */
const page = prefab(Shown, ({ Page, Prize, Light, Picture, Ribbon, Text, Lights, Item, Frame, Period, Glint, Draws }) => (
  <Page theme="festival">
    <Prize width={714} height={392} y={63} color={0x2a5ae0} rays={0x9adcff}>
      <Light width={460} height={330} color={0xffd86a} opacity={150} />
      <Picture src="res/img/pao/v10235" scale={1.7} y={26} />
      <Ribbon text="CfgCannonAndWing1054" width={250} height={54} size={24} y={-148} />
      <Lights y={0} things={places.map((place) => <Item size={96} {...place} />)} mark={<Frame look="prize" width={106} height={108} />} />
      <Glint x={-70} y={90} />
      <Glint x={84} y={40} after={1.5} />
    </Prize>
    <Text
      text="CfgCannonAndWing1154"
      size={22}
      lineHeight={26}
      color={0xffe0b4}
      outline={dark}
      width={214}
      height={80}
      wrap
      x={-250}
      y={-176}
    />
    <Period string="2026.05.08" width={190} x={-250} y={-238} />
    <Draws
      texts={['centre_draw', 'centre_draw']}
      params={[1, 10]}
      item={10106}
      costs={[1, 10]}
      draw="tapped"
      lacks="tapped"
      width={470}
      x={116}
      y={-198}
    />
  </Page>
));

export default centreWindow(page, 'activity_3005');

/**
 * One entry for each place, in the same order. The amount may be text, so that a cell can show a
 * term such as '7d' instead of a count.
 */
const prizes: [number, number | string][] = [
  [10235, '1d'],
  [0, 50_000],
  [2, 5],
  [10000, 3],
  [10235, '7d'],
  [0, 200_000],
  [10003, 3],
  [10235, '3d'],
  [1, 20],
  [10018, 1],
];

export const sample = (root: Node) => {
  const lights = root.getComponentInChildren(Lights);
  // Searching below the Lights node keeps cells elsewhere in the window out of the count, which
  // would shift the indices.
  lights?.node.getComponentsInChildren(CommProp).forEach((cell, i) => {
    // The fallback pair keeps the destructuring from throwing if there are more cells than prizes.
    const [id, num] = prizes[i] ?? [0, 0];
    cell.setData({ id, num }, true);
  });
  // Counted from 0 like the lists here, 4 is the place (186, -130) and the prize [10235, '7d'].
  lights?.put(4);
  // Enough for either button, since the costs are 1 and 10.
  for (const draws of root.getComponentsInChildren(Draws)) draws.have = 12;
};
