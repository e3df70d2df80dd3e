/*
 * Draws eight cards in two lines of four, one of them turned, and beside them how many golden
 * cards are saved for the great prize. `card` gives the places and `picked` the card that looks
 * different. The savings are fixed in the page three times, as 80, 80/100 and a bar of 0.8, and
 * must change together. `sample` adds the tab, the clock and the prize to the built tree.
 */
import type { Node } from '#engine/Node';
import { prefab } from '../../src/prefab/kit';
import { breathes } from '../../src/prefab/kit/moves';
import { chooseTab, fillCells, Shown, startClocks } from './pages/Shown';
import { dark, weekWindow } from './pages/week';

/**
 * The middle of columns 0 to 3 is 1.5, so x runs -207, -69, 69, 207. Indices below 4 take the
 * upper line and the rest the lower.
 */
const card = (i: number) => ({ x: ((i % 4) - 1.5) * 138, y: i < 4 ? 68 : -116 });
/**
 * Counted from zero, so this is the second card of the lower line, at -69, -116. It alone gets the
 * rays, the gold face, the number and the breathing.
 */
const picked = 5;

/** Eight cards face down, one of which the player turns; golden cards are exchanged for a great prize. */
const page = prefab(Shown, ({ Page, Prize, Ribbon, Node, Picture, TapArea, Text, Frame, Item, Bar, Button, TimeLeft, Glint, Rays }) => (
  <Page theme="vip">
    <Prize width={600} height={462} x={-146} color={0x9a3ae0} rays={0xffa8ff}>
      {Array.from({ length: 8 }, (_, i) => (
        <Node {...card(i)} parts={i === picked ? [breathes(0.06, 0.7)] : []}>
          {i === picked && <Rays width={230} color={0xffe07a} />}
          <Picture src={`res/img/prizes/${i === picked ? 'card_gold' : 'card_back'}`} scale={i === picked ? 1.16 : 1.06} />
          {i === picked && <Text string="15" size={40} outline={0x7a3605} fade={0xffd23e} y={-44} />}
          <TapArea width={130} height={174} click="tapped" />
        </Node>
      ))}
      <Ribbon text="game_1119" width={470} height={62} size={29} y={204} />
      <Glint x={-250} y={150} />
      <Glint x={262} y={-40} after={1.4} />
    </Prize>

    <TimeLeft width={278} x={310} y={214} />
    <Frame look="card" width={278} height={154} x={310} y={112} />
    <Text text="game_1124" size={23} outline={dark} width={250} height={30} x={310} y={166} />
    <Picture src="res/img/prizes/card_gold" scale={0.54} angle={8} x={230} y={106} />
    <Text string="80" size={50} outline={dark} fade={0xffd23e} width={140} height={60} x={336} y={114} />
    <Bar look="gold" width={250} height={30} value={0.8} x={310} y={58}>
      <Text string="80/100" size={22} outline={dark} y={1} />
    </Bar>
    <Picture src="res/ui/kit/arrow" angle={90} scale={0.7} x={310} y={18} />
    <Item look="cell_gold" size={96} x={310} y={-42} />
    <Button text="game_147" width={262} height={66} size={30} x={310} y={-130} click="tapped" />
    <Text text="game_1484" size={22} lineHeight={23} color={0xead4ff} outline={dark} width={284} height={74} wrap x={310} y={-204} />
  </Page>
));

export default weekWindow(page);

export const sample = (root: Node) => {
  chooseTab(root, 1);
  startClocks(root, 4 * 86_400 + 930);
  // One pair of id and amount, for the single item that the page shows above its button.
  fillCells(root, [[2, 50_000]]);
};
