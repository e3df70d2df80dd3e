/*
 * Shows the forms for draws with examples: buttons with their costs, prizes, a log of wins and two
 * kinds of slots. The prefab sets sizes and places, and `sample` fills the lists afterwards. The
 * lists are told apart only by their order in the layout, so both parts have to be changed
 * together.
 */
import { Draws } from '#common/forms/Draws';
import type { LogEntry } from '#common/forms/LogLine';
import type { Winnable } from '#common/forms/PrizeCell';
import { Rows } from '#common/forms/Rows';
import type { Slot } from '#common/forms/SlotCell';
import type { Node } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { ItemId } from '#rules/ItemId';
import { Shown } from './Shown';

/** Forms for draws: what a draw costs, what players can win, and what they have won. */
export default prefab(Shown, ({ Node, Frame, Draws, Prizes, Lines, Slots }) => (
  <Node>
    <Frame look="panel" width={740} height={400} x={-280} y={160} />
    <Prizes texts width={730} height={390} x={-280} y={160} />
    <Frame look="panel" width={500} height={330} x={380} y={190} />
    <Lines lines={2} width={490} height={320} x={380} y={190} />
    <Draws
      texts={['game_1236', 'game_1236']}
      params={[1, 10]}
      item={ItemId.GoldenMooncake}
      costs={[20, 200]}
      draw="tapped"
      lacks="tapped"
      x={-400}
      y={-130}
    />
    <Draws column texts={['game_1048', 'game_1049']} item={ItemId.FateHourglass} draw="tapped" lacks="tapped" x={100} y={-170} />
    <Frame look="panel" width={600} height={130} x={-340} y={-290} />
    <Slots stars tap="tapped" width={590} height={120} x={-340} y={-290} />
    <Frame look="panel" width={420} height={230} x={420} y={-130} />
    <Slots size={96} columns={3} tap="tapped" width={380} height={216} x={420} y={-130} />
  </Node>
));

export const sample = (root: Node) => {
  // The four names follow the order of Prizes, Lines and the two Slots in the layout. If one of
  // them moves there, it gets the contents of another.
  const [prizes, lines, slots, choice] = root.getComponentsInChildren(Rows);
  // The first two prizes are great ones with an amount of 1 and a text of their own; the others
  // have 5 and no text. Only the first has a time, five days in seconds.
  prizes?.fill(
    [10315, 10228, ItemId.Gold, ItemId.Diamonds, ItemId.GoldBullet, ItemId.BronzeBullet, ItemId.Freeze, ItemId.Rage].map(
      (id, i): Winnable => ({
        award: [id, i < 2 ? 1 : 5, i === 0 ? 5 * 86_400 : 0],
        text: i === 1 ? 'CfgConfig101606' : i === 0 ? 'CfgConfig101601' : '',
        great: i < 2,
      }),
    ),
  );
  // The first line is a heading. One name has markup in it, which shows how the log treats tags
  // inside a parameter.
  lines?.fill([
    { text: 'game_1261', params: [3], head: true },
    { text: 'game_1262', params: [30012, '500,000'] },
    { text: 'game_1262', params: ['<b>30044</b>', '120,000'] },
    { text: 'game_1262', params: [30097, '90,000'] },
  ] satisfies LogEntry[]);
  // Only the first three slots have an award, so filled and empty ones can be compared. The fourth
  // is the present one.
  slots?.fill(
    [1, 2, 3, 3, 2, 1].map((stars, i): Slot => ({ stars, award: i < 3 ? [i, 50] : undefined, state: i === 3 ? 'now' : undefined })),
  );
  // Six slots fill two rows of the three columns, and the second is already taken.
  choice?.fill(
    [ItemId.GoldBullet, ItemId.BronzeBullet, ItemId.Diamonds, ItemId.Gold, ItemId.Freeze, ItemId.NuclearBomb].map(
      (id, i): Slot => ({ award: [id, 2], state: i === 1 ? 'taken' : undefined }),
    ),
  );
  // 1280 is more than both costs of the first form, 20 and 200.
  for (const draws of root.getComponentsInChildren(Draws)) draws.have = 1280;
};
