/*
 * Lays a ring of 22 cells round a board, with a great prize in one corner and the paths, the
 * button and the step boxes inside and below. The same tables drive the page and sample: the page
 * decides from gifts which cells hold an item, and sample builds a list in the same order to fill
 * them. A change to the order of cells or items in the page must be followed there.
 */
import { BoxTrack } from '#common/forms/BoxTrack';
import { CommProp } from '#common/items/CommProp';
import type { Node } from '#engine/Node';
import { prefab } from '../../src/prefab/kit';
import { dark } from '../../src/prefab/kit/letters';
import { breathes } from '../../src/prefab/kit/moves';
import { Shown } from './pages/Shown';

/**
 * With these sizes the first cell, at(0, 0), lies at x = -4.5 * 82 = -369, y = 2 * 67 = 134. The
 * great prize covers columns 0 to 2 of the upper two lines, so its middle is at(1, 0.5), x -287, y
 * 100.5, and the way starts at column 3.
 */
const [columns, lines, width, height] = [10, 5, 82, 67];
/** The middle of a cell; those of the great prize lie between cells. */
const at = (column: number, line: number) => ({
  x: (column - (columns - 1) / 2) * width,
  y: ((lines - 1) / 2 - line) * height,
});
/** The way leads clockwise round the board, from the great prize at its upper left and back to it. */
const way = [
  ...[3, 4, 5, 6, 7, 8, 9].map((column) => at(column, 0)),
  ...[1, 2, 3, 4].map((line) => at(9, line)),
  ...[8, 7, 6, 5, 4, 3, 2, 1, 0].map((column) => at(column, 4)),
  ...[3, 2].map((line) => at(0, line)),
];
/**
 * Eleven entries go twice round the 22 cells. A null leaves a cell without an item, and it shows
 * its number instead: cells 4, 8, 15 and 19.
 */
const gifts = [[0, 50_000], [1, 5], [10000, 1], null, [2, 10], [0, 80_000], [10001, 2], null, [10016, 1], [1, 10], [0, 100_000]] as const;
const great = [
  [10018, 1],
  [0, 5_000_000],
  [20000, 1],
] as const;
/**
 * An index into way, so the sixth cell, at column 8 of the top line. Lower indexes are drawn as
 * passed, higher ones as still to come.
 */
const stands = 5;
/**
 * The first path is the checked one. The item id also names the icon, as in item_10757.
 */
const paths = [
  { item: 10757, text: 'game_1137', count: 3 },
  { item: 10758, text: 'game_1138', count: 1 },
  { item: 10759, text: 'game_1139', count: 0 },
] as const;

/** A walk round the palace. Each treasure pays for one on its own path, whose boxes open after so many steps; a wheel says how far it goes. */
export default prefab(Shown, ({ Boxes, Button, CheckBox, Frame, Glint, Item, Node, Picture, Prize, SideTab, Tab, Tabs, Text, Window }) => (
  <Window theme="treasure" title="game_1177" onHelp="tapped" width={900} height={640}>
    <Tabs y={236}>
      <Tab text="game_1130" width={170} height={54} x={-320} checked />
      <Tab text="game_469" width={150} height={54} x={-152} />
      <Tab text="game_764" width={150} height={54} x={6} />
    </Tabs>
    <CheckBox text="game_1132" x={150} y={238} />
    <Frame look="panel" width={840} height={492} y={-38} />
    <Node y={34}>
      {way.map((place, i) => (
        <Node {...place}>
          <Frame look={i === stands ? 'own' : i < stands ? 'row' : 'card'} width={width - 4} height={height - 4} />
          {gifts[i % gifts.length] ? <Item look={null} size={68} /> : <Text string={`${i + 1}`} size={25} color={0x86e0b0} />}
        </Node>
      ))}
      <Prize width={3 * width - 12} height={2 * height - 14} color={0xff7a3a} rays={0xffe07a} {...at(1, 0.5)}>
        {great.map((_, i) => (
          <Item look={null} size={84} x={(i - 1) * 74} y={i === 1 ? 10 : -12} />
        ))}
        <Glint x={92} y={36} />
      </Prize>
      <Node {...way[stands]} parts={[breathes(0.08)]}>
        <Picture src="res/ui/room/top/girl" scale={0.66} y={30} />
      </Node>
      <Text text="game_1133" size={24} outline={dark} width={450} height={34} x={82} y={66} />
      <Tabs y={-4}>
        {paths.map(({ item, text, count }, i) => (
          <SideTab
            text={text}
            icon={`res/img/item/item_${item}`}
            iconScale={0.62}
            width={204}
            height={72}
            x={(i - 1) * 212}
            checked={i === 0}
          >
            <Text string={`${count}`} size={25} color={0xffec9a} outline={dark} x={-48} y={-18} depth={2} />
          </SideTab>
        ))}
      </Tabs>
      <Button text="game_1135" width={300} height={60} size={29} y={-72} click="tapped" />
    </Node>
    <Picture src="res/ui/theme/everyday/dial" scale={0.9} x={-358} y={-212}>
      <Text string="46" size={42} outline={dark} />
    </Picture>
    <Text text="game_1140" size={22} outline={dark} width={110} height={30} x={-358} y={-266} />
    <Boxes prizes width={690} height={118} count={4} x={60} y={-220} open="tapped" />
  </Window>
));

export const sample = (root: Node) => {
  // A null gift becomes an empty entry, which the filter drops, because its cell has no Item to
  // fill. That leaves 18 gifts, then the 3 great prizes, in the order of the page's items.
  const shown = [...way.flatMap((_, i) => [gifts[i % gifts.length] ?? []]).filter(([id]) => id !== undefined), ...great];
  root.getComponentsInChildren(CommProp).forEach((cell, i) => {
    // Cells past these 21 get id 0 and num 0.
    const [id = 0, num = 0] = shown[i] ?? [];
    cell.setData({ id, num });
  });
  // Comes after the loop, which could otherwise overwrite item cells set here. At 46 steps the
  // boxes at 20 and 40 are reached and the first is taken; 70 and 100 lie ahead. The box at 20
  // gives 200,000. The page writes the same 46 on its dial.
  root.getComponentInChildren(BoxTrack)?.fill(
    46,
    [20, 40, 70, 100].map((at, i) => ({ at, awards: [0, at * 10_000], taken: i === 0 })),
  );
};
