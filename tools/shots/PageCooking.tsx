/*
 * Shows a cooking game with two shelves of five ingredients at the sides and the finished dish
 * between them, above the buttons for a draw. Each shelf is a `Lights` list whose mark can stand
 * on one of its things. Dish, name and worth are fixed in the markup, so the places of the lights
 * set in `sample` have to agree with them by hand.
 */
import { Draws } from '#common/forms/Draws';
import { Lights } from '#common/forms/Lights';
import { NumericScrolling } from '#common/numbers/NumericScrolling';
import type { Node } from '#engine/Node';
import { prefab } from '../../src/prefab/kit';
import { centreWindow } from './pages/centre';
import { Shown } from './pages/Shown';

/**
 * Shared by the texts of shelves and dish: the dark for outlines, the gold for the worth of a
 * thing and of the dish.
 */
const [dark, gold] = [0x071a38, 0xffd23e];
/** What comes from the larder and what from the sea, and how much it makes a dish worth. */
const shelves = [
  { side: 'left', times: [1, 2, 3, 5, 10] },
  { side: 'right', times: [10, 20, 50, 100, 200] },
];

/** One thing from each shelf makes a dish: a light runs over both, and what they give stands in the middle. */
const page = prefab(Shown, ({ Page, Node, Prize, Picture, Text, Ribbon, Frame, Lights, Growing, Glint, Draws }) => (
  <Page theme="festival">
    {shelves.map(({ side, times }, shelf) => (
      <Lights
        x={shelf === 0 ? -301 : 301}
        y={0}
        things={times.map((worth, i) => (
          <Node y={206 - i * 103}>
            <Frame look="card" width={112} height={98} />
            <Picture src={`res/img/activity/3024/${side}_${i + 1}`} y={8} />
            <Text string={`×${worth}`} size={24} outline={dark} fade={gold} y={-32} />
          </Node>
        ))}
        mark={<Frame look="prize" width={120} height={108} />}
      />
    ))}
    <Text text="art_90" size={24} outline={dark} width={440} height={32} y={240} />
    <Growing font="res/font/pool" size={38} y={203} />
    <Prize width={470} height={288} y={32} color={0xff8a2a} rays={0xffe07a}>
      <Picture src="res/img/activity/3024/food_25" scale={1.52} y={22} />
      <Ribbon text="food_25" width={340} height={60} size={28} y={-102} />
      <Text string="×2000" size={44} outline={0x7a1a05} fade={gold} x={150} y={104} angle={8} />
      <Glint x={-150} y={96} />
      <Glint x={120} y={20} after={1.4} />
    </Prize>
    <Draws texts={['普通烹饪', '高级烹饪']} item={10577} costs={[1, 5]} draw="tapped" lacks="tapped" width={470} y={-177} />
    <Text text="每天最多可烹饪100次" size={22} color={0xffe0b4} outline={dark} width={470} height={28} y={-250} />
  </Page>
));

export default centreWindow(page, 'activity_3024');

export const sample = (root: Node) => {
  // The optional call passes over a missing counter, so taking `Growing` out of the markup would
  // not make this fail.
  root.getComponentInChildren(NumericScrolling)?.setData(386_512_400);
  // Counted from 0, this is the last thing on both shelves, ×10 on the left and ×200 on the right.
  // Their product is the ×2000 written over the dish; another place here would call for another
  // dish and number.
  for (const lights of root.getComponentsInChildren(Lights)) lights.put(4);
  // Enough for either draw, at 1 or 5 apiece.
  for (const draws of root.getComponentsInChildren(Draws)) draws.have = 12;
};
