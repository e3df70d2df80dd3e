/*
 * Draws a tower of nine floors in a scrolling card, with prize slots, a bar, draw buttons and a
 * track of boxes around it, and wraps the page in the carnival window. The layout makes cells
 * without prizes; `sample` then looks components up under the built root and puts data in them, so
 * it must run after the build. Both halves read `floors`: the page makes one item for each prize,
 * and `sample` walks the same counts to address those items.
 */
import { BoxTrack } from '#common/forms/BoxTrack';
import { Draws } from '#common/forms/Draws';
import { Rows } from '#common/forms/Rows';
import type { Slot } from '#common/forms/SlotCell';
import { CommProp } from '#common/items/CommProp';
import { ScrollView } from '#engine/controls/ScrollView';
import type { Node } from '#engine/Node';
import { prefab } from '../../src/prefab/kit';
import { carnivalWindow, LoveCard } from './pages/carnival';
import { chooseTab, Shown } from './pages/Shown';

const dark = 0x071a38;
/** How many prizes each floor has, the highest first. */
const floors = [4, 5, 5, 6, 6, 7, 7, 8, 8];
/**
 * Index in `floors`, counted from the top, while the level shown is 9 minus the index: 6 is level
 * 3, with seven prizes. Larger indices are lower floors and count as reached.
 */
const now = 6;
const size = 54;
const [width, height] = [470, 398];

/** A tower whose floors get narrower and their prizes better, with a light that runs over the floor where the player is. */
const page = prefab(
  Shown,
  ({ Page, Node, Picture, Spine, Scroll, Frame, Claimable, Lights, Item, Level, Slots, Bar, Text, Draws, Button, Boxes }) => (
    <Page theme="festival">
      <LoveCard width={width + 16} height={height + 14} x={-116} y={58}>
        <Scroll fit padding={10} width={width} height={height}>
          <Node width={width} height={58} x={width / 2}>
            <Picture src="res/ui/festival/spire" y={-4} />
          </Node>
          {floors.map((count, i) => {
            // A prize takes its size plus a gap of 2, and 14 is left for the edges: 4 prizes give
            // 238, and 8 give 462, which still fits the width of 470.
            const wall = count * (size + 2) + 14;
            return (
              <Node width={width} height={100} x={width / 2}>
                {i === now && <Claimable width={wall} height={62} y={-18} />}
                <Frame look={i === now ? 'own' : 'card'} width={wall} height={66} y={-18} />
                <Picture src="res/ui/festival/roof" sliced={[70, 27, 70, 27]} width={wall + 50} height={56} y={34} />
                <Level string={`${9 - i}`} state={i === now ? 'now' : i > now ? 'reached' : 'ahead'} scale={0.8} y={34} />
                {i === now && <Spine src="res/ani/heroes/lovebird" play="idle" scale={0.2} x={-wall / 2 - 12} y={-52} />}
                <Lights
                  y={-18}
                  things={Array.from({ length: count }, (_, k) => (
                    <Item size={size} marks={['res/ui/festival/up', 'res/ui/festival/down']} x={(k - (count - 1) / 2) * (size + 2)} />
                  ))}
                  mark={<Frame look="prize" width={size + 8} height={size + 10} />}
                />
              </Node>
            );
          })}
        </Scroll>
      </LoveCard>
      <Slots size={50} columns={4} gap={2} width={240} tap="tapped" x={246} y={224} />
      <Bar look="gold" width={206} height={30} value={0.64} x={257} y={166}>
        <Text string="64/100" size={22} outline={dark} x={6} y={1} />
      </Bar>
      <Picture src="res/img/item/item_99999" scale={0.56} x={152} y={166} />
      <Draws column texts={['game_1048', 'game_1049']} item={10751} draw="tapped" lacks="tapped" width={228} x={246} y={38} />
      <Button text="game_469" look="blue" small width={228} height={50} x={246} y={-104} click="tapped" />
      <Frame look="row" width={118} height={118} x={-298} y={-204} />
      <Text text="game_1053" size={22} lineHeight={25} outline={dark} width={112} height={54} wrap x={-298} y={-180} />
      <Text string="12" size={32} outline={dark} fade={0xffe27a} x={-298} y={-228} />
      <Boxes count={6} open="tapped" width={590} height={118} x={62} y={-204} />
    </Page>
  ),
);

export default carnivalWindow(page);

const treasures = [10753, 10754, 10755, 10756];

export const sample = (root: Node) => {
  chooseTab(root, 2);
  const prizes = [0, 1, 10000, 10003, 10001, 10016, 10751, 0];
  let cell = 0;
  // The running index `cell` relies on the cells coming in page order, the top floor first.
  const cells = root.getComponentsInChildren(CommProp);
  floors.forEach((count, floor) => {
    for (let i = 0; i < count; i++) {
      const treasure = floor === 0 ? treasures[i] : undefined;
      // The last prize of a floor gets 1 and the fourth gets 2, but the top floor gets neither,
      // and the lowest gets no 2.
      const markt = i === count - 1 && floor > 0 ? 1 : i === 3 && floor < 8 && floor > 0 ? 2 : 0;
      const id = treasure ?? prizes[i] ?? 0;
      // Numbers grow with height: on the second floor from the top, id 0 gets 160,000 and the
      // other ids 8; on the lowest they get 20,000 and 1.
      cells[cell++]?.setData({ id, num: treasure ? '' : id === 0 ? (9 - floor) * 20_000 : 9 - floor, markt });
    }
  });
  root.getComponentInChildren(Rows)?.fill(treasures.map((id, i): Slot => ({ award: [id, 1], state: i === 1 ? 'taken' : undefined })));
  // The page writes the same 12 as a fixed text, so the two must change together. It has passed 1,
  // 5 and 10, of which the first two are taken.
  root.getComponentInChildren(BoxTrack)?.fill(
    12,
    [1, 5, 10, 20, 50, 100].map((at, i) => ({ at, awards: [0, 50_000], taken: i < 2 })),
  );
  for (const draws of root.getComponentsInChildren(Draws)) draws.have = 18;
  // Index 1 is the second scroll view found under the root, so another one placed before it would
  // shift the choice.
  root.getComponentsInChildren(ScrollView)[1]?.scrollToPercent(0, 0.72);
};
