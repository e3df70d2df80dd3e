/*
 * Shows a window for choosing prizes: a row of starred places above, and the prizes to pick from
 * in a panel below. Both are the same kind of slot list, and `sample` tells them apart by their
 * order in the tree.
 */
import { Rows } from '#common/forms/Rows';
import type { Slot } from '#common/forms/SlotCell';
import type { Node } from '#engine/Node';
import { prefab } from '../../src/prefab/kit';
import { Shown } from './pages/Shown';

/** Prizes that the player puts into places before a draw. */
export default prefab(Shown, ({ Window, Frame, Picture, Text, Slots, Button }) => (
  <Window theme="festival" title="game_1196" width={760} height={560}>
    <Picture src="res/ui/festival/moon" scale={0.74} x={262} y={274} depth={-1} />
    <Text text="game_1242" size={23} outline={0x071a38} width={680} height={32} y={188} />
    <Slots stars tap="tapped" size={92} gap={8} width={690} y={94} />
    <Frame look="panel" width={690} height={166} y={-70} />
    <Text text="game_1245" size={24} outline={0x071a38} fade={0xffd23e} width={660} height={34} y={-14} />
    <Slots tap="tapped" size={92} gap={8} width={680} y={-92} />
    <Button text="common_6" width={240} y={-200} click="tapped" />
  </Window>
));

/**
 * Fewer entries than places: from index 2 on the lookup gives undefined, which leaves the place
 * without an award.
 */
const chosen = [
  [0, 3_000_000],
  [10017, 6],
];
const prizes = [
  [0, 50_000_000],
  [10018, 5],
  [1, 888],
  [10041, 10],
  [20000, 12],
  [10018, 8],
];

export const sample = (root: Node) => {
  const [places, choice] = root.getComponentsInChildren(Rows);
  // The first two places are filled, and the third, with 3 stars, is marked `now` as the next to
  // fill.
  places?.fill([1, 2, 3, 3, 2, 1].map((stars, i): Slot => ({ stars, award: chosen[i], state: i === 2 ? 'now' : undefined })));
  // Index 3, ten of item 10041, stands as already taken.
  choice?.fill(prizes.map((award, i): Slot => ({ award, state: i === 3 ? 'taken' : undefined })));
};
