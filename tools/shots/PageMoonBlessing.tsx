/*
 * Builds a festival page where one running light serves three groups of things: fourteen prizes,
 * the great one in the middle, and the row of chosen slots. Their order in the things list gives
 * them their indexes, and sample stops the light by such an index. The page goes through
 * moonWindow before export, and sample chooses its tab, then fills the slots, the prizes and the
 * draw buttons.
 */
import { Draws } from '#common/forms/Draws';
import { Lights } from '#common/forms/Lights';
import { Rows } from '#common/forms/Rows';
import type { Slot } from '#common/forms/SlotCell';
import { CommProp } from '#common/items/CommProp';
import { Button } from '#engine/controls/Button';
import type { Node } from '#engine/Node';
import { prefab } from '../../src/prefab/kit';
import { MoonCard, moonWindow } from './pages/moon';
import { chooseTab, Shown } from './pages/Shown';

const dark = 0x071a38;
const night = 0x1a1450;
const step = 88;
/** The super prize lies in the middle of the others. */
const places = Array.from({ length: 15 }, (_, i) => ({ x: ((i % 5) - 2) * step, y: (1 - Math.floor(i / 5)) * step }));
const [middle] = places.splice(7, 1);
/**
 * Used twice, and the two uses must agree: sample makes a slot from each entry, and the page makes
 * an empty node from each, at x -215 to 215, so that the light has somewhere to stand over the
 * slots. These nodes are indexes 15 to 20.
 */
const stars = [1, 2, 3, 3, 2, 1];

/** A draw among fixed prizes and chosen ones, over which a light runs. */
const page = prefab(
  Shown,
  ({ Page, Node, Picture, Spine, Text, Glint, Bar, Button, Frame, Light, Item, TapArea, Slots, Lights, Draws }) => (
    <Page theme="festival">
      <MoonCard>
        <Spine src="res/ani/heroes/moonlady" play="idle" scale={0.5} y={44} />
        <Picture src="res/ui/festival/clouds" scale={0.78} y={34} />
        <Text text="game_1233" size={22} lineHeight={25} outline={night} width={180} wrap y={-72} />
        <Bar look="gold" width={176} height={30} value={0.64} y={-170}>
          <Text string="32/50" size={22} outline={dark} y={1} />
        </Bar>
        <Button name="open" text="tip_522" width={172} height={60} y={-218} click="tapped" />
        <Glint x={-60} y={214} />
        <Glint x={66} y={160} after={1.6} />
      </MoonCard>
      <Slots stars tap="tapped" size={72} width={524} x={100} y={206} />
      <Lights
        x={100}
        y={18}
        things={[
          ...places.map((place) => <Item size={80} {...place} />),
          <Node {...middle}>
            <Light width={190} height={190} color={0xffd86a} />
            <Frame look="own" width={92} height={92} />
            <Picture src="res/ui/page/box_ready" scale={0.72} />
            <TapArea width={92} height={92} click="tapped" />
          </Node>,
          ...stars.map((_, i) => <Node x={(i - 2.5) * 86} y={178} />),
        ]}
        mark={<Frame look="prize" width={90} height={92} />}
      />
      <Draws
        texts={['game_1236', 'game_1236']}
        params={[1, 10]}
        item={10775}
        costs={[20, 200]}
        draw="tapped"
        lacks="tapped"
        width={516}
        x={100}
        y={-196}
      />
    </Page>
  ),
);

export default moonWindow(page);

/**
 * Follows the 14 plain places. The middle one holds a picture instead of an Item, so it has no
 * entry here.
 */
const prizes = [10041, 10016, 10000, 10003, 10001, 10006, 1, 10017, 10022, 10104, 10018, 2, 10062, 0];

export const sample = (root: Node) => {
  chooseTab(root, 3);
  const chosen = [
    [0, 3_000_000],
    [10017, 6],
    [10018, 8],
  ];
  // Three awards for six slots: from index 3 on chosen[i] is undefined, and those slots get no
  // award.
  root.getComponentInChildren(Rows)?.fill(stars.map((stars, i): Slot => ({ stars, award: chosen[i] })));
  const lights = root.getComponentInChildren(Lights);
  // Searching below the lights' own node keeps item cells elsewhere on the page out of the
  // numbering. Index 13, the last prize, gets the large amount.
  lights?.node.getComponentsInChildren(CommProp).forEach((cell, i) => {
    cell.setData({ id: prizes[i] ?? 0, num: i === 13 ? 8_880_000 : 3 }, true);
  });
  // Index 3 is the place at (88, 88), in the upper line, with prize 10003.
  lights?.stopAt(3, { seconds: 0.5, rounds: 1 });
  // 260 covers both costs, 20 and 200.
  for (const draws of root.getComponentsInChildren(Draws)) draws.have = 260;
  for (const button of root.getComponentsInChildren(Button)) if (button.node.name === 'open') button.interactable = false;
};
