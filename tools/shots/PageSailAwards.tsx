/*
 * Shows a ladder of levels with two tracks of awards, the second under a lock, and a panel below
 * that sums up awards next to a button for buying. `sample` fills the ladder with computed steps
 * first and the strip in the lower panel after that.
 */
import { ItemStrip } from '#common/forms/ItemStrip';
import { Ladder } from '#common/forms/Ladder';
import type { Step } from '#common/forms/LadderStep';
import type { Node } from '#engine/Node';
import { prefab } from '../../src/prefab/kit';
import { Shown } from './pages/Shown';
import { dark } from './pages/sail';

/** What all levels of the deeds bring, for everybody and for who has bought the second track. */
export default prefab(Shown, ({ Window, Frame, Text, Ladder, Prize, Items, Buy, Picture, Glint }) => (
  <Window theme="festival" title="game_1067" width={980}>
    <Frame look="card" width={118} height={150} x={-384} y={146} />
    <Text text="game_1082" size={26} outline={dark} width={104} height={60} wrap x={-384} y={146} />
    <Frame look="own" width={122} height={156} x={-384} y={-14} />
    <Text text="game_374" size={26} outline={dark} fade={0xffd23e} width={104} height={40} x={-384} y={-30} />
    <Picture src="res/ui/page/lock" x={-384} y={18} />
    <Frame look="panel" width={770} height={326} x={72} y={66} />
    <Ladder awards={2} width={760} height={322} x={72} y={66} />
    <Prize width={894} height={146} y={-186} color={0xe0662a} rays={0xffe07a}>
      <Items size={84} gap={10} x={-136} />
      <Buy goods={7003} look="green" size={34} width={270} height={84} x={284} />
      <Glint x={-410} y={50} />
    </Prize>
  </Window>
));

export const sample = (root: Node) => {
  // Levels run from 8 to 19. The first four are reached, and index 4, level 12, is the present
  // one: its first track can be claimed for 120,000 of id 0, while the second offers 480,000 and
  // stays locked, as it does on every level. Id 10743 turns up at indexes 2 and 7, levels 10 and
  // 15.
  const steps = Array.from(
    { length: 12 },
    (_, i): Step => ({
      level: i + 8,
      state: i < 4 ? 'reached' : i === 4 ? 'now' : 'ahead',
      tracks: [
        {
          awards: [
            [0, 60_000 + i * 15_000],
            [i < 3 ? 1 : 10001, 5],
          ],
          state: i < 4 ? 'done' : i === 4 ? 'claim' : 'ahead',
        },
        { awards: [[0, 240_000 + i * 60_000], i % 5 === 2 ? [10743, 2] : [10000, 5]], state: 'locked' },
      ],
    }),
  );
  root.getComponentInChildren(Ladder)?.fill(steps);
  const strips = root.getComponentsInChildren(ItemStrip);
  // Takes the last strip because the panel comes after the ladder in the layout; a strip added
  // below it would receive these awards instead.
  strips.at(-1)?.fill([
    [0, 29_840_000],
    [10000, 200],
    [10743, 40],
    [10016, 6],
    [10335, 1, 30 * 86_400],
  ]);
};
